/*
 * Turns images into pixmaps on the GUI thread, whichever thread asks.
 */
#include "ui/pixmap_service.h"

#include <QCoreApplication>
#include <QThread>

void CreatePixmapThreadSafe::create(const QImage& image)
{
    pixmap = pixmapOf(image.copy()); // the image's own memory is often scratch space
}

QPixmap pixmapOf(QImage&& image)
{
    QCoreApplication* application = QCoreApplication::instance();
    if (image.isNull() || !application)
        return {};

    QPixmap pixmap;
    const auto convert = [&] { pixmap = QPixmap::fromImage(std::move(image)); };
    // A blocking call queued to the caller's own thread would deadlock, so the GUI thread converts
    // directly. Other threads wait, which keeps the captured references valid.
    if (QThread::currentThread() == application->thread())
        convert();
    else
        QMetaObject::invokeMethod(application, convert, Qt::BlockingQueuedConnection);
    return pixmap;
}
