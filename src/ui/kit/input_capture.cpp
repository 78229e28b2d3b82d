/*
 * Leads clicks, keys and drops to one receiver through an event filter on the application. install
 * sets receiver and filter, and eventFilter asks the receiver about each event until it answers
 * true. The receiver isn't owned; its destructor ends a capture that is still its own.
 */
#include "ui/kit/input_capture.h"

#include <QCoreApplication>
#include <QEvent>

namespace {

bool isCaptured(QEvent::Type type)
{
    switch (type) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonRelease:
    case QEvent::MouseButtonDblClick:
    case QEvent::KeyPress:
    case QEvent::KeyRelease:
    case QEvent::Drop:
        return true;
    default:
        return false;
    }
}

} // namespace

IGlobalStateReceiver::~IGlobalStateReceiver()
{
    if (CGlobalState::instance().m_pReceiver == this)
        CGlobalState::release();
}

CGlobalState& CGlobalState::instance()
{
    static CGlobalState capture;
    return capture;
}

void CGlobalState::install(IGlobalStateReceiver* receiver)
{
    instance().m_pReceiver = receiver;
    receiver->globalStateStarted();
    // Qt keeps a filter object once, so replacing a capture doesn't double it.
    QCoreApplication::instance()->installEventFilter(&instance());
    emit instance().started();
}

void CGlobalState::release()
{
    instance().m_pReceiver = nullptr;
    // A receiver may be destroyed after the application object.
    if (QCoreApplication* application = QCoreApplication::instance())
        application->removeEventFilter(&instance());
    emit instance().ended();
}

bool CGlobalState::eventFilter(QObject* watched, QEvent* event)
{
    // Clicks and keys come twice, first for the native window and then for the widget.
    if (!m_pReceiver || !watched->isWidgetType() || !isCaptured(event->type()))
        return false;
    // Remembered because the call may change m_pReceiver.
    IGlobalStateReceiver* const receiver = m_pReceiver;
    if (!receiver->globalStateEvent(watched, event))
        return true;
    if (m_pReceiver == receiver) { // else it began another capture, or is gone
        // Released first, so that globalStateFinished can begin another capture without losing it.
        release();
        receiver->globalStateFinished();
    }
    return false;
}
