#pragma once

// What the picture of a series is called, and which files bear such a name.

#include <QStringList>

// "IMG_0012_3_4" of IMG_0012.jpg and the next two. One that would be longer names only the first two and the last.
QString resultNameOf(QStringList photos, int maxLength);

inline constexpr char depthMapEnding[] = "_depthmap";

// A result lies beside its photos, so that choosing the whole series again takes it too. Sharp everywhere, it would
// win over all of them. Takes such files out of the list and returns them.
QStringList takeOldResults(QStringList& photos);

// The same when the photos are sorted into series already. Most results make series of their own, since they are
// cropped, or lie in another folder.
QStringList oldResultsAmong(const QList<QStringList>& series);
