/*
 * Finds, names, checks and copies the preset files on disk and keeps the list of favourites. The
 * presets of the program and of the user are found by folder and name pattern, those of addons are
 * asked for. Before an import, checkPresetFile compares a file with the identities already
 * present; importPreset then copies it under the next free name of the user's own.
 */
#include "postprocessing/presets/preset_library.h"

#include "core/ini_file.h"
#include "model/photo/exposure.h"
#include "postprocessing/chain/addons.h"
#include "postprocessing/chain/chain.h"
#include "ui/program_version.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <QDir>
#include <QFileInfo>
#include <QSaveFile>

namespace {

constexpr QLatin1String userPrefix("lumetrapp_vu_");

struct PresetPlace
{
    QString folder, filter;

    QStringList paths() const
    {
        // Sorting by name also sorts the user's presets by number, because newPresetPath pads them
        // to six digits. The folder must end with a slash, as it is put straight before the name.
        QStringList paths = QDir(folder).entryList({filter}, QDir::Files | QDir::CaseSensitive, QDir::Name);
        for (QString& path : paths)
            path.prepend(folder);
        return paths;
    }
};

PresetPlace programPresets()
{
    return {programPath() + "settings/", "lumetrapp_v3_*.ini"};
}

PresetPlace userPresets()
{
    return {userDataPath(), userPrefix + "*.ini"};
}

QString favouritesPath()
{
    return userDataPath() + "favourites.ini";
}

bool isFromNewerProgram(const QSettings& file)
{
    // A file without all four keys can't be compared and doesn't count as newer.
    for (const char* const key : {"VersionFamily", "VersionMajor", "VersionMinor", "VersionBuild"})
        if (!file.contains(key))
            return false;
    const auto version = [](qint64 major, qint64 minor, qint64 build) {
        // Version 3.2.150 becomes 30,200,150. The order holds while minor stays below 100 and
        // build below 100,000.
        return major * 10'000'000 + minor * 100'000 + build;
    };
    const auto stored = [&](const char* key) { return file.value(key).toInt(); };
    // Another family counts as newer whatever its version is.
    return stored("VersionFamily") != CPostProcessing::fileFamily ||
           version(stored("VersionMajor"), stored("VersionMinor"), stored("VersionBuild")) >
               version(ProgramVersion::major, ProgramVersion::minor, ProgramVersion::build);
}

} // namespace

QStringList presetPaths()
{
    QStringList ofAddons = Addons::started().presetPaths();
    ofAddons.removeIf(isUserPreset); // with such a name it could be changed and deleted
    return programPresets().paths() + ofAddons + userPresets().paths();
}

bool isUserPreset(const QString& path)
{
    return fileNameOfPath(path).contains("_vu_");
}

QString newPresetPath()
{
    int number = 0;
    // Goes one past the highest number and leaves gaps alone: with 000000 and 000007 the next is
    // 8, with no presets it is 0.
    for (const QString& path : userPresets().paths())
        number = std::max(number, QFileInfo(path).completeBaseName().mid(userPrefix.size()).toInt() + 1);
    const auto path = [&] { return userDataPath() + QString::asprintf("lumetrapp_vu_%06i.ini", number); };
    // The listing covers files in the exact spelling, so a folder or a name in other case may
    // still hold this path.
    while (QFileInfo::exists(path()))
        ++number;
    return path();
}

bool removePreset(const QString& path)
{
    // A file that was already missing counts as removed.
    return QFile::remove(path) || !QFileInfo::exists(path);
}

PresetIdentity presetIdentity(const QString& path)
{
    const QSettings file = outsideSettings(path);
    const auto text = [&](const char* key) { return file.value(key).toString(); };
    return {text("TimeStamp"), text("DisplayName"), text("Category")};
}

std::vector<PresetIdentity> presetIdentities()
{
    std::vector<PresetIdentity> identities;
    for (const QString& path : programPresets().paths() + userPresets().paths())
        identities.push_back(presetIdentity(path));
    return identities;
}

PresetCheck checkPresetFile(const QString& path, const std::vector<PresetIdentity>& present)
{
    CPostProcessing chain;
    chain.setFilePath(path);
    const PresetReading reading = chain.readPreset();
    // Shares its result with a missing time stamp, since both are reported as faulty.
    if (!reading.readable)
        return PresetWithoutTimeStamp;
    const QSettings file = outsideSettings(path);
    // Tested before the keys, so a file from a newer program is called incompatible and not faulty
    // if it lacks one of them.
    if (isFromNewerProgram(file))
        return PresetIncompatible;
    if (!file.contains("Category"))
        return PresetWithoutCategory;
    if (!file.contains("DisplayName"))
        return PresetWithoutName;
    if (!file.contains("TimeStamp"))
        return PresetWithoutTimeStamp;
    if (path.contains("pp_va_"))
        return PresetOfAddon;
    if (std::ranges::find(present, presetIdentity(path)) != present.end())
        return PresetPresent;
    // Missing effects are judged last, so a preset that is already present is reported as such
    // even without them.
    return reading.missingEffects.isEmpty() ? PresetImportable : PresetIncompatible;
}

QString importPreset(const QString& path)
{
    const QString copy = newPresetPath();
    prepareUserData();
    // QFile::copy doesn't overwrite, so a file that has appeared at this path meanwhile makes the
    // import fail.
    if (!QFile::copy(path, copy))
        return {};
    // A copy takes over the permissions of its source; from a read-only one the user could not
    // change it.
    QFile::setPermissions(copy, QFile::permissions(copy) | QFile::ReadOwner | QFile::WriteOwner);
    return copy;
}

FavouritePresets::FavouritePresets()
{
    QFile file(favouritesPath());
    // With no file yet the list simply stays empty.
    if (file.open(QIODevice::ReadOnly | QIODevice::Text))
        m_Paths = QString::fromUtf8(file.readAll()).split('\n', Qt::SkipEmptyParts);
}

bool FavouritePresets::contains(const QString& path) const
{
    return m_Paths.contains(path, Qt::CaseInsensitive);
}

bool FavouritePresets::set(const QString& path, bool favourite)
{
    // Changes a copy, which replaces m_Paths after the commit, so memory and disk agree when
    // writing fails.
    QStringList paths = m_Paths;
    if (!favourite)
        paths.removeAll(path);
    else if (!contains(path))
        paths << path;
    prepareUserData();
    QSaveFile file(favouritesPath()); // a full disk keeps the former one
    if (!file.open(QIODevice::WriteOnly | QIODevice::Text))
        return false;
    for (const QString& line : paths)
        file.write(line.toUtf8() + '\n');
    if (!file.flush() || !file.commit())
        return false;
    m_Paths = paths;
    return true;
}
