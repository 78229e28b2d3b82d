#pragma once

// The small pictures that a mosaic is laid from, and the search for the one that suits a block of the photo best.

#include "core/scratch.h"

#include <array>
#include <vector>

// A part of a picture, no larger than a tile
struct Block
{
    const uint16_t* pixels;
    size_t stride; // channel values from row to row
    int width, height;

    std::array<int64_t, 3> sums() const; // of each channel
};

// A block seen from afar: for each of 4 x 4 parts the sums of its channels, in units of 256
using Outline = std::array<int, 4 * 4 * 3>;

class TileLibrary
{
public:
    static constexpr int tones = 5;

    // With room for so many pictures, each in all tones, and with `turned` also flipped, mirrored and both.
    TileLibrary(int width, int height, int pictures, bool turned); // throws std::bad_alloc

    // Adds the part of a picture between these columns and rows. Throws std::bad_alloc.
    void add(const uint16_t* picture, int width, int height, float left, float top, float right, float bottom);

    int width() const { return m_width; }
    int height() const { return m_height; }
    int count() const { return int(m_outlines.size()); }
    const uint16_t* row(int tile, int y) const { return &m_tiles[(size_t(tile) * m_height + y) * m_width * 3]; }

    // The tile that differs least, and of equal ones the first. A good guess only makes the search faster.
    int bestFor(const Block& block, int guess) const;

private:
    int m_width, m_height, m_turns;
    Scratch<uint16_t> m_tiles;
    std::vector<Outline> m_outlines; // of each tile
};
