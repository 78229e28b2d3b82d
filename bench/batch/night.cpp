// What a night of batch processing depends on: how fast a folder is read and its photos are matched, and that the
// process doesn't grow from series to series.

#include "batch/batch_run.h"
#include "batch/folder_scan.h"
#include "batch/grouping.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "fusion/alignment/level_map.h"
#include "model/photo/batch_exposure.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/stacking/fusion_operators.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/scene_files.h"
#include "support/temporary_home.h"
#include "ui/program_state.h"

#include <fstream>
#include <future>
#include <QApplication>
#include <QDir>
#include <QThread>
#include <unistd.h>

// Three measurements run one after another: a folder of twelve JPEGs is read through FolderScan
// into a Grouping, one candidate is matched against 100 series held in memory, and a batch of 40
// series runs while resident memory is sampled as each one passes. The first two time a short
// route against a long one, keep the fastest round of each and report the ratio; the last compares
// two memory readings. main sets up the application and the engine before any of them, and both
// folders lie beneath its temporary home.
static void scanning(const QString& folder)
{
    QDir().mkpath(folder);
    const QString first = writePhoto(folder + "/0.jpg", seen(makeScene(2000, 1333).sharp, 6000, 4000, {1 / 3.}));
    for (int i = 1; i < 12; ++i)
        QFile::copy(first, folder + QString("/%1.jpg").arg(i));

    // Each pass gets a new Grouping, so no pass meets the photos of an earlier one. quit has no
    // effect on a loop that isn't running yet, so finished has to arrive after exec has begun.
    const auto scan = [&](const FolderScan::Reader& read) {
        FolderScan scan;
        Grouping grouping;
        QEventLoop loop;
        QObject::connect(&scan, &FolderScan::photoRead, [&](SmallPhoto& photo) { grouping.add(photo, {}); });
        QObject::connect(&scan, &FolderScan::finished, &loop, &QEventLoop::quit);
        scan.start({folder}, read);
        loop.exec();
    };
    // The size is given as a constant, which holds because the twelve files are copies of one
    // photo written at 6000 x 4000.
    const auto readWhole = [](const QString& path) {
        return SmallPhoto{path, loadPhoto(path, false, {}).pixels, {6000, 4000}};
    };
    double small = 1e9, whole = 1e9;
    for (int i = 0; i < 2; ++i) {
        keepFastest(small, [&] { scan([](const QString& path) { return loadSmallPhoto(path, false); }); });
        keepFastest(whole, [&] { scan(readWhole); });
    }
    report("scan of 12 JPEGs of 24 megapixels: %.0f ms, decoded whole %.0f ms: %.1f times (at least 4)\n", small,
           whole, whole / small);
}

static void matching()
{
    // The spelt-out return type turns the pointer to CExposureBatch into one to CExposure; without
    // it the lambda would return the derived type.
    const auto photoOf = [](int scene, int number) -> std::unique_ptr<CExposure> {
        auto photo = std::make_unique<CExposureBatch>();
        photo->setImageFile("photo.jpg", QSize(320, 240));
        photo->takeBitmap(toBitmap(scenePhoto(scene, number)), -1, {}, {.automatic = false});
        return photo;
    };
    std::vector<CExposureSeries> list(100);
    for (int scene = 0; scene < 100; ++scene)
        for (int i = 0; i < 10; ++i) {
            auto photo = photoOf(scene, i);
            list[size_t(scene)].appendExposure(photo);
        }
    // The series hold the numbers 0 to 9 of each scene, so number 11 of scene 50 has a series to
    // belong to but repeats none of its photos.
    const auto candidate = photoOf(50, 11);
    const auto [pixels, width, height] = candidate->preview();

    // Builds the candidate's map anew for every series and compares it with each photo's preview.
    // The score is the root of the mean over the photos; the fixed 10 is right only while each
    // series above gets ten.
    const auto withRebuiltMaps = [&](const CExposureSeries& series) {
        std::vector<uint8_t> map(size_t(width) * height), other(map.size()), spare(map.size());
        MP_calcLevelMap(pixels, map.data(), width, height);
        MP_blurLevelMap(2, width, height, map.data(), spare.data());
        double sum = 0;
        for (const auto& photo : series.m_Exposures)
            sum +=
                MP_compareLevelMaps(map.data(), spare.data(), other.data(), photo->m_pPreview.get(), width, height);
        return float(std::sqrt(sum / 10));
    };
    std::vector<float> keptScores(list.size()), rebuiltScores(list.size());
    double kept = 1e9, rebuilt = 1e9;
    for (int i = 0; i < 3; ++i) {
        keepFastest(kept, [&] {
            std::ranges::transform(list, keptScores.begin(),
                                   [&](const auto& series) { return series.matchBatchSequence(*candidate); });
        });
        keepFastest(rebuilt, [&] { std::ranges::transform(list, rebuiltScores.begin(), withRebuiltMaps); });
    }
    // The scores are compared for exact equality, so even a rounding difference in one of the 100
    // prints OTHER.
    report("matching against 100 series: %.1f ms, with rebuilt maps %.1f ms: %.1f times (at least 10), %s scores\n",
           kept, rebuilt, rebuilt / kept, keptScores == rebuiltScores ? "the same" : "OTHER");
}

// The second number in statm counts resident pages: 25600 pages of 4096 bytes give 100 MB. If the
// file can't be read, the result is 0.
static double residentMegabytes()
{
    long size = 0, resident = 0;
    std::ifstream("/proc/self/statm") >> size >> resident;
    return double(resident) * getpagesize() / 1048576;
}

static void growth(const QString& folder)
{
    QDir().mkpath(folder);
    BatchJob job;
    std::vector<QStringList> kinds(5); // of several sizes, which is what leaves gaps in the heap
    for (int kind = 0; kind < 5; ++kind)
        for (int i = 0; i < 4; ++i)
            kinds[size_t(kind)] << writePhoto(folder + QString("/%1_%2.jpg").arg(kind).arg(i),
                                              scenePhoto(kind, i, 800 + 90 * kind, 600 + 50 * kind));
    // The kinds take turns, so each comes eight times. The 20th and the 40th series have the
    // indices 19 and 39, both of kind 4, so the two readings follow photos of the same size.
    for (size_t i = 0; i < 40; ++i)
        job.series.push_back({"result", kinds[i % kinds.size()]});
    job.target = folder;
    job.recipe.kernel = kernelOf(fusionPresets()[defaultFusionPreset]);
    job.recipe.parameters = parametersOf(fusionPresets()[defaultFusionPreset]);
    job.recipe.chain.emplace().m_vOperators = {
        OperatorCatalogue::instance().defaultEntry("MP_calcPixelLocalContrast")};

    MP_UI_SetBatchMode(1);
    getProgramState()->m_bPreviewMode = false;
    BatchRun run(job);
    std::vector<double> resident;
    // Without a receiver object the lambda runs directly in the thread that emits the signal. The
    // readings are used only after get has returned, and indices 19 and 39 need one reading per
    // series.
    QObject::connect(&run, &BatchRun::seriesPassed, [&] { resident.push_back(residentMegabytes()); });
    // The run has a thread of its own while this one blocks in get and handles no events.
    const auto outcomes = std::async(std::launch::async, &BatchRun::run, &run).get();
    report("%d series saved; resident after the 20th %.0f MB, after the 40th %.0f MB: %.2f times (at most 1.05)\n",
           int(std::ranges::count(outcomes, BatchRun::Saved)), resident[19], resident[39],
           resident[39] / resident[19]);
}

int main(int argc, char** argv)
{
    // Qt chooses its platform plugin when the application is constructed, so this has to come
    // before it.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const TemporaryHome home;
    QApplication application(argc, argv);
    MP_UI_Init("", QThread::idealThreadCount()); // which also sets up the heap
    MP_UI_SetTimingLog(0);
    scanning(home.path() + "/large");
    matching();
    growth(home.path() + "/night");
}
