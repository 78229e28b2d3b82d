// A flame starts upwards from every contour and bends with the slopes that it passes and with the wind.

#include "core/pictures/box_blur.h"
#include "operators/streaks/glow.h"

namespace {

// Starts a flame at each pixel whose contour is strong enough, then traces the flames of a block
// together. The slope and the wind set only the first step; after that the pulls bend it.
template <typename Positions> Glow blaze(const OperatorCall& call, StepTimer& timer)
{
    const Field<Gradient> gradient = gradientField(call, calmedPicture(call, timer).data(), timer);
    const Fading fading(call, call.slider(1), call.slider(2), call.width);
    const Colour tint = tintOf(call.colour(7));
    const float size = streakSize(call), wind = call.signedSlider(4) * 1.5f;
    // Even with the slider at 0 a cohesion of 0.01 remains.
    const float cohesion = 0.1f * (call.slider(5) + 0.1f);
    const auto pulls = pullField<Positions>(call, gradient, cohesion, cohesion);
    return Glow(call, 0.8f, [&](Glow::Tiles& tiles, const Area& block) {
        Swarm<Positions, GlowingStreak> flames(call);
        block.forPixels([&](int x, int y) {
            // A wind of 0.8 on a flat slope makes the flame start at 45 degrees.
            const Gradient start = gradient(x, y);
            const float length =
                fading.length((start.standsOut() - 0.005f) * size * float(call.width) * call.mask(x, y));
            // Shorter flames would be cut to zero steps by int(length).
            if (length >= 1)
                flames.add(float(x), float(y), start.slopeAcross() + wind, -0.8f, int(length),
                           {fading, colourOf(call.inputAt(x, y)), tint, length});
        });
        flames.trace([&](GlowingStreak& flame, int u, int v, auto& step) {
            flame.deposit(tiles.at(u, v));
            step += pulls(u, v);
        });
    });
}

// Strong fire shines out of proportion, and most on what is dark.
Colour burning(Colour colour, Colour fire)
{
    // A fire of 0.1 in each channel adds 0.13 to black but only 0.052 to a grey of 0.5. The
    // divisor is at least 1 for colours that aren't negative.
    return clamp01(colour + fire * ((1 + sum(fire)) / (1 + sum(colour))));
}

} // namespace

OPERATOR(Fire, .radius = ofPicture(25), .geometry = 9, .wholeImage = true, .onlyCPU = true, .shapesActInside = true)
{
    StepTimer timer;
    const Scratch<float> glow = withPositions(call, [&]<typename Positions>(Positions) {
        const Glow sums = blaze<Positions>(call, timer);
        timer.log("calc streaks");
        return normalised(call, sums, call.slider(2), 10, timer);
    });
    const auto addGlow = [&](const OperatorCall& pass, float weight) {
        pass.perPixel([=, glow = glow.data(), width = size_t(call.width)](Pixel p) {
            return burning(p.colour, colourOf(glow + (p.y * width + p.x) * 3) * weight);
        });
    };

    // Moves light from the sharp flames to the soft ones: at 0 the weights are 1 and 0, at 1 they
    // are 0.5 and 2.
    const float aura = call.slider(3);
    const Scratch<uint16_t> fire = call.newPicture();
    // Has to come before the blur, which overwrites the sharp glow in place.
    addGlow(call.step(call.input, fire.data(), 0.1f), 1 - 0.5f * aura);
    timer.log("merge base");

    if (const int radius = int(float(call.width + call.height) * 0.2f * streakScale(call)); radius > 0) {
        if (MP_boxBlurFloatRGBParallel(radius, 5, call.width, call.height, glow.data(), glow.data()) != MP_SUCCESS)
            return MP_OUTOFMEMORY;
        timer.log("soften");
        // Can read and write the same picture, since each pixel needs only itself and the glow.
        // The sharp fire is already in it, so the soft glow adds less where that is bright.
        addGlow(call.step(fire.data(), fire.data(), 0.9f), 2 * aura);
        timer.log("merge");
    }
    return call.blendOver(fire.data());
}
