/*
 * Drives the white balance selector and the import window with real mouse, key and focus events.
 * The selector must show one value in three places: the list of light sources, the strip and the
 * number field. The window tests then check that changes reach the stored options when it closes,
 * and that its texts fit in every language and style.
 */
#include "raw/import_window.h"
#include "raw/white_balance_selector.h"

#include "model/series/import_options.h"
#include "support/main_window_stand_in.h"
#include "support/temporary_home.h"
#include "support/user_input.h"
#include "support/window_check.h"

#include <gtest/gtest.h>
#include <QLineEdit>
#include <QListWidget>
#include <QPushButton>
#include <QSignalSpy>
#include <QTest>

namespace {

TEST(WhiteBalance, IsChosenByLightSourceStripOrNumber)
{
    HDRWhiteBalanceSelector selector(260);
    // Gives the focus a place to go, since leaving the number field is part of several cases.
    QPushButton elsewhere(&selector);
    selector.show();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&selector));
    elsewhere.setFocus();
    auto* presets = selector.findChild<QListWidget*>();
    auto* strip = selector.findChild<HDRWhiteBalanceLabel*>();
    auto* field = selector.findChild<HDRWhiteBalanceSpinBox*>();
    auto* number = field->findChild<QLineEdit*>();
    const auto preset = [=](int row) {
        // A row outside the viewport could not be hit by the click, so it is scrolled into view
        // first.
        presets->scrollToItem(presets->item(row));
        QTest::mouseClick(presets->viewport(), Qt::LeftButton, {},
                          presets->visualItemRect(presets->item(row)).center());
    };
    const auto drag = [=](int x) {
        QTest::mousePress(strip, Qt::LeftButton, {}, {130, 15});
        // Built by hand so that it carries the held left button and can lie outside the strip, as
        // with x = -50.
        QMouseEvent move(QEvent::MouseMove, QPointF(x, 15), strip->mapToGlobal(QPointF(x, 15)), Qt::NoButton,
                         Qt::LeftButton, {});
        QApplication::sendEvent(strip, &move);
        QTest::mouseRelease(strip, Qt::LeftButton, {}, {x, 15});
    };
    // Entering and leaving the field without typing must not change the value, though the number
    // shows while the field has the focus.
    const auto tabThrough = [&] {
        field->setFocus();
        EXPECT_TRUE(number->isVisible());
        elsewhere.setFocus();
    };
    // The cases share one selector and each starts from the state the one before it left, so their
    // order matters. "automatic" brings back -1, which the rejected 550 must leave alone and from
    // which one step up gives 1001.
    const struct
    {
        const char* what;
        std::function<void()> act;
        float kelvin;
        int row;
        const char* number;
    } cases[] = {
        {"start", [] {}, -1, 0, ""},
        {"tab through", tabThrough, -1, 0, ""},
        {"fog", [&] { preset(11); }, 8000, 11, "8000"},
        {"beyond the right end", [&] { drag(400); }, 16500, -1, "16500"},
        {"beyond the left end", [&] { drag(-50); }, 1000, -1, "1000"},
        {"fog again", [&] { preset(11); }, 8000, 11, "8000"},
        {"typed", [&] { typeNumber(field, "4500"); }, 4500, -1, "4500"},
        {"tab through again", tabThrough, 4500, -1, "4500"},
        {"tab into the list", [&] { presets->setFocus(Qt::TabFocusReason); }, 4500, -1, "4500"},
        {"automatic", [&] { preset(0); }, -1, 0, ""},
        {"too few digits", [&] { typeNumber(field, "550"), elsewhere.setFocus(); }, -1, 0, ""},
        {"stepped", [&] { field->setFocus(), QTest::keyClick(field, Qt::Key_Up), elsewhere.setFocus(); }, 1001, -1,
         "1001"},
    };
    for (const auto& test : cases) {
        test.act();
        EXPECT_EQ(selector.kelvin(), test.kelvin) << test.what;
        // Without a selection value(0) is a null pointer, for which row() gives -1.
        EXPECT_EQ(presets->row(presets->selectedItems().value(0)), test.row) << test.what;
        // A hidden number counts as empty, whatever text the field still holds.
        EXPECT_EQ(number->isVisible() ? field->text() : QString(), test.number) << test.what;
    }
}

TEST(ImportWindow, StoresEveryChangeWhenItCloses)
{
    const TemporaryHome home;
    loadImportOptions();
    importOptions().whiteBalance = true;
    HDRRAWDevelopmentWindow window(nullptr);
    const QSignalSpy closed(&window, &HDRRAWDevelopmentWindow::closed);
    window.show();
    for (QPushButton* button : window.findChildren<QPushButton*>())
        if (button->text() == "Qualität ultra")
            button->click(); // of denoising and alignment, of which one is off
    // Only the alignment takes the click; the quality of denoising is expected at 1.
    EXPECT_EQ(importOptions().alignQuality, 3);
    EXPECT_EQ(importOptions().denoiseQuality, 1);
    QTest::keyClick(&window, Qt::Key_Escape);
    EXPECT_FALSE(window.m_bConfirmed);

    // The same window is used again after Escape, so the signal count below covers both ways of
    // closing.
    window.show();
    typeNumber(window.findChild<HDRWhiteBalanceSpinBox*>(), "4500"); // whose Enter also confirms
    EXPECT_TRUE(window.m_bConfirmed);
    EXPECT_FALSE(window.isVisible());
    EXPECT_EQ(closed.count(), 2);
    EXPECT_EQ(importOptions().kelvin, 4500);
    // Loads the options again, so that the next check sees what was stored.
    loadImportOptions();
    EXPECT_EQ(importOptions().alignQuality, 3);
}

// Pictures to look at: sheets/import_<language>_<style>.png
TEST(ImportWindow, FitsItsTexts)
{
    const TemporaryHome home;
    MainWindowStandIn standIn;
    standIn.infoShown = true;
    ImportOptions& options = importOptions();
    options.convertColours = options.whiteBalance = options.denoise = true;
    options.kelvin = 5500;
    for (const char* const language : TranslatedProgram::languages) {
        // Made before the window and destroyed after it, so that the window gets its texts in this
        // language.
        const TranslatedProgram program(language);
        HDRRAWDevelopmentWindow window(nullptr);
        for (const int style : {4, 5}) {
            lookAt(window, style, QStringLiteral("import_%1").arg(language));
            EXPECT_EQ(cutTexts(window).toStdString(), "") << language << ' ' << style;
        }
        EXPECT_EQ(program.missing("HDRRAWDevelopmentWindow").toStdString(), "") << language;
    }
}

} // namespace
