#pragma once

// What the picture of a series is called, and which files bear such a name.

#include <functional>
#include <QStringList>

// "IMG_0012_3_4" of IMG_0012.jpg and the next two. One that would be longer names only the first two and the last.
QString resultNameOf(QStringList photos, int maxLength);

inline constexpr char depthMapEnding[] = "_depthmap";

// A result lies beside its photos, so that choosing the whole series again takes it too. Sharp everywhere, it would
// win over all of them. Takes such files out of the list and returns them.
//
// The photos of a phone can bear such names too: "120000_1" may be the second one of that moment, or made of 120000
// and 120001. So a file that knows of a shot of its own is a photo. `shotOf` is asked about few files (shotOfFile).
using ShotOf = std::function<QByteArray(const QString& path)>;
QStringList takeOldResults(QStringList& photos, const ShotOf& shotOf);

// The same when the photos are sorted into series already. Most results make series of their own, since they are
// cropped, or lie in another folder.
QStringList oldResultsAmong(const QList<QStringList>& series, const ShotOf& shotOf);
