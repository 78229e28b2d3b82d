#include "views/preview/loupe.h"

#include "core/pictures/display_rendering.h"
#include "ui/kit/display_pixels.h"

#include <algorithm>

constexpr int sidePixels = 7, enlargement = 15;

Loupe::Loupe()
{
    // A quick pointer gets over it, and its click belongs to the picture. A window manager would lay a frame behind
    // the loupe that takes the click.
    setWindowFlags(Qt::SplashScreen | Qt::WindowStaysOnTopHint | Qt::WindowTransparentForInput |
                   Qt::X11BypassWindowManagerHint);
    setFixedSize(sidePixels * enlargement, sidePixels * enlargement);
}

void Loupe::showAround(const QPixmap& picture, QPoint pixel, QPoint mouseOnScreen)
{
    const auto start = [](int middle, int extent) { // of a block that lies within the picture
        return std::max(std::min(middle - sidePixels / 2, extent - sidePixels), 0);
    };
    const QRect block(start(pixel.x(), picture.width()), start(pixel.y(), picture.height()), sidePixels,
                      sidePixels);
    QImage seen = picture.copy(block).toImage().convertToFormat(QImage::Format_ARGB32);
    QImage enlarged(size(), QImage::Format_ARGB32);
    if (seen.size() == block.size() && !enlarged.isNull()) {
        MP_UI_renderLoupe(enlarged.width(), enlarged.height(), sidePixels, sidePixels, pixelsOf(seen),
                          pixelsOf(enlarged));
        setPixmap(QPixmap::fromImage(enlarged));
    }
    move(mouseOnScreen + QPoint(10, 10));
    show();
}
