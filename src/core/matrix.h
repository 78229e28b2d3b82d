/*
 * Multiplies 3 by 3 matrices; with column vectors, a * b applies b first and then a.
 */
#pragma once

#include <array>

using Matrix = std::array<std::array<double, 3>, 3>; // rows

inline Matrix operator*(const Matrix& a, const Matrix& b)
{
    Matrix product{};
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 3; ++column)
            for (int k = 0; k < 3; ++k)
                product[row][column] += a[row][k] * b[k][column];
    return product;
}
