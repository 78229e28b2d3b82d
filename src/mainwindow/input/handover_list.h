#pragma once

// A ".lif" file, in which another program lists the photos of a series:
//
//   SourceApplication=...
//   ImagePath_00000=/photos/a.tif
//   ImagePath_00001=b.tif

#include <QStringList>

struct HandOverList
{
    QString sourceApplication = "none"; // only ever compared with the names of editors
    QStringList paths;                  // relative ones start at the list's folder
    QStringList unreadableKeys;         // such as of a path with a comma that doesn't stand in quotes
};

bool isHandOverList(const QString& path);
HandOverList readHandOverList(const QString& path); // without paths when it can't be read
