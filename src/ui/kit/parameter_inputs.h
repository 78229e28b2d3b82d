#pragma once

// The two things in a parameter slider that the user operates.

#include <QElapsedTimer>
#include <QSlider>
#include <QSpinBox>

// The bar of a parameter slider: a click on the groove brings the handle there, keys step at a calm pace.
class ParameterBar : public QSlider
{
public:
    explicit ParameterBar(QWidget* parent);

    // Key presses that follow the last one sooner are dropped, so that auto-repeat doesn't flood the calculation.
    void setKeyInterval(double milliseconds) { m_fKeyInterval = milliseconds; }

    // Until the button is released the handle stays where it is, whatever the mouse does.
    void holdStill() { m_bHeldStill = true; }

protected:
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void keyPressEvent(QKeyEvent* event) override;
    void wheelEvent(QWheelEvent* event) override;

private:
    double m_fKeyInterval = 100;
    QElapsedTimer m_LastKey;
    bool m_bHeldStill = false;
};

// The value box of a parameter slider: turns with the wheel only while it has the keyboard.
class ParameterValueBox : public QSpinBox
{
public:
    explicit ParameterValueBox(QWidget* parent);
    void showNumber(bool on);

protected:
    void wheelEvent(QWheelEvent* event) override;
};
