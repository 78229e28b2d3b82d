/*
 * Watches events through an application filter: a combo or spin box in a dock or scroll area loses
 * its focus by wheel when it is shown, and a wheel event that finds it without focus is left to
 * the panel.
 */
#include "ui/kit/wheel_guard.h"

#include "ui/kit/application_filter.h"

#include <QAbstractSpinBox>
#include <QComboBox>
#include <QDockWidget>
#include <QScrollArea>

namespace {

bool isBoxInPanel(QObject* object)
{
    if (!qobject_cast<QComboBox*>(object) && !qobject_cast<QAbstractSpinBox*>(object))
        return false;
    // A widget without a parent is a window, so parentWidget() cannot give null inside this loop.
    for (auto* widget = static_cast<QWidget*>(object); !widget->isWindow();) {
        widget = widget->parentWidget();
        if (qobject_cast<QDockWidget*>(widget) || qobject_cast<QScrollArea*>(widget))
            return true;
    }
    return false;
}

class WheelGuard : public QObject
{
protected:
    bool eventFilter(QObject* object, QEvent* event) override
    {
        if ((event->type() != QEvent::Show && event->type() != QEvent::Wheel) || !isBoxInPanel(object))
            return false;
        auto* const box = static_cast<QWidget*>(object);
        if (box->focusPolicy() == Qt::WheelFocus) // Qt moves the focus before any filter sees the wheel
            box->setFocusPolicy(Qt::StrongFocus);
        if (event->type() == QEvent::Show || box->hasFocus())
            return false;
        event->ignore(); // on to the panel
        return true;
    }
};

} // namespace

void keepWheelForScrolling()
{
    filterApplication<WheelGuard>();
}
