#pragma once

// Working in one of the windows that the program waits for.

#include <gtest/gtest.h>
#include <QApplication>
#include <QCursor>
#include <QEnterEvent>
#include <QPushButton>
#include <QTest>
#include <QTimer>

// `work` runs with the pointer in the window that `open` shows. Then the window is closed.
template <typename Window, typename Open, typename Work> void workIn(const Open& open, const Work& work)
{
    bool wasOpen = false;
    QTimer watch;
    watch.callOnTimeout([&] {
        auto* const window = qobject_cast<Window*>(QApplication::activeModalWidget());
        if (!window)
            return;
        watch.stop();
        wasOpen = true;
        // The keys act only while the pointer is in the window, and a leave event asks where it really is.
        QCursor::setPos(window->geometry().center());
        QCoreApplication::processEvents();
        window->activateWindow();
        EXPECT_TRUE(QTest::qWaitForWindowActive(window));
        QEnterEvent enter({}, {}, {});
        QCoreApplication::sendEvent(window, &enter);
        work(*window);
        window->close();
    });
    watch.start(5);
    open();
    EXPECT_TRUE(wasOpen);
}

inline QPushButton* shownButton(const QWidget& window, const char* name)
{
    for (QPushButton* const button : window.findChildren<QPushButton*>(name))
        if (button->isVisible())
            return button;
    throw std::runtime_error(std::string("There is no button ") + name);
}

inline void dragMouse(QWidget* widget, QPoint from, QPoint to)
{
    QTest::mousePress(widget, Qt::LeftButton, {}, from);
    QTest::mouseMove(widget, to);
    QTest::mouseRelease(widget, Qt::LeftButton, {}, to);
}
