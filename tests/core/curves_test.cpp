#include "core/kernel_shape.h"
#include "core/spline.h"

#include <gtest/gtest.h>
#include <vector>

// A curve by its points, as a control's row holds them.
struct Points
{
    float p[12];

    float at(float x, bool clamp = true) const
    {
        return MP_cubicSpline(x, p[0], p[2], p[4], p[6], p[8], p[10], p[1], p[3], p[5], p[7], p[9], p[11], clamp);
    }
    std::vector<float> table() const
    {
        std::vector<float> table(65536, -1);
        curveTable(p, table.data());
        return table;
    }
};

static const Points diagonal = {{0, 0, 0.2f, 0.2f, 0.4f, 0.4f, 0.6f, 0.6f, 0.8f, 0.8f, 1, 1}};
static const Points flat = {{0, 0.3f, 0.2f, 0.3f, 0.4f, 0.3f, 0.6f, 0.3f, 0.8f, 0.3f, 1, 0.3f}};
static const Points steep = {{0, 0, 0.1f, 1, 0.5f, 1, 0.55f, 0, 0.9f, 0, 1, 1}};
static const Points doubled = {{0, 0, 0.3f, 0.2f, 0.3f, 0.6f, 0.3f, 0.7f, 0.8f, 0.9f, 1, 1}};

TEST(Curves, RunThroughTheirPoints)
{
    for (float x = 0.2f; x <= 0.8f; x += 0.01f)
        EXPECT_NEAR(diagonal.at(x), x, 0.001f);
    for (float x : {-1.0f, 0.0f, 0.37f, 1.0f, 2.0f})
        EXPECT_EQ(flat.at(x), 0.3f);
    for (int i = 1; i < 5; ++i)
        EXPECT_NEAR(steep.at(steep.p[2 * i]), steep.p[2 * i + 1], 1e-5f) << i;
    EXPECT_GT(steep.at(0.3f, false), 1);
    EXPECT_EQ(steep.at(0.3f), 1);
}

TEST(Curves, TableAndRecordGiveTheSameAsTheCurve)
{
    for (const Points& curve : {diagonal, flat, steep, doubled}) {
        const std::vector<float> table = curve.table();
        MP_Params params;
        const float* p = curve.p;
        MP_prepareSplineCoefficients(p[0], p[2], p[4], p[6], p[8], p[10], p[1], p[3], p[5], p[7], p[9], p[11],
                                     &params);
        for (int i = 0; i < 65536; i += 13) {
            const float x = float(i) * (1 / 65535.0f);
            ASSERT_EQ(table[i], curve.at(x)) << i;
            ASSERT_NEAR(MP_cubicSplineFromCoefficients(x, &params), table[i], 1e-5f) << i;
        }
    }
}

TEST(Curves, PartOfATableLeavesTheRestAlone)
{
    std::vector<float> part(65536, -1);
    const float* p = steep.p;
    MP_cubicSplineTable(30000, 40000, part.data(), p[0], p[2], p[4], p[6], p[8], p[10], p[1], p[3], p[5], p[7],
                        p[9], p[11]);
    const std::vector<float> whole = steep.table();
    for (int i = 0; i < 65536; ++i)
        ASSERT_EQ(part[i], i >= 30000 && i < 40000 ? whole[i] : -1) << i;
}

TEST(Curves, AnyNumberOfPoints)
{
    const float even[] = {0, 0.25f, 0.5f, 0.75f, 1};
    float out[11];
    out[10] = -5;
    MP_calcSplineCoefficients(0, 1, 9, out, 5, even, even);
    for (int k = 0; k < 10; ++k)
        EXPECT_NEAR(out[k], k / 9.0f, 1e-5f) << k;
    EXPECT_EQ(out[10], -5);

    const float x[] = {0, 1, 2}, y[] = {1, -1, 3};
    MP_calcSplineCoefficients(-1, 4, 10, out, 3, x, y);
    EXPECT_EQ(out[4], 0); // at x = 1: never negative
    EXPECT_EQ(out[6], 3); // at x = 2, and as high beyond it
    EXPECT_EQ(out[10], 3);
}

TEST(KernelShape, HalfWidths)
{
    const struct
    {
        int radius;
        float exponent;
        std::vector<int> widths; // from the centre row outwards
    } cases[] = {{0, 1, {1}}, {4, 2, {5, 3, 3, 1, 1}}, {3, 1, {3, 3, 3, 1}}, {4, 0.01f, {5, 5, 5, 5, 1}}};
    for (const auto& each : cases) {
        MP_Params params;
        params.kernel_exponent = each.exponent;
        MP_calcKernelWidths(each.radius, &params);
        for (int i = 0; i <= each.radius + 1; ++i) {
            const int expected = i <= each.radius ? each.widths[i] : 0;
            EXPECT_EQ(params.lx[500 + i], expected) << each.radius << ' ' << i;
            EXPECT_EQ(params.lx[500 - i], expected) << each.radius << ' ' << -i;
        }
    }
    MP_Params params;
    params.kernel_exponent = 1;
    MP_calcKernelWidths(501, &params);
    EXPECT_EQ(params.lx[500], 0);
    MP_calcKernelWidths(500, &params);
    EXPECT_EQ(params.lx[500], 501);
    EXPECT_EQ(params.lx[0], 1);
}

TEST(KernelShape, PackFactors)
{
    const struct
    {
        const char* name;
        float quality;
        int factor;
    } cases[] = {{"MP_calcPixelDeNoiseHD", 0, 64},
                 {"MP_calcPixelDeNoiseHD", 0.5f, 16},
                 {"MP_calcPixelHDLumSharpen", 1, 4},
                 {"MP_calcPixelUHDLumSharpen", 0.5f, 2},
                 {"MP_calcPixelDeNoise", 0.5f, 0}};
    for (const auto& each : cases) {
        MP_Params params;
        params.p[1][0] = each.quality;
        EXPECT_EQ(MP_getKernelPackFactor(each.name, &params), each.factor) << each.name << each.quality;
    }
}
