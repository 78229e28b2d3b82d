// The looks of films, of simple cameras and of a season.

#include "core/hsv.h"
#include "operators/styles/style_steps.h"

// Turns greens towards yellow and red, dark ones most. Greys and whatever is mainly blue stay.
static Colour autumnColour(Colour c, float intensity, float brighter, float richer)
{
    // The hue counts in sixths of a turn, hence the 60 for degrees.
    const Hsv own = hsvOf(c);
    const float degrees = own.hue * 60;
    // Value times saturation is the gap between the largest and the smallest channel. Below 0.05
    // the hue of a near grey is mostly noise, so such a pixel stays as it is.
    const bool isGreen = c.b < own.value && own.value * own.saturation >= 0.05f && own.saturation > 0.1f &&
                         degrees >= 50 && degrees < 130;
    // The turn grows from 0 at 50 degrees to its full size at 75, so that it begins without a step
    // next to the yellows. At intensity 1, a green of 120 degrees with value 0.36 gets a turn of
    // 0.8 and lands at 24 degrees.
    const float turn = intensity * std::sqrt(1 - own.value) * std::min((degrees - 50) / 25, 1.0f);
    const Hsv turned{own.hue * (1 - turn), changedSaturation(own.saturation, own.saturation + richer),
                     clamp01(own.value + brighter)};
    // The new colour is worked out for every pixel, but counts only for greens. Below 50 degrees
    // the turn is negative, which does no harm because the result is dropped here.
    return isGreen ? colourOf(turned) : c;
}

OPERATOR(StyleIndianSummer, .radius = ofPicture(500), .geometry = 6, .onlyCPU = true)
{
    const float intensity = call.slider(0), grain = call.slider(3), glow = call.slider(4);
    // The middle of each slider is neutral: 0.5 gives 0, and 1 gives 0.2.
    const float brighter = (call.slider(1) - 0.5f) * 0.4f, richer = (call.slider(2) - 0.5f) * 0.4f;
    Scratch<uint16_t> autumn = call.newPicture();
    call.step(call.input, autumn.data(), 0.3f).perPixel([=](Pixel p) {
        return autumnColour(p.colour, intensity, brighter, richer);
    });

    // The chain takes over the buffer and goes on from the recoloured picture, so autumn must not
    // be used after this.
    OperatorChain chain(call, std::move(autumn));
    if (glow > 0.001f)
        chain.run("ImageBloom", 0.7f,
                  controls::ImageBloom{.radius = 0.05f, .strength = 0.75f * glow, .temperature = neutralGlow});
    // The heights belong to tones a fifth apart. The middle tones get the full grain, black and
    // white less than a third of it.
    if (grain > 0.001f)
        addGrain(chain, 0.9f, grain, curveOfHeights({0.3f, 0.8f, 1, 1, 0.8f, 0.3f}));
    return chain.blendOver();
}

// Soft and creamy, with blue shadows.
OPERATOR(StyleButtercream, .radius = ofPicture(50), .geometry = 5, .onlyCPU = true)
{
    const float i = call.slider(0);
    OperatorChain chain(call);
    // At i = 0 both controls are 0.5; at i = 1 the lights are at 0.25 and the shadows at 0.75.
    chain.run("LightShadow", 0.1f, controls::LightShadow{.lights = 0.5f - 0.25f * i, .shadows = 0.5f + 0.25f * i});
    chain.run("ColorMix", 0.2f, {{0.8f * i}, call.control(3)});
    // The mask falls from 1 at black to 0 at white, which keeps the blue in the shadows.
    chain.run("Sepia", 0.3f,
              controls::Sepia{curveOfHeights({1, 0.8f, 0.2f, 0.04f, 0.02f, 0}), {0, 0, 0.1f, 0.1f, 0.8f}, 100 * i});
    // A negative strength softens. At i = 1 the control that localContrast passes on is exactly 0,
    // its lowest value here.
    localContrast(chain, 0.7f, 0.1f, -0.25f * i, midtoneCurve);
    chain.run("BasicTools", 0.8f, controls::BasicTools{.gamma = 0.5f + 0.25f * i});
    return finishWithGrain(chain, call);
}

constexpr float lighten = 1, doubleDistance = 6; // blend modes

// A plastic lens: fringes, blur and darkness away from the centre.
OPERATOR(StyleHolga, .radius = ofPicture(80), .geometry = 5, .onlyCPU = true)
{
    const float i = call.slider(0);
    // Fringes, blur and darkening share this centre, so they move together when the user shifts
    // it.
    const std::vector<float> centre = call.control(3);
    OperatorChain chain(call);
    // The fringes have a fixed width; the intensity works through the last number, which goes from
    // 0 to 100.
    chain.run("ChromaticMove", 0.2f, {{1}, {1}, {0}, {0}, centre, {lighten, 100 * i}});
    chain.run("Focus", 0.6f,
              controls::Focus{.blur = 0.16f, .radius = 0.7f, .centre = centre, .blend = {doubleDistance, 100 * i}});
    chain.run("LightShadow", 0.7f, controls::LightShadow{.lights = 0.5f - 0.3f * i, .shadows = 0.5f + 0.25f * i});
    chain.run("CenterLight", 0.8f,
              controls::CenterLight{.centre = 0.5f + 0.25f * i, .edges = 0.5f - 0.4f * i, .position = centre});
    return finishWithGrain(chain, call);
}

// A sharp slide on top of a blurred one.
OPERATOR(StyleOrton, .radius = ofPicture(100), .geometry = 4, .onlyCPU = true)
{
    const float i = call.slider(0);
    OperatorChain chain(call);
    chain.run("BasicTools", 0.1f, controls::BasicTools{.gamma = 0.5f + 0.1f * i, .mask = midtoneCurve});
    // The blur is fixed as well, and the intensity sets how much of it is blended in.
    chain.run("ImageSmooth", 0.4f, {{0.2f}, {0.5f}, midtoneCurve, {0, 100 * i}});
    localContrast(chain, 0.7f, 0.2f, 0.5f * i, midtoneCurve);
    chain.run("SoftRGBContrast", 0.8f,
              controls::SoftContrast{
                  .smoothing = 0.5f, .strength = i, .mask = curveOfHeights({0, 0.8f, 1, 0.9f, 0.5f, 0})});
    return finishWithGrain(chain, call);
}

// A snapshot in strong, warm colours with dark corners.
OPERATOR(StyleLomo, .radius = ofPicture(100), .geometry = 5, .onlyCPU = true)
{
    const float i = call.slider(0);
    const std::vector<float> centre = call.control(3);
    OperatorChain chain(call);
    chain.run("CenterLight", 0.1f,
              controls::CenterLight{.centre = 0.5f + 0.15f * i, .edges = 0.5f - 0.5f * i, .position = centre});
    // At i = 1 the brightness is 0.45 and the contrast 0.75, for the middle tones.
    chain.run(
        "BasicTools", 0.2f,
        controls::BasicTools{.brightness = 0.5f - 0.05f * i, .contrast = 0.5f + 0.25f * i, .mask = midtoneCurve});
    chain.run("Focus", 0.6f,
              controls::Focus{.blur = 0.2f, .radius = 0.7f, .centre = centre, .blend = {doubleDistance, 100 * i}});
    chain.run("GammaColor", 0.7f, {{0.5f + 0.15f * i}, {0.5f + 0.1f * i}, {0.5f - 0.075f * i}});
    // At i = 1 the tones 0.2 and 0.4 rise to 0.24 and 0.43. From 0.6 up the curve is straight.
    chain.run("GradationLagrange", 0.8f, {curveOfHeights({0, 0.2f + 0.04f * i, 0.4f + 0.03f * i, 0.6f, 0.8f, 1})});
    return finishWithGrain(chain, call);
}
