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
