#include "batch/benchmark_window.h"
#include "batch/speed_dial.h"
#include "core/dispatcher.h"
#include "core/operator_registry.h"
#include "core/settings.h"
#include "ui/theme.h"

#include <gtest/gtest.h>

TEST(Benchmark, EachPhaseRunsItsOperatorsAndEachOfThemChangesThePicture)
{
    Theme::instance(); // it brings the pictures
    const struct
    {
        double time;
        int phase;
        const char* calls;
    } cases[] = {{500, 0, "ColorPencilPaint Sharpen"},
                 {10'000, Benchmark::noPhase, ""},
                 {10'001, 1, "Rotate LensCorrection"},
                 {25'000, 2, "LocalContrast ColorContrast Sharpen"},
                 {39'999, 3, "ColorIntensity HueShift Sharpen"},
                 {45'000, 4, "LightTuner"},
                 {50'000, Benchmark::noPhase, ""},
                 {60'000, Benchmark::tail, "Rotate Warp"}};
    QStringList calls;
    observeOperators([&](const OperatorRun& run) {
        calls << QString(run.name).remove("MP_calcPixel");
        const std::vector<uint16_t> before(run.src, run.src + run.width * run.height * 3);
        MP_Params params = run.params;
        completeRecord(run.name, run.width, run.height, &params);
        EXPECT_TRUE(findOperator(run.name)) << run.name;
        EXPECT_EQ(0, MP_calcPixelCPU({run.name, run.width, run.height, run.src, run.dst, params})) << run.name;
        EXPECT_FALSE(std::equal(before.begin(), before.end(), run.dst)) << run.name;
        return 0;
    });
    const ScopedSetting quality(MP_UI_GetQuality, MP_UI_SetQuality, 0.7f);
    const ScopedSetting log(MP_UI_GetTimingLog, MP_UI_SetTimingLog, 0);
    Benchmark benchmark;
    for (const auto& c : cases) {
        calls.clear();
        benchmark.runFrame(c.time);
        EXPECT_EQ(c.phase, Benchmark::phaseAt(c.time));
        EXPECT_EQ(c.calls, calls.join(' ').toStdString());
    }
    observeOperators({});
    EXPECT_EQ(0.7f, MP_UI_GetQuality());
    EXPECT_EQ(0, MP_UI_GetTimingLog());
}

TEST(Benchmark, TimesBecomeScoresStarsAndAngles)
{
    Benchmark benchmark;
    for (int time = 0; time <= 70'000; time += 2500)
        benchmark.count(time, time % 10'000 == 0 || time > 50'000 ? 1 : 100);
    EXPECT_NEAR(5.24, benchmark.score(2), 0.01);
    EXPECT_NEAR(257, benchmark.total(), 0.5);
    for (const auto& [total, stars] :
         {std::pair(999.f, 1.f), {1000, 1.25}, {5199, 2.75}, {5200, 3}, {15999, 4.75}, {16000, 5}})
        EXPECT_EQ(stars, Benchmark::stars(total));
    for (const auto& [time, angle] : {std::pair(1000.f, -96.9), {10, 33.8}, {1, 110.2}, {0, 120}})
        EXPECT_NEAR(angle, SpeedDial::angleFor(time), 0.1);
}

TEST(Benchmark, ThePageGrowsWithThePhasesAndStartsAgain)
{
    Theme::instance();
    HDRBenchmarkWindow window(nullptr);
    const auto* const page = window.findChild<QTextBrowser*>();
    window.show();
    window.showFrame(15'000);
    EXPECT_TRUE(page->toPlainText().contains("Geometrie"));
    EXPECT_FALSE(page->toPlainText().contains("Ihr Ergebnis"));
    window.showFrame(50'001);
    EXPECT_TRUE(page->toPlainText().contains("Ihr Ergebnis"));
    EXPECT_EQ(5, page->toHtml().count("images/Star"));
    window.close();
    window.show();
    EXPECT_FALSE(page->toPlainText().contains("Geometrie"));
}
