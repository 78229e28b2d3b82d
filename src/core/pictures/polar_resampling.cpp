#include "core/pictures/polar_resampling.h"

#include "core/polar_map.h"
#include "core/row_bands.h"
#include "core/samplers.h"
#include "core/scratch.h"

#include <cstring>

int MP_rotateTwirlParallel(int width, int height, const uint16_t* src, uint16_t* dst, float angle, float twist,
                           float zoom, float centerX, float centerY, int wrap)
{
    if (!src || !dst)
        return MP_ZEROPOINTER;
    if (!isPictureSize(width, height))
        return MP_NORESOLUTION;
    // The scale keeps a picture that is only turned a trace inside its borders.
    const PolarMap map{.centreX = width * centerX,
                       .centreY = height * centerY,
                       .angle = (angle - 0.5f) * 2 * float(M_PI),
                       .twist = (0.5f - twist) * 0.01f,
                       .scale = 0.9995f / (zoom + 1)};
    const size_t values = size_t(width) * height * 3;
    try {
        const Scratch<uint16_t> result = src == dst ? Scratch<uint16_t>(values) : Scratch<uint16_t>();
        uint16_t* const picture = result ? result.data() : dst;
        forRows(
            height,
            [&](int first, int end) {
                uint16_t* out = picture + size_t(first) * width * 3;
                for (int y = first; y < end; ++y)
                    for (int x = 0; x < width; ++x, out += 3) {
                        const PolarMap::Position at = map.source(x, y);
                        int colour[3] = {};
                        if (wrap && std::isfinite(at.x) && std::isfinite(at.y))
                            MP_tex2D16intBilinearSeemlessInt(at.x, at.y, width, height, src, &colour[0], &colour[1],
                                                             &colour[2]);
                        else if (at.isInside(width, height))
                            MP_tex2D16intBilinearInt(at.x, at.y, width, height, src, &colour[0], &colour[1],
                                                     &colour[2]);
                        for (int c = 0; c < 3; ++c)
                            out[c] = uint16_t(colour[c]);
                    }
            },
            width);
        if (result)
            std::memcpy(dst, result.data(), values * 2);
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }
    return MP_SUCCESS;
}
