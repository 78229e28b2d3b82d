#pragma once

// Who reads from a drive that has gone may wait for ever, and nothing can end that. So it is read in a thread that
// nobody has to wait for.

#include <future>
#include <memory>
#include <system_error>
#include <thread>

int stoppedWorks(); // so often the user has stopped something, once all of that has ended

// In a reading thread: whether the user has stopped what it reads for. Others may be at work since then, and hear
// nothing of it. False in any other thread.
bool isReadingStopped();
void beginReading(int stoppedWorksBefore);

// `read` owns all that it uses: it may end long after whoever has asked.
template <typename Read> auto readFromDrive(Read read) -> std::future<decltype(read())>
{
    const auto task = std::make_shared<std::packaged_task<decltype(read())()>>(std::move(read));
    auto result = task->get_future();
    try {
        std::thread([task, before = stoppedWorks()] {
            beginReading(before);
            (*task)();
        }).detach();
    } catch (const std::system_error&) { // no room for a thread
        (*task)();
    }
    return result;
}
