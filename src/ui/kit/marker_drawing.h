#pragma once

// Markers on top of pictures. The shadowed ones have a dark twin one pixel to the right and below, so that they are
// seen on bright places too; the shadow's pen has its own width when that is above 0.

#include <QColor>
#include <QLine>
#include <QPoint>
#include <QRect>

class QPainter;
class QString;

inline constexpr QColor shadowColor(0x2E, 0x2E, 0x2E);

// Nothing is drawn for a radius below 1. Angles are degrees.
void drawCircle(QPainter* painter, QPoint centre, int radius);
void drawArc(QPainter* painter, QPoint centre, int radius, int startDegrees, int spanDegrees);
void drawCross(QPainter* painter, QPointF centre, float size);
void drawPolygonPoints(QPainter* painter, const QPoint* points, int count);

void drawShadowedLine(QPainter* painter, QLine line, int shadowPenWidth);
void drawShadowedCircle(QPainter* painter, QPoint centre, int radius, int shadowPenWidth);
void drawShadowedArc(QPainter* painter, QPoint centre, int radius, int start, int span, int shadowPenWidth);
void drawShadowedCross(QPainter* painter, QPointF centre, float size, int shadowPenWidth);

// In the colour of the pen, over a shadow that lies `depth` pixels to the right and below.
void drawShadowedText(QPainter* painter, QRect place, int flags, const QString& text, int depth = 1,
                      QColor shadow = shadowColor);
