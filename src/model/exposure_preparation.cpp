// From a decoded file to a photo of the series.

#include "core/bitmap_conversion.h"
#include "core/dispatcher.h"
#include "core/image_statistics.h"
#include "core/settings.h"
#include "model/exposure.h"
#include "model/image_decoding.h"
#include "model/progress_phases.h"
#include "ui/program_state.h"

#include <cmath>
#include <FreeImage.h>
#include <QCoreApplication>

// Turns a decoded bitmap into the picture that a photo of the series holds, and renders photos at
// other exposure values. For a new photo setImageFile comes first, as it sets the size by which
// takeBitmap then allocates, converts and adjusts the pixels; reload checks that size and repeats
// only the second part. Re-exposing runs as an OpenCL kernel that needs the value at which the
// pixels stand and the one wanted, with 0.5 as the neutral value. Messages to the user are
// translated in the context "IExposure".
static QString tr(const char* text)
{
    return QCoreApplication::translate("IExposure", text);
}

bool CExposure::setImageFile(const QString& path, FIBITMAP* bitmap)
{
    // Only looks at the bitmap and does not take it over: the pixels follow in takeBitmap, once
    // the caller has accepted the size.
    if (!bitmap) {
        reportPhoto(PhaseLoad, fileNameOfPath(path), tr("Datei konnte nicht geladen werden."), ProgressError);
        return false;
    }
    setFilePath(path);
    m_iWidth = int(FreeImage_GetWidth(bitmap));
    m_iHeight = int(FreeImage_GetHeight(bitmap));
    fitPreviewSize(MP_UI_GetPreviewSize());
    return true;
}

bool CExposure::takeBitmap(Bitmap bitmap, float targetLuminance, const ImportSettings& import,
                           const LuminanceSettings& luminance)
{
    if (!convertBitmap(std::move(bitmap), targetLuminance, import, luminance))
        return false;
    // Measured after all adjustments, so the stored average describes the pixels as they are now.
    m_fAvgLuminance = MP_UI_GetAverageLuminance(float(m_iWidth), float(m_iHeight), m_pImage.get());
    return true;
}

bool CExposure::convertBitmap(Bitmap bitmap, float targetLuminance, const ImportSettings&,
                              const LuminanceSettings& luminance)
{
    if (!allocateBuffers())
        return false;
    if (convertBitmapToRGB16(m_iWidth, m_iHeight, bitmap.get(), m_pImage.get()) != MP_SUCCESS) {
        reportPhoto(PhaseLoad, m_sFileName, tr("Datei konnte nicht geladen werden."), ProgressError);
        return false;
    }
    // Frees the decoded file as soon as its pixels are copied, so that both do not fill the memory
    // during the steps below.
    bitmap.reset();
    // The order matters: matchLuminance measures the average and so has to see the luminance
    // settings applied, and the preview is updated last, from the finished state.
    applyLuminance(luminance, m_pImage.get(), m_iWidth, m_iHeight);
    matchLuminance(targetLuminance);
    updatePreview();
    return true;
}

void CExposure::reExpose(float exposureValue)
{
    MP_Params params;
    params.p[0][0] = m_fExposureValue;
    params.p[1][0] = exposureValue;
    // Both sizes are changed in place, source and target being the same pixels, so they keep the
    // same exposure. One that has no pixels is left out.
    for (const PictureView& picture : {preview(), full()})
        if (picture.pixels)
            OpenCLManager::instance()->executeKernel("MP_calcPixelReExposePicture", picture.width, picture.height,
                                                     picture.pixels, picture.pixels, 6, 6, &params, -1, 0, 0);
    m_fExposureValue = exposureValue;
    m_fAvgLuminance = MP_UI_GetAverageLuminance(float(m_iWidth), float(m_iHeight), m_pImage.get());
}

void CExposure::matchLuminance(float targetLuminance)
{
    // Written this way round so that NaN is caught as well as a negative target; both leave the
    // pixels alone.
    if (!(targetLuminance >= 0))
        return;
    m_fExposureValue = 0.5f;
    const float difference =
        targetLuminance - MP_UI_GetAverageLuminance(float(m_iWidth), float(m_iHeight), m_pImage.get());
    // A low power reacts strongly to small differences. With a target 0.1 above the average, 0.1
    // to the power 0.175 is about 0.67, the step 0.33 and the new value 0.83; 0.1 below gives
    // 0.17, and no difference stays at 0.5.
    const float step = std::copysign(0.5f * std::pow(std::abs(difference), 0.175f), difference);
    reExpose(std::clamp(step + 0.5f, 0.01f, 1.0f));
    // The matched pixels are the new neutral state, from which later changes of exposure start.
    m_fExposureValue = 0.5f;
}

void CExposure::extractHighlightDetails() {}

bool CExposure::makeSynthetic(const CExposure& source, float exposureValue)
{
    // Size and buffers are taken over from the source only the first time; later calls render into
    // the same buffers.
    if (!m_pImage) {
        m_iWidth = source.m_iWidth;
        m_iHeight = source.m_iHeight;
        m_iPreviewWidth = source.m_iPreviewWidth;
        m_iPreviewHeight = source.m_iPreviewHeight;
        if (!allocateBuffers())
            return false;
    }
    m_bSynthetic = true;
    // A negative value asks for the neutral exposure.
    m_fExposureValue = exposureValue < 0 ? 0.5f : exposureValue;
    // Only one of the two sizes is rendered below, so the mode at this moment is noted with it.
    m_bSyntheticInPreview = getProgramState()->m_bPreviewMode;
    MP_Params params;
    params.p[0][0] = 0.5f;
    params.p[1][0] = m_fExposureValue;
    const PictureView from = source.current(), to = current();
    OpenCLManager::instance()->executeKernel("MP_calcPixelReExposePicture", to.width, to.height, from.pixels,
                                             to.pixels, 6, 6, &params, -1, 0, 0);
    m_fAvgLuminance = MP_UI_GetAverageLuminance(float(to.width), float(to.height), to.pixels);
    return true;
}

bool CExposure::reload(const ImportSettings& import, const LuminanceSettings& luminance, const SeriesGeometry&)
{
    float previewLuminance;
    // The loader also gives the brightness that the photo is then matched to.
    Bitmap bitmap = LoadImageToFiBitmap(m_sFilePath, import.autoRotate, &previewLuminance);
    m_bExifLoaded = false;
    if (!bitmap) {
        reportPhoto(PhaseLoad, m_sFileName, tr("Die Bilddatei konnte nicht neu geladen werden"), ProgressError);
        return false;
    }
    // The buffers and the other photos of the series have the old size. Up to this check the old
    // pixels are untouched, so a refused file leaves the picture as it was.
    if (int(FreeImage_GetWidth(bitmap.get())) != m_iWidth || int(FreeImage_GetHeight(bitmap.get())) != m_iHeight) {
        reportPhoto(PhaseLoad, m_sFileName, tr("Die neu geladene Bilddatei hat nicht die passene Auflösung"),
                    ProgressError);
        return false;
    }
    if (!takeBitmap(std::move(bitmap), previewLuminance, import, luminance))
        return false;
    m_fExposureValue = 0.5f;
    return true;
}
