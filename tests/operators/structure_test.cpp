// Operators that lay a texture over the photo.

#include "core/random_numbers.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "core/texture_table.h"
#include "operators/textures/library.h"
#include "pixel_rule.h"
#include "support/plain_snowfall.h"

#include <gtest/gtest.h>

namespace {

using Bytes = std::array<int, 3>;

// Fixture for tests that fill texture slots by hand. Slots are global to the program, so the
// destructor empties them after each test; otherwise an operator in a later test could find this
// test's flat colour where it expects a texture of its own.
class Structures : public testing::Test
{
protected:
    ~Structures() override { FreeAllTextures(); }

    // colour(x, y) in 8 bits
    template <typename Paint> static void setTexture(int slot, int side, int bytesPerPixel, const Paint& colour)
    {
        // The slot must be allocated first, because the loop writes straight into the memory that
        // MP_getTextureData returns.
        MP_UI_AllocTexture(slot, side, side, bytesPerPixel, ColourTexture);
        // The index counts channel values, not pixels. With side 16, i = 52 is pixel 17, so column
        // 1, row 1, and channel 1.
        for (int i = 0; i < side * side * 3; ++i) {
            const int value = colour(i / 3 % side, i / 3 / side)[i % 3];
            // Whatever is not 3 is written as three 16-bit values, so the tests pass 6. The factor
            // 256 turns 64 into 16384 and 255 into 65280, a little short of 65535.
            if (bytesPerPixel == 3)
                static_cast<uint8_t*>(MP_getTextureData(slot))[i] = uint8_t(value);
            else
                static_cast<uint16_t*>(MP_getTextureData(slot))[i] = uint16_t(value * 256);
        }
    }
    static void setTexture(int slot, Bytes colour, int side = 16, int bytesPerPixel = 3)
    {
        // A single colour makes the result independent of where and at what scale an operator
        // samples the texture, so the expected values can be plain numbers.
        setTexture(slot, side, bytesPerPixel, [=](int, int) { return colour; });
    }
};

// The pointer leads to the red value inside the picture's own memory, with green and blue behind
// it. It is valid only as long as the picture, and x and y are not checked.
const uint16_t* pixelAt(const Picture& picture, int x, int y)
{
    return &picture.pixels[(size_t(y) * picture.width + x) * 3];
}

// Red tells the column and blue the row, in hundredths.
Picture coordinates()
{
    // Green is the same everywhere, so it shows changes of tone alone. Pixel (30, 20) becomes
    // {3000, 10000, 2000}.
    Picture picture = uniformPicture(100, 80, 0, 10000, 0);
    for (int i = 0; i < 100 * 80; ++i) {
        picture.pixels[3 * i] = uint16_t(i % 100 * 100);
        picture.pixels[3 * i + 2] = uint16_t(i / 100 * 100);
    }
    return picture;
}

// The first two are places as shares of width and height. In white, the last three values are the
// colour.
const std::vector<float> middle{0.5f, 0.5f}, upperRight{0.75f, 0.25f}, white{0, 0, 1, 1, 1};

} // namespace

// Each operator picks its texture from a run of slots through its first control. Testing that
// control at 0 and at 1 proves that both ends of the run are reached, since the two slots hold
// different colours.
TEST_F(Structures, PixelRulesAtBothEndsOfTheirFamilies)
{
    const struct
    {
        const char* name;
        int firstSlot, lastSlot;
        Rows controls; // after "Typ"
        std::array<uint16_t, 3> first, last;
        // The last two fields have defaults, so a case names them only if it needs a looser
        // comparison or, like StructureSpot, a larger texture.
        int tolerance = 3, side = 16;
    } cases[]{
        {"StructureCloth", 4, 10, {{0.1f}, {0.5f}, {0.25f}}, {23500, 35250, 47000}, {14500, 21750, 29000}},
        {"StructureLinen", 46, 52, {{0.1f}, {0.5f}, {0.25f}}, {23500, 35250, 47000}, {14500, 21750, 29000}},
        {"StructureCrack", 11, 17, {{0.1f}, {0.5f}, {0.25f}}, {23500, 35250, 47000}, {14500, 21750, 29000}},
        {"StructureStone",
         200,
         227,
         {{0.1f}, {0.5f}, {0}, {0.5f}, middle},
         {28750, 43125, 57500},
         {16250, 24375, 32500}},
        {"StructurePaper",
         18,
         24,
         {{0}, {0.5f}, {0, 0, 0.8f, 0.4f, 0.2f}},
         {21250, 26250, 31250},
         {13750, 18750, 23750}},
        {"StructureMetal", 25, 31, {{0}, {0.25f}, {0}, upperRight}, {27938, 36586, 45233}, {16992, 32367, 47741}},
        {"StructureWave", 400, 403, {{0.25f}, {0}, upperRight}, {18195, 28141, 38087}, {25716, 39773, 53829}},
        {"StructurePuzzle", 33, 39, {{0}, {0.5f}, {0.9f, 0.1f}}, {18847, 28270, 37694}, {17837, 26755, 35674}},
        {"StructureFilmframe", 300, 329, {{0.5f}}, {15625, 26250, 29375}, {14687, 18750, 30312}},
        {"Motiv", 420, 429, {{0.5f}}, {15625, 26250, 29375}, {14687, 18750, 30312}},
        {"HWMotiv", 480, 497, {{0.5f}}, {15625, 26250, 29375}, {14687, 18750, 30312}},
        {"Flags", 360, 391, {{0.25f}}, {24216, 34788, 37680}, {22680, 26596, 38448}},
        {"StructureProjection", 340, 345, {{0.5f}, {1}, {1}}, {17769, 20894, 24019}, {22189, 26564, 30939}},
        {"StructureVignette", 240, 260, {{0.75f}, {0}, middle}, {15000, 22500, 30000}, {5000, 7500, 10000}},
        {"StructureGlow",
         600,
         611,
         {{1}, {0.5f}, {0.25f}, {0.75f}, {0.6f}, middle, evenCurve},
         {33762, 51512, 57697},
         {34737, 37702, 49009},
         6},
        {"LightBorder",
         630,
         639,
         {{0}, {0}, {0.25f}, {0.2f}, {0.75f}, {0.6f}, evenCurve},
         {43370, 65535, 65535},
         {45027, 43102, 55348},
         6},
        {"FaultExposure",
         680,
         689,
         {{1}, {0}, {0.25f}, {0.2f}, {0.75f}, {0.6f}, evenCurve},
         {43370, 65535, 65535},
         {45027, 43102, 55348},
         6},
        {"StructureTone",
         140,
         171,
         {{0.5f}, {0.375f}, {0.75f}, {0.6f}, {0.4f}, {1}, evenCurve},
         {18914, 33669, 40760},
         {36274, 28939, 28131}},
        {"StructureSpot",
         760,
         767,
         {{1}, {0.5f}, {0.5f}, {0.5f}, middle, {0, 0, 1, 0.5f, 0}},
         {30368, 39216, 40000},
         {27200, 31024, 40000},
         3,
         1024},
    };
    // The expected values follow from this pixel and the texture. StructureFilmframe at 0.5 keeps
    // half the pixel and multiplies the other half by texture / 256: red gives 20000 * (0.5 + 0.5
    // * 144 / 256) = 15625. StructureVignette multiplies by the texture's green, 192 / 256 = 0.75
    // in the first slot and 64 / 256 = 0.25 in the last.
    constexpr std::array<uint16_t, 3> before{20000, 30000, 40000};
    for (const auto& [name, firstSlot, lastSlot, controls, first, last, tolerance, side] : cases) {
        // Both slots are filled before either run, so that a wrong choice of slot gives wrong
        // numbers instead of an empty texture.
        setTexture(firstSlot, {144, 192, 120}, side);
        setTexture(lastSlot, {120, 64, 132}, side);
        Rows rows = controls;
        // The table leaves out the first control; it is put in front here, at 0 for the first
        // slot, and only its value changes for the second run.
        rows.insert(rows.begin(), {0});
        checkPixelRules({{name, rows, before, first, tolerance}});
        rows[0] = {1};
        checkPixelRules({{name, rows, before, last, tolerance}});
    }

    // StructureDouble starts at slot 280 and takes eleven steps to 291, so 10 / 11 selects the
    // grey texture and 1 the coloured one. With the grey one at full strength a quarter of the
    // pixel remains: 0.25 * 20000 + 0.75 * 32768 = 29576.
    setTexture(290, {128, 128, 128});
    setTexture(291, {120, 64, 132});
    checkPixelRules({
        {"StructureDouble", {{1}, {0.8f}, {0.75f}, {0.4f}, middle, evenCurve}, before, {26891, 22997, 36582}},
        {"StructureDouble",
         {{10 / 11.0f}, {1}, {0.5f}, {1}, middle, evenCurve},
         before,
         {29576, 32076, 34576}}, // stays grey
        {"StructureDouble", {{1}, {0.8f}, {0.75f}, {0.4f}, middle, emptyCurve}, before, before},
    });
}

// These operators also shift the pixels they read. The coordinates picture makes the shift
// readable, because the colour of a result tells where it came from.
TEST_F(Structures, MoveThePicture)
{
    const struct
    {
        const char* name;
        int slot;
        Rows rows;
        float x, y; // what the pixel (30, 20) shows
    } cases[]{
        {"StructureCloth", 4, {{0}, {0}, {0}, {0.5f}, fullOpacity}, 25, 25},
        {"StructurePaper", 18, {{0}, {0}, {1}, white, fullOpacity}, 33.75f, 21.875f},
        {"StructureMetal", 25, {{0}, {0}, {1}, {1}, middle, fullOpacity}, 36.4f, 23.2f},
    };
    for (const auto& [name, slot, rows, x, y] : cases) {
        setTexture(slot, {144, 192, 120});
        const Picture moved = runOperator(name, coordinates(), rows);
        // The flat texture changes the tone in the same way everywhere. Running the same operator
        // on a single pixel with the colour of place (x, y) therefore gives the expected value
        // without repeating the tone formula; for cloth that pixel is {2500, 10000, 2500}.
        const Picture expected =
            runOperator(name, uniformPicture(1, 1, uint16_t(100 * x), 10000, uint16_t(100 * y)), rows);
        for (int k = 0; k < 3; ++k)
            EXPECT_NEAR(expected.pixels[k], pixelAt(moved, 30, 20)[k], 4) << name;
        // Source and destination are now the same memory. An operator that moves pixels would read
        // some it had already overwritten unless it keeps a copy.
        Picture inPlace = coordinates();
        EXPECT_EQ(0, runOperatorInPlace(name, inPlace, rows));
        EXPECT_EQ(0, largestDifference(moved, inPlace)) << name;
    }

    // A slide that stands on its head, also in its first row and column
    setTexture(340, {0, 0, 0});
    // The black slide halves the photo, which is read from the opposite side: column 30 shows
    // column 100 - 30 = 70. Row 0 would lead to row 80, which does not exist, so it must show row
    // 79.
    const Picture slide = runOperator("StructureProjection", coordinates(), {{0}, {0.5f}, {1}, {1}, fullOpacity});
    EXPECT_NEAR(7000 / 2, pixelAt(slide, 30, 20)[0], 2);
    EXPECT_NEAR(7900 / 2, pixelAt(slide, 0, 0)[2], 2);

    // The photo over itself, twice as large; the scene in its slot stays as it is.
    setTexture(280, {7, 7, 7}, 200);
    // At double size about the middle, column 90 shows column (90 + 50) / 2 = 70. The result is a
    // quarter of its own red, 9000, and three quarters of 7000. The tolerance of 256 is one step
    // of an 8-bit value.
    const Picture twice =
        runOperator("StructureDouble", coordinates(), {{0}, {1}, {0.5f}, {0.5f}, middle, evenCurve, fullOpacity});
    EXPECT_NEAR(0.25 * 9000 + 0.75 * 7000, pixelAt(twice, 90, 40)[0], 256);
    EXPECT_EQ(7, texture(280).bytes()[0]);
}

TEST_F(Structures, ReachTheEdgesOfThePicture)
{
    // The picture is black and wide, so a strip at the right edge that the flag does not cover
    // would differ from column 2500 of the same row.
    const Picture flag = runOperator("Flags", uniformPicture(3000, 2, 0, 0, 0), {{1 / 31.0f}, {1}, fullOpacity});
    EXPECT_TRUE(std::equal(pixelAt(flag, 2999, 1), pixelAt(flag, 2999, 1) + 3, pixelAt(flag, 2500, 1)));

    // At each quarter of the angle control the light must touch both ends of the middle row and
    // leave its centre dark. The black picture adds nothing of its own.
    for (const float angle : {0.0f, 0.25f, 0.5f, 0.75f}) {
        const Picture frame =
            runOperator("LightBorder", uniformPicture(3000, 9, 0, 0, 0),
                        {{1 / 9.0f}, {0}, {angle}, {1}, {0}, {0.5f}, {0.5f}, evenCurve, fullOpacity});
        EXPECT_GT(pixelAt(frame, 0, 4)[1], 40000) << angle;
        EXPECT_GT(pixelAt(frame, 2999, 4)[1], 40000) << angle;
        EXPECT_LT(pixelAt(frame, 1500, 4)[1], 1000) << angle;
    }
}

TEST_F(Structures, AuraGoesWithTheOpacity)
{
    // The last row sets the opacity to 0 while the light controls are turned up. The result must
    // equal the photo exactly, so no glow may be added outside the blending.
    const Picture photo = testPhoto(60, 40);
    EXPECT_EQ(0,
              largestDifference(photo, runOperator("LightBorder", photo,
                                                   {{0}, {0}, {0}, {1}, {1}, {0.5f}, {0.5f}, evenCurve, {0, 0}})));
}

TEST_F(Structures, LightIsAddedAndTheTonesAreSpreadAgain)
{
    // In 16 bits the texture holds {16384, 8192, 0}. At strength 0.5 half of it is added, which is
    // what the loop below adds by hand.
    setTexture(139, {64, 32, 0}, 16, 6);
    const Picture dark = coordinates();
    Picture lit = dark;
    for (size_t i = 0; i < lit.pixels.size(); ++i)
        lit.pixels[i] += std::array{8192, 4096, 0}[i % 3];
    const Picture result =
        runOperator("StructureLight", dark, {{1}, {0.5f}, {0.5f}, {0.5f}, middle, evenCurve, fullOpacity});
    // The picture lit by hand is run with strength 0, so both sides go through the same spreading
    // of tones and only the addition is compared.
    EXPECT_LE(largestDifference(result, runOperator("StructureLight", lit,
                                                    {{1}, {0}, {0.5f}, {0.5f}, middle, evenCurve, fullOpacity})),
              20);
    // The last pixel has the highest value, 9900 + 8192 = 18092, and must be spread almost to
    // white, while the blue of row 0 stays near black.
    EXPECT_GT(pixelAt(result, 99, 79)[0], 65000);
    EXPECT_LT(pixelAt(result, 0, 0)[2], 500);
}

TEST_F(Structures, SpotShinesDownwards)
{
    const Picture spot = runOperator("StructureSpot", uniformPicture(100, 100, 0, 0, 0),
                                     {{0}, {0.33f}, {0.5f}, {1}, {0}, middle, white, fullOpacity});
    EXPECT_GT(pixelAt(spot, 50, 60)[1], 20000);
    // Columns 42 and 57 lie equally far from 49.5, the middle of columns 0 to 99, so the cone of
    // light must be about equal there. The pixel checked next lies above the middle and to the
    // side, where no light may fall.
    EXPECT_NEAR(pixelAt(spot, 42, 60)[1], pixelAt(spot, 57, 60)[1], 500);
    EXPECT_EQ(0, pixelAt(spot, 75, 40)[1]);
}

TEST_F(Structures, CubesLeaveNoGapWithoutABorder)
{
    const Picture plain = uniformPicture(90, 70, 30000, 30000, 30000);
    for (int size = 0; size < 8; ++size) {
        const auto darkestAndBrightest = [&](float border) {
            // The extra 0.01 lifts the control just above the step for this size, so that rounding
            // cannot drop it to the size below.
            const Picture cubes =
                runOperator("Cubify", plain, {{(float(size) + 0.01f) / 7}, {0}, {border}, evenCurve, fullOpacity});
            // For a named range this returns copies of the two values, so they outlive the local
            // picture.
            return std::ranges::minmax(cubes.pixels);
        };
        // Faces are a quarter darker or brighter than 30000. A gap between cubes would be black
        // and pull the minimum down to 0, as the border does on purpose in the third check.
        EXPECT_NEAR(22500, darkestAndBrightest(0).min, 2) << size;
        EXPECT_NEAR(37500, darkestAndBrightest(0).max, 2) << size;
        EXPECT_EQ(0, darkestAndBrightest(0.125f).min) << size;
    }
    // The cube of ten by ten pixels around (30, 22) has one colour, or with transparency those of the picture.
    const auto leftFace = [](float transparency, int x) {
        // The picture is a temporary that lives until the end of this expression, so the red value
        // is copied out here instead of returning the pointer.
        return pixelAt(
            runOperator("Cubify", coordinates(), {{1.01f / 7}, {transparency}, {0}, evenCurve, fullOpacity}), x,
            22)[0];
    };
    // Columns 25 to 34 have a mean red of (2500 + 3400) / 2 = 2950. With full transparency column
    // 26 shows its own 2600.
    EXPECT_NEAR(2950, leftFace(0, 26), 2);
    EXPECT_NEAR(2600, leftFace(1, 26), 2);
}

TEST_F(Structures, DustDarkensOrBrightensItsSquare)
{
    setTexture(67, {64, 64, 64}, 512, 6);
    const Picture plain = uniformPicture(200, 200, 8000, 8000, 8000);
    const auto pixelsOf = [&](int value, float strength) { // one particle of ten pixels
        const Picture dusty =
            runOperator("StructureDust", plain, {{1}, {0}, {0.25f}, {strength}, {0}, middle, fullOpacity});
        // The count is over channel values, and a grey pixel contributes three of them.
        return std::ranges::count(dusty.pixels, value) / 3;
    };
    // The texture is 16384 in 16 bits. At strength 1 it multiplies, 8000 * 64 / 256 = 2000, at 0
    // it brightens, and at 0.5 the particle cannot be seen.
    EXPECT_EQ(100, pixelsOf(2000, 1));
    EXPECT_EQ(100, pixelsOf(8000 + 65000 - 16384, 0));
    EXPECT_EQ(200 * 200, pixelsOf(8000, 0.5f));
}

TEST_F(Structures, ChanceDependsOnlyOnTheControls)
{
    const Picture photo = testPhoto(400, 300), map = testDepthMap(100, 80);
    const struct
    {
        const char* name;
        Rows rows;
        int variedRow;
    } cases[]{
        {"StructureDust", {{0}, {1}, {0.8f}, {1}, {0.5f}, middle, fullOpacity}, 4},
        {"StructureFirework", {{0}, {1}, {0.5f}, {0.5f}, {0.5f}, {0.5f}, {0.5f}, middle, fullOpacity}, 6},
        {"3dstructure", {{0}, {0.5f}, {0.5f}, {0.2f}, {0.3f}, {0.9f}, fullOpacity}, 3},
        {"3dsnowcover", {{1}, {0.02f}, {0.25f}, {1}, {0.5f}, fullOpacity}, 1},
    };
    const int threads = MP_UI_GetThreadCount();
    // The case is copied, not referenced, because its rows are changed below.
    for (auto [name, rows, variedRow] : cases) {
        MP_UI_Init("", 1); // which also frees the textures
        MP_setRandomSeed(77);
        const Picture alone = runOperator(name, photo, rows, nullptr, &map);
        // An operator that draws random numbers must leave the global seed as it found it.
        EXPECT_EQ(77, MP_getRandomSeed()) << name;
        MP_UI_Init("", 8);
        // The seed is not set to 77 again for eight threads, so equal pictures show that neither
        // the thread count nor earlier draws have an influence.
        EXPECT_EQ(0, largestDifference(alone, runOperator(name, photo, rows, nullptr, &map))) << name;
        // A small step of one control must scatter things anew; without this check an operator
        // that ignores its controls would pass.
        rows[variedRow][0] += 0.02f;
        EXPECT_GT(largestDifference(alone, runOperator(name, photo, rows, nullptr, &map)), 2000) << name;
    }
    // The thread count is global, so later tests need it back.
    MP_UI_Init("", threads);
}

// ---- On the depth map

TEST_F(Structures, SpritesKeepToTheirBandAndBehindWhatIsNearer)
{
    // Depth is read from green, so indices 4 and 7 are the green values of the second and third
    // pixel. Stretched over 150 columns, each map pixel covers 50, and the middle band is columns
    // 50 to 99.
    Picture map = uniformPicture(3, 1, 0, 0, 0); // far, in the middle, near
    map.pixels[4] = 32768;
    map.pixels[7] = 65535;
    const Picture plain = uniformPicture(150, 40, 32768, 32768, 32768);
    const struct
    {
        int type;
        float intensity;
        // For type 0 this is one multiplication, 32768 * 200 / 256 = 25600, however many sprites
        // overlap. For type 2 the sum 32768 + 51200 is cut off at 65535.
        int green; // where many sprites lie
    } styles[]{{0, 1, 200 * 128}, {2, 1, 65535}, {6, 1, 200 * 192}};
    for (const auto& [type, intensity, green] : styles) {
        setTexture(180 + type, {200, 200, 200}, 512, 6);
        const Picture strewn =
            runOperator("3dstructure", plain,
                        {{float(type) / 12}, {0.5f}, {0.1f}, {1}, {0.2f}, {intensity}, fullOpacity}, nullptr, &map);
        EXPECT_NEAR(green, pixelAt(strewn, 75, 20)[1], 2) << type;
        // Column 47 belongs to the far third and may be covered by a sprite's edge, column 38 is
        // out of reach, and column 100 is already the near third, which hides sprites behind it.
        EXPECT_NE(32768, pixelAt(strewn, 47, 20)[1]) << type; // they reach over what is farther
        EXPECT_EQ(32768, pixelAt(strewn, 38, 20)[1]) << type;
        EXPECT_EQ(32768, pixelAt(strewn, 100, 20)[1]) << type;
    }
}

TEST_F(Structures, SpritesHaveNoPinkFringe)
{
    setTexture(180, 512, 6, [](int x, int y) {
        return (x / 5 + y / 7) % 2 ? Bytes{255, 0, 255} : Bytes{90, 90, 90};
    });
    const Picture plain = uniformPicture(60, 40, 50000, 50000, 50000), map = testDepthMap(30, 20);
    const Picture strewn =
        runOperator("3dstructure", plain, {{0}, {0.5f}, {1}, {0.1f}, {0.3f}, {1}, fullOpacity}, nullptr, &map);
    EXPECT_GT(largestDifference(plain, strewn), 10000);
    // Photo and grey blocks have equal red and green, while magenta has full red and no green. Any
    // trace of it, even from interpolation at a block's edge, makes the two differ.
    for (size_t i = 0; i < strewn.pixels.size(); i += 3)
        ASSERT_EQ(strewn.pixels[i], strewn.pixels[i + 1]) << i;
}

TEST(Snowfall, AgreesWithAPlainLoop)
{
    const Picture map = testDepthMap(70, 90);
    // A wide, a tall and a tiny picture, none in the proportions of the map.
    for (const auto& [width, height] : {std::pair{700, 450}, {130, 1000}, {9, 3}}) {
        const DepthMap scene(operatorParams({}, &map), width, height);
        const std::vector<Flake> flakes = snowfall(scene, width, height, 20000, [](float) { return true; });
        // Two empty lists would be equal too, so some flakes are demanded first.
        EXPECT_GT(flakes.size(), 5u);
        EXPECT_TRUE(flakes == plainSnowfall(scene, width, height, 20000)) << width << " x " << height;
    }
}
