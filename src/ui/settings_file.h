#pragma once

#include "core/ini_file.h"

#include <optional>

class QWidget;

// What a settings file holds, unless it is missing or makes no sense. Numbers are finite.
std::optional<double> numberIn(const QVariant& stored);
std::optional<float> floatIn(const QVariant& stored);
std::optional<bool> switchIn(const QVariant& stored);

// Tells the user, once in a run of the program, that settings hold only until it ends.
void tellSettingsAreLost(QWidget* parent);
