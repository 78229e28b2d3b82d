/*
 * Paints a strip of five square scenes, a dial and a star, all through drawn, which supplies a
 * smoothing painter without a pen. The scenes count on that: they set brushes only and would get
 * outlines otherwise. Each scene works in its own square from 0 to side and may paint beyond it,
 * since benchmarkScenes clips and shifts the painter between them. Random shapes come from
 * generators with fixed seeds, so the pictures stay the same from run to run.
 */
#include "draw_pictures/benchmark_pictures.h"

#include "draw_pictures/drawing.h"

#include <cmath>
#include <numbers>
#include <QRandomGenerator>

namespace {

constexpr int side = 512;
constexpr double pi = std::numbers::pi;

void fillSky(QPainter& painter, QColor top, QColor bottom)
{
    QLinearGradient sky(0, 0, 0, side);
    sky.setStops({{0, top}, {1, bottom}});
    painter.fillRect(0, 0, side, side, sky);
}

// Edges for a pencil: rows of houses on a hill.
void town(QPainter& painter)
{
    // The order of the calls to random belongs to the picture: one more or less changes every
    // house after it.
    QRandomGenerator random(1);
    fillSky(painter, QColor(90, 150, 220), QColor(235, 240, 245));
    // Goes from the back to the front, with ground at 250, 320 and so on to 530, so nearer rows
    // cover the lower parts of those behind.
    for (int ground = 250; ground < side + 40; ground += 70)
        for (int left = -random.bounded(40), width = 0; left < side; left += width + 3) {
            width = random.bounded(54, 90);
            const int top = ground - random.bounded(70, 130);
            painter.setBrush(
                QColor::fromHsv(random.bounded(10, 60), random.bounded(30, 130), random.bounded(190, 250)));
            // The height of side takes each house past the lower edge, where the clipping cuts it.
            painter.drawRect(left, top, width, side);
            painter.setBrush(QColor::fromHsv(random.bounded(4, 20), 180, random.bounded(120, 190)));
            painter.drawPolygon(
                QPolygon{{left - 4, top}, {left + width / 2, top - width / 2}, {left + width + 4, top}});
            // Windows are added while they fit the wall: a house 54 wide gets two in a row, one 89
            // wide gets three.
            for (int y = top + 12; y < side; y += 30)
                for (int x = left + 9; x + 20 < left + width; x += 21) {
                    painter.fillRect(x - 2, y - 2, 15, 21, QColor(250, 250, 245));
                    painter.fillRect(x, y, 11, 17, QColor(40, 60, 90));
                }
        }
}

// Straight lines to bend: a tiled floor.
void tiles(QPainter& painter)
{
    constexpr int tile = 64;
    for (int y = 0; y < side; y += tile)
        for (int x = 0; x < side; x += tile) {
            // Neighbours differ by one in (x + y) / tile, which makes a chequerboard: 0 at the
            // corner is blue, 1 beside it is light.
            const bool isLight = (x + y) / tile % 2;
            const QColor cream(238, 228, 205), blue(24, 74, 130);
            // The joint colour fills the whole tile, and the next fill leaves one pixel of it on
            // each side, so joints are two pixels wide.
            painter.fillRect(x, y, tile, tile, QColor(70, 64, 58));
            painter.fillRect(x + 1, y + 1, tile - 2, tile - 2, isLight ? cream : blue);
            const QPoint middle(x + tile / 2, y + tile / 2);
            painter.setBrush(isLight ? QColor(190, 84, 44) : cream);
            painter.drawPolygon(QPolygon{{-24, 0}, {0, -24}, {24, 0}, {0, 24}}.translated(middle));
            painter.setBrush(isLight ? cream : QColor(40, 150, 150));
            painter.drawEllipse(middle, 9, 9);
        }
}

void shell(QPainter& painter)
{
    // Takes the middle of a wider scene: 768 columns less 512 leaves 256, so 128 are skipped on
    // the left.
    painter.drawImage(0, 0, fossil(3 * side / 2, side), side / 4, 0);
}

// All hues: a bed of flowers.
void flowers(QPainter& painter)
{
    QRandomGenerator random(2);
    fillSky(painter, QColor(60, 110, 50), QColor(16, 48, 24));
    for (int flower = 0; flower < 110; ++flower) {
        // Grows from 18 to 50.7, so the later flowers, which lie on top, are the larger ones.
        const double radius = 18 + flower * 0.3;
        const int hue = random.bounded(360);
        QRadialGradient petals(0, 0, radius);
        petals.setStops({{0.2, QColor::fromHsv(hue, 240, 130)}, {1, QColor::fromHsv(hue, 150, 250)}});
        const int x = random.bounded(side), y = random.bounded(side);
        // Undone by restore, else each flower would be placed and turned relative to the one
        // before.
        painter.save();
        painter.translate(x, y);
        painter.rotate(hue);
        painter.setBrush(petals);
        // Nine turns of 40 degrees make a full circle. The petals reach from 0.16 to 1 of the
        // radius, and the yellow disc of 0.2 hides their inner ends.
        for (int petal = 0; petal < 9; ++petal, painter.rotate(40))
            painter.drawEllipse(QPointF(0.58 * radius, 0), 0.42 * radius, 0.17 * radius);
        painter.setBrush(QColor(245, 200, 50));
        painter.drawEllipse(QPointF(), 0.2 * radius, 0.2 * radius);
        painter.restore();
    }
}

// Light and shade: ridges in the evening.
void mountains(QPainter& painter)
{
    fillSky(painter, QColor(50, 70, 140), QColor(255, 170, 40));
    QRadialGradient sun(330, 190, 170);
    // The disc ends at 0.17 * 170, about 29 pixels, and the glow fades to nothing at 170.
    sun.setStops({{0.17, QColor(255, 250, 220)}, {0.2, QColor(255, 210, 130, 170)}, {1, QColor(255, 170, 90, 0)}});
    painter.fillRect(0, 0, side, side, sun);
    for (int ridge = 0; ridge < 6; ++ridge) {
        // Starts with the two lower corners, right and then left, so that the crest from left to
        // right closes the area.
        QPolygonF outline{{side, side}, {0, side}};
        for (int x = 0; x <= side; ++x) {
            double y = 190 + 48 * ridge;
            // Adds five ever finer and lower waves, with paces from 1 to about 19.4. As y grows
            // downwards, the sharp zeros of abs(sin) become pointed summits.
            for (double pace = 1; pace < 40; pace *= 2.1)
                y += 50 / pace * std::abs(std::sin(x * pace / 130 + ridge * pace * 1.9));
            outline << QPointF(x, y);
        }
        const QColor colour = QColor::fromHsv(290 - 14 * ridge, 70 + 14 * ridge, 165 - 24 * ridge);
        QLinearGradient haze(0, 200 + 48 * ridge, 0, 340 + 48 * ridge);
        haze.setStops({{0, colour}, {1, colour.lighter(140)}});
        painter.setBrush(haze);
        painter.drawPolygon(outline);
    }
}

} // namespace

QImage benchmarkScenes()
{
    return drawn(5 * side, side, Qt::black,
                 [](QPainter& painter) {
                     for (const auto scene : {town, tiles, shell, flowers, mountains}) {
                         // The clip is set in shifted coordinates and replaces the last one. It
                         // needs a scene to leave the painter's position as it found it.
                         painter.setClipRect(0, 0, side, side);
                         scene(painter);
                         painter.translate(side, 0);
                     }
                 })
        .convertToFormat(QImage::Format_RGB888);
}

QImage speedometer()
{
    return drawn(63, 63, Qt::transparent, [](QPainter& painter) {
        painter.translate(31.5, 31.5);
        painter.setPen(QPen(QColor(200, 200, 205), 2));
        painter.setBrush(QColor(28, 28, 32));
        painter.drawEllipse(QPointF(), 30, 30);
        // Thirteen marks 20 degrees apart run from -120 to 120 with the gap at the bottom. Hues go
        // from 0, red, to 120, green, and every third mark is longer.
        painter.rotate(-120);
        for (int mark = 0; mark <= 12; ++mark, painter.rotate(20)) {
            painter.setPen(QPen(QColor::fromHsv(10 * mark, 200, 255), 1.5));
            painter.drawLine(0, -26, 0, mark % 3 ? -23 : -19);
        }
    });
}

QImage star(int percent)
{
    constexpr int size = 24;
    return drawn(size, size, Qt::transparent, [=](QPainter& painter) {
        QPolygonF outline;
        for (int corner = 0; corner < 10; ++corner)
            outline << QPointF(12, 13) +
                           (corner % 2 ? 5 : 12) * QPointF(std::sin(corner * pi / 5), -std::cos(corner * pi / 5));
        painter.setBrush(QColor(0, 0, 0, 90));
        painter.drawPolygon(outline);
        // Limits the golden star to the left part over the dark one: 25 percent gives 6 of 24
        // pixels.
        painter.setClipRect(0, 0, size * percent / 100, size);
        painter.setBrush(QColor(250, 185, 20));
        painter.drawPolygon(outline);
    });
}
