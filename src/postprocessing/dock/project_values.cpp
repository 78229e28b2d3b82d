/*
 * Keeps the values of the dock's controls under one common key prefix in a project and checks them
 * when they come back. The stored functions return nothing for a value that is missing or
 * unusable, and most restore functions then set the control to what it already shows.
 */
#include "postprocessing/dock/project_values.h"

#include "ui/kit/parameter_slider.h"
#include "ui/settings_file.h"

#include <algorithm>
#include <QAbstractButton>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QSettings>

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
    // A number outside the range is moved to its nearer end: with 0 to 1, a stored 1.7 becomes 1.
    return number ? std::optional(std::clamp(*number, low, high)) : std::nullopt;
}

std::optional<int> storedIndex(const QSettings& project, const QString& name, int count)
{
    const std::optional<double> index = numberIn(project.value(keyOf(name)));
    // An index is not clamped, since a neighbouring entry would mean something else. With 3
    // entries, 2 is taken while 3 and -1 are refused. The comparison comes before the conversion
    // to int, so a huge number can't overflow.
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
    // A text is taken unchecked. One that was stored empty counts as a value and clears the line.
    text->setText(project.value(keyOf(name), text->text()).toString());
}

void restore(const QSettings& project, const QString& name, HDRSlider* slider)
{
    slider->setRelativeValue(float(storedNumber(project, name, 0, 1).value_or(slider->relativeValue())));
}
