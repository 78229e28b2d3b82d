#pragma once

// Pictures and weight maps as pixels for the screen: 0xffRRGGBB, the high byte of each 16-bit channel.
//
// The zooming ones read the nearest pixel. A result is MP_SUCCESS, or a code when nothing was drawn.

#include "core/pictures/zoom_area.h"

int MP_UI_convertRGB48ToARGB32(int width, int height, const uint16_t* src, uint32_t* dst);

// With `useGamma`, through the display gamma.
int MP_UI_zoomToARGB(const ZoomArea& area, const uint16_t* src, uint32_t* dst, int useGamma);
int MP_UI_zoomToARGBLinear(const ZoomArea& area, const uint16_t* src, uint32_t* dst);

// A weight map in grey, corrected by the weights that were painted.
int MP_UI_renderWeightMap(const ZoomArea& area, const uint16_t* weightMap, const int16_t* manualMap, uint32_t* dst);

// A picture tinted by corrected weight maps in red, green and blue. The opacity 0 shows the picture alone, 1 the
// weights alone.
struct WeightLayer // each map may be null
{
    const uint16_t* computed = nullptr;
    const int16_t* painted = nullptr;
};
int MP_UI_renderWeightOverlay(const ZoomArea& area, const uint16_t* src, float opacity,
                              const WeightLayer (&redGreenBlue)[3], uint32_t* dst, int useGamma);

// The loupe: gridW x gridH screen pixels as large squares, the one in the centre framed in white.
int MP_UI_renderLoupe(int outW, int outH, int gridW, int gridH, const uint32_t* srcPixels, uint32_t* dst);

// The part [x0, x1) x [y0, y1) of a mask in grey, into the top left corner of the output. `withAlpha`: as opaque as
// it is bright.
void MP_UI_renderMaskPlane(int width, int height, int x0, int y0, int x1, int y1, int outWidth, int outHeight,
                           const uint16_t* plane, uint32_t* out, bool withAlpha, float gamma);
