// What falls: streaks of rain, strokes of a pen and snowflakes.

#include "operators/frame/canvas.h"
#include "operators/frame/random.h"
#include "operators/frame/texture.h"

namespace {

float amount(const OperatorCall& call, int row) // 1 to 100 %
{
    return call.slider(row) * 0.99f + 0.01f;
}

// ---- Streaks

// A slanted line, a pixel wide, that swells slowly and ends quickly.
struct Streak
{
    int top, rows;
    float x, strength, length;

    // Paints its row `step` at the position `at`: into the pixel there and the next, which may be missing.
    void paint(int step, float at, uint16_t* pixel, uint16_t* next, const Channels& colour) const
    {
        const float along = float(step) * (1 / length),
                    swell = along < 0.8f ? 1.25f * along : 1 - 5 * (along - 0.8f);
        const float own = (1 - (at - float(int(at)))) * strength * swell;
        tint(pixel, colour, own);
        if (next)
            tint(next, colour, swell * strength * (1 - own));
    }

    static void tint(uint16_t* pixel, const Channels& colour, float share)
    {
        const int weight = int(share * 16383);
        pixel[0] = uint16_t(pixel[0] + ((colour.r - pixel[0]) * weight >> 14));
        pixel[1] = uint16_t(pixel[1] + ((colour.g - pixel[1]) * weight >> 14));
        pixel[2] = uint16_t(pixel[2] + ((colour.b - pixel[2]) * weight >> 14));
    }
};

// Streaks at random columns, one after the other.
class Shower
{
public:
    Shower(const OperatorCall& call, float density, float strength, float stretch)
        : count(int(float(call.height + call.width) * density * amount(call, 0))), m_width(float(call.width)),
          m_strength(strength), m_longest(amount(call, 1) * std::pow(float(call.height), 0.6f)), m_stretch(stretch)
    {
    }

    const int count;

    Streak next(float y)
    {
        const float x = share() * m_width, strength = share() * 0.4f * m_strength;
        const float length = m_stretch * std::max((share() * 0.5f + 0.5f) * m_longest, 1.0f);
        return {int(y), int(length), x, strength, length};
    }

private:
    float share() { return float(m_random.next()) / 32768; }

    float m_width, m_strength, m_longest, m_stretch;
    Random m_random = randomOfVariant(0);
};

} // namespace

// What leaves the picture comes back on the other side.
OPERATOR(Rain, .geometry = 5, .onlyCPU = true)
{
    static constexpr Channels grey{52428, 52428, 52428};
    const float slant = (call.slider(2) - 0.5f) * 2;
    Shower shower(call, 50, 1 - call.slider(3), 1);
    std::vector<Streak> streaks;
    for (int i = 0; i < shower.count; ++i)
        addWrapped(streaks, shower.next(float(i) / float(shower.count) * float(call.height)), call.height);

    const Canvas canvas(call, Canvas::Photo);
    canvas.draw(streaks, [&](const Streak& streak, int first, int end) {
        float x = streak.x;
        for (int y = streak.top; y < end; ++y, x += slant)
            if (y >= first)
                streak.paint(y - streak.top, x, canvas.pixel(sampling::wrapped(int(x), call.width), y),
                             canvas.pixel(sampling::wrapped(int(x) + 1, call.width), y), grey);
    });
    return canvas.blendOver();
}

// Each stroke takes its colour from under its middle, where others have drawn before: so one thread draws them all.
OPERATOR(Hatching, .geometry = 5, .onlyCPU = true)
{
    const float slant = (call.slider(2) - 0.5f) * 4;
    Shower shower(call, 250, call.slider(3), 2);
    const Canvas canvas(call, Canvas::Photo);
    for (int i = 0; i < shower.count; ++i) {
        const float done = float(i) / float(shower.count), top = (done * 1.4f - 0.2f) * float(call.height);
        if (i % 1024 == 0 && !call.goesOn(0.95f * done))
            return MP_SUCCESS;
        const Streak stroke = shower.next(top);
        const uint16_t* middle =
            canvas.pixel(std::clamp(int(stroke.x + 0.5f * stroke.length * slant), 0, call.width - 1),
                         std::clamp(int(top + 0.5f * stroke.length), 0, call.height - 1));
        const Channels colour{middle[0], middle[1], middle[2]};
        float x = stroke.x;
        for (int y = stroke.top; y < std::min(stroke.top + stroke.rows, call.height); ++y, x += slant)
            if (const int column = int(x); y >= 0 && column >= 0 && column < call.width)
                stroke.paint(y - stroke.top, x, canvas.pixel(column, y),
                             column + 1 < call.width ? canvas.pixel(column + 1, y) : nullptr, colour);
    }
    call.startMainPassAt(0.95f);
    return canvas.blendOver();
}

// ---- Snow

namespace {

// Cells of 64 x 64 texels: eight shapes in each of ten rows, ever smaller, and a ninth column of noise.
constexpr int cell = 64, noiseColumn = 8, sizes = 10;

class Atlas
{
public:
    Atlas() : m_texels(width * sizes * cell)
    {
        const Texture texture(32);
        if (texture.width() < width || texture.height() < sizes * cell)
            throw std::bad_alloc();
        std::fill_n(m_margins, sizes, cell / 2);
        const auto toEdge = [](int i) { return std::min(i % cell, cell - 1 - i % cell); };
        for (int y = 0; y < sizes * cell; ++y)
            for (int x = 0; x < width; ++x) {
                m_texels[y * width + x] = uint16_t(texture.texel(x, y).g >> 1);
                if (x < noiseColumn * cell && m_texels[y * width + x] > 0)
                    m_margins[y / cell] = std::min({m_margins[y / cell], toEdge(x), toEdge(y)});
            }
    }

    // How far from their cells' edges the shapes of a row begin; what is black all round needs no drawing.
    int margin(int size) const { return std::max(m_margins[size], 3 * size); }
    // 15 bits, from (x, y) of a cell on
    const uint16_t* texels(int column, int row, int x, int y) const
    {
        return &m_texels[(row * cell + y) * width + column * cell + x];
    }

private:
    static constexpr int width = (noiseColumn + 1) * cell;
    Scratch<uint16_t> m_texels;
    int m_margins[sizes];
};

// Three shapes over one another, each mottled by noise.
struct Flake
{
    int top, rows, left;
    int size; // row of the atlas
    int shapes[3], noises[3], weights[3];
};

Flake randomFlake(const OperatorCall& call, const Atlas& atlas, int layer, Random& random)
{
    Flake flake;
    const float nearness =
        float(random.next()) * (float(layer) * call.params.previewscalingfactor) / 32768 * amount(call, 1);
    flake.size = std::clamp(sizes - 1 - int(nearness), 0, sizes - 1);
    for (int& shape : flake.shapes)
        shape = random.next() & 7;
    for (int& noise : flake.noises)
        noise = random.next() % sizes;
    for (int& weight : flake.weights)
        weight = int(float(random.next()) * (call.slider(2) * 5.065918e-6f) * 16384);
    const int margin = atlas.margin(flake.size);
    flake.left = int(float(random.next()) * (float(call.width) / 32768)) + margin;
    flake.top = int(float(random.next()) * (float(call.height) / 32768)) + margin;
    flake.rows = cell - 2 * margin;
    return flake;
}

VECTORISED void addShape(const uint16_t* __restrict shape, const uint16_t* __restrict noise, int weight, int count,
                         int* __restrict light)
{
    for (int i = 0; i < count; ++i)
        light[i] += (shape[i] * noise[i] >> 14) * weight >> 14;
}

} // namespace

// Ten layers of flakes, from the small ones far away to the large ones in front.
OPERATOR(Snow, .geometry = 4, .onlyCPU = true)
{
    constexpr int layers = 10;
    const Atlas atlas;
    const Canvas canvas(call, Canvas::Photo);
    const auto paint = [&](const Flake& flake, int first, int end) {
        const int margin = atlas.margin(flake.size);
        for (int y = first; y < end; ++y) {
            const auto texels = [&](int column, int row) {
                return atlas.texels(column, row, margin, margin + y - flake.top);
            };
            int light[cell] = {};
            for (int k = 0; k < 3; ++k)
                addShape(texels(flake.shapes[k], flake.size), texels(noiseColumn, flake.noises[k]),
                         flake.weights[k], flake.rows, light);
            for (int i = 0, x = flake.left % call.width; i < flake.rows; ++i, x = x + 1 < call.width ? x + 1 : 0)
                for (int c = 0; c < 3; ++c)
                    brighten(canvas.pixel(x, y)[c], light[i]);
        }
    };
    Random random = randomOfVariant(0);
    const int perLayer = int(amount(call, 0) * 40000 * call.params.previewscalingfactor), count = layers * perLayer;
    std::vector<Flake> flakes; // a batch of them
    for (int i = 0, drawn = 0; i < count; ++i) {
        addWrapped(flakes, randomFlake(call, atlas, i / perLayer, random), call.height);
        if (flakes.size() >= 20000 || i == count - 1) {
            canvas.draw(flakes, paint, float(i + 1 - drawn) / float(count + perLayer - drawn));
            flakes.clear();
            drawn = i + 1;
        }
    }
    return canvas.blendOver();
}
