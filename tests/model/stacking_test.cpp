#include "core/dispatcher.h"
#include "core/settings.h"
#include "model/series/exposure_series.h"
#include "support/focus_slices.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"

#include <gtest/gtest.h>
#include <numeric>
#include <QScopedValueRollback>

namespace {

class Stacking : public testing::Test
{
protected:
    Stacking()
    {
        MP_UI_SetTimingLog(0);
        chooseFocusStacking(series);
        series.m_fParameters[0][0] = 0.3f; // small neighbourhoods
        series.m_fParameters[4][0] = 0;    // hard edges between the photos
        series.m_Stacking.weighedBlackWhite = false;
        series.m_Stacking.depthSmoothing = 0;
        addPictures(series, slices.photos);
    }

    Picture bandOf(const Picture& picture, int band, int inset) const
    {
        const int height = slices.bandHeight(), first = band * height + inset, end = (band + 1) * height - inset;
        const size_t row = size_t(picture.width) * 3;
        return {
            picture.width, end - first, {picture.pixels.begin() + first * row, picture.pixels.begin() + end * row}};
    }

    const QScopedValueRollback<bool> fullSize{getProgramState()->m_bPreviewMode, false};
    const FocusSlices slices = focusSlices();
    CExposureSeries series;
};

TEST_F(Stacking, takesEachBandFromThePhotoThatIsSharpThere)
{
    ASSERT_TRUE(series.calculateResult(false, true));
    const Picture stack = toPicture(series.full());
    savePictureSheet("stack", {{"sharp scene", slices.sharp},
                               {"first photo", slices.photos[0]},
                               {"stack", stack},
                               {"depth",
                                {stack.width,
                                 stack.height,
                                 {series.m_pDepthMap.get(), series.m_pDepthMap.get() + stack.pixels.size()}}}});

    const Picture expected = runOperator("Sharpen", slices.sharp, {{0.25f}, evenCurve, {0, 100}});
    double depthBefore = 80000;
    for (int band = 0; band < 4; ++band) {
        EXPECT_GT(closeness(bandOf(stack, band, 12), bandOf(expected, band, 12)), 35) << band;

        const Picture depth = bandOf(
            {stack.width, stack.height, {series.m_pDepthMap.get(), series.m_pDepthMap.get() + stack.pixels.size()}},
            band, 12);
        double sum = 0;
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
    observeOperators([&](const OperatorRun&) { return ++operators, std::nullopt; });
    series.storeCalcState();
    EXPECT_FALSE(series.calculateResult(false, true));
    EXPECT_EQ(operators, 0);
    EXPECT_TRUE(series.calculateResult(false, true)); // the comparison has used up the stored state

    const std::pair<const char*, std::function<void()>> changes[] = {
        {"weight", [&] { series.m_Exposures[1]->m_fGlobalWeight = 0.5f; }},
        {"active", [&] { series.m_Exposures[3]->m_bActive = false; }},
        {"order", [&] { series.swapExposures(0, 1); }},
        {"operator", [&] { series.m_sKernel = "MP_calcPixelHDRfocusstacklum"; }},
        {"last control", [&] { series.m_fParameters[9][255] = 1; }},
        {"fewer photos", [&] { series.m_Exposures.pop_back(); }}};
    for (const auto& [name, change] : changes) {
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
        if (run.dst == series.m_Exposures[2]->m_pWeightMap.get())
            return MP_OUTOFMEMORY;
        return std::nullopt;
    });
    EXPECT_FALSE(series.calculateResult(true, true));
    observeOperators({});
    EXPECT_TRUE(isKept());

    for (const auto& exposure : series.m_Exposures)
        exposure->m_bActive = false;
    EXPECT_FALSE(series.calculateResult(true, true));
    EXPECT_TRUE(isKept());
}

TEST_F(Stacking, fillsBothSizesOrOne)
{
    bool& previewMode = getProgramState()->m_bPreviewMode;

    EXPECT_TRUE(series.calculateResult(true, false));
    EXPECT_FALSE(previewMode);
    const auto isEmpty = [](const PictureView& picture) {
        return std::accumulate(picture.pixels, picture.pixels + picture.size() * 3, uint64_t(0)) == 0;
    };
    EXPECT_FALSE(isEmpty(series.preview()));
    EXPECT_FALSE(isEmpty(series.full()));

    std::fill_n(series.m_pPreview.get(), series.preview().size() * 3, 0);
    EXPECT_TRUE(series.calculateResult(true, true));
    EXPECT_FALSE(isEmpty(series.preview())) << "thumbnails show it";

    std::fill_n(series.m_pImage.get(), series.full().size() * 3, 0);
    previewMode = true;
    EXPECT_TRUE(series.calculateResult(true, true));
    EXPECT_TRUE(isEmpty(series.full()));
}

} // namespace
