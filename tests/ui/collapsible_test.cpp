/*
 * Drives a collapsible section through mouse, keyboard and accessibility interface and compares
 * what it shows with what it reports. The first test folds and opens one section and follows its
 * signal, margins and contents; the second follows the keyboard focus through two sections.
 */
#include "ui/kit/collapsible.h"

#include <gtest/gtest.h>
#include <QAccessible>
#include <QApplication>
#include <QHBoxLayout>
#include <QLabel>
#include <QPushButton>
#include <QTest>

TEST(Collapsible, FoldsAndOpensWithItsMargins)
{
    HDRCollapsible section(nullptr);
    int folded = 0;
    QObject::connect(&section, &HDRCollapsible::collapse, [&] { ++folded; });
    auto *content = new QLabel("a"), *deleted = new QLabel("b"), *always = new QLabel("c");
    section.addWidget(content);
    section.addWidget(deleted);
    // With these flags the label stays visible while the section is folded.
    section.addWidget(always, true, false);
    auto* row = new QHBoxLayout;
    row->setContentsMargins(5, 6, 7, 8);
    section.addLayout(row);
    // Deleted while the section still has it among its contents: folding and opening must get by
    // without it.
    delete deleted;
    section.show();

    auto* header = section.findChild<HDRCollapsibleHeader*>();
    QAccessibleInterface* const spoken = QAccessible::queryAccessibleInterface(header);
    EXPECT_EQ(spoken->role(), QAccessible::Button);
    // The section starts open, so the first click folds it. The three clicks leave it folded,
    // which the part on setCollapsible builds on.
    for (bool open : {false, true, false}) {
        QTest::mouseClick(header, Qt::LeftButton);
        EXPECT_EQ(section.isExpanded(), open);
        EXPECT_TRUE(open ? spoken->state().expanded : spoken->state().collapsed);
        EXPECT_FALSE(open ? spoken->state().collapsed : spoken->state().expanded);
        EXPECT_EQ(content->isVisible(), open);
        EXPECT_TRUE(always->isVisible());
        // A folded row gives up its own margins, or it would still take 6 + 8 pixels of height,
        // and gets the same ones back.
        EXPECT_EQ(row->contentsMargins(), open ? QMargins(5, 6, 7, 8) : QMargins());
        EXPECT_EQ(section.layout()->contentsMargins().bottom(), open ? 11 : 2);
    }
    EXPECT_EQ(folded, 3);

    // Permanently open, then as it was before.
    section.setCollapsible(false);
    // Has no effect while the section can't be folded. The count of 4 below is the three clicks
    // and one more signal for both of these calls.
    section.setExpanded(false);
    EXPECT_TRUE(section.isExpanded() && content->isVisible());
    EXPECT_EQ(folded, 4);
    section.setCollapsible(true);
    EXPECT_FALSE(section.isExpanded() || content->isVisible());
    spoken->actionInterface()->doAction(QAccessibleActionInterface::pressAction());
    EXPECT_TRUE(section.isExpanded());
}

TEST(Collapsible, TheTabKeyGoesFromAnOpenedSectionIntoIt)
{
    QWidget window;
    auto *first = new HDRCollapsible(&window), *second = new HDRCollapsible(&window);
    // Created after the second section, so by order of creation the Tab key would reach it last.
    // The section has to put it right behind its own header.
    auto* const content = new QPushButton;
    first->addWidget(content);
    first->setExpanded(true);
    window.show();
    auto* const header = first->findChild<HDRCollapsibleHeader*>();
    header->setFocus();
    QTest::keyClick(header, Qt::Key_Tab);
    EXPECT_EQ(window.focusWidget(), content);
    QTest::keyClick(content, Qt::Key_Tab);
    EXPECT_EQ(window.focusWidget(), second->findChild<HDRCollapsibleHeader*>());
}
