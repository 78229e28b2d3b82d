// Changes the saturation of eight families of colours.

#include "operators/frame/hsv.h"
#include "operators/frame/operator_call.h"

#include <array>

namespace {

struct Family
{
    Colour tone;
    int narrowness; // how fast the weight of other colours falls
};
constexpr std::array<Family, 8> families{{
    {{1, 0.01f, 0.01f}, 4}, // red
    {{1, 0.5f, 0.01f}, 12}, // orange
    {{1, 1, 0.01f}, 12},    // yellow
    {{0.01f, 1, 0.01f}, 3}, // green
    {{0.01f, 1, 1}, 7},     // sky blue
    {{0.01f, 0.01f, 1}, 2}, // blue
    {{1, 0.01f, 1}, 12},    // purple
    {{1, 0.05f, 0.5f}, 12}, // magenta
}};

template <int exponent> float power(float x)
{
    if constexpr (exponent == 1)
        return x;
    else
        return power<exponent / 2>(x) * power<exponent - exponent / 2>(x);
}

// What the sliders of all families together do to the saturation of a colour.
class Palette
{
public:
    explicit Palette(const OperatorCall& call)
    {
        for (size_t k = 0; k < families.size(); ++k) {
            m_tone[k] = direction(families[k].tone);
            m_strength[k] = call.signedSlider(int(k));
        }
    }
    float change(Colour c) const { return change(hueOf(c), std::make_index_sequence<families.size()>()); }

private:
    template <size_t... k> float change(Colour c, std::index_sequence<k...>) const
    {
        return ((m_strength[k] * power<families[k].narrowness>(1 - 0.3333f * sum(absolute(c - m_tone[k])))) + ...);
    }

    std::array<Colour, families.size()> m_tone;
    std::array<float, families.size()> m_strength;
};

} // namespace

OPERATOR(ColorPalette, .geometry = 9, .neutral = whenCentred<8>)
{
    const Palette palette(call);
    return call.perPixel([=](Pixel p) {
        const Hsv c = hsvOf(p.colour);
        const float saturation = c.saturation + palette.change(p.colour) * std::sqrt(c.saturation);
        return colourOf({c.hue, changedSaturation(c.saturation, saturation), c.value});
    });
}

// The same, and what gains saturation gets darker.
OPERATOR(ColorSpectrum, .geometry = 9, .neutral = whenCentred<8>)
{
    const Palette palette(call);
    return call.perPixel([=](Pixel p) {
        const Hsv c = hsvOf(p.colour);
        const float change = palette.change(p.colour);
        return colourOf({c.hue, changedSaturation(c.saturation, c.saturation + change * std::sqrt(c.saturation)),
                         std::clamp(c.value - 0.5f * change, 0.001f, 1.0f)});
    });
}
