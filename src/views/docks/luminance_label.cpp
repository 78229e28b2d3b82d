/*
 * Two limits between 0 and 1 are held by handles that the mouse drags along a rendered scale.
 * positionOf() and valueAt() translate between limits and pixels, and setHandle() keeps the limits
 * apart. The mouse handlers mostly go through letGo(), which ends drags and finds the handles near
 * the mouse, and then emit SigUpdate(). Marks and handles are painted over the pixmap, which is
 * rendered again only in showScale().
 */
#include "views/docks/luminance_label.h"

#include "core/drawing/compare_view.h"
#include "ui/kit/line_colour.h"
#include "ui/kit/ranged_values.h"
#include "ui/kit/widget_states.h"

#include <algorithm>
#include <cmath>
#include <QMouseEvent>
#include <QPainter>

static constexpr float defaultLimits[] = {1 / 22.0f, 21 / 22.0f};
static constexpr float smallestGap = 0.05f; // between the limits
static constexpr int footHalfWidth = 4, footHeight = 7, handleReach = 9;

CLuminanceLabel::CLuminanceLabel(QWidget* parent) : CRenderedLabel(parent)
{
    setMouseTracking(true);
    setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Fixed);
    setFixedHeight(25);
    setMinimumWidth(26);
    setMaximumWidth(520);
    reset();
}

void CLuminanceLabel::reset()
{
    m_Handles = {Handle{defaultLimits[0]}, Handle{defaultLimits[1]}};
}

// The handles' feet stand below it and reach beyond its ends.
QRect CLuminanceLabel::scaleRect() const
{
    return rect().adjusted(footHalfWidth, 0, -footHalfWidth, -footHeight);
}

int CLuminanceLabel::positionOf(float value) const
{
    const QRect scale = scaleRect();
    // The clamp matters at the upper end: left plus the whole width is one pixel past the scale's
    // last one.
    return clampInt(scale.left() + roundHalfAway(float(scale.width()) * value), scale.left(), scale.right());
}

float CLuminanceLabel::valueAt(int x) const
{
    const QRect scale = scaleRect();
    // A position beyond an end counts as that end, so a drag can go on outside the scale. The
    // divisor is at least 1, even for a scale without width.
    return float(clampInt(x, scale.left(), scale.right()) - scale.left()) / float(std::max(scale.width(), 1));
}

void CLuminanceLabel::setHandle(size_t index, float value)
{
    float &low = m_Handles[0].value, &high = m_Handles[1].value;
    if (index == 0) {
        low = clampFloat(value, 0, 1 - smallestGap);
        // The upper limit is pushed up only if it is too close. Capping it at 1 keeps rounding in
        // the sum from carrying it over the end.
        high = std::min(std::max(high, low + smallestGap), 1.0f);
    } else {
        // The same the other way round: with limits of 0.5 and 0.8, setting the upper to 0.3
        // pushes the lower down to 0.25.
        high = clampFloat(value, smallestGap, 1);
        low = clampFloat(low, 0, high - smallestGap);
    }
}

LuminanceMarks CLuminanceLabel::showScale(int mode)
{
    const LuminanceMarks marks = {mode, lower(), upper()};
    const QSize size = scaleRect().size();
    const auto draw = [&](uint32_t* pixels) {
        return MP_UI_drawRangeScale(size.width(), size.height(), pixels, marks.lower, marks.upper, mode, 2);
    };
    // m_Shown changes only after a successful rendering, so a failed one is tried again. The marks
    // are returned in either case.
    if ((marks != m_Shown || size != pixmap().size()) && renderPixmap(size, draw))
        m_Shown = marks;
    return marks;
}

void CLuminanceLabel::paintEvent(QPaintEvent*)
{
    if (pixmap().isNull())
        return;
    QPainter painter(this);
    // After a resize the old pixmap is stretched to the scale until showScale() renders one of the
    // new size.
    painter.drawPixmap(scaleRect(), pixmap());
    if (isEnabled()) {
        paintMark(painter, defaultLimits[0], {192, 0, 255});
        paintMark(painter, defaultLimits[1], {255, 192, 0});
    }
    painter.setPen(isEnabled() ? lineColour() : lineColour().darker(255));
    // drawRect() draws one pixel further right and down than the rectangle, hence the -1 to stay
    // on the scale.
    painter.drawRect(scaleRect().adjusted(0, 0, -1, -1));
    if (isEnabled())
        paintHandles(painter);
}

void CLuminanceLabel::paintMark(QPainter& painter, float value, QColor colour) const
{
    painter.setPen(colour);
    painter.drawLine(positionOf(value), scaleRect().top(), positionOf(value), scaleRect().bottom());
}

void CLuminanceLabel::paintHandles(QPainter& painter) const
{
    for (const Handle& handle : m_Handles) {
        paintMark(painter, handle.value, {handle.hover ? 255 : 192, 0, 0});
        const int x = positionOf(handle.value);
        painter.setPen(lineColour(handle.hover ? UsualLine : DarkLine));
        painter.setBrush(lineColour(handle.hover ? BrightLine : UsualLine));
        // The foot is a triangle with its tip at the scale's lower edge and its base on the
        // label's.
        painter.drawPolygon(
            QPolygon({{x, scaleRect().bottom()}, {x - footHalfWidth, height()}, {x + footHalfWidth, height()}}));
    }
}

// No handle is dragged; those near the mouse, if it is there, light up.
void CLuminanceLabel::letGo(std::optional<int> mouseX)
{
    // Building the handle anew from its value and hover state is what empties dragOffset. Without
    // a mouse position no handle lights up.
    for (Handle& handle : m_Handles)
        handle = {handle.value, mouseX && std::abs(*mouseX - positionOf(handle.value)) < handleReach};
}

void CLuminanceLabel::mousePressEvent(QMouseEvent* event)
{
    if (!isLeftButton(event->button()))
        return;
    const int x = event->pos().x();
    letGo(x);
    // The offset keeps the handle from jumping to the mouse: taken at 57 while it stands at 54, it
    // gets -3, and a move to 67 puts it at 64.
    for (Handle& handle : m_Handles)
        if (handle.hover)
            handle.dragOffset = positionOf(handle.value) - x;
    emit SigUpdate();
}

void CLuminanceLabel::mouseMoveEvent(QMouseEvent* event)
{
    const int x = event->pos().x();
    // With no button down this also ends a drag that is still open, before the loop below could
    // carry it on.
    if (event->buttons() == Qt::NoButton)
        letGo(x);
    for (size_t i = 0; i < m_Handles.size(); ++i)
        if (const std::optional<int> offset = m_Handles[i].dragOffset)
            setHandle(i, valueAt(x + *offset));
    emit SigUpdate();
}

void CLuminanceLabel::mouseReleaseEvent(QMouseEvent* event)
{
    if (isLeftButton(event->button()))
        letGo(event->pos().x());
    emit SigUpdate();
}

void CLuminanceLabel::mouseDoubleClickEvent(QMouseEvent* event)
{
    // letGo() both finds the handle that is meant and makes sure that no drag goes on from here.
    // If none is near, nothing is emitted.
    letGo(event->pos().x());
    for (size_t i = 0; i < m_Handles.size(); ++i)
        if (m_Handles[i].hover) {
            setHandle(i, defaultLimits[i]);
            emit SigUpdate();
            return;
        }
}

void CLuminanceLabel::leaveEvent(QEvent*)
{
    letGo({});
    emit SigUpdate();
}
