/*
 * Places one picture in the inner rectangle of a label by a zoom factor and a centre, and paints
 * it from a cached scaled copy. The rest is derived on demand: fittedSize gives the size at zoom
 * 1, drawnRect enlarges and shifts it, and the mappings between points and positions build on
 * that. Zooming and panning end in setCentre, which clamps the centre and asks for a repaint.
 */
#include "ui/kit/zoom_view.h"

#include "ui/kit/ranged_values.h"

#include <algorithm>
#include <cmath>
#include <QPainter>

namespace GUI {

namespace {

constexpr float stepFactor = 1.1f;
constexpr float mostPointsPerPixel = 10;

// Along one axis: the nearest centre from which the view stays within the picture.
double allowedCentre(double centre, double view, double drawn)
{
    // A picture no larger than the view stays in the middle; below, std::clamp would get its
    // bounds in the wrong order. With a view of 100 and 400 drawn, the margin is 0.125 and the
    // centre keeps between 0.125 and 0.875.
    if (drawn <= view)
        return 0.5;
    const double margin = view / 2 / drawn;
    return std::clamp(centre, margin, 1 - margin);
}

} // namespace

CZoomView::CZoomView(QWidget* parent) : CBaseLabel(parent)
{
    setBorderWidth(3);
    setMouseTracking(true);
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
}

void CZoomView::setPicture(const QPixmap& picture)
{
    m_Picture = picture;
    // paintPicture compares only size and place, so without this it would go on showing the old
    // picture.
    m_Scaled = {};
    update();
}

void CZoomView::setSmooth(bool on)
{
    if (on == m_bSmooth)
        return;
    m_bSmooth = on;
    m_Scaled = {};
    update();
}

void CZoomView::resetView()
{
    m_fZoom = 1;
    m_bPanning = false;
    setCentre({0.5, 0.5});
}

QSizeF CZoomView::fittedSize() const
{
    const QRectF inner = innerRect();
    return inner.isEmpty() || m_Picture.isNull() ? QSizeF(0, 0) : cropSizeToAspect(inner.size(), m_Picture.size());
}

QRectF CZoomView::drawnRect() const
{
    const QSizeF size = fittedSize() * m_fZoom;
    if (size.isEmpty())
        return {};
    const QPointF middle = centre();
    return {innerRect().center() - QPointF(size.width() * middle.x(), size.height() * middle.y()), size};
}

QRectF CZoomView::visibleRect() const
{
    const QRectF seen = drawnRect() & innerRect();
    return seen.isEmpty() ? QRectF()
                          : QRectF(mapLabelPointToImage(seen.topLeft()), mapLabelPointToImage(seen.bottomRight()));
}

QPointF CZoomView::mapLabelPointToImage(QPointF point) const
{
    const QRectF drawn = drawnRect(), contents = contentsRect();
    if (drawn.isEmpty())
        return {-1, -1};
    const QPointF offset = clampPointFInto(point, contents.topLeft(), contents.bottomRight()) - drawn.topLeft();
    return {offset.x() / drawn.width(), offset.y() / drawn.height()};
}

QPointF CZoomView::toLabel(QPointF position) const
{
    const QRectF drawn = drawnRect();
    return drawn.topLeft() + QPointF(drawn.width() * position.x(), drawn.height() * position.y());
}

float CZoomView::pixelZoom() const
{
    const QSizeF fitted = fittedSize();
    // A picture 4000 pixels wide, fitted into 800 points, gives 5, and maxZoom is then 50.
    return fitted.isEmpty() ? 0 : float(m_Picture.width() / fitted.width());
}

float CZoomView::maxZoom() const
{
    return std::max(pixelZoom() * mostPointsPerPixel, 1.f);
}

void CZoomView::setZoom(float zoom)
{
    m_fZoom = clampFloat(zoom, 1, maxZoom());
    // Which centres are allowed depends on the zoom, so the old one is clamped again.
    setCentre(m_Centre);
}

void CZoomView::zoomStep(int direction, std::optional<QPointF> pointer)
{
    const QPointF point = pointer.value_or(innerRect().center());
    // The position under the pointer is taken anew only if the pointer or the geometry has changed
    // since the last step. Otherwise the remembered one stays the goal, even if an edge has kept
    // the picture from reaching it.
    if (point != m_Held.point || drawnRect() != m_Held.drawn)
        m_Held = {mapLabelPointToImage(point), point, {}};
    setZoom(direction < 0 ? m_fZoom / stepFactor : m_fZoom * stepFactor);
    // If 0.72 was under the pointer and the larger picture now has 0.70 there, the centre moves on
    // by 0.02.
    setCentre(centre() + m_Held.position - mapLabelPointToImage(point));
    m_Held.drawn = drawnRect();
}

void CZoomView::zoomToPixelScale(QPointF position, float pointsPerPixel)
{
    setZoom(pixelZoom() * pointsPerPixel);
    setCentre(position);
}

float CZoomView::zoomRelative() const
{
    return clampFloat(logBase(maxZoom(), m_fZoom), 0, 1);
}

void CZoomView::setZoomRelative(float t)
{
    // The inverse of zoomRelative: with a maxZoom of 16, a t of 0.5 gives zoom 4.
    setZoom(std::pow(maxZoom(), t));
}

QPointF CZoomView::centre() const
{
    // Clamped at each reading too, since the label may have been resized after setCentre.
    // drawnRect can't be used here, because it calls centre itself.
    const QSizeF view = innerRect().size(), drawn = fittedSize() * m_fZoom;
    return {allowedCentre(m_Centre.x(), view.width(), drawn.width()),
            allowedCentre(m_Centre.y(), view.height(), drawn.height())};
}

void CZoomView::setCentre(QPointF position)
{
    m_Centre = position;
    m_Centre = centre();
    update();
}

void CZoomView::beginPan(QPointF point)
{
    m_bPanning = true;
    m_PanAnchor = point;
}

void CZoomView::panTo(QPointF point)
{
    const QRectF drawn = drawnRect();
    if (!m_bPanning || drawn.isEmpty())
        return;
    const QPointF way = point - m_PanAnchor;
    // The anchor moves on even when an edge stops the picture, so the picture follows at once when
    // the pointer turns back.
    m_PanAnchor = point;
    setCentre(centre() - QPointF(way.x() / drawn.width(), way.y() / drawn.height()));
}

void CZoomView::paintPicture(QPainter& painter)
{
    painter.fillRect(contentsRect(), backgroundColor());
    paintBorder(&painter);
    const QRectF drawn = drawnRect(), inner = innerRect();
    if (drawn.isEmpty())
        return;

    // The copy is made in device pixels: 640 x 360 points at a ratio of 2 need 1280 x 720.
    const QSize size = (inner.size() * devicePixelRatioF()).toSize();
    if (m_Scaled.size() != size || m_ScaledPlace != drawn) {
        m_ScaledPlace = drawn;
        m_Scaled = QPixmap(size);
        m_Scaled.setDevicePixelRatio(devicePixelRatioF());
        m_Scaled.fill(Qt::transparent);
        // This painter must end with the block, before the copy that it paints on is itself drawn.
        QPainter scaler(&m_Scaled);
        scaler.setRenderHint(QPainter::SmoothPixmapTransform, m_bSmooth);
        scaler.translate(drawn.topLeft() - inner.topLeft());
        scaler.scale(drawn.width() / m_Picture.width(), drawn.height() / m_Picture.height());
        scaler.drawPixmap(m_Picture.rect(), m_Picture); // costs only what falls into the view
    }
    painter.drawPixmap(inner.topLeft(), m_Scaled);
}

} // namespace GUI
