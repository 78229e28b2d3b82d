#include "mainwindow/dialog_folder.h"

#include "model/series/exposure_series.h"
#include "ui/user_paths.h"

#include <QDir>
#include <QFileInfo>
#include <QStandardPaths>

QString dialogFolder(const QString& chosen, const QString& key)
{
    const QString pictures = QStandardPaths::writableLocation(QStandardPaths::PicturesLocation);
    for (const QString& folder : {chosen, lastDialogPath(key), folderOfPhotos(), pictures})
        if (!folder.isEmpty() && QFileInfo(folder).isDir())
            return folder;
    return QDir::homePath();
}
