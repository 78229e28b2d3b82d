#pragma once

// The files in which a project keeps its photos. "CMap0007.dat" holds a picture, "MWMap0007.dat" its painted
// weights, both as they lie in memory or compressed.

#include "core/pictures/cache_codec.h"
#include "model/photo/exposure.h"

#include <functional>
#include <vector>

class QSettings;

// How the files of a project are written.
struct Coding
{
    bool isCompressed = false;
    int steps = GroupedCosines; // that prepare pictures for the compression

    static Coding of(const QSettings& project);
    void store(QSettings& project) const;
    bool operator==(const Coding&) const = default;
};

QByteArray checksumOf(const void* data, size_t bytes); // 128 bits, as text
inline QByteArray checksumOf(const QByteArray& bytes)
{
    return checksumOf(bytes.constData(), size_t(bytes.size()));
}

struct UnwritableFile
{
    QString reason; // such as a full disk, in the program's language
};

struct CacheFile
{
    enum Kind { Picture, Weights };

    Kind kind;
    size_t photo; // its place in the series
    QString folder;
    int width, height;
    Coding coding;

    // Only undo levels know these
    QByteArray checksum = {}; // of the values in memory
    qint64 fileSize = -1;

    QString path() const;
    size_t pixels() const { return size_t(width) * height; }
    size_t bytes() const { return pixels() * (kind == Picture ? 6 : 2); } // in memory
    const void* valuesOf(const CExposure& photo) const;

    // Replaces an older file, and never changes it. Throws UnwritableFile when the system refuses it.
    bool write(const CExposure& photo) const;
    bool looksWhole() const;       // as far as one can tell without reading it
    bool read(void* values) const; // false also when they don't have the checksum

    void storeChecksum(QSettings& project) const;
    void storeAsBlank(QSettings& project) const; // a map without strokes, which then needs no file
};

QString photoKey(size_t photo, const char* name);
size_t storedPhotoCount(const QSettings& project);
std::vector<CacheFile> storedFiles(const QSettings& project, const QString& folder); // all that its series needs

// Runs job(0) to job(count - 1) on photos of this size and tells the user how far the `action` has come. False when
// one of them has failed, or the user has stopped them. What a job throws ends them too, and is thrown here.
bool forCacheFiles(size_t count, QSize photo, int phase, const QString& action,
                   const std::function<bool(size_t)>& job);
int cacheJobs(QSize photo);                  // that run at once: as memory allows, at most one for each processor
inline constexpr int cacheWorkingBytes = 18; // that such a job may take for each pixel
