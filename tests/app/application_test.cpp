/*
 * Checks how the application object treats windows, input and exceptions, and how a text passes
 * between two instances through a channel. The first tests drive real widgets through the event
 * loop, so input and queued calls take effect as events are processed. The channel tests open two
 * channels on one file name in a fresh folder: the one opened first receives, the other sends,
 * with a callback that says how long it is willing to wait. Where both sides must work at once,
 * the sender runs in a thread of its own.
 */
#include "app/instance_channel.h"
#include "core/settings.h"
#include "support/main_window_stand_in.h"

#include <future>
#include <gtest/gtest.h>
#include <new>
#include <QApplication>
#include <QMessageBox>
#include <QPushButton>
#include <QShortcut>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>
#include <QTimer>
#include <stdexcept>

namespace {

// Draws nothing and only counts, which shows whether repaints still come through while clicks are
// held back.
struct PaintCounter : QPushButton
{
    void paintEvent(QPaintEvent*) override { ++paints; }
    int paints = 0;
};

TEST(Application, ShortcutsWorkInAWindowThatGotTheKeyboardUnnoticed)
{
    QWidget window;
    const QSignalSpy uses(new QShortcut(Qt::Key_F6, &window), &QShortcut::activated);
    window.show();
    {
        QWidget dialog;
        dialog.show();
        ASSERT_TRUE(QTest::qWaitForWindowActive(&dialog));
    }
    // The dialog is destroyed by now and no window has taken its place, so Qt knows of no active
    // or focused one. The key is sent to the native window all the same.
    ASSERT_FALSE(QApplication::activeWindow() || QApplication::focusWindow());
    QTest::keyClick(window.windowHandle(), Qt::Key_F6);
    EXPECT_EQ(uses.size(), 1);
}

TEST(Application, KeepsUserInputFromARunningAnimation)
{
    PaintCounter button;
    int clicks = 0, calls = 0;
    QObject::connect(&button, &QPushButton::clicked, [&] { ++clicks; });
    button.show();
    QCoreApplication::processEvents();
    const auto click = [&] { QTest::mouseClick(button.windowHandle(), Qt::LeftButton, {}, {5, 5}); };
    button.paints = 0;

    MP_UI_SetAnimationRunning(1);
    MP_UI_SetAnimationCancel(0);
    click();
    button.update();
    // A queued call stands for the program's own work: the round of events below has to deliver it
    // and the repaint, though the click is dropped.
    QMetaObject::invokeMethod(
        &button, [&] { ++calls; }, Qt::QueuedConnection);
    QCoreApplication::processEvents();
    EXPECT_EQ(clicks, 0);
    EXPECT_EQ(calls, 1);
    EXPECT_GT(button.paints, 0);
    EXPECT_EQ(MP_UI_GetAnimationCancel(), 0);
    QTest::keyClick(&button, Qt::Key_Escape);
    EXPECT_EQ(MP_UI_GetAnimationCancel(), 1);

    MP_UI_SetAnimationRunning(0);
    // The click made during the animation is not made up for later, so the total is 1 and not 2.
    click();
    EXPECT_EQ(clicks, 1);
}

TEST(Application, SavesTheProjectWhenASlotThrows)
{
    struct Window : MainWindowStandIn
    {
        bool saveProjectToPath(const QString& path) override
        {
            // The call is recorded before the exception, so the attempt can be counted even where
            // saving fails.
            MainWindowStandIn::saveProjectToPath(path);
            if (fails)
                throw std::runtime_error("disk");
            return true;
        }
        bool fails = false;
    };
    const struct
    {
        bool outOfMemory, savingFails;
    } cases[] = {{true, false}, {false, false}, {true, true}};
    for (const auto& test : cases) {
        Window window;
        window.fails = test.savingFails;
        QString report;
        QTimer::singleShot(0, qApp, [&] {
            // Set up before the throw, which leaves this slot at once. It fires while the message
            // box is open, reads its text and closes it. Without a box, exit code 1 makes the test
            // fail.
            QTimer::singleShot(20, qApp, [&] {
                auto* box = qobject_cast<QMessageBox*>(QApplication::activeModalWidget());
                if (!box)
                    return QCoreApplication::exit(1);
                report = box->text();
                box->accept();
            });
            if (test.outOfMemory)
                throw std::bad_alloc();
            throw std::runtime_error("anything");
        });
        EXPECT_EQ(QCoreApplication::exec(), 0);
        ASSERT_EQ(window.count("saveProjectToPath"), 1);
        EXPECT_TRUE(window.calls().first().endsWith("/Lumetra 3 Pro/Recover.lumetraProject"));
        EXPECT_EQ(report.contains("Speicherfehler"), test.outOfMemory);
        EXPECT_EQ(report.contains("Eine Projektdatei wurde gespeichert"), !test.savingFails);
    }
}

// Waits without limit, so the result of a send depends on the other side alone.
const InstanceChannel::Patience isPatient = [](auto) { return true; };

TEST(InstanceChannel, LeavesWhatComesTooLateToTheStartThatBringsIt)
{
    const QTemporaryDir folder;
    auto first = std::make_unique<InstanceChannel>(folder.filePath("channel"));
    InstanceChannel second(folder.filePath("channel"));
    QSignalSpy received(first.get(), &InstanceChannel::messageAvailable);
    first->stopReceiving();
    std::future<bool> isTaken = std::async(std::launch::async, [&] { return second.send("a", isPatient); });
    EXPECT_FALSE(received.wait(500));
    // The sender has waited 500 ms at a receiver that takes nothing in. Once that receiver is
    // gone, the send must end with false, and the sender must find nobody else running.
    first.reset();
    EXPECT_FALSE(isTaken.get());
    EXPECT_FALSE(second.isRunningElsewhere());
}

// The other program is frozen, and the user has no more patience.
TEST(InstanceChannel, TakesBackWhatNobodyWantsToWaitForAnyMore)
{
    const QTemporaryDir folder;
    InstanceChannel first(folder.filePath("channel")), second(folder.filePath("channel"));
    EXPECT_FALSE(second.send("a", [](auto time) { return time < std::chrono::milliseconds(50); }));
    // The spy comes after the send has given up: a text left behind in the channel would still
    // arrive within the 300 ms.
    QSignalSpy received(&first, &InstanceChannel::messageAvailable);
    EXPECT_FALSE(received.wait(300));
}

TEST(InstanceChannel, CutsLongTextsAfterAWholeLine)
{
    const QTemporaryDir folder;
    InstanceChannel first(folder.filePath("channel")), second(folder.filePath("channel"));
    EXPECT_FALSE(first.isRunningElsewhere());
    EXPECT_FALSE(first.send("a", isPatient));
    ASSERT_TRUE(second.isRunningElsewhere());

    QSignalSpy received(&first, &InstanceChannel::messageAvailable);
    const QString line = "/Fotos/Käfer " + QString(80, 'x') + ".tif\n";
    // A line has 98 characters, or 99 bytes in UTF-8 because of the umlaut. Capacity / 90 lines
    // are therefore about a tenth more than fits, which forces a cut.
    const QString text = line.repeated(InstanceChannel::Capacity / 90);
    std::future<bool> isTaken = std::async(std::launch::async, [&] { return second.send(text, isPatient); });
    ASSERT_TRUE(received.wait(60'000));
    EXPECT_TRUE(isTaken.get());
    // The text arrives without its last line break, which is put back so that whole lines can be
    // compared.
    const QString part = received[0][0].toString() + '\n';
    EXPECT_GT(part.toUtf8().size(), InstanceChannel::Capacity - 100);
    EXPECT_TRUE(text.startsWith(part) && part.endsWith(".tif\n"));
}

} // namespace
