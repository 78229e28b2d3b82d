/*
 * Tests the operators that prepare a photo: changing its exposure, the combined first pass over
 * loaded photos, and the geometry correction. Each test builds a synthetic picture whose values
 * make the right answer computable, runs the operator by name with rows of controls, and compares
 * pixels. Ramps and coordinate pictures encode a level or a place in the pixel itself, so that a
 * single result value shows what the operator did.
 */
#include "support/test_pictures.h"

#include <algorithm>
#include <cmath>
#include <gtest/gtest.h>

TEST(ReExposePicture, ThereAndBackKeepsTheLevels)
{
    // 256 * 86 * 3 = 66048 values hold each 16-bit level at least once; the surplus at the end
    // stays at 65535.
    Picture ramp = uniformPicture(256, 86, 0, 0, 0);
    for (size_t i = 0; i < ramp.pixels.size(); ++i)
        ramp.pixels[i] = uint16_t(std::min<size_t>(i, 65535));

    // Equal controls must cancel out exactly. Swapping the two controls further down undoes the
    // first run, give or take one unit of rounding.
    EXPECT_EQ(0, largestDifference(ramp, runOperator("ReExposePicture", ramp, {{0.3f}, {0.3f}})));
    const Picture bright = runOperator("ReExposePicture", ramp, {{0.5f}, {1}});
    // The value at index 30000 is 30000 itself, so it should become about 47715.
    EXPECT_NEAR(65535 * std::pow(30000 / 65535.0, 0.40613), bright.pixels[30000], 1);
    EXPECT_LE(largestDifference(ramp, runOperator("ReExposePicture", bright, {{1}, {0.5f}})), 1);
}

// ---- The pass over freshly loaded photos

static const std::vector<float> toXYZ{0.4124564f, 0.3575761f, 0.1804375f, 0.2126729f, 0.7151522f,
                                      0.0721750f, 0.0193339f, 0.1191920f, 0.9503041f};
// The inverse of toXYZ up to rounding. Used one after the other they must give back each 16-bit
// value unchanged.
static const std::vector<float> fromXYZ{3.2404542f, -1.5371385f, -0.4985314f, -0.9692660f, 1.8760108f,
                                        0.0415560f, 0.0556434f,  -0.2040259f, 1.0572252f};

TEST(CombinedPrePass, NeutralSettingsReturnEveryValue)
{
    Picture picture = randomPicture(300, 220);
    // Two black and two white pixels make sure that both ends of the range are tested, whatever
    // the random values are.
    std::fill_n(picture.pixels.begin(), 6, 0);
    std::fill_n(picture.pixels.begin() + 6, 6, 65535);
    EXPECT_EQ(0, largestDifference(
                     picture, runOperator("CombinedPrePass", picture, {{-1}, {0}, {1, 1, 1}, toXYZ, fromXYZ})));
}

TEST(CombinedPrePass, ActsInTheOrderDenoiseShadowsBalanceColours)
{
    // A pixel among eight others, worked out step by step. The picture's corner sees four pixels only.
    Picture picture = uniformPicture(3, 3, 9000, 9000, 9000);
    uint16_t* centre = &picture.pixels[4 * 3];
    centre[0] = 12000, centre[1] = 9000, centre[2] = 6000;
    // Raises the corner, so that the centre and the corner see different means: (9900 + 8 * 9000)
    // / 9 = 9100 and (9900 + 3 * 9000) / 4 = 9225.
    picture.pixels[0] = picture.pixels[1] = picture.pixels[2] = 9900;
    const float strength = 0.5f, shadows = 0.8f;
    const double white[3]{0.9, 1, 1.2}, meanWhite = 3.1 / 3;
    const double weights[3]{0.3333, 0.3334, 0.3333};
    // Neither matrix is symmetric in its effect on the balance: exchanging red and blue before the
    // white balance would give other values than after it, so the order shows in the result.
    const std::vector<float> swapRedAndBlue{0, 0, 1, 0, 1, 0, 1, 0, 0}, halfGreen{1, 0, 0, 0, 0.5f, 0, 0, 0, 1};

    const auto expected = [&](const uint16_t* pixel, double mean) {
        double luminance = 0, shadowed = 0, c[3], balanced[3];
        for (int i = 0; i < 3; ++i)
            luminance += weights[i] * pixel[i];
        // The share of evening out, here 1 - 10.375 * 900 / 65535 = 0.858.
        const double even = 1 - ((1 - std::pow(strength, 4)) * 10 + 1) * 900 / 65535;
        // h pulls the pixel's luminance towards the mean around it. Adding 65.535 to both sides, a
        // thousandth of the range, keeps a black pixel from dividing by zero.
        const double h = (mean + 65.535) / (luminance + 65.535), q = std::pow(strength, 0.25);
        for (int i = 0; i < 3; ++i) {
            c[i] = q * (even * h * pixel[i] + (1 - even) * pixel[i]) + (1 - q) * pixel[i];
            shadowed += weights[i] * c[i] / 65535;
        }
        // Weight of the shadow step: it falls from 1 at black to 0 at half luminance. Both pixels
        // tested here lie well below that half.
        const double dark = std::pow((0.5 - shadowed) * 2, 2);
        // The balance factor falls as a channel's white value rises: 1.133 for 0.9, 1.033 for 1
        // and 0.833 for 1.2.
        for (int i = 0; i < 3; ++i)
            balanced[i] = (c[i] * (1 - shadows) + shadows * (shadowed * dark + c[i] * (1 - dark))) *
                          (meanWhite + 1 - white[i]);
        return std::vector<double>{balanced[2], balanced[1] / 2, balanced[0]};
    };
    const Picture result = runOperator("CombinedPrePass", picture,
                                       {{strength}, {shadows}, {0.9f, 1, 1.2f}, swapRedAndBlue, halfGreen});
    const std::vector<double> middle = expected(centre, 9100), corner = expected(&picture.pixels[0], 9225);
    for (int i = 0; i < 3; ++i) {
        EXPECT_NEAR(middle[i], result.pixels[4 * 3 + i], 3);
        EXPECT_NEAR(corner[i], result.pixels[i], 3);
    }
}

// ---- Geometry of developed photos

static const std::vector<float> middle{0.5f, 0.5f};

// On an all-white source a red value of 0 can only mean that no part of the picture reached this
// pixel.
static int blackPixels(const Picture& picture)
{
    int black = 0;
    for (size_t i = 0; i < picture.pixels.size(); i += 3)
        black += picture.pixels[i] == 0;
    return black;
}

TEST(RAWGeometry, AutomaticZoomLeavesNoEmptyCorner)
{
    const Picture white = uniformPicture(150, 100, 65535, 65535, 65535);
    const struct
    {
        float lens, vertical, horizontal, rotation;
        std::vector<float> shift;
    } cases[] = {{0.5f, 0.5f, 0.5f, 0.5f, middle},       {0.6f, 0.5f, 0.5f, 0.5f, middle},
                 {0.3f, 0.5f, 0.5f, 0.5f, middle},       {0.5f, 0.9f, 0.5f, 0.5f, middle},
                 {0.5f, 0.5f, 0.2f, 0.5f, middle},       {0.5f, 0.5f, 0.5f, 0.8f, middle},
                 {0.5f, 0.5f, 0.5f, 0.2f, {0.6f, 0.4f}}, {0.7f, 0.7f, 0.3f, 0.7f, {0.4f, 0.55f}}};
    // At zoom 0 no empty pixel may remain, and at -0.05 some must appear. The second half proves
    // that the automatic zoom enlarges no more than it needs to.
    for (const auto& c : cases)
        for (const float zoom : {0.0f, -0.05f}) {
            const Picture result = runOperator(
                "RAWGeometry", white,
                {{c.lens}, {c.vertical}, {c.horizontal}, {c.rotation}, {zoom}, {0.5f}, c.shift, middle, {1}});
            EXPECT_EQ(zoom == 0, blackPixels(result) == 0)
                << c.lens << c.vertical << c.horizontal << c.rotation << ' ' << zoom;
        }
}

TEST(RAWGeometry, TurnsAboutItsCentreAndShifts)
{
    Picture photo = uniformPicture(201, 201, 0, 0, 0);
    std::fill_n(&photo.pixels[(100 * 201 + 160) * 3], 3, uint16_t(60000)); // a dot to the right of the centre
    const auto brightest = [](const Picture& picture) {
        // The index counts channel values, and a row has 201 * 3 = 603 of them.
        const auto at = std::max_element(picture.pixels.begin(), picture.pixels.end()) - picture.pixels.begin();
        return std::pair(int(at / 3 % 201), int(at / 603));
    };
    const auto run = [&](float rotation, const std::vector<float>& shift) {
        return brightest(runOperator("RAWGeometry", photo,
                                     {{0.5f}, {0.5f}, {0.5f}, {rotation}, {0}, {0.5f}, shift, middle, {0}}));
    };
    EXPECT_EQ(std::pair(160, 100), run(0.5f, middle));
    EXPECT_EQ(std::pair(180, 90), run(0.5f, {0.75f, 0.375f})); // by a tenth to the right and a twentieth up
    const auto turned = run(1, middle);                        // by ten degrees
    // The dot lies 60 to the right of the centre (100, 100). After ten degrees it is at 100 + 59.1
    // across and 100 + 10.4 down, as y grows downwards.
    EXPECT_NEAR(100 + 60 * std::cos(0.1745), turned.first, 1);
    EXPECT_NEAR(110, turned.second, 1); // clockwise
}

// Each pixel tells its own place. Where does the one at (150, 30) come from?
TEST(RAWGeometry, EachControlMovesThePictureItsWay)
{
    Picture places = uniformPicture(200, 100, 0, 0, 0);
    // Each step in x or y is worth 300 units, at most 59700. Dividing a result by 300 gives back
    // the source place, with fractions where the operator interpolates.
    for (size_t i = 0; i < 200 * 100; ++i) {
        places.pixels[3 * i] = uint16_t(i % 200 * 300);
        places.pixels[3 * i + 1] = uint16_t(i / 200 * 300);
    }
    // The values index the rows below, so their order must match the order of the operator's
    // controls.
    enum Row { Lens, Vertical, Horizontal, Rotation, Zoom, Aspect };
    const struct
    {
        Row row;
        float value;
        double x, y;
    } cases[] = {{Lens, 0.7f, 144.73, 32.11},     {Lens, 0.3f, 155.84, 27.67},
                 {Vertical, 0.9f, 154.14, 28.34}, {Horizontal, 0.9f, 145.21, 31.92},
                 {Rotation, 0.9f, 146.71, 23.25}, {Zoom, 0.25f, 139.98, 34.01},
                 {Aspect, 0.9f, 143.08, 26.81}};
    for (const auto& c : cases) {
        Rows rows{{0.5f}, {0.5f}, {0.5f}, {0.5f}, {0}, {0.5f}, middle, middle, {0}};
        rows[c.row] = {c.value};
        const Picture result = runOperator("RAWGeometry", places, rows);
        EXPECT_NEAR(c.x, result.pixels[(30 * 200 + 150) * 3] / 300.0, 0.02) << "row " << c.row;
        EXPECT_NEAR(c.y, result.pixels[(30 * 200 + 150) * 3 + 1] / 300.0, 0.02) << "row " << c.row;
    }
}
