#include "postprocessing/assistants/group_controls.h"

#include "postprocessing/dock/dock_group.h"
#include "ui/kit/parameter_slider.h"
#include "ui/options/stored_options.h"
#include "ui/theme.h"

#include <algorithm>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QSettings>

QVBoxLayout* addGroupBox(DockGroup& group, const QString& title, const QString& tip)
{
    auto* const box = new QGroupBox(title);
    box->setMaximumWidth(260);
    box->setToolTip(toolTip(tip));
    group.layout()->addWidget(box);
    return new QVBoxLayout(box);
}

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

QWidget* addLine(QBoxLayout* column, int height)
{
    QWidget* const line = addControl(column, new QWidget, {}, {0, height});
    const auto paint = [line] { line->setStyleSheet(applyStyleCode("border: 1px solid #STYLE_BORDERCOLOR+1;")); };
    paint();
    QObject::connect(&Theme::instance(), &Theme::changed, line, paint);
    return line;
}

QDoubleSpinBox* addNumberBox(QBoxLayout* row, const NumberLook& look)
{
    QDoubleSpinBox* const box = addControl(row, new QDoubleSpinBox, look.tip, {look.width, 24});
    box->setDecimals(look.decimals);
    box->setRange(look.minimum, look.maximum);
    box->setSingleStep(look.step);
    box->setSuffix(look.unit);
    box->setAccelerated(true);
    return box;
}

HDRSlider* addSlider(QBoxLayout* column, const SliderLook& look)
{
    auto* const slider = new HDRSlider(nullptr, look.name, look.low, look.high, look.unit, look.minimum,
                                       look.maximum, 10, 1, false, look.gradient, false);
    slider->setKeyInterval(400);
    return addControl(column, slider, look.tip);
}

HDRSlider* addHueSlider(QBoxLayout* column, const QString& tip)
{
    return addSlider(column, {DockGroup::tr("Farbton"), "0°", "360°", tip,
                              "stop:0.0 #ff0000, stop:0.16 #ffff00, stop:0.33 #00ff00, stop:0.5 #00ffff, "
                              "stop:0.66 #0000ff, stop:0.83 #ff00ff, stop:1.0 #ff0000",
                              "°", 360});
}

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

static QString keyOf(const QString& name)
{
    return "PostProcessingDock/" + name;
}

void store(QSettings& project, const QString& name, const QVariant& value)
{
    // Qt would write the four bytes of a float. As a double it is a number to read, and comes back exactly.
    project.setValue(keyOf(name), value.typeId() == QMetaType::Float ? QVariant(double(value.toFloat())) : value);
}

std::optional<bool> storedSwitch(const QSettings& project, const QString& name)
{
    return switchIn(project.value(keyOf(name)));
}

std::optional<double> storedNumber(const QSettings& project, const QString& name, double low, double high)
{
    const std::optional<double> number = numberIn(project.value(keyOf(name)));
    return number ? std::optional(std::clamp(*number, low, high)) : std::nullopt;
}

std::optional<int> storedIndex(const QSettings& project, const QString& name, int count)
{
    const std::optional<double> index = numberIn(project.value(keyOf(name)));
    return index && *index >= 0 && *index < count ? std::optional(int(*index)) : std::nullopt;
}

void restore(const QSettings& project, const QString& name, QAbstractButton* button)
{
    button->setChecked(storedSwitch(project, name).value_or(button->isChecked()));
}

void restore(const QSettings& project, const QString& name, QComboBox* list)
{
    list->setCurrentIndex(storedIndex(project, name, list->count()).value_or(list->currentIndex()));
}

void restore(const QSettings& project, const QString& name, QDoubleSpinBox* box)
{
    box->setValue(storedNumber(project, name, box->minimum(), box->maximum()).value_or(box->value()));
}

void restore(const QSettings& project, const QString& name, QLineEdit* text)
{
    text->setText(project.value(keyOf(name), text->text()).toString());
}

void restore(const QSettings& project, const QString& name, HDRSlider* slider)
{
    slider->setRelativeValue(float(storedNumber(project, name, 0, 1).value_or(slider->relativeValue())));
}
