#include "core/machine_room.h"

#include "core/machine_memory.h"
#include "core/scratch.h"
#include "core/setting.h"

#include <filesystem>

static Setting<float> setTotal = 0, setAvailable = 0;

void setMemoryBudget(float total, float available)
{
    setTotal = total;
    setAvailable = available;
}

void MP_UI_GetMemoryBudget(float* total, float* available)
{
    float totalMB = setTotal, availableMB = setAvailable;
    if (totalMB <= 0) {
        const MachineMemory memory = machineMemory();
        totalMB = float(memory.total / 1048576);
        availableMB = float(memory.available / 1048576);
        availableMB += float(idleScratchBytes()) / 1048576; // given back when somebody needs it
    }
    if (total)
        *total = totalMB;
    if (available)
        *available = availableMB;
}

void MP_UI_GetDiskSpace(const char* path, double* total, double* free)
{
    std::error_code unknown;
    const std::filesystem::space_info disk = std::filesystem::space(path, unknown);
    const bool known = !unknown && disk.capacity > 0;
    if (total)
        *total = known ? double(disk.capacity) / 1024 / 1048576 : -1;
    if (free)
        *free = known ? double(disk.available) / 1024 / 1048576 : -1;
}
