#include "ui/kit/marker_drawing.h"

#include "ui/kit/ranged_values.h"
#include <QPainter>

namespace {

QRect squareAround(QPoint centre, int radius)
{
    return {centre - QPoint(radius, radius), centre + QPoint(radius, radius)};
}

// Draws twice: the shadow first, moved by one pixel.
template <class Draw> void withShadow(QPainter* painter, int shadowPenWidth, Draw draw)
{
    painter->save();
    const QPen pen = painter->pen();
    QPen shadow = pen;
    shadow.setColor(shadowColor);
    if (shadowPenWidth > 0)
        shadow.setWidth(shadowPenWidth);
    painter->setPen(shadow);
    draw(QPoint(1, 1));
    painter->setPen(pen);
    draw(QPoint(0, 0));
    painter->restore();
}

} // namespace

void drawCircle(QPainter* painter, QPoint centre, int radius)
{
    if (radius > 0)
        painter->drawEllipse(squareAround(centre, radius));
}

void drawArc(QPainter* painter, QPoint centre, int radius, int startDegrees, int spanDegrees)
{
    if (radius > 0)
        painter->drawArc(squareAround(centre, radius), startDegrees * 16, spanDegrees * 16);
}

void drawCross(QPainter* painter, QPointF centre, float size)
{
    const qreal half = size * 0.5f;
    const QPointF middle = pointFToPoint(centre, true);
    painter->drawLine(middle + QPointF(-half, -half), middle + QPointF(half, half));
    painter->drawLine(middle + QPointF(half, -half), middle + QPointF(-half, half));
}

void drawPolygonPoints(QPainter* painter, const QPoint* points, int count)
{
    if (count > 0)
        painter->drawPolygon(points, count, Qt::OddEvenFill);
}

void drawShadowedLine(QPainter* painter, QLine line, int shadowPenWidth)
{
    withShadow(painter, shadowPenWidth, [&](QPoint moved) { painter->drawLine(line.translated(moved)); });
}

void drawShadowedCircle(QPainter* painter, QPoint centre, int radius, int shadowPenWidth)
{
    withShadow(painter, shadowPenWidth, [&](QPoint moved) { drawCircle(painter, centre + moved, radius); });
}

void drawShadowedArc(QPainter* painter, QPoint centre, int radius, int start, int span, int shadowPenWidth)
{
    withShadow(painter, shadowPenWidth,
               [&](QPoint moved) { drawArc(painter, centre + moved, radius, start, span); });
}

void drawShadowedCross(QPainter* painter, QPointF centre, float size, int shadowPenWidth)
{
    withShadow(painter, shadowPenWidth, [&](QPoint moved) { drawCross(painter, centre + moved, size); });
}

void drawShadowedText(QPainter* painter, QRect place, int flags, const QString& text, int depth, QColor shadow)
{
    const QPen pen = painter->pen();
    painter->setPen(shadow);
    painter->drawText(place.translated(depth, depth), flags, text);
    painter->setPen(pen);
    painter->drawText(place, flags, text);
}
