// The textures that the program draws. Each family leaves a sheet in sheets/ of the working directory: look at
// them.

#include "core/pictures/resampling.h"
#include "operators/textures/families.h"
#include "operators/textures/library.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>
#include <map>
#include <QFile>
#include <QXmlStreamReader>

namespace {

Picture pictureOf(int slot)
{
    const TexturePicture made = texture(slot);
    Picture picture = uniformPicture(made.width, made.height, 0, 0, 0);
    // words() is null for a texture of 8 bits, whose bytes are then scaled up. They reach 65280 at
    // most, so a check for 65535 can hold for 16-bit textures only.
    for (size_t i = 0; i < picture.pixels.size(); ++i)
        picture.pixels[i] = made.words() ? made.words()[i] : uint16_t(made.bytes()[i] * 256);
    return picture;
}

int valueAt(const Picture& picture, int x, int y, int channel = 1)
{
    return picture.pixels[(size_t(y) * picture.width + x) * 3 + channel];
}

double meanGreen(const Picture& picture)
{
    double total = 0;
    for (size_t i = 1; i < picture.pixels.size(); i += 3)
        total += picture.pixels[i];
    return total / 65535 / picture.width / picture.height;
}

// Red and blue hold slopes around 32768, which stands for level. 36864 is 4096 above it and gives
// 1 / 16; the largest possible result is 0.5, from a 0.
double steepestSlope(const Picture& picture)
{
    int steepest = 0;
    for (size_t i = 0; i < picture.pixels.size(); i += 3)
        steepest =
            std::max({steepest, std::abs(picture.pixels[i] - 32768), std::abs(picture.pixels[i + 2] - 32768)});
    return steepest / 65536.0;
}

// How much the last column (or row) differs from the first, over the most that any other two neighbours do
double seam(const Picture& picture, bool ofRows)
{
    // steps[i] sums the differences in green between line i and the next. The modulo makes the
    // last step the one from the last line back to the first, as where two tiles meet. A picture
    // of one colour gives 0 / 0, which is not a number and fails the comparison in check().
    const int lines = ofRows ? picture.height : picture.width;
    std::vector<double> steps(lines);
    for (int y = 0; y < picture.height; ++y)
        for (int x = 0; x < picture.width; ++x)
            steps[ofRows ? y : x] +=
                std::abs(valueAt(picture, x, y) -
                         (ofRows ? valueAt(picture, x, (y + 1) % lines) : valueAt(picture, (x + 1) % lines, y)));
    return steps.back() / *std::max_element(steps.begin(), steps.end() - 1);
}

int brightestOutsideTheCircle(const Picture& picture)
{
    int brightest = 0;
    // Coordinates are doubled to keep pixel centres whole. At a width of 512 the corner gives 2 *
    // 511 * 511, more than 512 * 512, and lies outside; the middle of the left edge gives 511 *
    // 511 + 1 and lies inside.
    for (int y = 0; y < picture.height; ++y)
        for (int x = 0; x < picture.width; ++x)
            if (squared(float(2 * x + 1 - picture.width)) + squared(float(2 * y + 1 - picture.height)) >
                squared(float(picture.width)))
                brightest = std::max(
                    {brightest, valueAt(picture, x, y, 0), valueAt(picture, x, y, 1), valueAt(picture, x, y, 2)});
    return brightest;
}

// What operators rely on
struct Promise
{
    bool tiles = false;
    double mean = 0, slope = 0; // 0: any
    // Black outside the circle that touches the left and right sides
    bool isTurned = false;
};
// Keyed by the name of the family. Values stand in the order tiles, mean, slope; a family that
// isn't listed is still checked for its sizes and for pictures that are too alike.
const std::map<std::string, Promise> promises{
    {"cloth", {true, 0.55}},
    {"linen", {true, 0.55}},
    {"cracks", {true, 0.55}},
    {"stone", {true, 0.4}},
    {"paper", {true, 0.67}},
    {"metal", {true, 0.5, 1 / 16.0}},
    {"waves", {true, 0.5, 1 / 16.0}},
    {"puzzle", {true, 0, 0.5}},
    {"glass", {true, 0, 0.25}},
    {"chalk", {true}},
    {"fog", {true}},
    {"glows", {.isTurned = true}},
    {"fireworks", {.isTurned = true}},
    {"cones", {.isTurned = true}},
};

void check(const Picture& picture, const Promise& promise)
{
    // The seam may be a tenth stronger than the strongest step inside the picture.
    if (promise.tiles) {
        EXPECT_LT(seam(picture, false), 1.1);
        EXPECT_LT(seam(picture, true), 1.1);
    }
    if (promise.mean > 0) {
        EXPECT_NEAR(promise.mean, meanGreen(picture), 0.01);
    }
    if (promise.slope > 0) {
        EXPECT_NEAR(promise.slope, steepestSlope(picture), 0.005);
    }
    if (promise.isTurned) {
        EXPECT_EQ(0, brightestOutsideTheCircle(picture));
    }
}

} // namespace

TEST(TextureFamilies, AreDrawnAsTheOperatorsNeedThem)
{
    size_t promisesChecked = 0;
    for (const TextureFamily& family : textureFamilies()) {
        const auto promise = promises.find(family.name);
        promisesChecked += promise != promises.end();
        std::vector<SheetEntry> sheet(family.count);
        // Each call fills its own element of the sheet, so their order doesn't matter. A failed
        // ASSERT leaves this one call and not the test; its element then stays empty and fails the
        // comparison of pairs below as well.
        forEach(family.count, [&](int number) {
            const int slot = family.firstSlot + number;
            SCOPED_TRACE(testing::Message() << family.name << " " << slot);
            const TexturePicture made = texture(slot);
            ASSERT_EQ(std::tuple(family.width, family.height, family.bits * 3 / 8, int(family.kind)),
                      std::tuple(made.width, made.height, made.bytesPerPixel, made.kind));
            const Picture picture = pictureOf(slot);
            // picture is a copy, so the texture can go before the next ones pile up in memory.
            freeTexture(slot);
            if (promise != promises.end())
                check(picture, promise->second);
            // Rounds up, so that no picture on the sheet is wider than 384: 1024 is divided by 3
            // and becomes 341, while 384 stays as it is.
            const int reduction = (picture.width + 383) / 384;
            Picture small = uniformPicture(picture.width / reduction, picture.height / reduction, 0, 0, 0);
            resizePicture(picture.width, picture.height, picture.pixels.data(), small.width, small.height,
                          small.pixels.data());
            sheet[number] = {std::to_string(slot), small};
        });
        for (size_t i = 0; i < sheet.size(); ++i)
            for (size_t k = 0; k < i; ++k)
                EXPECT_GT(largestDifference(sheet[i].picture, sheet[k].picture), 3000)
                    << sheet[i].caption << " and " << sheet[k].caption;
        savePictureSheet(family.name, sheet, std::min(family.count, 7));
    }
    // Fails when a name in promises fits no family, whose promise would otherwise go unchecked
    // without a word.
    EXPECT_EQ(promises.size(), promisesChecked);
}

TEST(TextureFamilies, FillTheSlidersOfTheDefinitions)
{
    QFile file(":/operators/PPOperators.xml");
    ASSERT_TRUE(file.open(QIODevice::ReadOnly));
    int sliders = 0;
    for (QXmlStreamReader xml(&file); !xml.atEnd(); xml.readNext()) {
        if (!xml.isStartElement() || xml.attributes().value("hastexture") != u"1")
            continue;
        ++sliders;
        // Both ends must lie in one family, or the slider would run into textures of another kind.
        // The test for null comes first, since two unknown slots would compare as equal.
        const TextureFamily* const family = textureFamilyOf(xml.attributes().value("min").toInt());
        EXPECT_TRUE(family && family->hasSlider && family == textureFamilyOf(xml.attributes().value("max").toInt()))
            << "line " << xml.lineNumber();
    }
    EXPECT_GT(sliders, 0);
}

TEST(TextureFamilies, KeepTheThingsOfAnAtlasApart)
{
    const auto forRims = [](int slot, const auto& expect) {
        const Picture atlas = pictureOf(slot);
        // The atlas is 512 pixels square with 4 by 4 fields of 128. The rims are the first and
        // last line of each field, such as 127 and 128 where two meet; each is walked once as a
        // column and once as a row.
        for (int along = 0; along < 512; ++along)
            for (const int rim : {0, 127, 128, 255, 256, 383, 384, 511})
                ASSERT_TRUE(expect(&atlas.pixels[(along * 512 + rim) * 3]) &&
                            expect(&atlas.pixels[(rim * 512 + along) * 3]))
                    << slot;
    };
    for (int slot = 61; slot <= 67; ++slot)
        forRims(slot, [](const uint16_t* pixel) { return pixel[1] == 65535; });
    for (int slot = 180; slot <= 194; ++slot)
        forRims(slot,
                [](const uint16_t* pixel) { return pixel[0] == 65535 && pixel[1] == 0 && pixel[2] == 65535; });

    const Picture flakes = pictureOf(32);
    // Fields of 64 pixels, 8 across and 10 down. The black margin grows by 3 pixels with each row
    // of fields: none is asked of the top row, while 27 in the last leave 10 by 10 pixels for the
    // flake.
    for (int y = 0; y < 640; ++y)
        for (int x = 0; x < 512; ++x)
            ASSERT_TRUE(std::min({x % 64, 63 - x % 64, y % 64, 63 - y % 64}) >= 3 * (y / 64) ||
                        valueAt(flakes, x, y) == 0)
                << x << ", " << y;
}
