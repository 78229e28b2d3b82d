#include "core/row_bands.h"

#include "core/settings.h"
#include "core/stopwatch.h"

#include <algorithm>
#include <atomic>
#include <condition_variable>
#include <exception>
#include <memory>
#include <mutex>
#include <QThreadPool>

namespace {

// The work of one call. Threads of the pool may arrive after everything is done: they find no rows left and must not
// touch the caller's band, which is gone by then.
struct Work {
    const RowBand* band;
    int height, group;
    std::atomic<int> next = 0;
    std::atomic<bool> failed = false;
    std::mutex mutex;
    std::condition_variable allLeft;
    int busy = 0;   // threads inside run(), guarded by the mutex
    std::exception_ptr error;

    void run()
    {
        {
            const std::lock_guard lock(mutex);
            if (next >= height)
                return;
            ++busy;
        }
        for (int first; !failed && (first = next.fetch_add(group)) < height;)
            try {
                (*band)(first, std::min(first + group, height));
            } catch (...) {
                const std::lock_guard lock(mutex);
                if (!error)
                    error = std::current_exception();
                failed = true;
            }
        const std::lock_guard lock(mutex);
        if (--busy == 0)
            allLeft.notify_all();
    }
};

void runBands(int height, int group, int threads, const RowBand& band)
{
    const auto work = std::make_shared<Work>();
    work->band = &band;
    work->height = height;
    work->group = group;
    try {
        for (int i = 1; i < threads; ++i)
            QThreadPool::globalInstance()->start([work] { work->run(); });
    } catch (const std::bad_alloc&) {
        // fewer helpers then
    }
    work->run();

    std::unique_lock lock(work->mutex);
    work->next = height;   // whoever comes now stays out, also after a failure
    work->allLeft.wait(lock, [&] { return work->busy == 0; });
    if (work->error)
        std::rethrow_exception(work->error);
}

}  // namespace

void forRows(int height, const RowBand& band, int width, int group)
{
    if (height <= 0)
        return;
    const int threads = int(std::clamp<int64_t>(int64_t(width) * height / 16384, 1, MP_UI_GetThreadCount()));
    if (threads <= 1 && group == 0)
        return band(0, height);
    if (group == 0)
        group = std::clamp(height / (threads * 4), 1, 16);
    runBands(height, group, std::min(threads, (height + group - 1) / group), band);
}

void forEach(int count, const std::function<void(int)>& task)
{
    forRows(count, [&](int first, int end) {
        for (int i = first; i < end; ++i)
            task(i);
    }, 1 << 20, 1);
}

bool forStripes(int height, const RowBand& band, const std::function<void(float)>& progress, int width)
{
    const int stripe = std::max(64 * MP_UI_GetThreadCount(), 1);
    double reported = 0;   // the first stripe is reported at once, the others every 50 ms
    for (int first = 0; first < height; first += stripe) {
        if (MP_UI_GetAbort())
            return false;
        const int rows = std::min(stripe, height - first);
        forRows(rows, [&](int from, int to) { band(first + from, first + to); }, width);
        const bool isLast = first + rows == height;
        if (progress && (isLast || MP_getElapsedSince(reported) >= 50)) {
            progress(float(first + rows) / float(height));
            reported = MP_getTime();
        }
    }
    return true;
}
