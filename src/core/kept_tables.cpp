#include "core/kept_tables.h"

namespace {

struct Releases
{
    std::mutex mutex;
    std::vector<std::function<void()>> all;
};
// Made when the first table asks for it, which may be before main().
Releases& releases()
{
    static Releases those;
    return those;
}

} // namespace

void atTableRelease(std::function<void()> release)
{
    const std::lock_guard lock(releases().mutex);
    releases().all.push_back(std::move(release));
}

void releaseKeptTables()
{
    const std::lock_guard lock(releases().mutex);
    for (const auto& release : releases().all)
        release();
}
