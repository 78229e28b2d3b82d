#pragma once

// Work on several photos at once. A job changes what no other job of its group touches, and leaves its result in a
// variable that the caller reads afterwards.
//
//   CThreadGroup group(width, height, 6);
//   for (const auto& exposure : series.m_Exposures)
//       group.addJob([&] { exposure->updatePreview(); });
//   group.runAll();

#include "core/drive_reading.h"
#include "core/row_bands.h"

#include <chrono>
#include <functional>
#include <optional>
#include <vector>

// Asks isDone(time), which waits for so long at most, until it is true. In the GUI thread windows stay painted
// meanwhile: events are handled, but no user input.
void waitPainted(const std::function<bool(std::chrono::milliseconds)>& isDone);

// The same for a drive's answer. False: the user has stopped it, and it hasn't come in the time that most work
// takes to end.
bool waitForDrive(const std::function<bool(std::chrono::milliseconds)>& isDone);
template <typename Result> bool waitForDrive(const std::future<Result>& answer)
{
    return waitForDrive([&](auto time) { return answer.wait_for(time) == std::future_status::ready; });
}

class CThreadGroup
{
public:
    explicit CThreadGroup(int limit); // so many jobs at once, at most 16; 0 or less: 16
    // As many as there is memory for, when each needs so many bytes for every pixel of a picture.
    CThreadGroup(int width, int height, int bytesPerPixel, int most = 16);

    void addJob(std::function<void()> job) { m_Jobs.push_back(std::move(job)); }

    // Runs the jobs in their order and returns when all have ended. Windows stay painted meanwhile. What a job
    // throws is thrown here.
    void runAll();

private:
    int m_iLimit;
    std::vector<std::function<void()>> m_Jobs;
};

// One job that takes its time. Windows stay painted meanwhile.
void runAside(const std::function<void()>& job);

// The same for what reads from a drive, which may never answer. Nothing: the user has stopped it. `read` may go on
// then, and owns all that it uses.
template <typename Read> auto readAside(Read read) -> std::optional<decltype(read())>
{
    auto result = readFromDrive(std::move(read));
    return waitForDrive(result) ? std::optional(result.get()) : std::nullopt;
}

// The rows first..end-1 of a picture in sixteen strips, each a job.
void forStrips(int first, int end, const RowBand& strip);
