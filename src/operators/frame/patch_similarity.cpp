#include "operators/frame/patch_similarity.h"

#include "core/settings.h"
#include "core/vectorised.h"
#include "operators/frame/power.h"

#include <atomic>
#include <optional>

PatchSearch::PatchSearch(const OperatorCall& call, Compared compared) : compared(compared)
{
    const int quality = std::clamp(int(call.slider(1) * 9 + 0.1f), 0, 9);
    patchRadius = quality < 2 ? 1 : 2;
    searchRadius = quality + 1;
    const float size = std::clamp(call.previewScale(), 0.0f, 1.0f);
    const float strength = call.slider(0) * call.slider(0) * size;
    width = 0.000001f + (compared == Channels ? 0.27f : 0.09f) * strength * (1 - std::sqrt(1 - size));
}

// The engine gains another fifth from 512-bit vectors.
#define WIDELY_VECTORISED [[BUILT_FOR("avx512f", "avx2", "default"), gnu::flatten]]

namespace {

// ---- Patches

// The weight of a pixel falls with its distance from the centre of the patch.
constexpr float beside = 0.36787944f, diagonal = 0.13533528f, twoAway = 0.01831564f; // e^-1, e^-2, e^-4

float patchWeight(int dx, int dy)
{
    const int squared = dx * dx + dy * dy;
    return squared == 0 ? 1 : squared == 1 ? beside : squared == 2 ? diagonal : twoAway;
}

// How much a look-alike counts: e^-(distance / width)^2, with the distance in whole channel values. `scale` holds
// the width, see scaleOf().
float similarity(float distance, float scale)
{
    const float whole = float(int(distance));
    return powerOfTwo(whole * whole * scale);
}
float scaleOf(float width)
{
    constexpr float log2OfE = 1.442695f;
    return -log2OfE / (65535.0f * 65535.0f * width * width);
}

// ---- Tiles

// The picture is worked on in tiles whose planes stay in the cache. Each offset to a candidate is tried for whole
// rows of pixels at once. The distance of two patches is the same both ways, so half of the offsets serve all.
class Tile
{
    // Red, green and blue lie behind one another.
    enum { Red, Luminance = 3, Contrast, Mean, Sum, Count = Sum + 3, Squares = Count + 3, planes };

public:
    static constexpr int width = 128, height = 64;
    static constexpr int mostReach = 22; // of search and patch together
    static constexpr int stride = width + 2 * mostReach + 8;
    static constexpr int planeSize = stride * (height + 2 * mostReach + 1);
    static constexpr int memorySize = planes * planeSize;

    Tile(const OperatorCall& call, const uint16_t* source, const PatchSearch& search, const Area& area,
         float* memory);

    void findLookAlikes();
    // Moves a row of the tile's pixels, each toward the mean of its look-alikes by its share.
    void move(int y, const PixelRun& pixels, const float* share, PixelRun& moved) const;

private:
    float* plane(int number) const { return m_memory + number * planeSize; }
    int place(int x, int y) const { return (y - m_loaded.top) * stride + x - m_loaded.left; }

    void classify();
    void compareRows(int dx, int dy, int compared);
    void comparePixel(int x, int y);
    WIDELY_VECTORISED static void compareAll(Tile& tile);

    const PatchSearch m_search;
    const Area m_tile;
    const Area m_picture;
    const Area m_whole;  // the pixels whose patch lies in the picture; they are compared with one another only
    const Area m_loaded; // what the planes hold
    const float m_scale;
    float* const m_memory;
};

// Red, green, blue and luminance, `plane` apart.
VECTORISED void loadPixels(const uint16_t* __restrict pixels, int count, Colour weights, int plane,
                           float* __restrict red)
{
#pragma GCC ivdep
    for (int i = 0; i < count; ++i) {
        const Colour c = colourOf(pixels + 3 * i);
        red[i] = c.r;
        red[plane + i] = c.g;
        red[2 * plane + i] = c.b;
        red[3 * plane + i] = dot(c, weights);
    }
}

Tile::Tile(const OperatorCall& call, const uint16_t* source, const PatchSearch& search, const Area& area,
           float* memory)
    : m_search(search), m_tile(area), m_picture(call.area()), m_whole(m_picture.grown(-search.patchRadius)),
      m_loaded(common(m_picture, area.grown(search.searchRadius + search.patchRadius))),
      m_scale(scaleOf(search.width)), m_memory(memory)
{
    const Colour weights = call.weights();
    for (int y = m_loaded.top; y < m_loaded.bottom; ++y) {
        const int at = place(m_loaded.left, y), count = m_loaded.right - m_loaded.left;
        loadPixels(source + call.indexOf(m_loaded.left, y) * 3, count, weights, planeSize, plane(Red) + at);
        for (int number = Red; number <= Luminance; ++number)
            std::fill_n(plane(number) + at + count, 8, 0.0f);
    }
    const int held = (m_loaded.bottom - m_loaded.top) * stride;
    std::fill_n(plane(Squares), held, 0.0f); // what is calculated along beyond a row's end reads there too
    for (int channel = 0; channel < 3; ++channel) {
        std::fill_n(plane(Sum + channel), held, 0.0f);
        if (channel == 0 || search.compared == PatchSearch::Channels)
            std::fill_n(plane(Count + channel), held, 1.0f); // the pixel itself
    }
    if (search.classWidth > 0)
        classify();
}

// Contrast and mean of the luminance in the patch of each pixel.
void Tile::classify()
{
    const Area area = common(m_whole, m_tile.grown(m_search.searchRadius));
    const float* luminance = plane(Luminance);
    for (int y = area.top; y < area.bottom; ++y)
        for (int at = place(area.left, y), end = place(area.right, y); at < end; ++at) {
            float lowest = luminance[at], highest = lowest, sum = lowest;
            for (const int offset : {-1, 1, -2, 2, -stride, stride, -2 * stride, 2 * stride, -stride - 1,
                                     -stride + 1, stride - 1, stride + 1}) {
                const float l = luminance[at + offset];
                lowest = std::min(lowest, l);
                highest = std::max(highest, l);
                sum += l;
            }
            plane(Contrast)[at] = highest - lowest;
            plane(Mean)[at] = sum / 13;
        }
}

// ---- Rows of pixels against the rows at an offset

// Whole vectors of eight: what lies beyond a row's end is calculated along and not used.
constexpr int padded(int count)
{
    return (count + 7) / 8 * 8;
}

void squareDifferences(const float* __restrict pixel, const float* __restrict candidate, int count,
                       float* __restrict squares)
{
    for (int i = 0; i < padded(count); ++i)
        squares[i] = (candidate[i] - pixel[i]) * (candidate[i] - pixel[i]);
}

// From the squared differences around each pixel; `row` is the distance to the next row.
template <int patchRadius>
void patchWeights(const float* __restrict squares, int row, float scale, int count, float* __restrict weight)
{
    const float *up = squares - row, *down = squares + row, *top = up - row, *bottom = down + row;
    const float whole = 65535 / (1 + 4 * (beside + (patchRadius > 1 ? diagonal + twoAway : 0)));
    for (int i = 0; i < padded(count); ++i) {
        float distance = squares[i] + (squares[i - 1] + squares[i + 1] + up[i] + down[i]) * beside;
        if constexpr (patchRadius > 1)
            distance += (up[i - 1] + up[i + 1] + down[i - 1] + down[i + 1]) * diagonal +
                        (squares[i - 2] + squares[i + 2] + top[i] + bottom[i]) * twoAway;
        weight[i] = similarity(distance * whole, scale);
    }
}

// Pixels of another class don't count.
void leaveOut(const float* __restrict pixel, const float* __restrict candidate, float classWidth, int count,
              float* __restrict weight)
{
    for (int i = 0; i < count; ++i)
        weight[i] = std::abs(candidate[i] - pixel[i]) < classWidth ? weight[i] : 0;
}

// A row of sums: the differences to the look-alikes in up to three planes, and the weights behind them.
struct Sums
{
    float *difference, *weight;
};

// Adds weight * (candidate - pixel) to the pixel's sums, and `mutual` the other way round to the candidate's, which
// must then lie in another row. `plane` is the distance of the channels' planes.
template <int channels, bool mutual>
void addDifferences(const float* __restrict weight, const float* __restrict pixel,
                    const float* __restrict candidate, int plane, int count, Sums ofPixel, Sums ofCandidate)
{
#pragma GCC ivdep
    for (int i = 0; i < count; ++i) {
        for (int at = i; at < i + channels * plane; at += plane) {
            const float difference = weight[i] * (candidate[at] - pixel[at]);
            ofPixel.difference[at] += difference;
            if constexpr (mutual)
                ofCandidate.difference[at] -= difference;
        }
        ofPixel.weight[i] += weight[i];
        if constexpr (mutual)
            ofCandidate.weight[i] += weight[i];
    }
}

void Tile::compareRows(int dx, int dy, int compared)
{
    // Pixels of the tile with their candidates, and those whose candidates are the tile's pixels.
    const Area inner = common(m_tile, m_whole);
    const Area area = hull(common(inner, m_whole.moved(-dx, -dy)), common(inner.moved(-dx, -dy), m_whole));
    if (area.isEmpty())
        return;

    const int offset = dy * stride + dx, reach = m_search.patchRadius, count = area.right - area.left;
    alignas(64) float weight[width + mostReach + 8];
    int squared = area.top - reach; // the next row that needs its squared differences
    for (int y = area.top; y < area.bottom; ++y) {
        for (; squared <= y + reach; ++squared) {
            const int at = place(area.left - reach, squared);
            squareDifferences(plane(compared) + at, plane(compared) + at + offset, count + 2 * reach,
                              plane(Squares) + at);
        }
        const int at = place(area.left, y);
        if (reach == 1)
            patchWeights<1>(plane(Squares) + at, stride, m_scale, count, weight);
        else
            patchWeights<2>(plane(Squares) + at, stride, m_scale, count, weight);
        if (m_search.classWidth > 0)
            for (const int by : {Contrast, Mean})
                leaveOut(plane(by) + at, plane(by) + at + offset, m_search.classWidth, count, weight);

        const auto add = [&]<int channels>(int channel) {
            const float* pixel = plane(channel) + at;
            const Sums sums{plane(Sum + channel) + at, plane(Count + channel) + at};
            const Sums others{sums.difference + offset, sums.weight + offset};
            if (dy > 0) {
                addDifferences<channels, true>(weight, pixel, pixel + offset, planeSize, count, sums, others);
            } else {
                addDifferences<channels, false>(weight, pixel, pixel + offset, planeSize, count, sums, others);
                addDifferences<channels, false>(weight, pixel + offset, pixel, planeSize, count, others, sums);
            }
        };
        if (compared == Luminance)
            add.operator()<3>(Red);
        else
            add.operator()<1>(compared);
    }
}

// ---- One pixel at the edge of the picture

// The edge cuts the patch, and only those are candidates around which the same patch lies in the picture.
void Tile::comparePixel(int x, int y)
{
    const int patch = m_search.patchRadius, search = m_search.searchRadius;
    const Area cut = common(Area{-patch, -patch, patch + 1, patch + 1}, m_picture.moved(-x, -y));
    const int at = place(x, y);
    const auto compare = [&](int offset, int compared) {
        float distance = 0, weights = 0;
        for (int dy = cut.top; dy < cut.bottom; ++dy)
            for (int dx = std::max(cut.left, std::abs(dy) - patch);
                 dx < std::min(cut.right, patch - std::abs(dy) + 1); ++dx) {
                const float* pixel = plane(compared) + at + dy * stride + dx;
                const float w = patchWeight(dx, dy);
                distance += w * (pixel[offset] - *pixel) * (pixel[offset] - *pixel);
                weights += w;
            }
        return similarity(distance * 65535 / weights, m_scale);
    };
    for (int dy = std::max(-search, -y - cut.top); dy <= std::min(search, m_picture.bottom - y - cut.bottom);
         ++dy) {
        const int columns = search - std::abs(dy);
        for (int dx = std::max(-columns, -x - cut.left); dx <= std::min(columns, m_picture.right - x - cut.right);
             ++dx) {
            const int offset = dy * stride + dx;
            if (offset == 0)
                continue;
            const bool channels = m_search.compared == PatchSearch::Channels;
            float weight = channels ? 0 : compare(offset, Luminance);
            for (int channel = 0; channel < 3; ++channel) {
                const float* pixel = plane(Red + channel) + at;
                if (channels)
                    weight = compare(offset, Red + channel);
                plane(Sum + channel)[at] += weight * (pixel[offset] - *pixel);
                if (channels || channel == 0)
                    plane(Count + channel)[at] += weight;
            }
        }
    }
}

WIDELY_VECTORISED void Tile::compareAll(Tile& tile)
{
    const int search = tile.m_search.searchRadius;
    for (int dy = 0; dy <= search; ++dy)
        for (int dx = dy == 0 ? 1 : dy - search; dx <= search - dy; ++dx)
            if (tile.m_search.compared == PatchSearch::Luminance)
                tile.compareRows(dx, dy, Luminance);
            else
                for (int channel = 0; channel < 3; ++channel)
                    tile.compareRows(dx, dy, Red + channel);
}

void Tile::findLookAlikes()
{
    compareAll(*this);
    for (int y = m_tile.top; y < m_tile.bottom; ++y)
        for (int x = m_tile.left; x < m_tile.right; ++x) {
            if (m_whole.has(x, y))
                x = m_whole.right; // only the pixels at the picture's edge are left
            if (x < m_tile.right)
                comparePixel(x, y);
        }
}

VECTORISED void moveChannel(const float* __restrict pixel, const float* __restrict share,
                            const float* __restrict sum, const float* __restrict weights, int count,
                            float* __restrict moved)
{
    for (int i = 0; i < count; ++i)
        moved[i] = pixel[i] + share[i] * (sum[i] / weights[i]);
}

void Tile::move(int y, const PixelRun& pixels, const float* share, PixelRun& moved) const
{
    const int at = place(m_tile.left, y), count = m_tile.right - m_tile.left;
    // One weight for all channels, or each its own.
    const int next = m_search.compared == PatchSearch::Channels ? planeSize : 0;
    const float *sum = plane(Sum) + at, *weights = plane(Count) + at;
    moveChannel(pixels.r, share, sum, weights, count, moved.r);
    moveChannel(pixels.g, share, sum + planeSize, weights + next, count, moved.g);
    moveChannel(pixels.b, share, sum + 2 * planeSize, weights + 2 * next, count, moved.b);
}

} // namespace

int moveToLookAlikes(const OperatorCall& call, const PatchSearch& search, float amount, int curveRow)
{
    const Table mask = call.curve(curveRow);
    const uint16_t* source = call.source();
    const Tiling tiling(call.area(), Tile::width, Tile::height);
    const int tiles = tiling.count(), workers = std::min(MP_UI_GetThreadCount(), tiles);
    // All memory before the first pixel changes.
    const Scratch<float> memory(size_t(workers) * Tile::memorySize);
    std::atomic<int> next;
    const auto moveTiles = [&](int worker, int end) {
        for (int number; (number = next++) < end && !MP_UI_GetAbort();) {
            const Area area = tiling[number];
            std::optional<Tile> tile;
            if (!call.isLeftOut(area))
                tile.emplace(call, source, search, area, &memory[size_t(worker) * Tile::memorySize])
                    .findLookAlikes();
            const auto move = [&](int, int y, int count, const PixelRun& from, const float* luminance,
                                  PixelRun& to) {
                float share[Tile::width];
                for (int i = 0; i < count; ++i)
                    share[i] = amount * mask(luminance[i]);
                tile->move(y, from, share, to);
            };
            for (int y = area.top; y < area.bottom; ++y)
                call.run(area.left, y, area.width(), move);
        }
    };
    // Reports come between groups of tiles: whoever hears of them may run other operators.
    for (int first = 0, end; first < tiles && !MP_UI_GetAbort(); first = end) {
        end = std::min(first + 16 * workers, tiles);
        next = first;
        forEach(workers, [&](int worker) { moveTiles(worker, end); });
        call.progress(float(end) / float(tiles));
    }
    return MP_SUCCESS;
}
