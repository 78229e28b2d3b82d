#pragma once

// A number, a point and a rectangle that carry their ranges with them, and never leave them.

#include "ui/kit/ranged_values.h"

#include <QRect>

struct CFloatRange
{
    float value = 0, min = 0, max = 1;

    void clampValue() { value = clampFloat(value, min, max); }
    float setValue(float v);
    void setRange(float lo, float hi);
    void reset() { *this = {0, 0, 1}; }
    void init(float v);
};

struct CFloatPoint
{
    CFloatRange x, y;

    QPointF values() const { return {x.value, y.value}; }
    void clear() { x = y = {0, 0, 0}; }
    void reset() { *this = {}; }
    void init(float xValue, float yValue);
};

// Position and size; x shares its range with the width, y with the height.
struct CFloatRect
{
    CFloatRange x, y, width, height;

    QRectF values() const { return {x.value, y.value, width.value, height.value}; }
    void setValues(float xValue, float yValue, float widthValue, float heightValue);
    void setHorizontalRange(float lo, float hi);
    void setVerticalRange(float lo, float hi);
    void clear() { x = y = width = height = {0, 0, 0}; }
    void reset() { *this = {}; }
};
