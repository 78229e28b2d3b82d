/*
 * Shows the import window with German texts in two styles, with its optional steps switched on,
 * and expects neither cut texts nor missing translations.
 */
#include "raw/import_window.h"

#include "model/import_options.h"
#include "support/main_window_stand_in.h"
#include "support/temporary_home.h"
#include "support/window_check.h"

#include <gtest/gtest.h>

namespace {

// Pictures to look at: sheets/import_<style>.png
TEST(ImportWindow, FitsItsTexts)
{
    const TemporaryHome home;
    const GermanProgram german;
    MainWindowStandIn standIn;
    standIn.infoShown = true;
    ImportOptions& options = importOptions();
    options.convertColours = options.whiteBalance = options.denoise = true;
    options.kelvin = 5500;
    // One window serves both styles; the options are set before it is made.
    HDRRAWDevelopmentWindow window(nullptr);
    for (const int style : {4, 5}) {
        lookAt(window, style, "import");
        EXPECT_EQ(cutTexts(window).toStdString(), "") << style;
    }
    EXPECT_EQ(german.missing("HDRRAWDevelopmentWindow").toStdString(), "");
}

} // namespace
