#include "player/hands.h"

#include <QAbstractEventDispatcher>
#include <QApplication>
#include <QTest>
#include <QThread>
#include <QWheelEvent>
#include <QWindow>

// --- When there is a user ---

static int heldBackIn = -1; // this event loop, counted from the outermost one

bool isInputHeldBack()
{
    return heldBackIn == QThread::currentThread()->loopLevel(); // a question opens a loop of its own
}

// Takes the place of Qt's own function in this program, and tells the player what a user would notice.
void QCoreApplication::processEvents(QEventLoop::ProcessEventsFlags flags)
{
    QThread* const thread = QThread::currentThread();
    if (!thread->eventDispatcher())
        return;
    if (thread != instance()->thread()) {
        thread->eventDispatcher()->processEvents(flags);
        return;
    }
    const int before =
        std::exchange(heldBackIn, flags & QEventLoop::ExcludeUserInputEvents ? thread->loopLevel() : -1);
    thread->eventDispatcher()->processEvents(flags);
    heldBackIn = before;
}

// --- Mouse and keys ---

// The window on top there. Without a screen they don't cover each other.
static Movement at(const Target& target, const std::function<void(QWindow*, QPoint)>& act)
{
    return [=] {
        if (!target.widget || !target->isVisible())
            return;
        const QPoint place = target->mapToGlobal(target.place);
        QWindow* const window = QGuiApplication::platformName() == "offscreen" ? target->window()->windowHandle()
                                                                               : QGuiApplication::topLevelAt(place);
        if (window)
            act(window, window->mapFromGlobal(place));
    };
}

// It also gets the release, wherever the pointer is by then. Else a dock, say, would stay held for ever.
static QPointer<QWindow> pressedWindow;

Movement press(const Target& target, Qt::MouseButton button, Qt::KeyboardModifiers keys)
{
    return at(target, [=](QWindow* window, QPoint place) {
        pressedWindow = window;
        QTest::mousePress(window, button, keys, place);
    });
}

Movement moveTo(const Target& target)
{
    return at(target, [](QWindow* window, QPoint place) { QTest::mouseMove(window, place); });
}

Movement release(const Target& target, Qt::MouseButton button, Qt::KeyboardModifiers keys)
{
    return [=] {
        QWindow* const window = std::exchange(pressedWindow, nullptr);
        const QPoint place = target.widget ? target->mapToGlobal(target.place) : QCursor::pos();
        if (window)
            QTest::mouseRelease(window, button, keys, window->mapFromGlobal(place));
    };
}

Movement clickTwice(const Target& target)
{
    return at(target, [](QWindow* window, QPoint place) { QTest::mouseDClick(window, Qt::LeftButton, {}, place); });
}

Movement turnWheelAt(const Target& target, int angle, Qt::KeyboardModifiers keys)
{
    return [=] {
        if (!target.widget || !target->isVisible())
            return;
        QWheelEvent event(target.place, target->mapToGlobal(QPointF(target.place)), {}, {0, angle}, Qt::NoButton,
                          keys, Qt::NoScrollPhase, false);
        QApplication::sendEvent(target.widget, &event);
    };
}

Movement pressKey(int key, Qt::KeyboardModifiers keys)
{
    return [=] {
        if (QWindow* const window = QGuiApplication::focusWindow())
            QTest::keyClick(window, Qt::Key(key), keys);
    };
}

Movement typeCharacter(char character)
{
    return [=] {
        if (QWindow* const window = QGuiApplication::focusWindow())
            QTest::keyClick(window, character);
    };
}
