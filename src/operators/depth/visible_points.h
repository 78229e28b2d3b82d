#pragma once

// Which point of a relief each pixel of the view shows: a depth buffer that many threads draw into.

#include "operators/depth/relief_body.h"

namespace relief_view {

// The nearest point seen so far: its nearness in the upper half, then its number from above, so that of two equally
// near points the first one wins. 0: none.
using Nearest = uint64_t;

inline Nearest nearest(float nearness, uint32_t number)
{
    constexpr int64_t unit = 1 << 30; // nearness lies between -1 and 1
    return Nearest(int64_t(nearness * unit) + 2 * unit) << 32 | ~number;
}
inline uint32_t numberOf(Nearest nearest)
{
    return ~uint32_t(nearest);
}

class Patch;

class VisiblePoints
{
public:
    VisiblePoints(const Relief& relief, const DepthMap& depth, int width, int height, bool bothEyes)
        : m_relief(relief), m_depth(depth), m_width(width), m_height(height), m_eyes(bothEyes ? 2 : 1),
          m_blocks({0, 0, width, height}, blockSide, blockSide), m_nearest(size_t(width) * height * m_eyes)
    {
        forEachRow(width, height * m_eyes, [&](int y) { std::fill_n(&m_nearest[size_t(y) * width], width, 0); });
    }

    // Blocks of the source may be drawn side by side.
    int blockCount() const { return m_blocks.count(); }
    void drawBlock(int index);

    Nearest at(int x, int y, int eye) const { return m_nearest[(size_t(eye) * m_height + y) * m_width + x]; }

private:
    static constexpr int blockSide = 256;
    Area seenOf(const Area& source) const;
    void merge(const Patch& patch, int eye);

    const Relief& m_relief;
    const DepthMap& m_depth;
    const int m_width, m_height, m_eyes;
    const Tiling m_blocks;
    Scratch<Nearest> m_nearest;
};

} // namespace relief_view
