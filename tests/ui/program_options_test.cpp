/*
 * Follows the program options between the file options.ini, memory and the settings of the core.
 * Loading judges stored values and writes the file again, applying stores the options and passes
 * them to the core, and programOptions() answers what is in force. Each test that touches files or
 * applies options has a temporary home of its own. The remaining checks concern which changes
 * affect pictures and which stored paths are usable.
 */
#include "ui/options/program_options.h"

#include "core/luminance_weights.h"
#include "core/settings.h"
#include "support/temporary_home.h"
#include "support/whole_files.h"
#include "ui/user_paths.h"

#include <gtest/gtest.h>
#include <QFile>
#include <QSettings>

namespace {

void writeOptions(const QByteArray& content)
{
    // The name is appended as it is, so the path has to end with a slash.
    writeFile(userDataPath() + "options.ini", content);
}

// What is read of one line under its group, as the program would write it again.
QString readBack(const QByteArray& group, const QByteArray& line)
{
    writeOptions('[' + group + "]\n" + line + '\n');
    loadProgramOptions();
    // Asks the file and not the options in memory, so the value has passed through loading and
    // writing. The key is the text before the first equals sign; of several lines, only the first
    // is asked for.
    return QSettings(userDataPath() + "options.ini", QSettings::IniFormat)
        .value(group + '/' + line.left(line.indexOf('=')))
        .toString();
}

TEST(ProgramOptions, JudgesEachStoredValueAlone)
{
    const TemporaryHome home;
    const struct
    {
        // A value out of range may go to the nearest limit, as 12.5 for gamma gives 9.9, or to the
        // default, as index 7 gives 0. What is no number gives the default. A sample rate goes to
        // one of the offered rates: 1.695 to 1.7 and 1.2 to 0.65.
        const char *group, *line, *read;
    } cases[] = {
        {"paths", "series=/photos, new/2024", "/photos,new/2024"},
        {"external", "saveformat=1", "1"},
        {"external", "saveformat=3", "2"},
        {"external", "index=7", "0"},
        {"external", "exportprefix=a/b c", "a_b c"},
        {"gamma", "value=12.5", "9.9"},
        {"gamma", "value=nan", "2.2"},
        {"gamma", "view=perhaps", "false"},
        {"OpenCL", "activated=2", "0"}, // there is no card
        {"compression", "level=0.6", "0.6"},
        {"compression", "level=\"@Variant(\\0\\0\\0\\x87?\\x19\\x99\\x9a)\"", "0.6"},
        {"compression", "undosave=false", "false"},
        {"compression", "undosafetymem=-3", "1"},
        {"previewsize", "value=0", "0.3"},
        {"previewsize", "mode=x", "0"},
        {"quality", "quality=1e9", "1"},
        {"quality", "samplerate=1.695", "1.7"},
        {"quality", "samplerate=1.2", "0.65"},
        {"luminance", "r=0.9", "0.33"}, // without a preset the weights are even
        {"luminance", "preset=0\nr=0\ng=0\nb=0", "1"},
        {"fileformat", "m_pFFjpgQualitySlider=0", "0"},
    };
    for (const auto& test : cases)
        EXPECT_EQ(readBack(test.group, test.line), test.read) << test.group << '/' << test.line;
}

TEST(ProgramOptions, ComeBackFromTheFile)
{
    const TemporaryHome home;
    // Without a file the defaults hold, and loading writes a complete file with all 40 keys.
    loadProgramOptions();
    EXPECT_EQ(programOptions(), ProgramOptions());
    EXPECT_EQ(QSettings(userDataPath() + "options.ini", QSettings::IniFormat).allKeys().size(), 40);

    ProgramOptions o;
    // These names hold characters that mean something in an INI file or to QSettings, such as the
    // semicolon, quotes, comma, equals sign, leading @ and backslash. They come back whole only if
    // they are escaped when written.
    o.projectFolder = "/tmp/Projekte; \"neu\", 1=2";
    o.seriesFolder = "@home";
    o.singleImageFolder = "c";
    o.resultFolder = "d\\e";
    o.presetFolder = QString::fromUtf8("für später");
    o.editors = {"/bin/a", "/bin/b", "/bin/c", "/bin/d"};
    o.editor = 3;
    o.exportFormat = 0;
    o.exportToSource = false;
    o.exportPrefix = "vor";
    o.exportSuffix = "";
    o.gamma = 1.8;
    o.gammaView = true;
    o.compression = 4;
    o.undoSave = false;
    o.undoAmount = 2;
    o.undoFreeSpace = 1;
    o.previewSize = 2.25;
    o.previewSizing = ProgramOptions::Fast;
    o.quality = 151;
    o.superquadric = 7;
    o.sampleRate = 5;
    o.blurMode = 0;
    o.optimize = -37;
    o.luminanceAuto = false;
    o.luminancePerPixel = true;
    o.luminancePreset = ProgramOptions::OwnWeights;
    // The weights add up to 100, so evening them out leaves them as they are.
    o.red = 50;
    o.green = 29;
    o.blue = 21;
    o.jpegQuality = 61;
    o.jpegProgressive = o.jpegOptimize = true;
    o.tiffCompression = 0;
    o.pngCompression = 3;
    o.pngInterlace = true;
    EXPECT_TRUE(applyProgramOptions(o));
    loadProgramOptions();
    EXPECT_EQ(programOptions(), o);

    // A place that can't be written: the options hold, and the next attempt is not taken for a success.
    QFile::remove(userDataPath() + "options.ini");
    // A folder takes the name of the file. It isn't empty, so it can't simply be removed or
    // replaced either.
    QDir().mkpath(userDataPath() + "options.ini/folder");
    o.quality = 10;
    for (int attempt = 0; attempt < 2; ++attempt)
        EXPECT_FALSE(applyProgramOptions(o));
    // The new value is in force although it could not be stored.
    EXPECT_EQ(programOptions().quality, 10);
}

TEST(ProgramOptions, SetTheCore)
{
    const TemporaryHome home;
    const struct
    {
        // A pointer to a member lets each row name the one option it sets.
        int ProgramOptions::*option;
        int value;
        // Reads the setting back from the core. Getters of whole numbers are wrapped in lambdas
        // without captures, which convert to this type of function pointer.
        float (*setting)();
        // The values of an option need not rise with the setting: optimize runs from -100 to 100
        // while the exponent falls from 4 to 0.25, with 2.125 halfway. The sample rate is an index
        // into a list, from 0 for 0.45 to 5 for 3.9.
        double expected;
    } cases[] = {
        {&ProgramOptions::quality, 1, MP_UI_GetQuality, 0.1314},
        {&ProgramOptions::quality, 100, MP_UI_GetQuality, 0.5004},
        {&ProgramOptions::quality, 200, MP_UI_GetQuality, 1},
        {&ProgramOptions::superquadric, 1, MP_UI_GetKernelExponent, 7},
        {&ProgramOptions::superquadric, 50, MP_UI_GetKernelExponent, 3.5354},
        {&ProgramOptions::superquadric, 100, MP_UI_GetKernelExponent, 0.01},
        {&ProgramOptions::optimize, -100, MP_UI_GetHDROptimizeExponent, 4},
        {&ProgramOptions::optimize, 0, MP_UI_GetHDROptimizeExponent, 2.125},
        {&ProgramOptions::optimize, 100, MP_UI_GetHDROptimizeExponent, 0.25},
        {&ProgramOptions::sampleRate, 0, MP_UI_GetSampleRate, 0.45},
        {&ProgramOptions::sampleRate, 1, MP_UI_GetSampleRate, 0.65},
        {&ProgramOptions::sampleRate, 5, MP_UI_GetSampleRate, 3.9},
        {&ProgramOptions::compression, 0, [] { return float(MP_UI_GetCompressionLevel()); }, 0},
        {&ProgramOptions::compression, 1, [] { return float(MP_UI_GetCompressionLevel()); }, 1},
        {&ProgramOptions::compression, 5, [] { return float(MP_UI_GetCompressionLevel()); }, 5},
        {&ProgramOptions::blurMode, 3, [] { return float(MP_UI_GetHDRBlurMode()); }, 3},
        {&ProgramOptions::previewSizing, 2, [] { return float(MP_UI_GetPreviewMode()); }, 2},
    };
    for (const auto& test : cases) {
        // All other options keep their defaults, so a row doesn't depend on the one before.
        ProgramOptions options;
        options.*test.option = test.value;
        applyProgramOptions(options);
        EXPECT_NEAR(test.setting(), test.expected, 0.0001) << &test - cases;
    }

    ProgramOptions options;
    options.luminanceAuto = false;
    options.luminancePreset = ProgramOptions::OwnWeights;
    // The sum is 150 and is brought to 100: 60 becomes 40 and 30 becomes 20, which is the 0.2
    // expected for blue.
    options.red = options.green = 60;
    options.blue = 30;
    options.luminancePerPixel = true;
    applyProgramOptions(options);
    EXPECT_NEAR(luminanceWeights().blue, 0.2, 0.0001);
    EXPECT_EQ(programOptions().red, 40);
    EXPECT_EQ(MP_UI_GetLuminanceFlags(), 0x1221);
    // Changes the mode in the core directly, without the options. These have to follow when asked:
    // the preset is now the linear one, with a third for each colour.
    setLuminanceMode(true, true); // which knows no weights of the user
    EXPECT_EQ(programOptions().luminancePreset, ProgramOptions::LinearWeights);
    EXPECT_NEAR(luminanceWeights().blue, 1 / 3., 0.0001);
    applyProgramOptions({});
    EXPECT_EQ(MP_UI_GetLuminanceFlags(), 0);
}

TEST(ProgramOptions, TellWhetherPicturesMustBeCalculatedAgain)
{
    // Sets one option to 2 and compares with the defaults. The parameter is generic because the
    // options are of different types.
    const auto isChangedBy = [](auto option) {
        ProgramOptions other;
        other.*option = 2;
        return changesPictures({}, other);
    };
    EXPECT_TRUE(isChangedBy(&ProgramOptions::previewSize));
    EXPECT_TRUE(isChangedBy(&ProgramOptions::previewSizing));
    EXPECT_TRUE(isChangedBy(&ProgramOptions::gamma));
    EXPECT_TRUE(isChangedBy(&ProgramOptions::quality));
    EXPECT_FALSE(isChangedBy(&ProgramOptions::jpegQuality));
}

TEST(ProgramOptions, AnswerOnlyPlacesThatExist)
{
    const TemporaryHome home;
    const QString plain = home.path() + "/plain", program = home.path() + "/program";
    for (const QString& path : {plain, program})
        EXPECT_TRUE(QFile(path).open(QIODevice::WriteOnly));
    // Of the two files just this one may be executed.
    QFile::setPermissions(program, QFile::ReadOwner | QFile::ExeOwner);

    ProgramOptions options;
    // Besides the program these are a file without the right to execute, a name without a folder,
    // and a folder; none of the three is accepted as an editor.
    options.editors = {program, plain, "program", home.path()};
    EXPECT_EQ(options.getSelectedEditorPath(), program);
    for (int i = 1; i < 4; ++i)
        EXPECT_EQ(options.validatedExecutablePath(i), "") << i;

    options.seriesFolder = home.path();
    // A folder that doesn't exist is answered with an empty path, so the caller never gets a place
    // that is missing.
    options.resultFolder = home.path() + "/missing";
    EXPECT_EQ(options.getSeriesFolder(), home.path());
    EXPECT_EQ(options.getResultFolder(), "");
    EXPECT_EQ(options.getPresetFolder(), "");
    options.singleImageFolder = plain; // a file
    EXPECT_EQ(options.getSingleImageFolder(), "");
}

} // namespace
