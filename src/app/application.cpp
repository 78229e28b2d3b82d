/*
 * Stands between Qt and the receivers of its events. Each event passes through notify(), which
 * catches what a handler throws and hands it to reportFailure(): that saves the project, tells the
 * user and ends the program. On the way the event filter, installed on the application itself,
 * sees the event before its receiver does. While an animation runs, it holds back timers and the
 * input listed in isUserInput(), and turns Escape into a request to stop. What a second start
 * sends arrives by the channel and goes on as a signal.
 */
#include "app/application.h"

#include "core/log.h"
#include "core/settings.h"
#include "ui/main_window_interface.h"
#include "ui/program_state.h"
#include "ui/program_version.h"
#include "ui/user_paths.h"
#include "ui/waiting_input.h"

#include <new>
#include <QKeyEvent>
#include <QMessageBox>
#include <QWindow>
#include <typeinfo>

namespace {

bool isUserInput(QEvent::Type type)
{
    switch (type) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonRelease:
    case QEvent::MouseButtonDblClick:
    case QEvent::MouseMove:
    case QEvent::NonClientAreaMouseButtonPress:
    case QEvent::NonClientAreaMouseButtonRelease:
    case QEvent::NonClientAreaMouseButtonDblClick:
    case QEvent::NonClientAreaMouseMove:
    case QEvent::Wheel:
    case QEvent::TouchBegin:
    case QEvent::TouchUpdate:
    case QEvent::TouchEnd:
    case QEvent::TouchCancel:
    case QEvent::NativeGesture:
    case QEvent::TabletMove:
    case QEvent::TabletPress:
    case QEvent::TabletRelease:
    case QEvent::KeyRelease:
    case QEvent::Shortcut:
    case QEvent::FocusAboutToChange:
    case QEvent::FocusIn:
    case QEvent::FocusOut:
    case QEvent::DragEnter:
    case QEvent::DragMove:
    case QEvent::DragLeave:
    case QEvent::Drop:
    case QEvent::ContextMenu:
        return true;
    default:
        return false;
    }
}

// The next start finds this file and offers to load it.
bool saveForRecovery()
{
    // Nothing may leave this function: it runs while an earlier exception is being handled, and a
    // second one would prevent the message. Without a main window there is nothing to save, and
    // the answer is false.
    try {
        return g_pMainWindow && g_pMainWindow->saveProjectToPath(recoveryProject());
    } catch (...) {
        logException("Saving for the next start");
        return false;
    }
}

// Qt overlooks that a window gets the keyboard while the progress window blocks it, as after each dialog that
// starts a calculation. Then no window is active and no shortcut works. The next key tells where the keyboard is.
void noticeKeyboardIn(QObject* receiver)
{
    // Qt sends a key to the QWindow first and then to a widget. Just the first of these passes
    // here, and only while no window is active.
    if (!receiver->isWindowType() || QApplication::activeWindow())
        return;
    // Finds the widget that belongs to this QWindow. Popups are left out, as they take keys
    // without being the active window.
    for (QWidget* const window : QApplication::topLevelWidgets())
        if (window->windowHandle() == receiver && window->windowType() != Qt::Popup)
            noteActiveWindow(window);
}

} // namespace

// argc is a reference because Qt keeps using it; the caller's variable has to live as long as this
// object.
HDRApplication::HDRApplication(int& argc, char** argv, const QString& key)
    : QApplication(argc, argv), m_Channel(userDataPath() + '.' + key) // beside what two would share
{
    // A filter on the application object sees the events of all objects in the main thread, not
    // just its own.
    installEventFilter(this);
    connect(&m_Channel, &InstanceChannel::messageAvailable, this, &HDRApplication::messageAvailable);
}

bool HDRApplication::eventFilter(QObject* watched, QEvent* event)
{
    // Qt sends this event before it looks for a matching shortcut, so the window is noted in time
    // for the very key that was pressed.
    if (event->type() == QEvent::ShortcutOverride)
        noticeKeyboardIn(watched);
    if (!MP_UI_GetAnimationRunning())
        return false;
    if (event->type() == QEvent::KeyPress && static_cast<QKeyEvent*>(event)->key() == Qt::Key_Escape) {
        // Just sets a request, which the running animation has to notice. The key goes no further,
        // so it can't close a dialog as well.
        MP_UI_SetAnimationCancel(1);
        return true;
    }
    // Timers too: what they do would mix with the animation's steps. They come again.
    return isUserInput(event->type()) || event->type() == QEvent::Timer;
}

// Qt's event loop isn't made for exceptions passing through it, so they end here. The event then
// counts as not handled.
bool HDRApplication::notify(QObject* receiver, QEvent* event)
{
    try {
        return QApplication::notify(receiver, event);
    } catch (const std::exception& error) {
        logException("Sending an event");
        const bool isMemory = dynamic_cast<const std::bad_alloc*>(&error);
        reportFailure(isMemory ? tr("Ein schwerwiegender Speicherfehler ist aufgetreten")
                               : tr("Ein schwerwiegender Fehler ist aufgetreten"),
                      [&] {
                          // Put together by a function, so that the project is saved before any
                          // memory is spent on this text. It is called before the catch block
                          // ends, while the error still exists.
                          return QStringLiteral("Error %1 sending event %2 to object %3 (%4)")
                              .arg(error.what(), typeid(*event).name(), receiver->objectName(),
                                   typeid(*receiver).name());
                      });
    } catch (...) {
        logException("Sending an event");
        reportFailure(tr("Ein schwerwiegender Fehler ist aufgetreten"), {});
    }
    return false;
}

// The order matters: first no more messages from other starts, then saving, and the box last,
// because its exec() runs an event loop in which handlers can fail again.
void HDRApplication::reportFailure(const QString& title, const std::function<QString()>& detail)
{
    if (m_bReporting) // again, while the message is shown: a window that can't be painted, for instance
        return;
    m_bReporting = true;
    stopReceiving();
    const bool saved = saveForRecovery();
    QStringList paragraphs = {tr("Client Version") + shownColon() + ProgramVersion::text + "\r\n" +
                                  tr("Betriebssystem") + shownColon() + QSysInfo::prettyProductName(),
                              title};
    if (saved)
        paragraphs << tr("Eine Projektdatei wurde gespeichert - dieses Projekt wird mit dem nächsten regulären "
                         "Programmstart automatisch geladen.");
    if (detail)
        paragraphs << detail();
    QMessageBox box;
    box.setText(paragraphs.join("\r\n\r\n"));
    box.exec();
    m_bReporting = false;
    // The box's own loop has ended by now, so this ends the main one, with 0 as the result of the
    // program.
    QCoreApplication::exit(0);
}
