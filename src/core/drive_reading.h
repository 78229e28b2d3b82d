#pragma once

// Who reads from a drive that has gone may wait for ever, and nothing can end that. So it is read in a thread that
// nobody has to wait for.

#include <future>
#include <memory>
#include <system_error>
#include <thread>

// `read` owns all that it uses: it may end long after whoever has asked.
template <typename Read> auto readFromDrive(Read read) -> std::future<decltype(read())>
{
    const auto task = std::make_shared<std::packaged_task<decltype(read())()>>(std::move(read));
    auto result = task->get_future();
    try {
        std::thread([task] { (*task)(); }).detach();
    } catch (const std::system_error&) { // no room for a thread
        (*task)();
    }
    return result;
}
