/*
 * Translates one entry of a chain into the operator calls that carry it out. entryPasses() puts an
 * optional contrast pass first, then the operator itself, and last an optional black and white
 * point pass. Tone mapping and some denoisers are spread over several passes by helpers of their
 * own; for those denoisers a preview makes do with one call. Each call holds its own copy of the
 * parameters, so the helpers go on changing theirs between passes, and the order of these changes
 * matters.
 */
#include "postprocessing/run/entry_passes.h"

#include "core/operator_registry.h"
#include "core/settings.h"

#include <algorithm>
#include <cmath>

namespace {

// Clears the rows first, so that no control of an earlier operator remains where the new rows set
// nothing.
void setControls(MP_Params& params, const Rows& rows)
{
    for (auto& row : params.p)
        std::ranges::fill(row, 0.f);
    setRows(params, rows);
}

// Raises the local contrast where the operator itself will work.
StepCall contrastBefore(const SPPOperator& entry, MP_Params params, ProgressShare progress)
{
    // The blend row is looked for just before the geometry row. A row outside the entry or of
    // another kind yields no values, and the opacity is then 100.
    const int geometry = MP_getGeometryParamIndex(entry.sKernel.toLatin1());
    const auto control = [&](int row, ParameterKind kind) -> std::vector<float> {
        if (row < 0 || row >= int(entry.vParameters.size()) || entry.vParameters[size_t(row)].eType != kind)
            return {};
        const auto& values = entry.vParameters[size_t(row)].pfValues;
        return {values.begin(), values.end()};
    };
    const std::vector<float> blend = control(geometry - 1, BlendParameter);
    const float opacity = blend.empty() ? 100 : blend[1];
    setControls(
        params,
        {{0.4f}, {0}, curveOfHeights({1, 1, 1, 1, 0.8f, 1}), {0, opacity}, control(geometry, GeometryParameter)});
    return {"MP_calcPixelLocalContrast", params, progress};
}

// A first pass of tone mapping, milder repetitions of it, and pairs of sharpening and denoising that give depth.
std::vector<StepCall> toneMappingPasses(const char* kernel, MP_Params params, ProgressShare progress)
{
    enum Row { Base, Intensity, Shapes, FirstRadius, SecondRadius, OwnShapes = 7 };
    const int repetitions = MP_UI_GetTonemappingMultipleMode(), levels = MP_UI_GetTM3d();
    constexpr int toned = 20; // units of progress, once the tone mapping is done; each later pass has one
    // With 2 levels there are 25 units of 0.04 each: 20 for the tone mapping and 5 for the passes
    // that follow it.
    const float unit = 1.f / float(toned + 2 * levels + 1);
    const auto share = [&](int from, int to) { return progress.part(float(from) * unit, float(to) * unit); };
    const auto oneUnit = [&](int from) { return share(from, from + 1); };
    // Read before the repetitions set both radii to 0; the sharpening and denoising below still
    // need it.
    const float radius = std::max(params.p[FirstRadius][0], params.p[SecondRadius][0]);

    std::vector<StepCall> passes;
    float& intensity = params.p[Intensity][0];
    // Leaves 0 and 1 as they are and lowers what lies between: 0.5 becomes about 0.33.
    if (repetitions >= 1)
        intensity = intensity * std::pow(intensity, 2.71f) + (1 - intensity) * intensity;
    passes.emplace_back(kernel, params, share(0, toned - repetitions));
    for (int k = 0; k < repetitions; ++k) {
        params.p[Base][0] = params.p[FirstRadius][0] = params.p[SecondRadius][0] = 0;
        // Draws the intensity towards 0.5: from 1 it goes to 0.75, 0.625 and so on.
        intensity = intensity * 0.5f + 0.25f;
        passes.emplace_back(kernel, params, oneUnit(toned - repetitions + k));
        passes.back().plainLuminance = true;
    }
    if (levels < 1)
        return passes;

    // The pairs grow stronger from level to level. For 2 levels the divisor is 3.4 and the
    // intensities are about 0.29 and 0.59; the sharpening after the loop repeats the last one.
    const float divisor = (1.7f - float(levels - 2) / 18) * float(levels);
    std::ranges::copy(params.p[OwnShapes], params.p[Shapes]);
    params.p[Base][0] = radius;
    for (int k = 0; k < levels; ++k) {
        intensity = float(k + 1) / divisor;
        passes.emplace_back("MP_calcPixelSubSharpen", params, oneUnit(toned + 2 * k));
        passes.emplace_back("MP_calcPixelSubDeNoiseAverage", params, oneUnit(toned + 2 * k + 1));
    }
    passes.emplace_back("MP_calcPixelSubSharpen", params, oneUnit(toned + 2 * levels));
    return passes;
}

// What the first pass leaves, a second one finds more easily.
std::vector<StepCall> twoDenoisePasses(const char* kernel, const MP_Params& params, ProgressShare progress,
                                       bool isUltra)
{
    enum Row { Strength, Detail, Blend = 3 };
    MP_Params first = params, second = params;
    // Only the second pass keeps the entry's blending, which would otherwise take effect twice. A
    // strength of 0.6 falls to 0.2 there; a detail of 0.4 becomes 0.2, or 0.55 for the ultra kind.
    setRow(first, Blend, fullOpacity);
    second.p[Strength][0] *= 0.33333f;
    second.p[Detail][0] = isUltra ? second.p[Detail][0] * 0.75f + 0.25f : second.p[Detail][0] * 0.5f;
    return {{kernel, first, progress.part(0, 0.75f)},
            {isUltra ? "MP_calcPixelDeNoiseLumHD" : kernel, second, progress.part(0.75f, 1)}};
}

// Ever weaker passes, until there is nothing left to do. Only the last one blends as the entry says.
std::vector<StepCall> fadingDenoisePasses(const char* kernel, const MP_Params& params, ProgressShare progress)
{
    enum Row { Strength, Detail, Passes, Blend = 4 };
    constexpr double fading = 0.9659, weakest = 0.001;   // half the strength after 20 passes
    const int most = int(params.p[Passes][0] * 199 + 1); // 1..200
    // The first strength goes in unchecked, so there is one pass even at strength 0.
    std::vector<float> strengths = {params.p[Strength][0]};
    while (int(strengths.size()) < most) {
        const double next = params.p[Strength][0] * std::pow(fading, double(strengths.size()));
        // Strength 1 can use all 200 passes, while 0.5 ends after 180 at the latest.
        if (next <= weakest)
            break;
        strengths.push_back(float(next));
    }
    const float share = 1.f / float(strengths.size() + 1);
    std::vector<StepCall> passes;
    for (size_t k = 0; k < strengths.size(); ++k) {
        MP_Params own = params;
        own.p[Strength][0] = strengths[k];
        // Halves the detail with each pass: 0.8, 0.4, 0.2.
        own.p[Detail][0] *= std::pow(0.5f, float(k));
        if (k + 1 < strengths.size())
            setRow(own, Blend, fullOpacity);
        passes.emplace_back(kernel, own, progress.part(float(k + 1) * share, float(k + 2) * share));
    }
    return passes;
}

} // namespace

std::vector<StepCall> entryPasses(const SPPOperator& entry, MP_Params params, ProgressShare progress, bool preview)
{
    const QByteArray name = entry.sKernel.toLatin1();
    // Points into the name, which therefore has to live until the calls have made their own
    // copies.
    const char* const kernel = name.constData();
    std::vector<StepCall> passes;
    // The contrast pass takes the first half of the entry's progress, and the operator's passes
    // share the rest.
    if (entry.iprecalcSmooth >= 1) {
        passes.push_back(contrastBefore(entry, params, progress.part(0, 0.5f)));
        progress = progress.part(0.5f, 1);
    }

    setControls(params, {});
    setRows(params, entry);

    std::vector<StepCall> own;
    if (MP_isToneMappingKernel(kernel))
        own = toneMappingPasses(kernel, params, progress);
    else if (MP_needsOriginal(kernel)) {
        own.emplace_back(kernel, params, progress);
        own.back().readsOriginal = true;
    } else if (!preview && (name == "MP_calcPixelDeNoiseLumHD" || name == "MP_calcPixelDeNoiseLumClassHD"))
        own = twoDenoisePasses(kernel, params, progress, false);
    else if (!preview && name == "MP_calcPixelDeNoiseLumUHD")
        own = twoDenoisePasses(kernel, params, progress, true);
    else if (!preview && name == "MP_calcPixelDeNoiseLumIterHD")
        own = fadingDenoisePasses(kernel, params, progress);
    else
        own.emplace_back(kernel, params, progress);
    passes.insert(passes.end(), own.begin(), own.end());

    if (entry.bCalcBW) {
        // The point pass gets none of the entry's controls, and it is told the extremes of the
        // picture instead.
        setControls(params, {});
        passes.emplace_back("MP_calcPixelbwpoint", params);
        passes.back().readsExtremes = true;
    }
    return passes;
}
