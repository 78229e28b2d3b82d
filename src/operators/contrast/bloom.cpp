// Light that spreads over its surroundings.

#include "operators/frame/operator_call.h"

namespace {

// The plain mean of the luminance in a window. Each value of a row is added to the one a step before it, so the sum
// of a whole row of the window is the difference of two values.
class MeanLight
{
public:
    // The light is summed on the scale up to 65535; count says how many pixels inside the picture
    // went into it.
    struct Sums
    {
        float light, count;
    };

    // The margin is one step wider than the reach, because the subtracted value stands a step
    // before the window's first pixel. Without it the index would fall below the row's start at x
    // = 0.
    MeanLight(const OperatorCall& call, const Window& window)
        : m_window(window), m_height(call.height), m_margin(window.reach() + window.step()),
          m_length(call.width + 2 * m_margin), m_sums(size_t(m_length) * m_height), m_counts(m_length)
    {
        const Plane light = call.luminancePlane();
        forEachRow(call.width, m_height, [&](int y) {
            addUp(call.width, &m_sums[size_t(y) * m_length],
                  [row = light.row(y)](int x) { return toChannel(row[x]); });
        });
        // One row of counts serves the whole picture, since which columns lie inside doesn't
        // depend on y.
        addUp(call.width, m_counts.data(), [](int) { return 1; });
    }

    void operator()(const InputRun& run, ValueRun<Sums>& sums) const
    {
        const int x = run.x, y = run.y, count = run.count;
        // One list per thread, so that runs on several threads don't overwrite each other's
        // offsets.
        static thread_local std::vector<Offset> offsets;
        m_window.offsetsOfRow(y, m_height, offsets);
        for (int i = 0; i < count; ++i)
            sums.set(i, {0, 0});
        for (const Offset& at : offsets) {
            const int halfWidth = m_window.halfWidth(at.dy), step = m_window.step();
            if (at.dx != -halfWidth) // each row once
                continue;
            // With reach and half width 4, step 2 and x = 0, the margin is 6, before is 0 and last
            // is 10. Their difference sums the entries 2, 4, 6, 8 and 10, which are the columns -4
            // to 4.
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
            const int x = i - m_margin, inside = m_window.wraps() ? sampling::wrapped(x, width) : x;
            row[i] = (inside >= 0 && inside < width ? value(inside) : 0) +
                     (i >= m_window.step() ? row[i - m_window.step()] : 0);
        }
    }
    FRAME_LOOP static void addRow(const uint32_t* __restrict before, const uint32_t* __restrict last, int count,
                                  float* __restrict sums)
    {
        // A running sum may pass 32 bits: unsigned subtraction still gives the right difference,
        // as long as the window's row itself sums to less than 2^31.
        for (int i = 0; i < count; ++i)
            sums[i] += float(int32_t(last[i] - before[i]));
    }

    // Only borrowed, so the window has to outlive this object. The order of the members matters
    // too: m_length is computed from m_margin, and the arrays from m_length.
    const Window& m_window;
    int m_height, m_margin, m_length;
    Scratch<uint32_t> m_sums, m_counts;
};

} // namespace

// A warm or cold glow from the brightness around a pixel.
OPERATOR(ImageBloom, .radius = ofSlider(500), .curve = 3, .geometry = 5, .pixelLuminance = ofSlider(1),
         .neutral = whenZero<1>)
{
    const Window window = call.window(call.radius(0, 500), Window::flat);
    const MeanLight mean(call, window);
    const float strength = call.slider(1) * 0.5f;
    // A lamp of 1, 0.8, 0.6 has mean 0.8 and gives a tint of about 0.8, 1, 1.2.
    const Colour lamp = lightColour(call.slider(2)), tint = 1 + sum(lamp) * 0.33333f - lamp;
    const Table mask = call.curve(3);
    return call.perPixelWith<MeanLight::Sums>(mean, [=](Pixel p, MeanLight::Sums s) {
        const float around = s.light / (std::max(s.count, 1.0f) * 65535);
        const Colour own = p.colour * (around / (p.luminance + 0.001f));
        // Dark pixels take the colourless mean, bright ones their own colour at that brightness; a
        // luminance of 0.25 takes half of both.
        const Colour light = tint * mix(around, own, std::sqrt(p.luminance));
        return clamp01(mix(p.colour, light * light * 1.7f, s.count > 0 ? strength * mask(p.luminance) : 0));
    });
}
