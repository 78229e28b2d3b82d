/*
 * Solves natural cubic splines and evaluates them at one point, into a table, or from coefficients
 * stored in an operator's record. The knots and heights are filled in first, solve derives the
 * other coefficients, and a value then comes from the piece whose knot is the last one not above
 * x. Curves of six points have fixed outer knots, so the x of their first and last point is
 * accepted but not used. Nothing is kept between calls.
 */
#include "core/spline.h"

#include "core/colour.h"

#include <algorithm>
#include <ranges>

namespace {

// Sizes arrays on the stack: the five rows of such a spline take 10'000 bytes, and solve adds
// three more rows.
constexpr int maxKnots = 500;

// From a knot on, the curve is ((d t + c) t + b) t + a, t being the distance from the knot. From the last knot on
// it stays at a.
template <int size> struct Pieces
{
    float knot[size], a[size], b[size], c[size], d[size];

    // Does not check that x belongs to the piece. Left of the first knot, piece 0 is simply
    // continued with a negative t.
    float value(int piece, float x) const
    {
        const float t = x - knot[piece];
        return ((d[piece] * t + c[piece]) * t + b[piece]) * t + a[piece];
    }
};

// The natural cubic spline through n points: finds b, c and d from the knots and a.
template <int size> void solve(Pieces<size>& s, int n)
{
    // Elimination for a system with three diagonals: a forward pass fills upper and z, a backward
    // pass finds c and from it b and d. Knots must ascend. With n = 1 both loops are skipped and a
    // constant remains.
    float width[size], upper[size], z[size];
    for (int i = 0; i + 1 < n; ++i) {
        width[i] = s.knot[i + 1] - s.knot[i];
        if (width[i] == 0)
            width[i] = 0.001f; // two points above each other
    }
    // c is half the second derivative, which a natural spline has as zero at both ends: hence
    // these zeros, and that of c[n - 1] below.
    upper[0] = z[0] = 0;
    for (int i = 1; i + 1 < n; ++i) {
        const float both = s.knot[i + 1] - s.knot[i - 1];
        // Three times the slope after the knot minus the slope before it, over one denominator.
        // Knots 0, 1, 2 with heights 0, 1, 0 give -6; lower is then 4 and c[1] becomes -1.5.
        const float bend =
            3 * (s.a[i + 1] * width[i - 1] - s.a[i] * both + s.a[i - 1] * width[i]) / (width[i] * width[i - 1]);
        float lower = 2 * both - width[i - 1] * upper[i - 1];
        if (lower == 0)
            lower = 0.001f;
        upper[i] = width[i] / lower;
        z[i] = (bend - width[i - 1] * z[i - 1]) / lower;
    }
    s.b[n - 1] = s.c[n - 1] = s.d[n - 1] = 0;
    // Runs backwards because each c needs the one to its right. In the example above, piece 0 gets
    // b = 1.5 and d = -0.5, which reaches height 1 at t = 1.
    for (int i = n - 2; i >= 0; --i) {
        s.c[i] = z[i] - upper[i] * s.c[i + 1];
        s.b[i] = (s.a[i + 1] - s.a[i]) / width[i] - width[i] * (s.c[i + 1] + 2 * s.c[i]) / 3;
        s.d[i] = (s.c[i + 1] - s.c[i]) / (3 * width[i]);
    }
}

// A user's curve. Its ends lie just outside 0..1, wherever the user left the first and last point.
using Curve = Pieces<6>;

Curve solveCurve(float x2, float x3, float x4, float x5, const float (&y)[6])
{
    Curve curve = {{-0.01f, x2, x3, x4, x5, 1.01f}, {}, {}, {}, {}};
    std::copy_n(y, 6, curve.a);
    solve(curve, 6);
    return curve;
}

bool isFlat(const float (&y)[6])
{
    return std::all_of(y, y + 6, [&](float each) { return each == y[0]; });
}

// Works from the last piece to the first: each takes the entries from its knot on and leaves those
// before it to the next. Entry i stands for x = i / 65535, and the table is indexed by i, not by i
// - start.
void fillTable(int start, int end, float* table, const Curve& curve)
{
    const auto position = [](int i) { return float(i) * (1 / 65535.0f); };
    for (int piece = 5; piece >= 0 && start < end; --piece) {
        // The search relies on positions that ascend with i. For a knot at 0.5 it finds 32768, the
        // first entry not below it. Piece 0 takes all that is left, even entries before its knot.
        const int first =
            piece == 0 ? start : *std::ranges::partition_point(std::views::iota(start, end), [&](int i) {
                return !(position(i) >= curve.knot[piece]);
            });
        for (int i = first; i < end; ++i)
            table[i] = clamp01(curve.value(piece, position(i)));
        end = first;
    }
}

} // namespace

float MP_cubicSpline(float x, float, float x2, float x3, float x4, float x5, float, float y1, float y2, float y3,
                     float y4, float y5, float y6, int clamp)
{
    const float y[6] = {y1, y2, y3, y4, y5, y6};
    if (isFlat(y))
        return y1;
    const Curve curve = solveCurve(x2, x3, x4, x5, y);
    int piece = 5;
    // Written as a negation so that an x that is not a number ends at piece 0 instead of staying
    // at the last.
    while (piece > 0 && !(x >= curve.knot[piece]))
        --piece;
    const float value = curve.value(piece, x);
    return clamp ? clamp01(value) : value;
}

void MP_cubicSplineTable(int start, int end, float* table, float, float x2, float x3, float x4, float x5, float,
                         float y1, float y2, float y3, float y4, float y5, float y6)
{
    const float y[6] = {y1, y2, y3, y4, y5, y6};
    if (isFlat(y))
        std::fill(table + start, table + std::max(start, end), y1);
    else
        fillTable(start, end, table, solveCurve(x2, x3, x4, x5, y));
}

void curveTable(const float* p, float* table)
{
    MP_cubicSplineTable(0, 65536, table, p[0], p[2], p[4], p[6], p[8], p[10], p[1], p[3], p[5], p[7], p[9], p[11]);
}

void MP_calcSplineCoefficients(float xlow, float xhigh, int count, float* out, int n, const float* xs,
                               const float* ys)
{
    // Refused input leaves out untouched. Otherwise out must hold count + 1 values, so a count of
    // 0 still writes one, at xlow.
    if (n < 1 || n > maxKnots || count < 0)
        return;
    Pieces<maxKnots> spline;
    std::copy_n(xs, n, spline.knot);
    std::copy_n(ys, n, spline.a);
    solve(spline, n);
    const float step = count > 0 ? (xhigh - xlow) / float(count) : 0;
    float x = xlow;
    for (int k = 0, piece = 0; k <= count; ++k, x += step) {
        // The piece only moves forward, which is enough as long as xlow is not above xhigh.
        while (piece + 1 < n && x >= spline.knot[piece + 1])
            ++piece;
        out[k] = std::max(spline.value(piece, x), 0.0f);
    }
}

void MP_prepareSplineCoefficients(float, float x2, float x3, float x4, float x5, float, float y1, float y2,
                                  float y3, float y4, float y5, float y6, MP_Params* params)
{
    const Curve curve = solveCurve(x2, x3, x4, x5, {y1, y2, y3, y4, y5, y6});
    // Rows in the record have seven places and the pieces use 1 to 6; place 0 gets a filler that
    // MP_cubicSplineFromCoefficients does not read.
    const auto store = [](float(&row)[7], float filler, const float(&values)[6]) {
        row[0] = filler;
        std::copy_n(values, 6, row + 1);
    };
    store(params->xp, -0.02f, curve.knot);
    store(params->a, 0, curve.a);
    store(params->b, 0, curve.b);
    store(params->c, 0, curve.c);
    store(params->d, 0, curve.d);
}

float MP_cubicSplineFromCoefficients(float x, const MP_Params* params)
{
    int piece = 1;
    // The last knot that x has reached wins, so the knots must ascend. An x before the second knot
    // stays with piece 1.
    for (int i = 2; i <= 6; ++i)
        if (x >= params->xp[i])
            piece = i;
    const float t = x - params->xp[piece];
    return clamp01(((params->d[piece] * t + params->c[piece]) * t + params->b[piece]) * t + params->a[piece]);
}
