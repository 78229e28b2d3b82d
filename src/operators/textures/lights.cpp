// Light in soft forms: colour casts, vignettes, leaks, glows, fireworks, beams, the moon and bubbles.

#include "operators/textures/recipes.h"

#include <QPainter>

namespace {

// Hues of neighbouring numbers lie far apart.
float hueOf(int number)
{
    // Numbers 0 to 3 give 0.07, 0.452, 0.834 and 0.216.
    return fraction(0.07f + 0.382f * float(number));
}

// Light as film shows it: the strongest channel fills up first, and much of it is white.
Colour exposed(Colour light)
{
    // Gives 0 for 0 and less, 0.63 for 1 and 0.95 for 3, and doesn't pass 1, so lights can be
    // summed without a limit beforehand. An orange of 12, 3.6 and 1.2 comes out near 1, 0.97 and
    // 0.7.
    const auto curve = [](float x) { return 1 - std::exp(-std::max(x, 0.0f)); };
    return {curve(light.r), curve(light.g), curve(light.b)};
}

// For what is turned: nothing may lie in the corners.
float insideCircle(Place p)
{
    // With its larger bound first, ramp falls: 1 up to a radius of 0.8, 0 from 0.99 on.
    return ramp(0.99f, 0.8f, p.radius());
}

// Even noise around a circle, 0..1.
class Rays
{
public:
    Rays(Dice& dice, int count) : m_strengths(dice.throws(count)) {}
    float operator()(float angle) const
    {
        const size_t count = m_strengths.size();
        // The 1 keeps the negative angles of atan2 above zero for the cast to size_t, and the
        // remainder closes the circle. With 28 rays, minus a quarter turn gives 21 and three
        // quarters give 49, which is 21 again.
        const float place = (angle / fullTurn + 1) * float(count);
        return mix(m_strengths[size_t(place) % count], m_strengths[(size_t(place) + 1) % count],
                   ramp(0, 1, fraction(place)));
    }

private:
    std::vector<float> m_strengths;
};

// The distance from the middle in units of a vignette's outline; x and y are -1..1 over what shows.
float vignetteDistance(int shape, float x, float y)
{
    const auto rounded = [&](float power) {
        // A power of 2 would be a circle; higher ones near a square, and those towards 1 a
        // diamond. In the corner x = y = 1, power 4 gives 1.19 and power 1.15 gives 1.83.
        return std::pow(std::pow(std::fabs(x), power) + std::pow(std::fabs(y), power), 1 / power);
    };
    switch (shape) {
    case 0:
        return lengthOf(x, y) * 0.9f;
    case 1:
        return rounded(4);
    case 2:
        return rounded(16) * 1.05f;
    case 3:
        return rounded(1.15f) * 0.85f;
    case 4:
        return lengthOf(0.25f * x, 1.15f * y); // a band
    case 5:
        // The 12 has to be a whole number, or the outline would break where atan2 jumps from half
        // a turn to minus half.
        return lengthOf(x, y) * (1 + 0.07f * std::cos(12 * std::atan2(y, x))); // a rosette
    default:
        // The root moves the middle of the shape with x: it lies at y = 0.37 for x = 0 but at
        // -0.11 for x = 0.5, and as y grows downwards, this makes the notch above and the tip
        // below. The 0.004 blunts the root's sharp point at x = 0.
        return lengthOf(x * 1.1f, 1.25f * (y + 0.75f * std::sqrt(std::fabs(x) + 0.004f) - 0.42f)); // a heart
    }
}

// The sparks of a shell fly outwards, slow down and fall.
struct Shell
{
    int sparks;
    float nearest; // the slowest spark, as a share of the fastest
    float tail;    // the share of its way that still glows
    float fall;
    float breadth; // pixels
    bool glitters;
};

void burst(QPainter& painter, Dice& dice, const Shell& shell, float reach, Colour inner, Colour outer)
{
    constexpr int steps = 14;
    for (int i = 0; i < shell.sparks; ++i) {
        const float angle = (float(i) + dice(-0.4f, 0.4f)) / float(shell.sparks) * fullTurn;
        // Spread as on a ball seen from the side, where many sparks seem to lie near the rim: a
        // throw of 0.5 still gives 0.87 of the span above the slowest.
        const float speed = reach * mix(shell.nearest, 1, std::sqrt(1 - squared(dice())));
        const auto at = [&](float t) {
            // Starts at 1.6 times the mean speed and ends at 0.4 times, so half the time covers
            // 0.65 of the way and t = 1 all of it.
            const float way = speed * t * (1.6f - 0.6f * t);
            return QPointF(way * std::cos(angle), way * std::sin(angle) + reach * shell.fall * (t * t - 0.6f));
        };
        for (int step = 0; step < steps; ++step) {
            // Runs from the dim end of the tail to the head, so the bright head is painted last.
            // Neighbouring steps lie tail / steps apart in t, just the length of a line below, so
            // the lines join up.
            const float age = float(step + 1) / steps, t = 1 - shell.tail * (1 - age);
            const Colour colour = step == steps - 1 ? mix(outer, grey(1), 0.6f) : mix(inner, outer, age);
            const float breadth = shell.breadth * (0.4f + 0.6f * age);
            painter.setPen(QPen(paintOf(colour, 0.3f + 0.7f * age),
                                shell.glitters ? breadth * dice(0.5f, 1.6f) : breadth, Qt::SolidLine,
                                Qt::RoundCap));
            if (shell.glitters)
                painter.drawPoint(at(t) + QPointF{dice(-5, 5), dice(-5, 5)});
            else
                painter.drawLine(at(t - shell.tail / steps), at(t));
        }
    }
}

} // namespace

// Three hues in turn as a slope, a ring, clouds and bands.
void recipes::toning(Drawing& picture, int number)
{
    Dice& dice = picture.dice;
    // Numbers divisible by 3 go round the colour circle the other way.
    const float hue = hueOf(number), spread = dice(0.06f, 0.17f) * (number % 3 ? 1 : -1), turn = dice(0, fullTurn);
    const Colour first = tint(hue, 0.6f, 0.95f), middle = tint(hue + spread, 0.35f, 0.9f);
    const Colour last = tint(hue + 2 * spread, 0.6f, 0.8f);
    const Field clouds = number % 4 == 3 ? picture.noise(1, 4, 3) : picture.noise(2, 2, 3);
    picture.fill([&](Place p) {
        const float t = number % 4 == 0   ? 0.5f + (p.u - 0.5f) * std::cos(turn) + (p.v - 0.5f) * std::sin(turn)
                        : number % 4 == 1 ? p.radius() * 0.85f
                                          : 0.5f + 1.1f * clouds[p];
        // The two ramps overlap from 0.45 to 0.55, so the middle colour passes into the last
        // without a flat stripe between them.
        return mix(mix(first, middle, ramp(0, 0.55f, t)), last, ramp(0.45f, 1, t));
    });
}

// Seven outlines, each soft, crisp and ragged.
void recipes::vignette(Drawing& picture, int number)
{
    const int edge = number / 7;
    const Field rags = picture.noise(10, 10, edge == 2 ? 6 : 1, 0.7f);
    picture.fill([&](Place p) {
        // Dividing by 0.375 puts -1..1 on the middle three quarters: 0.875 gives 1, and the
        // picture's own edge 1.33.
        const float distance = vignetteDistance(number % 7, (p.u - 0.5f) / 0.375f, (p.v - 0.5f) / 0.375f);
        return grey(edge == 0   ? ramp(1.35f, 0.4f, distance)
                    : edge == 1 ? ramp(0.95f, 0.82f, distance)
                                : ramp(1.05f, 0.7f, distance + 0.25f * rags[p]));
    });
}

// Light that comes in from one side of the middle half: as a cloud, as bars, as discs.
void recipes::lightLeak(Drawing& picture, int number)
{
    Dice& dice = picture.dice;
    const float hue = number % 2 ? hueOf(number) : dice(-0.03f, 0.11f), side = hueOf(number + 1);
    // The light enters 0.26 from the middle, just beyond the edge of the middle half. `side` is a
    // share of a turn, so it needs fullTurn here but not in addLight.
    const float u = 0.5f + 0.26f * std::cos(side * fullTurn), v = 0.5f + 0.26f * std::sin(side * fullTurn);
    // Throws the dice at each call, so each light gets a hue of its own. Call it before a fill, as
    // `light` below does, or the colour would change from pixel to pixel.
    const auto colour = [&](float strength) { return tint(hue + dice(-0.07f, 0.07f), 0.88f) * strength; };
    picture.addLight(u, v, 0.2f, 0.12f, side + 0.25f, colour(number % 3 ? 1 : 2));
    for (int i = 0; i < (number % 3 == 2 ? 14 : 4); ++i) {
        // Goes 60 percent of the way from the entry to a thrown point, so the lights keep leaning
        // towards that side.
        const float x = mix(u, dice(0.25f, 0.75f), 0.6f), y = mix(v, dice(0.25f, 0.75f), 0.6f),
                    size = dice(0.3f, 1);
        const Colour light = colour(dice(0.3f, 0.9f));
        if (number % 3 == 0)
            picture.addLight(x, y, 0.16f * size, 0.1f * size, dice(), light);
        else if (number % 3 == 1)
            picture.addLight(x, y, 0.4f, 0.03f * size, side + 0.25f, light);
        else
            picture.fill([&](Place p) {
                return picture[p] + light * (0.5f * ramp(0.045f * size, 0.036f * size, lengthOf(p.u - x, p.v - y)));
            });
    }
    // Has to come last and once: the lights above add up without a limit, and only their sum is
    // brought below 1.
    picture.fill([&](Place p) { return exposed(picture[p]); });
}

// A ball of light: plain, with rays, with a halo, as a star, as a streak, as a cloud.
void recipes::glow(Drawing& picture, int number)
{
    const Colour colour = tint(hueOf(number), 0.8f);
    const Rays rays(picture.dice, number < 6 ? 70 : 28);
    const Field clouds = picture.noise(5, 5, 5);
    const auto form = [&](Place p) {
        const float r = p.radius(), x = 2 * p.u - 1, y = 2 * p.v - 1;
        switch (number % 6) {
        case 0:
            return 1.3f * bell(r / (number ? 0.35f : 0.5f));
        case 1:
            return 2.2f * squared(rays(p.angle())) * bell(r / 0.5f);
        case 2:
            return 0.7f * bell((r - 0.62f) / (number < 6 ? 0.06f : 0.14f)) + 0.2f * bell(r / 0.6f);
        case 3:
            // The sine is 0 in 4 directions for a factor of 2 and in 6 for a factor of 3, which
            // gives as many arms. Multiplied by r it grows like the distance from the arm, so arms
            // keep their breadth on their way out.
            return 3 * bell(r * std::sin(p.angle() * (number < 6 ? 2 : 3)) / 0.045f) * bell(r / 0.5f);
        case 4:
            return 2.5f * bell(y / (number < 6 ? 0.035f : 0.12f)) * bell(x / 0.6f);
        default:
            return 2 * squared(0.7f + clouds[p]) * bell(r / 0.5f);
        }
    };
    picture.fill([&](Place p) {
        // Far beyond what `exposed` can tell apart, so that the middle turns nearly white whatever
        // the hue.
        const float core = 5 * bell(p.radius() / 0.1f) + 0.8f * bell(p.radius() / 0.3f);
        return exposed(colour * (core + form(p))) * insideCircle(p);
    });
}

void recipes::firework(Drawing& picture, int number)
{
    static constexpr Shell shells[]{
        {150, 0.1f, 0.8f, 0.1f, 6, false},   // chrysanthemum
        {260, 0.1f, 0.16f, 0.04f, 9, false}, // peony
        {110, 0.1f, 0.9f, 0.4f, 5, false},   // willow
        {22, 0.6f, 0.95f, 0.25f, 15, false}, // palm
        {54, 0.97f, 0.25f, 0, 11, false},    // ring
        {120, 0.2f, 0.75f, 0.15f, 7, true},  // glitter
    };
    const Shell& shell = shells[number % 6];
    const Colour outer = tint(hueOf(number), 0.8f), inner = number / 6 == 0 ? tint(0.1f, 0.7f) : outer;
    // Shells that fall get less reach, to stay inside. The willow has 0.47 / 1.18 = 0.4 of the
    // width, and its lowest sparks end 0.4 * (1 + 0.4 * 0.4) = 0.46 below the middle.
    const float reach = 0.47f * float(picture.width) / (1 + 0.45f * shell.fall);
    picture.draw([&](QPainter& painter) {
        painter.translate(picture.width / 2, picture.height / 2);
        burst(painter, picture.dice, shell, reach, inner, outer);
        // Numbers 6 to 11 get the peony as their heart, later ones the glitter, both by their
        // place in `shells`.
        if (number / 6 > 0) // with a heart of another colour
            burst(painter, picture.dice, shells[number / 6 == 1 ? 1 : 5], 0.42f * reach, grey(1),
                  tint(hueOf(number) + 0.4f, 0.7f));
    });
    // Lies about where the sparks set out, which is 0.6 * fall * reach above the middle: some 0.1
    // of the width for the willow.
    picture.addLight(0.5f, 0.5f - 0.25f * shell.fall, 0.1f, 0.1f, 0, inner * 0.25f);
}

void recipes::edgeLight(Drawing& picture, int number)
{
    struct Frame
    {
        float sides, ends; // how far the light reaches from left and right, from top and bottom
        float ragged;
        float hue, hueChange, saturation;
    };
    static constexpr Frame frames[]{
        {0.07f, 0.1f, 0.5f, 0.08f, 0.05f, 0.8f},    {0.04f, 0.06f, 0, 0, 0, 0.05f},
        {0.09f, 0.12f, 1.3f, 0.03f, 0.08f, 0.92f},  {0.08f, 0.1f, 0.9f, 0.58f, 0.1f, 0.75f},
        {0.15f, 0.001f, 0.6f, 0.95f, 0.15f, 0.85f}, {0.001f, 0.16f, 0.6f, 0.12f, 0.1f, 0.8f},
        {0.07f, 0.1f, 0.3f, 0.5f, 0.9f, 0.85f},     {0.015f, 0.022f, 0.2f, 0.85f, 0.1f, 0.8f},
        {0.13f, 0.16f, 1.4f, 0.55f, 0.05f, 0.2f},   {0.06f, 0.08f, 1, 0.3f, 0.25f, 0.8f},
    };
    // The number is used as it is and has to be 0..9.
    const Frame frame = frames[number];
    const Field rags = picture.noise(7, 7, 6, 0.6f), hues = picture.noise(2, 2);
    const Colour one = tint(frame.hue - frame.hueChange / 3, frame.saturation),
                 two = tint(frame.hue, frame.saturation);
    const Colour three = tint(frame.hue + frame.hueChange / 3, frame.saturation);
    picture.fill([&](Place p) {
        const auto lightAt = [&](float place, float reach) {
            // The distance from the nearer edge, in reaches. The floor of 0.2 keeps the divisor
            // above zero where strong rags would turn it negative.
            const float depth = std::min(place, 1 - place) / (reach * std::max(1 + frame.ragged * rags[p], 0.2f));
            // Falls from 1.4 at the edge to 0.1 at one reach. The frames with a reach of 0.001
            // thus have no light at all on that pair of sides.
            return reach > 0.01f ? 1.4f * std::exp(-std::min(2.6f * depth, 30.0f)) : 0;
        };
        const Colour colour = mix(mix(one, two, ramp(-0.4f, 0, hues[p])), three, ramp(0, 0.4f, hues[p]));
        return exposed(colour * (lightAt(p.u, frame.sides) + lightAt(p.v, frame.ends)));
    });
}

// Film that saw light: burnt from one edge or corner (even numbers), or in streaks.
void recipes::burn(Drawing& picture, int number)
{
    Dice& dice = picture.dice;
    const Colour ember = number == 7 ? Colour{0.15f, 0.45f, 1} : Colour{1, dice(0.15f, 0.4f), dice(0.03f, 0.14f)};
    if (number % 2 == 0) {
        const float angle = std::array{0.0f, 0.5f, 0.87f, 0.25f, 0.38f}[number / 2] * fullTurn;
        // The angle points at the burnt side, and `rim` is how far the square reaches that way:
        // 0.5 towards an edge, 0.71 towards a corner. Before the rags, depth is therefore 0 at the
        // burnt rim and `rim` in the middle, where 12 has faded to 12 * exp(-7) = 0.01.
        const float cosine = std::cos(angle), sine = std::sin(angle),
                    rim = (std::fabs(cosine) + std::fabs(sine)) / 2;
        const Field rags = picture.noise(3, 4, 7, number % 4 ? 0.65f : 0.45f);
        picture.fill([&](Place p) {
            const float depth = rim - (p.u - 0.5f) * cosine - (p.v - 0.5f) * sine + 0.13f * rags[p];
            return ember * (12 * std::exp(-depth * 7 / rim));
        });
    } else {
        // A share of a turn, as addLight takes it, unlike the radians above.
        const float angle = std::array{0.25f, 0.0f, 0.33f, 0.25f, 0.14f}[number / 2];
        for (int i = 0; i < 3 + number; ++i) {
            // Later streaks get thinner; the 0.004 added below keeps the last ones from vanishing.
            const float u = dice(), v = dice(), length = dice(0.3f, 0.8f),
                        breadth = dice(0.02f, 0.16f) / float(1 + i);
            picture.addLight(u, v, length, breadth + 0.004f, angle, ember * dice(0.8f, 2.5f));
        }
    }
    picture.fill([&](Place p) { return exposed(picture[p]); });
}

// From a lamp at the upper left towards the lower right.
void recipes::cone(Drawing& picture, int number)
{
    struct Beam
    {
        float opening; // to either side, radians
        float softness, rays, haze;
        int beams = 1;
    };
    static constexpr Beam beams[]{{0.3f, 0.6f, 0, 0},    {0.14f, 0.5f, 0, 0},   {0.5f, 0.9f, 0, 0},
                                  {0.28f, 0.1f, 0, 0},   {0.4f, 0.5f, 0.7f, 0}, {0.32f, 0.4f, 0, 0.8f},
                                  {0.5f, 0.4f, 0, 0, 3}, {0.55f, 0.3f, 1, 0.5f}};
    const Beam beam = beams[number];
    const Rays rays(picture.dice, 170);
    const Field haze = picture.noise(6, 6, 5);
    picture.fill([&](Place p) {
        // Measured from the diagonal: a place straight to the lower right of the lamp has angle 0,
        // one straight below it an eighth of a turn.
        const float x = p.u - 0.22f, y = p.v - 0.22f, way = lengthOf(x, y), angle = std::atan2(y - x, x + y);
        const float across = angle / beam.opening;
        float light = ramp(1 + beam.softness / 2, 1 - beam.softness, std::fabs(across));
        // For 3 beams the cosine peaks at 0 and 0.73 to either side; its next peaks, at 1.47, lie
        // outside the cone, which ends at 1.2.
        if (beam.beams > 1)
            light *= ramp(-0.3f, 0.8f, std::cos(across * fullTurn * float(beam.beams) / 2.2f));
        light *= mix(1, rays(angle), beam.rays) * (1 + beam.haze * haze[p]) * ramp(1.15f, 0.2f, way);
        return grey(clamp01(light + bell(way / 0.022f)) * insideCircle(p));
    });
}

// Highlands, dark seas and craters; the disc's edge lies on that of the square, and the ground goes on beyond it.
void recipes::moon(Drawing& picture, int)
{
    const Field seas = picture.noise(5, 5, 7, 0.55f), ground = picture.noise(16, 16, 6, 0.75f);
    const Cells craters[]{{picture.dice, 7, 7}, {picture.dice, 17, 17}, {picture.dice, 41, 41}};
    const Rays rays(picture.dice, 90);
    picture.fill([&](Place p) {
        // Towards the edge of a ball things crowd together.
        const float r = std::clamp(p.radius(), 0.001f, 0.98f), crowding = std::asin(r) / r * 0.7f;
        // Steps grow from 0.7 in the middle to 0.98 at the rim, so craters look smaller there. The
        // clamp on r avoids 0 / 0 in the middle and asin beyond 1 in the corners. The noise is
        // still read at p, without the crowding.
        const float u = 0.5f + (p.u - 0.5f) * crowding, v = 0.5f + (p.v - 0.5f) * crowding;
        const float sea = ramp(-0.1f, 0.28f, seas[p] + 0.5f * (0.5f - p.v) - 0.3f * ramp(0.7f, 1, r));
        float value = mix(0.84f, 0.52f, sea) + 0.1f * ground[p];
        for (const Cells& cells : craters) {
            const Cells::Cell cell = cells.at(u, v);
            const float size = 0.05f + 0.25f * squared(cell.chance), d = cell.distance() / size;
            // A ring at 0.85 of the crater's size. The slope dx + dy lights it from one side:
            // along the diagonal the factor is 1.6 on one wall and -0.8 on the opposite one, which
            // darkens it.
            const float wall = bell((d - 0.85f) * 5) * (0.4f + (cell.dx + cell.dy) / size);
            value += (0.11f * wall - 0.06f * ramp(0.9f, 0.6f, d)) * (1 - 0.6f * sea);
        }
        const float x = u - 0.45f, y = v - 0.76f, way = lengthOf(x, y); // a young crater has thrown rays
        // The fourth power leaves only the strongest rays, and they fade out 0.4 from the crater.
        value += 0.15f * squared(squared(rays(std::atan2(y, x)))) * ramp(0.4f, 0, way) + 0.15f * bell(way / 0.03f);
        return Colour{1, 0.99f, 0.96f} * value;
    });
}

void recipes::bubble(Drawing& picture, int number)
{
    const Field film = picture.noise(2, 3, 2);
    const float turn = 0.62f + 0.035f * float(number - 2), x = std::cos(turn * fullTurn),
                y = std::sin(turn * fullTurn);
    // The high powers keep the light at the rim: about 0.005 at half the radius, but 0.54 at the
    // rim itself.
    picture.fill([&](Place p) {
        // Nearly clear inside: hundreds of them are added over one another.
        const float r = p.radius() / 0.96f, rim = 0.004f + 0.04f * std::pow(r, 6.0f) + 0.5f * std::pow(r, 48.0f);
        return tint(hueOf(number) + 0.8f * film[p] + 0.4f * r, 0.55f) * rim;
    });
    picture.addLight(0.5f + 0.29f * x, 0.5f + 0.29f * y, 0.04f + 0.005f * float(number), 0.025f, turn + 0.25f,
                     grey(1.1f));
    // The window's fainter reflection, on the side opposite the highlight.
    picture.addLight(0.5f - 0.34f * x, 0.5f - 0.34f * y, 0.09f, 0.015f, turn + 0.25f, grey(0.25f));
    // Comes last, because the lights above may spill over the rim, and what lies outside has to be
    // black for adding.
    picture.fill([&](Place p) { return clamp01(picture[p]) * ramp(0.975f, 0.945f, p.radius()); });
}
