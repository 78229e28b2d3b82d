/*
 * Builds the optimizer steps: one for noise, and up to four for tones, clarity, colour and
 * sharpness, in this order. A step measures the picture when it runs, so it judges what the
 * earlier steps have made of it. The measure becomes an amount, withTrend adds the user's trend,
 * and the result is the strength from which the kernel calls follow. The style shapes tones,
 * clarity and colour, but neither noise nor sharpness.
 */
#include "postprocessing/run/optimizer.h"

#include "core/colour.h"
#include "core/pictures/image_estimates.h"
#include "core/settings.h"
#include "model/progress_phases.h"

#include <algorithm>
#include <cmath>

namespace {

// The style changes what follows from the measures.
struct Style
{
    // The power works on a base between 0.3 and 0.7, so a higher one lowers the middle: 2 turns
    // 0.5 into 0.25. The other two are offsets from the neutral 0.5, reached at full strength.
    float midtonePower, lights, shadows;
    // The first part grows with the size of the original, the second is there at any size.
    float radiusBySize, radius; // of the local contrast; 0, 0: without
    float contrast, contrastPower;
    // The base is added whatever the strength, so even strength 0 has an effect where it isn't 0.
    float softDetail, softDetailBase; // 0, 0: without
    // A factor, and an exponent for a base between 0.2 and 0.8, where a higher exponent means less
    // colour.
    float colour, colourPower;
};

// clang-format off
constexpr Style styles[] = { // by `optimizeType`
    // tones               local contrast            soft detail  colour
    {1,     0,     0,      0.8f, 0.2f,  1,     1.4f, 0,     0,    1,    1},    // natural
    {1.2f,  0,     0,      0,    0,     0,     0,    1,     0,    1,    0.9f}, // brilliant
    {0.75f, -0.4f, -0.1f,  0.6f, 0.15f, 1,     1,    0.25f, 0.5f, 1,    1.1f}, // fine
    {1,     0,     0,      0.1f, 0.1f,  0.25f, 1,    0,     0,    1,    1.2f}, // soft
    {1,     0.1f,  -0.1f,  0.8f, 0.2f,  1,     1.4f, 1,     0,    1,    0.9f}, // intense
    {0.9f,  0,     0,      0.6f, 0.2f,  0.4f,  1.5f, 0,     0,    1,    2},    // muted colours
    {0.4f,  0.25f, 0,      0.2f, 0.1f,  0.4f,  1.5f, 0,     0,    0.5f, 2.5f}, // high key
    {2,     0,     -0.4f,  0.8f, 0.2f,  0.4f,  1.5f, 0,     0,    1,    1.5f}, // low key
};
// clang-format on

// --- What each optimizer does, with a strength of 0..1 ---

std::vector<StepCall> balanceTones(float strength, const Style& style, float scaling, const PictureView& picture,
                                   ProgressShare progress)
{
    // Strengths of 0, 0.5 and 1 give 0.3, 0.5 and 0.7 before the style's power. From 0.5 upwards
    // the gamma takes the value as it is. Below that the other kernel gets 2 * middle - 0.5, so
    // 0.4 becomes 0.3, and it nears 0.5 where the two meet.
    const float middle = std::pow(strength * 0.4f + 0.3f, style.midtonePower);
    std::vector<StepCall> calls;
    if (middle >= 0.5f)
        calls.emplace_back("MP_calcPixelBasicTools", scaling,
                           controls::BasicTools{.gamma = middle, .mask = midtoneCurve}, progress);
    else
        calls.emplace_back("MP_calcPixelDynamicLuminance", scaling, controls::DynamicLuminance{2 * middle - 0.5f},
                           progress);

    if (style.lights != 0 || style.shadows != 0)
        calls.emplace_back("MP_calcPixelLightShadow", scaling,
                           controls::LightShadow{.lights = 0.5f + style.lights * strength,
                                                 .shadows = 0.5f + style.shadows * strength},
                           progress);

    MP_Params measured;
    // Measured once, before either call has run, so both work with the same range.
    measureExtremes(picture, measured);
    for (StepCall& call : calls) {
        call.params.lummin = measured.lummin;
        call.params.lummax = measured.lummax;
    }
    return calls;
}

std::vector<StepCall> clarify(float strength, const Style& style, float scaling, const PictureView& picture,
                              ProgressShare progress)
{
    // Large pictures have large structures.
    constexpr double largeMegapixels = 18;
    // Dividing by the squared scaling gives the size of the original: 1.125 megapixels at a
    // scaling of 0.25 count as 18. Thus a reduced picture gets the same radius as the full one.
    const double megapixels = double(picture.size()) / (double(scaling) * scaling) / 1'000'000;
    // From 18 megapixels on the radius grows no further. The natural style has 0.8 * 0.5 + 0.2 =
    // 0.6 at 9 megapixels and 1 from 18 on.
    const float size = std::min(float(megapixels / largeMegapixels), 1.f);
    std::vector<StepCall> calls;
    if (style.radius > 0)
        calls.emplace_back(
            "MP_calcPixelLocalContrast", scaling,
            controls::LocalContrast{.radius = style.radiusBySize * size + style.radius,
                                    .strength = style.contrast * std::pow(strength, style.contrastPower),
                                    .mask = midtoneCurve},
            progress);
    // The exponent is about a cube root, so weak strengths already show: 0.125 counts as about
    // 0.5, which in the fine style makes 0.25 * 0.5 + 0.5 = 0.625.
    if (style.softDetail > 0)
        calls.emplace_back("MP_calcPixelSoftDetail", scaling,
                           controls::SoftContrast{.smoothing = 0.5f,
                                                  .strength = style.softDetail * std::pow(strength, 0.333f) +
                                                              style.softDetailBase},
                           progress);
    return calls;
}

std::vector<StepCall> enliven(float strength, const Style& style, float scaling, ProgressShare progress)
{
    // A strength of 0.5 gives a base of 0.5. The natural style leaves it there, and the muted one
    // squares it to 0.25.
    const float intensity = style.colour * std::pow(strength * 0.6f + 0.2f, style.colourPower);
    return {{"MP_calcPixelColorIntensity", scaling, Rows{{intensity}, evenCurve, fullOpacity}, progress}};
}

std::vector<StepCall> sharpen(float strength, float scaling, ProgressShare progress)
{
    return {{"MP_calcPixelHDLumSharpen", scaling, controls::SimilarityFilter{strength, 0.112f}, progress}};
}

// --- How strongly each would act by itself ---

float noiseAmount(const PictureView& picture, float scaling)
{
    const float noise = MP_estimateDeNoise(picture.width, picture.height, picture.pixels, 2);
    // Squaring the root again makes this the noise times the scaling, at most 1: noise of 0.4 at
    // half size counts as 0.2.
    const float root = clamp01(std::sqrt(scaling) * std::sqrt(noise));
    return root * root;
}

float toneAmount(const PictureView& picture)
{
    // An estimate of 0.5 gives the middle amount 0.5. Lower estimates raise it, up to 0.75 at 0,
    // and an estimate of 1 leaves 0.25.
    return clamp01((1 - MP_estimateGamma(picture.width, picture.height, picture.pixels)) * 0.5f + 0.25f);
}

float clarityAmount(const PictureView& picture)
{
    const float contrast = clamp01(10 * MP_estimateContrast(picture.width, picture.height, picture.pixels));
    // Flat pictures get the most: no contrast gives 0.5. An estimate of 0.025 becomes 0.25 and
    // then 0.5 * 0.5 * 0.5 * 0.5 = 0.0625, which is raised to the minimum of 0.25.
    return std::clamp(std::pow(1 - std::sqrt(contrast), 3.f) * 0.5f, 0.25f, 1.f);
}

float colourAmount(const PictureView& picture)
{
    const float colour = MP_estimateColor(picture.width, picture.height, picture.pixels);
    // Pale pictures get more. With the limits on the estimate the amount stays between about 0.25
    // and 0.65.
    return (1 - std::pow(std::clamp(colour, 0.01f, 0.99f), 0.35f)) * 0.5f + 0.25f;
}

float sharpnessAmount(const PictureView& picture)
{
    // From an estimate of 0.04 on, the picture counts as sharp and gets the minimum of 0.25; 0.02
    // gives 0.5 * 0.75 + 0.25 = 0.625.
    return clamp01(1 - MP_estimateSharpen(picture.width, picture.height, 3, picture.pixels) / 0.04f) * 0.75f +
           0.25f;
}

float withTrend(const FinishingSettings& settings, OptimizerKind kind,
                const FinishingSettings::Optimizer& optimizer, float amount)
{
    // The proposal is the bare amount. The trend is added afterwards, so it doesn't shift what is
    // reported.
    if (settings.proposal && !MP_UI_GetBatchMode())
        settings.proposal(kind, amount);
    // The strength formulas count on 0..1, and a trend can lead out of it: 0.3 + 0.9 becomes 1.
    return clamp01(optimizer.trend + amount);
}

} // namespace

std::vector<ChainStep> denoiseOptimizer(const FinishingSettings& settings, float scaling)
{
    if (!settings.denoise.on || MP_UI_GetAnimationRunning() || MP_UI_GetTypeBrowserActive())
        return {};
    const ProgressShare progress{PhaseAutoDenoise};
    // The measured amount needs no place in the fingerprint, since it follows from the incoming
    // picture. The trend does, because it comes from outside.
    return {{dockText("optimale Entrauschung"), "Optimizer DeNoise", progress,
             fingerprint(DenoiseOptimizer, {settings.denoise.trend}), [=](const PictureView& picture) {
                 const float amount =
                     withTrend(settings, DenoiseOptimizer, settings.denoise, noiseAmount(picture, scaling));
                 const auto pass = [&](float strength, float quality) {
                     return StepCall("MP_calcPixelDeNoiseLumHD", scaling,
                                     controls::SimilarityFilter{strength, quality}, progress);
                 };
                 // The second pass cleans up with a third of the strength and half the second
                 // control: an amount of 0.6 runs as 0.6 and then about 0.2.
                 return std::vector{pass(amount, 0.112f), pass(amount * 0.3333f, 0.056f)};
             }}};
}

std::vector<ChainStep> otherOptimizers(const FinishingSettings& settings, float scaling)
{
    // A type outside the table takes its nearest end instead of reading beyond it.
    const int type = std::clamp(settings.optimizeType, 0, int(std::size(styles)) - 1);
    const Style style = styles[type];
    using Calls = std::function<std::vector<StepCall>(float, const PictureView&, ProgressShare)>;
    // One optimizer: `measure` judges the picture, and `calls` turns the strength after the trend
    // into kernel calls.
    struct Entry
    {
        const char *name, *logTitle;
        OptimizerKind kind;
        FinishingSettings::Optimizer optimizer;
        float share; // of the progress
        float (*measure)(const PictureView&);
        Calls calls;
    };
    std::vector<Entry> entries = {
        {"optimaler Tonwert", "Optimizer Gamma", GammaOptimizer, settings.gamma, 0.1f, toneAmount,
         [=](float strength, const PictureView& picture, ProgressShare progress) {
             return balanceTones(strength, style, scaling, picture, progress);
         }},
        {"optimale Klarheit", "Optimizer Contrast", ContrastOptimizer, settings.contrast, 0.2f, clarityAmount,
         [=](float strength, const PictureView& picture, ProgressShare progress) {
             return clarify(strength, style, scaling, picture, progress);
         }},
        {"optimale Dynamik", "Optimizer Color", ColourOptimizer, settings.color, 0.1f, colourAmount,
         [=](float strength, const PictureView&, ProgressShare progress) {
             return enliven(strength, style, scaling, progress);
         }},
        {"optimale Schärfe", "Optimizer Sharpen", SharpenOptimizer, settings.sharpen, 0.6f, sharpnessAmount,
         [=](float strength, const PictureView&, ProgressShare progress) {
             return sharpen(strength, scaling, progress);
         }},
    };
    // This has to come before the sum, so that the shares of those that are left fill the whole
    // phase.
    std::erase_if(entries, [](const Entry& entry) {
        return !entry.optimizer.on || (entry.kind == SharpenOptimizer && MP_UI_GetAnimationRunning());
    });
    float whole = 0, done = 0;
    for (const Entry& entry : entries)
        whole += entry.share;

    std::vector<ChainStep> steps;
    for (const Entry& entry : entries) {
        // With only tones and sharpness on, the whole is 0.7: tones take the first 0.14 of the
        // phase and sharpness the other 0.86. Without entries the loop doesn't run, so nothing is
        // divided by 0.
        const ProgressShare progress{PhaseAutoOptimizer, done / whole, entry.share / whole};
        done += entry.share;
        // The type is part of the fingerprint because another style changes the calls at the same
        // trend. The lambda copies the entry, as `entries` is gone when the step runs.
        steps.push_back(
            {dockText(entry.name), entry.logTitle, progress,
             fingerprint(entry.kind, {entry.optimizer.trend, float(type)}), [=](const PictureView& picture) {
                 const float amount = entry.measure(picture);
                 return entry.calls(withTrend(settings, entry.kind, entry.optimizer, amount), picture, progress);
             }});
    }
    return steps;
}
