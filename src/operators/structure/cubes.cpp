// A mosaic of small cubes, each in the mean colour of what it covers. The texture has a cube of each size: black
// outside, and two thirds of white where a face keeps its brightness.

#include "operators/frame/canvas.h"
#include "operators/frame/texture.h"

namespace {

// Cubes side by side; every other row starts half a cube further left.
struct CubeRow
{
    int top, rows, left;
    std::vector<Channels> means;
};

} // namespace

OPERATOR(Cubify, .curve = 3, .geometry = 5, .onlyCPU = true)
{
    const Texture cubes(textures::cubes[0]);
    const int size = int(clamp01(call.slider(0)) * 7 + 1), border = int(clamp01(call.slider(2)) * 8 + 0.05f);
    const int half = border + 2 * size + 1, side = 2 * half;
    const int topInTexture = 64 * (size - 1);
    // visit(x, y, shade) for the pixels of a cube within these rows of the picture
    const auto forPixelsOf = [&](const CubeRow& row, size_t cube, int first, int end, const auto& visit) {
        const int left = row.left + int(cube) * side;
        for (int y = first; y < end; ++y)
            for (int x = std::max(left, 0); x < std::min(left + side, call.width); ++x)
                if (const Channels shade = cubes.texel(x - left, y - row.top + topInTexture); shade.r != 0)
                    visit(x, y, shade);
    };

    std::vector<CubeRow> rows;
    for (int top = -side - half; top < call.height; top += side - size)
        rows.push_back({top, side, rows.size() % 2 ? 0 : -half, std::vector<Channels>(call.width / side + 2)});
    forEach(int(rows.size()), [&](int i) {
        CubeRow& row = rows[i];
        for (size_t cube = 0; cube < row.means.size(); ++cube) {
            Channels total{};
            int count = 0;
            forPixelsOf(row, cube, std::max(row.top, 0), std::min(row.top + side, call.height),
                        [&](int x, int y, Channels) {
                            const uint16_t* const pixel = call.inputAt(x, y);
                            total = {total.r + pixel[0], total.g + pixel[1], total.b + pixel[2]};
                            ++count;
                        });
            if (count > 0)
                row.means[cube] = {total.r / count, total.g / count, total.b / count};
        }
    });

    const Canvas canvas(call, Canvas::Black);
    const float transparency = call.slider(1);
    canvas.draw(rows, [&](const CubeRow& row, int first, int end) {
        for (size_t cube = 0; cube < row.means.size(); ++cube)
            forPixelsOf(row, cube, first, end, [&](int x, int y, Channels shade) {
                const Colour face = mix(row.means[cube].colour(), colourOf(call.inputAt(x, y)), transparency) *
                                    shade.colour() * 1.5f;
                store(face, canvas.pixel(x, y));
            });
    });
    const Table mask = call.curve(3);
    return call.perPixel(canvas.picture(),
                         [=](Pixel p, Colour cube) { return mix(p.colour, cube, mask(sum(p.colour) * 0.33333f)); });
}
