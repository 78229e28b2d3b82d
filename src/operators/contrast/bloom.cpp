// Light that spreads over its surroundings.

#include "core/pictures/light_colour.h"
#include "operators/frame/hsv.h"
#include "operators/frame/soft_plane.h"

namespace {

// The plain mean of the luminance in a window. Each value of a row is added to the one a step before it, so the sum
// of a whole row of the window is the difference of two values.
class MeanLight
{
public:
    struct Sums
    {
        float light, count;
    };

    MeanLight(const OperatorCall& call, const Window& window)
        : m_window(window), m_height(call.height), m_margin(window.reach() + window.step()),
          m_length(call.width + 2 * m_margin), m_sums(size_t(m_length) * m_height), m_counts(m_length)
    {
        const Plane light = call.luminancePlane();
        forRows(
            m_height,
            [&](int first, int end) {
                for (int y = first; y < end; ++y)
                    addUp(call.width, m_sums.data() + size_t(y) * m_length,
                          [row = light.row(y)](int x) { return toChannel(row[x]); });
            },
            call.width);
        addUp(call.width, m_counts.data(), [](int) { return 1; });
    }

    void load(int x, int y, int count, frame::SumRun<Sums>& sums) const
    {
        static thread_local std::vector<Offset> offsets;
        m_window.offsetsOfRow(y, m_height, offsets);
        for (int i = 0; i < count; ++i)
            sums.set(i, {0, 0});
        for (const Offset& at : offsets) {
            const int halfWidth = m_window.halfWidth(at.dy), step = m_window.step();
            if (at.dx != -halfWidth)
                continue;
            const int before = m_margin + x - halfWidth - step, last = before + step + 2 * halfWidth / step * step;
            const uint32_t* row = m_sums.data() + size_t(y + at.dy) * m_length;
            addRow(row + before, row + last, count, sums.values[0]);
            addRow(m_counts.data() + before, m_counts.data() + last, count, sums.values[1]);
        }
    }

private:
    template <typename Value> void addUp(int width, uint32_t* row, const Value& value) const
    {
        for (int i = 0; i < m_length; ++i) {
            const int x = i - m_margin, inside = m_window.wraps() ? (x % width + width) % width : x;
            row[i] = (inside >= 0 && inside < width ? value(inside) : 0) +
                     (i >= m_window.step() ? row[i - m_window.step()] : 0);
        }
    }
    FRAME_LOOP static void addRow(const uint32_t* __restrict before, const uint32_t* __restrict last, int count,
                                  float* __restrict sums)
    {
        for (int i = 0; i < count; ++i)
            sums[i] += float(int32_t(last[i] - before[i]));
    }

    const Window& m_window;
    int m_height, m_margin, m_length;
    Scratch<uint32_t> m_sums, m_counts;
};

} // namespace

// A warm or cold glow from the brightness around a pixel.
OPERATOR(
    ImageBloom, .radius = ofSlider(500), .curve = 3, .geometry = 5, .pixelLuminance = ofSlider(1),
    .neutral = [](const MP_Params& p) { return isZero(p, 1) && isZero(p, 4); })
{
    const Window window = call.window(call.radius(0, 500), 0);
    const MeanLight mean(call, window);
    const float strength = call.slider(1) * 0.5f;
    Colour lamp;
    MP_calcColorTemperatureGains(call.slider(2) * 15500 + 1000, &lamp.r, &lamp.g, &lamp.b);
    const Colour tint = 1 + sum(lamp) * 0.33333f - lamp;
    const Table mask = call.curve(3);
    const auto glow = [=](Pixel p, MeanLight::Sums s) {
        const float around = s.light / (std::max(s.count, 1.0f) * 65535);
        const Colour own = p.colour * (around / (p.luminance + 0.001f));
        const Colour light = tint * mix({around, around, around}, own, std::sqrt(p.luminance));
        const Colour c = mix(p.colour, light * light * 1.7f, s.count > 0 ? strength * mask(p.luminance) : 0);
        return clamp01(c);
    };
    return call.forRuns([&](int x, int y, int count, const PixelRun& from, const float* luminance, PixelRun& to) {
        frame::SumRun<MeanLight::Sums> sums;
        mean.load(x, y, count, sums);
        frame::applyRule(glow, x, y, count, from, luminance, sums, to);
    });
}

// What has nearly the chosen hue glows in it, over a darkened picture.
OPERATOR(NeonLight, .geometry = 5, .onlyCPU = true)
{
    const Colour colour = call.colour(3), hue = direction(colour + 0.001f);
    SoftPlane glow(call.width, call.height, [&](int y, int16_t* row) {
        const uint16_t* pixel = call.input + size_t(y) * call.width * 3;
        for (int x = 0; x < call.width; ++x, pixel += 3) {
            const Colour distance = absolute(hue - direction(colourOf(pixel) + 0.001f));
            const float near = std::max(0.6f - std::max({distance.r, distance.g, distance.b}), 0.0f) / 0.6f;
            row[x] = int16_t(near * near * near * near * 32767);
        }
    });
    const float size = float(std::max(call.width, call.height)), softness = call.slider(1) * 0.1f + 0.025f;
    glow.blur(int(std::max(size * softness * 0.48f - 1, 2.0f)), 2, call.params.panoramamode == 1);

    const Colour light = colour * (call.slider(0) * 5);
    const float dimming = call.slider(2);
    const Table dimmed = powerTable(dimming * dimming * 10 + 1);
    return call.perPixel([=, &glow](Pixel p) {
        const Colour c =
            Colour{dimmed(p.colour.r), dimmed(p.colour.g), dimmed(p.colour.b)} + light * glow(p.x, p.y);
        return clamp01(c);
    });
}
