#include "mainwindow/dialog_folder.h"

#include "ui/user_paths.h"

#include <QFileInfo>
#include <QStandardPaths>

QString dialogFolder(const QString& chosen, const QString& key)
{
    for (const QString& folder : {chosen, lastDialogPath(key)})
        if (!folder.isEmpty() && QFileInfo(folder).isDir())
            return folder;
    return QStandardPaths::writableLocation(QStandardPaths::PicturesLocation);
}

QString freePath(const QString& path, const QString& extension)
{
    QString free = path + '.' + extension;
    for (int i = 2; QFileInfo::exists(free); ++i)
        free = path + '_' + QString::number(i) + '.' + extension;
    return free;
}
