/*
 * Draws the small pictures and gathers them with those of the benchmark in one map from file name
 * to image. Each is painted afresh on every call, and nothing is written to disk here.
 */
#include "draw_pictures/embedded_pictures.h"

#include "draw_pictures/benchmark_pictures.h"
#include "draw_pictures/drawing.h"

#include <cmath>
#include <numbers>
#include <QPainter>

namespace {

// A piece of film: one picture and one hole of its perforation.
QImage filmStrip()
{
    return drawn(18, 22, QColor(24, 24, 24), [](QPainter& painter) {
        painter.setBrush(QColor(208, 208, 208));
        painter.drawRoundedRect(QRectF(4, 5, 10, 12), 2, 2);
    });
}

// As the depth map shows it: from far to near.
QImage depthScale()
{
    return drawn(256, 16, Qt::black, [](QPainter& painter) {
        // One column for each grey, so the position in pixels equals the level.
        for (int level = 0; level < 256; ++level)
            painter.fillRect(level, 0, 1, 16, QColor(level, level, level));
    });
}

QImage stopSign()
{
    return drawn(256, 256, Qt::transparent, [](QPainter& painter) {
        QPolygonF octagon;
        for (int corner = 0; corner < 8; ++corner) {
            // The half step turns the octagon so that flat sides lie at the top and bottom: the
            // first corner is at 22.5 degrees.
            const double angle = (corner + 0.5) * std::numbers::pi / 4;
            octagon << QPointF(128 + 128 * std::cos(angle), 128 + 128 * std::sin(angle));
        }
        painter.setPen(QPen(Qt::white, 10, Qt::SolidLine, Qt::SquareCap, Qt::MiterJoin));
        painter.setBrush(QColor(200, 24, 32));
        painter.drawPolygon(octagon);
        // Text needs a QGuiApplication, which must exist before this is called.
        QFont font("Arial");
        font.setPixelSize(72);
        font.setBold(true);
        painter.setFont(font);
        painter.drawText(QRect(0, 0, 256, 256), Qt::AlignCenter, "STOP");
    });
}

} // namespace

std::map<QString, QImage> embeddedPictures()
{
    std::map<QString, QImage> pictures{{"Filmstreifen.png", filmStrip()},
                                       {"HeatMapSkala.png", depthScale()},
                                       {"Stop-256.png", stopSign()},
                                       {"Benchmark1.png", benchmarkScenes()},
                                       {"Tacho.png", speedometer()}};
    // Adds Star000.png to Star100.png, five in all; the padding to three digits belongs to the
    // name.
    for (int percent = 0; percent <= 100; percent += 25)
        pictures[QString::asprintf("Star%03d.png", percent)] = star(percent);
    return pictures;
}
