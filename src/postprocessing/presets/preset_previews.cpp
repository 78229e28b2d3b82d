/*
 * Works through the tiles whose small picture is out of date, driven by a timer. Starting,
 * stopping, pausing, a new tile and showing or hiding the list all end in updateTimer, the one
 * place that switches the timer on or off. The work still to do is kept in the tiles themselves,
 * as m_bPreviewCalculated.
 */
#include "postprocessing/presets/preset_previews.h"

#include "core/settings.h"
#include "model/series/exposure_series.h"
#include "postprocessing/presets/preset_filter.h"
#include "postprocessing/presets/preset_list.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/small_stack.h"

#include <algorithm>
#include <QEvent>

PresetPreviews::PresetPreviews(PresetList& list, const PresetFilter& filter) : m_List(list), m_Filter(filter)
{
    m_Timer.setInterval(20);
    connect(&m_Timer, &QTimer::timeout, this, &PresetPreviews::createOnePreview);
    connect(&list, &PresetList::presetAdded, this, &PresetPreviews::updateTimer);
    list.installEventFilter(this);
}

// First one of the category in which the user looks, then any other.
void PresetPreviews::createOnePreview()
{
    // The timer keeps running meanwhile, so the next try comes 20 ms later.
    if (MP_UI_GetCalculating())
        return;
    for (const QString& wanted : {m_Filter.category(), QString()}) {
        const auto next = std::ranges::find_if(m_List.tiles(), [&](const HDRPresetGroupBox* tile) {
            // An empty category accepts any tile, also one that the filter hides.
            return !tile->m_bPreviewCalculated &&
                   (wanted.isEmpty() || tile->m_pPostProcessing->getCategory() == wanted);
        });
        if (next == m_List.tiles().end())
            continue;
        (*next)->calculatePreview();
        (*next)->m_bPreviewCalculated = true;
    }
    updateTimer();
}

void PresetPreviews::updateTimer()
{
    // An empty list counts as done, so the timer rests until a tile is added.
    const bool isPending = !std::ranges::all_of(m_List.tiles(), &HDRPresetGroupBox::m_bPreviewCalculated);
    if (m_bStarted && !m_bPaused && m_List.isVisible() && g_pExposureSeries && isPending)
        m_Timer.start();
    else
        m_Timer.stop();
}

bool PresetPreviews::eventFilter(QObject*, QEvent* event)
{
    if (event->type() == QEvent::Show || event->type() == QEvent::Hide)
        updateTimer();
    return false;
}

void PresetPreviews::start()
{
    m_bStarted = true;
    updateTimer();
}

void PresetPreviews::stop()
{
    m_bStarted = false;
    updateTimer();
}

void PresetPreviews::setPaused(bool paused)
{
    // Kept apart from m_bStarted, so that the end of a pause doesn't start previews that were
    // stopped.
    m_bPaused = paused;
    updateTimer();
}

void PresetPreviews::markAllOld()
{
    for (HDRPresetGroupBox* const tile : m_List.tiles())
        tile->m_bPreviewCalculated = false;
}

void PresetPreviews::renew()
{
    // Marked first, because updateTimer starts the timer only if it finds a tile out of date.
    markAllOld();
    start();
}

void PresetPreviews::forgetStack()
{
    stop();
    forgetSmallStack();
    markAllOld();
}

void PresetPreviews::clear()
{
    stop();
    forgetSmallStack();
    for (HDRPresetGroupBox* const tile : m_List.tiles())
        tile->clearPreview();
}
