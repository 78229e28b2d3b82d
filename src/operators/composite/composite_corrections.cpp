// Corrections that are made of several others.

#include "core/pictures/image_statistics.h"
#include "operators/frame/operator_chain.h"

// The colours and the light of a day of the year.
OPERATOR(Yeartime, .geometry = 2, .onlyCPU = true)
{
    // From the new year on, a quarter each. The end of the year is its beginning.
    static constexpr float palette[8][5]{
        {0.25f, 0.5f, 0.5f, 0.95f, 0.25f}, {0.28f, 0.55f, 0.57f, 0.92f, 0.28f}, {0.3f, 0.8f, 0.62f, 0.8f, 0.3f},
        {0.4f, 0.85f, 0.58f, 0.65f, 0.4f}, {0.5f, 0.55f, 0.5f, 0.43f, 0.5f},    {0.5f, 0.5f, 0.5f, 0.42f, 0.5f},
        {0.46f, 0.5f, 0.5f, 0.47f, 0.46f}, {0.4f, 0.5f, 0.5f, 0.5f, 0.4f},
    };
    static constexpr float temperature[5]{0.28f, 0.4f, 0.5f, 0.39f, 0.28f};
    static constexpr float highlights[5]{0.1f, 0.45f, 0.5f, 0.25f, 0.1f};
    // The factor 0.9999 holds quarter at 3 or below even with the slider at 1, so quarter + 1
    // stays inside the five entries. A slider of 0.125 gives about half a quarter, and the
    // temperature is then midway between 0.28 and 0.4, near 0.34.
    const float quarters = clamp01(call.slider(0)) * 4 * 0.9999f;
    const int quarter = int(quarters);
    const auto today = [=](const float(&year)[5]) {
        return std::vector<float>{mix(year[quarter], year[quarter + 1], quarters - float(quarter))};
    };
    const std::vector<float> shapes = call.shapes();

    OperatorChain chain(call);
    chain.run("ColorPalette", 0.4f,
              {today(palette[0]), today(palette[1]), today(palette[2]), today(palette[3]), today(palette[4]),
               today(palette[5]), today(palette[6]), today(palette[7]), fullOpacity, shapes});
    // Rows in the order ColorTemperature reads them: slider, mask curve, opacity, then the shapes
    // in row 3.
    chain.run("ColorTemperature", 0.6f, {today(temperature), evenCurve, fullOpacity, shapes});
    chain.run("LightShadow", 0.8f, {{1}, {0}, today(highlights), {0.5f}, fullOpacity, shapes});
    return chain.blendOver();
}

// What a polarising filter does to a landscape: clear details, strong colours, a dark sky.
OPERATOR(Polfilter, .radius = ofSlider(500), .geometry = 4, .onlyCPU = true)
{
    const float details = call.slider(0), light = call.slider(1), colour = call.slider(2), shade = 1 - 0.4f * light;
    OperatorChain chain(call);
    // With details at 0 the strength is 0.25, the point at which LocalContrast is neutral.
    chain.run("LocalContrast", 0.4f,
              controls::LocalContrast{.radius = 1, .strength = 0.75f * details + 0.25f, .mask = midtoneCurve});
    chain.run("SoftContrast", 0.6f, controls::SoftContrast{.smoothing = 1, .strength = 0.5f - 0.15f * details});
    chain.run("LightShadow", 0.7f, controls::LightShadow{.lights = light});
    chain.run("ColorLightShadow", 0.8f, controls::ColorLightShadow{.lights = colour});
    // Pairs of input and output. The points below white are scaled by shade: with light at 1, 0.8
    // falls to 0.48 while white stays at 1.
    chain.run("GradationLagrange", 0.9f,
              {{0, 0, 0.2f, 0.2f * shade, 0.4f, 0.4f * shade, 0.6f, 0.6f * shade, 0.8f, 0.8f * shade, 1, 1}});
    // Measured on what the steps so far have made, not on the input, so it has to stay between the
    // curve and the next run. After a failed step nothing is measured.
    if (chain.result() == MP_SUCCESS)
        MP_getMinMaxLuminance(float(call.width), float(call.height), chain.picture(), &chain.params.lummin,
                              &chain.params.lummax);
    chain.run("automaticbwpoint", 0.95f, {});
    return chain.blendOver();
}

// Brightness and colour of the whites and of the blacks, each by a curve that leaves the other half alone.
OPERATOR(BWcorrection, .geometry = 9, .onlyCPU = true)
{
    const auto strength = [&](int row) { return 1.1f * call.signedSlider(row); };
    // The points up to 0.5 lie on the diagonal. With k = 1, 0.65 goes to 0.74 and 0.8 to 0.95.
    const auto whites = [](float k) {
        return std::vector<float>{0, 0, 0.2f, 0.2f, 0.5f, 0.5f, 0.65f, 0.65f + 0.09f * k, 0.8f, 0.8f + 0.15f * k,
                                  1, 1};
    };
    const auto blacks = [](float k) {
        return std::vector<float>{0,    0, 0.2f, 0.2f + 0.15f * k, 0.35f, 0.35f + 0.09f * k, 0.5f, 0.5f, 0.8f,
                                  0.8f, 1, 1};
    };
    OperatorChain chain(call);
    const auto correct = [&](int row, const auto& curve, float coloured, float done) {
        const float light = strength(row);
        // The sign turns here: a strength of 1 in row + 1 makes cyan -1, which lowers the second
        // and third curves by half that and leaves the first alone.
        const float cyan = -strength(row + 1), magenta = -strength(row + 2), yellow = -strength(row + 3);
        if (std::max({std::fabs(cyan), std::fabs(magenta), std::fabs(yellow)}) > 0.001f)
            chain.run("ColorGradation", coloured,
                      {curve((yellow + magenta) / 2), curve((yellow + cyan) / 2), curve((magenta + cyan) / 2)});
        if (std::fabs(light) > 0.001f)
            chain.run("GradationLagrange", done, {curve(light)});
    };
    // Whites take rows 0 to 3, blacks rows 4 to 7; a group at rest adds no step.
    correct(0, whites, 0.3f, 0.5f);
    correct(4, blacks, 0.8f, 0.9f);
    return chain.blendOver();
}
