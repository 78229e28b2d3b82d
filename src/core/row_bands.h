#pragma once

// Splits the rows of a picture among the processor's cores. Rows are handed out in small groups, the caller works
// along, and a call from inside a band is fine. What a band throws reaches the caller once all bands have ended.
//
//   forRows(height, [&](int first, int end) { ... rows first..end-1 ... });

#include <cstddef>
#include <functional>

using RowBand = std::function<void(int first, int end)>;

// Runs to the end whatever the abort flag says. `width` tells how much work a row is: a small tile stays on the
// caller's thread. Rows come in groups of `group` (the last one may be shorter), 0: as suits.
void forRows(int height, const RowBand& band, int width = 4096, int group = 0);

// For work that keeps nothing from row to row: row(y) for each row of a picture,
template <typename Row> void forEachRow(int width, int height, const Row& row)
{
    const auto band = [&](int first, int end) {
        for (int y = first; y < end; ++y)
            row(y);
    };
    forRows(height, band, width);
}

// and pixel(i) for each of its pixels, counted through all rows.
template <typename Pixel> void forEachPixel(int width, int height, const Pixel& pixel)
{
    const auto band = [&](int first, int end) {
        for (size_t i = size_t(first) * width, stop = size_t(end) * width; i < stop; ++i)
            pixel(i);
    };
    forRows(height, band, width);
}

// For any range of indexes that are independent of one another, one at a time: photos, searches, tables.
void forEach(int count, const std::function<void(int)>& task);

// An operator's main pass: stops while the abort flag is set (false), and reports the share of rows done, 0..1,
// every 50 milliseconds and at the end. A report may handle events and run other operators, so no band runs
// meanwhile.
bool forStripes(int height, const RowBand& band, const std::function<void(float)>& progress, int width = 4096);
