/*
 * Runs whole batches on small photo series in a temporary folder and compares outcomes, log lines
 * and the files left behind. A fixture prepares a job that stacks each series and then applies a
 * negative; the tests add series, break some of them through an operator observer, a full disk or
 * a small memory budget, and run the batch in a worker thread. A snapshot of the folder taken
 * before is set against one taken after, so a lost, changed or forgotten file shows up. The
 * remaining tests cover moving by copy and the text for the time left.
 */
#include "batch/batch_run.h"
#include "batch/resorting.h"
#include "core/dispatcher.h"
#include "core/machine_room.h"
#include "core/settings.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/stacking/fusion_operators.h"
#include "support/full_disk.h"
#include "support/scene_files.h"
#include "support/shown_messages.h"
#include "ui/program_state.h"

#include <future>
#include <gtest/gtest.h>
#include <QDirIterator>
#include <QScopedValueRollback>
#include <QTemporaryDir>

namespace {

using Outcomes = std::vector<BatchRun::Outcome>;
using enum BatchRun::Outcome;

// The operator observer, the settings and the memory budget outlive a single run, so whatever a
// test changes must be set back before the next one.
struct Night : testing::Test
{
    const ScopedSetting<int> batch{MP_UI_GetBatchMode, MP_UI_SetBatchMode, 1};
    const QScopedValueRollback<bool> previews{getProgramState()->m_bPreviewMode, false};
    QTemporaryDir folder;
    ShownMessages log;
    BatchJob job;

    Night()
    {
        job.target = folder.path();
        job.format = pictureFormats()[1];
        job.recipe.kernel = kernelOf(fusionPresets()[defaultFusionPreset]);
        job.recipe.parameters = parametersOf(fusionPresets()[defaultFusionPreset]);
        job.recipe.import.shift = job.recipe.import.zoom = false;
        // The negative serves as the look of the batch. Its name lets an observer tell the look
        // from the stacking.
        job.recipe.chain.emplace().m_vOperators = {
            OperatorCatalogue::instance().defaultEntry("MP_calcPixelNegative")};
    }
    // Observers capture local variables of a test by reference, so none may stay behind once the
    // test body has ended.
    ~Night() override { observeOperators({}); }

    void addSeries(const QString& title, int photos = 2)
    {
        // The number of series so far selects the scene, which gives each series other pictures.
        // The photos are numbered from 9, as in "first-9.jpg" and "first-10.jpg", so their names
        // do not sort by length.
        job.series.push_back({title, writeScene(folder.filePath(title + "-"), int(job.series.size()), photos)});
    }
    // The caller blocks until the run has ended. Slots connected without a receiver object
    // therefore run in the worker, while the test's thread waits.
    static Outcomes inWorker(BatchRun& run) { return std::async(std::launch::async, &BatchRun::run, &run).get(); }
    static Outcomes inWorker(BatchRun&& run) { return inWorker(run); }

    QMap<QString, QByteArray> files() const
    {
        QMap<QString, QByteArray> contents;
        // Hidden files are included, so a temporary file that was left behind is noticed too.
        for (QDirIterator each(folder.path(), QDir::Files | QDir::Hidden, QDirIterator::Subdirectories);
             each.hasNext();)
            if (QFile file(each.next()); file.open(QIODevice::ReadOnly))
                contents[QDir(folder.path()).relativeFilePath(file.fileName())] = file.readAll();
        return contents;
    }
};

TEST_F(Night, NoSeriesStopsTheOthersAndNoFileIsReplaced)
{
    for (const char* const title :
         {"first", "gone", "unstacked", "failing", "throwing", "full", "unsharp", "unchecked", "last"})
        addSeries(title);
    // Each series meets another trouble, by index: 1 has no readable photo, 2 fails in stacking, 3
    // and 4 in the look, 5 on a full disk, 6 in sharpening, and 7 is not checked. The last has one
    // missing photo beside two good ones and must still be saved.
    job.series[1].files = {folder.filePath("nothing.jpg")};
    job.series[7].isChecked = false;
    job.series[8].files << folder.filePath("missing.jpg");
    job.series[8].title = "first-9"; // a photo has this name
    job.omissions["/photos/cut.jpg"] = {"Die Datei ist leer."};
    // With "first-9.jpg" and "first-9_0.jpg" both taken, the result of the last series has to
    // become "first-9_1.jpg".
    QFile::copy(job.series[0].files[0], folder.filePath("first-9_0.jpg"));
    const auto before = files();

    BatchRun run(job);
    std::atomic<int> current = 0;
    std::optional<FullDisk> full;
    QObject::connect(&run, &BatchRun::seriesPassed, [&](int index) {
        // The signal names the series just passed, so the next one is index + 1. After series 4
        // the disk shrinks for series 5, and the following signal lifts that again.
        current = index + 1;
        full.reset();
        if (current == 5)
            full.emplace(2000);
    });
    // A returned code takes the place of the operator's result, while an empty one lets the
    // operator run as usual.
    observeOperators([&](const OperatorRun& call) -> std::optional<int> {
        const bool isLook = QByteArray(call.name).endsWith("Negative");
        if ((current == 2 && call.name == job.recipe.kernel) || (current == 3 && isLook) ||
            (current == 6 && QByteArray(call.name).endsWith("Sharpen")))
            return MP_OUTOFMEMORY;
        if (current == 4 && isLook)
            throw std::bad_alloc();
        return {};
    });
    EXPECT_EQ((Outcomes{Saved, Failed, Failed, Failed, Failed, Failed, Failed, LeftOut, Saved}), inWorker(run));
    EXPECT_EQ(QStringList({"/photos/cut.jpg", folder.filePath("missing.jpg"), folder.filePath("nothing.jpg")}),
              run.omissions().keys());

    // The tally counts to 8 and not 9, because the unchecked series is no part of the work.
    for (const char* const line :
         {"gone: Belichtungsreihe konnte nicht", "unstacked: Der Stack", "failing: Die Voreinstellung",
          "throwing: Zu wenig", "Das Laufwerk ist voll.", "full: Die Datei",
          "missing.jpg: ", "cut.jpg: Die Datei ist leer.", "unsharp: Der Stack", "2/8 abgeschlossen"})
        EXPECT_EQ(1, log.count(line)) << line << " in\n" << log.all();
    // Once the two results are taken out, the folder must equal the snapshot byte for byte, so
    // failed series leave no partial file.
    auto after = files();
    for (const char* const name : {"first.jpg", "first-9_1.jpg"}) {
        EXPECT_EQ(320, readPicture(folder.filePath(name)).width) << name;
        after.remove(name);
    }
    EXPECT_EQ(before.keys(), after.keys());
    EXPECT_TRUE(before == after);
}

TEST_F(Night, AStopLetsTheRunningSeriesEnd)
{
    addSeries("a");
    addSeries("b");
    BatchRun run(job);
    // The stop comes from within the first operator, in the middle of series "a", which is still
    // finished and saved. The comma expression then returns nullopt, so the operators themselves
    // go on.
    observeOperators([&](const OperatorRun&) { return run.stop(), std::nullopt; });
    EXPECT_EQ((Outcomes{Saved, LeftOut}), inWorker(run));
    EXPECT_FALSE(files().contains("b.jpg"));

    observeOperators({});
    EXPECT_EQ((Outcomes{Saved, Saved}), inWorker(BatchRun(job)));
    // The second run may not replace "a.jpg" and writes "a_0.jpg" with the same bytes. The default
    // "none" makes the comparison fail if both are missing.
    EXPECT_TRUE(files().value("a.jpg") == files().value("a_0.jpg", "none"));
}

TEST_F(Night, WhoGivesUpASeriesFindsItAsItWas)
{
    addSeries("a");
    addSeries("b");
    BatchRun run(job);
    const StopOffer offer;
    // The offer is taken before the run begins, so the first series fails and the second is never
    // started.
    StopOffer::take(); // its drive has gone
    EXPECT_EQ((Outcomes{Failed, LeftOut}), inWorker(run));
    EXPECT_EQ(QStringList(), run.omissions().keys()); // nobody knows whether its photos are readable
    EXPECT_FALSE(files().contains("a.jpg"));
}

TEST_F(Night, ASeriesThatHadToShrinkIsSavedAndNamed)
{
    job.series = {{"large", {}}};
    for (int i = 0; i < 40; ++i)
        job.series[0].files << writePhoto(folder.filePath(QString("%1.jpg").arg(i)), scenePhoto(0, i, 400, 300));
    // Of 170, the 114 kept free leave 56 for photos that need 77, so the series has to shrink.
    setMemoryBudget(1000, 170); // 40 photos take 77, and 114 stay free for the program
    EXPECT_EQ(Outcomes{Saved}, inWorker(BatchRun(job)));
    setMemoryBudget(0, 0);
    const Picture saved = readPicture(folder.filePath("large.jpg"));
    EXPECT_LT(saved.width, 400);
    EXPECT_EQ(
        1,
        log.count(QString("large: Der Arbeitsspeicher reichte nur für %1 x %2").arg(saved.width).arg(saved.height)))
        << log.all();
}

TEST_F(Night, ResortingLeavesEachPhotoOnce)
{
    for (const char* const name : {"again", "placed", "begun", "gone"})
        QDir(folder.path()).mkdir(name);
    addSeries("moved");
    // This series has the same title and file names as the first, so its folder becomes "moved_0"
    // and no photo overwrites another.
    job.series.push_back({"moved", writeScene(folder.filePath("again/moved-"), 1, 2)}); // the camera counts anew
    // The only photo already lies in the folder named after its series, next to a foreign file, so
    // nothing may move.
    job.series.push_back({"placed", writeScene(folder.filePath("placed/p"), 5, 1)});
    writePhoto(folder.filePath("placed/result.tif"), scenePhoto(5, 0));
    // Half done: one photo is in the folder "begun" and the other still outside, and only the
    // latter moves.
    job.series.push_back(
        {"begun", writeScene(folder.filePath("begun/b"), 6, 1) + writeScene(folder.filePath("c"), 6, 1)});
    job.series.push_back({"gone", {folder.filePath("nothing.jpg")}});
    job.mode = BatchJob::Resort;
    auto expected = files();
    for (const auto& [from, to] : {std::pair("moved-9.jpg", "moved/moved-9.jpg"),
                                   {"moved-10.jpg", "moved/moved-10.jpg"},
                                   {"again/moved-9.jpg", "moved_0/moved-9.jpg"},
                                   {"again/moved-10.jpg", "moved_0/moved-10.jpg"},
                                   {"c9.jpg", "begun/c9.jpg"}}) {
        // Taken out under the old name and entered under the new one, since a moved photo must not
        // remain in its former place.
        const QByteArray photo = expected.take(from);
        expected[to] = photo;
    }

    EXPECT_EQ((Outcomes{Saved, Saved, Saved, Saved, Failed}), inWorker(BatchRun(job)));
    EXPECT_EQ(expected.keys(), files().keys());
    EXPECT_TRUE(expected == files());
    EXPECT_EQ(1, log.count("wurde nicht verschoben"));
    EXPECT_EQ(1, log.count("nothing.jpg wurde nicht verschoben"));
}

TEST_F(Night, ACopyReplacesThePhotoOnlyWhenItIsWhole)
{
    const QString photo = writeScene(folder.filePath("a"), 0, 1)[0], copy = folder.filePath("copy.jpg");
    const auto before = files();
    // The first size fails early, the second lacks just the last byte. In both cases the original
    // must stay and no incomplete copy remain.
    for (const qint64 room : {qint64(100), QFileInfo(photo).size() - 1}) {
        const FullDisk full(room);
        EXPECT_EQ("Das Laufwerk ist voll.", moveByCopy(photo, copy));
        EXPECT_TRUE(before == files()) << room;
    }
    const QDateTime taken = QFileInfo(photo).lastModified();
    // An empty text means success. The original is then gone, and the copy has kept its time of
    // modification.
    EXPECT_EQ("", moveByCopy(photo, copy));
    EXPECT_TRUE((QMap<QString, QByteArray>{{"copy.jpg", before.first()}}) == files());
    EXPECT_EQ(taken, QFileInfo(copy).lastModified());
}

TEST(BatchRun, SpellsTheTimeThatIsLeft)
{
    // The time is in milliseconds. 999 is under a second and is left out, 61,500 drops the half
    // second and gives 1 minute 1 second, and 120,000 gives 2 minutes without a part for zero
    // seconds.
    EXPECT_EQ("1/3 abgeschlossen", BatchRun::tally(1, 3, 999));
    EXPECT_EQ("1/3 abgeschlossen - geschätze Restzeit: 1 Minute 1 Sekunde ", BatchRun::tally(1, 3, 61'500));
    EXPECT_EQ("1/3 abgeschlossen - geschätze Restzeit: 2 Minuten ", BatchRun::tally(1, 3, 120'000));
}

} // namespace
