#pragma once

// What the assistants of the post-processing dock are made of, and how they keep their values in a project.

#include "ui/options/form.h"

#include <optional>
#include <QPushButton>
#include <QVariant>

class DockGroup;
class HDRSlider;
class QSettings;

// --- Controls ---

// The box with a title that fills the group. Its controls go into the column.
QVBoxLayout* addGroupBox(DockGroup& group, const QString& title, const QString& tip = {});

// It is named like its icon.
QPushButton* addIconButton(QBoxLayout* row, const QString& icon, const QString& tip, QSize size = {18, 18});
QPushButton* addTextButton(QBoxLayout* row, const QString& text, const QString& tip, int height = 0);
QPushButton* checkable(QPushButton* button, bool checked = false);

// Each step of such a slider calculates the picture, so a key that is held steps slowly.
struct SliderLook
{
    QString name, low, high, tip, gradient;
    QString unit = "%";
    int maximum = 100;
};
HDRSlider* addSlider(QBoxLayout* column, const SliderLook& look);
HDRSlider* addHueSlider(QBoxLayout* column, const QString& tip); // once around the colour circle, from red

// --- Values in a project ---
// `name` is the key without the dock's group. What is missing or makes no sense is absent.

void store(QSettings& project, const QString& name, const QVariant& value);
std::optional<bool> storedSwitch(const QSettings& project, const QString& name);
std::optional<double> storedNumber(const QSettings& project, const QString& name, double low, double high);
std::optional<int> storedIndex(const QSettings& project, const QString& name, int count);
