/*
 * Turns the control values of a photo into a list of image operators and runs them over the
 * picture in place. StepPlan translates the values into three groups of steps and leaves out those
 * whose controls are neutral; each step works on what the one before it left, so the order of the
 * add() calls is the order of processing. developPicture measures the luminance weights before
 * each group that has steps and gives each step its parameters and its share of the progress. A
 * step that fails doesn't stop the later ones, but makes the answer false.
 */
#include "model/photo/raw_development.h"

#include "core/colour.h"
#include "core/dispatcher.h"
#include "core/pictures/image_statistics.h"
#include "core/row_bands.h"
#include "core/settings.h"
#include "model/photo/operator_calls.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace RawControl;

// An operator with its rows, and how long it takes compared with the others.
struct Step
{
    const char* name;
    // Only its ratio to the sum counts: of two steps with 1.3 and 3.9, the first gets a quarter of
    // the progress.
    float weight;
    Rows rows;
};

// Controls in their neutral position need no operator.
class Steps : public std::vector<Step>
{
public:
    // The caller builds the step even when it isn't needed, so its formulas must also work for
    // neutral values.
    void add(bool isNeeded, Step step)
    {
        if (isNeeded)
            push_back(std::move(step));
    }
};

// untouched() and tones() must share this value, or an untouched photo would get a temperature
// step.
constexpr float neutralTemperature = 0.34814814f; // 5700 K
// developPicture recognizes the brilliance step by the address of this text, not by its letters. A
// step must be named with this constant; an equal literal elsewhere may have another address.
constexpr const char* weighedGrey = "MP_calcPixelWeighedBW";

// More or less contrast of structures of one size, by the tones in which they lie.
Step localContrast(const float* control, float size, float weight)
{
    // `control` points to the first of four neighbours in the record, so the order of RawControl
    // matters here.
    const float value = control[0], shadows = control[1], midtones = control[2], lights = control[3];
    // The strength rises more steeply above 0.25, where both branches meet: 0.5 becomes 0.625 and
    // 1 becomes 1.375.
    const float strength = value > 0.25f ? 0.25f + 1.5f * (value - 0.25f) : value;
    // Inner tones take a quarter of a neighbour's share on top of their own. With shadows and
    // midtones at 1 that makes 1.25, which is why the heights are clamped below.
    std::array heights = {
        shadows, shadows + midtones / 4, midtones + shadows / 4, midtones + lights / 4, lights + midtones / 4,
        lights};
    for (float& height : heights)
        height = std::clamp(height, 0.f, 1.f);
    return {"MP_calcPixelLocalContrast", weight, controls::LocalContrast{size, strength, curveOfHeights(heights)}};
}

// The steps of a development, in three groups. Each group weighs the luminance of the picture anew.
class StepPlan
{
public:
    // Keeps a reference to the values, so the development must outlive the plan. `v` has to stay
    // declared before `quality` and `patience`, which are computed from it. With NoiseQuality at
    // 2/9 they become about 0.223 and 0.767.
    StepPlan(const RawDevelopment& development, float scaling)
        : v(development.values), autoFit(development.autoFit), size(std::sqrt(scaling)),
          quality(std::min(v[NoiseQuality] + 0.001f, 1.f)), patience(3 * v[NoiseQuality] + 0.1f)
    {
    }
    std::vector<Steps> groups() const { return {tones(), details(), sharpening()}; }

private:
    Steps tones() const;
    Steps details() const;
    Steps sharpening() const;

    // Deviations below a thousandth count as neutral, so a small rounding error in a stored value
    // costs no operator.
    bool differs(int control, float neutral) const { return std::abs(v[control] - neutral) >= 0.001f; }
    // Both ends are included. The controls between them must be neighbours in RawControl and have
    // their neutral position at 0.5.
    bool anyDiffers(int first, int last) const // from the middle
    {
        for (int i = first; i <= last; ++i)
            if (differs(i, 0.5f))
                return true;
        return false;
    }
    // 1 becomes 0.75 and 0 becomes 0.25, while 0.5 stays.
    float halved(int control) const { return (v[control] - 0.5f) * 0.5f + 0.5f; } // half as far from the middle

    const std::array<float, Count>& v;
    const bool autoFit;
    const float size;              // noise and sharpening shrink with the picture
    const float quality, patience; // of these two, and how much longer they take for it
};

Steps StepPlan::tones() const
{
    Steps steps;
    // A control at 0.5 gives about 0.435 at full size, and half of that with a scaling of 0.25.
    const float noise = std::pow(v[Noise], 1.2f) * size;
    steps.add(differs(Noise, 0),
              {"MP_calcPixelDeNoiseLumHD", 177.3f * patience * 0.75f, controls::SimilarityFilter{noise, quality}});
    // A second, weaker pass over the result of the first. The two share the weight as 3 to 1.
    steps.add(differs(Noise, 0), {"MP_calcPixelDeNoiseLumHD", 177.3f * patience * 0.25f,
                                  controls::SimilarityFilter{0.33333f * noise, 0.5f * quality}});
    // Two equal passes with half the weight each. The strength falls from 0.25 at a control of 0
    // to 0.0625 at 1.
    for (int i = 0; i < 2; ++i)
        steps.add(
            differs(Smooth, 0),
            {"MP_calcPixelLocalContrast", 147.5f / 2,
             controls::LocalContrast{.radius = 0.1f, .strength = 0.25f - std::pow(v[Smooth], 0.75f) * 0.1875f}});
    steps.add(differs(HotPixels, 0),
              {"MP_calcPixelDeNoiseMedian", 27.3f, {{v[HotPixels]}, midtoneCurve, fullOpacity}});
    steps.add(differs(Temperature, neutralTemperature),
              {"MP_calcPixelColorTemperature", 2.1f, {{v[Temperature]}, evenCurve, fullOpacity}});
    // Equal factors need no step, whatever their level. All three pairs are compared because small
    // differences add up: with 0.5, 0.5008 and 0.5016 only red and blue are far enough apart.
    steps.add(differs(Red, v[Green]) || differs(Green, v[Blue]) || differs(Red, v[Blue]),
              {"MP_calcPixelWhitebalance", 1.3f, {{0, 0, v[Red], v[Green], v[Blue]}, fullOpacity}});
    steps.add(differs(Aberration, 0),
              {"MP_calcPixelChromaticAberration", 29.1f, {{0.4f}, {v[Aberration]}, fullOpacity}});
    // The range includes CyanRed, which lies between the two in RawControl, though the operator
    // takes it first.
    steps.add(anyDiffers(MagentaGreen, YellowBlue),
              {"MP_calcPixelColorBalance",
               1.9f,
               {{halved(CyanRed)}, {halved(MagentaGreen)}, {halved(YellowBlue)}, fullOpacity}});
    // addBrilliance overwrites this first value with one that depends on the picture's mean
    // luminance.
    steps.add(differs(Brilliance, 0), {weighedGrey, 4.2f, {{v[Brilliance]}, fullOpacity}});
    steps.add(anyDiffers(Gamma, Contrast), {"MP_calcPixelBasicTools", 4.9f,
                                            controls::BasicTools{.contrast = v[Contrast], .gamma = halved(Gamma)}});
    steps.add(anyDiffers(Shadows, Lights),
              {"MP_calcPixelLightShadow", 3.6f, controls::LightShadow{.lights = v[Lights], .shadows = v[Shadows]}});
    steps.add(differs(BlackPoint, 0) || differs(WhitePoint, 1),
              {"MP_calcPixelmanualbwpoint", 0.5f, {{v[BlackPoint]}, {v[WhitePoint]}, fullOpacity}});
    return steps;
}

Steps StepPlan::details() const
{
    Steps steps;
    // Only the first of the four values decides: with Clarity at 0.25, changed shares for the
    // tones add no step.
    steps.add(differs(Clarity, 0.25f), localContrast(&v[Clarity], 1, 68.8f));
    steps.add(differs(MicroDetail, 0.25f), localContrast(&v[MicroDetail], 0.1f, 60.1f));
    steps.add(differs(ColourIntensity, 0.5f),
              {"MP_calcPixelColorIntensity", 3.8f, {{v[ColourIntensity]}, evenCurve, fullOpacity}});
    // The operator gets one row for each hue and then the opacity, so the last row must be pushed
    // after the loop.
    Step palette{"MP_calcPixelColorPalette", 14.5f, {}};
    for (int hue = Palette; hue < Vignette; ++hue)
        palette.rows.push_back({v[hue]});
    palette.rows.push_back(fullOpacity);
    steps.add(anyDiffers(Palette, Vignette - 1), palette);
    steps.add(anyDiffers(ColourShadows, ColourLights),
              {"MP_calcPixelColorLightShadow", 3.6f,
               controls::ColorLightShadow{.lights = v[ColourLights], .shadows = v[ColourShadows]}});
    // -1..1 around the middle. The power is taken of the absolute value, since a negative base
    // with a fractional exponent gives NaN, and the sign is put back afterwards. A control of 0.75
    // becomes about 0.624, and 1 becomes 0.85.
    const float vignette = (v[Vignette] - 0.5f) * 2;
    steps.add(differs(Vignette, 0.5f),
              {"MP_calcPixelVignette",
               4.9f,
               {{std::copysign(std::pow(std::abs(vignette), 1.5f), vignette) * 0.5f * 0.7f + 0.5f},
                {0},
                {1},
                {0.5f, 0.5f},
                {0, 0, 1, 1, 1},
                fullOpacity}});
    // Lens and rotation have a tolerance ten times finer than differs(): a rotation of 0.5005
    // still gets its step. autoFit alone adds none.
    const bool isBent = std::abs(v[Lens] - 0.5f) >= 0.0001f || std::abs(v[Rotation] - 0.5f) >= 0.0001f;
    steps.add(isBent || anyDiffers(Vertical, ScrollY), {"MP_calcPixelRAWGeometry",
                                                        23.8f,
                                                        {{v[Lens]},
                                                         {v[Vertical]},
                                                         {v[Horizontal]},
                                                         {v[Rotation]},
                                                         {v[Zoom] - 0.5f},
                                                         {v[Aspect]},
                                                         {v[ScrollX], v[ScrollY]},
                                                         {0.5f, 0.5f},
                                                         {float(autoFit)}}});
    return steps;
}

Steps StepPlan::sharpening() const
{
    Steps steps;
    steps.add(differs(Sharpen, 0),
              {"MP_calcPixelHDLumSharpen", 177 * patience, controls::SimilarityFilter{v[Sharpen] * size, quality}});
    return steps;
}

// Source and target are the same pixels, so whoever needs the former ones must copy them first.
int run(const Step& step, const PictureView& picture, MP_Params params, ProgressShare progress)
{
    return OpenCLManager::instance()->executeKernel(
        {step.name, picture.width, picture.height, picture.pixels, picture.pixels, params, progress});
}

// Lays a grey picture over the colours: the more of it, the more brilliance.
int addBrilliance(const Step& step, const PictureView& picture, MP_Params params, ProgressShare progress,
                  float brilliance, const LuminanceWeights& weights)
{
    const size_t values = picture.size() * 3;
    const PixelBuffer former = newPixels(values);
    if (!former)
        return MP_OUTOFMEMORY;
    // The operator overwrites the picture, but the mix below needs its colours.
    std::copy_n(picture.pixels, values, former.get());
    // Must be measured before the operator runs, while the picture still has its colours.
    const float mean = averageLuminance(picture.pixels, picture.width, picture.height, weights);
    // A brilliance of 0.5 and a mean of 0.25 give 0.0625.
    params.p[0][0] = brilliance * std::pow(mean, 1.5f);
    if (const int code = run(step, picture, params, progress))
        return code;
    // The root makes small values count more: a brilliance of 0.25 already gives half of
    // wholeShare.
    const int share = int(std::sqrt(brilliance) * wholeShare);
    forEachPixel(3 * picture.width, picture.height, [&](size_t i) { // each channel for itself
        picture.pixels[i] = uint16_t(mixWhole(former[i], picture.pixels[i], share));
    });
    return MP_SUCCESS;
}

} // namespace

// These values must agree with the neutral ones that StepPlan tests. A control that isn't neutral
// at 0.5 needs its exception in both places.
RawDevelopment RawDevelopment::untouched()
{
    RawDevelopment development{.autoFit = true};
    auto& v = development.values;
    v.fill(0.5f);
    for (const int control : {Noise, Smooth, HotPixels, Sharpen, Brilliance, BlackPoint, Aberration})
        v[control] = 0;
    v[Red] = v[Green] = v[Blue] = v[WhitePoint] = 1;
    // Only the first value of each four; the shares for the tones stay at 0.5.
    v[Clarity] = v[MicroDetail] = 0.25f;
    v[Temperature] = neutralTemperature;
    v[NoiseQuality] = 2.f / 9;
    return development;
}

// `control` must be below Count, as the array doesn't check it. A stored 1.7 becomes 1; without a
// value, Clarity goes back to 0.25.
void RawDevelopment::takeStored(int control, std::optional<float> value)
{
    values[control] = value ? std::clamp(*value, 0.f, 1.f) : untouched().values[control];
}

bool developPicture(const RawDevelopment& development, const PictureView& picture, float scaling,
                    const LuminanceSettings& luminance, ProgressShare progress)
{
    const ScopedSetting<int> quiet(MP_UI_GetTimingLog, MP_UI_SetTimingLog, 0);
    const ScopedSetting<int> wrapped(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, development.panorama);
    const std::vector<Steps> groups = StepPlan(development, scaling).groups();
    // The sum must be known before the first step can get its share. Without steps it stays 0, but
    // then nothing is divided by it.
    float total = 0, done = 0;
    for (const Steps& group : groups)
        for (const Step& step : group)
            total += step.weight;

    bool isComplete = true;
    for (const Steps& group : groups) {
        if (group.empty())
            continue;
        // Measured on the pixels as the earlier groups left them, so details and sharpening follow
        // the new tones.
        const LuminanceWeights weights = chosenWeights(luminance, picture.pixels, picture.width, picture.height);
        for (const Step& step : group) {
            // Made afresh for each step, so that no row of the one before remains.
            MP_Params params = operatorParams(scaling);
            params.lumr = weights.red;
            params.lumg = weights.green;
            params.lumb = weights.blue;
            setRows(params, step.rows);
            // With weights of 2.1 and 4.9, the second step covers 0.3 to 1.
            const ProgressShare share = progress.part(done / total, (done + step.weight) / total);
            const int code = step.name == weighedGrey ? addBrilliance(step, picture, params, share,
                                                                      development.values[Brilliance], weights)
                                                      : run(step, picture, params, share);
            // A failed step is remembered, and its weight still counts as done, so the progress
            // stays in line.
            isComplete &= code == MP_SUCCESS;
            done += step.weight;
        }
    }
    return isComplete && !MP_UI_GetAbort(); // aborted operators do nothing, and call that a success
}
