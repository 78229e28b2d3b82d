/*
 * Lists candidate folders in order of preference for firstFolder; saving puts the photos' folder
 * before the dialog's last one.
 */
#include "mainwindow/dialog_folder.h"

#include "model/series/exposure_series.h"
#include "ui/user_paths.h"

QString dialogFolder(const QString& chosen, const QString& key)
{
    return firstFolder({chosen, lastDialogPath(key), folderOfPhotos()});
}

QString savingFolder(const QString& before, const QString& chosen, const QString& key)
{
    return firstFolder({before, chosen, folderOfPhotos(), lastDialogPath(key)});
}
