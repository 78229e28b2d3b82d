/*
 * Turns, twists and zooms a picture backwards: for each destination pixel the map tells the
 * position in the source, and the pixels around it are mixed. The rows run in parallel and read
 * anywhere in the source. So a picture turned in place goes to a buffer first, which is copied
 * back once all rows are done.
 */
#include "core/pictures/polar_resampling.h"

#include "core/polar_map.h"
#include "core/row_bands.h"
#include "core/samplers.h"
#include "core/scratch.h"

#include <cstring>

using namespace sampling;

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
        // An empty Scratch stands for two separate pictures: then the rows write straight to dst.
        const Scratch<uint16_t> result = src == dst ? Scratch<uint16_t>(values) : Scratch<uint16_t>();
        uint16_t* const picture = result ? result.data() : dst;
        forEachRow(width, height, [&](int y) {
            uint16_t* out = picture + size_t(y) * width * 3;
            for (int x = 0; x < width; ++x, out += 3) {
                const PolarMap::Position at = map.source(x, y);
                // Only a finite position can be wrapped; any other goes on to the test for the
                // inside.
                if (wrap && std::isfinite(at.x) && std::isfinite(at.y))
                    write(wrappedCorners(at.x, at.y, width, height, src), out, out + 1, out + 2);
                else if (at.isInside(width, height))
                    write(clampedCorners(at.x, at.y, width, height, src), out, out + 1, out + 2);
                else
                    std::fill_n(out, 3, 0);
            }
        });
        // Two bytes a value.
        if (result)
            std::memcpy(dst, result.data(), values * 2);
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }
    return MP_SUCCESS;
}
