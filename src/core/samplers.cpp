#include "core/samplers.h"

#include "core/settings.h"

using namespace sampling;

static Between zoomBetween(float x, int size)
{
    x = limited(x, size);
    const int first = int(x);
    return {first, std::min(first + 1, size - 1), MP_zoomTable[int((x - float(first)) * 65535)]};
}

void MP_sampleRowZoomTable(float x0, float step, float y, int w, int h, const uint16_t* src, uint16_t* dst)
{
    const Between row = zoomBetween(y, h);
    for (int i = 0; i < w; ++i, dst += 3)
        write(Corners(zoomBetween(x0 + float(i) * step, w), row, w, src), dst, dst + 1, dst + 2);
}

void MP_sampleRowZoomTableInside(float x0, float step, float y, int w, int h, const uint16_t* src, uint16_t* dst)
{
    const Between row = zoomBetween(y, h);
    for (int i = 0; i < w; ++i, dst += 3)
        if (const float x = x0 + float(i) * step; x > -1 && x < float(w))
            write(Corners(zoomBetween(x, w), row, w, src), dst, dst + 1, dst + 2);
}

void MP_samplePixelZoomTable(float x, float y, int w, int h, const uint16_t* src, uint16_t* dst)
{
    write(Corners(zoomBetween(x, w), zoomBetween(y, h), w, src), dst, dst + 1, dst + 2);
}
