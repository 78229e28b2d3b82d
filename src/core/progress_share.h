#pragma once

// Progress as the operators report it: numbers only. The texts, and who listens, are in progress.h.

void reportCoreProgress(int phase, float progress); // phase -1: only the core's own mark moves

// The part of a larger progress that one step covers.
struct ProgressShare
{
    int phase = -1;
    float offset = 0, scale = 1;

    void report(float done) const { reportCoreProgress(phase, offset + scale * done); }
    ProgressShare part(float from, float to) const { return {phase, offset + scale * from, scale * (to - from)}; }
};
