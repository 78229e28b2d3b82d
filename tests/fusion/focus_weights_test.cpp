/*
 * Runs the eight focus operators by name on made-up photos and checks the 16-bit weight maps they
 * return. Some tests build a sharp and a soft version of one scene, let `weigh` measure both and
 * compare the maps pixel by pixel. Another rebuilds a whole map from its formula, and the rest pin
 * single values, the scaled threshold and what happens when memory runs out. A weight of 1 stands
 * for no sharpness at all, so a map without contrast is a map of ones.
 */
#include "core/operator_registry.h"
#include "core/scratch.h"
#include "core/start_up.h"
#include "fusion/weights/focus_weights.h"
#include "operators/frame/window.h"
#include "support/speckled.h"
#include "weights.h"

#include <algorithm>
#include <cmath>

namespace {

const char* const focusOperators[] = {"MP_calcPixelHDRfocusstacklin",        "MP_calcPixelHDRfocusstacklum",
                                      "MP_calcPixelHDRfocusstackrgb",        "MP_calcPixelHDRfocusstackvar",
                                      "MP_calcPixelHDRfocusstackmse",        "MP_calcPixelHDRfocusstackmce",
                                      "MP_calcPixelHDRfocusstackpyramidmse", "MP_calcPixelHDRfocusstackpyramidmce"};

// So small a picture is measured at its own size, and at a quarter of it if it is the preview of a large photo.
MP_Params controlsAt(float previewScale, float radius)
{
    MP_Params params = weightControls(radius, 0);
    params.previewscalingfactor = previewScale;
    return params;
}

// Averages the columns from `left` up to, but without, `right` over all rows. The divisor is rows
// times columns: for a map of 400 x 300 and the columns 0 to 200 it is 120000 / 400 * 200 = 60000.
// An empty range would divide by zero.
double mean(const Pixels& map, int width, int left, int right)
{
    double sum = 0;
    for (size_t i = 0; i < map.size(); ++i)
        if (int(i % width) >= left && int(i % width) < right)
            sum += map[i];
    return sum / (double(map.size()) / width * (right - left));
}

} // namespace

TEST(FocusWeights, TheSharpHalfCountsMost)
{
    MP_UI_Init("", 8);
    const int width = 400, height = 300;
    // The same scene, once with its full contrast on the left and once on the right.
    Pixels left(size_t(width) * height * 3), right = left;
    // Each value of the scene fills a block of 8 x 8 pixels. The 300 rows need 37.5 blocks, hence
    // the extra one.
    const Pixels scene = grain(width / 8, height / 8 + 1, 3, 10000, 50000);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            for (int c = 0; c < 3; ++c) {
                // The soft version keeps a quarter of the distance to 30000: 50000 becomes 35000
                // and 10000 becomes 25000.
                const int sharp = scene[(size_t(y / 8) * (width / 8) + x / 8) * 3 + c],
                          soft = 30000 + (sharp - 30000) / 4;
                const size_t i = (size_t(y) * width + x) * 3 + c;
                left[i] = uint16_t(x < width / 2 ? sharp : soft);
                right[i] = uint16_t(x < width / 2 ? soft : sharp);
            }
    for (const char* name : focusOperators)
        for (const float scale : {0.2f, 1.0f}) {
            SCOPED_TRACE(testing::Message() << name << " scale " << scale);
            const Pixels a = weigh(name, left, width, height, controlsAt(scale, 0.75f));
            const Pixels b = weigh(name, right, width, height, controlsAt(scale, 0.75f));
            // A pixel is wrong if the photo that is sharp there does not win. Equal weights count
            // as wrong on the left but not on the right, because the comparison is a[i] > b[i].
            // Pixels within 40 columns of the middle are left out, since windows there take in
            // both halves.
            int wrong = 0;
            for (size_t i = 0; i < a.size(); ++i) {
                const int x = int(i % width);
                if (std::abs(x - width / 2) > 40)
                    wrong += (x < width / 2) != (a[i] > b[i]);
            }
            EXPECT_LT(wrong, width * height / 50);
            EXPECT_GT(mean(a, width, 0, width / 2), 1.5 * mean(a, width, width / 2, width));
            EXPECT_TRUE(MP_isSharpnessStackKernel(name));

            // With a threshold above every contrast, and without any contrast, nothing is sharp.
            MP_Params strict = controlsAt(scale, 0.75f);
            strict.p[3][0] = 100;
            const Pixels nothing(a.size(), 1);
            EXPECT_EQ(nothing, weigh(name, left, width, height, strict));
            EXPECT_EQ(nothing, weigh(name, evenPicture(width, height, 9000, 40000, 300), width, height,
                                     controlsAt(scale, 1)));
        }
}

// Wires a pixel wide are nearly grey at a quarter of the size.
TEST(FocusWeights, SmallPhotosKeepTheirFinestDetails)
{
    MP_UI_Init("", 8);
    const int width = 480, height = 312; // 149,760 pixels
    Pixels wires(size_t(width) * height * 3);
    // i / 3 is the pixel number. As the width is even, its parity is that of the column, and the
    // wires run straight down; an odd width would make a chequerboard.
    for (size_t i = 0; i < wires.size(); ++i)
        wires[i] = i / 3 % 2 ? 50000 : 10000;
    for (const char* name : focusOperators) {
        const auto weights = [&](const MP_Params& params) { return weigh(name, wires, width, height, params); };
        const Pixels sharp = weights(controlsAt(1, 0.2f)), ofPreview = weights(controlsAt(0.2f, 0.2f));
        EXPECT_EQ(sharp, weights(weightControls(0.2f, 1))) << name; // which reduces nothing
        EXPECT_GT(mean(sharp, width, 0, width), 5 * mean(ofPreview, width, 0, width)) << name;
    }
}

// A sharp and a soft photo both have far more contrast than a full weight stands for.
TEST(FocusWeights, TheSharperPhotoWinsInDeepShadowsAndHardTexture)
{
    MP_UI_Init("", 8);
    const int width = 120, height = 90;
    const MP_Params controls = weightControls(0.75f, 1, 1); // a photo of a series has the weight 1
    for (const auto& [darkest, brightest] : {std::pair(500, 7500), {0, 65535}}) {
        const Pixels sharp = grain(width, height, 3, darkest, brightest);
        Pixels soft = sharp;
        // Three quarters of the contrast remain around the middle of the range: with 500 and 7500,
        // the value 4000 stays, 7500 becomes 1000 + 5625 = 6625 and 500 becomes 1375.
        for (uint16_t& value : soft)
            value = uint16_t((darkest + brightest) / 8 + value * 3 / 4);
        for (const char* name : focusOperators) {
            const Pixels a = weigh(name, sharp, width, height, controls),
                         b = weigh(name, soft, width, height, controls);
            // Ties are no wins, so a map that cut both photos off at the full weight would fail.
            // At least 10261 of the 10800 pixels must be strictly greater.
            int wins = 0;
            for (size_t i = 0; i < a.size(); ++i)
                wins += a[i] > b[i];
            EXPECT_GT(wins, width * height * 95 / 100) << name << " up to " << brightest;
        }
    }
}

TEST(FocusWeights, EveryWindowGivesTheMeanOfItsContrasts)
{
    MP_UI_Init("", 8);
    MP_UI_SetQuality(1);
    // The sizes include a single column, a single row and 9 x 7 pixels with a nominal radius of
    // 25, so that borders cut into the windows.
    struct
    {
        int width, height;
        float radius, exponent;
    } const cases[] = {{300, 50, 0.3f, 4}, {90, 60, 1, 1},      {9, 7, 0.5f, 1},
                       {1, 40, 0.2f, 1},   {40, 1, 0.2f, 0.1f}, {5, 5, 0, 1}};
    for (const auto& c : cases) {
        SCOPED_TRACE(testing::Message() << c.width << " x " << c.height << ", radius " << c.radius);
        const Pixels photo = grain(c.width, c.height, 5);
        MP_Params params = weightControls(c.radius, 1, 0.6f);
        params.kernel_exponent = c.exponent;
        const Pixels map = weigh("MP_calcPixelHDRfocusstackmce", photo, c.width, c.height, params);

        // Beyond the border the nearest pixel is repeated, so that neighbours outside the picture
        // can be read like any others.
        const auto brightness = [&](int x, int y) {
            const size_t i = (size_t(std::clamp(y, 0, c.height - 1)) * c.width + std::clamp(x, 0, c.width - 1)) * 3;
            return 0.33333 * (photo[i] + photo[i + 1] + photo[i + 2]) / 65535;
        };
        std::vector<double> contrast;
        for (int y = 0; y < c.height; ++y)
            for (int x = 0; x < c.width; ++x) {
                // The cubed differences to the four direct neighbours count twice and those to the
                // diagonal ones once, which makes the 12 that divides the sum. The pixel itself
                // adds 0. If all eight differences are 0.25, the contrast is the root of 0.015625,
                // or 0.125.
                double sum = 0;
                for (int dy = -1; dy <= 1; ++dy)
                    for (int dx = -1; dx <= 1; ++dx)
                        sum += (dx && dy ? 1 : 2) *
                               std::pow(std::abs(brightness(x + dx, y + dy) - brightness(x, y)), 3);
                contrast.push_back(std::sqrt(sum / 12));
            }
        // These two fields are set after the map was made, so they shape just the window that the
        // test builds for itself.
        params.unit_kernel_multiplier = 1;
        params.cpu_loopstep_mulitplier = std::max(MP_UI_GetSampleRate() * 17.5f, 1.0f);
        const Window window(int(c.radius * 50), params, 0);
        for (int y = 0; y < c.height; ++y)
            for (int x = 0; x < c.width; ++x) {
                // Samples outside the picture are skipped here, not repeated, and `size` counts
                // the rest. A corner thus gets the mean of what is left of its window.
                double sum = 0;
                int size = 0;
                for (int dy = -window.radius(); dy <= window.radius(); ++dy)
                    for (int dx = -window.halfWidth(dy); dx <= window.halfWidth(dy); ++dx)
                        if (x + dx >= 0 && x + dx < c.width && y + dy >= 0 && y + dy < c.height) {
                            sum += contrast[size_t(y + dy) * c.width + x + dx];
                            ++size;
                        }
                // The mean is multiplied by 1.728 and then bent: up to 0.5 it stays, above that it
                // approaches 1 without reaching it, so 1 becomes 0.75 and 5 becomes 0.95. Both
                // branches meet at 0.5. In the map, 0 is stored as 1 and 0.5 as 32768.
                double weight = std::pow(1.2, 3) * sum / size;
                weight = weight <= 0.5 ? weight : 1 - 0.25 / weight;
                ASSERT_NEAR(std::floor(weight * 65534 + 1), map[size_t(y) * c.width + x], 1) << x << ' ' << y;
            }
    }
}

// Each threshold takes about a third of the weight.
TEST(FocusWeights, GiveTheValuesWorkedOutForNinePixels)
{
    MP_UI_Init("", 8);
    Picture ramp = uniformPicture(64, 32, 0, 0, 0); // each level of a pyramid finds it twice as steep
    for (size_t i = 0; i < ramp.pixels.size(); ++i)
        ramp.pixels[i] = uint16_t(i / 3 % 64 * 400);
    const struct
    {
        std::string name;
        float threshold;
        int weight;
    } cases[] = {{"lin", 0.004f, 240},        {"lum", 0.004f, 627},      {"rgb", 0.02f, 2292},
                 {"var", 0.01f, 1624},        {"mse", 0.06f, 1434},      {"mce", 0.04f, 116},
                 {"pyramidmse", 0.01f, 1127}, {"pyramidmce", 0.02f, 141}};
    for (const auto& [name, threshold, weight] : cases) {
        const bool isPyramid = name.starts_with("pyramid");
        const Picture photo = isPyramid ? ramp : speckled();
        MP_Params params = weightControls(0, 1, 0.6f);
        params.p[3][0] = threshold;
        const Pixels map =
            weigh(("MP_calcPixelHDRfocusstack" + name).c_str(), photo.pixels, photo.width, photo.height, params);
        // The ramp is read at row 16, column 32, the middle of its 64 x 32 pixels and far from the
        // borders.
        EXPECT_NEAR(weight, map[isPyramid ? 16 * 64 + 32 : middleOfSpeckled], 2) << name;
    }
}

TEST(FocusWeights, OverexposedAreasAreNotSharp)
{
    MP_UI_Init("", 8);
    MP_UI_SetQuality(1);
    const Pixels white = evenPicture(130, 130, 65535, 65535, 65535);
    for (float radius = 0; radius < 1; radius += 0.04f) {
        MP_Params params = weightControls(radius, 1);
        params.lumr = params.lumb = 0;
        params.lumg = 1; // white then has the highest luminance there is
        EXPECT_EQ(Pixels(130 * 130, 1), weigh("MP_calcPixelHDRfocusstacklin", white, 130, 130, params)) << radius;
    }
}

TEST(FocusWeights, TheThresholdFollowsSizeAndRadius)
{
    // At the radius 0.75, one megapixel leaves the threshold as it is and four megapixels divide
    // it by 1.866. For 10 x 10 pixels, the radius 0 raises it to 3.625 and the radius 1 lowers it
    // to 0.55.
    EXPECT_NEAR(1 / 1.866, MP_scaleFocusThreshold(1, 0.45f, 0.75f, 2000, 2000), 0.001);
    EXPECT_FLOAT_EQ(1, MP_scaleFocusThreshold(1, 0.45f, 0.75f, 1000, 1000));
    EXPECT_FLOAT_EQ(3.625f, MP_scaleFocusThreshold(1, 0.45f, 0, 10, 10));
    EXPECT_FLOAT_EQ(0.55f, MP_scaleFocusThreshold(1, 0.45f, 1, 10, 10));
}

TEST(FocusWeights, WithoutMemoryTheMapStays)
{
    MP_UI_Init("", 8);
    const Pixels photo = grain(64, 48, 1);
    for (const char* name : focusOperators)
        for (const float scale : {0.01f, 1.0f})
            for (int request = 1;; ++request) {
                Pixels map(64 * 48, 4711);
                MP_Params params = controlsAt(scale, 0.5f);
                failScratchRequest(request);
                // A pixel has 6 bytes on the way in, three channels of 16 bits, and 2 bytes in the
                // map.
                const int result = OpenCLManager::instance()->executeKernel(
                    {name, 64, 48, photo.data(), map.data(), params, {}, 6, 2});
                // Switched off before the checks, so that a failed one cannot leave the fault
                // armed for later tests.
                failScratchRequest(0);
                if (result == MP_SUCCESS)
                    break;
                ASSERT_LT(request, 50);
                EXPECT_EQ(MP_OUTOFMEMORY, result) << name;
                EXPECT_EQ(Pixels(64 * 48, 4711), map) << name << ' ' << request;
            }
}
