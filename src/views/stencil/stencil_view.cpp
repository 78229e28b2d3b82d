/*
 * Draws the markers of the stencils over a zoomable picture and turns the mouse into changes of
 * the set. Positions in the set are fractions of the picture, from 0 to 1, and are converted to
 * points of the label for drawing and hit tests. A press selects and grabs a handle, places a new
 * stencil or begins to pan; moves then shift what is held, and the release matches the stencil
 * anew. The label renders no picture itself but tells its owner by signals, which may call setMode
 * or forgetPointer while a handler is still running.
 */
#include "views/stencil/stencil_view.h"

#include "ui/kit/marker_drawing.h"
#include "ui/kit/ranged_values.h"

#include <QLineF>
#include <QMouseEvent>
#include <QPainter>
#include <utility>

namespace {

constexpr float leastEditableRadius = 6; // in points, of the smallest stencil
constexpr int shadow = 2, crossSize = 6;
constexpr QRgb idleColour = 0xA0A0A0, hoveredColour = 0xE0E064, selectedColour = 0xFFFFFF;

// Dashed; with four ticks when the user has pinned it there.
void drawSource(QPainter* painter, QPoint centre, int radius, bool isPinned)
{
    // Eight dashes of 22 degrees, each centred on a multiple of 45: the first runs from -11 to 11,
    // the next from 34 to 56, with gaps of 23.
    for (int angle = 0; angle < 360; angle += 45)
        drawShadowedArc(painter, centre, radius, angle - 11, 22, shadow);
    // The ticks cross the circle on its diagonals. With radius 20 one runs from (20, 20) to (10,
    // 10) off the centre and meets the circle near (14, 14).
    if (isPinned)
        for (const QPoint corner : {QPoint(-1, -1), {1, -1}, {1, 1}, {-1, 1}})
            drawShadowedLine(painter, {centre + corner * radius, centre + corner * (radius / 2)}, shadow);
}

} // namespace

CStencilLabel::CStencilLabel(StencilSet& stencils, QWidget* parent) : CZoomView(parent), m_Stencils(stencils) {}

void CStencilLabel::setMode(const Mode& mode)
{
    m_Mode = mode;
    update();
}

// --- Zoom ---

float CStencilLabel::displayRadius(float radius) const
{
    // A radius is a fraction of the shorter side, so 0.05 on a picture drawn at 600 by 400 gives
    // 20 points.
    return radius * float(std::min(drawnRect().width(), drawnRect().height()));
}

bool CStencilLabel::isEditable() const
{
    // Judged by the smallest size allowed and not by the stencils present, so at a given zoom
    // either all of them can be touched or none.
    return displayRadius(smallestStencilRadius) >= leastEditableRadius;
}

void CStencilLabel::setInitialZoom()
{
    resetView();
    forgetPointer();
    // If the smallest stencil measures 4 points, the zoom becomes 6 / 4 * 1.1 = 1.65. The extra
    // tenth keeps rounding from ending just below the limit. A radius of 0, as without a picture,
    // must not get to the division.
    if (const float radius = displayRadius(smallestStencilRadius); radius > 0 && !isEditable())
        setZoom(leastEditableRadius / radius * 1.1f);
}

void CStencilLabel::zoomBy(int direction, std::optional<QPointF> pointer)
{
    zoomStep(direction, pointer);
    // The picture moves under a resting pointer, so the hover is looked up again; a handle that is
    // held stays the hovered one.
    if (m_Pointer && !m_GrabOffset)
        m_Hovered = handleAt(*m_Pointer);
    emit SigUpdate();
}

void CStencilLabel::wheelEvent(QWheelEvent* event)
{
    // A purely horizontal turn has the angle 0 and is left out.
    if (const int angle = event->angleDelta().y())
        zoomBy(angle, event->position());
}

// --- The pointer ---

// The selected stencil comes first, then the one that is painted last.
SStencilHandle CStencilLabel::handleAt(QPointF point) const
{
    if (!isEditable())
        return {};
    const bool isOnPicture = isInUnitSquare(mapLabelPointToImage(point));
    // A source can be hit only while it is shown. A target can be hit from outside the picture
    // only if its stencil is selected or all sources are shown. Where both ends of a stencil
    // overlap, the target wins because it is tried first.
    const auto hit = [&](int index) -> SStencilHandle {
        const bool isOpen = m_Mode.showsSources || index == m_Stencils.selectedIndex();
        const float radius = displayRadius(m_Stencils.getStencil(index).radius);
        for (const auto end : {SStencilHandle::Target, SStencilHandle::Source})
            if ((isOpen || (end == SStencilHandle::Target && isOnPicture)) &&
                QLineF(point, toLabel(m_Stencils.position({index, end}))).length() <= radius)
                return {index, end};
        return {};
    };
    SStencilHandle found = hit(m_Stencils.selectedIndex());
    for (int index = m_Stencils.getStencilCount() - 1; index >= 0 && found.index < 0; --index)
        found = hit(index);
    return found;
}

void CStencilLabel::forgetPointer()
{
    // m_Pointer stays, so the circle of a new stencil goes on being drawn at the mouse.
    m_Hovered = {};
    m_GrabOffset.reset();
}

void CStencilLabel::grab(SStencilHandle handle, QPointF position)
{
    m_Hovered = handle;
    m_Stencils.select(handle);
    // Keeps the handle from jumping to the pointer. Held at 0.52 with its centre at 0.50 the
    // offset is 0.02, and a move to 0.60 puts the centre at 0.58.
    m_GrabOffset = position - m_Stencils.position(handle);
}

void CStencilLabel::mousePressEvent(QMouseEvent* event)
{
    if (m_GrabOffset)
        return; // a second button
    m_Pointer = event->position();
    // Looked up before deselectAll, because the selected stencil has precedence and its source may
    // be open to a hit only while it is selected.
    m_Hovered = handleAt(*m_Pointer);
    m_Stencils.deselectAll();
    const QPointF position = mapLabelPointToImage(*m_Pointer);
    const bool takes = isInUnitSquare(position) && event->button() == Qt::LeftButton;
    // The radius is copied because SigSetNewStencil unchecks the owner's switch, which resets
    // m_Mode before the stencil is added. A press of any button on the picture ends placing, but
    // only the left one adds.
    if (const auto radius = m_Mode.newRadius; radius && isInUnitSquare(position)) {
        emit SigSetNewStencil(false);
        if (takes && isEditable()) {
            grab({m_Stencils.addStencil(position, *radius)}, position);
            emit SigCreatePixmap();
        }
    } else if (takes && m_Hovered.index >= 0)
        grab(m_Hovered, position);
    else if (takes)
        beginPan(*m_Pointer);
    emit SigUpdate();
}

void CStencilLabel::mouseMoveEvent(QMouseEvent* event)
{
    const QPointF point = event->position();
    // Events without a movement are dropped. After leaveEvent the old pointer is empty, which
    // equals no point, so the first move counts.
    if (std::exchange(m_Pointer, point) == point)
        return;
    if (isPanning())
        panTo(point);
    else if (m_GrabOffset)
        m_Stencils.setPosition(m_Stencils.selection(), mapLabelPointToImage(point) - *m_GrabOffset);
    else {
        // Mere hovering changes nothing for the owner, so there is no SigUpdate, and a repaint
        // only if the marker changes or the circle of a new stencil follows the mouse.
        const SStencilHandle before = std::exchange(m_Hovered, handleAt(point));
        if (m_Hovered != before || m_Mode.newRadius)
            update();
        return;
    }
    emit SigUpdate();
}

void CStencilLabel::mouseReleaseEvent(QMouseEvent* event)
{
    if (event->button() != Qt::LeftButton)
        return;
    // The match waits for the release. If an edit has called forgetPointer during the drag, the
    // offset is gone and nothing is matched here.
    if (std::exchange(m_GrabOffset, std::nullopt)) {
        m_Stencils.rematch(m_Stencils.selectedIndex());
        emit SigCreatePixmap();
    }
    endPan();
    emit SigUpdate();
}

void CStencilLabel::mouseDoubleClickEvent(QMouseEvent* event)
{
    // The second press arrives here instead of in mousePressEvent, so it grabs nothing. On a
    // target nothing happens.
    m_Hovered = handleAt(event->position());
    if (m_Hovered.index < 0) {
        setZoom(1);
        emit SigUpdate();
    } else if (m_Hovered.end == SStencilHandle::Source)
        emit SigToggleBestMatch();
}

void CStencilLabel::leaveEvent(QEvent*)
{
    m_Pointer.reset();
    m_Hovered = {};
    update();
}

// --- The markers ---

void CStencilLabel::paintEvent(QPaintEvent*)
{
    QPainter painter(this);
    paintPicture(painter);
    if (!m_Mode.showsMarkers || drawnRect().isEmpty())
        return;
    painter.setClipRect(drawnRect() & innerRect());
    painter.setRenderHint(QPainter::Antialiasing);

    const int hovered = m_Hovered.index, selected = m_Stencils.selectedIndex();
    for (int index = 0; index < m_Stencils.getStencilCount(); ++index)
        if (index != hovered && index != selected)
            paintStencil(painter, index);
    // The selected stencil comes last and so lies on top. The -1 keeps it from being painted twice
    // when it is hovered as well.
    for (const int index : {hovered == selected ? -1 : hovered, selected}) // on top
        if (index >= 0)
            paintStencil(painter, index);

    if (m_Mode.newRadius && m_Pointer && isInUnitSquare(mapLabelPointToImage(*m_Pointer))) {
        painter.setPen(Qt::white);
        drawShadowedCircle(&painter, m_Pointer->toPoint(), roundHalfAway(displayRadius(*m_Mode.newRadius)), shadow);
    }
}

void CStencilLabel::paintStencil(QPainter& painter, int index) const
{
    const SStencil stencil = m_Stencils.getStencil(index);
    const QPointF target = toLabel({stencil.dstx, stencil.dsty}), source = toLabel({stencil.srcx, stencil.srcy});
    const bool isSelected = index == m_Stencils.selectedIndex(), isHovered = index == m_Hovered.index;
    const bool showsSource = m_Mode.showsSources || isSelected || isHovered;
    const QLineF link(source, target);
    painter.setPen(QColor(idleColour));

    if (!isEditable()) {
        if (showsSource) {
            drawShadowedLine(&painter, link.toLine(), shadow);
            drawShadowedCross(&painter, source, crossSize, shadow);
        }
        return drawShadowedCross(&painter, target, crossSize, shadow);
    }

    if (isSelected || isHovered)
        painter.setPen(QColor(isSelected ? selectedColour : hoveredColour));
    const float radius = displayRadius(stencil.radius);
    if (showsSource) {
        // The line runs from rim to rim: with radius 20 and length 100 from 0.2 to 0.8. From 0.5
        // on the circles touch and it is left out, as it is for length 0, where the division gives
        // no number below 0.5.
        if (const double rim = radius / link.length(); rim < 0.5)
            drawShadowedLine(&painter, QLineF(link.pointAt(rim), link.pointAt(1 - rim)).toLine(), shadow);
        drawSource(&painter, source.toPoint(), roundHalfAway(radius), !stencil.findbestmatch);
    }
    drawShadowedCircle(&painter, target.toPoint(), roundHalfAway(radius), shadow);
}
