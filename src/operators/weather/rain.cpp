// Slanted streaks all over the picture: rain, and the strokes of a pen.

#include "operators/frame/canvas.h"
#include "operators/frame/random.h"

namespace {

// A slanted line, a pixel wide, that swells slowly and ends quickly.
struct Streak
{
    int top, rows;
    float x, strength, length;

    // Paints its row `step` at the position `at`: into the pixel there and the next, which may be missing.
    void paint(int step, float at, uint16_t* pixel, uint16_t* next, const Channels& colour) const
    {
        const float along = float(step) * (1 / length),
                    swell = along < 0.8f ? 1.25f * along : 1 - 5 * (along - 0.8f);
        const float own = (1 - (at - float(int(at)))) * strength * swell;
        tint(pixel, colour, own);
        if (next)
            tint(next, colour, swell * strength * (1 - own));
    }

    static void tint(uint16_t* pixel, const Channels& colour, float share)
    {
        const int weight = int(share * 16383);
        pixel[0] = uint16_t(pixel[0] + ((colour.r - pixel[0]) * weight >> 14));
        pixel[1] = uint16_t(pixel[1] + ((colour.g - pixel[1]) * weight >> 14));
        pixel[2] = uint16_t(pixel[2] + ((colour.b - pixel[2]) * weight >> 14));
    }
};

// Streaks at random columns, one after the other.
class Shower
{
public:
    Shower(const OperatorCall& call, float density, float strength, float stretch)
        : count(int(float(call.height + call.width) * density * fromOnePercent(call.slider(0)))),
          m_width(float(call.width)), m_strength(strength),
          m_longest(fromOnePercent(call.slider(1)) * std::pow(float(call.height), 0.6f)), m_stretch(stretch)
    {
    }

    const int count;

    Streak next(float y)
    {
        const float x = share() * m_width, strength = share() * 0.4f * m_strength;
        const float length = m_stretch * std::max((share() * 0.5f + 0.5f) * m_longest, 1.0f);
        return {int(y), int(length), x, strength, length};
    }

private:
    float share() { return float(m_random.next()) / 32768; }

    float m_width, m_strength, m_longest, m_stretch;
    Random m_random = randomOfVariant(0);
};

} // namespace

// What leaves the picture comes back on the other side.
OPERATOR(Rain, .geometry = 5, .onlyCPU = true)
{
    static constexpr Channels grey{52428, 52428, 52428};
    const float slant = call.signedSlider(2);
    Shower shower(call, 50, 1 - call.slider(3), 1);
    std::vector<Streak> streaks;
    for (int i = 0; i < shower.count; ++i)
        addWrapped(streaks, shower.next(float(i) / float(shower.count) * float(call.height)), call.height);

    const Canvas canvas(call, Canvas::Photo);
    canvas.draw(streaks, [&](const Streak& streak, int first, int end) {
        float x = streak.x;
        for (int y = streak.top; y < end; ++y, x += slant)
            if (y >= first)
                streak.paint(y - streak.top, x, canvas.pixel(sampling::wrapped(int(x), call.width), y),
                             canvas.pixel(sampling::wrapped(int(x) + 1, call.width), y), grey);
    });
    return canvas.blendOver();
}

// Each stroke takes its colour from under its middle, where others have drawn before: so one thread draws them all.
OPERATOR(Hatching, .geometry = 5, .onlyCPU = true)
{
    const float slant = (call.slider(2) - 0.5f) * 4;
    Shower shower(call, 250, call.slider(3), 2);
    const Canvas canvas(call, Canvas::Photo);
    for (int i = 0; i < shower.count; ++i) {
        const float done = float(i) / float(shower.count), top = (done * 1.4f - 0.2f) * float(call.height);
        if (i % 1024 == 0 && !call.goesOn(0.95f * done))
            return MP_SUCCESS;
        const Streak stroke = shower.next(top);
        const uint16_t* middle =
            canvas.pixel(std::clamp(int(stroke.x + 0.5f * stroke.length * slant), 0, call.width - 1),
                         std::clamp(int(top + 0.5f * stroke.length), 0, call.height - 1));
        const Channels colour = channelsOf(middle);
        float x = stroke.x;
        for (int y = stroke.top; y < std::min(stroke.top + stroke.rows, call.height); ++y, x += slant)
            if (const int column = int(x); y >= 0 && column >= 0 && column < call.width)
                stroke.paint(y - stroke.top, x, canvas.pixel(column, y),
                             column + 1 < call.width ? canvas.pixel(column + 1, y) : nullptr, colour);
    }
    call.startMainPassAt(0.95f);
    return canvas.blendOver();
}
