/*
 * Runs picture operators by name on small made-up pictures and compares the 16-bit channels that
 * come out with fixed numbers or with a second run. Where an even area gives a result that follows
 * from the colour alone, a table goes through checkPixelRules. Where the place, the neighbours,
 * the grain or the panorama mode matters, runOperator returns a whole picture and at() picks
 * single pixels from it. Settings travel as Rows, one list of numbers per setting, in an order
 * that differs between operators. Panorama mode, quality, threads and random seed are set outside
 * the operator calls, so they must be in place before the run.
 */
#include "core/random_numbers.h"
#include "core/start_up.h"
#include "pixel_rule.h"

#include "core/pictures/retinex.h"
#include "core/settings.h"

#include <gtest/gtest.h>

using Values = std::array<int, 3>;

// Channels run from 0 to 65535. Brown stands at 4:2:1, so an expected colour such as 52594, 26297,
// 13148 shows at a glance that all channels got the same factor and the hue stayed.
static constexpr std::array<uint16_t, 3> brown{40000, 20000, 10000}, blue{10000, 20000, 50000},
    dim{3000, 5000, 4000}, bright{60000, 50000, 40000}, black{0, 0, 0};
// The layer row goes last in the lists given to runOperator. The one-number and two-number rows
// are different settings: middle is a place, half the width and half the height.
static const std::vector<float> layer{0, 100}, mid{0.5f}, middle{0.5f, 0.5f};

static Values at(const Picture& picture, int x, int y)
{
    // There is no check of the range, so x and y must lie inside the picture. The cast comes first
    // so that the whole index is computed in size_t.
    const uint16_t* c = &picture.pixels[(size_t(y) * picture.width + x) * 3];
    return {c[0], c[1], c[2]};
}

static void expectNear(const Values& expected, const Values& actual, int tolerance, const std::string& what)
{
    for (int k = 0; k < 3; ++k)
        EXPECT_NEAR(expected[k], actual[k], tolerance) << what << ", channel " << k;
}

// ---- In even areas, where a window sees one colour and a blur changes little

static Rows toneMapping(float strength, float compression = 0.25f)
{
    // The order is fixed by the operators: the first row is the radius, which the window test
    // below sets to 0, and the second is the strength.
    return {{0.1f}, {strength}, {compression}, mid, {0}, evenCurve};
}

TEST(ToneMappers, FollowTheirRules)
{
    checkPixelRules({
        {"TMfattal", toneMapping(0.65f), brown, {52594, 26297, 13148}, 12},
        {"TMfattal", toneMapping(0.65f), dim, {9474, 15790, 12632}, 12},
        {"TMfattal", toneMapping(0.65f, 0.9f), bright, {53667, 39841, 27888}, 12},
        {"TMfattal", toneMapping(0.65f), black, black},
        {"TMgradlum", toneMapping(0.601f), brown, {54869, 27434, 13717}, 12},
        {"TMconstgradlum", toneMapping(0.601f), brown, {54979, 27490, 13745}, 12},
        {"TMlummeangrad", toneMapping(0.401f), brown, {56067, 28033, 14016}, 12},
        {"TMmeandiff", toneMapping(0.701f), brown, {48149, 24074, 12037}, 12},
        {"TMmeanlog", toneMapping(0.701f), brown, {52059, 26029, 13014}, 12},
        {"TMmeanlin", toneMapping(0.701f), brown, {48129, 24064, 12032}, 12},
        {"TMmeanexp", toneMapping(0.701f), brown, {52827, 26413, 13206}, 12},
        {"TMintense", toneMapping(0.701f), brown, {53858, 29294, 15982}, 12},
        {"TMsigmoid", toneMapping(0.701f), brown, {42743, 21371, 10685}, 12},
    });
}

TEST(Contrasts, FollowTheirRules)
{
    // The last three numbers are red, green and blue as shares of the full range. The Border cases
    // below show it: 1, 0, 0.5 comes out as 65535, 0, 32767.
    const std::vector<float> orange{0, 0, 0.9f, 0.5f, 0.2f}, red{0, 0, 1, 0, 0};
    checkPixelRules({
        {"LocalContrast", {{0.1f}, {0.25f}, evenCurve}, brown, brown, 0},
        {"LocalContrast", {{0.1f}, {1}, evenCurve}, brown, {39887, 19943, 9972}, 12},
        {"LocalContrast", {{0.1f}, {1}, emptyCurve}, brown, brown},
        {"ColorContrast", {{0.1f}, mid, evenCurve}, brown, {48028, 19130, 8343}},
        {"ColorContrast", {{0.1f}, mid, evenCurve}, blue, {8194, 18526, 62347}},
        {"VeilingGlare", {{0.1f}, {0.6f}, evenCurve}, brown, brown},
        {"LocalContour", {{0.1f}, {0.9f}, evenCurve}, brown, brown},
        {"BalanceChroma", {mid, {0.49f}, evenCurve}, brown, {37737, 21872, 10388}, 6},
        {"BalanceChroma", {{1}, {1}, evenCurve}, blue, {18445, 27233, 34318}, 6},
        {"BalanceChroma", {{1}, {1}, evenCurve}, black, black},
        {"LocalWhitebalance", {{0.1f}, {0.8f}}, brown, {28356, 22953, 13206}},
        {"LocalWhitebalance", {{0.1f}, {0.8f}}, black, black},
        {"Enhance", {{0.1f}, {0.6f}, {0.1f}, evenCurve}, brown, brown},
        {"ColorEnhance", {{0.1f}, mid, {0.2f}, {0, 0, 1, 1, 1}}, brown, brown},
        {"ArtworkEnhance", {{0.1f}, mid}, brown, brown},
        {"Oilpaint", {{0.1f}}, brown, brown},
        {"GradientHDSharpen", {{0.125f}, mid, {0.75f}, {0}, evenCurve}, brown, brown},
        {"GradientSoften", {{0.125f}, mid, {0.8f}, {0}, evenCurve}, brown, {39910, 19955, 9977}, 12},
        {"NeonLight", {{0.1f}, mid, {0.2f}, orange}, brown, {55197, 24866, 9684}, 4},
        {"NeonLight", {{0.1f}, mid, {0.2f}, red}, blue, {4714, 12440, 44871}},
    });
}

TEST(SoftFilters, FollowTheirRules)
{
    // SoftContrast scales all channels by one factor and clips afterwards: bright times 1.2589
    // would be 75533, 62944, 50355, and only red stops at 65535. SoftRGBContrast treats the
    // channels apart, so brown's 40000 rises while its 20000 and 10000 fall.
    checkPixelRules({
        {"SoftContrast", {{0}, mid, evenCurve}, brown, brown, 0},
        {"SoftContrast", {{0}, {0.375f}, evenCurve}, brown, {51373, 25686, 12843}, 8},
        {"SoftContrast", {{0}, {0.375f}, evenCurve}, bright, {50130, 41775, 33420}, 8},
        {"SoftContrast", {{0.75f}, {0.7f}, evenCurve}, brown, {21440, 10720, 5360}, 8},
        {"SoftContrast", {{0.75f}, {0.7f}, evenCurve}, bright, {65535, 62944, 50355}, 8},
        {"SoftContrast", {{0.75f}, {0.7f}, emptyCurve}, brown, brown},
        {"SoftDetail", {{0}, {0.75f}, evenCurve}, dim, {2987, 4979, 3983}, 4},
        {"SoftRGBContrast", {{0}, mid, evenCurve}, brown, {45561, 12167, 3031}, 8},
        {"SoftRGBContrast", {{0}, {0.9f}, evenCurve}, blue, {0, 5901, 64569}, 8},
        {"SoftRGBContrast", {{0}, {0.9f}, evenCurve}, black, black},
        {"SoftContour", {{0}, {0.25f}, evenCurve}, brown, {39823, 19911, 9955}, 4},
        {"SoftBorderlight", {{0}, mid, {0}, {1}, {0}, {1}, evenCurve}, brown, brown},
    });
}

// ---- By the place in the picture

TEST(Light, FollowsTheDistanceFromTheCentre)
{
    // The centre lies at 100, 50, so the cases can be read as distances: 150, 50 is halfway to the
    // right edge and 0, 0 is the farthest corner.
    const Picture even = uniformPicture(200, 100, brown[0], brown[1], brown[2]);
    const std::vector<float> rose{0, 0, 1, 0.5f, 0.5f}, white{0, 0, 1, 1, 1}, violet{0, 0, 1, 0, 0.5f};
    const struct
    {
        const char* name;
        Rows rows;
        int x, y;
        // For CenterLight these are the channels, as shares of 65535, raised to one power per
        // place: 0.4 in the centre, 0.64 at 120, 50 and about 2.74 in the corner. Brown's red is
        // 0.610, and 0.610 to the power of 0.4 is 0.821, or 53790. In the Vignette corner the
        // channels stand at 2:1:1 like rose, no longer at brown's 4:2:1.
        Values expected;
    } cases[] = {
        {"Vignette", {{0.25f}, {0.1f}, mid, middle, rose, layer}, 100, 50, {40000, 20000, 10000}},
        {"Vignette", {{0.25f}, {0.1f}, mid, middle, rose, layer}, 150, 50, {24093, 12046, 6752}},
        {"Vignette", {{0.25f}, {0.1f}, mid, middle, rose, layer}, 0, 0, {3375, 1687, 1687}},
        {"Vignette", {{0.6f}, {0.1f}, {0}, middle, white, layer}, 150, 50, {53800, 27444, 14266}},
        {"CenterLight", {{0.8f}, {0.3f}, {0}, middle, layer}, 100, 50, {53790, 40765, 30894}},
        {"CenterLight", {{0.8f}, {0.3f}, {0}, middle, layer}, 120, 50, {47780, 30661, 19675}},
        {"CenterLight", {{0.8f}, {0.3f}, {0}, middle, layer}, 0, 0, {16909, 2524, 376}},
        {"Border", {{0.4f}, {0.1f}, violet, layer}, 7, 50, {40000, 20000, 10000}},
        {"Border", {{0.4f}, {0.1f}, violet, layer}, 5, 50, {65535, 0, 32767}},
        {"Border", {{0.4f}, {0.1f}, violet, layer}, 100, 5, {65535, 0, 32767}},
        {"Border", {{0}, {0.1f}, violet, layer}, 7, 7, {40000, 20000, 10000}}, // no round corner
    };
    // The inner brackets in the text are needed: they make a std::string first, since two plain
    // character pointers can't be added.
    for (const auto& c : cases)
        expectNear(c.expected, at(runOperator(c.name, even, c.rows), c.x, c.y), 8,
                   c.name + (" at " + std::to_string(c.x)) + ", " + std::to_string(c.y));

    const Picture dark = uniformPicture(200, 100, 0, 0, 0);
    EXPECT_EQ(0, largestDifference(dark, runOperator("CenterLight", dark, {{1}, {0}, {0}, middle, layer})));
    // So far out and so sharp that the light divides by nothing.
    const Rows sharp{{1}, {1}, {0}, middle, white, layer};
    // With 900 columns and one row, the ends lie 450 pixels from the centre while the height is 1.
    // Black is the hard case, because zero times an infinite factor is not a number.
    const Picture strip = uniformPicture(900, 1, 0, 0, 0);
    EXPECT_EQ(0, largestDifference(strip, runOperator("Vignette", strip, sharp)));
}

// Each pixel tells its own place.
TEST(Lens, TakesPixelsFromTheRightPlaces)
{
    Picture map = uniformPicture(200, 100, 0, 0, 0);
    // The grey value is the column times 300, which reaches 59700 at column 199 and so still fits
    // into 16 bits.
    for (int i = 0; i < 200 * 100; ++i)
        map.pixels[3 * i] = map.pixels[3 * i + 1] = map.pixels[3 * i + 2] = uint16_t(i % 200 * 300);
    // Turns a grey value back into the column it came from. The map rises evenly, so a mix of two
    // neighbouring columns gives the fraction between them: 44850 means column 149.5.
    const auto column = [](const Picture& picture, int x, int y, int channel = 0) {
        return at(picture, x, y)[channel] / 300.0;
    };

    // A setting of 0.5 is neutral; one level is left for rounding.
    EXPECT_LE(largestDifference(map, runOperator("LensCorrection", map, {mid, middle, layer})), 1);
    const Picture cushion = runOperator("LensCorrection", map, {{1}, middle, layer});
    // Both settings are read 50 pixels right of the centre: 1 takes the pixel from half a column
    // nearer to the centre, 0 from half a column farther out.
    EXPECT_NEAR(149.50, column(cushion, 150, 50), 0.02);
    const Picture barrel = runOperator("LensCorrection", map, {{0}, middle, layer});
    EXPECT_NEAR(150.51, column(barrel, 150, 50), 0.02);
    EXPECT_EQ((Values{0, 0, 0}), at(barrel, 0, 0));
    // Barrel corners would come from outside the picture and are left black. The map itself holds
    // 59700 here, so black can't have been copied from it.
    EXPECT_EQ((Values{0, 0, 0}), at(barrel, 199, 99));

    const Picture fringes = runOperator("ChromaticMove", map, {{0.3f}, {1}, {0}, mid, middle, layer});
    // The channels come from slightly different columns, 0.05 apart, which is 15 levels in the
    // map. The tolerance of 0.01 is 3 levels, enough to tell the three from each other.
    EXPECT_NEAR(149.47, column(fringes, 150, 50, 0), 0.01);
    EXPECT_NEAR(149.37, column(fringes, 150, 50, 1), 0.01);
    EXPECT_NEAR(149.42, column(fringes, 150, 50, 2), 0.01);
}

TEST(SoftBorderlight, ShinesInFromEachEdge)
{
    const Picture even = uniformPicture(200, 200, 20000, 20000, 20000);
    for (int edge = 0; edge < 4; ++edge) {
        Rows rows{{0}, {0.05f}, mid, mid, mid, mid, evenCurve, layer};
        // Rows 2 to 5 are the left, right, top and bottom edge, and 0.5 leaves an edge as it is.
        // The four readings below must keep this order, because edge and other are compared as
        // indices.
        rows[2 + edge][0] = 0.8f;
        const Picture lit = runOperator("SoftBorderlight", even, rows);
        const int light[4]{at(lit, 1, 100)[0], at(lit, 198, 100)[0], at(lit, 100, 1)[0], at(lit, 100, 198)[0]};
        // The tolerances only tell lit from unlit: the chosen edge may lie between 22000 and
        // 40000, the others between 19100 and 20900.
        for (int other = 0; other < 4; ++other)
            EXPECT_NEAR(other == edge ? 31000 : 20000, light[other], other == edge ? 9000 : 900)
                << edge << ", " << other;
    }
}

TEST(Bubble, DrawsShadedSpheres)
{
    const Picture even = uniformPicture(20, 20, 10000, 10000, 10000);
    const Picture spheres = runOperator("Bubble", even, {{0.25f}, mid, middle, layer}); // each in 3 x 3 pixels
    expectNear({20000, 20000, 20000}, at(spheres, 1, 1), 2, "the top, under the light");
    expectNear({1925, 1925, 1925}, at(spheres, 0, 1), 2, "the side");
    expectNear({0, 0, 0}, at(spheres, 3, 3), 0, "between four spheres");
    // The spheres repeat every 3 pixels, and 10, 16 is 9 columns and 15 rows on from 1, 1, so it
    // is the top of another sphere.
    EXPECT_EQ(at(spheres, 1, 1), at(spheres, 10, 16));
}

// ---- Film grain

TEST(Grain, IsTheSameWhateverTheThreads)
{
    // Both are kept here and put back at the end, as later tests would otherwise run with this
    // seed and thread count.
    const int seed = MP_getRandomSeed(), threads = MP_UI_GetThreadCount();
    MP_setRandomSeed(12345);
    // Too narrow to be smoothed: the grain itself, a quarter of the full range.
    const Picture strip =
        runOperator("AddGrain", uniformPicture(1, 4000, 30000, 30000, 30000), {{0.25f}, {0}, evenCurve, layer});
    // Row 3999 is checked along with the first ones, so the fixed grain has to hold at the far end
    // of the picture too.
    for (const auto& [y, grain] : {std::pair{0, -4523}, {1, -2610}, {2, -625}, {3999, -4774}})
        EXPECT_NEAR(30000 + grain, at(strip, 0, y)[0], 1) << "row " << y;

    const Picture photo = testPhoto(300, 400);
    const Rows rows{{1}, mid, evenCurve, layer};
    const Picture first = runOperator("AddGrain", photo, rows);
    // Without this, an operator that added no grain would pass the comparison between the two
    // runs.
    EXPECT_GT(largestDifference(photo, first), 100);
    // Picks a count that differs from the current one, so one of the two runs has a single thread
    // and the other has several. The seed is set again to leave the threads as the only
    // difference.
    MP_UI_Init("", threads == 1 ? 8 : 1);
    MP_setRandomSeed(12345);
    EXPECT_EQ(0, largestDifference(first, runOperator("AddGrain", photo, rows)));
    MP_UI_Init("", threads);
    MP_setRandomSeed(seed);
}

// ---- Whole pictures

TEST(SoftFilters, DontDependOnTheBuffers)
{
    const Picture photo = testPhoto(120, 90);
    const std::pair<const char*, Rows> filters[]{
        {"SoftContrast", {{0.75f}, {0.375f}, evenCurve, layer}},
        {"SoftDetail", {{0.4f}, {0.75f}, evenCurve, layer}},
        {"SoftRGBContrast", {mid, mid, evenCurve, layer}},
        {"SoftContour", {mid, {0.25f}, evenCurve, layer}},
        {"SoftBorderlight", {{0.75f}, {0.05f}, {0.2f}, {0.3f}, {0.4f}, {0.6f}, evenCurve, layer}},
        {"Bubble", {{0.25f}, mid, middle, layer}},
        {"ArtworkEnhance", {{0.05f}, mid, layer}},
        {"GradientHDSharpen", {{0.125f}, mid, {0.75f}, {0}, evenCurve, layer}},
    };
    for (const auto& [name, rows] : filters) {
        Picture picture = photo;
        // In place, source and target are the same buffer. A filter that read neighbours it had
        // already overwritten would differ from the run with two buffers on the next line.
        EXPECT_EQ(0, runOperatorInPlace(name, picture, rows)) << name;
        EXPECT_EQ(0, largestDifference(runOperator(name, photo, rows), picture)) << name;
        // A filter that did nothing would pass both checks above, so a clear change is asked for.
        EXPECT_GT(largestDifference(photo, picture), 500) << name;
    }
}

// A panorama may begin anywhere.
TEST(SoftFilters, GoOnBeyondTheEdgesOfAPanorama)
{
    const auto turned = [](const Picture& picture, int columns) {
        Picture result = picture;
        for (int y = 0; y < picture.height; ++y) {
            const auto row = result.pixels.begin() + ptrdiff_t(y) * picture.width * 3;
            // Column number "columns" becomes the first one and those before it move to the end.
            // The factor 3 keeps the channels of a pixel together.
            std::rotate(row, row + columns * 3, row + picture.width * 3);
        }
        return result;
    };
    const Picture photo = testPhoto(120, 60);
    const ScopedSetting panorama(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, 1);
    const std::pair<const char*, Rows> filters[]{
        {"SoftContrast", {{0.75f}, {0.375f}, evenCurve, layer}},
        {"SoftRGBContrast", {{1}, mid, evenCurve, layer}},
        {"NeonLight", {mid, mid, {0.1f}, {0, 0, 1, 0.2f, 0.2f}, layer}},
        {"ColorContrast", {{0.1f}, mid, evenCurve, layer}},
        {"LocalWhitebalance", {{0.1f}, mid, layer}},
    };
    // Filtering and then turning must equal turning and then filtering. If a blur stopped at the
    // left and right edges, the columns beside the seam would differ; 2 levels are left for
    // rounding.
    for (const auto& [name, rows] : filters)
        EXPECT_LE(largestDifference(turned(runOperator(name, photo, rows), 50),
                                    runOperator(name, turned(photo, 50), rows)),
                  2)
            << name;
}

TEST(SoftFilters, KeepTheSkyOfAPanoramaFromItsGround)
{
    const Picture ground = uniformPicture(120, 90, 15000, 15000, 15000);
    Picture underSky = ground;
    // Only the top ten rows become bright. The last row must not notice: a panorama joins left and
    // right, and a blur that also joined top and bottom would carry this light into row 89.
    std::fill_n(underSky.pixels.begin(), 120 * 10 * 3, uint16_t(60000));
    const ScopedSetting panorama(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, 1);
    const Rows rows{{0.75f}, {0.7f}, evenCurve, layer};
    EXPECT_EQ(at(runOperator("SoftContrast", ground, rows), 60, 89),
              at(runOperator("SoftContrast", underSky, rows), 60, 89));
}

// ---- Pixels that differ from their neighbours

TEST(Windows, CompareAPixelWithBothSides)
{
    // The middle pixel has a much darker neighbour on the left and a nearly equal one on the
    // right, so a window that saw only one side would give another value.
    Picture three = uniformPicture(3, 1, 10000, 10000, 10000);
    std::fill_n(&three.pixels[3], 3, uint16_t(30000));
    std::fill_n(&three.pixels[6], 3, uint16_t(32000));
    const struct
    {
        const char* name;
        Rows rows; // the smallest radius reaches one pixel
        int middle;
    } cases[] = {
        {"TMfattal", toneMapping(0.65f), 34626},
        {"TMgradlum", toneMapping(0.601f), 36086},
        {"TMconstgradlum", toneMapping(0.601f), 35307},
        {"TMlummeangrad", toneMapping(0.401f), 37314},
        {"TMmeandiff", toneMapping(0.701f), 33412},
        {"TMmeanlog", toneMapping(0.701f), 34840},
        {"TMmeanlin", toneMapping(0.701f), 33380},
        {"TMmeanexp", toneMapping(0.701f), 34979},
        {"TMintense", toneMapping(0.701f), 36301},
        {"TMsigmoid", toneMapping(0.701f), 28243},
        {"Enhance", {{0}, {0.6f}, {0.1f}, evenCurve}, 29928},
        {"ColorEnhance", {{0}, mid, {0.2f}, {0, 0, 1, 1, 1}}, 29964},
        {"ArtworkEnhance", {{0}, mid}, 28050},
        {"VeilingGlare", {{0}, {0.6f}, evenCurve}, 30337},
        {"LocalContour", {{0}, {0.75f}, evenCurve}, 30229},
    };
    for (const auto& c : cases) {
        Rows rows = c.rows;
        // The tone mappers' rows come with a radius of 0.1, which is replaced by the smallest one.
        // The layer row is added here because the table leaves it out.
        rows[0][0] = 0;
        rows.push_back(layer);
        EXPECT_NEAR(c.middle, at(runOperator(c.name, three, rows), 1, 0)[0], 12) << c.name;
    }
}

TEST(Oilpaint, SwallowsSpecksAndKeepsTheBrightSideOfEdges)
{
    Picture halves = uniformPicture(80, 40, 15000, 15000, 15000);
    for (int i = 0; i < 80 * 40; ++i)
        if (i % 80 >= 40)
            std::fill_n(&halves.pixels[3 * i], 3, uint16_t(40000));
    // A single white pixel at 10, 20, far from the edge at column 40. It must sink almost to the
    // 15000 around it.
    std::fill_n(&halves.pixels[(20 * 80 + 10) * 3], 3, uint16_t(65535));
    const Picture painted = runOperator("Oilpaint", halves, {{0.02f}, layer});
    EXPECT_LT(at(painted, 10, 20)[0], 20000);
    // Column 40 is the first bright one and has dark neighbours; a plain mean would darken it, yet
    // it must stay exact.
    EXPECT_EQ(40000, at(painted, 40, 10)[0]);
}

// Faint lines on a dark area, and the edge of a bright one
TEST(GradientMasks, ActWhereTheNamesSay)
{
    Picture picture = uniformPicture(90, 40, 20000, 20000, 20000);
    for (int i = 0; i < 90 * 40; ++i) {
        const int x = i % 90;
        std::fill_n(&picture.pixels[3 * i], 3,
                    uint16_t(x >= 45      ? 40000
                             : x % 8 == 0 ? 20600
                                          : 20000)); // faint lines
    }
    const ScopedSetting quality(MP_UI_GetQuality, MP_UI_SetQuality, 1);
    const auto change = [&](const Picture& result, int x) {
        return std::abs(at(result, x, 20)[0] - at(picture, x, 20)[0]);
    };
    const Rows rows{{0.1f}, mid, {0.75f}, {0}, evenCurve, layer};
    const Picture sharper = runOperator("GradientHDSharpen", picture, rows),
                  softer = runOperator("GradientSoften", picture, rows);
    // Column 45 is the first bright one, column 85 lies in the even area. The added 200 keeps the
    // check meaningful when nothing changes at 85.
    EXPECT_GT(change(sharper, 45), 20 * change(sharper, 85) + 200);
    // Column 16 is one of the faint lines, which stand 600 above the ground; softening must take
    // away more than 100 of that.
    EXPECT_GT(change(softer, 16), 100);
    EXPECT_LT(change(softer, 45), change(sharper, 45) / 2);
}

TEST(Retinex, IsMixedInByTheCurve)
{
    const Picture photo = testPhoto(60, 40);
    Picture balanced = photo;
    // The copy gives the result its size, and 60 and 40 must match the photo. ASSERT ends the test
    // on failure, since the comparisons below would then mean nothing.
    ASSERT_EQ(0, MP_calcMultiScaleRetinex(photo.pixels.data(), balanced.pixels.data(), 60, 40, 1.5f, 3));
    const auto retinex = [&](float strength) {
        return runOperator("Retinex", photo, {{0.25f}, {strength}, mid, {}, {}, evenCurve, layer});
    };
    // Strength 1 gives the full retinex result within one level, and strength 0 must return the
    // photo exactly.
    EXPECT_LE(largestDifference(balanced, retinex(1)), 1);
    EXPECT_LE(largestDifference(photo, retinex(0)), 0);
}
