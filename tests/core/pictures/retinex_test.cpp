/*
 * The tests hold the retinex filter against results that follow from its formula or from plain
 * reasoning. Even grey and a bright block on black go through the whole filter, while a single
 * impulse goes through its Gaussian blur alone. The last test makes memory requests fail and
 * checks that the result is left as it was.
 */
#include "core/pictures/retinex.h"

#include "core/params.h"
#include "core/scratch.h"

#include <cmath>
#include <gtest/gtest.h>
#include <numeric>
#include <vector>

namespace {

std::vector<uint16_t> retinex(const std::vector<uint16_t>& picture, int width, int height, float dynamic,
                              int scales)
{
    std::vector<uint16_t> result(picture.size(), 4711);
    EXPECT_EQ(MP_SUCCESS, MP_calcMultiScaleRetinex(picture.data(), result.data(), width, height, dynamic, scales));
    return result;
}

} // namespace

TEST(Retinex, EvenPicturesStayEven)
{
    const std::vector<uint16_t> grey(101 * 67 * 3, 32768);
    for (const int scales : {1, 2, 5}) {
        // The surroundings of grey are the same grey: ln(32769 / 129), times the colour factor ln(128 / 3).
        const double value = std::log(32769 / 129.0) * std::log(128 / 3.0);
        // The range from 15.5 to 24.5 is stretched over 0 to 65535: value is about 20.78 here, so
        // about 38478 is expected, whatever the number of scales.
        for (const uint16_t pixel : retinex(grey, 101, 67, 1.5f, scales))
            ASSERT_NEAR((value - 15.5) / 9 * 65535, pixel, 3);
    }
}

TEST(Retinex, TheBlurKeepsSumAndWidth)
{
    constexpr int length = 8001;
    std::vector<float> line(length), result(length);
    std::vector<double> buffer(length);
    // A single impulse shows the shape of the blur itself. It stands 4000 samples from either end,
    // 16 times the largest sigma, so hardly anything of the sum is lost there.
    line[length / 2] = 1000;
    for (const float sigma : {1.0f, 20.0f, 250.0f}) {
        MP_recursiveGaussLine(line.data(), 1, result.data(), 1, buffer.data(), length,
                              MP_calcRecursiveGaussCoefs(sigma));
        const double sum = std::accumulate(result.begin(), result.end(), 0.0);
        double variance = 0;
        for (int i = 0; i < length; ++i)
            variance += result[i] / sum * (i - length / 2) * (i - length / 2);
        EXPECT_NEAR(1000, sum, 0.1) << sigma;
        EXPECT_NEAR(sigma, std::sqrt(variance), sigma * 0.3) << sigma; // no closer is the approximation
    }
}

TEST(Retinex, BrightAreasOnBlack)
{
    constexpr int width = 150, height = 90;
    std::vector<uint16_t> picture(width * height * 3);
    for (int y = 30; y < 60; ++y)
        std::fill_n(&picture[(y * width + 50) * 3], 150, 65535);
    const std::vector<uint16_t> result = retinex(picture, width, height, 1.5f, 3);
    // The block starts at column 50, so column 51 is close to its rim and column 75 in its middle.
    EXPECT_GT(result[(45 * width + 51) * 3], result[(45 * width + 75) * 3]); // more so beside the black
    for (int x = 0; x < 49; ++x)
        ASSERT_EQ(0, result[(45 * width + x) * 3]);
}

TEST(Retinex, WithoutMemoryNothingIsWritten)
{
    const std::vector<uint16_t> picture(300, 1000);
    // Even a single scale needs at least three scratch requests, and whichever of these fails,
    // result must keep its 4711.
    for (const int request : {1, 2, 3}) {
        std::vector<uint16_t> result(300, 4711);
        failScratchRequest(request);
        EXPECT_EQ(MP_OUTOFMEMORY, MP_calcMultiScaleRetinex(picture.data(), result.data(), 10, 10, 1, 1));
        EXPECT_EQ(std::vector<uint16_t>(300, 4711), result);
    }
}
