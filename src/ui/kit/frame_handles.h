#pragma once

// The eight handles by which a frame on a picture is resized: angles at its corners, bars on its sides. A handle is
// named by the edges that it moves.

#include <QPoint>
#include <QPolygon>

class QPainter;

enum FrameEdge { FrameLeft = 1, FrameTop = 2, FrameRight = 4, FrameBottom = 8 };

inline constexpr int frameHandles[] = {FrameLeft | FrameTop,
                                       FrameRight | FrameTop,
                                       FrameRight | FrameBottom,
                                       FrameLeft | FrameBottom,
                                       FrameLeft,
                                       FrameTop,
                                       FrameRight,
                                       FrameBottom};

QPolygon handleShape(int edges, QPoint position);
void drawHandle(QPainter* painter, int edges, QPoint position, bool hovered);
