/*
 * Refines a placement that a search has found to fractions of a pixel, by repeated least squares
 * fits of shift and zoom, or shift and turn. fineAligned reduces and smooths both maps, at first
 * strongly, then less. In each round compare gathers the equations for the present placement,
 * solve turns them into a step, and the placement moves by it. The result of a coarse size is the
 * start for the next finer one. If the fit fails or strays too far, the placement found by the
 * search is returned as it was.
 */
#include "fusion/fine_alignment.h"

#include "core/row_bands.h"
#include "core/scratch.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace {

// A map of floats that owns its memory, row after row without gaps. row does not check y, so
// callers clamp it.
struct Plane
{
    int w = 0, h = 0;
    Scratch<float> values;

    Plane(int width, int height) : w(width), h(height), values(size_t(width) * height) {}
    float* row(int y) const { return values.data() + ptrdiff_t(y) * w; }
};

// Each value is the mean of a square of `factor` x `factor` values.
template <class T> Plane reduced(const T* values, int w, int h, int factor)
{
    // Columns and rows that do not fill a whole square are dropped: 1000 pixels by 16 give 62
    // values, and the last 8 pixels are not read.
    Plane plane(w / factor, h / factor);
    forRows(
        plane.h,
        [&](int first, int end) {
            for (int y = first; y < end; ++y)
                for (int x = 0; x < plane.w; ++x) {
                    float sum = 0;
                    for (int j = 0; j < factor; ++j)
                        for (int i = 0; i < factor; ++i)
                            sum += values[(ptrdiff_t(y) * factor + j) * w + ptrdiff_t(x) * factor + i];
                    plane.row(y)[x] = sum / float(factor * factor);
                }
        },
        w * factor);
    return plane;
}

// 1-2-1 in both directions, twice.
Plane smoothed(const Plane& plane)
{
    const int w = plane.w, h = plane.h;
    // The sums across need a plane of their own, because each row of the result reads the rows
    // above and below. The second pass can read `result` and write to it again, as `across` is
    // complete by then. Away from the edges, both passes together weigh 1-4-6-4-1.
    Plane across(w, h), result(w, h);
    const Plane* in = &plane;
    for (int pass = 0; pass < 2; ++pass, in = &result) {
        forRows(
            h,
            [&](int first, int end) {
                for (int y = first; y < end; ++y) {
                    const float* row = in->row(y);
                    float* out = across.row(y);
                    for (int x = 0; x < w; ++x)
                        out[x] = (row[std::max(x - 1, 0)] + 2 * row[x] + row[std::min(x + 1, w - 1)]) / 4;
                }
            },
            w);
        forRows(
            h,
            [&](int first, int end) {
                for (int y = first; y < end; ++y) {
                    const float *above = across.row(std::max(y - 1, 0)), *row = across.row(y),
                                *below = across.row(std::min(y + 1, h - 1));
                    float* out = result.row(y);
                    for (int x = 0; x < w; ++x)
                        out[x] = (above[x] + 2 * row[x] + below[x]) / 4;
                }
            },
            w);
    }
    return result;
}

// The photo's map with its gradients, so that all three are interpolated in one go.
struct Slope
{
    // `unused` fills the struct up to four floats of equal size.
    float value, alongX, alongY, unused;
};

Scratch<Slope> slopes(const Plane& plane)
{
    const int w = plane.w, h = plane.h;
    Scratch<Slope> result(size_t(w) * h);
    forRows(
        h,
        [&](int first, int end) {
            for (int y = first; y < end; ++y) {
                const float *above = plane.row(std::max(y - 1, 0)), *row = plane.row(y),
                            *below = plane.row(std::min(y + 1, h - 1));
                Slope* out = result.data() + ptrdiff_t(y) * w;
                // Half the difference of the two neighbours, so the slope is per reduced pixel. At
                // the edge the pixel stands in for its missing neighbour, which halves the slope
                // there.
                for (int x = 0; x < w; ++x)
                    out[x] = {row[x], (row[std::min(x + 1, w - 1)] - row[std::max(x - 1, 0)]) / 2,
                              (below[x] - above[x]) / 2, 0};
            }
        },
        w);
    return result;
}

// The normal equations of the least squares fit for three unknowns: the symmetric matrix by its upper half, and the
// right side.
using Equations = std::array<double, 9>;

using Step = std::array<double, 3>; // x, y, zoom or turn

bool solve(const Equations& e, Step& step)
{
    const auto [xx, xy, xz, yy, yz, zz, x, y, z] = e;
    // The inverse of a symmetric matrix by its cofactors; a, b and c are those of the first row
    // and also give the determinant.
    const double a = yy * zz - yz * yz, b = xz * yz - xy * zz, c = xy * yz - xz * yy;
    const double determinant = xx * a + xy * b + xz * c;
    // Compared with the product of the diagonal, so the test does not depend on the contrast of
    // the maps. It fails if the maps do not settle all three unknowns, as with an even area, where
    // all sums are 0. Written with a negation, it turns down NaN too.
    if (!(determinant > 1e-9 * xx * yy * zz))
        return false;
    step = {(a * x + b * y + c * z) / determinant,
            (b * x + (xx * zz - xz * xz) * y + (xy * xz - xx * yz) * z) / determinant,
            (c * x + (xy * xz - xx * yz) * y + (xx * yy - xy * xy) * z) / determinant};
    return true;
}

// Compares the reference with the photo's map as placed, over the inner 90 %. Each row has its own sums, so that
// the result does not depend on the number of threads.
Equations compare(const Plane& reference, const Scratch<Slope>& photo, const Placement& placement, Adjust what,
                  int factor)
{
    const int w = reference.w, h = reference.h, marginX = w / 20, marginY = h / 20;
    Scratch<Equations> rows(h);
    forRows(
        h,
        [&](int first, int end) {
            for (int y = first; y < end; ++y) {
                Equations sum{};
                // Blurring has moved the maps by half a pixel, so the centre of a square is a round number.
                const auto [x0, y0] = placement.source(0.5 * factor, (y + 0.5) * factor);
                const double c = placement.zoom * std::cos(placement.turn),
                             s = placement.zoom * std::sin(placement.turn);
                const bool inner = y >= marginY && y < h - marginY;
                // Rows in the margin start at w, so their loop is empty and their sums stay 0.
                for (int x = inner ? marginX : w; x < w - marginX; ++x) {
                    const double sourceX = x0 + c * x * factor, sourceY = y0 + s * x * factor;
                    // From full pixels back to an index in the reduced map. With factor 4 and
                    // nothing moved, x = 2 has its centre at 2 + 2 * 4 = 10, and 10 / 4 - 0.5 is 2
                    // again.
                    const float px = float(sourceX / factor - 0.5), py = float(sourceY / factor - 0.5);
                    // The right and lower neighbours are read as well, so the last column and row
                    // cannot be a start.
                    if (!(px >= 0 && px < w - 1 && py >= 0 && py < h - 1))
                        continue;
                    const int ix = int(px), iy = int(py);
                    const float tx = px - ix, ty = py - iy;
                    const Slope *p = photo.data() + ptrdiff_t(iy) * w + ix, *q = p + w;
                    const float w0 = (1 - tx) * (1 - ty), w1 = tx * (1 - ty), w2 = (1 - tx) * ty, w3 = tx * ty;
                    const float value = w0 * p[0].value + w1 * p[1].value + w2 * q[0].value + w3 * q[1].value;
                    const float gx = w0 * p[0].alongX + w1 * p[1].alongX + w2 * q[0].alongX + w3 * q[1].alongX;
                    const float gy = w0 * p[0].alongY + w1 * p[1].alongY + w2 * q[0].alongY + w3 * q[1].alongY;

                    // How far zoom or turn moves this position, in full pixels.
                    const float dx = float(sourceX - placement.w / 2. - placement.x);
                    const float dy = float(sourceY - placement.h / 2. - placement.y);
                    // The slope along the third unknown. A zoom larger by a share t moves the
                    // position by t * (dx, dy), a turn by t moves it by t * (-dy, dx); each is
                    // multiplied with the gradient.
                    const float gz = what == Adjust::Zoom ? gx * dx + gy * dy : gy * dx - gx * dy;
                    // An error of 2 on a slope of 4 is half a reduced pixel. With factor 8 that is
                    // 2 * 8 / 4 = 4 full pixels, the unit of the step.
                    const float error = (reference.row(y)[x] - value) * factor; // gradients are per reduced pixel
                    sum[0] += gx * gx, sum[1] += gx * gy, sum[2] += gx * gz, sum[3] += gy * gy, sum[4] += gy * gz;
                    sum[5] += gz * gz, sum[6] += gx * error, sum[7] += gy * error, sum[8] += gz * error;
                }
                rows[y] = sum;
            }
        },
        w * 16);
    // Added in the order of the rows, since the rounding of a sum depends on its order.
    Equations total{};
    for (int y = 0; y < h; ++y)
        for (int i = 0; i < 9; ++i)
            total[i] += rows[y][i];
    return total;
}

// How far the corners lie apart, at most.
double distance(const Placement& a, const Placement& b)
{
    // The corners are enough: the difference of two such placements changes evenly over the
    // picture, so it is largest at a corner.
    double most = 0;
    for (const int x : {0, a.w})
        for (const int y : {0, a.h}) {
            const auto [ax, ay] = a.source(x, y);
            const auto [bx, by] = b.source(x, y);
            most = std::max(most, std::hypot(ax - bx, ay - by));
        }
    return most;
}

} // namespace

// Expects `found` to be near the answer already, because the slopes tell only about the close
// surroundings. `what` decides whether zoom or turn is fitted; the other one stays as found.
Placement fineAligned(const uint8_t* reference, const uint8_t* levels, const Placement& found, Adjust what)
{
    const int w = found.w, h = found.h;
    const int finest = size_t(w) * h < 1000000 ? 2 : 4;
    Placement best = found;
    // From coarse to fine, so that each step starts within reach of its answer.
    for (int factor = 16; factor >= finest; factor /= 2) {
        // Too few values would be left for a fit. A height of 300 skips factor 16, which leaves 18
        // rows, and begins with 8, which leaves 37. If each factor is skipped, `found` comes back
        // unchanged.
        if (std::min(w, h) / factor < 24)
            continue;
        const Plane target = smoothed(reduced(reference, w, h, factor));
        // The maps are made once for each factor. The rounds change only the placement at which
        // compare reads them.
        const Scratch<Slope> photo = slopes(smoothed(reduced(levels, w, h, factor)));
        // The fit takes the map for a slanted plane around each position, which is only nearly so;
        // repeating it from the new place removes the rest.
        for (int round = 0; round < 10; ++round) {
            Step step;
            // Also gives up what coarser sizes have reached, so the caller gets either a full
            // refinement or its own placement.
            if (!solve(compare(target, photo, best, what, factor), step))
                return found;
            // Kept to measure the step. A turn is added as it is, but the step of the zoom is a
            // share of the present one: 0.001 at a zoom of 1.02 adds 0.00102.
            const Placement before = best;
            best.x += step[0];
            best.y += step[1];
            (what == Adjust::Zoom ? best.zoom : best.turn) += what == Adjust::Zoom ? step[2] * best.zoom : step[2];
            if (distance(before, best) < 0.002)
                break;
        }
    }
    // A fit that moves a corner by more than a hundredth of the longer side, 60 pixels of 6000,
    // has run away from the search's answer and is dropped.
    return distance(found, best) <= 0.01 * std::max(w, h) ? best : found;
}
