// The operators that draw into a photo or light it: which way things go, and streaks and flares against plain
// loops.

#include "core/dispatcher.h"
#include "core/progress.h"
#include "core/start_up.h"
#include "operators/streaks/deposits.h"
#include "support/plain_light.h"

#include <gtest/gtest.h>
#include <thread>

namespace {

const std::vector<float> white{0, 0, 1, 1, 1}, orange{0, 0, 0.7f, 0.22f, 0.05f};

// The opacity row has to follow the controls and the shapes row comes last, because rows are told
// apart by position alone. Without shapes an empty row still fills that last place. Rows come by
// value, so the caller's table stays as it was.
Rows layered(Rows rows, const std::vector<float>& shapes = {})
{
    rows.push_back(fullOpacity);
    rows.push_back(shapes);
    return rows;
}

// Calls greyAt once for each channel value, so three times per pixel: it has to give the same
// answer for the same place, or the pixel won't be grey. At width 200, value 1207 belongs to pixel
// 402, which is column 2 of row 2. Answers must lie within 0 to 65535, as the cast doesn't clamp.
template <typename Grey> Picture greyPicture(int width, int height, const Grey& greyAt)
{
    Picture picture = uniformPicture(width, height, 0, 0, 0);
    for (size_t i = 0; i < picture.pixels.size(); ++i)
        picture.pixels[i] = uint16_t(greyAt(int(i / 3 % width), int(i / 3 / width)));
    return picture;
}

// Nothing checks the position, so callers have to keep x and y inside the picture. Without a
// channel it reads green.
int at(const Picture& picture, int x, int y, int channel = 1)
{
    return picture.pixels[(size_t(y) * picture.width + x) * 3 + channel];
}

// Where the green of a picture has changed, by the size of the change
struct Change
{
    // Weighs each position by the size of the change there, so x and y end up as its middle: 100
    // at column 50 and 300 at column 70 give 65. Both pictures need the same size. If nothing has
    // changed, 0 / 0 makes x and y NaN and tests of order or nearness fail on them, while total
    // can still be used.
    Change(const Picture& before, const Picture& after)
    {
        for (int row = 0; row < before.height; ++row)
            for (int column = 0; column < before.width; ++column) {
                const double size = std::abs(at(after, column, row) - at(before, column, row));
                total += size;
                x += size * column;
                y += size * row;
            }
        x /= total;
        y /= total;
    }
    double total = 0, x = 0, y = 0;
};

Change changeBy(const char* name, const Picture& picture, const Rows& rows)
{
    return {picture, runOperator(name, picture, rows)};
}

// Stops the operator with the first report of at least this progress.
struct Stopper : ProgressReceiver
{
    explicit Stopper(float from) : from(from) { listenToProgress(this, 1); }
    ~Stopper() override
    {
        // Listening ends before the flag is cleared, so that the next operator doesn't start out
        // stopped.
        listenToProgress(nullptr, 1);
        MP_UI_SetAbort(0);
    }
    void receive(const SMessage& message, float) override
    {
        if (message.progress >= from)
            MP_UI_SetAbort(1);
    }
    void setTitle(const QString&) override {}
    void finish() override {}

    float from;
};

struct WeatherAndLight : testing::Test
{
    void SetUp() override { MP_UI_Init("", 8); }

    const Picture black = uniformPicture(200, 200, 0, 0, 0), grey = uniformPicture(200, 200, 30000, 30000, 30000);
    // Small bright things on grey, at these columns of row 150
    static Picture embers(std::initializer_list<int> columns)
    {
        // A copied initializer_list still refers to the caller's array. That is enough here,
        // because greyPicture has made all its calls before it returns.
        return greyPicture(240, 200, [=](int x, int y) {
            const auto isNear = [=](int column) { return std::hypot(x - column, y - 150) < 6; };
            return std::ranges::any_of(columns, isNear) ? 36000 : 20000;
        });
    }
};

} // namespace

TEST_F(WeatherAndLight, ReliefsShadeLevelGroundEvenlyUpToItsEdges)
{
    // Dark ground at the bottom must not leak into the sky at the top.
    const Picture scene = greyPicture(400, 300, [](int, int y) { return y < 200 ? 30000 : 3000; });
    // The last number is the factor expected on level ground: 1.225 turns 30000 into 36750, give
    // or take 90.
    const std::tuple<const char*, Rows, double> cases[]{
        {"LightTuner", {{0.5f}, {0.5f}, {0.4f, 0.4f}}, 1.225},
        {"WaxPaint", {{0.5f}, {0.5f}, {0.4f, 0.4f}}, 0.866},
        {"SoftRelief", {{1}, {0.75f}, {1}, {0}, {0.4f, 0.4f}, orange}, 0.875},
    };
    for (const int panorama : {0, 1})
        for (const auto& [name, rows, gain] : cases) {
            const ScopedSetting wraps(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, panorama);
            const Picture lit = runOperator(name, scene, layered(rows));
            // All four points lie at least 120 rows above the dark ground. Three of them touch an
            // edge, where a slope can't be taken from neighbours on both sides unless the panorama
            // wraps.
            for (const auto& [x, y] : {std::pair{200, 80}, {0, 80}, {399, 0}, {200, 0}})
                EXPECT_NEAR(at(lit, x, y) / 30000.0, gain, 0.003) << name << " at " << x << ", " << y;
        }
}

TEST_F(WeatherAndLight, SlopesThatFaceTheLampAreBrighter)
{
    const Picture toTheRight = greyPicture(200, 200, [](int x, int) { return 20000 + 10 * x; });
    const Picture downwards = greyPicture(200, 200, [](int, int y) { return 20000 + 10 * y; });
    const std::tuple<const char*, Rows, int> cases[]{
        {"LightTuner", {{0.5f}, {0.5f}, {}}, 2},
        {"WaxPaint", {{0.5f}, {0.5f}, {}}, 2},
        {"Plastics", {{0.5f}, {0.2f}, {}}, 2},
        {"AddReflector", {{}, white}, 0},
        {"SoftRelief", {{1}, {0.75f}, {0.35f}, {0.5f}, {}, orange}, 4},
    };
    // Each entry is copied because lit writes the lamp position into rows. The number in the table
    // says which row that is; it is left empty there.
    for (auto [name, rows, lampRow] : cases) {
        const auto lit = [&](const Picture& ramp, float x, float y) {
            rows[lampRow] = {x, y};
            return at(runOperator(name, ramp, layered(rows)), 100, 100);
        };
        // Both ramps have 21000 at (100, 100), so only the lamp makes a difference. Ground that
        // rises to the right faces left, and a lamp at 0.3 has to light it more than one at 0.7.
        EXPECT_GT(lit(toTheRight, 0.3f, 0.5f), lit(toTheRight, 0.7f, 0.5f)) << name;
        EXPECT_GT(lit(downwards, 0.5f, 0.3f), lit(downwards, 0.5f, 0.7f)) << name;
    }
}

TEST_F(WeatherAndLight, FiltersFollowTheirLine)
{
    // Columns go in pairs, bright first. Column 100 is in a bright pair, as 100 / 2 is even, which
    // is why the checks below start from 40000.
    const Picture stripes = greyPicture(200, 200, [](int x, int) { return x / 2 % 2 ? 20000 : 40000; });
    // On 200 rows, 0.25 puts the line level at row 50. Three of the filters leave that row alone
    // and work far from it; TiltFog does the opposite.
    const std::vector<float> line{0.1f, 0.25f, 0.9f, 0.25f};
    // The row that changes most, and one that stays but for the small guards against division by 0
    const std::tuple<const char*, Rows, int, int> cases[]{
        {"TiltShift", {{0.04f}, {0.5f}, {0.5f}, line}, 180, 50},
        {"TiltColor", {{0.5f}, {0.5f}, line, orange}, 180, 50},
        {"TiltGamma", {{0.1f}, {0.2f}, line}, 180, 50},
        {"TiltFog", {{0}, {0.5f}, {1}, {0}, line, white}, 50, 180},
    };
    for (const auto& [name, rows, changed, kept] : cases) {
        const Picture result = runOperator(name, stripes, layered(rows));
        EXPECT_GT(std::abs(at(result, 100, changed) - 40000), 2000) << name;
        EXPECT_NEAR(at(result, 100, kept), 40000, 40) << name;
    }
}

TEST_F(WeatherAndLight, RainbowIsRedOutsideAndStandsAboveItsCentre)
{
    // Its centre is (100, 100), the band reaches from 60 to 100 pixels.
    const Picture bow = runOperator("Regenbogen", black, layered({{1}, {0.4f}, {1}, {0}, {1}, {0.5f, 0.2f}}));
    // Row 6 is 94 pixels above the centre and so near the outer rim of the band; row 33 is 67
    // above it, near the inner rim.
    EXPECT_GT(at(bow, 100, 6, 0), 3 * at(bow, 100, 6, 2));
    EXPECT_GT(at(bow, 100, 33, 2), 3 * at(bow, 100, 33, 0));
    // Skips the 100 rows above the centre, 60000 values, and wants everything from there down
    // still black.
    EXPECT_EQ(0, *std::max_element(bow.pixels.begin() + 100 * 200 * 3, bow.pixels.end()));
}

TEST_F(WeatherAndLight, MoonWaxesAndWanes)
{
    const auto moon = [&](float phase) {
        return changeBy("Moon", black, layered({{0.5f}, {phase}, {1}, {0}, {0.2f}, {0.5f, 0.5f}}));
    };
    // The disc is centred on column 100, so the middle of the light tells which side is lit: the
    // left one at phase 0.25, the right one at 0.75.
    EXPECT_LT(moon(0.25f).x, 85);
    EXPECT_GT(moon(0.75f).x, 115);
    EXPECT_GT(moon(0.5f).total, 2 * moon(0.25f).total);
    // Only the total can be asked for here, since an unchanged picture has no middle.
    EXPECT_EQ(0, moon(0).total);
}

TEST_F(WeatherAndLight, StarsStandOnlyInTheSky)
{
    Picture scene = uniformPicture(200, 200, 8000, 12000, 20000);
    // The wall differs from the sky in red and blue only. Green stays 12000 everywhere, so one
    // number serves as the reference for both halves.
    for (int i = 0; i < 200 * 200; ++i)
        if (i % 200 < 100) // a red wall on the left
            scene.pixels[3 * i] = 40000, scene.pixels[3 * i + 2] = 2000;
    const Picture night =
        runOperator("Stars", scene, layered({{0.2f}, {0.1f}, {1}, {0.5f, 0.5f}, {0, 0, 0.2f, 0.3f, 0.5f}}));
    int brighter = 0, darker = 0;
    // Only the upper right quarter, 10000 pixels, may change. A pixel there that stays at 12000
    // counts as darker, so more than 8000 leaves some room for stars and their surroundings.
    for (int y = 0; y < 200; ++y)
        for (int x = 0; x < 200; ++x)
            if (x < 100 || y >= 100)
                ASSERT_NEAR(at(night, x, y), 12000, 1) << x << ", " << y;
            else
                ++(at(night, x, y) > 12000 ? brighter : darker);
    EXPECT_GT(brighter, 20);
    EXPECT_GT(darker, 8000);
}

TEST_F(WeatherAndLight, BoltAndCurtainFollowTheirLine)
{
    const auto bolt = [&](float variation, const std::vector<float>& line) {
        return runOperator("Flash", black,
                           layered({{0.1f}, {0.6f}, {0.2f}, {0}, {0.2f}, {variation}, line, white}));
    };
    // The line runs down column 40 from row 20 to row 180. Its middle is row 100, so a middle of
    // the light above row 90 means that the upper part is brighter.
    const Change struck(black, bolt(0, {0.2f, 0.1f, 0.2f, 0.9f}));
    EXPECT_NEAR(struck.x, 38, 8);
    EXPECT_LT(struck.y, 90) << "it fades on its way";
    EXPECT_NE(bolt(0, {0.2f, 0.1f, 0.2f, 0.9f}).pixels, bolt(0.002f, {0.2f, 0.1f, 0.2f, 0.9f}).pixels);
    // A line that ends where it starts has no direction and must draw nothing.
    EXPECT_EQ(black.pixels, bolt(0, {0.5f, 0.5f, 0.5f, 0.5f}).pixels);

    // The same line in both directions: columns 20 to 120 at row 60. The middle is column 70
    // either way, and the light may reach only a little below the line.
    for (const std::vector<float>& line : {std::vector{0.1f, 0.3f, 0.6f, 0.3f}, {0.6f, 0.3f, 0.1f, 0.3f}}) {
        const Change curtain = changeBy("PolarLight", black, layered({{1}, {0.4f}, {0.7f}, {0.3f}, line, white}));
        EXPECT_NEAR(curtain.x, 70, 10);
        EXPECT_NEAR(curtain.y, 64, 3) << "it is brightest at its hem";
    }
}

TEST_F(WeatherAndLight, StreaksLeanWithTheirDirection)
{
    // How much the picture changes on a step down and to one side
    const auto roughness = [](const Picture& picture, int side) {
        double sum = 0;
        // The last row and the outer columns are left out, so that y + 1 and x + side stay inside
        // the picture for both sides.
        for (int y = 0; y < 199; ++y)
            for (int x = 1; x < 199; ++x)
                sum += std::abs(at(picture, x + side, y + 1) - at(picture, x, y));
        return sum;
    };
    // The turn is added to or taken from the middle setting 0.5: Rain is tried at 0 and 1,
    // Hatching at 0.25 and 0.75.
    for (const auto& [name, ground, turn, strength] :
         {std::tuple{"Rain", black, 0.5f, 0.0f}, {"Hatching", randomPicture(200, 200), 0.25f, 1.0f}})
        for (const int side : {-1, 1}) {
            const Picture wet =
                runOperator(name, ground, layered({{0.5f}, {1}, {0.5f + turn * float(side)}, {strength}}));
            // Along a streak the values hardly change, so steps towards the side it leans to must
            // add up to clearly less than steps across it.
            EXPECT_LT(1.3 * roughness(wet, side), roughness(wet, -side)) << name << " to side " << side;
        }
    EXPECT_EQ(grey.pixels, runOperator("Rain", grey, layered({{1}, {1}, {0.3f}, {1}})).pixels) << "clear rain";
}

TEST_F(WeatherAndLight, AirBubblesRiseAndSoapBubblesHover)
{
    const Rows rows = layered({{0.3f}, {0.05f}, {0.5f}, {0.1f}, {0.3f, 0.8f}});
    const Change air = changeBy("AirBubbles", black, rows), soap = changeBy("SoapBubbles", black, rows);
    // Both kinds start from (60, 160), which is 0.3 and 0.8 of 200. Air bubbles have to end up at
    // least 30 rows higher on average, while soap bubbles stay around their start.
    EXPECT_NEAR(air.x, 60, 5);
    EXPECT_LT(air.y, 130);
    EXPECT_NEAR(soap.x, 60, 3);
    EXPECT_NEAR(soap.y, 160, 3);
}

TEST_F(WeatherAndLight, MoonAndBubblesCrossTheSeamOfAPanorama)
{
    const std::pair<const char*, Rows> atTheLeftEdge[]{
        {"Moon", {{0.3f}, {0.5f}, {1}, {0}, {0.2f}, {0, 0.5f}}},
        {"SoapBubbles", {{0.1f}, {0.1f}, {0.1f}, {0}, {0, 0.5f}}},
    };
    for (const auto& [name, rows] : atTheLeftEdge)
        for (const int panorama : {0, 1}) {
            const ScopedSetting wraps(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, panorama);
            // Centred on column 0, half of the shape is cut off without a panorama and the rest
            // averages near the left edge. With one, that half appears near column 199, and the
            // two halves average about 100.
            EXPECT_NEAR(changeBy(name, black, layered(rows)).x, panorama ? 100 : 10, panorama ? 30 : 10) << name;
        }
}

TEST_F(WeatherAndLight, StillWaterMirrorsAndPlainGlassIsClear)
{
    const Picture photo = randomPicture(50, 64);
    // The waterline is at row 24, 0.375 of 64. Row 30 shows row 18 and row 48 shows row 0; from
    // row 49 on the source would be negative.
    const Picture lake = runOperator("Reflection", photo, layered({{1}, {0.25f}, {0}, {0.5f, 0.375f}}));
    for (int y = 0; y < 64; ++y) // what would come from above the picture keeps its own
        for (int x = 0; x < 50; ++x)
            ASSERT_EQ(at(lake, x, y), at(photo, x, y > 24 && y <= 48 ? 48 - y : y)) << x << ", " << y;
    EXPECT_EQ(photo.pixels, runOperator("GlasStruct", photo, layered({{0.2f}, {0}, {0.9f, 0.1f}})).pixels);
}

TEST_F(WeatherAndLight, LensFlareEqualsThePlainLoop)
{
    const Picture photo = testPhoto(300, 200);
    // The second set puts the light into a corner of the picture and pushes other controls towards
    // their ends.
    for (const Rows& rows : {Rows{{0.3f}, {0.6f}, {0.4f}, {0.25f}, {0.7f}, {0.7f, 0.35f}, {0, 0, 0.9f, 0.7f, 0.5f}},
                             Rows{{0.2f}, {0.9f}, {0.9f}, {1}, {0.4f}, {0, 1}, white}})
        EXPECT_LE(largestDifference(runOperator("LensFlare", photo, layered(rows)), plainLensFlare(photo, rows)),
                  2);
}

// The strip is too long for positions in whole numbers.
TEST_F(WeatherAndLight, KirlianLosesNoDeposit)
{
    const Rows rows = layered({{0.2f}, {0.1f}, {0.15f}, {0.3f}, {0.9f}, {0.5f}, {0}, {0, 0, 0.4f, 0.6f, 0.9f}});
    for (const Picture& photo : {testPhoto(400, 300), testPhoto(32767, 4)}) {
        const Picture plain = plainKirlian(photo, rows);
        // The reference has to be far from a run with other controls first. Otherwise the limit of
        // 16 below could be met by streaks too faint to matter.
        EXPECT_GT(largestDifference(plain, runOperator("Kirlian", photo, layered({{0.2f}, {0.1f}, {0}, {0.3f}}))),
                  9000);
        EXPECT_LE(largestDifference(runOperator("Kirlian", photo, rows), plain), 16) << photo.width;
    }
}

TEST_F(WeatherAndLight, BasisSendsStreaksToTheBrighterOrTheDarkerSide)
{
    const Picture step = greyPicture(200, 200, [](int x, int) { return x < 100 ? 20000 : 30000; });
    const auto middleOfGlow = [&](float basis) {
        const Rows rows{{0.4f}, {0.3f}, {0.1f}, {0}, {basis}, {0.5f}, {0}, white};
        // Measured against black, each pixel weighs as much as its own green, so x is the middle
        // of what the operator leaves visible. The step itself is at column 100.
        return Change(black, runOperator("Kirlian", step, layered(rows))).x;
    };
    EXPECT_GT(middleOfGlow(1), 105);
    EXPECT_LT(middleOfGlow(0), 95);
}

TEST_F(WeatherAndLight, FlamesAndSmokeRiseFromInsideTheShapesAndFollowTheWind)
{
    const Picture scene = embers({60, 180});
    // The last two numbers place the shape on the right ember: 0.75 of 240 is column 180 and 0.75
    // of 200 is row 150.
    const std::vector<float> aroundTheRightOne{1, 0.2f, 0.2f, 1, 0.5f, 1, 0.75f, 0.75f};
    const auto fire = [](float wind) { return Rows{{1}, {0.5f}, {0.3f}, {0}, {wind}, {0}, {0}, orange}; };
    const auto smoke = [](float wind) { return Rows{{1}, {0}, {0.5f}, {wind}, {0}, {0}, {0}, white}; };
    // The plus turns each lambda into a plain function pointer. Lambdas have types of their own,
    // and the list needs pairs of one type. The two functions exist because wind is a different
    // row in each operator.
    for (const auto& [name, rowsOf] : {std::pair{"Fire", +fire}, {"Smoke", +smoke}}) {
        const Picture calm = runOperator(name, scene, layered(rowsOf(0.5f), aroundTheRightOne));
        const Change change(scene, calm);
        EXPECT_NEAR(change.x, 180, 12) << name;
        EXPECT_LT(change.y, 125) << name;
        EXPECT_GT(at(calm, 180, 70), 20100) << name << " rises beyond the shape";
        // This is 20 rows above the left ember, where a flame from it would pass, so it must keep
        // the exact grey of the ground.
        EXPECT_EQ(at(calm, 60, 130), 20000) << name << " starts only inside it";
        EXPECT_LT(changeBy(name, scene, layered(rowsOf(0.3f), aroundTheRightOne)).x, change.x - 15) << name;
    }
}

TEST_F(WeatherAndLight, FlowSpreadsTheBrightOrTheDarkAndTheFluidRunsDown)
{
    const Picture step = greyPicture(200, 200, [](int x, int) { return x < 100 ? 20000 : 30000; });
    // 25000 is halfway between the two sides. Column 97 is on the dark side and must be taken over
    // by the bright; with 0.9, column 102 on the bright side must be taken over by the dark.
    EXPECT_GT(at(runOperator("SoftKirlian", step, layered({{0.4f}, {0.3f}, {0.1f}})), 97, 100), 25000);
    EXPECT_LT(at(runOperator("SoftKirlian", step, layered({{0.4f}, {0.3f}, {0.9f}})), 102, 100), 25000);

    // Paths lead upwards, so a pixel takes on what lies above it.
    const Picture scene = embers({120});
    const Picture fluid = runOperator("FluidKirlian", scene, layered({{0.4f}, {0.3f}, {0.5f}}));
    // Row 170 lies 20 rows below the ember and takes on its light; row 130, as far above it, must
    // not change at all.
    EXPECT_GT(at(fluid, 120, 170), 21000);
    EXPECT_EQ(at(fluid, 120, 130), 20000);
}

// From 32767 pixels on positions are floats. Near the left edge both kinds lead the same ways, but for their
// last step out of the picture.
TEST_F(WeatherAndLight, FlowIsTheSameInVeryLongPictures)
{
    const auto waves = [](int x, int y) { return 30000 + 9000 * std::sin(x / 9.0) * std::cos(y / 7.0); };
    const Picture start = greyPicture(200, 16, waves);
    for (const char* name : {"SoftKirlian", "FluidKirlian"}) {
        const Rows rows = layered({{0.1f}, {0.15f}, {0.85f}});
        // Twice the compared width keeps the right edge of the shorter picture away from the
        // columns that are compared.
        const Picture shorter = runOperator(name, greyPicture(400, 16, waves), rows);
        const Picture longer = runOperator(name, greyPicture(32767, 16, waves), rows);
        const auto startOf = [](const Picture& picture) {
            return greyPicture(200, 16, [&](int x, int y) { return at(picture, x, y); });
        };
        // The two may differ by less than a fifth of what the operator itself changes, which also
        // fails if it changes nothing.
        EXPECT_LT(5 * Change(startOf(shorter), startOf(longer)).total, Change(start, startOf(shorter)).total)
            << name;
    }
}

TEST_F(WeatherAndLight, StoppedWhileTracingThePhotoIsAsBefore)
{
    const Picture photo = testPhoto(120, 90);
    for (const auto& [name, from] : {std::pair{"Kirlian", 0.14f},
                                     {"Fire", 0.14f},
                                     {"Smoke", 0.14f},
                                     {"SoftKirlian", 0.14f},
                                     {"Hatching", 0.0f},
                                     {"Flash", 0.0f}}) {
        // Made anew for each operator, so its destructor clears the stop before the next one runs.
        const Stopper stopper(from);
        Picture picture = photo;
        const std::string fullName = std::string("MP_calcPixel") + name;
        // geometry serves as the index of the shapes row. With geometry 8 there are 7 equal
        // control rows, then opacity at index 7 and shapes at index 8.
        MP_Params params =
            operatorParams(layered(Rows(findOperator(fullName)->geometry - 1, {0.7f, 0.2f, 0.4f, 0.6f, 0.3f})));
        // Source and target are the same buffer, so anything written before the stop would show up
        // in the comparison with photo. A stopped run still returns 0.
        EXPECT_EQ(0, OpenCLManager::instance()->executeKernel(
                         {fullName.c_str(), 120, 90, picture.pixels.data(), picture.pixels.data(), params, {3}}));
        // Without this, an operator that never reached the progress in the table would not be
        // noticed as such.
        EXPECT_EQ(1, MP_UI_GetAbort()) << name;
        EXPECT_EQ(0, largestDifference(picture, photo)) << name;
    }
}

TEST_F(WeatherAndLight, LongTracingEndsEarlyWhenStopped)
{
    MP_UI_Init("", 1);
    Picture picture = uniformPicture(640, 640, 0, 0, 0);
    MP_Params params = operatorParams({});
    const OperatorCall call({.name = "", .routine = nullptr}, 640, 640, picture.pixels.data(),
                            picture.pixels.data(), 6, 6, &params);
    int pixels = 0;
    // The constructor does the tracing, since the count is read right after it. The count has no
    // lock, so blocks must come one at a time.
    const Deposits<1> sums(call, 1, [&](auto&, const Area& block) {
        block.forPixels([&](int, int) { ++pixels; });
        std::this_thread::sleep_for(std::chrono::milliseconds(20));
        // Set from within the first block, so at least one block is counted, but fewer than half
        // of the 409600 pixels may follow.
        MP_UI_SetAbort(1);
    });
    MP_UI_SetAbort(0);
    EXPECT_GT(pixels, 0);
    EXPECT_LT(pixels, 640 * 640 / 2);
}
