#include "ui/waiting_input.h"

#include <QAbstractEventDispatcher>
#include <QApplication>
#include <QDeadlineTimer>
#include <QThread>

void handleWaitingInput()
{
    // Under X11, Qt looks at the input that it has put aside only when something new has happened.
    QCoreApplication::eventDispatcher()->wakeUp();
    QCoreApplication::processEvents();
}

void waitAMoment(const std::function<bool()>& isSo)
{
    for (const QDeadlineTimer end(100); !end.hasExpired() && !isSo();) {
        QThread::msleep(1);
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
    }
}

void noteActiveWindow(QWidget* window)
{
    // Newer versions advise activateWindow(). That asks the window manager, which has nothing to do here.
    QT_WARNING_PUSH
    QT_WARNING_DISABLE_DEPRECATED
    QApplication::setActiveWindow(window);
    QT_WARNING_POP
}
