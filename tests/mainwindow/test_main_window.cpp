/*
 * Starts with style 4, triggers "StyleSheet 2" in an open main window and checks that the stored
 * style, the style sheet and the menu follow without a restart.
 */
#include "mainwindow/main_window.h"

#include "support/temporary_home.h"
#include "ui/theme.h"

#include <gtest/gtest.h>
#include <QAction>

namespace {

TEST(MainWindow, ChangesTheStyleAtOnce)
{
    const TemporaryHome home;
    Theme::instance().setStyle({4});
    HDRMainWindow window;
    EXPECT_EQ(g_pMainWindow, &window);
    const auto actions = window.findChildren<QAction*>();
    const auto action = [&](const QString& text) {
        return *std::find_if(actions.begin(), actions.end(), [&](QAction* each) { return each->text() == text; });
    };

    // Triggering a checked action could uncheck it; the second round demands that the tick stays.
    for (int click = 0; click < 2; ++click) { // the second one on the current style
        action("StyleSheet 2")->trigger();
        EXPECT_EQ(Theme::storedStyle(), (Theme::Style{1, 0x67675f, false}));
        EXPECT_EQ(window.styleSheet(), Theme::instance().styleSheet());
        EXPECT_TRUE(action("StyleSheet 2")->isChecked());
        EXPECT_FALSE(action("StyleSheet 5")->isChecked());
        EXPECT_TRUE(action("Styles... (StyleSheet 2)")->isEnabled());
    }
}

} // namespace
