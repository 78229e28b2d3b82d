#include "views/preview/preview_frame.h"

#include "ui/kit/cursor_set.h"

#include <QGuiApplication>
#include <QMouseEvent>
#include <QScrollBar>

PreviewFrame::PreviewFrame(QWidget* parent) : QScrollArea(parent)
{
    setAlignment(Qt::AlignCenter);
    setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    setCursor(toolCursor(ToolCursor::OpenHand));
}

void PreviewFrame::setDrawMode(bool on, const QCursor& brush)
{
    m_bDrawMode = on;
    setCursor(on ? brush : toolCursor(ToolCursor::OpenHand));
}

// The picture shows an overview meanwhile.
void PreviewFrame::setPressed(bool pressed)
{
    m_bPressed = pressed;
    if (!m_bDrawMode)
        setCursor(toolCursor(pressed ? ToolCursor::ClosedHand : ToolCursor::OpenHand));
    if (widget())
        widget()->update();
}

QPointF PreviewFrame::positionAt(QPointF place) const
{
    if (place == m_Held.place && widget()->geometry() == m_Held.picture)
        return m_Held.position;
    const QPointF way = place - widget()->pos();
    return {way.x() / widget()->width(), way.y() / widget()->height()};
}

void PreviewFrame::showAt(QPointF position, QPointF place)
{
    horizontalScrollBar()->setValue(qRound(position.x() * widget()->width() - place.x()));
    verticalScrollBar()->setValue(qRound(position.y() * widget()->height() - place.y()));
    m_Held = {position, place, widget()->geometry()};
}

// The events come from the picture, by way of the viewport. They end here: left to Qt they would arrive once more.
void PreviewFrame::mousePressEvent(QMouseEvent* event)
{
    clearFocus(); // or the frame that the Tab key has brought would stay while the user looks at the picture
    setFocus(Qt::MouseFocusReason);
    if (!m_bDrawMode) {
        m_PressPosition = event->position().toPoint();
        m_ScrollStart = {horizontalScrollBar()->value(), verticalScrollBar()->value()};
        setPressed(true);
    }
    if (event->button() == Qt::RightButton)
        emit SigSwapImage(true);
}

void PreviewFrame::mouseReleaseEvent(QMouseEvent* event)
{
    if (m_bPressed)
        setPressed(false);
    if (event->button() == Qt::RightButton)
        emit SigSwapImage(false);
}

void PreviewFrame::mouseMoveEvent(QMouseEvent* event)
{
    if (!m_bPressed || m_bDrawMode ||
        QGuiApplication::overrideCursor()) // somebody waits for a place in the picture
        return;
    const QPoint target = m_ScrollStart + m_PressPosition - event->position().toPoint();
    horizontalScrollBar()->setValue(target.x());
    verticalScrollBar()->setValue(target.y());
}

void PreviewFrame::mouseDoubleClickEvent(QMouseEvent* event)
{
    if (event->button() == Qt::RightButton) // comparing quickly
        mousePressEvent(event);
    else if (!m_bDrawMode && event->button() == Qt::LeftButton)
        emit doubleClick();
}

void PreviewFrame::resizeEvent(QResizeEvent* event)
{
    QScrollArea::resizeEvent(event);
    emit sizeUpdated();
}
