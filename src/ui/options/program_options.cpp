/*
 * Holds the options in force in one record and carries them between the settings file, the windows
 * and the core. The table from storedOptions() links members to their keys and pages, and serves
 * loading, storing, defaults and comparison alike. Applying has a fixed order: take the copy, let
 * settle() make the options agree, tell the core, write the file. Thus core and file get the same
 * settled values. setLuminanceMode() goes a shorter way, through settle() and tellLuminance().
 */
#include "ui/options/program_options.h"

#include "core/luminance_flags.h"
#include "core/luminance_weights.h"
#include "core/machine_room.h"
#include "core/settings.h"
#include "ui/kit/ranged_values.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <cmath>
#include <QCoreApplication>
#include <QDir>
#include <QFileInfo>

namespace {

ProgramOptions current;

QString optionsFile()
{
    return userDataPath() + "options.ini";
}

double driveSize() // gigabytes; -1 when unknown
{
    double size;
    MP_UI_GetDiskSpace(QFile::encodeName(QDir::homePath()).constData(), &size, nullptr);
    return size;
}

// The entries work on the members of `o` itself, so the record must outlive the table. Keys are
// what existing files contain: a renamed one no longer finds its value. The order is the same for
// each record, which lets setDefaults() and changesPictures() pair two tables by index.
StoredOptions storedOptions(ProgramOptions& o)
{
    namespace Range = OptionRange;
    return {
        {"paths/projects", text(o.projectFolder), ProgramPage},
        {"paths/series", text(o.seriesFolder), ProgramPage},
        {"paths/single", text(o.singleImageFolder), ProgramPage},
        {"paths/results", text(o.resultFolder), ProgramPage},
        {"paths/presets", text(o.presetFolder), ProgramPage},
        {"external/useoriginalpath", onOff(o.exportToSource), ExportPage},
        {"external/saveformat", choice(o.exportFormat, 3), ExportPage},
        {"external/editor", text(o.editors[0]), ExportPage},
        {"external/editor_cs6", text(o.editors[1]), ExportPage},
        {"external/editor_lr4", text(o.editors[2]), ExportPage},
        {"external/editor_ele11", text(o.editors[3]), ExportPage},
        {"external/index", choice(o.editor, o.editorCount), ExportPage},
        {"external/exportprefix", text(o.exportPrefix), ExportPage},
        {"external/exportsuffix", text(o.exportSuffix), ExportPage},
        {"gamma/value", number(o.gamma, 0.1, 9.9), ProgramPage},
        {"gamma/view", onOff(o.gammaView), ProgramPage},
        {"OpenCL/activated", checkState(o.openCL), ProgramPage},
        {"compression/level", slider(o.compression, Range::compression), ProgramPage},
        {"compression/undosave", onOff(o.undoSave), ProgramPage},
        {"compression/undoamountindex", choice(o.undoAmount, 6), ProgramPage},
        {"compression/undosafetymem", number(o.undoFreeSpace, 1, largestFreeSpace()), ProgramPage},
        {"previewsize/value", number(o.previewSize, 0.3, 2.5), ProgramPage},
        {"previewsize/mode", choice(o.previewSizing, 3), ProgramPage},
        {"quality/quality", slider(o.quality, Range::quality), CalculationPage},
        {"quality/kernelexp", slider(o.superquadric, Range::superquadric), CalculationPage},
        {"quality/samplerate", oneOf(o.sampleRate, {sampleRates.begin(), sampleRates.end()}), CalculationPage},
        {"hdr/blurmode", choice(o.blurMode, 4), CalculationPage},
        {"hdr/optimize", slider(o.optimize, Range::optimize), CalculationPage},
        {"luminance/auto", onOff(o.luminanceAuto), CalculationPage},
        {"luminance/perpixel", onOff(o.luminancePerPixel), CalculationPage},
        {"luminance/preset", choice(o.luminancePreset, 4), CalculationPage},
        {"luminance/r", slider(o.red, Range::weight), CalculationPage},
        {"luminance/g", slider(o.green, Range::weight), CalculationPage},
        {"luminance/b", slider(o.blue, Range::weight), CalculationPage},
        {"fileformat/m_pFFjpgQualitySlider", slider(o.jpegQuality, Range::jpegQuality), FileFormatPage},
        {"fileformat/m_pFFjpgProgressiveCheckBox", onOff(o.jpegProgressive), FileFormatPage},
        {"fileformat/m_pFFjpgOptimizeCheckBox", onOff(o.jpegOptimize), FileFormatPage},
        {"fileformat/m_pFFtifCompressionComboBox", choice(o.tiffCompression, 4), FileFormatPage},
        {"fileformat/m_pFFpngCompressionComboBox", choice(o.pngCompression, 4), FileFormatPage},
        {"fileformat/m_pFFpngInterlaceCheckBox", onOff(o.pngInterlace), FileFormatPage},
    };
}

// What one option demands of another.
void settle(ProgramOptions& options)
{
    // Whatever the file or a caller says here is replaced by what the core reports about the
    // graphics card.
    options.openCL = MP_UI_GetMaxMemAllocSize(MP_CALCMODE_OPENCL_GPU) > 0;
    options.exportPrefix = fileNamePart(options.exportPrefix);
    options.exportSuffix = fileNamePart(options.exportSuffix);

    // The sum is taken before takePresetWeights() may change the weights. It is used further down
    // just for own weights, which that function leaves alone, so it still fits there.
    const int sum = options.red + options.green + options.blue;
    // Weights that are all 0 can't be shares of anything. Switching to a preset also keeps the
    // division below from meeting a sum of 0.
    if (sum == 0 || options.luminanceAuto)
        options.luminancePreset = ProgramOptions::LinearWeights;
    takePresetWeights(options);
    // Own weights of 50, 50 and 100 add up to 200 and become the shares 0.25, 0.25 and 0.5 on the
    // scale from 0 to 100. The defaults, three times 33, add up to 99 and stay.
    if (options.luminancePreset == ProgramOptions::OwnWeights && std::abs(sum - 100) > 1) // rounded shares are fine
        for (int* weight : {&options.red, &options.green, &options.blue})
            *weight = valueAt(0, 100, float(*weight) / float(sum));
}

// Separate from tellCore(), so that a change of the luminance mode doesn't send all other options
// again.
void tellLuminance(const ProgramOptions& options)
{
    MP_UI_SetLuminanceFlags(options.luminancePerPixel ? LuminanceFlag::PerPixel : 0);
    MP_UI_SetLuminanceWeights(float(options.red), float(options.green), float(options.blue));
}

void tellCore(const ProgramOptions& options)
{
    const auto position = [](int value, SliderRange range) { return relativeValue(range.low, range.high, value); };
    MP_UI_SetDisplayGamma(float(options.gamma));
    // With a graphics card no mode is forced; without one the core is held to the CPU.
    MP_UI_SetCalcForceMode(options.openCL ? MP_CALCMODE_NONE : MP_CALCMODE_CPU);
    MP_UI_SetCompressionLevel(options.compression);
    MP_UI_SetUndoSave(options.undoSave);
    MP_UI_SetPreviewSize(float(options.previewSize));
    MP_UI_SetPreviewMode(options.previewSizing);
    // A position of 0 gives 0.25 to the power of 1.464, about 0.13, and a position of 1 gives 1,
    // so the lowest setting still leaves some quality.
    MP_UI_SetQuality(std::pow(0.75f * position(options.quality, OptionRange::quality) + 0.25f, 1.464f));
    MP_UI_SetKernelExponent(kernelExponent(options.superquadric));
    MP_UI_SetSampleRate(sampleRates[size_t(options.sampleRate)]);
    MP_UI_SetHDRBlurMode(options.blurMode);
    // The exponent falls as the slider rises: position 0 gives 4, the middle 2.125 and position 1
    // gives 0.25.
    MP_UI_SetHDROptimizeExponent((1 - position(options.optimize, OptionRange::optimize)) * 3.75f + 0.25f);
    tellLuminance(options);
}

QString existingFolder(const QString& path)
{
    return isFolderThere(path) ? path : QString();
}

} // namespace

int largestFreeSpace()
{
    // The drive is asked once per run. The limits turn an unknown size of -1 into 1 and keep large
    // values within the range of int.
    static const int size = int(std::clamp(driveSize(), 1.0, 1e9));
    return size;
}

int freeSpaceToKeep()
{
    // 500 gigabytes give 50; 5 gigabytes would give 0 by whole division and therefore give 1.
    return std::max(largestFreeSpace() / 10, 1);
}

QString ProgramOptions::getProjectFolder() const
{
    return existingFolder(projectFolder);
}
QString ProgramOptions::getSeriesFolder() const
{
    return existingFolder(seriesFolder);
}
QString ProgramOptions::getSingleImageFolder() const
{
    return existingFolder(singleImageFolder);
}
QString ProgramOptions::getResultFolder() const
{
    return existingFolder(resultFolder);
}
QString ProgramOptions::getPresetFolder() const
{
    return existingFolder(presetFolder);
}

QString ProgramOptions::validatedExecutablePath(int editor, bool mayBeAsleep) const
{
    const QFileInfo program(editors[size_t(editor)]);
    // The order matters: the first test needs just the text of the path, and isFile(), which goes
    // to the drive, is reached when the folder has been found there.
    const bool isThere = program.isAbsolute() && isFolderThere(program.path(), mayBeAsleep) && program.isFile();
    return isThere && program.isExecutable() ? program.filePath() : QString();
}

QString ProgramOptions::getEditorName(int editor)
{
    // The names are just marked for translation here and translated at each call, so they follow a
    // change of language. `editor` must be from 0 to 3.
    static const char* const names[editorCount] = {
        QT_TRANSLATE_NOOP("HDROptionsWindow", "Bildbearbeiter"),
        QT_TRANSLATE_NOOP("HDROptionsWindow", "Bildbearbeiter CS6"),
        QT_TRANSLATE_NOOP("HDROptionsWindow", "Bildbearbeiter LR4"),
        QT_TRANSLATE_NOOP("HDROptionsWindow", "Bildbearbeiter ELE11"),
    };
    return QCoreApplication::translate("HDROptionsWindow", names[editor]);
}

QString ProgramOptions::exportName(const QString& name) const
{
    QStringList parts = {exportPrefix, name, exportSuffix};
    // Without this an empty prefix or suffix would leave a stray "_". With no prefix and the
    // suffix "Lumetra", "photo" becomes "photo_Lumetra".
    parts.removeAll(QString());
    return parts.join('_');
}

int ProgramOptions::getUndoAmount() const
{
    constexpr int unlimited = 0x7FFFFFF, amounts[] = {1, 5, 10, 20, 50, unlimited};
    // undoAmount is an index from 0 to 5, as the count of 6 in storedOptions() demands: 2 means 10
    // steps, and the default 5 means no limit.
    return amounts[undoAmount];
}

const ProgramOptions& programOptions()
{
    return current;
}

void loadProgramOptions()
{
    // Starts from the defaults, so an option that reading leaves alone keeps its default. Applying
    // then also writes the settled record back to the file.
    ProgramOptions stored;
    readOptions(optionsFile(), storedOptions(stored));
    applyProgramOptions(stored);
}

bool applyProgramOptions(const ProgramOptions& chosen)
{
    current = chosen;
    settle(current);
    tellCore(current);
    return writeOptions(optionsFile(), storedOptions(current));
}

void setLuminanceMode(bool automatic, bool perPixel)
{
    current.luminanceAuto = automatic;
    current.luminancePerPixel = perPixel;
    // Automatic mode makes settle() choose the linear preset and its weights, so the core needs
    // the weights as well as the flag.
    settle(current);
    tellLuminance(current);
}

void setExternalEditorIndex(int editor)
{
    // An index outside the list is ignored and the former editor stays in use.
    if (editor >= 0 && editor < ProgramOptions::editorCount)
        current.editor = editor;
}

void setDefaults(ProgramOptions& options, OptionsPage page)
{
    ProgramOptions defaults;
    // Both tables have the same order, so entry i means the same option in each. Setting a value
    // in `to` writes into `options`; entries of other pages are skipped.
    const StoredOptions from = storedOptions(defaults), to = storedOptions(options);
    for (size_t i = 0; i < to.size(); ++i)
        if (to[i].page == page)
            to[i].value.set(from[i].value.get());
}

bool changesPictures(const ProgramOptions& before, const ProgramOptions& after)
{
    // Copies, because storedOptions() takes a record that it may change; here the values are just
    // read.
    ProgramOptions a = before, b = after;
    // These three belong to the program page, which the loop below passes over, yet they change
    // how pictures look.
    if (a.gamma != b.gamma || a.previewSize != b.previewSize || a.previewSizing != b.previewSizing)
        return true;
    const StoredOptions first = storedOptions(a), second = storedOptions(b);
    for (size_t i = 0; i < first.size(); ++i)
        if (first[i].page == CalculationPage && first[i].value.get() != second[i].value.get())
            return true;
    return false;
}

float kernelExponent(int superquadric)
{
    const SliderRange range = OptionRange::superquadric;
    // At the upper end of the slider the product is 0, and the lower limit of 0.01 keeps the
    // exponent positive.
    return std::max((1 - relativeValue(range.low, range.high, superquadric)) * 7, 0.01f); // a square at most
}

void takePresetWeights(ProgramOptions& options)
{
    // Translates the preset's number into the core's, where 2 and 3 are swapped. The entry for own
    // weights is a mere placeholder, since the function returns before using it.
    constexpr int corePresets[] = {0, 1, 3, 2};
    if (options.luminancePreset == ProgramOptions::OwnWeights)
        return;
    float red = 0, green = 0, blue = 0;
    MP_UI_GetLuminancePreset(corePresets[options.luminancePreset], &red, &green, &blue);
    options.red = valueAt(0, 100, red);
    options.green = valueAt(0, 100, green);
    options.blue = valueAt(0, 100, blue);
}

QString fileNamePart(QString text)
{
    static const QString allowed =
        QStringLiteral("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-+()_ ");
    // The length stays the same, as each character is replaced by one "_": "süd/1" becomes
    // "s_d_1". Letters with accents are not in the list either.
    for (QChar& character : text)
        if (!allowed.contains(character))
            character = '_';
    return text;
}
