// What holds for all operators that prepare, denoise, sharpen and smooth.

#include "core/dispatcher.h"
#include "core/operator_registry.h"
#include "core/progress.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "support/speckled.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>

// These must stand before the tables below, which copy them while the program starts; within a
// file, initialisation follows the order of definition.
static const std::vector<float> layer{0, 100}, layerAt70{0, 70}, sky{0, 0, 0.39f, 0.50f, 0.74f},
    identity{1, 0, 0, 0, 1, 0, 0, 0, 1};

// One operator with the settings to test it with. The name lacks the prefix MP_calcPixel, which is
// put in front where the registry or the manager is asked.
struct Operator
{
    const char* name;
    Rows controls; // without blend mode and opacity, which follow if there are any
    bool hasLayer = true;

    // Builds the complete rows; operators with hasLayer false ignore `blend`, since they have no
    // such row.
    Rows rows(const std::vector<float>& blend) const
    {
        Rows all = controls;
        if (hasLayer)
            all.push_back(blend);
        return all;
    }
};
// An entry here takes part in the test of equal pixels, in that of small pictures and failures,
// and in that of stopping. An operator that alters an even picture belongs in the second table,
// which the first of these tests leaves out.
static const std::vector<Operator> operators{
    {"CombinedPrePass", {{0.4f}, {0}, {1, 1, 1}, identity, identity}, false},
    {"DeNoiseMinMax", {{0.5f}, evenCurve}},
    {"DeNoiseMedian", {{0.5f}, evenCurve}},
    {"DeNoiseAverage", {{0.1f}, evenCurve}},
    {"SubDeNoiseAverage", {{0.7f}, {0.6f}}, false},
    {"DeNoiseGapfill", {{0.25f}, {0.3f}, {0.5f}, evenCurve}},
    {"DeNoiseVariance", {{0.2f}, {0.25f}, evenCurve}},
    {"DeNoiseIterative", {{0.2f}, {0.334f}, {0.25f}, evenCurve}},
    {"DeNoiseHD", {{0.3f}, {0.223f}, evenCurve}},
    {"DeNoiseLumHD", {{0.3f}, {0.223f}, evenCurve}},
    {"DeNoiseLumClassHD", {{0.3f}, {0.223f}, evenCurve}},
    {"DeNoiseLumIterHD", {{0.3f}, {0.223f}, {0.05f}, evenCurve}},
    {"DeNoiseLumUHD", {{0.3f}, {0}, evenCurve}},
    {"DeNoiseBanding", {{0.1f}, {0.5f}, evenCurve}},
    {"DeNoiseColor", {{1}, {1}, evenCurve}},
    {"DeNoiseFlatten", {{1}, {0.75f}, evenCurve}},
    {"DeNoiseRecover", {{1}, {0.5f}, evenCurve}},
    {"ColorClouds", {{0.1f}, {0.5f}, evenCurve}},
    {"Sharpen", {{0.5f}, evenCurve}},
    {"SubSharpen", {{0.5f}, {0.5f}}, false},
    {"HDSharpen", {{0.5f}, {0.223f}, evenCurve}},
    {"HDLumSharpen", {{0.5f}, {0.223f}, evenCurve}},
    {"UHDLumSharpen", {{0.5f}, {0}, evenCurve}},
    {"ImageSmooth", {{0.1f}, {0.25f}, evenCurve}},
    {"ChannelSmooth", {{0.1f}, {0.5f}, {0.7f}, {0.9f}}},
    {"SkySmooth", {{0.1f}, {0.5f}, sky}},
    {"ColorSmooth", {{0.1f}, {0.5f}, sky}},
    {"ChromaticAberration", {{0.4f}, {0.5f}}},
};
// These change even pictures.
static const std::vector<Operator> others{
    {"ReExposePicture", {{0.5f}, {0.7f}}, false},
    {"SyntheticExposePicture", {{0.7f}}, false},
    {"RAWGeometry", {{0.6f}, {0.6f}, {0.4f}, {0.7f}, {0}, {0.5f}, {0.5f, 0.5f}, {0.5f, 0.5f}, {1}}, false},
    {"GaussSmooth", {{0.5f}}},
    {"GaussAura", {{0.5f}, {0.5f}, {0.2f}}},
};

// Photos from 8-bit files hold multiples of 256, and screens show the high byte: one unit less is a level less.
TEST(Cleaning, EqualPixelsStayEqual)
{
    // Demands exact equality. Level 57 is 14592; a loss of a single unit gives 14591, whose high
    // byte is 56, so a tolerance of even 1 would hide a visible step.
    for (const Operator& op : operators)
        for (const int level : {0, 1, 13, 57, 128, 200, 255})
            for (const bool tinted : {false, true}) {
                // Tinted pictures differ in green: at level 57 it is 99 * 256 = 25344 beside 14592
                // in red and blue. At level 255 it is 0, the strongest contrast of the series.
                const uint16_t grey = uint16_t(level * 256), other = uint16_t((255 - level) / 2 * 256);
                const Picture flat = uniformPicture(20, 14, grey, tinted ? other : grey, grey);
                // Odd levels are blended at opacity 70, even ones at 100, so rounding in the
                // blending is covered without doubling the number of runs.
                const Rows rows = op.rows(level % 2 ? layerAt70 : layer);
                EXPECT_EQ(0, largestDifference(flat, runOperator(op.name, flat, rows)))
                    << op.name << " at level " << level << (tinted ? ", tinted" : "");
            }
}

// Radius 0 is the nine pixels. The two that take every fourth pixel see one to the left and one to the right.
TEST(Cleaning, GiveTheValuesWorkedOutForANoisyPixel)
{
    MP_UI_Init("", MP_UI_GetThreadCount());
    const std::vector<float> mostly = curveOfHeights({0.8f, 0.8f, 0.8f, 0.8f, 0.8f, 0.8f});
    // The two lines for DeNoiseGapfill differ only in the first slider. At 0.02 red comes out as
    // 31800, the value that the limited sharpening at the end of the test also leaves as it was.
    const struct
    {
        Operator op;
        int after[3];
    } cases[] = {
        {{"DeNoiseGapfill", {{0.04f}, {0}, {0.3f}, mostly}}, {31976, 23032, 15940}},
        {{"DeNoiseGapfill", {{0.02f}, {0}, {0.3f}, mostly}}, {31800, 22600, 16700}}, // then it is an edge
        {{"DeNoiseVariance", {{0}, {0.25f}, mostly}}, {31778, 22814, 16126}},
        {{"DeNoiseBanding", {{0}, {0.5f}, mostly}}, {31813, 22811, 16225}},
        {{"ColorClouds", {{0}, {0.3f}, mostly}}, {31953, 22953, 16195}},
        {{"DeNoiseColor", {{0.5f}, {0.7f}, mostly}}, {32245, 22598, 16257}},
        {{"DeNoiseFlatten", {{0}, {0.75f}, mostly}}, {31593, 22453, 16591}},
        {{"DeNoiseRecover", {{0.17f}, {0.9f}, mostly}}, {32423, 22915, 16872}},
        {{"ChannelSmooth", {{0}, {0.3f}, {0.6f}, {0.9f}}}, {31790, 22809, 15861}},
        {{"SubSharpen", {{0.5f}, {0.6f}}, false}, {32067, 22790, 16840}},
    };
    // Far brighter than the speckled picture, so an operator that reads the wrong one of its two
    // inputs misses the expected values by thousands.
    const Picture original = uniformPicture(9, 3, 60000, 60000, 60000);
    for (const auto& [op, after] : cases) {
        const std::string name = std::string("MP_calcPixel") + op.name;
        Picture picture = speckled();
        // A reference, not a copy: without needsOriginal, source and target are the same memory
        // and the operator works in place. With it, the target holds the picture to be changed and
        // the source the original.
        const Picture& source = findOperator(name)->needsOriginal ? original : picture;
        MP_Params params = operatorParams(op.rows(layer));
        // Calls the manager directly, because source and target may be different pictures here.
        // The size 9 x 3 has to match speckled().
        EXPECT_EQ(0, OpenCLManager::instance()->executeKernel(
                         {name.c_str(), 9, 3, source.pixels.data(), picture.pixels.data(), params}));
        for (size_t c = 0; c < 3; ++c)
            EXPECT_NEAR(after[c], picture.pixels[3 * middleOfSpeckled + c], 3) << op.name << ", channel " << c;
    }

    // Limits the sharpening to a corner that does not contain the middle pixel. With the same two
    // sliders and no limit, red became 32067 above; here it must remain 31800.
    const std::vector<float> cornerOnly{1, 0.1f, 0.1f, 0, 1, 1, 0, 0};
    const Picture limited = runOperator("SubSharpen", speckled(), {{0.5f}, {0.6f}, cornerOnly});
    EXPECT_EQ(31800, limited.pixels[3 * middleOfSpeckled]);
}

// Smaller than any neighbourhood, in place and not, and without memory: the picture is whole or as it was.
TEST(Cleaning, SmallPicturesAndFailuresAreSafe)
{
    // Large enough for the operators to ask for working memory; the tiny pictures below test the
    // borders instead.
    const Picture photo = testPhoto(300, 40);
    std::vector<Operator> all = operators;
    all.insert(all.end(), others.begin(), others.end());
    for (const Operator& op : all) {
        ASSERT_TRUE(findOperator(std::string("MP_calcPixel") + op.name)) << op.name;
        for (const auto& [width, height] : {std::pair{1, 1}, {1, 7}, {7, 1}, {2, 3}, {5, 4}})
            for (const int panorama : {0, 1}) {
                MP_UI_SetPanoramaMode(panorama);
                Picture picture = randomPicture(width, height);
                // The separate result is made before the picture is overwritten. If an operator in
                // place took neighbours that it had already changed, the two would differ.
                const Picture apart = runOperator(op.name, picture, op.rows(layer));
                EXPECT_EQ(0, runOperatorInPlace(op.name, picture, op.rows(layer)));
                EXPECT_EQ(0, largestDifference(apart, picture)) << op.name << ' ' << width << " x " << height;
            }
        // The setting is shared by the whole process, so it goes back to 0 before the failures are
        // tried and before other tests run.
        MP_UI_SetPanoramaMode(0);

        // Lets the first request for memory fail, then the second, and so on, until the operator
        // needs fewer than `request` and succeeds. With two requests, rounds 1 and 2 must report
        // MP_OUTOFMEMORY and round 3 ends the loop; an operator without requests ends it at once.
        for (int request = 1;; ++request) {
            // A fresh copy in every round, since the last, successful one changes it.
            Picture picture = photo;
            failScratchRequest(request);
            const int result = runOperatorInPlace(op.name, picture, op.rows(layer));
            // Switched off before the result is looked at, so that the failure cannot hit a later
            // call.
            failScratchRequest(0);
            if (result == MP_SUCCESS)
                break;
            EXPECT_EQ(MP_OUTOFMEMORY, result);
            EXPECT_EQ(0, largestDifference(photo, picture)) << op.name << ", request " << request;
        }
    }
}

namespace {
// Stops the calculation as soon as it hears of progress.
struct Stopper : ProgressReceiver
{
    // Sets the shared abort flag from within the calculation that reports. The calculation has to
    // look at the flag itself; nothing is interrupted by force.
    void receive(const SMessage&, float) override { MP_UI_SetAbort(1); }
    void setTitle(const QString&) override {}
    void finish() override {}
};
} // namespace

TEST(Cleaning, WhoeverStopsKeepsWhatWasNotReached)
{
    const int threads = MP_UI_GetThreadCount();
    // A single thread, so that no other one can be working on the last row when the first report
    // arrives.
    MP_UI_Init("", 1);
    MP_UI_SetTimingLog(0);
    const Picture photo = testPhoto(60, 1400);
    // Index of the first value of the last row: 1399 rows of 180 values, 251820.
    const size_t lastRow = photo.pixels.size() - 60 * 3;
    Stopper stopper;
    // The receiver is a local object and only its address is passed on. It must be signed off
    // before the test ends, which the call with nullptr does.
    listenToProgress(&stopper, 1);
    std::vector<Operator> all = operators;
    // Skips just the first entry of the second table, so ReExposePicture has to remain at its
    // head.
    all.insert(all.end(), others.begin() + 1, others.end()); // a change of exposure is too short to be stopped
    for (const Operator& op : all) {
        Picture picture = photo;
        MP_Params params = operatorParams(op.rows(layer));
        const std::string name = std::string("MP_calcPixel") + op.name;
        // Passed as source and target alike, so a row that was not reached still holds the photo.
        // Being stopped is no error: the call returns 0.
        uint16_t* const pixels = picture.pixels.data();
        EXPECT_EQ(0,
                  OpenCLManager::instance()->executeKernel({name.c_str(), 60, 1400, pixels, pixels, params, {1}}));
        // Shows that the operator reported progress at all; without a report nothing would have
        // stopped it.
        EXPECT_EQ(1, MP_UI_GetAbort()) << op.name;
        // Left at 1, the flag would also stop the next operator.
        MP_UI_SetAbort(0);
        EXPECT_TRUE(
            std::equal(photo.pixels.begin() + lastRow, photo.pixels.end(), picture.pixels.begin() + lastRow))
            << op.name;
    }
    listenToProgress(nullptr, 1);
    MP_UI_Init("", threads);
}

// A sheet to look at: less noise, firm edges, no tiles, seams or borders.
TEST(Cleaning, SheetOfOperators)
{
    const Picture photo = testPhoto();
    // Six points, each a position and a height: the curve climbs from 0 at the dark end to 1
    // between 0.4 and 0.6 and falls back to 0 at the bright end.
    const std::vector<float> midtones{0, 0, 0.2f, 0.8f, 0.4f, 1, 0.6f, 1, 0.8f, 0.8f, 1, 0};
    const struct
    {
        const char* caption;
        const char* name;
        Rows rows;
    } calls[] = {
        {"Sharpen", "Sharpen", {{0.5f}, evenCurve, layer}},
        {"HDLumSharpen", "HDLumSharpen", {{0.5f}, {0.223f}, evenCurve, layer}},
        {"SkySmooth", "SkySmooth", {{0.25f}, {0.5f}, sky, layer}},
        {"DeNoiseMinMax", "DeNoiseMinMax", {{0.5f}, evenCurve, layer}},
        {"ChromaticAberration", "ChromaticAberration", {{0.4f}, {0.5f}, layer}},
        {"ImageSmooth, as on a large photo", "ImageSmooth", {{0.05f}, {0.25f}, evenCurve, layer}},
        {"GaussAura", "GaussAura", {{0.2f}, {0.5f}, {0}, layer}},
        {"Loading: hot pixels", "DeNoiseMedian", {{1}, evenCurve, layer}},
        {"Loading: quality normal", "CombinedPrePass", {{0.3f}, {0}, {1, 1, 1}, identity, identity}},
        {"Loading: dark areas", "CombinedPrePass", {{0.3f}, {1}, {1, 1, 1}, identity, identity}},
        {"Loading: quality high", "DeNoiseLumHD", {{0.4f}, {0.112f}, midtones, layer}},
        {"Optimizer: denoise", "DeNoiseLumHD", {{0.3f}, {0.112f}, evenCurve, layer}},
        {"Optimizer: sharpness", "HDLumSharpen", {{0.3f}, {0.112f}, evenCurve, layer}},
        {"Stack: sharpen", "Sharpen", {{0.25f}, evenCurve, layer}},
    };
    std::vector<SheetEntry> sheet{{"photo", photo}};
    for (const auto& call : calls) {
        sheet.push_back({call.caption, runOperator(call.name, photo, call.rows)});
        // The picture just added must differ somewhere by more than 256, one level of an 8-bit
        // screen; otherwise the sheet would show the same photo twice.
        EXPECT_GT(largestDifference(photo, sheet.back().picture), 256) << call.caption;
    }
    // The second run takes the output of the first as its input. It is made only to be looked at,
    // with no check of its own.
    Picture stack = runOperator("DeNoiseMinMax", photo, {{0.3f}, evenCurve, layer});
    runOperatorInPlace("DeNoiseMinMax", stack, {{0.3f}, evenCurve, layer});
    sheet.push_back({"Stack: denoise twice", stack});
    // Four pictures in a row: the photo, one for every entry of `calls`, and the stack.
    savePictureSheet("cleaning", sheet, 4);
}
