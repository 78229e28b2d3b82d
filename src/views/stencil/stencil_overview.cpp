/*
 * Shows a small copy of the picture with a marker for the visible part, and reports clicks, drags
 * and wheel turns as signals. setPicture fixes m_Place, by which painting and the mouse convert
 * between fractions and label positions.
 */
#include "views/stencil/stencil_overview.h"

#include "ui/kit/marker_drawing.h"
#include "ui/kit/ranged_values.h"

#include <QMouseEvent>
#include <QPainter>

CStencilPainterRadarLabel::CStencilPainterRadarLabel(QWidget* parent) : CBaseLabel(parent)
{
    setBorderWidth(3);
}

void CStencilPainterRadarLabel::setPicture(const QPixmap& picture)
{
    m_Picture = {};
    if (!picture.isNull()) {
        m_Place.setSize(cropSizeToAspect(innerRect().size(), picture.size()));
        m_Place.moveCenter(innerRect().center());
        // Scaled in device pixels, so that a place 200 wide gets 300 pixels at a ratio of 1.5.
        m_Picture = picture.scaled((m_Place.size() * devicePixelRatioF()).toSize(), Qt::IgnoreAspectRatio,
                                   Qt::SmoothTransformation);
    }
    update();
}

void CStencilPainterRadarLabel::setVisiblePart(const QRectF& fractions)
{
    if (fractions != m_VisiblePart)
        update();
    m_VisiblePart = fractions;
}

void CStencilPainterRadarLabel::paintEvent(QPaintEvent*)
{
    if (m_Picture.isNull())
        return;
    QPainter painter(this);
    painter.fillRect(contentsRect(), backgroundColor());
    painter.drawPixmap(m_Place, m_Picture, m_Picture.rect());

    // Maps fractions to the label: with the place at x = 10 and 200 wide, 0.25 becomes 60.
    const QTransform toLabel(m_Place.width(), 0, 0, m_Place.height(), m_Place.x(), m_Place.y());
    const QRectF frame = toLabel.mapRect(m_VisiblePart).adjusted(0, 0, -1, -1);
    painter.setPen(Qt::white);
    // Too small a frame would hardly be seen, so a cross marks its centre.
    if (std::min(frame.width(), frame.height()) >= 5)
        painter.drawRect(frame);
    else
        drawCross(&painter, frame.center(), 6);
}

void CStencilPainterRadarLabel::mousePressEvent(QMouseEvent* event)
{
    if (m_Picture.isNull())
        return;
    const QPointF offset = event->position() - m_Place.topLeft();
    // Not clamped: a drag beyond the picture gives values below 0 or above 1.
    emit SigSetZoomCenter({offset.x() / m_Place.width(), offset.y() / m_Place.height()});
}

void CStencilPainterRadarLabel::mouseMoveEvent(QMouseEvent* event)
{
    if (event->buttons())
        mousePressEvent(event);
}

void CStencilPainterRadarLabel::wheelEvent(QWheelEvent* event)
{
    // Purely sideways wheel movement has no vertical angle and sends nothing.
    if (const int angle = event->angleDelta().y())
        emit SigWheel(angle);
}
