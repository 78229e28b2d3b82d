#pragma once

// The small picture that all preset tiles start from: the stacked result of the document, scaled to a tile once.

#include "core/luminance_weights.h"
#include "model/photo/exposure.h"

struct SmallStack
{
    PixelBuffer pixels; // null without a result
    QSize size;
    LuminanceWeights weights;
    const uint16_t* source = nullptr; // from which it was made
};
const SmallStack& smallStack(QSize box); // fits into the box
void forgetSmallStack();                 // after each change of the result
