#include "ui/kit/help_browser.h"
#include "ui/kit/input_capture.h"
#include "ui/program_version.h"
#include "ui/windows/about_window.h"
#include "ui/windows/dialog_base.h"
#include "ui/windows/message_box.h"

#include "support/main_window_stand_in.h"
#include <gtest/gtest.h>
#include <memory>
#include <QApplication>
#include <QHBoxLayout>
#include <QLabel>
#include <QMouseEvent>
#include <QPushButton>
#include <QScreen>
#include <QTest>
#include <QTimer>
#include <QTranslator>

namespace {

// Content of a fixed size, so that a change in the dialog's width comes from the help panel.
struct Dialog : HDRInfoDialog
{
    explicit Dialog(bool panel) : HDRInfoDialog(nullptr)
    {
        m_pContents = new QLabel("Inhalt", this);
        m_pContents->setFixedSize(200, 100);
        m_pMainLayout->addWidget(m_pContents);
        if (panel)
            createInfoPanel();
    }
    QLabel* m_pContents;
};

TEST(InfoDialog, SharesTheHelpPanelWithTheMainWindow)
{
    // Isn't shown: its geometry is enough to centre the dialog on.
    QWidget window;
    window.setGeometry(100, 100, 600, 400);
    MainWindowStandIn standIn;
    standIn.window = &window;
    standIn.infoShown = true;
    standIn.info = "<p>Ein Hilfetext</p>";

    Dialog dialog(true);
    dialog.show();
    auto* panel = dialog.findChild<HelpBrowser*>();
    EXPECT_TRUE(panel->isVisible());
    EXPECT_EQ(panel->toPlainText(), "Ein Hilfetext");
    EXPECT_EQ(dialog.frameGeometry().center(), window.geometry().center());

    const int wide = dialog.width();
    dialog.findChild<QPushButton*>()->click();
    EXPECT_FALSE(panel->isVisible());
    EXPECT_LT(dialog.width(), wide);

    const QRect desktop = dialog.screen()->availableGeometry();
    // Leaves the dialog one pixel short of the screen's right edge. When the panel comes back and
    // widens it, it has to move left to stay on the screen.
    dialog.move(desktop.right() - dialog.width(), 100);
    dialog.findChild<QPushButton*>()->click();
    EXPECT_TRUE(desktop.contains(dialog.frameGeometry())) << "it grows into the screen";
    dialog.reject();
    // The calls in their order: the dialog takes over the help at opening, passes on the two
    // clicks on the button, and hands back the last state when it closes.
    EXPECT_EQ(standIn.calls(), QStringList({"hideInfoDock", "showInfoClickedExternal false",
                                            "showInfoClickedExternal true", "setShowInfoChecked true"}));

    standIn.clearCalls();
    Dialog plain(false);
    // Larger than the usual screens, so centring would put the title bar beyond the upper edge.
    plain.m_pContents->setFixedSize(3000, 3000);
    plain.show();
    EXPECT_EQ(plain.pos(), QPoint(0, 0)); // larger than the screen: the title bar stays on it
    plain.reject();
    EXPECT_TRUE(standIn.calls().isEmpty());
}

TEST(InfoDialog, OpensOverTheMainWindowUntilTheUserMovesIt)
{
    QWidget window;
    window.setGeometry(100, 100, 600, 400);
    MainWindowStandIn standIn;
    standIn.window = &window;
    Dialog dialog(false);
    // Reads the place before closing and returns the centre, which can be compared with the
    // window's centre whatever the dialog's size.
    const auto openAndClose = [&] {
        dialog.show();
        const QPoint place = dialog.geometry().center();
        dialog.close();
        return place;
    };
    EXPECT_EQ(openAndClose(), window.geometry().center());
    window.move(50, 150);
    EXPECT_EQ(openAndClose(), window.geometry().center());
    dialog.show();
    dialog.move(20, 30);
    const QPoint chosen = dialog.geometry().center();
    dialog.close();
    // Moves the main window away from under the dialog: a place that was still derived from the
    // window would now differ from the chosen one.
    window.move(100, 100);
    EXPECT_EQ(openAndClose(), chosen);
    EXPECT_EQ(openAndClose(), chosen);
}

TEST(InfoDialog, EnterPressesTheButtonThatTheKeyboardIsOnElseTheDefault)
{
    const struct
    {
        bool hasDefault;
        // Empty leaves the focus where the dialog puts it at opening.
        std::optional<Qt::FocusReason> reachesCancel;
        // The Tab key makes the focused button the one that Return presses. A mouse click on it
        // doesn't: the default button is pressed instead, or none if there is no default.
        const char* pressed;
    } cases[] = {{true, {}, "OK"},
                 {true, Qt::TabFocusReason, "Abbrechen"},
                 {true, Qt::MouseFocusReason, "OK"},
                 {false, Qt::TabFocusReason, "Abbrechen"},
                 {false, Qt::MouseFocusReason, ""}};
    for (const auto& test : cases) {
        Dialog dialog(true);
        auto* const cancel = new QPushButton("Abbrechen", &dialog);
        auto* const confirm = new QPushButton("OK", &dialog);
        confirm->setDefault(test.hasDefault);
        // Texts are appended, so a button pressed twice would show as "OKOK" and two buttons as
        // both names.
        std::string pressed;
        for (QPushButton* const button : {cancel, confirm})
            QObject::connect(button, &QPushButton::clicked,
                             [&, button] { pressed += button->text().toStdString(); });
        dialog.show();
        // The focus takes effect in an active window, so the keys have to wait for that.
        ASSERT_TRUE(QTest::qWaitForWindowActive(&dialog));
        if (test.reachesCancel)
            cancel->setFocus(*test.reachesCancel);
        QTest::keyClick(dialog.focusWidget(), Qt::Key_Return);
        EXPECT_EQ(pressed, test.pressed) << &test - cases;
    }

    HDRAboutWindow about(nullptr, {});
    about.show();
    // The key goes to the text in the window, which must not swallow it: Return still closes the
    // window.
    QTest::keyClick(about.findChild<HelpBrowser*>(), Qt::Key_Return);
    EXPECT_FALSE(about.isVisible());
}

TEST(MessageBox, TellsWhichButtonClosedIt)
{
    const struct
    {
        const char* yes;
        // Return gives the default button, which is no unless setDefaultToYes was called; a click
        // on yes counts in either case.
        bool yesIsDefault, clickYes, result;
    } cases[] = {{"Ja", false, false, false},
                 {"Ja", true, false, true},
                 {"Ja", false, true, true},
                 {"", false, false, false}};
    for (const auto& test : cases) {
        HDRMessageBox box(nullptr, QMessageBox::Question, "Titel", "Text", test.yes, "Nein");
        if (test.yesIsDefault)
            box.setDefaultToYes();
        // exec blocks until the box is closed, so the answer is queued first and runs within the
        // box's own event loop.
        QTimer::singleShot(0, &box, [&] {
            if (test.clickYes)
                box.buttons().first()->click();
            else
                QTest::keyClick(&box, Qt::Key_Return);
        });
        box.exec();
        EXPECT_EQ(box.isYesClicked(), test.result) << test.yes << test.yesIsDefault << test.clickYes;
    }
}

// Takes the first click, lets the second pass.
struct Receiver : IGlobalStateReceiver
{
    void globalStateFinished() override { ++finished; }
    bool globalStateEvent(QObject*, QEvent* event) override
    {
        clicks += event->type() == QEvent::MouseButtonPress;
        // False keeps the event from the widget and the capture goes on; true lets it through and
        // ends the capture.
        return clicks == 2;
    }
    int clicks = 0, finished = 0;
};

// As the window system does it: to the native window.
void click(QWidget& widget)
{
    // The native window exists once the widget has been shown, so show has to come first.
    QTest::mouseClick(widget.window()->windowHandle(), Qt::LeftButton, {}, {5, 5});
}

TEST(InputCapture, GetsEachClickOnce)
{
    QPushButton button("Ziel");
    int reached = 0;
    QObject::connect(&button, &QPushButton::pressed, [&] { ++reached; });
    button.show();

    Receiver receiver;
    CGlobalState::install(&receiver);
    click(button);
    EXPECT_EQ(receiver.clicks, 1);
    EXPECT_EQ(reached, 0);
    click(button);
    EXPECT_EQ(receiver.clicks, 2);
    EXPECT_EQ(receiver.finished, 1);
    EXPECT_EQ(reached, 1);
    click(button);
    // The capture ended with the second click, so this third one went straight to the button and
    // made reached 2.
    EXPECT_EQ(receiver.clicks, 2);

    auto gone = std::make_unique<Receiver>();
    CGlobalState::install(&receiver);
    // Replaces the receiver installed just before, which isn't told that it is finished: its count
    // stays at 1.
    CGlobalState::install(gone.get());
    gone.reset();
    click(button);
    // Neither the destroyed receiver nor the replaced one takes the click. Had the old one been
    // asked, its third click would have given false and reached would still be 2.
    EXPECT_EQ(reached, 3);
    EXPECT_EQ(receiver.finished, 1);
}

TEST(AboutWindow, NamesVersionAndHomepage)
{
    struct Texts : QTranslator
    {
        // Without a loaded file the base class reports itself as empty, and Qt passes over an
        // empty translator.
        bool isEmpty() const override { return false; }
        QString translate(const char*, const char* text, const char*, int) const override
        {
            // A null string means no translation here, so the other texts stay as they are in the
            // source.
            return QString(text).contains("links") ? "</H4><a href=\"code_homepageurl\">Web</a>" : QString();
        }
    } texts;
    QCoreApplication::installTranslator(&texts);
    const HDRAboutWindow window(nullptr, "https://example.org/?a&b");
    const auto* const version = window.findChild<HelpBrowser*>();
    EXPECT_TRUE(version->toPlainText().contains(ProgramVersion::text));
    // The ampersand of the address has to be escaped in HTML, and the address has to have replaced
    // the key in the translated link.
    EXPECT_TRUE(version->toHtml().contains("https://example.org/?a&amp;b"));
    EXPECT_TRUE(version->openExternalLinks());
}

} // namespace
