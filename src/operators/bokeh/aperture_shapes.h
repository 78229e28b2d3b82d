#pragma once

// The shapes that points of light take where a lens leaves them out of focus: white on black, as pictures of the
// texture table or drawn by the program.

#include <cstdint>
#include <memory>
#include <vector>

struct ApertureShape
{
    int width, height;
    const uint16_t* pixels;                             // as in any picture
    std::shared_ptr<const std::vector<uint16_t>> drawn; // keeps the pixels of the program's own shapes
};

constexpr int apertureShapeCount = 32;

// The program's own: the disc, blades of five to nine sides, straight and rounded, rings, stars, heart and drop.
ApertureShape drawnApertureShape(int number);

// The shape at a slider's place among the `count` slots from `firstSlot` on. An empty slot stands for the program's
// own.
ApertureShape apertureShape(int firstSlot, int count, float slider);
