/*
 * Works the options window as a user does and compares what is then in force and what is stored.
 * The fixture gives each test a temporary home and one window; open() puts options in force and
 * shows the window afresh, and the helpers find its widgets by their texts, names or tool tips.
 * The last test does without the fixture and builds a window for each language, to look for cut or
 * untranslated texts.
 */
#include "ui/options/options_window.h"

#include "support/main_window_stand_in.h"
#include "support/temporary_home.h"
#include "support/user_input.h"
#include "support/window_check.h"
#include "ui/kit/parameter_slider.h"
#include "ui/program_state.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QComboBox>
#include <QDir>
#include <QFileDialog>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QTabWidget>
#include <QTest>
#include <QTimer>
#include <QtTest/qtestspontaneevent.h>

namespace {

struct OptionsWindow : testing::Test
{
    void open(const ProgramOptions& options = {})
    {
        applyProgramOptions(options);
        // show() does nothing to a window that is already visible, so it is closed first and then
        // gets a real show event with the new options in force.
        window.close();
        window.show();
    }
    // Finds a list by any of its entries, not just the chosen one, so it still works after the
    // choice has changed. The result is null when no list has the entry.
    QComboBox* listWith(const QString& entry)
    {
        for (QComboBox* list : window.findChildren<QComboBox*>())
            if (list->findText(entry) >= 0)
                return list;
        return nullptr;
    }
    QPushButton* button(const QString& text)
    {
        for (QPushButton* each : window.findChildren<QPushButton*>())
            if (each->text() == text)
                return each;
        return nullptr;
    }
    HDRSlider* slider(const QString& name)
    {
        for (HDRSlider* each : window.findChildren<HDRSlider*>())
            if (each->getName() == name)
                return each;
        return nullptr;
    }
    QLineEdit* firstFolder()
    {
        for (QLineEdit* each : window.findChildren<QLineEdit*>())
            if (each->toolTip().contains("PATH_PROJECTS"))
                return each;
        return nullptr;
    }

    // Declared before the window, so it is there before the window is built and goes only after
    // the window is gone.
    const TemporaryHome home;
    HDROptionsWindow window{nullptr};
};

// Imitates the show event that the window system sends when a minimised window returns. It differs
// from that of show() by being spontaneous, and it must not discard what the user has changed. The
// cast is needed because event() is protected in QWidget but public in QObject.
void comeBackFromTaskBar(QWidget& window)
{
    QShowEvent event;
    QSpontaneKeyEvent::setSpontaneous(&event);
    static_cast<QObject&>(window).event(&event);
}

TEST_F(OptionsWindow, BrowsesWhereThePicturesAndTheProgramsAre)
{
    QDir().mkpath(home.path() + "/Pictures");
    open();
    QStringList folders;
    for (QPushButton* const each : window.findChildren<QPushButton*>())
        if (each->text() == "...") {
            // The click below doesn't return while its modal dialog is open. The timer is
            // therefore started beforehand; it fires in the dialog's own event loop, notes the
            // folder and closes the dialog.
            QTimer::singleShot(0, [&] {
                auto* const dialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
                folders << dialog->directory().path();
                dialog->reject();
            });
            each->click();
        }
    // Several buttons may open the same folder; only the different places count, in whatever order
    // the buttons come.
    folders.removeDuplicates();
    folders.sort();
    EXPECT_EQ(QStringList({home.path() + "/Pictures", "/usr/bin"}), folders);
}

TEST_F(OptionsWindow, PutsOptionsInForceOnlyWhenTold)
{
    const auto smoothing = [&](Qt::Key key) { QTest::keyClick(listWith("Trilinear"), key); };
    const auto press = [&](const QString& text) { button(text)->click(); };
    const struct
    {
        const char* what;
        std::function<void()> act;
        // "stored" says that the options in force differ from the defaults at the end,
        // "recalculate" that the window reports a change that matters to pictures. A typed folder
        // is stored but alters no picture. Applying a change and then confirming its reversal ends
        // with neither.
        bool stored, recalculate;
    } cases[] = {
        {"cancel", [&] { smoothing(Qt::Key_Up), press("Abbrechen"); }, false, false},
        {"escape", [&] { smoothing(Qt::Key_Up), QTest::keyClick(&window, Qt::Key_Escape); }, false, false},
        {"ok", [&] { smoothing(Qt::Key_Up), press("OK"); }, true, true},
        {"apply", [&] { smoothing(Qt::Key_Up), press("Übernehmen"), press("Abbrechen"); }, true, true},
        {"apply and back",
         [&] { smoothing(Qt::Key_Up), press("Übernehmen"), smoothing(Qt::Key_Down), press("OK"); }, false, false},
        {"apply, minimised",
         [&] { smoothing(Qt::Key_Up), press("Übernehmen"), comeBackFromTaskBar(window), press("Abbrechen"); }, true,
         true},
        {"minimised, ok", [&] { smoothing(Qt::Key_Up), comeBackFromTaskBar(window), press("OK"); }, true, true},
        {"enter in a folder's field",
         [&] { QTest::keyClicks(firstFolder(), "/a"), QTest::keyClick(firstFolder(), Qt::Key_Return); }, true,
         false},
    };
    for (const auto& test : cases) {
        // Puts the defaults in force again, so that each case is measured against the same state.
        open();
        test.act();
        EXPECT_FALSE(window.isVisible()) << test.what;
        EXPECT_EQ(window.m_bApplied, test.recalculate) << test.what;
        const ProgramOptions inForce = programOptions();
        EXPECT_EQ(inForce != ProgramOptions(), test.stored) << test.what;
        // Reads the file again: memory and file must agree whether the change was kept or dropped.
        loadProgramOptions();
        EXPECT_EQ(programOptions(), inForce) << test.what;
    }
}

TEST_F(OptionsWindow, ResetsThePageThatIsShown)
{
    ProgramOptions options;
    options.blurMode = 0;
    options.jpegQuality = 50;
    open(options);
    window.findChild<QTabWidget*>("options_programm_tab")->setCurrentIndex(FileFormatPage);
    window.findChild<QPushButton*>("m_pDefaultButton")->click();
    // The button has only changed what the window shows; nothing is in force before OK.
    EXPECT_EQ(programOptions(), options);
    button("OK")->click();
    // Just the quality on the page shown has gone back to its default of 95. The blur mode, which
    // is not on that page, keeps its 0.
    options.jpegQuality = 95;
    EXPECT_EQ(programOptions(), options);
}

TEST_F(OptionsWindow, LuminanceWeightsSumToOneHundred)
{
    ProgramOptions options;
    options.luminanceAuto = false;
    open(options);
    const auto weights = [&] {
        return QStringLiteral("%1 %2 %3 %4")
            .arg(slider("Rot")->value())
            .arg(slider("Grün")->value())
            .arg(slider("Blau")->value())
            .arg(listWith("SDTV")->currentText())
            .toStdString();
    };
    const auto type = [&](const QString& name, const QString& number) {
        typeNumber(slider(name)->findChild<QSpinBox*>(), number);
        window.show(); // Enter has closed it
    };
    QTest::keyClick(listWith("SDTV"), Qt::Key_Down);
    EXPECT_EQ(weights(), "30 59 11 SDTV");
    // Red takes the whole hundred and leaves nothing to the others. A typed weight also turns the
    // preset into the user's own.
    type("Rot", "100");
    EXPECT_EQ(weights(), "100 0 0 Benutzer");
    // The 60 that become free are shared evenly, as green and blue were both 0.
    type("Rot", "40");
    EXPECT_EQ(weights(), "40 30 30 Benutzer");
    // One more for blue makes 101; red gives up the one and green keeps its 30.
    type("Blau", "31");
    EXPECT_EQ(weights(), "39 30 31 Benutzer");
}

TEST_F(OptionsWindow, NamesForExportTakeNoSlash)
{
    open();
    QLineEdit* suffix = nullptr;
    for (QLineEdit* line : window.findChildren<QLineEdit*>())
        if (line->text() == "Lumetra")
            suffix = line;
    ASSERT_TRUE(suffix);
    // Typing in the middle shows that replacing the slash doesn't send the cursor to the end:
    // three characters after position 3 lead to 6.
    suffix->setCursorPosition(3);
    QTest::keyClicks(suffix, "/ x");
    EXPECT_EQ(suffix->text(), "Lum_ xetra");
    EXPECT_EQ(suffix->cursorPosition(), 6);
}

TEST_F(OptionsWindow, TellsOnceThatALanguageNeedsARestart)
{
    getProgramState()->chooseLanguage("de_DE");
    open();
    int notices = 0;
    QTimer closer;
    // A message box would block the test, so a repeating timer looks for one, counts it and closes
    // it.
    QObject::connect(&closer, &QTimer::timeout, [&] {
        if (auto* box = qobject_cast<QMessageBox*>(QApplication::activeModalWidget())) {
            ++notices;
            box->close();
        }
    });
    closer.start(10);
    QComboBox* languages = listWith("Deutsch");
    ASSERT_GT(languages->count(), 1);
    EXPECT_EQ(languages->currentText(), "Deutsch");
    QTest::keyClick(languages, Qt::Key_Down);
    button("Abbrechen")->click();
    window.show();
    // Time for several ticks of the timer, in which a second notice would be counted.
    QTest::qWait(50);
    EXPECT_EQ(notices, 1);
    EXPECT_EQ(getProgramState()->m_sLocale, "de_DE");
    EXPECT_EQ(languages->currentText(), "Deutsch");
    releaseProgramState();
}

// Pictures to look at: sheets/options_<page>_<language>_<style>.png
TEST(OptionsWindowLook, FitsItsTexts)
{
    const TemporaryHome home;
    MainWindowStandIn standIn;
    standIn.infoShown = true;
    ProgramOptions options;
    options.luminanceAuto = false;
    applyProgramOptions(options);
    for (const char* const language : TranslatedProgram::languages) {
        // Made before the window, whose texts are then built in this language.
        const TranslatedProgram program(language);
        HDROptionsWindow window(nullptr);
        auto* pages = window.findChild<QTabWidget*>("options_programm_tab");
        for (const int style : {4, 5})
            for (int page = 0; page < pages->count(); ++page) {
                window.show();
                pages->setCurrentIndex(page);
                lookAt(window, style, QStringLiteral("options_%1_%2").arg(page).arg(language));
                EXPECT_EQ(cutTexts(window).toStdString(), "") << language << ' ' << page << ' ' << style;
            }
        EXPECT_EQ(program.missing("HDROptionsWindow").toStdString(), "") << language;
    }
}

} // namespace
