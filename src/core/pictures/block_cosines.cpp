#include "core/pictures/block_cosines.h"

#include "core/vectorised.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <type_traits>

namespace {

constexpr int side = 8;  // of a block
constexpr int lanes = 8; // blocks that are transformed side by side, one in each lane of a vector
constexpr int zero = 32767;
constexpr float dcWeight = 0.70710677f;

// One value of each of the eight blocks.
template <typename T> using Lanes = T[lanes];

// The place of each frequency (8 x vertical + horizontal) in the zig-zag order of JPEG.
constexpr std::array<uint8_t, 64> zigzagPlace = [] {
    std::array<uint8_t, 64> place{};
    uint8_t next = 0;
    for (int diagonal = 0; diagonal < 2 * side - 1; ++diagonal)
        for (int i = 0; i <= diagonal; ++i) {
            const int v = diagonal % 2 ? i : diagonal - i, u = diagonal - v;
            if (v < side && u < side)
                place[v * side + u] = next++;
        }
    return place;
}();

// Cosines [frequency][position]. Position 7 - x has the cosine of x, negative for odd frequencies.
struct CosineTables
{
    int whole[side][side];
    float forward[side][side], inverse[side][side];

    CosineTables()
    {
        for (int u = 0; u < side; ++u)
            for (int x = 0; x < side; ++x) {
                const float c = std::cos(float(2 * x + 1) * float(u) * 3.1415927f / 16);
                whole[u][x] = int(2048 * c);
                forward[u][x] = c / 524288;
                inverse[u][x] = u ? c / 128 : c / 128 * dcWeight;
            }
    }
};

const CosineTables& cosines()
{
    static const CosineTables tables;
    return tables;
}

// Eight blocks [row][column] into their coefficients [vertical][horizontal frequency].
VECTORISED
void forwardBlocks(const CosineTables& t, const Lanes<int> (&pixels)[side][side], Lanes<int> (&stored)[64])
{
    Lanes<float> rows[side][side]; // [horizontal frequency][row]
    for (int y = 0; y < side; ++y) {
        Lanes<int> folded[2][4];
        for (int x = 0; x < 4; ++x)
            for (int b = 0; b < lanes; ++b) {
                folded[0][x][b] = pixels[y][x][b] + pixels[y][7 - x][b];
                folded[1][x][b] = pixels[y][x][b] - pixels[y][7 - x][b];
            }
        for (int u = 0; u < side; ++u) {
            const auto& f = folded[u % 2];
            const int* c = t.whole[u];
            for (int b = 0; b < lanes; ++b)
                rows[u][y][b] = float(f[0][b] * c[0] + f[1][b] * c[1] + f[2][b] * c[2] + f[3][b] * c[3]);
        }
    }
    for (int v = 0; v < side; ++v)
        for (int u = 0; u < side; ++u) {
            const auto& r = rows[u];
            const float* c = t.forward[v];
            const float weightV = v ? 1 : dcWeight, weightU = u ? 1 : dcWeight;
            for (int b = 0; b < lanes; ++b) {
                float sum = r[0][b] * c[0];
                for (int y = 1; y < side; ++y)
                    sum += r[y][b] * c[y];
                const float limited = std::min(std::max(sum * weightV * weightU, -32767.0f), 32767.0f);
                stored[v * side + u][b] = int(limited + 32767.5f);
            }
        }
}

VECTORISED
void inverseBlocks(const CosineTables& t, const Lanes<int> (&coefficients)[64], Lanes<int> (&pixels)[side][side])
{
    Lanes<float> columns[side][side]; // [column][vertical frequency]
    for (int v = 0; v < side; ++v) {
        const auto& c = &coefficients[v * side];
        for (int x = 0; x < 4; ++x)
            for (int b = 0; b < lanes; ++b) {
                const float dc = dcWeight * 2048 * float(c[0][b]);
                const int even = c[2][b] * t.whole[2][x] + c[4][b] * t.whole[4][x] + c[6][b] * t.whole[6][x];
                const int odd = c[1][b] * t.whole[1][x] + c[3][b] * t.whole[3][x] + c[5][b] * t.whole[5][x] +
                                c[7][b] * t.whole[7][x];
                columns[x][v][b] = dc + float(even + odd);
                columns[7 - x][v][b] = dc + float(even - odd);
            }
    }
    // The sums come out a trace too low: without this, even areas would lose a unit when the fraction is cut.
    constexpr float lift = 1.0f / 64;
    const auto toPixel = [](float v) { return int(std::min(std::max(v + lift, 0.0f), 65535.0f)); };
    for (int x = 0; x < side; ++x)
        for (int y = 0; y < 4; ++y)
            for (int b = 0; b < lanes; ++b) {
                const auto& s = columns[x];
                const auto term = [&](int v) { return s[v][b] * t.inverse[v][y]; };
                const float even = term(0) + term(2) + term(4) + term(6);
                const float odd = term(1) + term(3) + term(5) + term(7);
                pixels[y][x][b] = toPixel(even + odd);
                pixels[7 - y][x][b] = toPixel(even - odd);
            }
}

// Where the transformed planes keep their values.
struct Layout
{
    Layout(int width, int height, bool grouped)
        : width(width), height(height), blocksAcross(width / side), blocksDown(height / side), grouped(grouped)
    {
    }

    // Frequency (or, for a plane of pixels, position) f of the block `across`, `down`.
    size_t at(int f, int across, int down) const
    {
        return grouped ? size_t(zigzagPlace[f]) * blocksAcross * blocksDown + size_t(down) * blocksAcross + across
                       : (size_t(down) * side + f / side) * width + size_t(across) * side + f % side;
    }
    size_t planeSize() const { return size_t(width) * height; }

    // Calls copy(position in the plane, number of the pixel in the picture, count) for all runs of pixels right of
    // the full blocks and below them.
    template <typename Copy> void forRest(Copy copy) const
    {
        size_t next = size_t(64) * blocksAcross * blocksDown;
        for (int y = 0; y < height; ++y) {
            const int first = y < blocksDown * side ? blocksAcross * side : 0;
            const size_t pixel = size_t(y) * width + first;
            copy(grouped ? next : pixel, pixel, width - first);
            next += width - first;
        }
    }

    int width, height, blocksAcross, blocksDown;
    bool grouped;
};

// Calls work(across, down, number of blocks) for groups of neighbouring blocks. The number is a constant where it
// can be, so that loops over it become vectors; for that, the last group of a row may begin in the one before.
template <typename Work> void forBlocks(const Layout& layout, const Work& work)
{
    for (int down = 0; down < layout.blocksDown; ++down)
        if (layout.blocksAcross < lanes)
            work(0, down, layout.blocksAcross);
        else
            for (int across = 0; across < layout.blocksAcross; across += lanes)
                work(std::min(across, layout.blocksAcross - lanes), down, std::integral_constant<int, lanes>());
}

// Interleaved channels to the coefficients of one plane each. All channels of a block in turn, so that the picture
// passes through the cache once.
template <int channels, bool grouped>
void encodeBlocks(const uint16_t* picture, uint16_t* planes, const Layout& layout)
{
    forBlocks(layout, [&](int across, int down, auto blocks) {
        const uint16_t* corner = picture + (size_t(down) * layout.width + across) * side * channels;
        for (int c = 0; c < channels; ++c) {
            alignas(32) Lanes<int> in[side][side] = {};
            for (int y = 0; y < side; ++y) {
                const uint16_t* row = corner + size_t(y) * layout.width * channels + c;
                for (int b = 0; b < blocks; ++b)
                    for (int x = 0; x < side; ++x, row += channels)
                        in[y][x][b] = *row;
            }
            alignas(32) Lanes<int> out[64];
            forwardBlocks(cosines(), in, out);
            for (int f = 0; f < 64; f += grouped ? 1 : side) {
                uint16_t* to = planes + c * layout.planeSize() + layout.at(f, across, down);
                for (int b = 0; b < blocks; ++b)
                    for (int u = 0; u < (grouped ? 1 : side); ++u)
                        *to++ = uint16_t(out[f + u][b]);
            }
        }
    });
}

template <int channels, bool grouped>
void decodeBlocks(const uint16_t* planes, uint16_t* picture, const Layout& layout)
{
    forBlocks(layout, [&](int across, int down, auto blocks) {
        uint16_t* corner = picture + (size_t(down) * layout.width + across) * side * channels;
        for (int c = 0; c < channels; ++c) {
            alignas(32) Lanes<int> in[64] = {};
            for (int f = 0; f < 64; ++f) {
                const uint16_t* from = planes + c * layout.planeSize() + layout.at(f, across, down);
                for (int b = 0; b < blocks; ++b)
                    in[f][b] = from[grouped ? b : b * side] - zero;
            }
            alignas(32) Lanes<int> out[side][side];
            inverseBlocks(cosines(), in, out);
            for (int y = 0; y < side; ++y) {
                uint16_t* row = corner + size_t(y) * layout.width * channels + c;
                for (int b = 0; b < blocks; ++b)
                    for (int x = 0; x < side; ++x, row += channels)
                        *row = uint16_t(out[y][x][b]);
            }
        }
    });
}

} // namespace

void encodeCosines(const uint16_t* picture, uint16_t* planes, int width, int height, bool grouped)
{
    const Layout layout(width, height, grouped);
    grouped ? encodeBlocks<3, true>(picture, planes, layout) : encodeBlocks<3, false>(picture, planes, layout);
    layout.forRest([&](size_t at, size_t pixel, int count) {
        for (int c = 0; c < 3; ++c)
            for (int i = 0; i < count; ++i)
                planes[c * layout.planeSize() + at + i] = picture[(pixel + i) * 3 + c];
    });
}

void decodeCosines(const uint16_t* planes, uint16_t* picture, int width, int height, bool grouped)
{
    const Layout layout(width, height, grouped);
    grouped ? decodeBlocks<3, true>(planes, picture, layout) : decodeBlocks<3, false>(planes, picture, layout);
    layout.forRest([&](size_t at, size_t pixel, int count) {
        for (int c = 0; c < 3; ++c)
            for (int i = 0; i < count; ++i)
                picture[(pixel + i) * 3 + c] = planes[c * layout.planeSize() + at + i];
    });
}

void MP_forwardBlockDCT(const uint16_t* plane, uint16_t* coefficients, int width, int height)
{
    encodeBlocks<1, false>(plane, coefficients, Layout(width, height, false));
}

void MP_inverseBlockDCT(const uint16_t* coefficients, uint16_t* plane, int width, int height)
{
    decodeBlocks<1, false>(coefficients, plane, Layout(width, height, false));
}
