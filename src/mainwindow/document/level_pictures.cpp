/*
 * Fits the picture on show into two fixed boxes and writes both into the files of a level. The
 * first becomes a PNG in the preview size of the timeline, the second a bare run of 16-bit numbers
 * without a header, so a reader has to know its width and height beforehand.
 */
#include "mainwindow/document/level_pictures.h"

#include "model/files/undo_folders.h"
#include "ui/theme.h"
#include "views/docks/undo_timeline.h"

#include <QBuffer>
#include <QFile>
#include <QPainter>
#include <vector>

static QImage letterBoxed(const QImage& picture, QSize box)
{
    QImage boxed(box, QImage::Format_RGB32);
    boxed.fill(styleColour("STYLE_BACKGROUND"));
    if (!picture.isNull()) {
        const QImage fitted = picture.scaled(box, Qt::KeepAspectRatio, Qt::SmoothTransformation);
        // Centred: a picture of 200 x 100 in a box of 100 x 100 shrinks to 100 x 50 and starts at
        // y = 25.
        QPainter(&boxed).drawImage((box.width() - fitted.width()) / 2, (box.height() - fitted.height()) / 2,
                                   fitted);
    }
    return boxed;
}

static bool writeFile(const QString& path, QByteArrayView content)
{
    QFile file(path);
    return file.open(QIODevice::WriteOnly) && file.write(content.data(), content.size()) == content.size() &&
           file.flush();
}

bool writeLevelPictures(const UndoLevel& level, const QImage& shown)
{
    QBuffer png;
    constexpr int quickly = 80;
    letterBoxed(shown, HDRTimelineDockWidget::previewSize()).save(&png, "PNG", quickly);

    const QImage small = letterBoxed(shown, {UndoLevel::thumbnailWidth, UndoLevel::thumbnailHeight});
    std::vector<uint16_t> thumbnail;
    for (int y = 0; y < small.height(); ++y)
        for (int x = 0; x < small.width(); ++x) {
            // Widens each channel from 8 to 16 bits, 255 to 65535; alpha is dropped.
            const QRgba64 pixel = QRgba64::fromArgb32(small.pixel(x, y));
            thumbnail.insert(thumbnail.end(), {pixel.red(), pixel.green(), pixel.blue()});
        }
    return writeFile(level.previewFile(), png.data()) &&
           writeFile(level.thumbnailFile(), {reinterpret_cast<const char*>(thumbnail.data()),
                                             qsizetype(thumbnail.size() * sizeof(uint16_t))});
}
