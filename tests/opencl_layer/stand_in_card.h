#pragma once

// A layer between the program and the OpenCL drivers that passes a driver for processors off as a graphics card,
// counts what it is asked, and fails on demand. The environment names it in OPENCL_LAYERS.
//
// Other processes are told their fault by STAND_IN_FAULT: "crash", "hang", "miscalculate", "no-build", or
// "second-platform" for a machine whose first platform has no card.

#include <atomic>

struct StandInCard
{
    enum Request { Allocation, Upload, Pass, ReadBack, Requests }; // an upload is one of pixels

    std::atomic<int> asked[Requests] = {};
    std::atomic<int> objects = 0; // buffers and kernels that nobody has released

    // Counts anew; the n-th request of a kind fails, and `forGood` so does every request after it.
    void reset(Request request = Requests, int n = 0, bool forGood = false);
    bool grants(Request request);
    bool hasFailed() const { return m_hasFailed; }

private:
    Request m_failing = Requests;
    int m_failsAt = 0;
    bool m_forGood = false, m_hasFailed = false;
};

extern StandInCard standInCard;
