// The series in a project: its keys in the project file, and beside it two files for each photo. "CMap0007.dat"
// holds the picture, "MWMap0007.dat" the painted weights, both as they lie in memory or compressed. Previews,
// calculated weights and synthetic photos are made anew.

#include "core/pictures/cache_codec.h"
#include "core/progress.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "fusion/alignment/level_map.h"
#include "model/photo/colour_spaces.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"

#include <algorithm>
#include <atomic>
#include <limits>
#include <new>
#include <QDir>
#include <QSaveFile>
#include <QSettings>
#include <QtEndian>
#include <zlib.h>

namespace {

QString picturePath(const QString& folder, size_t i)
{
    return QDir(folder).filePath(QString::asprintf("CMap%04zu.dat", i));
}

QString weightsPath(const QString& folder, size_t i)
{
    return QDir(folder).filePath(QString::asprintf("MWMap%04zu.dat", i));
}

QString keyOf(size_t i, const char* name)
{
    return QString::asprintf("Exposure%04zu/%s", i, name);
}

// --- One file ---

// How the files of a project were written.
struct Coding
{
    bool isCompressed = MP_UI_GetCacheCompression();
    int steps = GroupedCosines; // that prepare pictures for the compression

    static Coding of(const QSettings& settings)
    {
        Coding coding;
        coding.isCompressed = settings.value("CacheCompression", coding.isCompressed).toBool();
        coding.steps = settings.value("SaveMode", SplitBytes | HalvedDifferences).toInt();
        return coding;
    }
};

// An empty map, that is no data, takes no space on the disk where the file system knows holes.
bool writeCacheFile(const void* data, size_t size, const QString& path, bool isCompressed)
{
    QSaveFile file(path);
    if (!file.open(QIODevice::WriteOnly))
        return false;
    bool isWritten;
    if (isCompressed) {
        const QByteArray packed =
            qCompress(static_cast<const uchar*>(data), qsizetype(size), MP_UI_GetCompressionLevel());
        isWritten = !packed.isEmpty() && file.write(packed) == packed.size();
    } else if (data)
        isWritten = file.write(static_cast<const char*>(data), qint64(size)) == qint64(size);
    else
        isWritten = file.resize(qint64(size));
    // commit() would not notice that the last bytes find no room.
    return isWritten && file.flush() && file.commit();
}

// Behind the length at its start, a compressed file is one zlib stream. A damaged one may hold far more than it
// announces, so it is unpacked in place and never beyond `size`.
bool unpack(QFile& file, void* data, size_t size)
{
    static_assert(maxImagePixels * 6 <= std::numeric_limits<uInt>::max());
    z_stream stream{};
    if (file.skip(4) != 4 || inflateInit(&stream) != Z_OK)
        return false;
    stream.next_out = static_cast<Bytef*>(data);
    stream.avail_out = uInt(size);
    int state = Z_OK;
    while (state == Z_OK && stream.avail_in == 0) {
        QByteArray part = file.read(1 << 18);
        stream.next_in = reinterpret_cast<Bytef*>(part.data());
        stream.avail_in = uInt(part.size());
        state = inflate(&stream, Z_NO_FLUSH); // without input it ends the loop
    }
    inflateEnd(&stream);
    return state == Z_STREAM_END && stream.avail_out == 0;
}

bool readCacheFile(void* data, size_t size, const QString& path, bool isCompressed)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return false;
    return isCompressed ? unpack(file, data, size)
                        : file.read(static_cast<char*>(data), qint64(size)) == qint64(size);
}

// The length of its content, as far as one can tell without reading it; -1 without a file.
qint64 contentLength(const QString& path, bool isCompressed)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return -1;
    if (!isCompressed)
        return file.size();
    const QByteArray announced = file.read(4);
    return announced.size() == 4 ? qFromBigEndian<quint32>(announced.constData()) : -1;
}

// --- One photo ---

bool writePhoto(const CExposure& photo, const QString& folder, size_t i, const Coding& coding)
{
    const PictureView picture = photo.full();
    if (!photo.m_bSynthetic) {
        PixelBuffer encoded;
        if (coding.isCompressed) {
            encoded = newPixels(picture.size() * 3);
            if (!encoded)
                return false;
            std::copy_n(picture.pixels, picture.size() * 3, encoded.get());
            if (MP_encodeBlockDCT(encoded.get(), picture.width, picture.height, coding.steps) != MP_SUCCESS)
                return false;
        }
        if (!writeCacheFile(encoded ? encoded.get() : picture.pixels, picture.size() * 6, picturePath(folder, i),
                            coding.isCompressed))
            return false;
    }
    const ManualWeightMap& weights = photo.m_pManualWeightMap;
    const bool isHole = weights.isBlank() && !coding.isCompressed;
    return writeCacheFile(isHole ? nullptr : weights.get(), picture.size() * 2, weightsPath(folder, i),
                          coding.isCompressed);
}

bool readPhoto(CExposure& photo, const QString& folder, size_t i, const Coding& coding)
{
    const PictureView picture = photo.full();
    if (!photo.m_bSynthetic) {
        if (!readCacheFile(picture.pixels, picture.size() * 6, picturePath(folder, i), coding.isCompressed))
            return false;
        if (coding.isCompressed &&
            MP_decodeBlockDCT(picture.pixels, picture.width, picture.height, coding.steps) != MP_SUCCESS)
            return false;
    }
    int16_t* weights = photo.m_pManualWeightMap.edit();
    if (!weights || !readCacheFile(weights, picture.size() * 2, weightsPath(folder, i), coding.isCompressed))
        return false;
    if (std::all_of(weights, weights + picture.size(), [](int16_t weight) { return weight == 0; }))
        photo.m_pManualWeightMap.reset(picture.size()); // shared again
    return true;
}

// --- The keys ---

size_t storedCount(const QSettings& settings)
{
    return std::min<size_t>(settings.value("ExposureSeries/Size").toUInt(), CExposureSeries::maxExposures);
}

void writeKeys(QSettings& settings, const CExposure& photo, size_t i)
{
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
        settings.setValue(keyOf(i, name), value);
}

void readKeys(const QSettings& settings, CExposure& photo, size_t i)
{
    const auto value = [&](const char* name) { return settings.value(keyOf(i, name)); };
    photo.m_sFileName = value("FileName").toString();
    photo.m_sFilePath = value("FilePath").toString();
    photo.m_bActive = value("Active").toBool();
    photo.m_bMaster = value("Master").toBool();
    photo.m_bDark = value("Dark").toBool();
    photo.m_bFlat = value("Flat").toBool();
    photo.m_bSynthetic = value("Synthetic").toBool();
    photo.m_fGlobalWeight = value("GlobalWeight").toFloat();
    photo.m_fExposureValue = value("ExposureValue").toFloat();
    photo.m_fAvgLuminance = value("AvgLuminance").toFloat();
}

// A change is one line of numbers: its kind, then the edges of a crop, or the values and switches of a development.
QString toText(const GeometryChange& c)
{
    if (c.kind != GeometryChange::Develop)
        return QString::asprintf("%d %d %d %d %d", c.kind, c.left, c.top, c.right, c.bottom);
    QStringList numbers{QString::number(c.kind)};
    for (const float value : c.development.values)
        numbers << QString::number(value, 'g', std::numeric_limits<float>::max_digits10);
    numbers << QString::number(c.development.autoFit) << QString::number(c.development.panorama);
    return numbers.join(' ');
}

RawDevelopment developmentOf(const QStringList& numbers)
{
    RawDevelopment development = RawDevelopment::untouched();
    for (int control = 0; control < RawControl::Count; ++control) {
        bool isNumber;
        const float value = numbers.value(control).toFloat(&isNumber);
        development.takeStored(control, value, isNumber);
    }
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
    settings.setValue("ExposureSeries/LoadedSize", QSize(geometry.width, geometry.height));
    settings.setValue("ExposureSeries/Changes", changes);
}

SeriesGeometry readGeometry(const QSettings& settings, int width, int height)
{
    const QSize size = settings.value("ExposureSeries/LoadedSize", QSize(width, height)).toSize();
    SeriesGeometry geometry{size.width(), size.height(), {}};
    for (const QString& text : settings.value("ExposureSeries/Changes").toStringList()) {
        const QStringList n = text.split(' ');
        const int kind = n[0].toInt();
        if (kind == GeometryChange::Develop)
            geometry.changes.push_back({.kind = GeometryChange::Develop, .development = developmentOf(n.mid(1))});
        else if (GeometryChange::Crop <= kind && kind <= GeometryChange::RotateRight)
            geometry.changes.push_back({GeometryChange::Kind(kind), n.value(1).toInt(), n.value(2).toInt(),
                                        n.value(3).toInt(), n.value(4).toInt()});
    }
    return geometry;
}

// Runs job(i) for all photos, as many at once as memory allows, and counts the failures.
template <typename Job> int forPhotos(const CExposureSeries& series, int phase, const char* action, const Job& job)
{
    const size_t count = series.m_Exposures.size();
    std::atomic<size_t> done = 0;
    std::atomic<int> failures = 0;
    CThreadGroup group(MP_probeBufferCount(series.m_iWidth, series.m_iHeight, 14));
    for (size_t i = 0; i < count; ++i)
        group.addJob([&, i] {
            try {
                if (!job(i))
                    ++failures;
            } catch (const std::bad_alloc&) {
                ++failures;
            }
            const size_t n = ++done;
            progressMessage(phase, CExposureSeries::tr(action) + QString(" ... %1/%2").arg(n).arg(count),
                            ProgressInfo, 0.8f * float(n) / float(count));
        });
    group.runAll();
    return failures;
}

} // namespace

bool CExposureSeries::saveToProject(QSettings* settings, const QString& dataFolder)
{
    const double start = MP_getTime();
    progressText(PhaseSaveProject, tr("Speichere Projektdatei."), ProgressInfo);
    const Coding coding;
    settings->setValue("CacheCompression", coding.isCompressed);
    settings->setValue("SaveMode", coding.steps);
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
    const int failures = forPhotos(*this, PhaseSaveProject, "Belichtungsreihenbild wird komprimiert",
                                   [&](size_t i) { return writePhoto(*m_Exposures[i], dataFolder, i, coding); });
    logTime(start, "Save Project time");
    if (failures > 0) {
        progressText(PhaseSaveProject, tr("Dateifehler:") + " " + tr("Eine Datei konnte nicht geschrieben werden"),
                     ProgressError);
        return false;
    }
    // What an earlier, longer series has left
    for (size_t i = 0; i < maxExposures; ++i) {
        if (i >= m_Exposures.size())
            QFile::remove(weightsPath(dataFolder, i));
        if (i >= m_Exposures.size() || m_Exposures[i]->m_bSynthetic)
            QFile::remove(picturePath(dataFolder, i));
    }
    progressText(PhaseSaveProject, tr("Projekt gespeichert"), ProgressInfo);
    return true;
}

QString checkStoredSeries(const QSettings& settings, const QString& dataFolder)
{
    const size_t count = storedCount(settings);
    const qint64 width = settings.value("ExposureSeries/Width").toUInt();
    const qint64 height = settings.value("ExposureSeries/Height").toUInt();
    if (count == 0)
        return {};
    if (width < 1 || height < 1 || width > qint64(maxImagePixels) / height)
        return CExposureSeries::tr("Die Bildgröße des Projekts ist ungültig.");
    const bool isCompressed = Coding::of(settings).isCompressed;
    for (size_t i = 0; i < count; ++i) {
        const bool isSynthetic = settings.value(keyOf(i, "Synthetic")).toBool();
        for (const auto& [path, bytes] :
             {std::pair(picturePath(dataFolder, i), isSynthetic ? 0 : 6), std::pair(weightsPath(dataFolder, i), 2)})
            if (bytes && contentLength(path, isCompressed) != width * height * bytes)
                return CExposureSeries::tr("Eine Datei des Projekts fehlt oder ist beschädigt:") + " " +
                       QFileInfo(path).fileName();
    }
    return {};
}

bool CExposureSeries::loadFromProject(QSettings* settings, const QString& dataFolder)
{
    const double start = MP_getTime();
    MP_UI_SetAbort(0);
    progressText(PhaseLoadProject, tr("Lade Projektdatei."), ProgressInfo);
    m_Exposures.clear();
    m_pMaster = nullptr;
    const auto fail = [&](const QString& reason) {
        m_Exposures.clear();
        progressText(PhaseLoadProject, tr("Projekt could not be loaded") + (reason.isEmpty() ? "" : ": " + reason),
                     ProgressError);
        return false;
    };
    if (const QString damage = checkStoredSeries(*settings, dataFolder); !damage.isEmpty())
        return fail(damage);
    const size_t count = storedCount(*settings);
    if (count == 0)
        return true;

    m_iWidth = settings->value("ExposureSeries/Width").toInt();
    m_iHeight = settings->value("ExposureSeries/Height").toInt();
    fitPreviewSize(MP_UI_GetPreviewSize());
    m_Import.colourSpace = std::clamp(settings->value("ExposureSeries/ColourSpace", m_Import.colourSpace).toInt(),
                                      0, ColourSpaceCount - 1);
    m_Geometry = readGeometry(*settings, m_iWidth, m_iHeight);
    if (!isMemoryLeft(count * (full().size() + preview().size()) * 4))
        return fail({});
    for (size_t i = 0; i < count; ++i) {
        CExposure& photo = *m_Exposures.emplace_back(std::make_unique<CExposure>());
        readKeys(*settings, photo, i);
        photo.m_iWidth = m_iWidth;
        photo.m_iHeight = m_iHeight;
        photo.m_iPreviewWidth = m_iPreviewWidth;
        photo.m_iPreviewHeight = m_iPreviewHeight;
        if (!photo.allocateBuffers())
            return fail({});
    }
    const Coding coding = Coding::of(*settings);
    progressText(PhaseLoadProject, tr("Bitte Geduld"), ProgressWarning);
    if (forPhotos(*this, PhaseLoadProject, "Belichtungsreihenbild wird dekomprimiert",
                  [&](size_t i) { return readPhoto(*m_Exposures[i], dataFolder, i, coding); }) > 0)
        return fail(tr("Eine Datei des Projekts fehlt oder ist beschädigt"));
    logTime(start, "time for Load");

    for (const auto& photo : m_Exposures)
        if (photo->m_bMaster && !photo->m_bSynthetic)
            m_pMaster = photo.get();
    if (m_pMaster)
        setMaster(m_pMaster);
    else
        chooseMaster();
    progressMessage(PhaseLoadProject, tr("Erzeuge Previewbilder"), ProgressInfo, 0.8f);
    rebuildPreviews();
    progressMessage(PhaseLoadProject, tr("Erzeuge synthetische Bilder"), ProgressInfo, 0.92f);
    updateSyntheticExposures();
    progressMessage(PhaseLoadProject, tr("Projekt geladen"), ProgressInfo, 1);
    return true;
}
