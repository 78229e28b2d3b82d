#include "model/series/level_photos.h"

#include "core/heap.h"
#include "core/settings.h"
#include "model/files/undo_folders.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"

#include <algorithm>
#include <QFileInfo>
#include <QSettings>
#include <utility>

namespace {

// The files that the photo would need: a synthetic picture is made anew, and a blank map is known without one.
std::vector<CacheFile> filesOf(const CExposure& photo, size_t place, const QString& folder, const Coding& coding)
{
    std::vector<CacheFile> files;
    if (!photo.m_bSynthetic)
        files.push_back({CacheFile::Picture, place, folder, photo.m_iWidth, photo.m_iHeight, coding});
    if (!photo.m_pManualWeightMap.isBlank())
        files.push_back({CacheFile::Weights, place, folder, photo.m_iWidth, photo.m_iHeight, coding});
    return files;
}

} // namespace

// --- Writing ---

LevelWriter::LevelWriter() : coding{MP_UI_GetCompressionLevel() > 0, SplitBytes} {}

void LevelWriter::shareWith(const QSettings& level, const QString& dataFolder, bool isDoubtful)
{
    for (const CacheFile& file : storedFiles(level, dataFolder))
        if (file.coding == coding)
            m_Shared.emplace(file.checksum, Earlier{file, isDoubtful});
    if (!isDoubtful)
        m_CameraFiles.push_back(CameraFile::of(level, dataFolder));
}

bool LevelWriter::share(const CacheFile& file) const
{
    const auto [first, end] = m_Shared.equal_range(file.checksum);
    const auto found = std::find_if(first, end, [&](const auto& other) {
        return other.second.file.kind == file.kind && other.second.file.looksWhole();
    });
    if (found == end)
        return false;
    const auto& [earlier, isDoubtful] = found->second;
    if (isDoubtful && !earlier.read(newPixels(earlier.bytes() / sizeof(uint16_t)).get()))
        return false;
    return linkOrCopy(earlier.path(), file.path());
}

// Of photos that no level has yet: the first level of a series writes them all.
void LevelWriter::makeRoomFor(const CacheFile& file) const
{
    std::call_once(m_hasReleased, releaseIdleMemory);
    if (!isMemoryAvailable(double(file.pixels()) * cacheWorkingBytes))
        throw std::bad_alloc();
}

bool LevelWriter::write(CacheFile& file, const CExposure& photo) const
{
    file.checksum = checksumOf(file.valuesOf(photo), file.bytes());
    if (!share(file)) {
        makeRoomFor(file);
        if (!file.write(photo))
            return false;
    }
    file.fileSize = QFileInfo(file.path()).size();
    return true;
}

void LevelWriter::writeCameraFile(const CExposureSeries& series, const CameraFile& file) const
{
    const auto earlier =
        std::ranges::find_if(m_CameraFiles, [&](const CameraFile& other) { return other.holdsAllOf(file); });
    if (earlier == m_CameraFiles.end() || !linkOrCopy(earlier->path, file.path))
        file.write(series);
}

bool LevelWriter::write(const CExposureSeries& series, QSettings& level, const QString& dataFolder) const
{
    writeCameraFile(series, CameraFile::of(level, dataFolder));
    const size_t count = series.m_Exposures.size();
    std::vector<std::vector<CacheFile>> files(count);
    const bool areWritten =
        forCacheFiles(count, {series.m_iWidth, series.m_iHeight}, PhaseSaveProject,
                      CExposureSeries::tr("Belichtungsreihenbild wird komprimiert"), [&](size_t i) {
                          const CExposure& photo = *series.m_Exposures[i];
                          files[i] = filesOf(photo, i, dataFolder, coding);
                          return std::ranges::all_of(files[i], [&](CacheFile& file) { return write(file, photo); });
                      });
    for (size_t i = 0; i < count; ++i) {
        if (series.m_Exposures[i]->m_pManualWeightMap.isBlank())
            CacheFile{CacheFile::Weights, i, dataFolder, 0, 0, coding}.storeAsBlank(level);
        for (const CacheFile& file : files[i])
            file.storeChecksum(level);
    }
    return areWritten;
}

// --- Reading ---

QString LevelReader::prepare(const QSettings& level, const QString& dataFolder, const CExposureSeries* open)
{
    if (const QString damage = checkStoredSeries(level, dataFolder); !damage.isEmpty())
        return damage;
    for (const CacheFile& file : storedFiles(level, dataFolder))
        m_Parts.push_back({file});
    if (open)
        findIn(*open);

    const QSize size(level.value("ExposureSeries/Width").toInt(), level.value("ExposureSeries/Height").toInt());
    const double working = double(size.width()) * size.height() * cacheWorkingBytes;
    const bool readsAny = std::ranges::any_of(m_Parts, [](const Part& part) { return part.openPhoto < 0; });
    if (!isMemoryAvailable(storedSeriesBytes(level) - (open ? memoryOf(*open) : 0)) ||
        (readsAny && !isMemoryAvailable(working)))
        return IExposure::tr("Es steht nicht genug Arbeitsspeicher zur Verfügung.");
    try {
        return readAhead(size) ? QString() : tr("Eine seiner Dateien ist beschädigt.");
    } catch (const std::bad_alloc&) {
        return IExposure::tr("Es steht nicht genug Arbeitsspeicher zur Verfügung.");
    }
}

void LevelReader::findIn(const CExposureSeries& open)
{
    std::vector<CacheFile> present;
    for (size_t i = 0; i < open.m_Exposures.size(); ++i)
        for (const CacheFile& file : filesOf(*open.m_Exposures[i], i, {}, {}))
            present.push_back(file);
    CThreadGroup group(0);
    for (CacheFile& file : present)
        group.addJob(
            [&] { file.checksum = checksumOf(file.valuesOf(*open.m_Exposures[file.photo]), file.bytes()); });
    group.runAll();

    for (Part& part : m_Parts) {
        const auto same = std::ranges::find_if(present, [&](const CacheFile& file) {
            return file.kind == part.file.kind && file.checksum == part.file.checksum &&
                   file.bytes() == part.file.bytes();
        });
        if (same != present.end()) {
            part.openPhoto = int(same->photo);
            present.erase(same); // its memory can be given only once
        }
    }
}

// All are checked, but only so many are kept that the rest of the work still has room.
bool LevelReader::readAhead(QSize size)
{
    std::vector<Part*> missing;
    double taken = double(size.width()) * size.height() * cacheWorkingBytes * cacheJobs(size);
    for (Part& part : m_Parts)
        if (part.openPhoto < 0) {
            missing.push_back(&part);
            taken += double(part.file.bytes());
            part.isHeld = isMemoryAvailable(taken);
        }
    const auto read = [](Part& part) {
        bool isRead;
        if (part.file.kind == CacheFile::Picture) {
            part.picture = newPixels(part.file.pixels() * 3);
            isRead = part.file.read(part.picture.get());
        } else
            isRead = part.weights.reset(part.file.pixels()) && part.file.read(part.weights.edit());
        if (!part.isHeld) {
            part.picture.reset();
            part.weights = {};
        }
        return isRead;
    };
    return forCacheFiles(missing.size(), size, PhaseLoadProject,
                         CExposureSeries::tr("Belichtungsreihenbild wird dekomprimiert"),
                         [&](size_t i) { return read(*missing[i]); });
}

void LevelReader::takeFrom(CExposureSeries& open)
{
    for (Part& part : m_Parts)
        if (part.openPhoto >= 0) {
            CExposure& photo = *open.m_Exposures[size_t(part.openPhoto)];
            if (part.file.kind == CacheFile::Picture)
                part.picture = std::move(photo.m_pImage);
            else
                part.weights = photo.m_pManualWeightMap;
            part.isHeld = true;
        }
    for (const auto& photo : open.m_Exposures)
        if (photo->m_CameraBytes)
            m_CameraBytes.emplace(photo->m_sFilePath, *photo->m_CameraBytes);
}

size_t LevelReader::heldBytes() const
{
    size_t bytes = 0;
    for (const Part& part : m_Parts)
        bytes += part.picture ? part.file.bytes() : 0;
    return bytes;
}

void LevelReader::handOver(CExposure& photo, size_t place)
{
    if (const auto known = m_CameraBytes.find(photo.m_sFilePath); known != m_CameraBytes.end())
        photo.m_CameraBytes = known->second;
    for (Part& part : m_Parts) {
        if (!part.isHeld || part.file.photo != place)
            continue;
        if (part.file.kind == CacheFile::Picture)
            photo.m_pImage = std::move(part.picture);
        else
            photo.m_pManualWeightMap = std::exchange(part.weights, {});
    }
}

bool LevelReader::has(const CacheFile& file) const
{
    return std::ranges::any_of(m_Parts, [&](const Part& part) {
        return part.isHeld && part.file.photo == file.photo && part.file.kind == file.kind;
    });
}
