// Crops, turns and mirrors one photo together with its painted weights.

#include "model/photo/exposure.h"

#include <algorithm>
#include <cstring>

namespace {

// Moves the rows of a rectangle to the start of the picture. They only ever move forwards.
template <typename T> void cropRows(T* values, int channels, int stride, int left, int top, int right, int bottom)
{
    const size_t row = size_t(right - left) * channels;
    for (int y = top; y < bottom; ++y)
        std::memmove(values + row * (y - top), values + (size_t(y) * stride + left) * channels, row * sizeof(T));
}

// Writes a turned or mirrored picture. Squares of 64 x 64 pixels stay in the processor's memory while their columns
// become rows.
template <int channels> void turnPixels(GeometryChange::Kind kind, int w, int h, const uint16_t* src, uint16_t* dst)
{
    constexpr int tile = 64;
    const bool isTurned = GeometryChange::swapsSides(kind);
    const ptrdiff_t stride = isTurned ? h : w;
    // The place of a pixel is start + x * right + y * down.
    ptrdiff_t start = 0, right = 1, down = 0;
    switch (kind) {
    case GeometryChange::RotateLeft:
        start = (w - 1) * stride, right = -stride, down = 1;
        break;
    case GeometryChange::RotateRight:
        start = h - 1, right = stride, down = -1;
        break;
    case GeometryChange::Mirror:
        start = w - 1, right = -1, down = stride;
        break;
    case GeometryChange::Flip:
        start = (h - 1) * stride, right = 1, down = -stride;
        break;
    case GeometryChange::Crop:
    case GeometryChange::Develop:
        return;
    }
    for (int top = 0; top < h; top += tile)
        for (int left = 0; left < w; left += tile)
            for (int y = top; y < std::min(top + tile, h); ++y)
                for (int x = left; x < std::min(left + tile, w); ++x)
                    std::copy_n(src + (size_t(y) * w + x) * channels, channels,
                                dst + (start + x * right + y * down) * channels);
}

void turnMap(GeometryChange::Kind kind, const PictureView& size, ManualWeightMap& map, uint16_t* spare)
{
    if (map.isBlank())
        return;
    auto* weights = reinterpret_cast<uint16_t*>(map.edit());
    std::copy_n(weights, size.size(), spare);
    turnPixels<1>(kind, size.width, size.height, spare, weights);
}

} // namespace

void CExposure::crop(int left, int top, int right, int bottom, bool rebuildPreview)
{
    if (m_pImage)
        cropRows(m_pImage.get(), 3, m_iWidth, left, top, right, bottom);
    if (!m_pManualWeightMap.isBlank())
        cropRows(m_pManualWeightMap.edit(), 1, m_iWidth, left, top, right, bottom);
    m_iWidth = right - left;
    m_iHeight = bottom - top;
    reallocatePreview();
    if (rebuildPreview)
        updatePreview();
}

void CExposure::drawTurned(GeometryChange::Kind kind, uint16_t* picture) const
{
    if (m_pImage)
        turnPixels<3>(kind, m_iWidth, m_iHeight, m_pImage.get(), picture);
}

void CExposure::takeTurned(GeometryChange::Kind kind, PixelBuffer& picture)
{
    if (m_pImage)
        m_pImage.swap(picture);
    turnMap(kind, full(), m_pManualWeightMap, picture.get());
    if (GeometryChange::swapsSides(kind)) {
        std::swap(m_iWidth, m_iHeight);
        std::swap(m_iPreviewWidth, m_iPreviewHeight);
    }
    updatePreview(); // a turned one would not be quite the one that a reopened project gets
}
