/*
 * The tests work the main window as a user would: they edit an open series, save undo points and
 * load them again, then compare checksums of the document with those taken before. The fixture
 * opens the window, loads three small photos and offers the helpers that edit, click in the
 * timeline and look into the folders of the levels. Saving adds a level at the end, loading from
 * the timeline first saves a state that no level holds, and the undo button takes the newest level
 * out of the store. Some tests make files, memory, disk or system calls fail first, through
 * switches that have to be put back before the next comparison.
 */
#include "core/machine_room.h"
#include "core/pictures/stencil_retouch.h"
#include "core/settings.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/document/project_files.h"
#include "mainwindow/document/undo_store.h"
#include "mainwindow/open_window.h"
#include "mainwindow/output/external_editors.h"
#include "mainwindow/output/result_saving.h"
#include "mainwindow/painter_session.h"
#include "model/files/undo_folders.h"
#include "model/series/level_photos.h"
#include "postprocessing/dock/operator_library.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "support/full_disk.h"
#include "support/nested_values.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/whole_files.h"
#include "ui/kit/thumbnail_label.h"
#include "ui/options/program_options.h"
#include "ui/program_state.h"
#include "ui/user_paths.h"
#include "views/crop/crop_window.h"
#include "views/docks/undo_timeline.h"
#include "views/photos/exposure_dock.h"
#include "views/preview/image_preview.h"

#include <cerrno>
#include <fcntl.h>
#include <QScopedValueRollback>
#include <QSettings>
#include <QSpinBox>
#include <QTemporaryDir>
#include <QToolTip>
#include <sys/stat.h>
#include <sys/syscall.h>
#include <unistd.h>

// Takes the place of the system's function, to refuse one call.
static int renamesBeforeRefusal = -1;
// The counter tells how many calls still succeed: 0 refuses the next one, 1 lets one pass and
// refuses the second. After the refusal it is negative, so later calls go through again, including
// those that move a folder back. The work is passed to renameat, as a call of rename would end up
// here again.
extern "C" int rename(const char* from, const char* to) noexcept
{
    if (renamesBeforeRefusal-- == 0) {
        errno = EACCES;
        return -1;
    }
    return renameat(AT_FDCWD, from, AT_FDCWD, to);
}

// A drive whose files belong to somebody else, and share nothing.
static bool isForeignDrive = false;
// While the switch is on, hard links are refused with EPERM, as on a drive that has none. errno is
// set in both cases, which does no harm: after a success nobody may rely on it, and a failing
// linkat writes its own.
extern "C" int link(const char* from, const char* to) noexcept
{
    errno = EPERM;
    return isForeignDrive ? -1 : linkat(AT_FDCWD, from, AT_FDCWD, to, 0);
}
// The direct system call is needed here, since calling fchmod by its name would be an endless
// recursion.
extern "C" int fchmod(int file, mode_t mode) noexcept
{
    errno = EPERM;
    return isForeignDrive ? -1 : int(syscall(SYS_fchmod, file, mode));
}
// Goes with fchmod above: a caller may set the rights by path or by open file, and both have to be
// refused for the drive to look foreign.
extern "C" int chmod(const char* path, mode_t mode) noexcept
{
    errno = EPERM;
    return isForeignDrive ? -1 : fchmodat(AT_FDCWD, path, mode, 0);
}

namespace {

// Replaces a file by a changed copy under the same name. Levels share files through hard links, so
// writing into the old one would change it in the other levels too.
void changeFile(const QString& path, const std::function<void(QByteArray&)>& change)
{
    QFile file(path);
    ASSERT_TRUE(file.open(QFile::ReadOnly)) << path.toStdString();
    QByteArray content = file.readAll();
    change(content);
    file.remove(); // other levels may share it
    ASSERT_TRUE(file.open(QFile::WriteOnly));
    file.write(content);
}

// Flips the lowest bit of the middle byte. The size stays the same, so a comparison of sizes
// cannot find the damage. The file must not be empty.
void changeOneByte(const QString& path)
{
    changeFile(path,
               [](QByteArray& content) { content[content.size() / 2] = char(content[content.size() / 2] ^ 1); });
}

// Two paths on one file system with the same inode number are one file, which is how the tests see
// that levels share it. If the file is missing, the test fails and 0 is returned.
ino_t fileId(const QString& path)
{
    struct stat state = {};
    EXPECT_EQ(stat(QFile::encodeName(path), &state), 0) << path.toStdString();
    return state.st_ino;
}

// The order of the members matters: the home folder is there before the window opens and goes
// after it has closed, and the references point into that window. Questions are answered with "Ja"
// until a test sets another button.
class Undo : public testing::Test
{
protected:
    const TemporaryHome home;
    OpenWindow program;
    HDRMainWindow& window = program.window;
    UndoStore& store = *window.m_pUndoStore;
    HDRTimelineDockWidget& timeline = *window.findChild<HDRTimelineDockWidget*>();
    Answers answers{"Ja"};
    const QString project = home.path() + "/Fossil.lumetraProject";

    // The photos have 400 x 320 pixels, thus 768,000 bytes each at six bytes a pixel. If loading
    // failed, the test ends here, because the helpers use the series without asking.
    void SetUp() override
    {
        setOption(&ProgramOptions::undoFreeSpace, 1);
        program.load(writeSlices(home.path(), focusSlices(3, 400, 320)));
        ASSERT_TRUE(g_pExposureSeries);
    }

    // Changes one option and leaves the others as they are. Value is deduced from both arguments,
    // so the value must have exactly the type of the field.
    template <typename Value> static void setOption(Value ProgramOptions::*option, Value value)
    {
        ProgramOptions options = programOptions();
        options.*option = value;
        applyProgramOptions(options);
        MP_UI_SetPreviewSize(0.1f); // smaller than the photos
    }

    // Checksums of all photos and maps, and of the finished picture as it is shown and in full size.
    std::string state() const
    {
        // A failed load can leave the window without a series, and a test wants to compare that
        // too.
        if (!g_pExposureSeries)
            return "no document";
        QByteArrayList sums;
        for (const auto& photo : g_pExposureSeries->m_Exposures)
            sums << checksumOf(photo->m_pImage.get(), photo->full().size() * 6)
                 << checksumOf(photo->m_pManualWeightMap.get(), photo->full().size() * 2);
        // Taking the state is not a mere look: it switches to the finished picture, so that the
        // same view is compared whatever stage was open before. A test that checks the stage must
        // do so first.
        window.m_pCalculation->showFinish();
        const Picture shown = program.shown();
        sums << checksumOf(shown.pixels.data(), shown.pixels.size() * 2);
        const PictureView result = window.m_pResultSaving->finishedPicture();
        sums << checksumOf(result.pixels, result.size() * 6);
        return sums.join(' ').toStdString();
    }

    void mirror() const { emit window.m_pPreview->mirrorClicked(); }
    void flip() const { emit window.m_pPreview->flipClicked(); }
    // Changes the chain of operators but not the photos, so a level saved afterwards can share the
    // photo files of the one before. It waits for the calculation, or the next step would meet a
    // program that is still busy.
    void editChain(const char* kernel = "MP_calcPixelNegative")
    {
        window.m_pCalculation->showFinish();
        emit window.findChild<OperatorLibrary*>()->operatorChosen(kernel);
        program.waitUntilIdle();
    }
    void clickEntry(int level, const char* button) const
    {
        // Entries that the timeline has given up with deleteLater are still its children until
        // this runs. Without it the index could hit a button of an old entry.
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        timeline.findChildren<QPushButton*>(button).at(level)->click();
    }
    void load(int level) const { clickEntry(level, "TimelineLoad"); }
    // The index of the first marked entry, or -1 if none is marked, as after an edit that no level
    // holds.
    int highlighted() const
    {
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        const auto labels = timeline.findChildren<HDRExposureLabel*>();
        const auto found = std::ranges::find_if(labels, [](const auto* label) { return label->m_bSelected; });
        return found == labels.end() ? -1 : int(found - labels.begin());
    }

    static CExposure* photo(size_t i) { return g_pExposureSeries->m_Exposures.at(i).get(); }
    // The default is the file of the second photo, photo(1). An empty name gives the data folder
    // itself with a slash at its end.
    static QString fileOf(int level, const char* name = "CMap0001.dat")
    {
        return UndoLevel::stored(level).dataFolder() + '/' + name;
    }
    // Sorted by name and joined by blanks, such as "temp0 temp1". The pattern also finds other
    // names that begin with temp, which the test of clearing makes use of.
    static std::string folders() { return QDir(userDataPath()).entryList({"temp*"}).join(' ').toStdString(); }
};

} // namespace

// The edits build on one another, so level 5 holds the crop as well as the turn, the stroke and
// what came before. Between them they change photos, maps, sizes, chain, settings and the number
// of photos.
TEST_F(Undo, BringsBackEveryStateBitForBit)
{
    HDRExposureDockWidget& list = *window.m_pExposures;
    const std::pair<const char*, std::function<void()>> edits[] = {
        {"nothing", [] {}},
        {"switch", [&] { emit list.activateExposure(photo(0), false); }},
        {"exposure", [&] { emit list.synExposureValueChanged(photo(2), 0.63f); }},
        {"stroke",
         [&] {
             // The photo has to be the active one before the painting mode starts. The second
             // click leaves the mode, so that the next edits meet the normal preview.
             emit list.activateExposure(photo(0), true);
             program.click("editWeightMaps");
             QLabel* const label = window.m_pPreview->label();
             dragMouse(label, label->rect().center(), label->rect().bottomRight());
             program.click("editWeightMaps");
         }},
        {"turn", [&] { emit window.m_pPreview->rotateLeftClicked(); }},
        {"crop",
         [&] {
             // The crop window is worked from the second function, as the click that opens it
             // comes back only when the window has closed.
             workIn<CCropWindow>([&] { program.click("cropSeries"); },
                                 [](CCropWindow& crop) {
                                     shownButton(crop, "CropAspect_1_1")->click();
                                     shownButton(crop, "acceptCrop")->click();
                                 });
         }},
        {"chain", [&] { editChain(); }},
        {"stencil",
         [&] {
             window.setStencil(0, {.dstx = 0.4});
             window.m_pCalculation->recalculate(true);
         }},
        {"development",
         [&] {
             RawDevelopment development = RawDevelopment::untouched();
             development.values[RawControl::Gamma] *= 0.7f;
             development.values[RawControl::Gamma] += 0.05f;
             g_pExposureSeries->developAllRaw(development);
             window.m_pCalculation->recalculate(true);
         }},
        {"deleted photo", [&] { emit list.deleteExposure(photo(0)); }},
    };
    std::vector<std::string> states;
    for (const auto& [name, edit] : edits) {
        edit();
        // An edit that the store did not notice would later be thrown away without being saved
        // first.
        EXPECT_FALSE(store.holdsDocument()) << name;
        // Levels 0 to 4 are saved with compression 1 and levels 5 to 9 with 0, so that both kinds
        // lie in the store together.
        setOption(&ProgramOptions::compression, states.size() < 5 ? 1 : 0);
        program.click("setUndo");
        const std::string now = state();
        // A state equal to an earlier one would prove nothing, as loading the wrong level would
        // then pass unnoticed.
        EXPECT_EQ(std::ranges::count(states, now), 0) << name;
        states.push_back(now);
    }
    // The order jumps back and forth between the two kinds of compression, between sizes, and from
    // level 9 with its deleted photo to level 5, which still has it.
    for (const int level : {3, 0, 9, 5, 6, 1, 8, 2, 7, 4}) {
        load(level);
        EXPECT_EQ(state(), states[size_t(level)]) << edits[level].first;
        EXPECT_EQ(highlighted(), level);
    }
    // Each state loaded here is held by a level, so going on to the next one neither adds a level
    // nor asks.
    EXPECT_EQ(store.count(), 10);
    EXPECT_EQ(answers.errors + answers.questions.size(), 0);
}

// First looks at the files that two levels share, then damages one to prove that loading takes a
// photo from memory if the document has it already.
TEST_F(Undo, WritesAndReadsAPhotoOnlyOnce)
{
    program.click("setUndo");
    const double one = undoStoreSize(1);
    const std::string first = state();
    editChain();
    program.click("setUndo");
    // The edit between the two points touched only the chain, so the photo and the camera's data
    // are linked rather than written again.
    EXPECT_EQ(fileId(fileOf(0)), fileId(fileOf(1)));
    EXPECT_EQ(fileId(fileOf(0, "CameraData.dat")), fileId(fileOf(1, "CameraData.dat")));
    EXPECT_FALSE(QFile::exists(fileOf(0, "MWMap0001.dat")));
    // Written twice, the photos would bring the store to about double the size of one level.
    EXPECT_LT(undoStoreSize(2), one * 1.5);
    QFile packed(fileOf(0));
    packed.open(QFile::ReadOnly);
    // The packed file has the format of qCompress, and qUncompress returns an empty array if it is
    // damaged. Unpacked it must have the 400 x 320 x 6 = 768,000 bytes of the photo.
    EXPECT_EQ(qUncompress(packed.readAll()).size(), qsizetype(photo(1)->full().size() * 6));

    changeOneByte(fileOf(0)); // whoever read it would notice
    load(0);
    EXPECT_EQ(state(), first);
    for (const auto& loaded : g_pExposureSeries->m_Exposures)
        EXPECT_TRUE(loaded->m_CameraBytes) << "whoever shows what the camera wrote would read the file";

    // The damage above went into a new file of level 0, so the file of level 1 is still sound.
    load(1);
    const std::string second = state();
    mirror();
    clickEntry(0, "TimelineDelete");
    // After level 0 is deleted, the folder of level 1 moves down to temp0. The undo that follows
    // must find the files under their new place.
    EXPECT_EQ(folders(), "temp0");
    program.click("getUndo");
    EXPECT_EQ(state(), second);

    program.click("setUndo");
    // With the photo deleted, the document has no camera bytes of it to lend, so they must come
    // out of the level.
    emit window.m_pExposures->deleteExposure(photo(0));
    program.click("getUndo");
    EXPECT_FALSE(photo(0)->m_CameraBytes.value_or(QByteArray()).isEmpty()) << "the level holds them too";

    editChain();
    program.click("setUndo");
    // Sharing must go by the content: with other camera bytes the second level needs a file of its
    // own, although the photo is the same.
    photo(0)->m_CameraBytes = "written anew, and read again";
    editChain();
    program.click("setUndo");
    ASSERT_EQ(store.count(), 2);
    EXPECT_NE(fileId(fileOf(0, "CameraData.dat")), fileId(fileOf(1, "CameraData.dat")));
    EXPECT_EQ(answers.errors, 0);
}

// Stage, preview mode and real-time mode are changed after the point was saved and must survive
// the load. The name of the project and the import application stay too, and the title shows the
// document as changed.
TEST_F(Undo, KeepsWhatBelongsToTheWork)
{
    window.m_pExternalEditors->setImportApplication("Photoshop Elements");
    program.click("timeline");
    program.click("setUndo");
    ASSERT_TRUE(window.m_pDocuments->saveAs(project));
    program.click("showStack");
    window.setPreviewMode(false);
    program.click("realTime");
    load(0);
    EXPECT_EQ(window.stage(), Stage::Stacking);
    EXPECT_EQ(window.getSourceApplication(), "Photoshop Elements");
    EXPECT_TRUE(window.windowTitle().endsWith("Fossil *"));
    EXPECT_FALSE(getProgramState()->m_bPreviewMode || getProgramState()->m_bRealTimeMode);
    EXPECT_TRUE(timeline.isVisible());
    program.click("showFinish");
    QTest::qWait(300); // the presets' previews are no edit
    EXPECT_EQ(highlighted(), 0);

    // While the program counts as calculating, the three clicks must do nothing. Had all of them
    // worked, the point would have been added and taken out again and the old level deleted,
    // leaving no folder.
    const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating, 1);
    program.click("setUndo");
    program.click("getUndo");
    clickEntry(0, "TimelineDelete");
    EXPECT_EQ(folders(), "temp0");
}

// A click from code does not take the focus from the field, so the typed text is not yet its
// value. Saving has to make the field take it first, or the level would hold the old number.
TEST_F(Undo, ANumberThatIsBeingTypedCountsFirst)
{
    program.click("showStack");
    const QList<QSpinBox*> fields = window.m_pOperators->findChildren<QSpinBox*>();
    QSpinBox* const field = *std::ranges::find_if(fields, &QWidget::isVisible);
    window.activateWindow();
    // A field gets the keyboard focus only in an active window.
    ASSERT_TRUE(QTest::qWaitForWindowActive(&window));
    field->setFocus();
    field->selectAll();
    QTest::keyClicks(field, "40");
    EXPECT_NE(field->value(), 40);
    program.click("setUndo");
    EXPECT_EQ(field->value(), 40);
    // If the number had been taken after saving, it would count as an edit that the level lacks.
    EXPECT_TRUE(store.holdsDocument());
}

// Follows two states through the store. The undo button asks before it drops an edit, whereas
// loading from the timeline saves an unheld state by itself.
TEST_F(Undo, LosesNoStateUnasked)
{
    EXPECT_FALSE(program.action("getUndo")->isEnabled());
    program.click("setUndo");
    const std::string first = state();
    mirror();
    program.click("setUndo");
    const std::string second = state();
    flip();
    const std::string edited = state();
    EXPECT_EQ(highlighted(), -1);

    answers.button = "Nein";
    program.click("getUndo");
    EXPECT_EQ(state(), edited);
    answers.button = "Ja";
    // The level that is loaded leaves the store, so only the first state remains as temp0 and the
    // second lives in the document alone.
    program.click("getUndo");
    EXPECT_EQ(answers.questions.size(), 2);
    EXPECT_EQ(state(), second);
    EXPECT_EQ(folders(), "temp0");

    // The second state is saved as a new level at the end before the first is loaded. After the
    // first level is deleted, the second moves to index 0, and the next load saves the first state
    // behind it.
    load(0); // no level holds the second state any more
    EXPECT_EQ(state(), first);
    clickEntry(0, "TimelineDelete"); // nor now the first
    load(0);
    EXPECT_EQ(state(), second);
    load(1);
    EXPECT_EQ(state(), first);
    EXPECT_EQ(store.count(), 2);

    answers.questions.clear();
    program.click("getUndo");
    EXPECT_TRUE(answers.questions.isEmpty());
    // No level holds the document now, as its own has just been taken out. It is still not asked
    // about, since that follows edits and not the store.
    program.click("getUndo"); // nothing was edited
    EXPECT_TRUE(answers.questions.isEmpty());
    EXPECT_FALSE(program.action("getUndo")->isEnabled());
}

// Each obstacle is tried with both kinds of compression. The level must be tested before the
// document is replaced, because afterwards there is nothing to go back to.
TEST_F(Undo, ALevelThatCannotBeLoadedChangesNothing)
{
    const std::pair<const char*, std::function<void()>> obstacles[] = {
        {"missing", [] { QFile::remove(fileOf(0)); }},
        {"short", [] { changeFile(fileOf(0), [](QByteArray& content) { content.chop(9); }); }},
        {"one byte", [] { changeOneByte(fileOf(0)); }},
        {"one byte of the settings", [] { changeOneByte(UndoLevel::stored(0).project()); }},
        {"no chain", [] { QFile::remove(QDir(fileOf(0, "")).entryInfoList({"*.ini"}).at(0).filePath()); }},
        {"no folder", [] { removeDir(UndoLevel::stored(0).folder); }},
        {"no memory", [] { setMemoryBudget(1000, 10); }},
    };
    for (const int compression : {0, 1})
        for (const auto& [name, hinder] : obstacles) {
            SCOPED_TRACE(name);
            setOption(&ProgramOptions::compression, compression);
            program.click("setUndo");
            mirror();
            const std::string before = state();
            // The state is taken before the obstacle, as a small memory budget could hinder the
            // calculation of the picture itself.
            hinder();
            answers.errors = 0;
            load(0);
            program.click("getUndo");
            setMemoryBudget(0, 0);
            // One error comes from the timeline and one from the undo button.
            EXPECT_EQ(answers.errors, 2);
            EXPECT_EQ(state(), before);
            // The failed load leaves no saved copy of the mirrored document behind, and the failed
            // undo keeps its level. It is then removed, so that the next obstacle again finds its
            // level at index 0.
            ASSERT_EQ(store.count(), 1);
            ASSERT_TRUE(timeline.removeEntry(0));
        }
}

TEST_F(Undo, ANewLevelDoesNotInheritADamagedFile)
{
    // Needs exactly one level in the store and leaves one, as the undo takes out what was saved
    // here. That is why it can run twice with the same indices.
    const auto expectSoundPoint = [&] {
        const std::string before = state();
        program.click("setUndo");
        EXPECT_EQ(fileId(fileOf(0, "CMap0000.dat")), fileId(fileOf(1, "CMap0000.dat"))); // the sound one is shared
        flip();
        program.click("getUndo");
        EXPECT_EQ(state(), before);
    };
    program.click("setUndo");
    changeOneByte(fileOf(0));
    ASSERT_TRUE(window.m_pDocuments->saveAs(project));
    mirror();
    // The failed load finds the damage. Mirroring again gives the photos of the level back, so the
    // new point could link its files, but must write the damaged one anew.
    load(0);
    EXPECT_EQ(answers.errors, 1);
    mirror();
    expectSoundPoint();

    answers.button = "Nein";
    // The damaged level was saved with the project and comes back with it. The document again has
    // the same photos, now in a store that has not yet tried to load that level.
    ASSERT_TRUE(window.m_pDocuments->openProject(project));
    answers.button = "Ja";
    expectSoundPoint();
    EXPECT_EQ(answers.errors, 1);
}

// Works the reader without the window's own loading, to see what happens when memory suffices for
// one photo beside the open document.
TEST_F(Undo, WhatFindsNoRoomBesideTheDocumentIsReadAgain)
{
    program.click("setUndo");
    const UndoLevel level = UndoLevel::stored(0);
    const Picture original = toPicture(photo(2)->full());
    // Mirrored, the photos of the document differ from those of the level and cannot be used in
    // their place.
    mirror();
    QSettings settings(level.project(), QSettings::IniFormat);
    LevelReader photos;
    const double pixels = double(original.width) * original.height;
    setMemoryBudget(1000, float((120e6 + pixels * (cacheWorkingBytes * 16 + 9)) / 1048576)); // room for one
    const QString obstacle = photos.prepare(settings, level.dataFolder(), g_pExposureSeries);
    setMemoryBudget(0, 0);
    ASSERT_EQ(obstacle, "");
    // 400 x 320 x 6 = 768,000 bytes are one photo. The others were checked but not kept, and
    // loading the series reads them from their files.
    EXPECT_EQ(photos.heldBytes(), size_t(pixels * 6));
    CExposureSeries series;
    series.m_pLevelReader = &photos;
    ASSERT_TRUE(series.loadFromProject(&settings, level.dataFolder()));
    EXPECT_EQ(toPicture(series.m_Exposures[2]->full()).pixels, original.pixels);
}

// The budget shrinks when the old document has already been reset, past the checks that come
// before. The connection works once, so the second load is not hindered.
TEST_F(Undo, AFailureAfterTheDocumentIsGoneKeepsAllLevelsWithinReach)
{
    program.click("setUndo");
    mirror();
    const std::string edited = state();
    QObject::connect(
        window.m_pDocuments, &Documents::documentReset, &window, [] { setMemoryBudget(1000, 10); },
        Qt::SingleShotConnection);
    load(0);
    setMemoryBudget(0, 0);
    EXPECT_EQ(answers.errors, 1);
    EXPECT_EQ(state(), "no document");
    EXPECT_TRUE(timeline.isVisible());
    // The mirrored state was saved as level 1 before the load began, which makes it reachable
    // though the document is gone.
    load(1);
    EXPECT_EQ(state(), edited);
}

// Neither a half-written level nor a lost edit may remain. The load fails as well, since it may
// not replace a document it could not save. The block ends before the checks, which gives the disk
// its room back.
TEST_F(Undo, AFullDiskLeavesLevelsAndDocumentAsTheyWere)
{
    program.click("setUndo");
    mirror();
    const std::string edited = state();
    {
        const FullDisk disk(30'000);
        program.click("setUndo");
        load(0); // which would have to save first
    }
    EXPECT_EQ(answers.errors, 2);
    EXPECT_EQ(folders(), "temp0");
    EXPECT_EQ(state(), edited);
}

TEST_F(Undo, APointWithoutRoomInMemoryOrStoppedByTheUserLeavesNoTrace)
{
    {
        const ShownMessages messages;
        setMemoryBudget(1000, 100);
        program.click("setUndo");
        setMemoryBudget(0, 0);
        // The message must name the memory as the cause and not a file, which the user would look
        // for in vain.
        EXPECT_EQ(messages.count("Arbeitsspeicher"), 1) << messages.all();
        EXPECT_EQ(messages.count("Datei"), 0) << messages.all();
    }
    QTimer stop;
    stop.callOnTimeout(&StopOffer::take);
    // With an interval of 0 the timer fires whenever events are handled, so it takes the offer to
    // stop as soon as saving makes one.
    stop.start(0);
    program.click("setUndo");
    stop.stop();
    EXPECT_EQ(folders(), "");
    EXPECT_EQ(answers.errors, 0);
    program.click("setUndo");
    EXPECT_EQ(store.count(), 1);
}

// An undo takes back the stroke but not the user's tools: mode, colour, zoom, section and scroll
// position stay. The stroke between the two summaries is needed, or the undo would have nothing to
// take back.
TEST_F(Undo, TheUserGoesOnPainting)
{
    program.click("setUndo");
    program.click("showStack");
    program.click("editWeightMaps");
    for (const char* const name : {"weightBlue", "weightGreen", "weightErase"})
        program.window.findChild<QAction*>(name)->trigger();
    // The low window makes the list of photos longer than its room, without which it could not
    // scroll to 30.
    window.resize(window.width(), 500);
    window.m_pExposures->scrollTo(30);
    ASSERT_EQ(window.m_pExposures->scrollPosition(), 30);
    window.m_pPreview->setView({300, false, {0.3, 0.6}});
    for (QPushButton* const button : window.findChildren<QPushButton*>())
        if (button->icon().name() == "DisplayQuality")
            button->click(); // off
    ASSERT_FALSE(MP_UI_GetDisplayQuality());
    const auto work = [&] {
        const HDRImagePreview::View view = window.m_pPreview->view();
        QStringList state{QString::number(view.percent), QString::number(view.middle.x(), 'f', 2),
                          MP_UI_GetDisplayQuality() ? "smooth" : "pixels",
                          QString::number(window.m_pExposures->scrollPosition())};
        for (int colour = 0; colour < 3; ++colour)
            if (const CExposure* const photo = window.m_pExposures->exposureForId(colour))
                state << photo->m_sFileName;
        for (const char* const name : {"editWeightMaps", "weightRed", "weightGreen", "weightBlue", "weightErase"})
            if (program.action(name)->isChecked())
                state << name;
        return state.join(' ').toStdString();
    };
    const std::string before = work();
    QLabel* const label = window.m_pPreview->label();
    dragMouse(label, label->rect().center(), label->rect().bottomRight());
    program.click("getUndo");
    EXPECT_EQ(work(), before);
    EXPECT_EQ(store.count(), 0);
}

// Removing level 0 takes more than one rename. With 0 the first is refused, with 1 the second,
// after one folder has moved. In both cases the two folders must end under their old names.
TEST_F(Undo, AFolderThatCannotBeRenamedStaysInTheStrip)
{
    program.click("setUndo");
    program.click("setUndo");
    for (const int moved : {0, 1}) { // before it
        renamesBeforeRefusal = moved;
        EXPECT_FALSE(timeline.removeEntry(0));
        EXPECT_EQ(answers.questions.size(), moved + 1);
        EXPECT_EQ(store.count(), 2);
        EXPECT_EQ(folders(), "temp0 temp1");
    }
}

// An amount of 0 leaves room for one level. Loading level 0 first saves the edited state, which is
// one too many, yet the oldest is the very level wanted: it is loaded first and then goes, so
// temp0 now holds the edited state.
TEST_F(Undo, TheLimitsTakeTheOldestButNeverTheOneToBeLoaded)
{
    program.click("setUndo");
    const std::string first = state();
    mirror();
    const std::string edited = state();
    setOption(&ProgramOptions::undoAmount, 0); // one level
    load(0);
    EXPECT_EQ(state(), first);
    EXPECT_EQ(folders(), "temp0");
    load(0);
    EXPECT_EQ(state(), edited);
    EXPECT_TRUE(answers.questions.isEmpty());

    setOption(&ProgramOptions::undoAmount, 5);
    // The limit can't be met, so each new point asks whether older ones may go. "Nein" keeps both
    // levels, "Ja" leaves the new one alone as temp0.
    setOption(&ProgramOptions::undoFreeSpace, largestFreeSpace()); // more than can be free
    answers.button = "Nein";
    program.click("setUndo");
    EXPECT_EQ(store.count(), 2);
    answers.button = "Ja";
    program.click("setUndo");
    EXPECT_EQ(answers.questions.size(), 2);
    EXPECT_EQ(folders(), "temp0");
    EXPECT_EQ(highlighted(), 0);
}

// Only folders named temp and a number belong to the store, besides its draft. The two links lead
// to the home folder with the photos: clearing must remove the links and not follow them.
TEST_F(Undo, ClearingTouchesOnlyTheStoresOwnFolders)
{
    program.click("setUndo");
    const QDir user(userDataPath());
    for (const QString& folder : {user.filePath("templates"), user.filePath("temp7x"), UndoLevel::draft().folder})
        user.mkpath(folder);
    QFile::link(home.path(), user.filePath("temp1"));
    QFile::link(home.path(), fileOf(0, "link"));
    answers.button = "Nein";
    program.click("newProject");
    EXPECT_EQ(folders(), "temp7x templates");
    EXPECT_TRUE(QFile::exists(home.path() + "/Grün 9.tiff"));
    EXPECT_EQ(store.count(), 0);
    EXPECT_FALSE(program.action("getUndo")->isEnabled() || program.action("setUndo")->isEnabled());
}

// The four points hold the mirrored, the original, the flipped and the flipped picture with a
// chain. The last two have the same photos and share their files even after the way through the
// project.
TEST_F(Undo, ProjectsKeepTheLevelsIfTheUserWants)
{
    std::vector<std::string> states;
    for (int level = 0; level < 4; ++level) {
        level == 3 ? editChain() : level == 2 ? flip() : mirror();
        states.push_back(state());
        window.m_pDocuments->setModified(false);
        program.click("setUndo");
        // Levels are saved with the project, so a new one is a change to it, although the picture
        // is the same.
        EXPECT_TRUE(program.isModified());
    }
    const QString title = timeline.titleOf(3), levels = projectDataFolder(project) + "/undo/";
    ASSERT_TRUE(window.m_pDocuments->saveAs(project));
    ASSERT_TRUE(window.m_pDocuments->openProject(project));
    EXPECT_EQ(store.count(), 4);
    EXPECT_EQ(timeline.titleOf(3), title);
    EXPECT_EQ(fileId(fileOf(2)), fileId(fileOf(3)));
    EXPECT_FALSE(program.isModified() || store.holdsDocument());
    EXPECT_TRUE(answers.questions.isEmpty());

    // One lacks a file but has a link to it, another has a wrong thumbnail.
    const QString linked = UndoLevel{levels + "temp1"}.dataFolder() + "/CMap0000.dat";
    // A link could lead out of the project, so the level with it is left out. A spoilt thumbnail
    // is no reason to lose a level.
    ASSERT_TRUE(QFile::rename(linked, home.path() + "/moved") && QFile::link(home.path() + "/moved", linked));
    changeFile(UndoLevel{levels + "temp0"}.thumbnailFile(), [](QByteArray& content) { content.chop(1000); });
    // Sorted as text, temp10 would come before temp2. By number it stays the last of the sound
    // ones.
    ASSERT_TRUE(QDir().rename(levels + "temp3", levels + "temp10")); // it comes last, though not by its name
    const UndoLevel endless{levels + "temp11"};
    writeFile(endless.project(), "[ExposureSeries]\nSize=@" + nestedValue());
    writeFile(endless.dataFolder() + "/CMap0000.dat");
    setOption(&ProgramOptions::undoSave, false);
    ASSERT_TRUE(window.m_pDocuments->openProject(project));
    EXPECT_EQ(answers.questions.size(), 1);
    EXPECT_EQ(folders(), "temp0 temp1 temp2");
    // Old levels 0, 2 and 3 have moved up to 0, 1 and 2. The first load adds the unheld document
    // at the end, which leaves these indices as they are.
    for (const auto& [level, original] : {std::pair(0, 0u), {1, 2u}, {2, 3u}}) {
        load(level);
        EXPECT_EQ(state(), states[original]);
    }

    // With the option off, saving removes the levels from the project, and a new point no longer
    // counts as a change to it.
    ASSERT_TRUE(window.m_pDocuments->saveProject());
    EXPECT_FALSE(QFile::exists(levels));
    program.click("setUndo");
    EXPECT_FALSE(program.isModified());
}

// A drawing can name a file that never ends, and Qt would read that.
TEST_F(Undo, TheTipShowsThePictureOfALevelButNoDrawing)
{
    program.click("timeline");
    program.click("setUndo");
    // The mouse entering the first entry is imitated by its signal, after which Qt tells the text
    // of the tip on show.
    const auto tip = [&] {
        emit timeline.findChild<HDRExposureLabel*>()->entered();
        return QToolTip::text();
    };
    EXPECT_TRUE(tip().contains("<img"));
    const QString picture = UndoLevel::stored(0).previewFile();
    QFile::remove(picture);
    // The drawing gets the name of the real picture, so the content has to give it away.
    writeFile(picture, "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"9\" height=\"9\"/>");
    EXPECT_FALSE(tip().contains("<img"));
}

TEST_F(Undo, LevelsShareTheirFilesOnAnotherDriveToo)
{
    program.click("setUndo");
    const std::string first = state();
    editChain();
    program.click("setUndo");
    mirror();
    // Hard links do not reach from one file system to another. If the trial link succeeds, both
    // folders are on the same one and the test would show nothing.
    const QTemporaryDir drive("/dev/shm/lumetra-XXXXXX");
    if (!drive.isValid() || link(QFile::encodeName(fileOf(0)), QFile::encodeName(drive.filePath("link"))) == 0)
        GTEST_SKIP() << "there is no other drive";

    const QString there = drive.filePath("Fossil.lumetraProject");
    ASSERT_TRUE(window.m_pDocuments->saveAs(there));
    ASSERT_TRUE(window.m_pDocuments->openProject(there));
    ASSERT_EQ(store.count(), 2);
    // Saving and opening each copied the levels across drives. The two levels must still share one
    // file, rather than each getting its own copy.
    EXPECT_EQ(fileId(fileOf(0)), fileId(fileOf(1)));
    load(0);
    EXPECT_EQ(state(), first);
    EXPECT_EQ(answers.errors + answers.questions.size(), 0);
}

TEST_F(Undo, AProjectIsSavedEvenWhenItsLevelsCannotBe)
{
    program.click("setUndo");
    program.click("setUndo");
    const QString recovery = home.path() + "/Recover.lumetraProject";
    // Saving to a path alone, unlike saveAs, leaves the levels out.
    ASSERT_TRUE(window.saveProjectToPath(recovery));
    EXPECT_FALSE(QFile::exists(projectDataFolder(recovery) + "/undo"));

    EXPECT_TRUE(window.m_pDocuments->saveAs(project));
    removeDir(UndoLevel::stored(1).dataFolder());
    const QString levels = projectDataFolder(project) + "/undo", other = home.path() + "/Schnecke.lumetraProject";
    // The second project gets an undo folder that does not come from this document, to see whether
    // saving over it clears that away.
    ASSERT_TRUE(QFile::copy(project, other) && QDir().mkpath(projectDataFolder(other) + "/undo"));
    // Level 1 has lost its data, so the levels cannot be saved. The project is, after a question,
    // and the levels of the earlier save stay in place.
    EXPECT_TRUE(window.m_pDocuments->saveAs(project));
    EXPECT_EQ(answers.questions.size(), 1);
    EXPECT_TRUE(QFile::exists(levels + "/temp1")); // as it was saved before
    EXPECT_TRUE(program.isModified());             // or its undo points would go with it
    // Saving does not remove the cause, so the document still counts as changed and the answer
    // "Ja" does not allow it to be closed.
    EXPECT_FALSE(window.m_pDocuments->askToSave());
    EXPECT_TRUE(window.m_pDocuments->saveAs(other));
    EXPECT_FALSE(QFile::exists(projectDataFolder(other) + "/undo")); // they weren't of this document
    answers.button = "Nein";
    EXPECT_TRUE(window.m_pDocuments->openProject(project));
    // Both levels come from the first save, which still had the data of level 1.
    EXPECT_EQ(store.count(), 2);
}

// Without links and without the right to change modes, files can still be copied, and that must
// do. The switch is put back at the end of the test, even if an assertion leaves it early.
TEST_F(Undo, LevelsAreSavedOnADriveWhoseFilesBelongToSomebodyElse)
{
    program.click("setUndo");
    const QScopedValueRollback foreign(isForeignDrive, true);
    ASSERT_TRUE(window.m_pDocuments->saveAs(project));
    EXPECT_EQ(answers.questions.size(), 0);
    ASSERT_TRUE(window.m_pDocuments->openProject(project));
    EXPECT_EQ(store.count(), 1);
}
