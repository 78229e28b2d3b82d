/*
 * Reads key sequences out of an ini file and makes shortcuts and actions of them. A lookup goes
 * from group and name to a text, from the text to a standard key, a named key or typed keys, and
 * ends in an empty sequence when none fits. The group must be set first, which programShortcut
 * does for the two functions below it.
 */
#include "ui/shortcut_config.h"

#include "ui/theme.h"
#include "ui/user_paths.h"

#include <QAction>
#include <QMetaEnum>
#include <QShortcut>
#include <QWidget>

CShortcutConfig::CShortcutConfig(const QString& path) : m_Settings(path, QSettings::IniFormat) {}

QKeySequence CShortcutConfig::keySequenceFromSetting(const QString& name, int modifiers) const
{
    static const QString standardPrefix = "QKeySequence::", keyPrefix = "Qt::";
    if (m_sGroup.isEmpty())
        return {};
    // An ini value with a comma is read as a list.
    const QString value = m_Settings.value(m_sGroup + '/' + name).toStringList().join(',');
    // An unknown standard name becomes 0, which is QKeySequence::UnknownKey and gives an empty
    // sequence.
    if (value.startsWith(standardPrefix))
        return QKeySequence::StandardKey(standardKeyFromName(value.mid(standardPrefix.size())));

    int key = 0;
    if (value.startsWith(keyPrefix))
        key = keyFromName(value.mid(keyPrefix.size()));
    else if (const QKeySequence keys(value, QKeySequence::PortableText);
             !keys.isEmpty() && keys[0].key() != Qt::Key_unknown)
        key = keys[0].toCombined();
    // Without this test a missing key with Ctrl as modifier would give a sequence of Ctrl alone
    // instead of an empty one.
    return key ? QKeySequence(key | modifiers) : QKeySequence();
}

QShortcut* CShortcutConfig::createShortcut(QWidget* parent, const QString& name, int modifiers) const
{
    const QKeySequence keys = keySequenceFromSetting(name, modifiers);
    return keys.isEmpty() ? nullptr : new QShortcut(keys, parent);
}

int CShortcutConfig::keyFromName(const QString& name)
{
    static const QHash<QString, int> keys = {
        {"Key_Left", Qt::Key_Left},   {"Key_Right", Qt::Key_Right}, {"Key_Up", Qt::Key_Up},
        {"Key_Down", Qt::Key_Down},   {"Key_Plus", Qt::Key_Plus},   {"Key_Minus", Qt::Key_Minus},
        {"Key_Space", Qt::Key_Space}, {"Key_Enter", Qt::Key_Enter}, // of the keypad
    };
    return keys.value(name);
}

int CShortcutConfig::standardKeyFromName(const QString& name)
{
    // The names up to Quit; what newer toolkits add isn't part of the file's format.
    const int key = QMetaEnum::fromType<QKeySequence::StandardKey>().keyToValue(name.toLatin1());
    // keyToValue gives -1 for a name it doesn't know, and 0 is UnknownKey, so both end as 0.
    return key > 0 && key <= QKeySequence::Quit ? key : 0;
}

QKeySequence programShortcut(const QString& group, const QString& name)
{
    CShortcutConfig config(programPath() + "settings/shortcuts.ini");
    config.setGroup(group);
    return config.keySequenceFromSetting(name, 0);
}

void addZoomKeys(QWidget* parent, const QString& group, const std::function<void(int)>& zoom)
{
    constexpr std::pair<const char*, int> names[] = {{"zoomIn", 1}, {"zoomInWithoutShift", 1}, {"zoomOut", -1}};
    QList<QKeySequence> added; // the same keys twice would do nothing
    // The window's own group goes first; if it is "Preview" itself, the second round finds its
    // keys already added.
    for (const QString& keysOf : {group, QString("Preview")})
        for (const auto& [name, direction] : names)
            if (const QKeySequence keys = programShortcut(keysOf, name); !keys.isEmpty() && !added.contains(keys)) {
                added << keys;
                // The parent is also the context of the connection, so zoom isn't called once the
                // parent is gone. The lambda keeps its own copy of zoom.
                new QShortcut(keys, parent, parent, [zoom, direction = direction] { zoom(direction); });
            }
}

QAction* programAction(const QString& group, const QString& name, const QString& text, QObject* parent)
{
    auto* const action = new QAction(themeIcon(name), text, parent);
    action->setObjectName(name);
    // An empty sequence leaves the action without a shortcut, but it still works from menus and
    // buttons.
    action->setShortcut(programShortcut(group, name));
    return action;
}
