#pragma once

// The controls of an operator as its callers fill them in: the record has a row for each.

#include "core/params.h"

#include <algorithm>
#include <array>
#include <vector>

using Rows = std::vector<std::vector<float>>; // from the first control on

inline void setRow(MP_Params& params, int row, const std::vector<float>& values) // the rest of the row becomes 0
{
    std::fill(std::copy(values.begin(), values.end(), params.p[row]), std::end(params.p[row]), 0.0f);
}

inline void setRows(MP_Params& params, const Rows& rows) // what they don't name stays
{
    for (size_t row = 0; row < rows.size(); ++row)
        std::copy(rows[row].begin(), rows[row].end(), params.p[row]);
}

// ---- Controls that most operators have

// A curve by its heights over even steps of brightness. As a mask it says how much of an effect each tone gets.
inline std::vector<float> curveOfHeights(const std::array<float, 6>& y)
{
    return {0, y[0], 0.2f, y[1], 0.4f, y[2], 0.6f, y[3], 0.8f, y[4], 1, y[5]};
}
inline const std::vector<float> evenCurve = curveOfHeights({1, 1, 1, 1, 1, 1});
inline const std::vector<float> midtoneCurve = curveOfHeights({0, 0.8f, 1, 1, 0.8f, 0});
inline const std::vector<float> glowCurve = curveOfHeights({0, 0.6f, 1, 1, 0.6f, 0});

inline const std::vector<float> fullOpacity{0, 100}; // and no blend mode
