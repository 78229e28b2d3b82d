// Stacks photos as the program does after "Fotos laden", without a window, and tells how long each phase took:
//
//   stack_series --output RESULT.tif [--depth DEPTH.tif] [--no-align] IMAGE...
//
// --aligned FOLDER also writes each photo there as it lies after aligning, under its own name and as bright as it
// was taken. --output may then be missing.

#include "core/progress.h"
#include "core/start_up.h"
#include "core/stopwatch.h"
#include "model/files/image_writer.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/import_options.h"
#include "postprocessing/stacking/fusion_operators.h"
#include "ui/options/program_options.h"
#include "ui/program_state.h"

#include <array>
#include <QCommandLineParser>
#include <QCoreApplication>
#include <QDir>
#include <QFileInfo>
#include <QSaveFile>
#include <QThread>
#include <unistd.h>

namespace {

// Follows the progress messages of the calculation: each phase begins with one.
class PhaseClock : public ProgressReceiver
{
public:
    // In the order in which the phases follow each other: enter() compares the values, and the
    // names in print() are listed in the same order. phaseCount also serves as the state after the
    // last phase.
    enum Phase { Load, Align, Exposure, Weights, Merge, Finish, Depth, Save, phaseCount };

    PhaseClock() { listenToProgress(this, 1); }

    void receive(const SMessage& message, float) override
    {
        constexpr struct
        {
            int phase;
            float progress;
            Phase begins;
        } signs[] = {{PhaseAlign, 0, Align},    {PhaseOptimize, 0, Exposure}, {PhaseStack, 0, Weights},
                     {PhaseStack, 0.7f, Merge}, {PhaseStack, 0.85f, Finish},  {PhaseStack, 0.9f, Depth}};
        // One message may match several rows: stacking at 0.87 matches Weights, Merge and Finish.
        // Those already reached are ignored by enter(), and one that was skipped is entered and
        // left at once with about 0 ms. This needs the rows to stand in the order of the phases.
        for (const auto& sign : signs)
            if (message.phase == sign.phase && message.progress >= sign.progress)
                enter(sign.begins);
        // Errors are collected here and do not stop anything; main() looks at them once loading
        // has returned.
        if (message.type == ProgressError)
            m_Errors << message.text;
    }
    void setTitle(const QString&) override {}
    void finish() override {}

    // Books the time since the last change on the phase that ends, then starts the clock again for
    // the new one.
    void enter(Phase phase)
    {
        // Messages repeat while a phase goes on, and they match the rows of earlier phases too.
        // Without this test they would set the clock back to a phase that is over.
        if (phase <= m_Phase)
            return;
        m_Times[m_Phase] += MP_getElapsedSince(m_Start);
        m_Start = MP_getTime();
        m_Phase = phase;
    }

    void print(FILE* out)
    {
        // Closes the phase that is still running, or its time would be lacking. Saving therefore
        // has to be finished before print() is called.
        enter(phaseCount);
        constexpr const char* names[phaseCount] = {"load",  "align",  "exposure", "weights",
                                                   "merge", "finish", "depth",    "save"};
        double total = 0;
        for (int i = 0; i < phaseCount; ++i) {
            std::fprintf(out, "%s %.1f ms\n", names[i], m_Times[size_t(i)]);
            total += m_Times[size_t(i)];
        }
        std::fprintf(out, "total %.1f ms\n", total);
    }

    const QStringList& errors() const { return m_Errors; }

private:
    Phase m_Phase = Load;
    double m_Start = MP_getTime();
    std::array<double, phaseCount + 1> m_Times{};
    QStringList m_Errors;
};

// As this never returns, callers may go on as if their check had passed: checkedFormat() uses its
// iterator without another test.
[[noreturn]] void fail(const QString& message)
{
    std::fprintf(stderr, "stack_series: %s\n", qPrintable(message));
    std::exit(1);
}

// Told before the calculation: it may take minutes.
const PictureFormat& checkedFormat(const QString& path)
{
    // Only the last suffix counts, in any case: "night.stack.TIF" is looked up as "tif".
    const QString extension = QFileInfo(path).suffix().toLower();
    const auto format = std::ranges::find(pictureFormats(), extension, &PictureFormat::extension);
    if (format == pictureFormats().end())
        fail("no format for " + path);
    // A QSaveFile replaces its target only when it is committed. Opening it and letting it go
    // tests whether the place can be written and leaves an existing file as it was.
    if (QSaveFile file(path); !file.open(QIODevice::WriteOnly))
        fail("cannot write " + path + ": " + file.errorString());
    return *format;
}

} // namespace

int main(int argc, char** argv)
{
    const QCoreApplication application(argc, argv);
    QCommandLineParser options;
    options.addOptions(
        {{"output", {}, "file"}, {"depth", {}, "file"}, {"no-align", {}}, {"aligned", {}, "folder"}});
    if (!options.parse(QCoreApplication::arguments()))
        fail(options.errorText());
    const QStringList photos = options.positionalArguments();
    const QString output = options.value("output"), depth = options.value("depth"),
                  aligned = options.value("aligned");
    if (photos.isEmpty() || (output.isEmpty() && aligned.isEmpty()))
        fail(
            "usage: stack_series --output RESULT.tif [--depth DEPTH.tif] [--aligned FOLDER] [--no-align] IMAGE...");
    if (!aligned.isEmpty() && !QDir().mkpath(aligned))
        fail("cannot make the folder " + aligned);
    // The format of the aligned photos, and a stand-by for the two references below, which must
    // refer to something even if their path is empty; nothing is written with them then.
    const PictureFormat& tiff = pictureFormats().front();
    const PictureFormat& format = output.isEmpty() ? tiff : checkedFormat(output);
    const PictureFormat& depthFormat = depth.isEmpty() ? tiff : checkedFormat(depth);

    // The phases have standard output for themselves.
    FILE* const out = fdopen(dup(STDOUT_FILENO), "w");
    // The duplicate had to be made first, as it keeps the way to the real standard output. From
    // here on, whatever else is printed there goes to standard error, so the line with the total
    // stays the last one for a program that reads it.
    dup2(STDERR_FILENO, STDOUT_FILENO);
    MP_UI_Init("", QThread::idealThreadCount());
    loadProgramOptions();
    getProgramState()->m_bPreviewMode = false;

    CExposureSeries series;
    // With --aligned the exposures are not evened out, so that the photos keep their own
    // brightness. This holds for the stack too if both are asked for.
    ImportOptions import;
    import.align = !options.isSet("no-align");
    import.evenExposure = aligned.isEmpty();
    series.m_Import = importSettings(import);
    series.m_Luminance = luminanceSettings(programOptions());
    const FusionPreset& fusion = fusionPresets()[defaultFusionPreset];
    series.m_sKernel = fusionOperators()[size_t(fusion.row)].kernel;
    // Each value of the preset goes to the first place of the parameter row with the same index.
    for (size_t i = 0; i < fusion.values.size(); ++i)
        series.m_fParameters[i][0] = fusion.values[i];
    series.m_Stacking.weighedBlackWhite = false; // new tones would hide how sharp the stack is

    // Its construction starts the clock, so it comes after the options and settings, whose time
    // would otherwise count as loading.
    PhaseClock clock;
    series.loadImages(photos);
    if (!clock.errors().isEmpty())
        fail(clock.errors().join('\n'));

    // No progress message announces this phase, so it is entered by hand.
    clock.enter(PhaseClock::Save);
    const PictureFileOptions uncompressed{.tiffCompression = 0};
    const PictureView result = series.full();
    // Null if the series has no depth map; with --depth that ends the program just as a failed
    // write does.
    const uint16_t* const depthMap = series.m_pDepthMap.get();
    if (!depth.isEmpty() &&
        !(depthMap &&
          writePicture(depth, depthFormat, bitmapOfDepthMap(depthFormat, result.width, result.height, depthMap),
                       uncompressed)))
        fail("cannot write " + depth);
    for (const auto& photo : series.m_Exposures) {
        if (aligned.isEmpty())
            break;
        const PictureView picture = photo->full();
        // The complete base name drops only the last suffix: "img.1.jpg" becomes "img.1.tif".
        const QString path = aligned + '/' + QFileInfo(photo->m_sFileName).completeBaseName() + ".tif";
        if (!writePicture(path, tiff, bitmapOfPicture(tiff, picture.width, picture.height, picture.pixels),
                          uncompressed))
            fail("cannot write " + path);
    }
    if (!output.isEmpty() &&
        !writePicture(output, format, bitmapOfPicture(format, result.width, result.height, result.pixels),
                      uncompressed, originOf(series)))
        fail("cannot write " + output);
    clock.print(out);
    return 0;
}
