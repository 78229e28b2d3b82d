#include "model/photo/batch_exposure.h"

#include "core/params.h"
#include "core/pictures/resampling.h"
#include "fusion/alignment/level_map.h"
#include "model/files/image_decoding.h"
#include "model/photo/operator_calls.h"
#include "ui/program_state.h"

#include <algorithm>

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
    if (!isPreview)
        return weights && manual.get() && IExposure::allocateBuffers();
    if (!m_pPreview)
        m_pPreview = newPixels(size * 3);
    return weights && manual.get() && m_pPreview;
}

bool CExposureBatch::setImageFile(const QString& path, FIBITMAP* bitmap)
{
    return bitmap && setImageFile(path, sizeOf(bitmap));
}

bool CExposureBatch::setImageFile(const QString& path, QSize fullSize)
{
    constexpr float previewMegapixels = 0.05f;
    if (double(fullSize.width()) * fullSize.height() > double(maxImagePixels))
        return false;
    setFilePath(path);
    m_iWidth = fullSize.width();
    m_iHeight = fullSize.height();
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
    if (!bitmap || std::min(m_iWidth, m_iHeight) < smallestPhotoSide || !allocateBuffers())
        return false;
    if (getProgramState()->m_bPreviewMode)
        return convertToPreview(bitmap.get(), luminance);
    if (sizeOf(bitmap.get()) != QSize(m_iWidth, m_iHeight) ||
        !convertBitmapToRGB48(bitmap.get(), m_pImage.get(), luminance))
        return false;
    bitmap.reset();
    matchLuminance(targetLuminance);
    return true;
}

bool CExposureBatch::convertToPreview(FIBITMAP* bitmap, const LuminanceSettings& luminance)
{
    const QSize size = sizeOf(bitmap);
    const PixelBuffer picture = newPixels(size_t(size.width()) * size.height() * 3);
    if (!picture || !convertBitmapToRGB48(bitmap, picture.get(), luminance))
        return false;
    const auto [pixels, width, height] = preview();
    resizePicture(size.width(), size.height(), picture.get(), width, height, pixels);

    m_LevelMap.resize(preview().size());
    std::vector<uint8_t> spare(m_LevelMap.size());
    calcBlurredLevelMap(pixels, width, height, m_LevelMap.data(), spare.data());
    return true;
}
