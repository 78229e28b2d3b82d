/*
 * Draws the rendered result with the shapes of a set over it and lets the mouse select, move and
 * resize them. render fills the pixmap and sets m_Area, the rectangle from which placeOf,
 * setCentre and resize convert between fractions and widget pixels; so painting and the mouse
 * handlers wait for a pixmap. hover notes what lies under the pointer, a press turns that into a
 * selection and a drag, and further moves write straight into the selected shape. The mouse
 * handlers only emit signals, and it is showState that compares the wanted lighting with the
 * rendered one and repaints.
 */
#include "views/geometry/geometry_view.h"

#include "core/colour.h"
#include "core/drawing/fitted_views.h"
#include "ui/kit/frame_handles.h"
#include "ui/kit/interpolation.h"
#include "ui/kit/view_rectangles.h"
#include "ui/main_window_interface.h"

#include <bit>
#include <climits>
#include <cmath>
#include <QMouseEvent>
#include <QPainter>

namespace {

constexpr int border = 5; // around the picture, for the handles at its edge
constexpr int centreReach = 30;
// Bounds of the reach that handleNear derives from the gaps between the handles.
constexpr int leastHandleReach = 10, mostHandleReach = 30;
// In pixels. It also catches a handle dragged past the centre, which would give a negative size.
constexpr int leastHalfSize = 11;
constexpr double pulsePeriod = 2000; // milliseconds
constexpr int sides = FrameLeft | FrameRight, ends = FrameTop | FrameBottom;

int distance(QPoint a, QPoint b)
{
    // The fraction is cut off, so a point 30.9 pixels away is still within a reach of 30.
    return int(std::hypot(a.x() - b.x(), a.y() - b.y()));
}

QSize span(const QRect& rect) // from its first pixel to its last
{
    // Pixels 5 to 205 make a width of 201 but a span of 200, so that the fraction 1 falls on the
    // last pixel and not beside it.
    return rect.size() - QSize(1, 1);
}

// Along one axis: where a handle lies, if the frame is wide enough to keep it apart from the others.
struct Extent
{
    int low, centre, high;
    bool isLowCut, isHighCut; // by the picture's edge

    // Neither flag means the middle. With low 100, centre 120 and high 140 the ends have 20 pixels
    // of room and get their handles, but one that is cut needs 22 and gets none, nor does the
    // middle, which needs 43 on its longer side.
    std::optional<int> place(bool atLow, bool atHigh) const
    {
        constexpr int roomAtEnd = 10, roomAtCutEnd = 22, roomInMiddle = 43; // from the centre
        const auto room = [](bool isCut) { return isCut ? roomAtCutEnd : roomAtEnd; };
        const bool fits = atLow    ? centre - low >= room(isLowCut)
                          : atHigh ? high - centre >= room(isHighCut)
                                   : std::max(centre - low, high - centre) >= roomInMiddle;
        return fits ? std::optional(atLow ? low : atHigh ? high : centre) : std::nullopt;
    }
};

} // namespace

CGeometryLabel::CGeometryLabel(GeometrySet& shapes, QWidget* parent) : CRenderedLabel(parent), m_Shapes(shapes)
{
    setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Fixed);
    // Without tracking, Qt sends moves only while a button is held, and nothing could be hovered.
    setMouseTracking(true);
}

// --- The picture ---

void CGeometryLabel::setPictureSize(QSize size)
{
    m_PictureSize = size;
    dropPixmap();
    // An empty m_Rendered equals no lighting, so the next showState renders even if the markers
    // and the strength are unchanged.
    pictureChanged();
    forgetPointer();
}

void CGeometryLabel::showState(bool showsMarkers, Display display, float strength)
{
    m_bShowsMarkers = showsMarkers;
    // Stays without shapes and with strength 0 when nothing is to be lit, so that a changed
    // strength alone doesn't render the plain picture again.
    Lighting lighting;
    if (showsMarkers && display != ShowNone) {
        // Slots that are left out keep their zeros.
        lighting = {GeometryValues{}, strength};
        for (int slot = 0; slot < GeometrySet::slotCount; ++slot)
            if (display == ShowAll || isActive(slot))
                m_Shapes[slot].store(*lighting.shapes, slot);
    }
    if (lighting != m_Rendered)
        render(lighting);
    // Needed without rendering too: frames, centres and handles are painted over the pixmap and
    // may have moved.
    update();
}

void CGeometryLabel::render(const Lighting& lighting)
{
    int width = 0, height = 0;
    const quint16* const result = g_pMainWindow ? g_pMainWindow->getResultImage(&width, &height) : nullptr;
    const QSize size = contentsRect().size().shrunkBy(QMargins() + border);
    // Returns with m_Rendered as it was, so a later showState tries again.
    if (!result || QSize(width, height) != m_PictureSize || size.isEmpty())
        return;

    FractionRect fit;
    MP_UI_calcGeometryFitRect(size.width(), size.height(), width, height, &fit.left, &fit.top, &fit.right,
                              &fit.bottom);
    const CIntRect area = CIntRect::covering(size - QSize(1, 1)).subRect(fit);
    // paintEvent draws the pixmap at (border, border), hence the same shift here. Both corner
    // points belong to the rectangle.
    m_Area = QRect(QPoint(area.left(), area.top()), QPoint(area.right(), area.bottom())).translated(border, border);

    const auto draw = [&](uint32_t* pixels) {
        return MP_UI_renderGeometryView(size.width(), size.height(), pixels, width, height, result,
                                        lighting.shapes ? lighting.shapes->data() : nullptr,
                                        lighting.shapes ? MP_MAX_PARAMETERSETS : 0, lighting.strength) == 1;
    };
    // Only a success is remembered; after a failure the next showState renders again.
    if (renderPixmap(size, draw))
        m_Rendered = lighting;
}

// --- Shapes in pixels ---

QPoint CGeometryLabel::placeOf(const CGeometry& shape) const
{
    // With m_Area from 5 to 205, x = 0.25 gives 55 and x = 1 gives 205. A centre at 1.2 gives 245,
    // beside the picture, and is not clamped here.
    const QSize size = span(m_Area);
    return m_Area.topLeft() + QPointF(double(shape.x) * size.width(), double(shape.y) * size.height()).toPoint();
}

QPoint CGeometryLabel::nearestPixel(QPoint place) const
{
    return {std::clamp(place.x(), m_Area.left(), m_Area.right()),
            std::clamp(place.y(), m_Area.top(), m_Area.bottom())};
}

QPoint CGeometryLabel::centreOf(const CGeometry& shape) const
{
    return nearestPixel(placeOf(shape));
}

QRect CGeometryLabel::frameOf(const CGeometry& shape) const
{
    const QSize size = span(m_Area);
    const QPoint half =
        QPointF(double(shape.halfWidth) * size.width(), double(shape.halfHeight) * size.height()).toPoint();
    // Each corner is clamped by itself, so a shape partly outside keeps its true inner sides, and
    // one wholly beyond the right edge shrinks to a single column there.
    return {nearestPixel(placeOf(shape) - half), nearestPixel(placeOf(shape) + half)};
}

QPoint CGeometryLabel::gripOf(const CGeometry& shape) const
{
    // If the true centre is at 245 and only the marker at 205 is seen, a drag by 10 to the left
    // shall give 195. Counted from the true centre it would give 235, and the marker would seem
    // stuck at the edge.
    return span(frameOf(shape)).isEmpty() ? centreOf(shape) : placeOf(shape);
}

// It goes no further out of the picture than it is.
void CGeometryLabel::setCentre(CGeometry& shape, QPoint centre) const
{
    const auto move = [](float& place, int way, int whole) {
        // A centre inside is held to 0..1. One at 1.3 may go anywhere in 0..1.3, so it doesn't
        // jump to the edge when touched, but once it has come nearer it can't go back out.
        place = std::clamp(float(way) / float(whole), std::min(place, 0.f), std::max(place, 1.f));
    };
    move(shape.x, centre.x() - m_Area.left(), span(m_Area).width());
    move(shape.y, centre.y() - m_Area.top(), span(m_Area).height());
}

void CGeometryLabel::resize(CGeometry& shape, QPoint handle) const
{
    // Measured from the true centre, which stays, so the opposite side moves as well. A handle at
    // a cut edge stands on the picture's edge, and the size is taken from there as soon as it is
    // dragged.
    const QPoint way = handle - placeOf(shape);
    const auto fraction = [](int half, int whole, float centre) {
        // The half size may just reach the far edge of the picture: a centre at 1.25 is 0.25
        // outside and allows 1.25, while one inside allows 1.
        const float outside = std::max({-centre, centre - 1, 0.f});
        return std::min(float(std::max(half, leastHalfSize)) / float(whole), 1 + outside);
    };
    if (m_Handle.edges & sides)
        shape.halfWidth = fraction(m_Handle.edges & FrameLeft ? -way.x() : way.x(), span(m_Area).width(), shape.x);
    if (m_Handle.edges & ends)
        shape.halfHeight = fraction(m_Handle.edges & FrameTop ? -way.y() : way.y(), span(m_Area).height(), shape.y);
}

std::vector<CGeometryLabel::Handle> CGeometryLabel::handlesOf(const CGeometry& shape) const
{
    const QRect frame = frameOf(shape);
    const QPoint centre = centreOf(shape);
    const Extent across{frame.left(), centre.x(), frame.right(), frame.left() == m_Area.left(),
                        frame.right() == m_Area.right()};
    const Extent down{frame.top(), centre.y(), frame.bottom(), frame.top() == m_Area.top(),
                      frame.bottom() == m_Area.bottom()};
    std::vector<Handle> handles;
    for (const int edges : frameHandles) {
        const auto x = across.place(edges & FrameLeft, edges & FrameRight);
        const auto y = down.place(edges & FrameTop, edges & FrameBottom);
        // A corner needs room at an end on both axes, a side handle needs it at its end and in the
        // middle of the other axis.
        if (x && y)
            handles.push_back({edges, {*x, *y}});
    }
    return handles;
}

// A handle reaches half the way to its neighbours, and on a side half the way to the centre.
CGeometryLabel::Handle CGeometryLabel::handleNear(const CGeometry& shape, QPoint point) const
{
    const std::vector<Handle> handles = handlesOf(shape);
    for (const Handle& handle : handles) {
        const bool isCorner = (handle.edges & sides) && (handle.edges & ends);
        // A corner leaves the centre out; with no neighbour either, the clamp below brings its
        // reach to the greatest.
        int gap = isCorner ? INT_MAX : distance(handle.position, centreOf(shape));
        // Neighbours differ along one axis only: top left and top count, also top left and top
        // right, but left and top don't.
        for (const Handle& other : handles)
            if (const int differing = handle.edges ^ other.edges; !(differing & sides) != !(differing & ends))
                gap = std::min(gap, distance(handle.position, other.position));
        // A gap of 44 gives a reach of 21, so neighbours don't overlap. Below a gap of 22 the
        // least reach holds and they may; then the first in the order of frameHandles wins.
        if (distance(point, handle.position) <= std::clamp(gap / 2 - 1, leastHandleReach, mostHandleReach))
            return handle;
    }
    return {};
}

// --- The pointer ---

void CGeometryLabel::forgetPointer()
{
    m_Hovered.reset();
    m_Handle = {};
    m_Drag = NoDrag;
}

void CGeometryLabel::endDrag()
{
    // Read before forgetPointer clears it, so that the signal comes only if there was a drag.
    const bool wasDragging = m_Drag != NoDrag;
    forgetPointer();
    if (wasDragging)
        emit SigUpdateGeometry();
}

void CGeometryLabel::moveSelected(QPoint pixels)
{
    // During a drag the next mouse move would set the centre from the pointer and undo the step.
    // No signal is emitted, so the caller has to bring the view up to date.
    if (CGeometry* const shape = m_Shapes.selected(); shape && m_Drag == NoDrag && !pixmap().isNull())
        setCentre(*shape, gripOf(*shape) + pixels);
}

bool CGeometryLabel::hover(QPoint point)
{
    const auto before = std::pair(m_Hovered, m_Handle.edges);
    // The border counts as near, as half of a handle at the picture's edge lies in it.
    const bool isNear = m_Area.marginsAdded(QMargins() + border).contains(point);
    // Several shapes can be hovered at once where their centres are close. The selected one is
    // never among them; isActive adds it.
    for (int slot = 0; slot < GeometrySet::slotCount; ++slot)
        m_Hovered[size_t(slot)] = isNear && m_Shapes[slot].isUsed() && slot != m_Shapes.selectedIndex() &&
                                  distance(point, centreOf(m_Shapes[slot])) <= centreReach;
    m_Handle = isNear && m_Shapes.selected() ? handleNear(*m_Shapes.selected(), point) : Handle{};
    return before != std::pair(m_Hovered, m_Handle.edges);
}

void CGeometryLabel::mousePressEvent(QMouseEvent* event)
{
    if (pixmap().isNull() || event->button() != Qt::LeftButton)
        return;
    endDrag(); // whose release has never come
    const QPoint point = event->position().toPoint();
    // endDrag may have cleared the hovered state, and the pointer may have come here without a
    // move event.
    hover(point);
    // Another shape's centre goes before the handles and the inside of the selected one. A press
    // that hits none of these clears the selection.
    if (m_Hovered.any()) {
        // The lowest slot wins: with slots 1 and 3 hovered the bits are 1010, which end in one
        // zero, so slot 1 is taken.
        m_Shapes.select(std::countr_zero(m_Hovered.to_ulong()));
        // m_Handle belonged to the shape selected before; if it stayed, the new one would be
        // resized instead of moved.
        forgetPointer();
    } else if (m_Shapes.selected() && !m_Handle.edges && !frameOf(*m_Shapes.selected()).contains(point))
        m_Shapes.select(-1);

    if (const CGeometry* const shape = m_Shapes.selected()) {
        m_Drag = m_Handle.edges ? Resizing : Moving;
        // Keeps the distance between pointer and grabbed point, so the shape doesn't jump on the
        // first move.
        m_GrabOffset = point - (m_Drag == Resizing ? m_Handle.position : gripOf(*shape));
    }
    emit SigUpdate();
}

void CGeometryLabel::mouseMoveEvent(QMouseEvent* event)
{
    if (pixmap().isNull())
        return;
    const QPoint point = event->position().toPoint();
    // A drag begins only with a selected shape. Code that changes the selection from outside has
    // to call forgetPointer or endDrag, else selected() may be null here.
    if (m_Drag == Moving)
        setCentre(*m_Shapes.selected(), point - m_GrabOffset);
    else if (m_Drag == Resizing)
        resize(*m_Shapes.selected(), point - m_GrabOffset);
    else if (event->buttons() || !hover(point))
        return;
    emit SigUpdate();
}

void CGeometryLabel::mouseReleaseEvent(QMouseEvent* event)
{
    if (m_Drag == NoDrag || event->button() != Qt::LeftButton)
        return;
    // Cleared before the signal, so that a slot calling endDrag doesn't emit it a second time.
    m_Drag = NoDrag;
    hover(event->position().toPoint());
    emit SigUpdateGeometry();
}

void CGeometryLabel::leaveEvent(QEvent*)
{
    // While the button is held the pointer may leave the label, and Qt goes on sending its moves
    // here.
    if (m_Drag != NoDrag)
        return;
    forgetPointer();
    emit SigUpdate();
}

// --- The markers ---

void CGeometryLabel::animate(double milliseconds)
{
    // 50 milliseconds advance the phase by 0.025; fmod starts it again at 1.
    m_fPhase = float(std::fmod(m_fPhase + milliseconds / pulsePeriod, 1));
    // Only the 13 x 13 pixels around each pulsing marker are repainted: radius 5 and one pixel
    // more for the smoothed rim.
    for (int slot = 0; m_bShowsMarkers && slot < GeometrySet::slotCount; ++slot)
        if (m_Shapes[slot].isUsed() && !isActive(slot))
            update(QRect(centreOf(m_Shapes[slot]) - QPoint(6, 6), QSize(13, 13)));
}

void CGeometryLabel::paintEvent(QPaintEvent*)
{
    if (pixmap().isNull())
        return;
    QPainter painter(this);
    painter.drawPixmap(border, border, pixmap());
    for (int slot = 0; m_bShowsMarkers && slot < GeometrySet::slotCount; ++slot) {
        const CGeometry& shape = m_Shapes[slot];
        if (!shape.isUsed())
            continue;
        const bool isSelected = slot == m_Shapes.selectedIndex();
        if (isActive(slot))
            paintFrame(painter, shape, isSelected);
        paintCentre(painter, shape, !isActive(slot));
        // While a shape is moved its handles are hidden, while it is resized they stay.
        if (isSelected && m_Drag != Moving)
            for (const auto& [edges, position] : handlesOf(shape))
                drawHandle(&painter, edges, position, edges == m_Handle.edges);
    }
}

void CGeometryLabel::paintFrame(QPainter& painter, const CGeometry& shape, bool isSelected) const
{
    const QRect frame = frameOf(shape);
    const QPoint centre = centreOf(shape);
    const auto dashes = [](int length) { // as many on each side
        QPen pen(Qt::white, 1, Qt::CustomDashLine);
        // The pattern is in pen widths, here pixels. A side of 192 gets dashes of 3 and gaps of 6,
        // a bit over 21 of them, and so does a side of any other length. The lower bound of 1
        // keeps the pattern above zero for a collapsed frame.
        pen.setDashPattern({std::max(length, 1) / 64.0, std::max(length, 1) / 32.0});
        return pen;
    };
    painter.save();
    // White in this mode inverts what lies below, so the lines stand out on light and dark ground.
    if (isSelected)
        painter.setCompositionMode(QPainter::CompositionMode_Difference);
    painter.setPen(dashes(span(frame).width()));
    // Opposite sides are drawn in the same direction, so that their dashes face each other.
    painter.drawLine(frame.topLeft(), frame.topRight());
    painter.drawLine(frame.bottomLeft(), frame.bottomRight());
    painter.setPen(dashes(span(frame).height()));
    painter.drawLine(frame.topLeft(), frame.bottomLeft());
    painter.drawLine(frame.topRight(), frame.bottomRight());
    painter.setPen(QPen(Qt::white, 1, Qt::DotLine));
    for (const QPoint side : {QPoint(frame.left(), centre.y()), QPoint(frame.right(), centre.y()),
                              QPoint(centre.x(), frame.top()), QPoint(centre.x(), frame.bottom())})
        painter.drawLine(centre, side);
    painter.restore();
}

void CGeometryLabel::paintCentre(QPainter& painter, const CGeometry& shape, bool pulses) const
{
    QColor inner = shape.direction == CGeometry::Additive ? QColor(128, 255, 128) : QColor(255, 128, 128);
    QColor rim = Qt::black;
    if (pulses) {
        inner = lerpColor({64, 64, 64}, inner, m_fPhase);
        // Half a period away from the inside: at phase 0.75 the rim is at 0.25.
        rim = lerpColor(rim, {128, 128, 128}, std::fmod(m_fPhase + 0.5f, 1.f));
    }
    painter.save();
    painter.setRenderHint(QPainter::Antialiasing);
    painter.setPen(Qt::NoPen);
    // From the largest disc to the smallest, each covering the middle of the one before; another
    // order would hide the smaller ones.
    for (const auto& [radius, colour] : {std::pair(5, rim), {4, inner}, {2, inner.lighter(120)}}) {
        painter.setBrush(colour);
        painter.drawEllipse(centreOf(shape), radius, radius);
    }
    painter.restore();
}
