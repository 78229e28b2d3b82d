#pragma once

#include "ui/user_paths.h"

#include <QString>

// Where a file dialog starts: in the folder that the user has chosen in the options; else where the dialog with
// this key was the last time; else beside the photos; else among the user's pictures.
QString dialogFolder(const QString& chosen, const QString& key);
