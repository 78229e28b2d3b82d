#pragma once

#include "opencl_layer/stand_in_card.h"
#include "support/kernel_settings.h"

class OnCard : public testing::Test
{
protected:
    void SetUp() override
    {
        ASSERT_TRUE(startCard()) << "The stand-in for a graphics card is missing; ctest sets its environment.";
        standInCard.reset();
    }
    void TearDown() override { EXPECT_EQ(0, standInCard.objects) << "buffers or kernels are left"; }
};

// Edges and noise above bands of black, white, greys and any colours.
inline Picture demandingPicture(int width, int height)
{
    Picture picture = testPhoto(width, height);
    const Picture any = randomPicture(width, height);
    // Dividing before multiplying keeps the start on a whole pixel: 301 x 70 has 21070 pixels, a
    // quarter is 5267, so the bands begin at pixel 15801, which is value 47403.
    for (size_t i = picture.pixels.size() / 3 / 4 * 3 * 3; i < picture.pixels.size(); ++i) {
        const int x = int(i / 3 % width), band = x * 5 / width;
        // Band 2 uses one random value per column for the three channels, which makes it grey;
        // bands 3 and 4 take a random value for each channel.
        picture.pixels[i] = band == 0 ? 0 : band == 1 ? 65535 : band == 2 ? any.pixels[3 * x] : any.pixels[i];
    }
    return picture;
}

// Pixels at a threshold may flip.
inline testing::AssertionResult areAlike(const std::vector<uint16_t>& a, const std::vector<uint16_t>& b,
                                         double mostOutliers = 0.01, double largestMean = 16)
{
    double outliers = 0, mean = 0;
    for (size_t i = 0; i < a.size(); ++i) {
        const int difference = std::abs(a[i] - b.at(i));
        outliers += (difference > 16) / double(a.size());
        mean += difference / double(a.size());
    }
    // Empty results fail, and b.at() throws if the second picture is shorter.
    return testing::AssertionResult(!a.empty() && outliers <= mostOutliers && mean < largestMean)
           << outliers * 100 << " % differ by more than 16, all by a mean of " << mean;
}
