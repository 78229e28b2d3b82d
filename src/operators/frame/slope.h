#pragma once

// A plane as a landscape: how the ground slopes around each pixel, measured over a window.

#include "operators/frame/operator_call.h"

// All three are weighted means of the centre's height less that of a neighbour. So `across` is positive where the
// ground falls to the right, and `down` where it falls downwards.
struct Slope
{
    float across, down;
    float prominence; // how far the centre stands above its whole window, with all neighbours alike

    // 0..1, for masks of contours
    float steepness() const { return std::min(5 * (std::fabs(across) + std::fabs(down)), 1.0f); }
};

// How much a neighbour counts at a distance of i columns (across) or rows (down)
enum class SlopeWeight {
    Hyperbolic, // 1 / (i + 1): the near ones first, a crisp relief
    Gaussian    // exp(-i^2 / radius^2): a round one
};

// The centre's own height
enum class SlopeCentre {
    Heights,  // from the plane, like its neighbours'
    Luminance // the luminance of the input's pixel
};

class Slopes
{
public:
    // The window has step 1 and grows no wider away from its middle row. The heights must outlive this.
    Slopes(const Window& window, SlopeWeight weight, const Plane& heights);

    // For at most runLength pixels from (x, y) on, whose own heights are `centre`.
    void ofRun(int x, int y, int count, const float* centre, ValueRun<Slope>& slopes) const;
    const Plane& heights() const { return m_heights; }

private:
    Window m_window;
    const Plane& m_heights;
    std::vector<float> m_weights; // by distance
};

// The window that slopes are measured over: every pixel within a radius of at least 1.
Window slopeWindow(const OperatorCall& call, int radius, bool wrapsInPanorama = false);

// The main pass: rule(Pixel, Slope) gives the new colour.
template <typename Rule>
int perSlopePixel(const OperatorCall& call, const Slopes& slopes, SlopeCentre centre, const Rule& rule)
{
    const auto findSlopes = [&](const InputRun& run, ValueRun<Slope>& found) {
        const float* own = centre == SlopeCentre::Heights ? slopes.heights().row(run.y) + run.x : run.luminance;
        slopes.ofRun(run.x, run.y, run.count, own, found);
    };
    return call.perPixelWith<Slope>(findSlopes, rule);
}

// The slopes of all pixels of the call's input, whatever its shapes are.
Planes<Slope> slopePlanes(const OperatorCall& call, const Slopes& slopes, SlopeCentre centre);
