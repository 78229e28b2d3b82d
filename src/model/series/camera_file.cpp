/*
 * Stores the camera bytes of all photos one after another in a single stream and gives them back
 * by checksum. of() collects the checksums a project expects, write() saves the bytes of a series,
 * and readInto() deals them out again. The checksums stand in the order of the photos, so the
 * series passed to readInto() must have the same order and at least as many photos.
 */
#include "model/series/camera_file.h"

#include "decoder/metadata_bytes.h"
#include "model/series/cache_files.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"
#include "ui/system_reason.h"

#include <algorithm>
#include <QDataStream>
#include <QFileInfo>
#include <QSaveFile>
#include <QSettings>

static bool areEmpty(const QByteArrayList& checksums)
{
    return std::ranges::all_of(checksums, &QByteArray::isEmpty);
}

static constexpr char checksumKey[] = "CameraChecksum";

// A photo without camera bytes stores nothing, and of() then reads an empty checksum for it.
void CameraFile::storeChecksum(QSettings& project, const CExposure& photo, size_t place)
{
    if (photo.m_CameraBytes)
        project.setValue(photoKey(place, checksumKey), QString::fromLatin1(checksumOf(*photo.m_CameraBytes)));
}

CameraFile CameraFile::of(const QSettings& project, const QString& dataFolder)
{
    CameraFile file{dataFolder + "/CameraData.dat", {}};
    for (size_t i = 0, count = storedPhotoCount(project); i < count; ++i)
        file.checksums << project.value(photoKey(i, checksumKey)).toString().toLatin1();
    return file;
}

// Order and repetition don't matter: a file with a and b holds all of b, nothing, b.
bool CameraFile::holdsAllOf(const CameraFile& other) const
{
    return std::ranges::all_of(other.checksums, [&](const QByteArray& checksum) {
        return checksum.isEmpty() || checksums.contains(checksum);
    });
}

void CameraFile::write(const CExposureSeries& series) const
{
    if (areEmpty(checksums))
        return;
    runAside([&] {
        QSaveFile file(path);
        // A failed open() shows further down, where commit() refuses a file that isn't open.
        file.open(QIODevice::WriteOnly);
        QDataStream stream(&file);
        // Writing and reading must set the same version, as the stream's format depends on it.
        stream.setVersion(projectStream);
        for (const auto& photo : series.m_Exposures)
            if (photo->m_CameraBytes)
                stream << *photo->m_CameraBytes;
        if (stream.status() != QDataStream::Ok || !file.flush() || !file.commit())
            throw UnwritableFile{whyUnwritten(file)};
    });
}

QString CameraFile::readInto(const CExposureSeries& series) const
{
    QByteArrayList missing = checksums;
    // Photos that should have camera bytes but don't get an empty array for now. It stays if their
    // part isn't found.
    for (qsizetype i = 0; i < missing.size(); ++i)
        if (auto& bytes = series.m_Exposures[size_t(i)]->m_CameraBytes; !bytes && !missing[i].isEmpty())
            bytes.emplace(); // in any case, nobody opens the photo's file
    if (areEmpty(missing))
        return {};

    QFile file(path);
    const bool isThere = QFileInfo(path).isFile() && file.open(QIODevice::ReadOnly); // a pipe would never end
    if (double(file.size()) > memoryReserve && !isMemoryAvailable(double(file.size())))
        return IExposure::tr("Es steht nicht genug Arbeitsspeicher zur Verfügung.");
    QDataStream stream(&file);
    stream.setVersion(projectStream);
    // Ends as soon as no photo lacks its part, so whatever else the file holds stays unread.
    for (size_t part = 0; isThere && part < CExposureSeries::maxExposures && !areEmpty(missing); ++part) {
        QByteArray bytes;
        stream >> bytes;
        if (stream.status() != QDataStream::Ok || bytes.size() > mostMetadata)
            break;
        const QByteArray checksum = checksumOf(bytes);
        // Goes on after a match, since several photos may have the same bytes. A cleared checksum
        // marks a photo as served.
        for (qsizetype i = 0; i < missing.size(); ++i)
            if (missing[i] == checksum) {
                series.m_Exposures[size_t(i)]->m_CameraBytes = bytes;
                missing[i].clear();
            }
    }
    return areEmpty(missing) ? QString()
                             : CExposureSeries::tr("Eine Datei des Projekts fehlt oder ist beschädigt:") + " " +
                                   QFileInfo(path).fileName();
}
