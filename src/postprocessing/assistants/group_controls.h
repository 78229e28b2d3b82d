#pragma once

// What the assistants of the post-processing dock are made of, and how they keep their values in a project.

#include "ui/options/form.h"

#include <optional>
#include <QPushButton>
#include <QVariant>

class DockGroup;
class HDRSlider;
class QComboBox;
class QDoubleSpinBox;
class QLineEdit;
class QSettings;

// --- Controls ---

// The box with a title that fills the group. Its controls go into the column.
QVBoxLayout* addGroupBox(DockGroup& group, const QString& title, const QString& tip = {});

// It is named like its icon.
QPushButton* addIconButton(QBoxLayout* row, const QString& icon, const QString& tip, QSize size = {18, 18});
QPushButton* addTextButton(QBoxLayout* row, const QString& text, const QString& tip, int height = 0);
QPushButton* checkable(QPushButton* button, bool checked = false);
QPushButton* addExportButton(QBoxLayout* column, const QString& icon, const QString& text, const QString& tip);
QWidget* addLine(QBoxLayout* column, int height);

struct NumberLook
{
    QString tip;
    int width, decimals;
    double minimum, maximum, step;
    QString unit = {};
};
QDoubleSpinBox* addNumberBox(QBoxLayout* row, const NumberLook& look);

// Each step of such a slider calculates the picture, so a key that is held steps slowly.
struct SliderLook
{
    QString name, low, high, tip, gradient;
    QString unit = "%";
    int maximum = 100, minimum = 0;
};
HDRSlider* addSlider(QBoxLayout* column, const SliderLook& look);
HDRSlider* addHueSlider(QBoxLayout* column, const QString& tip); // once around the colour circle, from red
HDRSlider* addQualitySlider(QBoxLayout* column, const QString& name, const QString& tip, int minimum, int usual);

// --- Values in a project ---
// `name` is the key without the dock's group. What is missing or makes no sense is absent.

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
