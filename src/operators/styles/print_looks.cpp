// The looks of the darkroom and of the studio.

#include "operators/styles/style_steps.h"

// Every wrinkle, in muted colours.
OPERATOR(StyleDragan, .radius = ofPicture(500), .geometry = 5, .onlyCPU = true)
{
    // Row 2 holds the detail here and not the grain, which is why this style does not end with
    // finishWithGrain.
    const float i = call.slider(0), detail = call.slider(2), colour = call.slider(3);
    OperatorChain chain(call);
    chain.run("BleachBypass", 0.05f, {{0.3f * i}, {1 - colour}, midtoneCurve});
    // The strength is below 0, so this smooths before the later steps bring out detail at radii of
    // 0.3 and 1.
    localContrast(chain, 0.2f, 0.1f, -0.125f * i, evenCurve);
    chain.run("Enhance", 0.35f, {{0.1f}, {0.5f * detail + 0.1f * i}, {i}, evenCurve});
    localContrast(chain, 0.55f, 0.3f, 0.5f * i, midtoneCurve);
    localContrast(chain, 0.75f, 1, 0.5f * i, midtoneCurve);
    chain.run("Sharpen", 0.8f, {{i}, evenCurve});
    // The averaging stands between two sharpenings: it evens out what the first has roughened, and
    // the second works on the result.
    chain.run("DeNoiseAverage", 0.85f, {{i}, evenCurve});
    chain.run("Sharpen", 0.9f, {{i}, evenCurve});
    setBrightness(chain, 0.97f, call.slider(1));
    return chain.blendOver();
}

// Hard shadows and soft, toned highlights.
OPERATOR(StyleLithPrint, .radius = ofPicture(500), .geometry = 5, .onlyCPU = true)
{
    const float i = call.slider(0);
    OperatorChain chain(call);
    // At i = 1 the curve is 0, 0.02, 0.28, 0.65, 0.9, 1: shadows close up and highlights open.
    chain.run("GradationLagrange", 0.05f,
              {curveOfHeights({0, 0.2f - 0.18f * i, 0.4f - 0.12f * i, 0.6f + 0.05f * i, 0.8f + 0.1f * i, 1})});
    localContrast(chain, 0.25f, 0.1f, -0.25f * i, midtoneCurve);
    localContrast(chain, 0.55f, 1, 0.5f * i, midtoneCurve);
    chain.run("Sepia", 0.6f, controls::Sepia{evenCurve, call.control(3)});
    // The mask is almost 0 for dark tones, so the glow does not lift the shadows that the curve
    // has pressed down.
    chain.run("ImageBloom", 0.85f,
              controls::ImageBloom{.radius = 0.15f,
                                   .strength = i,
                                   .temperature = whiteLight,
                                   .mask = curveOfHeights({0, 0.04f, 0.1f, 0.6f, 0.8f, 1})});
    return finishWithGrain(chain, call);
}

// Leaves glow and the sky is dark.
OPERATOR(StyleInfrared, .radius = ofPicture(500), .geometry = 4, .onlyCPU = true)
{
    const float i = call.slider(0);
    OperatorChain chain(call);
    localContrast(chain, 0.35f, 0.1f, -0.25f * i, evenCurve);
    // The brightness is set before the filters and the glow; finishWithGrain would set it after
    // them.
    setBrightness(chain, 0.45f, call.slider(1));
    chain.run("ColorFilter", 0.5f, controls::ColorFilter{.hue = 0, .intensity = 0.5f * i, .discolouring = 0});
    // Only this second filter discolours. The first leaves the discolouring at 0 and so passes
    // colours on to it.
    chain.run("ColorFilter", 0.55f,
              controls::ColorFilter{.hue = 0.291f, .intensity = 0.95f * i, .discolouring = 1});
    chain.run("ImageBloom", 0.9f,
              controls::ImageBloom{.radius = 0.1f, .strength = 0.3f * i, .temperature = neutralGlow});
    // The grain comes after the glow, which would otherwise soften it.
    addGrain(chain, 0.97f, call.slider(2));
    return chain.blendOver();
}

// Takes the tones along a curve three times over, and each time brings out the details of those in `detailed`.
static void shiftKey(OperatorChain& chain, const OperatorCall& call, const std::vector<float>& curve,
                     const std::vector<float>& detailed)
{
    // The minus sign turns the slider into smoothing: 1 gives a strength of -0.2.
    const float details = 0.5f * call.slider(1), smoothing = -0.2f * call.slider(3);
    chain.run("ColorIntensity", 0.03f, {{0.5f * call.slider(2)}, evenCurve});
    localContrast(chain, 0.15f, 0.05f, smoothing, evenCurve);
    // Both steps take their progress from the radius: 0.33 and 0.35, then 0.53 and 0.55, then 0.73
    // and 0.75. A fourth radius of 0.4 would run past the 0.9 of the step after the loop.
    for (const float radius : {0.1f, 0.2f, 0.3f}) {
        localContrast(chain, 0.13f + 2 * radius, radius, details, detailed);
        // The curve works on its own result, so its effect grows. With the high key curve at i =
        // 1, a tone of 0.4 becomes 0.64 and then about 0.84.
        chain.run("GradationLagrange", 0.15f + 2 * radius, {curve});
    }
    localContrast(chain, 0.9f, 0.1f, smoothing, evenCurve);
    // This comes after the colour step at 0.03, whose effect on the greys would be lost in the
    // reverse order.
    chain.run("WeighedBW", 0.94f, {{0}});
}

// Raises the tones with shiftKey and brings out details mainly around 0.8. The tint has to follow
// shiftKey, because the turn to black and white at its end would take the colour away again.
OPERATOR(StyleHighKey, .radius = ofPicture(500), .geometry = 6, .onlyCPU = true)
{
    const float i = call.slider(0);
    OperatorChain chain(call);
    shiftKey(chain, call,
             curveOfHeights({0, 0.2f + 0.08f * i, 0.4f + 0.24f * i, 0.6f + 0.22f * i, 0.8f + 0.13f * i, 1}),
             curveOfHeights({0, 0.1f, 0.25f, 0.65f, 1, 0}));
    chain.run("ColorTint", 0.97f, {{0.5f * call.slider(4)}, evenCurve});
    return chain.blendOver();
}

// The counterpart of the high key: at i = 1 the curve takes 0.4 down to 0.18, and the details come
// out mainly around 0.2. It stays without a tint.
OPERATOR(StyleLowKey, .radius = ofPicture(500), .geometry = 5, .onlyCPU = true)
{
    const float i = call.slider(0);
    OperatorChain chain(call);
    shiftKey(chain, call,
             curveOfHeights({0, 0.2f - 0.13f * i, 0.4f - 0.22f * i, 0.6f - 0.24f * i, 0.8f - 0.08f * i, 1}),
             curveOfHeights({0, 1, 0.35f, 0.1f, 0.05f, 0}));
    return chain.blendOver();
}

// A film in the wrong developer: each channel gets a contrast of its own.
OPERATOR(StyleCross, .radius = ofPicture(500), .geometry = 7, .onlyCPU = true)
{
    const Colour own = Colour{call.slider(0), call.slider(1), call.slider(2)} - 0.5f;
    // Each channel loses a quarter of what the other two have. Sliders of 1, 0.5 and 0.5 give 0.5,
    // -0.125 and -0.125, so flattening one channel makes the others steeper.
    const Colour flatter = own - (sum(own) - own) * 0.25f;
    const auto curve = [](float k) {
        // A k above 0 draws the tones together, one below 0 spreads them. Sliders from 0 to 1 keep
        // k within 0.75 of 0, where the curve still rises throughout: at 0.75 the inner heights
        // are about 0.35, 0.47, 0.53 and 0.65.
        return curveOfHeights({0, 0.2f + 0.195f * k, 0.4f + 0.095f * k, 0.6f - 0.095f * k, 0.8f - 0.195f * k, 1});
    };
    const std::vector<float> rim{call.slider(5)};
    OperatorChain chain(call);
    chain.run("ColorGradation", 0.2f, {curve(flatter.r), curve(flatter.g), curve(flatter.b)});
    setBrightness(chain, 0.4f, call.slider(3));
    addGrain(chain, 0.6f, call.slider(4));
    // All four sides get the same strength. The border comes after the grain and so lies over it.
    chain.run("SoftBorderlight", 0.9f, {{0.75f}, {0.05f}, rim, rim, rim, rim, evenCurve});
    return chain.blendOver();
}
