// The series in a project: its keys in the project file, and beside it the cache files of each photo. Previews,
// calculated weights and synthetic photos are made anew.

#include "core/log.h"
#include "core/pictures/picture_sizes.h"
#include "core/progress.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "decoder/metadata_bytes.h"
#include "model/files/decoder_process.h"
#include "model/files/image_decoding.h"
#include "model/photo/colour_spaces.h"
#include "model/progress_phases.h"
#include "model/series/cache_files.h"
#include "model/series/camera_file.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"
#include "model/series/level_photos.h"
#include "ui/program_state.h"
#include "ui/settings_file.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <limits>
#include <QDir>
#include <QFileInfo>
#include <QSettings>

namespace {

// --- The photos ---

bool writePhotos(const CExposureSeries& series, const QSettings& project, const QString& folder)
{
    // The camera file is written here and read back at the end of loadFromProject, outside the
    // list of cache files that forCacheFiles works through.
    CameraFile::of(project, folder).write(series);
    const Coding coding = Coding::of(project);
    // Names one cache file by kind and photo index. Folder, picture size and coding are the same
    // for the whole save, so the files of one project can't differ in them.
    const auto file = [&](CacheFile::Kind kind, size_t i) {
        return CacheFile{kind, i, folder, series.m_iWidth, series.m_iHeight, coding};
    };
    const auto write = [&](size_t i) {
        const CExposure& photo = *series.m_Exposures[i];
        // A synthetic photo gets no picture file, because loading makes its pixels anew. Its
        // manual weights can't be worked out again, so they are written for it too. A picture that
        // fails to be written ends the job before the weights are tried.
        return (photo.m_bSynthetic || file(CacheFile::Picture, i).write(photo)) &&
               file(CacheFile::Weights, i).write(photo);
    };
    const size_t count = series.m_Exposures.size();
    // A failure returns before the clearing up below, so files of an earlier series are removed
    // only after the new ones have been written.
    if (!forCacheFiles(count, {series.m_iWidth, series.m_iHeight}, PhaseSaveProject,
                       CExposureSeries::tr("Belichtungsreihenbild wird komprimiert"), write))
        return false;
    // What an earlier, longer series has left. Mostly nothing, and a network drive takes its time for each file
    // that isn't there.
    const QStringList present = QDir(folder).entryList(QDir::AllEntries | QDir::Hidden | QDir::System);
    const auto remove = [&](const CacheFile& old) {
        if (present.contains(QFileInfo(old.path()).fileName()))
            QFile::remove(old.path());
    };
    // Runs over each index a series can have, not just those in use. If 3 photos replace 5,
    // indexes 3 and 4 lose both files, while a synthetic photo at index 1 loses only its picture.
    // Testing i >= count first keeps m_Exposures[i] from being read past the end.
    for (size_t i = 0; i < CExposureSeries::maxExposures; ++i) {
        if (i >= count)
            remove(file(CacheFile::Weights, i));
        if (i >= count || series.m_Exposures[i]->m_bSynthetic)
            remove(file(CacheFile::Picture, i));
    }
    return true;
}

// Reads one cache file straight into the photo's own buffers. They must already have the size the
// file stands for, which is why loadFromProject calls allocateBuffers first.
bool readInto(CExposure& photo, const CacheFile& file)
{
    if (file.kind == CacheFile::Picture)
        return file.read(photo.m_pImage.get());
    int16_t* const weights = photo.m_pManualWeightMap.edit();
    if (!file.read(weights))
        return false;
    // A map can be given back only after it has been read, since the zeros show up only then. The
    // search stops at the first weight that isn't zero.
    if (std::all_of(weights, weights + file.pixels(), [](int16_t weight) { return weight == 0; }))
        photo.m_pManualWeightMap.reset(file.pixels()); // shared again
    return true;
}

// One job per photo, which picks its files out of the common list by their index. A job writes
// only to photo i, so jobs don't get in each other's way. The first file that can't be read makes
// the job fail.
bool readPhotos(CExposureSeries& series, const std::vector<CacheFile>& files)
{
    const auto read = [&](size_t i) {
        return std::ranges::all_of(files, [&](const CacheFile& file) {
            // True without reading for files of other photos and for those the level reader has,
            // whose content was passed on by handOver in loadFromProject. Only what remains is
            // read from disk.
            return file.photo != i || (series.m_pLevelReader && series.m_pLevelReader->has(file)) ||
                   readInto(*series.m_Exposures[i], file);
        });
    };
    return forCacheFiles(series.m_Exposures.size(), {series.m_iWidth, series.m_iHeight}, PhaseLoadProject,
                         CExposureSeries::tr("Belichtungsreihenbild wird dekomprimiert"), read);
}

// --- The keys ---

void writeKeys(QSettings& settings, const CExposure& photo, size_t i)
{
    // readKeys looks these names up again one by one. A name changed here alone would come back
    // from the project as an empty text, false or 0.
    const std::pair<const char*, QVariant> values[] = {
        {"FileName", photo.m_sFileName},
        {"FilePath", photo.m_sFilePath},
        {"Active", photo.m_bActive},
        {"Master", photo.m_bMaster},
        {"Dark", photo.m_bDark},
        {"Flat", photo.m_bFlat},
        {"Synthetic", photo.m_bSynthetic},
        {"GlobalWeight", double(photo.m_fGlobalWeight)},
        {"ExposureValue", double(photo.m_fExposureValue)},
        {"AvgLuminance", double(photo.m_fAvgLuminance)},
    };
    for (const auto& [name, value] : values)
        settings.setValue(photoKey(i, name), value);
    CameraFile::storeChecksum(settings, photo, i);
}

void readKeys(const QSettings& settings, CExposure& photo, size_t i)
{
    const auto value = [&](const char* name) { return settings.value(photoKey(i, name)); };
    // A missing or unreadable number becomes 0, and others are forced into 0..most, so a stored
    // ExposureValue of 1.7 is loaded as 1.
    const auto number = [&](const char* name, float most) {
        return std::clamp(floatIn(value(name)).value_or(0), 0.f, most);
    };
    photo.m_sFileName = value("FileName").toString();
    photo.m_sFilePath = value("FilePath").toString();
    photo.m_bActive = value("Active").toBool();
    photo.m_bMaster = value("Master").toBool();
    photo.m_bDark = value("Dark").toBool();
    photo.m_bFlat = value("Flat").toBool();
    photo.m_bSynthetic = value("Synthetic").toBool();
    // The largest weight by luminance is sqrt(0.6 * 2), about 1.095, for a luminance of 0.4. A
    // limit of 1 would change such a weight on each reopening.
    photo.m_fGlobalWeight = number("GlobalWeight", 1.1f); // weights by luminance go a little beyond 1
    photo.m_fExposureValue = number("ExposureValue", 1);
    photo.m_fAvgLuminance = number("AvgLuminance", 1);
}

// A change is one line of numbers: its kind, then the edges of a crop, or the values and switches of a development.
QString toText(const GeometryChange& c)
{
    // Changes without edges take this way too and write their four numbers all the same, so these
    // lines always have five parts.
    if (c.kind != GeometryChange::Develop)
        return QString::asprintf("%d %d %d %d %d", c.kind, c.left, c.top, c.right, c.bottom);
    QStringList numbers{QString::number(c.kind)};
    // Nine significant digits are enough to get exactly the same float back: 0.1f is written as
    // 0.100000001.
    for (const float value : c.development.values)
        numbers << QString::number(value, 'g', std::numeric_limits<float>::max_digits10);
    // The switches follow the values as 1 or 0. developmentOf looks for them by position, so their
    // order and place must change in both functions together.
    numbers << QString::number(c.development.autoFit) << QString::number(c.development.panorama);
    return numbers.join(' ');
}

// Expects the numbers without the leading kind. QStringList::value gives an empty text for a
// position that isn't there, so a line that is too short doesn't read past its end.
RawDevelopment developmentOf(const QStringList& numbers)
{
    RawDevelopment development = RawDevelopment::untouched();
    for (int control = 0; control < RawControl::Count; ++control)
        development.takeStored(control, floatIn(numbers.value(control)));
    // The two comparisons differ on purpose for a missing entry: without a number, autoFit is on
    // and panorama is off.
    development.autoFit = numbers.value(RawControl::Count) != "0";
    development.panorama = numbers.value(RawControl::Count + 1) == "1";
    return development;
}

// What became of the photos since they were loaded, so that one of them can still be loaded again.
void writeGeometry(QSettings& settings, const SeriesGeometry& geometry)
{
    QStringList changes;
    for (const GeometryChange& c : geometry.changes)
        changes << toText(c);
    // The size belongs to the time before the changes, the list to what came after. Width and
    // Height in the project hold the present size instead.
    settings.setValue("ExposureSeries/LoadedSize", QSize(geometry.width, geometry.height));
    settings.setValue("ExposureSeries/Changes", changes);
}

// Width and height are the project's present size. They stand in when no usable LoadedSize is
// stored; a missing key gives a QSize of -1 x -1.
SeriesGeometry readGeometry(const QSettings& settings, int width, int height)
{
    const QSize size = settings.value("ExposureSeries/LoadedSize").toSize();
    SeriesGeometry geometry{width, height, {}};
    if (isPictureSize(size.width(), size.height())) // a photo that is loaded again will get it
        geometry = {size.width(), size.height(), {}};
    for (const QString& text : settings.value("ExposureSeries/Changes").toStringList()) {
        // Splitting gives at least one part even for an empty text, so n[0] exists. A kind that
        // isn't a number is read as 0.
        const QStringList n = text.split(' ');
        const int kind = n[0].toInt();
        // Lines of an unknown kind are skipped. The range test below relies on the kinds from Crop
        // to RotateRight following each other without a gap, and it must come before the cast.
        // Missing edges are read as 0.
        if (kind == GeometryChange::Develop)
            geometry.changes.push_back({.kind = GeometryChange::Develop, .development = developmentOf(n.mid(1))});
        else if (GeometryChange::Crop <= kind && kind <= GeometryChange::RotateRight)
            geometry.changes.push_back({GeometryChange::Kind(kind), n.value(1).toInt(), n.value(2).toInt(),
                                        n.value(3).toInt(), n.value(4).toInt()});
    }
    return geometry;
}

// Results inherit what the camera wrote into the master. Older projects hold at most that; without it, it stands in
// the photo's file, unless another photo has taken its place. Nothing when that can't be read now.
std::optional<QByteArray> cameraBytesOfOlder(const QSettings& settings, const CExposure& master,
                                             const SeriesGeometry& geometry)
{
    // The project's own copy goes first, so the photo's file is opened only when the project holds
    // none.
    if (const QByteArray stored = settings.value("ExposureSeries/CameraData").toByteArray(); !stored.isEmpty())
        return QByteArray::fromBase64(stored);
    if (!isFolderThere(QFileInfo(master.m_sFilePath).path())) // the project itself may lie on another drive
        return {};
    try {
        DecoderAnswer photo;
        // The lambda fills a local variable that is used right after, so runAside has to be
        // finished with it when it returns.
        runAside([&] { photo = readApart(master.m_sFilePath, Reading::Header); });
        const QSize before(geometry.width, geometry.height);
        // The size tells whether the file still holds the same photo. Lying and standing count as
        // equal: 6000 x 4000 matches 4000 x 6000. With another size the result is the bytes of
        // empty metadata, not nothing; nothing is kept for a file that couldn't be read, so that a
        // later load can try again.
        const bool isSame = photo.size == before || photo.size == before.transposed();
        return toBytes(isSame ? photo.metadata : PhotoMetadata());
    } catch (const UnusablePhoto&) {
        return {};
    }
}

} // namespace

bool CExposureSeries::saveToProject(QSettings* settings, const QString& dataFolder)
{
    const double start = MP_getTime();
    logSection("Save Project");
    // Taking the function out before calling it makes sure it runs only once. It has to run before
    // the first key is written, or the project would hold the state from before it.
    if (const auto putBack = std::exchange(m_PutBack, nullptr))
        putBack();
    progressText(PhaseSaveProject, tr("Speichere Projektdatei."), ProgressInfo);
    const Coding coding = m_pLevelWriter ? m_pLevelWriter->coding : Coding{MP_UI_GetCacheCompression() != 0};
    // Must be stored before the photos are written: writePhotos takes the coding back out of the
    // settings with Coding::of.
    coding.store(*settings);
    settings->setValue("ExposureSeries/Size", uint(m_Exposures.size()));
    settings->setValue("ExposureSeries/Width", m_iWidth);
    settings->setValue("ExposureSeries/Height", m_iHeight);
    settings->setValue("ExposureSeries/WidthPrev", m_iPreviewWidth);
    settings->setValue("ExposureSeries/HeightPrev", m_iPreviewHeight);
    settings->setValue("ExposureSeries/ScalingFactor", double(previewScalingFactor()));
    settings->setValue("ExposureSeries/ColourSpace", m_Import.colourSpace);
    writeGeometry(*settings, m_Geometry);
    for (size_t i = 0; i < m_Exposures.size(); ++i)
        writeKeys(*settings, *m_Exposures[i], i);

    progressText(PhaseSaveProject, tr("Bitte Geduld"), ProgressWarning);
    // Stays empty as long as all goes well. A false result and both exceptions end up as a text
    // here, so the time is logged in each case and there is one place that reports failure.
    QString obstacle;
    try {
        if (!(m_pLevelWriter ? m_pLevelWriter->write(*this, *settings, dataFolder)
                             : writePhotos(*this, *settings, dataFolder)))
            obstacle = tr("Dateifehler:") + " " + tr("Eine Datei konnte nicht geschrieben werden");
    } catch (const UnwritableFile& file) {
        obstacle = tr("Dateifehler:") + " " + file.reason;
    } catch (const std::bad_alloc&) {
        obstacle = IExposure::tr("Es steht nicht genug Arbeitsspeicher zur Verfügung.");
    }
    logTime(start, "Save Project time");
    if (!obstacle.isEmpty()) {
        progressText(PhaseSaveProject, obstacle, ProgressError);
        return false;
    }
    progressText(PhaseSaveProject, tr("Projekt gespeichert"), ProgressInfo);
    return true;
}

// Returns the reason why a project can't be loaded, or an empty text if nothing speaks against it.
// A project without photos passes, whatever its size keys say.
QString checkStoredSeries(const QSettings& settings, const QString& dataFolder)
{
    const size_t count = storedPhotoCount(settings);
    const qint64 width = settings.value("ExposureSeries/Width").toUInt();
    const qint64 height = settings.value("ExposureSeries/Height").toUInt();
    if (count == 0)
        return {};
    // Dividing avoids the product of two large numbers, which could overflow even 64 bits. The
    // test for height < 1 stands before it, so there is no division by zero.
    if (width < 1 || height < 1 || width > qint64(maxImagePixels) / height)
        return CExposureSeries::tr("Die Bildgröße des Projekts ist ungültig.");
    for (const CacheFile& file : storedFiles(settings, dataFolder))
        if (!file.looksWhole())
            return CExposureSeries::tr("Eine Datei des Projekts fehlt oder ist beschädigt:") + " " +
                   QFileInfo(file.path()).fileName();
    return {};
}

// Estimates what one photo needs at full size and as a preview, with 8 bytes per pixel for picture
// and weight together. 6000 x 4000 pixels make 192 million bytes, plus the preview. Counted in
// double, so large sizes don't overflow an int.
double photoBytes(QSize size)
{
    const auto width = float(size.width()), height = float(size.height());
    float previewWidth, previewHeight;
    MP_UI_CalcPreviewSize(width, height, MP_UI_GetPreviewSize(), &previewWidth, &previewHeight, nullptr);
    constexpr double ofPictureAndWeight = 8;
    return (double(width) * height + double(previewWidth) * previewHeight) * ofPictureAndWeight;
}

// Adds up what the buffers really take up: their length, kept in the deleter, less the part that
// was never touched. An empty buffer counts 0. Manual weight maps are not in the sum.
double memoryOf(const CExposureSeries& series)
{
    const auto taken = [](const PixelBuffer& buffer) {
        const size_t bytes = buffer.get_deleter().bytes;
        return buffer ? double(bytes) - untouchedBytes(buffer.get(), bytes) : 0;
    };
    double bytes = taken(series.m_pImage) + taken(series.m_pPreview) + taken(series.m_pDepthMap);
    for (const auto& photo : series.m_Exposures)
        bytes += taken(photo->m_pImage) + taken(photo->m_pPreview) + taken(photo->m_pWeightMap) +
                 taken(photo->m_pPreviewWeightMap);
    return bytes;
}

// Works from the keys alone, so the need for memory is known before a buffer is allocated.
double storedSeriesBytes(const QSettings& settings)
{
    const QSize size(settings.value("ExposureSeries/Width").toInt(),
                     settings.value("ExposureSeries/Height").toInt());
    return double(storedPhotoCount(settings)) * photoBytes(size);
}

bool CExposureSeries::loadFromProject(QSettings* settings, const QString& dataFolder)
{
    const double start = MP_getTime();
    logSection("Load Project");
    forgetFormerAbort();
    progressText(PhaseLoadProject, tr("Lade Projektdatei."), ProgressInfo);
    m_Exposures.clear();
    m_pMaster = nullptr;
    // Leaves an empty series behind. It may only be used while m_pMaster is null, as it is up to
    // the last call below, because clearing the photos would leave that pointer dangling.
    const auto fail = [&](const QString& reason) {
        m_Exposures.clear();
        progressText(PhaseLoadProject,
                     tr("Projekt could not be loaded") + (reason.isEmpty() ? "" : shownColon() + reason),
                     ProgressError);
        return false;
    };
    if (const QString damage = checkStoredSeries(*settings, dataFolder); !damage.isEmpty())
        return fail(damage);
    const size_t count = storedPhotoCount(*settings);
    if (count == 0)
        return true;

    m_iWidth = settings->value("ExposureSeries/Width").toInt();
    m_iHeight = settings->value("ExposureSeries/Height").toInt();
    // The preview follows the present setting, not the stored WidthPrev and HeightPrev. The photos
    // below copy the result, so this has to come before them.
    fitPreviewSize(MP_UI_GetPreviewSize());
    m_Import.colourSpace = std::clamp(settings->value("ExposureSeries/ColourSpace", m_Import.colourSpace).toInt(),
                                      0, ColourSpaceCount - 1);
    m_Geometry = readGeometry(*settings, m_iWidth, m_iHeight);
    // What the level reader already holds needn't be found again. If 600 MB are needed and 200 MB
    // held, room for 400 MB is asked for, counted as 200 million values of 16 bits.
    const double missing = storedSeriesBytes(*settings) - double(m_pLevelReader ? m_pLevelReader->heldBytes() : 0);
    if (!isMemoryLeft(size_t(missing) / sizeof(uint16_t)))
        return fail({});
    for (size_t i = 0; i < count; ++i) {
        CExposure& photo = *m_Exposures.emplace_back(std::make_unique<CExposure>());
        readKeys(*settings, photo, i);
        photo.m_iWidth = m_iWidth;
        photo.m_iHeight = m_iHeight;
        photo.m_iPreviewWidth = m_iPreviewWidth;
        photo.m_iPreviewHeight = m_iPreviewHeight;
        // Comes before allocateBuffers and before readPhotos, which skips the files the reader
        // has.
        if (m_pLevelReader)
            m_pLevelReader->handOver(photo, i);
        if (!photo.allocateBuffers())
            return fail({});
    }
    progressText(PhaseLoadProject, tr("Bitte Geduld"), ProgressWarning);
    try {
        if (!readPhotos(*this, storedFiles(*settings, dataFolder)))
            return fail(tr("Eine Datei des Projekts fehlt oder ist beschädigt"));
    } catch (const std::bad_alloc&) {
        return fail(IExposure::tr("Es steht nicht genug Arbeitsspeicher zur Verfügung."));
    }
    const double filesRead = logTime(start, "time for Load");

    // A synthetic photo is not accepted as master even if its key says so. If several are marked,
    // the last one counts; if none is, chooseMaster decides.
    for (const auto& photo : m_Exposures)
        if (photo->m_bMaster && !photo->m_bSynthetic)
            m_pMaster = photo.get();
    if (m_pMaster)
        setMaster(m_pMaster);
    else
        chooseMaster();
    QString obstacle;
    // An obstacle here is only reported. The pictures are complete by now, so the load goes on and
    // still returns true.
    runAside([&] { obstacle = CameraFile::of(*settings, dataFolder).readInto(*this); });
    // Has to follow the reading of the camera file, which may have supplied the bytes already.
    // Only a master still without them is looked up the older way.
    if (m_pMaster && !m_pMaster->m_CameraBytes)
        m_pMaster->m_CameraBytes = cameraBytesOfOlder(*settings, *m_pMaster, m_Geometry);
    if (!obstacle.isEmpty())
        progressText(PhaseLoadProject, obstacle, ProgressError);
    progressMessage(PhaseLoadProject, tr("Erzeuge Previewbilder"), ProgressInfo, 0.8f);
    rebuildPreviews();
    progressMessage(PhaseLoadProject, tr("Erzeuge synthetische Bilder"), ProgressInfo, 0.92f);
    updateSyntheticExposures();
    progressMessage(PhaseLoadProject, tr("Projekt geladen"), ProgressInfo, 1);
    logTime(filesRead, "Zoom Previews");
    return true;
}
