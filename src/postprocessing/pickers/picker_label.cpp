/*
 * Shows an image that its owner draws anew at each paint, and turns mouse events into signals with
 * relative places, so listeners needn't know the label's size.
 */
#include "postprocessing/pickers/picker_label.h"

#include <algorithm>
#include <QMouseEvent>
#include <QPainter>

HDRPositionPickerLabel::HDRPositionPickerLabel(std::function<QImage()> draw) : m_Draw(std::move(draw))
{
    setFixedSize(side, side);
    // Without tracking, Qt sends moves only while a button is held, and mouseMove would never be
    // emitted.
    setMouseTracking(true);
}

void HDRPositionPickerLabel::paintEvent(QPaintEvent*)
{
    QPainter(this).drawImage(0, 0, m_Draw());
}

QPointF HDRPositionPickerLabel::relative(const QMouseEvent* event) const
{
    // During a drag, moves arrive from outside the label too: x = 300 at a width of 233 gives 1, a
    // negative one 0.
    return {std::clamp(event->position().x() / width(), 0., 1.),
            std::clamp(event->position().y() / height(), 0., 1.)};
}

void HDRPositionPickerLabel::mouseMoveEvent(QMouseEvent* event)
{
    const QPointF place = relative(event);
    if (event->buttons() & Qt::LeftButton)
        emit mouseDrag(float(place.x()), float(place.y()));
    else
        emit mouseMove(float(place.x()), float(place.y()));
}

void HDRPositionPickerLabel::mousePressEvent(QMouseEvent* event)
{
    const QPointF place = relative(event);
    if (event->button() == Qt::LeftButton)
        emit mousePress(float(place.x()), float(place.y()));
}

void HDRPositionPickerLabel::mouseReleaseEvent(QMouseEvent* event)
{
    const QPointF place = relative(event);
    if (event->button() == Qt::LeftButton)
        emit mouseRelease(float(place.x()), float(place.y()));
}
