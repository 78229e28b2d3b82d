// Small things that operators strew over a photo, most of them side by side in one picture.

#include "operators/textures/recipes.h"

#include <QPainter>
#include <QPainterPath>

namespace {

// Sixteen tiles. In each the painter reaches from -1 to 1, and stays a little inside.
Drawing::Sketch inEachTile(const Drawing& picture, const std::function<void(QPainter&)>& figure)
{
    // Both side and figure are copied into the sketch, which therefore outlives this call. What
    // the figure itself refers to must still exist when the sketch is painted.
    return [side = picture.width / 4, figure](QPainter& painter) {
        for (int tile = 0; tile < 16; ++tile) {
            const QRect box(tile % 4 * side, tile / 4 * side, side, side);
            // Saving and restoring confines clip, pen, brush and transformation to one tile.
            // Otherwise each tile would start from the place and turn of the last.
            painter.save();
            painter.setClipRect(box.adjusted(2, 2, -2, -2));
            painter.translate(QRectF(box).center());
            // One unit ends 4 pixels before the edge of the tile, and the clip lies 2 pixels
            // before it. That leaves a little room for the breadth of a line, and neighbours
            // cannot run into each other.
            painter.scale(side / 2 - 4, side / 2 - 4);
            figure(painter);
            painter.restore();
        }
    };
}

// A closed outline with radius(angle).
QPolygonF outline(const std::function<float(float)>& radius, int corners = 120)
{
    QPolygonF points;
    for (int i = 0; i < corners; ++i) {
        // Angle 0 is at the top, and since y points down the corners go round clockwise. The first
        // corner is not repeated at the end, as drawing a polygon closes it.
        const float angle = float(i) / float(corners) * fullTurn;
        points << QPointF(std::sin(angle), -std::cos(angle)) * radius(angle);
    }
    return points;
}

// A roundish shape whose edge is three sine waves with random phases. Its farthest point stays at
// about size, whatever the unevenness, so callers can keep it inside a tile by size alone.
QPolygonF lump(Dice& dice, float size, float unevenness, int corners = 40)
{
    const std::vector<float> turns = dice.throws(3);
    const auto radius = [&](float angle) {
        float bumps = 0;
        // The waves start at two per turn, since a single one would mostly push the shape off its
        // centre. Together they reach at most 1 + 1/2 + 1/3, or about 1.83.
        for (int k = 0; k < 3; ++k)
            bumps += std::sin(float(k + 2) * angle + turns[k] * fullTurn) / float(k + 1);
        // The divisor takes back that largest bump. With an unevenness of 0.3 the radius lies
        // between about 0.29 and 1.01 times size.
        return size * (1 + unevenness * bumps) / (1 + 1.8f * unevenness);
    };
    return outline(radius, corners);
}

QPen line(const QColor& colour, qreal breadth)
{
    return QPen(colour, breadth, Qt::SolidLine, Qt::RoundCap);
}

// Beyond reach the gradient goes on in the outer colour. Positions are in the painter's units, so
// it grows with the tile.
QRadialGradient shading(QPointF brightest, qreal reach, const QColor& inner, const QColor& outer)
{
    QRadialGradient gradient(brightest, reach);
    gradient.setStops({{0, inner}, {1, outer}});
    return gradient;
}

// ---- Dust

void specks(QPainter& painter, Dice& dice, int count, float size)
{
    for (int i = 0; i < count; ++i) {
        // The distance from the edge allows for the largest speck: with a size of 0.1, centres
        // stay within 0.85. Braces throw x before y, whereas parentheses would leave the order to
        // the compiler.
        const QPointF place = QPointF{dice(-1, 1), dice(-1, 1)} * (0.95f - size);
        painter.setBrush(paintOf(grey(0), dice(0.6f, 1)));
        painter.drawPolygon(lump(dice, size * dice(0.35f, 1), 0.3f, 9).translated(place));
    }
}

void hairs(QPainter& painter, Dice& dice, int count, float reach, int bends, float breadth)
{
    const auto somewhere = [&] { return QPointF{dice(-reach, reach), dice(-reach, reach)}; };
    for (int i = 0; i < count; ++i) {
        QPointF pull = somewhere();
        QPainterPath hair(somewhere());
        for (int bend = 0; bend < bends; ++bend) {
            const QPointF next = somewhere();
            // Each piece ends halfway between two pulling points, so the next one leaves in the
            // same direction and the hair has no kinks. Only the last runs to its point. With two
            // bends, the first curve ends between the first pull and the first next, and the
            // second ends at the second next.
            hair.quadTo(pull, bend + 1 < bends ? (pull + next) / 2 : next);
            pull = next;
        }
        painter.strokePath(hair, line(paintOf(grey(0), dice(0.6f, 0.95f)), breadth));
    }
}

// ---- Sprites

void leaf(QPainter& painter, Dice& dice, Colour colour, float breadth)
{
    // No part of the leaf is farther than about 1 from the centre, so it may be turned freely.
    painter.rotate(dice(0, 360));
    QPainterPath blade({0, 0.7});
    blade.cubicTo({-breadth * 1.3, 0.55}, {-breadth * 0.8, -0.45}, {0, -0.98});
    blade.cubicTo({breadth * 0.8, -0.45}, {breadth * 1.3, 0.55}, {0, 0.7});
    painter.fillPath(blade, shading({-0.2, 0}, 1.1, paintOf(colour), paintOf(colour * 0.8f)));
    painter.setPen(line(paintOf(colour * 0.5f), 0.05));
    // The blade ends at 0.7, so the rest of this line down to 0.96 is the stalk.
    painter.drawLine(QLineF(0, 0.96, 0, -0.8));
    painter.setPen(line(paintOf(colour * 0.55f), 0.025));
    // Four pairs of side veins, at 0.5, 0.25, 0 and -0.25. They get shorter towards the tip, from
    // 0.57 to about 0.35 of breadth, as the blade narrows.
    for (qreal y = 0.5; y > -0.4; y -= 0.25)
        for (const qreal side : {-1, 1})
            painter.drawLine(QLineF(0, y, side * breadth * (0.42 + 0.3 * y), y - 0.25));
}

void mapleLeaf(QPainter& painter, Dice& dice, Colour colour)
{
    painter.rotate(dice(0, 360));
    painter.setBrush(shading({0, 0}, 1, paintOf(colour + Colour{0.1f, 0.2f, 0}), paintOf(colour * 0.75f)));
    painter.drawPolygon(outline(
        [](float angle) {
            // A zigzag with seven peaks of 1 in a turn, the first at the top, and 0 halfway
            // between two peaks.
            const float lobe = std::fabs(2 * fraction(angle / fullTurn * 7) - 1);
            // The cosine adds 35 small teeth, five to a lobe, each drawn with six of the 210
            // corners. The second factor shrinks the leaf from full size at the top to 0.35 at the
            // bottom, where the stalk begins.
            return (0.5f + 0.42f * lobe + 0.04f * std::cos(35 * angle)) *
                   (0.35f + 0.65f * std::sqrt(std::fabs(std::cos(angle / 2))));
        },
        210));
    painter.setPen(line(paintOf(colour * 0.5f), 0.035));
    painter.drawLine(QLineF(0, 0, 0, 0.9));
    // The veins follow the lobes, a seventh of a turn apart. The two lowest lobes get none.
    for (int vein = -2; vein <= 2; ++vein)
        painter.drawLine(QPointF(), QPointF(std::sin(vein * fullTurn / 7), -std::cos(vein * fullTurn / 7)) * 0.66);
}

void pebble(QPainter& painter, Dice& dice, Colour colour, int corners)
{
    painter.setBrush(shading({-0.3, -0.35}, 1.3, paintOf(colour), paintOf(colour * 0.3f)));
    // Few corners make a broken stone and many a rounded one, so the angular kind may also be more
    // uneven.
    painter.drawPolygon(lump(dice, dice(0.75f, 1), corners < 10 ? 0.18f : 0.1f, corners));
}

void tuft(QPainter& painter, Dice& dice, float hue, float saturation)
{
    for (int i = 0; i < 14; ++i) {
        // All blades start near the bottom edge and, unlike the leaves, are not turned, so the
        // grass stands upright.
        const QPointF foot{dice(-0.25f, 0.25f), 0.98}, tip{dice(-0.95f, 0.95f), dice(-0.98f, 0)};
        // The knee is straight above the foot and 0.4 lower than the tip: a blade first rises and
        // then bends to its side. It is 0.12 broad at the foot and runs out to a point.
        const QPointF knee(foot.x(), tip.y() + 0.4), breadth(0.06, 0);
        QPainterPath blade(foot - breadth);
        blade.quadTo(knee - breadth, tip);
        blade.quadTo(knee + breadth, foot + breadth);
        // Thrown in a statement of its own, because two throws among the arguments of one call
        // would have no fixed order.
        const float shift = dice(-0.03f, 0.03f);
        painter.fillPath(blade, paintOf(tint(hue + shift, saturation, dice(0.45f, 0.95f))));
    }
}

void flower(QPainter& painter, Dice& dice, int petals, qreal breadth, Colour colour, Colour heart)
{
    painter.rotate(dice(0, 360));
    // The squeeze comes after the turn and so acts along the flower's own axis. The petals turn
    // inside it, which makes the whole flower look tilted.
    painter.scale(1, dice(0.7f, 1));
    painter.setPen(line(paintOf(colour * 0.7f), 0.02));
    painter.setBrush(shading({0, 0}, 0.8, paintOf(mix(colour, heart, 0.4f) * 0.8f), paintOf(colour)));
    for (int i = 0; i < petals; ++i) {
        // The turns add up to 360 degrees, so the painter is back in its old direction after the
        // loop.
        painter.rotate(360.0 / petals);
        // A petal reaches from 0.08 to 0.96. The heart, 0.2 in radius, is drawn later and covers
        // the inner ends.
        painter.drawEllipse(QPointF(0, -0.52), breadth, 0.44);
    }
    painter.setBrush(paintOf(heart));
    painter.drawEllipse(QPointF(), 0.2, 0.2);
}

// Added to the photo as light, so its edge is black.
void spark(QPainter& painter, Dice& dice, Colour colour, int rays)
{
    painter.setBrush(shading({0, 0}, 0.6, paintOf(colour), Qt::black));
    painter.drawEllipse(QPointF(), 0.6, 0.6);
    painter.rotate(dice(0, 90));
    painter.setBrush(shading({0, 0}, 1, Qt::white, paintOf(colour * 0.5f)));
    // With two corners for each ray the cosine is 1 and -1 by turns, so tips at 0.98 alternate
    // with notches at 0.14. Another number of corners would spoil the star.
    painter.drawPolygon(
        outline([=](float angle) { return std::cos(angle * float(rays)) > 0 ? 0.98f : 0.14f; }, 2 * rays));
}

// Only what is bright of it shows.
void drop(QPainter& painter, Dice& dice)
{
    painter.scale(dice(0.7f, 0.95f), 0.95);
    // The gradient is dark inside and pale outside, so the rim shows more than the middle.
    painter.setBrush(shading({0, -0.25}, 1.25, paintOf({0.15f, 0.18f, 0.22f}), paintOf({0.8f, 0.9f, 1})));
    painter.drawPolygon(lump(dice, 1, 0.04f));
    painter.setBrush(Qt::white);
    painter.drawEllipse(QPointF(-0.3, -0.42), 0.2, 0.14);
}

// Loose grains, or a soft heap of them.
void snow(QPainter& painter, Dice& dice, int grains, float size)
{
    for (int i = 0; i < grains; ++i) {
        // The distance is thrown evenly, without a square root, so grains crowd towards the
        // middle. The factor of 0.7 below flattens the heap.
        const float angle = dice(0, fullTurn), way = (0.97f - size) * dice();
        const QPointF place(way * std::cos(angle), 0.7f * way * std::sin(angle));
        painter.setBrush(paintOf(mix({0.86f, 0.9f, 0.98f}, grey(1), dice())));
        painter.drawPolygon(lump(dice, size * dice(0.4f, 1), 0.12f, 14).translated(place));
    }
}

void sprite(QPainter& painter, Dice& dice, int number)
{
    // Thrown for every sprite, even those that do not use it. Moving it into the cases would
    // change all later throws and with them the pictures.
    const float shade = dice();
    switch (number) {
    case 0:
        return leaf(painter, dice, tint(0.03f + 0.11f * shade, 0.75f, 1), 0.65f);
    case 1:
        return leaf(painter, dice, tint(0.22f + 0.1f * shade, 0.65f, 0.95f), 0.45f);
    case 2:
        return spark(painter, dice, tint(0.05f + 0.08f * shade, 0.85f), 4);
    case 3:
        return pebble(painter, dice, tint(0.09f, 0.3f * shade, 0.95f), 40);
    case 4:
        return tuft(painter, dice, 0.26f, 0.8f);
    case 5:
        return flower(painter, dice, 14, 0.1, grey(1), {1, 0.75f, 0.1f});
    case 6:
        return drop(painter, dice);
    case 7:
        return mapleLeaf(painter, dice, tint(0.07f * shade, 0.8f, 1));
    case 8:
        return pebble(painter, dice, tint(0.6f, 0.12f, 0.5f + 0.3f * shade), 7);
    case 9:
        return tuft(painter, dice, 0.12f, 0.55f);
    case 10:
        return spark(painter, dice, tint(0.52f + 0.15f * shade, 0.65f), 8);
    case 11:
        return flower(painter, dice, 5, 0.32, tint(0.95f, 0.15f + 0.3f * shade), {0.85f, 0.25f, 0.35f});
    case 12:
        return flower(painter, dice, 7, 0.2, tint(shade, 0.75f), {1, 0.85f, 0.2f});
    case 13:
        return snow(painter, dice, 70, 0.11f);
    default:
        return snow(painter, dice, 40, 0.4f);
    }
}

} // namespace

// Four kinds of mark in eight directions each: bristles, a flat brush, a curved stroke, a dab.
void recipes::brush(Drawing& picture, int number)
{
    const int kind = number % 4, variant = number / 4;
    // The first variant lies at -45 degrees and each next one 67.5 further. As lines, eight of
    // them fall 22.5 degrees apart.
    const float turn = (0.375f * float(variant) - 0.25f) * fullTurn / 2, cosine = std::cos(turn),
                sine = std::sin(turn);
    const std::vector<float> bristles = picture.dice.throws(40);
    const Field blots = picture.noise(3 + variant, 3 + variant, 3, 0.6f);
    picture.fill([&](Place p) {
        const float x = 2 * p.u - 1, y = 2 * p.v - 1, along = x * cosine + y * sine;
        // Only the third kind is bent: the square of along shifts its middle line into an arc.
        const float across = y * cosine - x * sine + (kind == 2 ? 0.6f * squared(along) - 0.25f : 0);
        // The limit of 38 keeps the neighbour at place + 1 inside the 40 bristles.
        const float place = std::clamp(19 + 14 * across, 0.0f, 38.0f);
        const float bristle = mix(bristles[int(place)], bristles[int(place) + 1], fraction(place));
        const float end = along + 0.3f * bristle * ramp(0, 0.5f, along); // frayed where the brush left the canvas
        const float paint =
            kind == 0 ? ramp(1, 0.75f, lengthOf(end / 0.95f, across / 0.55f)) * (0.6f + 0.4f * bristle)
            : kind == 1
                ? ramp(0.8f, 0.7f, std::fabs(end)) * ramp(0.48f, 0.4f, std::fabs(across)) * (0.8f + 0.2f * bristle)
            : kind == 2 ? ramp(1, 0.7f, lengthOf(along / 0.9f, across / (0.34f - 0.18f * along)))
                        : ramp(0.85f, 0.6f, p.radius() + (0.2f + 0.12f * float(variant)) * blots[p]);
        // Every mark fades to black over the last 8 percent before the edge, so the border of the
        // picture does not cut it off visibly.
        return grey(paint * ramp(1, 0.92f, std::max(std::fabs(x), std::fabs(y))));
    });
}

// Eight sizes below one another. Rows of such hexagons, each shifted by half of one, leave no gap.
void recipes::cubes(Drawing& picture, int)
{
    constexpr float unchanged = 2 / 3.0f;
    picture.fill([](Place p) {
        const int size = p.y / 64 + 1, y = p.y % 64;
        // A hexagon is twice half wide and just as high: 6 pixels for size 1.
        const float tip = float(size), half = 2 * tip + 1;
        const float aside = std::fabs(float(p.x) + 0.5f - half), down = float(y) + 0.5f;
        // How far the upper edge has dropped at this distance from the middle. The lower edge
        // mirrors it, and the rhombus on top ends at 2 * tip less the same amount.
        const float slope = tip * (aside - 0.5f) / half;
        if (aside > half || std::min(down, 2 * half - down) < slope)
            return grey(0);
        // The top face gets about 0.83, the left one 0.67 and the right one 0.5.
        return grey(unchanged * (down < 2 * tip - slope ? 1.25f : float(p.x) < half ? 1 : 0.75f));
    });
}

// Cells of 64 pixels: eight flakes in each row, smaller from row to row, and then soft noise that they are seen
// through.
void recipes::flakes(Drawing& picture, int)
{
    const Field large = picture.noise(27, 30, 2), small = picture.noise(90, 100);
    picture.fill([&](Place p) {
        // The first 512 columns hold the flakes, and all to the right of them is the noise.
        if (p.x >= 8 * 64)
            return grey(clamp01(0.9f + 0.6f * large[p]));
        const int row = p.y / 64;
        // The small ones are by far the most, and would turn the picture white if they filled their room.
        const float size = float(32 - 3 * row) * std::min(0.3f + 0.1f * float(9 - row), 1.0f);
        const float r = lengthOf(float(p.x % 64) - 31.5f, float(p.y % 64) - 31.5f) / size;
        // Small flakes take their ragged edge from the finer noise, since the coarse one hardly
        // changes across them.
        const float uneven = mix(large[p], small[p], float(row) / 9);
        // The noise can push the first ramp outwards. The second does not depend on it and brings
        // each flake to black at r = 1, inside its cell.
        return grey(ramp(0.9f, 0.15f, r * (1 + 0.7f * uneven)) * ramp(1, 0.8f, r));
    });
}

void recipes::dust(Drawing& picture, int number)
{
    Dice& dice = picture.dice;
    picture.fill([](Place) { return grey(1); });
    picture.draw(inEachTile(picture, [&](QPainter& painter) {
        // The throw is made anew in each tile, so one picture mixes the kinds.
        switch (number == 0 ? 1 + int(dice(0, 5)) : number) { // the first has some of each
        case 1:
            return specks(painter, dice, 5, 0.1f);
        case 2:
            return specks(painter, dice, 36, 0.04f);
        case 3:
            return hairs(painter, dice, 1, 0.95f, 2, 0.03f);
        case 4:
            return hairs(painter, dice, 1, 0.7f, 6, 0.025f);
        case 5: // lint
            hairs(painter, dice, 3, 0.6f, 2, 0.015f);
            return hairs(painter, dice, 7, 0.25f, 4, 0.02f);
        default: // on the sensor, out of focus
            const float size = dice(0.25f, 0.7f);
            // Circle and gradient have the same radius, so the spot fades out completely and shows
            // no edge.
            painter.setBrush(shading({0, 0}, size, paintOf(grey(0), 0.6f), Qt::transparent));
            painter.drawEllipse(QPointF(), size, size);
        }
    }));
}

// Magenta stands for nothing. A pixel is either that or the sprite's own colour, or there would be a pink fringe.
void recipes::sprites(Drawing& picture, int number)
{
    // The sprites are painted on a layer of their own, because the choice below needs their
    // opacity.
    const QImage figures =
        picture.layer(inEachTile(picture, [&](QPainter& painter) { sprite(painter, picture.dice, number); }));
    picture.fill([&](Place p) {
        // Half covered pixels at the edge hold darkened colours. Dividing by the opacity restores
        // the full colour: 64 at an opacity of 128 becomes about 128. The cast relies on pixels of
        // 32 bits.
        const QRgb ink = qUnpremultiply(reinterpret_cast<const QRgb*>(figures.constScanLine(p.y))[p.x]);
        return qAlpha(ink) < 128 ? Colour{1, 0, 1}
                                 : Colour{float(qRed(ink)), float(qGreen(ink)), float(qBlue(ink))} / 255;
    });
}
