#pragma once

#include <QString>

struct MachineMemory
{
    double total = 0, available = 0; // bytes
};

// What the machine has, within the limits that are set for this process: on its address space, and on its control
// group and those above it. `root` is where /proc and /sys are looked for.
MachineMemory machineMemory(const QString& root = {});
