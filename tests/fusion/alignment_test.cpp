/*
 * Displaces synthetic pictures by known amounts, has the alignment code take the move back, and
 * measures what is left of it. The fixture draws one large scene, takes the master as an unmoved
 * view of it and turns that into the level map which serves as reference. A test then draws or
 * edits a photo, aligns it in place and compares its pixels, the result code and the covered part
 * with what the move implies. Thread count and search quality are global settings that outlive a
 * test, so a test that changes one has to set it again before it ends.
 */
#include "core/align_presets.h"
#include "core/start_up.h"
#include "fusion/alignment/alignment_frame.h"
#include "fusion/alignment/detail_alignment.h"
#include "fusion/alignment/level_map.h"
#include "fusion/alignment/rotation_alignment.h"
#include "fusion/alignment/shift_alignment.h"
#include "fusion/alignment/zoom_alignment.h"
#include "support/test_pictures.h"

#include <cmath>
#include <functional>
#include <gtest/gtest.h>

namespace {

using Map = std::vector<uint8_t>;

enum Search { Shift, Zoom, Turn };

// A picture stores three values per pixel, a map one byte, hence the division by three. The blur
// works on the map itself and gets a second buffer of the same size, so what is returned is the
// blurred map.
Map levelMap(const Picture& picture)
{
    Map map(picture.pixels.size() / 3), temp(map.size());
    MP_calcLevelMap(picture.pixels.data(), map.data(), picture.width, picture.height);
    MP_blurLevelMap(2, picture.width, picture.height, map.data(), temp.data());
    return map;
}

// Overwrites the photo when the search finds a move, so callers that still need the original have
// to pass a copy.
AlignOutcome align(Search search, Picture& photo, const Map& reference, int interpolation = 1)
{
    // An empty vector may return a pointer that is not null, so emptiness is turned into nullptr
    // here. The cases without photo or reference depend on it.
    const AlignJob job{photo.pixels.empty() ? nullptr : photo.pixels.data(), photo.width, photo.height,
                       reference.empty() ? nullptr : reference.data(), interpolation};
    return search == Shift ? MP_alignShift(job) : search == Zoom ? MP_alignZoom(job) : MP_alignRotate(job);
}

// How far the content of b lies from that of a, around a point: least squares on the gradients of both.
double distanceAt(const Picture& a, const Picture& b, int centreX, int centreY)
{
    // These are the sums of the 2 by 2 normal equations: products of the gradients on one side,
    // gradient times brightness error on the other.
    double xx = 0, xy = 0, yy = 0, x = 0, y = 0;
    // The window is 60 by 60 pixels, and the slopes read one pixel beyond it. The centre must
    // therefore lie at least 31 pixels from the left and top edges and from the last column and
    // row.
    for (int v = centreY - 30; v < centreY + 30; ++v)
        for (int u = centreX - 30; u < centreX + 30; ++u) {
            const auto at = [&](int dx, int dy) {
                // Reads the second of the three colour values. The index uses the width of a for
                // both pictures, so they must have the same size.
                const size_t i = (size_t(v + dy) * a.width + u + dx) * 3 + 1;
                return std::pair<double, double>(a.pixels[i], b.pixels[i]);
            };
            // Each picture's difference spans two pixels, and two pictures are averaged, which
            // makes the divisor 4. A rise of 8 in both gives (8 + 8) / 4 = 4 per pixel.
            const auto slope = [](std::pair<double, double> p, std::pair<double, double> q) {
                return (q.first - p.first + q.second - p.second) / 4;
            };
            const double gx = slope(at(-1, 0), at(1, 0)), gy = slope(at(0, -1), at(0, 1));
            const double error = at(0, 0).first - at(0, 0).second;
            xx += gx * gx, xy += gx * gy, yy += gy * gy, x += gx * error, y += gy * error;
        }
    // Solved by Cramer's rule. A window without any gradient gives 0 / 0, a NaN that fails every
    // EXPECT_LT, so a flat picture cannot pass as well aligned.
    const double determinant = xx * yy - xy * xy;
    return std::hypot(yy * x - xy * y, xx * y - xy * x) / determinant;
}

// Right and bottom are exclusive. The rectangle has to lie within the picture, because rows are
// copied without clipping.
Picture cut(const Picture& picture, CoveredPart r)
{
    Picture part{r.right - r.left, r.bottom - r.top, {}};
    for (int y = r.top; y < r.bottom; ++y) {
        const auto row = picture.pixels.begin() + ptrdiff_t(y) * picture.width * 3;
        part.pixels.insert(part.pixels.end(), row + r.left * 3, row + r.right * 3);
    }
    return part;
}

constexpr int width = 640, height = 480;

} // namespace

// The pictures are built once and shared by the tests of this suite. They must stay as they are,
// so tests align copies or freshly drawn photos.
class Alignment : public testing::Test
{
protected:
    static void SetUpTestSuite()
    {
        MP_UI_Init("", 8);
        // At 740 by 560 the scene is larger than the 640 by 480 view, which leaves content outside
        // the frame for moved views to show.
        scene = makeScene(width + 100, height + 80).sharp;
        master = seen(scene, width, height, {});
        reference = levelMap(master);
    }
    static inline Picture scene, master;
    static inline Map reference;
};

// The distance is taken at nine points because errors in zoom and turn grow away from the centre.
// A turn that is wrong by 0.1 degrees moves nothing in the middle, but about 0.55 pixels at a
// point 260 columns and 180 rows away, well over the limit of 0.2.
TEST_F(Alignment, KnownMovesAreTakenBack)
{
    const struct
    {
        Search search;
        // Zoom, shift in x and y, then degrees. The shifts are mostly fractions of a pixel, and
        // the zoom and turn searches have to recover them as well.
        Move move;
    } cases[] = {{Zoom, {0.99, 0.3, 0.4}},
                 {Zoom, {1.004, -0.6, 0.35}},
                 {Zoom, {1.0012, 0.7, -0.5}},
                 {Turn, {1, 1.7, -0.9, 0.6}},
                 {Turn, {1, 0, 0, -1.2}}};
    for (const auto& [search, move] : cases) {
        SCOPED_TRACE(testing::Message() << "zoom " << move.zoom << ", turn " << move.degrees);
        Picture photo = seen(scene, width, height, move);
        const AlignOutcome outcome = align(search, photo, reference);
        // A failure here ends the whole test, including the remaining cases, since the
        // measurements below make sense just for a moved photo.
        ASSERT_EQ(ALIGN_MOVED, outcome.result);
        EXPECT_GT(outcome.after, outcome.before + 0.05f);

        for (const int x : {60, width / 2, width - 60})
            for (const int y : {60, height / 2, height - 60})
                EXPECT_LT(distanceAt(master, photo, x, y), 0.2) << "at " << x << ", " << y;

        // The covered part reaches far, and matches up to its edges.
        const CoveredPart r = outcome.covered;
        // A turn of 1.2 degrees lifts the ends of a 640 pixel row by 320 * sin(1.2°), about 6.7
        // pixels, so a margin of 12 is enough for these moves without accepting a needlessly small
        // part.
        EXPECT_LE(r.left, 12);
        EXPECT_LE(r.top, 12);
        EXPECT_GE(r.right, width - 12);
        EXPECT_GE(r.bottom, height - 12);
        // Four strips, two pixels thick, along the inside of the covered part. If it reached too
        // far by a pixel or two, unfilled pixels would make up much of a strip and spoil its
        // closeness.
        for (const CoveredPart edge :
             {CoveredPart{r.left, r.top, r.left + 2, r.bottom}, CoveredPart{r.right - 2, r.top, r.right, r.bottom},
              CoveredPart{r.left, r.top, r.right, r.top + 2}, CoveredPart{r.left, r.bottom - 2, r.right, r.bottom}})
            EXPECT_GT(closeness(cut(master, edge), cut(photo, edge)), 33)
                << edge.left << ", " << edge.top << " to " << edge.right << ", " << edge.bottom;
    }
    // Taking the nearest pixel misplaces single pixels by up to half a pixel per axis. Over the
    // window this largely averages out, hence a limit only slightly wider than above.
    Picture jagged = seen(scene, width, height, {1, 1.7, -0.9, 0.6}); // drawn from the nearest pixels
    align(Turn, jagged, reference, 0);
    EXPECT_LT(distanceAt(master, jagged, width / 2, height / 2), 0.3);
}

// A shift by whole pixels needs no interpolation, so the pixels must come back bit for bit.
TEST_F(Alignment, WholePixelShiftsComeBackExactly)
{
    MP_UI_SetAlignQuality(3); // the widest search
    for (const auto& [x, y] : {std::pair(3, 2), {20, 10}, {40, 30}}) {
        Picture photo = seen(scene, width, height, {1, double(-x), double(y)});
        const AlignOutcome outcome = align(Shift, photo, reference);
        EXPECT_EQ(ALIGN_MOVED, outcome.result);
        // The covered part is the photo's frame after the move and is not clipped to the picture:
        // for 3, 2 it is -3, 2, 637, 482.
        EXPECT_EQ((CoveredPart{-x, y, width - x, height + y}), outcome.covered) << x << ", " << y;
        // The covered part limited to the picture, which cut() requires. For 3, 2 that is columns
        // 0 to 636 and rows 2 to 479.
        const CoveredPart inner{0, y, width - x, height};
        EXPECT_EQ(0, largestDifference(cut(master, inner), cut(photo, inner))) << x << ", " << y;
    }
    Picture hidden = seen(scene, width, height, {1, -3, 2}); // but for the upper quarter, which is enough
    // Row 120 is where the noise starts, and its 360 rows fill the picture exactly to the end.
    std::ranges::copy(randomPicture(width, height * 3 / 4).pixels, &hidden.pixels[height / 4 * width * 3]);
    EXPECT_EQ(-3, align(Shift, hidden, reference).covered.left);
    Picture photo = seen(scene, width, height, {1, -40, 30});
    // Built by hand because align() leaves the last two members at their defaults.
    const AlignJob near{photo.pixels.data(), width, height, reference.data(), 1, 0.5f, 0.1f};
    EXPECT_NE(MP_alignShift(near).covered.left, -40) << "beyond the search radius";
    MP_UI_SetAlignQuality(1);
}

// Drawn larger, 26 columns that are missing on the right leave 33 of the picture empty, and 22 rows 28 at the top.
TEST_F(Alignment, TheCoveredPartEndsWithThePhoto)
{
    // At 0.8 the view spans 512 by 384, which leaves 64 columns and 48 rows on each side. The
    // shifts of 90 and 70 exceed that by 26 and 22. Divided by 0.8 these are 32.5 and 27.5,
    // rounded up to 33 and 28, and 640 - 33 = 607.
    EXPECT_EQ((CoveredPart{0, 28, 607, 480}), coveredPart({640, 480, 0.8, 0, 90, -70}));
}

TEST_F(Alignment, DetailsThatMovedAreBentBack)
{
    // Gives the function the signature of the other one. The job is taken by value, so the changed
    // interpolation does not reach the caller.
    const auto detail = [](AlignJob job) { return job.interpolation = 0, MP_alignDetail(job, 30); };
    // Only part is displaced. Its middle keeps 60 pixels away from the seams, where content is
    // doubled or lost, and farAway ends 80 columns before it.
    const CoveredPart part{200, 140, 440, 340}, middle{260, 200, 380, 280}, farAway{0, 0, 120, height};
    const struct
    {
        std::function<AlignOutcome(const AlignJob&)> align;
        int dx, dy;
    } cases[] = {{detail, 5, -3}, {MP_alignMicroDetail, -2, 1}};
    for (const auto& [align, dx, dy] : cases) {
        // The patch is read from the master, not from the photo, so overlapping rows are not read
        // after they were overwritten. With 5, -3 the pixel at 200, 140 receives the one from 195,
        // 143.
        Picture photo = master;
        for (int y = part.top; y < part.bottom; ++y)
            std::copy_n(&master.pixels[(size_t(y - dy) * width + part.left - dx) * 3], (part.right - part.left) * 3,
                        &photo.pixels[(size_t(y) * width + part.left) * 3]);
        const double apart = closeness(cut(master, middle), cut(photo, middle));
        const AlignOutcome outcome = align({photo.pixels.data(), width, height, reference.data(), 1, 0.3f});
        EXPECT_EQ(ALIGN_MOVED, outcome.result);
        EXPECT_GT(outcome.after, outcome.before);
        EXPECT_GT(closeness(cut(master, middle), cut(photo, middle)), apart + 10) << dx << ", " << dy;
        // Bending must stay local: pixels this far from the patch may not change by a single
        // value.
        EXPECT_EQ(cut(master, farAway).pixels, cut(photo, farAway).pixels);
    }
}

TEST_F(Alignment, PhotosThatCannotBeMovedStayUntouched)
{
    const Picture black = uniformPicture(width, height, 0, 0, 0),
                  grey = uniformPicture(width, height, 30000, 30000, 30000);
    const Picture white = uniformPicture(width, height, 65535, 65535, 65535);
    Picture scratched = master; // lies where it should, but never looks quite like the master
    // Steps of 30 values turn every tenth pixel white, all three colours together.
    for (size_t i = 0; i < scratched.pixels.size(); i += 30)
        scratched.pixels[i] = scratched.pixels[i + 1] = scratched.pixels[i + 2] = 65535;
    Picture negative = master; // agrees better elsewhere, but nowhere well
    for (uint16_t& value : negative.pixels)
        value = uint16_t(65535 - value);
    // Level stripes look the same when they are moved along. Only a speck on them would gain a little.
    const auto striped = [](int speckX) {
        // The 60 stripes of 8 rows all differ in brightness, as 23 and 60 share no factor: 0, 23,
        // 46, 9 and so on. This fixes the height but leaves sideways moves open. The speck has 16
        // by 12 pixels in columns of four, so moving it from 303 to 300 gains at most 192 of
        // 307200 pixels.
        Picture picture{width, height, {}};
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                const bool isSpeck = y / 12 == 20 && x >= speckX && x < speckX + 16;
                const int value = isSpeck ? (x - speckX) / 4 % 2 * 60 : y / 8 * 23 % 60;
                picture.pixels.insert(picture.pixels.end(), 3, uint16_t(value * 1000));
            }
        return picture;
    };
    Picture specked = striped(303);
    std::fill_n(specked.pixels.begin(), 40 * width * 3, uint16_t(0));
    const struct
    {
        const char* name;
        Picture photo;
        Map reference;
        // Expected from the shift search, and from zoom and turn. The two differ just for grey.
        int shift, other;
    } cases[] = {{"the master itself", master, reference, ALIGN_FITS, ALIGN_FITS},
                 {"black", black, reference, ALIGN_NO_CONTENT, ALIGN_NO_CONTENT},
                 {"white", white, reference, ALIGN_NO_CONTENT, ALIGN_NO_CONTENT},
                 {"grey", grey, reference, ALIGN_NO_CONTENT, ALIGN_NOTHING_BETTER},
                 {"scratched", scratched, reference, ALIGN_NOTHING_BETTER, ALIGN_NOTHING_BETTER},
                 {"negative", negative, reference, ALIGN_NOTHING_BETTER, ALIGN_NOTHING_BETTER},
                 {"specked", specked, levelMap(striped(300)), ALIGN_NOTHING_BETTER, ALIGN_NOTHING_BETTER},
                 {"no photo", {width, height, {}}, reference, ALIGN_NO_PHOTO, ALIGN_NO_PHOTO},
                 {"no reference", master, {}, ALIGN_NO_MEMORY, ALIGN_NO_MEMORY}};
    for (const auto& [name, photo, map, shift, other] : cases)
        for (const Search search : {Shift, Zoom, Turn}) {
            Picture copy = photo;
            const AlignOutcome outcome = align(search, copy, map);
            EXPECT_EQ(search == Shift ? shift : other, outcome.result) << name << ", search " << search;
            EXPECT_EQ(photo.pixels, copy.pixels) << name << ", search " << search;
            // Even without a photo or a reference, the covered part is the whole frame.
            EXPECT_EQ((CoveredPart{0, 0, width, height}), outcome.covered) << name << ", search " << search;
        }
}

TEST_F(Alignment, SmallPicturesPass)
{
    for (const auto& [w, h] : {std::pair(1, 1), {1, 60}, {60, 1}, {3, 3}, {20, 31}})
        for (const Search search : {Shift, Zoom, Turn})
            for (const int interpolation : {0, 1}) {
                const Picture small = randomPicture(w, h, 1);
                Picture photo = randomPicture(w, h, 2);
                const Picture before = photo;
                // The map is a temporary that lives until the end of this statement, which is long
                // enough for the raw pointer in the job.
                const int code = align(search, photo, levelMap(small), interpolation).result;
                EXPECT_TRUE(code != ALIGN_NO_MEMORY && code != ALIGN_NO_PHOTO) << w << " x " << h << ": " << code;
                // The code must tell the truth both ways: pixels differ exactly when a move is
                // reported.
                EXPECT_EQ(code == ALIGN_MOVED, photo.pixels != before.pixels) << w << " x " << h << ": " << code;
            }
}

TEST_F(Alignment, ThreadsDoNotChangeTheResult)
{
    for (const Search search : {Shift, Zoom, Turn}) {
        // Zoom and turn are added just for the search that can undo them, while all three have to
        // take back the shift.
        const Picture photo =
            seen(scene, width, height, {search == Zoom ? 0.996 : 1, 1.3, 2.2, search == Turn ? 0.4 : 0});
        Picture one = photo, eight = photo;
        // Ends with 8 again, the number the suite was set up with.
        MP_UI_Init("", 1);
        EXPECT_EQ(ALIGN_MOVED, align(search, one, reference).result);
        MP_UI_Init("", 8);
        align(search, eight, reference);
        EXPECT_EQ(one.pixels, eight.pixels);
    }
}
