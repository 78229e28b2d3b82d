/*
 * The tests shrink, enlarge and shift small pictures for which the right result can be worked out
 * beforehand, and compare it with what the resampling functions write. One picture has each
 * position coded in its colours, so a wrong offset shows as a wrong value. Others check the
 * rounding of means, the reading of single planes and the refusal of bad input. Where writes to
 * the wrong place are looked for, the buffers are filled with 4711 first.
 */
#include "core/pictures/resampling.h"
#include "core/random_numbers.h"
#include "core/start_up.h"

#include "core/params.h"
#include "core/settings.h"

#include <algorithm>
#include <cmath>
#include <gtest/gtest.h>
#include <vector>

namespace {

constexpr int width = 40, height = 30;

// Red grows with the column, green with the row, blue is even: the colour tells where a pixel comes from.
std::vector<uint16_t> positions()
{
    std::vector<uint16_t> picture;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            for (const int value : {x * 1000, y * 1000, 65280})
                picture.push_back(uint16_t(value));
    return picture;
}

struct Case
{
    const char* name;
    float dstW, dstH, x0, y0, x1, y1;
    float (*sourceColumn)(float i),
        (*sourceRow)(float j); // what the pixel should show, before the edge is repeated
};

// Where both directions shrink at least twofold, a pixel is the mean of a window around its source
// position: at a tenth, column 1 averages columns 5 to 14, which gives 9.5, and column 0 has only
// 0 to 4 left, which gives 2. In the other cases the value is read at the position itself, so
// neither 1.99 nor a half in one direction shifts by 0.5.
const Case cases[] = {
    {"copy", 20, 10, 3, 2, 23, 12, [](float i) { return i + 3; }, [](float j) { return j + 2; }},
    {"factor 1.99", 20, 15, 0, 0, 39.8f, 29.85f, [](float i) { return i * 1.99f; },
     [](float j) { return j * 1.99f; }},
    {"half", 20, 15, 0, 0, 40, 30, [](float i) { return i ? i * 2 - 0.5f : 0; },
     [](float j) { return j ? j * 2 - 0.5f : 0; }},
    {"a tenth", 4, 3, 0, 0, 40, 30, [](float i) { return i ? i * 10 - 0.5f : 2; },
     [](float j) { return j ? j * 10 - 0.5f : 2; }},
    {"half in one direction", 20, 30, 0, 0, 40, 30, [](float i) { return i * 2; }, [](float j) { return j; }},
    {"larger", 400, 240, 0, 0, 40, 30, [](float i) { return i / 10; }, [](float j) { return j / 8; }},
    {"between the pixels", 30, 20, 0.5f, 0.25f, 15.5f, 10.25f, [](float i) { return i / 2 + 0.5f; },
     [](float j) { return j / 2 + 0.25f; }},
    {"over the edge", 40, 30, -5, 10, 35, 40, [](float i) { return i - 5; }, [](float j) { return j + 10; }},
    {"fewer rows than threads", 40000, 3, 0, 7, 40, 10, [](float i) { return i / 1000; },
     [](float j) { return j + 7; }},
};

} // namespace

TEST(Resampling, EveryPixelComesFromItsPlace)
{
    MP_UI_Init("", 8);
    MP_UI_SetAbort(1); // shown and loaded pictures do not depend on a cancelled calculation
    const std::vector<uint16_t> source = positions();
    for (const Case& c : cases) {
        SCOPED_TRACE(c.name);
        constexpr int guard = 7; // pixels behind each row and values around the picture that nobody may touch
        const int stride = int(c.dstW) + guard;
        // The picture starts guard values into the buffer and ends guard values before its end;
        // for "copy" that makes 27 * 10 * 3 + 14 = 824 values. serial is copied before anything is
        // written, so both start alike.
        std::vector<uint16_t> result(size_t(stride) * int(c.dstH) * 3 + 2 * guard, 4711), serial = result;
        ASSERT_EQ(MP_SUCCESS,
                  MP_resampleRectParallel({c.dstW, c.dstH, float(stride), width, height, c.x0, c.y0, c.x1, c.y1},
                                          source.data(), &result[guard]));
        ASSERT_EQ(MP_SUCCESS,
                  MP_UI_zoomPreviewPicture({c.dstW, c.dstH, float(stride), width, height, c.x0, c.y0, c.x1, c.y1},
                                           source.data(), &serial[guard]));
        // This compares the margins too, so the checks of result below hold for the serial call as
        // well.
        EXPECT_EQ(serial, result);
        for (int j = 0; j < c.dstH; ++j)
            for (int i = 0; i < stride; ++i) {
                const uint16_t* pixel = &result[guard + (size_t(j) * stride + i) * 3];
                if (i >= c.dstW) {
                    ASSERT_TRUE(pixel[0] == 4711 && pixel[1] == 4711 && pixel[2] == 4711) << i << ' ' << j;
                    continue;
                }
                // Neighbouring columns differ by 1000, so a tolerance of 2 leaves room for
                // rounding but not for an offset of a hundredth of a column.
                ASSERT_NEAR(std::clamp(c.sourceColumn(i), 0.0f, width - 1.0f) * 1000, pixel[0], 2) << i << ' ' << j;
                ASSERT_NEAR(std::clamp(c.sourceRow(j), 0.0f, height - 1.0f) * 1000, pixel[1], 2) << i << ' ' << j;
                ASSERT_EQ(65280, pixel[2]);
            }
        EXPECT_TRUE(std::all_of(result.begin(), result.begin() + guard, [](int v) { return v == 4711; }));
        EXPECT_TRUE(std::all_of(result.end() - guard, result.end(), [](int v) { return v == 4711; }));
    }
    MP_UI_SetAbort(0);
}

TEST(Resampling, MeansAreExact)
{
    for (const int factor :
         {2, 3, 10, 14, 200}) { // in the middle of the picture windows are even in both directions
        // The picture shrinks to 3 x 3, and the middle pixel is the one checked, because no edge
        // cuts its window off. For factor 3 half is 1, and the window covers columns and rows 2
        // and 3.
        const int size = factor * 3, half = factor / 2;
        std::vector<uint16_t> source(size_t(size) * size * 3);
        Random random{uint32_t(factor)};
        for (int value = 0; value < 65536; value += 256) {
            uint64_t sum = 0;
            for (int y = 0; y < size; ++y)
                for (int x = 0; x < size; ++x) {
                    uint16_t* pixel = &source[(size_t(y) * size + x) * 3];
                    pixel[0] = uint16_t(value);
                    pixel[1] = uint16_t(random.next() * 2);
                    if (std::max(x, y) < factor + half && std::min(x, y) >= factor - half)
                        sum += pixel[1];
                }
            uint16_t result[27];
            MP_UI_zoomPreviewPicture(ZoomArea::whole(3, 3, size, size), source.data(), result);
            ASSERT_EQ(value, result[12]) << factor;
            // The division drops the fraction, so the mean has to be rounded down, not to the
            // nearest value.
            ASSERT_EQ(sum / (4 * half * half), result[13]) << factor;
            if (factor == 200 && value == 1024)
                break;
        }
    }
}

TEST(Resampling, PlanesAreReadBetweenTheirPixels)
{
    const uint16_t plane[] = {0, 4000, 8000, 12000};
    std::vector<uint16_t> result(16);
    // Each target pixel moves on by half a source pixel: columns 0 to 3 read at 0, 0.5, 1 and 1.5.
    // The last one repeats the edge, so the first row is 0, 2000, 4000, 4000.
    ASSERT_EQ(MP_SUCCESS, MP_resamplePlaneParallel(ZoomArea::whole(4, 4, 2, 2), plane, result.data()));
    EXPECT_EQ((std::vector<uint16_t>{0, 2000, 4000, 4000, 4000, 6000, 8000, 8000, 8000, 10000, 12000, 12000, 8000,
                                     10000, 12000, 12000}),
              result);
}

TEST(Resampling, NothingIsWrittenWithoutPictureOrSize)
{
    const uint16_t source[12] = {};
    uint16_t result[12];
    std::fill_n(result, 12, 4711);
    EXPECT_EQ(MP_ZEROPOINTER, MP_resampleRectParallel(ZoomArea::whole(2, 2, 2, 2), nullptr, result));
    EXPECT_EQ(MP_ZEROPOINTER, MP_resampleRectParallel(ZoomArea::whole(2, 2, 2, 2), source, nullptr));
    // An area lists target width and height, stride, source width and height, then the corners of
    // the source rectangle. So these calls have no target width, a negative source width and a
    // corner that is not a number.
    EXPECT_EQ(MP_NORESOLUTION, MP_resampleRectParallel({0, 2, 2, 2, 2, 0, 0, 2, 2}, source, result));
    EXPECT_EQ(MP_NORESOLUTION, MP_resampleRectParallel({2, 2, 2, -2, 2, 0, 0, 2, 2}, source, result));
    EXPECT_EQ(MP_NORESOLUTION, MP_resampleRectParallel({2, 2, 2, 2, 2, 0, 0, NAN, 2}, source, result));
    EXPECT_EQ(MP_NORESOLUTION, MP_resampleRectParallel(ZoomArea::whole(1e6f, 1e6f, 2, 2), source, result));
    for (const uint16_t v : result)
        EXPECT_EQ(4711, v);
}
