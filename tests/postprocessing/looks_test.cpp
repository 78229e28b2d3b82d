// The looks that come with the program.

#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/presets/preset_library.h"
#include "support/series_of_pictures.h"
#include "support/temporary_home.h"
#include "support/whole_files.h"
#include "ui/program_state.h"

#include <gtest/gtest.h>
#include <QCoreApplication>
#include <QProcess>
#include <QScopedValueRollback>

namespace {

// Share of pixels that are black, or white in a channel.
double lostTones(const Picture& picture)
{
    // Expects three values per pixel and at least one pixel, since the count of pixels is the
    // divisor.
    size_t lost = 0;
    for (size_t i = 0; i < picture.pixels.size(); i += 3) {
        const auto [least, most] = std::minmax({picture.pixels[i], picture.pixels[i + 1], picture.pixels[i + 2]});
        // Black needs all three channels at 0, while one channel at 65535 is enough for white:
        // (65535, 100, 0) counts and (0, 0, 1) does not.
        lost += most == 0 || most == 65535;
    }
    return double(lost) / double(picture.pixels.size() / 3);
}

} // namespace

// Stacks a made-up series once and applies each preset to a copy of the result. A look must
// survive being read and written, must not lose many tones, and must differ from the stack and
// from the looks before it.
TEST(Looks, AreRealChoicesThatKeepAllTones)
{
    const TemporaryHome home;
    const QScopedValueRollback fullSize(getProgramState()->m_bPreviewMode, false);
    CExposureSeries series;
    chooseFocusStacking(series);
    addPictures(series, makeSeries({.width = 480, .height = 360, .photos = 5, .drift = 0}).photos);
    ASSERT_TRUE(series.calculateResult(true, true));

    std::vector<std::pair<QString, Picture>> looks = {{"stack", toPicture(series.full())}};
    for (const QString& path : presetPaths()) {
        SCOPED_TRACE(qPrintable(path));
        CPostProcessing look;
        look.setFilePath(path);
        ASSERT_TRUE(look.readPreset().isComplete());
        ASSERT_TRUE(look.writeToFile(home.path() + "/copy.ini", false));
        // Compares the whole contents, so a preset must be stored just as writeToFile would write
        // it.
        EXPECT_EQ(contentOf(home.path() + "/copy.ini"), contentOf(path));

        // Process works in place, so each look gets its own copy of the stack.
        Picture result = looks[0].second;
        ASSERT_TRUE(look.Process(viewOf(result), &series, {}));
        // A look may lose at most one percentage point more of the pixels than the stack has lost
        // already.
        EXPECT_LT(lostTones(result), lostTones(looks[0].second) + 0.01);
        // The list holds just the stack here, so this is the first path: it must be "Neutral" and
        // leave every pixel as it was.
        if (looks.size() == 1) { // applied after loading
            EXPECT_EQ(look.getDisplayName(), "Neutral");
            EXPECT_EQ(result.pixels, looks[0].second.pixels);
        } else
            for (const auto& [name, other] : looks)
                EXPECT_LT(closeness(result, other), 35) << "like " << qPrintable(name);
        // Added after the comparison, so that a look is not compared with itself.
        looks.emplace_back(look.getDisplayName(), result);
    }
    EXPECT_GT(looks.size(), 10u);
}

// Runs make_presets, which must lie beside the test program, on small tables. The first line is
// correct and has an empty message; the others must each be refused.
TEST(Looks, FaultsInTheirTableStopTheBuild)
{
    const TemporaryHome home;
    for (const auto& [line, message] : {std::pair("Sepia: Farbton = #ffcc99", ""),
                                        {"Sepi:", "unknown operator"},
                                        {"Sepia: Farbe = #ffcc99", "has no control"},
                                        {"Sepia: Farbton = braun", "can't be"},
                                        {"Vignette: Intensität = 101", "can't be"},
                                        {"[no name]", "not the head"}}) {
        SCOPED_TRACE(line);
        const QString table = home.path() + "/looks.txt";
        // A comment and a head come first, so the line under test is the third, which is where
        // ":3: " below comes from.
        writeFile(table, QByteArray("# A table\n[00_a] color, A, Licht\n") + line + '\n');
        QProcess process;
        process.start(QCoreApplication::applicationDirPath() + "/make_presets", {table, home.path() + "/settings"});
        ASSERT_TRUE(process.waitForFinished());
        const QString error = process.readAllStandardError();
        EXPECT_EQ(process.exitCode(), *message ? 1 : 0);
        EXPECT_EQ(error.contains(table + ":3: "), *message != 0) << qPrintable(error);
        // Any text contains the empty message, so this check matters just for the faulty lines.
        EXPECT_TRUE(error.contains(message)) << qPrintable(error);
    }
}
