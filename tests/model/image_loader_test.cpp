#include "core/luminance_weights.h"
#include "core/machine_room.h"
#include "core/progress.h"
#include "model/files/image_decoding.h"
#include "model/files/image_loader.h"
#include "model/photo_files.h"
#include "model/progress_phases.h"
#include "support/scene_files.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"
#include "support/thread_count.h"
#include "support/whole_files.h"

#include <atomic>
#include <FreeImage.h>
#include <future>
#include <gtest/gtest.h>
#include <QTemporaryDir>

// A red and a black half, so that it shows which side is up.
static Picture halves(int width, int height)
{
    Picture picture = uniformPicture(width, height, 0, 0, 0);
    for (int i = 0; i < width * height / 2; ++i)
        picture.pixels[size_t(i) * 3] = 65280;
    return picture;
}

TEST(ImageLoader, PhotosComeInOrderAndUprightAndDamageIsNamed)
{
    const QTemporaryDir folder;
    const auto path = [&](const char* name) { return folder.filePath(name); };
    const Picture photo = testPhoto(640, 480);
    writeJpeg(path("whole.jpg"), photo);
    writeJpeg(path("cut.jpg"), photo);
    cutOff(path("cut.jpg"), 0.6);
    writeJpeg(path("turned.jpg"), halves(64, 48), {{{0x112, ExifTag::Short, {}, {6}}}, {}, {}});
    writeJpeg(path("empty.jpg"), photo);
    cutOff(path("empty.jpg"), 0);
    writeJpeg(path("text.txt"), photo);
    cutOff(path("text.txt"), 0);

    const ShownMessages messages;
    CImageLoader loader(false, {});
    for (const char* name :
         {"whole.jpg", "missing.jpg", "cut.jpg", "empty.jpg", "text.txt", "turned.jpg", "whole.jpg"})
        loader.addFile(path(name));
    QStringList loaded;
    loader.loadAll([&](SExposureFile file) {
        const QString name = fileNameOfPath(file.path);
        if (!file.pixels)
            loaded << "no " + name;
        else {
            loaded << QString("%1 %2x%3").arg(name).arg(file.pixels.size.width()).arg(file.pixels.size.height());
            EXPECT_EQ(-1, file.targetLuminance);
        }
        return loaded.size() < 6;
    });
    EXPECT_EQ(QStringList({"whole.jpg 640x480", "no missing.jpg", "no cut.jpg", "no empty.jpg", "no text.txt",
                           "turned.jpg 48x64"}),
              loaded);
    for (const char* name :
         {"missing.jpg: ", "cut.jpg: Die Datei ist unvollständig", "empty.jpg: ", "text.txt: Datei ist kein Bild"})
        EXPECT_EQ(1, messages.count(name)) << name << "\n" << messages.all();
}

// The next photos are on their way when the first arrives, but only so many as memory holds.
TEST(ImageLoader, DecodesAsManyAtOnceAsThereAreProcessorsAndMemoryFor)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("photo.jpg"), small = folder.filePath("small.jpg");
    writeJpeg(path, uniformPicture(2000, 1500, 30000, 30000, 30000));
    writeJpeg(small, uniformPicture(200, 150, 30000, 30000, 30000));
    struct Starts : ProgressReceiver
    {
        int count = 0;
        void receive(const SMessage& message, float) override { count += message.text.startsWith("Lade Bild"); }
        void setTitle(const QString&) override {}
        void finish() override {}
    };
    const struct
    {
        float availableMegabytes;
        QString first;
        std::vector<int> startedAtEachTake;
    } cases[] = {{8000, path, {4, 5, 5, 5, 5}},
                 {150, path, {2, 3, 4, 5, 5}},
                 {150, small, {2, 3, 4, 5, 5}},
                 {150, folder.filePath("missing.jpg"), {2, 3, 4, 5, 5}}};
    const WithThreads threads(3);
    for (const auto& c : cases) {
        setMemoryBudget(8000, c.availableMegabytes);
        Starts starts;
        listenToProgress(&starts, 1);
        CImageLoader loader(false, {});
        for (const QString& file : {c.first, path, path, path, path})
            loader.addFile(file);
        std::vector<int> started;
        loader.loadAll([&](const SExposureFile&) { return started.push_back(starts.count), true; });
        EXPECT_EQ(c.startedAtEachTake, started) << c.availableMegabytes << ' ' << qPrintable(c.first);
    }
    setMemoryBudget(0, 0);
}

TEST(ImageLoader, EndsWhenTheUserStopsWaitingForADriveThatHasGone)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("photo.jpg");
    writeJpeg(path, testPhoto(64, 48));
    CImageLoader loader(false, {});
    for (int i = 0; i < 2; ++i)
        loader.addFile(path);
    const auto isBack = std::make_shared<std::atomic<bool>>(false);
    const auto isStillStopped = std::make_shared<std::promise<bool>>();
    int arrived = 0;
    {
        const StopOffer stop;
        loader.loadAll([&](const SExposureFile&) { return ++arrived; },
                       [=](SExposureFile&, qsizetype i) {
                           StopOffer::take();
                           isBack->wait(false);
                           progressText(PhaseLoad, "too late", ProgressError);
                           if (i == 0)
                               isStillStopped->set_value(StopOffer::isTaken());
                       });
    }
    EXPECT_EQ(0, arrived);
    const ShownMessages ofOtherWork;
    EXPECT_FALSE(StopOffer::isTaken());
    *isBack = true;
    isBack->notify_all();
    EXPECT_TRUE(isStillStopped->get_future().get());
    EXPECT_EQ("", ofOtherWork.all());
}

// Where the first pixel of the file belongs in the upright picture.
TEST(ImageLoader, LyingPhotosAreTurnedUpright)
{
    const struct
    {
        char orientation;
        int width, x, y;
    } cases[] = {{1, 4, 0, 0}, {3, 4, 3, 1}, {6, 2, 1, 0}, {8, 2, 0, 3}};
    const QTemporaryDir folder;
    const QString path = folder.filePath("photo.tif");
    const Bitmap lying(FreeImage_Allocate(4, 2, 24));
    RGBQUAD white{255, 255, 255, 0};
    FreeImage_SetPixelColor(lying.get(), 0, 1, &white); // lines count from the bottom
    ASSERT_TRUE(FreeImage_Save(FIF_TIFF, lying.get(), QFile::encodeName(path), TIFF_NONE));
    const QByteArray file = contentOf(path), orientationTag("\x12\x01\x03\0\x01\0\0\0", 8);
    ASSERT_TRUE(file.contains(orientationTag));
    for (const auto& c : cases) {
        SCOPED_TRACE(int(c.orientation));
        writeFile(path, QByteArray(file).replace(orientationTag + '\1', orientationTag + c.orientation));
        const Picture photo = toPicture(loadPhoto(path, true, {}).pixels);
        ASSERT_EQ(c.width, photo.width);
        EXPECT_EQ(65280, photo.pixels[size_t(c.y * photo.width + c.x) * 3]);
        EXPECT_EQ(4, loadPhoto(path, false, {}).pixels.size.width());
    }
}

TEST(ImageLoader, RawFilesComeUprightWithTheirBrightness)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("photo.dng");
    Picture scene = uniformPicture(320, 240, 8000, 8000, 8000);
    std::fill_n(scene.pixels.begin(), scene.pixels.size() / 2,
                uint16_t(50000)); // bright at the top, then at the right
    writeRaw(path, scene);

    const LuminanceWeights before = luminanceWeights();
    SExposureFile file = loadPhoto(path, true, {});
    const float brightness = file.targetLuminance;
    const Picture photo = toPicture(std::move(file.pixels));
    ASSERT_EQ(240, photo.width);
    const uint16_t* const greens = &photo.pixels[size_t(160) * 240 * 3 + 1];
    EXPECT_GT(greens[230 * 3], 3 * greens[10 * 3]);
    EXPECT_GT(brightness, 0.2f);
    EXPECT_LT(brightness, 0.9f);
    EXPECT_EQ(before, luminanceWeights());
}

TEST(ImageLoader, SmallPhotosLookLikeTheWholeOnesAndKnowTheirSize)
{
    const QTemporaryDir folder;
    const Picture scene = halves(1500, 1000);
    writeJpeg(folder.filePath("turned.jpg"), scene, {{{0x112, ExifTag::Short, {}, {6}}}, {}, {}});
    writePhoto(folder.filePath("deep.tiff"), scene);
    writeRaw(folder.filePath("turned.dng"), halves(320, 240));
    const auto isRedAtTheLeftTop = [](const Picture& picture) {
        return picture.pixels[(size_t(picture.width) * 20 + 20) * 3] > 30000;
    };
    for (const char* const name : {"turned.jpg", "deep.tiff", "turned.dng"}) {
        SCOPED_TRACE(name);
        const Picture whole = toPicture(loadPhoto(folder.filePath(name), true, {}).pixels);
        SmallPhoto small = loadSmallPhoto(folder.filePath(name), true);
        ASSERT_TRUE(whole.width > 0 && small.pixels);
        const QSize size = small.pixels.size;
        EXPECT_EQ(QSize(whole.width, whole.height), small.fullSize);
        EXPECT_EQ(small.fullSize.scaled(60, 60, Qt::KeepAspectRatio), size.scaled(60, 60, Qt::KeepAspectRatio));
        EXPECT_LE(size.width() * size.height(), 1'000'000);
        EXPECT_EQ(isRedAtTheLeftTop(whole), isRedAtTheLeftTop(toPicture(std::move(small.pixels))));
    }
}
