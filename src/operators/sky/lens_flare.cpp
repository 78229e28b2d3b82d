/*
 * Each element of a table becomes a Reflex, placed on the line from the light through the
 * picture's centre and prepared once per picture. For every run of pixels, each Reflex then works
 * out how deep they lie in it, lets the rays weaken that depth, and adds its colour by a
 * brightness profile. The sums are limited to white after the last element, so the elements' order
 * in the table hardly matters.
 */
#include "operators/sky/lens_flare.h"

#include "operators/frame/angles.h"
#include "operators/frame/hsv.h"
#include "operators/frame/operator_call.h"

#include <span>

namespace {

// `depth` is 0 at the element's rim and at most 1 in its centre.
template <FlareElement::Profile profile> float brightnessAt(float depth)
{
    // Climbs steeply to 1 at depth 0.1, then falls evenly to 0 in the centre; depth 0.55 gives
    // 0.5.
    const auto rim = [](float depth) { return depth > 0.1f ? (1 - depth) / 0.9f : depth * 10; };
    switch (profile) {
    case FlareElement::BrightRim:
        return rim(depth);
    case FlareElement::SoftGlow:
        return depth * depth;
    case FlareElement::SoftRim:
        return rim(std::sqrt(std::sqrt(depth * depth * depth)));
    case FlareElement::ThinRing:
        // Peaks at depth 0.05 and is 0 from 0.1 inwards, which leaves a narrow ring just inside
        // the rim.
        return std::max(1 - 20 * std::fabs(depth - 0.05f), 0.0f);
    case FlareElement::HotCore:
        return (depth * depth) * (depth * depth);
    }
    return 0;
}

struct Rays
{
    float count, strength;
};

// An element in the picture. It covers the pixels with |dx|^e + |dy|^e < radius^e: a diamond, a disc or nearly a
// square. The two terms are worked out once for each column and each row, as shares of the right side.
class Reflex
{
public:
    Reflex(const OperatorCall& call, const FlareElement& element, float intensity, Rays rays)
        : m_profile(element.profile), m_colour(element.colour * hueOf(call.colour(6)) * intensity), m_rays(rays),
          m_rayShare(element.rays)
    {
        const float radius = element.size * call.shorterSide() * call.slider(1);
        // Slider 0 gives 0.4, a star with hollow sides; 0.5 gives 2, a disc; 1 gives 3.6.
        const float exponent = (0.5f + (call.slider(2) - 0.5f) * 0.8f) * 4;
        const auto axis = [&](float light, int pixels) {
            // With the light at 100 in a width of 1000, place 0 lies at 100, place 1 at 500 and
            // place 2 at 900, mirrored about the centre.
            Axis axis{mix(light * float(pixels), float(pixels) / 2, element.place), 0, 0, {}};
            // Takes just the pixels strictly within the radius: centre 10 and radius 3 give 8 up
            // to, but not including, 13. An element wholly outside gets first == end and no terms.
            axis.first = int(std::clamp(std::floor(axis.centre - radius) + 1, 0.0f, float(pixels)));
            axis.end = int(std::clamp(std::ceil(axis.centre + radius), 0.0f, float(pixels)));
            for (int i = axis.first; i < axis.end; ++i)
                axis.terms.push_back(std::pow(std::fabs(axis.centre - float(i)) / radius, exponent));
            return axis;
        };
        m_columns = axis(call.position(5).x, call.width);
        m_rows = axis(call.position(5).y, call.height);
    }

    void addTo(PixelRun& run, int x, int y, int count) const
    {
        // The part that the run and the element share. Leaving early also keeps measure from
        // reading terms that don't exist.
        const int first = std::max(m_columns.first, x), end = std::min(m_columns.end, x + count);
        if (y < m_rows.first || y >= m_rows.end || first >= end)
            return;
        // Indexed by the profile, so this order must match the enum's. Picking the loop here
        // spares a choice for each pixel.
        static constexpr std::array loops{add<FlareElement::BrightRim>, add<FlareElement::SoftGlow>,
                                          add<FlareElement::SoftRim>, add<FlareElement::ThinRing>,
                                          add<FlareElement::HotCore>};
        // Holds one run; callers must not pass a longer one.
        alignas(64) float depth[runLength];
        measure(*this, first, y, end - first, depth);
        loops[m_profile](depth, m_colour, end - first, run.r + first - x, run.g + first - x, run.b + first - x);
    }

private:
    struct Axis
    {
        float centre;
        int first, end;
        std::vector<float> terms; // from the first on
    };

    // How deep the pixels lie in the element. Between the rays it is shallower.
    FRAME_LOOP static void measure(const Reflex& reflex, int x, int y, int count, float* __restrict depth)
    {
        const float* __restrict columns = &reflex.m_columns.terms[x - reflex.m_columns.first];
        const float row = reflex.m_rows.terms[y - reflex.m_rows.first];
        // In the corners of the element's square the two terms sum to more than 1, and the clamp
        // makes the depth 0 there.
        for (int i = 0; i < count; ++i)
            depth[i] = clamp01(1 - std::sqrt(columns[i] + row));
        if (reflex.m_rayShare == 0)
            return;
        const float centreX = reflex.m_columns.centre, dy = reflex.m_rows.centre - float(y);
        const float share = reflex.m_rayShare;
        const Rays rays = reflex.m_rays;
        for (int i = 0; i < count; ++i) {
            // At strength 1 this swings between 0 and 1. At strength 0 it stays at 0.5, so an
            // element with full share still has half its depth.
            const float ray =
                sineOf(angleOf(centreX - float(x + i), dy) * rays.count) * rays.strength * 0.5f + 0.5f;
            depth[i] *= clamp01(mix(1, ray, share));
        }
    }

    template <FlareElement::Profile profile>
    FRAME_LOOP static void add(const float* __restrict depth, Colour colour, int count, float* __restrict r,
                               float* __restrict g, float* __restrict b)
    {
        for (int i = 0; i < count; ++i) {
            const float brightness = brightnessAt<profile>(depth[i]);
            r[i] += brightness * colour.r;
            g[i] += brightness * colour.g;
            b[i] += brightness * colour.b;
        }
    }

    FlareElement::Profile m_profile;
    Colour m_colour;
    Rays m_rays;
    float m_rayShare;
    Axis m_columns, m_rows;
};

// Has to follow the last element: limiting in between would clip light and then add more on top.
VECTORISED void limitToWhite(PixelRun& run, int count)
{
    for (float* channel : {run.r, run.g, run.b})
        for (int i = 0; i < count; ++i)
            channel[i] = clamp01(channel[i]);
}

int flare(const OperatorCall& call, std::span<const FlareElement> elements, float intensity, float rayCount)
{
    std::vector<Reflex> reflexes;
    for (const FlareElement& element : elements)
        reflexes.emplace_back(call, element, intensity, Rays{rayCount, call.slider(4)});
    return call.forRuns([&](int x, int y, int count, const PixelRun& from, const float*, PixelRun& to) {
        to = from;
        for (const Reflex& reflex : reflexes)
            reflex.addTo(to, x, y, count);
        limitToWhite(to, count);
    });
}

} // namespace

OPERATOR(LensFlare, .geometry = 8, .onlyCPU = true)
{
    // From 3 to 50 rays. The count is whole, so that the pattern closes without a seam where the
    // angle wraps round.
    return flare(call, lensFlareElements, 2 * call.slider(0), std::trunc((call.slider(3) + 0.01f) * 47) + 3);
}

// Only the glow around the light itself
OPERATOR(LensGlow, .geometry = 8, .onlyCPU = true)
{
    // Both lie on the light, with a radius of twice the shorter side before the size slider. The
    // core shows no rays.
    static constexpr FlareElement glow[]{{0, 2, {1, 1, 1}, 1, FlareElement::SoftGlow},
                                         {0, 2, {1, 1, 1}, 0, FlareElement::HotCore}};
    return flare(call, glow, call.slider(0), call.slider(3) * 47 + 3);
}
