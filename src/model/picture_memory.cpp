/*
 * Hands out zeroed memory for pixels and painted weights, and tells whether a larger amount would
 * fit. A ManualWeightMap begins on a plane of zeros shared with other blank maps and gets memory
 * of its own with the first edit().
 */
#include "model/picture_memory.h"

#include "core/settings.h"

#include <algorithm>
#include <mutex>

// At least one value is requested, because calloc may answer a size of 0 with null, which callers
// take for a lack of memory.
PixelBuffer newPixels(size_t values)
{
    return PixelBuffer(static_cast<uint16_t*>(std::calloc(std::max<size_t>(values, 1), sizeof(uint16_t))));
}

bool isMemoryAvailable(double bytes)
{
    constexpr double reserve = 120'000'000;
    float available = 0;
    MP_UI_GetMemoryBudget(nullptr, &available);
    return bytes + reserve <= available * 1048576.0;
}

namespace {

std::shared_ptr<int16_t[]> newMap(size_t size)
{
    auto* values = static_cast<int16_t*>(std::calloc(std::max<size_t>(size, 1), sizeof(int16_t)));
    return values ? std::shared_ptr<int16_t[]>(values, FreeMemory()) : nullptr;
}

// Pages that are only read take no memory.
std::shared_ptr<int16_t[]> sharedZeros(size_t size)
{
    // The weak pointer lets the plane go with its last map. A larger request makes a new plane,
    // while older maps keep theirs.
    static std::mutex mutex;
    static std::weak_ptr<int16_t[]> zeros;
    static size_t zerosSize = 0;

    const std::lock_guard lock(mutex);
    std::shared_ptr<int16_t[]> plane = zeros.lock();
    if (!plane || zerosSize < size) {
        plane = newMap(size);
        zeros = plane;
        zerosSize = size;
    }
    return plane;
}

} // namespace

bool ManualWeightMap::reset(size_t size)
{
    m_Values = sharedZeros(size);
    m_Size = m_Values ? size : 0;
    m_bBlank = true;
    return m_Values != nullptr;
}

// Must be called before writing, or the strokes would land in the shared zeros. Null when memory
// runs out; the map then stays blank.
int16_t* ManualWeightMap::edit()
{
    if (m_bBlank && m_Values) {
        std::shared_ptr<int16_t[]> own = newMap(m_Size);
        if (!own)
            return nullptr;
        m_Values = std::move(own);
        m_bBlank = false;
    }
    return m_Values.get();
}
