#include "fusion/alignment/picture_fit.h"

#include <algorithm>
#include <cmath>

namespace {

Plane halved(const Plane& plane)
{
    Plane half(plane.w / 2, plane.h / 2);
    forEachRow(plane.w, half.h, [&](int y) {
        const float *above = plane.row(2 * y), *below = plane.row(2 * y + 1);
        for (int x = 0; x < half.w; ++x)
            half.row(y)[x] = (above[2 * x] + above[2 * x + 1] + below[2 * x] + below[2 * x + 1]) / 4;
    });
    return half;
}

// 1-2-1 in both directions, twice.
Plane smoothed(const Plane& plane)
{
    const int w = plane.w, h = plane.h;
    Plane across(w, h), result(w, h);
    const Plane* in = &plane;
    for (int pass = 0; pass < 2; ++pass, in = &result) {
        forEachRow(w, h, [&](int y) {
            const float* row = in->row(y);
            float* out = across.row(y);
            out[0] = (3 * row[0] + row[1]) / 4;
            for (int x = 1; x < w - 1; ++x)
                out[x] = (row[x - 1] + 2 * row[x] + row[x + 1]) / 4;
            out[w - 1] = (row[w - 2] + 3 * row[w - 1]) / 4;
        });
        forEachRow(w, h, [&](int y) {
            const float *above = across.row(std::max(y - 1, 0)), *row = across.row(y),
                        *below = across.row(std::min(y + 1, h - 1));
            float* out = result.row(y);
            for (int x = 0; x < w; ++x)
                out[x] = (above[x] + 2 * row[x] + below[x]) / 4;
        });
    }
    return result;
}

// Neither smoothing nor a mean is led astray by what has no weight.
WeightedPlane smoothMeans(const WeightedPlane& plane)
{
    WeightedPlane result(smoothed(plane.values), smoothed(plane.weights));
    forEachPixel(plane.values.w, plane.values.h, [&](size_t i) {
        const float weight = result.weights.values[i];
        result.values.values[i] = weight > 0 ? result.values.values[i] / weight : 0;
    });
    return result;
}

// A value of the photo with its gradients, so that all are interpolated in one go.
struct Slope
{
    float values[4]; // along x, along y, the value, its weight
};

Scratch<Slope> slopes(const WeightedPlane& picture)
{
    const Plane& plane = picture.values;
    const int w = plane.w, h = plane.h;
    Scratch<Slope> result(size_t(w) * h);
    forEachRow(w, h, [&](int y) {
        const float *above = plane.row(std::max(y - 1, 0)), *row = plane.row(y),
                    *below = plane.row(std::min(y + 1, h - 1)), *weight = picture.weights.row(y);
        Slope* out = result.data() + ptrdiff_t(y) * w;
        for (int x = 0; x < w; ++x)
            out[x] = {(row[std::min(x + 1, w - 1)] - row[std::max(x - 1, 0)]) / 2, (below[x] - above[x]) / 2,
                      row[x], weight[x]};
    });
    return result;
}

// What least squares look for. Dark corners and a tone curve stay with the camera while the scene moves, so the
// light of two exposures also differs where they lie on one another. If only a move could explain that, there would
// be one: where the photo gets darker to the right, a step to the left makes up for it. So there may be more light
// everywhere, to the right, further down, and in bright places.
constexpr int moveUnknowns = 4; // a shift to the right and down, a zoom and a turn
constexpr int lightUnknowns = 4;

// A symmetric matrix, with the right side as its last column.
template <int count> struct Equations
{
    double m[count][count + 1] = {};

    void add(const float (&row)[count + 1], float weight)
    {
        for (int i = 0; i < count; ++i)
            for (int k = 0; k <= count; ++k)
                m[i][k] += weight * row[i] * row[k];
    }

    void operator+=(const Equations& more)
    {
        for (int i = 0; i < count; ++i)
            for (int k = 0; k <= count; ++k)
                m[i][k] += more.m[i][k];
    }

    void leaveOut(int unknown) // it stays 0
    {
        for (int i = 0; i < count; ++i)
            m[i][unknown] = m[unknown][i] = 0;
        m[unknown][count] = 0;
        m[unknown][unknown] = 1;
    }
};

// Gauss-Jordan elimination; false where the pictures tell too little of the move.
template <int count> bool solve(Equations<count> equations, double (&unknowns)[count])
{
    auto& m = equations.m;
    double least[count];
    for (int i = 0; i < count; ++i)
        least[i] = m[i][i] * 1e-6;
    for (int i = 0; i < count; ++i) {
        if (!(m[i][i] > least[i])) {
            if (i < moveUnknowns)
                return false;
            equations.leaveOut(i);
        }
        for (int row = 0; row < count; ++row)
            for (int k = count; row != i && k >= i; --k)
                m[row][k] -= m[row][i] / m[i][i] * m[i][k];
    }
    for (int i = 0; i < count; ++i)
        unknowns[i] = m[i][count] / m[i][i];
    return true;
}

} // namespace

struct PictureFit::Step
{
    int side;
    WeightedPlane reference;
    Scratch<Slope> photo;

    // Adds up what `add(sum, value, weight, here, armX, armY)` tells of each place in the inner 90 %: the
    // reference's value there, how much the place counts, what the photo shows, and the way there from the point
    // about which the photo is zoomed and turned, in squares.
    template <class Sum, class Add> Sum summed(const Placement& place, const Add& add) const
    {
        const int w = reference.values.w, h = reference.values.h, marginX = w / 20, marginY = h / 20;
        const auto stepX = float(place.zoom * std::cos(place.turn)),
                   stepY = float(place.zoom * std::sin(place.turn));
        const Scratch<Sum> rows(h); // so that the result does not depend on the number of threads
        forEachRow(w * 16, h - 2 * marginY, [&](int row) {
            const int y = row + marginY;
            const float *values = reference.values.row(y), *weights = reference.weights.row(y);
            // Smoothing has left the middle of a square a round number.
            const auto [sourceX, sourceY] = place.source(0.5 * side, (y + 0.5) * side);
            const auto x0 = float(sourceX / side - 0.5), y0 = float(sourceY / side - 0.5);
            const auto armX = float((sourceX - place.w / 2. - place.x) / side),
                       armY = float((sourceY - place.h / 2. - place.y) / side);
            Sum sum{};
            for (int x = marginX; x < w - marginX; ++x) {
                const float dx = x * stepX, dy = x * stepY, px = x0 + dx, py = y0 + dy;
                if (!(px >= 0 && px < w - 1 && py >= 0 && py < h - 1))
                    continue;
                const int ix = int(px), iy = int(py);
                const float tx = px - ix, ty = py - iy;
                const Slope *p = photo.data() + ptrdiff_t(iy) * w + ix, *q = p + w;
                const float shares[4] = {(1 - tx) * (1 - ty), tx * (1 - ty), (1 - tx) * ty, tx * ty};
                Slope here;
                for (int k = 0; k < 4; ++k)
                    here.values[k] = shares[0] * p[0].values[k] + shares[1] * p[1].values[k] +
                                     shares[2] * q[0].values[k] + shares[3] * q[1].values[k];
                add(sum, values[x], weights[x] * here.values[3], here, armX + dx, armY + dy);
            }
            rows[y] = sum;
        });
        Sum total{};
        for (int y = marginY; y < h - marginY; ++y)
            total += rows[y];
        return total;
    }
};

double distance(const Placement& a, const Placement& b)
{
    double most = 0;
    for (const int x : {0, a.w})
        for (const int y : {0, a.h}) {
            const auto [ax, ay] = a.source(x, y);
            const auto [bx, by] = b.source(x, y);
            most = std::max(most, std::hypot(ax - bx, ay - by));
        }
    return most;
}

void Comparison::operator+=(const Comparison& more)
{
    weight += more.weight;
    reference += more.reference;
    photo += more.photo;
    referenceSquared += more.referenceSquared;
    photoSquared += more.photoSquared;
    product += more.product;
}

double Comparison::unexplained() const
{
    return weight * (referenceSquared / reference / reference - 2 * product / reference / photo +
                     photoSquared / photo / photo);
}

double Comparison::agreement() const
{
    const double variance = weight * referenceSquared / reference / reference - 1;
    return 1 - unexplained() / variance;
}

double Comparison::correlation() const
{
    const double common = std::max(0., product - reference * photo / weight);
    return common /
           std::sqrt((referenceSquared - reference * reference / weight) * (photoSquared - photo * photo / weight));
}

PictureFit::PictureFit(WeightedPlane reference, WeightedPlane photo, int side, int coarsestSide)
{
    constexpr int fewest = 24; // squares along a side
    while (std::min(reference.values.w, reference.values.h) >= fewest) {
        const WeightedPlane smooth = smoothMeans(photo);
        m_Steps.push_back({side, smoothMeans(reference), slopes(smooth)});
        side *= 2;
        if (side > coarsestSide)
            break;
        reference = {halved(reference.values), halved(reference.weights)};
        photo = {halved(photo.values), halved(photo.weights)};
    }
}

PictureFit::PictureFit(PictureFit&&) noexcept = default;
PictureFit::~PictureFit() = default;

std::optional<Placement> PictureFit::adjusted(Placement start, Moves moves, double exposure) const
{
    return fitted<moveUnknowns>(start, moves, exposure);
}

std::optional<Placement> PictureFit::adjustedWithTheirLight(Placement start, Moves moves, double exposure) const
{
    return fitted<moveUnknowns + lightUnknowns>(start, moves, exposure);
}

template <int count>
std::optional<Placement> PictureFit::fitted(Placement place, Moves moves, double exposure) const
{
    const auto scale = float(1 / exposure);
    const bool allowed[moveUnknowns] = {moves.shift, moves.shift, moves.zoom, moves.turn};
    for (auto step = m_Steps.rbegin(); step != m_Steps.rend(); ++step)
        for (int round = 0; round < 10; ++round) {
            auto equations = step->summed<Equations<count>>(place, [=](Equations<count>& sum, float value,
                                                                       float weight, const Slope& here, float armX,
                                                                       float armY) {
                // How the photo changes with a step to the right, a step down, a larger zoom and turn.
                const float alongX = here.values[0] * scale, alongY = here.values[1] * scale;
                const float zoom = alongX * armX + alongY * armY, turn = alongY * armX - alongX * armY;
                const float left = value - here.values[2] * scale;
                if constexpr (count == moveUnknowns) {
                    sum.add({alongX, alongY, zoom, turn, left}, weight);
                } else {
                    // At the border of what is known, a mean leans to the known side, and that border isn't the
                    // same in both. So places without it count most.
                    const float inside = weight * weight * weight * weight;
                    sum.add({alongX, alongY, zoom, turn, value, value * armX, value * armY, value * value, left},
                            inside * inside);
                }
            });
            for (int i = 0; i < moveUnknowns; ++i)
                if (!allowed[i])
                    equations.leaveOut(i);
            double change[count];
            if (!solve(equations, change))
                return {};
            const Placement before = place;
            place.x += change[0] * step->side;
            place.y += change[1] * step->side;
            place.zoom *= 1 + change[2];
            place.turn += change[3];
            if (distance(before, place) < 0.002)
                break;
        }
    return place;
}

Comparison PictureFit::compared(const Placement& place) const
{
    if (m_Steps.empty())
        return {};
    const Step& finest = m_Steps.front();
    auto sum = finest.summed<Comparison>(
        place, [](Comparison& sum, double value, double weight, const Slope& here, float, float) {
            const double photo = here.values[2];
            sum += {0,
                    weight,
                    weight * value,
                    weight * photo,
                    weight * value * value,
                    weight * photo * photo,
                    weight * value * photo};
        });
    const int w = finest.reference.values.w, h = finest.reference.values.h;
    sum.share = sum.weight / (double(w - w / 20 * 2) * (h - h / 20 * 2));
    return sum;
}
