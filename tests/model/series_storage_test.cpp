/*
 * Checks that a series saved as a project, settings plus a folder of data files, comes back as it
 * was, and that damaged projects, full disks and strange camera data do only limited harm. The
 * tests fill a series, save it with saveToProject, change something in the settings or files, and
 * load it into a new series with loadFromProject. Pictures lie in CMap files and painted weights
 * in MWMap files, numbered like the photos, and camera data in one file for all. An unlink of its
 * own counts needless removals while a series is saved.
 */
#include "core/settings.h"
#include "decoder/metadata_bytes.h"
#include "model/photo_files.h"
#include "model/series/cache_files.h"
#include "support/full_disk.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"

#include <atomic>
#include <cerrno>
#include <fcntl.h>
#include <gtest/gtest.h>
#include <QDir>
#include <QSettings>
#include <QTemporaryDir>
#include <QtEndian>
#include <sys/stat.h>
#include <unistd.h>

// Takes the place of the system's. On a network drive, each of these takes its time.
static std::atomic<int> removalsInVain = 0;
// A function of this name in the program is found before the one of the system library, so
// removals by libraries come here too. unlinkat with these arguments does the same work. errno is
// read right after it and reaches the caller unchanged. The counter is atomic because files may be
// removed on several threads.
extern "C" int unlink(const char* path) noexcept
{
    const int result = unlinkat(AT_FDCWD, path, 0);
    removalsInVain += result != 0 && errno == ENOENT;
    return result;
}

namespace {

// 48,000 pixels: 288,000 bytes for a picture with three values of 16 bits, 96,000 for the weights.
constexpr int width = 240, height = 200;

// Two photos, of which the second has painted weights, and a synthetic one before them.
void fill(CExposureSeries& series)
{
    addPictures(series, {testPhoto(width, height), testPhoto(width, height, 20)});
    int16_t* weights = series.m_Exposures[1]->m_pManualWeightMap.edit();
    // The first and the last pixel, so that a map that is shifted or too short shows.
    weights[0] = -32767;
    weights[width * height - 1] = 1234;
    // Set before the synthetic photo comes in front. Afterwards this photo has the index 1, and
    // the one with the weights 2.
    series.m_Exposures[0]->m_fGlobalWeight = 0.3f;
    series.m_Exposures[0]->m_bActive = false;
    series.createSyntheticExposure(nullptr, 0.8f, false, false);
}

// The settings lie beside the data folder and not in it, so files() lists only what saving has put
// there. The folder comes first because the other members take their paths from it, and it is
// removed last.
struct Project
{
    QTemporaryDir folder;
    QSettings settings{folder.filePath("project.ini"), QSettings::IniFormat};
    QString data = folder.path() + "/data";

    Project() { QDir().mkpath(data); }
    QStringList files() const { return QDir(data).entryList(QDir::Files); }
    QString path(const char* name) const { return data + '/' + name; }
};

} // namespace

TEST(SeriesStorage, AStoredSeriesComesBack)
{
    for (const int isCompressed : {0, 1}) {
        SCOPED_TRACE(isCompressed);
        CExposureSeries series;
        fill(series);
        const Picture before = toPicture(series.m_Exposures[2]->full());
        Project project;
        // Left over from an earlier save. CMap0000 has the number of the synthetic photo, for
        // which no picture is stored, and the numbers 5 and 499 are beyond the series. All three
        // must go, while the notes are none of the program's files and stay.
        for (const char* old : {"CMap0000.dat", "CMap0005.dat", "MWMap0499.dat", "notes.txt"})
            QFile(project.path(old)).open(QFile::WriteOnly);
        {
            // Holds for saving only. Both kinds of files are then loaded under one and the same
            // setting, so loading has to tell them apart by itself.
            const ScopedSetting<int> compression(MP_UI_GetCacheCompression, MP_UI_SetCacheCompression,
                                                 isCompressed);
            removalsInVain = 0;
            ASSERT_TRUE(series.saveToProject(&project.settings, project.data));
            // Old files have to be looked up before they are removed, not tried by number.
            EXPECT_EQ(0, removalsInVain);
        }
        // Saving must not change the series that is still open.
        EXPECT_EQ(0, largestDifference(before, toPicture(series.m_Exposures[2]->full())));
        EXPECT_EQ(QStringList({"CMap0001.dat", "CMap0002.dat", "MWMap0000.dat", "MWMap0001.dat", "MWMap0002.dat",
                               "notes.txt"}),
                  project.files());
        if (!isCompressed) {
            // Nothing but the pixels: 240 * 200 * 6 = 288,000 bytes, without a header.
            EXPECT_EQ(width * height * 6, QFileInfo(project.path("CMap0001.dat")).size());
        }

        CExposureSeries loaded;
        ASSERT_TRUE(loaded.loadFromProject(&project.settings, project.data));
        ASSERT_EQ(3u, loaded.m_Exposures.size());
        EXPECT_EQ(loaded.m_Exposures[2].get(), loaded.m_pMaster);
        for (int i = 0; i < 3; ++i) {
            SCOPED_TRACE(i);
            const CExposure &a = *series.m_Exposures[i], &b = *loaded.m_Exposures[i];
            // Compression of pictures is lossy; 1500 is about 2 percent of the range. The weights
            // below have to be exact in both cases.
            const int loss = isCompressed ? 1500 : 0;
            // The project holds no full picture of a synthetic photo, only its preview is
            // compared.
            if (!a.m_bSynthetic) {
                EXPECT_LE(largestDifference(toPicture(a.full()), toPicture(b.full())), loss);
            }
            EXPECT_LE(largestDifference(toPicture(a.preview()), toPicture(b.preview())), loss);
            EXPECT_TRUE(std::equal(a.m_pManualWeightMap.get(), a.m_pManualWeightMap.get() + width * height,
                                   b.m_pManualWeightMap.get()));
            // A map that nobody has painted must still count as blank after loading, not as one
            // painted with zeros.
            EXPECT_EQ(a.m_pManualWeightMap.isBlank(), b.m_pManualWeightMap.isBlank());
            EXPECT_EQ(a.m_bSynthetic, b.m_bSynthetic);
            EXPECT_EQ(a.m_bActive, b.m_bActive);
            EXPECT_EQ(a.m_fGlobalWeight, b.m_fGlobalWeight);
            EXPECT_EQ(a.m_fExposureValue, b.m_fExposureValue);
            EXPECT_EQ(a.m_sFilePath, b.m_sFilePath);
        }
    }
}

// By which a photo that is loaded again catches up with the others.
TEST(SeriesStorage, EveryTurnComesBack)
{
    CExposureSeries series, loaded;
    fill(series);
    // The order counts, as a turn and a mirroring can't be exchanged. The kinds are therefore
    // compared one by one and in their sequence.
    for (const auto turn : {&CExposureSeries::RotateRight, &CExposureSeries::Mirror, &CExposureSeries::Flip,
                            &CExposureSeries::RotateLeft})
        ASSERT_EQ(0, (series.*turn)());
    Project project;
    ASSERT_TRUE(series.saveToProject(&project.settings, project.data));
    ASSERT_TRUE(loaded.loadFromProject(&project.settings, project.data));
    constexpr auto kind = &GeometryChange::kind;
    EXPECT_TRUE(std::ranges::equal(series.m_Geometry.changes, loaded.m_Geometry.changes, {}, kind, kind));
}

TEST(SeriesStorage, DamagedProjectsAreRefusedAndStayAsTheyAre)
{
    // Each case saves a sound project, compressed or not, and then spoils one thing in it. A width
    // of 4,000,000,000 does not even fit into an int, and 600 photos are announced where three are
    // stored.
    const struct
    {
        const char* name;
        bool isCompressed;
        void (*damage)(Project&);
    } cases[] = {
        {"other width", false, [](Project& p) { p.settings.setValue("ExposureSeries/Width", width + 1); }},
        {"no height", false, [](Project& p) { p.settings.remove("ExposureSeries/Height"); }},
        {"huge", false, [](Project& p) { p.settings.setValue("ExposureSeries/Width", 4000000000u); }},
        {"more photos", false, [](Project& p) { p.settings.setValue("ExposureSeries/Size", 600); }},
        {"picture missing", false, [](Project& p) { QFile::remove(p.path("CMap0001.dat")); }},
        {"a pipe in place of a picture", false, // which would never end
         [](Project& p) {
             QFile::remove(p.path("CMap0001.dat"));
             mkfifo(QFile::encodeName(p.path("CMap0001.dat")), 0600);
         }},
        {"weights short", false, [](Project& p) { QFile(p.path("MWMap0000.dat")).resize(100); }},
        {"picture announces too much", true,
         [](Project& p) {
             QFile file(p.path("CMap0001.dat"));
             file.open(QFile::ReadWrite);
             // Opened for reading and writing, the file keeps its remaining bytes. Only the first
             // one changes, and with it the size that the picture announces.
             file.write("\x7f");
         }},
        {"picture cut off", true, [](Project& p) { QFile(p.path("CMap0001.dat")).resize(1000); }},
        {"weights hold more than they announce", true,
         [](Project& p) {
             // qCompress puts the unpacked size in front, as four bytes with the highest first.
             // Here 960,000 bytes are packed and 96,000 announced, the right number for the
             // weights. Trusting the announcement would mean unpacking ten times as much as there
             // is room for.
             QByteArray packed = qCompress(QByteArray(width * height * 20, '\0'));
             qToBigEndian(quint32(width * height * 2), packed.data());
             QFile file(p.path("MWMap0001.dat"));
             file.open(QFile::WriteOnly);
             file.write(packed);
         }},
    };
    CExposureSeries series;
    fill(series);
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        const ScopedSetting<int> compression(MP_UI_GetCacheCompression, MP_UI_SetCacheCompression, c.isCompressed);
        Project project;
        ASSERT_TRUE(series.saveToProject(&project.settings, project.data));
        c.damage(project);
        // Listed after the damage: refusing a project must not tidy up its folder, from which
        // something might still be rescued.
        const QStringList files = project.files();
        const ShownMessages messages;
        CExposureSeries loaded;
        EXPECT_FALSE(loaded.loadFromProject(&project.settings, project.data));
        // Not even the photos that could be read remain, so nobody gets half a series.
        EXPECT_TRUE(loaded.m_Exposures.empty());
        EXPECT_EQ(1, messages.count("Projekt could not be loaded")) << messages.all();
        EXPECT_EQ(files, project.files());
    }
}

TEST(SeriesStorage, WildNumbersOfAPhotoAreBroughtIntoRange)
{
    CExposureSeries series, loaded;
    fill(series);
    Project project;
    ASSERT_TRUE(series.saveToProject(&project.settings, project.data));
    // Such values don't make the project unreadable. 1e30 is lowered to 1, -1 raised to 0, and nan
    // becomes 0. A weight of 1.095 stays, so the limit for weights lies above 1. The impossible
    // loaded size gives way to the width of the series.
    project.settings.setValue("Exposure0000/ExposureValue", "1e30");
    project.settings.setValue("Exposure0001/GlobalWeight", "nan");
    project.settings.setValue("Exposure0001/AvgLuminance", "-1");
    project.settings.setValue("Exposure0002/GlobalWeight", "1.095"); // as the weights by luminance give
    project.settings.setValue("ExposureSeries/LoadedSize", QSize(1, 2'000'000'000));
    ASSERT_TRUE(loaded.loadFromProject(&project.settings, project.data));
    EXPECT_EQ(width, loaded.m_Geometry.width);
    EXPECT_EQ(1, loaded.m_Exposures[0]->m_fExposureValue);
    EXPECT_EQ(0, loaded.m_Exposures[1]->m_fGlobalWeight);
    EXPECT_EQ(0, loaded.m_Exposures[1]->m_fAvgLuminance);
    EXPECT_EQ(1.095f, loaded.m_Exposures[2]->m_fGlobalWeight);
}

TEST(SeriesStorage, AFullDiskIsReportedAndTheOldFilesStay)
{
    CExposureSeries series;
    fill(series);
    Project project;
    const ScopedSetting<int> plain(MP_UI_GetCacheCompression, MP_UI_SetCacheCompression, 0);
    ASSERT_TRUE(series.saveToProject(&project.settings, project.data));
    const QStringList files = project.files();

    // With the synthetic photo gone, the numbers of the others move down by one. Had the failed
    // save replaced some files already, old and new pictures would stand under the wrong numbers.
    series.removeExposure(series.m_Exposures[0].get(), true);
    const ShownMessages messages;
    {
        // Room for 192,000 bytes, while one picture needs 288,000. The disk is full in the middle
        // of the first.
        const FullDisk disk(width * height * 4);
        EXPECT_FALSE(series.saveToProject(&project.settings, project.data));
    }
    EXPECT_EQ(1, messages.count("Das Laufwerk ist voll.")) << messages.all();
    EXPECT_EQ(files, project.files());
    EXPECT_EQ(width * height * 6, QFileInfo(project.path("CMap0001.dat")).size());

    // Small files wait in a buffer until they are closed.
    CExposureSeries even;
    // A black picture packs so well that it fits into such a buffer. The failure then shows only
    // on closing, and saving has to notice it there too.
    addPictures(even, {uniformPicture(width, height, 0, 0, 0)});
    const ScopedSetting<int> compressed(MP_UI_GetCacheCompression, MP_UI_SetCacheCompression, 1);
    const FullDisk disk(50);
    EXPECT_FALSE(even.saveToProject(&project.settings, project.data));
}

TEST(SeriesStorage, PhotosAreCountedUntilOneIsRefused)
{
    struct Log : ShownMessages
    {
        void receive(const SMessage& message, float) override { texts << message.text; }
    } log;
    // One after the other, because the number of photos counted before the refusal would otherwise
    // depend on chance.
    const ScopedSetting<int> inTurn(MP_UI_GetParallelJobs, MP_UI_SetParallelJobs, 0);
    // The photo with the index 0 is counted, the next is refused. Neither it nor those after it
    // are counted.
    EXPECT_FALSE(forCacheFiles(4, {width, height}, 0, "Photo", [](size_t i) { return i != 1; }));
    EXPECT_EQ("Photo ... 1/4", log.all());
}

namespace {

// Two photos in a project. Then other photos take their names.
struct ProjectOfCameras : Project
{
    const QStringList photos{folder.filePath("a.jpg"), folder.filePath("b.jpg")};
    const QString file = path("CameraData.dat");

    // The photos are loaded while they say Old and saved when the files already say New. Whatever
    // is Old after loading must thus come from the project, and whatever is New from the photos.
    ProjectOfCameras()
    {
        write("Old");
        CExposureSeries series;
        series.m_Import = {.evenExposure = false, .shift = false, .zoom = false};
        series.loadImages(photos);
        write("New");
        EXPECT_TRUE(series.saveToProject(&settings, data));
    }
    void write(const QByteArray& model, int size = width) const
    {
        // Exif tag 0x110 is the camera's model. It gets the name of the file added, so that a
        // mix-up of the photos shows.
        for (const QString& photo : photos)
            writeJpeg(photo, testPhoto(size, height),
                      {{{0x110, ExifTag::Text, model + ' ' + QFileInfo(photo).baseName().toLatin1()}}, {}, {}});
    }
    // Loads the project anew each time. A photo without camera data leaves its place empty, so
    // "Old a, " means that only the second has none.
    std::string models()
    {
        CExposureSeries series;
        EXPECT_TRUE(series.loadFromProject(&settings, data));
        QStringList models;
        for (const auto& photo : series.m_Exposures)
            models << photo->getModel();
        return models.join(", ").toStdString();
    }
};

// Growing a file by resize fills it with zeros, and on common file systems these take no room on
// the disk. This allows even a file of 4 terabytes.
void replaceFile(const QString& path, const QByteArray& content, qint64 size)
{
    QFile file(path);
    EXPECT_TRUE(file.open(QFile::WriteOnly) && file.write(content) == content.size() && file.resize(size));
}

} // namespace

TEST(SeriesStorage, WhatTheCamerasWroteIsKept)
{
    ProjectOfCameras project;
    EXPECT_EQ("Old a, Old b", project.models());

    // An older project holds nothing, or only what belongs to the master.
    for (const char* key : {"Exposure0000/CameraChecksum", "Exposure0001/CameraChecksum"})
        project.settings.remove(key);
    // Without the checksums, the data is read from the photos on the disk.
    EXPECT_EQ("New a, New b", project.models());
    // The files are now one pixel wider than the stored pictures. The first photo still takes its
    // model from its file, the second gets none until the project itself supplies it below.
    project.write("Other", width + 1);
    EXPECT_EQ("Other a, ", project.models());
    // Made by hand as an older project holds it: one block for the master, which is the second of
    // the two, as text because it lies in the settings.
    const PhotoMetadata ofMaster{.format = FIF_JPEG, .tags = {{FIMD_EXIF_MAIN, 0x110, "Model", "Old b", {}, {}}}};
    project.settings.setValue("ExposureSeries/CameraData", QString::fromLatin1(toBytes(ofMaster).toBase64()));
    EXPECT_EQ("Other a, Old b", project.models());
}

TEST(SeriesStorage, ACameraFileThatIsDamagedOrMadeToDoHarmCostsOnlyTheCameraData)
{
    const struct
    {
        const char* name;
        // What models() still gives. The photos on the disk say New, so an empty place also shows
        // that they don't step in for the lost data. Cutting off the last byte costs only the last
        // photo its data.
        const char* left;
        void (*damage)(const QString&);
    } cases[] = {
        {"missing", ", ", [](const QString& path) { QFile::remove(path); }},
        {"cut off", "Old a, ", [](const QString& path) { QFile(path).resize(QFileInfo(path).size() - 1); }},
        {"a pipe", ", ",
         [](const QString& path) {
             QFile::remove(path);
             mkfifo(QFile::encodeName(path), 0600);
         }},
        {"a link to a device", ", ",
         [](const QString& path) {
             QFile::remove(path);
             // The device gives zeros without end, so reading up to the end of the file would not
             // come back.
             QFile::link("/dev/zero", path);
         }},
        {"a part of four gigabytes", ", ",
         [](const QString& path) { replaceFile(path, "\xff\xff\xff\xf0", 1000); }},
        {"millions of empty parts", ", ", [](const QString& path) { replaceFile(path, {}, 100 << 20); }},
        {"more than there is memory", ", ", [](const QString& path) { replaceFile(path, {}, 1ll << 42); }},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        ProjectOfCameras project;
        c.damage(project.file);
        const ShownMessages messages;
        EXPECT_EQ(c.left, project.models());
        // One message in all, whichever of the two reasons it gives, and not one for each photo.
        EXPECT_EQ(1, messages.count("CameraData.dat") + messages.count("Arbeitsspeicher")) << messages.all();
    }
}
