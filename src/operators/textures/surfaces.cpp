// Materials, as heights and slopes. All tile without a seam.

#include "operators/textures/recipes.h"

#include <QPainter>
#include <QPainterPath>

namespace {

// What leaves the picture at one edge comes in at the other.
void drawRepeated(QPainter& painter, const QPainterPath& path)
{
    const QRectF picture = painter.window();
    const qreal margin = painter.pen().widthF();
    // The control points enclose the curve, so these bounds may be too large but never too small.
    const QRectF bounds = path.controlPointRect().adjusted(-margin, -margin, margin, margin);
    // Shifts by -1, 0 and 1 picture each way; i = 4 is the path in its place. A path may therefore
    // reach no further than one picture beyond an edge.
    for (int i = 0; i < 9; ++i) {
        const QPointF shift((i % 3 - 1) * picture.width(), (i / 3 - 1) * picture.height());
        if (picture.intersects(bounds.translated(shift)))
            painter.drawPath(path.translated(shift));
    }
}

// ---- Woven

struct Weave
{
    int threads; // each way; a multiple of the pattern's size
    // Tells whether the warp lies on top at a crossing. It is called with numbers from 0 to
    // threads - 1.
    bool (*warpIsUp)(int column, int row);
    float thickness = 0.95f; // share of the distance between two threads
    // How much a thread varies in thickness and height along its way; the larger of the two also
    // sets how far the threads sway.
    float unevenWarp = 0.15f, unevenWeft = 0.15f;
};

bool plain(int column, int row)
{
    return (column + row) % 2 == 0;
}

// Finds the crossing nearest to each place, works out the height of both threads there and shows
// the higher one.
void weave(Drawing& picture, const Weave& cloth)
{
    const int n = cloth.threads;
    const Field swayX = picture.noise(6, 6, 3), swayY = picture.noise(6, 6, 3), fuzz = picture.noise(256, 256, 2);
    // Many cells across the threads and 5 along them, so that each thread swells and thins slowly
    // by itself.
    const Field warpSlubs = picture.noise(n, 5, 3, 0.6f), weftSlubs = picture.noise(5, n, 3, 0.6f);
    // Compares the function itself. The basket calls `plain` from a function of its own and so
    // counts as a pattern.
    const float weftShade = cloth.warpIsUp == plain ? 0.9f : 0.6f; // darker, a pattern shows
    const float sway = 2 * std::max(cloth.unevenWarp, cloth.unevenWeft);
    picture.fill([&](Place p) {
        // Adding 1 keeps the values positive, so that int() rounds down and the remainders below
        // are not negative. The extra `threads` drop out in those remainders.
        const float x = (p.u + 1) * float(n) + sway * swayX[p], y = (p.v + 1) * float(n) + sway * swayY[p];
        const int column = int(x), row = int(y);
        const float dx = fraction(x) - 0.5f, dy = fraction(y) - 0.5f;
        const auto isUp = [&](int i, int j) { return float(cloth.warpIsUp(i % n, j % n)); };
        // A thread is round, and dives on its way to a crossing where it lies below.
        const auto thread = [&](float across, float along, float up, float nextUp, float slub) {
            // The height falls to 0 at half the thickness from the middle. The limit of 0.3 keeps
            // a very thin spot from dividing by zero or less.
            const float body = dome(1 - 2 * std::fabs(across) / std::max(cloth.thickness + slub, 0.3f));
            // A thread has its full height on top and 0.45 of it below. At the border between two
            // crossings both are weighted by half, so the height is the same from either side.
            return body * (0.45f + 0.55f * mix(up, nextUp, ramp(0, 1, std::fabs(along)))) * (1 + slub);
        };
        const float up = isUp(column, row);
        const float warp =
            thread(dx, dy, up, isUp(column, row + (dy > 0 ? 1 : -1)), cloth.unevenWarp * warpSlubs[p]);
        // The weft is up where the warp is down, and runs across it, so dx and dy change places.
        const float weft =
            thread(dy, dx, 1 - up, 1 - isUp(column + (dx > 0 ? 1 : -1), row), cloth.unevenWeft * weftSlubs[p]);
        return grey(0.25f + std::max(warp, weftShade * weft) + 0.15f * fuzz[p]);
    });
    picture.scaleToMean(0.55f);
}

// ---- Paper

Field fibres(Drawing& picture, int count, float length, float thickness)
{
    Dice& dice = picture.dice;
    return picture.stencil([&](QPainter& painter) {
        painter.setBrush(Qt::NoBrush);
        for (int i = 0; i < count; ++i) {
            const QPointF start{dice(0, float(picture.width)), dice(0, float(picture.height))};
            const QPointF way{length * dice(-1, 1), length * dice(-1, 1)};
            const QPointF bow{length * dice(-0.3f, 0.3f), length * dice(-0.3f, 0.3f)};
            QPainterPath fibre(start);
            // The control point is the middle of the way pushed aside by the bow; without the bow
            // the fibre would be straight.
            fibre.quadTo(start + way / 2 + bow, start + way);
            painter.setPen(QPen(paintOf(grey(1), dice(0.15f, 0.6f)), thickness));
            drawRepeated(painter, fibre);
        }
    });
}

// Flat facets that meet in sharp ridges.
Field crumpled(Drawing& picture, int facets)
{
    Field heights(picture.width, picture.height);
    const Field bend = picture.noise(facets * 2, facets * 2, 3);
    // Three sizes of facets on top of each other: for 3 these are 3, 7 and 15 cells each way.
    for (const int count : {facets, 2 * facets + 1, 5 * facets}) {
        const Cells cells(picture.dice, count, count);
        heights.fill([&](Place p) {
            const Cells::Cell cell = cells.at(p.u + 0.05f * bend[p] / float(facets), p.v);
            // Taking 0.4 from the chance makes some facets sink and others rise. The division
            // keeps small facets low, so that the large folds stay visible.
            return heights[p] + cell.roof * (cell.chance - 0.4f) / std::pow(float(count), 1.25f);
        });
    }
    return heights;
}

Field paperHeights(Drawing& picture, int number)
{
    const Field pulp = picture.noise(128, 128, 3, 0.6f);
    // The share has to suit the scale of each form. The crumpled heights are tiny after their
    // division, hence the very small share there.
    const auto withPulp = [&](float share, const Field& heights) {
        return picture.field([&](Place p) { return heights[p] + share * pulp[p]; });
    };
    switch (number) {
    case 0: // for water colours
        return withPulp(0.2f, picture.noise(56, 64, 2, 0.4f));
    case 1:
        return withPulp(0.2f, fibres(picture, 6000, 26, 1.8f));
    case 2:
        return withPulp(0.15f, blurred(fibres(picture, 1100, 110, 3.5f), 2));
    case 3: // laid: fine ribs, and the wires that held them
        return withPulp(0.7f, picture.field([](Place p) {
            // The counts 96 and 6, like the 40 below, are whole so that the pattern closes at the
            // edges. The wires are subtracted and leave narrow grooves.
            return 0.6f * wave(96 * p.v) - 1.5f * bell((fraction(6 * p.u) - 0.5f) * 50);
        }));
    case 4: // ribbed wrapping paper
        return withPulp(0.4f, picture.field([](Place p) { return wave(40 * p.u); }));
    default:
        return withPulp(0.00006f, crumpled(picture, number == 5 ? 3 : 7));
    }
}

// ---- Metal and water

Field hammered(Drawing& picture, int blows)
{
    const Cells dents(picture.dice, blows, blows, 0.85f);
    // The squared distance makes a bowl around each blow; the blur takes the sharpness off the
    // ridges where bowls meet.
    return blurred(picture.field([&](Place p) { return squared(dents.at(p.u, p.v).distance()); }), 4);
}

// Lentils that lie crosswise in turn, `bars` side by side.
Field treadPlate(Drawing& picture, int count, int bars)
{
    return picture.field([=](Place p) {
        // Two diagonal axes. Adding 1 keeps y from going negative before int(). One picture
        // further, the sum of both cell numbers changes by an even amount, so the pattern closes.
        const float x = (p.u + p.v) * float(count), y = (p.u - p.v + 1) * float(count);
        const bool crosswise = (int(x) + int(y)) % 2;
        const float along = 2 * fraction(crosswise ? x : y) - 1;
        // Cuts the cell into `bars` strips, each from -1 to 1.
        const float across = 2 * fraction(fraction(crosswise ? y : x) * float(bars)) - 1;
        // Positive inside a lentil, which narrows towards its ends and closes at 0.92. Outside the
        // plate is flat.
        return ramp(0, 0.5f, 1 - squared(along / 0.92f) - std::fabs(across) / (bars > 1 ? 0.7f : 0.3f));
    });
}

Field metalHeights(Drawing& picture, int number)
{
    switch (number) {
    case 0:
        // Two cells across and 200 down give long level scratches.
        return picture.noise(2, 200, 3, 0.8f); // brushed
    case 1: {                                  // in circles
        const Cells discs(picture.dice, 5, 5, 0);
        const std::vector<float> grooves = picture.dice.throws(64);
        return picture.field([&](Place p) {
            // ring + 1 must stay within the 64 grooves, so the distance has to stay below 0.9.
            const float ring = discs.at(p.u, p.v).distance() * 70;
            return mix(grooves[int(ring)], grooves[int(ring) + 1], fraction(ring));
        });
    }
    case 2:
    case 3:
        return hammered(picture, number == 2 ? 14 : 32);
    case 4:
    case 5:
        return treadPlate(picture, number == 4 ? 8 : 4, number == 4 ? 1 : 4);
    default: {
        const Cells studs(picture.dice, 14, 14, 0);
        // A flat top up to 0.12 from the middle, sloping down to the plate at 0.32.
        return picture.field([&](Place p) { return ramp(0.32f, 0.12f, studs.at(p.u, p.v).distance()); });
    }
    }
}

// Rings that spread from where drops fell.
Field rings(Drawing& picture, int drops, float reach, float wavelength)
{
    Field heights(picture.width, picture.height);
    for (int i = 0; i < drops; ++i) {
        // A single drop falls in the middle and throws no dice.
        const float u = drops > 1 ? picture.dice() : 0.5f, v = drops > 1 ? picture.dice() : 0.5f;
        const float size = drops > 1 ? reach * picture.dice(0.5f, 1) : reach;
        heights.fill([&](Place p) {
            // The shorter way round the edge: from a drop at 0.95 to a place at 0.05 it is 0.1,
            // not -0.9. It never exceeds half a picture, so `reach` must not either.
            const float r = lengthOf(fraction(p.u - u + 0.5f) - 0.5f, fraction(p.v - v + 0.5f) - 0.5f);
            // The rings fade to 0 at `size`, so that there is no step where they end.
            return heights[p] + (r < size ? std::cos(r / wavelength * fullTurn) * ramp(size, size / 3, r) : 0);
        });
    }
    return heights;
}

// Green is the height about 0.5, within `contrast`; slopes stay within 16 levels of 256.
void storeRelief(Drawing& picture, const Field& heights, float contrast)
{
    double total = 0;
    float lowest = heights.at(0, 0), highest = lowest;
    for (int y = 0; y < heights.height; ++y)
        for (int x = 0; x < heights.width; ++x) {
            total += heights.at(x, y);
            lowest = std::min(lowest, heights.at(x, y));
            highest = std::max(highest, heights.at(x, y));
        }
    const float mean = float(total / heights.width / heights.height);
    // The side further from the mean decides, so neither passes the contrast. With heights from 0
    // to 1, a mean of 0.2 and a contrast of 0.3, the top reaches 0.8 and the bottom 0.425. The
    // heights must not all be equal.
    const float scale = contrast / std::max(highest - mean, mean - lowest);
    picture.fill([&](Place p) { return grey(0.5f + (heights[p] - mean) * scale); });
    // After the fill, which sets all channels and would wipe out the slopes.
    picture.storeSlopes(heights, 15.9f / 256);
}

} // namespace

void recipes::cloth(Drawing& picture, int number)
{
    // In the herringbone, 97 - i stays positive up to the last column, 95, as the remainder needs.
    // Its pattern repeats after 24 columns, and 96 is a multiple of that.
    static constexpr Weave weaves[]{
        {80, plain},
        {128, [](int i, int j) { return (i + j) % 4 < 2; }},                                      // twill
        {96, [](int i, int j) { return plain(i / 2, j / 2); }},                                   // basket
        {96, [](int i, int j) { return (i / 12 % 2 ? i + j : 97 - i + j) % 4 < 2; }},             // herringbone
        {96, [](int i, int j) { return (std::abs(i % 16 - 8) + std::abs(j % 16 - 8)) % 4 < 2; }}, // diamonds
        {120, [](int i, int j) { return (2 * i + j) % 5 != 0; }},                                 // satin
        {40, plain, 0.65f, 0.35f, 0.35f},                                                         // sacking
    };
    weave(picture, weaves[number]);
}

void recipes::linen(Drawing& picture, int number)
{
    // The same plain weave throughout; the cloths differ in fineness and in how uneven each
    // direction is. Every thread count must be even for the chequer to close.
    static constexpr Weave weaves[]{
        {128, plain, 0.85f, 0.55f, 0.55f}, {180, plain, 0.9f, 0.5f, 0.5f},  {90, plain, 0.85f, 0.6f, 0.6f},
        {140, plain, 0.9f, 0.1f, 0.9f},    {110, plain, 0.9f, 0.8f, 0.15f}, {72, plain, 0.55f, 0.5f, 0.5f},
        {52, plain, 0.9f, 0.7f, 0.7f},
    };
    weave(picture, weaves[number]);
}

void recipes::cracks(Drawing& picture, int number)
{
    struct Net
    {
        int columns, rows;
        float pixels; // the breadth of a crack
        float bend;
        float fine; // how dark the second, finer net is
    };
    static constexpr Net nets[]{{12, 12, 2.5f, 0.25f, 0.4f}, {26, 26, 1.8f, 0.2f, 0},   {5, 5, 4, 0.3f, 0.6f},
                                {8, 8, 8, 0.2f, 0},          {22, 6, 2.5f, 0.3f, 0.3f}, {7, 24, 2, 0.3f, 0},
                                {7, 7, 2, 0, 0.8f}};
    const Net net = nets[number];
    // The second net is three times as fine, for hairlines within the plates.
    const Cells plates(picture.dice, net.columns, net.rows), chips(picture.dice, net.columns * 3, net.rows * 3);
    const Field bendX = picture.noise(net.columns, net.rows, 5, 0.6f),
                bendY = picture.noise(net.columns, net.rows, 5, 0.6f);
    const Field breadth = picture.noise(7, 7, 3), grain = picture.noise(64, 64, 3, 0.8f);
    // Average side of a plate in pixels, which turns the distance to an edge into pixels. With 12
    // by 12 plates it is a twelfth of the width.
    const float cell = float(picture.width) / std::sqrt(float(net.columns * net.rows));
    picture.fill([&](Place p) {
        const float u = p.u + net.bend * bendX[p] / float(net.columns),
                    v = p.v + net.bend * bendY[p] / float(net.rows);
        const Cells::Cell plate = plates.at(u, v);
        // Darkest at the edge of the plate. The breadth varies over the picture but keeps at least
        // 0.4 of its value, so no crack closes.
        const float crack = ramp(net.pixels * std::max(1 + breadth[p], 0.4f), 0, plate.edge * cell);
        // Hairlines appear only where the cracks are broad, and not at all if `fine` is 0.
        const float hair = net.fine * ramp(1.6f, 0, chips.at(u, v).edge * cell / 3) * ramp(-0.3f, 0.2f, breadth[p]);
        const float face = 0.55f + 0.03f * plate.chance + 0.03f * grain[p] + 0.04f * ramp(0.15f, 0, plate.edge);
        // The darker of the two counts, so that crossing cracks do not add up and 0.08 of the face
        // always remains.
        return grey(face * (1 - 0.92f * std::max(crack, hair)));
    });
    picture.scaleToMean(0.55f);
}

// Green shows the paper in light from the upper left.
void recipes::paper(Drawing& picture, int number)
{
    // Comes first, because the green below is worked out from the slopes it leaves in red and
    // blue.
    picture.storeSlopes(paperHeights(picture, number), 0.25f);
    const Field clouds = picture.noise(6, 6, 5, 0.7f);
    picture.fill([&](Place p) {
        const Colour c = picture[p];
        // Where red and blue add up to 1, green is 0.67 apart from the clouds; their sum above or
        // below that lightens or darkens it.
        return Colour{c.r, 0.67f + 1.1f * (c.r + c.b - 1) + 0.03f * clouds[p], c.b};
    });
}

void recipes::metal(Drawing& picture, int number)
{
    // The same faint scratches lie over every form.
    const Field form = metalHeights(picture, number), marks = picture.noise(8, 256, 2, 0.8f);
    storeRelief(picture, picture.field([&](Place p) { return form[p] + 0.012f * marks[p]; }), 0.22f);
}

void recipes::waves(Drawing& picture, int number)
{
    const Field heights = number == 0   ? picture.noise(5, 20, 3, 0.3f) // a breeze
                          : number == 1 ? picture.noise(9, 7, 2, 0.3f)  // a pool
                          : number == 2 ? rings(picture, 1, 0.5f, 0.045f)
                                        : rings(picture, 14, 0.2f, 0.028f);
    storeRelief(picture, heights, 0.3f);
}

void recipes::puzzle(Drawing& picture, int number)
{
    // Every count of rows is even, so that half as many columns again is a whole number. The
    // pieces are square, and the sheet fits a picture of 3 to 2.
    const int rows = std::array{6, 2, 4, 8, 10, 14, 20}[number], columns = rows * 3 / 2;
    const qreal side = qreal(picture.height) / rows;
    Dice& dice = picture.dice;
    const Field cuts = picture.stencil([&](QPainter& painter) {
        painter.setBrush(Qt::NoBrush);
        painter.setPen(QPen(Qt::white, 3));
        // Two cuts for each piece: an odd i runs along its top, an even one down its left side.
        // The right and bottom sides belong to the neighbours, and at the edge to the repeated
        // drawing.
        for (int i = 0; i < 2 * columns * rows; ++i) {
            const QPointF corner = QPointF(i / 2 % columns, i / 2 / columns) * side;
            const QPointF along = i % 2 ? QPointF(side, 0) : QPointF(0, side);
            const float knob = dice(0.9f, 1.1f);
            // Swapping the coordinates turns the direction square to the cut. The throw decides
            // which of the two pieces gets the knob.
            const QPointF out = QPointF(along.y(), along.x()) * (dice() < 0.5f ? -knob : knob);
            const qreal middle = dice(0.45f, 0.55f);
            // Both numbers are in sides of a piece: a along the cut from the middle of the knob, b
            // outwards.
            const auto at = [&](qreal a, qreal b) { return corner + along * (middle + a) + out * b; };
            QPainterPath cut(corner); // shoulder, neck, knob, and back
            cut.cubicTo(at(-0.25, -0.03), at(0, -0.08), at(-0.09, 0.08));
            cut.cubicTo(at(-0.21, 0.3), at(0.21, 0.3), at(0.09, 0.08));
            cut.cubicTo(at(0, -0.08), at(0.25, -0.03), corner + along);
            drawRepeated(painter, cut);
        }
    });
    // Small pieces get narrower grooves, which would otherwise run into each other.
    const Field grooves = blurred(cuts, rows > 8 ? 2 : 4);
    const Field wide = blurred(cuts, 12); // only the thumbnail shows green, and would miss a thin line
    picture.fill([&](Place p) { return grey(clamp01(1 - 4 * wide[p])); });
    picture.storeSlopes(grooves, 0.5f); // of the depth, not of the height
}

void recipes::glass(Drawing& picture, int)
{
    // Runs before the fill, which copies the blue left here into green.
    picture.storeSlopes(hammered(picture, 28), 0.25f);
    picture.fill([&](Place p) { return Colour{picture[p].r, picture[p].b, picture[p].b}; });
}

// Where chalk sticks to the paper: on fine grain, in strokes to either side, on rough grain.
void recipes::chalk(Drawing& picture, int number)
{
    const Field grain = picture.noise(number == 3 ? 20 : 56, number == 3 ? 20 : 56, 3, 0.8f);
    const Field strokes = picture.noise(4, 48, 3, 0.7f);
    const int slant = number == 1 ? 1 : number == 2 ? -1 : 0;
    picture.fill([&](Place p) {
        // Shifting the row by x slants the strokes to 45 degrees. They meet at the sides as long
        // as the width is a multiple of the height.
        const float tooth = slant ? strokes.repeated(p.x, p.y + slant * p.x) + 0.5f * grain[p] : grain[p];
        return grey(0.1f + 0.9f * ramp(-0.55f, 0.35f, tooth));
    });
}

void recipes::fog(Drawing& picture, int number)
{
    struct Bank
    {
        int across, down, octaves;
        // Density is the middle level and contrast the swing around it.
        float density, contrast;
    };
    static constexpr Bank banks[]{{2, 4, 5, 0.75f, 0.45f}, {2, 2, 3, 0.85f, 0.25f}, {1, 7, 5, 0.65f, 0.7f},
                                  {4, 4, 6, 0.65f, 0.7f},  {2, 14, 4, 0.6f, 0.7f},  {3, 5, 6, 0.45f, 1.1f},
                                  {8, 10, 5, 0.65f, 0.6f}, {7, 2, 5, 0.6f, 0.7f}};
    const Bank bank = banks[number];
    const Field swathes = picture.noise(bank.across, bank.down, bank.octaves);
    // The ramp reaches past 0 and 1 so that few places turn fully black or white. In bank 5 that
    // takes a swathe of about -0.55 or 0.64, in bank 1 one of -4 or 1.2.
    picture.fill([&](Place p) { return grey(ramp(-0.15f, 1.15f, bank.density + bank.contrast * swathes[p])); });
}
