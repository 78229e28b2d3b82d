/*
 * Writes, checks and reads the files that hold a project's pictures and painted weights, and keeps
 * their checksums and sizes in the project. When compressed, a picture passes through the block
 * transform and pack(), weights through pack() alone; read() goes the same way back and compares
 * the checksum at the end. A file must therefore be read with the Coding it was written with.
 * storedFiles() lists what a project should have on disk, and forCacheFiles() spreads work on such
 * files over several threads.
 */
#include "model/series/cache_files.h"

#include "core/machine_room.h"
#include "core/params.h"
#include "core/progress.h"
#include "core/settings.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"
#include "ui/system_reason.h"

#include <algorithm>
#include <atomic>
#include <libdeflate.h>
#include <limits>
#include <new>
#include <QDir>
#include <QFileInfo>
#include <QSaveFile>
#include <QSettings>
#include <QtEndian>
#include <xxhash.h>

namespace {

// A compressed file is the length of its content and then one zlib stream, as qUncompress reads it.
using Length = quint32_be;
// The length in front of the stream has 32 bits, and a picture takes 6 bytes for each pixel.
// Without this limit it could wrap around.
static_assert(maxImagePixels * 6 <= std::numeric_limits<quint32>::max());

bool writeAll(QIODevice& file, const void* data, size_t bytes)
{
    return file.write(static_cast<const char*>(data), qint64(bytes)) == qint64(bytes);
}

// False when the packer can't be had or the file takes too little; a lack of memory throws
// instead.
bool pack(QIODevice& file, const void* data, size_t bytes)
{
    const std::unique_ptr<libdeflate_compressor, void (*)(libdeflate_compressor*)> packer(
        libdeflate_alloc_compressor(MP_UI_GetCompressionLevel()), libdeflate_free_compressor);
    if (!packer)
        return false;
    const size_t room = libdeflate_zlib_compress_bound(packer.get(), bytes);
    // newPixels counts 16-bit values, so the added one makes up for the rounding: 101 bytes need
    // 51 values.
    const PixelBuffer packed = newPixels(room / sizeof(uint16_t) + 1);
    if (!packed)
        throw std::bad_alloc();
    const size_t size = libdeflate_zlib_compress(packer.get(), data, bytes, packed.get(), room);
    const Length length{quint32(bytes)};
    return size > 0 && writeAll(file, &length, sizeof length) && writeAll(file, packed.get(), size);
}

// A damaged stream may hold far more than it announces: it is never unpacked beyond `bytes`.
bool unpack(QFile& file, void* data, size_t bytes)
{
    const std::unique_ptr<libdeflate_decompressor, void (*)(libdeflate_decompressor*)> unpacker(
        libdeflate_alloc_decompressor(), libdeflate_free_decompressor);
    const qint64 size = file.size() - qint64(sizeof(Length));
    // The limit also bounds the memory requested below: for 1000 bytes of content, at most 3024
    // packed ones are accepted.
    if (!unpacker || size <= 0 || size_t(size) > 2 * bytes + 1024) // no packer makes it that much longer
        return false;
    const PixelBuffer packed = newPixels(size_t(size) / sizeof(uint16_t) + 1);
    if (!packed)
        throw std::bad_alloc();
    // The announced length is skipped here; looksWhole() compares it. With nullptr in place of the
    // actual size, libdeflate also refuses a stream that yields fewer than `bytes`.
    return file.seek(sizeof(Length)) && file.read(reinterpret_cast<char*>(packed.get()), size) == size &&
           libdeflate_zlib_decompress(unpacker.get(), packed.get(), size_t(size), data, bytes, nullptr) ==
               LIBDEFLATE_SUCCESS;
}

// Stands in the project where the checksum would be. It can't be mistaken for one, which has 32
// hexadecimal digits.
constexpr char blankMark[] = "blank";

QString checksumKey(const CacheFile& file)
{
    return photoKey(file.photo, file.kind == CacheFile::Picture ? "PictureChecksum" : "WeightsChecksum");
}

QString sizeKey(const CacheFile& file)
{
    return photoKey(file.photo, file.kind == CacheFile::Picture ? "PictureFileSize" : "WeightsFileSize");
}

} // namespace

// A project without a SaveMode is read with these two steps and not with the default of a new
// Coding. Another fallback would decode its pictures wrongly.
Coding Coding::of(const QSettings& project)
{
    return {project.value("CacheCompression", MP_UI_GetCacheCompression()).toBool(),
            project.value("SaveMode", SplitBytes | HalvedDifferences).toInt()};
}

void Coding::store(QSettings& project) const
{
    project.setValue("CacheCompression", isCompressed);
    project.setValue("SaveMode", steps);
}

// The canonical form has the same byte order on all processors, so a project can move between
// them.
QByteArray checksumOf(const void* data, size_t bytes)
{
    XXH128_canonical_t sum;
    XXH128_canonicalFromHash(&sum, XXH3_128bits(data, bytes));
    return QByteArray(reinterpret_cast<const char*>(sum.digest), sizeof sum.digest).toHex();
}

// --- One file ---

QString CacheFile::path() const
{
    return QDir(folder).filePath(QString::asprintf("%s%04zu.dat", kind == Picture ? "CMap" : "MWMap", photo));
}

const void* CacheFile::valuesOf(const CExposure& photo) const
{
    return kind == Picture ? static_cast<const void*>(photo.m_pImage.get()) : photo.m_pManualWeightMap.get();
}

// False only when the transform fails. A lack of memory and a file that can't be written are
// thrown.
bool CacheFile::write(const CExposure& photo) const
{
    const void* values = valuesOf(photo);
    PixelBuffer encoded;
    if (kind == Picture && coding.isCompressed) {
        encoded = newPixels(pixels() * 3);
        if (!encoded)
            throw std::bad_alloc();
        // The transform works in place, and the photo's own pixels must stay as they are.
        std::copy_n(photo.m_pImage.get(), pixels() * 3, encoded.get());
        if (MP_encodeBlockDCT(encoded.get(), width, height, coding.steps) != MP_SUCCESS)
            return false;
        values = encoded.get();
    }
    // QSaveFile writes beside the old file and replaces it only in commit(), so a throw before
    // that leaves the old one intact.
    QSaveFile file(path());
    // An empty map takes no space on the disk where the file system knows holes.
    const bool isHole = kind == Weights && photo.m_pManualWeightMap.isBlank();
    const auto writeContent = [&] {
        // Compression comes first, so a hole is made only for uncompressed maps. It has the full
        // length, which looksWhole() expects.
        return coding.isCompressed ? pack(file, values, bytes())
               : isHole            ? file.resize(qint64(bytes()))
                                   : writeAll(file, values, bytes());
    };
    // commit() would not notice that the last bytes find no room.
    if (!file.open(QIODevice::WriteOnly) || !writeContent() || !file.flush() || !file.commit())
        throw UnwritableFile{whyUnwritten(file)};
    return true;
}

bool CacheFile::looksWhole() const
{
    QFile file(path());
    if (!QFileInfo(file).isFile()) // a stranger's project may hold a pipe, which never ends
        return false;
    // A size of -1 means that the project doesn't know it, and then it isn't compared.
    if (!file.open(QIODevice::ReadOnly) || (fileSize >= 0 && file.size() != fileSize))
        return false;
    // Uncompressed, the size must match exactly: a picture of 100 x 50 pixels has 30000 bytes. A
    // compressed file has to announce that number in its first four bytes.
    if (!coding.isCompressed)
        return file.size() == qint64(bytes());
    Length announced;
    return file.read(reinterpret_cast<char*>(&announced), sizeof announced) == sizeof announced &&
           announced == bytes();
}

// `values` needs room for bytes(). When the answer is false, part of it may already be
// overwritten.
bool CacheFile::read(void* values) const
{
    QFile file(path());
    if (!values || !file.open(QIODevice::ReadOnly))
        return false;
    if (coding.isCompressed ? !unpack(file, values, bytes())
                            : file.read(static_cast<char*>(values), qint64(bytes())) != qint64(bytes()))
        return false;
    if (kind == Picture && coding.isCompressed &&
        MP_decodeBlockDCT(static_cast<uint16_t*>(values), width, height, coding.steps) != MP_SUCCESS)
        return false;
    // The checksum belongs to the decoded values, so it can be compared only after both stages. An
    // empty one accepts whatever was read.
    return checksum.isEmpty() || checksum == checksumOf(values, bytes());
}

// --- In the project ---

void CacheFile::storeChecksum(QSettings& project) const
{
    project.setValue(checksumKey(*this), QString::fromLatin1(checksum));
    project.setValue(sizeKey(*this), fileSize);
}

void CacheFile::storeAsBlank(QSettings& project) const
{
    project.setValue(checksumKey(*this), blankMark);
}

// The slash puts the names of one photo into a group of their own in QSettings.
QString photoKey(size_t photo, const char* name)
{
    return QString::asprintf("Exposure%04zu/%s", photo, name);
}

// A missing or unreadable number counts as 0, and an absurdly large one is cut to the most a
// series can hold.
size_t storedPhotoCount(const QSettings& project)
{
    return std::min<size_t>(project.value("ExposureSeries/Size").toUInt(), CExposureSeries::maxExposures);
}

std::vector<CacheFile> storedFiles(const QSettings& project, const QString& folder)
{
    const int width = project.value("ExposureSeries/Width").toInt();
    const int height = project.value("ExposureSeries/Height").toInt();
    const Coding coding = Coding::of(project);
    std::vector<CacheFile> files;
    for (size_t i = 0, count = storedPhotoCount(project); i < count; ++i)
        for (const CacheFile::Kind kind : {CacheFile::Picture, CacheFile::Weights}) {
            CacheFile file{kind, i, folder, width, height, coding};
            file.checksum = project.value(checksumKey(file)).toString().toLatin1();
            file.fileSize = project.value(sizeKey(file), -1).toLongLong();
            // Synthetic photos have no picture file and blank maps no weights file. Three photos,
            // one of them synthetic and two with blank maps, give three files.
            if (kind == CacheFile::Picture ? !project.value(photoKey(i, "Synthetic")).toBool()
                                           : file.checksum != blankMark)
                files.push_back(file);
        }
    return files;
}

int cacheJobs(QSize photo)
{
    return std::min(MP_probeBufferCount(photo.width(), photo.height(), cacheWorkingBytes), MP_UI_GetThreadCount());
}

bool forCacheFiles(size_t count, QSize photo, int phase, const QString& action,
                   const std::function<bool(size_t)>& job)
{
    std::atomic<size_t> done = 0;
    std::atomic<bool> hasFailed = false;
    CThreadGroup group(cacheJobs(photo));
    // Each job keeps its own copy of `i`, which has moved on by the time it runs. The rest is
    // captured by reference, which holds because runAll() is called before these locals go.
    for (size_t i = 0; i < count; ++i)
        group.addJob([&, i] {
            try {
                // Once one job has failed or the user has stopped, the remaining ones return here
                // without doing their work.
                if (hasFailed || StopOffer::isTaken() || !job(i)) {
                    hasFailed = true;
                    return;
                }
            } catch (...) {
                // The flag must be set before the exception goes on, so that jobs in other threads
                // stop too.
                hasFailed = true;
                throw;
            }
            // The atomic increment gives each finished job a number of its own. Of 10 jobs the
            // fifth reports 0.4, and the last ends at 0.8.
            const size_t n = ++done;
            progressMessage(phase, action + QString(" ... %1/%2").arg(n).arg(count), ProgressInfo,
                            0.8f * float(n) / float(count));
        });
    group.runAll();
    return !hasFailed;
}
