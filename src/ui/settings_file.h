#pragma once

#include <functional>
#include <optional>
#include <QString>

class QSettings;
class QVariant;
class QWidget;

// What a settings file holds, unless it is missing or makes no sense. Numbers are finite.
std::optional<double> numberIn(const QVariant& stored);
std::optional<float> floatIn(const QVariant& stored);
std::optional<bool> switchIn(const QVariant& stored);

// Writes an INI file anew with the values that `fill` sets. Either the whole file takes the place of the old one,
// or the old one stays and the answer is false.
bool writeSettingsFile(const QString& path, const std::function<void(QSettings&)>& fill);

// Tells the user, once in a run of the program, that settings hold only until it ends.
void tellSettingsAreLost(QWidget* parent);
