// Light streams out of every contour, up or down the slope of the brightness, like a discharge on a photographic
// plate.

#include "operators/frame/random.h"
#include "operators/streaks/glow.h"

namespace {

// Bends streaks: the slope by the cohesion, and chance by the unrest.
Field<Step<FloatPositions>> bendingField(const OperatorCall& call, const Field<Gradient>& gradient, float cohesion,
                                         float unrest)
{
    Field<Step<FloatPositions>> pulls = pullField<FloatPositions>(call, gradient, cohesion, cohesion);
    Random random = randomOfVariant(0);
    // A jolt is at most half the unrest either way, which is 0.01 of a pixel for each step at the
    // highest unrest of 0.02.
    const auto jolt = [&] { return float(2 * random.next() - 32767) * unrest / 65535; };
    // One thread goes row by row, because the jolts share a generator and their order decides
    // which pixel gets which.
    for (int y = 0; y < call.height; ++y)
        for (int x = 0; x < call.width; ++x)
            pulls(x, y) += Step<FloatPositions>{jolt(), jolt()};
    return pulls;
}

Glow discharge(const OperatorCall& call, const uint16_t* calmed, StepTimer& timer)
{
    const Field<Gradient> gradient = gradientField(call, calmed, timer);
    constexpr int longest = 5000;
    const Fading fading(call, call.slider(1), call.slider(2), longest);
    const Colour tint = tintOf(call.colour(7));
    // `downhill` runs from 1, towards the dark, through 0 to -1, towards the light.
    const float size = 0.5f * streakSize(call), downhill = 2 * (1 - call.slider(4)) - 1;
    // The sign makes a positive slider pull against the way the streaks set out, whichever that
    // is, and a negative one speed them on.
    const float cohesion = -float((downhill > 0) - (downhill < 0)) * call.signedSlider(5) * 0.02f;
    const float unrest = 0.02f * call.slider(6);

    const auto traced = [&]<typename Positions>(Positions, const auto& bend) {
        timer.log("create random vector field");
        return Glow(call, 0.95f, [&](Glow::Tiles& tiles, const Area& block) {
            Swarm<Positions, GlowingStreak> streaks(call);
            block.forPixels([&](int x, int y) {
                const Gradient start = gradient(x, y);
                // At 4000 by 2500 pixels `size` is about 28.1, so a pixel that stands out by 0.01
                // asks for 0.005 * 28.1 * 5000, about 703 steps; the fading may allow fewer. At
                // 0.005 or less there is no streak.
                const float length = fading.length((start.standsOut() - 0.005f) * size * longest);
                if (length >= 1)
                    streaks.add(float(x), float(y), 2 * downhill * start.slopeAcross(),
                                2 * downhill * start.slopeDown(), int(length),
                                {fading, colourOf(calmed + call.indexOf(x, y) * 3), tint, length});
            });
            streaks.trace([&](GlowingStreak& streak, int u, int v, auto& step) {
                streak.deposit(tiles.at(u, v));
                bend(u, v, step);
            });
        });
    };
    // Streaks that nothing bends run straight, so they need no field and may use fixed positions.
    if (std::fabs(cohesion) < 0.001f && unrest < 0.001f)
        return withPositions(call, [&](auto positions) { return traced(positions, [](int, int, auto&) {}); });
    const auto pulls = bendingField(call, gradient, cohesion, unrest);
    // The pulls are stored as float steps, so the positions have to be floats too.
    return traced(FloatPositions{}, [&](int x, int y, auto& step) { step += pulls(x, y); });
}

} // namespace

OPERATOR(Kirlian, .radius = ofPicture(25), .geometry = 9, .wholeImage = true, .onlyCPU = true)
{
    StepTimer timer;
    const Scratch<uint16_t> calmed = calmedPicture(call, timer);
    const Scratch<float> glow = [&] {
        const Glow sums = discharge(call, calmed.data(), timer);
        timer.log("calc streaks");
        // The brightest channel becomes 0.25 at strength 0, but 24.25 at strength 1 and a preview
        // scale of 1. The merge cuts off what exceeds 1, so a strong glow burns out at its core.
        return normalised(call, sums, call.slider(2), 12, timer);
    }();

    const float share = call.slider(3);
    const int result =
        call.perPixel(calmed.data(), [=, glow = glow.data(), width = size_t(call.width)](Pixel p, Colour photo) {
            return clamp01(colourOf(glow + (p.y * width + p.x) * 3) + photo * share);
        });
    timer.log("merge");
    return result;
}
