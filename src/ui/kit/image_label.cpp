/*
 * Supplies what image views on a label share: a border line, style colours, and rectangles and
 * positions relative to the contents. The border width only narrows innerRect; the line that
 * paintBorder draws stays 1 wide.
 */
#include "ui/kit/image_label.h"

#include "ui/kit/ranged_values.h"
#include "ui/theme.h"
#include <QPainter>

namespace GUI {

CBaseLabel::CBaseLabel(QWidget* parent) : QLabel(parent) {}

void CBaseLabel::setBorderWidth(float w)
{
    // A negative width becomes 0, and so does NaN, which fails the comparison.
    m_fBorderWidth = w > 0 ? w : 0;
}

void CBaseLabel::paintBorder(QPainter* painter) const
{
    const QRect frame = contentsRect();
    if (!frame.isValid())
        return;
    painter->save();
    painter->setPen(QPen(styleColour("STYLE_MAINCOLOR-2"), 1));
    painter->setBrush(Qt::NoBrush);
    painter->drawRect(frame.adjusted(0, 0, -1, -1)); // the pen covers one more pixel to the right and below
    painter->restore();
}

QColor CBaseLabel::backgroundColor() const
{
    return styleColour("STYLE_BACKGROUND");
}

QRectF CBaseLabel::pixmapRect() const
{
    return QRectF(QPointF(), pixmap().size());
}

QRectF CBaseLabel::innerRect() const
{
    const QRectF contents = contentsRect();
    const qreal border = m_fBorderWidth;
    // Contents 10 wide with a border of 5 leave nothing. A wider border would give a rectangle of
    // negative size.
    if (2 * border >= contents.width() || 2 * border >= contents.height())
        return {};
    return contents.adjusted(border, border, -border, -border);
}

QPointF CBaseLabel::toRelative(QPoint p) const
{
    const QSize size = contentsRect().size();
    if (size.isEmpty())
        return {};
    // In a width of 200, 50 gives 0.25; positions beyond the edges give 0 or 1.
    return {clampFloat(float(p.x()) / size.width(), 0, 1), clampFloat(float(p.y()) / size.height(), 0, 1)};
}

} // namespace GUI
