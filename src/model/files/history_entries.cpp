/*
 * Reads the INI files of the history folder into entries, finds the thumbnail of each by its name,
 * and empties the folder on request.
 */
#include "model/files/history_entries.h"

#include "core/ini_file.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <QDir>

static QString historyFolder()
{
    return userDataPath() + "History";
}

QString HistoryEntry::thumbnailPath() const
{
    const QFileInfo file(path);
    // "hist_0012.ini" leads to "image_0012.png" in the same folder.
    return file.dir().filePath(file.completeBaseName().replace("hist", "image") + ".png");
}

HistoryEntry readHistoryEntry(const QString& path)
{
    const QSettings file = outsideSettings(path);
    // A text with commas and without quotes is read as a list.
    const auto text = [&](const QString& key) { return file.value(key).toStringList().join(", "); };
    const auto readNumber = [&](const char* key, int& number) {
        bool isNumber = false;
        // Zero, negative numbers and text that is no number leave the default standing: a stored
        // width of 0 stays -1.
        if (const int stored = file.value(key).toInt(&isNumber); isNumber && stored > 0)
            number = stored;
    };

    HistoryEntry entry;
    entry.path = path;
    entry.dateTime = text("Date") + ", " + text("Time");
    entry.cameraData = text("CameraData");
    entry.projectPath = text("ProjectPath");
    readNumber("Images", entry.imageCount);
    readNumber("NumberOfDay", entry.day);
    readNumber("Width", entry.width);
    readNumber("Height", entry.height);
    // The image count must have been read by now, as it limits how many paths are taken.
    for (const QString& key : file.childKeys()) // they come sorted
        if (key.startsWith("ImagePath_") && entry.images.size() < entry.imageCount)
            entry.images << text(key);
    return entry;
}

std::vector<HistoryEntry> readHistory()
{
    std::vector<HistoryEntry> entries;
    for (const QFileInfo& file : QDir(historyFolder()).entryInfoList({"*.ini"}, QDir::Files, QDir::Name))
        entries.push_back(readHistoryEntry(file.filePath()));
    return entries;
}

bool clearHistory()
{
    // A linked folder would be listed through the link, and files elsewhere would be deleted.
    if (QFileInfo(historyFolder()).isSymLink())
        return false;
    const QFileInfoList files = QDir(historyFolder()).entryInfoList(QDir::Files | QDir::Hidden | QDir::System);
    // Counting goes through all files, so one that can't be removed doesn't spare the rest. An
    // empty or absent folder counts 0 and is a success.
    return std::ranges::count_if(files, [](const QFileInfo& file) { return !QFile::remove(file.filePath()); }) == 0;
}
