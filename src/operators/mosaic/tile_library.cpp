/*
 * Finds the tile that a block of the photo resembles most, by the sum of the absolute channel
 * differences. add() shrinks a picture to the size of a tile and stores it in several tones and
 * turns, each with a coarse outline. bestFor() measures the guess in full, then passes over tiles
 * whose outline shows that they cannot win and breaks off others midway. The room for pixels is
 * fixed by the constructor, and the number of outlines says how much of it is in use.
 */
#include "operators/mosaic/tile_library.h"

#include "core/params.h"
#include "core/pictures/resampling.h"
#include "core/vectorised.h"
#include "operators/frame/tables.h"

std::array<int64_t, 3> Block::sums() const
{
    std::array<int64_t, 3> sums{};
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            for (int c = 0; c < 3; ++c)
                sums[c] += pixels[y * stride + 3 * x + c];
    return sums;
}

static Outline outlineOf(const Block& block)
{
    Outline outline;
    for (int row = 0; row < 4; ++row)
        for (int column = 0; column < 4; ++column) {
            // Each part ends where the next begins, so no pixel is lost or counted twice: a width
            // of 10 is split at 2, 5 and 7. Below a width or height of 4 some parts are empty and
            // sum to 0.
            const int left = block.width * column / 4, top = block.height * row / 4;
            const Block part{block.pixels + top * block.stride + 3 * left, block.stride,
                             block.width * (column + 1) / 4 - left, block.height * (row + 1) / 4 - top};
            std::ranges::transform(part.sums(), &outline[(row * 4 + column) * 3],
                                   [](int64_t sum) { return int(sum >> 8); });
        }
    return outline;
}

TileLibrary::TileLibrary(int width, int height, int pictures, bool turned)
    : m_width(width), m_height(height), m_turns(turned ? 4 : 1),
      m_tiles(size_t(width) * height * 3 * pictures * tones * m_turns)
{
}

// Must not be called for more pictures than the constructor was told, as m_tiles does not grow.
void TileLibrary::add(const uint16_t* picture, int width, int height, float left, float top, float right,
                      float bottom)
{
    const size_t stride = size_t(m_width) * 3;
    std::vector<uint16_t> small(stride * m_height);
    if (MP_resampleRectParallel({float(m_width), float(m_height), float(m_width), float(width), float(height), left,
                                 top, right, bottom},
                                picture, small.data()) != MP_SUCCESS)
        throw std::bad_alloc();

    // There must be as many exponents as `tones`, which the size of m_tiles is based on.
    for (const float exponent : {0.25f, 0.5f, 1.0f, 2.0f, 4.0f}) {
        const Table tone = powerTable(exponent);
        for (int turn = 0; turn < m_turns; ++turn) {
            // Turn 3 does both, which is half a rotation. Without turning, only turn 0 is made.
            const bool flipped = turn & 1, mirrored = turn & 2;
            uint16_t* const tile = &m_tiles[count() * small.size()];
            for (int y = 0; y < m_height; ++y)
                for (int x = 0; x < m_width; ++x) {
                    const uint16_t* from =
                        &small[(flipped ? m_height - 1 - y : y) * stride + (mirrored ? m_width - 1 - x : x) * 3];
                    for (int c = 0; c < 3; ++c)
                        tile[y * stride + 3 * x + c] = uint16_t(toChannel(tone[from[c]]));
                }
            // Comes last, because it raises count() and so moves the next tile to the next slot.
            m_outlines.push_back(outlineOf({tile, stride, m_width, m_height}));
        }
    }
}

// In units of 256, rounded down for each row. Stops once it is above the limit.
VECTORISED static int64_t differenceOf(const Block& block, const uint16_t* tile, size_t stride, int64_t limit)
{
    int64_t total = 0;
    for (int y = 0; y < block.height && total <= limit; ++y) {
        const uint16_t *photo = block.pixels + y * block.stride, *own = tile + y * stride;
        // 32 bits hold the largest differences of a row up to 21845 pixels wide.
        uint32_t ofRow = 0;
        for (int i = 0; i < block.width * 3; ++i)
            ofRow += uint16_t(std::max(photo[i], own[i]) - std::min(photo[i], own[i]));
        total += ofRow >> 8;
    }
    return total;
}

VECTORISED static uint32_t differenceOf(const Outline& a, const Outline& b)
{
    uint32_t total = 0;
    for (size_t i = 0; i < a.size(); ++i)
        total += uint32_t(std::abs(a[i] - b[i]));
    return total;
}

int TileLibrary::bestFor(const Block& block, int guess) const
{
    const auto difference = [&](int tile, int64_t limit) {
        return differenceOf(block, row(tile, 0), size_t(m_width) * 3, limit);
    };
    // A whole block differs from a tile at least as much as their outlines do, less what has been rounded away.
    const bool isWhole = block.width == m_width && block.height == m_height;
    // Differences of opposite sign cancel within a part, so the outlines never overstate by more
    // than the rounding: under 1 for each of the 48 sums and for each row. With outlines 100 apart
    // and 20 rows, the tile differs by at least 32. A block cut off at the picture's edge has
    // other parts than the tiles, so its bound is 0.
    const auto atLeast = [&, outline = outlineOf(block)](int tile) {
        return isWhole ? int64_t(differenceOf(outline, m_outlines[tile])) - int(outline.size()) - m_height : 0;
    };

    int best = guess;
    int64_t least = difference(guess, INT64_MAX);
    for (int tile = 0; tile < count(); ++tile) {
        // A tile before the best one wins a tie, a later one must be better. With tile 7 best at
        // 100, tile 3 needs 100 and tile 9 needs 99, so the result does not depend on the guess.
        const int64_t limit = tile < best ? least : least - 1;
        if (tile == guess || atLeast(tile) > limit)
            continue;
        if (const int64_t own = difference(tile, limit); own <= limit) {
            best = tile;
            least = own;
        }
    }
    return best;
}
