/*
 * Does the pixel work from which texture recipes are built: repeatable chance, noise, cells,
 * blurs, light and painted shapes. Rules for single pixels run through Grid::fill. Painted shapes
 * go through layer, whose 8 bit image stencil turns into a mask and draw lays over the float
 * picture. A Dice moves on with every throw, so the order of calls decides how a picture looks,
 * and an extra throw changes what comes after it.
 */
#include "operators/textures/drawing.h"

#include "core/pictures/box_blur.h"

#include <QImage>
#include <QPainter>

Colour tint(float hue, float saturation, float value)
{
    // The hue wraps, so 1.25 turns give the same as 0.25, while saturation and value are cut off
    // at 0 and 1.
    const QColor colour = QColor::fromHsvF(clamp01(fraction(hue)), clamp01(saturation), clamp01(value));
    return {colour.redF(), colour.greenF(), colour.blueF()};
}

QColor paintOf(Colour colour, float opacity)
{
    const Colour c = clamp01(colour);
    return QColor::fromRgbF(c.r, c.g, c.b, clamp01(opacity));
}

float Dice::operator()()
{
    // The state only counts on by an odd step, so it passes through all 32 bit values before it
    // repeats; the lines below scramble a copy. The upper 24 bits fit a float exactly, which keeps
    // the largest result at 1 - 2^-24.
    uint32_t bits = m_state += 0x9e3779b9u;
    bits = (bits ^ bits >> 16) * 0x85ebca6bu;
    bits = (bits ^ bits >> 13) * 0xc2b2ae35u;
    return float(bits >> 8) / (1 << 24);
}

std::vector<float> Dice::throws(int count)
{
    std::vector<float> values(count);
    for (float& value : values)
        value = (*this)();
    return values;
}

Field blurred(const Field& field, int radius)
{
    constexpr int passes = 2; // which move the content by one pixel
    // The rim is filled from the opposite sides, so the blur sees the endless pattern. With radius
    // 3 it is 5 wide, and pixel 0 of the result is read at 4 instead of 5 to undo the shift of the
    // passes.
    const int rim = radius + 2;
    Field padded(field.width + 2 * rim, field.height + 2 * rim), soft(padded.width, padded.height);
    padded.fill([&](Place p) { return field.repeated(p.x - rim, p.y - rim); });
    if (MP_boxBlurPlaneF32(radius, passes, padded.width, padded.height, &padded.at(0, 0), &soft.at(0, 0)))
        throw std::bad_alloc();
    Field result(field.width, field.height);
    result.fill([&](Place p) { return soft.at(p.x + rim - 1, p.y + rim - 1); });
    return result;
}

Cells::Cells(Dice& dice, int columns, int rows, float disorder)
    : m_columns(columns), m_rows(rows), m_seeds(columns + 2, rows + 2)
{
    // Thrown in a plain loop and not in a rule of fill, since the order of the throws decides
    // where the points lie.
    Grid<Seed> tile(columns, rows);
    for (int i = 0; i < columns * rows; ++i)
        tile.at(i % columns, i / columns) = {0.5f + disorder * dice(-0.5f, 0.5f),
                                             0.5f + disorder * dice(-0.5f, 0.5f), dice()};
    // Of 4 columns, column 0 here repeats the tile's column 3 with x in -1..0, and column 5
    // repeats column 0 with x in 4..5. So at() needs no wrapping.
    m_seeds.fill([&](Place p) {
        const Seed seed = tile.repeated(p.x - 1, p.y - 1);
        return Seed{seed.x + float(p.x - 1), seed.y + float(p.y - 1), seed.chance};
    });
}

Cells::Cell Cells::at(float u, float v) const
{
    const float x = fraction(u) * float(m_columns), y = fraction(v) * float(m_rows);
    // The rim shifts indices by one, so `left` is already the neighbour before the cell. The
    // minimum matters when rounding takes x up to m_columns.
    const int left = std::min(int(x), m_columns - 1), top = std::min(int(y), m_rows - 1);
    const Seed *own = &m_seeds.at(left, top), *next = own;
    float nearest = 100, second = 100;
    for (int row = top; row < top + 3; ++row)
        for (int column = left; column < left + 3; ++column) {
            const Seed& seed = m_seeds.at(column, row);
            const float distance = squared(x - seed.x) + squared(y - seed.y);
            // These four lines depend on their order: `next` and `second` need the old `own` and
            // `nearest`. With 0.2 and 0.5 so far, a distance of 0.1 makes 0.2 the second and 0.1
            // the nearest.
            next = distance < nearest ? own : distance < second ? &seed : next;
            second = std::min(second, std::max(nearest, distance));
            own = distance < nearest ? &seed : own;
            nearest = std::min(nearest, distance);
        }
    // Squared distances differ by twice the gap between the points times the way to the line
    // halfway between them. With points 1 apart and 0.3 from the nearer, (0.49 - 0.09) / 2 = 0.2.
    // The lower limit avoids dividing by almost nothing when two points nearly meet.
    const float apart = std::max(lengthOf(next->x - own->x, next->y - own->y), 0.3f);
    return {x - own->x, y - own->y, (second - nearest) / (2 * apart), second - nearest, own->chance};
}

namespace {

// Where the pixels of a row or a column lie between the points of a lattice.
struct Step
{
    int first, second;
    float offset, weight; // from the first; of the second
};
std::vector<Step> stepsOver(int pixels, int points, float start)
{
    std::vector<Step> steps(pixels);
    for (int i = 0; i < pixels; ++i) {
        // The start must not be negative. With 8 pixels, 4 points and a start of 0.25, pixel 7
        // lies at 3.75, between points 3 and 0, which closes the seam.
        const float place = float(i) * float(points) / float(pixels) + start, t = fraction(place);
        steps[i] = {int(place) % points, (int(place) + 1) % points, t, t * t * t * (t * (6 * t - 15) + 10)};
    }
    return steps;
}

// Each point of the lattice has a slope of its own. Two of its rows are mixed once for a row of pixels.
void addOctave(Field& field, Dice& dice, int across, int down, float strength)
{
    // All throws happen before the rows are handed out, so the noise does not depend on how they
    // are split.
    const std::vector<float> slopesX = dice.throws(across * down), slopesY = dice.throws(across * down);
    const std::vector<Step> columns = stepsOver(field.width, across, dice());
    const std::vector<Step> rows = stepsOver(field.height, down, dice());
    const auto addRows = [&](int first, int end) {
        std::vector<float> slope(across), level(across);
        for (int y = first; y < end; ++y) {
            const Step row = rows[y];
            for (int i = 0; i < across; ++i) {
                const int above = row.first * across + i, below = row.second * across + i;
                // Mixing is linear, so the rows can be mixed here once for each lattice point, and
                // the loop over pixels only has to mix across.
                slope[i] = mix(slopesX[above], slopesX[below], row.weight) - 0.5f;
                level[i] = mix((slopesY[above] - 0.5f) * row.offset, (slopesY[below] - 0.5f) * (row.offset - 1),
                               row.weight);
            }
            float* value = &field.at(0, y);
            for (const Step& at : columns)
                *value++ += strength * mix(level[at.first] + slope[at.first] * at.offset,
                                           level[at.second] + slope[at.second] * (at.offset - 1), at.weight);
        }
    };
    forRows(field.height, addRows, field.width);
}

} // namespace

Field Drawing::noise(int across, int down, int octaves, float roughness)
{
    Field sum(width, height);
    // Keeps the sum of the squared strengths at 2.2² for any number of octaves: two at roughness
    // 0.5 get 1.97 and 0.98. Roughness has to stay below 1, where this becomes 0 / 0.
    float strength =
        2.2f * std::sqrt((1 - squared(roughness)) / (1 - std::pow(squared(roughness), float(octaves))));
    for (int i = 0; i < octaves; ++i, strength *= roughness)
        addOctave(sum, dice, std::min(across << i, width), std::min(down << i, height), strength);
    return sum;
}

QImage Drawing::layer(const Sketch& sketch) const
{
    QImage image(width, height, QImage::Format_ARGB32_Premultiplied);
    if (image.isNull())
        throw std::bad_alloc();
    image.fill(Qt::transparent);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.setPen(Qt::NoPen);
    painter.setBrush(Qt::white);
    sketch(painter);
    // The painter has to let go of the image before it is returned.
    painter.end();
    return image;
}

Field Drawing::stencil(const Sketch& sketch) const
{
    const QImage image = layer(sketch);
    const QRgb* const pixels = reinterpret_cast<const QRgb*>(image.constBits());
    // Rows of 32 bit pixels have no padding, so width serves as the stride.
    return field([&](Place p) { return float(qAlpha(pixels[p.y * width + p.x])) / 255; });
}

void Drawing::draw(const Sketch& sketch)
{
    const QImage image = layer(sketch);
    const QRgb* const pixels = reinterpret_cast<const QRgb*>(image.constBits());
    // The ink is premultiplied, so only the picture below is weighted. It stays in floats and
    // keeps values above 1 where nothing is painted.
    fill([&](Place p) {
        const QRgb ink = pixels[p.y * width + p.x];
        return (*this)[p] * (1 - float(qAlpha(ink)) / 255) +
               Colour{float(qRed(ink)), float(qGreen(ink)), float(qBlue(ink))} / 255;
    });
}

void Drawing::addLight(float u, float v, float along, float across, float angle, Colour colour)
{
    const float cosine = std::cos(angle * fullTurn), sine = std::sin(angle * fullTurn);
    fill([&](Place p) {
        const float dx = p.u - u, dy = p.v - v;
        const float distance =
            squared((dx * cosine + dy * sine) / along) + squared((dy * cosine - dx * sine) / across);
        // Close to exp(-distance): 0.34 at the radius, and exactly 0 from about 2.83 radii on.
        // Neither radius may be 0.
        const float fading = std::max(1 - distance / 8, 0.0f); // its eighth power is a bell that ends
        return (*this)[p] + colour * squared(squared(squared(fading)));
    });
}

void Drawing::scaleToMean(float green)
{
    for (int round = 0; round < 2; ++round) { // the second makes up for what the first cut off
        // Green is summed as it will show, cut off at 1, but scaled uncut. Some of it has to be
        // above 0, or the factor is not finite.
        double total = 0;
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x)
                total += clamp01(at(x, y).g);
        const float factor = green * float(width) * float(height) / float(total);
        fill([&](Place p) { return (*this)[p] * factor; });
    }
}

void Drawing::storeSlopes(const Field& heights, float reach)
{
    const auto before = [](int i, int size) { return i > 0 ? i - 1 : size - 1; };
    const auto after = [](int i, int size) { return i + 1 < size ? i + 1 : 0; };
    // Raw differences with a sign are kept in red and blue until the steepest is known. The
    // neighbours come from `heights`, as a rule may not read other places of its own grid.
    fill([&](Place p) {
        return Colour{heights.at(after(p.x, width), p.y) - heights.at(before(p.x, width), p.y), (*this)[p].g,
                      heights.at(p.x, after(p.y, height)) - heights.at(p.x, before(p.y, height))};
    });
    // Keeps a flat field from dividing by 0; it ends up at 0.5 everywhere.
    float steepest = 1e-9f;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            steepest = std::max({steepest, std::fabs(at(x, y).r), std::fabs(at(x, y).b)});
    // One scale for both directions keeps the slopes' direction. With a steepest of 0.04 and a
    // reach of 0.4, a slope of -0.02 becomes 0.3.
    const float scale = reach / steepest;
    fill([&](Place p) {
        const Colour c = (*this)[p];
        return Colour{0.5f + c.r * scale, c.g, 0.5f + c.b * scale};
    });
}
