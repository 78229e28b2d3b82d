/*
 * Checks the size limits and the content of the help panel. One case moves a single panel from the
 * left area to the bottom and then lets it float, comparing its limits after each step; the other
 * shows a panel without a window and compares browser size, text and close signal.
 */
#include "ui/kit/help_browser.h"
#include "ui/windows/help_panel.h"

#include <gtest/gtest.h>
#include <QMainWindow>
#include <QSignalSpy>
#include <QTest>

namespace {

TEST(HelpPanel, SizeFollowsItsPlace)
{
    QMainWindow window;
    window.resize(900, 700);
    HDRInfoDockWidget panel("Informationen", &window);
    window.addDockWidget(Qt::LeftDockWidgetArea, &panel);
    panel.setManagedSize(true);
    window.show();
    constexpr int any = QWIDGETSIZE_MAX;
    const auto limits = [&] { return std::pair(panel.minimumSize(), panel.maximumSize()); };
    EXPECT_EQ(limits(), std::pair(QSize(282, 200), QSize(282, any)));
    // At the side the width is fixed at 282 and the height is free; along the bottom the height is
    // fixed at 188 and the width is free.
    window.addDockWidget(Qt::BottomDockWidgetArea, &panel);
    EXPECT_EQ(limits(), std::pair(QSize(1, 188), QSize(any, 188)));
    panel.setFloating(true);
    EXPECT_EQ(limits(), std::pair(QSize(282, 200), QSize(any, any)));
    panel.setManagedSize(false);
    EXPECT_EQ(limits(), std::pair(QSize(1, 1), QSize(any, any)));
}

TEST(HelpPanel, ShowsItsTextInTheWholePanel)
{
    for (const bool centred : {false, true}) {
        HDRInfoDockWidget panel("Informationen");
        panel.setManagedSize(false);
        panel.setCenteredView(centred);
        panel.setHelpText("<a href=\"http://localhost\">Hilfe</a>");
        panel.resize(300, 400);
        panel.show();
        EXPECT_EQ(panel.findChild<HelpBrowser*>()->size(), centred ? QSize(290, 392) : QSize(280, 370));
        EXPECT_EQ(panel.helpText(), "<a href=\"http://localhost\">Hilfe</a>");
        const QSignalSpy closed(&panel, &HDRInfoDockWidget::closeClicked);
        panel.close();
        EXPECT_EQ(closed.count(), 1);
    }
}

} // namespace
