/*
 * Checks the box blurs against a slow reference that sums each window in full. Plain holds the
 * variant to imitate: the channels, what lies beyond the edges, and how a sum becomes a value in
 * each direction. compare() fills a picture, blurs a copy with Plain and the picture itself with
 * the function passed in, then compares the two value by value. The later tests do without Plain,
 * because their results follow from even planes, a single bright pixel or an input that must stay
 * untouched.
 */
#include "core/pictures/box_blur.h"
#include "core/scratch.h"
#include "core/settings.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <gtest/gtest.h>
#include <vector>

namespace {

// The plainly written blur: every pixel sums its whole window.
struct Plain
{
    int channels = 1;
    // A wrapped direction goes on at the opposite edge; otherwise the pixel at the edge is
    // repeated.
    bool wrapsColumns = false, wrapsRows = false;
    // Kept apart for rows and columns because the float plane cuts negative values in the column
    // step only.
    std::function<double(double sum, int radius)> along, down;

    // Takes the picture by value and uses it as working copy, so the caller's data stays. The
    // result of each step is the input of the next.
    std::vector<double> blur(std::vector<double> picture, int width, int height, int radius, int passes) const
    {
        // At width 1 the radius becomes 0 and no pass runs. The height sets no limit, so a window
        // may be taller than the picture.
        radius = std::min(radius, width - 1);
        const auto inside = [](int i, int size, bool wrapped) {
            // A remainder keeps the sign in C++, hence the added size: for i = -2 and size 7 it
            // goes from -2 to 5. This holds for any distance, which low pictures need.
            return wrapped ? ((i % size) + size) % size : std::clamp(i, 0, size - 1);
        };
        const auto step = [&](bool rows) {
            std::vector<double> result(picture.size());
            for (int y = 0; y < height; ++y)
                for (int x = 0; x < width; ++x)
                    for (int k = 0; k < channels; ++k) {
                        double sum = 0;
                        // The window has 2 * radius pixels and reaches one further forwards than
                        // backwards: radius 3 covers -2 to 3.
                        for (int d = 1 - radius; d <= radius; ++d) {
                            const int column = rows ? inside(x + d, width, wrapsColumns) : x,
                                      row = rows ? y : inside(y + d, height, wrapsRows);
                            sum += picture[(row * width + column) * channels + k];
                        }
                        result[(y * width + x) * channels + k] = (rows ? along : down)(sum, radius);
                    }
            // Replaced only after the whole step, since the sums must not read values already
            // blurred.
            picture = result;
        };
        for (int pass = 0; pass < passes && radius > 0; ++pass) {
            // Rows come before columns. Values are rounded or cut after each step, so the other
            // order could give different results.
            step(true);
            step(false);
        }
        return picture;
    }
};

double roundedMean(double sum, int radius)
{
    // Halves go away from zero: with radius 3 a sum of 15 gives 2.5 and so 3, a sum of -15 gives
    // -3.
    return std::round(sum / (2 * radius));
}

MP_Params record(int radius, int passes)
{
    // The radius is stored multiplied by the passes, just as the direct calls take it: radius 3
    // with 2 passes is stored as 6 and 2.
    MP_Params params;
    params.p[0][0] = float(radius * passes);
    params.p[1][0] = float(passes);
    return params;
}

// Pictures of all sizes at which the window meets none, one or both edges.
template <typename T, typename Blur>
void compare(const Plain& plain, double low, double high, double tolerance, Blur blur)
{
    const int radius = 3;
    for (int width : {1, 2, radius, 2 * radius + 1, 41})
        for (int height : {1, 2, 2 * radius + 1, 300})
            for (int passes : {1, 2}) {
                std::vector<T> picture(width * height * plain.channels);
                // A fixed scatter from low to high: the remainder lies between 0 and 1008, so the
                // quotient runs from 0 to 1.
                for (size_t i = 0; i < picture.size(); ++i)
                    picture[i] = T(low + (high - low) * double(i * i * 7919 % 1009) / 1008);
                const std::vector<T> before = picture;
                const std::vector<double> expected =
                    plain.blur({before.begin(), before.end()}, width, height, radius, passes);
                // Source and target are the same buffer here, hence the copy taken before.
                ASSERT_EQ(blur(radius, passes, width, height, picture.data()), 0);
                for (size_t i = 0; i < picture.size(); ++i)
                    ASSERT_NEAR(picture[i], expected[i], tolerance)
                        << width << " x " << height << ", " << passes << " passes, at " << i;
            }
}

} // namespace

TEST(BoxBlur, SignedPlanes)
{
    Plain plain = {.along = roundedMean, .down = roundedMean};
    compare<int16_t>(plain, -32768, 32767, 0, [](int r, int k, int w, int h, int16_t* p) {
        return MP_boxBlurPlaneS16Parallel(r * k, k, w, h, p, p);
    });
    compare<int16_t>(plain, -32768, 32767, 0, [](int r, int k, int w, int h, int16_t* p) {
        const MP_Params params = record(r, k);
        return MP_boxBlurPlaneS16(w, h, p, p, 2, 2, &params);
    });
    // The settings of plain add up from here: first only the columns wrap, then the rows as well.
    plain.wrapsColumns = true;
    compare<int16_t>(plain, -32768, 32767, 0,
                     [](int r, int k, int w, int h, int16_t* p) { return boxBlurPanorama(r * k, k, w, h, p, p); });
    plain.wrapsRows = true;
    compare<int16_t>(plain, -32768, 32767, 0, [](int r, int k, int w, int h, int16_t* p) {
        const MP_Params params = record(r, k);
        return MP_boxBlurPlaneS16Wrapped(w, h, p, p, 2, 2, &params);
    });
}

TEST(BoxBlur, UnsignedPlanesAndPictures)
{
    Plain plain = {.along = roundedMean, .down = roundedMean};
    compare<uint16_t>(plain, 0, 65535, 0, [](int r, int k, int w, int h, uint16_t* p) {
        return MP_boxBlurPlaneU16Parallel(r * k, k, w, h, p, p);
    });
    compare<uint16_t>(plain, 0, 65535, 0, [](int r, int k, int w, int h, uint16_t* p) {
        const MP_Params params = record(r, k);
        return MP_boxBlurPlaneU16(w, h, p, p, 2, 2, &params);
    });
    plain.channels = 3;
    compare<uint16_t>(plain, 0, 65535, 0, [](int r, int k, int w, int h, uint16_t* p) {
        return MP_boxBlurRGB16Parallel(r * k, k, w, h, p, p);
    });
}

TEST(BoxBlur, Floats)
{
    // The range starts at -0.5 so that negative means occur. The plane expects them as 0 after the
    // column step; the three channels below keep them.
    Plain plain = {.along = [](double sum, int r) { return sum / (2 * r); },
                   .down = [](double sum, int r) { return std::max(sum / (2 * r), 0.0); }};
    compare<float>(plain, -0.5, 1, 1e-5,
                   [](int r, int k, int w, int h, float* p) { return MP_boxBlurPlaneF32(r * k, k, w, h, p, p); });
    plain.channels = 3;
    plain.down = plain.along;
    compare<float>(plain, -0.5, 1, 1e-5, [](int r, int k, int w, int h, float* p) {
        return MP_boxBlurFloatRGBParallel(r * k, k, w, h, p, p);
    });
}

TEST(BoxBlur, VectorFieldsKeepTheirGreen)
{
    const int width = 33, height = 20;
    std::vector<uint16_t> field(width * height * 3);
    for (size_t i = 0; i < field.size(); ++i)
        field[i] = uint16_t(i * 40503);
    // The expected field is the ordinary blur of all three channels with the original green put
    // back.
    std::vector<uint16_t> expected = field;
    MP_boxBlurRGB16Parallel(8, 2, width, height, expected.data(), expected.data());
    for (size_t i = 1; i < field.size(); i += 3)
        expected[i] = field[i];
    EXPECT_EQ(MP_boxBlurVector16Parallel(8, 2, width, height, field.data(), field.data()), 0);
    EXPECT_EQ(field, expected);
}

TEST(BoxBlur, EvenPlanesStayAsTheyAre)
{
    // 2999 is the largest radius that a width of 3000 leaves.
    for (const int radius : {1, 3, 7, 700, 2999})
        for (const int value : {1, 30326, 65535}) {
            std::vector<uint16_t> plane(3000 * 2, uint16_t(value));
            MP_boxBlurPlaneU16Parallel(2 * radius, 2, 3000, 2, plane.data(), plane.data());
            EXPECT_EQ(std::ranges::count(plane, value), 6000) << value << " with radius " << radius;
            // The minus binds first and the division cuts towards zero: 1 gives 0, 30326 gives
            // -15163 and 65535 gives -32767.
            std::vector<int16_t> below(3000 * 2, int16_t(-value / 2));
            MP_boxBlurPlaneS16Parallel(2 * radius, 2, 3000, 2, below.data(), below.data());
            EXPECT_EQ(std::ranges::count(below, -value / 2), 6000) << -value / 2 << " with radius " << radius;
        }
    // The largest radius of the largest picture still fits the sums.
    std::vector<uint16_t> row(32767, 65535);
    // With the radius cut to 32766, a window sums 65532 * 65535 = 4294639620, just below 2^32 =
    // 4294967296.
    MP_boxBlurPlaneU16Parallel(40000, 1, 32767, 1, row.data(), row.data());
    EXPECT_EQ(row[0], 65535);
}

TEST(BoxBlur, NothingToDoAndNoMemory)
{
    const std::vector<uint16_t> plane = {100, 900, 300, 700};
    std::vector<uint16_t> result = plane;
    // 2 over 3 passes leaves a radius of 0, and the next call has no passes. Both count as success
    // and must change nothing.
    EXPECT_EQ(MP_boxBlurPlaneU16Parallel(2, 3, 4, 1, result.data(), result.data()), 0);
    EXPECT_EQ(MP_boxBlurPlaneU16Parallel(2, 0, 4, 1, result.data(), result.data()), 0);
    // Each of the first three scratch requests fails once. The call works in place, so the check
    // below also shows that no failure leaves a half blurred plane.
    for (int request = 1; request <= 3; ++request) {
        failScratchRequest(request);
        EXPECT_EQ(MP_boxBlurPlaneU16Parallel(2, 2, 4, 1, result.data(), result.data()), -1);
    }
    failScratchRequest(0);
    EXPECT_EQ(result, plane);

    // From one buffer into another every pass starts anew.
    std::vector<uint16_t> once(4), twice(4);
    // 2 / 1 and 4 / 2 are both radius 2, so the calls differ only in the number of passes.
    MP_boxBlurPlaneU16Parallel(2, 1, 4, 1, plane.data(), once.data());
    MP_boxBlurPlaneU16Parallel(4, 2, 4, 1, plane.data(), twice.data());
    EXPECT_EQ(once, twice);
}

TEST(BoxBlur, RunsWhileOperatorsAreToStop)
{
    std::vector<uint16_t> plane(40 * 40);
    // Column 20 of row 20. With radius 4 the rows leave 6400 / 8 = 800 and the columns 800 / 8 =
    // 100.
    plane[820] = 6400;
    MP_UI_SetAbort(1);
    EXPECT_EQ(MP_boxBlurPlaneU16Parallel(4, 1, 40, 40, plane.data(), plane.data()), 0);
    // The abort state outlives the call, so it is taken back before other tests run.
    MP_UI_SetAbort(0);
    EXPECT_EQ(plane[820], 100);
}
