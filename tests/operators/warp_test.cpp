// Operators that show the picture's pixels in other places.

#include "support/test_pictures.h"

#include <cmath>
#include <functional>
#include <gtest/gtest.h>

namespace {

struct Place {
    double x, y;
};

// What the operator turns and scales about its centre, in plain double arithmetic.
Place turned(double x, double y, double centreX, double centreY, double angle, double scale)
{
    const double dx = (x - centreX) * scale, dy = (y - centreY) * scale;
    return {centreX + dx * std::cos(angle) - dy * std::sin(angle), centreY + dx * std::sin(angle) + dy * std::cos(angle)};
}

bool isNearBorder(double position, int size) { return std::min(std::fabs(position), std::fabs(position - size)) < 1e-3; }

double between(const Picture& picture, Place at, int channel)
{
    if (!(at.x >= 0 && at.x < picture.width && at.y >= 0 && at.y < picture.height))
        return 0;
    const int x = int(at.x), y = int(at.y);
    const auto value = [&](int x, int y) {
        return double(picture.pixels[(size_t(std::min(y, picture.height - 1)) * picture.width +
                                      std::min(x, picture.width - 1)) * 3 + channel]);
    };
    return std::lerp(std::lerp(value(x, y), value(x + 1, y), at.x - x),
                     std::lerp(value(x, y + 1), value(x + 1, y + 1), at.x - x), at.y - y);
}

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

}  // namespace

TEST(Warps, ShowEveryPixelWhereItBelongs)
{
    const Picture picture = randomPicture(8, 6);
    const struct {
        const char* name;
        Rows rows;
        Place centre;
        double degrees, scale;
    } cases[] = {
        {"Rotate", {{0.25f}, {0.5f}, {0}, {0.5f, 0.5f}, {0, 100}}, {4, 3}, 90, 0.9995},
        {"Rotate", {{1}, {0.5f}, {1}, {0, 1}, {0, 100}}, {0, 6}, -180, 0.9995 / 2},
        {"Horizon", {{0}, {0}, {0.5f, 0.5f}, {0, 100}}, {4, 3}, 10, 0.9995},
        {"Horizon", {{1}, {0.5f}, {0.25f, 0.5f}, {0, 100}}, {2, 3}, -10, 0.9995 / 1.5},
        {"AddFrame", {{0}, {0.5f, 0.5f}, {0, 100}}, {4, 3}, 0, 0.9995 / 0.5},
        {"AddFrame", {{1}, {1, 1}, {0, 100}}, {8, 6}, 0, 0.9995},
    };
    for (const auto& c : cases) {
        Picture result = runOperator(c.name, picture, c.rows);
        expectPlaces(c.name, picture, result, [&](double x, double y) {
            return turned(x, y, c.centre.x, c.centre.y, c.degrees / 180 * M_PI, c.scale);
        });
        Picture inPlace = picture;
        EXPECT_EQ(0, runOperatorInPlace(c.name, inPlace, c.rows));
        EXPECT_EQ(0, largestDifference(result, inPlace)) << c.name << " in place";
    }
}

// Each pixel tells its place in units of 1/2000 pixel.
TEST(Warps, HitTheCornersOfWidePictures)
{
    Picture wide = uniformPicture(32767, 200, 0, 0, 0);
    for (size_t i = 0; i < wide.pixels.size(); i += 3) {
        wide.pixels[i] = uint16_t(i / 3 % 32767 % 32 * 2000);
        wide.pixels[i + 1] = uint16_t(i / 3 / 32767 % 32 * 2000);
    }
    const float degree = 0.3f;   // the corner comes from 43 rows further down
    const struct {
        const char* name;
        Rows rows;
        double angle;
    } cases[] = {
        {"Horizon", {{0.5f - degree / 20}, {0}, {0, 0}, {0, 100}}, (0.5 - double(0.5f - degree / 20)) * M_PI / 9},
        {"Rotate", {{0.5f - degree / 360}, {0.5f}, {0}, {0, 0}, {0, 100}}, (0.5 - double(0.5f - degree / 360)) * 2 * M_PI},
    };
    for (const auto& c : cases) {
        const Picture result = runOperator(c.name, wide, c.rows);
        int compared = 0;
        for (int x = 32000; x < 32767; ++x) {
            const Place at = turned(x, 10, 0, 0, c.angle, 0.9995);
            if (std::fmod(at.x, 32) > 31 || std::fmod(at.y, 32) > 31)
                continue;
            const uint16_t* pixel = &result.pixels[(size_t(10) * 32767 + x) * 3];
            EXPECT_NEAR(std::fmod(at.x, 32), pixel[0] / 2000.0, 0.02) << c.name;
            EXPECT_NEAR(std::fmod(at.y, 32), pixel[1] / 2000.0, 0.02) << c.name;
            ++compared;
        }
        EXPECT_GT(compared, 500);
    }
}

TEST(Warps, KeepEvenAreas)
{
    for (int level = 0; level < 256; level += 15) {
        const uint16_t grey = uint16_t(level * 257);
        const Picture picture = uniformPicture(40, 30, grey, grey, grey);
        for (const float opacity : {100.0f, 70.0f}) {
            const Picture turned = runOperator("Rotate", picture, {{0.47f}, {0.5f}, {0.5f}, {0.5f, 0.5f}, {0, opacity}});
            EXPECT_EQ(0, largestDifference(picture, turned)) << grey << " at " << opacity << " %";
        }
    }
}
