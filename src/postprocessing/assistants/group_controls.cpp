/*
 * Small factories build the controls of the dock's groups, so that these look and behave alike.
 * Each creates a widget or layout, puts it into the layout it is given and returns it for the
 * caller to connect. The special ones rest on the general ones: the hue and quality sliders on
 * addSlider(), the export button on addIconButton(). Texts made here are translated through
 * DockGroup, as free functions have no tr() of their own.
 */
#include "postprocessing/assistants/group_controls.h"

#include "postprocessing/dock/dock_group.h"
#include "ui/kit/decimal_box.h"
#include "ui/kit/parameter_slider.h"
#include "ui/theme.h"

// The returned column is the layout of the new box, not of the group, and belongs to the box. The
// group's layout must exist already, since the box is added to it.
QVBoxLayout* addGroupBox(DockGroup& group, const QString& title, const QString& tip)
{
    auto* const box = new QGroupBox(title);
    box->setMaximumWidth(DockGroup::widest);
    box->setToolTip(toolTip(tip));
    group.layout()->addWidget(box);
    return new QVBoxLayout(box);
}

QHBoxLayout* addFullRow(QBoxLayout* column)
{
    auto* const row = new QHBoxLayout;
    column->addLayout(row);
    return row;
}

// The object name starts as the icon's name, so buttons with the same icon share it until the
// caller sets another.
QPushButton* addIconButton(QBoxLayout* row, const QString& icon, const QString& tip, QSize size)
{
    QPushButton* const button = addControl(row, new QPushButton(themeIcon(icon), {}), tip, size);
    button->setObjectName(icon);
    return button;
}

QPushButton* addTextButton(QBoxLayout* row, const QString& text, const QString& tip, int height)
{
    return addControl(row, new QPushButton(text), tip, {0, height});
}

// Sets the state before the caller connects anything, and setChecked() never emits clicked, so
// handlers of clicked run for the user alone.
QPushButton* checkable(QPushButton* button, bool checked)
{
    button->setCheckable(true);
    button->setChecked(checked);
    return button;
}

QPushButton* addExportButton(QBoxLayout* column, const QString& icon, const QString& text, const QString& tip)
{
    QPushButton* const button = addIconButton(column, icon, tip, {0, 40});
    button->setIconSize({24, 24});
    button->setText("  " + text);
    return button;
}

// The border colour is a style code that depends on the theme, so the style is handed to
// followTheme() as a function.
QWidget* addLine(QBoxLayout* column, int height)
{
    QWidget* const line = addControl(column, new QWidget, {}, {0, height});
    followTheme(line, [line] { line->setStyleSheet(applyStyleCode("border: 1px solid #STYLE_BORDERCOLOR+1;")); });
    return line;
}

// The box starts at 0, or at the nearest bound when the range leaves 0 out. A held arrow steps
// faster and faster.
QDoubleSpinBox* addNumberBox(QBoxLayout* row, const NumberLook& look)
{
    QDoubleSpinBox* const box = addControl(row, new DecimalBox, look.tip, {look.width, 24});
    box->setDecimals(look.decimals);
    box->setRange(look.minimum, look.maximum);
    box->setSingleStep(look.step);
    box->setSuffix(look.unit);
    box->setAccelerated(true);
    return box;
}

// Sets no default value; callers that need one add it afterwards.
HDRSlider* addSlider(QBoxLayout* column, const SliderLook& look)
{
    auto* const slider = new HDRSlider(nullptr, look.name, look.low, look.high, look.unit, look.minimum,
                                       look.maximum, 10, 1, false, look.gradient, false);
    slider->setKeyInterval(400);
    return addControl(column, slider, look.tip);
}

// The gradient matches the scale: green stands at 0.33, which is 120 of 360 degrees. In a
// SliderLook the maximum comes before the minimum, so the last number here is the upper end.
HDRSlider* addHueSlider(QBoxLayout* column, const QString& tip)
{
    return addSlider(column, {DockGroup::tr("Farbton"), "0°", "360°", tip,
                              "stop:0.0 #ff0000, stop:0.16 #ffff00, stop:0.33 #00ff00, stop:0.5 #00ffff, "
                              "stop:0.66 #0000ff, stop:0.83 #ff00ff, stop:1.0 #ff0000",
                              "°", 360});
}

// The usual value is on the slider's own scale, from the minimum to 100, not a part of 1.
HDRSlider* addQualitySlider(QBoxLayout* column, const QString& name, const QString& tip, int minimum, int usual)
{
    HDRSlider* const slider = addSlider(column, {name, DockGroup::tr("gering"), DockGroup::tr("hoch"), tip,
                                                 "stop:0 #af3f3f, stop:0.25 #af3f3f, stop:0.35 #afaf3f, "
                                                 "stop:0.65 #afaf3f, stop:0.75 #3faf3f, stop:1 #3faf3f",
                                                 "%", 100, minimum});
    slider->setKeyInterval(100); // it calculates nothing
    slider->setDefaultValue(usual);
    slider->resetToDefault();
    return slider;
}
