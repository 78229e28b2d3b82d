#include "ui/waiting_input.h"

#include <QAbstractEventDispatcher>
#include <QCoreApplication>

void handleWaitingInput()
{
    // Under X11, Qt looks at the input that it has put aside only when something new has happened.
    QCoreApplication::eventDispatcher()->wakeUp();
    QCoreApplication::processEvents();
}
