#include "app/opencl_start.h"
#include "core/opencl/speed_flags.h"
#include "core/opencl/speed_test.h"
#include "opencl/on_card.h"
#include "support/whole_files.h"
#include "ui/user_paths.h"

#include <QDir>
#include <QProcess>
#include <QSettings>
#include <QTemporaryDir>
#include <QTimer>

namespace {

class Start : public OnCard
{
protected:
    // The flags belong to the whole process and a start may set them, so they are cleared for the
    // tests that follow.
    ~Start() override
    {
        for (SpeedFlag& flag : speedFlags())
            flag.forceCPU = false;
    }

    // Releases the manager so that the start begins from nothing, and clears the counts so that
    // hasMeasured() speaks of this start alone. That also removes a planned failure.
    bool startsWithCard()
    {
        releaseOpenCLManager();
        standInCard.reset();
        return startOpenCL(start);
    }
    bool hasMeasured() const { return standInCard.asked[StandInCard::Pass] > 0; }
    // Opens the settings for one statement; the temporary object writes its changes to the file
    // when it is destroyed at the end of that statement.
    QSettings ini() const { return QSettings(start.kernelIni, QSettings::IniFormat); }

    // Must stay before `start`, whose path is made from it: members are initialised in the order
    // of their declaration.
    const QTemporaryDir folder;
    OpenCLStart start{programPath() + "OpenCLCheck", folder.filePath("kernel.ini"), std::chrono::minutes(5)};
};

TEST_F(Start, MeasuresOnceInTwentyTimes)
{
    bool isAlive = false;
    // The timer can fire only if events are handled during the start, so isAlive shows that the
    // window would not freeze meanwhile.
    QTimer::singleShot(0, [&] { isAlive = true; });
    ASSERT_TRUE(startsWithCard());
    EXPECT_TRUE(hasMeasured());
    EXPECT_TRUE(isAlive);
    EXPECT_EQ(49, ini().allKeys().size());
    EXPECT_EQ(0, ini().value("forceCPU_MP_loaded", -1).toInt());

    // With 18 the start uses the stored flags and counts on to 19; the next one finds 19, measures
    // and begins again at 0.
    ini().setValue("forceCPU_MP_loaded", 18);
    // Two keys differ from the operators they steer: this one is spelt with a capital B, and the
    // one for DeNoiseLumHD also decides for DeNoiseLumIterHD.
    ini().setValue("forceCPU_MP_calcPixelLocalWhiteBalance", 1);
    ini().setValue("forceCPU_MP_calcPixelDeNoiseLumHD", 1);
    ini().setValue("forceCPU_MP_calcPixelSepia", 0);
    ini().setValue("forceCPU_MP_calcPixelHDRlinear", 0);
    ASSERT_TRUE(startsWithCard());
    EXPECT_FALSE(hasMeasured());
    EXPECT_EQ(19, ini().value("forceCPU_MP_loaded").toInt());
    EXPECT_TRUE(MP_mustRunOnCPU("MP_calcPixelLocalWhitebalance"));
    EXPECT_TRUE(MP_mustRunOnCPU("MP_calcPixelDeNoiseLumIterHD"));
    EXPECT_TRUE(MP_mustRunOnCPU("MP_calcPixelLocalContrast")); // follows the local white balance
    EXPECT_FALSE(MP_mustRunOnCPU("MP_calcPixelSepia"));
    EXPECT_TRUE(MP_mustRunOnCPU("MP_calcPixelHDRlinear")); // has no kernel

    // Due again; now the card fails, which also spares the time.
    releaseOpenCLManager();
    // Refuses the first pass and whatever is asked after it. startsWithCard() cannot be used here,
    // since its reset would remove the failure.
    standInCard.reset(StandInCard::Pass, 1, true);
    ASSERT_TRUE(startOpenCL(start));
    EXPECT_EQ(0, ini().value("forceCPU_MP_loaded", -1).toInt());
    EXPECT_EQ(1, ini().value("forceCPU_MP_calcPixelSepia").toInt());
    EXPECT_EQ(1, ini().value("forceCPU_MP_calcPixelHDLumSharpen").toInt());
}

TEST_F(Start, ADamagedFileIsReplaced)
{
    // The count looks readable, but the broken section and the stray bytes must make the whole
    // file count as unreadable.
    writeFile(start.kernelIni, "[Gen\n\xff\xfe no value\nforceCPU_MP_loaded=3\n");
    EXPECT_FALSE(readKernelIni(start.kernelIni));
    writeKernelIni(start.kernelIni);
    EXPECT_TRUE(readKernelIni(start.kernelIni));
}

TEST_F(Start, EndsOnTheProcessorWhenTheCheckFails)
{
    const struct
    {
        const char *variable, *value;
    } cases[] = {{"OCL_ICD_VENDORS", "no_vendors/"},
                 {"STAND_IN_FAULT", "crash"},
                 {"STAND_IN_FAULT", "no-build"},
                 {"STAND_IN_FAULT", "miscalculate"},
                 {"STAND_IN_FAULT", "hang"}};
    // The fault applies to this process too: with "crash", asking for devices here would kill the
    // test itself. The check therefore has to fail in its own program first.
    for (const auto& [variable, value] : cases) {
        // This case stands last because the short limit stays in force after it, and because it
        // alone leaves a kernel.ini behind.
        if (value == std::string("hang"))
            start.checkLimit = std::chrono::seconds(1);
        const QByteArray before = qgetenv(variable);
        qputenv(variable, value);
        EXPECT_FALSE(startsWithCard()) << value;
        qputenv(variable, before);
        EXPECT_EQ(MP_CALCMODE_CPU, MP_UI_GetCalcForceMode()) << value;
        EXPECT_EQ(0, MP_UI_GetMaxMemAllocSize(MP_CALCMODE_OPENCL_GPU)) << value;
        EXPECT_EQ(value == std::string("hang"), QFile::exists(start.kernelIni)) << value;
    }

    // The one that hung is spared for as many starts as a measurement holds.
    ini().setValue("forceCPU_MP_loaded", 18);
    // No fault is set any more, yet the card is refused, because the file still remembers that it
    // hung.
    EXPECT_FALSE(startsWithCard());
    EXPECT_EQ(19, ini().value("forceCPU_MP_loaded").toInt());
    start.checkLimit = std::chrono::minutes(5);
    EXPECT_TRUE(startsWithCard());
    EXPECT_TRUE(hasMeasured());
    EXPECT_FALSE(ini().contains("cardHangs"));

    // Nor is one tried again that never let the last start come to its end.
    writeFile(start.kernelIni + ".trial", "");
    // The start takes the leftover trial file as a sign of a hang, deletes it and notes the hang
    // in kernel.ini.
    EXPECT_FALSE(startsWithCard());
    EXPECT_EQ(QStringList("kernel.ini"), QDir(folder.path()).entryList(QDir::Files));
    EXPECT_TRUE(ini().contains("cardHangs"));
}

TEST_F(Start, FindsACardOnTheSecondPlatform)
{
    // The layer decides on the second platform when it is loaded, which has already happened in
    // this process. Hence the check runs in a new one with its own environment.
    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    environment.insert("STAND_IN_FAULT", "second-platform");
    QProcess check;
    check.setProcessEnvironment(environment);
    check.start(start.checkProgram, QStringList());
    ASSERT_TRUE(check.waitForFinished(-1));
    EXPECT_EQ(check.exitStatus(), QProcess::NormalExit);
    EXPECT_EQ(check.exitCode(), 0);
}

} // namespace
