/*
 * Tests focus stacking from the photos to the finished picture and its depth map. The fixtures
 * choose the stacking operator, switch the preview mode off and add generated photos that are
 * sharp in known places; calculateResult then fills weight maps, picture and depth. An observer
 * sees the operators as they run and can make one fail by returning an error code. It is global
 * and often refers to local variables, so each test that sets one removes it again with an empty
 * function.
 */
#include "core/dispatcher.h"
#include "core/settings.h"
#include "model/series/exposure_series.h"
#include "support/focus_slices.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"

#include <cmath>
#include <gtest/gtest.h>
#include <mutex>
#include <numeric>
#include <QScopedValueRollback>

namespace {

class Stacking : public testing::Test
{
protected:
    // Members are initialised before this body runs, so the preview mode is already off and the
    // slices exist when the photos are added.
    Stacking()
    {
        chooseFocusStacking(series);
        series.m_fParameters[0][0] = 0.3f; // small neighbourhoods
        series.m_fParameters[4][0] = 0;    // hard edges between the photos
        series.m_Stacking.weighedBlackWhite = false;
        series.m_Stacking.depthSmoothing = 0;
        addPictures(series, slices.photos);
    }

    // Cuts out one of the equally high bands, without inset rows at its top and bottom, where
    // neighbouring photos mix. Twice the inset must be less than the height of a band.
    Picture bandOf(const Picture& picture, int band, int inset) const
    {
        const int height = slices.bandHeight(), first = band * height + inset, end = (band + 1) * height - inset;
        const size_t row = size_t(picture.width) * 3;
        return {
            picture.width, end - first, {picture.pixels.begin() + first * row, picture.pixels.begin() + end * row}};
    }

    // Sets the flag at once and restores it at the end of the test. As the first member it is
    // destroyed last, after the series.
    const QScopedValueRollback<bool> fullSize{getProgramState()->m_bPreviewMode, false};
    const FocusSlices slices = focusSlices();
    CExposureSeries series;
};

TEST_F(Stacking, takesEachBandFromThePhotoThatIsSharpThere)
{
    // With false as the first argument it calculates only if something has changed since the
    // stored state; true calculates in any case. The second limits the work to the current size.
    ASSERT_TRUE(series.calculateResult(false, true));
    const Picture stack = toPicture(series.full());
    // A sheet to look at; no check below depends on it.
    savePictureSheet("stack", {{"sharp scene", slices.sharp},
                               {"first photo", slices.photos[0]},
                               {"stack", stack},
                               {"depth",
                                {stack.width,
                                 stack.height,
                                 {series.m_pDepthMap.get(), series.m_pDepthMap.get() + stack.pixels.size()}}}});

    // Stacking ends with a sharpening of strength 0.25, so the sharp scene has to go through the
    // same step before the two can be compared.
    const Picture expected = runOperator("Sharpen", slices.sharp, {{0.25f}, evenCurve, {0, 100}});
    // Higher than 16 bits can reach, so the first band passes with whatever depth it has. Each
    // further band must be darker than the one before by more than 10000.
    double depthBefore = 80000;
    for (int band = 0; band < 4; ++band) {
        EXPECT_GT(closeness(bandOf(stack, band, 12), bandOf(expected, band, 12)), 35) << band;

        const Picture depth = bandOf(
            {stack.width, stack.height, {series.m_pDepthMap.get(), series.m_pDepthMap.get() + stack.pixels.size()}},
            band, 12);
        double sum = 0;
        // The depth is in the second channel, hence the start at 1. Only a third of the values is
        // added up, so the sum is multiplied by 3 before the division.
        for (size_t i = 1; i < depth.pixels.size(); i += 3)
            sum += depth.pixels[i];
        const double mean = sum * 3 / double(depth.pixels.size());
        EXPECT_LT(mean, depthBefore - 10000) << band;
        depthBefore = mean;
    }
}

TEST_F(Stacking, calculatesOnlyWhatHasChanged)
{
    int operators = 0;
    // Returning std::nullopt lets the operator run as usual, so this observer only counts.
    observeOperators([&](const OperatorRun&) { return ++operators, std::nullopt; });
    series.storeCalcState();
    EXPECT_FALSE(series.calculateResult(false, true));
    EXPECT_EQ(operators, 0);
    EXPECT_TRUE(series.calculateResult(false, true)); // the comparison has used up the stored state

    // The changes pile up, as none is undone. Fewer photos must come last, because the others need
    // exposures up to index 3. The last control is there so that a comparison of only some of the
    // parameters would be noticed.
    const std::pair<const char*, std::function<void()>> changes[] = {
        {"weight", [&] { series.m_Exposures[1]->m_fGlobalWeight = 0.5f; }},
        {"active", [&] { series.m_Exposures[3]->m_bActive = false; }},
        {"order", [&] { series.swapExposures(0, 1); }},
        {"operator", [&] { series.m_sKernel = "MP_calcPixelHDRfocusstacklum"; }},
        {"last control", [&] { series.m_fParameters[9][255] = 1; }},
        {"fewer photos", [&] { series.m_Exposures.pop_back(); }}};
    for (const auto& [name, change] : changes) {
        // Storing the state anew before each change means that only this one change can be what is
        // found.
        series.storeCalcState();
        EXPECT_FALSE(series.checkChanged(false)) << name;
        change();
        EXPECT_TRUE(series.checkChanged(false)) << name;
    }
    observeOperators({});
}

TEST_F(Stacking, keepsTheFormerResultWhenItCannotCalculate)
{
    ASSERT_TRUE(series.calculateResult(true, true));
    const Picture before = toPicture(series.full());
    const auto isKept = [&] { return toPicture(series.full()).pixels == before.pixels; };

    observeOperators([&](const OperatorRun& run) -> std::optional<int> {
        // Only the step that writes the third photo's weights fails. Two photos are done by then,
        // yet the former picture must stay as it was.
        if (run.dst == series.m_Exposures[2]->m_pWeightMap.get())
            return MP_OUTOFMEMORY;
        return std::nullopt;
    });
    EXPECT_FALSE(series.calculateResult(true, true));
    observeOperators({});
    EXPECT_TRUE(isKept());

    // With no active photo there is nothing to stack, which counts as a failure and must not empty
    // the result.
    for (const auto& exposure : series.m_Exposures)
        exposure->m_bActive = false;
    EXPECT_FALSE(series.calculateResult(true, true));
    EXPECT_TRUE(isKept());
}

TEST_F(Stacking, tellsOfAStepThatIsLeftOutForWantOfMemory)
{
    // Both settings are off in the fixture. Without them the denoising and the black and white
    // step would not run, and so could not fail.
    series.m_Stacking.weighedBlackWhite = true;
    series.m_fParameters[2][0] = 0.5f; // of the denoising
    for (const char* const step : {"DeNoiseMinMax", "WeighedBW", "Sharpen"}) {
        // A new collector for each step, so that the count starts at zero.
        const ShownMessages messages;
        observeOperators([=](const OperatorRun& run) {
            return std::string_view(run.name).ends_with(step) ? std::optional<int>(MP_OUTOFMEMORY) : std::nullopt;
        });
        series.calculateResult(true, true);
        // Exactly one message, even though the denoising runs once for each photo. The text looked
        // for is the German one for too little memory.
        EXPECT_EQ(1, messages.count("nicht genug Arbeitsspeicher")) << step;
    }
    observeOperators({});
}

TEST_F(Stacking, fillsBothSizesOrOne)
{
    bool& previewMode = getProgramState()->m_bPreviewMode;

    EXPECT_TRUE(series.calculateResult(true, false));
    // Filling both sizes must leave the mode as it was before the call.
    EXPECT_FALSE(previewMode);
    const auto isEmpty = [](const PictureView& picture) {
        return std::accumulate(picture.pixels, picture.pixels + picture.size() * 3, uint64_t(0)) == 0;
    };
    EXPECT_FALSE(isEmpty(series.preview()));
    EXPECT_FALSE(isEmpty(series.full()));

    // Emptied by hand, so that anything found in it afterwards comes from the next calculation.
    // The same is done with the full picture below.
    std::fill_n(series.m_pPreview.get(), series.preview().size() * 3, 0);
    EXPECT_TRUE(series.calculateResult(true, true));
    EXPECT_FALSE(isEmpty(series.preview())) << "thumbnails show it";

    std::fill_n(series.m_pImage.get(), series.full().size() * 3, 0);
    previewMode = true;
    EXPECT_TRUE(series.calculateResult(true, true));
    // In preview mode with only the current size asked for, the full picture must not be touched.
    EXPECT_TRUE(isEmpty(series.full()));
}

// Grey with a chequered part, in which a photo is sharp.
Picture chequered(int top, int bottom, int square, int contrast, int height = 240)
{
    // Rows from top up to but not including bottom get squares of 30000 plus or minus contrast.
    // Equal rows leave plain grey, and a contrast above 30000 would leave the 16-bit range.
    Picture picture = uniformPicture(320, height, 30000, 30000, 30000);
    for (int y = top; y < bottom; ++y)
        for (int x = 0; x < 320; ++x)
            std::fill_n(&picture.pixels[size_t(y * 320 + x) * 3], 3,
                        uint16_t(30000 + ((x / square + y / square) % 2 ? contrast : -contrast)));
    return picture;
}

class StackControls : public testing::Test
{
protected:
    const QScopedValueRollback<bool> fullSize{getProgramState()->m_bPreviewMode, false};

    // A series of photos that are sharp in different places, stacked with neighbourhoods of one pixel and hard
    // edges.
    std::unique_ptr<CExposureSeries> stacked(const std::vector<Picture>& photos,
                                             const std::function<void(CExposureSeries&)>& change)
    {
        auto series = std::make_unique<CExposureSeries>();
        chooseFocusStacking(*series);
        // Clears whatever choosing the operator has set, so that only the values named here and in
        // a test have an effect.
        series->m_fParameters = {};
        series->m_fParameters[1][0] = 1; // measured in full size
        series->m_Stacking.weighedBlackWhite = false;
        series->m_Stacking.depthSmoothing = 0;
        addPictures(*series, photos);
        // Comes after the photos, so that a change can also reach single exposures, and before the
        // calculation, so that it counts.
        change(*series);
        EXPECT_TRUE(series->calculateResult(true, true));
        return series;
    }
};

// How much the first photo counts in the middle of a row.
double weightInRow(const CExposureSeries& series, int y)
{
    // The index assumes photos 320 pixels wide and a map in full size. Dividing by 65535 gives a
    // share from 0 to 1.
    return series.m_Exposures[0]->m_pWeightMap[size_t(y) * 320 + 160] / 65535.0;
}

// A hard edge between the rows 119 and 120 after two passes with means of 14 rows.
double softEdge(int y)
{
    // Two means in a row turn a step into two parabolas that meet at one half: directly at the
    // edge 14 * 14 / 392 = 0.5. Row 115 is 4.5 rows away, so beyond is 9.5 * 9.5 / 392 = 0.23 and
    // the first photo counts 0.77. From 14 rows on nothing of the edge is left, which the min
    // ensures.
    const double away = std::min(std::abs(y - 119.5), 14.0), beyond = (14 - away) * (14 - away) / (8 * 7 * 7);
    return y < 120 ? 1 - beyond : beyond;
}

TEST_F(StackControls, ReachEveryStepWithTheirStrength)
{
    using Call = std::pair<std::string, std::vector<float>>;
    std::vector<Call> calls;
    std::mutex mutex;
    observeOperators([&](const OperatorRun& run) {
        // Operators may run in several threads, and all of them write to the same list.
        const std::lock_guard lock(mutex);
        const auto& p = run.params.p;
        // Keeps the first value of rows 0 to 3 and of row 5. An expected call may name fewer of
        // them, and then only those are compared.
        calls.push_back({run.name, {p[0][0], p[1][0], p[2][0], p[3][0], p[5][0]}});
        return std::nullopt;
    });
    stacked({chequered(0, 120, 1, 9000), chequered(120, 240, 1, 9000)}, [](CExposureSeries& series) {
        for (const auto& [row, value] : {std::pair(0, 0.3f), {1, 0.6f}, {2, 0.2f}, {3, 0.1f}, {4, 0.25f}})
            series.m_fParameters[size_t(row)][0] = value;
        series.m_Stacking.weighedBlackWhite = true;
        series.m_Exposures[0]->m_fGlobalWeight = 0;
        series.m_Exposures[1]->m_fGlobalWeight = 0.5f;
    });
    observeOperators({});
    const float middleGrey = 0.559f; // the exponent for photos as bright as the master
    // The calls must come in just this order, the steps for single photos before those for the
    // whole picture. A photo's weight arrives as the third value: 0 becomes 0.25, and 0.5 becomes
    // 0.25 + 0.75 * 0.5 = 0.625.
    const Call expected[] = {{"HDRfocusstackmse", {0.3f, 0.6f, 0.25f, 0.1f, middleGrey}},
                             {"HDRfocusstackmse", {0.3f, 0.6f, 0.625f, 0.1f, middleGrey}},
                             {"HDRlinBlurHorVer", {15.16f, 2}},
                             {"HDRlinBlurHorVer", {15.16f, 2}},
                             {"DeNoiseMinMax", {0.2f}},
                             {"DeNoiseMinMax", {0.2f}},
                             {"WeighedBW", {}},
                             {"Sharpen", {0.25f}},
                             {"bwpoint", {}},
                             {"3duv", {0.1f}}};
    // Must stop the test when the numbers differ, because the loop uses the index of calls for the
    // expected array too.
    ASSERT_EQ(calls.size(), std::size(expected));
    for (size_t i = 0; i < calls.size(); ++i) {
        EXPECT_EQ(calls[i].first, "MP_calcPixel" + expected[i].first);
        for (size_t row = 0; row < expected[i].second.size(); ++row)
            EXPECT_NEAR(calls[i].second[row], expected[i].second[row], 0.001) << calls[i].first << ' ' << row;
    }
}

TEST_F(StackControls, ChooseThePhotoThatCounts)
{
    const Picture grey = chequered(0, 0, 1, 0);
    const auto set = [](size_t row, float value) {
        return [=](CExposureSeries& series) { series.m_fParameters[row][0] = value; };
    };
    // In each case the first photo's weight is read in one row, first without and then with the
    // change. It is rounded, so 1 means that the first photo counts there and 0 that the other one
    // does.
    const struct
    {
        const char* what;
        std::vector<Picture> photos;
        int row;
        double without;
        std::function<void(CExposureSeries&)> change;
        double with;
    } cases[] = {
        {"a larger neighbourhood reaches the stronger texture above",
         {chequered(0, 120, 1, 20000), chequered(120, 240, 1, 2000)},
         124,
         0,
         set(0, 0.3f),
         1},
        {"less halo: fine texture vanishes in the small copy of a large photo, coarse stays",
         {chequered(0, 2400, 1, 9000, 2400), chequered(0, 2400, 16, 9000, 2400)},
         120,
         1,
         set(1, 0),
         0},
        {"below the contrast limit the last photo counts", {chequered(0, 240, 1, 300), grey}, 60, 1, set(3, 1), 0},
        {"or the first, when the depth is turned round",
         {grey, chequered(0, 240, 1, 300)},
         60,
         0,
         [](CExposureSeries& series) {
             series.m_fParameters[3][0] = 1;
             series.m_Stacking.invertDepth = true;
         },
         1},
        {"a photo's weight",
         {chequered(0, 240, 1, 3000), chequered(0, 240, 1, 2000)},
         60,
         1,
         [](CExposureSeries& series) { series.m_Exposures[0]->m_fGlobalWeight = 0; },
         0}};
    for (const auto& c : cases) {
        // The unchanged stack is checked as well, which shows that it is the change that turns the
        // answer round.
        EXPECT_EQ(std::round(weightInRow(*stacked(c.photos, [](auto&) {}), c.row)), c.without) << c.what;
        EXPECT_EQ(std::round(weightInRow(*stacked(c.photos, c.change), c.row)), c.with) << c.what;
    }
}

// The third photo is nowhere sharp, so that the depth would reach only half of its range.
TEST_F(StackControls, SoftenTheEdgesOfWeightsAndDepth)
{
    const std::vector<Picture> photos = {chequered(0, 120, 1, 9000), chequered(120, 240, 1, 9000),
                                         chequered(0, 0, 1, 0)};
    // Softer weights and a smoothed depth are separate controls. Each is set alone here, and both
    // must give the same soft edge.
    const auto weights = stacked(photos, [](CExposureSeries& series) { series.m_fParameters[4][0] = 0.25f; });
    const auto depth = stacked(photos, [](CExposureSeries& series) { series.m_Stacking.depthSmoothing = 0.5f; });
    const auto turned = stacked(photos, [](CExposureSeries& series) {
        series.m_Stacking.depthSmoothing = 0.5f;
        series.m_Stacking.invertDepth = true;
    });
    // Rows 60 and 180 are far from the edge and must show the pure values 1 and 0. The three
    // between lie within its 14 rows.
    for (const int y : {60, 110, 115, 125, 180}) {
        EXPECT_NEAR(weightInRow(*weights, y), softEdge(y), 0.06) << y; // a pixel farther, it would still pass
        const uint16_t* const pixel = &depth->m_pDepthMap[(size_t(y) * 320 + 160) * 3];
        // The first photo must reach full white and the second black, which holds only if the
        // depth is stretched over the photos that are really used.
        EXPECT_NEAR(pixel[1] / 65535.0, softEdge(y), 0.06) << y;
        EXPECT_NEAR(turned->m_pDepthMap[(size_t(y) * 320 + 160) * 3 + 1], 65535 - pixel[1], 10) << y;
        const bool isLevel = y == 60 || y == 180; // elsewhere the scene falls towards the bottom
        // The first and the third channel hold the slope across and down, and 32767 means level.
        // The scene changes only from row to row, so the first stays level everywhere.
        EXPECT_EQ(pixel[0], 32767) << y;
        EXPECT_TRUE(isLevel ? pixel[2] == 32767 : pixel[2] > 50000) << y;
    }
}

// What is made from the master is made in the size that is stacked, and neighbourhoods shrink with the preview.
TEST_F(StackControls, MeanTheSameInBothSizes)
{
    const ScopedSetting small(MP_UI_GetPreviewSize, MP_UI_SetPreviewSize, 0.1f);
    const auto series = stacked({testPhoto(600, 400)}, [](CExposureSeries& series) {
        series.createSyntheticExposure(nullptr, 0.7f, true, false);
        // A failed ASSERT leaves only this lambda, not the test. The check matters because with a
        // preview as large as the photo the scale below would be 1 anyway.
        ASSERT_LT(series.m_iPreviewWidth, 500);
    });
    const CExposure& brighter = *series->m_Exposures[1];
    // Compares the first value of both photos in whichever size is current, so the same lambda
    // serves for both modes.
    const auto isMade = [&] { return *brighter.current().pixels > *series->m_Exposures[0]->current().pixels; };
    EXPECT_TRUE(isMade());

    const QScopedValueRollback<bool> preview{getProgramState()->m_bPreviewMode, true};
    // Black cannot be brighter than the master, so isMade holds again only if the stacking makes
    // the synthetic preview anew.
    std::fill_n(brighter.preview().pixels, brighter.preview().size() * 3, 0);
    float scale = 1;
    observeOperators([&](const OperatorRun& run) {
        // Picks the operator that writes this photo's weights. Its scale must be the preview's
        // width divided by the 600 pixels of the photo.
        if (run.dst == brighter.currentWeightMap())
            scale = run.params.previewscalingfactor;
        return std::nullopt;
    });
    EXPECT_TRUE(series->calculateResult(true, true));
    observeOperators({});
    EXPECT_TRUE(isMade());
    EXPECT_FLOAT_EQ(scale, float(series->m_iPreviewWidth) / 600);
}

TEST_F(StackControls, FinishTheStack)
{
    const std::vector<Picture> photos = {chequered(0, 240, 1, 9000), chequered(0, 240, 1, 3000)};
    // The distance between the lowest and the highest value of the finished picture, over all
    // channels. The series is kept in a variable because the iterators point into its image.
    const auto range = [&](const auto& change) {
        const auto series = stacked(photos, change);
        const auto [least, most] =
            std::minmax_element(series->m_pImage.get(), series->m_pImage.get() + series->full().size() * 3);
        return *most - *least;
    };
    // The first photo wins with 21000 to 39000, a range of 18000, and the final sharpening may
    // widen it a little. Weighed black and white must stretch this to nearly the whole 16 bits,
    // while full denoising must flatten it to less than a quarter.
    const int plain = range([](auto&) {});
    EXPECT_LT(plain, 25000);
    EXPECT_GT(range([](CExposureSeries& series) { series.m_Stacking.weighedBlackWhite = true; }), 65000);
    EXPECT_LT(range([](CExposureSeries& series) { series.m_fParameters[2][0] = 1; }), plain / 4);
}

} // namespace
