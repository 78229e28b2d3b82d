/*
 * These tests drive a whole program window on small pictures written to a temporary home, and
 * check what becomes of the open document: the global series, its modified flag and the files on
 * disk. Dialogs block the call that opens them, so timers or helpers set up beforehand have to
 * answer them from the event loop. The replaced stat and statx let a folder play a drive that is
 * slow or silent. A test steers them through globals that outlive it, so whoever silences a folder
 * leaves isAwake true at its end, which also frees threads still waiting there.
 */
#include "mainwindow/document/documents.h"

#include "batch/batch_window.h"
#include "core/machine_room.h"
#include "core/progress.h"
#include "core/random_numbers.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "decoder/metadata_bytes.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/dialog_folder.h"
#include "mainwindow/document/project_files.h"
#include "mainwindow/document/undo_store.h"
#include "mainwindow/input/incoming_files.h"
#include "mainwindow/input/photo_import.h"
#include "mainwindow/open_window.h"
#include "mainwindow/output/result_saving.h"
#include "mainwindow/painter_session.h"
#include "model/files/decoder_process.h"
#include "model/files/image_writer.h"
#include "model/files/unusable_photo.h"
#include "model/series/cache_files.h"
#include "model/series/exposure_series.h"
#include "model/series/import_options.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "support/nested_values.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "support/whole_files.h"
#include "support/window_check.h"
#include "ui/options/program_options.h"
#include "ui/user_paths.h"
#include "ui/windows/file_dialog.h"
#include "ui/windows/progress_window.h"
#include "views/docks/exif_dock.h"
#include "views/photos/exposure_dock.h"
#include "views/preview/image_preview.h"

#include <fcntl.h>
#include <gtest/gtest.h>
#include <QApplication>
#include <QCloseEvent>
#include <QDeadlineTimer>
#include <QElapsedTimer>
#include <QFileDialog>
#include <QLabel>
#include <QLineEdit>
#include <QTest>
#include <QTextBrowser>
#include <QTimer>
#include <QWindow>
#include <sys/stat.h>
#include <sys/syscall.h>
#include <unistd.h>

// Take the place of the system's. Of what lies in this folder, nobody hears anything before it is awake.
static QByteArray silentFolder;
// A tally of the stat calls that reached the silent folder, not of those still waiting: it is
// never lowered, so a test sets it to 0 before counting.
static std::atomic<int> waiting = 0;
static std::atomic<bool> isAwake = false;
static std::atomic<int> slowness = 0; // milliseconds for each answer
// Compares bytes from the start of the path, so the folder itself and all below it match. Any path
// starts with an empty one, and without the first check an unset folder would silence the whole
// file system.
static bool isSilent(const char* path)
{
    return !silentFolder.isEmpty() && QByteArrayView(path).startsWith(silentFolder);
}
// The program's own definition is linked in place of the C library's, so the code under test calls
// it unawares. It waits without a limit: called on the main thread, it would block the very timers
// that are to set isAwake.
extern "C" int stat(const char* path, struct stat* state) noexcept
{
    if (isSilent(path)) {
        QThread::msleep(slowness);
        // The call is counted once, in the loop's first part, even if the folder is awake by then;
        // after that it polls every 10 ms.
        for (++waiting; !isAwake;)
            usleep(10'000);
    }
    // Asks the system by another function, as stat would only call itself here. AT_FDCWD resolves
    // relative paths from the working folder, just as stat does.
    return fstatat(AT_FDCWD, path, state, 0);
}
extern "C" int statx(int folder, const char* path, int flags, unsigned mask, struct statx* state) noexcept // Qt's
{
    // Here the wait ends after 60 seconds, and the true answer is given after all. These calls are
    // neither counted in waiting nor delayed by slowness.
    for (const QDeadlineTimer end(60'000); isSilent(path) && !isAwake && !end.hasExpired();)
        usleep(10'000);
    // The raw system call, since the library's function of this name is the one replaced here.
    return int(syscall(SYS_statx, folder, path, flags, mask, state));
}

namespace {

// Without a series there is no document, which counts as 0 photos, so tests can ask at any time.
size_t photoCount()
{
    return g_pExposureSeries ? g_pExposureSeries->m_Exposures.size() : 0;
}

} // namespace

// Whatever can't be opened or saved leaves the document as it is, and the user is told which file it was.
TEST(Documents, StayWhenSomethingGoesWrong)
{
    const TemporaryHome home;
    // The buttons and messages below are compared in German.
    const TranslatedProgram german;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    const QString project = home.path() + "/a.lumetraProject", text = home.path() + "/text.tif";
    OpenWindow program;
    program.load(photos);
    Documents& documents = *program.window.m_pDocuments;
    ASSERT_TRUE(documents.saveAs(project));
    // Set after saving, which clears it: each case then has a modified document to lose, and the
    // flag itself is checked too.
    documents.setModified(true);

    // Only the saved copy is damaged. The open document has its photos in memory and must outlast
    // the attempt to read them again.
    QFile cache(projectDataFolder(project) + "/CMap0001.dat");
    ASSERT_TRUE(cache.resize(cache.size() / 2));
    // An empty file that serves twice: as a picture that can't be read, and further down as a
    // "folder" in which nothing can be saved.
    QFile(text).open(QFile::WriteOnly);
    const QString nested = writeFile(home.path() + "/nested.lumetraProject",
                                     "[ExposureSeries]\nSize=1\nWidth=@" + nestedValue() + "\n");
    QFile cut(home.path() + "/cut.png");
    writePicture(cut.fileName(), pictureFormats()[3], toBitmap(testPhoto(240, 220)));
    ASSERT_TRUE(cut.resize(cut.size() / 2));
    Answers answers("Abbrechen");
    const struct
    {
        const char* name;
        std::function<void()> act;
        // Empty where no question is expected: "no picture" stands for 0 questions and 1 error,
        // while "a folder among files" brings a question that names the folder and also 1 error.
        QString named; // in the question
        int errors = 0;
    } cases[] = {
        {"damaged project", [&] { documents.openProject(project); }, "CMap0001.dat"},
        {"a value without end", [&] { documents.openProject(nested); }, nested},
        {"no project", [&] { documents.openProject(photos[0]); }, photos[0]},
        {"no such file", [&] { program.load({home.path() + "/missing.jpg"}); }, "missing.jpg"},
        {"a folder among files",
         [&] {
             program.load({home.path(), text});
         },
         home.path(), 1},
        {"no picture", [&] { program.load({text}); }, {}, 1},
        {"only a header", [&] { program.load({cut.fileName()}); }, {}, 1},
        {"the user keeps it", [&] { program.load({photos[0]}); }, "geändert"},
        {"no memory for the others",
         [&] {
             // The document is modified, so the question whether to save would otherwise come
             // first and be answered with "Abbrechen", before memory matters at all.
             const ScopedSetting unasked(MP_UI_GetAskToSave, MP_UI_SetAskToSave, 0);
             setMemoryBudget(8000, 114.9f); // the program's reserve, and half a megabyte
             program.load(photos + photos);
             setMemoryBudget(0, 0);
         },
         "passt 1 in"},
        {"no place to save", [&] { documents.saveAs(text + "/b.lumetraProject"); }, {}, 1},
    };
    for (const auto& [name, act, named, errors] : cases) {
        // The helper collects over its whole life, so each case starts its counts anew.
        answers.questions.clear();
        answers.errors = 0;
        act();
        EXPECT_EQ(named.isEmpty() ? 0 : 1, answers.questions.size()) << name;
        // A text always contains the empty string, so this holds by itself for the cases that name
        // nothing.
        EXPECT_TRUE(answers.questions.join(' ').contains(named)) << name;
        EXPECT_EQ(errors, answers.errors) << name;
        EXPECT_EQ(3u, photoCount()) << name;
        EXPECT_TRUE(program.isModified()) << name;
    }
}

// A project is opened once more, and what was changed in it is saved first.
TEST(Documents, OpenAgainAsTheyWereSaved)
{
    const TemporaryHome home;
    const QString project = home.path() + "/a.lumetraProject";
    OpenWindow program;
    importOptions().convertColours = true;
    program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
    // Switched off before saving and opening, so that the colour space checked at the end can only
    // come from the series and its project, not from the options in force by then.
    importOptions().convertColours = false; // for the next photos
    program.click("showStack");
    program.window.m_pCalculation->refresh();
    Documents& documents = *program.window.m_pDocuments;
    QByteArray profile(20000, '\0'); // more than any value of a project takes that could harm it
    // The fixed seed gives the same bytes in each run. The lambda is mutable because each call
    // moves the generator on.
    std::ranges::generate(profile, [random = Random{1}]() mutable { return char(random.next()); });
    g_pExposureSeries->m_pMaster->m_CameraBytes = toBytes({.format = 0, .profile = profile});
    ASSERT_TRUE(documents.saveAs(project));
    // Changed in memory only, after saving. It can still be 0.25 after opening only if the answer
    // "Ja" wrote it into the project first.
    g_pExposureSeries->m_Exposures[0]->m_fGlobalWeight = 0.25f;
    documents.setModified(true);
    Answers answers("Ja");
    EXPECT_TRUE(documents.openProject(project));
    EXPECT_EQ(1, answers.questions.size());
    EXPECT_EQ(0.25f, g_pExposureSeries->m_Exposures[0]->m_fGlobalWeight);
    EXPECT_EQ(1, g_pExposureSeries->m_Import.colourSpace);
    EXPECT_FALSE(originOf(*g_pExposureSeries).keepProfile);
    EXPECT_EQ(profile, g_pExposureSeries->m_pMaster->metadata().profile);
}

// The photos' drive may have gone by then.
TEST(Documents, KeepWhatTheCameraWroteIntoEachPhoto)
{
    const TemporaryHome home;
    const QString project = home.path() + "/a.lumetraProject", result = home.path() + "/result.jpg";
    const PictureFormat& jpeg = pictureFormats()[1];
    QStringList photos;
    for (const Picture& photo : focusSlices(3, 240, 220).photos) {
        photos << home.path() + QString("/%1.jpg").arg(photos.size());
        // The name was appended just before, so the count is already one higher: 0.jpg gets "Shell
        // 1" and 2.jpg gets "Shell 3".
        const QByteArray caption = "Shell " + QByteArray::number(photos.size());
        writePicture(photos.last(), jpeg, bitmapOfPicture(jpeg, photo.width, photo.height, photo.pixels.data()), {},
                     {{.format = FIF_JPEG, .tags = {{FIMD_IPTC, 0x278, "Caption-Abstract", {}, {}, caption}}}});
    }
    OpenWindow program;
    program.load(photos);
    ASSERT_TRUE(program.window.m_pDocuments->saveAs(project));
    // With the files gone, whatever is shown or saved from here on must come out of the project.
    for (const QString& photo : photos)
        QFile::remove(photo);
    ASSERT_TRUE(program.window.m_pDocuments->openProject(project));

    // Leaves "Shell 2" and "Shell 3", so the reference photo has to be chosen anew; the last one
    // is expected.
    emit program.window.m_pExposures->deleteExposure(g_pExposureSeries->m_Exposures[0].get());
    program.click("exif"); // shows the new reference photo
    // Lets the dock fill its tables before they are read.
    QCoreApplication::processEvents();
    QString shown;
    for (const auto* table : program.window.findChild<HDRExifDockwidget*>()->findChildren<QTextBrowser*>())
        shown += table->toPlainText();
    EXPECT_TRUE(shown.contains("Shell 3")) << qPrintable(shown);
    EXPECT_TRUE(program.window.m_pResultSaving->savePicture(result, jpeg));
    const QList<PhotoTag> tags = metadataOfFile(result).tags;
    EXPECT_TRUE(std::ranges::any_of(tags, [](const PhotoTag& tag) { return tag.text == "Shell 3"; }));
}

// Of a drive that has gone, the empty folder is left; or two people have the same project open.
TEST(Documents, AreNotSavedOverAnythingElse)
{
    const TemporaryHome home;
    const QString project = home.path() + "/drive/a.lumetraProject", aside = home.path() + "/away";
    const QString theirs = home.path() + "/b.lumetraProject";
    QDir().mkpath(home.path() + "/drive");
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
    Documents& documents = *program.window.m_pDocuments;
    // The order matters: the document belongs to the project saved last, and the other one stays
    // as a foreign file to be put in its place later.
    ASSERT_TRUE(documents.saveAs(theirs));
    ASSERT_TRUE(documents.saveAs(project));
    // Saves a modified document with one prepared answer and returns the result with all that was
    // asked. An empty text means that no question came up, so the pair (true, "") is an
    // undisturbed save.
    const auto save = [&](const QString& answer) {
        documents.setModified(true);
        Answers answers(answer);
        const bool isSaved = documents.saveProject();
        return std::pair(isSaved, answers.questions.join(' '));
    };
    EXPECT_EQ(std::pair(true, QString()), save("Abbrechen"));

    // The project moves away with its folder, and an empty one of the same name takes its place,
    // as a mount point does when its drive is gone.
    QDir().rename(home.path() + "/drive", aside);
    QDir().mkpath(home.path() + "/drive");
    QString proposed;
    QTimer closing; // the question where to save
    closing.callOnTimeout([&] {
        if (auto* const dialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget())) {
            proposed = dialog->directory().path();
            // Rejecting the dialog is what makes this save fail; the "OK" further down only
            // confirms the message.
            dialog->reject();
        }
    });
    closing.start(20);
    const auto [isSaved, told] = save("OK");
    EXPECT_FALSE(isSaved);
    EXPECT_TRUE(told.contains(project));
    // An empty path would mean that the file dialog never appeared.
    EXPECT_FALSE(proposed.isEmpty() || proposed == home.path() + "/drive");
    EXPECT_TRUE(QDir(home.path() + "/drive").isEmpty());

    // The rename needs the name free, and rmdir removes only an empty folder.
    QDir().rmdir(home.path() + "/drive");
    QDir().rename(aside, home.path() + "/drive");
    EXPECT_EQ(std::pair(true, QString()), save("Abbrechen")); // it is back
    QFile::remove(project);
    // QFile::copy doesn't overwrite, hence the removal before it. Now a different project lies
    // under the document's own path.
    ASSERT_TRUE(QFile::copy(theirs, project));
    EXPECT_FALSE(save("Abbrechen").first);
    EXPECT_TRUE(program.isModified());
    // Once the user has agreed, the file is the document's own again, so the next save asks
    // nothing.
    EXPECT_TRUE(save("Ja").first);
    EXPECT_EQ(std::pair(true, QString()), save("Abbrechen"));
}

// Covers three states of one drive: answering, answering late, and silent until the end.
TEST(Documents, AreSavedElsewhereWhileTheirDriveDoesNotAnswer)
{
    const TemporaryHome home;
    const QTemporaryDir mount; // dialogs look at all that lies in the home folder
    const QString drive = mount.path(), results = drive + "/results";
    QDir().mkpath(results);
    OpenWindow program;
    program.load(writeSlices(drive, focusSlices(3, 240, 220)));
    Documents& documents = *program.window.m_pDocuments;
    Answers answers("OK");
    // Runs one of the two save methods and returns the folder in which its file dialog opens; the
    // folder stays empty if no dialog is seen.
    const auto proposedFolder = [&](bool (Documents::*save)()) {
        documents.setModified(true);
        QString folder;
        workIn<QFileDialog>([&] { (documents.*save)(); },
                            [&](QFileDialog& dialog) { folder = dialog.directory().path(); });
        return folder;
    };
    // The document has no project yet, so the folder of its photos is proposed.
    EXPECT_EQ(drive, proposedFolder(&Documents::saveProject));
    ASSERT_TRUE(documents.saveAs(drive + "/a.lumetraProject"));

    silentFolder = drive.toUtf8();
    documents.setModified(true);
    // The timer fires only while an event loop runs on this thread. The save must therefore wait
    // for the drive without blocking the window, or it would never see it awake.
    QTimer::singleShot(2500, [] { isAwake = true; });
    EXPECT_TRUE(documents.saveProject()); // the drive has only slept
    EXPECT_EQ(0, answers.questions.size());
    isAwake = false;
    QTimer::singleShot(2500, [] { isAwake = true; });
    EXPECT_EQ(results, dialogFolder(results, {}));

    isAwake = false;
    // Counts from here: the earlier waits have been answered and don't belong to the total checked
    // below.
    waiting = 0;
    for (const auto save : {&Documents::saveProject, &Documents::saveProjectAs}) {
        const QString folder = proposedFolder(save);
        EXPECT_FALSE(folder.isEmpty() || folder == drive);
        // The list isn't cleared between the two rounds, so 1 both times means that the first save
        // tells the user and the second doesn't repeat it.
        EXPECT_EQ(1, answers.questions.size()); // that the project is out of reach
    }
    // The same call returned the folder itself when the drive woke up in time; now it falls back
    // to the home folder.
    EXPECT_EQ(home.path(), dialogFolder(results, {}));
    EXPECT_EQ(1, waiting); // one question for all of the drive
    isAwake = true;
}

// Photos that are handed over and the batch window meet the same silent drive, and both must
// report it without harm to the open document.
TEST(Documents, StayWhenPhotosAreToComeFromADriveThatDoesNotAnswer)
{
    const TemporaryHome home;
    const QString drive = home.path() + "/drive";
    QDir().mkpath(drive);
    OpenWindow program;
    const QStringList photos = writeSlices(drive, focusSlices(3, 240, 220));
    program.load(photos);
    const Answers answers("OK");
    // Plays a user who stops any wait that offers it, ten times a second.
    QTimer escape;
    escape.callOnTimeout(&StopOffer::take);
    escape.start(100);
    // Put to sleep only after the photos were loaded from the same folder, as loading them needs
    // its answers.
    isAwake = false;
    silentFolder = drive.toUtf8();
    program.window.m_pIncomingFiles->addHandedOver(photos);
    // The handed-over photos are dealt with from the event loop, so the call above returns before
    // the message is there.
    EXPECT_TRUE(QTest::qWaitFor([&] { return !answers.questions.isEmpty(); }, 20'000));
    EXPECT_EQ(photoCount(), 3u);
    EXPECT_TRUE(answers.questions.join(' ').contains("Das Laufwerk antwortet nicht."));

    workIn<HDRBatchWindow>([&] { program.click("batch"); },
                           [&](HDRBatchWindow& batch) {
                               batch.findChild<QLineEdit*>("source")->setText(drive);
                               EXPECT_TRUE(QTest::qWaitFor([&] { return !batch.isBusy(); }));
                               EXPECT_EQ("Das Laufwerk antwortet nicht.", batch.findChild<QLabel*>("info")->text());
                           });
    isAwake = true;
}

// A drive may be slow, or loading may be stopped; neither alone is worth a message. Only the case
// in which the drive itself falls silent during loading expects a question.
TEST(Documents, TellOfADriveThatDoesNotAnswerOnlyWhenThatEndedTheirLoading)
{
    const TemporaryHome home;
    const QString drive = home.path() + "/drive";
    QDir().mkpath(drive);
    const QStringList photos = writeSlices(drive, focusSlices(3, 240, 220));
    const QString text = writeFile(drive + "/text.tif", "no picture");
    OpenWindow program;
    silentFolder = drive.toUtf8();
    const struct
    {
        const char* name;
        QStringList files;
        bool staysAwake;
        int errors, questions;
    } cases[] = {{"no picture on a slow drive", {text}, true, 1, 0},
                 {"stopped on a slow drive", photos, true, 0, 0},
                 {"stopped on a drive that has gone", photos, false, 0, 1}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        isAwake = true;
        // Long enough for the progress window to appear, even for a single file.
        slowness = 700;
        const Answers answers("OK");
        QTimer stopping;
        stopping.callOnTimeout([&] {
            const bool isLoading = std::ranges::any_of(QApplication::topLevelWidgets(), [](const QWidget* window) {
                return qobject_cast<const HDRProgressWindow*>(window) &&
                       window->windowTitle().endsWith("Bilder laden");
            });
            // The drive falls silent only when loading is seen to have begun; until then the files
            // can still be found. In the other cases this changes nothing.
            if (isLoading)
                isAwake = c.staysAwake;
            // On the silent drive the stop is repeated even when no loading window is found, since
            // the wait may go on under another title or none.
            if (isLoading || !isAwake)
                StopOffer::take();
        });
        // An interval of 0 fires at each pass of the event loop, so that short phases aren't
        // missed.
        stopping.start(0);
        EXPECT_FALSE(program.window.m_pPhotoImport->loadPhotos(c.files));
        EXPECT_EQ(c.errors, answers.errors);
        EXPECT_EQ(c.questions, answers.questions.size()) << qPrintable(answers.questions.join(' '));
    }
    isAwake = true;
    // Back to 0, as the delay would slow down later tests that silence a folder.
    slowness = 0;
}

// Menus, dialogs and what is shown of a photo do without it.
TEST(Documents, GoOnBesideADriveThatDoesNotAnswer)
{
    const TemporaryHome home;
    const QTemporaryDir mount;
    const QString drive = mount.path(), editor = drive + "/editor";
    const QUrl place = QUrl::fromLocalFile(drive);
    ASSERT_TRUE(QFile(editor).open(QFile::WriteOnly));
    // An editor has to be executable. The check below shows that it is accepted while the drive
    // answers, which gives the empty path later its meaning.
    QFile::setPermissions(editor, QFile::ReadOwner | QFile::ExeOwner);
    ProgramOptions options;
    options.seriesFolder = drive;
    options.editors[0] = editor;
    EXPECT_EQ(editor, options.getSelectedEditorPath());
    // Leaves the place in the stored sidebar, for the dialog opened later to find.
    FileDialog(nullptr, {}, home.path()).setSidebarUrls({place});

    QTimer escape;
    escape.callOnTimeout(&StopOffer::take);
    escape.start(100);
    QElapsedTimer time;
    time.start();
    isAwake = false;
    silentFolder = drive.toUtf8();
    EXPECT_EQ("", options.getSelectedEditorPath());
    EXPECT_EQ("", options.getSeriesFolder());
    CExposure photo;
    photo.m_sFilePath = drive + "/a.jpg";
    EXPECT_EQ("", photo.getModel());
    EXPECT_THROW(photo.metadata(), UnusablePhoto); // so a picture is saved without it
    // Reads what Qt itself stores for file dialogs, freshly from the settings each time.
    const auto remembered = [] {
        return QSettings(QSettings::UserScope, "QtProject").value("FileDialog/shortcuts").toStringList();
    };
    workIn<QFileDialog>([&] { FileDialog::chooseFile(nullptr, {}, home.path()); },
                        [&](QFileDialog& dialog) {
                            EXPECT_FALSE(dialog.sidebarUrls().contains(place));
                            EXPECT_TRUE(remembered().contains(place.toString())); // the program may be killed
                        });
    // Half of the 60 seconds that a single statx would wait here, so even one such call on this
    // thread is noticed.
    EXPECT_LT(time.elapsed(), 30'000);
    isAwake = true;
    // The dialog was shown without the place, and closing it must not store that shorter list.
    EXPECT_EQ(QStringList(place.toString()), remembered());
}

// Whatever folder an export or a batch has been given since then.
TEST(Documents, GetTheNextPhotosFromWhereTheLastOnesCame)
{
    const TemporaryHome home;
    const QString folder = home.path() + "/photos";
    ASSERT_TRUE(QDir().mkpath(folder));
    const QStringList photos = writeSlices(folder, focusSlices(3, 240, 220));
    OpenWindow program;
    // Opens the file dialog as the user does, hands it to the given work, and returns only when
    // the loading that may follow is over.
    const auto choosePhotos = [&](const std::function<void(QFileDialog&)>& work) {
        workIn<QFileDialog>([&] { program.click("loadPhotos"); }, work);
        program.waitUntilIdle();
    };
    choosePhotos([&](QFileDialog& dialog) {
        dialog.findChild<QLineEdit*>("fileNameEdit")->setText(photos[0]);
        // QFileDialog declares accept as protected, but it is public in QDialog. The call is
        // virtual, so the file dialog's own version runs all the same.
        static_cast<QDialog&>(dialog).accept();
    });
    ASSERT_EQ(photoCount(), 1u);
    // Without a document, its photos can't give the dialog a folder, so the remembered one has to
    // decide.
    program.window.m_pDocuments->resetDocument();
    // Stands for an export that has since moved the folder shared by the dialogs.
    setLastDialogPath(home.path(), commonFolderKey, false);
    choosePhotos([&](QFileDialog& dialog) { EXPECT_EQ(dialog.directory().path(), folder); });
}

// Compares the scratch memory before a document is loaded with what is left after a new project
// has been started.
TEST(Documents, LeaveNoWorkingMemoryBehind)
{
    const TemporaryHome home;
    OpenWindow program({}, OpenWindow::AsInstalled);
    // Emptied first, so that leftovers from the start don't raise the mark that the end is
    // measured against.
    MP_freeTempBuffer();
    const size_t before = scratchBytes();
    program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
    program.window.m_pCalculation->showFinish();
    // Without this the last check would also pass if loading had never used any such memory.
    ASSERT_GT(scratchBytes(), before);
    const Answers answers("Nein");
    program.click("newProject");
    EXPECT_LE(scratchBytes(), before);
}

// In each of its phases, by the progress window's title
TEST(Documents, AreGoneWhenTheirLoadingIsStopped)
{
    const TemporaryHome home;
    OpenWindow program;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    const QString project = home.path() + "/a.lumetraProject";
    program.load(photos);
    // The undo point, the project's name and the photos all exist before the first stop, so their
    // absence afterwards proves something. The point is also saved with the project, for the check
    // at the very end.
    program.click("setUndo");
    ASSERT_TRUE(program.window.m_pDocuments->saveAs(project));
    const Answers answers("Nein");
    QString phase;
    QTimer stopping;
    stopping.callOnTimeout([&] {
        for (const QWidget* const window : QApplication::topLevelWidgets())
            if (qobject_cast<const HDRProgressWindow*>(window) && window->windowTitle().endsWith(phase)) {
                // Marks that the phase was reached, and keeps the timer from stopping again, as
                // the titles waited for don't end with this word.
                phase = "stopped";
                StopOffer::take();
            }
    });
    stopping.start(0);
    const auto stop = [&](const QStringList& files, const char* title) {
        SCOPED_TRACE(title);
        phase = title;
        program.load(files);
        EXPECT_EQ("stopped", phase);
        EXPECT_EQ(nullptr, g_pExposureSeries);
        EXPECT_EQ(Stage::Start, program.window.stage());
        EXPECT_FALSE(program.isModified());
        EXPECT_FALSE(program.window.windowTitle().contains('-')); // no project's name
        EXPECT_FALSE(program.action("getUndo")->isEnabled());
    };
    for (const char* const title :
         {"Bilder laden", "Bildvorbereitung", "Bildausrichtung", "Focus-Stack Erzeugung", "Tonemapping"})
        stop(photos, title);
    // An opened project skips the preparation and alignment of photos but is still stacked and
    // toned, so three phases are tried.
    for (const char* const title : {"Projekt öffnen", "Focus-Stack Erzeugung", "Tonemapping"})
        stop({project}, title);
    EXPECT_EQ(0, answers.questions.size() + answers.errors);
    // After eight stopped loadings, the same files must load as if nothing had happened. The timer
    // still runs, but finds no title to stop at.
    for (const QStringList& files : {photos, {project}}) {
        program.load(files);
        EXPECT_EQ(3u, photoCount());
    }
    EXPECT_TRUE(program.action("getUndo")->isEnabled());
}

TEST(Documents, AreStackedByARefreshWhenTheirLoadingHadNoMemoryForIt)
{
    const TemporaryHome home;
    OpenWindow program;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    program.load(photos);
    const Picture stack = program.shown();
    // Otherwise the second loading would ask whether to save first.
    program.window.m_pDocuments->setModified(false);
    const Answers answers("OK");
    QTimer taking;
    taking.callOnTimeout([&] {
        for (const QWidget* const window : QApplication::topLevelWidgets())
            if (qobject_cast<const HDRProgressWindow*>(window) && window->windowTitle().endsWith("Bildausrichtung"))
                setMemoryBudget(8000, 100);
    });
    taking.start(0);
    program.load(photos);
    // The refresh below aligns the photos too, and a running timer would take the memory away
    // again.
    taking.stop();
    setMemoryBudget(0, 0);
    EXPECT_EQ(1, answers.errors);
    EXPECT_EQ(3u, photoCount());
    program.click("refresh");
    // Not merely similar: the stack made later has to match the undisturbed one in each value.
    EXPECT_EQ(0, largestDifference(stack, program.shown()));
}

// Two photos need 2 x 0.8 + 1.7 = 3.3 million bytes and fit into 3.7; a third would make it 4.1.
// So two are loaded, although the answer insists on all.
TEST(Documents, TakeNoMorePhotosThanCanBeStackedWhateverTheUserAnswers)
{
    const TemporaryHome home;
    OpenWindow program;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    const Answers answers("Trotzdem laden?");
    setMemoryBudget(8000,
                    118); // the program's reserve and 3.7 million bytes; one photo takes 0.8, and stacking 1.7
    program.load(photos);
    setMemoryBudget(0, 0);
    EXPECT_EQ(2u, photoCount());
    EXPECT_EQ(1, answers.errors);
}

// Whoever keeps the document then has chosen no settings for nothing.
TEST(Documents, AreAskedAboutBeforeNewPhotosArePrepared)
{
    const TemporaryHome home;
    OpenWindow program;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    program.load(photos);
    // Makes the import settings come up before photos are loaded, so that their place after the
    // question can be seen.
    importOptions().showAgain = true;
    QStringList titles;
    QTimer closing;
    closing.callOnTimeout([&] {
        // On a slow computer the progress has a window too, and closing that stops the loading.
        if (auto* const dialog = qobject_cast<QDialog*>(QApplication::activeModalWidget())) {
            titles << dialog->windowTitle();
            dialog->close();
        }
    });
    closing.start(20);
    program.load(photos);
    // Closing the question cancelled the loading, so the settings weren't shown at all. The list
    // isn't cleared, and the next check finds both titles.
    EXPECT_EQ(QStringList("Projekt speichern"), titles);
    program.window.m_pDocuments->setModified(false);
    program.load(photos);
    EXPECT_EQ(QStringList({"Projekt speichern", "RAW-Entwicklung lumetra"}), titles);
    EXPECT_EQ(3u, photoCount());
}

// The question runs its own event loop, so other events reach the window while it is open: here
// another close, then a photo from a second start.
TEST(Documents, StayWhileTheQuestionWhetherToSaveThemIsOpen)
{
    const TemporaryHome home;
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
    QCloseEvent cross;
    // Runs inside the question that the click on "quit" opens further down, as only its event loop
    // gets to the timer.
    QTimer::singleShot(0, &program.window, [&] {
        // Sent to the native window, where the system's close arrives, so the modal question
        // doesn't hold it back.
        QCoreApplication::sendEvent(program.window.windowHandle(), &cross);
        QApplication::activeModalWidget()->close(); // "Abbrechen"
    });
    program.click("quit");
    EXPECT_FALSE(cross.isAccepted());
    EXPECT_TRUE(program.window.isVisible());
    EXPECT_TRUE(program.isModified());

    // Another start hands a photo over meanwhile, and ends.
    Answers answers("Nein");
    QTimer::singleShot(0, &program.window, [&] { program.window.receiveMessage(home.path() + "/Grün 9.tiff"); });
    program.click("quit");
    // "Nein" alone would have closed the window; the photo that arrived meanwhile keeps it open
    // and is loaded, without a second question.
    EXPECT_TRUE(program.window.isVisible());
    program.waitUntilIdle();
    EXPECT_EQ(1u, photoCount());
    EXPECT_EQ(1, answers.questions.size());
    answers.questions.clear();
    {
        // With the setting off, the document may go without a question, although it is modified.
        const ScopedSetting unasked(MP_UI_GetAskToSave, MP_UI_SetAskToSave, 0);
        EXPECT_TRUE(program.window.m_pDocuments->askToSave());
        EXPECT_EQ(0, answers.questions.size());
    }
    program.click("quit");
    EXPECT_FALSE(program.window.isVisible());
    EXPECT_EQ(1, answers.questions.size());
}

// Between the question and its answer the file to be loaded disappears or its drive falls silent.
// The old document must not have been given up by then.
TEST(Documents, StayWhenWhatWouldReplaceThemGoesWhileTheUserReads)
{
    const TemporaryHome home;
    const QString drive = home.path() + "/drive", project = drive + "/a.lumetraProject";
    QDir().mkpath(drive);
    OpenWindow program;
    const QStringList photos = writeSlices(drive, focusSlices(3, 240, 220));
    program.load(photos);
    ASSERT_TRUE(program.window.m_pDocuments->saveAs(project));
    program.window.m_pDocuments->setModified(true);
    silentFolder = drive.toUtf8();
    const struct
    {
        QString path;
        bool isDriveSilent; // or else just this file goes
        int questions, errors;
    } cases[] = {{photos[0], false, 1, 1}, {project, true, 2, 0}, {project, false, 2, 0}};
    for (const auto& c : cases) {
        SCOPED_TRACE(qPrintable(c.path) + std::to_string(c.isDriveSilent));
        isAwake = true;
        // No button yet, so the question stays open until the callback has done its work.
        Answers answers({});
        answers.callOnTimeout([&] {
            if (!isAwake)
                StopOffer::take(); // the user doesn't wait for it
            // Passes just once, at the first question: the exchange returns the old, empty button
            // and puts "Nein" there. On later ticks it returns "Nein" and the callback ends here.
            if (answers.questions.isEmpty() || !std::exchange(answers.button, "Nein").isEmpty())
                return;
            answers.questions.clear();
            if (c.isDriveSilent)
                isAwake = false;
            else
                removeProject(c.path); // or just the photo
        });
        program.load({c.path});
        EXPECT_EQ(c.questions, answers.questions.size());
        EXPECT_EQ(c.errors, answers.errors);
        EXPECT_EQ(3u, photoCount());
        EXPECT_TRUE(program.isModified());
    }
}

// A logout asks whether to save, also then.
TEST(Documents, AreNotEmptiedByASaveWhileAnUnreadablePresetIsTold)
{
    const TemporaryHome home;
    prepareUserData();
    const QString preset = userDataPath() + "lumetrapp_vu_000000.ini", project = home.path() + "/a.lumetraProject";
    ASSERT_TRUE(CPostProcessing().writeToFile(preset, true));
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
    const HDRPresetsDockWidget& presets = *program.window.m_pPresets;
    // Marks the last preset as changed, so that closing has to deal with its file, which is
    // removed below.
    presets.getPreset(presets.presetCount() - 1)->setChanged(true);
    Documents& documents = *program.window.m_pDocuments;
    ASSERT_TRUE(documents.saveAs(project));
    const QByteArray saved = projectVersion(project);

    ASSERT_TRUE(QFile::remove(preset));
    Answers answers({});
    answers.callOnTimeout([&] {
        // Lets the rest run a single time, while the message is open, and then has it confirmed by
        // "OK".
        if (answers.questions.isEmpty() || !std::exchange(answers.button, "OK").isEmpty())
            return;
        EXPECT_FALSE(program.isModified()); // a logout asks nothing
        // Arrives in the middle of closing. Had the document been emptied but kept its path, this
        // would write the empty state over the project.
        documents.saveProject();
    });
    documents.setModified(true);
    documents.closeDocument();
    // Proves that the message came up; otherwise the two steps in the callback would never have
    // run.
    EXPECT_EQ("OK", answers.button);
    EXPECT_EQ(saved, projectVersion(project));
}

// After an error that ended the program, the next start offers what was saved at the last moment.
TEST(Documents, ComeBackAfterAnError)
{
    const TemporaryHome home;
    const QString recovery = userDataPath() + "Recover.lumetraProject";
    QDir().mkpath(userDataPath());
    Picture before;
    // Leaves a recovery project behind. The window is destroyed when the lambda ends, without
    // being closed by a user.
    const auto crash = [&] {
        OpenWindow program;
        program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
        before = program.shown();
        const StopOffer stop; // of work that the error has ended
        // A stop is already requested when the saving begins, and it must be completed
        // nevertheless.
        StopOffer::take();
        EXPECT_TRUE(program.window.saveProjectToPath(recovery));
        program.window.m_pDocuments->setModified(false);
        EXPECT_FALSE(program.window.saveProjectToPath(recovery)); // there is nothing to save
    };
    crash();
    for (const QString answer : {"Abbrechen", "Ja", "Nein"}) {
        // "Abbrechen" keeps the project, so "Ja" gets the same one. Saving under a name then
        // removes it, and a new crash is needed before "Nein".
        if (!QFile::exists(recovery))
            crash();
        Answers answers(answer);
        OpenWindow program;
        EXPECT_EQ(1, answers.questions.size());
        EXPECT_EQ(answer == "Ja" ? 3u : 0u, photoCount());
        EXPECT_EQ(answer == "Ja", program.isModified());
        if (answer == "Ja") {
            EXPECT_EQ(0, largestDifference(before, program.shown()));
            EXPECT_FALSE(program.window.windowTitle().contains("Recover")) << "saving asks for a name";
        }
        // Until the user has saved it, the program may end without a word again.
        EXPECT_EQ(answer != "Nein", QFile::exists(recovery));
        EXPECT_EQ(answer != "Nein", QFile::exists(projectDataFolder(recovery)));
        if (answer == "Ja") {
            // Only now is the work in a place of the user's choosing, so the recovery project and
            // its data folder may go.
            EXPECT_TRUE(program.window.m_pDocuments->saveAs(home.path() + "/a.lumetraProject"));
            EXPECT_FALSE(QFile::exists(recovery) || QFile::exists(projectDataFolder(recovery)));
        }
    }
}

// Each unsaved end leaves a project of its own, and the starts after it offer them until they are
// accepted or declined.
TEST(Documents, AreOfferedAtEveryStartUntilTheUserHasDecided)
{
    const TemporaryHome home;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    const auto waiting = [] { return QDir(userDataPath()).entryList({"Recover*.lumetraProject"}).size(); };
    // The first start loads 3 photos and is asked nothing. The second loads 3 - 1 = 2 and is asked
    // about the first's project. The differing counts later tell the two projects apart.
    for (const int before : {0, 1}) { // the second one doesn't replace the first
        Answers answers("Abbrechen");
        OpenWindow program(photos.mid(before).join('\n')); // it asks also when it starts with photos
        EXPECT_EQ(before, answers.questions.size());
        EXPECT_EQ(size_t(3 - before), photoCount());
        EXPECT_TRUE(program.window.saveProjectToPath(recoveryProject()));
        EXPECT_EQ(before + 1, waiting());
    }
    Answers answers("Ja"); // to the first question
    // Turns to "Nein" as soon as the first question is recorded, so the question at quitting is
    // answered differently.
    answers.callOnTimeout([&] { answers.button = answers.questions.isEmpty() ? "Ja" : "Nein"; });
    OpenWindow program(photos[0]); // which the project replaces: nobody is asked at once whether to save it
    // Two projects are waiting, but accepting the first ends the asking.
    EXPECT_EQ(1, answers.questions.size());
    EXPECT_EQ(2u, photoCount()); // the newer one
    program.click("quit");
    EXPECT_EQ(2, answers.questions.size());
    // The user has declined to save, so there is nothing left worth recovering.
    EXPECT_FALSE(program.window.saveProjectToPath(recoveryProject()));
}

TEST(Documents, AreOfferedWithTimeToRead)
{
    const TemporaryHome home;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    const auto waiting = [] { return QDir(userDataPath()).entryList({"Recover*.lumetraProject"}).size(); };
    for (int before = 0; before < 2; ++before) {
        Answers answers("Abbrechen");
        OpenWindow program(photos.join('\n'));
        EXPECT_TRUE(program.window.saveProjectToPath(recoveryProject()));
    }
    {
        Answers answers("Nein"); // from a double click
        answers.callOnTimeout([&] {
            // The button changes 200 ms after a question was seen, like a second click that
            // follows the first too quickly to be meant.
            if (!answers.questions.isEmpty())
                QTimer::singleShot(200, &answers, [&] { answers.button = "Abbrechen"; });
        });
        const OpenWindow program;
        EXPECT_EQ(2, answers.questions.size());
        // Two questions, yet one project is left: a single "Nein" must not decline both.
        EXPECT_EQ(1, waiting());
    }
    // Has to exist before the window, whose constructor already asks.
    Answers answers({});
    answers.callOnTimeout([&] { // a photo arrives before the answer
        if (!answers.questions.isEmpty() && std::exchange(answers.button, "Ja").isEmpty())
            static_cast<HDRMainWindow*>(g_pMainWindow)->receiveMessage(photos[0]);
    });
    const OpenWindow program;
    EXPECT_TRUE(answers.questions.join(' ').contains("werden dann nicht geladen"));
    // These are the three of the recovered project; the single photo handed over has been dropped,
    // as the question announced.
    EXPECT_EQ(3u, photoCount());
}

// Nobody has closed the window, as when the program is killed.
TEST(Documents, ComeBackFromTheUndoPointsOfAKilledProgram)
{
    const TemporaryHome home;
    QByteArrayList states;
    // Identifies the first photo's pixels, at six bytes each, by a checksum, so states can be
    // compared across program starts.
    const auto state = [] {
        const PictureView photo = g_pExposureSeries->m_Exposures[0]->full();
        return checksumOf(photo.pixels, photo.size() * 6);
    };
    {
        OpenWindow program;
        program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
        // Mirroring twice restores the original, so the first state is the mirrored photo and the
        // second the photo as loaded.
        for (int level = 0; level < 2; ++level) {
            emit program.window.m_pPreview->mirrorClicked();
            program.click("setUndo");
            states << state();
        }
        // Made after the last undo point and therefore lost: recovery can only return to the
        // second state.
        emit program.window.m_pPreview->flipClicked();
    }
    for (const QString answer : {"Ja", "Ja", "Nein", ""}) { // the second time, nothing was saved either
        Answers answers(answer);
        OpenWindow program;
        EXPECT_EQ(answer.isEmpty() ? 0 : 1, answers.questions.size());
        EXPECT_EQ(answer == "Ja" ? 3u : 0u, photoCount());
        EXPECT_EQ(answer == "Ja" ? 2 : 0, program.window.m_pUndoStore->count());
        EXPECT_EQ(answer == "Ja", program.isModified());
        if (answer == "Ja") {
            EXPECT_EQ(states[1], state());
            program.click("getUndo");
            program.click("getUndo");
            // Going back doesn't use up the points: the next start again finds two of them and
            // begins at the newer state.
            EXPECT_EQ(states[0], state());
        }
    }
}

TEST(Documents, ThatWereRecoveredAndKilledAgainAreOfferedOnceAndTheOthersToo)
{
    const TemporaryHome home;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    // One life of the program: answer what is offered, load photos only if nothing was recovered,
    // then change something and set an undo point. Leaving the lambda destroys the window without
    // a proper close.
    const auto startAndKill = [&](const char* answer, int questions) {
        Answers answers(answer);
        OpenWindow program;
        EXPECT_EQ(questions, answers.questions.size());
        if (!g_pExposureSeries)
            program.load(photos);
        emit program.window.m_pPreview->flipClicked();
        program.click("setUndo");
    };
    startAndKill("", 0);
    // The recovered work continues under the same offer, so the next start asks once and not for
    // both lives.
    startAndKill("Ja", 1);
    startAndKill("Abbrechen", 1); // what waits has nothing to do with the work of this time
    Answers answers("Nein");
    const OpenWindow program;
    // The declined-for-now work and the new work of the third life are offered separately.
    EXPECT_EQ(2, answers.questions.size());
}

TEST(Documents, ComeBackWithTheirUndoPointsWhenTheProgramEndsWithoutItsUser)
{
    const TemporaryHome home;
    {
        OpenWindow program;
        program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
        program.click("setUndo");
        emit program.window.m_pPreview->flipClicked();
        // Ends the program without asking anyone, so the unsaved flip has to be kept for the next
        // start.
        EXPECT_TRUE(program.window.closeUnasked(false));
    }
    Answers answers("Ja");
    OpenWindow program;
    // The project and its undo points are offered together, not as two finds.
    EXPECT_EQ(1, answers.questions.size());
    EXPECT_EQ(1, program.window.m_pUndoStore->count());
}
