/*
 * Filters the events of the whole application while the block is on, and shows the forbidden
 * cursor for as long. m_bOn pairs begin() with end(), so filter and cursor are set and removed
 * once.
 */
#include "raw/input_block.h"

#include <QApplication>
#include <QEvent>
#include <QWidget>
#include <utility>

bool InputBlock::begin(QWidget* exception)
{
    if (std::exchange(m_bOn, true))
        return false;
    m_pException = exception;
    qApp->installEventFilter(this);
    QApplication::setOverrideCursor(Qt::ForbiddenCursor);
    return true;
}

void InputBlock::end()
{
    // A second end() must not restore a cursor that somebody else has set.
    if (!std::exchange(m_bOn, false))
        return;
    qApp->removeEventFilter(this);
    QApplication::restoreOverrideCursor();
}

bool InputBlock::eventFilter(QObject* watched, QEvent* event)
{
    if (!watched->isWidgetType()) // input comes twice, first for the native window
        return false;
    switch (event->type()) {
    case QEvent::MouseButtonPress:
        if (m_pException && watched != m_pException)
            emit pressedElsewhere();
        [[fallthrough]];
    case QEvent::MouseMove:
        // True swallows the event.
        return watched != m_pException;
    case QEvent::MouseButtonDblClick:
    case QEvent::KeyPress:
    case QEvent::FocusIn:
    case QEvent::Wheel:
    case QEvent::ToolTip:
    case QEvent::HoverEnter:
    case QEvent::HoverMove:
        return true;
    default:
        return false;
    }
}
