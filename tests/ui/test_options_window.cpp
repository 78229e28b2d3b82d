/*
 * Opens the German options window and goes through its pages in two styles, looking for texts that
 * are cut off or untranslated.
 */
#include "ui/options/options_window.h"

#include "support/main_window_stand_in.h"
#include "support/temporary_home.h"
#include "support/window_check.h"

#include <gtest/gtest.h>
#include <QTabWidget>

namespace {

// Pictures to look at: sheets/options_<page>_<style>.png
TEST(OptionsWindow, FitsItsTexts)
{
    const TemporaryHome home;
    const GermanProgram german;
    MainWindowStandIn standIn;
    standIn.infoShown = true;
    ProgramOptions options;
    options.luminanceAuto = false;
    applyProgramOptions(options);
    HDROptionsWindow window(nullptr);
    auto* pages = window.findChild<QTabWidget*>("options_programm_tab");
    for (const int style : {4, 5})
        for (int page = 0; page < pages->count(); ++page) {
            window.show();
            pages->setCurrentIndex(page);
            lookAt(window, style, QStringLiteral("options_%1").arg(page));
            // Compared as a string and not as a flag, so that a failure prints the texts
            // concerned.
            EXPECT_EQ(cutTexts(window).toStdString(), "") << page << ' ' << style;
        }
    // Comes last, when the pages have been shown.
    EXPECT_EQ(german.missing("HDROptionsWindow").toStdString(), "");
}

} // namespace
