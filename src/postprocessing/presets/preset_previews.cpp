#include "postprocessing/presets/preset_previews.h"

#include "core/pictures/resampling.h"
#include "core/settings.h"
#include "model/photo/exposure_pictures.h"
#include "model/series/exposure_series.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"

#include <algorithm>
#include <QScrollArea>
#include <QScrollBar>

static SmallStack small;

void forgetSmallStack()
{
    small = {};
}

const SmallStack& smallStack(const QSize& box)
{
    const PictureView stack = g_pExposureSeries ? g_pExposureSeries->preview() : PictureView{};
    if (!stack.pixels) {
        forgetSmallStack();
        return small;
    }
    int width = box.width(), height = box.height();
    fitSizeToAspect(width, height, stack.width, stack.height);
    const QSize size(std::max(width, 1), std::max(height, 1));
    if (small.source == stack.pixels && small.size == size)
        return small;
    small = {newPixels(size_t(size.width()) * size_t(size.height()) * 3), size, {}, stack.pixels};
    if (small.pixels) {
        resizePicture(stack.width, stack.height, stack.pixels, size.width(), size.height(), small.pixels.get());
        small.weights =
            chosenWeights(finishingSettings().luminance, small.pixels.get(), size.width(), size.height());
    }
    return small;
}

void HDRPresetsDockWidget::recalculateAll()
{
    stopPreviews();
    forgetSmallStack();
    for (HDRPresetGroupBox* const tile : m_Tiles)
        tile->m_bPreviewCalculated = false;
    if (!getSelectedPreset())
        select(firstChoice());
    if (HDRPresetGroupBox* const tile = getSelectedPreset()) {
        CPostProcessing* const chain = tile->m_pPostProcessing.get();
        emit updatePostProcessing(chain, tile, true);
        tile->m_bPreviewCalculated = true;
        emit updatePostProcessing(chain, tile, false);
    }
    m_bPreviewsWanted = true;
    updatePreviewTimer();

    if (m_PendingScroll.y() >= 0)
        m_pTileArea->verticalScrollBar()->setValue(m_PendingScroll.y());
    if (m_PendingScroll.x() >= 0)
        m_pTileArea->horizontalScrollBar()->setValue(m_PendingScroll.x());
    m_PendingScroll = {-1, -1};
}

// First one of the category in which the user looks, then any other.
void HDRPresetsDockWidget::createOnePreview()
{
    if (MP_UI_GetCalculating())
        return;
    const QString category = m_iFilter == AllPresets ? QString() : m_Filters[size_t(m_iFilter)].category;
    for (const QString& wanted : {category, QString()}) {
        const auto next = std::ranges::find_if(m_Tiles, [&](const HDRPresetGroupBox* tile) {
            return !tile->m_bPreviewCalculated &&
                   (wanted.isEmpty() || tile->m_pPostProcessing->getCategory() == wanted);
        });
        if (next == m_Tiles.end())
            continue;
        (*next)->calculatePreview();
        (*next)->m_bPreviewCalculated = true;
    }
    updatePreviewTimer();
}

void HDRPresetsDockWidget::updatePreviewTimer()
{
    const bool isPending =
        std::ranges::find(m_Tiles, false, &HDRPresetGroupBox::m_bPreviewCalculated) != m_Tiles.end();
    if (m_bPreviewsWanted && !m_bPaused && isVisible() && g_pExposureSeries && isPending)
        m_PreviewTimer.start();
    else
        m_PreviewTimer.stop();
}

void HDRPresetsDockWidget::renewPreviews()
{
    for (HDRPresetGroupBox* const tile : m_Tiles)
        tile->m_bPreviewCalculated = false;
    m_bPreviewsWanted = true;
    updatePreviewTimer();
}

void HDRPresetsDockWidget::stopPreviews()
{
    m_bPreviewsWanted = false;
    m_PreviewTimer.stop();
}

void HDRPresetsDockWidget::setPaused(bool paused)
{
    m_bPaused = paused;
    updatePreviewTimer();
}

void HDRPresetsDockWidget::clearPreviews()
{
    stopPreviews();
    forgetSmallStack();
    for (HDRPresetGroupBox* const tile : m_Tiles)
        tile->clearPreview();
}

void HDRPresetsDockWidget::showEvent(QShowEvent* event)
{
    HDRDockWidget::showEvent(event);
    updatePreviewTimer();
}

void HDRPresetsDockWidget::hideEvent(QHideEvent* event)
{
    HDRDockWidget::hideEvent(event);
    updatePreviewTimer();
}
