#pragma once

// A texture while its recipe draws it, and the tools of all recipes. Noise, cells, blurs and slopes take the
// picture as one tile of an endless pattern, so what is made of them has no seam.

#include "core/colour.h"
#include "core/row_bands.h"

#include <array>
#include <numbers>
#include <vector>

class QColor;
class QImage;
class QPainter;

constexpr float fullTurn = 2 * std::numbers::pi_v<float>;

inline float squared(float x)
{
    return x * x;
}
inline float fraction(float x)
{
    return x - std::floor(x);
}
inline float lengthOf(float x, float y)
{
    return std::sqrt(x * x + y * y);
}
// Softly from 0 at `from` to 1 at `to`, which may be the smaller.
inline float ramp(float from, float to, float x)
{
    const float t = clamp01((x - from) / (to - from));
    return t * t * (3 - 2 * t);
}
inline float bell(float x)
{
    return std::exp(-std::min(x * x, 40.0f));
}
inline float wave(float turns)
{
    return std::sin(turns * fullTurn);
}
// Rises like a ball from its foot at 0 to its top at 1.
inline float dome(float x)
{
    return std::sqrt(1 - squared(1 - clamp01(x)));
}
inline Colour grey(float value)
{
    return {value, value, value};
}
Colour tint(float hue, float saturation = 1, float value = 1); // hue in turns
QColor paintOf(Colour colour, float opacity = 1);

// Chance that is the same whenever a picture is drawn.
class Dice
{
public:
    explicit Dice(uint32_t seed) : m_state(seed * 0x632be5abu) {}

    float operator()(); // 0..1, without the 1
    float operator()(float from, float to) { return mix(from, to, (*this)()); }
    std::vector<float> throws(int count);

private:
    uint32_t m_state;
};

struct Place
{
    int x, y;
    float u, v; // the pixel's middle as a share of width and height

    // Seen from the picture's middle; the radius is 1 at the middle of its edges.
    float radius() const { return 2 * lengthOf(u - 0.5f, v - 0.5f); }
    float angle() const { return std::atan2(v - 0.5f, u - 0.5f); }
};

template <typename Value> class Grid
{
public:
    Grid(int width, int height) : width(width), height(height), m_values(size_t(width) * height) {}

    int width, height;

    Value& at(int x, int y) { return m_values[size_t(y) * width + x]; }
    const Value& at(int x, int y) const { return m_values[size_t(y) * width + x]; }
    const Value& operator[](const Place& p) const { return at(p.x, p.y); }
    const Value& repeated(int x, int y) const
    {
        return at((x % width + width) % width, (y % height + height) % height);
    }

    // rule(Place) gives the new value; of the grid it may read only that place.
    template <typename Rule> void fill(const Rule& rule)
    {
        const auto fillRows = [&](int first, int end) {
            const float across = 1 / float(width), down = 1 / float(height);
            for (int y = first; y < end; ++y)
                for (int x = 0; x < width; ++x)
                    at(x, y) = rule(Place{x, y, (float(x) + 0.5f) * across, (float(y) + 0.5f) * down});
        };
        forRows(height, fillRows, 8 * width);
    }

private:
    std::vector<Value> m_values;
};

using Field = Grid<float>;
Field blurred(const Field& field, int radius);

// A net of cells around scattered points. Lengths are in units of a cell.
class Cells
{
public:
    Cells(Dice& dice, int columns, int rows, float disorder = 1);

    struct Cell
    {
        float dx, dy; // from its point
        float edge;   // how far the next cell is, roughly
        float roof;   // 0 at its edges, and rising from there in flat facets
        float chance; // 0..1, its own

        float distance() const { return lengthOf(dx, dy); }
    };
    Cell at(float u, float v) const;

private:
    struct Seed
    {
        float x, y, chance;
    };
    int m_columns, m_rows;
    Grid<Seed> m_seeds; // with a rim of one cell all around
};

class Drawing : public Grid<Colour>
{
public:
    Drawing(int width, int height, uint32_t seed) : Grid(width, height), dice(seed) {} // black

    Dice dice;

    template <typename Rule> Field field(const Rule& rule) const
    {
        Field values(width, height);
        values.fill(rule);
        return values;
    }
    // Another one with every call, mostly within -0.5..0.5. The coarsest octave has so many bumps across and down;
    // each further one twice as many, with `roughness` times the strength.
    Field noise(int across, int down, int octaves = 1, float roughness = 0.5f);

    // With a smoothing painter that counts in pixels, starts without a pen and has a white brush.
    using Sketch = std::function<void(QPainter&)>;
    QImage layer(const Sketch& sketch) const;  // premultiplied
    Field stencil(const Sketch& sketch) const; // how much it covers, 0..1
    void draw(const Sketch& sketch);           // over the picture

    // Adds a soft ellipse of light. Place and radii are shares of the picture's sides, the angle is in turns.
    void addLight(float u, float v, float along, float across, float angle, Colour colour);

    void scaleToMean(float green);
    // Into red (x) and blue (y): above 0.5 where the height rises, the steepest by `reach`.
    void storeSlopes(const Field& heights, float reach);
};
