// A photo that is loaded again goes through the developments of its series.

#include "core/dispatcher.h"
#include "core/machine_room.h"
#include "core/settings.h"
#include "model/photo_files.h"
#include "support/full_disk.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"
#include "ui/user_paths.h"

#include <gtest/gtest.h>
#include <QSettings>
#include <QTemporaryDir>
#include <thread>

namespace {

using namespace RawControl;

// Three photos from one file, with two developments to put them through. The order of the members
// matters: the settings lie in the folder, so they are made after it and write their last changes
// before it is removed.
class RepeatedDevelopment : public testing::Test
{
protected:
    const TemporaryHome home;
    const QTemporaryDir folder;
    QSettings project{folder.filePath("project.ini"), QSettings::IniFormat};
    CExposureSeries series;
    // second is copied here, before SetUp changes first, so both start untouched.
    RawDevelopment first = RawDevelopment::untouched(), second = first;

    void SetUp() override
    {
        const QString path = folder.filePath("photo.jpg");
        writeJpeg(path, testPhoto(320, 240));
        // Without evening or aligning, only the developments and turns of a test change the
        // pixels. This lets the tests ask for equality to the last bit.
        series.m_Import = {.evenExposure = false, .shift = false, .zoom = false};
        series.loadImages({path, path, path});
        ASSERT_EQ(3u, series.m_Exposures.size());
        // A third has no exact decimal form, nor has the vignette below. A project that stored
        // rounded numbers would not give the same values back.
        first.values[Gamma] = 1.f / 3;
        first.values[Sharpen] = 0.6f;  // depends on the scaling
        first.values[Vertical] = 0.6f; // and these on turn and crop
        second.values[Vignette] = 0.123456789f;
    }

    // The same call goes both ways: the first makes the photo synthetic, the second loads it from
    // its file again and repeats what the series went through. The photo stays the same object, so
    // the reference holds as long as the series keeps it.
    static CExposure& backFromSynthetic(CExposureSeries& series)
    {
        CExposure& photo = *series.m_Exposures[0];
        series.createSyntheticExposure(&photo, 0.5f, true, false);
        photo.m_fExposureValue = 0.8f; // as the user has chosen it
        series.createSyntheticExposure(&photo, 0.5f, true, false);
        return photo;
    }
};

} // namespace

TEST_F(RepeatedDevelopment, GivesThePixelsThatThePhotoHadAlsoInAnOpenedProject)
{
    // The turn makes 240 by 320 of 320 by 240, and the cut follows it. The second development
    // therefore meets other sides than the first, and repeating the steps in another order would
    // give other pixels.
    ASSERT_TRUE(series.developAllRaw(first));
    ASSERT_EQ(0, series.RotateLeft());
    ASSERT_EQ(0, series.Resize(10, 20, 220, 250, true));
    ASSERT_TRUE(series.developAllRaw(second));
    const Picture before = toPicture(series.m_Exposures[0]->full());
    const float luminance = series.m_Exposures[0]->m_fAvgLuminance;
    ASSERT_TRUE(series.saveToProject(&project, folder.path()));
    CExposureSeries opened;
    ASSERT_TRUE(opened.loadFromProject(&project, folder.path()));
    // Loading the photo again follows these settings. With others it might be evened or aligned,
    // and the pixels would differ.
    opened.m_Import = series.m_Import;

    for (CExposureSeries* const each : {&series, &opened}) {
        const CExposure& photo = backFromSynthetic(*each);
        EXPECT_FALSE(photo.m_bSynthetic);
        EXPECT_EQ(0, largestDifference(before, toPicture(photo.full())));
        EXPECT_EQ(luminance, photo.m_fAvgLuminance);
    }
}

// The observer is set after the development has gone through, so only its repetition fails. The
// other operators get no result from it and do their own work.
TEST_F(RepeatedDevelopment, ThatFailsLeavesThePhotoSynthetic)
{
    series.developAllRaw(second);
    ShownMessages messages;
    observeOperators([](const OperatorRun& run) -> std::optional<int> {
        return QString(run.name).endsWith("Vignette") ? std::optional<int>(MP_OUTOFMEMORY) : std::nullopt;
    });
    EXPECT_TRUE(backFromSynthetic(series).m_bSynthetic);
    observeOperators({});
    EXPECT_EQ(1, messages.count("photo.jpg: Die RAW-Entwicklung konnte nicht wiederholt werden."));
}

TEST_F(RepeatedDevelopment, IsReadFromADamagedProject)
{
    ASSERT_TRUE(series.saveToProject(&project, folder.path()));
    // An unknown kind such as 9 or -1 is left out, and the rest is kept. Kind 5 is a development:
    // nan and x leave their controls untouched, -3 is raised to 0 and 7 lowered to 1. Kind 1 is a
    // mirroring, so two changes remain.
    project.setValue("ExposureSeries/Changes", QStringList{"9 0 0 0 0", "5 nan -3 x 0.25 7", "-1", "1 0 0 0 0"});
    ASSERT_TRUE(series.loadFromProject(&project, folder.path()));
    const auto& changes = series.m_Geometry.changes;
    ASSERT_EQ(2u, changes.size());
    RawDevelopment expected = RawDevelopment::untouched();
    expected.values[Red] = 0;
    expected.values[Blue] = 0.25f;
    expected.values[Noise] = 1;
    EXPECT_EQ(expected.values, changes[0].development.values);
    EXPECT_EQ(GeometryChange::Mirror, changes[1].kind);
}

// At the second photo. Where memory is short, what the first one was waits on the disk.
TEST_F(RepeatedDevelopment, ThatIsStoppedLeavesAllPhotosAsTheyWere)
{
    const auto pictures = [&] {
        std::vector<Picture> all;
        for (const auto& photo : series.m_Exposures)
            for (const PictureView& picture : {photo->full(), photo->preview()})
                all.push_back(toPicture(picture));
        return all;
    };
    // The temporary home may not have this folder yet, and pictures that wait on the disk need a
    // place.
    QDir().mkpath(userDataPath());
    const std::vector<Picture> before = pictures();
    const float luminance = series.m_Exposures[0]->m_fAvgLuminance;
    // The first budget holds all pictures. The second is hardly more than the program keeps for
    // itself, so it forces the way over the disk.
    for (const float availableMegabytes : {1000.f, 117.f}) {
        SCOPED_TRACE(availableMegabytes);
        setMemoryBudget(8000, availableMegabytes);
        const ShownMessages messages;
        const StopOffer offer;
        int steps = 0;
        // Gamma makes BasicTools run once for each photo. At the second run the first photo is
        // already developed and has to be brought back.
        observeOperators([&](const OperatorRun& run) -> std::optional<int> {
            if (QString(run.name).endsWith("BasicTools") && ++steps == 2)
                StopOffer::take();
            return std::nullopt;
        });
        EXPECT_FALSE(series.developAllRaw(first));
        observeOperators({});
        setMemoryBudget(0, 0);
        // A third step would mean that the work went on after the stop.
        EXPECT_EQ(2, steps);
        // A stop that the user asked for is no error to report.
        EXPECT_EQ("", messages.all());
        const std::vector<Picture> after = pictures();
        for (size_t i = 0; i < before.size(); ++i)
            EXPECT_EQ(0, largestDifference(before[i], after[i]));
        EXPECT_EQ(luminance, series.m_Exposures[0]->m_fAvgLuminance);
        EXPECT_TRUE(series.m_Geometry.changes.empty());
    }
}

// Whoever saves then can't wait for the rest. Also when a photo that was synthetic is being aligned.
TEST_F(RepeatedDevelopment, ThatTheProgramsEndCutsShortIsNotSaved)
{
    const ScopedSetting plain(MP_UI_GetCacheCompression, MP_UI_SetCacheCompression, 0); // as in projects
    std::vector<Picture> before;
    for (const auto& photo : series.m_Exposures)
        before.push_back(toPicture(photo->full()));
    const float luminance = series.m_Exposures[0]->m_fAvgLuminance;
    // Runs the work, saves the series in the middle of it, at the given run of the named operator,
    // and returns what a new series reads from that project.
    const auto openedAfterEndAt = [&](const char* name, int step, const std::function<void()>& work) {
        int steps = 0;
        observeOperators([&](const OperatorRun& run) -> std::optional<int> {
            // The thread is a temporary, and a jthread joins when it ends. So the operator waits
            // here until the project is saved, and the work can't get ahead of it.
            if (QString(run.name).endsWith(name) && ++steps == step)
                std::jthread([&] { EXPECT_TRUE(series.saveToProject(&project, folder.path())); });
            return std::nullopt;
        });
        work();
        observeOperators({});
        // If the work had not come this far, nothing would have been saved in the middle of it,
        // and the checks below would prove nothing.
        EXPECT_GE(steps, step);
        auto opened = std::make_unique<CExposureSeries>();
        EXPECT_TRUE(opened->loadFromProject(&project, folder.path()));
        return opened;
    };
    const auto developed = openedAfterEndAt("BasicTools", 2, [&] { EXPECT_FALSE(series.developAllRaw(first)); });
    ASSERT_EQ(before.size(), developed->m_Exposures.size());
    for (size_t i = 0; i < before.size(); ++i)
        EXPECT_EQ(0, largestDifference(before[i], toPicture(developed->m_Exposures[i]->full())));
    EXPECT_EQ(luminance, developed->m_Exposures[0]->m_fAvgLuminance);
    EXPECT_TRUE(developed->m_Geometry.changes.empty());

    series.m_Import.shift = series.m_Import.detail = true; // details are compared with a re-exposed master
    // 0.8 is set between the two calls of backFromSynthetic. Finding it in the project together
    // with the synthetic mark shows that saving fell into the way back, and that the half aligned
    // photo was not stored.
    const auto aligned = openedAfterEndAt("ReExposePicture", 2, [&] { backFromSynthetic(series); });
    EXPECT_TRUE(aligned->m_Exposures[0]->m_bSynthetic);
    EXPECT_EQ(0.8f, aligned->m_Exposures[0]->m_fExposureValue);
}

TEST_F(RepeatedDevelopment, IsNoneWhenThereIsNoRoomOrTheUserAborts)
{
    Picture picture = toPicture(series.m_pMaster->full());
    ShownMessages messages;
    QDir().mkpath(userDataPath());
    {
        setMemoryBudget(8000, 117);
        // With memory this short the pictures must wait on the disk, where there is no room for
        // them either. The message has to name the disk, not the memory.
        const FullDisk disk(1000);
        EXPECT_FALSE(series.developAllRaw(first));
        setMemoryBudget(0, 0);
    }
    EXPECT_EQ(1, messages.count("Laufwerk ist voll"));
    EXPECT_EQ(0, messages.count("Arbeitsspeicher"));
    // Only the numbers grow, no picture does. A million squared at 6 bytes a pixel would be 6
    // terabytes, so the development has to be refused before it starts.
    series.m_iWidth = series.m_iHeight = 1'000'000;
    EXPECT_FALSE(series.developAllRaw(first));
    EXPECT_EQ(1, messages.count("nicht genug Arbeitsspeicher"));
    EXPECT_TRUE(series.m_Geometry.changes.empty());
    EXPECT_EQ(0, largestDifference(picture, toPicture(series.m_pMaster->full())));

    const ScopedSetting aborted(MP_UI_GetAbort, MP_UI_SetAbort, 1);
    // Source and target are the same buffer here.
    EXPECT_FALSE(series.CalcRAWAdjustOnBuffer(first, 320, 240, picture.pixels.data(), picture.pixels.data()));
}
