#pragma once

// Blurs a picture as a lens does: every point grows into the shape of the aperture, and bright points outshine the
// dark ones around them. This works on a reduced copy of the picture.

#include "operators/frame/texture.h"

// A paleness of 1 is grey, negative ones make colours stronger.
inline Colour paler(Colour c, float paleness)
{
    return mix(c, greyOf(c), paleness);
}

class ShapedBlur
{
public:
    // `angle` turns the shape: 0.5 leaves it upright, 1 more is a whole turn. The higher the quality, 0..1, the
    // larger the copy; the larger `glow`, the more bright points count. Throws std::bad_alloc.
    ShapedBlur(const OperatorCall& call, const Texture& shape, float angle, float quality, float glow);

    const float reduction;   // the share of each side that the copy keeps
    const int width, height; // of the copy

    // How fully the operator's shapes let it act on a pixel of the copy
    float mask(int x, int y) const { return m_mask.isActive() ? m_mask(x, y) : 1; }

    struct Spot
    {
        float diameter;    // of a point's shape, in pixels of the copy
        float opacity = 1; // of the blur
    };
    // findSpots(y, spots) tells for a row of the copy how far its points grow, `largest` how far they grow at most.
    // Takes the progress up to `until`.
    void blur(float largest, float until, const std::function<void(int y, Spot* spots)>& findSpots);

    // The blurred picture at a pixel of the full one.
    Colour at(int x, int y) const;
    // What a pixel becomes where points grow to this diameter. Sharp places keep their detail.
    Colour effect(const Pixel& pixel, float diameter, float paleness) const;

private:
    struct Run
    {
        int row, first, end; // pixels of the shape that are equally bright
        double brightness;
    };
    // Sums along a row of the copy, up to a pixel: weights, and weights times colours.
    struct alignas(32) Sums
    {
        double values[4];
    };

    std::vector<Run> runsOf(int diameter) const;
    void sumRow(int y, Sums* sums) const;
    void blurRow(int y, int firstColumn, int endColumn, const Spot* spots, const Sums* const* sums,
                 const std::vector<std::vector<Run>>& runs) const;

    const OperatorCall& m_call;
    const GeometryMask m_mask;
    const Table m_glow;
    Scratch<uint16_t> m_copy, m_blurred;
    int m_shapeWidth, m_shapeHeight;
    std::vector<uint8_t> m_shape; // turned upside down: a pixel collects what reaches it from around
    struct Columns
    {
        int first, last;
    };
    std::vector<Columns> m_lit; // of each row of the shape
};
