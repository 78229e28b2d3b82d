/*
 * Works through the outdated series, one for each shot of a timer. setRecipe marks them, start
 * sets the timer, and renewNext calculates one, emits its picture and sets the timer again, until
 * none is left and finished follows. The marks are kept in the series, so a start after stop goes
 * on with the rest.
 */
#include "batch/series_previews.h"

#include "core/settings.h"
#include "model/photo/exposure_pictures.h"

#include <algorithm>
#include <ranges>

SeriesPreviews::SeriesPreviews(const Grouping& grouping) : m_Grouping(grouping)
{
    m_Timer.setSingleShot(true);
    m_Timer.callOnTimeout(this, &SeriesPreviews::renewNext);
}

void SeriesPreviews::setRecipe(const Recipe& recipe, BatchSeries::Outdated changed)
{
    m_Recipe = recipe;
    // The values rise from Nothing over Look to Stack, so a change of the look can't cancel a
    // stack that is still due.
    for (const auto& series : m_Grouping.series())
        series->outdated = std::max(series->outdated, changed);
}

void SeriesPreviews::start()
{
    m_bRunning = true;
    m_Timer.start(0);
}

void SeriesPreviews::stop()
{
    m_bRunning = false;
    m_Timer.stop();
}

// The newest first: it stands at the top.
void SeriesPreviews::renewNext()
{
    if (MP_UI_GetCalculating()) // the main window's: it handles timers, and its settings must stay
        return m_Timer.start(20);
    const auto list = m_Grouping.series() | std::views::reverse;
    const auto isOutdated = [](const auto& series) { return series->outdated != BatchSeries::Nothing; };
    const auto next = std::ranges::find_if(list, isOutdated);
    if (next == list.end()) {
        m_bRunning = false;
        emit finished();
        return;
    }
    BatchSeries& series = **next;
    emit renewed(series, calculate(series));
    // With 2 of 8 series still outdated this is 0.75.
    emit progressed(1 - float(std::ranges::count_if(list, isOutdated)) / float(list.size()));
    // A slot, or an event handled during the calculation, may have called stop.
    if (m_bRunning)
        m_Timer.start(0);
}

QPixmap SeriesPreviews::calculate(BatchSeries& series) const
{
    const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating, 1);
    // The mark is cleared before the work, so a change that arrives meanwhile sets it again, and a
    // series that fails isn't tried endlessly. With Look the existing stack is kept and only the
    // finishing is repeated.
    if (std::exchange(series.outdated, BatchSeries::Nothing) == BatchSeries::Stack) {
        m_Recipe.tell(series);
        series.chooseMaster();
        if (!series.calculateResult(true, true))
            series.m_pPreview.reset();
        series.releaseFullBuffer();
    }
    const PictureView stack = series.preview();
    return m_Recipe.chain ? m_Recipe.chain->preview(stack, &series, m_Recipe.finishing)
                          : renderRGB48ToPixmap(stack.pixels, stack.width, stack.height, stack.width, stack.height);
}
