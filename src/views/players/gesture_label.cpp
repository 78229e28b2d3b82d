/*
 * Turns mouse events into signals with distances, which are former place minus present one, so a
 * drag to the left is positive. The press starts a drag and the release ends it, while the last
 * mouse place outlives both until the mouse leaves.
 */
#include "views/players/gesture_label.h"

#include "ui/kit/cursor_set.h"

#include <QMouseEvent>

GestureLabel::GestureLabel(QSize size, QWidget* parent) : CRenderedLabel(parent)
{
    setFixedSize(size);
    // Without tracking, moves would arrive only with a button down, and mouse() would miss plain
    // hovering.
    setMouseTracking(true);
    setCursor(toolCursor(ToolCursor::DragDirection));
}

void GestureLabel::mousePressEvent(QMouseEvent* event)
{
    m_Mouse = m_Press = event->pos();
    emit mousePressed(m_Press->x(), m_Press->y());
}

void GestureLabel::mouseMoveEvent(QMouseEvent* event)
{
    const QPoint now = event->pos(), former = m_Mouse.value_or(now);
    m_Mouse = now;
    if (!m_Press || event->buttons() == Qt::NoButton)
        return;
    emit cursorDrag(m_Press->x() - now.x(), m_Press->y() - now.y());
    emit cursorStep(former.x() - now.x(), former.y() - now.y());
}

void GestureLabel::mouseReleaseEvent(QMouseEvent*)
{
    m_Press.reset();
}

void GestureLabel::mouseDoubleClickEvent(QMouseEvent* event)
{
    // Qt sends this event in place of the second press.
    mousePressEvent(event);
    emit doubleClick();
}

void GestureLabel::wheelEvent(QWheelEvent* event)
{
    if (!(event->buttons() & Qt::LeftButton) && event->angleDelta().y() != 0)
        emit wheelZoom(event->angleDelta().y());
}

void GestureLabel::leaveEvent(QEvent*)
{
    m_Mouse.reset();
}
