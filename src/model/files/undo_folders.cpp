/*
 * Keeps undo levels as numbered folders, temp0 and up, in the user's data folder, and carries them
 * into projects and back. Whole folders change place by renaming, so that a level is there or not
 * there, but never half. A level taken from a project is first copied to a folder with a spare
 * name, checked there, and only then given its number. Levels may share files through hard links;
 * copying and measuring recognise these by device and inode.
 */
#include "model/files/undo_folders.h"

#include "core/machine_room.h"
#include "core/progress.h"
#include "model/series/cache_files.h"
#include "model/series/exposure_series.h"
#include "ui/settings_file.h"
#include "ui/user_paths.h"

#include <cerrno>
#include <cstdio>
#include <filesystem>
#include <map>
#include <optional>
#include <QDir>
#include <QDirIterator>
#include <QRegularExpression>
#include <QSettings>
#include <QUuid>
#include <sys/stat.h>
#include <unistd.h>

namespace {

std::filesystem::path systemPath(const QString& path)
{
    return QFile::encodeName(path).toStdString();
}

// Of the entry itself, also when it is a link.
std::optional<struct stat> stateOf(const QString& path, mode_t type)
{
    struct stat state;
    if (lstat(QFile::encodeName(path), &state) != 0 || (state.st_mode & S_IFMT) != type)
        return {};
    return state;
}

using FileId = std::pair<dev_t, ino_t>;

QStringList entriesOf(const QString& folder)
{
    // QDir::System adds links that lead nowhere and special files, which would be passed over
    // otherwise.
    return QDir(folder).entryList(QDir::AllEntries | QDir::System | QDir::NoDotAndDotDot, QDir::Name);
}

QString levelFolder(const QString& root, int level)
{
    return QDir(root).filePath("temp" + QString::number(level));
}

// A name that was never used, so that nothing left over can be in the way.
QString spareFolder(const char* purpose)
{
    // Id128 writes 32 hexadecimal digits without dashes, which is what the pattern in
    // removeUndoFolders() looks for. Change both together.
    return userDataPath() + "temp-" + purpose + '-' + QUuid::createUuid().toString(QUuid::Id128);
}

// A folder that somebody has deleted is no obstacle.
bool moveFolder(const QString& from, const QString& to)
{
    const QByteArray source = QFile::encodeName(from), target = QFile::encodeName(to);
    // A folder can't be renamed onto one that holds something, so the target's place must be free.
    return std::rename(source, target) == 0 || errno == ENOENT;
}

} // namespace

// --- One level ---

UndoLevel UndoLevel::stored(int level)
{
    return {levelFolder(userDataPath(), level)};
}

UndoLevel UndoLevel::draft()
{
    return {spareFolder("new")};
}

QString UndoLevel::project() const
{
    return folder + "/undo." + projectSuffix;
}

QString UndoLevel::dataFolder() const
{
    return folder + "/undo.lumetradata";
}

QString UndoLevel::previewFile() const
{
    const QString png = folder + "/undo.png", jpg = folder + "/undo.jpg";
    // The JPEG counts only when it stands alone; with both or neither, it is the PNG's name.
    return !QFileInfo::exists(png) && QFileInfo::exists(jpg) ? jpg : png;
}

QString UndoLevel::thumbnailFile() const
{
    return folder + "/undo.dat";
}

std::vector<uint16_t> UndoLevel::thumbnail() const
{
    std::vector<uint16_t> pixels(thumbnailWidth * thumbnailHeight * 3);
    const qint64 bytes = qint64(pixels.size() * sizeof(uint16_t));
    QFile file(thumbnailFile());
    // A file of any other length is refused, so the result has either all its pixels or none.
    if (!file.open(QIODevice::ReadOnly) || file.size() != bytes ||
        file.read(reinterpret_cast<char*>(pixels.data()), bytes) != bytes)
        return {};
    return pixels;
}

static QString sealFile(const UndoLevel& level)
{
    return level.folder + "/datetime.ini";
}

// Of the project file and the chains.
static QString settingsChecksum(const UndoLevel& level)
{
    // The chains come sorted by name, because the sum depends on their order. The seal lies
    // outside the data folder and so doesn't count itself.
    QStringList paths{level.project()};
    for (const QFileInfo& chain : QDir(level.dataFolder()).entryInfoList({"*.ini"}, QDir::Files, QDir::Name))
        paths << chain.filePath();
    QByteArray sums;
    for (const QString& path : paths) {
        constexpr qint64 longest = 1 << 26; // far more than settings ever take
        QFile file(path);
        // A file that is missing, unreadable or above 64 MB counts as an empty one.
        const QByteArray content =
            file.open(QIODevice::ReadOnly) && file.size() <= longest ? file.readAll() : QByteArray();
        sums += checksumOf(content);
    }
    return checksumOf(sums);
}

// Call it after the project file and the chains are written: the checksum is taken from them as
// they are now, and hasItsSettings() fails once they change.
bool UndoLevel::seal(const QDateTime& time) const
{
    return writeSettingsFile(sealFile(*this), [&](QSettings& file) {
        file.setValue("DateTime", time.toString(Qt::ISODate));
        file.setValue("Checksum", settingsChecksum(*this));
    });
}

QDateTime UndoLevel::time() const
{
    const QSettings file = outsideSettings(sealFile(*this)); // it may have come with a project
    return QDateTime::fromString(file.value("DateTime").toString(), Qt::ISODate);
}

bool UndoLevel::hasItsSettings() const
{
    const QString checksum = outsideSettings(sealFile(*this)).value("Checksum").toString();
    // A seal without a checksum is accepted; then the number of photos alone decides.
    return (checksum.isEmpty() || checksum == settingsChecksum(*this)) &&
           storedPhotoCount(outsideSettings(project())) > 0;
}

bool UndoLevel::becomeLevel(int level) const
{
    // Unlike in moveFolder(), a missing folder is a failure here. So is a level that still
    // occupies the number.
    return std::rename(QFile::encodeName(folder), QFile::encodeName(stored(level).folder)) == 0;
}

// --- The store ---

bool removeDir(const QString& path)
{
    std::error_code error;
    // A path that doesn't exist is no error, and a link is removed without what it points to.
    std::filesystem::remove_all(systemPath(path), error);
    return !error;
}

// It is set aside first: a folder can be renamed where deleting it would stop halfway.
bool removeUndoLevel(int level, int count)
{
    // With level 1 of 4, temp1 goes to the spare name, temp2 becomes temp1 and temp3 becomes
    // temp2.
    QStringList places{spareFolder("old")}; // each folder moves to the place before its own
    for (int later = level; later < count; ++later)
        places << UndoLevel::stored(later).folder;
    for (qsizetype i = 1; i < places.size(); ++i)
        if (!moveFolder(places[i], places[i - 1])) {
            // Undoes the moves that succeeded, the last one first, so that each place is free
            // again when its folder returns. If temp3 couldn't move in the example, temp1 goes
            // back to temp2, and then the spare folder to temp1.
            while (--i > 0)
                moveFolder(places[i - 1], places[i]);
            return false;
        }
    // The numbers are right by now, so a failure here isn't reported. What remains bears a name
    // that removeUndoFolders() recognises.
    removeDir(places[0]);
    return true;
}

void removeUndoFolders()
{
    static const QRegularExpression own(
        QRegularExpression::anchoredPattern("temp([0-9]+|-(new|old)-[0-9a-f]{32})"));
    QStringList unwanted; // all are set aside before the first goes: a kill in between must not bring some back
    for (const QString& name : entriesOf(userDataPath())) {
        const QString path = userDataPath() + name;
        // Regular files stay even when their names fit. A link isn't one here, so it goes, but not
        // its target.
        if (!own.match(name).hasMatch() || stateOf(path, S_IFREG))
            continue;
        const QString aside = spareFolder("old");
        // What can't be renamed is deleted where it is.
        unwanted << (moveFolder(path, aside) ? aside : path);
    }
    for (const QString& path : unwanted)
        removeDir(path);
}

double undoStoreSize(int count)
{
    // Keyed by the file itself, so one that three levels share is counted once.
    std::map<FileId, blkcnt_t> blocks;
    for (int level = 0; level < count; ++level)
        for (QDirIterator files(UndoLevel::stored(level).folder, QDir::Files, QDirIterator::Subdirectories);
             files.hasNext();)
            if (const auto state = stateOf(files.next(), S_IFREG))
                blocks[{state->st_dev, state->st_ino}] = state->st_blocks;
    double bytes = 0;
    // st_blocks counts in units of 512 bytes, whatever the drive's own blocks are. 2097152 of them
    // give 1.0, as the result is in units of 2^30 bytes.
    for (const auto& file : blocks)
        bytes += double(file.second) * 512;
    return bytes / (1 << 30);
}

double undoFreeSpace()
{
    double free;
    MP_UI_GetDiskSpace(QFile::encodeName(userDataPath()), nullptr, &free);
    return free;
}

// --- Levels in projects ---

bool linkOrCopy(const QString& from, const QString& to)
{
    // Both names then lead to the same content: writing into one file in place would change the
    // other too. Another drive can't be linked to, which leaves the copy, and comparing the sizes
    // finds one that was cut short.
    if (link(QFile::encodeName(from), QFile::encodeName(to)) == 0)
        return true;
    // On drives whose files belong to somebody else, rights can't be set. Qt's way to copy doesn't mind.
    if (QFile::copy(from, to) && QFileInfo(to).size() == QFileInfo(from).size())
        return true;
    QFile::remove(to);
    return false;
}

namespace {

// Takes regular files only. Those that levels share are shared by their copies too, also on another drive.
class LevelCopier
{
public:
    bool copy(const UndoLevel& from, const UndoLevel& to)
    {
        // Only these two folders are copied, without any folders inside them, and a level that
        // lacks its data folder fails.
        return copyFiles(from.folder, to.folder) && copyFiles(from.dataFolder(), to.dataFolder());
    }

    // Call it when a copied level gets its final name. Otherwise the remembered paths lead
    // nowhere, and the next level would take shared files from their source again instead of from
    // the copy.
    void followRenaming(const UndoLevel& copy, const UndoLevel& renamed)
    {
        for (auto& [file, path] : m_Copies)
            if (path.startsWith(copy.folder))
                path.replace(0, copy.folder.size(), renamed.folder);
    }

    bool copyFiles(const QString& from, const QString& to)
    {
        if (!stateOf(from, S_IFDIR) || !QDir().mkpath(to))
            return false;
        for (const QString& name : entriesOf(from)) {
            const QString source = from + '/' + name, target = to + '/' + name;
            const auto state = stateOf(source, S_IFREG);
            if (!state)
                continue;
            // On another drive, a file shared by levels 0 and 1 is copied for level 0; level 1
            // then gets a link to that copy, so it takes its space once.
            QString& earlier = m_Copies[{state->st_dev, state->st_ino}];
            if (!linkOrCopy(QFileInfo::exists(earlier) ? earlier : source, target))
                return false;
            // The earlier copy may have gone with a rejected draft; then this one takes over its
            // part.
            if (!QFileInfo::exists(earlier))
                earlier = target;
        }
        return true;
    }

private:
    // From a source file to the path of its latest known copy.
    std::map<FileId, QString> m_Copies;
};

QString levelsOf(const QString& dataFolder)
{
    return dataFolder + "/undo";
}

bool looksWhole(const UndoLevel& level)
{
    return level.hasItsSettings() &&
           checkStoredSeries(outsideSettings(level.project()), level.dataFolder()).isEmpty();
}

// A multimap, since "temp1" and "temp01" are both number 1. Nine digits at most always fit into an
// int. A root that is a link yields nothing.
std::multimap<int, UndoLevel> levelsIn(const QString& root) // by their numbers, which may have gaps
{
    static const QRegularExpression levelName(QRegularExpression::anchoredPattern("temp([0-9]{1,9})"));
    std::multimap<int, UndoLevel> found;
    for (const QString& name : stateOf(root, S_IFDIR) ? entriesOf(root) : QStringList())
        if (const QRegularExpressionMatch match = levelName.match(name); match.hasMatch())
            found.emplace(match.captured(1).toInt(), UndoLevel{QDir(root).filePath(name)});
    return found;
}

} // namespace

bool copyLevelsInto(const QString& dataFolder, int count)
{
    LevelCopier copier;
    for (int level = 0; level < count; ++level)
        if (!copier.copy(UndoLevel::stored(level), {levelFolder(levelsOf(dataFolder), level)})) {
            // All levels or none: those already copied go too.
            removeDir(levelsOf(dataFolder));
            return false;
        }
    return true;
}

void moveLevels(const QString& dataFolder, const QString& toDataFolder)
{
    moveFolder(levelsOf(dataFolder), levelsOf(toDataFolder));
}

TakenLevels takeLevelsFrom(const QString& dataFolder)
{
    TakenLevels levels;
    LevelCopier copier;
    // Closes gaps, in the order of the numbers. If temp0, temp2 and temp5 are found and temp2 is
    // damaged, temp0 becomes level 0, temp5 level 1, and one is skipped. The store must be empty
    // before, or becomeLevel() fails. After a stop, the levels taken so far remain and the rest
    // aren't counted.
    for (const auto& [number, level] : levelsIn(levelsOf(dataFolder))) {
        if (StopOffer::isTaken())
            break;
        const UndoLevel draft = UndoLevel::draft(); // it is the copy that is checked: that holds no links
        if (copier.copy(level, draft) && looksWhole(draft) && draft.becomeLevel(levels.taken))
            copier.followRenaming(draft, UndoLevel::stored(levels.taken++));
        else {
            removeDir(draft.folder);
            ++levels.skipped;
        }
    }
    return levels;
}

// --- Levels of a run that was killed ---

std::optional<UndoLevel> newestLeftLevel()
{
    const std::multimap<int, UndoLevel> left = levelsIn(userDataPath());
    // Goes from the highest number down and passes over damaged levels.
    const auto newest =
        std::find_if(left.rbegin(), left.rend(), [](const auto& each) { return looksWhole(each.second); });
    return newest == left.rend() ? std::nullopt : std::optional(newest->second);
}

bool UndoLevel::becomeProject(const QString& project, const QString& folderOfProject) const
{
    removeDir(folderOfProject);
    // The project file comes last, so it doesn't appear before its data is complete.
    if (LevelCopier().copyFiles(dataFolder(), folderOfProject) && linkOrCopy(this->project(), project))
        return true;
    removeDir(folderOfProject);
    return false;
}

void moveLeftLevels(const QString& dataFolder)
{
    const QString place = levelsOf(dataFolder);
    // An older folder has to go first, because a level can't be renamed onto one with content. The
    // numbers keep their gaps here; takeLevelsFrom() closes them.
    removeDir(place);
    QDir().mkpath(place);
    for (const auto& [number, level] : levelsIn(userDataPath()))
        moveFolder(level.folder, levelFolder(place, number));
}
