// Stone and walls, as heights that tile without a seam. Each kind of stone comes in four variants.

#include "operators/textures/recipes.h"

namespace {

void granite(Drawing& picture, int variant)
{
    // Crystals along each side; fewer means coarser stone.
    const int grains = std::array{150, 100, 64, 40}[variant];
    const Cells crystals(picture.dice, grains, grains);
    // Bends the borders of the crystals. Dividing by the number of grains ties the shift to the
    // size of a crystal, so fine and coarse granite look equally ragged.
    const Field bendX = picture.noise(grains, grains, 2), bendY = picture.noise(grains, grains, 2);
    const Field patches = picture.noise(8, 8, 7, 0.85f);
    picture.fill([&](Place p) {
        const float mineral = crystals.at(p.u + bendX[p] / float(grains), p.v + bendY[p] / float(grains)).chance;
        // A crystal with a chance below 0.16 becomes a dark speck of 0.18; the others start at
        // about 0.41, so the two kinds stay distinct.
        return grey((mineral < 0.16f ? 0.18f : 0.35f + 0.4f * mineral) + 0.2f * patches[p]);
    });
}

void marble(Drawing& picture, int variant)
{
    const Field swirl = picture.noise(2 + variant, 2 + variant, 8, 0.55f), fine = picture.noise(5, 5, 7, 0.55f);
    const Field clouds = picture.noise(4, 4, 6, 0.6f);
    // Must be whole numbers: the bands then complete whole waves across the picture and meet at
    // its edges.
    const float across = std::array{2, 1, -3, 0}[variant], down = std::array{1, 4, 2, 1}[variant];
    const float veins = variant % 2 ? 1 : -1; // bright or dark
    picture.fill([&](Place p) {
        const float band = wave(across * p.u + down * p.v + 1.3f * swirl[p]);
        // The same band gives a thin line and a broad halo around it. The last term adds
        // hairlines, but only where the clouds are dense.
        const float vein = 0.55f * bell(band * 7) + 0.3f * bell(band * 1.6f) +
                           0.35f * bell(fine[p] * 45) * ramp(-0.2f, 0.3f, clouds[p]);
        return grey(0.55f + 0.45f * veins * vein + 0.12f * clouds[p]);
    });
}

// Flat layers that have broken off, lit from above.
void slate(Drawing& picture, int variant)
{
    const Field ground = picture.noise(std::array{2, 2, 4, 6}[variant], std::array{4, 9, 4, 3}[variant], 7, 0.55f);
    const Field grain = picture.noise(40, 160, 3, 0.7f);
    const Field layers = picture.field([&](Place p) {
        // Each layer is flat for four fifths of a level and climbs to the next in the last fifth.
        // A level of 2.5 stays at 2, and 2.9 is halfway up to 3.
        const float level = ground[p] * float(6 + variant);
        return std::floor(level) + ramp(0.8f, 1, fraction(level));
    });
    picture.fill([&](Place p) {
        // Higher than the place to the upper left means a slope that faces the light, so it turns
        // brighter; a drop turns darker.
        const float step = layers[p] - layers.repeated(p.x - 2, p.y - 3);
        return grey(0.5f + 0.025f * layers[p] + 0.22f * step + 0.1f * grain[p]);
    });
}

void sandstone(Drawing& picture, int variant)
{
    const Field beds = picture.noise(1, 10 + 8 * variant, 5, 0.75f), folds = picture.noise(2 + variant, 2, 4, 0.4f);
    const Field sand = picture.noise(190, 190, 2, 0.9f), pores = picture.noise(60, 90, 2);
    const Field stains = picture.noise(8, 8, 5, 0.8f);
    picture.fill([&](Place p) {
        // In pixels, shifted by the folds. Adding the height keeps it positive while the folds
        // pull up by less than that, because int() would round a negative number the wrong way.
        const float y = float(p.y + picture.height) + float(40 + 50 * variant) * folds[p];
        // Blends two rows by the fraction of y; whole rows alone would break the folds into steps.
        const float bed = mix(beds.repeated(p.x, int(y)), beds.repeated(p.x, int(y) + 1), fraction(y));
        return grey(0.5f + 0.2f * bed + 0.26f * sand[p] + 0.1f * stains[p] - 0.25f * ramp(0.45f, 0.8f, pores[p]));
    });
}

void cobbles(Drawing& picture, int variant)
{
    const int count = std::array{7, 12, 10, 18}[variant];
    const Cells stones(picture.dice, count, count + variant * 2, variant < 2 ? 0.9f : 0.35f);
    const Field bend = picture.noise(20, 20, 3), grain = picture.noise(32, 32, 5, 0.8f);
    // A flat mask of the stones, blurred to round their rims. The blur follows their size: 20 for
    // 7 stones across, 7 for 18.
    const Field faces = blurred(
        picture.field([&](Place p) { return ramp(0.02f, 0.06f, stones.at(p.u, p.v).edge + 0.02f * bend[p]); }),
        140 / count);
    picture.fill([&](Place p) {
        const float face = dome((faces[p] - 0.55f) * 2.3f) * (0.4f + 0.3f * stones.at(p.u, p.v).chance);
        return grey(0.15f + face + 0.13f * grain[p]);
    });
}

// Heights about 0.5 with darker joints. Every other course is shifted by `bond` of a brick.
Field masonry(Drawing& picture, int columns, int courses, float bond, float wear)
{
    // One shade for each brick, stored course by course.
    const std::vector<float> shades = picture.dice.throws(columns * courses);
    const Field chips = picture.noise(40, 40, 4, 0.6f), grain = picture.noise(24, 32, 6, 0.85f);
    return picture.field([&](Place p) {
        // The offsets keep joints off the edges of the picture. With a shift the number of courses
        // must be even, or the half course at the top would not match the one at the bottom.
        const float y = p.v * float(courses) + 0.5f, x = p.u * float(columns) + 0.25f + bond * float(int(y) % 2);
        // Distance to the nearest joint as a share of the picture, not of the brick, so that both
        // directions can be compared. At 0.1 into one of 8 columns it is 0.0125.
        const auto toJoint = [](float at, int count) {
            return (0.5f - std::fabs(fraction(at) - 0.5f)) / float(count);
        };
        const float face =
            ramp(0.002f, 0.007f, std::min(toJoint(x, columns), toJoint(y, courses)) + wear * chips[p]);
        // x and y run past the last brick because of the offsets. The remainders lead back to the
        // first one, so a brick cut by the edge has the same shade on both sides.
        const float shade = shades[int(y) % courses * columns + int(x) % columns];
        return mix(0.2f, 0.45f + 0.25f * shade, face) + 0.14f * grain[p];
    });
}

void bricks(Drawing& picture, int variant)
{
    const Field wall = masonry(picture, std::array{6, 4, 3, 10}[variant], std::array{18, 12, 6, 32}[variant], 0.5f,
                               std::array{0.002f, 0.005f, 0.007f, 0.002f}[variant]);
    picture.fill([&](Place p) { return grey(wall[p]); });
}

// Heaped up: each shades those below it.
void pebbles(Drawing& picture, int variant)
{
    Dice& dice = picture.dice;
    const float size = std::array{64, 42, 28, 17}[variant];
    // Enough for the squares of `size` to cover the picture 1.6 times. A picture of 1000 by 1000
    // pixels gets 390 pebbles of size 64.
    const int count = int(1.6f * float(picture.width * picture.height) / squared(size));
    const Field grain = picture.noise(64, 64, 4, 0.8f);
    Field heap(picture.width, picture.height);
    for (int i = 0; i < count; ++i) {
        const int left = int(dice(0, float(picture.width))), top = int(dice(0, float(picture.height)));
        const float length = size * dice(0.6f, 1.25f), breadth = length * dice(0.55f, 0.9f),
                    turn = dice(0, fullTurn);
        const float shade = dice(0.55f, 0.95f), cosine = std::cos(turn), sine = std::sin(turn);
        // Covers the shadow too, which ends at 1.3 times the outline. The length is the longer
        // half axis, so no direction needs more.
        const int reach = int(length * 1.3f);
        for (int dy = -reach; dy <= reach; ++dy)
            for (int dx = -reach; dx <= reach; ++dx) {
                // Turns the offset into the pebble's own axes. The outline is where r is 1.
                const float r = lengthOf((float(dx) * cosine + float(dy) * sine) / length,
                                         (float(dy) * cosine - float(dx) * sine) / breadth);
                if (r > 1.3f)
                    continue;
                // What passes an edge comes in opposite. One width or height is added first so
                // that the remainder is not negative, which holds while `reach` is no larger than
                // the picture.
                float& value =
                    heap.at((left + dx + heap.width) % heap.width, (top + dy + heap.height) % heap.height);
                // Darkens what already lies here, to 0.55 at the outline and not at all from 1.3.
                // This has to happen before the pebble is mixed in, so that its soft rim blends
                // with the shadow.
                const float shadowed = value * (0.55f + 0.45f * ramp(1, 1.3f, r));
                value = mix(shadowed, shade * (0.4f + 0.6f * dome(1 - r)), clamp01((1 - r) * breadth));
            }
    }
    picture.fill([&](Place p) { return grey(0.1f + heap[p] * (1 + 0.15f * grain[p])); });
}

// A sheet and a curtain, which hang in folds; then plaster, bricks, tiles and planks.
Field screenFace(Drawing& picture, int number, const Field& folds)
{
    switch (number) {
    case 0:
    case 1:
        return picture.field([&](Place p) {
            // The brightness follows the slope of a fold across 8 pixels, so one flank is light
            // and the other dark.
            const float slope = folds.repeated(p.x + 4, p.y) - folds.repeated(p.x - 4, p.y);
            return 0.55f + (number ? 3.0f : 8.0f) * slope + 0.03f * wave(200 * p.u) * wave(200 * p.v);
        });
    case 2:
        // The noise lives in the capture because a plain local here would need braces: the later
        // labels may not jump past its initialisation.
        return picture.field([rough = picture.noise(24, 32, 5, 0.7f)](Place p) {
            return 0.55f + 0.6f * (rough[p] - rough.repeated(p.x - 2, p.y - 2));
        });
    case 3:
        return masonry(picture, 8, 18, 0.5f, 0.003f);
    case 4:
        return masonry(picture, 12, 8, 0, 0);
    default:
        return masonry(picture, 1, 10, 0.4f, 0.001f);
    }
}

} // namespace

void recipes::stone(Drawing& picture, int number)
{
    // Number 13 is 13 / 4 = 3, sandstone, in variant 1. The order of this list therefore fixes
    // which slot shows which stone.
    static constexpr Recipe* kinds[]{granite, marble, slate, sandstone, cobbles, bricks, pebbles};
    kinds[number / 4](picture, number % 4);
    // Has to come last, since each kind fills the whole picture and would undo it.
    picture.scaleToMean(0.4f);
}

// What a slide is shown on. Red: how bright it is. Green: how it bulges.
void recipes::screen(Drawing& picture, int number)
{
    const bool hangs = number < 2;
    const Field folds = picture.noise(number == 1 ? 9 : 3, hangs ? 1 : 3, 2, 0.3f);
    // Brightness and bulge come from the same folds, so that light and shape agree on the two
    // screens that hang.
    const Field face = screenFace(picture, number, folds);
    picture.fill([&](Place p) {
        const float bulge = std::clamp(0.1f + (number == 0 ? 0.08f : 0.03f) * folds[p], 0.0f, 0.24f);
        return Colour{face[p], bulge, bulge};
    });
}
