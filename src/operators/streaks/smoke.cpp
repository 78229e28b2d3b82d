// Particles rise from the contours. With age they lose their lift, swirl ever more and leave ever thicker smoke.

#include "core/pictures/box_blur.h"
#include "operators/frame/random.h"
#include "operators/streaks/deposits.h"
#include "operators/streaks/tracing.h"

#include <numbers>

namespace {

using Density = Deposits<1>;

// The pull acts at full weight from the start, the swirl by the fourth power of a particle's age.
struct Drift
{
    float pullX, pullY, swirlX, swirlY;
};

// The swirl is a sum of waves along the two diagonals of the picture.
Field<Drift> driftField(const OperatorCall& call, const Field<Gradient>& gradient)
{
    const float cohesion = (call.slider(4) + 0.1f) * 0.2f, swirl = call.slider(5) + 0.1f;
    const int diagonal = call.width + call.height;
    Random random = randomOfVariant(int(call.slider(6) * 100 + 9));
    float f[6]{5.71f, 3.64f, 9.43f, 9.93f, 5.37f, 21.43f};
    // Divided by the diagonal, so that the number of waves across the picture does not depend on
    // its size: 5.71 with the smallest random factor, 1.5, and a swirl of 1.1 makes 9.4 half
    // waves.
    for (float& frequency : f)
        frequency = (float(random.next() % 32767) / 32767 + 1.5f) * frequency *
                    (std::numbers::pi_v<float> * swirl / float(diagonal));

    std::vector<std::array<float, 6>> waves;
    for (float i = 0; i < float(diagonal); ++i)
        waves.push_back({-std::sin(i * f[0]), std::cos(i * f[1]), std::sin(i * f[2]), std::cos(i * f[3]),
                         std::sin(i * f[4]), std::cos(i * f[5])});
    return {call, [&](int x, int y) {
                // Both indices stay below width + height, the number of waves, and adding the
                // height keeps the second from going negative.
                const auto &u = waves[x + y], &v = waves[call.height + x - y];
                return Drift{gradient(x, y).slopeAcross() * cohesion, gradient(x, y).slopeDown() * cohesion,
                             (u[0] + v[1] + v[2]) * 0.333f * swirl * 1.4f,
                             ((v[3] + u[4] + u[5]) * 0.333f - 0.2f) * swirl * 1.4f};
            }};
}

// A particle is gone as soon as it crosses the left or the upper edge.
struct SmokePositions : FloatPositions
{
    // Plain int() would turn -0.5 into 0 and keep the particle in the picture; -1 fails the range
    // check in Swarm::trace.
    static int pixel(float position) { return position < 0 ? -1 : int(position); }
};

struct Puff
{
    float left, age, ageing; // its age goes from 0 to 1
};

Density smoke(const OperatorCall& call, StepTimer& timer)
{
    // The calmed picture is a temporary that lives until gradientField returns; only the gradient
    // is needed afterwards.
    const Field<Gradient> gradient = gradientField(call, calmedPicture(call, timer).data(), timer);
    const Field<Drift> drift = driftField(call, gradient);
    timer.log("create alldata vector field");

    const float thickness = 1.2f * call.slider(2), wind = call.signedSlider(3) * 1.5f, size = streakSize(call);
    const Fading fading(call, 0.5f, thickness * thickness, call.width);
    return Density(call, 0.9f, [&](Density::Tiles& tiles, const Area& block) {
        Swarm<SmokePositions, Puff> puffs(call);
        block.forPixels([&](int x, int y) {
            const Gradient start = gradient(x, y);
            const float length =
                fading.length((start.standsOut() - 0.001f) * size * float(call.width) * call.mask(x, y));
            // One pixel in four may send out a particle. The lower limit on the length also keeps
            // the ageing finite.
            if (length >= 1 && x % 2 == 0 && y % 2 == 0)
                puffs.add(float(x) + 0.5f, float(y) + 0.5f, start.slopeAcross() + wind, -0.8f, int(length),
                          {.left = fading.start * Density::unit, .age = 0, .ageing = 1 / length});
        });
        puffs.trace([&](Puff& puff, int u, int v, auto& step) {
            *tiles.at(u, v) += int64_t(puff.left * puff.age);
            const Drift air = drift(u, v);
            // At age 0.5 the lift is down to 0.006 and the swirl has a weight of 0.0625; at 0.9
            // they are about 0.0015 and 0.66.
            const float old = puff.age * puff.age, lift = 0.008f * (1 - old);
            // The factor 0.998 is a drag, without which steady pulls would speed a particle up
            // without end. With it, a constant lift of 0.008 alone would tend towards 4 pixels a
            // step.
            step.x = (step.x + air.pullX + air.swirlX * (old * old)) * 0.998f;
            step.y = (step.y + air.pullY + air.swirlY * (old * old)) * 0.998f - lift;
            puff.left *= fading.decay;
            puff.age += puff.ageing;
        });
    });
}

} // namespace

OPERATOR(Smoke, .radius = ofPicture(25), .geometry = 9, .wholeImage = true, .onlyCPU = true,
         .shapesActInside = true)
{
    StepTimer timer;
    const Scratch<float> density = smoke(call, timer).times(1);
    timer.log("calc streaks");

    // The radius is at least 6 even with the slider at 0, which blends the separate tracks into a
    // haze.
    if (MP_boxBlurPlaneF32(2 * smoothingRadius(call) + 6, 3, call.width, call.height, density.data(),
                           density.data()) != MP_SUCCESS)
        return MP_OUTOFMEMORY;
    timer.log("soften");

    const int result =
        call.perPixel([density = density.data(), colour = call.colour(7), width = size_t(call.width)](Pixel p) {
            // The root brings out thin smoke: a density of 0.03 covers 30 percent of the pixel,
            // and from a third on the colour covers it wholly.
            return mix(p.colour, colour, clamp01(std::sqrt(3 * density[p.y * width + p.x])));
        });
    timer.log("merge");
    return result;
}
