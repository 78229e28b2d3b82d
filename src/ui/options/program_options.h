#pragma once

// What the user has chosen for the whole program. The options window edits a copy of this record; everybody else
// reads it. It belongs to the GUI thread: workers get copies.

#include "ui/options/stored_options.h"

#include <array>

int largestFreeSpace(); // gigabytes: the drive with the user's settings; 1 when its size is unknown
int freeSpaceToKeep();  // a tenth of that, at least 1

struct ProgramOptions
{
    // Where file dialogs start; empty: where the last one was
    QString projectFolder, seriesFolder, singleImageFolder, resultFolder, presetFolder;

    // Pictures for other programs
    static constexpr int editorCount = 4;
    std::array<QString, editorCount> editors; // paths of programs
    int editor = 0;                           // the one in use
    int exportFormat = 2;                     // 8-bit TIFF, JPEG, 16-bit TIFF
    bool exportToSource = true;               // beside the photos, named with:
    QString exportPrefix, exportSuffix = "Lumetra";

    // Program
    double gamma = 2.2; // of float pictures
    bool gammaView = false;
    bool openCL = false; // no choice of the user: true when the program has found a graphics card
    int compression = 1;
    bool undoSave = true;
    int undoAmount = 5; // entry of a list, see getUndoAmount()
    int undoFreeSpace = freeSpaceToKeep();
    double previewSize = 1.0; // megapixels
    enum { BySize, ViewSize, Fast };
    int previewSizing = BySize; // how large previews are; whether there are any is the preview switch

    // Calculation. Sliders hold their values, here in percent.
    int quality = 100, superquadric = 50;
    int sampleRate = 1; // entry of sampleRates
    int blurMode = 2;
    int optimize = 0;
    bool luminanceAuto = true, luminancePerPixel = false;
    enum { OwnWeights, LinearWeights, SDTVWeights, HDTVWeights };
    int luminancePreset = LinearWeights;
    int red = 33, green = 33, blue = 33;

    // Files of results
    int jpegQuality = 95;
    bool jpegProgressive = false, jpegOptimize = false;
    int tiffCompression = 3; // none, Packbits, Deflate, LZW
    int pngCompression = 2;  // none, fast, normal, best
    bool pngInterlace = false;

    // Not to be chosen
    static constexpr int firstDisplay = 1; // after loading: finishing, not stacking
    static constexpr bool safetyQuestions = true;
    static constexpr bool autoUndoRaw = false, autoUndoPainter = false, autoUndoSensor = false;
    static constexpr bool imagePreparation = true; // the import window comes before photos load

    bool operator==(const ProgramOptions&) const = default;

    // Folders that are there now. Empty is a folder that was not chosen or whose drive is not plugged in.
    QString getProjectFolder() const;
    QString getSeriesFolder() const;
    QString getSingleImageFolder() const;
    QString getResultFolder() const;
    QString getPresetFolder() const;

    // Empty when there is no such program, or its drive doesn't answer.
    QString validatedExecutablePath(int editor, bool mayBeAsleep = true) const;
    QString getSelectedEditorPath() const { return validatedExecutablePath(editor); }
    static QString getEditorName(int editor);
    QString exportName(const QString& name) const; // with prefix and suffix
    int getUndoAmount() const;                     // steps to keep
};

namespace OptionRange {
constexpr SliderRange compression{0, 5}, quality{1, 200}, superquadric{1, 100}, optimize{-100, 100}, weight{0, 100},
    jpegQuality{10, 100};
}
inline constexpr std::array sampleRates{0.45f, 0.65f, 1.0f, 1.7f, 2.5f, 3.9f};

const ProgramOptions& programOptions();
void loadProgramOptions();                              // at start: from the file into record and core
bool applyProgramOptions(const ProgramOptions& chosen); // into record, core and file; false: not stored

// Into record and core. The file gets them when options are applied the next time.
void setLuminanceMode(bool automatic, bool perPixel);
void setExternalEditorIndex(int editor);

enum OptionsPage { ProgramPage, ExportPage, CalculationPage, FileFormatPage };
void setDefaults(ProgramOptions& options, OptionsPage page);

// Whether pictures calculated with one set of options look different with the other.
bool changesPictures(const ProgramOptions& before, const ProgramOptions& after);

// What the core makes of these sliders.
float kernelExponent(int superquadric);

// The weights of a luminance preset as the sliders show them; own weights stay.
void takePresetWeights(ProgramOptions& options);

// The text with "_" for each character that doesn't belong into the name of a file.
QString fileNamePart(QString text);
