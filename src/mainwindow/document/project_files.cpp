#include "mainwindow/document/project_files.h"

#include "core/settings.h"
#include "model/files/project_participants.h"
#include "ui/settings_file.h"
#include "ui/user_paths.h"

#include <cstdio>
#include <QDir>
#include <QSettings>

namespace {

// Where the parts of a project lie while it is saved, under names that nobody gives a backup.
struct Places
{
    explicit Places(const QString& project)
        : file(project), newFile(project + ".saving-new"), folder(projectDataFolder(project)),
          newFolder(folder + ".saving-new"), oldFolder(folder + ".saving-old")
    {
    }
    const QString file, newFile, folder, newFolder, oldFolder;
};

void removeFolder(const QString& path)
{
    QDir(path).removeRecursively();
}

bool rename(const QString& from, const QString& to)
{
    return std::rename(QFile::encodeName(from), QFile::encodeName(to)) == 0; // also over an existing file
}

bool writeParts(const Places& places)
{
    if (!QDir().mkpath(places.newFolder))
        return false;
    const ScopedSetting plain(MP_UI_GetCacheCompression, MP_UI_SetCacheCompression, 0);
    bool areSaved = false;
    const bool isWritten = writeSettingsFile(places.newFile, [&](QSettings& settings) {
        settings.setValue("SaveMode", 8); // how the photos are coded; it counts only where they are compressed
        areSaved = saveProjectListeners(&settings, places.newFolder);
    });
    return areSaved && isWritten;
}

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

void removeNew(const Places& places)
{
    // With it go the drafts of that file, whose names begin with its own.
    const QFileInfo file(places.newFile);
    for (const QFileInfo& other : file.dir().entryInfoList(QDir::Files | QDir::Hidden))
        if (other.fileName().startsWith(file.fileName()))
            QFile::remove(other.filePath());
    removeFolder(places.newFolder);
}

} // namespace

QString projectDataFolder(const QString& project)
{
    const QFileInfo file(project);
    return file.path() + '/' + file.completeBaseName() + dataFolderEnding;
}

bool writeProject(const QString& project, const std::function<void(const QString&)>& addTo)
{
    finishInterruptedSaving(project);
    const Places places(project);
    const bool isWritten = writeParts(places);
    if (isWritten && addTo)
        addTo(places.newFolder);
    if (isWritten && swapParts(places)) {
        removeFolder(places.oldFolder);
        return true;
    }
    removeNew(places);
    return false;
}

void finishInterruptedSaving(const QString& project)
{
    const Places places(project);
    if (!QFileInfo::exists(places.folder) && QFileInfo::exists(places.oldFolder))
        rename(places.oldFolder, places.folder);
    else if (QFileInfo::exists(places.newFile) && !QFileInfo::exists(places.newFolder)) // which is in place already
        rename(places.newFile, places.file);
    removeNew(places);
    removeFolder(places.oldFolder);
}

void removeProject(const QString& project)
{
    QFile::remove(project);
    removeFolder(projectDataFolder(project));
}
