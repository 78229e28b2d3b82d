/*
 * Saves a project, which is a settings file and a data folder, by building both under marked names
 * beside the former ones and renaming them into place. writeParts fills the new pair, swapParts
 * exchanges it for the old, and finish judges by the parts that exist whether to complete, take
 * back or merely tidy up. The same finish ends a saving that has just run and, through
 * finishInterruptedSaving, one that was cut short. saveUserProject also takes care of undo levels
 * and waits for the drive before and after the swap; writeProject does neither.
 */
#include "mainwindow/document/project_files.h"

#include "core/progress.h"
#include "core/settings.h"
#include "model/files/project_participants.h"
#include "model/files/undo_folders.h"
#include "model/progress_phases.h"
#include "model/series/image_jobs.h"
#include "ui/settings_file.h"
#include "ui/system_reason.h"
#include "ui/user_paths.h"

#include <atomic>
#include <cerrno>
#include <csignal>
#include <cstdio>
#include <fcntl.h>
#include <QCoreApplication>
#include <QCryptographicHash>
#include <QDateTime>
#include <QDir>
#include <QDirIterator>
#include <QRegularExpression>
#include <unistd.h>

namespace {

// Where the parts of a project lie while it is saved, under names that nobody gives a backup. The mark makes them
// free for each saving.
struct Places
{
    Places(const QString& project, const QString& mark)
        : mark(mark), file(project), newFile(shortened(file) + ".saving-new" + mark),
          folder(projectDataFolder(project)), newFolder(shortened(folder) + ".saving-new" + mark),
          oldFolder(shortened(folder) + ".saving-old" + mark)
    {
    }
    // Members are initialised in this order. newFile reads mark and file, the last two read mark
    // and folder, so moving one up would use a string that isn't built yet.
    const QString mark, file, newFile, folder, newFolder, oldFolder;

private:
    // A long name would leave no room for what is added to it.
    static QString shortened(const QString& path)
    {
        // A longer name is replaced by its MD5, 32 characters, and its suffix. The same project
        // gives the same short name each time, which lets marksBeside find the parts again.
        constexpr qsizetype longest = 150; // bytes; 255 are allowed
        const QFileInfo file(path);
        const QByteArray name = QFile::encodeName(file.fileName());
        return name.size() <= longest
                   ? path
                   : file.path() + '/' + QCryptographicHash::hash(name, QCryptographicHash::Md5).toHex() + '.' +
                         file.suffix();
    }
};

bool rename(const QString& from, const QString& to)
{
    return std::rename(QFile::encodeName(from), QFile::encodeName(to)) == 0; // also over an existing file
}

// --- Who saves ---

QString thisComputer()
{
    const QByteArray name = QSysInfo::machineUniqueId() + QSysInfo::machineHostName().toUtf8();
    return QCryptographicHash::hash(name, QCryptographicHash::Md5).toHex().left(6);
}

// Tells others which process saves, and on which computer.
QString newMark()
{
    // Gives marks such as "-a1b2c3-4711-2": computer, process, number of the saving in this
    // process. The pattern in marksBeside and the sections in isGoingOn rely on this form.
    static int savings = 0;
    return QString("-%1-%2-%3").arg(thisComputer()).arg(getpid()).arg(++savings);
}

// Older programs have left parts without a mark.
QStringList marksBeside(const QString& project)
{
    // With an empty mark the three names are mere beginnings. What follows them in a directory
    // entry must be a mark or nothing, then a dot or the end. One saving can leave several parts,
    // hence the removal of duplicates.
    const Places plain(project, {});
    static const QRegularExpression mark("^(-[0-9a-f]{6}-[0-9]+-[0-9]+)?(\\.|$)");
    QStringList marks;
    for (const QString& name : QFileInfo(project).dir().entryList(QDir::AllEntries | QDir::Hidden | QDir::System))
        for (const QString& part : {plain.newFile, plain.newFolder, plain.oldFolder})
            if (const QString begin = QFileInfo(part).fileName(); name.startsWith(begin))
                if (const auto match = mark.match(name.mid(begin.size())); match.hasMatch())
                    marks << match.captured(1);
    marks.removeDuplicates();
    return marks;
}

// Signal 0 sends nothing and just asks whether the process exists; EPERM means that it does, under
// another user. A mark of this very process counts as ended, so two savings of one project must
// not overlap within it. Processes of another computer can't be asked, so there the age of the new
// folder decides. An empty mark is never going on.
bool isGoingOn(const Places& places)
{
    const QString computer = places.mark.section('-', 1, 1);
    if (computer == thisComputer()) {
        const pid_t process = places.mark.section('-', 2, 2).toInt();
        return process != getpid() && (kill(process, 0) == 0 || errno == EPERM);
    }
    constexpr int silence = 3600; // seconds without another file: nobody writes any more
    const QFileInfo folder(places.newFolder);
    return !computer.isEmpty() && folder.exists() &&
           folder.lastModified().secsTo(QDateTime::currentDateTime()) < silence;
}

// --- The steps ---

// For those that give no reason when they fail.
bool orTellWhy(bool isDone, const Places& places)
{
    const QString reason = isDone ? QString() : whyUnwritable(QFileInfo(places.file).path());
    if (!reason.isEmpty())
        progressText(PhaseSaveProject, reason, ProgressError);
    return isDone;
}

// mkdir fails if the folder exists already, so a saving can't mix its photos with those of
// another. The result is true when both the participants and the settings file have succeeded.
bool writeParts(const Places& places)
{
    if (!orTellWhy(QDir().mkdir(places.newFolder), places))
        return false;
    const ScopedSetting plain(MP_UI_GetCacheCompression, MP_UI_SetCacheCompression, 0);
    bool areSaved = false;
    const bool isWritten = writeSettingsFile(places.newFile, [&](QSettings& settings) {
        settings.setValue("SaveMode", 8); // how the photos are coded; it counts only where they are compressed
        settings.setValue("SavedAt", QDateTime::currentDateTime().toString(Qt::ISODateWithMs));
        areSaved = saveProjectListeners(&settings, places.newFolder);
    });
    return areSaved && orTellWhy(isWritten, places);
}

// Waits until a file or folder is on its drive.
bool reachesDrive(const QString& path)
{
    const int file = open(QFile::encodeName(path), O_RDONLY | O_CLOEXEC);
    if (file < 0)
        return false;
    const bool isThere = fsync(file) == 0 || errno == EINVAL; // some network drives know no waiting
    close(file);
    return isThere;
}

// Doesn't wait for what other programs write to the drive: they may be copying a whole card.
bool newPartsReachDrive(const Places& places)
{
    // Folders are waited for as well as files, because the names of new files are kept in their
    // folder.
    QStringList paths = {places.newFile, places.newFolder};
    QDirIterator inside(places.newFolder,
                        QDir::Files | QDir::Dirs | QDir::Hidden | QDir::NoSymLinks | QDir::NoDotAndDotDot,
                        QDirIterator::Subdirectories);
    while (inside.hasNext())
        paths << inside.next();
    CThreadGroup waiting(8);
    // Jobs run side by side and can only turn this to false, so their order doesn't matter.
    std::atomic areThere = true;
    for (const QString& path : paths)
        waiting.addJob([&areThere, path] {
            if (!reachesDrive(path))
                areThere = false;
        });
    waiting.runAll();
    return areThere;
}

// The project file comes last, since its rename replaces the former one in a single step and
// thereby completes the saving. If a step fails, those before it are taken back in reverse order,
// and the former pair stands again.
bool swapParts(const Places& places)
{
    const bool hadFolder = QFileInfo::exists(places.folder);
    if (hadFolder && !rename(places.folder, places.oldFolder))
        return false;
    if (rename(places.newFolder, places.folder)) {
        if (rename(places.newFile, places.file))
            return true;
        rename(places.folder, places.newFolder);
    }
    if (hadFolder)
        rename(places.oldFolder, places.folder);
    return false;
}

// Reads from the names how far swapParts came. New folder there but none in place: it ended
// between the two folder renames, so the old folder returns. New folder gone but new file there:
// just the last rename is missing and is made up for. Whatever is left under the mark afterwards
// is surplus and goes. If the old folder can't return, nothing is removed, and a later call can
// try again.
void finish(const Places& places)
{
    const bool hasNewFolder = QFileInfo::exists(places.newFolder);
    if (hasNewFolder && !QFileInfo::exists(places.folder) && QFileInfo::exists(places.oldFolder) &&
        !rename(places.oldFolder, places.folder))
        return;                                             // the drive has gone
    if (!hasNewFolder && QFileInfo::exists(places.newFile)) // the folder is in place already
        rename(places.newFile, places.file);

    const QFileInfo file(places.newFile); // drafts of it have longer names
    // The dot matters: without it, tidying up after saving 2 would also remove the file of saving
    // 21 of the same process.
    for (const QFileInfo& other : file.dir().entryInfoList(QDir::Files | QDir::Hidden | QDir::System))
        if (other.fileName() == file.fileName() || other.fileName().startsWith(file.fileName() + '.'))
            QFile::remove(other.filePath());
    removeDir(places.newFolder);
    removeDir(places.oldFolder);
}

} // namespace

QString projectDataFolder(const QString& project)
{
    const QFileInfo file(project);
    return file.path() + '/' + file.completeBaseName() + dataFolderEnding;
}

bool writeProject(const QString& project)
{
    finishInterruptedSaving(project);
    const Places places(project, newMark());
    const bool isWritten = writeParts(places) && orTellWhy(swapParts(places), places);
    finish(places);
    return isWritten;
}

// addLevels writes into the new folder before the swap, so its levels take their place together
// with the photos. Levels that are kept move over from the old folder after the swap, while finish
// hasn't removed it yet. If the drive doesn't confirm the new names, finish is left out, and the
// old folder stays until the next finishInterruptedSaving.
SavedProject saveUserProject(const QString& project, const std::function<bool(const QString&)>& addLevels)
{
    finishInterruptedSaving(project);
    const Places places(project, newMark());
    const QString drive = QFileInfo(project).path();
    bool isSaved = writeParts(places), keepsLevels = false;
    if (isSaved) {
        keepsLevels = !addLevels(places.newFolder);
        progressText(PhaseSaveProject,
                     QCoreApplication::translate("Documents", "Bitte warten, bis alles auf dem Laufwerk ist."),
                     ProgressInfo);
        isSaved = orTellWhy(newPartsReachDrive(places) && swapParts(places), places);
    }
    if (isSaved) { // the new names too, before the former data go
        if (keepsLevels)
            moveLevels(places.oldFolder, places.folder);
        bool areThere = false;
        runAside([&] { areThere = reachesDrive(drive); });
        if (!areThere)
            return {};
    }
    finish(places);
    return {isSaved, QFileInfo::exists(places.oldFolder) ? places.oldFolder : QString()};
}

void finishInterruptedSaving(const QString& project)
{
    for (const QString& mark : marksBeside(project))
        if (const Places places(project, mark); !isGoingOn(places))
            finish(places);
}

// The file goes first. If the program ends in between, a folder without its project is left, which
// projectsToRecover clears away among the recovery projects.
void removeProject(const QString& project)
{
    QFile::remove(project);
    removeDir(projectDataFolder(project));
}

// The MD5 of the content. It differs even after saving an unchanged document, because writeParts
// stores the time in milliseconds. A file that can't be read gives an empty result too.
QByteArray projectVersion(const QString& project)
{
    QFile file(project);
    QCryptographicHash sum(QCryptographicHash::Md5);
    const bool isRead = QFileInfo(project).isFile() && file.open(QIODevice::ReadOnly) && sum.addData(&file);
    return isRead ? sum.result() : QByteArray();
}
