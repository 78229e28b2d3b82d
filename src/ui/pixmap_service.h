#pragma once

#include <QImage>
#include <QPixmap>

// Makes a pixmap of an image from any thread. Pixmaps belong to the GUI thread, so another thread has it do the
// work and waits for it. Never use this in a job for which the GUI thread waits without running its event loop.
class CreatePixmapThreadSafe
{
public:
    CreatePixmapThreadSafe() = default;
    explicit CreatePixmapThreadSafe(const QImage& image) { create(image); }

    void create(const QImage& image); // the image's memory may be overwritten afterwards

    QPixmap pixmap; // null when it could not be made
};

// The same for an image that is given away: its memory becomes the pixmap's.
QPixmap pixmapOf(QImage&& image);
