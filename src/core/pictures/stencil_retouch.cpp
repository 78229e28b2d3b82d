/*
 * Covers round pieces of a picture with others, one stencil after another. For each, fractions
 * become pixels and a piece is built, which first measures how the colours around target and
 * source differ, then blends the source in, corrected by that light. Both passes walk offsets
 * clipped to the picture, so neither reads or writes beyond it.
 */
#include "core/pictures/stencil_retouch.h"

#include "core/pictures/light_change.h"

#include <algorithm>

namespace {

struct CopiedPiece
{
    int width, height; // of the pictures
    float radius;
    StencilPixel to, from;
    uint16_t* target;
    const uint16_t* source;

    // work(dx, dy, target pixel, source pixel) for each offset at which both lie in the picture
    template <typename Work> void forOffsets(float farthest, const Work& work) const
    {
        const int reach = int(std::min(farthest, float(std::max(width, height))));
        // Both places are cut by the same offsets: with reach 10, to.x 4 and from.x 50, left is
        // -4. A centre at fraction 1 becomes pixel `width`, and right is then -1.
        const int left = -std::min({reach, to.x, from.x}),
                  right = std::min(reach, width - 1 - std::max(to.x, from.x));
        const int top = -std::min({reach, to.y, from.y}),
                  bottom = std::min(reach, height - 1 - std::max(to.y, from.y));
        for (ptrdiff_t dy = top; dy <= bottom; ++dy)
            for (ptrdiff_t dx = left; dx <= right; ++dx)
                work(dx, dy, target + ((to.y + dy) * width + to.x + dx) * 3,
                     source + ((from.y + dy) * width + from.x + dx) * 3);
    }

    LightChange lightChange() const
    {
        LightComparison comparison(radius);
        // The extra pixel keeps the ring from being empty for tiny radii: at 0.001 it still takes
        // in the four direct neighbours.
        const float inside = 0.95f * radius, outside = 1.05f * radius + 1; // as the search does
        forOffsets(outside, [&](auto column, auto row, const uint16_t* there, const uint16_t* here) {
            const float dx = float(column), dy = float(row), distance = dx * dx + dy * dy;
            if (distance >= inside * inside && distance < outside * outside)
                comparison.add(dx, dy, colourOf(there) - colourOf(here));
        });
        return comparison.result();
    }

    void paint() const
    {
        // Has to come before the blending, which overwrites target pixels that the ring reads.
        const LightChange light = lightChange();
        forOffsets(radius, [&](auto dx, auto dy, uint16_t* covered, const uint16_t* cover) {
            const float outwards = float(dx * dx + dy * dy) / (radius * radius);
            if (outwards >= 1)
                return;
            // The weight falls with the sixth power of the distance: halfway out, `outwards` is
            // 0.25 and the weight still 4032 of 4096.
            const int weight = int((1 - outwards * outwards * outwards) * 4096);
            const Colour lit = colourOf(cover) + light.at(float(dx), float(dy));
            const int piece[] = {toChannel(lit.r), toChannel(lit.g), toChannel(lit.b)};
            for (int c = 0; c < 3; ++c)
                covered[c] = uint16_t((piece[c] * weight + covered[c] * (4096 - weight)) >> 12);
        });
    }
};

} // namespace

void MP_StencilApply(std::span<const SStencil> stencils, int width, int height, uint16_t* target,
                     const uint16_t* source)
{
    if (!target || !source)
        return;
    for (const SStencil& stencil : stencils) {
        const float radius = stencil.radius * float(std::min(width, height));
        // A radius of 0 is raised to 0.001, which avoids a division by zero and paints the centre
        // pixel alone. NaN fails the comparison.
        if (radius > -1 && isInPicture(stencil.dstx, stencil.dsty) && isInPicture(stencil.srcx, stencil.srcy))
            CopiedPiece{width,
                        height,
                        std::max(radius, 0.001f),
                        pixelAt(stencil.dstx, stencil.dsty, width, height),
                        pixelAt(stencil.srcx, stencil.srcy, width, height),
                        target,
                        source}
                .paint();
    }
}
