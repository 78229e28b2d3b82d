// Filters that look at a pixel and its eight neighbours.

#include "core/settings.h"
#include "support/test_pictures.h"

#include <cmath>
#include <gtest/gtest.h>

static void setPixel(Picture& picture, int x, int y, std::initializer_list<int> colour)
{
    // Copies as many values as it is given, so it needs exactly three; a fourth would spill into
    // the next pixel.
    std::copy(colour.begin(), colour.end(), picture.pixels.begin() + (size_t(y) * picture.width + x) * 3);
}
static int green(const Picture& picture, int x, int y)
{
    return picture.pixels[(size_t(y) * picture.width + x) * 3 + 1];
}

// Switches panorama mode on for the rest of a scope. The destructor sets it to 0 and not to an
// earlier value, so the mode is expected to be off beforehand.
struct Panorama
{
    Panorama() { MP_UI_SetPanoramaMode(1); }
    ~Panorama() { MP_UI_SetPanoramaMode(0); }
};

// The second number is the opacity in percent, as the case with 50 below shows.
static const std::vector<float> noLayer{0, 100};

TEST(DeNoiseMedian, RemovesHotPixelsAndNothingElse)
{
    Picture flat = uniformPicture(600, 30, 5120, 7680, 2560);
    for (int y = 0; y < 30; ++y) // an edge that must stay
        for (int x = 300; x < 600; ++x)
            setPixel(flat, x, y, {40000, 41000, 42000});
    Picture hot = flat;
    // The places cover corners, a side and the step at column 300. At 299, 20 five of the nine
    // pixels are still dark, so the middle value is dark as well.
    for (const auto& [x, y] : {std::pair{256, 10}, {0, 0}, {599, 29}, {0, 15}, {299, 20}})
        setPixel(hot, x, y, {65535, 65535, 60000});

    const Rows full{{1}, evenCurve, noLayer};
    EXPECT_EQ(0, largestDifference(flat, runOperator("DeNoiseMedian", hot, full)));
    EXPECT_EQ(0, runOperatorInPlace("DeNoiseMedian", hot, full));
    EXPECT_EQ(0, largestDifference(flat, hot));

    // Across the seam of a panorama the columns at both ends are neighbours.
    const Panorama panorama;
    Picture seam = uniformPicture(40, 9, 5120, 7680, 2560);
    const Picture clean = seam;
    // This pixel and the next one touch diagonally across the seam. The window then holds one
    // white, one black and seven normal pixels, and the median is normal.
    setPixel(seam, 0, 4, {65535, 65535, 65535});
    setPixel(seam, 39, 3, {0, 0, 0});
    EXPECT_EQ(0, largestDifference(clean, runOperator("DeNoiseMedian", seam, full)));
}

TEST(DeNoiseMedian, MixesByStrengthAndCurve)
{
    Picture hot = uniformPicture(5, 5, 10000, 10000, 10000);
    setPixel(hot, 2, 2, {30000, 30000, 30000});
    // A quarter of the way from 30000 to the median 10000 is 25000. Below, full strength at half
    // opacity gives 20000.
    EXPECT_EQ(25000, green(runOperator("DeNoiseMedian", hot, {{0.25f}, evenCurve, noLayer}), 2, 2));
    EXPECT_EQ(20000, green(runOperator("DeNoiseMedian", hot, {{1}, evenCurve, {0, 50}}), 2, 2));
    // Pairs of place and height with all heights at 0, so the curve takes away the whole effect.
    const std::vector<float> nothing{0, 0, 0.2f, 0, 0.4f, 0, 0.6f, 0, 0.8f, 0, 1, 0};
    EXPECT_EQ(30000, green(runOperator("DeNoiseMedian", hot, {{1}, nothing, noLayer}), 2, 2));
}

TEST(DeNoiseMinMax, SmoothsEvenAreasAndKeepsEdges)
{
    Picture picture = uniformPicture(8, 5, 20000, 20000, 20000);
    setPixel(picture, 2, 2, {20300, 20600, 20900}); // noise
    for (int y = 0; y < 5; ++y) {
        setPixel(picture, 6, y, {0, 0, 0}); // black beside a grey pixel
        setPixel(picture, 7, y, {0, 0, 0});
    }
    const Picture result = runOperator("DeNoiseMinMax", picture, {{0.5f}, evenCurve, noLayer});

    const double strength = std::pow(0.5, 0.25) * 0.99, share = std::pow(strength, 0.25);
    const double range = 600 * (1 + (1 - std::pow(strength, 4)) * 10) / 65535, mean = 20000 + 600 / 9.0;
    // The gain mixes the pixel with the mean around it. Here range is about 0.057, share 0.955 and
    // the gain 0.977, which takes green from 20600 to about 20119. Red gets the same gain.
    const double gain = (range + mean / 20600 * (1 - range)) * share + 1 - share;
    EXPECT_NEAR(20600 * gain, green(result, 2, 2), 2);
    EXPECT_NEAR(20300 * gain, result.pixels[(2 * 8 + 2) * 3], 2); // the hue stays
    EXPECT_EQ(20000, green(result, 5, 2));                        // the edge is too strong
    EXPECT_EQ(0, green(result, 6, 2));
}

TEST(Sharpen, StretchesWithinTheRangeAround)
{
    Picture edge = uniformPicture(6, 4, 20000, 20000, 20000);
    for (int y = 0; y < 4; ++y)
        for (int x = 3; x < 6; ++x)
            setPixel(edge, x, y, {30000, 30000, 30000});
    const Picture result = runOperator("Sharpen", edge, {{0.5f}, evenCurve, noLayer});
    // In an even area the formula below returns the light itself, apart from rounding: 10000 /
    // 32768 * 65535 is just under 20000.
    EXPECT_EQ(20000, green(result, 0, 0));
    const auto expected = [](double light) {
        // 10000 and 15000 are half the darkest and half the brightest value around. For 20000 the
        // place is 17352 and the result 18676; 30000 becomes 32352, so the step grows.
        const double place = (light - 10000) / (15000 - 10000 + 32768) * 65535;
        return light + 0.5 * (place - light);
    };
    EXPECT_NEAR(expected(20000), green(result, 2, 1), 2);
    EXPECT_NEAR(expected(30000), green(result, 3, 1), 2);

    // Many times in a row, as film looks do: dark greys stay, and black never gives a colour.
    Picture dark = uniformPicture(6, 4, 1280, 1280, 1280);
    // A loss of one level per pass would add up to 21 here, so rounding has to be exact.
    for (int i = 0; i < 21; ++i)
        runOperatorInPlace("SubSharpen", dark, {{0.5f}, {0.3f}});
    EXPECT_EQ(0, largestDifference(uniformPicture(6, 4, 1280, 1280, 1280), dark));
    setPixel(dark, 2, 2, {0, 0, 0});
    EXPECT_EQ(0, green(runOperator("SubSharpen", dark, {{0.5f}, {0.3f}}), 2, 2));
    EXPECT_EQ(0, green(runOperator("Sharpen", dark, {{0.5f}, evenCurve, noLayer}), 2, 2));
}

TEST(SubDeNoiseAverage, StaysInRangeWithAScaleAboveOne)
{
    Picture edge = uniformPicture(6, 6, 0, 0, 0);
    for (int y = 0; y < 6; ++y)
        for (int x = 3; x < 6; ++x)
            setPixel(edge, x, y, {65535, 65535, 65535});
    const Picture result = runOperator("SubDeNoiseAverage", edge, {{1}, {1.4f}});
    for (const int y : {0, 2, 5}) { // rows repeat at the edge
        const double difference =
            (1.4 / 3) / 9; // of the pixel's luminance and that around, which is divided by nine twice
        // Three of nine pixels are white, so 65535 * 1.4 / 3 gives 30583, and the small difference
        // lowers it to about 30407.
        EXPECT_NEAR(65535 * 1.4 / 9 * 3 * (1 - difference / 9), green(result, 2, y), 2);
        EXPECT_EQ(0, green(result, 1, y));
        // The scale would give 91749 here, which must be clipped and not wrap round in 16 bits.
        EXPECT_EQ(65535, green(result, 5, y));
    }
}

TEST(DeNoiseAverage, TakesTheMeanWhereAllIsAlike)
{
    Picture noisy = uniformPicture(5, 5, 20000, 20000, 20000);
    setPixel(noisy, 2, 2, {20900, 20900, 20900});
    const Picture result = runOperator("DeNoiseAverage", noisy, {{1}, evenCurve, noLayer});
    // All eight neighbours differ by 900, which makes this about 0.012. The mean of the nine is
    // 20100, so the middle pixel ends near 20110.
    const double different = 8 * std::pow(900 / 65535.0, 1.005) / 9;
    EXPECT_NEAR(20900 - 800 * (1 - different), green(result, 2, 2), 2);
    // From here only one of the eight neighbours differs, hence the division by 8.
    EXPECT_NEAR(20000 + 100 * (1 - different / 8), green(result, 1, 1), 2);
    EXPECT_EQ(20000, green(result, 0, 0));
}
