#pragma once

// Earlier work, as the user's folder "History/" remembers it: an INI file for each series or project, and beside it
// a thumbnail.

#include <QString>
#include <QStringList>
#include <vector>

struct HistoryEntry
{
    static constexpr int unknownDay = 134217727; // later than any other

    QString path; // of its own file
    QString dateTime, cameraData, projectPath;
    QStringList images;
    int imageCount = 1;
    int day = unknownDay; // Julian
    int width = -1, height = -1;

    bool isProject() const { return !projectPath.isEmpty(); }
    QString thumbnailPath() const;
};

HistoryEntry readHistoryEntry(const QString& path); // what is missing or damaged has its default
std::vector<HistoryEntry> readHistory();            // by the names of the files

// Deletes the files of the folder, and nothing that lies deeper or behind a link. False: some are still there.
bool clearHistory();
