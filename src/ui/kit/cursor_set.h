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
