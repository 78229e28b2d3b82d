// Drawings, paintings, mosaics and photo styles: known colours, and plain loops where an order or a short cut
// decides.

#include "core/dispatcher.h"
#include "core/settings.h"
#include "operators/frame/operator_call.h"
#include "operators/paint/regions.h"
#include "operators/pixel_rule.h"
#include "support/plain_mosaic.h"

#include <gtest/gtest.h>
#include <map>
#include <numeric>
#include <set>

namespace {

// Returns the first of a pixel's three neighbouring channel values. The row offset is computed in
// size_t and nothing is bounds-checked. As rows are stored without gaps, callers may write past
// the three values to fill a run of pixels, such as 400 * 3 values for 400 pixels.
uint16_t* at(Picture& picture, int x, int y)
{
    return &picture.pixels[(size_t(y) * picture.width + x) * 3];
}
const uint16_t* at(const Picture& picture, int x, int y)
{
    return &picture.pixels[(size_t(y) * picture.width + x) * 3];
}

Picture grey(int width, int height, uint16_t value)
{
    return uniformPicture(width, height, value, value, value);
}

// The 0.0 makes the sum run in double, where a sum of integers would overflow on larger pictures.
// The picture must not be empty, or the mean is 0 / 0.
double meanOf(const Picture& picture)
{
    return std::accumulate(picture.pixels.begin(), picture.pixels.end(), 0.0) / double(picture.pixels.size());
}

// A set keeps one copy of each triple, so two pixels count as one colour only if all three
// channels match exactly.
size_t coloursIn(const Picture& picture)
{
    std::set<RegionColour> colours;
    for (size_t i = 0; i < picture.pixels.size(); i += 3)
        colours.insert({picture.pixels[i], picture.pixels[i + 1], picture.pixels[i + 2]});
    return colours.size();
}

// One soft shape in the middle, which leaves the corners out
const std::vector<float> softShape{1, 0.4f, 0.4f, 0.4f, 0.4f, 0.4f, 0.5f, 0.5f};

GeometryMask softMaskOf(const Picture& picture)
{
    // The shape is the sole row of this record, so it is found at p[0] and not at the row where an
    // operator would keep it.
    return {picture.width, picture.height, operatorParams({softShape}).p[0]};
}

// The effect over the photo, with share(x, y) of it in each pixel
template <typename Share> Picture mixed(Picture photo, const Picture& effect, const Share& share)
{
    // The photo is a copy and is overwritten as the loop goes. The cast cuts fractions off, so a
    // mixed value can end one unit below a rounded one, which the callers' tolerances allow for.
    for (int y = 0; y < photo.height; ++y)
        for (int x = 0; x < photo.width; ++x)
            for (int c = 0; c < 3; ++c)
                at(photo, x, y)[c] = uint16_t(mix(at(photo, x, y)[c], at(effect, x, y)[c], share(x, y)));
    return photo;
}

// ---- Growth, the slow way: all pixels sorted into the order of seeding

struct PlainGrowth
{
    const Picture& photo;
    bool wraps;
    // Limit on the recursion depth, counted from a seed at 0. It bounds the length of the path by
    // which a pixel is reached, not its straight distance from the seed.
    int longest;
    // Keyed by (x, y). A place missing here is still free, and one that has a label never changes
    // it, so earlier patches win.
    std::map<std::pair<int, int>, int> labels{};
    int label = 0;

    // Green counts twice, and the integer division drops the remainder: (10, 20, 31) gives 81 / 4
    // = 20.
    int light(int x, int y) const { return (at(photo, x, y)[0] + 2 * at(photo, x, y)[1] + at(photo, x, y)[2]) / 4; }
    // Changes the caller's x to the wrapped column, so that the lookups and the label after it use
    // a column inside the picture. With a width of 46, x = -1 becomes 45. Rows do not wrap.
    bool isFree(int& x, int y) const
    {
        x = wraps ? (x + photo.width) % photo.width : x;
        return x >= 0 && x < photo.width && y >= 0 && y < photo.height && !labels.contains({x, y});
    }

    // Depth-first growth that compares each pixel with the seed's colour, so a patch cannot drift
    // away along a gradient. The tolerance shrinks by 0.2 % with each step: 9830.25 at the seed,
    // about 9810.6 one step on.
    void byColour(int x, int y, int depth, const uint16_t* seed, float tolerance)
    {
        // This test has to come before the pixel is read, because isFree both wraps x and rejects
        // places outside the picture.
        if (depth >= longest || !isFree(x, y))
            return;
        for (int c = 0; c < 3; ++c)
            if (std::abs(seed[c] - at(photo, x, y)[c]) > int(tolerance))
                return;
        labels[{x, y}] = label;
        // The order up, left, right, down affects the result: a pixel first reached by a long
        // detour is taken at that depth and has fewer steps left than by the direct way.
        byColour(x, y - 1, depth + 1, seed, tolerance * 0.998f);
        byColour(x - 1, y, depth + 1, seed, tolerance * 0.998f);
        byColour(x + 1, y, depth + 1, seed, tolerance * 0.998f);
        byColour(x, y + 1, depth + 1, seed, tolerance * 0.998f);
    }

    // Growth that compares the light with that of the pixel before it, so a patch may drift along
    // a soft gradient. The tolerance falls by one unit per step, from 2359 at the seed to 2358 for
    // its neighbours.
    void byLight(int x, int y, int depth, int before, int tolerance)
    {
        if (depth >= longest || !isFree(x, y) || std::abs(before - light(x, y)) > tolerance - depth)
            return;
        // Labelled before the neighbours are gathered, which keeps the pixel itself out of its own
        // 3 x 3 list.
        labels[{x, y}] = label;
        // Sorts the free neighbours from dark to light. Equal keys stay in the order of insertion,
        // so ties go row by row from the left.
        std::multimap<int, std::pair<int, int>> next;
        for (int row = y - 1; row <= y + 1; ++row)
            for (int dx = -1; dx <= 1; ++dx)
                if (int column = x + dx; isFree(column, row))
                    next.insert({light(column, row), {column, row}});
        // A neighbour that was free when listed may have been taken by the recursion of an earlier
        // one; the call checks again and returns at once.
        for (const auto& [value, place] : next)
            byLight(place.first, place.second, depth + 1, light(x, y), tolerance);
    }

    // Seeds at every pixel, then fills each patch with its mean colour. The grow callback must
    // label pixels in this same object, since the sums are read from its labels.
    template <typename Grow> Picture paint(const Grow& grow)
    {
        std::set<std::array<int, 3>> order;
        // The arrays sort by ring, then row, then column: square rings from the centre outwards.
        // For 46 x 31 the first seed is (23, 15).
        for (int y = 0; y < photo.height; ++y)
            for (int x = 0; x < photo.width; ++x)
                order.insert({std::max(std::abs(x - photo.width / 2), std::abs(y - photo.height / 2)), y, x});
        for (const auto& [ring, y, x] : order) {
            // A seed that is already taken returns without effect, yet the label still advances.
            // Numbers may therefore have gaps, which does no harm as they merely tell patches
            // apart. A free seed matches itself, so no pixel stays unlabelled.
            grow(x, y);
            ++label;
        }
        // Slots 0 to 2 sum the channels and slot 3 counts the pixels. The mean is an integer
        // division and rounds down.
        std::map<int, std::array<int64_t, 4>> sums;
        for (const auto& [place, region] : labels)
            for (int c = 0; c < 4; ++c)
                sums[region][c] += c < 3 ? at(photo, place.first, place.second)[c] : 1;
        Picture painting = photo;
        for (const auto& [place, region] : labels)
            for (int c = 0; c < 3; ++c)
                at(painting, place.first, place.second)[c] = uint16_t(sums[region][c] / sums[region][3]);
        return painting;
    }
};

} // namespace

TEST(PaintAndStyles, GiveKnownColours)
{
    const Rows pencil{{0.75f}, {0.5f}, evenCurve}, autumn{{0.6f}, {0.5f}, {0.5f}, {0}, {0}};
    const Rows comic{{0.1f}, {0.2f}, {0.25f}, {0.5f}, {0, 0, 0.5f, 0.5f, 0.5f}};
    // Some values can be checked by hand. The comic grey 26214 is 0.4 of the range, and the
    // formula beside it gives 0.5204, or 34106. For autumn, green leads at first, with a hue of 60
    // * (2 - 10923 / 32768) = 100; afterwards red leads, with 60 * 31443 / 32768 = 57.6.
    checkPixelRules({
        {"C64", {{0.2f}}, {32768, 32768, 32768}, {27647, 27647, 27647}, 0},
        {"C64", {{0}}, {65535, 65535, 65535}, {65279, 65279, 65279}, 0},
        {"PencilPaint", pencil, {9000, 20000, 41000}, {65535, 65535, 65535}, 0},
        {"ColorPencilPaint", pencil, {9000, 20000, 41000}, {65535, 65535, 65535}, 0},
        {"ComicPaint", comic, {0, 0, 0}, {0, 0, 0}, 0},
        {"ComicPaint", comic, {26214, 26214, 26214}, {34106, 34106, 34106}, 10}, // log2(1.6) * 0.307 / 0.4
        {"BlackWhite", {{0.01f}, {0}, evenCurve}, {50000, 50000, 50000}, {0, 0, 0}, 0},
        {"BlackWhite", {{0.01f}, {1}, evenCurve}, {65535, 65535, 65535}, {65535, 65535, 65535}, 0},
        {"Doppler", {{1}, {0.3f}, evenCurve}, {9000, 20000, 41000}, {9000, 20000, 41000}, 0},
        {"RemoveArtifacts", {{0.3f}, {1}, {0}}, {9000, 20000, 41000}, {9000, 20000, 41000}, 0},
        {"Halftone", {{0.5f}, {1}, {0.5f}}, {65535, 65535, 65535}, {65535, 65535, 65535}, 0},
        {"LightPaint", {{1}, {0}, {0.5f}, {0.3f}, {0.5f}}, {9000, 20000, 41000}, {4500, 10000, 20500}},
        {"ChalkPaint",
         {{0}, {1}, {0.5f}, {1}, {0.5f}, {0, 0, 0, 0.2f, 1}},
         {9000, 20000, 41000},
         {4500, 16553, 53267}},
        {"StyleIndianSummer", autumn, {10923, 32768, 0}, {32768, 31443, 0}, 5}, // from hue 100 to 57.6
        {"StyleIndianSummer", autumn, {9000, 40000, 40000}, {9000, 40000, 40000}, 0},
    });
}

TEST(PaintAndStyles, ErodeWidensADarkDotAndDilateABrightOne)
{
    // Each operator meets both a dark and a bright dot: the value it spreads comes first, the one
    // it removes second.
    for (const auto& [name, widens, narrows] : {std::tuple{"Erode", 0, 65535}, {"Dilate", 65535, 0}})
        for (const int value : {widens, narrows}) {
            Picture dot = grey(15, 15, 30000);
            std::fill_n(at(dot, 7, 7), 3, value);
            const Picture result = runOperator(name, dot, {{0.12f}, {0.75f}, evenCurve, fullOpacity}); // two passes
            const auto showsDot = [&](int x, int y) { return std::abs(*at(result, x, y) - 30000) > 20; };
            // Two passes must carry the dot two pixels along the diagonal, while three pixels
            // sideways stay out of reach. The centre keeps its value when the dot spreads and
            // loses it when the dot is eaten up.
            EXPECT_EQ(showsDot(9, 9), value == widens) << name;
            EXPECT_FALSE(showsDot(10, 7)) << name;
            EXPECT_EQ(std::abs(*at(result, 7, 7) - value) < 10, value == widens) << name;
        }
}

TEST(PaintAndStyles, TheLightGoesWhereItIsSent)
{
    const Picture photo = testPhoto(120, 90);
    EXPECT_GT(meanOf(runOperator("StyleHighKey", photo, {{0.5f}, {0.25f}, {0.5f}, {0.5f}, {0}, fullOpacity})),
              1.15 * meanOf(photo));
    EXPECT_LT(meanOf(runOperator("StyleLowKey", photo, {{0.5f}, {0.25f}, {0.5f}, {0.5f}, fullOpacity})),
              0.85 * meanOf(photo));
    for (const char* name : {"StyleHolga", "StyleLomo"}) {
        // On an even grey each difference in the result stems from the effect. The centre (0.2,
        // 0.7) is pixel (20, 70), which must outshine its mirrored places by more than 2000.
        const Picture lit = runOperator(name, grey(100, 100, 30000), {{1}, {0.5f}, {0}, {0.2f, 0.7f}, fullOpacity});
        for (const auto& [x, y] : {std::pair{80, 70}, {20, 20}, {70, 20}})
            EXPECT_GT(at(lit, 20, 70)[1], at(lit, x, y)[1] + 2000) << name;
    }
}

TEST(Polygonize, TheCoarsestGridHasTwentyTrianglesOrTenQuadrilaterals)
{
    // Red grows with x up to 59940 and blue with y up to 59880, so polygons in different places
    // average to different colours and counting colours counts polygons.
    Picture ramps = grey(1000, 500, 0);
    for (int y = 0; y < 500; ++y)
        for (int x = 0; x < 1000; ++x)
            at(ramps, x, y)[0] = uint16_t(60 * x), at(ramps, x, y)[2] = uint16_t(120 * y);
    for (const auto& [corners, polygons] : {std::pair{0.0f, 20u}, {1.0f, 10u}})
        EXPECT_EQ(polygons, coloursIn(runOperator("Polygonize", ramps,
                                                  {{0}, {0}, {0}, {corners}, {0}, {0}, {0}, {}, fullOpacity})));
}

TEST(Polygonize, DissolvesAsIfItComparedAllPairs)
{
    const Picture noise = randomPicture(50, 40);
    // A small range of values makes near colours frequent. Threshold 1 accepts equal colours only,
    // because the comparison is strict.
    for (const auto& [threshold, range] : {std::pair{1, 12}, {7, 100}, {4096, 65536}}) {
        std::vector<RegionColour> colours(2000);
        for (size_t i = 0; i < noise.pixels.size(); ++i)
            colours[i / 3][i % 3] = uint16_t(noise.pixels[i] % range);
        std::vector<int> parents(colours.size());
        std::iota(parents.begin(), parents.end(), 0);
        // The lowest free index takes all later free colours near it. The condition on parents[i]
        // stops a colour that was itself taken from taking others, so parents point straight to a
        // root and nearness is not passed on.
        for (int i = 0; i < 2000; ++i)
            for (int j = i + 1; j < 2000 && parents[i] == i; ++j) {
                const auto isNear = [&](int c) { return std::abs(colours[i][c] - colours[j][c]) < threshold; };
                if (parents[j] == j && isNear(0) && isNear(1) && isNear(2))
                    parents[j] = i;
            }
        // Makes sure that at least a hundred colours were merged; otherwise two untouched lists
        // could agree without proving anything.
        EXPECT_LT(std::set(parents.begin(), parents.end()).size(), 1900u);
        EXPECT_EQ(parents, parentsByColour(colours, threshold)) << threshold;
    }
}

TEST(Paintings, GrowTheirPatchesInOrder)
{
    const Picture photo = testPhoto(46, 31, 12);
    for (const int panorama : {0, 1}) {
        const ScopedSetting wraps(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, panorama);
        const int longest = 64; // for the slider at 0.1
        // The copy is made while there are no labels yet, so both growths start empty on the same
        // photo.
        PlainGrowth colours{photo, panorama == 1, longest}, lights = colours;
        const Picture flat =
            colours.paint([&](int x, int y) { colours.byColour(x, y, 0, at(photo, x, y), 0.25f * 0.6f * 65535); });
        EXPECT_EQ(0, largestDifference(flat, runOperator("Painting", photo, {{0.1f}, {0.25f}, fullOpacity})));

        // The seed's own light is passed as the light before it, so the first comparison is 0 and
        // the seed is accepted.
        const Picture oil = lights.paint([&](int x, int y) { lights.byLight(x, y, 0, lights.light(x, y), 2359); });
        // Shows that Oelbild equals growth by light followed by the WaxPaint relief: the plain
        // painting goes through WaxPaint, the photo through Oelbild.
        EXPECT_LE(largestDifference(runOperator("WaxPaint", oil, {{0.1f}, {0.5f}, {0.35f, 0.65f}, fullOpacity}),
                                    runOperator("Oelbild", photo, {{0.1f}, {0.1f}, {0.3f}, {0, 1}, fullOpacity})),
                  1);

        const std::vector<float> lighten{1, 100}; // for the painting, and again for its relief
        Picture lightened = oil;
        // Takes the brighter of painting and photo per value. It is done by hand because WaxPaint
        // gets the painting as its source and knows nothing of the photo.
        std::ranges::transform(oil.pixels, photo.pixels, lightened.pixels.begin(), std::ranges::max);
        EXPECT_LE(largestDifference(runOperator("WaxPaint", lightened, {{0.1f}, {0.5f}, {0.35f, 0.65f}, lighten}),
                                    runOperator("Oelbild", photo, {{0.1f}, {0.1f}, {0.3f}, {0, 1}, lighten})),
                  1);
    }
}

TEST(DitherFS, HandsOnWhatItsLevelsLose)
{
    const Picture photo = testPhoto(40, 30);
    for (const bool isLimited : {false, true}) { // what a shape leaves out hands nothing on
        const GeometryMask mask = isLimited ? softMaskOf(photo) : GeometryMask();
        const auto share = [&](int x, int y) { return isLimited ? mask(x, y) : 1; };
        Picture expected = photo;
        for (int y = 0; y < 30; ++y)
            for (int x = 0; x < 40; ++x)
                for (int c = 0; c < 3 && share(x, y) > 0; ++c) {
                    // For 30000 the level is 14 of 32, the error 234 - 224 = 10 and the output
                    // 28671. The error lies between 0 and 15, so it only ever brightens.
                    const int value = at(expected, x, y)[c], level = value * 32 / 65535;
                    const int error = value * 512 / 65535 - level * 16;
                    at(expected, x, y)[c] = uint16_t(level * 65535 / 32);
                    // These neighbours come later in the scan, so they are changed before their
                    // own level is chosen. The error is scaled by the neighbour's value in the
                    // untouched photo: 30000 to the right gains 10 * 30000 * 7 / 2048 = 1025.
                    for (const auto& [dx, dy, weight] : {std::tuple{1, 0, 7}, {-1, 1, 3}, {0, 1, 5}, {1, 1, 1}})
                        if (x + dx >= 0 && x + dx < 40 && y + dy < 30) {
                            uint16_t& next = at(expected, x + dx, y + dy)[c];
                            next = uint16_t(
                                std::min(next + error * at(photo, x + dx, y + dy)[c] * weight / 2048, 65535));
                        }
                }
        const Picture result =
            runOperator("DitherFS", photo, {{1}, fullOpacity, isLimited ? softShape : std::vector<float>()});
        // Pixels outside the shape may have received an error from inside it. Mixing with a share
        // of 0 brings their photo value back.
        EXPECT_LE(largestDifference(mixed(photo, expected, share), result), isLimited ? 1 : 0);
    }
}

TEST(LightPaint, FadesWithTheSquareOfAShapesOpacity)
{
    const Picture photo = testPhoto(40, 30);
    Rows rows{{0.75f}, {0.25f}, {0.5f}, {0.2f}, {0}, fullOpacity};
    // Must run before the shape is added to the rows, as it needs the effect at full strength. A
    // mask value of 0.5 then lets a quarter of it through.
    const Picture expected = mixed(photo, runOperator("LightPaint", photo, rows),
                                   [mask = softMaskOf(photo)](int x, int y) { return mask(x, y) * mask(x, y); });
    rows.push_back(softShape);
    EXPECT_LE(largestDifference(expected, runOperator("LightPaint", photo, rows)), 2);
}

TEST(BlackWhite, IsTheThresholdOfEachPixelsHistogram)
{
    const Picture photo = testPhoto(60, 45);
    MP_Params params = operatorParams({});
    completeRecord("MP_calcPixelBlackWhite", 60, 45, &params);
    // This call is never run, hence the empty name and routine. It lends its window, its scaling
    // of the radius and its channel weights to the plain loop.
    const OperatorCall call({.name = "", .routine = nullptr}, 60, 45, photo.pixels.data(), nullptr, 6, 6, &params);
    const Window window = call.window(call.scaledRadius(0.05f * 500));
    Picture expected = photo;
    std::vector<Offset> offsets;
    for (int y = 0; y < 45; ++y)
        for (int x = 0; x < 60; ++x) {
            // The offsets are asked for per row because they depend on y and the height; the loop
            // below checks the columns itself.
            window.offsetsOfRow(y, 45, offsets);
            std::vector<int> levels;
            for (const Offset& offset : offsets)
                if (x + offset.dx >= 0 && x + offset.dx < 60) {
                    const uint16_t* pixel = at(photo, x + offset.dx, y + offset.dy);
                    levels.push_back(call.channelWeights()({pixel[0], pixel[1], pixel[2]}) >> 8);
                }
            std::ranges::sort(levels);
            // The level a quarter of the way up the sorted list, for the slider at 0.25, taken at
            // its upper end: level 127 gives 128 / 256 = 0.5.
            const float threshold = float(levels[levels.size() / 4] + 1) / 256;
            // Level 255 would give a threshold of exactly 1, which a white pixel could miss by
            // rounding, so it is capped just below.
            const bool isWhite = dot(colourOf(at(photo, x, y)), call.weights()) >= std::min(threshold, 0.99999f);
            std::fill_n(at(expected, x, y), 3, isWhite ? 65535 : 0);
        }
    EXPECT_EQ(0, largestDifference(expected,
                                   runOperator("BlackWhite", photo, {{0.05f}, {0.25f}, evenCurve, fullOpacity})));
}

// Small pictures have the least size of tiles and dabs.
TEST(Mosaic, TilesGrowWithThePhoto)
{
    Picture photo = uniformPicture(800, 600, 60000, 60000, 60000); // and so is each tile, but for a corner
    for (int y = 0; y < 300; ++y)
        std::fill_n(at(photo, 0, y), 400 * 3, 5000);
    const Picture mosaic = runOperator("FotoMosaik", photo, {{0}, {0}, {0}, fullOpacity});
    // Compares red in a 120 x 120 corner with the same area moved by an offset. Offsets stay below
    // 200, so the moved area remains inside the picture.
    const auto repeatsAfter = [&](int dx, int dy) {
        for (int y = 0; y < 120; ++y)
            for (int x = 0; x < 120; ++x)
                if (*at(mosaic, x, y) != *at(mosaic, x + dx, y + dy))
                    return false;
        return true;
    };
    // Searching upwards from 1 finds the smallest period, which is the size of a tile. The limit
    // of 200 turns a missing repeat into a failed check instead of an endless loop.
    int width = 1, height = 1;
    while (width < 200 && !repeatsAfter(width, 0))
        ++width;
    while (height < 200 && !repeatsAfter(0, height))
        ++height;
    EXPECT_EQ(width, 24);
    EXPECT_EQ(height, 18);
}

TEST(Drawings, ChalkReachesFartherFromAnEdgeInALargePhoto)
{
    for (const auto& [width, largestDab] : {std::pair(300, 7), {1000, 20}}) {
        Picture photo = uniformPicture(width, 100, 0, 0, 0);
        for (int y = 0; y < 100; ++y)
            std::fill_n(at(photo, width / 2, y), width / 2 * 3, 65535);
        const Picture drawing =
            runOperator("ChalkPaint", photo, {{0}, {1}, {0}, {0}, {0}, {0, 0, 0, 0, 0}, {0, 100}});
        int farthest = 0;
        for (int y = 0; y < 100; ++y)
            for (int x = 0; x < width; ++x)
                if (*at(drawing, x, y) != *at(drawing, 0, 0))
                    farthest = std::max(farthest, std::abs(x - width / 2));
        EXPECT_NEAR(farthest, 0.72 * largestDab, 1) << width; // so strong is this edge
    }
}

TEST(Mosaic, ChoosesTheTileThatAFullSearchFinds)
{
    const Picture photo = testPhoto(94, 73);
    TileLibrary tiles(7, 5, 5, true);
    for (const float left : {0.0f, 20.0f, 45.0f, 20.0f, 60.0f}) // one of them twice: the first must win
        tiles.add(photo.pixels.data(), 94, 73, left, left / 2, left + 30, left / 2 + 30);
    for (int y = 0; y < 73; y += 5)
        for (int x = 0; x < 94; x += 7) {
            // The picture is no multiple of the tile size, so the last blocks are cut to 3 pixels
            // in width (94 = 13 * 7 + 3) and in height (73 = 14 * 5 + 3).
            const Block block{at(photo, x, y), 94 * 3, std::min(7, 94 - x), std::min(5, 73 - y)};
            const int best = plainBestTile(tiles, block);
            // The guess is where the search starts and must not affect its answer: the first tile,
            // the right one, one 40 places on, and number 99.
            for (const int guess : {0, best, (best + 40) % 100, 99})
                ASSERT_EQ(best, tiles.bestFor(block, guess)) << x << ", " << y << " from " << guess;
        }
}
