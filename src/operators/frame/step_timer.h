#pragma once

#include "core/log.h"
#include "core/stopwatch.h"

#include <string>

// The log of a long operator: a line for each step, with the time since the one before.
class StepTimer
{
public:
    void log(const std::string& step)
    {
        logLine("%8.2f ms %s", MP_getElapsedSince(m_mark), step.c_str());
        m_mark = MP_getTime();
    }

private:
    double m_mark = MP_getTime();
};
