#include "operators/frame/operator_call.h"

#include <numbers>

namespace {

constexpr float pi = std::numbers::pi_v<float>;

// From the bow's inner edge to its outer one, in 256ths
constexpr Colour spectrum[23]{
    {0, 0, 0},     {135, 2, 127}, {125, 6, 182}, {69, 21, 228}, {18, 57, 244}, {8, 118, 249},
    {4, 183, 238}, {5, 229, 203}, {9, 248, 143}, {27, 253, 78}, {70, 254, 31}, {135, 254, 10},
    {196, 252, 5}, {235, 247, 4}, {250, 234, 4}, {253, 209, 4}, {254, 172, 5}, {254, 126, 11},
    {253, 83, 19}, {253, 49, 25}, {250, 26, 21}, {176, 12, 12}, {0, 0, 0},
};

// Its places are `across` the band, 0 inside to 1 outside, and `along` it, from 0 left of the centre over the top
// to 1 on the right.
struct Bow
{
    float begin, end; // along
    Table brightness = powerTable(0.85f);

    Colour light(float across, float along) const
    {
        if (along < begin || along > end)
            return {};
        // No bow is even: its colours sway, and here and there they are paler.
        const float sway = 1 + 0.03f * (std::sin(6.35f * pi * along) + std::cos(5.39f * pi * along));
        const float fromMiddle = 2 * across - 1;
        const float place = 11 + 11 * std::copysign(std::pow(std::fabs(fromMiddle), sway), fromMiddle);
        const int band = std::clamp(int(place), 0, 21);
        const Colour colour = mix(spectrum[band], spectrum[band + 1], place - float(band)) / 256;

        const auto fade = [](float toEnd) { return toEnd < 0.1f ? std::pow(10 * toEnd, 0.75f) : 1; };
        const float bright = brightness(1 - std::fabs(place - 11) / 11) * fade(along - begin) * fade(end - along);
        const float pale = bright * (0.3f + 0.145f * (std::sin(7.31f * pi * along) + std::cos(5.73f * pi * along)));
        return mix(colour, 0.5f, pale) * bright;
    }
};

} // namespace

OPERATOR(Regenbogen, .geometry = 7, .onlyCPU = true)
{
    const float intensity = call.slider(0), halfWidth = call.slider(2) * 0.24f + 0.01f;
    const float radius = call.longerSide() * call.slider(1);
    const float inner = radius * (1 - halfWidth), outer = radius * (1 + halfWidth);
    const float centreX = float(call.width) * call.position(5).x;
    const float centreY = float(call.height) * (call.position(5).y + 0.3f);
    const Bow bow{.begin = call.slider(3) * 0.4f, .end = call.slider(4) * 0.4f + 0.6f};
    return call.perPixel([&](Pixel p) {
        const float dx = centreX - float(p.x), dy = centreY - float(p.y), squared = dx * dx + dy * dy;
        if (squared <= inner * inner || squared >= outer * outer)
            return p.colour;
        const Colour light = bow.light((std::sqrt(squared) - inner) / (outer - inner), std::atan2(dy, dx) / pi);
        return clamp01(p.colour + light * intensity);
    });
}
