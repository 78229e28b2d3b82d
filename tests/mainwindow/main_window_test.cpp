/*
 * Checks what the main window does around the photos: it switches styles, lends its help panel to
 * modal windows and accepts dropped files on the start page. Actions are found among the children
 * of a real window and triggered as a menu would do it. Each test has its own temporary home,
 * created before the window.
 */
#include "mainwindow/main_window.h"
#include "ui/kit/help_browser.h"

#include "support/temporary_home.h"
#include "ui/theme.h"
#include "ui/windows/dialog_base.h"
#include "ui/windows/help_panel.h"

#include <gtest/gtest.h>
#include <QAction>
#include <QApplication>
#include <QDragEnterEvent>
#include <QMimeData>
#include <QTimer>

namespace {

TEST(MainWindow, ChangesTheStyleAtOnce)
{
    const TemporaryHome home;
    // Starts with another style than the one clicked below, so the first click has something to
    // change.
    Theme::instance().setStyle({4});
    HDRMainWindow window;
    EXPECT_EQ(g_pMainWindow, &window);
    const auto actions = window.findChildren<QAction*>();
    const auto action = [&](const QString& text) {
        return *std::find_if(actions.begin(), actions.end(), [&](QAction* each) { return each->text() == text; });
    };

    for (int click = 0; click < 2; ++click) { // the second one on the current style
        action("StyleSheet 2")->trigger();
        EXPECT_EQ(Theme::storedStyle(), (Theme::Style{1, 0x67675f, false}));
        EXPECT_EQ(window.styleSheet(), Theme::instance().styleSheet());
        EXPECT_TRUE(action("StyleSheet 2")->isChecked());
        EXPECT_FALSE(action("StyleSheet 5")->isChecked());
        EXPECT_TRUE(action("Styles... (StyleSheet 2)")->isEnabled());
    }
}

TEST(MainWindow, LendsItsHelpPanelToWindows)
{
    const TemporaryHome home;
    HDRMainWindow window;
    window.show();
    const auto* panel = window.findChild<HDRInfoDockWidget*>();
    window.showStage(Stage::Stacking); // the start page stands alone
    window.findChild<QAction*>("help")->trigger();
    window.setHelpText("<p>Dock</p>");
    for (const char* name : {"properties", "rawdevelopment"}) {
        EXPECT_TRUE(panel->isVisible());
        // Triggering the action blocks until the modal window is closed. The timer is set before
        // and fires in the event loop of that window, where it looks around and then closes it;
        // otherwise the test would hang.
        QTimer::singleShot(0, &window, [&] {
            auto* opened = qobject_cast<HDRInfoDialog*>(QApplication::activeModalWidget());
            ASSERT_TRUE(opened) << name;
            EXPECT_FALSE(panel->isVisible());
            EXPECT_NE(panel->helpText(), "<p>Dock</p>");
            opened->close();
        });
        window.findChild<QAction*>(name)->trigger();
        // Closing has to bring back the earlier text, also before the second window borrows the
        // panel.
        EXPECT_EQ(panel->helpText(), "<p>Dock</p>");
    }
    EXPECT_TRUE(panel->isVisible());
}

TEST(MainWindow, TakesPhotosThatAreDroppedOnTheStartPage)
{
    const TemporaryHome home;
    HDRMainWindow window;
    window.show();
    // The innermost widget under the middle of the window, whose parent is the browser. A real
    // drag reaches this one first, so the event is sent here.
    QWidget* const page = window.childAt(window.rect().center());
    ASSERT_TRUE(qobject_cast<HelpBrowser*>(page->parentWidget()));
    QMimeData photos;
    photos.setUrls({QUrl::fromLocalFile("/fossil_01.jpg")});
    QDragEnterEvent enter({5, 5}, Qt::CopyAction, &photos, Qt::LeftButton, {});
    QCoreApplication::sendEvent(page, &enter);
    EXPECT_TRUE(enter.isAccepted());
}

} // namespace
