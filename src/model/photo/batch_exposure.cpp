/*
 * Fills a batch photo in two steps: setImageFile fixes the sizes, and takeBitmap then allocates by
 * them, converts the pixels and measures their mean brightness. The preview switch chooses the
 * path. With it on, the decoded picture lives only until it has been shrunk into the preview and
 * its level map; otherwise it becomes the full image. The switch has to stay the same between
 * allocating and measuring, as each step reads it anew.
 */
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
    // Without room the weights stay null, which turns the result to false below.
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

bool CExposureBatch::setImageFile(const QString& path, QSize fullSize)
{
    constexpr float previewMegapixels = 0.05f;
    // Multiplied as double because two int sides can overflow: 50000 x 50000 is 2.5 billion.
    // Refusing comes before any assignment, so the photo keeps its old path and size.
    if (fullSize.isEmpty() || double(fullSize.width()) * fullSize.height() > double(maxImagePixels))
        return false;
    setFilePath(path);
    m_iWidth = fullSize.width();
    m_iHeight = fullSize.height();
    fitPreviewSize(previewMegapixels);
    return true;
}

bool CExposureBatch::takeBitmap(PhotoPixels pixels, float targetLuminance, const ImportSettings& import,
                                const LuminanceSettings& luminance)
{
    if (!convertBitmap(std::move(pixels), targetLuminance, import, luminance))
        return false;
    m_fAvgLuminance = meanLuminance(current());
    return true;
}

bool CExposureBatch::convertBitmap(PhotoPixels pixels, float targetLuminance, const ImportSettings&,
                                   const LuminanceSettings& luminance)
{
    // Tests the size given to setImageFile, not that of the pixels, which may be smaller for a
    // preview.
    if (!pixels || std::min(m_iWidth, m_iHeight) < smallestPhotoSide || !allocateBuffers())
        return false;
    if (getProgramState()->m_bPreviewMode)
        return convertToPreview(std::move(pixels), luminance);
    if (pixels.size != QSize(m_iWidth, m_iHeight))
        return false;
    m_pImage = pictureOf(std::move(pixels));
    if (!m_pImage)
        return false;
    applyLuminance(luminance, m_pImage.get(), m_iWidth, m_iHeight);
    matchLuminance(targetLuminance);
    return true;
}

bool CExposureBatch::convertToPreview(PhotoPixels pixels, const LuminanceSettings& luminance)
{
    // Read before the pixels are moved away; the picture's buffer alone doesn't tell its sides.
    const QSize size = pixels.size;
    const PixelBuffer picture = pictureOf(std::move(pixels));
    if (!picture)
        return false;
    applyLuminance(luminance, picture.get(), size.width(), size.height());
    const auto [small, width, height] = preview();
    resizePicture(size.width(), size.height(), picture.get(), width, height, small);

    // One byte for each preview pixel. The spare buffer of the same length is working space for
    // the blur and is dropped afterwards.
    m_LevelMap.resize(preview().size());
    std::vector<uint8_t> spare(m_LevelMap.size());
    calcBlurredLevelMap(small, width, height, m_LevelMap.data(), spare.data());
    return true;
}
