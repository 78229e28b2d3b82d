#pragma once

// Scales a part of a picture to any size. Equal sizes are copied; a reduction to half or less in both directions
// takes the mean of the pixels that fall together; everything else is read between the pixels.
//
// Where the part leaves the source the edge repeats; a mean without any pixel is black. All return MP_SUCCESS, or a
// code when nothing was written. The serial and the parallel form give the same pixels.

#include "core/pictures/zoom_area.h"

int MP_UI_zoomPreviewPicture(const ZoomArea& area, const uint16_t* src, uint16_t* dst); // on the caller's thread
int MP_resampleRectParallel(const ZoomArea& area, const uint16_t* src, uint16_t* dst);

// The whole picture in another size, on all threads
int resizePicture(int srcW, int srcH, const uint16_t* src, int dstW, int dstH, uint16_t* dst);

// One value a pixel, always read between the pixels.
int MP_resamplePlaneParallel(const ZoomArea& area, const uint16_t* src, uint16_t* dst);
