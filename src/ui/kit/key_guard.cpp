/*
 * Gives window shortcuts precedence over fields. Before a shortcut acts, Qt asks the focused
 * widget with a ShortcutOverride event; the filter swallows that question for certain letters, so
 * the field can't claim them.
 */
#include "ui/kit/key_guard.h"

#include "ui/kit/application_filter.h"

#include <QAbstractSpinBox>
#include <QKeyEvent>
#include <QLineEdit>

namespace {

bool isMeantForWindow(const QObject* receiver, const QKeyEvent& key)
{
    if (key.key() < Qt::Key_A || key.key() > Qt::Key_Z)
        return false;
    const bool isNumberBox = qobject_cast<const QAbstractSpinBox*>(receiver);
    // Without Ctrl, a letter is the window's only in a number box and with no other modifier.
    if (key.modifiers() != Qt::ControlModifier)
        return isNumberBox && key.modifiers() == Qt::NoModifier;
    // Qt's codes for A to Z equal the ASCII letters, so the cast loses nothing. Ctrl+C stays with
    // the field, Ctrl+E doesn't.
    const bool edits = QByteArrayView("ACVXYZ").contains(char(key.key()));
    return !edits && (isNumberBox || qobject_cast<const QLineEdit*>(receiver));
}

class KeyGuard : public QObject
{
protected:
    // The field isn't asked whether it wants the key. It still gets one that is no shortcut.
    bool eventFilter(QObject* object, QEvent* event) override
    {
        return event->type() == QEvent::ShortcutOverride &&
               isMeantForWindow(object, *static_cast<QKeyEvent*>(event));
    }
};

} // namespace

void keepKeysForShortcuts()
{
    filterApplication<KeyGuard>();
}
