/*
 * Fills the depth buffer of the view, one block of the source at a time. drawBlock() works out
 * which part of the view the block can reach, draws a disc for each point seen there into a Patch
 * of its own, and merges the patch into the shared buffer. The larger Nearest wins in both, so the
 * outcome does not depend on the order of the blocks.
 */
#include "operators/depth/visible_points.h"

#include <atomic>
#include <cfloat>

namespace relief_view {

// A part of the view that one task draws alone. It has room for the discs around its area.
class Patch
{
public:
    Patch(const Area& seen, int marginX, int marginY)
        : area{seen.left - marginX, seen.top - marginY, seen.right + marginX, seen.bottom + marginY},
          m_pixels(size_t(area.width()) * area.height())
    {
        std::fill_n(m_pixels.data(), m_pixels.size(), 0);
    }

    const Area area;
    const Nearest* row(int y) const { return m_pixels.data() + ptrdiff_t(y - area.top) * area.width() - area.left; }

    // The whole disc must lie within area, for the offsets are not checked; the margins given by
    // drawBlock() see to that.
    void draw(int x, int y, int radius, Nearest point)
    {
        Nearest* const middle = m_pixels.data() + size_t(y - area.top) * area.width() + (x - area.left);
        for (const Dot& dot : disc(radius))
            middle[dot.offset] = std::max(middle[dot.offset], point - dot.farther);
    }

private:
    struct Dot
    {
        ptrdiff_t offset;
        Nearest farther; // discs curve away from the viewer
    };
    // The offsets depend on the width of this patch, so each patch has its own discs, made when a
    // radius is first drawn. The shift by 32 bits lowers the nearness and leaves the point's
    // number alone. At radius 2 the rim lies 0.01 farther than the middle, and the dot next to the
    // middle 0.0025.
    const std::vector<Dot>& disc(int radius)
    {
        std::vector<Dot>& dots = m_discs[radius];
        if (dots.empty())
            for (int y = -radius; y <= radius; ++y)
                for (int x = -radius; x <= radius; ++x)
                    if (const double distance = double(x * x + y * y) / (radius * radius); distance <= 1)
                        dots.push_back(
                            {ptrdiff_t(y) * area.width() + x, Nearest(0.01 * distance * (1 << 30)) << 32});
        return dots;
    }

    Scratch<Nearest> m_pixels;
    std::vector<Dot> m_discs[maxRadius + 1];
};

// Where the middles of the discs can lie: between the corners of the box that holds all points.
Area VisiblePoints::seenOf(const Area& source) const
{
    int lowest = 65535, highest = 0;
    for (int y = source.top; y < source.bottom; ++y) {
        const DepthMap::Row row = m_depth.row(y);
        for (int x = source.left; x < source.right; ++x) {
            lowest = std::min(lowest, row.height(x));
            highest = std::max(highest, row.height(x));
        }
    }
    // The border changes only a column's step, so the ends found at 0, 0 hold for the whole block.
    // Both bottoms are needed: a mirrored body reaches deepest under its highest point, a skin
    // under its lowest.
    const Relief::Column low = m_relief.column(0, 0, lowest), high = m_relief.column(0, 0, highest);
    float left = FLT_MAX, top = FLT_MAX, right = -FLT_MAX, down = -FLT_MAX;
    for (int corner = 0; corner < 8; ++corner) {
        const int x = corner & 1 ? source.right : source.left, y = corner & 2 ? source.bottom : source.top;
        const Vector3 place = m_relief.place(x, y, corner & 4 ? high.top : std::min(low.bottom, high.bottom));
        // With a corner behind the camera, the seen corners no longer enclose the block, so the
        // whole view is taken.
        if (!m_relief.isInFront(place))
            return {0, 0, m_width, m_height};
        const Relief::Seen seen = m_relief.seen(place);
        left = std::min(left, seen.x), right = std::max(right, seen.x);
        top = std::min(top, seen.y), down = std::max(down, seen.y);
    }
    // Limited before the conversion, as a float beyond the range of int must not be converted.
    const auto limited = [](float x, int most) { return x > 0 ? int(std::min(x, float(most))) : 0; };
    return {limited(left - 1, m_width), limited(top - 1, m_height), limited(right + 2, m_width),
            limited(down + 2, m_height)};
}

void VisiblePoints::drawBlock(int index)
{
    const Area source = m_blocks[index];
    const Area seen = seenOf(source);
    if (seen.width() <= 0 || seen.height() <= 0)
        return;

    for (int eye = 0; eye < m_eyes; ++eye) {
        // The shift for an eye comes after the test that the point is inside the view, so the
        // margin must hold the shift as well as the disc.
        Patch patch(seen, maxRadius + (m_eyes == 2 ? m_relief.largestShift() : 0), maxRadius);
        for (int y = source.top; y < source.bottom; ++y) {
            const DepthMap::Row row = m_depth.row(y);
            for (int x = source.left; x < source.right; ++x) {
                const Relief::Column column = m_relief.column(x, y, row.height(x));
                for (int k = 0; k < column.count(); ++k) {
                    const Vector3 place = m_relief.place(x, y, column.height(k));
                    const Relief::Seen at = m_relief.seen(place);
                    if (!m_relief.isInFront(place) || !at.isInside(m_width, m_height))
                        continue;
                    const int shift = m_eyes == 1 ? 0 : eye == 0 ? m_relief.shift(place) : -m_relief.shift(place);
                    patch.draw(int(at.x) + shift, int(at.y), m_relief.radius(place),
                               nearest(place.z, m_relief.number(x, y, k)));
                }
            }
        }
        merge(patch, eye);
    }
}

void VisiblePoints::merge(const Patch& patch, int eye)
{
    const Area& area = patch.area;
    for (int y = std::max(area.top, 0); y < std::min(area.bottom, m_height); ++y) {
        const Nearest* from = patch.row(y);
        Nearest* to = m_nearest.data() + (size_t(eye) * m_height + y) * m_width;
        for (int x = std::max(area.left, 0); x < std::min(area.right, m_width); ++x) {
            if (from[x] == 0)
                continue;
            const std::atomic_ref<Nearest> shared(to[x]);
            Nearest known = shared.load(std::memory_order_relaxed);
            // Other tasks may write to the same pixel. A failed exchange loads the present value
            // into known, so the loop ends once the pixel holds something at least as near.
            while (known < from[x] && !shared.compare_exchange_weak(known, from[x], std::memory_order_relaxed)) {
            }
        }
    }
}

} // namespace relief_view
