// The shapes that points of light take where a lens leaves them out of focus.

#include "operators/textures/recipes.h"

namespace {

// All but heart and drop go evenly around the centre: corners at distance 1, with straight lines to the points
// between them.
struct Rosette
{
    int corners;          // 0: a circle
    double waist = 0;     // distance of the points between the corners; 0: that of a polygon's sides
    double roundness = 0; // 1 makes a circle of it
    double hole = 0;      // share of the radius

    bool contains(double x, double y) const
    {
        const double radius = std::hypot(x, y);
        double edge = 1;
        if (corners > 0) {
            const double half = M_PI / corners, q = waist > 0 ? waist : std::cos(half);
            const double turn = std::fabs(std::remainder(std::atan2(x, -y), 2 * half)); // a corner is at the top
            edge = std::lerp(q * std::sin(half) / (q * std::sin(half - turn) + std::sin(turn)), 1.0, roundness);
        }
        return radius <= edge && radius >= edge * hole;
    }
};

constexpr Rosette rosettes[]{
    {0},
    {5},
    {6},
    {7},
    {8},
    {9},
    {5, 0, 0.5},
    {6, 0, 0.5},
    {7, 0, 0.5},
    {8, 0, 0.5},
    {9, 0, 0.5},
    {0, 0, 0, 0.5},
    {0, 0, 0, 0.7},
    {0, 0, 0, 0.85},
    {5, 0, 0, 0.7},
    {6, 0, 0, 0.7},
    {7, 0, 0, 0.7},
    {8, 0, 0, 0.7},
    {4, 0.45},
    {5, 0.45},
    {6, 0.55},
    {7, 0.55},
    {8, 0.6},
    {10, 0.65},
    {12, 0.7},
    {4, 0.2},
    {5, 0.25},
    {6, 0.3},
    {8, 0.35},
    {5, 0.45, 0, 0.6},
};
constexpr int heart = std::size(rosettes);

bool contains(int number, double x, double y)
{
    if (number < heart)
        return rosettes[number].contains(x, y);
    if (number == heart) {
        const double bow = x * x + y * y - 1;
        return bow * bow * bow + x * x * y * y * y <= 0;
    }
    // A drop: a ball, and a cone around it up to the tip.
    constexpr double middle = 0.4, radius = 0.6, tip = -1, slope = radius / (middle - tip);
    const double tangent = std::sqrt(1 - slope * slope), neck = middle - radius * slope;
    return std::hypot(x, y - middle) <= radius ||
           (y >= tip && y <= neck && std::fabs(x) * tangent <= (y - tip) * slope);
}

} // namespace

// Filling the square. The edge is as soft as the pixels are large.
void recipes::aperture(Drawing& picture, int number)
{
    const int side = picture.width;
    double left = 2, right = -2, top = 2, bottom = -2;
    for (double y = -1.5; y <= 1.5; y += 0.01)
        for (double x = -1.5; x <= 1.5; x += 0.01)
            if (contains(number, x, y)) {
                left = std::min(left, x), right = std::max(right, x);
                top = std::min(top, y), bottom = std::max(bottom, y);
            }
    const double size = std::max(right - left, bottom - top);
    constexpr int samples = 4;
    const auto place = [=](int pixel, int sample, double from, double to) {
        return (from + to) / 2 + ((pixel + (sample + 0.5) / samples) / side - 0.5) * size;
    };
    for (int i = 0; i < side * side; ++i) {
        int covered = 0;
        for (int k = 0; k < samples * samples; ++k)
            covered += contains(number, place(i % side, k % samples, left, right),
                                place(i / side, k / samples, top, bottom));
        picture.at(i % side, i / side) = Colour{1, 1, 1} * (float(covered) / (samples * samples));
    }
}
