#pragma once

// The histograms of a 16-bit picture as a graph: one bin a column, from about 150 x 150 samples whatever the size.

#include <cstdint>

// Fills bins x height display pixels whose rows lie `stride` pixels apart. `cumulative` shows running sums; unless
// `fullGrid` is 1, only the grid lines on the border are drawn. A graph below 5 pixels is background only.
// MP_ZEROPOINTER and MP_OUTOFMEMORY leave an empty graph.
int MP_UI_calcHistogram(const uint16_t* src, uint32_t* dst, int stride, int srcW, int srcH, int bins, int height,
                        int showLuminance, int showRed, int showGreen, int showBlue, int cumulative, int fullGrid);
