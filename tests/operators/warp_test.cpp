// Operators that show the picture's pixels in other places.

#include "support/test_pictures.h"

#include <cmath>
#include <functional>
#include <gtest/gtest.h>

namespace {

// A position in the source picture, with fractions, from which a result pixel takes its colour.
struct Place
{
    double x, y;
};

// What the operator turns and scales about its centre, in plain double arithmetic.
Place turned(double x, double y, double centreX, double centreY, double angle, double scale)
{
    // The mapping runs from result to source, so a scale below 1 enlarges the picture and one
    // above 1 shrinks it. The offset is scaled first and then turned: at 90 degrees and scale 1
    // about (4, 3), pixel (5, 3) reads from (4, 4).
    const double dx = (x - centreX) * scale, dy = (y - centreY) * scale;
    return {centreX + dx * std::cos(angle) - dy * std::sin(angle),
            centreY + dx * std::sin(angle) + dy * std::cos(angle)};
}

// At the border the expected colour jumps between the picture and black, and a tiny rounding
// difference decides which side a place falls on. Such places are left out of the comparison.
bool isNearBorder(double position, int size)
{
    return std::min(std::fabs(position), std::fabs(position - size)) < 1e-3;
}

// The reference for reading between pixels: places outside are black, the others are blended from
// four neighbours.
double between(const Picture& picture, Place at, int channel)
{
    // Written as a negated condition so that a place that is not a number also counts as outside.
    if (!(at.x >= 0 && at.x < picture.width && at.y >= 0 && at.y < picture.height))
        return 0;
    const int x = int(at.x), y = int(at.y);
    const auto value = [&](int x, int y) {
        // Neighbours beyond the last column or row are replaced by the last one. In a picture 8
        // wide, x = 7.4 blends column 7 with itself instead of fading to black.
        return double(
            picture
                .pixels[(size_t(std::min(y, picture.height - 1)) * picture.width + std::min(x, picture.width - 1)) *
                            3 +
                        channel]);
    };
    return std::lerp(std::lerp(value(x, y), value(x + 1, y), at.x - x),
                     std::lerp(value(x, y + 1), value(x + 1, y + 1), at.x - x), at.y - y);
}

// Compares each pixel of the result with the source colour at the place the formula gives. Both
// pictures must have the same size, since one index serves for both. The tolerance of 16 leaves
// room for the operator's coarser arithmetic.
void expectPlaces(const char* name, const Picture& source, const Picture& result,
                  const std::function<Place(double x, double y)>& place)
{
    for (int i = 0; i < source.width * source.height; ++i) {
        const int x = i % source.width, y = i / source.width;
        const Place at = place(x, y);
        if (isNearBorder(at.x, source.width) || isNearBorder(at.y, source.height))
            continue;
        for (int c = 0; c < 3; ++c)
            EXPECT_NEAR(between(source, at, c), result.pixels[3 * i + c], 16) << name << " at " << x << ", " << y;
    }
}

} // namespace

TEST(Warps, ShowEveryPixelWhereItBelongs)
{
    // Random neighbours differ strongly, so even a small error in position changes the colour
    // beyond the tolerance.
    const Picture picture = randomPicture(8, 6);
    const std::vector<float> middle{0.5f, 0.5f}, layer{0, 100};
    // The returned function holds copies of its values, because it is stored in the table and
    // called after this lambda has returned.
    const auto turn = [](Place centre, double degrees, double scale) {
        return [=](double x, double y) { return turned(x, y, centre.x, centre.y, degrees / 180 * M_PI, scale); };
    };
    // The angles follow from the first control: Rotate covers a full circle, (0.5 - control) *
    // 360, so 0.25 means 90 degrees and 1 means -180, while Horizon covers only 20 degrees. The
    // place {0, 1} is the lower left corner, (0, 6) in this picture of 8 by 6.
    const struct
    {
        const char* name;
        Rows rows;
        std::function<Place(double x, double y)> place;
    } cases[] = {
        {"Rotate", {{0.25f}, {0.5f}, {0}, middle, layer}, turn({4, 3}, 90, 0.9995)},
        {"Rotate", {{1}, {0.5f}, {1}, {0, 1}, layer}, turn({0, 6}, -180, 0.9995 / 2)},
        {"Rotate",
         {{0.5f}, {0}, {0}, middle, layer},
         [&](double x, double y) { // 0.005 for every pixel of distance
             return turned(x, y, 4, 3, std::hypot(x - 4, y - 3) * 0.9995 * 0.005, 0.9995);
         }},
        {"Horizon", {{0}, {0}, middle, layer}, turn({4, 3}, 10, 0.9995)},
        {"Horizon", {{1}, {0.5f}, {0.25f, 0.5f}, layer}, turn({2, 3}, -10, 0.9995 / 1.5)},
        {"AddFrame", {{0}, middle, layer}, turn({4, 3}, 0, 0.9995 / 0.5)},
        {"AddFrame", {{1}, {1, 1}, layer}, turn({8, 6}, 0, 0.9995)},
        {"Airbag",
         {{0.6f}, {0.2f}, middle, layer},
         [](double x, double y) {
             // Distances are shares of width and height, so the bulge follows the picture's
             // proportions. The 0.0001 avoids dividing zero by zero in the centre.
             const double dx = (x - 4) / 8, dy = (y - 3) / 6, r = std::hypot(dx, dy);
             const double f = std::pow(r, 1.3) / 1.2 / (r + 0.0001);
             return Place{4 + dx * f * 8, 3 + dy * f * 6};
         }},
        {"Perspective", {{0.5f}, {0.5f}, {0}, middle, layer}, turn({4, 3}, 0, 1)},
        {"Perspective",
         {{0}, {0.5f}, {0}, middle, layer},
         [](double x, double y) { // upper rows are spread
             // Row 3 gives m = 0 and stays. In row 0, m is ln 0.75 = -0.288, so pixel 6 reads from
             // column 6.58.
             const double m = std::log(1 + (y - 3) / 6 * 0.5);
             return Place{x - (x - 4) * m, y - (y - 3) * m};
         }},
        {"Twirl",
         {{0.9f}, {0}, {0}, middle, layer},
         [](double x, double y) {
             // The weight w falls from 1 in the centre to 0 at a distance of 2.703. The maximum
             // holds it at 0 beyond that, where the squared weight would otherwise rise again.
             const double r = std::hypot(x - 4, y - 3), w = std::max(1 - r / (0.901 * 3), 0.0);
             return turned(x, y, 4, 3, r * 0.005 * w * w, 0.9995);
         }},
        {"Magnet",
         {{1}, {0.5f}, {0}, middle, layer},
         [](double x, double y) {
             const double r = std::hypot(x - 4, y - 3), radius = 3;
             // The pull is strongest halfway, at r = 1.5, where it moves a pixel by 0.05 * 3 =
             // 0.15. It vanishes in the centre and at the radius, so no seam appears there. The
             // test for r > 0 prevents a division by zero.
             const double d = r > 0 && r <= radius ? (1 - std::pow(2 * r / radius - 1, 8)) * 0.05 * radius / r : 0;
             return Place{x - (x - 4) * d, y - (y - 3) * d};
         }},
        {"Magnet", {{1}, {0}, {0}, middle, layer}, turn({4, 3}, 0, 1)},
    };
    for (const auto& c : cases) {
        Picture result = runOperator(c.name, picture, c.rows);
        expectPlaces(c.name, picture, result, c.place);
        // Runs on a copy, because the operator overwrites its input and the next cases need the
        // picture unchanged. Both ways of calling must agree exactly.
        Picture inPlace = picture;
        EXPECT_EQ(0, runOperatorInPlace(c.name, inPlace, c.rows));
        EXPECT_EQ(0, largestDifference(result, inPlace)) << c.name << " in place";
    }
}

// Each pixel tells its place in units of 1/2000 pixel.
TEST(Warps, HitTheCornersOfWidePictures)
{
    // At this width a small error in the angle or in the precision of a coordinate grows to whole
    // pixels at the far end.
    Picture wide = uniformPicture(32767, 200, 0, 0, 0);
    for (size_t i = 0; i < wide.pixels.size(); i += 3) {
        // A full column number in such fine units would not fit 16 bits, so it is taken modulo 32;
        // the largest value is 31 * 2000 = 62000. Column 33.5 reads as 3000, which is 1.5.
        wide.pixels[i] = uint16_t(i / 3 % 32767 % 32 * 2000);
        wide.pixels[i + 1] = uint16_t(i / 3 / 32767 % 32 * 2000);
    }
    const float degree = 0.3f; // the corner comes from 43 rows further down
    const struct
    {
        const char* name;
        Rows rows;
        // Computed from the rounded float that the operator receives, so that its rounding is not
        // mistaken for an error of the operator.
        double angle;
    } cases[] = {
        {"Horizon", {{0.5f - degree / 20}, {0}, {0, 0}, {0, 100}}, (0.5 - double(0.5f - degree / 20)) * M_PI / 9},
        {"Rotate",
         {{0.5f - degree / 360}, {0.5f}, {0}, {0, 0}, {0, 100}},
         (0.5 - double(0.5f - degree / 360)) * 2 * M_PI},
    };
    for (const auto& c : cases) {
        const Picture result = runOperator(c.name, wide, c.rows);
        int compared = 0;
        for (int x = 32000; x < 32767; ++x) {
            const Place at = turned(x, 10, 0, 0, c.angle, 0.9995);
            // Between 31 and the next 0 the blended value falls from 62000 to 0 and no longer
            // tells a place.
            if (std::fmod(at.x, 32) > 31 || std::fmod(at.y, 32) > 31)
                continue;
            const uint16_t* pixel = &result.pixels[(size_t(10) * 32767 + x) * 3];
            EXPECT_NEAR(std::fmod(at.x, 32), pixel[0] / 2000.0, 0.02) << c.name;
            EXPECT_NEAR(std::fmod(at.y, 32), pixel[1] / 2000.0, 0.02) << c.name;
            ++compared;
        }
        // Makes sure that the skipping above has not emptied the test.
        EXPECT_GT(compared, 500);
    }
}

TEST(Warps, WavesMoveAndReflect)
{
    const Picture grey = uniformPicture(60, 40, 20000, 20000, 20000);
    const std::vector<float> few{0.3f}, none{0}, dark{0, 0, 0.2f, 0, 0.4f, 0, 0.6f, 0, 0.8f, 0, 1, 0},
        layer{0, 100};
    // A curve of zeros adds no light, and moving pixels of an even picture changes nothing, so any
    // difference would be an unwanted reflection.
    EXPECT_EQ(0,
              largestDifference(grey, runOperator("WaveDistort", grey, {few, few, none, none, none, dark, layer})));
    const Picture lit = runOperator("WaveDistort", grey, {few, few, none, none, none, evenCurve, layer});
    const auto [darkest, brightest] = std::minmax_element(lit.pixels.begin(), lit.pixels.end());
    // With light switched on the waves multiply by factors from 1.001 to 1.501, so 20000 ranges
    // from about 20020 to 30020.
    EXPECT_NEAR(20000 * 1.001, *darkest, 100);
    EXPECT_NEAR(20000 * 1.501, *brightest, 300);

    // A single wave to the side: x + 0.1 * width * 0.5 * sin((x + y) * 3 * 2 pi * 0.3 / width)
    const Picture picture = randomPicture(60, 40);
    expectPlaces("WaveDistort", picture,
                 runOperator("WaveDistort", picture, {few, few, {0.5f}, none, none, dark, layer}),
                 [](double x, double y) {
                     // The amplitude is 0.1 * 60 * 0.5 = 3 pixels, and 3 * 2 * 0.3 gives the 1.8.
                     // Only x moves. The dark curve keeps reflections out, so colours can be
                     // compared directly.
                     return Place{x + 3 * std::sin((x + y) * 1.8 * M_PI / 60), y};
                 });
}

// ---- Means along a path

TEST(PathBlurs, KeepEvenAreas)
{
    const std::vector<float> line{0.2f, 0.8f, 0.9f, 0.1f}, layer{0, 100};
    // Eighteen greys from 0 to 255, and the factor 257 takes 255 exactly to 65535. The mean of
    // equal values must be that value, so a sum that is rounded down or weights that do not add up
    // to one would show here.
    for (int level = 0; level < 256; level += 15) {
        const uint16_t grey = uint16_t(level * 257);
        const Picture picture = uniformPicture(40, 30, grey, grey, grey);
        EXPECT_EQ(0, largestDifference(
                         picture, runOperator("Warp", picture, {{0.5f}, {0}, {0.3f, 0.5f}, evenCurve, layer})));
        EXPECT_EQ(0, largestDifference(picture, runOperator("DirBlur", picture, {{0}, line, evenCurve, layer})));
        EXPECT_EQ(0, largestDifference(picture, runOperator("DirSharpen", picture, {{1}, line, evenCurve, layer})));
        EXPECT_EQ(0, largestDifference(picture, runOperator("RadialBlur", picture, {{0.5f}, {0.8f}, layer})));
        EXPECT_EQ(0, largestDifference(picture, runOperator("GradientSharpen", picture, {{0.3f}, {0.8f}, layer})));
    }
}

// One white pixel, 16 to the right of the middle, and where its light goes.
TEST(PathBlurs, SpreadAPointAlongTheirPath)
{
    Picture night = uniformPicture(80, 60, 0, 0, 0);
    std::fill_n(&night.pixels[(30 * 80 + 56) * 3], 3, 65535);
    const std::vector<float> layer{0, 100};
    // The returned function owns its copy of the result, so it can be asked for pixels after the
    // operator's picture is gone.
    const auto light = [&](const char* name, const Rows& rows) {
        const Picture result = runOperator(name, night, rows);
        return [result](int x, int y) { return int(result.pixels[(size_t(y) * 80 + x) * 3]); };
    };
    // A quarter of the line: 10 pixels, the point in their middle.
    const auto moved = light("DirBlur", {{0}, {0.25f, 0.5f, 0.75f, 0.5f}, evenCurve, layer});
    // The line is half of 80 pixels long, and a quarter of its 40 pixels is 10. Each of the ten
    // pixels from 52 to 61 receives 65535 / 10 = 6553.
    for (int x = 48; x < 65; ++x)
        EXPECT_NEAR(x >= 52 && x <= 61 ? 6553 : 0, moved(x, 30), 1) << x;
    EXPECT_EQ(0, moved(56, 31));

    // Pixels farther out look through the point on their way to the middle.
    const auto zoomed = light("Warp", {{0.1f}, {0}, {0.5f, 0.5f}, evenCurve, layer});
    EXPECT_GT(zoomed(57, 30), 0);
    // Column 54 lies nearer to the middle than the point, so its path inwards does not pass
    // through it.
    EXPECT_EQ(0, zoomed(54, 30));

    // An arc of 30 steps of 0.002 * pi, three pixels long.
    const auto turned = light("RadialBlur", {{0.15f}, {0}, layer});
    // At a distance of 16 the arc is 16 * 0.188 = 3 pixels long and runs to one side only. The
    // point therefore reaches two rows up, but neither two rows down nor five rows up.
    EXPECT_GT(turned(56, 30), 10000);
    EXPECT_GT(turned(56, 28), 10000);
    EXPECT_EQ(0, turned(56, 32));
    EXPECT_EQ(0, turned(56, 25));
}

TEST(PathBlurs, SharpeningRaisesEdges)
{
    Picture edge = uniformPicture(40, 30, 20000, 20000, 20000);
    // Columns 0 to 19 are dark and 20 to 39 bright, so the edge lies between 19 and 20.
    for (int y = 0; y < 30; ++y)
        std::fill_n(&edge.pixels[(size_t(y) * 40 + 20) * 3], 20 * 3, 40000);
    const std::pair<const char*, Rows> calls[]{
        {"DirSharpen", {{0.5f}, {0.25f, 0.5f, 0.75f, 0.5f}, evenCurve, {0, 100}}},
        {"GradientSharpen", {{0.1f}, {0.8f}, {0, 100}}},
    };
    for (const auto& [name, rows] : calls) {
        const Picture result = runOperator(name, edge, rows);
        // Sharpening overshoots on both sides: the last dark column gets darker and the first
        // bright one brighter. Column 5 is too far from the edge and must stay exactly as it was.
        EXPECT_LT(result.pixels[(15 * 40 + 19) * 3], 19000) << name;
        EXPECT_GT(result.pixels[(15 * 40 + 20) * 3], 41000) << name;
        EXPECT_EQ(result.pixels[(15 * 40 + 5) * 3], 20000) << name;
    }
}

// ---- Even areas and far corners

TEST(Warps, KeepEvenAreas)
{
    for (int level = 0; level < 256; level += 15) {
        const uint16_t grey = uint16_t(level * 257);
        const Picture picture = uniformPicture(40, 30, grey, grey, grey);
        // At 70 % the turned picture is blended with the unturned one, a second step in which
        // rounding could shift an even grey.
        for (const float opacity : {100.0f, 70.0f}) {
            // The first control turns by about 10.8 degrees. The third enlarges the picture; about
            // 1.23 times is needed here to keep the turned corners inside, as black from outside
            // would otherwise enter the comparison.
            const Picture turned =
                runOperator("Rotate", picture, {{0.47f}, {0.5f}, {0.5f}, {0.5f, 0.5f}, {0, opacity}});
            EXPECT_EQ(0, largestDifference(picture, turned)) << grey << " at " << opacity << " %";
        }
    }
}
