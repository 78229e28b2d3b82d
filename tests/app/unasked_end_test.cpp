/*
 * Checks what becomes of a calculation and of unsaved work when the program is told to quit
 * without its user. Each test puts an UnaskedEnd beside a main window, runs the event loop and
 * sends a quit event to the application from a timer. The loop must then end with 0 and the window
 * be closed.
 */
#include "app/unasked_end.h"

#include "core/progress.h"
#include "mainwindow/calculation/calculation_scope.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/input/incoming_files.h"
#include "mainwindow/main_window.h"
#include "model/series/import_options.h"
#include "support/answers.h"
#include "support/temporary_home.h"
#include "support/whole_files.h"
#include "ui/user_paths.h"
#include "ui/windows/welcome_window.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QTest>

TEST(UnaskedEnd, StopsACalculationThatTakesLong)
{
    const TemporaryHome home;
    HDRWelcomeWindow::saveShowAlways(false);
    HDRMainWindow window;
    const UnaskedEnd end(window);
    window.show();
    QTimer::singleShot(0, qApp, [] {
        // These two stand for a calculation in progress that can be stopped.
        const CalculationScope scope(1);
        const StopOffer stop;
        QEvent last(QEvent::Quit);
        QCoreApplication::sendEvent(qApp, &last);
        // Quitting does not stop the calculation at once: it first gets some time to finish, and
        // only then is the offer to stop taken.
        EXPECT_FALSE(StopOffer::isTaken());
        EXPECT_TRUE(QTest::qWaitFor(&StopOffer::isTaken, 20'000));
    });
    EXPECT_EQ(QCoreApplication::exec(), 0);
    EXPECT_FALSE(window.isVisible());
}

// The session asks first, and ends the program when all others have answered too.
TEST(UnaskedEnd, ALogoutTakesTheAnswerOrKeepsTheWork)
{
    const struct
    {
        const char* answer;
        bool edits; // after the answer
        bool isKept;
    } cases[] = {{"Abbrechen", false, true}, {"Nein", false, false}, {"Nein", true, true}};
    // "Abbrechen" refuses the logout, so a later end keeps the work. "Nein" gives it up, but only
    // as it stood when asked: an edit made afterwards is kept again.
    for (const auto& [answer, edits, isKept] : cases) {
        SCOPED_TRACE(answer);
        const TemporaryHome home;
        HDRWelcomeWindow::saveShowAlways(false);
        const QString photo =
            writeFile(home.path() + "/photo.ppm", "P6\n320\n240\n255\n" + QByteArray(320 * 240 * 3, 'x'));
        HDRMainWindow window(photo);
        importOptions().showAgain = false;
        UnaskedEnd end(window);
        EXPECT_FALSE(end.asksBeforeLogout());
        window.show();
        // There is nothing to ask about until the photo has been loaded, which happens in the
        // event loop.
        ASSERT_TRUE(QTest::qWaitFor([&] { return end.asksBeforeLogout(); }, 60'000));

        Answers answers(answer);
        EXPECT_EQ(end.mayLogOut(), QString(answer) == "Nein");
        if (edits)
            window.m_pDocuments->setModified(true);
        QTimer::singleShot(0, qApp, [] {
            QEvent last(QEvent::Quit);
            QCoreApplication::sendEvent(qApp, &last);
        });
        EXPECT_EQ(QCoreApplication::exec(), 0);
        EXPECT_FALSE(window.isVisible());
        // The quit event must not ask again, since nobody may be there to answer.
        EXPECT_EQ(answers.questions.size(), 1);
        EXPECT_EQ(QFile::exists(userDataPath() + "Recover.lumetraProject"), isKept);
    }
}
