#pragma once

#include <QString>

// Where a file dialog starts: in the folder that the user has chosen in the options; else where the dialog with
// this key was the last time; else among the user's pictures.
QString dialogFolder(const QString& chosen, const QString& key);
