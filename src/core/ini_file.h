#pragma once

// Settings, projects and presets are INI files. A file is replaced whole, so that a full disk or another user's
// file in its place never costs what was there.

#include <functional>
#include <QSettings>

// For reading a file that may come from somebody else. Empty when there is none, or it could harm the program.
QSettings outsideSettings(const QString& path);

// Writes the file anew with the values that `fill` sets. Either the whole file takes the place of the old one, or
// the old one stays and the answer is false.
bool writeSettingsFile(const QString& path, const std::function<void(QSettings&)>& fill);

// The same, with all values of the old file that `change` leaves.
bool changeSettingsFile(const QString& path, const std::function<void(QSettings&)>& change);
