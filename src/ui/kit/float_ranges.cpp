/*
 * Clamps a number whenever its value or range is set through these methods; point and rectangle
 * pass their values on to such numbers.
 */
#include "ui/kit/float_ranges.h"

float CFloatRange::setValue(float v)
{
    value = v;
    clampValue();
    return value;
}

void CFloatRange::setRange(float lo, float hi)
{
    min = lo;
    max = hi;
    // A value outside the new range moves to its edge: 0.8 becomes 0.5 under 0 to 0.5.
    clampValue();
}

void CFloatRange::init(float v)
{
    // An earlier range is dropped first, so init(3) gives 1.
    reset();
    setValue(v);
}

void CFloatPoint::init(float xValue, float yValue)
{
    x.init(xValue);
    y.init(yValue);
}

void CFloatRect::setValues(float xValue, float yValue, float widthValue, float heightValue)
{
    x.setValue(xValue);
    y.setValue(yValue);
    width.setValue(widthValue);
    height.setValue(heightValue);
}

void CFloatRect::setHorizontalRange(float lo, float hi)
{
    x.setRange(lo, hi);
    width.setRange(lo, hi);
}

void CFloatRect::setVerticalRange(float lo, float hi)
{
    y.setRange(lo, hi);
    height.setRange(lo, hi);
}
