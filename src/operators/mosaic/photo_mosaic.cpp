// The photo laid from many small pictures.

#include "operators/frame/texture.h"
#include "operators/mosaic/tile_library.h"

namespace {

// Tiles are this share of the photo wide and high.
TileLibrary emptyLibrary(const OperatorCall& call, float share, int pictures, bool turned)
{
    return {std::max(int(float(call.width) * share), 5), std::max(int(float(call.height) * share), 5), pictures,
            turned};
}

// With the tint 1, the tile keeps only its light and dark and takes the block's mean colour.
void drawTile(const TileLibrary& tiles, int tile, const Block& block, float tint, uint16_t* target)
{
    const std::array<int64_t, 3> sums = block.sums();
    const auto channel = [&](int c) { return int(sums[c] / (int64_t(block.width) * block.height)); };
    const Colour mean = Channels{channel(0), channel(1), channel(2)}.colour();
    const Colour hue = mean / std::max(greyOf(mean), 0.001f);
    for (int y = 0; y < block.height; ++y)
        for (int x = 0; x < block.width; ++x) {
            const Colour own = colourOf(tiles.row(tile, y) + 3 * x);
            store(mix(own, clamp01(hue * greyOf(own)), tint), target + y * block.stride + 3 * x);
        }
}

int layMosaic(const OperatorCall& call, const TileLibrary& tiles)
{
    const size_t stride = size_t(call.width) * 3;
    const Scratch<uint16_t> mosaic = call.newPicture();
    const auto layRow = [&](int y) {
        for (int x = 0, tile = 0; x < call.width; x += tiles.width()) {
            const size_t at = y * stride + 3 * size_t(x);
            const Block block{call.input + at, stride, std::min(tiles.width(), call.width - x),
                              std::min(tiles.height(), call.height - y)};
            tile = tiles.bestFor(block, tile);
            drawTile(tiles, tile, block, call.slider(2), &mosaic[at]);
        }
    };
    const auto layRows = [&](int first, int end) {
        for (int row = first; row < end; ++row)
            layRow(row * tiles.height());
    };
    const int rows = (call.height + tiles.height() - 1) / tiles.height();
    forStripes(
        rows, layRows, [&](float done) { call.progress(0.95f * done); }, call.width * tiles.height());
    call.startMainPassAt(0.95f);
    return call.blendOver(mosaic.data());
}

} // namespace

// The tiles are parts of the photo itself.
OPERATOR(FotoMosaik, .geometry = 4, .wholeImage = true, .onlyCPU = true)
{
    const int parts = std::clamp(int((call.slider(1) + 0.001f) * 9 + 1), 1, 10); // in each direction
    TileLibrary tiles = emptyLibrary(call, (1 - call.slider(0)) * 0.022f + 0.008f, parts * parts, true);
    const auto x = [&](int part) { return float(call.width) * (float(part) / float(parts)); };
    const auto y = [&](int part) { return float(call.height) * (float(part) / float(parts)); };
    for (int row = 0; row < parts; ++row)
        for (int column = 0; column < parts; ++column)
            tiles.add(call.input, call.width, call.height, x(column), y(row), x(column + 1), y(row + 1));
    return layMosaic(call, tiles);
}

// The tiles come from a sheet of six by six pictures.
OPERATOR(ThemeMosaik, .geometry = 4, .wholeImage = true, .onlyCPU = true)
{
    constexpr int parts = 6;
    const Texture sheet = call.texture(0, textures::themes).widened();
    const int width = sheet.width() / parts, height = sheet.height() / parts;
    if (width == 0 || height == 0)
        return MP_OUTOFMEMORY; // like a texture that is missing

    TileLibrary tiles = emptyLibrary(call, (1 - call.slider(1)) * 0.026f + 0.004f, parts * parts, false);
    std::vector<uint16_t> picture(size_t(width) * height * 3); // on its own, so that no neighbour shows at its rim
    for (int i = 0; i < parts * parts; ++i) {
        for (int y = 0; y < height; ++y)
            std::copy_n(sheet.words() + (size_t(i / parts * height + y) * sheet.width() + i % parts * width) * 3,
                        width * 3, &picture[size_t(y) * width * 3]);
        tiles.add(picture.data(), width, height, 0, 0, float(width), float(height));
    }
    return layMosaic(call, tiles);
}
