#pragma once

// Views that show a whole 16-bit picture in a label, letter-boxed with the theme's background. They fill dstW x
// dstH display pixels and answer 1, or 0 when they drew nothing.

#include "core/drawing/fraction_rect.h"

#include <cstdint>
#include <functional>

// Where a picture lies in its label, in pixels: [left, right) x [top, bottom).
struct FittedArea
{
    int left = 0, top = 0, right = 0, bottom = 0;

    int width() const { return right - left; }
    int height() const { return bottom - top; }
};

// As large as it fits, and centred. Empty when a size is not positive.
FittedArea fitArea(int dstW, int dstH, int srcW, int srcH);
FractionRect fitFractions(int dstW, int dstH, int srcW, int srcH);
void fillMargins(int dstW, int dstH, uint32_t* dst, const FittedArea& area);

// Fills the margins, and calls draw(y, pixels) for every row of the area; both count from the area's corner.
void drawFitted(int dstW, int dstH, uint32_t* dst, const FittedArea& area,
                const std::function<void(int, uint32_t*)>& draw);

// The sides of `fitFractions`; each pointer may be null. The geometry form does not round them to whole pixels.
int MP_UI_calcFitRect(int dstW, int dstH, int srcW, int srcH, float* left, float* top, float* right, float* bottom);
int MP_UI_calcGeometryFitRect(int dstW, int dstH, int srcW, int srcH, float* left, float* top, float* right,
                              float* bottom);

// The picture, dimmed to grey outside the crop (sides 0..1). It also answers where the picture lies (-1 on
// failure), and when `left`, `top` and `right` are all given it only answers: ask with pointers, draw with nulls.
int MP_UI_renderCropView(int dstW, int dstH, uint32_t* dst, int srcW, int srcH, const uint16_t* src, float cropL,
                         float cropT, float cropR, float cropB, float* left = nullptr, float* top = nullptr,
                         float* right = nullptr, float* bottom = nullptr);

// The picture at half brightness, lit where the shapes of an operator's geometry row let it act; without `shapes`
// the plain picture. Draws nothing while a calculation runs.
int MP_UI_renderGeometryView(int dstW, int dstH, uint32_t* dst, int srcW, int srcH, const uint16_t* src,
                             const float* shapes, int valueCount, float opacity);

// What a slot of the texture table holds, as its kind says (core/texture_table.h). Nothing for an empty one.
int MP_UI_renderTextureThumbnail(int dstW, int dstH, uint32_t* dst, int slot);
