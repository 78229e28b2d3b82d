/*
 * Checks the blend modes of layers against tables of numbers, then the blending of whole runs
 * against that of single colours. MP_calcLayerMethodColor gives the bare result of a mode,
 * MP_calcLayerMethodOpacity mixes it with the colour below, and blendLayer does the same for many
 * pixels in separate channels. As the last test takes the single colours as its measure, a mistake
 * in a formula itself shows in the tables.
 */
#include "core/layer_blend.h"

#include <gtest/gtest.h>
#include <vector>

// In the two pairs each channel is once lighter above and once lighter below, so a mode that picks
// or branches by the lighter side is seen both ways.
static const Colour below[2] = {{0.2f, 0.7f, 0.5f}, {0.9f, 0.3f, 0.8f}};
static const Colour above[2] = {{0.6f, 0.3f, 0.95f}, {0.1f, 0.7f, 0.4f}};

// The mode goes into the message, as the callers run through many modes in a loop.
static void expectNear(Colour is, Colour expected, float tolerance, int mode)
{
    EXPECT_NEAR(is.r, expected.r, tolerance) << "mode " << mode;
    EXPECT_NEAR(is.g, expected.g, tolerance) << "mode " << mode;
    EXPECT_NEAR(is.b, expected.b, tolerance) << "mode " << mode;
}

TEST(LayerBlend, Modes)
{
    // Some can be followed by hand with the first red, 0.2 below and 0.6 above: mode 3 multiplies
    // to 0.12, mode 4 takes the mean 0.4, mode 9 gives 1 - 0.8 * 0.4 = 0.68. Modes 37 to 42 take
    // one or two channels from above and the rest from below. Results may leave 0..1, as mode 6
    // does with 2 * 0.3 - 0.7 = -0.1.
    const struct
    {
        int mode;
        Colour first, second; // of the two pairs of colours above
    } cases[] = {
        {0, {0.6, 0.3, 0.95}, {0.1, 0.7, 0.4}},
        {1, {0.6, 0.7, 0.95}, {0.9, 0.7, 0.8}},
        {2, {0.2, 0.3, 0.5}, {0.1, 0.3, 0.4}},
        {3, {0.12, 0.21, 0.475}, {0.09, 0.21, 0.32}},
        {4, {0.4, 0.5, 0.725}, {0.5, 0.5, 0.6}},
        {5, {0.2191, 0.324, 0.5868}, {0.2121, 0.324, 0.4382}},
        {6, {1, -0.1, 1.4}, {-0.7, 1.1, 0}},
        {7, {0.4, 0.4, 0.45}, {0.8, 0.4, 0.4}},
        {8, {0.8, 1, 0.55}, {1, 1, 0.8}},
        {9, {0.68, 0.79, 0.975}, {0.91, 0.79, 0.88}},
        {10, {0.56, 0.58, 0.5}, {0.82, 0.58, 0.56}},
        {11, {0.06656, 0.1284, 0.2629}, {0.0111, 0.1284, 0.1998}},
        {12, {0.456, 0.3991, 0.95}, {0.273, 0.616, 0.5395}},
        {13, {0.24, 0.58, 0.95}, {0.82, 0.42, 0.76}},
        {14, {0.7491, 0.9967, 1.896}, {0.9901, 0.9986, 1.99}},
        {15, {-0.99, 0.00143, 0.9002}, {0.00111, 0.00332, 0.2509}},
        {16, {0.8, 1, 1.45}, {1, 1, 1.2}},
        {17, {-0.2, 0, 0.45}, {0, 0, 0.2}},
        {18, {0, 0.7, 0.95}, {0.9, 0.3, 1}},
        {19, {0.00249, 0.4992, 0.95}, {0.4975, 0.5008, 0.9975}},
        {20, {0.4, 0.4, 0.95}, {0.8, 0.6, 0.6}},
        {21, {0, 0, 1}, {0, 1, 1}},
        {22, {0.4494, 0.299, 1.801}, {0.09901, 0.699, 0.796}},
        {23, {0.09975, 0.699, 4.902}, {0.899, 0.299, 1.065}},
        {24, {0.6, 0.6, 0.55}, {0.2, 0.6, 0.6}},
        {25, {2.985, 0.428, 1.896}, {0.111, 2.326, 0.4994}},
        {26, {0.4733, 0.6083, 0.9911}, {0.8544, 0.6083, 0.759}},
        {27, {0.4472, 0.5385, 0.7591}, {0.6403, 0.5385, 0.6325}},
        {28, {0.392, 0.342, 0.892}, {0.3502, 0.6502, 0.6002}},
        {29, {0.808, 0.258, 1.008}, {-0.1502, 0.7498, 0.1998}},
        {30, {0.36, 0.58, 0.95}, {0.18, 0.42, 0.64}},
        {31, {0.44, 0.91, 0.5475}, {0.99, 0.51, 1.04}},
        {32, {0.4135, 0.4865, 0.7402}, {0.6328, 0.4336, 0.6664}},
        {33, {0.573, 0.327, 0.9196}, {0.3656, 0.5672, 0.5328}},
        {34, {0.3865, 0.5135, 0.7098}, {0.3672, 0.5664, 0.5336}},
        {35, {0.3828, 0.5172, 0.7057}, {0.6393, 0.4304, 0.6696}},
        {36, {0.4597, 0.4403, 0.7922}, {0.3375, 0.5813, 0.5188}},
        {37, {0.6, 0.7, 0.5}, {0.1, 0.3, 0.8}},
        {38, {0.2, 0.3, 0.5}, {0.9, 0.7, 0.8}},
        {39, {0.2, 0.7, 0.95}, {0.9, 0.3, 0.4}},
        {40, {0.2, 0.3, 0.95}, {0.9, 0.7, 0.4}},
        {41, {0.6, 0.7, 0.95}, {0.1, 0.3, 0.4}},
        {42, {0.6, 0.3, 0.5}, {0.1, 0.7, 0.8}},
        {43, {0.6, 0.3, 0.95}, {0.1, 0.7, 0.4}},
    };
    for (const auto& each : cases) {
        // The tolerance allows for expected values that are rounded to three or four digits.
        expectNear(MP_calcLayerMethodColor(below[0], above[0], each.mode), each.first, 0.0006f, each.mode);
        expectNear(MP_calcLayerMethodColor(below[1], above[1], each.mode), each.second, 0.0006f, each.mode);
    }
}

TEST(LayerBlend, OpacityAndRuns)
{
    // A quarter of the way from below to above: 0.2 + 0.25 * (0.6 - 0.2) = 0.3.
    expectNear(MP_calcLayerMethodOpacity(below[0], above[0], 0, 0.25f), {0.3f, 0.6f, 0.6125f}, 1e-6f, 0);
    // Mode 16 adds, and blue would be 0.5 + 0.95 = 1.45. Unlike the bare mode, this function stops
    // at 1.
    expectNear(MP_calcLayerMethodOpacity(below[0], above[0], 16, 1), {0.8f, 1, 1}, 1e-6f, 16);

    for (int mode = 0; mode <= layerBlendModes; ++mode)
        for (float opacity : {0.25f, 1.0f}) {
            // 21 is no multiple of 4 or 8, so a loop that works in such groups has a rest to deal
            // with.
            const int count = 21;
            std::vector<float> lower[3], upper[3];
            for (int i = 0; i < count; ++i)
                for (int k = 0; k < 3; ++k) {
                    // The lower values run from 0 to 1, the upper ones from -0.1 to 1.1.
                    lower[k].push_back(float((i * 37 + k * 11) % 101) / 100);
                    upper[k].push_back(float((i * 53 + k * 29) % 121 - 10) / 100); // results may leave 0..1
                }
            // blendLayer writes its result over the upper layer, so the input is copied for the
            // comparison.
            const std::vector<float> effect[3] = {upper[0], upper[1], upper[2]};
            blendLayer({lower[0].data(), lower[1].data(), lower[2].data()},
                       {upper[0].data(), upper[1].data(), upper[2].data()}, count, mode, opacity);
            for (int i = 0; i < count; ++i)
                expectNear({upper[0][i], upper[1][i], upper[2][i]},
                           MP_calcLayerMethodOpacity({lower[0][i], lower[1][i], lower[2][i]},
                                                     {effect[0][i], effect[1][i], effect[2][i]}, mode, opacity),
                           1e-5f, mode);
        }
}
