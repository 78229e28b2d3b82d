#pragma once

#include "ui/user_paths.h"

#include <QString>

// Where a file dialog starts: in the folder that the user has chosen in the options; else where the dialog with
// this key was the last time; else beside the photos; else among the user's pictures.
QString dialogFolder(const QString& chosen, const QString& key);

// Where the document is saved: in the folder where it was saved before; else in that of the options; else beside
// its photos.
QString savingFolder(const QString& before, const QString& chosen, const QString& key);
