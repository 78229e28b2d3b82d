/*
 * Checks MP_rotateTwirlParallel, which turns, twists and zooms a picture about a given centre. A
 * bright spot beside the centre shows where the pixels go, and an even picture shows what fills
 * the places that come from outside. Turns are tested both into a second buffer and in place, and
 * a failing scratch request must leave the picture as it was.
 */
#include "core/pictures/polar_resampling.h"

#include "core/params.h"
#include "core/scratch.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <vector>

namespace {

constexpr int width = 41, height = 31;
constexpr float middleX = 20.0f / width, middleY = 15.0f / height; // the centre of the middle pixel

// Black but for a spot 8 to the right of the middle, large enough for the positions that the scale shifts.
std::vector<uint16_t> spot()
{
    std::vector<uint16_t> picture(width * height * 3);
    // Nine values are three pixels, so the spot covers columns 27 to 29 and rows 14 to 16 about
    // (28, 15).
    for (int y = 14; y <= 16; ++y)
        std::fill_n(&picture[(y * width + 27) * 3], 9, 60000);
    return picture;
}

int at(const std::vector<uint16_t>& picture, int x, int y)
{
    return picture[(y * width + x) * 3 + 1];
}

} // namespace

TEST(PolarResampling, TurnsAboutTheCentre)
{
    const struct
    {
        const char* name;
        // An angle of 0.5 means no turn and each 0.25 more a quarter to the left, so 1 is half a
        // turn. The zoom adds to a factor of 1: 0.5 moves the spot from 8 to 12 pixels away.
        float angle, twist, zoom;
        int x, y; // where the spot goes
    } cases[] = {{"as it is", 0.5f, 0.5f, 0, 28, 15},
                 {"a quarter", 0.75f, 0.5f, 0, 20, 7},
                 {"a quarter back", 0.25f, 0.5f, 0, 20, 23},
                 {"half", 1, 0.5f, 0, 12, 15},
                 {"half, zoomed", 1, 0.5f, 0.5f, 8, 15},
                 {"twisted, here by 1/25 of a turn", 0.71f, 0.5f - 3.14159f, 0, 20, 7}};
    const std::vector<uint16_t> source = spot();
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        std::vector<uint16_t> result(source.size(), 1), inPlace = source;
        ASSERT_EQ(MP_SUCCESS, MP_rotateTwirlParallel(width, height, source.data(), result.data(), c.angle, c.twist,
                                                     c.zoom, middleX, middleY, 0));
        EXPECT_EQ(60000, at(result, c.x, c.y));
        // The place opposite the centre must be black, which a turn the wrong way round would not
        // leave.
        EXPECT_EQ(0, at(result, 40 - c.x, 30 - c.y));
        ASSERT_EQ(MP_SUCCESS, MP_rotateTwirlParallel(width, height, inPlace.data(), inPlace.data(), c.angle,
                                                     c.twist, c.zoom, middleX, middleY, 0));
        // In place, no pixel may be read after it was overwritten, or the results differ.
        EXPECT_EQ(result, inPlace);
    }
}

TEST(PolarResampling, OutsideIsBlackOrThePictureAgain)
{
    const std::vector<uint16_t> source(width * height * 3, 50000);
    std::vector<uint16_t> result(source.size(), 1);
    const auto turn = [&](float zoom, int wrap) {
        // An eighth of a turn, which brings the corners from outside the picture.
        return MP_rotateTwirlParallel(width, height, source.data(), result.data(), 0.625f, 0.5f, zoom, 0.5f, 0.5f,
                                      wrap);
    };
    turn(0, 0);
    EXPECT_EQ(0, at(result, 0, 0));
    EXPECT_EQ(50000, at(result, 20, 15));
    turn(0, 1);
    // Repeated, an even picture fills the corners with its own value and so does not change.
    EXPECT_EQ(source, result);
    for (const int wrap : {0, 1}) { // no place at all
        // A zoom of -1 makes the factor 0, so all is black even when the picture repeats.
        turn(-1, wrap);
        EXPECT_EQ(std::vector<uint16_t>(source.size()), result);
    }
}

TEST(PolarResampling, WithoutMemoryThePictureStays)
{
    std::vector<uint16_t> picture = spot();
    failScratchRequest(1);
    EXPECT_EQ(MP_OUTOFMEMORY,
              MP_rotateTwirlParallel(width, height, picture.data(), picture.data(), 1, 0.5f, 0, 0.5f, 0.5f, 0));
    // The call worked in place, so a new spot serves as the untouched original.
    EXPECT_EQ(spot(), picture);
}
