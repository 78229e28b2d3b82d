#pragma once

// How the groups of the post-processing dock keep their values in a project.
// `name` is the key without the dock's group. What is missing or makes no sense is absent.

#include <optional>
#include <QVariant>

class HDRSlider;
class QAbstractButton;
class QComboBox;
class QDoubleSpinBox;
class QLineEdit;
class QSettings;

void store(QSettings& project, const QString& name, const QVariant& value);
std::optional<bool> storedSwitch(const QSettings& project, const QString& name);
std::optional<double> storedNumber(const QSettings& project, const QString& name, double low, double high);
std::optional<int> storedIndex(const QSettings& project, const QString& name, int count);

// A control takes its value; without one it stays as it is.
void restore(const QSettings& project, const QString& name, QAbstractButton* button);
void restore(const QSettings& project, const QString& name, QComboBox* list);
void restore(const QSettings& project, const QString& name, QDoubleSpinBox* box);
void restore(const QSettings& project, const QString& name, QLineEdit* text);
void restore(const QSettings& project, const QString& name, HDRSlider* slider); // from its relative value
