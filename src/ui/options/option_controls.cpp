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

void OptionControls::tie(QAbstractButton* button, bool& member)
{
    m_Shows.push_back([=, &member] { button->setChecked(member); });
    connect(button, &QAbstractButton::clicked, this, [this, &member](bool on) {
        member = on;
        emit edited();
    });
}

void OptionControls::tie(QGroupBox* group, bool& member)
{
    m_Shows.push_back([=, &member] { group->setChecked(member); });
    connect(group, &QGroupBox::clicked, this, [this, &member](bool on) {
        member = on;
        emit edited();
    });
}

void OptionControls::tie(QComboBox* list, int& member)
{
    m_Shows.push_back([=, &member] { list->setCurrentIndex(member); });
    connect(list, &QComboBox::activated, this, [this, &member](int index) {
        member = index;
        emit edited();
    });
}

void OptionControls::tie(QSpinBox* box, int& member)
{
    m_Shows.push_back([=, &member] { box->setValue(member); });
    connect(box, &QSpinBox::valueChanged, this, [this, &member](int value) {
        member = value;
        emit edited();
    });
}

void OptionControls::tie(QDoubleSpinBox* box, double& member)
{
    m_Shows.push_back([=, &member] { box->setValue(member); });
    connect(box, &QDoubleSpinBox::valueChanged, this, [this, &member](double value) {
        member = value;
        emit edited();
    });
}

void OptionControls::tie(QLineEdit* line, QString& member)
{
    m_Shows.push_back([=, &member] {
        if (line->text() != member) // the cursor stays
            line->setText(member);
    });
    connect(line, &QLineEdit::textChanged, this, [this, &member](const QString& text) {
        member = text;
        emit edited();
    });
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
            member = on || none < 0 ? first + i : none;
            show();
            emit edited();
        });
}

void OptionControls::showValues()
{
    {
        const QSignalBlocker silent(this); // spin boxes and lines report every change
        for (const auto& show : m_Shows)
            show();
    }
    emit changed();
}
