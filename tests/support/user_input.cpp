/*
 * Works out where to press a slider, and sends wheel turns and key strokes straight to a widget as
 * a user would cause them.
 */
#include "support/user_input.h"

#include <QApplication>
#include <QSlider>
#include <QSpinBox>
#include <QStyle>
#include <QStyleOption>
#include <QTest>
#include <QWheelEvent>

QPoint handleOf(const QSlider* slider)
{
    QStyleOptionSlider option;
    option.initFrom(slider);
    option.state |= QStyle::State_Horizontal;
    option.subControls = QStyle::SC_All;
    // initFrom knows nothing of sliders, so the range and the value are copied here. The handle is
    // looked up as that of a horizontal slider.
    option.minimum = slider->minimum();
    option.maximum = slider->maximum();
    option.sliderPosition = option.sliderValue = slider->value();
    return slider->style()->subControlRect(QStyle::CC_Slider, &option, QStyle::SC_SliderHandle, slider).center();
}

bool turnWheel(QWidget* widget, int angle, QPointF place)
{
    QWheelEvent event(place, widget->mapToGlobal(place), {}, {0, angle}, Qt::NoButton, {}, Qt::NoScrollPhase,
                      false);
    QApplication::sendEvent(widget, &event);
    return event.isAccepted();
}

void typeNumber(QSpinBox* box, const QString& number)
{
    box->setFocus();
    box->selectAll();
    QTest::keyClicks(box, number);
    QTest::keyClick(box, Qt::Key_Return);
}
