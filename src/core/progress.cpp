/*
 * Carries reports from calculating threads to the one current receiver, and a request to stop back
 * to them. listenToProgress() comes first, since it empties the phase list, then
 * registerProgressPhase(), then the reports; all share one mutex, which stays held while the
 * receiver takes a report. Stopping works beside that lock: StopOffer::take() raises an atomic
 * flag together with the core's abort flag, and the end of the outermost offer lowers both.
 */
#include "core/progress.h"

#include "core/drive_reading.h"
#include "core/settings.h"

#include <algorithm>
#include <atomic>
#include <mutex>
#include <QCoreApplication>
#include <QThread>
#include <vector>

namespace {

struct Phase
{
    int id;
    float progress; // only rises
};

// Recursive: handling events after a report may bring the next report, or the end of the receiver.
std::recursive_mutex mutex;
ProgressReceiver* current = nullptr;
std::vector<Phase> phases;
int phaseCount = 1;
bool closed = false;
thread_local int wholeChanges = 0;

auto findPhase(int id)
{
    return std::find_if(phases.begin(), phases.end(), [=](const Phase& phase) { return phase.id == id; });
}

} // namespace

ProgressReceiver::~ProgressReceiver()
{
    const std::lock_guard lock(mutex);
    if (current == this)
        current = nullptr;
}

void listenToProgress(ProgressReceiver* receiver, int count)
{
    const std::lock_guard lock(mutex);
    current = receiver;
    phases.clear();
    phaseCount = std::max(count, 1);
    closed = false;
}

ProgressReceiver* progressReceiver()
{
    const std::lock_guard lock(mutex);
    return current;
}

bool registerProgressPhase(int id, bool close)
{
    const std::lock_guard lock(mutex);
    if (!current || closed)
        return false;
    // A repeated id keeps its entry and its progress, so one phase never counts twice in the sum.
    if (findPhase(id) == phases.end())
        phases.push_back({id, 0});
    closed = close;
    return true;
}

void progressMessage(int id, const QString& text, int type, float progress)
{
    if (isReadingStopped())
        return;
    // With a closed list, an error from an unlisted phase thus becomes a warning and is dropped
    // below.
    if (StopOffer::isTaken()) // what fails now fails for that reason
        type = std::min<int>(type, ProgressWarning);
    {
        const std::lock_guard lock(mutex);
        if (!current)
            return;
        // A text brings progress -1, which the maximum ignores.
        const auto phase = findPhase(id);
        if (phase != phases.end())
            phase->progress = std::max(phase->progress, progress);
        else if (closed && type < ProgressError)
            return; // an error is told in any case
        // Of 4 expected phases, one at 1 and one at 0.5 give 0.25 + 0.125 = 0.375; phases not
        // registered yet count as 0.
        float overall = 0;
        for (const Phase& each : phases)
            overall += each.progress / float(phaseCount);
        current->receive({id, text, type, progress}, std::clamp(overall, 0.0f, 1.0f));
    }
    // Comes after the locked block, so this call keeps no lock of its own while events are
    // handled.
    handlePainting();
}

void progressText(int phase, const QString& text, int type)
{
    progressMessage(phase, text, type, -1);
}
void progressValue(int phase, float progress)
{
    progressMessage(phase, {}, ProgressInfo, progress);
}

void reportCoreProgress(int phase, float progress)
{
    if (phase >= 0)
        progressValue(phase, progress);
    MP_UI_SetProgress(progress);
}

void setProgressTitle(const QString& text)
{
    const std::lock_guard lock(mutex);
    if (current)
        current->setTitle(text);
}

void showProgress()
{
    if (ProgressReceiver* receiver = progressReceiver())
        receiver->show();
}

void finishProgress()
{
    if (ProgressReceiver* receiver = progressReceiver())
        receiver->finish();
}

void handlePainting()
{
    const QCoreApplication* const application = QCoreApplication::instance();
    if (application && QThread::currentThread() == application->thread() && wholeChanges == 0)
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
}

WholeChange::WholeChange()
{
    ++wholeChanges;
}

WholeChange::~WholeChange()
{
    --wholeChanges;
}

// ---- Stopping

static std::atomic<int> offers = 0;
static std::atomic<bool> isStopped = false;
static std::atomic<int> ended = 0;        // stopped works
static thread_local int endedBefore = -1; // a reading thread began; -1: this is none

StopOffer::StopOffer()
{
    if (offers++ > 0)
        return;
    MP_UI_SetAbort(0);
    if (ProgressReceiver* receiver = progressReceiver())
        receiver->offerStop(true);
}

StopOffer::~StopOffer()
{
    if (--offers > 0)
        return;
    if (ProgressReceiver* receiver = progressReceiver())
        receiver->offerStop(false);
    // The count rises before the flag falls; in the other order a reading thread could find
    // neither sign and carry on.
    ended += isStopped;
    isStopped = false;
    MP_UI_SetAbort(0);
}

void StopOffer::take()
{
    if (offers == 0)
        return;
    isStopped = true;
    MP_UI_SetAbort(1);
}

bool StopOffer::isTaken()
{
    return isStopped || isReadingStopped();
}

void StopOffer::forget()
{
    isStopped = false;
}

void forgetFormerAbort()
{
    MP_UI_SetAbort(isStopped);
}

int stoppedWorks()
{
    return ended;
}

void beginReading(int stoppedWorksBefore)
{
    endedBefore = stoppedWorksBefore;
}

bool isReadingStopped()
{
    // A thread that began at count 3 stops while the flag is up, and stays stopped once the count
    // is 4, even if new work has begun.
    return endedBefore >= 0 && (isStopped || ended != endedBefore);
}

// ---- The core's own mark

static std::atomic<float> progressMark = 0;

void MP_UI_SetProgress(float progress)
{
    progress = std::clamp(progress, 0.0f, 1.0f);
    float mark = progressMark;
    // A failed exchange reloads the mark, so the loop ends as soon as another thread has stored a
    // value at least as high.
    while (progress > mark && !progressMark.compare_exchange_weak(mark, progress)) {
    }
}
float MP_UI_GetProgress()
{
    return progressMark;
}
void MP_UI_ResetProgress()
{
    progressMark = 0;
}
