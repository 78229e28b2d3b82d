#pragma once

// A look into a panorama that holds the whole sphere: longitudes across its width, latitudes down its height.

#include <cstdint>

enum class PanoramaTiles { Interpolated, Exact }; // exact ones are the yardstick: they take many times as long

// Fills dstW x dstH display pixels with a view that is twice as wide as high. Angles are radians: the yaw -pi/2
// looks at the middle of the panorama, a positive pitch looks down. A larger zoom narrows the view.
void MP_UI_renderPanoramaView(float yaw, float pitch, float zoom, int dstW, int dstH, int dstStride, int srcW,
                              int srcH, const uint16_t* src, uint32_t* dst,
                              PanoramaTiles tiles = PanoramaTiles::Interpolated);
