#include "model/series/import_options.h"

#include "ui/kit/ranged_values.h"
#include "ui/options/program_options.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <iterator>

namespace {

ImportOptions current;

QString optionsFile()
{
    return userDataPath() + "rawdev.ini";
}

StoredOptions storedOptions(ImportOptions& o)
{
    namespace Range = OptionRange;
    StoredOptions options = {
        // Of several image types the first one counts, of several qualities the highest.
        {"Typ9Button", button(o.imageType, 9)},
        {"Typ8Button", button(o.imageType, 8)},
        {"Typ7Button", button(o.imageType, 7)},
        {"Typ6Button", button(o.imageType, 6)},
        {"Typ5Button", button(o.imageType, 5)},
        {"Typ4Button", button(o.imageType, 4)},
        {"Typ3Button", button(o.imageType, 3)},
        {"Typ2Button", button(o.imageType, 2)},
        {"Typ1Button", button(o.imageType, 1)},
        {"m_pColorspaceGroupBox", onOff(o.convertColours)},
        {"m_pColorspaceComboBox", choice(o.colourSpace, 16)},
        {"m_pOrientationCheckBox", onOff(o.autoRotate)},
        {"m_pScaleSpinBox", number(o.scalePercent, 10, 400)},
        {"m_pScaleComboBox", choice(o.scaleFilter, 6)},
        {"m_pWhiteBalanceGroupBox", onOff(o.whiteBalance)},
        {"m_pDenoiseGroupBox", onOff(o.denoise)},
        {"m_pDenoiseQualityButton1", button(o.denoiseQuality, 0)},
        {"m_pDenoiseQualityButton2", button(o.denoiseQuality, 1)},
        {"m_pDenoiseQualityButton3", button(o.denoiseQuality, 2)},
        {"m_pDenoiseSlider", slider(o.denoiseSharpness, Range::denoiseSharpness)},
        {"m_pDenoiseDarkCheckBox", onOff(o.denoiseDark)},
        {"m_pDenoiseHotPixelCheckBox", onOff(o.hotPixels)},
        {"m_pOptimizeGroupBox", onOff(o.optimize)},
        {"m_pOptimizeExposureCheckBox", onOff(o.evenExposure)},
        {"m_pOptimizeDarkGreyCheckBox", onOff(o.darkAreas)},
        {"m_pOptimizeLightsCheckBox", onOff(o.highlights)},
        {"m_pOptimizeUseSensorDataCheckBox", onOff(o.useSensorData)},
        {"m_pAlignmentGroupBox", onOff(o.align)},
        {"m_pAlignmentQualityButton1", button(o.alignQuality, 0)},
        {"m_pAlignmentQualityButton2", button(o.alignQuality, 1)},
        {"m_pAlignmentQualityButton3", button(o.alignQuality, 2)},
        {"m_pAlignmentQualityButton4", button(o.alignQuality, 3)},
        {"m_pAlignmentAutoCropCheckBox", onOff(o.autoCrop)},
        {"m_pAlignmentReduceArtifactsComboBox", choice(o.interpolation, 7)},
        {"m_pAlignmentDisplacementCheckBox", onOff(o.shift)},
        {"m_pAlignmentRotateCheckBox", onOff(o.rotate)},
        {"m_pAlignmentZoomCheckBox", onOff(o.zoom)},
        {"m_pAlignmentDetailCheckBox", onOff(o.detail)},
        {"m_pAlignmentMicroDetailsCheckBox", onOff(o.microDetail)},
        {"m_pAlignmentAlignGeneticCheckBox", onOff(o.multiPass)},
        {"m_pShowAgainCheckBox", onOff(o.showAgain)},
    };
    std::ranges::move(storedOptions(o.deGhost), std::back_inserter(options));
    return options;
}

} // namespace

StoredOptions storedOptions(DeGhostSettings& settings)
{
    return {
        {"m_pDeGhostGroupBox", onOff(settings.on)},
        {"m_pDeGhostLocalCheckBox", onOff(settings.local)},
        {"m_pDeGhostLocalComboBox", choice(settings.method, 4)},
        {"m_pDeGhostBlendSlider", slider(settings.intensity, OptionRange::deGhostIntensity)},
        {"m_pDeGhostSlider", slider(settings.sharpness, OptionRange::deGhostSharpness)},
        {"m_pDeGhostPanoramaCheckBox", onOff(settings.panorama)},
    };
}

ImportOptions& importOptions()
{
    return current;
}

void loadImportOptions()
{
    current = {};
    readOptions(optionsFile(), storedOptions(current));
}

bool saveImportOptions()
{
    return writeOptions(optionsFile(), storedOptions(current));
}

void setDefaults(ImportOptions& options)
{
    const bool panorama = options.deGhost.panorama;
    options = {};
    options.deGhost.panorama = panorama;
}

ImportSettings importSettings(const ImportOptions& options)
{
    const auto position = [](int value, SliderRange range) { return relativeValue(range.low, range.high, value); };
    const ImportOptions& o = options;
    ImportSettings s;
    s.scalePercent = o.scalePercent;
    s.scaleFilter = o.scaleFilter;
    s.colourSpace = o.convertColours ? o.colourSpace : 0;
    s.whiteBalance = o.whiteBalance;
    s.kelvin = o.kelvin;
    s.autoRotate = o.autoRotate;
    s.denoise = o.denoise ? o.denoiseQuality : -1;
    s.denoiseSharpness = position(o.denoiseSharpness, OptionRange::denoiseSharpness);
    s.denoiseDark = o.denoiseDark;
    s.hotPixels = o.denoise && o.hotPixels;
    s.evenExposure = o.optimize && o.evenExposure;
    s.darkAreas = o.optimize && o.darkAreas;
    s.highlights = o.optimize && o.highlights;
    s.shift = o.align && o.shift;
    s.rotate = o.align && o.rotate;
    s.zoom = o.align && o.zoom;
    s.detail = o.align && o.detail;
    s.microDetail = o.align && o.microDetail;
    s.alignQuality = o.alignQuality;
    s.interpolation = o.interpolation;
    s.autoCrop = o.autoCrop;
    s.multiPass = o.multiPass;
    s.deGhost = o.deGhost.on;
    s.deGhostLocal = o.deGhost.local;
    s.deGhostStrength = position(o.deGhost.sharpness, OptionRange::deGhostSharpness);
    return s;
}

LuminanceSettings luminanceSettings(const ProgramOptions& options)
{
    return {options.luminanceAuto, options.red / 100.0f, options.green / 100.0f, options.blue / 100.0f,
            options.luminancePerPixel};
}
