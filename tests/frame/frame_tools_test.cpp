// The frame's tools, each against a plain loop.

#include "core/start_up.h"
#include "operators/frame/canvas.h"
#include "operators/frame/random.h"
#include "operators/frame/slope.h"
#include "operators/frame/texture.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>

namespace {

// A call in place on a noisy picture, with blend mode and opacity in row 0 and the shapes in row 1.
struct Call
{
    // The picture is both source and target. The record has no routine, as the tests use the
    // call's tools directly.
    Call(int width, int height, bool panorama = false, const Rows& rows = {fullOpacity},
         OperatorRecord record = {.name = "", .routine = nullptr, .geometry = 1})
        : before(randomPicture(width, height)), picture(before), params(withPanorama(rows, panorama)),
          call(record, width, height, picture.pixels.data(), picture.pixels.data(), 6, 6, &params)
    {
    }
    static MP_Params withPanorama(const Rows& rows, bool panorama)
    {
        MP_Params params = operatorParams(rows);
        params.panoramamode = panorama;
        return params;
    }

    // The order matters: picture is copied from before, and call takes the addresses of picture's
    // pixels and of params.
    Picture before, picture;
    MP_Params params;
    OperatorCall call;
};

// Gives a mask of 0 in the corner and nearly 1 in the middle, which the test of the passes asserts
// before it relies on it.
const std::vector<float> discInTheMiddle{1, 0.2f, 0.2f, 0, 0.5f, 1, 0.5f, 0.5f};

} // namespace

TEST(FrameTools, SlopesAreTheWeightedMeansOverTheWindow)
{
    // The last two pictures are smaller than their windows. With radius 12 on a width of 5, a
    // panorama is wrapped round more than once; the single pixel has no neighbours at all.
    for (const auto& [width, height, radius, panorama, weight] :
         {std::tuple{300, 20, 7, false, SlopeWeight::Hyperbolic},
          {300, 20, 8, true, SlopeWeight::Gaussian},
          {5, 3, 12, true, SlopeWeight::Hyperbolic},
          {1, 1, 3, false, SlopeWeight::Gaussian}}) {
        const Call c(width, height, panorama);
        const Plane heights = c.call.luminancePlane();
        const Window window = slopeWindow(c.call, radius, true);
        const Planes<Slope> slopes = slopePlanes(c.call, Slopes(window, weight, heights), SlopeCentre::Heights);
        // An odd function: negative to the left or above, 0 in the centre, positive to the right
        // or below. At -3 the hyperbolic weight is -1/4; at the radius the Gaussian one is 1/e.
        const auto weightOf = [&](int i) {
            const double size = weight == SlopeWeight::Gaussian ? std::exp(-1.0 * i * i / (radius * radius))
                                                                : 1.0 / (std::abs(i) + 1);
            return ((i > 0) - (i < 0)) * size;
        };
        double worst = 0;
        std::vector<Offset> offsets;
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                double sums[3] = {}, weights[3] = {};
                // The loop below checks columns but not rows, so the offsets must already leave
                // out rows beyond the top and bottom.
                window.offsetsOfRow(y, height, offsets);
                for (const Offset at : offsets) {
                    // A neighbour outside is missing from the sum and from the weights alike, so
                    // the mean near a border isn't pulled towards 0.
                    if (!panorama && (x + at.dx < 0 || x + at.dx >= width))
                        continue;
                    // Plane 0 is the slope across, plane 1 the slope down, and plane 2 the plain
                    // mean of the differences.
                    const double each[3]{weightOf(at.dx), weightOf(at.dy), 1};
                    for (int k = 0; k < 3; ++k) {
                        // Centre minus neighbour, so heights that rise to the right give a
                        // negative slope.
                        sums[k] += each[k] *
                                   (heights.at(x, y) - heights.at(sampling::wrapped(x + at.dx, width), y + at.dy));
                        weights[k] += std::fabs(each[k]);
                    }
                }
                // Where all weights are 0, as for both slopes of the single pixel, the expected
                // result is 0 and not a division by 0.
                for (int k = 0; k < 3; ++k)
                    worst =
                        std::max(worst, std::fabs(slopes.row(y, k)[x] - (weights[k] ? sums[k] / weights[k] : 0)));
            }
        EXPECT_LT(worst, 1e-6) << width << " x " << height << ", radius " << radius;
    }
}

TEST(FrameTools, WindowStartsItsSamplesAtTheBorder)
{
    for (const auto& [width, height] : {std::pair{270, 19}, {4, 3}}) {
        Call c(width, height);
        const Plane light = c.call.luminancePlane();
        const Window window = Window::fromBorder(7, c.params, 0, 2);
        struct Mean
        {
            float sum, count;
        };
        // The first function collects the neighbours of a pixel, the second turns the collection
        // into its colour. The result overwrites the picture, yet the loop below still reads the
        // old luminance, so the plane must hold values of its own.
        c.call.perPixel(
            window, light, [](Mean& m, float, float neighbour, Offset) { m.sum += neighbour, m.count += 1; },
            [](Pixel, Mean m) {
                return Colour{m.sum / m.count, 0, 0};
            });
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                Mean m{};
                // Samples are counted from the window's upper edge, or from the picture's where
                // that cuts it off. Row 10 takes rows 3, 5 and so on to 17, and so misses itself;
                // row 3 takes 0, 2, 4 up to 10. Columns do the same with the half width of their
                // row.
                for (int v = std::max(y - 7, 0); v <= std::min(y + 7, height - 1); v += 2)
                    for (int h = window.halfWidth(v - y), u = std::max(x - h, 0); u <= std::min(x + h, width - 1);
                         u += 2)
                        m.sum += light.at(u, v), m.count += 1;
                ASSERT_NEAR(c.picture.pixels[(y * width + x) * 3], m.sum / m.count * 65535, 1.1) << x << ", " << y;
            }
    }
}

TEST(FrameTools, TextureMapGivesTheSamplersValues)
{
    const Picture wide = randomPicture(37, 23, 5);
    // The conversion keeps the low byte of each value, which makes this a different noisy texture
    // and not a darker copy. That is enough to test 8 bit texels.
    const std::vector<uint8_t> narrow(wide.pixels.begin(), wide.pixels.end());
    // Columns run from -9.3 to 53.5 and rows from -5.1 to 30, so the map leaves the 37 x 23
    // texture on all four sides.
    const auto column = [](int x) { return float(x) * 0.21f - 9.3f; };
    const auto row = [](int y) { return float(y) * 0.9f - 5.1f; };
    const Call c(300, 40);
    // A failing ASSERT leaves just this lambda, so the remaining kinds of texture are still
    // checked.
    const auto check = [&](const auto* pixels, TextureMap::Outside outside) {
        const Scratch<uint16_t> texels =
            TextureMap(c.call, Texture(37, 23, pixels), outside, column, row).picture();
        for (int y = 0; y < 40; ++y)
            for (int x = 0; x < 300; ++x) {
                const float u = column(x), v = row(y);
                const auto corners = outside == TextureMap::Again ? sampling::wrappedCorners(u, v, 37, 23, pixels)
                                                                  : sampling::clampedCorners(u, v, 37, 23, pixels);
                // Positions exactly on the outermost texels count as outside too. Within them,
                // Black must give the same values as Edge.
                const bool isBlack = outside == TextureMap::Black && !(u > 0 && u < 36 && v > 0 && v < 22);
                for (int k = 0; k < 3; ++k)
                    ASSERT_EQ(texels[(y * 300 + x) * 3 + k], isBlack ? 0 : corners[k])
                        << x << ", " << y << ", outside " << outside;
            }
    };
    for (const auto outside : {TextureMap::Again, TextureMap::Edge, TextureMap::Black}) {
        check(wide.pixels.data(), outside);
        check(narrow.data(), outside);
    }
}

TEST(FrameTools, CanvasDrawsInTheOrderOfTheList)
{
    struct Stroke
    {
        int top, rows, x, value;
    };
    MP_UI_Init("", 8);
    Call c(700, 203);
    std::vector<Stroke> strokes;
    Picture expected = c.before;
    // Halving first makes the order visible: 1000 painted with 100 and then 200 ends at 500, the
    // other way round at 450.
    const auto paint = [](uint16_t& channel, const Stroke& s) { channel = uint16_t(channel / 2 + s.value); };
    Random random = randomOfVariant(3);
    for (int i = 0; i < 3000; ++i) {
        // Strokes may begin above the picture and may be longer than its 203 rows, so one stroke
        // can paint a row several times.
        const Stroke s{random.next() % 600 - 300, random.next() % 500, random.next() % 700, random.next()};
        addWrapped(strokes, s, 203);
        for (int y = s.top; y < s.top + s.rows; ++y)
            paint(expected.pixels[(sampling::wrapped(y, 203) * 700 + s.x) * 3], s);
    }
    const Canvas canvas(c.call, Canvas::Photo);
    // The function gets a range of rows, end excluded, and must keep to it, as the canvas may hand
    // out a stroke in pieces.
    canvas.draw(strokes, [&](const Stroke& s, int first, int end) {
        for (int y = first; y < end; ++y)
            paint(*canvas.pixel(s.x, y), s);
    });
    // Drawing goes to the canvas alone; the picture changes with blendOver.
    EXPECT_EQ(0, largestDifference(c.picture, c.before));
    canvas.blendOver();
    EXPECT_EQ(0, largestDifference(c.picture, expected));
}

TEST(FrameTools, PassesKeepTheShapesUnlessTheseActInside)
{
    for (const bool inside : {false, true}) {
        // The opacity of 10 belongs to the call. It must not show below, since the pass brings its
        // own of 0.5.
        Call c(61, 61, false, {{0, 10}, discInTheMiddle},
               {.name = "", .routine = nullptr, .geometry = 1, .shapesActInside = inside});
        ASSERT_EQ(0, c.call.mask(0, 0));
        const float middle = c.call.mask(30, 30);
        ASSERT_GT(middle, 0.9f);
        Picture between = c.before;
        c.call.pass(c.call.input, between.pixels.data(), {0, 0.5f}).perPixel([](Pixel) { return Colour{}; });
        EXPECT_EQ(0, largestDifference(c.picture, c.before));
        const int centre = (30 * 61 + 30) * 3;
        // Black at half opacity halves a pixel where the mask is 1. If the shapes act inside the
        // operator, the pass ignores them and the corner is halved as well; otherwise the corner,
        // with a mask of 0, stays as it was.
        EXPECT_NEAR(between.pixels[centre], c.before.pixels[centre] * (1 - 0.5 * (inside ? 1 : middle)), 1);
        EXPECT_NEAR(between.pixels[0], c.before.pixels[0] * (inside ? 0.5 : 1), 1);
    }
}
