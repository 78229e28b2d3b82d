#include "model/photo/exposure.h"

#include "core/pictures/picture_sizes.h"
#include "core/pictures/resampling.h"
#include "core/progress.h"
#include "core/settings.h"
#include "fusion/weights/map_scaling.h"
#include "model/progress_phases.h"
#include "ui/program_state.h"

#include <algorithm>
#include <cstring>

QString fileNameOfPath(const QString& path)
{
    return path.sliced(std::max(path.lastIndexOf('/'), path.lastIndexOf('\\')) + 1);
}

bool lessCaseInsensitive(const QString& a, const QString& b)
{
    return a.toLower() < b.toLower();
}

void reportPhoto(int phase, const QString& name, const QString& text, int type)
{
    progressText(phase, name + ": " + text, type);
}

void reportShortMemory(int phase)
{
    progressText(phase, IExposure::tr("Es steht nicht genug Arbeitsspeicher zur Verfügung."), ProgressError);
}

static bool reportUnless(bool hasMemory)
{
    if (!hasMemory)
        reportShortMemory(PhaseNone);
    return hasMemory;
}

// --- Pictures of every kind ---

PictureView IExposure::current() const
{
    return getProgramState()->m_bPreviewMode ? preview() : full();
}

void IExposure::fitPreviewSize(float megapixels)
{
    float width, height;
    MP_UI_CalcPreviewSize(float(m_iWidth), float(m_iHeight), megapixels, &width, &height, nullptr);
    m_iPreviewWidth = int(width);
    m_iPreviewHeight = int(height);
}

bool IExposure::isMemoryLeft(size_t values) const
{
    if (isMemoryAvailable(double(values) * sizeof(uint16_t)))
        return true;
    progressText(PhaseNone, tr("Es steht nicht genügend Arbeitsspeicher zur Verfügung."), ProgressError);
    return false;
}

bool IExposure::allocateBuffers()
{
    const size_t image = m_pImage ? 0 : full().size() * 3, small = m_pPreview ? 0 : preview().size() * 3;
    if (image + small > 0 && !isMemoryLeft(image + small))
        return false;
    if (image)
        m_pImage = newPixels(image);
    if (small)
        m_pPreview = newPixels(small);
    return reportUnless(m_pImage && m_pPreview);
}

void IExposure::releaseFullBuffer()
{
    if (getProgramState()->m_bPreviewMode)
        m_pImage.reset();
}

void IExposure::resamplePreview()
{
    if (m_pImage && m_pPreview)
        resizePicture(m_iWidth, m_iHeight, m_pImage.get(), m_iPreviewWidth, m_iPreviewHeight, m_pPreview.get());
}

// --- Photos ---

void CExposure::setFilePath(const QString& path)
{
    m_sFilePath = path;
    m_sFileName = fileNameOfPath(path);
}

uint16_t* CExposure::currentWeightMap() const
{
    return (getProgramState()->m_bPreviewMode ? m_pPreviewWeightMap : m_pWeightMap).get();
}

const ManualWeightMap& CExposure::currentManualWeightMap() const
{
    return getProgramState()->m_bPreviewMode ? m_pPreviewManualWeightMap : m_pManualWeightMap;
}

bool CExposure::allocateBuffers()
{
    const size_t size = full().size(), previewSize = preview().size();
    if (!m_pWeightMap && !isMemoryLeft(size * 4 + previewSize * 4))
        return false;
    if (!m_pWeightMap)
        m_pWeightMap = newPixels(size);
    if (!m_pPreviewWeightMap)
        m_pPreviewWeightMap = newPixels(previewSize);
    if (!m_pManualWeightMap.get())
        m_pManualWeightMap.reset(size);
    if (!m_pPreviewManualWeightMap.get())
        m_pPreviewManualWeightMap.reset(previewSize);
    return reportUnless(m_pWeightMap && m_pPreviewWeightMap && m_pManualWeightMap.get() &&
                        m_pPreviewManualWeightMap.get()) &&
           IExposure::allocateBuffers();
}

void CExposure::reallocatePreview()
{
    fitPreviewSize(MP_UI_GetPreviewSize());
    m_pPreview = newPixels(preview().size() * 3);
    m_pPreviewWeightMap = newPixels(preview().size());
    m_pPreviewManualWeightMap.reset(preview().size());
}

void CExposure::updatePreview()
{
    resamplePreview();
    updatePreviewManualWeights();
}

void CExposure::updatePreviewManualWeights()
{
    if (m_pManualWeightMap.isBlank())
        m_pPreviewManualWeightMap.reset(preview().size());
    else if (int16_t* small = m_pPreviewManualWeightMap.edit()) {
        const float w = float(m_iWidth), h = float(m_iHeight);
        const float pw = float(m_iPreviewWidth), ph = float(m_iPreviewHeight);
        MP_scaleMapRect(pw, ph, pw, w, h, 0, 0, w, h, m_pManualWeightMap.get(), small);
    }
}

// --- Geometry ---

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

void CExposure::turn(GeometryChange::Kind kind, PixelBuffer& spare)
{
    if (m_pImage) {
        turnPixels<3>(kind, m_iWidth, m_iHeight, m_pImage.get(), spare.get());
        m_pImage.swap(spare);
    }
    turnMap(kind, full(), m_pManualWeightMap, spare.get());
    if (GeometryChange::swapsSides(kind)) {
        std::swap(m_iWidth, m_iHeight);
        std::swap(m_iPreviewWidth, m_iPreviewHeight);
    }
    updatePreview(); // a turned one would not be quite the one that a reopened project gets
}
