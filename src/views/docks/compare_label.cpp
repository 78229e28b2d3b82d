/*
 * Renders two pictures into one pixmap, divided by a line that the mouse can move. The mouse
 * handlers change only m_Split, m_bHover and m_DragOffset and emit SigUpdate; the pixmap follows
 * when the receiver calls showPictures(). That method compares the wanted look with m_Shown and
 * renders only if they differ. The line and the border are painted on top, so hovering costs no
 * rendering.
 */
#include "views/docks/compare_label.h"

#include "core/drawing/compare_view.h"
#include "ui/kit/line_colour.h"
#include "ui/kit/widget_states.h"

#include <algorithm>
#include <cmath>
#include <QMouseEvent>
#include <QPainter>

CCompareLabel::CCompareLabel(QWidget* parent) : CRenderedLabel(parent)
{
    setMouseTracking(true);
    setMinimumSize(100, 100);
    // A label's size hint follows its pixmap. Ignoring it lets the layout shrink the label again
    // after a large picture was shown.
    setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Ignored);
}

void CCompareLabel::reset()
{
    // This also clears the area, so no line is painted and no press is taken until showPictures()
    // has succeeded again.
    m_Split = {};
    m_bHover = false;
    m_DragOffset.reset();
    m_Shown.reset();
    dropPixmap();
}

void CCompareLabel::setDirection(SplitLine::Direction direction)
{
    m_Split.direction = direction;
    m_Split.split = 0.5f;
}

// The picture's first and last pixels. One too small to work in has no area.
static CIntRect areaForLine(QSize label, QSize picture)
{
    CIntRect area = pictureAreaIn(label, picture);
    constexpr int leastSide = 10;
    if (std::min(area.width(), area.height()) < leastSide)
        return {};
    // The right and bottom sides lay one past the picture: 0 to 300 becomes 0 to 299.
    area.setSides(area.left(), area.top(), area.right() - 1, area.bottom() - 1);
    area.confineToItself();
    return area;
}

void CCompareLabel::showPictures(const ComparedPictures& pictures, bool flip, bool grey,
                                 const LuminanceMarks& marks)
{
    if (!pictures.before || !pictures.after)
        return;
    // Holds all that decides the pixels except the contents of the two pictures, so a change of
    // those has to be announced by markPicturesChanged().
    Look look = {contentsRect().size(), m_Split, flip, grey, marks};
    const CIntRect& area = look.split.area = areaForLine(look.size, pictures.size);
    if (look == m_Shown)
        return;

    const QLine line = look.split.line();
    // The renderer wants the ends of the line as shares of the picture. With the left side at 10
    // and a width of 200, x = 60 gives 0.25. Without an area the share is 0, which avoids a
    // division by zero.
    const auto across = [&](int x) { return area.isValid() ? float(x - area.left()) / float(area.width()) : 0; };
    const auto down = [&](int y) { return area.isValid() ? float(y - area.top()) / float(area.height()) : 0; };
    const auto draw = [&](uint32_t* pixels) {
        return MP_UI_renderCompareView(
            look.size.width(), look.size.height(), pixels, pictures.size.width(), pictures.size.height(),
            pictures.before, pictures.after, pictures.gammaBefore, pictures.gammaAfter, across(line.x1()),
            down(line.y1()), across(line.x2()), down(line.y2()), flip, marks.lower, marks.upper, marks.mode, !grey);
    };
    // Taken over only on success. After a failure m_Shown still differs, so the next call tries
    // again.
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
    // Keeps the thick line within the border. drawRect() with a pen of one pixel covers one more
    // than the rectangle's size, hence the adjustment.
    painter.setClipRect(frame.adjusted(0, 0, 1, 1));

    painter.setRenderHint(QPainter::Antialiasing);
    const QLineF line = QLineF(m_Split.line()).translated(0.5, 0.5); // through the middle of its pixels
    // A wide stroke below and a thin, brighter one above give the line a contour on light and dark
    // pictures. Under the pointer both become one step brighter.
    painter.setPen(QPen(lineColour(m_bHover ? UsualLine : DarkLine), 3, Qt::SolidLine, Qt::FlatCap));
    painter.drawLine(line);
    painter.setPen(lineColour(m_bHover ? BrightLine : UsualLine));
    painter.drawLine(line);

    painter.setRenderHint(QPainter::Antialiasing, false);
    painter.setPen(lineColour(DarkLine));
    painter.drawRect(frame.adjusted(1, 1, -1, -1));
    painter.setPen(lineColour());
    painter.drawRect(frame);
}

bool CCompareLabel::isNearLine(QPoint point) const
{
    constexpr int reach = 13;
    return m_Split.area.contains(point.x(), point.y()) && std::abs(m_Split.distanceTo(point)) < reach;
}

void CCompareLabel::mousePressEvent(QMouseEvent* event)
{
    const QPoint mouse = event->pos();
    if (!isLeftButton(event->button()) || !m_Split.area.contains(mouse.x(), mouse.y()))
        return;
    // Near the line, the press takes hold of it without a jump: with the midpoint at x = 100 and
    // the mouse at 105 the offset is 5, so a move to 125 puts it through 120. Elsewhere the line
    // comes to the mouse, and the offset is zero.
    if (isNearLine(mouse))
        m_DragOffset = mouse - m_Split.midpoint();
    else {
        m_Split.moveThrough(mouse);
        m_DragOffset = QPoint();
    }
    m_bHover = true;
    emit SigUpdate();
}

void CCompareLabel::mouseMoveEvent(QMouseEvent* event)
{
    // A set offset, even one of zero, means that the line is being dragged. With a button down but
    // no drag, the hover state stays.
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
    // The line may have stopped at a distance from the pointer, so the hover state is determined
    // anew.
    m_bHover = isNearLine(event->pos());
    emit SigUpdate();
}

void CCompareLabel::leaveEvent(QEvent*)
{
    m_DragOffset.reset();
    m_bHover = false;
    emit SigUpdate();
}
