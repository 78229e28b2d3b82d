// The borders of films, with their holes and their wear.

#include "operators/textures/recipes.h"

#include <QPainter>
#include <QPainterPath>

namespace {

// Where the light comes through, on a picture of 360 by 240.
void filmOpenings(QPainter& painter, int format)
{
    const auto holes = [&](QRectF first, QPointF step, int count) {
        for (int i = 0; i < count; ++i)
            painter.drawRoundedRect(first.translated(step * i), 1.8, 1.8);
    };
    switch (format) {
    case 0: // 35 millimetres
        painter.drawRoundedRect(QRectF(7, 27, 346, 186), 2, 2);
        // Fifteen holes at steps of 24 end at 7.5 + 14 * 24 + 9 = 352.5, which leaves 7.5 at the
        // right as at the left.
        holes({7.5, 8, 9, 13}, {24, 0}, 15);
        return holes({7.5, 219, 9, 13}, {24, 0}, 15);
    case 1: // a slide mount
        return painter.drawRoundedRect(QRectF(11, 11, 338, 218), 15, 15);
    case 2: // cine film, with the ends of the pictures before and after
        // The pictures lie at -208..6, 13..227 and 234..448 from top to bottom, so dark bars 7
        // high part them and only a strip of the outer two shows.
        holes({36, -208, 288, 214}, {0, 221}, 3);
        holes({11, 9, 15, 12}, {0, 30}, 8);
        return holes({334, 9, 15, 12}, {0, 30}, 8);
    case 3: // sheet film, with the marks of its holder and its notches
        painter.drawPolygon(QPolygonF({{6, 6},
                                       {40, 6},
                                       {44, 11},
                                       {316, 11},
                                       {320, 6},
                                       {354, 6},
                                       {354, 234},
                                       {320, 234},
                                       {316, 229},
                                       {44, 229},
                                       {40, 234},
                                       {6, 234}}));
        // Centred on the upper edge, so that only their lower halves show, 5 deep.
        for (const qreal x : {276, 288, 300})
            painter.drawEllipse(QPointF(x, 0), 3.5, 5);
        return;
    case 4: // narrow film, with one hole at the side
        painter.drawRoundedRect(QRectF(42, 7, 311, 226), 9, 9);
        return painter.drawRoundedRect(QRectF(8, 98, 27, 44), 5, 5);
    default: // a filed-out carrier
        painter.drawRect(QRectF(9, 9, 342, 222));
        // Half of the pen's breadth falls outside, so light fills the outer 3.5 and a dark line
        // from 3.5 to 9 remains. With a brush this rectangle would cover that line.
        painter.setBrush(Qt::NoBrush);
        painter.setPen(QPen(Qt::white, 7));
        painter.drawRect(QRectF(0, 0, 360, 240));
    }
}

void scratch(Drawing& picture, int lines, int specks)
{
    Dice& dice = picture.dice;
    picture.draw([&](QPainter& painter) {
        const auto somewhere = [&] {
            return QPointF{dice(0, float(picture.width)), dice(0, float(picture.height))};
        };
        for (int i = 0; i < lines + specks; ++i) {
            const QPointF from = somewhere();
            // The fourth power favours small marks: a throw of 0.5 gives 4.5 pixels, one of 1
            // gives 42.
            const float reach = 40 * squared(squared(dice())) + 2;
            // The first `lines` marks run almost upright and may leave the picture; the rest are
            // specks. Braces fix the order of the throws, which parentheses would not.
            const QPointF way = i < lines ? QPointF{dice(-8, 8), dice(-1200, 1200)}
                                          : QPointF{dice(-reach, reach), dice(-reach, reach)};
            QPainterPath mark(from);
            mark.quadTo(from + way / 2 + QPointF{dice(-reach, reach), dice(-reach, reach)} / 3, from + way);
            const QColor ink = paintOf(grey(0.1f), dice(0.3f, 0.85f));
            painter.strokePath(mark, QPen(ink, dice(1, reach < 6 ? 5 : 2.5f), Qt::SolidLine, Qt::RoundCap));
        }
    });
}

} // namespace

// Six formats, each new, scratched, dusty, stained by age, and eaten away.
void recipes::filmFrame(Drawing& picture, int number)
{
    enum { New, Scratched, Dusty, Stained, Eaten };
    // Number 20 is format 2 with wear 3, a stained cine film. The order of the wears counts, as
    // `wear >= Stained` below takes in Eaten too.
    const int format = number % 6, wear = number / 6;
    const Field crisp = picture.stencil([&](QPainter& painter) {
        painter.scale(picture.width / 360.0, picture.height / 240.0);
        filmOpenings(painter, format);
    });
    const bool isFiledOut = format == 5;
    // The blur makes the slope on which the rags work below; the broader it is, the deeper they
    // can bite.
    const Field openings = blurred(crisp, wear == Eaten ? 30 : isFiledOut ? 14 : 4);
    const Field rags = picture.noise(18, 12, 5, 0.7f), stains = picture.noise(4, 3, wear >= Stained ? 6 : 1, 0.65f);
    const Colour base = wear == Stained ? Colour{0.2f, 0.09f, 0.03f} : grey(wear == Dusty ? 0.35f : 0.02f);
    picture.fill([&](Place p) {
        // openings * (1 - openings) is 0 where the film is wholly open or closed and 0.25 halfway,
        // so the noise gnaws only at blurred edges. At 0.5 with rags of -0.4, the factor 1.8 gives
        // 0.32, which ends up as bare base, while the factor 0.5 gives 0.45.
        const float frayed =
            openings[p] + (wear == Eaten || isFiledOut ? 1.8f : 0.5f) * rags[p] * openings[p] * (1 - openings[p]);
        const float age = wear >= Stained ? ramp(0.5f, 1.6f, p.radius() + 0.9f * stains[p]) : 0;
        const Colour clear = mix(grey(1), wear == Stained ? Colour{0.75f, 0.52f, 0.25f} : grey(0.55f), age);
        return mix(base, clear, ramp(0.35f, 0.75f, frayed));
    });
    // Marks have to follow the fill, which writes the whole picture and would wipe them out.
    if (wear == Scratched || wear == Dusty || wear == Eaten)
        scratch(picture, wear == Dusty ? 0 : wear == Scratched ? 45 : 12, wear == Dusty ? 600 : 50);
}
