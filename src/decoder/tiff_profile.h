#pragma once

#include <QByteArray>
#include <QString>

// The colour profile in a TIFF. The image-file library copies it only after the codec has given its memory away.
// Empty: there is none.
QByteArray profileOfTiff(const QString& path);
