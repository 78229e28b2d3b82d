/*
 * Sums the channel differences of the block to each tile and returns the index of the closest.
 */
#pragma once

// The mosaic's choice of a tile, without any short cut.

#include "operators/mosaic/tile_library.h"

#include <cstdlib>

inline int plainBestTile(const TileLibrary& tiles, const Block& block)
{
    int best = 0;
    int64_t least = INT64_MAX;
    for (int tile = 0; tile < tiles.count(); ++tile) {
        int64_t total = 0;
        for (int y = 0; y < block.height; ++y) {
            int row = 0;
            for (int i = 0; i < block.width * 3; ++i)
                row += std::abs(block.pixels[y * block.stride + i] - tiles.row(tile, y)[i]);
            // Shifted row by row: two rows of 200 add 0, not 1.
            total += row >> 8;
        }
        // The first of equal tiles stays.
        if (total < least)
            least = total, best = tile;
    }
    return best;
}
