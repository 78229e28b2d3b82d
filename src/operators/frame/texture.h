#pragma once

// Pictures that operators lay over a photo, and where they come to lie.
//
//   const Texture cloth = call.texture(0, textures::cloth);
//   return perTexel(call, TextureMap::tiled(call, cloth, 3), [=](Pixel p, Colour texel) { ... });

#include "operators/frame/operator_call.h"
#include "operators/textures/slots.h"

#include <memory>

// Of 8 or 16 bits; an 8-bit value counts 256 times as much. Copies share their pixels. Whatever makes one throws
// std::bad_alloc when it is not to be had, so that the operator ends with MP_OUTOFMEMORY.
class Texture
{
public:
    explicit Texture(int slot);                             // of the library
    Texture(int width, int height, Scratch<uint16_t> own);  // a picture that the operator has made
    Texture(int width, int height, const uint16_t* pixels); // one that outlives this
    Texture(int width, int height, const uint8_t* pixels);

    int width() const { return m_width; }
    int height() const { return m_height; }
    // Null for a picture of the other depth
    const uint8_t* bytes() const { return m_bytes; }
    const uint16_t* words() const { return m_words; }

    Texture widened() const; // in 16 bits
    // In 16 bits, about its centre. An angle of 0.5 leaves it as it is, 1 less is a whole turn clockwise. What
    // comes from outside is black, or with `wrap` the texture again.
    Texture turned(float angle, bool wrap = false) const;

    Channels texel(int x, int y) const
    {
        const size_t at = (size_t(y) * m_width + x) * 3;
        return m_words ? Channels{m_words[at], m_words[at + 1], m_words[at + 2]}
                       : Channels{m_bytes[at] * 256, m_bytes[at + 1] * 256, m_bytes[at + 2] * 256};
    }
    Channels between(const sampling::Between& column, const sampling::Between& row) const
    {
        const auto channels = [](const auto& corners) { return Channels{corners[0], corners[1], corners[2]}; };
        return m_words ? channels(sampling::Corners(column, row, m_width, m_words))
                       : channels(sampling::Corners(column, row, m_width, m_bytes));
    }
    Channels at(float x, float y) const // between the texels; the edge repeats
    {
        return between(sampling::clampedBetween(x, m_width), sampling::clampedBetween(y, m_height));
    }

private:
    int m_width = 0, m_height = 0;
    const uint8_t* m_bytes = nullptr;
    const uint16_t* m_words = nullptr;
    std::shared_ptr<const Scratch<uint16_t>> m_own;
};

// A position in the texture for each column and for each row of the picture.
class TextureMap
{
public:
    // What lies beyond the texture. Black begins at its outermost texels: only 0 < position < size - 1 shows.
    enum Outside { Again, Edge, Black };
    using Position = std::function<float(int)>; // in texels

    TextureMap(const OperatorCall& call, const Texture& texture, Outside outside, const Position& ofColumn,
               const Position& ofRow);

    // `repeats` times along the shorter side, from the picture's centre on, which `shift` moves by shares of a tile
    static TextureMap tiled(const OperatorCall& call, const Texture& texture, float repeats, Point shift = {0, 0});
    // `repeats` times over the width and over the height, from the top left corner on
    static TextureMap stretched(const OperatorCall& call, const Texture& texture, Outside outside,
                                float repeats = 1);
    // In its own proportions; what sticks out is cut off on both sides alike.
    static TextureMap covering(const OperatorCall& call, const Texture& texture);
    // The share `shown` of it in each direction, with its middle at `centre`
    static TextureMap panned(const OperatorCall& call, const Texture& texture, Point centre, float shown = 0.5f);
    // Into a rectangle of this size in pixels
    static TextureMap placed(const OperatorCall& call, const Texture& texture, Point centre, float width,
                             float height, Outside outside = Black);

    // The texels of at most runLength pixels from (x, y) on: the same values as the samplers give.
    void read(int x, int y, int count, ValueRun<Colour>& texels) const;
    Scratch<uint16_t> picture() const; // those of all pixels

    // Where a pixel lies in the texture, and whether that is not in the black outside
    float column(int x) const { return m_columns.position(x); }
    float row(int y) const { return m_rows.position(y); }
    bool shows(int x, int y) const { return m_columns.shown[x] && m_rows.shown[y]; }

private:
    struct Axis
    {
        Axis(int count, int size, Outside outside, const Position& position);
        sampling::Between operator[](int i) const { return {first[i], second[i], weight[i]}; }
        float position(int i) const { return float(first[i]) + float(weight[i]) / 16384; }

        std::vector<int> first, second, weight;
        std::vector<int> shown; // 1, or 0 for black
    };
    void read(int x, int y, int count, int (&channels)[3][runLength]) const;

    Texture m_texture;
    Axis m_columns, m_rows;
};

// The main pass: rule(Pixel, Colour texel) gives the new colour.
template <typename Rule> int perTexel(const OperatorCall& call, const TextureMap& map, const Rule& rule)
{
    return call.perPixelWith<Colour>(
        [&](const InputRun& run, ValueRun<Colour>& texels) { map.read(run.x, run.y, run.count, texels); }, rule);
}
