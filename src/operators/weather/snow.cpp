// Falling snow: flakes are put together from an atlas of shapes, and added to the picture as light.

#include "operators/frame/canvas.h"
#include "operators/frame/random.h"
#include "operators/frame/texture.h"

namespace {

// Cells of 64 x 64 texels: eight shapes in each of ten rows, ever smaller, and a ninth column of noise.
constexpr int cell = 64, noiseColumn = 8, sizes = 10;

class Atlas
{
public:
    Atlas() : m_texels(width * sizes * cell)
    {
        const Texture texture(textures::flakes[0]);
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
        float(random.next()) * (float(layer) * call.previewScale()) / 32768 * fromOnePercent(call.slider(1));
    flake.size = std::clamp(sizes - 1 - int(nearness), 0, sizes - 1);
    for (int& shape : flake.shapes)
        shape = random.next() & 7;
    for (int& noise : flake.noises)
        noise = random.next() % sizes;
    constexpr float weightOfDraw = 5.065918e-6f; // a sixth for the highest one
    for (int& weight : flake.weights)
        weight = int(float(random.next()) * (call.slider(2) * weightOfDraw) * 16384);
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
    const int perLayer = int(fromOnePercent(call.slider(0)) * 40000 * call.previewScale()),
              count = layers * perLayer;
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
