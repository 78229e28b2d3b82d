#pragma once

#include <optional>
#include <QString>

class QWidget;
struct PictureFormat;

struct PictureFile
{
    QString path;
    const PictureFormat& format;
};

// Asks where to save a picture, and in which of the first `formats` of pictureFormats(), beginning with that of the
// last time. `name` has no folder and no extension.
std::optional<PictureFile> choosePictureFile(QWidget* parent, const QString& title, const QString& name,
                                             size_t formats);
