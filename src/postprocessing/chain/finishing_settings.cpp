/*
 * Keeps the program's current settings behind a mutex, so that readers and writers exchange them
 * only whole.
 */
#include "postprocessing/chain/finishing_settings.h"

#include <mutex>

static std::mutex lock;
static FinishingSettings current;

FinishingSettings finishingSettings()
{
    const std::lock_guard guard(lock);
    return current;
}

void setFinishingSettings(const FinishingSettings& settings)
{
    const std::lock_guard guard(lock);
    current = settings;
}
