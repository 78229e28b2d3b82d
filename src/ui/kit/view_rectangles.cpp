/*
 * Places rectangles whose sides carry ranges of their own. The ranges come before the sides:
 * covering() opens them to a size and then fills them, while subRect() copies the ranges and moves
 * only the sides. pictureAreaIn() chains both to fit a picture into a label.
 */
#include "ui/kit/view_rectangles.h"

#include "core/drawing/fitted_views.h"
#include "ui/kit/ranged_values.h"

void CIntRange::setRange(int lo, int hi)
{
    min = lo;
    max = hi;
    // Sets the old value again, now under the new bounds.
    setValue(value);
}

void CIntPoint::resetToOrigin()
{
    x.setValue(0);
    y.setValue(0);
}

CIntRect CIntRect::covering(QSize size)
{
    CIntRect whole;
    whole.setRanges(0, size.width(), 0, size.height());
    whole.fill();
    return whole;
}

bool CIntRect::contains(int x, int y) const
{
    // Both bounds count, so a point on the right or bottom side is inside.
    return isValid() && inRange(x, left(), right()) && inRange(y, top(), bottom());
}

void CIntRect::setSides(int left, int top, int right, int bottom)
{
    setLeft(left);
    setTop(top);
    setRight(right);
    setBottom(bottom);
}

void CIntRect::setHorizontalRange(int min, int max)
{
    topLeft.x.setRange(min, max);
    bottomRight.x.setRange(min, max);
}

void CIntRect::setVerticalRange(int min, int max)
{
    topLeft.y.setRange(min, max);
    bottomRight.y.setRange(min, max);
}

void CIntRect::setRanges(int minX, int maxX, int minY, int maxY)
{
    setHorizontalRange(minX, maxX);
    setVerticalRange(minY, maxY);
}

void CIntRect::confineToItself()
{
    // The four sides are read as arguments before any range changes.
    setRanges(left(), right(), top(), bottom());
}

void CIntRect::fill()
{
    setSides(topLeft.x.min, topLeft.y.min, bottomRight.x.max, bottomRight.y.max);
}

CIntRect CIntRect::subRect(const FractionRect& part) const
{
    // With left 10 and width 200, a share of 0.25 gives 10 + 50 = 60. Sides are rounded, not
    // widths, so parts that meet at the same share meet without a gap.
    const auto column = [this](float share) { return left() + roundHalfAway(float(width()) * share); };
    const auto row = [this](float share) { return top() + roundHalfAway(float(height()) * share); };
    CIntRect result = *this;
    result.setSides(column(part.left), row(part.top), column(part.right), row(part.bottom));
    return result;
}

CIntRect pictureAreaIn(QSize label, QSize picture)
{
    return CIntRect::covering(label).subRect(
        fitFractions(label.width(), label.height(), picture.width(), picture.height()));
}
