/*
 * Tests the usage counters that HDRStatistic keeps in an ini file, and the HTML report made from
 * them. countUse has no counter object as argument, so the first test calls it before, during and
 * after the life of one, then reads the file back through a second object. The report test feeds
 * one object by hand and looks for the derived figures in it.
 */
#include "ui/program_state.h"
#include "ui/usage_statistics.h"

#include "support/temporary_home.h"
#include <gtest/gtest.h>
#include <QFileInfo>
#include <QSettings>
#include <thread>

TEST(UsageStatistics, CountsAndRemembers)
{
    const QTemporaryDir folder;
    const QString path = folder.path() + '/';
    // How amounts combine depends on the key: 3 and 7 add up to 10, while of 3, 20 and 7 the
    // largest remains.
    const struct
    {
        const char* key;
        QList<int> amounts;
        int expected;
    } cases[] = {
        {"m_iProgramStarted", {1}, 1},
        {"m_iWindowsResetted", {1, 1, -1}, 1},
        {"m_iLargestImageLoaded", {16000000, 12000000}, 16000000},
        {"m_iSeriesHighestImageAmount", {3, 20, 7}, 20},
        {"m_iExposureSeriesImagesLoaded", {3, 7}, 10},
        {"m_iSequencePlayerOpened", {1}, 0}, // nobody counts this
    };
    countUse("m_iProgramStarted"); // there are no counters yet
    {
        HDRStatistic counters(path);
        EXPECT_EQ(QSettings(path + "statistic.ini", QSettings::IniFormat).allKeys().size(), 75 + 6);
        for (const auto& c : cases)
            for (int amount : c.amounts)
                std::thread([&] { countUse(c.key, amount); }).join();
    }
    // The counters are gone again, so this must not raise the stored 1 to 2.
    countUse("m_iProgramStarted");
    const HDRStatistic again(path);
    for (const auto& c : cases)
        EXPECT_EQ(again.value(c.key), c.expected) << c.key;
}

TEST(UsageStatistics, ReportShowsTheCounts)
{
    const QTemporaryDir folder;
    HDRStatistic counters(folder.path() + '/');
    // Without a series there is nothing to divide by, hence no average.
    EXPECT_FALSE(counters.getReport().contains("Durchschnittliche"));
    counters.update("m_iExposureSeriesLoaded", 3);
    counters.update("m_iExposureSeriesImagesLoaded", 10);
    counters.update("m_iHighestPPCalcTime", 1234);
    counters.update("m_iLargestImageLoaded", 24000000);
    const QString report = counters.getReport();
    // 10 images / 3 series = 3.33, 1234 is shown as 1.23 seconds and 24000000 pixels as 24.00.
    for (const char* line : {"Belichtungsreihen eingeladen: 3<br/>", "pro Belichtungsreihe: 3.33<br/>",
                             "(in Sekunden): 1.23<br/>", "(in Megapixel): 24.00<br/>"})
        EXPECT_TRUE(report.contains(line)) << line;
    getProgramState()->m_sLocale = "de_DE";
    EXPECT_TRUE(counters.getReport().contains("pro Belichtungsreihe: 3,33<br/>"));
    getProgramState()->m_sLocale = "fr_FR";
    // French also puts a no-break space before the colon.
    EXPECT_TRUE(counters.getReport().contains("pro Belichtungsreihe\u00a0: 3,33<br/>"));
    releaseProgramState();
}
