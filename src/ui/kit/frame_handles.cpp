/*
 * Computes the outline of a resize handle from the edges it moves, and draws it in grey, or white
 * under the mouse.
 */
#include "ui/kit/frame_handles.h"

#include <QPainter>

QPolygon handleShape(int edges, QPoint position)
{
    const bool isAtSide = edges & (FrameLeft | FrameRight), isAtEnd = edges & (FrameTop | FrameBottom);
    QPolygon shape;
    if (isAtSide && isAtEnd) { // its arms point into the frame
        // These are the points for the top left corner. The others mirror them: at the top right
        // {9, -1} becomes {-9, -1}.
        shape = {{-1, -3}, {7, -3}, {9, -1}, {9, 1}, {7, 3}, {3, 3}, {3, 7}, {1, 9}, {-1, 9}, {-3, 7}, {-3, -1}};
        for (QPoint& point : shape)
            point = {edges & FrameLeft ? point.x() : -point.x(), edges & FrameTop ? point.y() : -point.y()};
    } else {
        // An upright bar for left and right. For top and bottom x and y change places: {-3, -7}
        // becomes {-7, -3}.
        shape = {{-3, -7}, {-1, -9}, {1, -9}, {3, -7}, {3, 7}, {1, 9}, {-1, 9}, {-3, 7}};
        for (QPoint& point : shape)
            point = isAtSide ? point : point.transposed();
    }
    return shape.translated(position);
}

void drawHandle(QPainter* painter, int edges, QPoint position, bool hovered)
{
    painter->save();
    painter->setPen(QPen(QColor(32, 32, 32), 1));
    painter->setBrush(hovered ? QColor(Qt::white) : QColor(160, 160, 160));
    painter->drawPolygon(handleShape(edges, position));
    painter->restore();
}
