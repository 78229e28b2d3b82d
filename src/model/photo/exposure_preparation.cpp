// From a decoded file to a photo of the series, ready to be aligned and stacked.

#include "core/exposure_curve.h"
#include "core/log.h"
#include "core/pictures/image_estimates.h"
#include "core/pictures/image_statistics.h"
#include "core/pictures/light_colour.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/files/image_decoding.h"
#include "model/photo/colour_spaces.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "ui/program_state.h"

#include <cmath>

// Without memory for it a step is left out.
static void warnUnless(bool succeeded, const CExposure& photo)
{
    if (!succeeded)
        reportPhoto(PhasePrepare, photo.m_sFileName,
                    IExposure::tr("Ein Schritt der Bildvorbereitung konnte nicht ausgeführt werden."),
                    ProgressWarning);
}

// Works in place on the full picture, so each step sees the result of the one before. After a
// failure there is a warning, and the next step still runs.
static void runStep(const CExposure& photo, const char* name, const MP_Params& params)
{
    warnUnless(applyOperator(name, photo.full(), params) == MP_SUCCESS, photo);
}

// --- What the import settings ask for ---

namespace {

using ScopedInt = ScopedSetting<int>;

// Holds references to the photo and the settings and a view of the full pixels, so it must not
// outlive them, nor may the pixel buffer be replaced meanwhile. convertBitmap calls the methods in
// a fixed order: thorough denoising, hot pixels, colours.
class Preparation
{
public:
    Preparation(const CExposure& photo, const ImportSettings& import)
        : m_Photo(photo), m_Picture(photo.full()), m_Import(import)
    {
    }

    void denoiseThoroughly() const
    {
        const float noise = MP_estimateDeNoise(m_Picture.width, m_Picture.height, m_Picture.pixels, 2);
        // With denoiseDark the exponent runs from 0.53 for a black picture to 0.57 for a white
        // one. For a denoiseSharpness below 1 the smaller exponent gives the larger strength, so
        // dark pictures are filtered more.
        const float exponent = m_Import.denoiseDark ? 0.57f - 0.04f * (1 - meanLuminance(m_Picture)) : 0.55f;
        // The power of 0.75 lifts low noise: 0.0625 counts as 0.125.
        const float strength = std::pow(m_Import.denoiseSharpness, exponent) * std::pow(noise, 0.75f);
        // Logged before the clamp to 0..1, so the log can show more than the filter gets.
        logStep("DeNoiseLumHD -> sigma: %g ->%g", noise, strength);

        MP_Params params = operatorParams();
        const float quality = m_Import.denoise == 2 ? 0.445f : 0.112f;
        setRows(params, controls::SimilarityFilter{std::clamp(strength, 0.f, 1.f), quality});
        runStep(m_Photo, "MP_calcPixelDeNoiseLumHD", params);
    }

    void removeHotPixels() const
    {
        announce("Hotpixel werden entfernt");
        // Needs a name: a temporary would end at once, before the operator runs in this mode.
        const ScopedInt wrapped(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, 1);
        MP_Params params = operatorParams();
        setRows(params, {{1}, evenCurve, fullOpacity});
        runStep(m_Photo, "MP_calcPixelDeNoiseMedian", params);
    }

    // Dark areas, white balance, noise and colour space in one pass.
    void correctColours() const
    {
        enum Row { Sharpness, DarkAreas, White, FromSpace, ToSpace }; // of both operators
        // With 0 or a number out of range the target is space 0, the same one that the conversion
        // starts from.
        const bool toOtherSpace = m_Import.colourSpace > 0 && m_Import.colourSpace < ColourSpaceCount;
        MP_Params params = operatorParams();
        if (m_Import.darkAreas) {
            announce("dunkle Bereiche werden optimiert");
            params.p[DarkAreas][0] = 1;
        }
        float* white = params.p[White];
        // Without white balance the operator gets these neutral factors.
        std::fill_n(white, 3, 1.f);
        if (m_Import.whiteBalance) {
            announce("Weißabgleich wird berechnet");
            const double start = MP_getTime();
            // Measured on the present pixels, after thorough denoising and the removal of hot
            // pixels.
            MP_GetWhiteValue(m_Import.kelvin, float(m_Picture.width), float(m_Picture.height), m_Picture.pixels,
                             &white[0], &white[1], &white[2]);
            logStep("%11.4f ms MP_GetWhiteValue r:%f g:%f b:%f", MP_getElapsedSince(start), white[0], white[1],
                    white[2]);
        }
        // Quick denoising belongs to denoise 0, and other values send -1. convertBitmap runs the
        // thorough filter only above 0, so a picture never gets both.
        params.p[Sharpness][0] = m_Import.denoise == 0 ? sharpness() : -1;
        rgbToXyz(0, params.p[FromSpace]);
        xyzToRgb(toOtherSpace ? m_Import.colourSpace : 0, params.p[ToSpace]);

        // The combined operator also converts the colour space, so the plain conversion is needed
        // only when none of its corrections is wanted. With space 0 as well, nothing runs.
        if (m_Import.darkAreas || m_Import.whiteBalance || m_Import.denoise == 0) {
            const ScopedInt wrapped(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, 1);
            runStep(m_Photo, "MP_calcPixelCombinedPrePass", params);
        } else if (toOtherSpace)
            runStep(m_Photo, "MP_calcPixelColorSpaceConversion", params);
    }

private:
    // How much detail the quick denoising keeps.
    float sharpness() const
    {
        announce("Entrauschen wird berechnet");
        const float sharpness = std::sqrt(m_Import.denoiseSharpness);
        if (!m_Import.denoiseDark)
            return sharpness;
        const double start = MP_getTime();
        // A denoiseSharpness of 0.25 has the root 0.5. At a mean luminance of 0.2, 0.5 + 0.5 * 0.8
        // = 0.9 is kept; a white picture stays at 0.5 and a black one gets 1.
        const float luminance = meanLuminance(m_Picture), kept = sharpness + (1 - sharpness) * (1 - luminance);
        logStep("%11.4f ms MP_UI_GetAverageLuminance Lum:%f -> Schärfe:%f", MP_getElapsedSince(start), luminance,
                kept);
        return kept;
    }

    void announce(const char* step) const
    {
        reportPhoto(PhasePrepare, m_Photo.m_sFileName, IExposure::tr(step), ProgressInfo);
    }

    const CExposure& m_Photo;
    const PictureView m_Picture;
    const ImportSettings& m_Import;
};

} // namespace

// --- Loading ---

bool CExposure::setImageFile(const QString& path, QSize size)
{
    const auto refuse = [&](const char* reason) {
        reportPhoto(PhaseLoad, fileNameOfPath(path), IExposure::tr(reason), ProgressError);
        return false;
    };
    if (size.isEmpty())
        return refuse("Datei konnte nicht geladen werden.");
    // A picture refused for its size below has its path set already, but not its width and height.
    setFilePath(path);
    // Multiplied as double, because the product can exceed an int: 70000 x 70000 is 4.9 billion.
    if (double(size.width()) * size.height() > double(maxImagePixels))
        return refuse("Bilddatei übersteigt die Maximalgröße der 32-Bit Version.");
    m_iWidth = size.width();
    m_iHeight = size.height();
    fitPreviewSize(MP_UI_GetPreviewSize());
    return true;
}

// Needs the width and height from setImageFile, which must have succeeded before.
bool CExposure::takeBitmap(PhotoPixels pixels, float targetLuminance, const ImportSettings& import,
                           const LuminanceSettings& luminance)
{
    if (!convertBitmap(std::move(pixels), targetLuminance, import, luminance))
        return false;
    const double start = MP_getTime();
    // matchLuminance may have set this already, but the import steps have changed the pixels
    // since.
    m_fAvgLuminance = meanLuminance(full());
    logTime(start, "MP_UI_GetAverageLuminance");
    return true;
}

bool CExposure::convertBitmap(PhotoPixels pixels, float targetLuminance, const ImportSettings& import,
                              const LuminanceSettings& luminance)
{
    // Either this is a finished 16-bit picture, which only gets the luminance settings, or there
    // is a bitmap, which is converted into m_pImage once the buffers are there.
    m_pImage = std::move(pixels.picture);
    if (!allocateBuffers())
        return false;
    const double start = MP_getTime();
    if (!pixels.bitmap)
        applyLuminance(luminance, m_pImage.get(), m_iWidth, m_iHeight);
    else if (!convertBitmapToRGB48(pixels.bitmap.get(), m_pImage.get(), luminance)) {
        reportPhoto(PhaseLoad, m_sFileName, unreadableText(), ProgressError);
        return false;
    }
    logTime(start, "own_FreeImage_ConvertToRGB16");
    // Lets go of the bitmap before the filters run, so that it doesn't take up memory beside
    // theirs.
    pixels = {};
    // Comes before the import steps, so that noise and white value are measured at the brightness
    // that the filters get.
    matchLuminance(targetLuminance);

    const Preparation preparation(*this, import);
    if (import.denoise > 0)
        preparation.denoiseThoroughly();
    if (import.highlights && MP_UI_GetRawDevelopment())
        extractHighlightDetails();
    if (import.hotPixels)
        preparation.removeHotPixels();
    preparation.correctColours();
    const double prepared = MP_getTime();
    // The import steps change the full picture alone, so the preview has to follow here.
    updatePreview();
    logStep("%11.4f ms MP_UI_zoomPreviewPicture(%d,%d) to (%d,%d)", MP_getElapsedSince(prepared), m_iWidth,
            m_iHeight, m_iPreviewWidth, m_iPreviewHeight);
    return true;
}

// --- Exposure ---

void CExposure::reExpose(float exposureValue)
{
    // The pixels go from m_fExposureValue to the new value in place, so that field must describe
    // them as they are now. Without a full picture the preview is changed.
    if (const PictureView picture = m_pImage ? full() : preview(); picture.pixels)
        warnUnless(reExposePicture(picture, picture, m_fExposureValue, exposureValue) == MP_SUCCESS, *this);
    resamplePreview();
    m_fExposureValue = exposureValue;
    m_fAvgLuminance = meanLuminance(full());
}

void CExposure::matchLuminance(float targetLuminance)
{
    // A negative target means that there is none; written this way, the test turns NaN away too.
    if (!(targetLuminance >= 0))
        return;
    // Both settings hold until the function ends, so they cover the measuring and reExpose.
    const ScopedInt onProcessor(MP_UI_GetCalcForceMode, MP_UI_SetCalcForceMode, MP_CALCMODE_CPU);
    const ScopedInt quiet(MP_UI_GetTimingLog, MP_UI_SetTimingLog, 0);
    const float raw = meanLuminance(full()), difference = targetLuminance - raw;
    // The small exponent makes large steps of small differences: 0.2 gives about 0.377 and 0.01
    // still about 0.223. The sign is put back afterwards, because a negative base with such an
    // exponent would give NaN.
    const float step = std::copysign(0.5f * std::pow(std::abs(difference), 0.175f), difference);
    const float value = std::clamp(step + exposureAsLoaded, 0.01f, 1.f);
    // reExpose reads this as the former value, and freshly loaded pixels count as exposed as
    // loaded.
    m_fExposureValue = exposureAsLoaded;
    reExpose(value);
    m_fExposureValue = exposureAsLoaded; // the pixels have changed for good
    logLine("Raw:%f, Preview:%f - Slider:%f -> New:%f", raw, targetLuminance, value, m_fAvgLuminance);
}

void CExposure::extractHighlightDetails()
{
    MP_Params params = operatorParams();
    const auto stretch = [&] {
        // The operator works with the extremes in params, so they are measured anew before each
        // stretch.
        measureExtremes(full(), params);
        runStep(*this, "MP_calcPixelbwpoint", params);
    };
    stretch();
    for (int i = 0; i < 2; ++i) {
        // Measured in each round, since the first one changes it: a mean of 0.4 gives lights of
        // 0.3, and a white picture gives 0.
        const float mean = MP_getAverageLuminanceFull(float(m_iWidth), float(m_iHeight), m_pImage.get());
        setRows(params, controls::LightShadow{.lights = 0.5f - 0.5f * mean});
        runStep(*this, "MP_calcPixelLightShadow", params);
    }
    stretch();
}

bool CExposure::makeSynthetic(const CExposure& source, float exposureValue)
{
    // An empty photo takes both sizes from the source. One with pixels keeps its own, which must
    // then fit the source.
    if (!m_pImage) {
        m_iWidth = source.m_iWidth;
        m_iHeight = source.m_iHeight;
        m_iPreviewWidth = source.m_iPreviewWidth;
        m_iPreviewHeight = source.m_iPreviewHeight;
        if (!allocateBuffers())
            return false;
    }
    const float value = exposureValue < 0 ? exposureAsLoaded : exposureValue;
    const bool succeeded = reExposePicture(source.current(), current(), exposureAsLoaded, value) == MP_SUCCESS;
    warnUnless(succeeded, source);
    // After a failure the fields below keep their former values.
    if (!succeeded)
        return false;
    m_bSynthetic = true;
    m_fExposureValue = value;
    // Only the size behind current() has been written, so the mode in which that happened is
    // noted.
    m_bSyntheticInPreview = getProgramState()->m_bPreviewMode;
    m_fAvgLuminance = meanLuminance(current());
    return true;
}
