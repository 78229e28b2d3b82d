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

struct Area
{
    int left, top, right, bottom;
    int width() const { return right - left; }
    int height() const { return bottom - top; }
};

class Patch;

class VisiblePoints
{
public:
    VisiblePoints(const Relief& relief, const DepthMap& depth, int width, int height, bool bothEyes)
        : m_relief(relief), m_depth(depth), m_width(width), m_height(height), m_eyes(bothEyes ? 2 : 1),
          m_nearest(size_t(width) * height * m_eyes)
    {
        forRows(
            height * m_eyes,
            [&](int first, int end) {
                std::fill(m_nearest.data() + size_t(first) * width, m_nearest.data() + size_t(end) * width, 0);
            },
            width);
    }

    // Blocks of the source may be drawn side by side.
    int blockCount() const { return columns() * ((m_height + block - 1) / block); }
    void drawBlock(int index);

    Nearest at(int x, int y, int eye) const { return m_nearest[(size_t(eye) * m_height + y) * m_width + x]; }

private:
    static constexpr int block = 256;
    int columns() const { return (m_width + block - 1) / block; }
    Area seenOf(const Area& source) const;
    void merge(const Patch& patch, int eye);

    const Relief& m_relief;
    const DepthMap& m_depth;
    const int m_width, m_height, m_eyes;
    Scratch<Nearest> m_nearest;
};

} // namespace relief_view
