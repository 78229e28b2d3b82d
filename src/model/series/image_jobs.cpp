#include "model/series/image_jobs.h"

#include "core/log.h"
#include "core/machine_room.h"
#include "core/progress.h"
#include "core/settings.h"

#include <algorithm>
#include <condition_variable>
#include <exception>
#include <mutex>
#include <QDeadlineTimer>
#include <thread>

void waitPainted(const std::function<bool(std::chrono::milliseconds)>& isDone)
{
    while (!isDone(std::chrono::milliseconds(50)))
        handlePainting();
}

bool waitForDrive(const std::function<bool(std::chrono::milliseconds)>& isDone)
{
    constexpr std::chrono::seconds mostWork(2);
    std::optional<QDeadlineTimer> patience; // once the user has stopped it
    bool hasAnswered = false;
    waitPainted([&](auto time) {
        hasAnswered = isDone(time);
        if (!patience && StopOffer::isTaken())
            patience = QDeadlineTimer(mostWork);
        return hasAnswered || (patience && patience->hasExpired());
    });
    return hasAnswered;
}

CThreadGroup::CThreadGroup(int limit) : m_iLimit(limit > 0 ? std::min(limit, 16) : 16)
{
    if (!MP_UI_GetParallelJobs())
        m_iLimit = 1;
}

CThreadGroup::CThreadGroup(int width, int height, int bytesPerPixel, int most)
    : CThreadGroup(std::min(MP_probeBufferCount(width, height, bytesPerPixel), most))
{
    logStep("Using up to %d threads at 32BIT", m_iLimit);
}

void CThreadGroup::runAll()
{
    const std::vector<std::function<void()>> jobs = std::move(m_Jobs);
    m_Jobs.clear();

    std::mutex mutex;
    std::condition_variable ended;
    size_t next = 0, running = 0;
    std::exception_ptr error;
    const auto work = [&] {
        std::unique_lock lock(mutex);
        while (next < jobs.size()) {
            const std::function<void()>& job = jobs[next++];
            lock.unlock();
            std::exception_ptr thrown;
            try {
                job();
            } catch (...) {
                thrown = std::current_exception();
            }
            lock.lock();
            if (thrown && !error)
                error = thrown;
        }
        --running;
        ended.notify_all();
    };

    std::vector<std::jthread> workers;
    const size_t count = std::min(jobs.size(), size_t(m_iLimit));
    workers.reserve(count);
    try {
        const std::lock_guard lock(mutex);
        for (; running < count; ++running)
            workers.emplace_back(work);
    } catch (const std::exception&) {
        // No room for another thread: those that have started do it all.
    }
    if (workers.empty()) {
        running = 1;
        work();
    }

    waitPainted([&](auto time) {
        std::unique_lock lock(mutex);
        return ended.wait_for(lock, time, [&] { return running == 0; });
    });
    workers.clear();
    if (error)
        std::rethrow_exception(error);
}

void runAside(const std::function<void()>& job)
{
    CThreadGroup aside(1);
    aside.addJob(job);
    aside.runAll();
}

void forStrips(int first, int end, const RowBand& strip)
{
    constexpr int count = 16;
    const auto start = [=](int i) { return first + int(int64_t(end - first) * i / count); };
    CThreadGroup group(count);
    for (int i = 0; i < count; ++i)
        group.addJob([=, &strip] { strip(start(i), start(i + 1)); });
    group.runAll();
}
