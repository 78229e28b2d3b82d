// A picture stays on the card from kernel to kernel, and nobody ever sees a stale one.

#include "core/progress.h"
#include "opencl/on_card.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/run/finished_picture.h"
#include "support/series_of_pictures.h"

#include <thread>

namespace {

// Makes an entry of a chain from the record of its kernel. The name has to exist, as the result of
// the search is used unchecked.
SPPOperator entry(const std::string& name, float sliders = 0.4f)
{
    const OperatorRecord& record = *findOperator("MP_calcPixel" + name);
    const MP_Params params = kernelSettings(record, sliders, 0);
    SPPOperator entry;
    entry.sKernel = entry.sName = record.name;
    // There is one row more than record.geometry says: a record with 2 gets the rows 0, 1 and 2.
    // std::to_array copies them, so the entry doesn't depend on params.
    for (int row = 0; row <= record.geometry; ++row)
        entry.vParameters.push_back({SliderParameter, std::to_array(params.p[row])});
    return entry;
}

// The entry is taken by value, so the fixture's shared entries stay as they are.
SPPOperator with(SPPOperator entry, bool SPPOperator::*option)
{
    entry.*option = true;
    return entry;
}

std::pair<int, int> transfers() // to the card and back
{
    return {standInCard.asked[StandInCard::Upload], standInCard.asked[StandInCard::ReadBack]};
}

class Chains : public OnCard
{
protected:
    // Renews the fixture's finished picture from a new chain and a fresh copy of the photo. As
    // finished lives on between calls, a later run can resume from an earlier one, unless a test
    // clears it.
    std::vector<uint16_t> run(const std::vector<SPPOperator>& entries, bool succeeds = true)
    {
        using enum FinishedPicture::Renewal;
        CPostProcessing chain;
        chain.m_vOperators = entries;
        Picture stack = picture;
        EXPECT_EQ(succeeds ? Complete : Incomplete, finished.renew(chain, viewOf(stack), nullptr, settings));
        return toPicture(finished.view()).pixels;
    }

    // Nothing of it is remembered.
    std::vector<uint16_t> onProcessor(const std::vector<SPPOperator>& entries)
    {
        const ScopedSetting forced(MP_UI_GetCalcForceMode, MP_UI_SetCalcForceMode, MP_CALCMODE_CPU);
        finished.clear();
        const auto result = run(entries);
        // If the entries changed nothing, comparing the card's result with this one would prove
        // nothing.
        EXPECT_FALSE(areAlike(result, picture.pixels));
        // Without this the next run could reuse the processor's result and never ask the card. The
        // reset makes the counts start with that run.
        finished.clear();
        standInCard.reset();
        return result;
    }

    const Picture picture = testPhoto(120, 80);
    FinishingSettings settings;
    FinishedPicture finished;
    const SPPOperator first = entry("ColorTint"), second = entry("Sharpen"), last = entry("Sepia");
};

TEST_F(Chains, MoveThePictureOnlyWhereTheProcessorNeedsIt)
{
    // One transfer means that the picture goes up once and comes back once. An entry in the middle
    // that needs the processor splits the chain: up, first, back, then the processor, then up,
    // last, back, which makes 2.
    const struct
    {
        const char* what;
        std::vector<SPPOperator> entries;
        int transfers;
        bool optimizes = false;
    } cases[] = {
        {"five kernels", {first, second, entry("Negative"), entry("GammaColor"), last}, 1},
        {"a neutral entry", {first, entry("BasicTools", 0.5f), last}, 1},
        {"a neutral entry at the end", {first, entry("BasicTools", 0.5f)}, 1},
        {"a tone mapper", {first, entry("TMmeanlin", 0.1f), last}, 2},
        {"black and white point", {with(first, &SPPOperator::bCalcBW), last}, 2},
        {"extremes are measured", {first, with(entry("automaticbwpoint"), &SPPOperator::bReadBWPoint), last}, 2},
        {"the original", {first, entry("OriginalBlend", 0.8f), last}, 2},
        {"one optimizer measures what the other made", {last}, 3, true},
    };
    for (const auto& test : cases) {
        settings.denoise.on = settings.color.on = test.optimizes;
        settings.denoise.trend = 0.5f;
        const auto expected = onProcessor(test.entries);
        EXPECT_TRUE(areAlike(run(test.entries), expected)) << test.what;
        EXPECT_EQ(transfers(), std::pair(test.transfers, test.transfers)) << test.what;
    }
}

TEST_F(Chains, AnEditResumesFromWhatTheCardHadMade)
{
    // This has to come first, since onProcessor clears the finished picture and with it what the
    // runs below keep.
    const auto expected = onProcessor({first, second, entry("GammaColor", 0.8f)});
    run({first, second, entry("GammaColor", 0.2f)});
    run({first, second, entry("GammaColor", 0.3f)}); // keeps the picture before the edited entry
    standInCard.reset();
    EXPECT_TRUE(areAlike(run({first, second, entry("GammaColor", 0.8f)}), expected));
    // Of the three entries just the edited one is calculated again.
    EXPECT_EQ(1, standInCard.asked[StandInCard::Pass]);
}

TEST_F(Chains, StencilsPaintOnWhatTheCardHasMade)
{
    SStencil stencil{};
    stencil.dstx = stencil.dsty = 0.3;
    stencil.srcx = stencil.srcy = 0.7;
    stencil.radius = 0.2f;
    const auto without = onProcessor({first, last});
    settings.stencils = {stencil};
    const auto expected = onProcessor({first, last});
    // Makes sure that the stencil paints something visible; otherwise the comparison below would
    // also pass without it.
    ASSERT_FALSE(areAlike(expected, without));
    EXPECT_TRUE(areAlike(run({first, last}), expected));
    // The stencil costs no further way to the processor and back.
    EXPECT_EQ(transfers(), std::pair(1, 1));
}

struct Listener : ProgressReceiver
{
    // Registers itself on construction, so a test has just to keep the object alive while the
    // chain runs.
    explicit Listener(std::function<void()> onReport) : onReport(onReport) { listenToProgress(this, 1); }
    void receive(const SMessage&, float) override { onReport(); }
    void setTitle(const QString&) override {}
    void finish() override {}
    std::function<void()> onReport;
};

TEST_F(Chains, OtherCallsMeanwhileTakeTheProcessor)
{
    const auto expected = onProcessor({first, second, last});
    const Picture negative = runOperator("Negative", picture, {fullOpacity});
    int calls = 0;
    const auto callAnother = [&] {
        EXPECT_LE(largestDifference(runOperator("Negative", picture, {fullOpacity}), negative), 1);
        ++calls;
    };
    // While the card holds the unfinished picture, another operator is run from this thread and
    // from a second one. If either used the card, the transfers would rise above one or the
    // chain's result would change. The join keeps calls from being counted by two threads at once.
    const Listener listener([&] {
        if (OpenCLManager::instance()->holdsPicture(finished.view().pixels)) {
            callAnother();
            std::thread(callAnother).join();
        }
    });
    // Drops what the reference for the negative may have asked of the card.
    standInCard.reset();
    EXPECT_TRUE(areAlike(run({first, second, last}), expected));
    // Shows that the card did hold the picture during a report, without which the test would check
    // nothing.
    EXPECT_GT(calls, 0);
    EXPECT_EQ(transfers(), std::pair(1, 1));
}

TEST_F(Chains, AnAbortDropsThePicture)
{
    const Listener listener([&] {
        if (OpenCLManager::instance()->holdsPicture(finished.view().pixels))
            MP_UI_SetAbort(1);
    });
    run({first, second, last}, false);
    // The abort is a global switch and would stop later work as well.
    MP_UI_SetAbort(0);
    // The picture went up but was not fetched back.
    EXPECT_EQ(transfers(), std::pair(1, 0));
}

TEST_F(Chains, AFailingCardCostsOnlyTime)
{
    const std::vector<SPPOperator> entries = {first, second, last};
    const auto expected = onProcessor(entries);
    for (const auto request :
         {StandInCard::Allocation, StandInCard::Upload, StandInCard::Pass, StandInCard::ReadBack})
        for (const bool forGood : {false, true})
            for (int n = 1; n == 1 || standInCard.hasFailed(); ++n) {
                SCOPED_TRACE(testing::Message() << "request " << n << " of kind " << request << ", " << forGood);
                standInCard.reset(request, n, forGood);
                // A finished picture left from the last round would spare the card its work, and
                // no request could fail.
                finished.clear();
                EXPECT_TRUE(areAlike(run(entries), expected));
                // A kind that is never asked for would end its loop at once, so the first request
                // at least has to fail.
                EXPECT_TRUE(n > 1 || standInCard.hasFailed());
                EXPECT_EQ(0, standInCard.objects);
            }
}

TEST_F(OnCard, SwitchesThatGuessWrongDoNoHarm)
{
    const Picture photo = testPhoto(60, 40), other = randomPicture(60, 40);
    Picture picture = photo;
    const auto invert = [&](bool upload, bool download) {
        MP_Params params = operatorParams({fullOpacity});
        return OpenCLManager::instance()->executeKernel(
            {"MP_calcPixelNegative", 60, 40, picture.pixels.data(), picture.pixels.data(), params}, upload,
            download);
    };
    // The upload is declined although the card has nothing, so it has to take place all the same.
    // The second call inverts what is on the card, and two inversions give the photo again.
    invert(false, false); // the card holds nothing yet
    invert(false, true);
    EXPECT_LE(largestDifference(picture, photo), 1);
    EXPECT_EQ(transfers(), std::pair(1, 1));

    invert(true, false);
    std::ranges::copy(other.pixels, picture.pixels.begin());
    // The address is the same but the contents are new, so the card must not go on with what it
    // holds.
    invert(true, false); // a new picture in the old buffer
    standInCard.reset(StandInCard::ReadBack, 1);
    // The input exists on the card alone, so nothing can replace the failed reading. The call
    // reports the error and leaves the buffer untouched.
    EXPECT_EQ(MP_OPENCLERROR, invert(false, true));
    EXPECT_EQ(0, largestDifference(picture, other));

    standInCard.reset(StandInCard::ReadBack, 1);
    // Here the input is still in the buffer, so the same failure is made good by the processor.
    // The next call inverts once more, which leads back to the other picture.
    EXPECT_EQ(0, invert(true, true)); // the processor finds the picture as it was
    invert(true, true);
    EXPECT_LE(largestDifference(picture, other), 1);
}

} // namespace
