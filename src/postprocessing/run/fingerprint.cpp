/*
 * Hashes each row of a picture by itself and then the row hashes in their order, so the result
 * doesn't depend on how forRows divides the rows.
 */
#include "postprocessing/run/fingerprint.h"

#include "core/row_bands.h"

#include <algorithm>
#include <vector>

size_t pictureFingerprint(const uint16_t* pixels, int width, int height)
{
    const size_t row = size_t(width) * 3;
    std::vector<size_t> rows(size_t(std::max(height, 0)));
    forRows(
        height,
        [&](int first, int end) {
            for (int y = first; y < end; ++y)
                rows[size_t(y)] = fingerprint(1, std::span(pixels + size_t(y) * row, row));
        },
        width);
    return fingerprint(1, std::span<const size_t>(rows));
}
