/*
 * Tests what an exposure series does apart from stacking: naming its results, sorting photos and
 * picking out the results of earlier runs, turning and cropping, choosing a master and setting
 * weights. Most tests build a CExposureSeries, fill it with bare paths or generated pictures, call
 * an operation and compare names, pixels or weight maps with values worked out beforehand.
 * Settings and the memory budget lie outside the series, so tests that change them put them back.
 * The last test covers the thread group that runs jobs in parallel.
 */
#include "core/machine_room.h"
#include "core/settings.h"
#include "model/files/photo_names.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"
#include "model/series/result_names.h"
#include "support/main_window_stand_in.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"

#include <atomic>
#include <gtest/gtest.h>
#include <QSettings>
#include <QTemporaryDir>
#include <QTimer>

namespace {

// These exposures have a path but no pixels, which is enough for tests that look only at names or
// camera data. The order of the names becomes the order in the series.
void addNamed(CExposureSeries& series, const QStringList& names)
{
    for (const QString& name : names) {
        auto exposure = std::make_unique<CExposure>();
        exposure->setFilePath("/photos/" + name);
        series.appendExposure(exposure);
    }
}

TEST(Series, namesItsResultAfterThePhotos)
{
    struct Case
    {
        QStringList photos;
        int length;
        const char* application;
        const char* name;
    };
    QStringList ten;
    for (int i = 1001; i <= 1010; ++i)
        ten << QString("IMG_%1.tif").arg(i);
    // Later photos add only the digits that differ from the first, and equally many for each: 1010
    // needs two, so 1002 gives "02". Written out, the ten photos take 8 + 9 * 3 = 35 characters,
    // which is too long for 30 but fits into 80, so only the short form replaces the middle with a
    // gap. Only the last suffix is cut off, and an empty series gives an empty name.
    const Case cases[] = {{{"IMG_0012.tif", "IMG_0013.tif", "IMG_0014.tif"}, 30, "none", "IMG_0012_3_4"},
                          {ten, 30, "none", "IMG_1001_02___10"},
                          {ten, 80, "none", "IMG_1001_02_03_04_05_06_07_08_09_10"},
                          {{"b.tif", "A.tif"}, 30, "none", "A_b"},
                          {{"b.tif", "A.tif"}, 30, "Lightroom", "b_A"},
                          {{"a.b.tif"}, 30, "none", "a.b"},
                          {{"no dot"}, 30, "none", "no dot"},
                          {{}, 30, "none", ""}};
    MainWindowStandIn window;
    for (const Case& c : cases) {
        CExposureSeries series;
        addNamed(series, c.photos);
        // The source application decides about the order: with "Lightroom" the photos keep the
        // order in which they were added, so that b comes before A, otherwise they are sorted
        // without regard to case.
        window.sourceApplication = c.application;
        EXPECT_EQ(series.buildResultFileName(c.length), c.name);
    }
}

TEST(Series, photosAreInTheOrderOfTheirFoldersAndNumbers)
{
    // Numbers count by value, so "Beach 2" comes before "Beach 10" and a_9 before A_10 in spite of
    // the capital. Folders that differ only in case still stay apart, otherwise the photos of dune
    // and Dune would be mixed.
    const QStringList sorted = {"/Beach/a_9.jpg", "/Beach/A_10.jpg", "/Beach 2/a_1.jpg", "/Beach 10/a_1.jpg",
                                "/dune/1.jpg",    "/dune/2.jpg",     "/Dune/1.jpg",      "/Dune/2.jpg"};
    QStringList photos = sorted;
    // Starting from the reverse order makes sure that a comparison which wrongly takes two paths
    // for equal cannot pass by leaving them where they were.
    std::ranges::reverse(photos);
    sortByNumber(photos);
    EXPECT_EQ(sorted.join(' ').toStdString(), photos.join(' ').toStdString());
}

// Stands for photos whose shot is unknown: an empty answer for each path leaves only the names to
// decide what is an old result.
QByteArray noShots(const QString& /*path*/)
{
    return {};
}

TEST(Series, oldResultsAreKnownByTheirNames)
{
    // The first string lists the files as chosen, the second those that must be recognised as
    // results, in the same order. An ending such as a counter, "depthmap" or "Lumetra" may follow
    // the photos' numbers, and a dot in a photo's name may have become an underscore.
    const struct
    {
        const char *chosen, *results;
    } cases[] = {
        {"a1.jpg a2.jpg a3.jpg a1_2_3.tif a1_2_3_2.jpg a1_2_3_depthmap.png",
         "a1_2_3.tif a1_2_3_2.jpg a1_2_3_depthmap.png"},
        {"IMG_1.CR2 IMG_10.CR2 IMG_2.CR2 IMG_1_10_2.jpg", "IMG_1_10_2.jpg"},
        {"IMG_1.CR2 IMG_2.CR2 IMG_1_2_Lumetra.tiff IMG_1_2_CR2_0.jpg",
         "IMG_1_2_Lumetra.tiff IMG_1_2_CR2_0.jpg"}, // for an editor, and of the batch
        {"x.1.jpg x.2.jpg x_1_2.jpg", "x_1_2.jpg"},
        {"a1.jpg a2.jpg a3.jpg a4.jpg a1_2_4.tif", "a1_2_4.tif"}, // of a part of them
        {"a_stone_from_the_beach_11.jpg a_stone_from_the_beach_12.jpg a_stone_from_the_beach_13.jpg "
         "a_stone_from_the_beach_14.jpg a_stone_from_the_beach_15.jpg a_stone_from_the_beach_11_2___4.tif",
         "a_stone_from_the_beach_11_2___4.tif"},
        {"a1.jpg a2.jpg a3.jpg a4.jpg a5.jpg a1_2_3.tif a1_2_3_4_5.tif a1_2_3_4_5_2.tif a3_4_5.tif",
         "a1_2_3.tif a1_2_3_4_5.tif a1_2_3_4_5_2.tif a3_4_5.tif"}, // of several tries
        {"a1.jpg a2.jpg a3.jpg a1_2.jpg", ""},                     // perhaps a copy of the first
        {"a1.jpg a2.jpg a1_3_4.jpg", ""},                          // of other photos
        {"a.jpg a_1.jpg a_2.jpg a_3.jpg", ""},
        {"a.jpg a_2.jpg", ""},
    };
    for (const auto& c : cases)
        for (const bool resultsFirst : {false, true}) { // as a file dialog lists them
            QStringList photos = QString(c.chosen).split(' ');
            if (resultsFirst)
                std::ranges::reverse(photos);
            // Recognised files move out of photos into the returned list, which keeps their order.
            // For a reversed input the answer is therefore reversed too, and has to be turned
            // round before it is compared.
            QStringList files = takeOldResults(photos, noShots);
            if (resultsFirst)
                std::ranges::reverse(files);
            EXPECT_EQ(c.results, files.join(' ').toStdString());
            // No file may get lost or be listed twice: of the six files in the first case, three
            // stay photos and three are returned.
            EXPECT_EQ(QString(c.chosen).split(' ').size(), photos.size() + files.size());
        }
}

TEST(Series, oldResultsAreKnownAmongOtherSeriesToo)
{
    // A bar separates the series and a space the photos in them. A result may stand in a series of
    // its own, in another folder or beside its photos, but b1_3 is none, because no b3 is among
    // the files.
    const struct
    {
        const char *series, *results;
    } cases[] = {
        {"/a1.jpg /a2.jpg|/a3.jpg /a4.jpg /a5.jpg|/a1_2_jpg.jpg /a1_2_jpg_0.jpg|/out/a3_4_5_jpg.jpg",
         "/a1_2_jpg.jpg /a1_2_jpg_0.jpg /out/a3_4_5_jpg.jpg"},
        {"/a1_2.jpg|/a2.jpg /a1.jpg /a1_2_Lumetra.tif", "/a1_2_Lumetra.tif /a1_2.jpg"},
        {"/a1.jpg|/a1_2.jpg /a1_3.jpg|/b1.jpg /b2.jpg|/b1_3.jpg", ""},
    };
    for (const auto& c : cases) {
        QList<QStringList> series;
        for (const QString& photos : QString(c.series).split('|'))
            series << photos.split(' ');
        EXPECT_EQ(c.results, oldResultsAmong(series, noShots).join(' ').toStdString());
    }
}

TEST(Series, aPhotoOfABurstIsNoOldResult)
{
    // The third name is also what a result of the first two would be called: 120000 and the last
    // digit of 120001. Only the shots can tell a photo of the burst from a result.
    const QStringList burst = {"120000.jpg", "120001.jpg", "120000_1.jpg"};
    const struct
    {
        // One shot for each photo, separated by spaces, where nothing between two spaces means
        // unknown. Only three known and different shots keep the third file a photo. If it shares
        // its shot with a source, or if one of the shots is unknown, the name decides.
        const char *shots, *results;
    } cases[] = {{"a b c", ""}, {"a b b", "120000_1.jpg"}, {"a b ", "120000_1.jpg"}, {"a  c", "120000_1.jpg"}};
    for (const auto& c : cases) {
        const auto shotOf = [&](const QString& path) {
            // QByteArray::split keeps empty parts, so "a b " still has three entries and the index
            // stays in range for each path of the burst.
            return QByteArray(c.shots).split(' ')[burst.indexOf(path)];
        };
        // A fresh copy for each case, since takeOldResults removes what it finds from the list it
        // is given.
        QStringList photos = burst;
        EXPECT_EQ(c.results, takeOldResults(photos, shotOf).join(' ').toStdString()) << c.shots;
        EXPECT_EQ(c.results, oldResultsAmong({burst}, shotOf).join(' ').toStdString()) << c.shots;
    }
}

TEST(Series, namesTheCameraOnce)
{
    struct Case
    {
        const char *make, *model;
        int iso;
        const char* description;
    };
    // Only the first word of the make is used, and it is left out if the model already begins with
    // it. Capitals are toned down, outer spaces removed and a slash replaced. A negative ISO is
    // not shown, and without make and model even a valid ISO is dropped.
    const Case cases[] = {{"NIKON CORPORATION", "NIKON D800", 100, "Nikon D800 - ISO 100"},
                          {"SONY ERICSSON", "Xperia", -1, "Sony Xperia"},
                          {" Canon ", "EOS 5D / II", 200, "Canon EOS 5D _ II - ISO 200"},
                          {"", "", 100, "Unknown"}};
    for (const Case& c : cases) {
        CExposureSeries series;
        addNamed(series, {"a.jpg"});
        // The master is a plain pointer to an exposure that m_Exposures owns, so it is valid only
        // as long as that exposure stays in the series.
        series.m_pMaster = series.m_Exposures[0].get();
        series.m_pMaster->m_Camera = {.make = c.make, .model = c.model, .iso = c.iso};
        EXPECT_EQ(series.getCameraDescription(true), c.description);
    }
}

TEST(Series, turnsBackAndForth)
{
    const Picture picture = randomPicture(270, 210);
    CExposureSeries series;
    addPictures(series, {picture, testPhoto(270, 210)});
    CExposure& photo = *series.m_Exposures[0];
    // The first mark, at column 3 and row 5, is followed through the turns. The second, at column
    // 110 and row 105, is for the crop further down.
    photo.m_pManualWeightMap.edit()[5 * 270 + 3] = 77;
    photo.m_pManualWeightMap.edit()[105 * 270 + 110] = 88;

    // The width is read at each call, so the same lambda finds the right pixel before and after a
    // turn has exchanged width and height. It returns the first of the three channels.
    const auto pixel = [&](int x, int y) { return photo.m_pImage[(size_t(y) * photo.m_iWidth + x) * 3]; };
    const uint16_t marked = picture.pixels[(5 * 270 + 3) * 3];
    struct Turn
    {
        int (CExposureSeries::*there)();
        int (CExposureSeries::*back)();
        int x, y;
    };
    // Where the mark at (3, 5) of 270 x 210 pixels must arrive: a left turn takes it to (5, 269 -
    // 3), a right turn to (209 - 5, 3), mirroring to (269 - 3, 5) and flipping to (3, 209 - 5).
    for (const auto& [there, back, x, y] :
         {Turn{&CExposureSeries::RotateLeft, &CExposureSeries::RotateRight, 5, 266},
          Turn{&CExposureSeries::RotateRight, &CExposureSeries::RotateLeft, 204, 3},
          Turn{&CExposureSeries::Mirror, &CExposureSeries::Mirror, 266, 5},
          Turn{&CExposureSeries::Flip, &CExposureSeries::Flip, 3, 204}}) {
        ASSERT_EQ((series.*there)(), MP_SUCCESS);
        EXPECT_EQ(pixel(x, y), marked);
        EXPECT_EQ(photo.m_pManualWeightMap.get()[y * photo.m_iWidth + x], 77);
        EXPECT_EQ(series.m_iWidth, photo.m_iWidth);
        // Each pair must restore the photo exactly, as the next pair starts from what this one
        // leaves.
        ASSERT_EQ((series.*back)(), MP_SUCCESS);
        EXPECT_EQ(toPicture(photo.full()).pixels, picture.pixels);
        EXPECT_EQ(toPicture(photo.preview()).pixels, picture.pixels); // it is small enough
    }

    setMemoryBudget(1000, 100); // the program needs that for itself
    EXPECT_EQ(series.RotateLeft(), MP_OUTOFMEMORY);
    // Zeros lift the limit again, without which the crop below could fail for want of memory too.
    // The checks that follow show that the refused turn has changed neither size nor pixels.
    setMemoryBudget(0, 0);
    EXPECT_EQ(series.m_iWidth, 270);
    EXPECT_EQ(toPicture(photo.full()).pixels, picture.pixels);

    EXPECT_EQ(series.Resize(10, 5, 240, 205, true), MP_SUCCESS);
    // Right and bottom are exclusive: columns 10 to 239 and rows 5 to 204 remain, which makes 230
    // x 200 pixels. The second mark moves from (110, 105) to (100, 100).
    EXPECT_EQ(pixel(0, 0), picture.pixels[(5 * 270 + 10) * 3]);
    EXPECT_EQ(pixel(229, 199), picture.pixels[(204 * 270 + 239) * 3]);
    EXPECT_EQ(photo.m_pManualWeightMap.get()[100 * 230 + 100], 88);
    // One column more than the 230 that are left must be refused.
    EXPECT_EQ(series.Resize(0, 0, 231, 200, true), MP_NORESOLUTION);
}

// An event may bring the end of the program, and whoever saves then would keep half of the change.
TEST(Series, handlesEventsOnlyWhileNoPhotoIsTurnedOrCropped)
{
    const ScopedSetting slowly(MP_UI_GetParallelJobs, MP_UI_SetParallelJobs, 0);
    constexpr int width = 2400, height = 1600;
    CExposureSeries series;
    addPictures(series, std::vector(8, testPhoto(width, height)));
    struct : ShownMessages
    {
        bool isShown = false;
        void show() override { isShown = true; }
    } window;
    int events = 0;
    QTimer event;
    // The timer fires only when somebody handles events during the change. Each time, all photos
    // must still have their old width, because a left turn would make it 1600.
    event.callOnTimeout([&] {
        ++events;
        for (const auto& photo : series.m_Exposures)
            EXPECT_EQ(photo->m_iWidth, width);
    });
    event.start(0);
    // The listener reports progress while the new geometry is being taken over. That must neither
    // show the window nor let an event through.
    series.m_GeometryListener = [](const GeometryChange&, QSize) { progressText(PhaseNone, "lost", ProgressInfo); };
    EXPECT_EQ(series.RotateLeft(), MP_SUCCESS);
    EXPECT_GT(events, 0); // the window stays painted
    EXPECT_FALSE(window.isShown);

    // From here on no event may be handled at all. The photos are 1600 wide now, so the check in
    // the timer would fail as well.
    events = 0;
    // Without room for all turned copies at once, the photos change one after the other. The
    // series is then half changed for a while, so the window is shown but events have to wait.
    setMemoryBudget(1000, 150); // for one photo at a time
    EXPECT_EQ(series.RotateRight(), MP_SUCCESS);
    setMemoryBudget(0, 0);
    EXPECT_TRUE(window.isShown);
    EXPECT_EQ(series.Resize(0, 0, 205, 260, true), MP_SUCCESS);
    EXPECT_EQ(events, 0);
}

TEST(Series, cropsSyntheticPhotosToo)
{
    CExposureSeries series;
    addPictures(series, {testPhoto(270, 210), testPhoto(270, 210)});
    ASSERT_TRUE(getProgramState()->m_bPreviewMode);
    // The synthetic photo becomes the third exposure and is made from the master at unchanged
    // brightness. After the crop it must therefore still look like the cropped master, apart from
    // small rounding differences.
    series.createSyntheticExposure(nullptr, 0.5f, true, false);
    ASSERT_EQ(series.Resize(10, 5, 240, 205, true), MP_SUCCESS);
    EXPECT_LE(
        largestDifference(toPicture(series.m_pMaster->preview()), toPicture(series.m_Exposures[2]->preview())), 64);
}

TEST(Series, isMadeAsBrightAsItsMiddlePhotoUnlessThatIsBlack)
{
    // The night photo is very dark but not black, and so it may still be the master.
    const Picture photo = testPhoto(240, 200), black = uniformPicture(240, 200, 0, 0, 0),
                  night = uniformPicture(240, 200, 200, 200, 200);
    // The expected places fit a search that starts at size / 2 and goes on in a circle. With four
    // photos it begins at 2, finds 2 and 3 black and arrives at 0, not at the nearer 1. If all are
    // black, the middle one stays.
    const std::pair<std::vector<Picture>, size_t> cases[] = {{{photo, photo, photo}, 1},
                                                             {{photo, night, photo}, 1},
                                                             {{photo, black, photo}, 2},
                                                             {{photo, photo, black, black}, 0},
                                                             {{black, black, black}, 1}};
    for (const auto& [photos, master] : cases) {
        CExposureSeries series;
        addPictures(series, photos);
        EXPECT_EQ(series.m_Exposures[master].get(), series.m_pMaster) << master;
    }
}

TEST(Series, ofABatchLeavesTheDocumentAlone)
{
    // Counts how often it is asked to save, and reports a failure each time. Nothing here
    // registers it by hand; being an IProject is enough for saveProjectListeners to find it.
    struct Participant : IProject
    {
        int saved = 0;
        bool saveToProject(QSettings*, const QString&) override { return ++saved, false; }
        bool loadFromProject(QSettings*, const QString&) override { return g_bProjectLoading; }
    };
    Participant dock;
    CExposureSeries document(CExposureSeries::Document);
    {
        // Both the making and the end of a batch series must leave the global pointer on the
        // document, hence one check inside the block and one after it.
        CExposureSeries batch;
        EXPECT_EQ(g_pExposureSeries, &document);
    }
    EXPECT_EQ(g_pExposureSeries, &document);
    const QTemporaryDir folder;
    QSettings settings(folder.filePath("project.ini"), QSettings::IniFormat);
    EXPECT_FALSE(saveProjectListeners(&settings, folder.path())) << "a failure must be told";
    EXPECT_EQ(dock.saved, 1);
}

TEST(Weights, followThePreset)
{
    const Picture photo = testPhoto(240, 200);
    CExposureSeries series;
    // The even picture has a quarter of full brightness, the second photo is the master and the
    // third is an exact copy of it.
    addPictures(series, {uniformPicture(240, 200, 16384, 16384, 16384), photo, photo});
    ASSERT_TRUE(series.m_Exposures[1]->m_bMaster);
    const float bright = std::sqrt(0.25f);
    // Expected weights for each preset, where -1 means not compared. For the even picture, 6 gives
    // the root of its brightness, sqrt(0.25) = 0.5, and 7 the root of what is missing to white,
    // sqrt(0.75).
    const struct
    {
        int preset;
        float even, master, copy;
    } cases[] = {{1, 1, 1, 1},
                 {5, 0.5f, 1, 0.5f},
                 {6, bright, -1, -1},
                 {7, std::sqrt(0.75f), -1, -1},
                 {2, std::sqrt(0.9f), -1, -1},
                 {3, -1, 1, 1}};
    for (const auto& c : cases) {
        series.applyWeightPreset(c.preset);
        const float expected[] = {c.even, c.master, c.copy};
        for (int i = 0; i < 3; ++i) {
            if (expected[i] >= 0) {
                EXPECT_NEAR(series.m_Exposures[i]->m_fGlobalWeight, expected[i], 0.005) << c.preset << " " << i;
            }
        }
    }
    EXPECT_LT(series.m_Exposures[0]->m_fGlobalWeight, 0.2); // an even picture shows nothing of the master

    // Still the weight of preset 3, because that is the last case of the loop. Another order of
    // the cases would break the quotient below.
    const float congruence = series.m_Exposures[0]->m_fGlobalWeight;
    ASSERT_GT(congruence, 0);
    series.applyWeightPreset(4); // which also asks how far a photo is from middle grey
    EXPECT_NEAR(series.m_Exposures[0]->m_fGlobalWeight / congruence, 0.9204, 0.002);
    EXPECT_EQ(series.m_pMaster->m_fGlobalWeight, 1);
}

TEST(Weights, evenOutExposuresButLeaveTheMaster)
{
    // Makes the previews smaller than the photos, so that both sizes have to be evened out.
    const ScopedSetting small(MP_UI_GetPreviewSize, MP_UI_SetPreviewSize, 0.1f);
    const Picture photo = testPhoto(480, 400);
    CExposureSeries series;
    addPictures(series, {photo, photo, photo});
    series.m_Exposures[0]->reExpose(0.3f);
    series.m_Exposures[2]->reExpose(0.7f);
    // Without a clear difference at the start, the comparison after the change would prove
    // nothing.
    ASSERT_GT(std::abs(series.m_Exposures[0]->m_fAvgLuminance - series.m_pMaster->m_fAvgLuminance), 0.05);
    series.storeCalcState();
    series.OptimizeLatitude();
    EXPECT_EQ(toPicture(series.m_pMaster->full()).pixels, photo.pixels);
    for (const auto& exposure : series.m_Exposures)
        EXPECT_NEAR(exposure->m_fAvgLuminance, series.m_pMaster->m_fAvgLuminance, 0.01);
    EXPECT_TRUE(series.checkChanged(true));

    // The preview that the adjustment has left must be the same, value for value, as one made
    // anew.
    const Picture preview = toPicture(series.m_Exposures[0]->preview());
    series.m_Exposures[0]->updatePreview(); // as when its project is opened
    EXPECT_TRUE(toPicture(series.m_Exposures[0]->preview()).pixels == preview.pixels);
}

// Three photos, of which the first has something dark in its sky.
static void addPicturesWithGhost(CExposureSeries& series, int left)
{
    const Picture still = testPhoto(320, 240, 2);
    Picture moved = still;
    // A dark square of 50 x 50 pixels, in rows 20 to 69 and from column left on. The other two
    // photos agree with each other, so the first is the one that differs.
    for (int y = 20; y < 70; ++y)
        std::fill_n(&moved.pixels[(size_t(y) * 320 + left) * 3], 50 * 3, uint16_t(800));
    addPictures(series, {moved, still, still});
    series.m_Import.deGhostLocal = false;
}

// Only that place loses weight, and photos without a ghost stay without a map.
TEST(Weights, takeGhostsFromThePhotoThatDiffers)
{
    CExposureSeries series;
    addPicturesWithGhost(series, 200);
    series.automaticDeGhosting(0.9f);
    const CExposure& ghost = *series.m_Exposures[0];
    // The middle of the square, at column 200 + 25 and row 20 + 25. The place checked next lies
    // far outside it and must keep its zero.
    EXPECT_LT(ghost.m_pManualWeightMap.get()[45 * 320 + 225], -1000);
    EXPECT_EQ(ghost.m_pManualWeightMap.get()[200 * 320 + 40], 0);
    EXPECT_LT(ghost.m_pPreviewManualWeightMap.get()[45 * ghost.m_iPreviewWidth + 225], -1000);
    EXPECT_TRUE(series.m_Exposures[2]->m_pManualWeightMap.isBlank());
    series.clearManualWeightMaps();
    EXPECT_TRUE(ghost.m_pManualWeightMap.isBlank());
}

TEST(Weights, ofGhostsGoOnAtTheOtherEdgeOfAPanorama)
{
    const ScopedSetting panorama(MP_UI_GetDeGhostPanorama, MP_UI_SetDeGhostPanorama, 1);
    CExposureSeries series;
    addPicturesWithGhost(series, 0);
    series.automaticDeGhosting(0.5f);
    // Row 45 crosses the square, which now touches the left edge. In a panorama column 319 is the
    // neighbour of column 0, so it must lose nearly as much weight.
    const int16_t* const row = series.m_Exposures[0]->m_pManualWeightMap.get() + 45 * 320;
    EXPECT_LT(row[319], -30000);
    EXPECT_NEAR(row[319], row[0], 200); // also softened across it
}

TEST(Jobs, keepToTheirLimitWhileWindowsStayPainted)
{
    std::atomic<int> running = 0, most = 0, done = 0, painted = 0;
    QTimer timer;
    QObject::connect(&timer, &QTimer::timeout, [&] { ++painted; });
    timer.start(1);
    CThreadGroup group(3);
    for (int i = 0; i < 7; ++i)
        group.addJob([&] {
            const int now = ++running;
            // Raises most to now unless another job has already noted more. A failed exchange
            // loads the current value into seen, so the loop compares afresh.
            for (int seen = most; now > seen && !most.compare_exchange_weak(seen, now);)
                ;
            std::this_thread::sleep_for(std::chrono::milliseconds(20));
            // Each job waits up to about ten seconds until three have run at once and the timer
            // has fired. The timer belongs to the thread that calls runAll, so runAll has to
            // handle events while it waits.
            for (int i = 0; i < 10'000 && (painted == 0 || most < 3); ++i) // on a busy machine
                std::this_thread::sleep_for(std::chrono::milliseconds(1));
            --running;
            ++done;
        });
    group.runAll();
    EXPECT_EQ(done, 7);
    EXPECT_EQ(most, 3);
    EXPECT_GE(painted, 1);

    // An exception in a job must come out of runAll in the calling thread, and the group must take
    // new jobs after an earlier run.
    group.addJob([] { throw std::bad_alloc(); });
    EXPECT_THROW(group.runAll(), std::bad_alloc);
}

} // namespace
