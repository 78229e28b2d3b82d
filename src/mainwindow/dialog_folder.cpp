#include "mainwindow/dialog_folder.h"

#include "ui/user_paths.h"

#include <QDir>
#include <QFileInfo>
#include <QStandardPaths>

QString dialogFolder(const QString& chosen, const QString& key)
{
    const QString pictures = QStandardPaths::writableLocation(QStandardPaths::PicturesLocation);
    for (const QString& folder : {chosen, lastDialogPath(key), pictures})
        if (!folder.isEmpty() && QFileInfo(folder).isDir())
            return folder;
    return QDir::homePath();
}

QString freePath(const QString& path, const QString& extension)
{
    QString free = path + '.' + extension;
    for (int i = 2; QFileInfo::exists(free); ++i)
        free = path + '_' + QString::number(i) + '.' + extension;
    return free;
}
