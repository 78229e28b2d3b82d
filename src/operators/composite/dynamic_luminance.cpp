#include "operators/frame/operator_chain.h"

// Makes the picture lighter or darker with a curve that leaves black and white where they are, then spreads its
// tones over the whole range. Compression lifts the shadows and holds the highlights back, the more the stronger
// the curve is.
OPERATOR(DynamicLuminance, .geometry = 3, .onlyCPU = true)
{
    const float light = call.signedSlider(0), compression = std::fabs(light) * call.slider(1);
    const auto height = [=](float x, float lifted, float darker, float lighter) {
        return x + compression * lifted + light * (light > 0 ? lighter : darker);
    };
    OperatorChain chain(call);
    chain.run("GradationLagrange", 0.5f,
              {{0, 0, 0.2f, height(0.2f, 0.16f, 0.15f, 0.16f), 0.4f, height(0.4f, 0.08f, 0.24f, 0.21f), 0.6f,
                height(0.6f, -0.08f, 0.26f, 0.19f), 0.8f, height(0.8f, -0.16f, 0.19f, 0.14f), 1, 1}});
    chain.run("WeighedBW", 1, {{0}});
    return chain.blendOver();
}
