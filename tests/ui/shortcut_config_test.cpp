/*
 * Writes a small ini file with the forms a shortcut can be given in, and reads them back through
 * CShortcutConfig, both as a key sequence and as a finished QShortcut. setGroup() decides the
 * section for the lookups that follow it.
 */
#include "ui/shortcut_config.h"

#include "support/temporary_home.h"
#include <gtest/gtest.h>
#include <memory>
#include <QFile>
#include <QShortcut>
#include <QWidget>

TEST(ShortcutConfig, ReadsEveryFormOfValue)
{
    const QTemporaryDir folder;
    QFile file(folder.filePath("shortcuts.ini"));
    ASSERT_TRUE(file.open(QFile::WriteOnly));
    // QSettings takes an unquoted comma as the separator of a list. So "Two" arrives in parts, of
    // which the first counts, while "Plain" must still give the comma key.
    file.write(
        "[Menu]\nSave=QKeySequence::Save\nLater=QKeySequence::Deselect\nZoom=Qt::Key_Plus\nReturn=Qt::Key_Return\n"
        "Open=Ctrl+O\nTwo=Ctrl+K, "
        "Ctrl+L\nComma=\"Ctrl+,\"\nPlain=Ctrl+,\nShifted=Shift+A\nNonsense=Foo+Bar\nEmpty=\n"
        "[Other]\nOpen=F3\n");
    file.close();

    // Modifiers are added to keys, and one that is there already changes nothing. Standard
    // sequences such as Save ignore them, and without a usable key nothing is made up from the
    // modifiers alone.
    const struct
    {
        const char *group, *name;
        int modifiers;
        QKeySequence expected;
    } cases[] = {
        {"Menu", "Save", Qt::ShiftModifier, QKeySequence::Save},
        {"Menu", "Later", 0, {}},
        {"Menu", "Zoom", Qt::ControlModifier, Qt::CTRL | Qt::Key_Plus},
        {"Menu", "Return", Qt::ControlModifier, {}},
        {"Menu", "Open", 0, Qt::CTRL | Qt::Key_O},
        {"Menu", "Two", Qt::ShiftModifier, Qt::CTRL | Qt::SHIFT | Qt::Key_K},
        {"Menu", "Comma", 0, Qt::CTRL | Qt::Key_Comma},
        {"Menu", "Plain", 0, Qt::CTRL | Qt::Key_Comma},
        {"Menu", "Shifted", Qt::ShiftModifier, Qt::SHIFT | Qt::Key_A},
        {"Menu", "Nonsense", 0, {}},
        {"Menu", "Empty", Qt::ControlModifier, {}},
        {"Menu", "Missing", 0, {}},
        {"Other", "Open", 0, Qt::Key_F3},
        {"", "Open", 0, {}},
    };
    CShortcutConfig config(file.fileName());
    QWidget window;
    for (const auto& c : cases) {
        SCOPED_TRACE(testing::Message() << c.group << '/' << c.name);
        config.setGroup(c.group);
        EXPECT_EQ(config.keySequenceFromSetting(c.name, c.modifiers), c.expected);
        // Null where there is no key sequence, which the comparison treats as an empty one.
        const std::unique_ptr<QShortcut> shortcut(config.createShortcut(&window, c.name, c.modifiers));
        EXPECT_EQ(shortcut ? shortcut->key() : QKeySequence(), c.expected);
    }
}
