#pragma once

// Work that has outlived its program. It lies in the user's folder, as projects whose names begin with "Recover",
// until the user has said at a start whether it is still needed.

#include <QStringList>

QStringList projectsToRecover();         // the newest first
void markAsOpen(const QString& project); // and newer than the undo points that came with it

// At the start, before the undo store is used: a run that was killed has left its undo points there. They join the
// work that was saved after them; else the newest becomes such a project, in place of the one that was open.
void recoverUndoPoints();
