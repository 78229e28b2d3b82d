#include "ui/pixmap_service.h"

#include <QCoreApplication>
#include <QThread>

void CreatePixmapThreadSafe::create(const QImage& image)
{
    pixmap = QPixmap();
    QCoreApplication* application = QCoreApplication::instance();
    if (image.isNull() || !application)
        return;

    // A pixmap may share the memory of a 32-bit image, and that memory is often scratch space: convert a copy.
    const auto convert = [&] { pixmap = QPixmap::fromImage(image.copy()); };
    if (QThread::currentThread() == application->thread())
        convert();
    else
        QMetaObject::invokeMethod(application, convert, Qt::BlockingQueuedConnection);
}
