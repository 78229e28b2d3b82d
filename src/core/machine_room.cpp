#include "core/machine_room.h"

#include "core/machine_memory.h"
#include "core/optional_result.h"
#include "core/scratch.h"
#include "core/setting.h"

#include <algorithm>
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
        totalMB = float(memory.total / bytesPerMegabyte);
        availableMB = float(memory.available / bytesPerMegabyte);
        availableMB += float(double(idleScratchBytes()) / bytesPerMegabyte); // given back when somebody needs it
    }
    tell(total, totalMB);
    tell(available, availableMB);
}

void MP_UI_GetDiskSpace(const char* path, double* total, double* free)
{
    std::error_code unknown;
    const std::filesystem::space_info disk = std::filesystem::space(path, unknown);
    const bool known = !unknown && disk.capacity > 0;
    tell(total, known ? double(disk.capacity) / 1024 / bytesPerMegabyte : -1);
    tell(free, known ? double(disk.available) / 1024 / bytesPerMegabyte : -1);
}

int MP_probeBufferCount(int width, int height, int bytesPerPixel)
{
    constexpr double most = 16;
    float available = 0;
    MP_UI_GetMemoryBudget(nullptr, &available);
    const double bytes = double(width) * height * bytesPerPixel;
    return int(bytes > 0 ? std::clamp(available * bytesPerMegabyte / bytes, 1.0, most) : most);
}
