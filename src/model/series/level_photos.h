#pragma once

// The photos of an undo level. Most levels differ only in settings, so a picture or a painted map is known by its
// checksum: it is written only when no level has it yet, and read only when the open document hasn't.
//
// The series uses these while they stand in its m_pLevelWriter and m_pLevelReader.

#include "model/series/cache_files.h"
#include "model/series/camera_file.h"

#include <map>
#include <mutex>
#include <QCoreApplication>

class CExposureSeries;

class LevelWriter
{
public:
    LevelWriter(); // without any loss, and as tight as the options say

    const Coding coding;

    // An earlier one; those named first are preferred. Doubtful files are read before they are shared, so that
    // their damage does not pass into the new level.
    void shareWith(const QSettings& level, const QString& dataFolder, bool isDoubtful);
    bool write(const CExposureSeries& series, QSettings& level, const QString& dataFolder) const;

private:
    struct Earlier
    {
        CacheFile file;
        bool isDoubtful;
    };
    bool share(const CacheFile& file) const;
    void makeRoomFor(const CacheFile& file) const;
    bool write(CacheFile& file, const CExposure& photo) const;
    void writeCameraFile(const CExposureSeries& series, const CameraFile& file) const;

    std::multimap<QByteArray, Earlier> m_Shared; // by checksum
    std::vector<CameraFile> m_CameraFiles;
    mutable std::once_flag m_hasReleased; // the idle working memory
};

// Loads in two steps. All that can go wrong with the files does so in the first, while the document is still open.
class LevelReader
{
    Q_DECLARE_TR_FUNCTIONS(LevelReader)

public:
    // Checks the level, and reads what the open series, if there is one, doesn't have. Answers why the level can't
    // be loaded, or nothing.
    QString prepare(const QSettings& level, const QString& dataFolder, const CExposureSeries* open);
    void takeFrom(CExposureSeries& open); // which is of no use afterwards

    // For the series that loads
    size_t heldBytes() const;
    void handOver(CExposure& photo, size_t place);
    bool has(const CacheFile& file) const; // then it need not be read

private:
    struct Part
    {
        CacheFile file;
        int openPhoto = -1; // the one with the same values
        bool isHeld = false;
        PixelBuffer picture = {};
        ManualWeightMap weights = {};
    };
    void findIn(const CExposureSeries& open);
    bool readAhead(QSize size);

    std::vector<Part> m_Parts;
    std::map<QString, QByteArray> m_CameraBytes; // by the photo's file, for levels of older projects
};
