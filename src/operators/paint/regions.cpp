/*
 * Holds one label per pixel and turns the labels into flat colours. meanColours() averages the
 * input under each label, parentsByColour() decides from such averages which regions join, merge()
 * rewrites the labels accordingly, and filled() paints them. Labels index the lists directly and
 * unchecked, so a list must cover them all, and means taken before a merge no longer fit after it.
 * Borders and shading then change a finished picture in place.
 */
#include "operators/paint/regions.h"

#include <numeric>

// Keeps a reference to the call, which must outlive the regions.
Regions::Regions(const OperatorCall& call, int label) : m_call(call), m_labels(call.pixelCount())
{
    std::fill_n(m_labels.data(), m_labels.size(), label);
}

std::vector<RegionColour> Regions::meanColours(int count) const
{
    struct Sums
    {
        // 64 bits, because 65538 white pixels already exceed 32.
        uint64_t channels[3], pixels;
    };
    const Scratch<Sums> sums(count);
    std::fill_n(sums.data(), count, Sums{});
    for (size_t i = 0; i < m_labels.size(); ++i) {
        Sums& region = sums[m_labels[i]];
        for (int c = 0; c < 3; ++c)
            region.channels[c] += m_call.input[3 * i + c];
        ++region.pixels;
    }
    std::vector<RegionColour> colours(count);
    for (int i = 0; i < count; ++i)
        for (int c = 0; c < 3; ++c)
            colours[i][c] = uint16_t(sums[i].channels[c] / std::max<uint64_t>(sums[i].pixels, 1));
    return colours;
}

// One lookup is enough, since parentsByColour() names only regions that are their own parents.
// Numbers of merged regions stay behind as gaps.
void Regions::merge(const std::vector<int>& parents) const
{
    for (size_t i = 0; i < m_labels.size(); ++i)
        m_labels[i] = parents[m_labels[i]];
}

Scratch<uint16_t> Regions::filled(const std::vector<RegionColour>& colours) const
{
    Scratch<uint16_t> picture(m_labels.size() * 3);
    forEachRow(m_call.width, m_call.height, [&](int y) {
        for (size_t i = m_call.indexOf(0, y); i < m_call.indexOf(0, y + 1); ++i)
            std::ranges::copy(colours[m_labels[i]], &picture[3 * i]);
    });
    return picture;
}

void Regions::drawBorders(uint16_t* picture, Colour colour, float strength) const
{
    // Weights in 1/16384: strength 0.25 keeps 12288, so 40000 under black ink becomes 30000. The
    // weights add up to 16384, which keeps the sum for 16-bit channels within an int.
    const int width = m_call.width, height = m_call.height, kept = int(clamp01(1 - strength) * 16384);
    const int ink[3]{toChannel(colour.r), toChannel(colour.g), toChannel(colour.b)};
    // Outside neighbours are replaced by the pixel itself, so the picture's edge is no border.
    // Both sides of a boundary count, which makes lines two pixels wide.
    const auto isBorder = [&](int x, int y) {
        const int own = label(x, y);
        return own != label(x, std::max(y - 1, 0)) || own != label(x, std::min(y + 1, height - 1)) ||
               own != label(std::max(x - 1, 0), y) || own != label(std::min(x + 1, width - 1), y);
    };
    forEachRow(width, height, [&](int y) {
        for (int x = 0; x < width; ++x) {
            if (!isBorder(x, y))
                continue;
            uint16_t* pixel = picture + m_call.indexOf(x, y) * 3;
            for (int c = 0; c < 3; ++c)
                pixel[c] = uint16_t((pixel[c] * kept + ink[c] * (16384 - kept)) >> 14);
        }
    });
}

void shadeLikePhoto(const OperatorCall& call, uint16_t* picture, float strength, float until)
{
    // One factor for all channels keeps the hue: luminance 0.4 under a photo of 0.6 at strength
    // 0.5 is scaled by 0.5 / 0.4 = 1.25. Black gets 0 instead of a division by zero.
    call.step(picture, picture, until).perPixel(call.input, [=, weights = call.weights()](Pixel p, Colour photo) {
        return p.colour * (p.luminance > 0 ? mix(p.luminance, dot(photo, weights), strength) / p.luminance : 0);
    });
}

// The colours are sorted into cubes of the threshold's size. What is near a colour lies in its own cube or in one
// of the 26 around it.
std::vector<int> parentsByColour(const std::vector<RegionColour>& colours, int threshold)
{
    using Cube = std::array<int, 3>;
    const auto cubeOf = [&](int i) {
        return Cube{colours[i][0] / threshold, colours[i][1] / threshold, colours[i][2] / threshold};
    };
    // Adding 1 lets cube -1, a neighbour of cube 0, have a key without negative parts. Blue counts
    // lowest, so three cubes in a row along blue are one range of the sorted keys.
    const auto keyOf = [](int r, int g, int b) { return (int64_t(r + 1) << 40) + (int64_t(g + 1) << 20) + b + 1; };
    const auto areNear = [&](const RegionColour& a, const RegionColour& b) {
        return std::max({std::abs(a[0] - b[0]), std::abs(a[1] - b[1]), std::abs(a[2] - b[2])}) < threshold;
    };

    const int count = int(colours.size());
    std::vector<std::pair<int64_t, int>> sorted;
    for (int i = 0; i < count; ++i) {
        const auto [r, g, b] = cubeOf(i);
        sorted.emplace_back(keyOf(r, g, b), i);
    }
    std::ranges::sort(sorted);

    std::vector<int> parents(count);
    std::iota(parents.begin(), parents.end(), 0);
    // Colours are compared with the root, never along a chain: with threshold 100, greys 0, 80 and
    // 160 give the parents 0, 0 and 2. Lower indices are settled already, so a root is never given
    // away later.
    for (int root = 0; root < count; ++root) {
        if (parents[root] != root)
            continue;
        const auto [red, green, blue] = cubeOf(root);
        for (int r = red - 1; r <= red + 1; ++r)
            for (int g = green - 1; g <= green + 1; ++g)
                for (auto other = std::ranges::lower_bound(sorted, std::pair{keyOf(r, g, blue - 1), 0});
                     other != sorted.end() && other->first <= keyOf(r, g, blue + 1); ++other)
                    if (const int i = other->second;
                        i > root && parents[i] == i && areNear(colours[root], colours[i]))
                        parents[i] = root;
    }
    return parents;
}
