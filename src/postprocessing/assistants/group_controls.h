#pragma once

// What the assistants of the post-processing dock are made of.

#include "ui/options/form.h"

#include <QPushButton>

class DockGroup;
class HDRSlider;
class QDoubleSpinBox;

// The box with a title that fills the group. Its controls go into the column.
QVBoxLayout* addGroupBox(DockGroup& group, const QString& title, const QString& tip = {});

QHBoxLayout* addFullRow(QBoxLayout* column); // its controls share the whole width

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
