/*
 * Checks which key sequences still reach a shortcut of the window while a number field or a text
 * field has the focus: a letter passes by the number field, but the text field keeps it.
 */
#include "ui/kit/key_guard.h"

#include <gtest/gtest.h>
#include <QLineEdit>
#include <QShortcut>
#include <QSpinBox>
#include <QTest>

TEST(KeyGuard, AFieldLeavesTheWindowTheKeysThatItDoesNotNeed)
{
    keepKeysForShortcuts();
    QWidget window;
    QWidget *const number = new QSpinBox(&window), *const text = new QLineEdit(&window);
    window.show();
    window.activateWindow();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&window));

    const struct
    {
        QWidget* field;
        const char* keys;
        bool isTheWindows;
    } cases[] = {{number, "W", true},       {number, "Ctrl+U", true}, {number, "2", false},
                 {number, "Ctrl+V", false}, {text, "Ctrl+E", true},   {text, "W", false},
                 {text, "Ctrl+Z", false}};
    for (const auto& c : cases) {
        bool isTaken = false;
        // The shortcut lives for one turn only, so no earlier one competes for the same keys.
        const QShortcut shortcut(QKeySequence(c.keys), &window, [&] { isTaken = true; });
        c.field->setFocus();
        QTest::keySequence(c.field, QKeySequence(c.keys));
        EXPECT_EQ(isTaken, c.isTheWindows) << c.keys;
    }
}
