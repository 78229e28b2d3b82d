#pragma once

// What a user does to a widget, for tests.

#include <QPoint>
#include <QString>

class QSlider;
class QSpinBox;
class QWidget;

QPoint handleOf(const QSlider* slider); // the middle of the handle, to press there
// 120 is a notch. False: the widget left the event to its parent.
bool turnWheel(QWidget* widget, int angle, QPointF place = {5, 5});
void typeNumber(QSpinBox* box, const QString& number);
