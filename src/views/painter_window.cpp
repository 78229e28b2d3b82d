/*
 * Gives its derived windows configurable shortcuts, buttons whose tool tips name the keys, and the
 * knowledge whether the pointer is inside. The keys come from one group of the shortcut settings,
 * chosen in the constructor. Showing the window, entering it and leaving it each end in refresh(),
 * where the derived window brings itself up to date, usually by way of isPointerInside and enable.
 */
#include "views/painter_window.h"

#include "ui/kit/tool_tip.h"
#include "ui/theme.h"
#include "ui/user_paths.h"

#include <QAbstractSlider>
#include <QAbstractSpinBox>
#include <QCursor>
#include <QKeyEvent>
#include <QScreen>
#include <QShortcut>

PainterWindow::PainterWindow(QWidget* parent, const QString& shortcutGroup)
    : HDRInfoDialog(parent), m_Keys(programPath() + "settings/shortcuts.ini")
{
    m_Keys.setGroup(shortcutGroup);
    setFocusPolicy(Qt::ClickFocus); // so that the arrow keys are its own again after a click on the picture
}

QSize PainterWindow::viewSize() const
{
    // The parent's screen goes first, if there is a parent. 1920 x 1080 gives 1344 x 756.
    const QSize whole = (parentWidget() ? parentWidget() : this)->screen()->size();
    return {whole.width() * 7 / 10, whole.height() * 7 / 10};
}

// --- Keys ---

PainterWindow::Shortcuts PainterWindow::addShortcut(const char* name, const std::function<void()>& action)
{
    QShortcut* const shortcut = m_Keys.createShortcut(this, name, 0);
    // An empty list can be given to enable like any other, so callers needn't know whether a key
    // is configured.
    if (!shortcut)
        return {};
    shortcut->setObjectName(name);
    connect(shortcut, &QShortcut::activated, this, action);
    return {shortcut};
}

PainterWindow::Shortcuts PainterWindow::addMoveShortcuts(const std::function<void(QPoint)>& move)
{
    constexpr std::pair<const char*, QPoint> directions[] = {
        {"moveLeft", {-1, 0}}, {"moveRight", {1, 0}}, {"moveUp", {0, -1}}, {"moveDown", {0, 1}}};
    constexpr std::pair<int, int> strides[] = {{0, 1}, {Qt::SHIFT, 5}, {Qt::CTRL, 10}};
    Shortcuts shortcuts;
    // Each direction has one setting, and the modifier makes its three variants: moveLeft with
    // Shift moves by (-5, 0).
    for (const auto& [modifier, stride] : strides)
        for (const auto& [name, direction] : directions)
            if (QShortcut* const shortcut = m_Keys.createShortcut(this, name, modifier)) {
                shortcut->setObjectName(name);
                shortcut->setAutoRepeat(false); // each step calculates
                // Both are captured by value, since the shortcut outlives this call.
                connect(shortcut, &QShortcut::activated, this, [move, step = direction * stride] { move(step); });
                shortcuts << shortcut;
            }
    return shortcuts;
}

// The arrow keys belong to a slider or a number box as long as that has the keyboard.
bool PainterWindow::event(QEvent* event)
{
    if (event->type() == QEvent::ShortcutOverride) {
        const int key = static_cast<QKeyEvent*>(event)->key();
        const QWidget* const taker = focusWidget();
        // Left, Up, Right and Down have consecutive codes in Qt. Modifiers aren't looked at, so
        // Shift and Ctrl with an arrow go to the control too.
        if (key >= Qt::Key_Left && key <= Qt::Key_Down &&
            (qobject_cast<const QAbstractSlider*>(taker) || qobject_cast<const QAbstractSpinBox*>(taker))) {
            // Accepting the override makes Qt deliver an ordinary key press to the control instead
            // of activating the shortcut.
            event->accept();
            return true;
        }
    }
    return HDRInfoDialog::event(event);
}

void PainterWindow::enable(const Shortcuts& shortcuts, bool on)
{
    for (QShortcut* const shortcut : shortcuts)
        shortcut->setEnabled(on);
}

// --- Controls ---

QString PainterWindow::toolTipWithKeys(const QString& text, const QStringList& shortcuts) const
{
    QStringList keys;
    for (const QString& name : shortcuts)
        keys << m_Keys.keySequenceFromSetting(name, 0).toString(QKeySequence::NativeText);
    // Shortcuts without a key give empty strings, which would leave stray slashes in the tip.
    keys.removeAll({});
    return ::toolTip(text, keys.isEmpty() ? QString() : tr("Tastatur: %1").arg(keys.join(" / ").toHtmlEscaped()));
}

void PainterWindow::setUp(QPushButton* button, const char* icon, int width, const QString& toolTip)
{
    button->setObjectName(icon);
    button->setIcon(themeIcon(icon));
    button->setIconSize({24, 24});
    button->setFixedSize(width, 34);
    button->setToolTip(toolTip);
}

// --- The pointer ---

void PainterWindow::showEvent(QShowEvent* event)
{
    HDRInfoDialog::showEvent(event);
    // The window itself takes the keyboard, or a slider with the focus would get the arrow keys.
    setFocus();
    refresh();
}

void PainterWindow::hideEvent(QHideEvent* event)
{
    // The next showing starts as if the pointer were outside, until an enter event comes.
    m_bPointerInside = false;
    HDRInfoDialog::hideEvent(event);
}

void PainterWindow::enterEvent(QEnterEvent*)
{
    m_bPointerInside = true;
    refresh();
}

void PainterWindow::leaveEvent(QEvent*)
{
    // Can only keep the flag, never set it, so a leave event after hiding doesn't bring it back.
    m_bPointerInside = m_bPointerInside && geometry().contains(QCursor::pos()); // a menu has opened under it
    refresh();
}
