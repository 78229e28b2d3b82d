#include "model/photo/batch_exposure.h"

#include "core/params.h"
#include "model/files/image_decoding.h"
#include "model/photo/operator_calls.h"
#include "ui/program_state.h"

#include <FreeImage.h>

bool CExposureBatch::allocateBuffers()
{
    const bool isPreview = getProgramState()->m_bPreviewMode;
    const size_t size = (isPreview ? preview() : full()).size();
    PixelBuffer& weights = isPreview ? m_pPreviewWeightMap : m_pWeightMap;
    ManualWeightMap& manual = isPreview ? m_pPreviewManualWeightMap : m_pManualWeightMap;
    if (!weights && isMemoryLeft(size))
        weights = newPixels(size);
    if (!manual.get())
        manual.reset(size);
    return weights && manual.get() && IExposure::allocateBuffers();
}

bool CExposureBatch::setImageFile(const QString& path, FIBITMAP* bitmap)
{
    constexpr float previewMegapixels = 0.05f;
    if (!bitmap || double(FreeImage_GetWidth(bitmap)) * FreeImage_GetHeight(bitmap) > double(maxImagePixels))
        return false;
    setFilePath(path);
    m_iWidth = int(FreeImage_GetWidth(bitmap));
    m_iHeight = int(FreeImage_GetHeight(bitmap));
    fitPreviewSize(previewMegapixels);
    return true;
}

bool CExposureBatch::takeBitmap(Bitmap bitmap, float targetLuminance, const ImportSettings& import,
                                const LuminanceSettings& luminance)
{
    if (!convertBitmap(std::move(bitmap), targetLuminance, import, luminance))
        return false;
    m_fAvgLuminance = meanLuminance(current());
    return true;
}

bool CExposureBatch::convertBitmap(Bitmap bitmap, float targetLuminance, const ImportSettings&,
                                   const LuminanceSettings& luminance)
{
    if (m_iWidth < 200 || m_iHeight < 200 || !allocateBuffers() ||
        !convertBitmapToRGB48(bitmap.get(), m_pImage.get(), luminance))
        return false;
    bitmap.reset();
    matchLuminance(targetLuminance);
    if (getProgramState()->m_bPreviewMode) {
        updatePreview();
        releaseFullBuffer();
    }
    return true;
}
