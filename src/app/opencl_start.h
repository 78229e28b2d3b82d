#pragma once

// Whether the program calculates with a graphics card is decided while it starts. Whatever goes wrong ends on the
// processor, with a line in the log.

#include <chrono>
#include <QString>

struct OpenCLStart
{
    QString checkProgram; // tries the card first, in a process of its own
    QString kernelIni;    // keeps what the speed test has found
    std::chrono::milliseconds checkLimit = std::chrono::seconds(30);
};

// True: the card is in use. Windows stay painted meanwhile, and timers run.
bool startOpenCL(const OpenCLStart& start);
