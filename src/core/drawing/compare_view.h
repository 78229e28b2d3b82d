#pragma once

// Before and after on the two sides of a line, and the grey scale on which the user chooses which brightnesses are
// hatched in them. Both fill display pixels and answer 1, or 0 when they drew nothing.

#include <cstdint>

// Which brightnesses two limits (0..1) mark.
enum RangeMarks { MarksNone, MarksAroundLimits, MarksBetweenLimits, MarksOutsideLimits };

// Two 16-bit pictures of one size, letter-boxed. A lies left of the line (above a level one) and B on the other
// side, or the other way round with `swap`; without `colourA` the left one is grey. The line's two points are 0..1
// of the picture. `gammaA` and `gammaB`: through the display gamma. `clipMode` is a RangeMarks.
int MP_UI_renderCompareView(int dstW, int dstH, uint32_t* dst, int srcW, int srcH, const uint16_t* imageA,
                            const uint16_t* imageB, int gammaA, int gammaB, float x1, float y1, float x2, float y2,
                            int swap, float clipLo, float clipHi, int clipMode, int colourA);

// `mode` is a RangeMarks; `phase` shifts the hatching.
int MP_UI_drawRangeScale(int width, int height, uint32_t* dst, float lo, float hi, int mode, int phase);
