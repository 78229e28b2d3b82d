#pragma once

// Finds the places of a picture whose surroundings look like those of a flaw, but for the light. A thin ring around
// the flaw is compared with the same ring around every other pixel.

#include "core/pictures/stencil_retouch.h"
#include "core/scratch.h"

#include <array>
#include <cstddef>

// A picture as the search reads it: all red values, then the green and the blue ones, in steps of 8. So the
// differences of the three fit into 16 bits together.
class ColourPlanes
{
public:
    ColourPlanes(int width, int height, const uint16_t* picture); // copies it; throws std::bad_alloc

    static constexpr int step = 8;
    const int width, height;
    const ptrdiff_t size; // of a plane
    const int16_t* red() const { return m_Values.data(); }
    bool contains(StencilPixel p) const { return p.x >= 0 && p.x < width && p.y >= 0 && p.y < height; }

private:
    Scratch<int16_t> m_Values;
};

struct RingPixel
{
    ptrdiff_t offset;              // from the centre, within a plane
    float dx, dy;                  // the same in the picture
    std::array<int16_t, 3> colour; // what the flaw has there
    uint32_t weight;               // how many of the ring's points fall on this pixel
};

struct Ring
{
    std::vector<RingPixel> pixels; // those that lie in the picture around the flaw
    int angles, reach;
    uint32_t points = 0; // that lie in the picture
    std::array<int16_t, 3> light{};
};
Ring ringAround(StencilPixel centre, float radius, const ColourPlanes& picture);

struct SimilarPlace
{
    uint32_t error;  // the weighted sum of all differences, in steps
    ptrdiff_t pixel; // in a plane
    auto operator<=>(const SimilarPlace&) const = default;
};
// Those that differ little more than the best one, from all over the picture; the best one first. `forbidden` is 1
// for each pixel where none may lie.
std::vector<SimilarPlace> similarPlaces(const Ring& ring, const ColourPlanes& picture,
                                        const Scratch<uint8_t>& forbidden);
