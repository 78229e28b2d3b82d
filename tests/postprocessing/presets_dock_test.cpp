/*
 * Drives the dock of presets as a user would, with clicks, keys and answered dialogs, and checks
 * the tiles, the files in a temporary home and the chain that was applied last. The fixture writes
 * three presets, builds the dock from them and listens to its signals, which fill applied and
 * current. Calling openDock again stands for a new start of the program: what is still there
 * afterwards was stored. PresetsInProject adds saving to a project and loading into such a new
 * dock. The last two tests calculate real pictures and save sheets of them.
 */
#include "model/photo/exposure_pictures.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/presets/preset_library.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "support/focus_slices.h"
#include "support/main_window_stand_in.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"
#include "support/whole_files.h"
#include "support/window_check.h"
#include "ui/kit/thumbnail_label.h"
#include "ui/theme.h"
#include "ui/user_paths.h"

#include <gtest/gtest.h>
#include <QAbstractButton>
#include <QApplication>
#include <QComboBox>
#include <QFileDialog>
#include <QInputDialog>
#include <QLineEdit>
#include <QListWidget>
#include <QMainWindow>
#include <QMessageBox>
#include <QPushButton>
#include <QSettings>
#include <QTest>
#include <QTimer>

namespace {

// The order is that of the push buttons inside a tile, because click uses the value as an index
// into findChildren. A button inserted between them shifts those after it.
enum TileButton { Favourite, Copy, Reset, Save, Rename, Delete };

// Answers every dialog with yes, or with a name.
class Answers : public QTimer
{
public:
    Answers()
    {
        // A modal dialog blocks the click that opened it but runs its own event loop, in which
        // this timer still fires. The object therefore has to exist before the click.
        callOnTimeout([this] {
            QWidget* const dialog = QApplication::activeModalWidget();
            if (auto* const box = qobject_cast<QMessageBox*>(dialog)) {
                // The text is noted before the answer, since the box may be gone after it. The
                // number of texts is thus the number of dialogs.
                texts << box->text();
                box->buttons().constFirst()->click();
            } else if (auto* const input = qobject_cast<QInputDialog*>(dialog)) {
                // This is the name the program suggests, read before the answer replaces it.
                texts << input->textValue();
                input->setTextValue(name);
                input->accept();
            } else if (auto* const files = qobject_cast<QFileDialog*>(dialog)) {
                texts << files->directory().path();
                // QFileDialog declares accept as protected, while it is public in QDialog. The
                // call is virtual and still reaches the file dialog.
                static_cast<QDialog*>(files)->accept();
            }
        });
        start(1);
    }
    QString name = "Neu";
    QStringList texts;
};

// The kernel is given without its common beginning, so "Sepia" becomes MP_calcPixelSepia. Tests of
// import and projects rely on the time stamp to tell presets apart.
CPostProcessing preset(const QString& name, const QString& category, const char* kernel, int timeStamp = 1000)
{
    CPostProcessing chain;
    chain.setDisplayName(name);
    chain.setCategory(category);
    chain.m_iTimeStamp = timeStamp;
    chain.m_vOperators = {OperatorCatalogue::instance().defaultEntry(QStringLiteral("MP_calcPixel") + kernel)};
    return chain;
}

QString userPreset(int number)
{
    // The number is padded to six digits: 3 gives lumetrapp_vu_000003.ini. The folder's path has
    // to end with a slash, as the name is simply appended.
    return userDataPath() + QString::asprintf("lumetrapp_vu_%06i.ini", number);
}

void click(HDRPresetGroupBox* tile)
{
    QTest::mouseClick(tile->findChild<HDRExposureLabel*>(), Qt::LeftButton);
}
void click(HDRPresetGroupBox* tile, TileButton button)
{
    tile->findChildren<QPushButton*>()[button]->click();
}

// The user's folder holds three presets. The dock is connected to what stands for the main window: it notes which
// chain the picture was calculated with.
class PresetsDock : public testing::Test
{
protected:
    // The numbers 3, 4 and 7 leave gaps, which shows where a new preset goes: to 8, after the
    // highest. The checks are EXPECT because gtest's ASSERT returns from the function, which a
    // constructor does not allow.
    PresetsDock()
    {
        QDir().mkpath(userDataPath());
        EXPECT_TRUE(preset("Negativ", "user", "Negative", 1).writeToFile(userPreset(3), false));
        EXPECT_TRUE(preset("Alt", "monochrome", "Sepia", 2).writeToFile(userPreset(4), false));
        EXPECT_TRUE(preset("Kontrast", "user", "LocalContrast", 3).writeToFile(userPreset(7), false));
        openDock();
    }
    // The members after dock would be destroyed before it, yet its signals write to current and
    // applied. Resetting it here lets them outlive it.
    ~PresetsDock() override { dock.reset(); }

    void openDock()
    {
        // The old dock goes first, so that two of them never work on the same folder.
        dock.reset();
        dock = std::make_unique<HDRPresetsDockWidget>("Voreinstellungen");
        applied.clear();
        const auto apply = [this](CPostProcessing* chain, HDRPresetGroupBox* tile, bool preview) {
            // A forced update is used up by the exchange, so the same chain does not calculate its
            // preview again for it next time. A mere preview ends below without counting as
            // applied.
            if (std::exchange(chain->m_bForceUpdate, false) || preview)
                tile->calculatePreview();
            if (preview)
                return;
            applied << chain->getDisplayName();
            current = chain;
        };
        using Dock = HDRPresetsDockWidget;
        // Two signals share this name and differ in their arguments, so qOverload has to pick one.
        // The shorter one is passed on as an application without the preview flag.
        QObject::connect(dock.get(),
                         qOverload<CPostProcessing*, HDRPresetGroupBox*, bool>(&Dock::updatePostProcessing), apply);
        QObject::connect(dock.get(), qOverload<CPostProcessing*, HDRPresetGroupBox*>(&Dock::updatePostProcessing),
                         [apply](CPostProcessing* chain, HDRPresetGroupBox* tile) { apply(chain, tile, false); });
        QObject::connect(dock.get(), &Dock::presetRemoved, [this](CPostProcessing* chain) {
            // The dock owns the chain and is about to drop it; a kept pointer would dangle.
            if (current == chain)
                current = nullptr;
        });
    }

    QList<HDRPresetGroupBox*> tiles() const { return dock->findChildren<HDRPresetGroupBox*>(); }
    // A null result is used as well: it shows that a preset is gone.
    HDRPresetGroupBox* tile(const QString& name) const
    {
        for (HDRPresetGroupBox* const tile : tiles())
            if (tile->m_pPostProcessing->getDisplayName() == name)
                return tile;
        return nullptr;
    }
    QStringList visibleTiles(bool usersOnly = true) const // those of the program may be many
    {
        QStringList names;
        // Most tests never show the dock, so isVisible would be false for its tiles. isHidden is
        // true only for those that a filter or search has hidden itself.
        for (HDRPresetGroupBox* const tile : tiles())
            if (!tile->isHidden() && (tile->m_bUserPreset || !usersOnly))
                names << tile->m_pPostProcessing->getDisplayName();
        return names;
    }
    QPushButton* filter(const QString& label) const
    {
        // The label carries a count, so only the part before the colon is compared: "Benutzer: 2"
        // is found as "Benutzer".
        for (QPushButton* const button : dock->findChildren<QPushButton*>())
            if (button->text().section(':', 0, 0) == label)
                return button;
        return nullptr;
    }

    // The order matters: home is built before the constructor looks for the user's folder, and it
    // is destroyed last.
    TemporaryHome home;
    MainWindowStandIn window;
    std::unique_ptr<HDRPresetsDockWidget> dock;
    CPostProcessing* current = nullptr;
    QStringList applied;
};

TEST_F(PresetsDock, FiltersSearchAndFavouritesFindTiles)
{
    auto* const search = dock->findChild<QLineEdit*>();
    click(tile("Alt"), Favourite);
    const QStringList all = {"Negativ", "Alt", "Kontrast"};
    // Each step starts from what the former one left, so the order is part of the test. A search
    // and a category replace each other, and when the last favourite goes, the filter falls back
    // to all.
    const struct
    {
        const char* what;
        std::function<void()> action;
        QStringList visible;
        const char* checked;
    } steps[] = {
        {"all", [] {}, all, "Alle"},
        {"search", [&] { search->setText("NEG"); }, {"Negativ"}, "Alle"},
        {"a category ends it", [&] { filter("Monochrome")->click(); }, {"Alt"}, "Monochrome"},
        {"a search ends that", [&] { search->setText("kon"); }, {"Kontrast"}, "Alle"},
        {"all keeps the search", [&] { filter("Alle")->click(); }, {"Kontrast"}, "Alle"},
        {"new photos", [&] { dock->resetSearchFilter(); }, all, "Alle"},
        {"own ones", [&] { filter("Benutzer")->click(); }, {"Negativ", "Kontrast"}, "Benutzer"},
        {"favourites", [&] { filter("Favouriten")->click(); }, {"Alt"}, "Favouriten"},
        {"one more", [&] { click(tile("Kontrast"), Favourite); }, {"Alt", "Kontrast"}, "Favouriten"},
        {"one less", [&] { click(tile("Alt"), Favourite); }, {"Kontrast"}, "Favouriten"},
        {"none is left", [&] { click(tile("Kontrast"), Favourite); }, all, "Alle"},
    };
    for (const auto& step : steps) {
        SCOPED_TRACE(step.what);
        step.action();
        EXPECT_EQ(visibleTiles(), step.visible);
        EXPECT_TRUE(filter(step.checked)->isChecked());
    }
    // "Alt" lies in the user's folder too, but its category is monochrome, so this filter counts 2
    // and not 3.
    EXPECT_EQ(filter("Benutzer")->text(), "Benutzer: 2");
    EXPECT_EQ(filter("Alle")->text(), QStringLiteral("Alle: %1").arg(tiles().size()));
    EXPECT_FALSE(filter("Favouriten")->isEnabled());
    EXPECT_FALSE(tile("Alt")->isFavourite());
    // The steps ended without a favourite. This one is set again to see that a newly built dock
    // finds it.
    click(tile("Alt"), Favourite);
    openDock();
    EXPECT_TRUE(tile("Alt")->isFavourite());
}

TEST_F(PresetsDock, SearchTagsAreOfferedWholeAndInWords)
{
    QSettings file(userPreset(3), QSettings::IniFormat);
    // The tag is left only under the key Searchtag, written with a small t, so a reader that knows
    // just SearchTag would find nothing.
    file.remove("SearchTag");
    file.setValue("Searchtag", "Körnung, Film");
    // The object lives until the end of the test, so the change has to be written out before the
    // dock reads the file.
    file.sync();
    openDock();
    auto* const tags = dock->findChild<QComboBox*>();
    const int whole = tags->findText("Körnung, Film"); // after the keywords of the looks
    // findText gives -1 for a text that is missing, which fails here too, before the indices
    // behind it are used.
    ASSERT_GT(whole, 2);
    EXPECT_EQ(tags->itemText(whole + 1), "Körnung");
    tags->setCurrentIndex(whole + 2);
    EXPECT_EQ(dock->findChild<QLineEdit*>()->text(), "Film");
    EXPECT_EQ(visibleTiles(false), QStringList("Negativ"));
    // The first entry ends the search, and the three presets are back.
    tags->setCurrentIndex(0);
    EXPECT_EQ(visibleTiles().size(), 3);
}

TEST_F(PresetsDock, AClickAppliesAndDeletingLeavesNoUser)
{
    const Answers answers;
    click(tile("Alt"));
    click(tile("Kontrast"));
    EXPECT_EQ(applied, (QStringList{"Alt", "Kontrast"}));
    EXPECT_EQ(dock->getSelectedPreset(), tile("Kontrast"));
    EXPECT_FALSE(tile("Alt")->isSelected());

    // The address is kept for comparison only, since the chain behind it is deleted.
    CPostProcessing* const removed = current;
    click(tile("Kontrast"), Delete);
    // Deleting with deleteLater waits for the event loop, and none runs here. Without this line
    // the tile could still be found.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    EXPECT_FALSE(QFile::exists(userPreset(7)));
    EXPECT_FALSE(tile("Kontrast"));
    EXPECT_NE(current, removed);
    ASSERT_TRUE(dock->getSelectedPreset()); // another one is applied at once
    EXPECT_EQ(current, dock->getSelectedPreset()->m_pPostProcessing.get());
    EXPECT_TRUE(answers.texts.isEmpty()); // safety questions are off
    // The same click now asks once before the file goes.
    window.safetyQuestions = true;
    click(tile("Alt"), Delete);
    EXPECT_EQ(answers.texts.size(), 1);
    EXPECT_FALSE(QFile::exists(userPreset(4)));
}

TEST_F(PresetsDock, TheKeyboardGoesFromTileToTileAndChoosesOne)
{
    dock->show();
    dock->activateWindow();
    // Keys go to the focus widget, and QApplication has none before a window of its own is active.
    ASSERT_TRUE(QTest::qWaitForWindowActive(dock.get()));
    // The filter leaves two tiles, Negativ and Kontrast, so the neighbours are known.
    filter("Benutzer")->click();
    filter("Benutzer")->setFocus();
    const auto press = [](int key) { QTest::keyClick(QApplication::focusWidget(), Qt::Key(key)); };
    // The name is empty when the focus is outside the tiles, which ends both loops below.
    const auto reached = [&] {
        for (HDRPresetGroupBox* const tile : tiles())
            if (tile->isAncestorOf(QApplication::focusWidget()))
                return tile->m_pPostProcessing->getDisplayName();
        return QString();
    };
    // The limit makes the test fail, not hang, if Tab never arrives at a tile.
    for (int i = 0; i < 20 && reached().isEmpty(); ++i)
        press(Qt::Key_Tab);
    EXPECT_EQ(reached(), "Negativ");
    press(Qt::Key_Up); // there is none
    press(Qt::Key_Down);
    EXPECT_EQ(reached(), "Kontrast");
    // Moving the focus applied nothing. The one entry is the first tile of the filter, and
    // Kontrast follows only with Return.
    EXPECT_EQ(applied, QStringList("Negativ"));
    press(Qt::Key_Return);
    EXPECT_EQ(applied, QStringList({"Negativ", "Kontrast"}));
    EXPECT_TRUE(tile("Kontrast")->isSelected());
    // A screen reader hears the selection from the description, so it has to leave the old tile as
    // well as reach the new one.
    for (const auto& [name, spoken] : {std::pair("Kontrast", "Ausgewählt"), {"Negativ", ""}})
        EXPECT_EQ(tile(name)->findChild<HDRExposureLabel*>()->accessibleDescription(), spoken);
    press(Qt::Key_Tab); // its own buttons
    EXPECT_EQ(reached(), "Kontrast");
    // If the focus went on into Negativ, reached would give that name and the text would not be
    // empty at the end.
    for (int i = 0; i < 5 && !reached().isEmpty(); ++i)
        press(Qt::Key_Tab);
    EXPECT_EQ(reached(), ""); // not those of the other tiles
}

TEST_F(PresetsDock, AChangedPresetIsResetSavedRenamedAndCopied)
{
    Answers answers;
    HDRPresetGroupBox* const kontrast = tile("Kontrast");
    // The reference points into the chain's operators. Reset may put others in their place, so the
    // value is fetched through the tile again afterwards.
    float& slider = kontrast->m_pPostProcessing->m_vOperators[0].vParameters[0].pfValues[0];
    const float before = slider;
    slider = 0.75f;
    kontrast->setChanged(true);
    click(kontrast, Reset);
    EXPECT_FALSE(kontrast->isChanged());
    const auto sliderOf = [](const HDRPresetGroupBox* tile) {
        return tile->m_pPostProcessing->m_vOperators[0].vParameters[0].pfValues[0];
    };
    EXPECT_FLOAT_EQ(sliderOf(kontrast), before);
    // Reset also applies the preset again, once, so that the picture follows the slider.
    EXPECT_EQ(applied, QStringList("Kontrast"));

    kontrast->m_pPostProcessing->m_vOperators[0].vParameters[0].pfValues[0] = 0.75f;
    kontrast->setChanged(true);
    answers.name = "Kontrast 2";
    // The suggested name is noted and answered with another. The copy is written as number 8,
    // takes 0.75 along and becomes the selected one, while the original stays marked as changed.
    click(kontrast, Copy); // with the change, which the original still lacks in its file
    EXPECT_EQ(answers.texts, QStringList("Kontrast (Kopie)"));
    ASSERT_TRUE(tile("Kontrast 2"));
    EXPECT_EQ(tile("Kontrast 2")->m_pPostProcessing->getFilePath(), userPreset(8));
    EXPECT_FLOAT_EQ(sliderOf(tile("Kontrast 2")), 0.75f);
    EXPECT_EQ(dock->getSelectedPreset(), tile("Kontrast 2"));
    EXPECT_TRUE(kontrast->isChanged());

    click(kontrast, Save);
    answers.name = "Wiese & <Wald>";
    click(kontrast, Rename);
    EXPECT_EQ(kontrast->title(), "user Wiese && <Wald>"); // a single & would be a shortcut
    // The tooltip is read as rich text, where a bare < would begin a tag.
    EXPECT_TRUE(kontrast->toolTip().contains("Wiese &amp; &lt;Wald&gt;"));
    // The new dock knows only the files, so the name and 0.75 were both stored. The time stamp 3
    // shows that neither saving nor renaming gave the preset a new one.
    openDock();
    ASSERT_TRUE(tile(answers.name));
    EXPECT_FLOAT_EQ(sliderOf(tile(answers.name)), 0.75f);
    EXPECT_EQ(tile(answers.name)->m_pPostProcessing->m_iTimeStamp, 3);
}

// A plain file lies where the user's folder was.
TEST_F(PresetsDock, WhatCannotBeWrittenIsToldAndStays)
{
    // The last slash is cut off, because the path now has to name a file.
    const QString folder = userDataPath().chopped(1);
    ASSERT_TRUE(QFile::rename(folder, folder + " away"));
    // The temporary object creates an empty file and closes it at once. Nothing can be opened
    // below a plain file, not even by root, whom missing permissions would not stop.
    QFile(folder).open(QIODevice::WriteOnly);
    HDRPresetGroupBox* const alt = tile("Alt");
    // The number counts the questions before the attempt, and the message about the failure adds
    // one: Rename asks for a name and then complains, which makes 2 texts.
    for (const auto& [button, questions] :
         {std::pair(Favourite, 0), {Copy, 1}, {Reset, 0}, {Save, 0}, {Rename, 1}}) {
        SCOPED_TRACE(button);
        const Answers answers;
        // Set again for each button, so that one which wrongly clears the mark is caught by its
        // own round.
        alt->setChanged(true);
        click(alt, button);
        EXPECT_EQ(answers.texts.size(), questions + 1);
        EXPECT_TRUE(alt->isChanged());
        EXPECT_FALSE(alt->isFavourite());
        EXPECT_EQ(visibleTiles(), (QStringList{"Negativ", "Alt", "Kontrast"}));
    }
    // A Reset that could not read its file must not have emptied the chain first.
    EXPECT_EQ(alt->m_pPostProcessing->m_vOperators.size(), 1u);
    EXPECT_TRUE(applied.isEmpty());
}

TEST_F(PresetsDock, ImportTakesWhatIsNewAndSound)
{
    const QDir downloads(home.path());
    const QByteArray good = "[General]\nTimeStamp=77\nDisplayName=Fremd\nCategory=color\n";
    const QByteArray effect = "[Operator_000000]\nKernel=MP_calcPixelUnheardOf\n";
    // The build number is completed below: 2000 still counts as this version, while 2001 is newer
    // and is refused.
    const QByteArray version = "VersionFamily=3\nVersionMajor=3\nVersionMinor=25\nVersionBuild=";
    // The same time stamp, name and category make "again.ini" a known preset, so the others get
    // stamps of their own. The name alone sends pp_va_1.ini to the addons, and over 4 MB of line
    // breaks make an otherwise good file faulty.
    const struct
    {
        QString name;
        QByteArray content;
        const char* heading;
    } files[] = {
        {"good.ini", good, "Importierte"},
        {"again.ini", good, "Bereits"},
        {"this version.ini", QByteArray(good).replace("77", "78") + version + "2000\n", "Importierte"},
        {"newer.ini", QByteArray(good).replace("77", "79") + version + "2001\n", "Inkompatible"},
        {"effect.ini", QByteArray(good).replace("77", "80") + effect, "Inkompatible"},
        {"no category.ini", "[General]\nTimeStamp=77\nDisplayName=Fremd\n", "Fehlerhafte"},
        {"<b>.ini", "\x01\x02 no preset [", "Fehlerhafte"},
        {"large.ini", good + QByteArray(4 << 20, '\n'), "Fehlerhafte"},
        {"pp_va_1.ini", QByteArray(good).replace("77", "81"), "Addons"},
    };
    QStringList paths;
    for (const auto& file : files) {
        paths << downloads.filePath(file.name);
        QFile out(paths.last());
        ASSERT_TRUE(out.open(QIODevice::WriteOnly));
        out.write(file.content);
        // The sources are read-only, and a plain copy would take that over. The last check wants a
        // preset the user can still change.
        out.setPermissions(QFile::ReadOwner);
    }
    const QStringList sections = dock->importPresets(paths).split("<br/><br/>");
    for (const auto& file : files) {
        // The report is HTML, so "<b>.ini" appears in it as "&lt;b&gt;.ini". A file has to be
        // listed in exactly one section.
        const QStringList found = sections.filter(" - " + file.name.toHtmlEscaped());
        ASSERT_EQ(found.size(), 1) << file.name.toStdString();
        EXPECT_TRUE(found[0].contains(file.heading)) << file.name.toStdString();
    }
    // Three presets were there, and two of the nine files are added, as numbers 8 and 9.
    EXPECT_EQ(QDir(userDataPath()).entryList({"*.ini"}).size(), 5);
    EXPECT_EQ(applied, QStringList("Fremd")); // once
    EXPECT_TRUE(QFile::permissions(userPreset(9)) & QFile::WriteOwner);
}

TEST_F(PresetsDock, AnExportedPresetCanBeImported)
{
    const Answers answers;
    window.presets = home.path();
    // A slash cannot be part of a file name, so the exported file has a hyphen in its place.
    tile("Alt")->m_pPostProcessing->setDisplayName("Schwarz/Weiß f2.8");
    click(tile("Schwarz/Weiß f2.8"));
    filter("Preset Export")->click();
    // The file dialog opened in the folder that the main window names for presets.
    EXPECT_EQ(answers.texts, QStringList(home.path()));
    const QString path = home.path() + "/monochrome Schwarz-Weiß f2.8.ini";
    // The file name still begins with the old category, but inside, the export belongs to the
    // user.
    EXPECT_EQ(presetIdentity(path).category, "user");
    EXPECT_TRUE(dock->importPresets({path}).startsWith("<font color=\"#5fbf5f\">"));
}

class PresetsInProject : public PresetsDock
{
protected:
    void save()
    {
        // QSettings writes its changes at the latest when it is destroyed, so the project file is
        // complete once this returns.
        QSettings settings(file, QSettings::IniFormat);
        EXPECT_TRUE(dock->saveToProject(&settings, folder));
    }
    void load()
    {
        // The dock first reads the presets as they now are on disk, and then the project is laid
        // over them. Changes a test makes to the folder between save and load are thus seen.
        openDock();
        QSettings settings(file, QSettings::IniFormat);
        EXPECT_TRUE(dock->loadFromProject(&settings, folder));
        dock->recalculateAll();
    }
    // The base class is built first, so home already has its path here.
    const QString file = home.path() + "/a.lumetraProject", folder = home.path() + "/a.lumetradata";
};

TEST_F(PresetsInProject, TheLookComesBackWhateverBecameOfThePresets)
{
    const auto change = [](HDRPresetGroupBox* tile) {
        tile->m_pPostProcessing->m_vOperators.push_back(
            OperatorCatalogue::instance().defaultEntry("MP_calcPixelSharpen"));
        tile->setChanged(true);
    };
    // Two presets of one second, and a changed one of the program.
    ASSERT_TRUE(preset("Zwilling", "user", "Sharpen", 3).writeToFile(userPreset(8), false));
    openDock();
    // The presets of the program come before those of the user, which is checked two lines below.
    HDRPresetGroupBox* const programs = tiles()[0];
    const QString programName = programs->m_pPostProcessing->getDisplayName();
    ASSERT_FALSE(programs->m_bUserPreset);
    const size_t entries = programs->m_pPostProcessing->m_vOperators.size();
    change(programs);
    change(tile("Alt"));
    tile("Negativ")->setChanged(true); // and back to what it was
    click(tile("Zwilling"));
    filter("Benutzer")->click();
    save();

    // The project is saved once, and the cases follow one another in the same folder, so their
    // damage adds up. The file added as number 1 moves the user's tiles, so a bare place in the
    // list would not lead to the right one. The last case loads again over whatever the load on
    // the other computer left.
    const struct
    {
        const char* what;
        std::function<void()> happens;
    } cases[] = {
        {"nothing", [] {}},
        {"a preset was deleted, and one added before",
         [] {
             QFile::remove(userPreset(3));
             EXPECT_TRUE(preset("Erster", "user", "Sepia", 9).writeToFile(userPreset(1), false));
         }},
        {"the applied one was deleted", [] { QFile::remove(userPreset(8)); }},
        {"another computer", [] { QDir(userDataPath()).removeRecursively(); }},
        {"opened there again", [] {}},
    };
    for (const auto& test : cases) {
        SCOPED_TRACE(test.what);
        test.happens();
        load();
        ASSERT_TRUE(current);
        // "Alt" ends with sharpening too, but has two operators. One operator ending so means
        // Zwilling, and the time stamp it shares with Kontrast has not led to that one.
        ASSERT_EQ(current->m_vOperators.size(), 1u);
        EXPECT_TRUE(current->m_vOperators[0].sKernel.endsWith("Sharpen"));
        EXPECT_EQ(current, dock->getSelectedPreset()->m_pPostProcessing.get());
        EXPECT_TRUE(filter("Benutzer")->isChecked());
        EXPECT_TRUE(tile(programName)->isChanged());
        // The added operator is there once, and repeated loading has not added it again.
        EXPECT_EQ(tile(programName)->m_pPostProcessing->m_vOperators.size(), entries + 1);
    }
}

TEST_F(PresetsInProject, ChangedPresetsComeBackAndTheirFilesStay)
{
    // An empty chain leaves no operator sections in the stored look, so those appended below are
    // its first ones.
    tile("Alt")->m_pPostProcessing->m_vOperators.clear();
    tile("Alt")->setChanged(true);
    tile("Negativ")->setChanged(true); // changed, and changed back
    save();
    QFile effect(folder + "/lumetrapp_vu_000004.ini");
    ASSERT_TRUE(effect.open(QIODevice::Append));
    effect.write(
        "\n[Operator_000000]\nKernel=MP_calcPixelUnheardOf\n[Operator_000001]\nKernel=MP_calcPixelSharpen\n");
    // Closing writes out the buffer; otherwise load would read the look without the new sections.
    effect.close();
    const ShownMessages messages;
    load();
    // The unknown effect is reported once, and the operator after it is still loaded.
    EXPECT_EQ(messages.count("UnheardOf"), 1);
    ASSERT_EQ(tile("Alt")->m_pPostProcessing->m_vOperators.size(), 1u);
    EXPECT_TRUE(tile("Alt")->m_pPostProcessing->m_vOperators[0].sKernel.endsWith("Sharpen"));
    EXPECT_TRUE(tile("Alt")->isChanged());
    // A mark alone does not survive: the look equals the preset's file, so the tile comes back
    // unchanged.
    EXPECT_FALSE(tile("Negativ")->isChanged());
    // This drops the looks of the project and reads the presets' own files, which saving the
    // project never touched.
    dock->reloadAllPresets();
    EXPECT_TRUE(tile("Alt")->m_pPostProcessing->m_vOperators[0].sKernel.endsWith("Sepia"));
    EXPECT_FALSE(tile("Alt")->isChanged());
}

TEST_F(PresetsInProject, ALookThatIsDamagedIsNamed)
{
    const QString look = folder + "/lumetrapp_vu_000007.ini";
    // The look is whole, cut to 80 percent, empty, and finally removed. Each round saves anew, so
    // it starts from a sound file.
    for (const double share : {1.0, 0.8, 0.0, -1.0}) {
        click(tile("Kontrast"));
        save();
        ASSERT_TRUE(share < 0 ? QFile::remove(look)
                              : QFile::resize(look, qint64(double(QFile(look).size()) * share)));
        const ShownMessages messages;
        load();
        // The comparison is exact: a damaged look is named once, and a whole one not at all.
        EXPECT_EQ(messages.count("beschädigt: lumetrapp_vu_000007.ini"), share < 1 ? 1 : 0) << share;
    }
}

TEST_F(PresetsInProject, OlderAndDamagedProjectsOpen)
{
    const struct
    {
        const char* what;
        QByteArray content;
        int selected;
    } cases[] = {
        {"by its place", "[PresetsDock]\nSelected=1\n[Filter]\nButton0=true\n", 1},
        {"beyond the list", "[PresetsDock]\nSelected=99999\nScrollVerPos=nan\n", 0},
        {"several filters", "[PresetsDock]\nSelected=1\n[Filter]\nButton1=true\nButton4=true\n", 1},
        {"a filter without presets", "[PresetsDock]\nSelected=1\n[Filter]\nButton6=true\n", 1},
    };
    for (const auto& test : cases) {
        SCOPED_TRACE(test.what);
        // No folder with looks lies beside these projects, and load still expects them to open.
        writeFile(file, test.content);
        load();
        // A place beyond the list falls back to the first preset. In all four cases the filter
        // ends at "Alle", so the selected tile is not hidden.
        EXPECT_EQ(dock->getSelectedPreset(), dock->getPreset(test.selected));
        EXPECT_TRUE(filter("Alle")->isChecked());
    }
}

// Pictures to look at: sheets/presets_dock_4.png and _5.
TEST_F(PresetsDock, EveryTileShowsThePictureInItsOwnWay)
{
    Theme::instance().prepareApplication();
    CExposureSeries series(CExposureSeries::Document);
    const Picture photo = testPhoto(640, 480);
    // The preview gets the size of the picture, so the photo fits into its buffer unscaled. The
    // sizes have to be set before the buffers are allocated.
    series.m_iWidth = series.m_iPreviewWidth = photo.width;
    series.m_iHeight = series.m_iPreviewHeight = photo.height;
    ASSERT_TRUE(series.allocateBuffers());
    std::ranges::copy(photo.pixels, series.m_pPreview.get());
    const auto isPending = [&] {
        return std::ranges::any_of(tiles(), [](const auto* tile) { return !tile->m_bPreviewCalculated; });
    };
    const Theme::Style before = Theme::instance().style();
    for (const int style : {3, 4}) {
        Theme::instance().setStyle({style});
        dock->setStyleSheet(Theme::instance().styleSheet());
        dock->resize(282, 1000);
        dock->recalculateAll();
        // The wait runs the event loop, so previews would be calculated now if the dock did not
        // hold them back. The same wait follows while it is shown but paused.
        QTest::qWait(50);
        EXPECT_TRUE(isPending()); // nobody sees them
        dock->show();
        dock->setPaused(true);
        QTest::qWait(50);
        EXPECT_TRUE(isPending());
        dock->setPaused(false);
        EXPECT_TRUE(QTest::qWaitFor([&] { return !isPending(); }, 60'000));
        std::vector<QImage> previews;
        for (const HDRPresetGroupBox* const tile : tiles()) {
            const QImage preview = tile->findChild<HDRExposureLabel*>()->pixmap().toImage();
            // The 640 by 480 photo keeps its shape: 210 * 480 / 640 = 157.5, cut to 157.
            EXPECT_EQ(preview.size(), QSize(210, 157));
            // A preview equal to an earlier one would mean that a preset has no effect of its own
            // or that a tile shows another's picture. The list starts empty for each style.
            EXPECT_EQ(std::ranges::count(previews, preview), 0);
            previews.push_back(preview);
        }
        QDir().mkpath("sheets");
        dock->grab().save(QStringLiteral("sheets/presets_dock_%1.png").arg(style + 1));
        // The next style begins with a dock that nobody sees again.
        dock->hide();
    }
    // The theme is one object for the whole process, and later tests expect the former style.
    Theme::instance().setStyle(before);
}

// A photographer tries every way to stack a series, then every preset. Pictures to look at: sheets/both docks
// *.png.
TEST_F(PresetsDock, ASeriesIsStackedInEveryWayAndSeenThroughEveryPreset)
{
    const Theme::Style before = Theme::instance().style();
    Theme::instance().prepareApplication();
    Theme::instance().setStyle({4});
    CExposureSeries series(CExposureSeries::Document);
    addPictures(series, focusSlices(3, 360, 270).photos);

    QMainWindow main;
    auto* const picture = new QLabel;
    main.setCentralWidget(picture);
    auto* const fusion = new HDROperatorDockWidget("Focus-Stacking Algorithmen");
    main.addDockWidget(Qt::LeftDockWidgetArea, fusion);
    // The window becomes the parent of both docks and would delete them, but this one also belongs
    // to the fixture's pointer.
    main.addDockWidget(Qt::RightDockWidgetArea, dock.get());
    main.setStyleSheet(Theme::instance().styleSheet());
    main.resize(960, 1010);
    main.show();
    QObject::connect(fusion, &HDROperatorDockWidget::operatorUpdated, [&] {
        // The choice is copied into the series before the calculation, and the previews come last
        // because they show its result.
        series.m_sKernel = fusion->getCurrentKernel();
        series.m_fParameters = fusion->getParameters();
        series.m_Stacking = fusion->stackingSettings();
        EXPECT_TRUE(series.calculateResult(true, false));
        dock->recalculateAll();
    });

    std::vector<QImage> looks;
    // This finishes the stacked picture with the applied preset, compares it with the former
    // looks, waits for the previews and saves a sheet. It uses current, so the dock has to have
    // applied a preset before the first call.
    const auto look = [&](const QString& step) {
        SCOPED_TRACE(step.toStdString());
        // Processing changes the picture it is given, so it works on a copy. The next preset again
        // starts from the plain stack.
        Picture finished = toPicture(series.current());
        EXPECT_TRUE(current->Process(viewOf(finished), &series, finishingSettings()));
        picture->setPixmap(renderRGB48ToPixmap(finished.pixels.data(), finished.width, finished.height,
                                               finished.width, finished.height));
        EXPECT_EQ(std::ranges::count(looks, picture->pixmap().toImage()), 0);
        looks.push_back(picture->pixmap().toImage());

        EXPECT_TRUE(QTest::qWaitFor(
            [&] { return std::ranges::all_of(tiles(), &HDRPresetGroupBox::m_bPreviewCalculated); }, 60'000));
        // The names of texts that do not fit are compared as a string, so a failure prints them.
        EXPECT_EQ(cutTexts(*fusion->widget()).toStdString(), "");
        EXPECT_EQ(cutTexts(*dock->widget()).toStdString(), "");
        QDir().mkpath("sheets");
        EXPECT_TRUE(main.grab().save("sheets/both docks " + step + ".png"));
    };
    auto* const operators = fusion->findChild<QListWidget*>();
    for (int row = 0; row < operators->count(); ++row) {
        QListWidgetItem* const item = operators->item(row);
        // Item rectangles are given in the coordinates of the viewport, so the click goes there
        // and not to the list itself.
        QTest::mouseClick(operators->viewport(), Qt::LeftButton, {}, operators->visualItemRect(item).center());
        look(item->text());
    }
    // The looks start anew, because the preset used while stacking comes up again here on the last
    // stack and gives an equal picture.
    looks.clear();
    for (HDRPresetGroupBox* const tile : tiles()) {
        click(tile);
        look(tile->m_pPostProcessing->getDisplayName());
    }

    looks.clear();
    filter("Monochrome")->click();
    EXPECT_EQ(applied.last(), "Schwarzweiß"); // the first one
    click(tile("Alt"));
    tile("Alt")->m_pPostProcessing->m_vOperators.push_back(
        OperatorCatalogue::instance().defaultEntry("MP_calcPixelNegative"));
    tile("Alt")->setChanged(true);
    look("changed");
    click(tile("Alt"), Save);
    // The file is read into an empty chain, so 2 operators are the stored Sepia and the added
    // Negative.
    CPostProcessing stored;
    EXPECT_TRUE(stored.appendFromFile(userPreset(4)).isComplete());
    EXPECT_EQ(stored.m_vOperators.size(), 2u);

    dock.reset(); // before its window
    Theme::instance().setStyle(before);
}

} // namespace
