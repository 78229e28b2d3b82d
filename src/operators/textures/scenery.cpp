// Pictures of things in the open: second exposures, and the small pictures of mosaics.

#include "operators/textures/recipes.h"

#include <QPainter>
#include <QPainterPath>

namespace {

// ---- Second exposures. What matters lies in the middle half.

struct Sky
{
    // Low is also the haze into which distant trees, walls and ridges fade, so a change here
    // shifts the scenery along with the sky.
    Colour high, low;
};
constexpr Sky day{{0.16f, 0.38f, 0.8f}, {0.7f, 0.84f, 0.97f}}, dusk{{0.25f, 0.2f, 0.5f}, {1, 0.66f, 0.3f}},
    mist{{0.72f, 0.76f, 0.8f}, {0.97f, 0.97f, 0.94f}}, night{{0.02f, 0.03f, 0.1f}, {0.2f, 0.2f, 0.42f}};

// Sets every pixel, so it has to come first: the painters below mix with or draw over what it
// leaves.
void paintSky(Drawing& picture, const Sky& sky)
{
    picture.fill([&](Place p) { return mix(sky.high, sky.low, ramp(0.1f, 0.75f, p.v)); });
}

// A higher `cover` lowers both limits of the last ramp. At 0.1 the sky stays clear up to a vapour
// of 0 and is hidden from 0.35; at 0.45 the limits are -0.35 and 0.
void clouds(Drawing& picture, const Sky& sky, int across, int down, float cover, Colour lit)
{
    paintSky(picture, sky);
    const Field vapour = picture.noise(across, down, 7, 0.55f), soft = blurred(vapour, 12);
    picture.fill([&](Place p) {
        // Thicker vapour 30 pixels up and 10 to the left darkens this place, as if the light came
        // from there. The blurred field gives broad shadows, the sharp one some detail.
        const float shadow = ramp(-0.25f, 0.35f, soft.repeated(p.x - 10, p.y - 30) - soft[p] + 0.3f * vapour[p]);
        const Colour cloud = mix(lit, mix(sky.high, grey(0.5f), 0.7f), 0.65f * shadow);
        return mix(picture[p], cloud, ramp(0.1f - cover, 0.45f - cover, vapour[p]));
    });
}

// Draws one limb, then calls itself for two more from its tip until `forks` is 0. The angle is
// measured from straight up. Starting with 9 forks gives 1023 limbs, and one fork more would
// double the work.
void branch(QPainter& painter, Dice& dice, QColor bark, QPointF from, float angle, float length, int forks,
            bool hasLeaves)
{
    const QPointF to = from + QPointF(std::sin(angle), -std::cos(angle)) * length;
    // Set anew for each limb, because drawing a leaf switches the pen off. A trunk 135 long with 9
    // forks is about 18 wide; for the last twigs the product is 0, so the lower limit decides.
    painter.setPen(
        QPen(bark, std::max(0.045f * length * std::sqrt(float(forks)), 1.0f), Qt::SolidLine, Qt::RoundCap));
    painter.drawLine(from, to);
    if (hasLeaves && forks < 3) {
        painter.setPen(Qt::NoPen);
        // Thrown in a statement of its own, since the order in which arguments are evaluated is
        // left open. The braces around the two throws below fix their order too, so equal dice
        // give equal leaves.
        const float hue = dice(0.2f, 0.32f);
        painter.setBrush(paintOf(tint(hue, 0.75f, dice(0.25f, 0.65f))));
        painter.drawEllipse(to + QPointF{dice(-12, 12), dice(-12, 12)}, 7, 5);
    }
    for (int side = -1; forks > 0 && side <= 1; side += 2) {
        const float turn = float(side) * dice(0.12f, 0.62f), share = dice(0.66f, 0.86f);
        // The factor 0.92 pulls each limb a little back towards upright before it turns aside.
        branch(painter, dice, bark, to, 0.92f * angle + turn, length * share, forks - 1, hasLeaves);
    }
}

void trees(Drawing& picture, const Sky& sky, int count, bool hasLeaves)
{
    paintSky(picture, sky);
    Dice& dice = picture.dice;
    picture.draw([&](QPainter& painter) {
        const float ground = 0.73f * float(picture.height);
        for (int i = 0; i < count; ++i) {
            // Trees go from far to near, so that nearer ones cover the others. Counted from the
            // last, they stand at 0.5, 0.118, 0.736 and so on: steps of 0.618 keep neighbours
            // apart, and a single tree lands in the middle.
            const float nearness = float(i + 1) / float(count), u = fraction(0.5f + 0.618f * float(count - 1 - i));
            const QColor bark = paintOf(mix(sky.low, {0.06f, 0.05f, 0.04f}, nearness));
            branch(painter, dice, bark, {u * float(picture.width), ground}, 0, 80 + 55 * nearness, 9, hasLeaves);
        }
        // Drawn last to hide the round ends of the trunks and any twig that hangs below the
        // ground.
        painter.fillRect(QRectF(0, ground, picture.width, picture.height), paintOf({0.06f, 0.07f, 0.04f}));
    });
}

void ridges(Drawing& picture, const Sky& sky, int count, float roughness, Colour near)
{
    paintSky(picture, sky);
    // One pixel high, because an outline depends on x alone. Its width must be that of the
    // picture, as p.x is used to read it.
    Drawing outlines(picture.width, 1, uint32_t(picture.dice(0, 1e6f)));
    for (int i = 0; i < count; ++i) {
        const Field outline = outlines.noise(5 + i, 1, 8, roughness);
        const float nearness = float(i + 1) / float(count);
        const Colour rock = mix(mix(sky.high, sky.low, 0.6f), near, nearness);
        picture.fill([&](Place p) {
            // Positive below the crest. With four ridges the crests lie about 0.42 of the way down
            // for the first and 0.69 for the last, so each ridge leaves part of the one behind in
            // view.
            const float depth = p.v - (0.33f + 0.36f * nearness + 0.11f * outline.at(p.x, 0));
            // Towards its foot a ridge fades into haze, the far ones more than the near. Depth
            // times height counts pixels, so the crest is softened over just one of them.
            return mix(picture[p], mix(rock, sky.low, 0.4f * ramp(0, 0.2f, depth) * (1.2f - nearness)),
                       clamp01(depth * float(picture.height)));
        });
    }
}

void skyline(Drawing& picture, const Sky& sky, float litWindows)
{
    paintSky(picture, sky);
    Dice& dice = picture.dice;
    picture.draw([&](QPainter& painter) {
        // From the back row to the front, each darker and covering the feet of the houses behind.
        for (int row = 1; row <= 3; ++row) {
            const QColor wall = paintOf(mix(sky.low, {0.02f, 0.02f, 0.05f}, float(row) / 3));
            for (int left = 0, breadth = 0; left < picture.width; left += breadth) {
                // A breadth of 12n + 6 holds n windows of 6 with 6 of wall around each. For n = 3
                // it is 42, with windows at 6, 18 and 30.
                breadth = 12 * int(dice(3, 8)) + 6;
                // Squaring the throw makes low roofs common and towers rare.
                const int top = int(float(picture.height) * (0.46f + 0.07f * float(row) - 0.24f * squared(dice())));
                painter.fillRect(left, top, breadth, picture.height, wall);
                if (dice() < 0.3f) {
                    painter.fillRect(left + breadth / 4, top - 18, breadth / 2, 18, wall);
                    painter.fillRect(left + breadth / 2 - 1, top - 70, 3, 70, wall);
                }
                // The back row stays unlit, as a mere outline.
                for (int y = top + 10; row > 1 && y < picture.height; y += 16)
                    for (int x = left + 6; x < left + breadth - 6; x += 12)
                        if (dice() < litWindows)
                            painter.fillRect(x, y, 6, 8, paintOf(tint(0.12f, 0.5f, dice(0.5f, 1))));
            }
        }
    });
}

// A sign for the photo laid over itself.
void twoPhotos(Drawing& picture)
{
    picture.fill([](Place) { return grey(0.2f); });
    picture.draw([&](QPainter& painter) {
        painter.scale(picture.width / 30.0, picture.height / 20.0);
        for (const QPointF shift : {QPointF(3, 2), QPointF(6, 4)}) {
            // The shifts add up: the first frame lies at (3, 2), the second at (9, 6). That one
            // ends at (27, 18), which leaves the same border on all sides as the first has at its
            // corner.
            painter.translate(shift);
            painter.setOpacity(0.65);
            painter.fillRect(0, 0, 18, 12, paintOf(day.low));
            painter.setBrush(paintOf({1, 0.8f, 0.2f}));
            painter.drawEllipse(QPointF(14, 3), 1.6, 1.6);
            painter.setBrush(paintOf({0.15f, 0.4f, 0.2f}));
            painter.drawPolygon(QPolygonF({{0, 12}, {6, 3}, {10, 9}, {13, 7}, {18, 12}}));
        }
    });
}

// ---- Mosaics. Each picture has one hue and one brightness, which it keeps on the whole.

void blossom(Drawing& tile, float hue, float saturation, float value)
{
    // Petals must be a whole number. Where atan2 jumps by a full turn, the half angle times 5
    // changes by five half turns, which only flips a sign, and fabs removes that. A fraction would
    // show as a seam.
    const float petals = std::floor(tile.dice(5, 11)), turn = tile.dice(0, fullTurn);
    const Field leaves = tile.noise(6, 4, 3);
    const Colour petal = tint(hue, saturation, value), ground = mix(petal, Colour{0.2f, 0.5f, 0.15f} * value, 0.4f);
    tile.fill([&](Place p) {
        const float x = 3 * p.u - 1.5f, y = 2 * p.v - 1, r = lengthOf(x, y), angle = std::atan2(y, x) + turn;
        Colour colour = ground * (0.7f + 0.5f * leaves[p]);
        // The large ring goes first and the small one on top. One uses the cosine and the other
        // the sine, so the inner petals lie between the outer ones.
        for (const float size : {1.3f, 0.85f}) {
            const float lobe = std::fabs(size > 1 ? std::cos(angle * petals / 2) : std::sin(angle * petals / 2));
            // Distance from the middle as a share of the petal's own reach there, so 1 is its
            // outline. The reach shrinks to 0.55 of `size` between two petals.
            const float share = r / (size * (0.55f + 0.45f * std::sqrt(lobe)));
            colour = mix(colour, petal * (0.6f + 0.35f * share + 0.2f * lobe), ramp(1, 0.95f, share));
        }
        return mix(colour, tint(0.13f, 0.8f, value) * (0.9f + leaves[p]), ramp(0.24f, 0.2f, r));
    });
}

void stones(Drawing& tile, float hue, float saturation, float value)
{
    const int rows = int(tile.dice(2, 5));
    const Cells heap(tile.dice, rows * 3 / 2, rows);
    const Field grain = tile.noise(24, 16, 3, 0.8f);
    tile.fill([&](Place p) {
        const Cells::Cell stone = heap.at(p.u, p.v);
        const float light = (0.35f + 0.7f * ramp(0, 0.12f, stone.edge)) * (1 - 0.3f * (stone.dx + stone.dy));
        return tint(hue + 0.06f * (stone.chance - 0.5f), saturation, value) * (light + 0.2f * grain[p]);
    });
}

void evening(Drawing& tile, float hue, float saturation, float value)
{
    const Field vapour = tile.noise(2, 4, 5), hills = tile.noise(3, 1, 4);
    const Colour high = tint(hue + 0.03f, saturation * 1.15f, value * 0.85f),
                 low = tint(hue - 0.03f, saturation * 0.8f, value);
    tile.fill([&](Place p) {
        const Colour sky = mix(mix(high, low, p.v), grey(value * 1.1f), 0.6f * ramp(0, 0.5f, vapour[p]));
        // The hills are read from row 0 alone, so that their outline depends on x only. They hide
        // the sky from about 0.88 down.
        return mix(sky, high * 0.45f, ramp(0.88f, 0.895f, p.v + 0.12f * hills.at(p.x, 0)));
    });
    const float u = tile.dice(0.2f, 0.8f), v = tile.dice(0.3f, 0.7f);
    tile.addLight(u, v, 0.06f, 0.09f, 0, grey(0.5f * value));
}

} // namespace

// Numbers 1 to 3 are clouds, 4 to 6 trees, 7 to 9 ridges and the rest skylines. The default serves
// 11, the last of the twelve slots of this family.
void recipes::scenery(Drawing& picture, int number)
{
    switch (number) {
    case 0:
        return twoPhotos(picture);
    case 1:
        return clouds(picture, day, 7, 8, 0.1f, grey(1));
    case 2:
        return clouds(picture, dusk, 4, 14, 0.15f, {1, 0.72f, 0.55f});
    case 3:
        return clouds(picture, night, 6, 6, 0.45f, grey(0.75f));
    case 4:
        return trees(picture, mist, 14, false);
    case 5:
        return trees(picture, dusk, 1, false);
    case 6:
        return trees(picture, day, 7, true);
    case 7:
        return ridges(picture, mist, 6, 0.5f, {0.08f, 0.14f, 0.2f});
    case 8:
        return ridges(picture, dusk, 4, 0.58f, {0.1f, 0.04f, 0.12f});
    case 9:
        return ridges(picture, day, 5, 0.25f, {0.1f, 0.3f, 0.08f});
    case 10:
        return skyline(picture, dusk, 0.06f);
    default:
        return skyline(picture, night, 0.45f);
    }
}

// Six rows from dark to bright. Each has a grey and five hues, which lie between those of the row before.
void recipes::theme(Drawing& picture, int number)
{
    constexpr int side = 6;
    // The tiles cover the picture completely only if both its sides are multiples of 6.
    const int width = picture.width / side, height = picture.height / side;
    for (int i = 0; i < side * side; ++i) {
        const int column = i % side, row = i / side;
        // The seed differs for every tile of every theme: the first theme uses 0 to 35, the next
        // starts at 36.
        Drawing tile(width, height, uint32_t(number * side * side + i));
        // Runs from -0.2 for the first grey to 1.2 for the last hue, so `tint` is given values
        // outside 0 to 1.
        const float hue = (float(column - 1) + 0.4f * float(row)) / (side - 1);
        const float saturation = column == 0 ? 0.04f : std::array{0.7f, 0.6f, 0.8f, 0.5f, 0.8f, 0.3f}[row];
        // The number picks the painter without a check and must be 0 to 2. The brightest row would
        // reach 1.09 and is held at 1.
        std::array{blossom, stones, evening}[number](tile, hue, saturation,
                                                     std::min(0.14f + 0.19f * float(row), 1.0f));
        for (int y = 0; y < height; ++y)
            std::copy_n(&tile.at(0, y), width, &picture.at(column * width, row * height + y));
    }
}
