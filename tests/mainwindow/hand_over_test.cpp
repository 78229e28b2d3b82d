// Pictures of the plug-in and lists of photos, as they come by a command line.

#include "core/settings.h"
#include "mainwindow/dialog_folder.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/input/incoming_files.h"
#include "mainwindow/input/photo_import.h"
#include "mainwindow/open_window.h"
#include "model/series/exposure_series.h"
#include "model/series/import_options.h"
#include "support/nested_values.h"
#include "support/whole_files.h"
#include "ui/user_paths.h"
#include "ui/windows/dialog_base.h"

#include <gtest/gtest.h>
#include <QDir>
#include <QEventLoop>
#include <QScopedValueRollback>
#include <QSettings>
#include <QTest>
#include <QTimer>
#include <span>

namespace {

// Binary PPM with 16 bits for each sample, the high byte first as the format demands: 0x1234 is
// written as 0x12, 0x34.
QString writePpm(const QString& path, const Picture& picture)
{
    QByteArray bytes = QString("P6\n%1\n%2\n65535\n").arg(picture.width).arg(picture.height).toLatin1();
    for (const uint16_t sample : picture.pixels)
        bytes.append(char(sample >> 8)).append(char(sample));
    return writeFile(path, bytes);
}

// Reads the file anew at each call, so it sees what the program has written since. A counter that
// was never written is 0.
int counted(const char* key)
{
    return QSettings(userDataPath() + "statistic.ini", QSettings::IniFormat).value(key).toInt();
}

// Names in the order of the series, parted by blanks; empty if there is no series.
QString loadedNames()
{
    QStringList names;
    for (size_t i = 0; g_pExposureSeries && i < g_pExposureSeries->m_Exposures.size(); ++i)
        names << QFileInfo(g_pExposureSeries->m_Exposures[i]->m_sFilePath).fileName();
    return names.join(' ');
}

class HandOver : public testing::Test
{
protected:
    HandOver()
    {
        for (const char* const name : {"9.ppm", "10.ppm", "a,b.ppm"})
            writePpm(folder + name, photo);
    }
    // An at sign in the arguments stands for the folder of the pictures, including its final
    // slash.
    void receive(const QString& arguments)
    {
        program.window.receiveMessage(QString(arguments).replace('@', folder));
    }

    const TemporaryHome home;
    const QString folder = home.path() + "/LumetraImport-0/";
    const Picture photo = focusSlices(2, 320, 240).photos[0];
    OpenWindow program;
    Answers answers{"Nein"};
};

TEST_F(HandOver, APictureOfThePluginArrivesAsItIsAndAlone)
{
    // Three messages come without a pause. The second picture replaces the first instead of
    // joining it, and the missing third one leaves the second in place; hence two are counted.
    receive("@9.ppm");
    receive("@10.ppm");
    receive("@gone.ppm");
    program.waitUntilIdle();
    EXPECT_EQ(loadedNames(), "10.ppm");
    EXPECT_EQ(counted("m_iImagesFromPlugin"), 2);
    ASSERT_EQ(answers.questions.size(), 2); // whether to save the first, and that the last is gone
    EXPECT_TRUE(answers.questions[1].contains("gone.ppm"));
    const PictureView loaded = g_pExposureSeries->m_Exposures[0]->full();
    // Sample for sample the same, so nothing on the way has developed or converted the picture.
    EXPECT_TRUE(
        std::ranges::equal(photo.pixels, std::span(loaded.pixels, size_t(loaded.width) * loaded.height * 3)));
    // The folder the picture came from must not become the one where dialogs begin.
    EXPECT_EQ(dialogFolder({}, "none"), QDir::homePath());
}

// A closed dialog leaves its event loop a little later. Only then its caller goes on with the document.
TEST_F(HandOver, PhotosWaitForTheCallerOfAClosedDialog)
{
    receive("@9.ppm");
    QEventLoop window, dialog;
    // Runs inside the outer loop and starts the inner one there, as a modal dialog does. When
    // exec() returns, its caller is still at work, and the photos must not have been loaded by
    // then, although events were handled for half a second.
    QTimer::singleShot(0, [&] {
        QTimer::singleShot(500, &dialog, &QEventLoop::quit);
        dialog.exec();
        EXPECT_EQ(loadedNames(), "");
        window.quit();
    });
    window.exec();
    program.waitUntilIdle();
    EXPECT_EQ(loadedNames(), "9.ppm");
}

// Some file managers start the program once for each photo.
TEST_F(HandOver, PhotosOfManyStartsAreOneSeries)
{
    for (const QString& slice : writeSlices(home.path(), focusSlices(3, 240, 220))) {
        // The slices come with the highest number first, yet the series is in ascending order,
        // with 9 before 10.
        receive(slice);
        QTest::qWait(250);
    }
    program.waitUntilIdle();
    EXPECT_EQ(loadedNames(), "Grün 9.tiff Grün 10.tiff Grün 11.tiff");
    EXPECT_EQ(answers.questions.size(), 0);
}

TEST_F(HandOver, PhotosThatAreOpenedLaterAreAnotherSeries)
{
    const QStringList slices = writeSlices(home.path(), focusSlices(3, 240, 220));
    // While this dialog is open, the photos are only collected, so all three messages are there
    // when it closes.
    HDRInfoDialog dialog(&program.window);
    dialog.open();
    receive(slices[0]);
    // Events are handled during this wait, so the next photo counts as opened later and begins
    // another series. The first one, number 11, is missing in the result.
    QTest::qWait(5500);
    receive(slices[1]);
    // Blocks the event loop for just as long. A pause in which the program couldn't receive
    // anything must not split a series, so the last two photos stay together.
    QThread::msleep(5500); // the window hangs
    receive(slices[2]);
    dialog.close();
    program.waitUntilIdle();
    EXPECT_EQ(loadedNames(), "Grün 9.tiff Grün 10.tiff");
}

TEST_F(HandOver, LeavesTheKeyboardToAnOpenDialog)
{
    HDRInfoDialog dialog(&program.window);
    dialog.open();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&dialog));
    receive("@9.ppm");
    QTest::qWait(100);
    // The photo was received but mustn't bring the main window to the front; it is loaded once the
    // dialog is closed.
    EXPECT_TRUE(dialog.isActiveWindow());
    dialog.close();
    program.waitUntilIdle();
    EXPECT_EQ(loadedNames(), "9.ppm");
}

TEST_F(HandOver, DialogsDoNotBeginAmongTheSamples)
{
    receive("@9.ppm");
    program.waitUntilIdle();
    const QString samples = programPath() + "samples";
    ASSERT_TRUE(QDir().mkpath(samples));
    // Only the path in memory is changed, which is enough to make the series look like one of the
    // samples.
    g_pExposureSeries->m_pMaster->m_sFilePath = samples + "/fossil_01.jpg";
    EXPECT_TRUE(dialogFolder({}, "none").startsWith(QDir::homePath()));
}

TEST_F(HandOver, APictureThatIsCutOffIsToldAndNotCounted)
{
    // The header promises 320 * 240 * 3 samples of 2 bytes, which is 460800 bytes, but only 3
    // follow.
    const QString cut = writeFile(folder + "cut.ppm", "P6\n320\n240\n65535\nabc");
    receive("@9.ppm");
    receive(cut);
    program.waitUntilIdle();
    EXPECT_EQ(answers.errors, 1);
    EXPECT_EQ(loadedNames(), "9.ppm");
    EXPECT_EQ(counted("m_iImagesFromPlugin"), 1);
    // These calls go round the queue, to get the error codes themselves. None of them may touch
    // the series that is loaded.
    EXPECT_EQ(program.window.m_pPhotoImport->loadImage(cut), MP_ZEROPOINTER);
    EXPECT_EQ(program.window.m_pPhotoImport->loadImage({}), MP_NOPATH);
    for (const char* const header : {"P6\n0\n240\n65535\n", "PF\n320 0\n-1.0\n"})
        EXPECT_EQ(program.window.m_pPhotoImport->loadImage(writeFile(folder + "empty.ppm", header)),
                  MP_NORESOLUTION);
    EXPECT_EQ(loadedNames(), "9.ppm");
}

TEST_F(HandOver, AListOpensItsPhotosAndNamesWhatIsWrong)
{
    writeFile(folder + "p.lumetraProject", "[ExposureSeries]\nSize=1\n");
    writePpm(folder + "wide.ppm", focusSlices(2, 360, 240).photos[0]);
    // The cases run in one window and build on each other: a list that is refused or cancelled
    // leaves the photos and the source of an earlier case in place. An empty last column matches
    // any text.
    const struct
    {
        const char *list, *answer, *loaded, *source, *named;
    } cases[] = {
        {"SourceApplication=Lightroom\nImagePath_00000=10.ppm\nImagePath_00001=@9.ppm\n", "Nein", "9.ppm 10.ppm",
         "Lightroom", ""},
        {"SourceApplication=Photoshop\nImagePath_00000=9.ppm\n", "Abbrechen", "9.ppm 10.ppm", "Lightroom", ""},
        {"\x01\x02 no list", "Nein", "9.ppm 10.ppm", "Lightroom", "list.lif"},
        {"ImagePath_00000=9.ppm\nImagePath_00001=\\x40NESTED\n", "Nein", "9.ppm 10.ppm", "Lightroom", "list.lif"},
        {"ImagePath_00000=p.lumetraProject\nImagePath_00001=list.lif\n", "Nein", "9.ppm 10.ppm", "Lightroom",
         "p.lumetraProject"},
        {"ImagePath_00000=gone.ppm\nImagePath_00001=\"a,b.ppm\"\n", "Nein", "a,b.ppm", "none", "gone.ppm"},
        {"ImagePath_00000=9.ppm\nImagePath_00007=a,b.ppm\n", "Nein", "9.ppm", "none", "ImagePath_00007"},
        {"ImagePath_00000=9.ppm\nImagePath_00001=wide.ppm\n", "Nein", "9.ppm wide.ppm", "none", "wide.ppm"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.list);
        answers.button = c.answer;
        answers.questions.clear();
        // The fourth case writes its at sign as an escape, since a plain one would be replaced by
        // the folder here.
        const QByteArray list = QByteArray(c.list).replace('@', folder.toUtf8()).replace("NESTED", nestedValue());
        receive(writeFile(folder + "list.lif", list));
        program.waitUntilIdle();
        EXPECT_EQ(loadedNames(), c.loaded);
        EXPECT_EQ(program.window.getSourceApplication(), c.source);
        EXPECT_TRUE(answers.questions.join(' ').contains(c.named));
    }
    // Four lists were opened: the first and the last three. They brought 2 + 1 + 1 + 2 = 6 photos.
    EXPECT_EQ(counted("m_iLIFImports"), 4);
    EXPECT_EQ(counted("m_iLIFImagesLoaded"), 6);
    EXPECT_EQ(counted("m_iImagesFromPlugin"), 0);
}

// White balance at 3000 K stands for the six groups.
TEST_F(HandOver, PhotosOfACommandLineAreDevelopedOnlyInThatMode)
{
    // The options are global, so they are put back at the end, also when an assertion leaves the
    // test early.
    const QScopedValueRollback options(importOptions());
    importOptions().whiteBalance = true;
    importOptions().kelvin = 3000;
    const struct
    {
        int mode;
        const char* arguments; // null: dropped
        bool isDeveloped;
    } cases[] = {
        {1, "@9.ppm", true}, {0, "@9.ppm", false}, {0, "-rawdevelopment\n@9.ppm", true}, {0, nullptr, true}};
    for (const auto& c : cases) {
        const ScopedSetting mode(MP_UI_GetRawDevelopment, MP_UI_SetRawDevelopment, c.mode);
        importOptions().showAgain = !c.isDeveloped; // and yet no window
        const ImportOptions before = importOptions();
        // Each case starts without a document, so a photo that fails to load can't be mistaken for
        // the one before.
        program.window.m_pDocuments->resetDocument();
        if (c.arguments)
            receive(c.arguments);
        // With arguments, the empty list adds nothing and the call only waits. Otherwise it hands
        // over the photo the way a drop does.
        program.load(c.arguments ? QStringList() : QStringList(folder + "9.ppm"));
        ASSERT_EQ(loadedNames(), "9.ppm");
        // The file holds exactly the samples of the photo, so any difference shows that it was
        // developed.
        EXPECT_EQ(
            !std::equal(photo.pixels.begin(), photo.pixels.end(), g_pExposureSeries->m_Exposures[0]->full().pixels),
            c.isDeveloped)
            << &c - cases;
        // Skipping or forcing the development is for this one load. Neither the options nor the
        // mode may keep a trace of it.
        EXPECT_EQ(importOptions(), before);
        EXPECT_EQ(MP_UI_GetRawDevelopment(), c.mode);
        EXPECT_EQ(MP_UI_GetCommandLineLoad(), 0);
    }
}

} // namespace

TEST(HandOverDuringTheStart, ItsOwnPhotosComeFirst)
{
    const TemporaryHome home;
    const QStringList files = writeSlices(home.path(), focusSlices(3, 240, 220));
    HDRMainWindow window(files[0]);
    importOptions().showAgain = false;
    // The window isn't shown yet, so the message has to wait and then join the photo from the
    // constructor, giving three in one series.
    window.receiveMessage(files[1] + '\n' + files[2]); // behind the splash screen
    window.show();
    EXPECT_TRUE(
        QTest::qWaitFor([&] { return !window.m_pIncomingFiles->areWaiting() && !window.isBusy(); }, 60'000));
    EXPECT_EQ(g_pExposureSeries ? g_pExposureSeries->m_Exposures.size() : 0, 3);
}

// Docks that came earlier would make Qt resize the window, which were not maximised any more then. The state that
// the window manager tells doesn't matter: it may clear that for a moment.
TEST(HandOverDuringTheStart, PhotosWaitForAWindowManagerThatTakesItsTimeToMaximise)
{
    const TemporaryHome home;
    // Imitates a window manager that is slow: Qt believes in the maximised state while the event
    // is handled, but the size stays as it was.
    struct Window : HDRMainWindow
    {
        using HDRMainWindow::HDRMainWindow, HDRMainWindow::overrideWindowState;
        void showEvent(QShowEvent* event) override
        {
            overrideWindowState(Qt::WindowMaximized); // in name only
            HDRMainWindow::showEvent(event);
            overrideWindowState(Qt::WindowNoState);
        }
    } window(writeSlices(home.path(), focusSlices(3, 240, 220))[0]);
    importOptions().showAgain = false;
    window.setWindowState(Qt::WindowNoState);
    window.resize(1000, 1000);
    window.show();
    QTest::qWait(1000);
    EXPECT_TRUE(window.m_pIncomingFiles->areWaiting());
    // Stands for the late answer of the window manager. The change of size, not the state, is what
    // lets the photos in.
    window.resize(window.size() + QSize(10, 0));
    EXPECT_TRUE(QTest::qWaitFor([&] { return !window.m_pIncomingFiles->areWaiting(); }, 60'000));
    EXPECT_TRUE(QTest::qWaitFor([&] { return !window.isBusy(); }, 60'000));
}
