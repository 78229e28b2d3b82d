/*
 * Drives HDRProgressThread and its window through the free functions that a calculation calls,
 * such as registerProgressPhase(), progressValue() and progressText(), and looks at what the user
 * would see. The window may come after a delay, must make way for a question, lets nothing through
 * but a stop, and stays open at the end if there was an error. Several tests queue their input
 * with QTimer::singleShot() before a call that blocks or runs events, as nothing after that call
 * could act in time.
 */
#include "ui/windows/progress_window.h"

#include "ui/waiting_input.h"

#include <gtest/gtest.h>
#include <optional>
#include <QMessageBox>
#include <QProgressBar>
#include <QPushButton>
#include <QShortcut>
#include <QTest>
#include <QTextEdit>
#include <thread>

// Goes by visibility, since the window may hold hidden buttons too. Null if none is shown.
static const QPushButton* stopButton(const HDRProgressWindow& window)
{
    for (const auto* button : window.findChildren<QPushButton*>())
        if (button->isVisible())
            return button;
    return nullptr;
}

TEST(ProgressWindow, ShowsTheOverallProgressOfItsPhases)
{
    HDRProgressThread progress(3, 0);
    const auto* bar = progress.window()->findChild<QProgressBar*>();
    const auto* log = progress.window()->findChild<QTextEdit*>();
    EXPECT_TRUE(progress.window()->isVisible());
    // The overall value is the mean of the three phases: (1 + 1 + 0.5) / 3 = 0.833, shown as 83.
    // The later 0.2 for phase 5 doesn't lower its 1, and phase 99 was never registered and doesn't
    // count.
    for (int phase : {5, 12, 13})
        registerProgressPhase(phase, false);
    setProgressTitle("Tonemapping");
    progressValue(5, 1);
    progressValue(12, 1);
    progressValue(13, 0.5f);
    progressMessage(5, "a <b> c", 0, 0.2f); // a phase never goes back
    progressValue(99, 1);
    EXPECT_EQ(bar->value(), 83);
    EXPECT_EQ(log->toPlainText(), "a <b> c");
    EXPECT_EQ(progress.window()->windowTitle(), "Fortschritt Tonemapping");
    // Closing doesn't hide the window while the calculation runs.
    progress.window()->close();
    EXPECT_TRUE(progress.window()->isVisible());
}

TEST(ProgressWindow, ShortCalculationShowsNoWindow)
{
    // Nothing is shown if the work ends before the delay is over. With 20 ms of delay and 60 ms of
    // work the next progressValue() is late enough to bring the window up.
    const struct
    {
        int delay, duration;
        bool shown;
    } cases[] = {{60000, 0, false}, {20, 60, true}};
    for (const auto& c : cases) {
        HDRProgressThread progress(1, c.delay);
        QTest::qSleep(c.duration);
        progressValue(1, 0.5f);
        progress.finish();
        EXPECT_EQ(progress.window()->isVisible(), c.shown);
    }
    // The progress objects ended with their loop passes, and none may stay behind as the receiver.
    EXPECT_EQ(progressReceiver(), nullptr);
}

TEST(ProgressWindow, TheWindowBehindItIsActiveAgainAfterwards)
{
    QWidget window;
    window.show();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&window));
    HDRProgressThread(1, 0).finish();
    EXPECT_TRUE(QTest::qWaitFor([&] { return window.isActiveWindow(); }, 1000));

    HDRProgressThread(1, 0).finish();
    QDialog next(&window); // its shortcuts would do nothing
    next.open();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&next));
    // Reports that no window of the program is active. The dialog has to be activated then, and
    // not the window behind it, which the dialog blocks.
    noteActiveWindow(nullptr);
    EXPECT_TRUE(QTest::qWaitFor([&] { return QApplication::activeWindow(); }, 1000));
    EXPECT_TRUE(next.isActiveWindow());
}

// It is modal and stands above all others: nobody could answer.
TEST(ProgressWindow, LeavesAQuestionAnswerable)
{
    const struct
    {
        int delay;
        bool isAskedFirst;
    } cases[] = {{0, false}, {20, false}, {0, true}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.delay + c.isAskedFirst);
        // Optional, so that the progress can begin either before the question or from within its
        // event loop, and outlives the question in both cases.
        std::optional<HDRProgressThread> progress;
        if (!c.isAskedFirst)
            progress.emplace(1, c.delay);
        // Starts as true, so the test also fails if the timer below never gets to look.
        bool isCovered = true;
        QMessageBox question;
        QTimer::singleShot(0, &question, [&] {
            if (c.isAskedFirst)
                progress.emplace(1, c.delay);
        });
        // 150 ms is well beyond the longest delay of 20 ms, so a window that ignored the question
        // would be up by now.
        QTimer::singleShot(150, &question, [&] {
            isCovered = progress->window()->isVisible();
            question.accept();
        });
        question.exec();
        EXPECT_FALSE(isCovered);
        EXPECT_TRUE(QTest::qWaitFor([&] { return progress->window()->isVisible(); }));
    }
}

TEST(ProgressWindow, ItsStopButtonEscapeAndItsCrossStopButNoOtherInputIsHandled)
{
    QWidget other;
    int undone = 0;
    QShortcut undo(QKeySequence("Ctrl+Z"), &other, [&] { ++undone; });
    other.show();
    enum { Button, Escape, Cross };
    for (const auto way : {Button, Escape, Cross}) {
        HDRProgressThread progress(1, 0);
        const StopOffer offer;
        const auto* stop = stopButton(*progress.window());
        ASSERT_TRUE(stop && stop->isEnabled());
        // Meant for the window behind. If it got through, undone would no longer be 0 at the end.
        QTest::keyClick(&other, Qt::Key_Z, Qt::ControlModifier);
        noteActiveWindow(&other);
        noteActiveWindow(progress.window()); // as under X11, though it takes no keys
        QWidget* const focus = progress.window()->focusWidget();
        // Space presses a button that has the focus, so a stop button with the focus would be set
        // off by accident here.
        QTest::keyClick(focus ? focus : progress.window(), Qt::Key_Space);
        EXPECT_FALSE(StopOffer::isTaken());
        // Nothing but the progressValue() calls below can run this timer, so the input arrives in
        // the middle of the calculation. The mouse click goes to the native window, the way real
        // clicks come in, and not straight to the button.
        QTimer::singleShot(0, &other, [&] {
            if (way == Escape)
                QTest::keyClick(&other, Qt::Key_Escape);
            else if (way == Cross)
                progress.window()->close();
            else
                QTest::mouseClick(progress.window()->windowHandle(), Qt::LeftButton, {}, stop->geometry().center());
        });
        // The deadline keeps a stop that is never noticed from hanging the test.
        for (const QDeadlineTimer end(5000); !StopOffer::isTaken() && !end.hasExpired();)
            progressValue(1, 0.5f);
        EXPECT_TRUE(StopOffer::isTaken());
        EXPECT_FALSE(stop->isEnabled());
        // Once stopping, neither a new title nor more progress may replace the notice.
        setProgressTitle("Tonemapping"); // the next phase, on its way to the end
        progressValue(1, 1);
        EXPECT_EQ("Wird abgebrochen", progress.window()->windowTitle());
    }
    EXPECT_EQ(undone, 0);
}

TEST(ProgressWindow, ShowsTheFirstErrorOfALongLogUntilAKeyIsPressed)
{
    for (const int key : {int(Qt::Key_Return), int(Qt::Key_Escape), int(Qt::Key_Space)}) {
        bool isErrorSeen = false;
        HDRProgressThread progress(1, 1000);
        for (int line = 0; line < 90; ++line)
            progressText(1, line == 30 ? "Datei fehlt" : "Weiter", line == 30 ? 2 : 0);
        HDRProgressWindow* const window = progress.window();
        // Fires inside finish(), which waits for the reader because of the error. The delay of
        // 1000 ms isn't over by then, so the error itself has to bring the window up.
        QTimer::singleShot(100, window, [&, window] {
            auto* const log = window->findChild<QTextEdit*>();
            // The text cursors at the upper and lower edge of the viewport give the range of
            // visible lines. Block 30, counted from 0, must lie within it.
            const QTextCursor top = log->cursorForPosition({1, 1}),
                              bottom = log->cursorForPosition({1, log->viewport()->height() - 1});
            isErrorSeen =
                top.blockNumber() <= 30 && bottom.blockNumber() >= 30 && !log->textCursor().hasSelection();
            QTest::keyClick(window->focusWidget(), Qt::Key(key));
        });
        progress.finish();
        EXPECT_TRUE(isErrorSeen) << key;
    }
}

TEST(ProgressWindow, ErrorOfAWorkerWaitsUntilItIsRead)
{
    for (bool error : {false, true}) {
        SCOPED_TRACE(error);
        bool pressed = false;
        QString read;
        auto progress = std::make_unique<HDRProgressThread>(1, 1000);
        registerProgressPhase(1, true);
        HDRProgressWindow* window = progress->window();
        // Joined at once, so the message is complete before the progress ends. Level 2 holds the
        // window open, level 1 doesn't.
        std::thread([=] { progressText(error ? 2 : 1, "Datei fehlt", error ? 2 : 1); }).join();
        QTimer::singleShot(100, window, [&, window] {
            for (auto* button : window->findChildren<QPushButton*>())
                if (button->isVisible()) {
                    read = window->findChild<QTextEdit*>()->toPlainText();
                    pressed = true;
                    button->click();
                }
        });
        // With an error this blocks until the timer above has clicked the button. Without one it
        // returns directly and pressed stays false.
        progress.reset(); // the end of the calculation
        EXPECT_EQ(pressed, error);
        EXPECT_EQ(read.startsWith("Datei fehlt\n"), error);
    }
}
