/*
 * Turns the film settings into at most one chain step, whose kernel calls are put together only
 * when the step runs. The values that go through `value` are blended from neutral towards the
 * film's own by the intensity, and an effect that stays neutral makes no call. The calls keep a
 * fixed order, from hue exposure and palette over gradation, tones and detail to grain, and each
 * works on what the former one left.
 */
#include "postprocessing/run/film_look.h"

#include "core/settings.h"

#include <cmath>

static std::vector<StepCall> filmCalls(const FinishingSettings& settings, float scaling)
{
    using namespace FilmValue;
    const float intensity = settings.filmIntensity;
    // With intensity 0.5, a film value of 0.9 and neutral 0.5 give 0.25 + 0.45 = 0.7; at intensity
    // 0 only the neutral value is left.
    const auto value = [&](int place, float neutral = 0) {
        return neutral * (1 - intensity) + intensity * settings.film[size_t(place)];
    };
    const auto differs = [](float a, float b) { return std::abs(a - b) >= 0.001f; };
    std::vector<StepCall> calls;
    const auto add = [&](const char* kernel, const Rows& rows) { calls.emplace_back(kernel, scaling, rows); };

    if (const float hue = value(HueExposure); hue > 0.005f) {
        // A hue of 0.5 gives q = 0.25 and the rows 0.25, 0.45, 0.75, 0.3, 0.25, 0.25.
        const float q = 0.5f * (1 - hue);
        add("MP_calcPixelHueExpose", {{q}, {q + 0.4f * hue}, {q + hue}, {q + 0.1f * hue}, {q}, {q}, fullOpacity});
    }

    Rows palette;
    bool isColoured = false;
    for (int i = 0; i < paletteColours; ++i) {
        const float offset = value(Palette + i, 0.5f) - 0.5f;
        // The power lifts small offsets: 0.0625 becomes 0.125, hence 0.625. It needs the absolute
        // value, as a negative base has no real result here, and copysign brings the direction
        // back.
        palette.push_back({0.5f + std::copysign(std::pow(std::abs(offset), 0.75f), offset)});
        isColoured |= differs(palette.back()[0], 0.5f);
    }
    palette.push_back(fullOpacity);
    if (isColoured)
        add("MP_calcPixelColorPalette", palette);

    // With g = 0.1 the heights are 0, 0.1, 0.35, 0.65, 0.9, 1: steeper in the middle, with both
    // ends fixed.
    if (const float g = value(Gradation); differs(g, 0))
        add("MP_calcPixelGradationLagrange",
            {curveOfHeights({0, 0.2f - g, 0.4f - 0.5f * g, 0.6f + 0.5f * g, 0.8f + g, 1}), fullOpacity});
    if (const float a = value(Brightness, 0.5f), b = value(Contrast, 0.5f); differs(a, 0.5f) || differs(b, 0.5f))
        add("MP_calcPixelBasicTools", controls::BasicTools{.brightness = a, .contrast = b});
    // The sign chooses between smoothing and sharpening, and the kernel gets only the magnitude.
    if (const float detail = value(Detail); differs(detail, 0))
        add(detail < 0 ? "MP_calcPixelDeNoiseAverage" : "MP_calcPixelSharpen",
            {{std::abs(detail)}, evenCurve, fullOpacity});
    if (const float colour = value(Saturation, 0.5f); differs(colour, 0.5f))
        add("MP_calcPixelColorIntensity", {{colour}, evenCurve, fullOpacity});
    if (const float temperature = value(Temperature, 0.36f); differs(temperature, 0.36f))
        add("MP_calcPixelColorTemperature", {{temperature}, evenCurve, fullOpacity});
    // Grain bypasses `value`, so it has its full amount even at a low film intensity.
    if (differs(settings.filmGrain, 0))
        add("MP_calcPixelAddGrain", controls::AddGrain{settings.filmGrain, settings.film[GrainCharacter],
                                                       curveOfHeights({1, 0.8f, 0.65f, 0.52f, 0.41f, 0.31f})});
    return calls;
}

std::vector<ChainStep> filmLook(const FinishingSettings& settings, float scaling)
{
    if (settings.filmType < 1)
        return {};
    // These are the settings that filmCalls reads. One that it reads in addition has to go in here
    // too, or an edit of it would leave the fingerprint unchanged.
    const size_t inputs = fingerprint(fingerprint(1, {settings.filmIntensity, settings.filmGrain}),
                                      std::span<const float>(settings.film));
    const char* const logTitle = MP_UI_GetFilmTypePrePost() ? "Prcoess Filmtype (Post)" : "Prcoess Filmtype (Pre)";
    // The lambda holds its own copy of the settings, so the step doesn't depend on the caller's
    // object.
    return {{dockText("Filmtyp"), logTitle, {}, inputs, [=](RunPicture&) { return filmCalls(settings, scaling); }}};
}
