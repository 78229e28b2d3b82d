#include "operators/frame/operator_call.h"

#include <array>

// From one colour space into another by way of XYZ: row 3 holds the matrix to XYZ, row 4 the one from there. Whole
// numbers with 10 bits after the point; X, Y and Z keep two of them.
OPERATOR(ColorSpaceConversion)
{
    using Matrix = std::array<int, 9>;
    const auto matrix = [&](int row) {
        Matrix m;
        std::transform(call.params.p[row], call.params.p[row] + 9, m.begin(),
                       [](float x) { return int(x * 1024); });
        return m;
    };
    const auto product = [](const Matrix& m, int row, Channels c) {
        return m[3 * row] * c.r + m[3 * row + 1] * c.g + m[3 * row + 2] * c.b;
    };
    const Matrix toXyz = matrix(3), fromXyz = matrix(4);
    return call.perPixel([=](Channels c) {
        const Channels xyz{product(toXyz, 0, c) >> 8, product(toXyz, 1, c) >> 8, product(toXyz, 2, c) >> 8};
        const auto channel = [&](int row) { return std::clamp(product(fromXyz, row, xyz) >> 12, 0, 65535); };
        return Channels{channel(0), channel(1), channel(2)};
    });
}
