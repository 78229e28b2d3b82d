/*
 * Draws each marker with a red pen on a small white picture and looks at two pixels. The one on
 * the marker has to be red; its neighbour, one to the right and one below, has to show the shadow
 * colour, or stay white for the polygon.
 */
#include "ui/kit/marker_drawing.h"

#include <functional>
#include <gtest/gtest.h>
#include <QImage>
#include <QPainter>

TEST(Markers, AreSeenOnWhiteByTheirShadow)
{
    const QPoint triangle[] = {{4, 10}, {16, 10}, {10, 2}};
    const struct
    {
        const char* name;
        std::function<void(QPainter*)> draw;
        // A pixel the marker covers: the circle of radius 5 around 10, 10 meets its middle row at
        // x = 5.
        QPoint onMarker;
        bool hasShadow;
    } cases[] = {
        {"line",
         [](QPainter* p) {
             drawShadowedLine(p, {4, 10, 16, 10}, 0);
         },
         {10, 10},
         true},
        {"circle",
         [](QPainter* p) {
             drawShadowedCircle(p, {10, 10}, 5, 0);
         },
         {5, 10},
         true},
        {"arc",
         [](QPainter* p) {
             drawShadowedArc(p, {10, 10}, 5, 90, 180, 0);
         },
         {5, 10},
         true},
        {"cross",
         [](QPainter* p) {
             drawShadowedCross(p, {10, 10}, 12, 0);
         },
         {14, 6},
         true},
        {"polygon", [&](QPainter* p) { drawPolygonPoints(p, triangle, 3); }, {10, 10}, false},
    };
    for (const auto& c : cases) {
        QImage image(21, 21, QImage::Format_RGB32);
        image.fill(Qt::white);
        QPainter painter(&image);
        painter.setPen(Qt::red);
        c.draw(&painter);
        // The caller's pen has to be in place again after the shadow was drawn.
        EXPECT_EQ(painter.pen().color(), Qt::red) << c.name;
        EXPECT_EQ(image.pixelColor(c.onMarker), Qt::red) << c.name;
        EXPECT_EQ(image.pixelColor(c.onMarker + QPoint(1, 1)), c.hasShadow ? shadowColor : Qt::white) << c.name;
    }
}
