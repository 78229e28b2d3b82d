#pragma once

// The memory that a series holds for as long as it is open. (What an operation needs for a moment is a Scratch.)

#include "core/machine_room.h"

#include <cstddef>
#include <cstdint>
#include <memory>

struct ReleasePages
{
    size_t bytes = 0;
    void operator()(void* pages) const;
};

// 16-bit values of a picture or a map.
using PixelBuffer = std::unique_ptr<uint16_t[], ReleasePages>;
PixelBuffer newPixels(size_t values);         // all 0; null when there is no memory
void releasePages(const PixelBuffer& pixels); // all 0 again, and without memory until they are written

// For what is kept but hardly needed again: when memory is short, the system moves it into a file in the user's
// folder. The file has no name and goes with the pixels. Null when the drive is full.
PixelBuffer newPixelsOnDisk(size_t values);

// The weights that the user paints into a photo and that remove ghosts from it: one signed value a pixel, 0 where
// the calculated weight holds. Most photos never get any, so all unwritten maps are views of the same zeros.
class ManualWeightMap
{
public:
    const int16_t* get() const { return m_Values.get(); }
    size_t size() const { return m_Size; }
    bool isBlank() const { return m_bBlank; }

    bool reset(size_t size); // to zeros; false without memory
    int16_t* edit();         // to write into it; null without memory

private:
    std::shared_ptr<int16_t[]> m_Values;
    size_t m_Size = 0;
    bool m_bBlank = true;
};
