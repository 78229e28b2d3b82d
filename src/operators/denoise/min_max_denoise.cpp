#include "operators/frame/nine_pixels.h"
#include "operators/frame/operator_chain.h"

// Draws the luminance of even areas toward their mean; where the nine pixels differ much, it stays.
OPERATOR(DeNoiseMinMax, .radius = 1, .curve = 1, .geometry = 3, .neutral = whenZero<0>)
{
    const float strength = std::pow(call.slider(0), 0.25f) * 0.99f;
    const Evenness evenness(strength);
    const float share = std::pow(strength, 0.25f);
    const Table mask = call.curve(1);
    return perPixel(call, NineLuminances(call), [=](Pixel p, Nine nine) {
        const float gain = nine.mean / std::max(nine.centre, 1.0f) - 1;
        const float light =
            gain * evenness(nine) * share * float(nine.centre >= 1); // black stays, without a branch
        return p.colour + p.colour * (light * mask(p.luminance));
    });
}

// One pass with a large neighbourhood, then some with the nine pixels, each weaker than the one before.
OPERATOR(DeNoiseIterative, .radius = ofSlider(50), .curve = 3, .geometry = 5, .onlyCPU = true)
{
    const int passes = std::clamp(int(call.slider(1) * 9 + 1), 1, 10);
    const float strength = call.slider(2);
    const std::vector<float> mask = call.control(3);
    OperatorChain chain(call);
    chain.run("DeNoiseVariance", 0.5f, {{call.slider(0)}, {strength}, mask});
    for (int pass = 0; pass < passes; ++pass) {
        const float falling = strength * (1 - float(pass) / float(passes));
        chain.run("DeNoiseMinMax", 0.5f + 0.5f * float(pass + 1) / float(passes),
                  {{std::pow(falling, 4.0f)}, mask});
    }
    return chain.blendOver();
}
