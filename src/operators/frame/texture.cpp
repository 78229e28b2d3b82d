/*
 * Supplies pictures of 8 or 16 bits and samples them onto the pixels of a photo. A TextureMap
 * works out beforehand, for each column and each row, which two texels to mix and by what weight,
 * so factories such as tiled and covering differ only in their position functions and in what lies
 * outside. Reading a run then mixes two texture rows once and picks from the result by column.
 */
#include "operators/frame/texture.h"

#include "core/pictures/polar_resampling.h"
#include "operators/textures/library.h"

// ---- Textures

Texture OperatorCall::texture(int row, TextureSlots choice) const
{
    return Texture(chosenSlot(choice.firstSlot, choice.count, slider(row)));
}

Texture::Texture(int slot)
{
    const TexturePicture picture = texture(slot);
    if (!picture.bytes() && !picture.words())
        throw std::bad_alloc();
    m_width = picture.width;
    m_height = picture.height;
    m_bytes = picture.bytes();
    m_words = picture.words();
}

// m_words is declared before m_own, so it takes its pointer before `own` is moved from. The shared
// m_own then keeps the pixels alive for every copy of this texture.
Texture::Texture(int width, int height, Scratch<uint16_t> own)
    : m_width(width), m_height(height), m_words(own.data()),
      m_own(std::make_shared<Scratch<uint16_t>>(std::move(own)))
{
}

Texture::Texture(int width, int height, const uint16_t* pixels) : m_width(width), m_height(height), m_words(pixels)
{
}

Texture::Texture(int width, int height, const uint8_t* pixels) : m_width(width), m_height(height), m_bytes(pixels)
{
}

Texture Texture::widened() const
{
    if (m_words)
        return *this;
    Scratch<uint16_t> wide(size_t(m_width) * m_height * 3);
    // White of 255 becomes 65280 here, not 65535, which matches what texel() gives for 8-bit
    // pixels.
    std::transform(m_bytes, m_bytes + wide.size(), wide.data(), [](uint8_t value) { return value * 256; });
    return {m_width, m_height, std::move(wide)};
}

Texture Texture::turned(float angle, bool wrap) const
{
    const Texture wide = widened();
    Scratch<uint16_t> result(size_t(m_width) * m_height * 3);
    if (MP_rotateTwirlParallel(m_width, m_height, wide.words(), result.data(), angle, 0.5f, 0, 0.5f, 0.5f, wrap) !=
        MP_SUCCESS)
        throw std::bad_alloc();
    return {m_width, m_height, std::move(result)};
}

// ---- Where a texture lies

TextureMap::Axis::Axis(int count, int size, Outside outside, const Position& position)
    : first(count), second(count), weight(count), shown(count)
{
    for (int i = 0; i < count; ++i) {
        const float at = position(i);
        const sampling::Between between =
            outside == Again ? sampling::wrappedBetween(at, size) : sampling::clampedBetween(at, size);
        first[i] = between.first;
        second[i] = between.second;
        weight[i] = between.weight;
        // For Black with a size of 100, positions 0 and 99 are already hidden, while 0.5 shows.
        // The other modes show everywhere.
        shown[i] = outside != Black || (at > 0 && at < float(size - 1));
    }
}

TextureMap::TextureMap(const OperatorCall& call, const Texture& texture, Outside outside, const Position& ofColumn,
                       const Position& ofRow)
    : m_texture(texture), m_columns(call.width, texture.width(), outside, ofColumn),
      m_rows(call.height, texture.height(), outside, ofRow)
{
}

TextureMap TextureMap::tiled(const OperatorCall& call, const Texture& texture, float repeats, Point shift)
{
    const auto axis = [tiles = repeats / call.shorterSide()](int pixels, int size, float by) {
        // With 3 repeats, a shorter side of 1000 and a tile of 200 texels, step is 0.6. In a width
        // of 1500 the origin is 450, so column 750 reads texel 0. A shift of 0.25 makes the origin
        // 500, and that texel moves right to about column 833.
        const float step = float(size) * tiles, origin = step * float(pixels) * 0.5f + by * float(size);
        return [=](int i) { return float(i) * step - origin; };
    };
    return {call, texture, Again, axis(call.width, texture.width(), shift.x),
            axis(call.height, texture.height(), shift.y)};
}

TextureMap TextureMap::stretched(const OperatorCall& call, const Texture& texture, Outside outside, float repeats)
{
    const auto axis = [=](int pixels, int size) {
        // Twice 200 texels over 1000 pixels make a step of 0.4; from pixel 500 on the position
        // reaches 200, where `outside` decides.
        return [step = repeats * float(size) / float(pixels)](int i) { return float(i) * step; };
    };
    return {call, texture, outside, axis(call.width, texture.width()), axis(call.height, texture.height())};
}

// The share `shown` of the texture spreads over the picture, with the texture's middle at `centre`.
static TextureMap::Position around(float centre, float shown, int pixels, int size)
{
    // With centre 0.5, shown 0.5 and 400 texels, the picture runs from texel 100 to 300.
    return [=](int i) { return ((float(i) / float(pixels) - centre) * shown + 0.5f) * float(size); };
}

TextureMap TextureMap::covering(const OperatorCall& call, const Texture& texture)
{
    // A texture of 400 by 200 over a square picture gives wider = 2: half of its columns are shown
    // and all its rows. A ratio below 1 cuts rows instead.
    const float wider = float(texture.width()) / float(texture.height()) / (float(call.width) / float(call.height));
    return {call, texture, Edge, around(0.5f, std::min(1 / wider, 1.0f), call.width, texture.width()),
            around(0.5f, std::min(wider, 1.0f), call.height, texture.height())};
}

TextureMap TextureMap::panned(const OperatorCall& call, const Texture& texture, Point centre, float shown)
{
    return {call, texture, Edge, around(centre.x, shown, call.width, texture.width()),
            around(centre.y, shown, call.height, texture.height())};
}

TextureMap TextureMap::placed(const OperatorCall& call, const Texture& texture, Point centre, float width,
                              float height, Outside outside)
{
    const auto axis = [](float middle, float extent, int size) {
        // Both ends are cut to whole pixels, and the max below keeps a rectangle of no extent from
        // dividing by zero. A middle of 500 and an extent of 101 give 449 to 550.
        const float from = std::trunc(middle - extent * 0.5f), to = std::trunc(middle + extent * 0.5f);
        return [from, step = float(size) / std::max(to - from, 1.0f)](int i) { return (float(i) - from) * step; };
    };
    return {call, texture, outside, axis(centre.x * float(call.width), width, texture.width()),
            axis(centre.y * float(call.height), height, texture.height())};
}

// ---- Reading

template <typename T>
VECTORISED static void mixRows(const T* __restrict upper, const T* __restrict lower, int weight, int count,
                               int* __restrict mixed)
{
    for (int i = 0; i < count; ++i)
        mixed[i] = mixWhole(sampling::value(upper[i]), sampling::value(lower[i]), weight);
}

VECTORISED static void mixColumns(const int* __restrict mixed, int left, const int* __restrict first,
                                  const int* __restrict second, const int* __restrict weight,
                                  const int* __restrict shown, int count, int* __restrict channel)
{
    // mixed begins at texel `left`, with values of the same channel three apart. Multiplying by
    // shown, 0 or 1, gives black without a branch.
    for (int i = 0; i < count; ++i)
        channel[i] = shown[i] * mixWhole(mixed[(first[i] - left) * 3], mixed[(second[i] - left) * 3], weight[i]);
}

// All pixels of a run lie between the same two rows of the texture, which are mixed once.
void TextureMap::read(int x, int y, int count, int (&channels)[3][runLength]) const
{
    if (!m_rows.shown[y]) {
        for (int* channel : channels)
            std::fill_n(channel, count, 0);
        return;
    }
    const sampling::Between row = m_rows[y];
    int left = m_texture.width(), right = 0;
    // Only the span of texels that the run touches is mixed. Where a wrapped run crosses the
    // tile's edge, it needs both the last column and column 0, so the span becomes the whole row.
    for (int i = x; i < x + count; ++i) {
        left = std::min(left, std::min(m_columns.first[i], m_columns.second[i]));
        right = std::max(right, std::max(m_columns.first[i], m_columns.second[i]));
    }
    static thread_local std::vector<int> mixed;
    const int values = (right - left + 1) * 3;
    // The buffer never shrinks, so a thread allocates only when a run needs a longer span than
    // those before.
    mixed.resize(std::max(mixed.size(), size_t(values)));
    const auto mixFrom = [&](const auto* pixels) {
        mixRows(sampling::pixel(pixels, left, row.first, m_texture.width()),
                sampling::pixel(pixels, left, row.second, m_texture.width()), row.weight, values, mixed.data());
    };
    if (m_texture.words())
        mixFrom(m_texture.words());
    else
        mixFrom(m_texture.bytes());
    for (int k = 0; k < 3; ++k)
        mixColumns(mixed.data() + k, left, &m_columns.first[x], &m_columns.second[x], &m_columns.weight[x],
                   &m_columns.shown[x], count, channels[k]);
}

VECTORISED static void toShares(const int* __restrict channel, int count, float* __restrict shares)
{
    for (int i = 0; i < count; ++i)
        shares[i] = float(channel[i]) * (1 / 65535.0f);
}

void TextureMap::read(int x, int y, int count, ValueRun<Colour>& texels) const
{
    alignas(64) int channels[3][runLength];
    read(x, y, count, channels);
    for (int k = 0; k < 3; ++k)
        toShares(channels[k], count, texels.values[k]);
}

Scratch<uint16_t> TextureMap::picture() const
{
    // The axes hold one entry for each column and row of the picture, so their lengths are its
    // size.
    const int width = int(m_columns.first.size()), height = int(m_rows.first.size());
    Scratch<uint16_t> picture(size_t(width) * height * 3);
    forEachRun(width, height, [&](int x, int y, int count) {
        alignas(64) int channels[3][runLength];
        read(x, y, count, channels);
        uint16_t* const pixels = &picture[(size_t(y) * width + x) * 3];
        for (int i = 0; i < count; ++i)
            store(Channels{channels[0][i], channels[1][i], channels[2][i]}, pixels + 3 * i);
    });
    return picture;
}
