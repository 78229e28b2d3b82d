#pragma once

// How the measures of pictures run: a value from every row, in parallel, then joined from top to bottom. So a sum
// does not depend on the number of threads.

#include "core/row_bands.h"

#include <cstdint>
#include <vector>

// row(i) for i = 0..rows-1, each looking at `width` pixels.
template <typename Row> auto measureRows(int rows, int width, const Row& row)
{
    std::vector<decltype(row(0))> values(rows > 0 ? rows : 0);
    forEachRow(width, rows, [&](int i) { values[i] = row(i); });
    return values;
}

inline bool isPicture(const uint16_t* picture, float width, float height)
{
    return picture && width >= 1 && height >= 1;
}

// How many of n rows or columns a measure meets that looks at every `step`-th.
constexpr int everyNth(int n, int step)
{
    return n > 0 ? (n - 1) / step + 1 : 0;
}
