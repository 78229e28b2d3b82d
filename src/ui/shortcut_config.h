#pragma once

#include <functional>
#include <QKeySequence>
#include <QSettings>
#include <QString>

class QAction;
class QShortcut;
class QWidget;

// Reads the program's keyboard shortcuts from an ini file: a group for each window or tool bar, a key for each
// action. A value is a standard key ("QKeySequence::Save"), one of a few named keys ("Qt::Key_Plus"), or the keys
// themselves ("Ctrl+S"). What the file doesn't name, or names wrongly, has no shortcut.
class CShortcutConfig
{
public:
    explicit CShortcutConfig(const QString& path);

    void setGroup(const QString& group) { m_sGroup = group; }

    // The modifiers are added to the configured key, but not to standard keys. Only the first key of several
    // counts.
    QKeySequence keySequenceFromSetting(const QString& name, int modifiers) const;

    // Belongs to the parent; null when there is no such shortcut.
    QShortcut* createShortcut(QWidget* parent, const QString& name, int modifiers) const;

    static int keyFromName(const QString& name);
    static int standardKeyFromName(const QString& name);

private:
    QSettings m_Settings;
    QString m_sGroup;
};

// The keys of an action, as the file beside the program names them.
QKeySequence programShortcut(const QString& group, const QString& name);

// The group's keys for zooming, and those of the main picture: the hand needs no others in any window. The
// direction is 1 for closer, -1 for further away.
void addZoomKeys(QWidget* parent, const QString& group, const std::function<void(int direction)>& zoom);

// An action with these keys, whose object name and icon have the same name.
QAction* programAction(const QString& group, const QString& name, const QString& text, QObject* parent);
