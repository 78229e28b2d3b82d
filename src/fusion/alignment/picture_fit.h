#pragma once

// Lays one small picture on another to a fraction of a pixel, by least squares from coarse to fine: the light of
// two photos, or their level maps. What one of them doesn't know has no weight.

#include "core/row_bands.h"
#include "core/scratch.h"
#include "fusion/alignment/placement.h"

#include <optional>
#include <vector>

// A value for each square of a photo's pixels.
struct Plane
{
    int w = 0, h = 0;
    Scratch<float> values;

    Plane(int width, int height) : w(width), h(height), values(size_t(width) * height) {}
    float* row(int y) const { return values.data() + ptrdiff_t(y) * w; }
};

// Each value with its weight, 0..1.
struct WeightedPlane
{
    Plane values, weights; // the values times their weights

    WeightedPlane(Plane v, Plane w) : values(std::move(v)), weights(std::move(w)) {}

    // `square(x, y)` returns the value and its weight.
    template <class Square> WeightedPlane(int w, int h, const Square& square) : values(w, h), weights(w, h)
    {
        forEachRow(w * 16, h, [&](int y) {
            for (int x = 0; x < w; ++x) {
                const auto [value, weight] = square(x, y);
                values.row(y)[x] = value * weight;
                weights.row(y)[x] = weight;
            }
        });
    }
};

// How many pixels of a photo are the side of a square, in the finest picture.
constexpr int sideOfSquares(int w, int h)
{
    return size_t(w) * h < 1000000 ? 2 : 4;
}

// Which moves a photo may make.
struct Moves
{
    bool shift = false, zoom = false, turn = false;
};

// How far the corners lie apart, at most.
double distance(const Placement& a, const Placement& b);

// What two pictures show where both know it: weighted sums.
struct Comparison
{
    double share = 0; // of the picture
    double weight = 0, reference = 0, photo = 0, referenceSquared = 0, photoSquared = 0, product = 0;

    void operator+=(const Comparison& more);
    double exposure() const { return photo / reference; } // of the photo, as a multiple of the reference's
    double unexplained() const; // mean square of what is left of the reference, both divided by their means
    double agreement() const;   // the share of the reference's variance that the photo explains
    double correlation() const; // 0..1: either may have more contrast
};

class PictureFit
{
public:
    // `side` is that of the planes' squares.
    PictureFit(WeightedPlane reference, WeightedPlane photo, int side, int coarsestSide);
    PictureFit(PictureFit&&) noexcept;
    ~PictureFit();

    // The best place near `start`, with the photo's values divided by `exposure`. There is none where the pictures
    // tell too little.
    std::optional<Placement> adjusted(Placement start, Moves moves, double exposure = 1) const;
    // The same for two exposures of a camera, whose light differs by more than a factor.
    std::optional<Placement> adjustedWithTheirLight(Placement start, Moves moves, double exposure) const;
    Comparison compared(const Placement& place) const;

private:
    template <int unknowns> std::optional<Placement> fitted(Placement place, Moves moves, double exposure) const;

    struct Step;
    std::vector<Step> m_Steps; // from fine to coarse
};
