#include "core/pictures/stencil_retouch.h"

#include "core/colour.h"

#include <algorithm>

namespace {

// A source is chosen in one look, and other looks light the two places differently. So the copied piece takes on
// the light of its new surroundings.

// By how much the light on the target differs from that on the source: in the middle, and with each pixel to the
// right and downwards.
struct LightChange
{
    Colour middle{}, right{}, down{};
    Colour at(ptrdiff_t dx, ptrdiff_t dy) const { return middle + right * float(dx) + down * float(dy); }
};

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
        const int left = -std::min({reach, to.x, from.x}),
                  right = std::min(reach, width - 1 - std::max(to.x, from.x));
        const int top = -std::min({reach, to.y, from.y}),
                  bottom = std::min(reach, height - 1 - std::max(to.y, from.y));
        for (ptrdiff_t dy = top; dy <= bottom; ++dy)
            for (ptrdiff_t dx = left; dx <= right; ++dx)
                work(dx, dy, target + ((to.y + dy) * width + to.x + dx) * 3,
                     source + ((from.y + dy) * width + from.x + dx) * 3);
    }

    // The plane that lies closest to the differences between the pixels along the two circles.
    LightChange lightChange() const
    {
        float count = 0, x = 0, y = 0, xy = 0;
        float xx = radius * radius, yy = xx; // a few pixels don't tell a slope
        Colour all{}, allX{}, allY{};
        const float inside = 0.95f * radius, outside = 1.05f * radius + 1; // as the search does
        forOffsets(outside, [&](auto column, auto row, const uint16_t* there, const uint16_t* here) {
            const float dx = float(column), dy = float(row), distance = dx * dx + dy * dy;
            if (distance < inside * inside || distance >= outside * outside)
                return;
            const Colour change = colourOf(there) - colourOf(here);
            ++count, x += dx, y += dy, xx += dx * dx, xy += dx * dy, yy += dy * dy;
            all += change, allX += change * dx, allY += change * dy;
        });
        if (count == 0)
            return {};
        x /= count, y /= count, xx -= count * x * x, xy -= count * x * y, yy -= count * y * y;
        allX += all * -x, allY += all * -y;
        LightChange light;
        light.right = (allX * yy - allY * xy) / (xx * yy - xy * xy);
        light.down = (allY * xx - allX * xy) / (xx * yy - xy * xy);
        light.middle = all / count - light.right * x - light.down * y;
        return light;
    }

    void paint() const
    {
        const LightChange light = lightChange();
        forOffsets(radius, [&](auto dx, auto dy, uint16_t* covered, const uint16_t* cover) {
            const float outwards = float(dx * dx + dy * dy) / (radius * radius);
            if (outwards >= 1)
                return;
            const int weight = int((1 - outwards * outwards * outwards) * 4096);
            const Colour lit = colourOf(cover) + light.at(dx, dy);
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
