#pragma once

// Functions as tables over all 16-bit values.

#include <algorithm>
#include <cstdint>

extern const float* const MP_expTable;    // exp(-i / 65535)
extern const float* const MP_log2Table;   // log2(1 + i / 65535), at least 0.001
extern const int32_t* const MP_zoomTable; // weight 0..wholeShare of the second pixel, by the fraction between two
void MP_UI_CalcZoomTable(int interpolation); // 0 none, 1 linear .. 6 cubic S-curve

// The range of painted weights. Faster than a table of it would be.
constexpr int MP_clampShort(int value)
{
    return std::clamp(value, -32767, 32767);
}
