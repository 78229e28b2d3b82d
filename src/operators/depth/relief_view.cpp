// Turns the picture as a relief in space: finds the point that each pixel shows, then its colour.

#include "core/settings.h"
#include "operators/depth/visible_points.h"

using namespace relief_view;

OPERATOR(3drotation, .geometry = 9, .onlyCPU = true)
{
    const DepthMap depth(call);
    const Relief relief(call, depth);
    // Points are numbered in 32 bits, two for each pixel and room for 515 at each place of the
    // border; beyond that, different points would share a number.
    if (relief.pointCount() > UINT32_MAX)
        return MP_NORESOLUTION;
    const bool isAnaglyph = call.slider(5) >= 0.5f;
    const uint16_t* const source = call.source();
    VisiblePoints view(relief, depth, call.width, call.height, isAnaglyph);

    // Abort and progress are looked at only between groups, so a group is kept to four blocks for
    // each thread.
    const int blocks = view.blockCount(), group = 4 * MP_UI_GetThreadCount();
    for (int first = 0; first < blocks && !MP_UI_GetAbort(); first += group) {
        forEach(std::min(group, blocks - first), [&](int i) { view.drawBlock(first + i); });
        call.progress(0.9f * float(std::min(first + group, blocks)) / float(blocks));
    }
    call.startMainPassAt(0.9f);

    // Runs after the drawing, since at() reads the buffer without atomics. A pixel that no disc
    // covered is still 0 and becomes black.
    const auto colourAt = [&](int x, int y, int eye) {
        const Nearest nearest = view.at(x, y, eye);
        return nearest ? relief.colour(source, relief.point(numberOf(nearest))) : Channels{0, 0, 0};
    };
    return call.perStoredRun([&](int x, int y, int count, uint16_t* pixels) {
        for (int i = 0; i < count; ++i) {
            Channels c = colourAt(x + i, y, 0);
            if (isAnaglyph) {
                const Channels right = colourAt(x + i, y, 1);
                c = {c.r, right.g, right.b};
            }
            store(c, pixels + 3 * i);
        }
    });
}
