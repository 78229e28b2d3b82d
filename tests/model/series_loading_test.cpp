/*
 * Checks what a series makes of the files it is given: which ones it takes, at what size, what it
 * tells the user, and how it gets on with little memory, exceptions or no threads. Each test
 * writes its own photos into a temporary folder, loads them with loadImages and looks at the
 * exposures and the messages. The last three turn a photo synthetic and back with two calls of
 * createSyntheticExposure. The photo is then read from its file again and must match the others as
 * it did before. The memory budget is shared by the whole program, so the fixture sets it back
 * after each test.
 */
#include "core/machine_room.h"
#include "model/files/image_writer.h"
#include "model/photo_files.h"
#include "model/series/exposure_series.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"

#include <cmath>
#include <gtest/gtest.h>
#include <pthread.h>
#include <QScopedValueRollback>
#include <QTemporaryDir>

namespace {

// Evening and aligning are off unless a test turns them on, so sizes and pixels stay predictable.
// The budget is reset in the destructor, which also runs when an ASSERT has left the test early.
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
    // 70 percent of a file still has its header and size, 0.1 percent next to nothing. The loader
    // thus fails at two different points.
    cutOff(path("cut.jpg"), 0.7);
    cutOff(path("broken.jpg"), 0.001);
    writeJpeg(path("other.jpg"), upright);
    // Exif tag 0x112 is the orientation, and 8 stands for a quarter turn. The 300 by 400 pixels
    // become 400 by 300 and fit, while the same picture without the tag does not.
    writeJpeg(path("turned.jpg"), upright, {{{0x112, ExifTag::Short, {}, {8}}}, {}, {}});

    const ShownMessages messages;
    series.loadImages({path("broken.jpg"), path("first.jpg"), path("missing.jpg"), path("cut.jpg"),
                       path("other.jpg"), path("turned.jpg"), path("last.jpg")});
    QStringList names;
    for (const auto& exposure : series.m_Exposures)
        names << exposure->m_sFileName;
    EXPECT_EQ(QStringList({"first.jpg", "turned.jpg", "last.jpg"}), names);
    // The middle one of the three that were loaded. Of the seven paths the middle one would be
    // cut.jpg, which is not there.
    EXPECT_EQ("turned.jpg", series.m_pMaster->m_sFileName);
    for (const char* name : {"broken.jpg: ", "missing.jpg: ", "cut.jpg: ", "other.jpg: "})
        EXPECT_EQ(1, messages.count(name)) << name << '\n' << messages.all();
    // One for each file left out, and no further one for the series.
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
    // Measured against 450 by 300, 444 is 1.3 percent too narrow and is named, while 447 is off by
    // 0.7 percent and passes. 541 by 360 is larger but has nearly the same shape. Those that are
    // named are loaded all the same.
    EXPECT_EQ(QStringList({"squeezed.jpg", "narrower.jpg"}), series.loadImages(paths).stretched);
    EXPECT_EQ(5u, series.m_Exposures.size());
}

// The first photo to arrive decides on the size of the others, which wait for it.
// The share is one of the pixels, not of the sides.
TEST_F(Loading, MakesPhotosSmallerButNotOneSizeOfAny)
{
    writeJpeg(path("photo.jpg"), testPhoto(400, 300));
    writeJpeg(path("stray.jpg"), testPhoto(800, 600));
    // Half the pixels means sides of about 0.707, so 400 by 300 becomes 280 by 210. Half of each
    // side would be 200 by 150.
    series.m_Import.scalePercent = 50;
    const ShownMessages messages;
    // The same path twice gives two photos. The stray one would have other sides after its own
    // reduction; it is named and left out.
    series.loadImages({path("photo.jpg"), path("stray.jpg"), path("photo.jpg")});
    EXPECT_EQ(QSize(280, 210), QSize(series.m_iWidth, series.m_iHeight));
    EXPECT_EQ(2u, series.m_Exposures.size());
    EXPECT_EQ(1, messages.count("stray.jpg: ")) << messages.all();
}

TEST_F(Loading, EnlargesOnlyPhotosThatAreTooSmall)
{
    // A height of 200 is left alone, one of 100 is doubled. The width follows it, with one pixel
    // more than twice 600.
    for (const auto& [photo, loaded] : {std::pair(QSize(1200, 200), QSize(1200, 200)), {{600, 100}, {1201, 200}}}) {
        CExposureSeries one(CExposureSeries::Document);
        writeJpeg(path("strip.jpg"), testPhoto(photo.width(), photo.height()));
        one.loadImages({path("strip.jpg")});
        EXPECT_EQ(loaded, QSize(one.m_iWidth, one.m_iHeight));
    }
}

TEST_F(Loading, GoesOnWhenAPhotoEndsInAnException)
{
    struct Thrower : ProgressReceiver
    {
        void receive(const SMessage& message, float) override
        {
            // Throws at the first message about the cut file, so the exception starts within the
            // loading of that photo. The exchange lets it happen once only, and a later message
            // about the same file gets through.
            if (message.text.startsWith("cut.png: ") && !std::exchange(hasThrown, true))
                throw std::runtime_error("a decoder's own");
        }
        void setTitle(const QString&) override {}
        void finish() override {}
        bool hasThrown = false;
    } thrower;
    listenToProgress(&thrower, 1);
    writePicture(path("cut.png"), pictureFormats()[3], toBitmap(testPhoto(400, 300)));
    cutOff(path("cut.png"), 0.5);
    for (const char* name : {"1.jpg", "2.jpg"})
        writeJpeg(path(name), testPhoto(400, 300));
    series.loadImages({path("cut.png"), path("1.jpg"), path("2.jpg")});
    // Without this the test would also pass if no message, and so no exception, had come.
    EXPECT_TRUE(thrower.hasThrown);
    EXPECT_EQ(2u, series.m_Exposures.size());
}

TEST_F(Loading, GoesOnWhenNoThreadCanStart)
{
    const QStringList paths = {path("0.jpg"), path("1.jpg"), path("2.jpg")};
    for (const QString& file : paths)
        writeJpeg(file, testPhoto(400, 300));
    pthread_attr_t usual, huge;
    pthread_getattr_default_np(&usual);
    pthread_attr_init(&huge);
    // A stack of 2 to the power of 50 bytes finds no address space, so each new thread with
    // default attributes fails to start.
    pthread_attr_setstacksize(&huge, size_t(1) << 50);
    pthread_setattr_default_np(&huge);
    const ShownMessages messages;
    // Must not end the test, because the default has to be put back for all that runs later.
    EXPECT_NO_THROW(series.loadImages(paths));
    pthread_setattr_default_np(&usual);
    // The photos arrive all the same, on threads that were there before, and the user hears
    // nothing of it.
    EXPECT_EQ(3u, series.m_Exposures.size());
    EXPECT_EQ("", messages.all());
}

TEST_F(Loading, TheFirstFullSizeStackAsksForTheMemoryOfItsWeights)
{
    // Loading in preview mode puts off the work at full size until the mode is switched off below.
    // The rollback restores the mode of the program for other tests.
    const QScopedValueRollback previews(getProgramState()->m_bPreviewMode, true);
    writeJpeg(path("0.jpg"), uniformPicture(2000, 1500, 30000, 30000, 30000));
    series.loadImages(QStringList(4, path("0.jpg")));
    getProgramState()->m_bPreviewMode = false;
    const ShownMessages messages;
    // 115 and 18 make 133, which the budget covers. With the weights it would be 156, so the first
    // run is refused.
    setMemoryBudget(8000, 145); // the program's own 115, and 18 for the result; the weights take 23 more
    EXPECT_FALSE(series.calculateResult(true, true));
    EXPECT_EQ(1, messages.count("Arbeitsspeicher")) << messages.all();
    setMemoryBudget(0, 0);
    EXPECT_TRUE(series.calculateResult(true, true));
    // The same budget is enough now, because the run before has already taken the memory for the
    // weights.
    setMemoryBudget(8000, 145);
    EXPECT_TRUE(series.calculateResult(true, true));
}

// Ten photos of 750,000 pixels. Each takes 12 million bytes with its preview; 24 are for working, and 120 stay free
// for the program.
TEST_F(Loading, KnowsHowManyPhotosFitIntoMemoryAndHowAllWould)
{
    QStringList paths;
    for (int i = 0; i < 10; ++i) {
        paths << folder.filePath(QString("%1.jpg").arg(i));
        writeJpeg(paths.last(), uniformPicture(1000, 750, 30000, 30000, 30000));
    }
    const ImportSettings full = this->series.m_Import;
    // 255 megabytes are 267 million bytes. Less 24 and 120, 123 million are left, enough for ten
    // photos of 12 million.
    setMemoryBudget(8000, 255);
    EXPECT_EQ(10, roomFor(paths, full).fitting);
    // 212 megabytes are 222 million bytes, which leaves 78 million: six photos, and not quite
    // seven.
    setMemoryBudget(8000, 212);
    const SeriesRoom room = roomFor(paths, full);
    EXPECT_EQ(6, room.fitting);
    // The 60 million count as additional room: 138 million would hold eleven.
    EXPECT_EQ(10, roomFor(paths, full, 60e6).fitting);
    // A file that can't be read takes none of the room.
    EXPECT_EQ(6, roomFor(QStringList(path("missing.jpg")) + paths, full).fitting);
    ImportSettings half = full;
    half.scalePercent = 50;
    // With half the pixels a photo needs about 6 million bytes, and ten of them fit into 78.
    EXPECT_EQ(10, roomFor(paths, half).fitting);

    const struct
    {
        // The three ways out: all photos made smaller, fewer of them spread over the series, or
        // just the first ones. For the second, 10 / 6 is the step: 0, 1.67, 3.33, 5, 6.67 and
        // 8.33, rounded down, give 013568.
        SeriesReduction reduction;
        const char* photos;
        int width;
    } cases[] = {{room.shrunk, "0123456789", room.shrunkSize.width()},
                 {room.fewer, "013568", 1000}, // from front to back
                 {{.most = 6}, "012345", 1000}};
    for (const auto& c : cases) {
        CExposureSeries series;
        series.m_Import = full;
        const ShownMessages messages;
        series.loadImages(paths, c.reduction);
        // The photos left out are named only where the limit simply cuts off the end. In the other
        // two cases that message must be missing.
        EXPECT_EQ(c.reduction.most == 6, messages.count("6.jpg, 7.jpg, 8.jpg, 9.jpg") == 1) << messages.all();
        std::string photos;
        for (const auto& exposure : series.m_Exposures)
            photos += exposure->m_sFileName[0].toLatin1();
        EXPECT_EQ(c.photos, photos);
        EXPECT_EQ(c.width, series.m_iWidth);
    }
    // The percentage counts pixels, so it is the square of the ratio of the widths: a width of 800
    // would be 64 percent. Loading with it has to find room for all ten as well.
    half.scalePercent = 100 * std::pow(room.shrunkSize.width() / 1000.0, 2);
    EXPECT_EQ(10, roomFor(paths, half).fitting);
    // Ten photos in 78 million bytes may have about 65 percent of their pixels, or some 800 in
    // width. Much less would give away sharpness for nothing.
    EXPECT_GT(room.shrunkSize.width(), 700);
}

TEST_F(Loading, KeepsWhatIsThereWhenMemoryRunsOut)
{
    const QStringList paths = {path("0.jpg"), path("1.jpg"), path("2.jpg"), path("3.jpg")};
    for (const QString& file : paths)
        writeJpeg(file, uniformPicture(2000, 1500, 30000, 30000, 30000));
    series.loadImages(paths.first(2));
    setMemoryBudget(8000, 130); // the program needs most of it for itself
    const ShownMessages messages;
    // Without any reduction chosen beforehand, the loader itself runs into the limit at each
    // photo.
    series.loadImages(paths.last(2), SeriesReduction());
    EXPECT_EQ(2u, series.m_Exposures.size());
    EXPECT_EQ(2, messages.texts.size()) << messages.all(); // why, for each of them
}

// Evened to the others, or as bright as its camera has shown it.
TEST_F(Loading, APhotoThatComesBackIsAsBrightAsBefore)
{
    const Picture photo = testPhoto(400, 300);
    Picture dark = photo;
    for (uint16_t& value : dark.pixels)
        value /= 3;
    writeJpeg(path("dark.jpg"), dark);
    writeJpeg(path("photo.jpg"), photo);
    writeRaw(path("photo.dng"), dark);
    for (const auto& [first, other] : {std::pair("dark.jpg", "photo.jpg"), {"photo.dng", "photo.dng"}}) {
        CExposureSeries series;
        // Two different files are evened, so the dark one is raised to the other. The raw photo is
        // loaded without evening and gets its brightness from its own file.
        series.m_Import = {.evenExposure = first != std::string(other), .shift = false, .zoom = false};
        series.loadImages({path(first), path(other), path(other)});
        CExposure* const comesBack = series.m_Exposures[0].get();
        const float before = comesBack->m_fAvgLuminance;
        // The dark photo has a third of the other's values. Only if it was adapted on loading does
        // the comparison after its return say anything.
        ASSERT_NEAR(before, series.m_pMaster->m_fAvgLuminance, 0.02);
        for (const bool isSynthetic : {true, false}) {
            series.createSyntheticExposure(comesBack, 0, false, false);
            ASSERT_EQ(comesBack->m_bSynthetic, isSynthetic);
        }
        EXPECT_NEAR(comesBack->m_fAvgLuminance, before, 0.001) << first;
    }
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
    // Aligning stays on here. The photos drift, so only the part that they share remains, and the
    // series becomes narrower than its files.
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
    // The photo is aligned anew, which need not give the same pixels. It may lie a little worse on
    // the master than before, but by no more than 1.
    EXPECT_GT(closeness(toPicture(photo->full()), toPicture(series.m_pMaster->full())),
              closeness(before, master) - 1);
}

// From the hand, with dark corners. The others were made as bright as the master meanwhile.
TEST_F(Loading, LaysAPhotoOfABracketThatComesBackWhereItLay)
{
    constexpr int width = 480, height = 360;
    const Picture wide = makeScene(width * 3 / 2, height * 3 / 2).sharp;
    QStringList paths;
    for (const int step : {-2, -1, 0, 1, 2}) {
        // The scene is half as large again as a photo, so the view can move by up to 12 and 8
        // pixels without leaving it.
        Picture photo = seen(wide, width, height, {.x = 6. * step, .y = -4. * step});
        for (size_t i = 0; i < photo.pixels.size(); ++i) {
            // Three values make a pixel, so i / 3 is its number, and x and y run from -1 to 1 over
            // the picture. At a corner the factor below is 1 - 2 / 4, half the light of the
            // centre. The steps range from 0.44 to 2.3 times the brightness, and what exceeds
            // 65535 is clipped as in a camera.
            const double x = i / 3 % width * 2. / width - 1, y = i / 3 / width * 2. / height - 1;
            photo.pixels[i] =
                uint16_t(std::min(photo.pixels[i] * std::exp2(0.6 * step) * (1 - (x * x + y * y) / 4), 65535.));
        }
        paths << folder.filePath(QString("%1.jpg").arg(paths.size()));
        writeJpeg(paths.last(), photo);
    }
    series.m_Import = {};
    series.loadImages(paths);
    // The brightest one, and with the first the farthest from the master in the middle.
    CExposure* const photo = series.m_Exposures.back().get();
    const Picture before = toPicture(photo->full());
    for (const bool isSynthetic : {true, false}) {
        series.createSyntheticExposure(photo, 0, false, false);
        ASSERT_EQ(photo->m_bSynthetic, isSynthetic);
    }
    // The way back has cut the series once more. The earlier picture must be cut in the same way
    // before the two can be compared. The reference is taken only now, as new changes may move the
    // list.
    const GeometryChange& cut = series.m_Geometry.changes.back();
    Picture expected{series.m_iWidth, series.m_iHeight, {}};
    for (int y = cut.top; y < cut.bottom; ++y) {
        const auto row = before.pixels.begin() + (ptrdiff_t(y) * before.width + cut.left) * 3;
        expected.pixels.insert(expected.pixels.end(), row, row + expected.width * 3);
    }
    EXPECT_GT(closeness(toPicture(photo->full()), expected), 35);
}
