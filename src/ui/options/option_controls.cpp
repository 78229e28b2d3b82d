/*
 * Keeps controls and the members of a record in step, in both directions. Each tie adds a function
 * to m_Shows that puts the member into its control, and connects a signal that writes the new
 * value back and emits edited(), which is passed on as changed(). showValues() runs all these
 * functions and then reports once.
 */
#include "ui/options/option_controls.h"

#include "ui/kit/parameter_slider.h"

#include <QComboBox>
#include <QGroupBox>
#include <QLineEdit>
#include <QPushButton>
#include <QSignalBlocker>

OptionControls::OptionControls(QObject* parent) : QObject(parent)
{
    connect(this, &OptionControls::edited, this, &OptionControls::changed);
}

template <typename Control, typename Show, typename Edited, typename Value>
void OptionControls::tieBy(Control* control, Show show, Edited edit, Value& member)
{
    // The member is captured by reference and the control as a pointer, so both must still exist
    // whenever showValues() is called.
    m_Shows.push_back([=, &member] { std::invoke(show, control, member); });
    connect(control, edit, this, [this, &member](const Value& value) {
        member = value;
        emit edited();
    });
}

void OptionControls::tie(QAbstractButton* button, bool& member)
{
    // clicked() is not emitted by setChecked(), so showing a value can't pass for an edit.
    tieBy(button, &QAbstractButton::setChecked, &QAbstractButton::clicked, member);
}

void OptionControls::tie(QGroupBox* group, bool& member)
{
    tieBy(group, &QGroupBox::setChecked, &QGroupBox::clicked, member);
}

void OptionControls::tie(QComboBox* list, int& member)
{
    tieBy(list, &QComboBox::setCurrentIndex, &QComboBox::activated, member);
}

void OptionControls::tie(QSpinBox* box, int& member)
{
    tieBy(box, &QSpinBox::setValue, &QSpinBox::valueChanged, member);
}

void OptionControls::tie(QDoubleSpinBox* box, double& member)
{
    tieBy(box, &QDoubleSpinBox::setValue, &QDoubleSpinBox::valueChanged, member);
}

void OptionControls::tie(QLineEdit* line, QString& member)
{
    const auto show = [](QLineEdit* line, const QString& text) {
        if (line->text() != text) // the cursor stays
            line->setText(text);
    };
    tieBy(line, show, &QLineEdit::textChanged, member);
}

void OptionControls::tie(HDRSlider* slider, int& member)
{
    m_Shows.push_back([=, &member] { slider->setValueSnapped(member); });
    connect(slider, &HDRSlider::valueUpdated, this, [=, this, &member] {
        member = slider->value();
        emit edited();
    });
}

void OptionControls::tieRow(const QList<QAbstractButton*>& buttons, int& member, int first, int none)
{
    const auto show = [=, &member] {
        for (int i = 0; i < buttons.size(); ++i)
            buttons[i]->setChecked(member == first + i);
    };
    m_Shows.push_back(show);
    for (int i = 0; i < buttons.size(); ++i)
        connect(buttons[i], &QAbstractButton::clicked, this, [=, this, &member](bool on) {
            // With first = 1 and none = 0, a click on the second button stores 2, and another
            // click on it stores 0. Without a number for none, the second click stores 2 again and
            // show() presses the button anew.
            member = on || none < 0 ? first + i : none;
            show();
            emit edited();
        });
}

void OptionControls::showValues()
{
    {
        // This silences the signals of this object, not those of the controls: a spin box that
        // limits a value to its range still writes the result into the record.
        const QSignalBlocker silent(this); // spin boxes and lines report every change
        for (const auto& show : m_Shows)
            show();
    }
    emit changed();
}
