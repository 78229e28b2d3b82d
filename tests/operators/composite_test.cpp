/*
 * Runs tone and colour operators on small made-up pictures and compares single output pixels with
 * values worked out beforehand. The ramps put a known grey at a known index, so a result can be
 * read back by its input value; elsewhere a probe pixel or a neutral setting serves. runOperator
 * takes the name without its prefix and returns a new picture, while executeKernel is called
 * directly where a test needs the luminance bounds held in the parameters.
 */
#include "core/dispatcher.h"
#include "core/pictures/image_statistics.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>

// The values 1..10000, each once. One of a thousand may be lost at the dark end and a quarter of that at the bright
// end.
TEST(WeighedBlackAndWhite, CutOffTheRarestValues)
{
    Picture ramp = uniformPicture(100, 100, 0, 0, 0);
    // The new shape has the same 10000 pixels, so the buffer still fits.
    ramp.width = 40, ramp.height = 250;
    for (size_t i = 0; i < ramp.pixels.size(); ++i)
        ramp.pixels[i] = uint16_t(i / 3 + 1);
    MP_Params params = operatorParams({{0}, {0, 100}});
    Picture result = ramp;
    EXPECT_EQ(0, OpenCLManager::instance()->executeKernel({"MP_calcPixelWeighedBW", ramp.width, ramp.height,
                                                           ramp.pixels.data(), result.pixels.data(), params}));
    // Ten of 10000 pixels may go dark, the values 1 to 10. A quarter of that is 2.5, so two may be
    // lost above 9998.
    const float black = 10 / 65535.0f, white = 9998 / 65535.0f;
    EXPECT_FLOAT_EQ(black, params.lummin);
    EXPECT_FLOAT_EQ(white, params.lummax);
    // Value v sits in pixel v - 1. For 5000 the stretch gives 4990 / 9988 * 65535, about 32741; 1
    // and 10 end at 0, 9998 and 10000 at 65535.
    for (const int value : {1, 10, 11, 5000, 9997, 9998, 10000})
        EXPECT_NEAR(std::clamp((value - 10) / 9988.0, 0.0, 1.0) * 65535, result.pixels[(value - 1) * 3], 1)
            << value;

    // A single grey leaves no span to stretch: it becomes white, unless it is black already.
    EXPECT_EQ(0, largestDifference(uniformPicture(9, 5, 65535, 65535, 65535),
                                   runOperator("WeighedBW", uniformPicture(9, 5, 700, 700, 700), {{0}, {0, 100}})));
    const Picture black9 = uniformPicture(9, 5, 0, 0, 0);
    EXPECT_EQ(0, largestDifference(black9, runOperator("WeighedBW", black9, {{0}, {0, 100}})));
}

// The whole range of greys: the black and white points have little to do.
TEST(DynamicLuminance, BendsTheMiddleTones)
{
    Picture ramp = uniformPicture(256, 256, 0, 0, 0);
    for (size_t i = 0; i < ramp.pixels.size(); ++i)
        ramp.pixels[i] = uint16_t(i / 3);
    // Pixel i of the ramp holds grey i, so the input tone is also the index of its result.
    const auto level = [&](float intensity, float compression, double x) {
        const Picture bent = runOperator("DynamicLuminance", ramp, {{intensity}, {compression}, {0, 100}});
        return bent.pixels[size_t(x * 65535) * 3] / 65535.0;
    };
    for (const double x : {0.2, 0.4, 0.6, 0.8})
        EXPECT_NEAR(x, level(0.5f, 0.7f, x), 0.01);
    // Without compression, full intensity lifts 0.4 and zero intensity lowers it. The last case
    // compresses a bright tone.
    EXPECT_NEAR(0.61, level(1, 0, 0.4), 0.01);
    EXPECT_NEAR(0.16, level(0, 0, 0.4), 0.01);
    EXPECT_NEAR(0.45, level(0, 1, 0.8), 0.01);
}

TEST(HistogramEqualize, BendsTowardsEvenCounts)
{
    // Half of the pixels are dark, the others bright.
    Picture picture = uniformPicture(60, 60, 6000, 6000, 6000);
    std::fill_n(picture.pixels.begin(), 30 * 60 * 3, 50000);
    picture.pixels[3] = picture.pixels[4] = picture.pixels[5] = 13107; // 0.2, not among those counted
    const auto at20 = [&](float strength) {
        return runOperator("HistogramEqualize", picture, {{strength}, {0, 100}}).pixels[3] / 65535.0;
    };
    EXPECT_NEAR(0.2, at20(0), 0.002);
    // Half of the pixels are darker than 0.2, so even counts would put it at 0.5, which is 0.3
    // higher. Full strength goes 0.35 of that way, to 0.305.
    EXPECT_NEAR(0.2 + 0.35 * 0.3, at20(1), 0.002);
    const Picture black = uniformPicture(9, 9, 0, 0, 0); // nothing to count
    EXPECT_EQ(0, largestDifference(black, runOperator("HistogramEqualize", black, {{1}, {0, 100}})));
}

TEST(CompositeCorrections, ActOnWhatTheirNamesSay)
{
    const Picture photo = testPhoto(60, 40);
    const std::vector<float> middle{0.5f}, layer{0, 100};
    Rows neutral(8, middle);
    neutral.push_back(layer);
    EXPECT_EQ(0, largestDifference(photo, runOperator("BWcorrection", photo, neutral)));

    Picture steps = uniformPicture(2, 1, 52428, 52428, 52428); // 0.8 and 0.2
    std::fill_n(&steps.pixels[3], 3, 13107);
    Rows rows = neutral;
    rows[0] = {1}; // lighter whites
    rows[7] = {1}; // yellow blacks
    const Picture result = runOperator("BWcorrection", steps, rows);
    // Row 0 lifts 0.8 to 0.965, about 63241. Row 7 takes the first channel of the dark pixel from
    // 13107 to about 7700 and leaves its third alone.
    EXPECT_NEAR((0.8 + 0.15 * 1.1) * 65535, result.pixels[0], 700);
    EXPECT_NEAR(13107 - 0.15 * 0.55 * 65535, result.pixels[3], 300); // red
    EXPECT_NEAR(13107, result.pixels[5], 300);

    const auto day = [&](float share) { return runOperator("Yeartime", photo, {{share}, layer}); };
    // The control runs in a circle: both of its ends give nearly the same picture, its middle a
    // very different one.
    EXPECT_LT(largestDifference(day(0), day(1)), 200);
    EXPECT_GT(largestDifference(day(0), day(0.5f)), 10000);
}

TEST(Polfilter, IsItsSixStepsInTheirOrder)
{
    const Picture photo = testPhoto(60, 40);
    const std::pair<const char*, Rows> steps[] = {
        {"LocalContrast", {{1}, {0.55f}, midtoneCurve, fullOpacity}},
        {"SoftContrast", {{1}, {0.44f}, midtoneCurve, fullOpacity}},
        {"LightShadow", {{1}, {0}, {0.75f}, {0.5f}, fullOpacity}},
        {"ColorLightShadow", {{0.9f}, {0.5f}, fullOpacity}},
        {"GradationLagrange", {curveOfHeights({0, 0.14f, 0.28f, 0.42f, 0.56f, 1}), fullOpacity}}};
    // Each step works on the result of the one before, so swapping two would change the outcome.
    Picture expected = photo;
    for (const auto& [name, rows] : steps)
        expected = runOperator(name, expected, rows);
    // The sixth step needs the darkest and brightest luminance of what the five others left, so
    // these are measured just before it.
    MP_Params stretch = operatorParams({fullOpacity});
    uint16_t* const pixels = expected.pixels.data();
    MP_getMinMaxLuminance(60, 40, pixels, &stretch.lummin, &stretch.lummax);
    OpenCLManager::instance()->executeKernel({"MP_calcPixelautomaticbwpoint", 60, 40, pixels, pixels, stretch});
    EXPECT_LE(largestDifference(expected, runOperator("Polfilter", photo, {{0.4f}, {0.75f}, {0.9f}, fullOpacity})),
              12);
}
