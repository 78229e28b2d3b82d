#include "batch/folder_scan.h"
#include "batch/grouping.h"
#include "support/scene_files.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"
#include "ui/user_paths.h"

#include <gtest/gtest.h>
#include <QDir>
#include <QSemaphore>
#include <QTemporaryDir>
#include <QTest>
#include <sys/fsuid.h>
#include <sys/stat.h>

namespace {

struct Scan : testing::Test
{
    QTemporaryDir folder;
    FolderScan scan;
    Grouping grouping;

    Scan()
    {
        QObject::connect(&scan, &FolderScan::photoRead, [this](SmallPhoto& photo) { grouping.add(photo, {}); });
    }
    void run(const FolderScan::Reader& read = [](const QString& path) { return loadSmallPhoto(path, false); })
    {
        scan.start({folder.path(), false}, read);
        EXPECT_TRUE(QTest::qWaitFor([this] { return !scan.isRunning(); }, 60'000));
    }
    std::string names(QStringList paths) const
    {
        return paths.replaceInStrings(folder.path() + '/', "").join(' ').toStdString();
    }
    std::string groups() const
    {
        std::string text;
        for (const auto& series : grouping.series())
            text += '(' + names(series->files()) + ')';
        return text;
    }
    BatchSeries& series(size_t i) const { return *grouping.series().at(i); }
    const CExposure& photo(size_t i, size_t k) const { return *series(i).m_Exposures.at(k); }
};

TEST_F(Scan, ListsWhatTheFiltersLetThrough)
{
    QDir(folder.path()).mkpath("sub/folder.jpg");
    for (const char* const name :
         {"a.jpg", "B.jpg", "IMG_1.CR2", "c.bmp", "d.hdr", "jpg", "notes.txt", "sub/img.tif"})
        ASSERT_TRUE(QFile(folder.filePath(name)).open(QIODevice::WriteOnly));
    ASSERT_TRUE(QFile::link(folder.filePath("sub"), folder.filePath("again")));
    ASSERT_EQ(0, mkfifo(QFile::encodeName(folder.filePath("pipe.jpg")), 0600)); // its reader would wait for ever
    const struct
    {
        bool withSubfolders;
        int kinds;
        const char *text, *found;
    } cases[] = {
        {false, AllPhotos, "", "B.jpg IMG_1.CR2 a.jpg c.bmp d.hdr"},
        {true, AllPhotos, "", "sub/img.tif IMG_1.CR2 d.hdr c.bmp B.jpg a.jpg"},
        {true, JpegPhotos, "/", "B.jpg a.jpg"},
        {true, RawPhotos, "", "IMG_1.CR2"},
        {true, FloatPhotos, "", "d.hdr"},
        {true, AllPhotos, "img", "sub/img.tif IMG_1.CR2"},
        {true, AllPhotos, "sub", ""},
    };
    for (const auto& c : cases)
        EXPECT_EQ(c.found, names(listPhotos({folder.path(), c.withSubfolders, c.kinds, c.text})));
}

TEST_F(Scan, LeavesOutThePicturesOfUndoPointsUnlessTheirFolderIsChosen)
{
    const TemporaryHome home;
    const QString undoPoint = userDataPath() + "temp0";
    QDir().mkpath(undoPoint);
    for (const QString& path : {home.path() + "/a.jpg", undoPoint + "/preview.jpg"})
        ASSERT_TRUE(QFile(path).open(QIODevice::WriteOnly));
    ASSERT_TRUE(QFile::link(home.path(), folder.filePath("home")));
    const std::pair<QString, QString> cases[] = {{home.path(), home.path() + "/a.jpg"},
                                                 {folder.filePath("home"), folder.filePath("home/a.jpg")},
                                                 {undoPoint, undoPoint + "/preview.jpg"}};
    for (const auto& [chosen, found] : cases)
        EXPECT_EQ(found.toStdString(), listPhotos({chosen}).join(' ').toStdString());
}

TEST_F(Scan, NamesTheFoldersThatItCannotEnter)
{
    for (const char* const name : {"open", "private", "lost+found"}) {
        QDir(folder.path()).mkdir(name);
        writePhoto(folder.filePath(name) + "/a.jpg", scenePhoto(0, 0));
    }
    for (const char* const name : {"private", "lost+found"})
        ASSERT_EQ(0, chmod(QFile::encodeName(folder.filePath(name)), 0));
    chmod(QFile::encodeName(folder.path()), 0755);
    const int user = setfsuid(1); // the administrator may enter all
    const QStringList found = listPhotos({folder.path()}), above = listPhotos({folder.path(), false}),
                      inside = listPhotos({folder.filePath("private")});
    setfsuid(uid_t(user));
    EXPECT_EQ("private open/a.jpg", names(found));
    EXPECT_EQ("", names(above));
    EXPECT_EQ("private", names(inside));
}

TEST_F(Scan, ScenesBecomeSeriesInTheOrderOfTheList)
{
    for (int i = 0; i < 9; ++i) // three scenes, taken in turn
        writePhoto(folder.filePath(QString("p%1.jpg").arg(i + 1)), scenePhoto(i % 3, i));
    writePhoto(folder.filePath("p10.jpg"), scenePhoto(0, 10));
    writePhoto(folder.filePath("q.tif"), scenePhoto(0, 11)); // of another kind
    writePhoto(folder.filePath("dark.jpg"), uniformPicture(320, 240, 200, 200, 200));
    writePhoto(folder.filePath("white.jpg"), uniformPicture(320, 240, 65000, 65000, 65000));
    writePhoto(folder.filePath("small.jpg"), scenePhoto(0, 0, 320, 199));
    QFile::resize(writePhoto(folder.filePath("broken.jpg"), scenePhoto(0, 0)), 100);

    QSemaphore thirdScene;
    testing::internal::CaptureStdout();
    run([&](const QString& path) {
        if (path.endsWith("p1.jpg")) // with one processor it waits in vain
            thirdScene.tryAcquire(1, 5000);
        SmallPhoto photo = loadSmallPhoto(path, false);
        if (path.endsWith("p6.jpg"))
            thirdScene.release();
        return photo;
    });
    const QString output = QString::fromStdString(testing::internal::GetCapturedStdout());
    EXPECT_EQ("(p1.jpg p4.jpg p7.jpg p10.jpg)(p2.jpg p5.jpg p8.jpg)(p3.jpg p6.jpg p9.jpg)(q.tif)", groups());
    EXPECT_EQ("p2_5_8_jpg", series(1).title());
    for (const char* const line :
         {"dark.jpg: too dark", "white.jpg: too bright", "small.jpg: too small", "broken.jpg: Datei"})
        EXPECT_EQ(1, output.count(line)) << line;
}

TEST_F(Scan, NothingArrivesOfAStoppedScan)
{
    const int workers = std::min(QThread::idealThreadCount(), 4);
    writeScene(folder.filePath("a"), 1, 4);
    const auto asked = std::make_shared<QSemaphore>(), drive = std::make_shared<QSemaphore>();
    for (int click = 0; click < 3; ++click) { // each is a new scan, and brings no readers of its own
        scan.start({folder.path()}, [=](const QString&) {
            asked->release();
            drive->acquire();
            return SmallPhoto{"stale.jpg", toBitmap(scenePhoto(2, 0)), {320, 240}};
        });
        ASSERT_TRUE(QTest::qWaitFor([&] { return asked->available() >= workers; }, 60'000));
        QTest::qWait(100);
    }
    EXPECT_EQ(workers, asked->available());
    scan.stop();
    for (const int answers : {0, workers}) {
        drive->release(answers);
        grouping.clear();
        run();
        EXPECT_EQ("(a9.jpg a10.jpg a11.jpg a12.jpg)", groups());
    }
}

TEST_F(Scan, TheCutPhotoIsPastedWhateverHappensAroundIt)
{
    writeScene(folder.filePath("a"), 1, 4);
    writeScene(folder.filePath("b"), 2, 1);
    writePhoto(folder.filePath("c.jpg"), scenePhoto(3, 0, 240, 320));
    run();
    ASSERT_EQ("(a9.jpg a10.jpg a11.jpg a12.jpg)(b9.jpg)(c.jpg)", groups());

    grouping.cut(photo(0, 2));
    grouping.removePhoto(photo(0, 0));
    EXPECT_FALSE(grouping.canPaste(series(0)));
    EXPECT_FALSE(grouping.canPaste(series(2))); // of another size
    grouping.paste(series(1));
    EXPECT_EQ("(a10.jpg a12.jpg)(a11.jpg b9.jpg)(c.jpg)", groups());
    EXPECT_FALSE(grouping.cutPhoto());

    grouping.moveToNewSeries(photo(0, 1));
    grouping.cut(photo(0, 0));
    grouping.paste(series(1)); // which leaves its series empty
    EXPECT_EQ("(a10.jpg a11.jpg b9.jpg)(c.jpg)(a12.jpg)", groups());

    grouping.cut(photo(2, 0));
    grouping.removeSinglePhotos();
    EXPECT_EQ("(a10.jpg a11.jpg b9.jpg)", groups());
    EXPECT_FALSE(grouping.cutPhoto());
}

// Three tries of one subject, and a camera that begins a new folder.
TEST_F(Scan, OneSubjectInSeveralFoldersIsOneSeriesOnlyWhenTheCameraWentOn)
{
    const struct
    {
        const char* path;
        int minute, second;
    } photos[] = {{"untold/a1.jpg", -1, 0}, {"thirdB/a2.jpg", 6, 6}, {"thirdB/a1.jpg", 6, 4},
                  {"third/a9.jpg", 6, 2},   {"third/a8.jpg", 6, 0},  {"second/a4.jpg", 3, 2},
                  {"second/a3.jpg", 3, 0},  {"first/a2.jpg", 0, 2},  {"first/a1.jpg", 0, 0},
                  {"copies/a2.jpg", 0, 2},  {"copies/a1.jpg", 0, 0}};
    for (const auto& each : photos) {
        QDir().mkpath(QFileInfo(folder.filePath(each.path)).path());
        SmallPhoto photo{folder.filePath(each.path), toBitmap(scenePhoto(0, each.second)), {320, 240}};
        if (each.minute >= 0)
            photo.captureTime = each.minute * 60 + each.second;
        grouping.add(photo, {});
    }
    EXPECT_EQ("(untold/a1.jpg)(third/a8.jpg third/a9.jpg thirdB/a1.jpg thirdB/a2.jpg)"
              "(second/a3.jpg second/a4.jpg)(first/a1.jpg first/a2.jpg)(copies/a1.jpg copies/a2.jpg)",
              groups());
}

TEST(Grouping, AsksLessOfDarkAndBrightPhotos)
{
    for (const auto& [luminance, threshold] : {std::pair(0.5f, 0.55), {0.8f, 0.55}, {0.9f, 0.45}, {0.01f, 0.36}})
        EXPECT_NEAR(threshold, matchThreshold(luminance), 1e-6);
}

} // namespace
