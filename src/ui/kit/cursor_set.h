#pragma once

#include <QCursor>

// The program's own mouse pointers. They exist once there is an application object.
enum class ToolCursor {
    Arrow,
    Pipette,
    ClosedHand,
    OpenHand,
    Cross,
    Paint,
    PaintStamp,
    Smooth,
    SmoothStamp,
    DeGhost,
    Clear,
    ClearStamp,
    DragDirection
};

QCursor toolCursor(ToolCursor cursor);

// What a press on the picture gives to the position picker that waits for one: 4 a colour, 0 a position. -1: nobody
// waits.
inline int g_iPositionPickerMode = -1;
