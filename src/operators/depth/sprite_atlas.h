#pragma once

// Sixteen small pictures in every size up to their own. The texture has them in four rows of four; magenta stands
// for nothing.

#include "operators/frame/texture.h"

class SpriteAtlas
{
public:
    static constexpr int side = 128;
    using Cell = uint32_t; // 0xTTRRGGBB: the transparent share of its texels, and the mean colour of the others

    SpriteAtlas(const Texture& texture, int largestSize); // throws std::bad_alloc

    // One row of a sprite of this size. The sizes are prepared if there is memory for that; else the row is worked
    // out into `room`.
    const Cell* row(int sprite, int size, int y, Cell (&room)[side]) const;

private:
    struct Sums // of the opaque texels above and to the left of a corner
    {
        int count, r, g, b;
    };
    void makeRow(int sprite, int size, int y, Cell* cells) const;
    Cell* preparedRow(int sprite, int size, int y) const;

    Scratch<Sums> m_sums;
    Scratch<Cell> m_prepared;
};
