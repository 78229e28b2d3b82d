/*
 * Creates the file that carries the picture to the program, in a folder that belongs to the
 * current user. open settles the folder first, then the name, then clears out former exports and
 * creates the file; writeHeader, writeBytes and close follow in that order. The folder is held as
 * a descriptor, and the later steps work relative to it, so they stay in the folder that was
 * checked even if its path comes to mean another.
 */
#include "plugin/handover_file.h"

#include "plugin/internal_check.h"
#include "plugin/sample_converter.h"

#include <algorithm>
#include <cerrno>
#include <cstdlib>
#include <dirent.h>
#include <fcntl.h>
#include <glob.h>
#include <string_view>
#include <sys/stat.h>

namespace {

constexpr size_t longestPath = 259;

std::string importFolder()
{
    const char* const chosen = std::getenv("TMPDIR");
    std::string folder = chosen && *chosen ? chosen : "/tmp";
    if (!folder.ends_with('/'))
        folder += '/';
    return folder + "LumetraImport-" + std::to_string(geteuid());
}

// Everybody may write into the temporary folder. Whatever another user has put there under this name is refused.
Descriptor openOwnFolder(const std::string& path)
{
    // The result is ignored because the folder may be left from an earlier export. Opening it and
    // asking for its owner decide.
    mkdir(path.c_str(), 0700);
    Descriptor folder(open(path.c_str(), O_RDONLY | O_DIRECTORY | O_NOFOLLOW | O_CLOEXEC));
    struct stat status;
    if (!folder || fstat(folder.number(), &status) != 0 || status.st_uid != geteuid())
        return Descriptor();
    // mkdir leaves the mode of an existing folder alone, so it is narrowed here.
    fchmod(folder.number(), 0700);
    return folder;
}

// For a user whose name for the folder somebody else has taken. The next export finds it again.
Descriptor openSpareFolder(std::string& path)
{
    const std::string begin = path + '-';
    glob_t earlier{};
    glob((begin + "??????").c_str(), GLOB_NOSORT, nullptr, &earlier);
    Descriptor folder;
    // Each attempt overwrites path, so that on success it names the folder that was opened. The
    // caller builds the file's path from it.
    for (size_t i = 0; i < earlier.gl_pathc && !folder; ++i)
        folder = openOwnFolder(path = earlier.gl_pathv[i]);
    globfree(&earlier);
    if (!folder && mkdtemp((path = begin + "XXXXXX").data()))
        folder = openOwnFolder(path);
    return folder;
}

// Other files stay: the user may have saved a result beside its photo.
void removeFormerExports(const Descriptor& folder)
{
    // If the folder can't be listed, count is -1 and entries stays null: the loop doesn't run and
    // free does nothing.
    dirent** entries = nullptr;
    const int count = scandirat(folder.number(), ".", &entries, nullptr, nullptr);
    for (int i = 0; i < count; ++i) {
        if (const std::string_view name = entries[i]->d_name; name.ends_with(".ppm") || name.ends_with(".pfm"))
            unlinkat(folder.number(), entries[i]->d_name, 0);
        std::free(entries[i]);
    }
    std::free(entries);
}

// Without its folder and extension, and with harmless characters only. Empty when nothing is left.
std::string documentFileName(const HostExport& host)
{
    // The first byte of the name is its length. "shots/My photo.v2.psd" loses its folder, then its
    // last extension, and becomes "My_photo_v2" before the new extension is added.
    std::string name(host.name + 1, host.name + 1 + host.name[0]);
    name.erase(0, name.find_last_of("/\\") + 1);
    // Without a dot, rfind gives npos and the minimum keeps the whole name.
    name.resize(std::min(name.rfind('.'), name.size()));
    const auto isAwkward = [](char c) {
        const bool isLetter = (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z');
        return !isLetter && std::string_view("0123456789+-()_").find(c) == std::string_view::npos;
    };
    std::ranges::replace_if(name, isAwkward, '_');
    return name.empty() ? name : name + (hasFloats(host) ? ".pfm" : ".ppm");
}

} // namespace

int16_t HandOverFile::open(const HostExport& host)
{
    std::string folderPath = importFolder();
    Descriptor folder = openOwnFolder(folderPath);
    if (!folder)
        folder = openSpareFolder(folderPath);
    const std::string name = documentFileName(host);
    m_Path = folderPath + '/' + name;
    if (!folder || name.empty() || m_Path.size() > longestPath)
        return PluginParameterError;
    // Only after the checks above, so that a refused export leaves the former one in place.
    removeFormerExports(folder);
    m_File = Descriptor(
        openat(folder.number(), name.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_NOFOLLOW | O_CLOEXEC, 0600));
    return m_File ? PluginSuccess : PluginOpenError;
}

int16_t HandOverFile::writeHeader(const HostExport& host)
{
    const std::string size = std::to_string(host.width) + '\n' + std::to_string(host.height);
    // In a PFM, the minus sign of the scale says that the low byte of each float comes first.
    const std::string header = hasFloats(host) ? "PF\n" + size + "\n-1.0000\n" : "P6\n" + size + "\n65535\n";
    return writeBytes(std::as_bytes(std::span(header)));
}

int16_t HandOverFile::writeBytes(std::span<const std::byte> bytes)
{
    check(m_File && !bytes.empty());
    // write may take only a part, so the loop goes on with the rest. A call that a signal
    // interrupted is repeated.
    while (!bytes.empty()) {
        const ssize_t written = write(m_File.number(), bytes.data(), bytes.size());
        if (written > 0)
            bytes = bytes.subspan(size_t(written));
        else if (written == 0 || errno != EINTR)
            return PluginWriteError;
    }
    return PluginSuccess;
}

int16_t HandOverFile::close()
{
    return m_File.close() ? PluginSuccess : PluginParameterError;
}
