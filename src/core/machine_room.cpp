/*
 * Tells how much memory and disk space there is and whether a request fits. The memory budget is
 * the one that was set, if its total is above 0, else it is read from the machine at each call.
 * The check for a request and the count of buffers both start from this budget, so they follow set
 * numbers too.
 */
#include "core/machine_room.h"

#include "core/machine_memory.h"
#include "core/optional_result.h"
#include "core/scratch.h"
#include "core/setting.h"

#include <algorithm>
#include <filesystem>
#include <sys/mman.h>
#include <unistd.h>
#include <vector>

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

bool isMemoryAvailable(double bytes)
{
    float available = 0;
    MP_UI_GetMemoryBudget(nullptr, &available);
    const double left = available * bytesPerMegabyte - memoryReserve - bytes;
    if (left < 0)
        return false;
    // The budget counts idle scratch as available. With 500 MB idle and 300 MB left, the request
    // and the reserve need 200 MB of that scratch, so it is freed first.
    if (left < double(idleScratchBytes()))
        MP_freeTempBuffer(); // or the new pages would come beside it
    return true;
}

double untouchedBytes(const void* pages, size_t bytes)
{
    const size_t page = size_t(sysconf(_SC_PAGESIZE));
    // One entry for each page begun: 4097 bytes in pages of 4096 need 2. mincore wants a start on
    // a page boundary; when it fails, the answer is 0.
    std::vector<unsigned char> states((bytes + page - 1) / page);
    if (mincore(const_cast<void*>(pages), bytes, states.data()) != 0)
        return 0;
    return double(std::ranges::count_if(states, [](unsigned char state) { return !(state & 1); })) * double(page);
}

int MP_probeBufferCount(int width, int height, int bytesPerPixel)
{
    constexpr double most = 16;
    float available = 0;
    MP_UI_GetMemoryBudget(nullptr, &available);
    // As a double, since the product can exceed an int. Room for 3.3 pictures gives 3, for 0.5
    // still 1.
    const double bytes = double(width) * height * bytesPerPixel;
    return int(bytes > 0 ? std::clamp(available * bytesPerMegabyte / bytes, 1.0, most) : most);
}
