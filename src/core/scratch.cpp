#include "core/scratch.h"

#include "core/heap.h"
#include "core/machine_room.h"

#include <algorithm>
#include <cstdlib>
#include <mutex>
#include <sys/mman.h>
#include <vector>

namespace {

struct Block
{
    void* data;
    size_t bytes;
    bool inUse;
};

std::recursive_mutex mutex; // asking for room comes back here
std::vector<Block>& blocks()
{
    static auto* const all = new std::vector<Block>; // outlives every static Scratch
    return *all;
}
int requestsUntilFailure = 0;

constexpr size_t page = 4096;

void freeIdleBlocks(size_t smallerThan = SIZE_MAX)
{
    std::erase_if(blocks(), [=](const Block& block) {
        const bool goes = !block.inUse && block.bytes < smallerThan;
        if (goes)
            std::free(block.data);
        return goes;
    });
}

// The other large blocks will still take what is not yet written of them. Half of the reserve is for those who have
// asked for all that they need before, and were a little off: what each thread takes for itself, for instance.
bool hasRoom(double bytes)
{
    for (const Block& block : blocks())
        if (block.bytes >= largeBlock)
            bytes += untouchedBytes(block.data, block.bytes);
    return isMemoryAvailable(bytes - memoryReserve / 2);
}

} // namespace

void* scratch::take(size_t bytes)
{
    const std::lock_guard lock(mutex);
    if (requestsUntilFailure > 0 && --requestsUntilFailure == 0)
        throw std::bad_alloc();
    if (bytes > SIZE_MAX - page)
        throw std::bad_alloc();
    bytes = std::max((bytes + page - 1) / page * page, page);

    // The smallest idle block that fits, unless most of it would lie unused.
    Block* best = nullptr;
    for (Block& block : blocks())
        if (!block.inUse && block.bytes >= bytes && block.bytes / 2 <= bytes &&
            (!best || block.bytes < best->bytes))
            best = &block;
    if (best) {
        best->inUse = true;
        return best->data;
    }
    freeIdleBlocks(bytes); // or growing requests would leave a block of each size behind
    if (bytes >= largeBlock && !hasRoom(double(bytes)))
        throw std::bad_alloc();
    blocks().reserve(blocks().size() + 1);
    void* data = std::aligned_alloc(page, bytes);
    if (!data) {
        freeIdleBlocks();
        data = std::aligned_alloc(page, bytes);
    }
    if (!data)
        throw std::bad_alloc();
    // The first touch of large pages takes a tenth of the time. In the heap the advice would outlive the block, and
    // a few bytes there would come to hold two megabytes.
    if (bytes >= largeBlock)
        madvise(data, bytes, MADV_HUGEPAGE);
    blocks().push_back({data, bytes, true});
    return data;
}

void scratch::giveBack(void* data) noexcept
{
    if (!data)
        return;
    const std::lock_guard lock(mutex);
    for (Block& block : blocks())
        if (block.data == data)
            block.inUse = false;
}

void MP_freeTempBuffer()
{
    const std::lock_guard lock(mutex);
    freeIdleBlocks();
}

size_t scratchBytes()
{
    const std::lock_guard lock(mutex);
    size_t sum = 0;
    for (const Block& block : blocks())
        sum += block.bytes;
    return sum;
}

size_t idleScratchBytes()
{
    const std::lock_guard lock(mutex);
    size_t sum = 0;
    for (const Block& block : blocks())
        sum += block.inUse ? 0 : block.bytes;
    return sum;
}

void failScratchRequest(int n)
{
    const std::lock_guard lock(mutex);
    requestsUntilFailure = n;
}
