/*
 * Collects the projects that former runs have left in the user's folder and finds a place for undo
 * levels that were left without one. Everything rests on projectsToRecover, which ends interrupted
 * savings before it judges what exists. Ages are compared by file times, and an empty file "open"
 * in the data folder tells the next start which project was in use.
 */
#include "mainwindow/document/recovery.h"

#include "mainwindow/document/project_files.h"
#include "model/files/undo_folders.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <QDateTime>
#include <QDir>
#include <QRegularExpression>
#include <QSet>

QStringList projectsToRecover()
{
    // Without an anchor at the end, "Recover_2.lumetraProject.saving-new" counts for "Recover_2"
    // as well, and the set merges both.
    static const QRegularExpression part("^(Recover(_[0-9]+)?)\\.lumetra(Project|data)");
    QSet<QString> names; // also of those that the end of the program has cut short
    for (const QString& entry : QDir(userDataPath()).entryList({"Recover*"}))
        if (const QRegularExpressionMatch match = part.match(entry); match.hasMatch())
            names << match.captured(1);
    QFileInfoList projects;
    for (const QString& name : names) {
        const QString project = userDataPath() + name + '.' + projectSuffix;
        finishInterruptedSaving(project);
        if (QFileInfo::exists(project))
            projects << QFileInfo(project);
        else
            removeProject(project); // its folder
    }
    std::ranges::sort(projects, std::greater(), [](const QFileInfo& file) { return file.lastModified(); });
    QStringList paths;
    for (const QFileInfo& project : projects)
        paths << project.filePath();
    return paths;
}

static QString openMark(const QString& project)
{
    return projectDataFolder(project) + "/open";
}

void markAsOpen(const QString& project)
{
    QFile(openMark(project)).open(QFile::WriteOnly);
    QFile file(project);
    if (file.open(QFile::ReadWrite))
        file.setFileTime(QDateTime::currentDateTime(), QFile::FileModificationTime);
}

void recoverUndoPoints()
{
    const QStringList waiting = projectsToRecover();
    QStringList open; // when the last run ended; one at most
    // Removing the mark is also the test for it: it succeeds where there was one, and the next
    // start finds none.
    for (const QString& project : waiting)
        if (QFile::remove(openMark(project)))
            open << project;
    const std::optional<UndoLevel> newest = newestLeftLevel();
    if (!newest)
        return;
    const auto age = [](const QString& path) { return QFileInfo(path).lastModified(); };
    // waiting[0] is the newest project. A level of the same age or older joins it; a newer one
    // becomes a project itself.
    const bool isOlder = !waiting.isEmpty() && age(newest->folder) <= age(waiting[0]);
    const QString project = isOlder ? waiting[0] : recoveryProject();
    if (!isOlder && !newest->becomeProject(project, projectDataFolder(project)))
        return;
    moveLeftLevels(projectDataFolder(project));
    // Reached after the newer work has become a project; if that failed, the open one is still
    // there.
    if (!isOlder)
        std::ranges::for_each(open, removeProject);
}
