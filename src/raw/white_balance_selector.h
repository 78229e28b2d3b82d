#pragma once

#include "ui/kit/parameter_slider.h"

#include <QLabel>
#include <QWidget>

class QLayout;
class QListWidget;

// The strip of colour temperatures: a press or a drag picks one.
class HDRWhiteBalanceLabel : public QLabel
{
    Q_OBJECT

public:
    using QLabel::QLabel;

signals:
    void valueSelected(float kelvin);

protected:
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;

private:
    void select(const QMouseEvent& event);
};

// The field for a temperature. Losing the focus also ends an edit; only what the user entered counts.
class HDRWhiteBalanceSpinBox : public ParameterValueBox
{
    Q_OBJECT

public:
    explicit HDRWhiteBalanceSpinBox(QWidget* parent);

    void stepBy(int steps) override;
    void setAutomatic(bool on); // no number, until the field gets the focus

signals:
    void valueEntered(int value);

protected:
    void focusInEvent(QFocusEvent* event) override;
    void focusOutEvent(QFocusEvent* event) override;

private:
    void finishEditing();

    bool m_bEntered = false;
    bool m_bAutomatic = false;
};

// Chooses the light of a scene: by the photo itself, from a list of light sources, or as a temperature.
class HDRWhiteBalanceSelector : public QWidget
{
    Q_OBJECT

public:
    explicit HDRWhiteBalanceSelector(int width, QWidget* parent = nullptr);

    float kelvin() const { return m_fKelvin; } // -1: automatic
    void setKelvin(float kelvin);              // silent

signals:
    void kelvinChosen(float kelvin);

private:
    void addPresets(QLayout* column);
    void addTemperature(QLayout* column, int width);
    void choose(float kelvin, int preset); // its row in the list, if it has one
    void display(float kelvin, int preset);

    QListWidget* m_pPresets;
    HDRWhiteBalanceSpinBox* m_pField;
    HDRWhiteBalanceLabel* m_pStrip;
    float m_fKelvin = -1;
};
