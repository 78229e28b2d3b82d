// The engine behind the HD operators, against a plain loop over all pixels, candidates and patches.

#include "support/plain_patches.h"

#include <gtest/gtest.h>

struct Case
{
    const char* name;
    float strength, quality;
    // The radii that the quality above is expected to choose. They go only to the plain rule, so a
    // changed mapping of quality shows up as a difference.
    int patchRadius, searchRadius;
    bool byChannel;
    // The share of the difference that is added: 1 smooths, while negative values push the pixel
    // away from its look-alikes and so sharpen.
    double amount;
    int width, height;
};

class LookAlikes : public testing::TestWithParam<Case>
{
};

TEST_P(LookAlikes, AreThoseOfThePlainRule)
{
    const Case& c = GetParam();
    Picture photo = testPhoto(c.width, c.height);
    // At strength 0.5 without byChannel this is 0.0225 plus the tiny first term, which keeps the
    // width above zero even at strength 0.
    const double width = 0.000001 + (c.byChannel ? 0.27 : 0.09) * c.strength * c.strength;
    const PlainPatches plain{c.patchRadius, c.searchRadius, c.byChannel, width};
    Picture expected = photo;
    for (int y = 0; y < c.height; ++y)
        for (int x = 0; x < c.width; ++x) {
            double difference[3];
            // Reads from the untouched photo, never from expected, so pixels already done don't
            // influence later ones.
            plain.difference(photo, x, y, difference);
            for (int channel = 0; channel < 3; ++channel) {
                uint16_t& value = expected.pixels[(size_t(y) * c.width + x) * 3 + channel];
                // The conversion cuts off fractions, so 0.01 saves a value like 19999.995 from
                // losing a level. Clamping has to come first, as values outside the range can't be
                // converted.
                value = uint16_t(std::clamp(value + c.amount * difference[channel] + 0.01, 0.0, 65535.0));
            }
        }
    const Rows rows{{c.strength}, {c.quality}, evenCurve, {0, 100}};
    const Picture result = runOperator(c.name, photo, rows);
    EXPECT_LE(largestDifference(expected, result), c.amount == 1 ? 1 : 2);
    EXPECT_GT(largestDifference(photo, result), c.width > 2 ? 100 : 0);
    // This overwrites the photo, so it must follow the comparisons that need the original.
    EXPECT_EQ(0, runOperatorInPlace(c.name, photo, rows));
    EXPECT_EQ(0, largestDifference(result, photo));
}

// Some pictures are smaller than the search window: radius 10 spans 21 pixels, more than the 11 x
// 9 picture or the 3 columns of another.
INSTANTIATE_TEST_SUITE_P(All, LookAlikes,
                         testing::Values(Case{"DeNoiseLumHD", 0.5f, 0, 1, 1, false, 1, 150, 70},
                                         Case{"DeNoiseLumHD", 0.5f, 0.223f, 2, 3, false, 1, 141, 75},
                                         Case{"DeNoiseLumHD", 0.3f, 1, 2, 10, false, 1, 11, 9},
                                         Case{"DeNoiseLumHD", 0.5f, 1, 2, 10, false, 1, 3, 140},
                                         Case{"DeNoiseLumUHD", 0.5f, 0, 2, 11, false, 1, 135, 30},
                                         Case{"DeNoiseHD", 0.3f, 0.223f, 2, 3, true, 1, 135, 70},
                                         Case{"HDSharpen", 0.3f, 0, 1, 1, true, -1, 40, 30},
                                         Case{"HDLumSharpen", 0.5f, 0.223f, 2, 3, false, -1.2, 40, 30}),
                         [](const auto& info) {
                             // The index keeps the names unique, since several cases share an
                             // operator.
                             return std::string(info.param.name) + std::to_string(info.index);
                         });
