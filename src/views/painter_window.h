#pragma once

#include "ui/shortcut_config.h"
#include "ui/windows/dialog_base.h"

#include <functional>
#include <QList>
#include <QPushButton>

class QShortcut;

// The base of the windows in which the user places things on a large view of the picture. Their markers show, and
// their keys act, only while the pointer is in the window: one look away shows the picture as it is.
class PainterWindow : public HDRInfoDialog
{
    Q_OBJECT

protected:
    PainterWindow(QWidget* parent, const QString& shortcutGroup);

    QSize viewSize() const; // most of the screen
    bool isPointerInside() const { return m_bPointerInside; }
    virtual void refresh() = 0; // view and controls show the state

    using Shortcuts = QList<QShortcut*>; // none where the user has configured no key
    Shortcuts addShortcut(const char* name, const std::function<void()>& action);
    Shortcuts addMoveShortcuts(const std::function<void(QPoint pixels)>& move); // by 1; with Shift 5, with Ctrl 10
    static void enable(const Shortcuts& shortcuts, bool on);

    QString toolTipWithKeys(const QString& text, const QStringList& shortcuts) const;

    // Its tool tip names the key of the shortcut.
    template <typename Button = QPushButton>
    Button* newButton(const char* icon, int width, const QString& toolTip, const char* shortcut = nullptr)
    {
        auto* const button = new Button(this);
        setUp(button, icon, width, toolTipWithKeys(toolTip, {shortcut}));
        return button;
    }

    bool event(QEvent* event) override;
    void showEvent(QShowEvent* event) override;
    void hideEvent(QHideEvent* event) override;
    void enterEvent(QEnterEvent* event) override;
    void leaveEvent(QEvent* event) override;

private:
    static void setUp(QPushButton* button, const char* icon, int width, const QString& toolTip);

    CShortcutConfig m_Keys;
    bool m_bPointerInside = false;
};
