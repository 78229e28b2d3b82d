// Undo points of twenty photos with sensor noise: the first one against zlib, a second one after an edit of the
// chain against the first, and going back to the first.

#include "core/settings.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/document/undo_store.h"
#include "mainwindow/main_window.h"
#include "model/files/undo_folders.h"
#include "model/series/cache_files.h"
#include "model/series/image_jobs.h"
#include "postprocessing/dock/operator_library.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/series_of_pictures.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"
#include "ui/options/program_options.h"
#include "ui/windows/welcome_window.h"
#include "views/photos/exposure_dock.h"

#include <QApplication>
#include <QSaveFile>
#include <random>

namespace {

// Makes twenty noisy copies of one scene, then times writing them with zlib, setting two undo
// points and going back to the first. withNoise adds two random numbers from 0 to 511 and takes
// off 511, so that a value moves by -511 to 511, mostly little, and is then clamped to 16 bits.
// The steps build on one another: the second point needs the first one and a changed chain, and
// loading comes after both.
Picture withNoise(Picture picture, unsigned seed)
{
    std::minstd_rand random(seed);
    for (uint16_t& value : picture.pixels)
        value = uint16_t(std::clamp(value + int(random() % 512 + random() % 512) - 511, 0, 65535));
    return picture;
}

void writeWithZlib(const CExposureSeries& series, const QString& folder)
{
    CThreadGroup group(0);
    // Each job has its own copy of i, since the loop may have moved on when the job runs. What it
    // holds by reference lives until runAll is done.
    for (size_t i = 0; i < series.m_Exposures.size(); ++i)
        group.addJob([&, i] {
            // The encoding gets the pixels of a copy, so that the series stays as it is for the
            // undo points.
            Picture copy = toPicture(series.m_Exposures[i]->full());
            MP_encodeBlockDCT(copy.pixels.data(), copy.width, copy.height, SplitBytes);
            QSaveFile file(folder + '/' + QString::number(i));
            file.open(QIODevice::WriteOnly);
            // The size is in bytes: two for each 16-bit value.
            file.write(qCompress(reinterpret_cast<const uchar*>(copy.pixels.data()),
                                 qsizetype(copy.pixels.size() * 2), MP_UI_GetCompressionLevel()));
            // QSaveFile writes to a temporary file, and only commit gives it its final name.
            // Without this call the data would be discarded.
            file.commit();
        });
    group.runAll();
}

// The first line of this Linux file holds a name and a number, the bytes that the process has got
// from read calls, whether from the disk or from the cache. Mapped files don't count. If the file
// can't be opened, the result is 0.
double bytesRead()
{
    QFile counters("/proc/self/io");
    counters.open(QIODevice::ReadOnly);
    return counters.readLine().split(' ').value(1).toDouble();
}

} // namespace

int main(int argc, char** argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const TemporaryHome home;
    QApplication application(argc, argv);
    HDRMainWindow window;
    ProgramOptions options = programOptions();
    options.undoFreeSpace = 1;
    applyProgramOptions(options);
    HDRWelcomeWindow::saveShowAlways(false);
    window.show();

    CExposureSeries& series = window.m_pDocuments->createSeries();
    const Picture scene = testPhoto(3000, 2000, 0);
    for (unsigned i = 1; i <= 20; ++i)
        addPictures(series, {withNoise(scene, i)});
    window.m_pExposures->setSeries(&series, false);
    window.m_pCalculation->recalculate();

    UndoStore& store = *window.m_pUndoStore;
    double zlib = 1e9, first = 1e9, second = 1e9, loading = 1e9;
    keepFastest(zlib, [&] { writeWithZlib(series, home.path()); });
    // Run once only: a repetition would meet a point that already holds these photos.
    keepFastest(first, [&] { store.setUndo(); });
    emit window.findChild<OperatorLibrary*>()->operatorChosen("MP_calcPixelNegative");
    keepFastest(second, [&] { store.setUndo(); });
    const double before = bytesRead();
    keepFastest(loading, [&] { store.loadLevel(0); });
    // The counter only grows, so the difference is what was read since before. The sizes are
    // brought to megabytes, and both - one is what the second point adds.
    const double read = bytesRead() - before, one = undoStoreSize(1) * 1024, both = undoStoreSize(2) * 1024;

    report("first point %.0f ms, with zlib %.0f ms: %.2f (at most 0.5)\n", first, zlib, first / zlib);
    report("second point %.0f ms: %.3f of the first (at most 0.1); %.2f MB beside %.0f MB\n", second,
           second / first, both - one, one);
    report("going back %.0f ms with its calculation; it reads %.1f MB, a photo has %.1f MB\n", loading,
           read / 1048576, one / 20);
    window.m_pDocuments->setModified(false);
}
