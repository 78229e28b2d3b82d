// After a stroke of the brush only what it touches is stacked again.

#include "core/dispatcher.h"
#include "core/operator_registry.h"
#include "core/settings.h"
#include "model/series/exposure_series.h"
#include "support/focus_slices.h"
#include "support/series_of_pictures.h"
#include "support/thread_count.h"
#include "ui/program_state.h"

#include <atomic>
#include <gtest/gtest.h>
#include <QScopedValueRollback>

namespace {

// Holds a series of three small photos and repeats stacks on it. The settings are declared before
// the series, so they are put back only after it is gone.
class BrushStroke : public testing::Test
{
protected:
    const WithThreads one{1}; // pictures so small are done sooner without any help
    const QScopedValueRollback<bool> fullSize{getProgramState()->m_bPreviewMode, false};
    const ScopedSetting<float> previewSize{MP_UI_GetPreviewSize, MP_UI_SetPreviewSize, 0.1f};
    const ScopedSetting<int> oneByOne{MP_UI_GetParallelJobs, MP_UI_SetParallelJobs, 0};
    CExposureSeries series;
    std::atomic<int> calls = 0;     // of operators that make or smooth weights
    std::optional<int> answer = {}; // in their place

    BrushStroke()
    {
        chooseFocusStacking(series);
        for (const auto& [row, value] : {std::pair(0, 0.1f), {1, 0.6f}, {2, 0.2f}, {3, 0.1f}, {4, 0.25f}})
            series.m_fParameters[size_t(row)][0] = value;
        series.m_bPainting = true;
        addPictures(series, focusSlices(3, 400, 300).photos);
        // An operator whose output has 2 bytes to a pixel counts as one for weights. An empty
        // answer lets it run; a value is returned in its place, which is how a test makes a stack
        // fail.
        observeOperators([this](const OperatorRun& run) {
            calls += run.bppOut == 2;
            return run.bppOut == 2 ? answer : std::nullopt;
        });
    }
    // The observer holds a pointer to this object and must be gone before the object is.
    ~BrushStroke() override { observeOperators({}); }

    struct Result
    {
        Picture picture, depth;
        bool operator==(const Result& other) const
        {
            return picture.pixels == other.picture.pixels && depth.pixels == other.depth.pixels;
        }
    };
    // Without rows this is a whole stack, the reference for the others. The count starts anew, so
    // calls tells of the last stack only. Picture and depth are copied, as the next stack changes
    // the series.
    Result stack(RowRange painted = {})
    {
        calls = 0;
        const QScopedValueRollback rows(series.m_PaintedRows, painted);
        EXPECT_TRUE(series.calculateResult(true, true));
        const PictureView size = series.current();
        return {toPicture(size), toPicture({series.m_pDepthMap.get(), size.width, size.height})};
    }
    // Paints whole rows, the end not included, for the first photo and against the second; the
    // third is left alone. The preview weights have to follow the full ones before the stack,
    // since preview mode works with those.
    Result stroke(RowRange rows)
    {
        for (int i = 0; i < 2; ++i) {
            CExposure& photo = *series.m_Exposures[size_t(i)];
            std::fill(photo.m_pManualWeightMap.edit() + rows.first * photo.m_iWidth,
                      photo.m_pManualWeightMap.edit() + rows.end * photo.m_iWidth, i ? -9000 : 20000);
            photo.updatePreviewManualWeights();
        }
        return stack(rows);
    }
};

// The photos are 300 rows high, so the first and last range touch an edge, where a blur has no
// neighbours on one side.
constexpr RowRange top{0, 20}, middle{141, 160}, bottom{277, 300};

TEST_F(BrushStroke, GivesTheBytesOfAWholeStackWithEveryMethod)
{
    // The whole stack at the start leaves the weights that the strokes reuse, hence no calls after
    // it. The strokes add up, so the last result has to equal a whole stack with all three of
    // them.
    const auto check = [&](std::string_view name) {
        series.clearManualWeightMaps();
        stack();
        Result painted;
        for (const RowRange rows : {top, middle, bottom}) {
            painted = stroke(rows);
            EXPECT_EQ(calls, 0) << name;
        }
        EXPECT_TRUE(painted == stack()) << name;
    };
    getProgramState()->m_bPreviewMode = true;
    check("preview");
    getProgramState()->m_bPreviewMode = false;

    int methods = 0;
    for (const OperatorRecord* method : allOperators()) {
        // Drops the first 12 characters, which every operator name must have, or substr throws.
        const std::string_view name = std::string_view(method->name).substr(12);
        const bool weighs = name.starts_with("HDR") || name.starts_with("FastHDR");
        if (method->detailRemove || (weighs && name != "HDRlinBlurHorVer")) {
            ++methods;
            series.m_sKernel = method->name;
            check(name);
        }
    }
    // Keeps the test from passing with hardly any method if the names or the filter change.
    EXPECT_GT(methods, 25);
}

// Photos that change without a word show which rows are mixed again.
TEST_F(BrushStroke, MixesItsOwnRows)
{
    stack();
    const Result before = stroke(bottom);
    // Writes straight into the third photo, so the series isn't told. A row that is mixed again
    // shows the black, and one that is kept doesn't.
    const auto darken = [&](int row) {
        std::fill_n(series.m_Exposures[2]->m_pImage.get() + size_t(row) * series.m_iWidth * 3, series.m_iWidth * 3,
                    uint16_t(0));
    };
    // Row 272 is just outside the stroke and must not be read again; row 277 is its first and must
    // be.
    darken(bottom.first - 5);
    EXPECT_TRUE(stack(bottom) == before);
    darken(bottom.first);
    EXPECT_FALSE(stack(bottom) == before);
}

TEST_F(BrushStroke, StacksEverythingAfterAnotherChange)
{
    // Sets the quality to what it is already, just to have it put back after the test.
    const ScopedSetting quality(MP_UI_GetQuality, MP_UI_SetQuality, MP_UI_GetQuality());
    const std::pair<const char*, std::function<void()>> changes[] = {
        {"a control", [&] { series.m_fParameters[0][0] = 0.8f; }},
        {"a weight", [&] { series.m_Exposures[1]->m_fGlobalWeight = 0.5f; }},
        {"a photo left out", [&] { series.m_Exposures[2]->m_bActive = false; }},
        {"the strength of painted weights", [&] { series.m_Stacking.manualWeightStrength = 0.9f; }},
        {"the luminance", [&] { series.m_Luminance = {.automatic = false, .blue = 0}; }},
        {"the quality", [&] { MP_UI_SetQuality(1); }},
        {"the size", [&] { getProgramState()->m_bPreviewMode = true; }},
        {"a stack that failed", [&] {
             // The weights can't be made, so the stack fails halfway. The answer is taken back at
             // once, as the next stroke has to succeed, and without anything left from the failed
             // run.
             answer = MP_OUTOFMEMORY;
             EXPECT_FALSE(series.calculateResult(true, true));
             answer.reset();
         }}};
    stack();
    // The changes aren't undone and add up from one case to the next. Each falls between two
    // strokes: the second gives only its own rows, yet the weights have to be made again and the
    // result has to equal a whole stack.
    for (const auto& [name, change] : changes) {
        stroke(top);
        change();
        const Result painted = stroke(middle);
        EXPECT_GT(calls, 0) << name;
        EXPECT_TRUE(painted == stack()) << name;
    }
}

} // namespace
