#pragma once

#include <QString>

// Where a file dialog starts: in the folder that the user has chosen in the options; else where the dialog with
// this key was the last time; else among the user's pictures.
QString dialogFolder(const QString& chosen, const QString& key);

// For a name that has no extension yet: "path.tif", or "path_2.tif" and so on when there is such a file. Names with
// a dot of their own get none from Qt's dialog, which then doesn't ask whether that file may be replaced.
QString freePath(const QString& path, const QString& extension);
