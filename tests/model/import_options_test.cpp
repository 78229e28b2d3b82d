/*
 * Checks that import options survive saving and loading, that stored values are judged one at a
 * time, and that options turn into the expected import settings. The options are shared state that
 * importOptions() hands out by reference, so a load in one step decides what the next check sees.
 * Tests that touch the options file therefore set up a TemporaryHome first, while the last one
 * passes its own options to importSettings().
 */
#include "model/series/import_options.h"

#include "support/temporary_home.h"
#include "support/whole_files.h"
#include "ui/user_paths.h"

#include <gtest/gtest.h>
#include <QFile>

namespace {

TEST(ImportOptions, ComeBackFromTheFile)
{
    const TemporaryHome home;
    loadImportOptions();
    EXPECT_EQ(importOptions(), ImportOptions());

    ImportOptions o;
    o.imageType = 5;
    o.convertColours = true;
    o.colourSpace = 15;
    o.whiteBalance = true;
    o.denoise = true;
    o.denoiseQuality = 2;
    o.denoiseSharpness = 100;
    o.denoiseDark = false;
    o.hotPixels = true;
    o.optimize = o.evenExposure = false;
    o.darkAreas = o.highlights = true;
    o.useSensorData = false;
    o.align = false;
    o.alignQuality = 3;
    o.autoCrop = false;
    o.interpolation = 0;
    o.shift = false;
    o.rotate = true;
    o.zoom = false;
    o.detail = o.microDetail = true;
    o.multiPass = false;
    o.autoRotate = true;
    o.scalePercent = 50;
    o.scaleFilter = 0;
    o.deGhost = {true, false, true, 3, 13, 77};
    o.showAgain = false;
    // Assigning through the reference changes the shared options, which is where
    // saveImportOptions(), called without arguments, finds these values.
    importOptions() = o;
    // The copy in o was taken before this line, so the comparison after loading expects the kelvin
    // that o has, not 5000.
    importOptions().kelvin = 5000; // lasts until the program ends
    EXPECT_TRUE(saveImportOptions());
    loadImportOptions();
    EXPECT_EQ(importOptions(), o);

    // Starts from the changed o, so a field that setDefaults() forgot would show up. The one
    // accepted difference from fresh options is deGhost.panorama.
    setDefaults(o);
    ImportOptions defaults;
    defaults.deGhost.panorama = true;
    EXPECT_EQ(o, defaults);
}

TEST(ImportOptions, JudgeEachStoredValueAlone)
{
    const TemporaryHome home;
    // The file is written here without saveImportOptions(), so its folder has to exist beforehand.
    QDir().mkpath(userDataPath());
    const struct
    {
        const char* lines;
        // A pointer to a member lets one loop check a different option in each row.
        int ImportOptions::*option;
        int read;
    } cases[] = {
        {"m_pDenoiseQualityButton1=true\nm_pDenoiseQualityButton3=true", &ImportOptions::denoiseQuality, 2},
        {"m_pDenoiseQualityButton2=false", &ImportOptions::denoiseQuality, 1},
        {"m_pAlignmentQualityButton1=true\nm_pAlignmentQualityButton2=false", &ImportOptions::alignQuality, 0},
        {"Typ3Button=true\nTyp7Button=true", &ImportOptions::imageType, 3},
        {"m_pColorspaceComboBox=16", &ImportOptions::colourSpace, 1},
        {"m_pDenoiseSlider=1", &ImportOptions::denoiseSharpness, 100},
        {"m_pDenoiseSlider=inf", &ImportOptions::denoiseSharpness, 25},
        {"m_pDenoiseSlider=\"@Variant(\\0\\0\\0\\x87>x>\\x10)\"", &ImportOptions::denoiseSharpness, 25},
    };
    // Loading must also replace what the row before left behind: the first row ends with
    // denoiseQuality at 2, and the second expects 1 although its only line says false. The slider
    // is stored as a share and read as a percentage, so 1 becomes 100.
    for (const auto& test : cases) {
        writeFile(userDataPath() + "rawdev.ini", QByteArray("[General]\n") + test.lines + '\n');
        loadImportOptions();
        EXPECT_EQ(importOptions().*test.option, test.read) << test.lines;
    }
}

TEST(ImportOptions, GroupsSwitchTheirSettingsOff)
{
    EXPECT_EQ(importSettings({}), ImportSettings());
    // Both functions start from default values, so a row names only what differs. An option whose
    // group is off must leave no trace: hotPixels without denoise is missing from the expected
    // settings, while denoiseDark still gets through. The lambdas capture nothing, as they must to
    // become plain function pointers.
    const struct
    {
        const char* what;
        void (*choose)(ImportOptions&);
        void (*follows)(ImportSettings&);
    } cases[] = {
        {"denoise", [](auto& o) { o.denoise = o.hotPixels = true; },
         [](auto& s) { s.denoise = 1, s.hotPixels = true; }},
        {"no denoise", [](auto& o) { o.hotPixels = true, o.denoiseQuality = 2, o.denoiseDark = false; },
         [](auto& s) { s.denoiseDark = false; }},
        {"colour space", [](auto& o) { o.convertColours = true; }, [](auto& s) { s.colourSpace = 1; }},
        {"no optimization", [](auto& o) { o.optimize = false, o.highlights = o.darkAreas = true; },
         [](auto& s) { s.evenExposure = false; }},
        {"no alignment",
         [](auto& o) { o.align = false, o.rotate = o.detail = o.microDetail = true, o.autoCrop = false; },
         [](auto& s) { s.shift = s.zoom = s.autoCrop = false; }},
        {"white balance", [](auto& o) { o.whiteBalance = true, o.kelvin = 4500; },
         [](auto& s) { s.whiteBalance = true, s.kelvin = 4500; }},
        {"de-ghosting", [](auto& o) { o.deGhost = {true, false, false, 0, 0, 100}; },
         [](auto& s) { s.deGhost = true, s.deGhostLocal = false, s.deGhostStrength = 1; }},
    };
    for (const auto& test : cases) {
        ImportOptions options;
        test.choose(options);
        ImportSettings expected;
        test.follows(expected);
        EXPECT_EQ(importSettings(options), expected) << test.what;
    }
}

} // namespace
