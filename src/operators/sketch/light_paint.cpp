/*
 * Edges are cut out of the photo into a buffer of their own, which is then blurred again and again
 * in place. After each round its light is added to a black canvas, so the sharp edges and all
 * halos pile up there. Only then is the glow greyed or coloured, strengthened and mixed with the
 * photo.
 */
#include "core/pictures/box_blur.h"
#include "operators/frame/canvas.h"
#include "operators/frame/nine_pixels.h"

namespace {

// Keeps of each pixel as much as it lies on an edge that is stronger than the threshold.
void keepEdges(const OperatorCall& call, float threshold)
{
    // The rows start one pixel to the left of the run, so pixel i has its own colour at i + 1 and
    // its neighbours at i and i + 2.
    call.perStoredRun([&](int x, int y, int count, uint16_t* pixels) {
        const NineRows<3> rows(call.input, call.width, call.height, false, x, y, count);
        const auto light = [](const uint16_t* row, int i) { return row[3 * i] + row[3 * i + 1] + row[3 * i + 2]; };
        const auto column = [&](int i) {
            return light(rows.above, i) + 3 * light(rows.middle, i) + light(rows.below, i);
        };
        const auto fall = [&](int i) { return light(rows.above, i) - light(rows.below, i); };
        for (int i = 0; i < count; ++i) {
            const float across = float(column(i) - column(i + 2));
            const float down = float(fall(i) + 3 * fall(i + 1) + fall(i + 2));
            // Light is a sum of three channels. A full step from black to white between left and
            // right gives 5 here, hence the clamp below.
            const float edge = std::sqrt(across * across + down * down) / (3 * 65535);
            // With threshold 0.5, an edge of 0.75 keeps half of the pixel. The caller holds the
            // threshold to 0.95 at slider 1, which keeps the divisor above 0.
            const float share = clamp01((edge - threshold) / (1 - threshold));
            for (int c = 0; c < 3; ++c)
                pixels[3 * i + c] = uint16_t(float(rows.middle[3 * i + 3 + c]) * share);
        }
    });
}

void addLight(const Canvas& glow, const uint16_t* light, float weight, int width, int height)
{
    forEachRow(width, height, [&](int y) {
        uint16_t* const sum = glow.pixel(0, y);
        const uint16_t* const added = light + size_t(y) * width * 3;
        for (int i = 0; i < width * 3; ++i)
            brighten(sum[i], int(float(added[i]) * weight));
    });
}

} // namespace

// The edges of the picture glow in the dark: sharp, and then in ever wider halos.
OPERATOR(LightPaint, .geometry = 6, .wholeImage = true, .onlyCPU = true)
{
    const Scratch<uint16_t> edges = call.newPicture();
    keepEdges(call.step(call.input, edges.data(), 0.25f), call.slider(1) * 0.95f);

    const Canvas glow(call, Canvas::Black);
    const float scale = call.previewScale();
    const int halos = int(call.slider(3) * 9 + 1);
    for (int i = 0; i < halos && call.goesOn(0.7f * float(i) / float(halos)); ++i) {
        // Source and target are the same buffer, so each halo is a blur of the one before. The
        // first round skips this and adds the sharp edges.
        if (i > 0 && MP_boxBlurRGB16Parallel(int(scale * 30), 2, call.width, call.height, edges.data(),
                                             edges.data()) != MP_SUCCESS)
            return MP_OUTOFMEMORY;
        addLight(glow, edges.data(), std::pow(scale, 0.85f) * (0.3f - 0.01f * float(i)), call.width, call.height);
    }
    call.startMainPassAt(0.7f);

    // Greying runs from 1 (grey light) over 0 (its own colours) to -1, which pushes colours away
    // from grey.
    const float intensity = call.slider(0) * 6, greying = 1 - call.slider(2) * 2, photo = call.slider(4);
    return call.perPixel(glow.picture(), [&](Pixel p, Colour light) {
        const float grey = sum(light) * 0.3333f;
        const Colour lit = clamp01(mix(light, grey, greying) * intensity + p.colour * photo);
        return mix(p.colour, lit, call.mask(p.x, p.y)); // so it fades faster than its layer at a shape's rim
    });
}
