/*
 * Two labels show pixmaps that MP_UI functions fill, and paintEvent() lays their movable parts
 * over them. The mouse handlers change only the split line or the handles and emit SigUpdate();
 * the pixels follow when showPictures() or showScale() is called next. Both compare what they are
 * to draw with m_Shown and render only on a difference. showPictures() takes marks of the kind
 * that showScale() returns, so a refresh of both has to begin with the scale.
 */
#include "views/docks/compare_labels.h"

#include "core/drawing/compare_view.h"
#include "core/drawing/line_colours.h"
#include "ui/kit/ranged_values.h"
#include "ui/kit/widget_states.h"

#include <cmath>
#include <QMouseEvent>
#include <QPainter>

static QColor lineColour(int variant)
{
    return QColor::fromRgb(MP_UI_GetLineColor(variant));
}

// --- Before and after ---

CCompareLabel::CCompareLabel(QWidget* parent) : CRenderedLabel(parent)
{
    // Without tracking, moves arrive only while a button is held, and the line could not light up
    // under the mouse.
    setMouseTracking(true);
    setMinimumSize(100, 100);
    setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Ignored);
}

void CCompareLabel::reset()
{
    m_Split = {};
    m_bHover = false;
    m_DragOffset.reset();
    // This has to go along with the pixmap: if the old look stayed, an equal one would make
    // showPictures() return early and leave the label empty.
    m_Shown.reset();
    dropPixmap();
}

void CCompareLabel::setDirection(SplitLine::Direction direction)
{
    // No signal goes out here; the pixmap follows with the next showPictures(), which finds a
    // different split.
    m_Split.direction = direction;
    m_Split.split = 0.5f;
}

// The picture's first and last pixels. One too small to work in has no area.
static CIntRect areaForLine(QSize label, QSize picture)
{
    CIntRect area = pictureAreaIn(label, picture);
    if (area.width() < 10 || area.height() < 10)
        return {};
    // The right and bottom sides become the last pixels themselves: 0 to 200 turns into 0 to 199.
    area.setSides(area.left(), area.top(), area.right() - 1, area.bottom() - 1);
    area.confineToItself();
    return area;
}

void CCompareLabel::showPictures(const ComparedPictures& pictures, bool flip, bool grey,
                                 const LuminanceMarks& marks)
{
    if (!pictures.before || !pictures.after)
        return;
    // The area is worked out anew from the label and the picture, so a change of either size
    // counts as a different look. m_Split keeps its old area until the rendering has succeeded.
    Look look = {contentsRect().size(), m_Split, flip, grey, marks};
    const CIntRect& area = look.split.area = areaForLine(look.size, pictures.size);
    // The pixels and the gamma flags are not part of the look. After a change of these alone,
    // markPicturesChanged() has to be called first, or the old pixmap stays.
    if (look == m_Shown)
        return;

    const QLine line = look.split.line();
    // The renderer wants the line's ends as fractions of the area: with left 50 and width 200, x =
    // 150 becomes 0.5. An invalid area gives 0 instead of a division by its width.
    const auto across = [&](int x) { return area.isValid() ? float(x - area.left()) / float(area.width()) : 0; };
    const auto down = [&](int y) { return area.isValid() ? float(y - area.top()) / float(area.height()) : 0; };
    const auto draw = [&](uint32_t* pixels) {
        return MP_UI_renderCompareView(
            look.size.width(), look.size.height(), pixels, pictures.size.width(), pictures.size.height(),
            pictures.before, pictures.after, pictures.gammaBefore, pictures.gammaAfter, across(line.x1()),
            down(line.y1()), across(line.x2()), down(line.y2()), flip, marks.lower, marks.upper, marks.mode, !grey);
    };
    // Split and look are taken over together and only on success, so the line that is painted fits
    // the pixmap, and a failed rendering is tried again at the next call.
    if (renderPixmap(look.size, draw)) {
        m_Split = look.split;
        m_Shown = look;
    }
}

void CCompareLabel::paintEvent(QPaintEvent*)
{
    QPainter painter(this);
    painter.drawPixmap(0, 0, pixmap());
    if (!m_Split.area.isValid())
        return;
    const QRect frame = m_Split.area.toRect();
    // drawRect() with a thin pen reaches one pixel beyond the rectangle on the right and at the
    // bottom. The clip leaves room for that, but cuts off the thick line where it would leave the
    // picture.
    painter.setClipRect(frame.adjusted(0, 0, 1, 1));

    painter.setRenderHint(QPainter::Antialiasing);
    const QLineF line = QLineF(m_Split.line()).translated(0.5, 0.5); // through the middle of its pixels
    // The thick line shows as a border on both sides of the thin one drawn over it. Hovering moves
    // both one colour up, from 0 and 1 to 1 and 2.
    painter.setPen(QPen(lineColour(m_bHover ? 1 : 0), 3, Qt::SolidLine, Qt::FlatCap));
    painter.drawLine(line);
    painter.setPen(lineColour(m_bHover ? 2 : 1));
    painter.drawLine(line);

    painter.setRenderHint(QPainter::Antialiasing, false);
    painter.setPen(lineColour(0));
    painter.drawRect(frame.adjusted(1, 1, -1, -1));
    painter.setPen(lineColour(1));
    painter.drawRect(frame);
}

bool CCompareLabel::isNearLine(QPoint point) const
{
    return m_Split.area.contains(point.x(), point.y()) && std::abs(m_Split.distanceTo(point)) < 13;
}

void CCompareLabel::mousePressEvent(QMouseEvent* event)
{
    const QPoint mouse = event->pos();
    if (!isLeftButton(event->button()) || !m_Split.area.contains(mouse.x(), mouse.y()))
        return;
    // A press near the line keeps its distance, so that the line does not jump: with the midpoint
    // at (100, 50) and the mouse at (104, 50) the offset is (4, 0), and moving to (124, 50) takes
    // the line through (120, 50).
    if (isNearLine(mouse))
        m_DragOffset = mouse - m_Split.midpoint();
    else {
        m_Split.moveThrough(mouse);
        // A zero offset is still a drag; only an empty optional means that there is none.
        m_DragOffset = QPoint();
    }
    m_bHover = true;
    emit SigUpdate();
}

void CCompareLabel::mouseMoveEvent(QMouseEvent* event)
{
    // During a drag the highlight stays on, even if the mouse gets away from the line. With a
    // button held but no drag, it is left as it was.
    if (m_DragOffset)
        m_Split.moveThrough(event->pos() - *m_DragOffset);
    else if (event->buttons() == Qt::NoButton)
        m_bHover = isNearLine(event->pos());
    emit SigUpdate();
}

void CCompareLabel::mouseReleaseEvent(QMouseEvent* event)
{
    if (!isLeftButton(event->button()))
        return;
    m_DragOffset.reset();
    m_bHover = isNearLine(event->pos());
    emit SigUpdate();
}

void CCompareLabel::leaveEvent(QEvent*)
{
    m_DragOffset.reset();
    m_bHover = false;
    emit SigUpdate();
}

// --- The grey scale ---

static constexpr float defaultLimits[] = {1 / 22.0f, 21 / 22.0f};
static constexpr float smallestGap = 0.05f; // between the limits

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
    // Of the fixed height of 25 this leaves 18 for the scale.
    return rect().adjusted(4, 0, -4, -7);
}

int CLuminanceLabel::positionOf(float value) const
{
    const QRect scale = scaleRect();
    // In a label 108 wide the scale has its pixels from 4 to 103: 0.5 lies at 54, and 1 would lie
    // at 104 but is held at 103.
    return clampInt(scale.left() + roundHalfAway(float(scale.width()) * value), scale.left(), scale.right());
}

float CLuminanceLabel::valueAt(int x) const
{
    const QRect scale = scaleRect();
    return float(clampInt(x, scale.left(), scale.right()) - scale.left()) / float(std::max(scale.width(), 1));
}

void CLuminanceLabel::setHandle(size_t index, float value)
{
    float &low = m_Handles[0].value, &high = m_Handles[1].value;
    // The handle that is set wins and the other gives way: with limits of 0.2 and 0.6, setting the
    // lower to 0.7 moves the upper to 0.75.
    if (index == 0) {
        low = clampFloat(value, 0, 1 - smallestGap);
        high = std::min(std::max(high, low + smallestGap), 1.0f);
    } else {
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
    // An empty m_Shown is unequal to any marks, so the first call renders.
    if ((marks != m_Shown || size != pixmap().size()) && renderPixmap(size, draw))
        m_Shown = marks;
    return marks;
}

void CLuminanceLabel::paintEvent(QPaintEvent*)
{
    if (pixmap().isNull())
        return;
    QPainter painter(this);
    const QRect scale = scaleRect();
    const auto drawMark = [&](float value, QColor colour) {
        painter.setPen(colour);
        painter.drawLine(positionOf(value), scale.top(), positionOf(value), scale.bottom());
    };
    painter.drawPixmap(scale, pixmap());
    if (isEnabled()) {
        drawMark(defaultLimits[0], {192, 0, 255});
        drawMark(defaultLimits[1], {255, 192, 0});
    }
    painter.setPen(isEnabled() ? lineColour(1) : lineColour(1).darker(255));
    painter.drawRect(scale.adjusted(0, 0, -1, -1));
    if (!isEnabled())
        return;
    for (const Handle& handle : m_Handles) {
        drawMark(handle.value, {handle.hover ? 255 : 192, 0, 0});
        const int x = positionOf(handle.value);
        painter.setPen(lineColour(handle.hover ? 1 : 0));
        painter.setBrush(lineColour(handle.hover ? 2 : 1));
        painter.drawPolygon(QPolygon({{x, scale.bottom()}, {x - 4, height()}, {x + 4, height()}}));
    }
}

// No handle is dragged; those near the mouse, if it is there, light up.
void CLuminanceLabel::letGo(std::optional<int> mouseX)
{
    for (Handle& handle : m_Handles)
        handle = {handle.value, mouseX && std::abs(*mouseX - positionOf(handle.value)) < 9};
}

void CLuminanceLabel::mousePressEvent(QMouseEvent* event)
{
    if (!isLeftButton(event->button()))
        return;
    const int x = event->pos().x();
    letGo(x);
    // Both handles can be taken at once if they stand close together; each keeps its own offset.
    for (Handle& handle : m_Handles)
        if (handle.hover)
            handle.dragOffset = positionOf(handle.value) - x;
    emit SigUpdate();
}

void CLuminanceLabel::mouseMoveEvent(QMouseEvent* event)
{
    const int x = event->pos().x();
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
    letGo(event->pos().x());
    // Where both handles are near, only the lower one goes back to its default.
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
