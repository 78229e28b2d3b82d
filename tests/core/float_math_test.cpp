/*
 * Compares the program's float functions with values that can be worked out by hand, in one table
 * of result and expectation.
 */
#include "core/float_math.h"

#include <gtest/gtest.h>

TEST(FloatMath, WorkedValues)
{
    // The edge cases are a NaN, which loses against a number, and a vector of length 0, which
    // becomes the even direction with 1 / sqrt(3) = 0.57735 on each axis.
    const std::pair<float, float> cases[]{
        {MP_fabsf(-2), 2},
        {MP_logf(MP_expf(3)), 3},
        {MP_log2f(32), 5},
        {MP_logbf(81, 3), 4},
        {MP_sqrtf(49), 7},
        {MP_powf(2, 3), 8},
        {MP_fminf(1, 2), 1},
        {MP_fmaxf(1, 2), 2},
        {MP_fmaxf(NAN, 2), 2},
        {float(MP_imin(1, -2)), -2},
        {float(MP_imax(1, -2)), 1},
        {MP_signf(-0.1f), -1},
        {MP_signf(0), 0},
        {MP_clampf(5, 0, 1), 1},
        {MP_clampf(-5, 0, 1), 0},
        {MP_normalize3(3, 0, 4).z, 0.8f},
        {MP_normalize3(0, 0, 0).x, 0.57735f},
    };
    for (const auto& each : cases)
        EXPECT_FLOAT_EQ(each.second, each.first) << "case " << &each - cases;
}
