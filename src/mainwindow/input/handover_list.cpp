/*
 * Reads a hand-over list as an ini file. Keys that start with "ImagePath_" become absolute photo
 * paths, and those without a readable value are returned by name.
 */
#include "mainwindow/input/handover_list.h"

#include "core/ini_file.h"

#include <QDir>

bool isHandOverList(const QString& path)
{
    return path.endsWith(".lif", Qt::CaseInsensitive);
}

HandOverList readHandOverList(const QString& path)
{
    HandOverList list;
    const QSettings file = outsideSettings(path);
    const QDir folder = QFileInfo(path).absoluteDir();
    if (const QString name = file.value("SourceApplication").toString(); !name.isEmpty())
        list.sourceApplication = name;
    for (const QString& key : file.childKeys()) {
        if (!key.startsWith("ImagePath_"))
            continue;
        // QSettings splits a value at unquoted commas into a string list, whose toString() is
        // empty.
        if (const QString photo = file.value(key).toString(); photo.isEmpty())
            list.unreadableKeys << key;
        else
            list.paths << QDir::cleanPath(folder.absoluteFilePath(photo));
    }
    return list;
}
