// Operators that read or make the depth map of a scene.

#include "core/kernel_shape.h"
#include "support/test_pictures.h"

#include <cmath>
#include <gtest/gtest.h>

static Picture depthMap(int width, int height, const std::function<double(int x, int y)>& z)
{
    Picture map = uniformPicture(width, height, 1, 0, 1);
    for (int i = 0; i < width * height; ++i)
        map.pixels[3 * i + 1] = uint16_t(z(i % width, i / width));
    return map;
}

// ---- Slopes

static std::pair<double, double> plainSlopes(const Picture& map, int x, int y, int radius)
{
    MP_Params shape = operatorParams({});
    MP_calcKernelWidths(radius, &shape);
    double right = 0, down = 0, rightWeights = 0, downWeights = 0;
    for (int dy = -radius; dy <= radius; ++dy)
        for (int dx = -shape.lx[MP_MAX_KERNEL_HEIGHT + dy]; dx <= shape.lx[MP_MAX_KERNEL_HEIGHT + dy]; ++dx) {
            if (x + dx < 0 || x + dx >= map.width || y + dy < 0 || y + dy >= map.height)
                continue;
            const auto z = [&](int x, int y) { return map.pixels[(size_t(y) * map.width + x) * 3 + 1] / 65535.0; };
            const double rise = z(x, y) - z(x + dx, y + dy);
            const auto weight = [](int d) { return d == 0 ? 0 : (d > 0 ? 1.0 : -1.0) / (std::abs(d) + 1); };
            right += weight(dx) * rise;
            down += weight(dy) * rise;
            rightWeights += std::abs(weight(dx));
            downWeights += std::abs(weight(dy));
        }
    return {rightWeights > 0 ? 10 * right / rightWeights : 0, downWeights > 0 ? 10 * down / downWeights : 0};
}

TEST(Slopes, OfLevelAndRisingGround)
{
    const auto middle = [](Picture map) {
        EXPECT_EQ(0, runOperatorInPlace("3duv", map, {{0.1f}}));
        const uint16_t* pixel = &map.pixels[(size_t(map.height / 2) * map.width + map.width / 2) * 3];
        return std::array<int, 3> {pixel[0], pixel[1], pixel[2]};
    };
    Picture level = uniformPicture(30, 20, 0, 41234, 9);
    EXPECT_EQ(0, runOperatorInPlace("3duv", level, {{0.1f}}));
    EXPECT_EQ(0, largestDifference(level, uniformPicture(30, 20, 32767, 41234, 32767)));

    const auto right = middle(depthMap(40, 30, [](int x, int) { return 100 * x; }));
    EXPECT_LT(right[0], 32000);
    EXPECT_EQ(2000, right[1]);
    EXPECT_EQ(32767, right[2]);
    const auto down = middle(depthMap(40, 30, [](int, int y) { return 100 * y; }));
    EXPECT_EQ(32767, down[0]);
    EXPECT_LT(down[2], 32000);
}

TEST(Slopes, AgreeWithAPlainLoop)
{
    for (const auto& [width, height, slider, radius] : {std::tuple {40, 30, 0.1f, 2}, {7, 60, 0.9f, 22}, {1, 1, 0.0f, 1}}) {
        Picture map = randomPicture(width, height);
        for (uint16_t& value : map.pixels)
            value /= 8;
        const Picture result = runOperator("3duv", map, {{slider}});
        for (int i = 0; i < width * height; ++i) {
            const auto [right, down] = plainSlopes(map, i % width, i / width, radius);
            EXPECT_NEAR(std::clamp(right + 0.5, 0.0, 1.0) * 65535, result.pixels[3 * i], 2);
            EXPECT_EQ(map.pixels[3 * i + 1], result.pixels[3 * i + 1]);
            EXPECT_NEAR(std::clamp(down + 0.5, 0.0, 1.0) * 65535, result.pixels[3 * i + 2], 2);
        }
    }
}
