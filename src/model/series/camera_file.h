#pragma once

// What the cameras wrote into the photos of a project. It lies in one file beside the pictures, so that nobody
// needs the photos' own files any more: their drive may have gone, or other photos have their names by now. Each
// photo finds its part by the checksum, so undo levels can share a file that also holds more.

#include <QByteArrayList>
#include <QString>

class CExposure;
class CExposureSeries;
class QSettings;

struct CameraFile
{
    QString path;
    QByteArrayList checksums; // of each photo; empty where the project doesn't know what its camera wrote

    static CameraFile of(const QSettings& project, const QString& dataFolder);
    static void storeChecksum(QSettings& project, const CExposure& photo, size_t place);
    bool holdsAllOf(const CameraFile& other) const;

    void write(const CExposureSeries& series) const;       // throws UnwritableFile
    QString readInto(const CExposureSeries& series) const; // answers why a photo's part is missing, or nothing
};
