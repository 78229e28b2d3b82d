/*
 * Shrinks the sprites without going over their texels again for each size. The constructor adds up
 * the opaque texels from the top left corner of each sprite, and makeRow() gets the total of a
 * rectangle from the sums at its four corners. If memory allows, all sizes are made at once;
 * otherwise row() makes each row on demand.
 */
#include "operators/depth/sprite_atlas.h"

static constexpr int sprites = 16, corners = SpriteAtlas::side + 1;

// The sum of the squares below size: for 4 it is 3 * 4 * 7 / 6 = 14, or 1 + 4 + 9.
static size_t cellsOfSizesBelow(int size)
{
    return size_t(size - 1) * size * (2 * size - 1) / 6;
}

SpriteAtlas::SpriteAtlas(const Texture& texture, int largestSize) : m_sums(sprites * corners * corners)
{
    try {
        m_prepared = Scratch<Cell>(sprites * cellsOfSizesBelow(std::max(largestSize, 1) + 1));
    } catch (const std::bad_alloc&) {
        // each row is then made when it is needed
    }
    forEach(sprites, [&](int sprite) {
        Sums* sums = &m_sums[size_t(sprite) * corners * corners];
        std::fill_n(sums, corners, Sums{});
        for (int y = 0; y < side; ++y) {
            sums += corners;
            Sums inRow = sums[0] = {};
            for (int x = 0; x < side; ++x) {
                const Channels texel = texture.texel(sprite % 4 * side + x, sprite / 4 * side + y);
                const int r = texel.r >> 8, g = texel.g >> 8, b = texel.b >> 8;
                if (r != 255 || g != 0 || b != 255)
                    inRow = {inRow.count + 1, inRow.r + r, inRow.g + g, inRow.b + b};
                const Sums above = sums[x + 1 - corners];
                sums[x + 1] = {above.count + inRow.count, above.r + inRow.r, above.g + inRow.g, above.b + inRow.b};
            }
        }
        for (int size = 1; m_prepared && size <= largestSize; ++size)
            for (int y = 0; y < size; ++y)
                makeRow(sprite, size, y, preparedRow(sprite, size, y));
    });
}

const SpriteAtlas::Cell* SpriteAtlas::row(int sprite, int size, int y, Cell (&room)[side]) const
{
    if (m_prepared)
        return preparedRow(sprite, size, y);
    makeRow(sprite, size, y, room);
    return room;
}

SpriteAtlas::Cell* SpriteAtlas::preparedRow(int sprite, int size, int y) const
{
    // Row 1 of sprite 2 at size 3 starts at 16 * 5 + (2 * 3 + 1) * 3 = 101.
    return &m_prepared[sprites * cellsOfSizesBelow(size) + size_t(sprite * size + y) * size];
}

void SpriteAtlas::makeRow(int sprite, int size, int y, Cell* cells) const
{
    const int top = y * side / size, bottom = (y + 1) * side / size;
    const Sums *above = &m_sums[size_t(sprite * corners + top) * corners],
               *below = above + (bottom - top) * corners;
    for (int x = 0; x < size; ++x) {
        // At size 3 the cells begin at 0, 42 and 85, so each texel counts once. A size above 128
        // would leave cells without texels, and the division by all would fail.
        const int left = x * side / size, right = (x + 1) * side / size;
        const auto total = [&](int Sums::*of) {
            return below[right].*of - below[left].*of - above[right].*of + above[left].*of;
        };
        const int all = (right - left) * (bottom - top), opaque = total(&Sums::count),
                  divisor = std::max(opaque, 1);
        cells[x] = Cell(255 * (all - opaque) / all) << 24 | Cell(total(&Sums::r) / divisor) << 16 |
                   Cell(total(&Sums::g) / divisor) << 8 | Cell(total(&Sums::b) / divisor);
    }
}
