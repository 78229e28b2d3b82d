#include "postprocessing/assistants/group_controls.h"

#include "postprocessing/dock/dock_group.h"
#include "ui/kit/parameter_slider.h"
#include "ui/options/stored_options.h"
#include "ui/theme.h"

#include <algorithm>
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

HDRSlider* addSlider(QBoxLayout* column, const SliderLook& look)
{
    auto* const slider = new HDRSlider(nullptr, look.name, look.low, look.high, look.unit, 0, look.maximum, 10, 1,
                                       false, look.gradient, false);
    slider->setKeyInterval(400);
    return addControl(column, slider, look.tip);
}

HDRSlider* addHueSlider(QBoxLayout* column, const QString& tip)
{
    return addSlider(column, {DockGroup::tr("Farbton"), "-180°", "180°", tip,
                              "stop:0.0 #ff0000, stop:0.16 #ffff00, stop:0.33 #00ff00, stop:0.5 #00ffff, "
                              "stop:0.66 #0000ff, stop:0.83 #ff00ff, stop:1.0 #ff0000",
                              "°", 360});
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
