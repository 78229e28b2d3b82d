/*
 * Maps a pixel position to its place after a mirroring, turn or crop, as fractions of the changed
 * picture.
 */
#include "model/photo/moved_point.h"

QPointF moved(QPointF pixel, const GeometryChange& change, QSize size)
{
    const double x = pixel.x() / size.width(), y = pixel.y() / size.height();
    switch (change.kind) {
    case GeometryChange::Mirror:
        return {1 - x, y};
    case GeometryChange::Flip:
        return {x, 1 - y};
    case GeometryChange::RotateLeft:
        // The top right corner, (1, 0), comes to the top left, (0, 0).
        return {y, 1 - x};
    case GeometryChange::RotateRight:
        return {1 - y, x};
    case GeometryChange::Crop:
        return {(pixel.x() - change.left) / (change.right - change.left),
                (pixel.y() - change.top) / (change.bottom - change.top)};
    default:
        return {x, y};
    }
}
