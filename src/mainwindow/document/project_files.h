#pragma once

// The two parts of a project on the disk. Saving never risks the former project: the new one is written beside it
// and takes its place when it is whole. Whatever moment the program ends at, one whole project is left. Others may
// share the folder: what somebody is still writing stays, and nothing is written or removed through a link.

#include <functional>
#include <QString>

QString projectDataFolder(const QString& project); // "Name.lumetradata" for "Name.lumetraProject"

// The state of all participants. False: the old project is as it was.
bool writeProject(const QString& project);

// As the user saves it: when this returns, the drive may be pulled out.
struct SavedProject
{
    bool isSaved = false;
    QString leftBehind; // the former data folder, if it is somebody else's and can't be removed
};
// `addLevels` writes the undo points. When it answers false, those that the project had before stay.
SavedProject saveUserProject(const QString& project,
                             const std::function<bool(const QString& dataFolder)>& addLevels);

void finishInterruptedSaving(const QString& project); // call it before a project is read
void removeProject(const QString& project);

// Changes with every saving. Empty when the file is gone.
QByteArray projectVersion(const QString& project);
