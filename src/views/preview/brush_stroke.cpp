/*
 * Turns the movement of the mouse into evenly spaced dabs and paints them over the picture.
 * extendTo collects the centres in label coordinates; draw stamps those that its transparent layer
 * lacks, then lays the layer over the label.
 */
#include "views/preview/brush_stroke.h"

#include <algorithm>
#include <QLineF>
#include <QPainter>
#include <QWidget>

void BrushDab::draw(QPainter& painter, QPoint centre) const
{
    const QRect place(centre - QPoint(side / 2, side / 2), QSize(side, side));
    const QRect source = shape.rect().adjusted(0, 1, 0, 0);
    painter.drawImage(place, shape, source);
    // A dab across one edge of a panorama has to show at the opposite edge too.
    if (wrap > 0)
        for (const int way : {-wrap, wrap})
            painter.drawImage(place.translated(way, 0), shape, source);
}

void BrushStroke::extendTo(QPointF mouse, float diameter)
{
    if (isEmpty()) {
        m_LastDab = mouse;
        m_Dabs.append(mouse.toPoint());
    }
    // At full opacity the dabs of one pass add up to a little more than the most that a place can take.
    constexpr double shareOfRadius = 0.2;
    // A diameter of 40 gives a spacing of 4. The lower bound keeps the loop below from running
    // forever with a diameter of 0.
    const double spacing = std::max(shareOfRadius * diameter / 2, 0.25);
    // With a spacing of 4, a move of 10 adds dabs at 4 and 8; the last 2 count towards the next
    // move.
    for (QLineF way(m_LastDab, mouse); way.length() >= spacing; way.setP1(m_LastDab)) {
        m_LastDab = way.pointAt(spacing / way.length());
        m_Dabs.append(m_LastDab.toPoint());
    }
}

void BrushStroke::draw(QPainter& painter, const BrushDab& dab, const QWidget& label, QRect seen)
{
    const qreal ratio = label.devicePixelRatioF();
    if (m_Layer.seen != seen || m_Layer.zoom != label.size() || m_Layer.pixmap.devicePixelRatio() != ratio) {
        // The count of 0 makes the loop below draw the whole stroke again.
        m_Layer = {QPixmap(seen.size() * ratio), seen, label.size(), 0};
        m_Layer.pixmap.setDevicePixelRatio(ratio);
        m_Layer.pixmap.fill(Qt::transparent);
    }

    QPainter onLayer(&m_Layer.pixmap);
    onLayer.setRenderHint(QPainter::SmoothPixmapTransform);
    onLayer.translate(-seen.topLeft());
    for (; m_Layer.dabs < m_Dabs.size(); ++m_Layer.dabs)
        dab.draw(onLayer, m_Dabs[m_Layer.dabs]);
    onLayer.end();

    painter.drawPixmap(seen.topLeft(), m_Layer.pixmap);
}
