#include "core/machine_room.h"
#include "model/photo_files.h"
#include "model/series/exposure_series.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"

#include <gtest/gtest.h>
#include <pthread.h>
#include <QScopedValueRollback>
#include <QTemporaryDir>

namespace {

struct Loading : testing::Test
{
    QTemporaryDir folder;
    CExposureSeries series;
    QString path(const char* name) const { return folder.filePath(name); }

    Loading() { series.m_Import = {.evenExposure = false, .shift = false, .zoom = false}; }
    ~Loading() override { setMemoryBudget(0, 0); }
};

} // namespace

TEST_F(Loading, SkipsAndNamesWhatDoesNotFit)
{
    const Picture photo = testPhoto(400, 300), upright = testPhoto(300, 400);
    for (const char* name : {"first.jpg", "cut.jpg", "broken.jpg", "last.jpg"})
        writeJpeg(path(name), photo);
    cutOff(path("cut.jpg"), 0.7);
    cutOff(path("broken.jpg"), 0.001);
    writeJpeg(path("other.jpg"), upright);
    writeJpeg(path("turned.jpg"), upright, {{{0x112, ExifTag::Short, {}, {8}}}, {}, {}});

    const ShownMessages messages;
    series.loadImages({path("broken.jpg"), path("first.jpg"), path("missing.jpg"), path("cut.jpg"),
                       path("other.jpg"), path("turned.jpg"), path("last.jpg")});
    QStringList names;
    for (const auto& exposure : series.m_Exposures)
        names << exposure->m_sFileName;
    EXPECT_EQ(QStringList({"first.jpg", "cut.jpg", "turned.jpg", "last.jpg"}), names);
    EXPECT_EQ("turned.jpg", series.m_pMaster->m_sFileName);
    for (const char* name : {"broken.jpg: ", "missing.jpg: ", "cut.jpg: ", "other.jpg: "})
        EXPECT_EQ(1, messages.count(name)) << name << '\n' << messages.all();
    EXPECT_EQ(4, messages.texts.size()) << messages.all();
}

TEST_F(Loading, NamesThePhotosThatItStretches)
{
    writeJpeg(path("stray.jpg"), testPhoto(450, 300));
    writeJpeg(path("squeezed.jpg"), testPhoto(400, 300));
    writeJpeg(path("larger.jpg"), testPhoto(541, 360));
    writeJpeg(path("narrower.jpg"), testPhoto(444, 300));
    writeJpeg(path("hardly.jpg"), testPhoto(447, 300));
    const QStringList paths = {path("stray.jpg"), path("squeezed.jpg"), path("larger.jpg"), path("narrower.jpg"),
                               path("hardly.jpg")};
    EXPECT_EQ(QStringList({"squeezed.jpg", "narrower.jpg"}), series.loadImages(paths).stretched);
    EXPECT_EQ(5u, series.m_Exposures.size());
}

TEST_F(Loading, GoesOnWhenNoThreadCanStart)
{
    const QStringList paths = {path("0.jpg"), path("1.jpg"), path("2.jpg")};
    for (const QString& file : paths)
        writeJpeg(file, testPhoto(400, 300));
    pthread_attr_t usual, huge;
    pthread_getattr_default_np(&usual);
    pthread_attr_init(&huge);
    pthread_attr_setstacksize(&huge, size_t(1) << 50);
    pthread_setattr_default_np(&huge);
    const ShownMessages messages;
    EXPECT_NO_THROW(series.loadImages(paths));
    pthread_setattr_default_np(&usual);
    EXPECT_EQ(3u, series.m_Exposures.size());
    EXPECT_EQ("", messages.all());
}

TEST_F(Loading, TheFirstFullSizeStackAsksForTheMemoryOfItsWeights)
{
    const QScopedValueRollback previews(getProgramState()->m_bPreviewMode, true);
    writeJpeg(path("0.jpg"), uniformPicture(2000, 1500, 30000, 30000, 30000));
    series.loadImages(QStringList(4, path("0.jpg")));
    getProgramState()->m_bPreviewMode = false;
    const ShownMessages messages;
    setMemoryBudget(8000, 145); // the program's own 115, and 18 for the result; the weights take 23 more
    EXPECT_FALSE(series.calculateResult(true, true));
    EXPECT_EQ(1, messages.count("Arbeitsspeicher")) << messages.all();
    setMemoryBudget(0, 0);
    EXPECT_TRUE(series.calculateResult(true, true));
    setMemoryBudget(8000, 145);
    EXPECT_TRUE(series.calculateResult(true, true));
}

// Ten photos, and memory for about five of them.
TEST_F(Loading, AsksWhatToDoWhenMemoryIsShort)
{
    QStringList paths;
    for (int i = 0; i < 10; ++i) {
        paths << folder.filePath(QString("%1.jpg").arg(i));
        writeJpeg(paths.last(), uniformPicture(2000, 1500, 30000, 30000, 30000));
    }
    const struct
    {
        ShortMemory answer;
        double scalePercent;
        size_t count;
        int width;
    } cases[] = {{ShortMemory::Shrink, 100, 10, 1220},
                 {ShortMemory::Shrink, 25, 10, 600}, // of the smaller photos that the user wants anyway
                 {ShortMemory::Fewer, 100, 5, 2000},
                 {ShortMemory::All, 100, 10, 2000}};
    for (const auto& c : cases) {
        const double picture = 3e6 / 1048576 * c.scalePercent / 100;
        const double needed = 10 * (picture + 1e6 / 1048576) * 11 + picture * 128;
        CExposureSeries series;
        series.m_Import = this->series.m_Import;
        series.m_Import.scalePercent = c.scalePercent;
        setMemoryBudget(8000, float(needed / 2));
        int asked = 0;
        series.loadImages(paths, [&] { return ++asked, c.answer; });
        EXPECT_EQ(1, asked);
        EXPECT_EQ(c.count, series.m_Exposures.size());
        EXPECT_EQ(c.width, series.m_iWidth);
    }
}

TEST_F(Loading, KeepsWhatIsThereWhenMemoryRunsOut)
{
    const QStringList paths = {path("0.jpg"), path("1.jpg"), path("2.jpg"), path("3.jpg")};
    for (const QString& file : paths)
        writeJpeg(file, uniformPicture(2000, 1500, 30000, 30000, 30000));
    series.loadImages(paths.first(2));
    setMemoryBudget(8000, 130); // the program needs most of it for itself
    const ShownMessages messages;
    series.loadImages(paths.last(2), [] { return ShortMemory::All; });
    EXPECT_EQ(2u, series.m_Exposures.size());
    EXPECT_EQ(2, messages.texts.size()) << messages.all(); // why, and that photos are missing
}

TEST_F(Loading, APhotoThatComesBackIsAsBrightAsTheOthers)
{
    const Picture photo = testPhoto(400, 300);
    Picture dark = photo;
    for (uint16_t& value : dark.pixels)
        value /= 3;
    writeJpeg(path("dark.jpg"), dark);
    writeJpeg(path("photo.jpg"), photo);
    series.m_Import = {.evenExposure = true, .shift = false, .zoom = false};
    series.loadImages({path("dark.jpg"), path("photo.jpg"), path("photo.jpg")});
    CExposure* const evened = series.m_Exposures[0].get();
    const float before = evened->m_fAvgLuminance;
    ASSERT_NEAR(before, series.m_pMaster->m_fAvgLuminance, 0.02);
    for (const bool isSynthetic : {true, false}) {
        series.createSyntheticExposure(evened, 0, false, false);
        ASSERT_EQ(evened->m_bSynthetic, isSynthetic);
    }
    EXPECT_NEAR(evened->m_fAvgLuminance, before, 0.001);
}

// The file on the disk still has its first size and place.
TEST_F(Loading, BringsASyntheticPhotoBackIntoACroppedSeries)
{
    const std::vector<Picture> photos = makeSeries({.width = 480, .height = 360, .photos = 4, .drift = 16}).photos;
    QStringList paths;
    for (const Picture& photo : photos) {
        paths << folder.filePath(QString("%1.jpg").arg(paths.size()));
        writeJpeg(paths.last(), photo);
    }
    series.m_Import = {.evenExposure = false};
    series.loadImages(paths);
    ASSERT_LT(series.m_iWidth, 480);
    CExposure* const photo = series.m_Exposures[0].get();
    const Picture before = toPicture(photo->full()), master = toPicture(series.m_pMaster->full());

    series.createSyntheticExposure(photo, 0, false, false);
    ASSERT_TRUE(photo->m_bSynthetic);
    series.createSyntheticExposure(photo, 0, false, false);
    EXPECT_FALSE(photo->m_bSynthetic);
    ASSERT_EQ(4u, series.m_Exposures.size());
    EXPECT_EQ(series.m_iWidth, photo->m_iWidth);
    savePictureSheet("reloaded", {{"master", master}, {"aligned", before}, {"again", toPicture(photo->full())}});
    EXPECT_GT(closeness(toPicture(photo->full()), toPicture(series.m_pMaster->full())),
              closeness(before, master) - 1);
}
