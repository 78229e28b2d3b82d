#pragma once

// What a user does to a widget, for tests.

#include <QPoint>
#include <QString>

class QSlider;
class QSpinBox;
class QWidget;

QPoint handleOf(const QSlider* slider);     // the middle of the handle, to press there
bool turnWheel(QWidget* widget, int angle); // 120 is a notch; false: the widget left the event to its parent
void typeNumber(QSpinBox* box, const QString& number);
