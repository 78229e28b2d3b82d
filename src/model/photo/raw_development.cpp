#include "model/photo/raw_development.h"

#include "core/colour.h"
#include "core/dispatcher.h"
#include "core/pictures/image_statistics.h"
#include "core/pictures/picture_sizes.h"
#include "core/progress.h"
#include "core/row_bands.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/timing_log.h"

#include <algorithm>
#include <cmath>
#include <QCoreApplication>

namespace {

using namespace RawControl;

// An operator with its rows, and how long it takes compared with the others.
struct Step
{
    const char* name;
    float weight;
    Rows rows;
};

// Controls in their neutral position need no operator.
class Steps : public std::vector<Step>
{
public:
    void add(bool isNeeded, Step step)
    {
        if (isNeeded)
            push_back(std::move(step));
    }
};

constexpr float neutralTemperature = 0.34814814f; // 5700 K
constexpr const char* weighedGrey = "MP_calcPixelWeighedBW";

// More or less contrast of structures of one size, by the tones in which they lie.
Step localContrast(const float* control, float size, float weight)
{
    const float value = control[0], shadows = control[1], midtones = control[2], lights = control[3];
    const float strength = value > 0.25f ? 0.25f + 1.5f * (value - 0.25f) : value;
    std::array heights = {
        shadows, shadows + midtones / 4, midtones + shadows / 4, midtones + lights / 4, lights + midtones / 4,
        lights};
    for (float& height : heights)
        height = std::clamp(height, 0.f, 1.f);
    return {"MP_calcPixelLocalContrast", weight, {{size}, {strength}, curveOfHeights(heights), fullOpacity}};
}

// The whole development. Each group weighs the luminance of the picture anew.
std::vector<Steps> stepsFor(const RawDevelopment& development, float scaling)
{
    const auto& v = development.values;
    const auto differs = [&](int control, float neutral) { return std::abs(v[control] - neutral) >= 0.001f; };
    const auto anyDiffers = [&](int first, int last) {
        for (int i = first; i <= last; ++i)
            if (differs(i, 0.5f))
                return true;
        return false;
    };
    const auto halved = [&](int control) { return (v[control] - 0.5f) * 0.5f + 0.5f; };
    const float size = std::sqrt(scaling), quality = std::min(v[NoiseQuality] + 0.001f, 1.f);
    const float patience = 3 * v[NoiseQuality] + 0.1f;

    Steps tones;
    const float noise = std::pow(v[Noise], 1.2f) * size;
    tones.add(
        differs(Noise, 0),
        {"MP_calcPixelDeNoiseLumHD", 177.3f * patience * 0.75f, {{noise}, {quality}, evenCurve, fullOpacity}});
    tones.add(differs(Noise, 0), {"MP_calcPixelDeNoiseLumHD",
                                  177.3f * patience * 0.25f,
                                  {{0.33333f * noise}, {0.5f * quality}, evenCurve, fullOpacity}});
    for (int i = 0; i < 2; ++i)
        tones.add(differs(Smooth, 0),
                  {"MP_calcPixelLocalContrast",
                   147.5f / 2,
                   {{0.1f}, {0.25f - std::pow(v[Smooth], 0.75f) * 0.1875f}, evenCurve, fullOpacity}});
    tones.add(differs(HotPixels, 0),
              {"MP_calcPixelDeNoiseMedian", 27.3f, {{v[HotPixels]}, midtoneCurve, fullOpacity}});
    tones.add(differs(Temperature, neutralTemperature),
              {"MP_calcPixelColorTemperature", 2.1f, {{v[Temperature]}, evenCurve, fullOpacity}});
    tones.add(std::abs(v[Red] - v[Green]) >= 0.001f || std::abs(v[Green] - v[Blue]) >= 0.001f ||
                  std::abs(v[Red] - v[Blue]) >= 0.001f,
              {"MP_calcPixelWhitebalance", 1.3f, {{0, 0, v[Red], v[Green], v[Blue]}, fullOpacity}});
    tones.add(differs(Aberration, 0),
              {"MP_calcPixelChromaticAberration", 29.1f, {{0.4f}, {v[Aberration]}, fullOpacity}});
    tones.add(anyDiffers(MagentaGreen, YellowBlue),
              {"MP_calcPixelColorBalance",
               1.9f,
               {{halved(CyanRed)}, {halved(MagentaGreen)}, {halved(YellowBlue)}, fullOpacity}});
    tones.add(differs(Brilliance, 0), {weighedGrey, 4.2f, {{v[Brilliance]}, fullOpacity}});
    tones.add(anyDiffers(Gamma, Contrast),
              {"MP_calcPixelBasicTools", 4.9f, {{0.5f}, {v[Contrast]}, {halved(Gamma)}, evenCurve, fullOpacity}});
    tones.add(anyDiffers(Shadows, Lights),
              {"MP_calcPixelLightShadow", 3.6f, {{1}, {0}, {v[Lights]}, {v[Shadows]}, fullOpacity}});
    tones.add(differs(BlackPoint, 0) || differs(WhitePoint, 1),
              {"MP_calcPixelmanualbwpoint", 0.5f, {{v[BlackPoint]}, {v[WhitePoint]}, fullOpacity}});

    Steps details;
    details.add(differs(Clarity, 0.25f), localContrast(&v[Clarity], 1, 68.8f));
    details.add(differs(MicroDetail, 0.25f), localContrast(&v[MicroDetail], 0.1f, 60.1f));
    details.add(differs(ColourIntensity, 0.5f),
                {"MP_calcPixelColorIntensity", 3.8f, {{v[ColourIntensity]}, evenCurve, fullOpacity}});
    Step palette{"MP_calcPixelColorPalette", 14.5f, {}};
    for (int hue = Palette; hue < Vignette; ++hue)
        palette.rows.push_back({v[hue]});
    palette.rows.push_back(fullOpacity);
    details.add(anyDiffers(Palette, Vignette - 1), palette);
    details.add(anyDiffers(ColourShadows, ColourLights),
                {"MP_calcPixelColorLightShadow", 3.6f, {{v[ColourLights]}, {v[ColourShadows]}, fullOpacity}});
    const float vignette = (v[Vignette] - 0.5f) * 2;
    details.add(differs(Vignette, 0.5f),
                {"MP_calcPixelVignette",
                 4.9f,
                 {{std::copysign(std::pow(std::abs(vignette), 1.5f), vignette) * 0.5f * 0.7f + 0.5f},
                  {0},
                  {1},
                  {0.5f, 0.5f},
                  {0, 0, 1, 1, 1},
                  fullOpacity}});
    const bool isBent = std::abs(v[Lens] - 0.5f) >= 0.0001f || std::abs(v[Rotation] - 0.5f) >= 0.0001f;
    details.add(isBent || anyDiffers(Vertical, ScrollY), {"MP_calcPixelRAWGeometry",
                                                          23.8f,
                                                          {{v[Lens]},
                                                           {v[Vertical]},
                                                           {v[Horizontal]},
                                                           {v[Rotation]},
                                                           {v[Zoom] - 0.5f},
                                                           {v[Aspect]},
                                                           {v[ScrollX], v[ScrollY]},
                                                           {0.5f, 0.5f},
                                                           {float(development.autoFit)}}});

    Steps sharpening;
    sharpening.add(
        differs(Sharpen, 0),
        {"MP_calcPixelHDLumSharpen", 177 * patience, {{v[Sharpen] * size}, {quality}, evenCurve, fullOpacity}});
    return {tones, details, sharpening};
}

int run(const Step& step, const PictureView& picture, MP_Params params, ProgressShare progress)
{
    return OpenCLManager::instance()->executeKernel(step.name, picture.width, picture.height, picture.pixels,
                                                    picture.pixels, 6, 6, &params, progress.phase, progress.offset,
                                                    progress.scale);
}

// Lays a grey picture over the colours: the more of it, the more brilliance.
int addBrilliance(const Step& step, const PictureView& picture, MP_Params params, ProgressShare progress,
                  float brilliance, const LuminanceWeights& weights)
{
    const size_t values = picture.size() * 3;
    const PixelBuffer former = newPixels(values);
    if (!former)
        return MP_OUTOFMEMORY;
    std::copy_n(picture.pixels, values, former.get());
    const float mean = averageLuminance(picture.pixels, picture.width, picture.height, weights);
    params.p[0][0] = brilliance * std::pow(mean, 1.5f);
    if (const int code = run(step, picture, params, progress))
        return code;
    const int share = int(std::sqrt(brilliance) * wholeShare);
    forEachPixel(3 * picture.width, picture.height, [&](size_t i) { // each channel for itself
        picture.pixels[i] = uint16_t(mixWhole(former[i], picture.pixels[i], share));
    });
    return MP_SUCCESS;
}

} // namespace

RawDevelopment RawDevelopment::untouched()
{
    RawDevelopment development{.autoFit = true};
    auto& v = development.values;
    v.fill(0.5f);
    for (const int control : {Noise, Smooth, HotPixels, Sharpen, Brilliance, BlackPoint, Aberration})
        v[control] = 0;
    v[Red] = v[Green] = v[Blue] = v[WhitePoint] = 1;
    v[Clarity] = v[MicroDetail] = 0.25f;
    v[Temperature] = neutralTemperature;
    v[NoiseQuality] = 2.f / 9;
    return development;
}

void RawDevelopment::takeStored(int control, std::optional<float> value)
{
    values[control] = value ? std::clamp(*value, 0.f, 1.f) : untouched().values[control];
}

bool developPicture(const RawDevelopment& development, const PictureView& picture, float scaling,
                    const LuminanceSettings& luminance, ProgressShare progress)
{
    const ScopedSetting<int> quiet(MP_UI_GetTimingLog, MP_UI_SetTimingLog, 0);
    const ScopedSetting<int> wrapped(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, development.panorama);
    const std::vector<Steps> groups = stepsFor(development, scaling);
    float total = 0, done = 0;
    for (const Steps& group : groups)
        for (const Step& step : group)
            total += step.weight;

    bool isComplete = true;
    for (const Steps& group : groups) {
        if (group.empty())
            continue;
        const LuminanceWeights weights = chosenWeights(luminance, picture.pixels, picture.width, picture.height);
        for (const Step& step : group) {
            MP_Params params = operatorParams(scaling);
            params.lumr = weights.red;
            params.lumg = weights.green;
            params.lumb = weights.blue;
            setRows(params, step.rows);
            const ProgressShare share = progress.part(done / total, (done + step.weight) / total);
            const int code = step.name == weighedGrey ? addBrilliance(step, picture, params, share,
                                                                      development.values[Brilliance], weights)
                                                      : run(step, picture, params, share);
            isComplete &= code == MP_SUCCESS;
            done += step.weight;
        }
    }
    return isComplete && !MP_UI_GetAbort(); // aborted operators do nothing, and call that a success
}

bool CExposureSeries::CalcRAWAdjustOnBuffer(const RawDevelopment& development, int width, int height,
                                            const uint16_t* source, uint16_t* picture, ProgressShare progress) const
{
    MP_UI_ResetProgress();
    if (!source || !picture)
        return false;
    const double start = MP_getTime();
    if (source != picture)
        std::copy_n(source, size_t(width) * height * 3, picture);
    const float scaling = MP_calcScalingFactor(m_iWidth, m_iHeight, width, height);
    const bool isComplete = developPicture(development, {picture, width, height}, scaling, m_Luminance, progress);
    MP_UI_SetProgress(1);
    logLine("CalcRAWAdjustOnBuffer: %g ms", MP_getElapsedSince(start));
    return isComplete;
}

bool CExposureSeries::developAllRaw(const RawDevelopment& development)
{
    registerProgressPhase(PhaseDevelop, false);
    constexpr double workingBytes = 30; // for a pixel, in the hungriest step
    if (!isMemoryAvailable(workingBytes * double(full().size()))) {
        reportShortMemory(PhaseDevelop);
        return false;
    }
    MP_UI_SetAbort(0);
    const int count = int(std::ranges::count(m_Exposures, false, &CExposure::m_bSynthetic));
    int done = 0;
    for (const auto& photo : m_Exposures) {
        if (photo->m_bSynthetic || !photo->m_pImage)
            continue;
        setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "RAW-Entwicklung") +
                         QString(" %1/%2").arg(done + 1).arg(count));
        const double start = MP_getTime();
        const PictureView picture = photo->full();
        const ProgressShare share = ProgressShare{PhaseDevelop}.part(float(done) / count, float(done + 1) / count);
        if (!CalcRAWAdjustOnBuffer(development, picture.width, picture.height, picture.pixels, picture.pixels,
                                   share))
            reportPhoto(PhaseDevelop, photo->m_sFileName,
                        tr("Ein Schritt der Entwicklung konnte nicht ausgeführt werden."), ProgressWarning);
        photo->m_fAvgLuminance = meanLuminance(picture);
        photo->updatePreview();
        progressValue(PhaseDevelop, float(++done) / float(count));
        logLine("RAW-Adjust %d/%d: %g ms", done, count, MP_getElapsedSince(start));
    }
    noteChange({.kind = GeometryChange::Develop, .development = development}, {m_iWidth, m_iHeight});
    updateSyntheticExposures();
    return true;
}
