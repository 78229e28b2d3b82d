/*
 * Makes a mouse pointer from a picture in the resources, with name and hot spot from a table.
 */
#include "ui/kit/cursor_set.h"

#include <QGuiApplication>
#include <QPixmap>

QCursor toolCursor(ToolCursor cursor)
{
    // With -1 Qt puts the hot spot in the middle of the pixmap.
    constexpr QPoint centre(-1, -1);
    const struct
    {
        const char* name;
        QPoint hotSpot;
    } cursors[] = {{"Arrow", {0, 0}},        {"Pipette", {0, 31}}, {"ClosedHand", {8, 8}}, {"OpenHand", {8, 8}},
                   {"Cross", centre},        {"Paint", {0, 0}},    {"PaintStamp", {0, 0}}, {"Smooth", {0, 0}},
                   {"SmoothStamp", {0, 0}},  {"DeGhost", {0, 0}},  {"Clear", {0, 0}},      {"ClearStamp", {0, 0}},
                   {"DragDirection", {8, 8}}};
    // The enum value is the index, so both lists must keep the same order: Pipette is 1 and gets
    // {0, 31}.
    const auto& [name, hotSpot] = cursors[size_t(cursor)];
    const char* const scale = qGuiApp->devicePixelRatio() > 1 ? "@2x" : "";
    return QCursor(QPixmap(QStringLiteral(":/cursor/Cursor_%1%2.png").arg(name, scale)), hotSpot.x(), hotSpot.y());
}
