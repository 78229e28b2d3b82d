// Paintings of patches that grow from seeds, pixel by pixel, as far as the picture stays alike. The order decides
// which patch gets a pixel, so this is one thread's work.

#include "operators/paint/regions.h"
#include "operators/paint/wax_relief.h"

namespace {

class Patches
{
public:
    // The slider says how far a patch may grow.
    Patches(const OperatorCall& call, float brush)
        : m_call(call), m_regions(call, unpainted), m_wraps(call.isPanorama())
    {
        const float scale = clamp01(call.previewScale());
        m_longestPath = int(scale * scale * (std::pow(clamp01(brush), 1.2f) * 1000) + 1);
    }

    // In a panorama, a column beside the picture is brought back into it.
    bool isFree(int& x, int y) const
    {
        if (m_wraps)
            x += x < 0 ? m_call.width : x == m_call.width ? -m_call.width : 0;
        return x >= 0 && x < m_call.width && y >= 0 && y < m_call.height && m_regions.label(x, y) == unpainted;
    }
    bool mayTake(int& x, int y, int depth) const { return depth < m_longestPath && isFree(x, y); }
    void take(int x, int y) const { m_regions.label(x, y) = m_count; }
    const uint16_t* pixel(int x, int y) const { return m_call.inputAt(x, y); }

    // Ring by ring from the centre outwards, grow(x, y) starts a patch at each pixel that is still free. Gives the
    // patches in their mean colours, or nothing when the user stops it.
    template <typename Grow> Scratch<uint16_t> paint(float until, const Grow& grow)
    {
        const int width = m_call.width, height = m_call.height, cx = width / 2, cy = height / 2;
        const auto seed = [&](int x, int y) {
            if (x >= 0 && x < width && m_regions.label(x, y) == unpainted) {
                grow(x, y);
                ++m_count;
            }
        };
        for (int ring = 0, rings = std::max(cx, cy) + 1; ring < rings; ++ring) {
            if (!m_call.goesOn(until * float(ring) / float(rings)))
                return {};
            for (int y = std::max(cy - ring, 0); y <= std::min(cy + ring, height - 1); ++y)
                if (std::abs(y - cy) == ring) {
                    for (int x = std::max(cx - ring, 0); x <= std::min(cx + ring, width - 1); ++x)
                        seed(x, y);
                } else {
                    seed(cx - ring, y);
                    seed(cx + ring, y);
                }
        }
        m_call.startMainPassAt(until);
        return m_regions.filled(m_regions.meanColours(m_count));
    }

private:
    static constexpr int unpainted = -1;
    const OperatorCall& m_call;
    const Regions m_regions;
    const bool m_wraps;
    int m_longestPath; // at most 1001, which is also how deep the growth recurses
    int m_count = 0;
};

// Over colours that are near the seed's, and the nearer the longer the path is.
void growByColour(const Patches& patches, int x, int y, int depth, const uint16_t* seed, float tolerance)
{
    if (!patches.mayTake(x, y, depth))
        return;
    for (int c = 0; c < 3; ++c)
        if (depth > 0 && std::abs(patches.pixel(x, y)[c] - seed[c]) > int(tolerance))
            return;
    patches.take(x, y);
    for (const auto& [dx, dy] : {std::pair{0, -1}, {-1, 0}, {1, 0}, {0, 1}})
        growByColour(patches, x + dx, y + dy, depth + 1, seed, tolerance * 0.998f);
}

// Along small steps of brightness, to the darkest neighbour first. The pixel is free and near enough.
void growByLight(const Patches& patches, int x, int y, int depth, int tolerance)
{
    struct Neighbour
    {
        int x, y, light;
    };
    const auto lightAt = [&](int column, int row) { return roughLuminance(patches.pixel(column, row)); };
    patches.take(x, y);
    const int own = lightAt(x, y);
    Neighbour sorted[8];
    int count = 0;
    for (int i = 0; i < 9; ++i) {
        Neighbour next{x + i % 3 - 1, y + i / 3 - 1, 0};
        if (!patches.mayTake(next.x, next.y, depth + 1))
            continue;
        next.light = lightAt(next.x, next.y);
        if (std::abs(next.light - own) > tolerance - (depth + 1))
            continue;
        int place = count++;
        for (; place > 0 && sorted[place - 1].light > next.light; --place)
            sorted[place] = sorted[place - 1];
        sorted[place] = next;
    }
    for (int i = 0; i < count; ++i)
        if (patches.isFree(sorted[i].x, sorted[i].y))
            growByLight(patches, sorted[i].x, sorted[i].y, depth + 1, tolerance);
}

} // namespace

OPERATOR(Painting, .geometry = 3, .onlyCPU = true)
{
    const float tolerance = call.slider(1) * 0.6f * 65535;
    Patches patches(call, call.slider(0));
    const Scratch<uint16_t> painting =
        patches.paint(0.9f, [&](int x, int y) { growByColour(patches, x, y, 0, patches.pixel(x, y), tolerance); });
    return painting ? call.blendOver(painting.data()) : MP_SUCCESS;
}

// In thick oil. Its relief comes over it in the same blend mode once more.
OPERATOR(Oelbild, .radius = ofSlider(50), .geometry = 5, .wholeImage = true, .onlyCPU = true)
{
    const int tolerance = int(call.slider(2) * 0.04f * 3 * 65535);
    Patches patches(call, call.slider(1));
    const Scratch<uint16_t> painting =
        patches.paint(0.7f, [&](int x, int y) { growByLight(patches, x, y, 0, tolerance); });
    if (!painting)
        return MP_SUCCESS;
    const Point lamp{0.35f + 0.3f * call.position(3).x, 0.35f + 0.3f * call.position(3).y};
    return blendWithRelief(call, painting.data(), {call.slider(0), lamp, call.layer()});
}
