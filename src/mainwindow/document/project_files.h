#pragma once

// The two parts of a project on the disk. Saving never risks the former project: the new one is written beside it
// and takes its place when it is whole. Whatever moment the program ends at, one whole project is left.

#include <functional>
#include <QString>

QString projectDataFolder(const QString& project); // "Name.lumetradata" for "Name.lumetraProject"

// The state of all participants, and what `addTo` then puts into the new data folder. False: the old project is as
// it was.
bool writeProject(const QString& project, const std::function<void(const QString& dataFolder)>& addTo = {});

void finishInterruptedSaving(const QString& project); // call it before a project is read
void removeProject(const QString& project);
