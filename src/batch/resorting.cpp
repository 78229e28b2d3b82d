/*
 * Moves a file by a rename where the system can do it, and otherwise by copying, comparing sizes
 * and deleting the source. moveFile settles the simple cases first and leaves links and impossible
 * renames to moveByCopy. An empty answer means success, any other text is the reason for the user.
 */
#include "batch/resorting.h"

#include "ui/system_reason.h"

#include <cerrno>
#include <cstdio>
#include <fcntl.h>
#include <QCoreApplication>
#include <QDateTime>
#include <QFile>
#include <QFileInfo>

static QString tr(const char* text)
{
    return QCoreApplication::translate("BatchRun", text);
}

bool isNameTaken(const QString& path)
{
    const QFileInfo file(path);
    return file.exists() || file.isSymLink();
}

QString moveByCopy(const QString& from, const QString& to)
{
    QFile source(from);
    const QFileInfo before(from);
    if (!source.copy(to))
        return whyUnwritten(source);

    // The last bytes may have found no room, and the copy doesn't tell.
    QFile copy(to);
    const bool isWhole = copy.size() == before.size();
    if (isWhole && copy.open(QIODevice::ReadOnly))
        copy.setFileTime(before.lastModified(), QFileDevice::FileModificationTime);
    if (isWhole && source.remove())
        return {};
    // Reached by a short copy or by a source that can't be deleted. Either way the copy goes, so
    // that the photo stays only where it was.
    copy.remove();
    return isWhole ? shownReason(source.errorString()) : tr("Die Kopie ist unvollständig.");
}

QString moveFile(const QString& from, const QString& to)
{
    const QFileInfo source(from), target(to);
    // The folders are compared in canonical form, since one may be reached through a link.
    // Otherwise the file would be its own obstacle in the next check.
    if (source.exists() && source.fileName() == target.fileName() &&
        QFileInfo(source.path()).canonicalFilePath() == QFileInfo(target.path()).canonicalFilePath())
        return {};
    if (isNameTaken(to))
        return tr("Im Ordner der Reihe gibt es schon eine Datei mit diesem Namen.");
    if (source.isSymLink()) // from another folder it might lead elsewhere
        return moveByCopy(from, to);
    // The flag makes the kernel refuse if another program has taken the name since the check
    // above.
    if (renameat2(AT_FDCWD, QFile::encodeName(from), AT_FDCWD, QFile::encodeName(to), RENAME_NOREPLACE) == 0)
        return {};
    const int error = errno;
    const bool cannotRename = error == EXDEV || error == EINVAL || error == ENOSYS;
    return cannotRename ? moveByCopy(from, to) : shownReason(qt_error_string(error));
}
