// Smoothing with large neighbourhoods, against a plain loop over each pixel's neighbours.

#include "core/dispatcher.h"
#include "core/kernel_shape.h"
#include "core/settings.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <gtest/gtest.h>

static const std::vector<float> layer{0, 100}, sky{0, 0, 0.39f, 0.50f, 0.74f};

// The mean of similar neighbours that both operators share. `finish` makes the pixel's colour of the sums.
template <typename Finish>
static Picture plainSmoothing(const Picture& picture, int radius, int step, double exponent, bool wraps,
                              const Finish& finish)
{
    // Rounded down to a multiple of the step, so that steps from -r meet the pixel's own row:
    // radius 16 with step 3 gives 15.
    const int w = picture.width, h = picture.height, r = std::max(radius - radius % step, 1);
    MP_Params params = operatorParams({});
    // Fills params.lx with the half width of each row of the neighbourhood; the middle row sits at
    // index MP_MAX_KERNEL_HEIGHT.
    MP_calcKernelWidths(std::max(radius, 1), &params);
    const auto pixel = [&](int x, int y) { return &picture.pixels[(size_t(y) * w + x) * 3]; };
    const auto luminance = [&](const uint16_t* c) {
        return (c[0] * params.lumr + c[1] * params.lumg + c[2] * params.lumb) / 65535;
    };
    Picture result = picture;
    for (int y = 0; y < h; ++y)
        for (int x = 0; x < w; ++x) {
            const uint16_t* own = pixel(x, y);
            double weight = 0, kept = 0, mean[3]{};
            int first = -r;
            // Finds the first row inside the picture. For y = 4, r = 15 and step 3, the plain case
            // moves along the grid to -3, while the panorama starts at the top row itself, -4.
            while (y + first < 0)
                first = wraps ? -y : first + step;
            for (int dy = first; dy <= std::min(r, h - 1 - y); dy += step) {
                const int half = params.lx[MP_MAX_KERNEL_HEIGHT + dy];
                for (int dx = -half; dx <= half; dx += step) {
                    if (!wraps && (x + dx < 0 || x + dx >= w))
                        continue;
                    // Adding 4 * w keeps the left side of the remainder positive for columns
                    // beyond the left edge. Rows never wrap, as the loop above already clips them.
                    const uint16_t* other = pixel((x + dx + 4 * w) % w, y + dy);
                    const double d = std::abs(luminance(own) - luminance(other));
                    // A Gaussian of the distance, divided by the difference in luminance. The 0.05
                    // bounds the weight: at the same distance, an equal neighbour counts twice as
                    // much as one that differs by 0.05.
                    const double each = std::exp(-double(dx * dx + dy * dy) / (2.0 * r * r)) / (d + 0.05);
                    weight += each;
                    // Weighted mean of the differences, raised to the strength's exponent. Where
                    // neighbours differ much it grows, and the pixel keeps more of its own colour.
                    kept += each * std::pow(d, exponent);
                    for (int c = 0; c < 3; ++c)
                        mean[c] += each * other[c];
                }
            }
            for (double& channel : mean)
                channel /= weight;
            // finish returns the weight of the mean; the rest goes to the pixel's own colour.
            const double share = 1 - finish(mean, kept / weight);
            for (int c = 0; c < 3; ++c)
                result.pixels[(size_t(y) * w + x) * 3 + c] =
                    uint16_t(std::lround(share * own[c] + (1 - share) * mean[c]));
        }
    return result;
}

TEST(Smoothing, FollowsTheNeighbourhoodRule)
{
    const Picture photo = testPhoto(150, 110);
    const auto smooth = [](const double*, double kept) { return 1 - kept; };
    // Compares the direction of the mean colour with that of the sky, so brightness does not
    // matter. The power makes it selective: a summed distance of 0.3 leaves 0.9^24, about 0.08 of
    // the effect.
    const auto skyOnly = [](const double* mean, double kept) {
        const double target = std::hypot(0.391, 0.501, 0.741), length = std::hypot(mean[0], mean[1], mean[2]);
        const double distance = std::abs(mean[0] / length - 0.391 / target) +
                                std::abs(mean[1] / length - 0.501 / target) +
                                std::abs(mean[2] / length - 0.741 / target);
        return (1 - kept) * std::pow(1 - distance / 3, 24);
    };
    const double least = 0.999, quality = MP_UI_GetQuality();
    for (const bool panorama : {false, true}) {
        // The setting is global and read by the operators, so it must be in place before either of
        // them runs.
        MP_UI_SetPanoramaMode(panorama);
        for (const float slider : {0.02f, 0.16f}) { // without steps between the neighbours, and with
            const int radius = int(slider * 500 * quality);
            const int step = 1 + radius / int(MP_UI_GetSampleRate() * 17.5f);
            // Guards the choice of sliders: one has to visit every neighbour and the other has to
            // skip some, or one of the two paths would go untested.
            EXPECT_EQ(slider > 0.1f, step > 1);
            const Picture smoothed = runOperator("ImageSmooth", photo, {{slider}, {0.25f}, evenCurve, layer});
            EXPECT_LE(
                largestDifference(plainSmoothing(photo, radius, step, (0.25 * least + 0.001) * 2, panorama, smooth),
                                  smoothed),
                12);
            const Picture cleaned = runOperator("SkySmooth", photo, {{slider}, {0.5f}, sky, layer});
            EXPECT_LE(
                largestDifference(plainSmoothing(photo, radius, step, (0.5 * least + 0.001) * 2, panorama, skyOnly),
                                  cleaned),
                12);
            // A photo returned unchanged might pass a loose comparison, so the sky operator must
            // also move some value by more than 1000.
            EXPECT_GT(largestDifference(photo, cleaned), 1000);
        }
    }
    // Reached even after a failed EXPECT, which does not end the test; otherwise later tests would
    // run as panoramas.
    MP_UI_SetPanoramaMode(0);
}

TEST(ChromaticAberration, TurnsFringesGreyAndLeavesGreyBesideThem)
{
    Picture fringe = uniformPicture(60, 40, 30000, 30000, 30000);
    for (int y = 0; y < 40; ++y)
        for (const int x : {30, 31})
            std::copy_n(std::data({40000, 20000, 40000}), 3, &fringe.pixels[(size_t(y) * 60 + x) * 3]);
    // The fringe starts with red and blue 20000 above green. Less than 6000 may remain, while the
    // grey column right next to it must not change at all.
    const Picture result = runOperator("ChromaticAberration", fringe, {{0.4f}, {1}, layer});
    const uint16_t* purple = &result.pixels[(20 * 60 + 30) * 3];
    EXPECT_LT(purple[0] - purple[1], 6000);
    EXPECT_EQ(30000, result.pixels[(20 * 60 + 29) * 3]);
}

// Inside the shape the tones are stretched to the full range, outside the source stays, and so does the record.
TEST(GaussAura, ActsUnderItsShapeAndLeavesTheRecordAlone)
{
    Picture photo = uniformPicture(120, 80, 20000, 20000, 20000);
    for (int y = 0; y < 80; ++y)
        for (int x = 0; x < 120; ++x)
            if ((x / 10 + y / 10) % 2)
                std::fill_n(&photo.pixels[(size_t(y) * 120 + x) * 3], 3, uint16_t(40000));
    const std::vector<float> leftShape{1, 1, 0.5f, 0, 0.3f, 1, 0.2f, 0.5f};
    const Rows rows{{0}, {0}, {0}, layer, leftShape};
    const MP_Params before = operatorParams(rows);
    // The operator gets this record while the first one stays aside, so the bytes can be compared
    // after the call.
    MP_Params params = before;
    Picture result = photo;
    EXPECT_EQ(
        0, MP_calcPixelCPU({"MP_calcPixelGaussAura", 120, 80, photo.pixels.data(), result.pixels.data(), params}));
    EXPECT_EQ(0, std::memcmp(&before, &params, sizeof(params))); // NOLINT: copied with its gaps
    const auto at = [&](int x, int y) { return result.pixels[(size_t(y) * 120 + x) * 3]; };
    // The squares are 10 pixels wide. (25, 45) lies in a dark one, as 2 + 4 is even, and (35, 45)
    // in a bright one; the two places far right are one of each kind outside the shape.
    EXPECT_LT(at(25, 45), 4000); // the middle of the shape
    EXPECT_GT(at(35, 45), 60000);
    EXPECT_EQ(20000, at(115, 75));
    EXPECT_EQ(40000, at(105, 75));
}

// Four passes of the smallest blur weigh a pixel and the four after it 1 : 4 : 6 : 4 : 1.
TEST(GaussAura, LetsABrightAreaGlowIntoTheDarkOne)
{
    Picture halves = uniformPicture(60, 20, 10000, 10000, 10000);
    for (int y = 0; y < 20; ++y)
        std::fill_n(&halves.pixels[(size_t(y) * 60 + 30) * 3], 30 * 3, uint16_t(45000));
    const Picture result = runOperator("GaussAura", halves, {{0.6f}, {0.6f}, {0.2f}, layer});
    // The edge is at column 30, so the glow fades from column 29 to 27. The far ends, 10000 and
    // 45000 before, must reach 0 and 65535, as the result is stretched to the full range.
    for (const auto& [x, value] : {std::pair{0, 0}, {27, 10436}, {28, 22958}, {29, 31307}, {59, 65535}})
        EXPECT_NEAR(value, result.pixels[size_t(10 * 60 + x) * 3], 8) << x;
}
