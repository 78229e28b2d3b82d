/*
 * Checks the measures taken from whole pictures: mean and extreme luminance, mean colour, noise,
 * the colour of the border, and also the gains for a colour temperature. Most pictures are even or
 * have a known noise, so that the right answer can be calculated directly and compared within a
 * tolerance. Tiny and missing pictures check that no measure divides by zero. The luminance
 * weights are shared settings, which the first test sets before it measures.
 */
#include "core/pictures/image_estimates.h"
#include "core/pictures/image_statistics.h"
#include "core/pictures/light_colour.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <cmath>
#include <gtest/gtest.h>
#include <random>
#include <vector>

static std::vector<uint16_t> uniform(int width, int height, uint16_t red, uint16_t green, uint16_t blue)
{
    return uniformPicture(width, height, red, green, blue).pixels;
}

TEST(ImageMeasures, MeansOfALargeEvenPictureAreItsValue)
{
    MP_UI_Init("", 8);
    MP_UI_SetLuminanceWeights(1, 2, 1);
    // Over 12 million pixels the luminance adds up to about 4.95e11, too much for 32 bits and for
    // the precision of a float sum.
    constexpr int width = 4000, height = 3000;
    const auto picture = uniform(width, height, 45000, 50000, 20000);
    // With weights 1, 2 and 1 this is 165000 / 4 = 41250, about 0.629 of full.
    const float luminance = (45000 + 2 * 50000 + 20000) / 4 / 65535.0f;
    EXPECT_NEAR(luminance, MP_getAverageLuminanceFull(width, height, picture.data()), 1e-6);
    EXPECT_NEAR(luminance, MP_UI_GetAverageLuminance(width, height, picture.data()), 1e-4);
    // Here the channels count equally, whatever the luminance weights: 115000 / 3 = 38333.
    EXPECT_NEAR(115000 / 3 / 65535.0f, MP_estimateGamma(width, height, picture.data()), 1e-4);
    // The mean distance of the channels from their mean 38333, divided by that mean: 12222 /
    // 38333, about 0.319.
    EXPECT_NEAR((6667 + 11667 + 18333) / 3 / 38333.0f, MP_estimateColor(width, height, picture.data()), 1e-3);

    float min, max, red, green, blue;
    MP_getMinMaxLuminance(width, height, picture.data(), &min, &max);
    EXPECT_NEAR(luminance, min, 1e-6);
    EXPECT_EQ(min, max);
    MP_calcMeanColor(width, height, picture.data(), &red, &green, &blue);
    EXPECT_NEAR(45000 / 65535.0f, red, 1e-6);
    EXPECT_NEAR(20000 / 65535.0f, blue, 1e-6);
    MP_GetWhiteValue(-1, width, height, picture.data(), &red, &green, &blue);
    // The expected white value is the square of the mean: 0.763 * 0.763 is about 0.582.
    EXPECT_NEAR(std::pow(50000 / 65535.0f, 2), green, 1e-6);
    MP_UI_Init("", 8);
}

TEST(ImageMeasures, ExtremesAreFoundWhereverTheyAre)
{
    auto picture = uniform(101, 77, 30000, 30000, 30000);
    // Reads the picture anew at each call, so it sees the pixels changed below.
    const auto extremes = [&] {
        std::pair<float, float> result;
        MP_getMinMaxLuminance(101, 77, picture.data(), &result.first, &result.second);
        return result;
    };
    // The very last pixel is white and the first of row 40 is black, so a search that skips the
    // end or the start of a row fails.
    std::fill_n(picture.end() - 3, 3, 65535);
    std::fill_n(picture.begin() + 3 * 101 * 40, 3, 0);
    EXPECT_EQ(0, extremes().first);
    EXPECT_NEAR(16382 / 16384.0f, extremes().second, 1e-6); // the weights lose a little when cut to 14 bits
}

// Equal noise in all channels on a slope: its deviation is known, and the slope must not count.
TEST(ImageMeasures, NoiseIsMeasuredInItsOwnUnit)
{
    constexpr int width = 600, height = 600;
    constexpr float deviation = 700;
    std::mt19937 random(1);
    std::normal_distribution<float> noise(0, deviation);
    std::vector<uint16_t> picture;
    // One noise value serves all three channels. The slope runs from 10000 to 39950, more than 14
    // deviations from both ends of the range, so the conversion does not wrap.
    for (int i = 0; i < width * height; ++i)
        picture.insert(picture.end(), 3, uint16_t(10000 + i % width * 20 + i / width * 30 + noise(random)));
    const float expected = deviation / 65535;
    // The measures differ in scale: the first is ten times the deviation, the second the deviation
    // itself, the third sqrt(2) times it, as for the difference of two independent values.
    EXPECT_NEAR(10 * expected, MP_estimateDeNoise(width, height, picture.data(), 2), expected * 0.3);
    EXPECT_NEAR(expected, MP_estimateContrast(width, height, picture.data()), expected * 0.03);
    EXPECT_NEAR(expected * std::sqrt(2), MP_estimateSharpen(width, height, 3, picture.data()), expected * 0.06);
}

TEST(ImageMeasures, AreFiniteForTinyAndMissingPictures)
{
    for (const int size : {0, 1, 3, 24}) {
        SCOPED_TRACE(size);
        const auto pixels = uniform(size, size, 20000, 30000, 40000);
        // Size 0 stands for a missing picture, passed as null together with a believable side of
        // 100.
        const uint16_t* picture = size ? pixels.data() : nullptr;
        const int side = size ? size : 100;
        float red, green, blue;
        MP_calcMeanColor(side, side, picture, &red, &green, &blue);
        const float brightness = MP_estimateGamma(side, side, picture);
        const float luminance = MP_UI_GetAverageLuminance(side, side, picture);
        const float full = MP_getAverageLuminanceFull(side, side, picture);
        const float colour = MP_estimateColor(side, side, picture);
        // Green, the mean of the channels and the luminance are all about 30000 here, so one
        // number serves four checks. A result that is not a number fails them too.
        const float expected = size ? 30000 / 65535.0f : 0;
        EXPECT_NEAR(expected, green, 1e-4);
        EXPECT_NEAR(size == 3 ? 4 * expected : expected, brightness, 1e-4); // 4 samples count as 3 * 1 / 2
        EXPECT_NEAR(expected, luminance, 0.01);
        EXPECT_NEAR(expected, full, 1e-4);
        // The channels lie 10000, 0 and 10000 from their mean 30000, on average 6667, which is 2 /
        // 9 of it.
        EXPECT_NEAR(size ? 2 / 9.0f : 0, colour, 0.01);
        // An even picture has no noise, so exactly 0 is expected at all sizes.
        EXPECT_EQ(0, MP_estimateDeNoise(side, side, picture, 2));
        EXPECT_EQ(0, MP_estimateSharpen(side, side, 3, picture));
        EXPECT_EQ(0, MP_estimateContrast(side, side, picture));
    }
}

TEST(ImageMeasures, FrameTakesTheColourOfTheBorder)
{
    const auto border = [](int width, int height, const uint32_t* argb) {
        uint8_t red, green, blue;
        MP_UI_GetBorderMeanColor(width, height, argb, &red, &green, &blue);
        return red << 16 | green << 8 | blue;
    };
    std::vector<uint32_t> picture(100 * 50, 0xff102030);
    // White from column 4 to 95 and row 2 to 47. A measured border wider than 4 columns or 2 rows
    // would come out too bright.
    for (int y = 2; y < 48; ++y)
        std::fill_n(&picture[y * 100 + 4], 92, 0xffffffff);
    EXPECT_EQ(0x102030, border(100, 50, picture.data()));
    // Too small for a border of its own, but the colour must still be right.
    const uint32_t tiny[] = {0xff010203, 0xff010203};
    EXPECT_EQ(0x010203, border(2, 1, tiny));
    // Without a picture the frame gets a fixed dark grey.
    EXPECT_EQ(0x2e2e2e, border(100, 50, nullptr));
}

TEST(ImageMeasures, ColourTemperatures)
{
    const struct
    {
        // At 500 all three gains are expected to be 0; 6500 is close to neutral.
        float kelvin, red, green, blue;
    } cases[] = {{6500, 1, 0.9977f, 1}, {500, 0, 0, 0}, {2000, 1, 0.2878f, 0.0115f}, {10000, 0.6406f, 0.7389f, 1}};
    for (const auto& c : cases) {
        float red, green, blue;
        MP_calcColorTemperatureGains(c.kelvin, &red, &green, &blue);
        EXPECT_NEAR(c.red, red, 0.0005) << c.kelvin;
        EXPECT_NEAR(c.green, green, 0.0005) << c.kelvin;
        EXPECT_NEAR(c.blue, blue, 0.0005) << c.kelvin;
    }
    // Each result may be left out; the call only has to return.
    MP_calcColorTemperatureGains(6500, nullptr, nullptr, nullptr);
}
