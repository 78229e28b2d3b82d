#pragma once

#include "core/settings.h"
#include "core/start_up.h"

// The core works with this many threads while the object exists. Before and after, its settings start anew.
class WithThreads
{
public:
    explicit WithThreads(int count) { restart(count); }
    ~WithThreads() { restart(m_iBefore); }

private:
    static void restart(int count)
    {
        MP_UI_Init("", count);
        MP_UI_SetTimingLog(0);
    }
    const int m_iBefore = MP_UI_GetThreadCount();
};
