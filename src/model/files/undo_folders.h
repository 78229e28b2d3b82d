#pragma once

// The undo store on the disk. Level n is the folder "temp<n>" in the user's folder; 0 is the oldest, and there are
// no gaps. Levels share files by hard links, so a file is never changed once it is written.

#include <optional>
#include <QDateTime>
#include <QString>
#include <vector>

// One whole state of the document, as a project, and what the timeline shows of it.
struct UndoLevel
{
    static constexpr int thumbnailWidth = 160, thumbnailHeight = 120;

    static UndoLevel stored(int level);
    static UndoLevel draft(); // a place in the store where a level is written until it is whole

    QString folder;

    QString project() const;
    QString dataFolder() const;
    QString previewFile() const;   // "undo.png"; "undo.jpg" where there is only that
    QString thumbnailFile() const; // 16-bit RGB

    std::vector<uint16_t> thumbnail() const; // empty when its file is missing or has another length
    QDateTime time() const;

    // When all else is written: notes the time, and a checksum of the settings. The photos have their own.
    bool seal(const QDateTime& time) const;
    bool hasItsSettings() const;

    bool becomeLevel(int level) const;
    bool becomeProject(const QString& project, const QString& dataFolder) const; // and stays a level
};

// Takes one of `count` levels out and closes the gap. False: nothing has changed.
bool removeUndoLevel(int level, int count);
void removeUndoFolders();            // also those that were left half written or set aside
bool removeDir(const QString& path); // with all in it, but nothing that a link leads to. True: it is gone

double undoStoreSize(int count); // GiB on the disk; a shared file counts once
double undoFreeSpace();          // GiB; negative when the drive doesn't tell

// --- Levels in projects ---

bool copyLevelsInto(const QString& dataFolder, int count); // false: it holds none of them
void moveLevels(const QString& dataFolder, const QString& toDataFolder);

// Into the empty store. They come from outside: those that are damaged or find no room are left out.
struct TakenLevels
{
    int taken = 0, skipped = 0;
};
TakenLevels takeLevelsFrom(const QString& dataFolder);

// --- Levels that a run of the program has left because it was killed ---

std::optional<UndoLevel> newestLeftLevel();     // that can be loaded
void moveLeftLevels(const QString& dataFolder); // into this project, in place of those it has

bool linkOrCopy(const QString& from, const QString& to); // false: there is no file `to`
