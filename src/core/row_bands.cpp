#include "core/row_bands.h"

#include "core/settings.h"
#include "core/stopwatch.h"

#include <algorithm>
#include <atomic>
#include <exception>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

namespace {

// The work of one call: rows are handed out until none is left.
struct Work
{
    const RowBand* band;
    int height, group;
    int seats; // helpers that may still join, guarded by the pool
    std::atomic<int> next = 0;
    std::atomic<int> busy = 0; // helpers inside
    std::atomic<bool> failed = false;
    std::mutex mutex;
    std::exception_ptr error;

    void run()
    {
        for (int first; !failed && (first = next.fetch_add(group)) < height;)
            try {
                (*band)(first, std::min(first + group, height));
            } catch (...) {
                const std::lock_guard lock(mutex);
                if (!error)
                    error = std::current_exception();
                failed = true;
            }
    }
};

// Threads that help with whatever work is open. An operator is a row of short passes, so a helper looks out for the
// next one for a moment before it goes to sleep: waking up takes longer than many a pass.
class Helpers
{
public:
    static Helpers& instance()
    {
        static Helpers* const helpers = new Helpers; // they sleep until the program has ended
        return *helpers;
    }

    void run(const std::shared_ptr<Work>& work)
    {
        try {
            const std::lock_guard lock(m_mutex);
            m_open.push_back(work);
            for (; m_threads < work->seats; ++m_threads)
                std::thread([this] { help(); }).detach();
        } catch (const std::exception&) {
            // fewer helpers then
        }
        ++m_changes;
        m_changes.notify_all();
        work->run();
        {
            const std::lock_guard lock(m_mutex);
            std::erase(m_open, work); // nobody joins from now on
        }
        for (int busy; (busy = work->busy) > 0;)
            waitWhile(work->busy, busy);
    }

private:
    // Looks for a moment before it sleeps.
    static void waitWhile(const std::atomic<int>& value, int old)
    {
        const double start = MP_getTime();
        while (value == old && MP_getElapsedSince(start) < 0.1)
            ;
        value.wait(old);
    }

    std::shared_ptr<Work> join()
    {
        const std::lock_guard lock(m_mutex);
        // The latest first: a call from inside a band holds up the one around it.
        for (auto work = m_open.rbegin(); work != m_open.rend(); ++work)
            if ((*work)->seats > 0 && (*work)->next < (*work)->height) {
                --(*work)->seats;
                ++(*work)->busy;
                return *work;
            }
        return nullptr;
    }

    void help()
    {
        for (;;) {
            const int seen = m_changes;
            while (const std::shared_ptr<Work> work = join()) {
                work->run();
                if (--work->busy == 0)
                    work->busy.notify_all();
            }
            waitWhile(m_changes, seen);
        }
    }

    std::mutex m_mutex;
    std::vector<std::shared_ptr<Work>> m_open;
    int m_threads = 0;
    std::atomic<int> m_changes = 0;
};

void runBands(int height, int group, int threads, const RowBand& band)
{
    const auto work = std::make_shared<Work>();
    work->band = &band;
    work->height = height;
    work->group = group;
    work->seats = threads - 1;
    Helpers::instance().run(work);
    if (work->error)
        std::rethrow_exception(work->error);
}

} // namespace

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
    forRows(
        count,
        [&](int first, int end) {
            for (int i = first; i < end; ++i)
                task(i);
        },
        1 << 20, 1);
}

bool forStripes(int height, const RowBand& band, const std::function<void(float)>& progress, int width)
{
    const int stripe = std::max(64 * MP_UI_GetThreadCount(), 1);
    double reported = 0; // the first stripe is reported at once, the others every 50 ms
    for (int first = 0; first < height; first += stripe) {
        if (MP_UI_GetAbort())
            return false;
        const int rows = std::min(stripe, height - first);
        forRows(
            rows, [&](int from, int to) { band(first + from, first + to); }, width);
        const bool isLast = first + rows == height;
        if (progress && (isLast || MP_getElapsedSince(reported) >= 50)) {
            progress(float(first + rows) / float(height));
            reported = MP_getTime();
        }
    }
    return true;
}
