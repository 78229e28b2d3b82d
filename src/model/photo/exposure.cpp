/*
 * Manages the buffers of a picture and its weights in two sizes, full and preview. The preview
 * switch of the program state decides which of them the current... functions return. Sizes come
 * first: the buffers take their lengths from the width and height fields, so these must be set
 * before anything is allocated. Allocation fills only what is missing, and the preview's content
 * is afterwards derived from the full size.
 */
#include "model/photo/exposure.h"

#include "core/pictures/picture_sizes.h"
#include "core/pictures/resampling.h"
#include "core/progress.h"
#include "core/settings.h"
#include "fusion/weights/map_scaling.h"
#include "model/progress_phases.h"
#include "ui/program_state.h"

#include <algorithm>

QString fileNameOfPath(const QString& path)
{
    // Without a separator both searches give -1, so the slice starts at 0 and the whole text is
    // the name.
    return path.sliced(std::max(path.lastIndexOf('/'), path.lastIndexOf('\\')) + 1);
}

bool lessCaseInsensitive(const QString& a, const QString& b)
{
    return a.toLower() < b.toLower();
}

void reportPhoto(int phase, const QString& name, const QString& text, int type)
{
    progressText(phase, name + shownColon() + text, type);
}

void reportShortMemory(int phase)
{
    progressText(phase, IExposure::tr("Es steht nicht genug Arbeitsspeicher zur Verfügung."), ProgressError);
}

// Hands its argument back, so that a check can report and return in one expression.
static bool reportUnless(bool hasMemory)
{
    if (!hasMemory)
        reportShortMemory(PhaseNone);
    return hasMemory;
}

// --- Pictures of every kind ---

PictureView IExposure::current() const
{
    // The switch is read at every call; a view kept from before it changed shows the other size.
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
    // Three values a pixel, and nothing for a buffer that exists: a missing image of 6000 x 4000
    // asks for 72 million values, or 144 MB.
    const size_t image = m_pImage ? 0 : full().size() * 3, small = m_pPreview ? 0 : preview().size() * 3;
    if (image + small > 0 && !isMemoryLeft(image + small))
        return false;
    if (image)
        m_pImage = newPixels(image);
    if (small)
        m_pPreview = newPixels(small);
    // The estimate above is no reservation, so the allocations themselves are checked too.
    return reportUnless(m_pImage && m_pPreview);
}

void IExposure::releaseFullBuffer()
{
    // Outside preview mode the full image is the one being worked on and has to stay.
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
    // Four values a pixel make room for three colours and a weight. The test is left out once the
    // full weight map exists.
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
    // The picture's buffers are only tried when all maps are there; the base class reports its own
    // failure.
    return reportUnless(m_pWeightMap && m_pPreviewWeightMap && m_pManualWeightMap.get() &&
                        m_pPreviewManualWeightMap.get()) &&
           IExposure::allocateBuffers();
}

void CExposure::reallocatePreview()
{
    // Has to come first, as the three buffers below are sized by the new preview. Until
    // updatePreview has run, they don't show the photo.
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
    // Blank weights need no scaling; a reset gives the small map its length. Otherwise the whole
    // full-size map is scaled down to the preview's sides.
    if (m_pManualWeightMap.isBlank())
        m_pPreviewManualWeightMap.reset(preview().size());
    else if (int16_t* small = m_pPreviewManualWeightMap.edit()) {
        const float w = float(m_iWidth), h = float(m_iHeight);
        const float pw = float(m_iPreviewWidth), ph = float(m_iPreviewHeight);
        MP_scaleMapRect(pw, ph, pw, w, h, 0, 0, w, h, m_pManualWeightMap.get(), small);
    }
}
