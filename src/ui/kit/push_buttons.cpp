/*
 * Puts a button's coloured border on or off through its style sheet, and reports an eligible right
 * click by number before Qt's own handling.
 */
#include "ui/kit/push_buttons.h"

#include "ui/kit/restyling.h"

#include <QContextMenuEvent>

namespace GUI {

void CPushButton::updateStyle(bool on)
{
    restyle(this, on ? "QPushButton { border: 2px solid " + m_BorderColor.name() + "; }" : QString());
}

void CContextMenuPushButton::contextMenuEvent(QContextMenuEvent* event)
{
    if (isEnabled() && m_iSignalId != -1 && (!m_bCheckedOnly || isChecked()))
        emit SigContextMenu(m_iSignalId, event->globalPos());
    QPushButton::contextMenuEvent(event);
}

} // namespace GUI
