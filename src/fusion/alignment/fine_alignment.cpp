#include "fusion/alignment/fine_alignment.h"

#include "core/align_presets.h"
#include "core/row_bands.h"
#include "core/scratch.h"
#include "core/vectorised.h"
#include "fusion/alignment/brightness.h"
#include "fusion/alignment/plain_ground.h"

#include <algorithm>
#include <cmath>
#include <numeric>
#include <optional>
#include <vector>

namespace {

struct Plane
{
    int w = 0, h = 0;
    Scratch<float> values;

    Plane(int width, int height) : w(width), h(height), values(size_t(width) * height) {}
    float* row(int y) const { return values.data() + ptrdiff_t(y) * w; }
};

template <class T> VECTORISED void addRow(const T* __restrict row, int count, float* __restrict sum)
{
    for (int x = 0; x < count; ++x)
        sum[x] += row[x];
}

// Each value is the mean of a square of `factor` x `factor` values.
template <class T> Plane reduced(const T* values, int w, int h, int factor)
{
    Plane plane(w / factor, h / factor);
    forRows(
        plane.h,
        [&](int first, int end) {
            const Scratch<float> sum(w);
            for (int y = first; y < end; ++y) {
                std::fill_n(sum.data(), w, 0.f);
                for (int i = 0; i < factor; ++i)
                    addRow(values + (ptrdiff_t(y) * factor + i) * w, w, sum.data());
                for (int x = 0; x < plane.w; ++x)
                    plane.row(y)[x] =
                        std::accumulate(&sum[x * factor], &sum[x * factor] + factor, 0.f) / float(factor * factor);
            }
        },
        w * factor);
    return plane;
}

// How far the light differs from that of the ground, in units of what the photo shows before it.
Plane reducedLight(const uint16_t* image, int w, int h, const Ground& ground, int factor)
{
    const Brightness brightness;
    Plane plane(w / factor, h / factor);
    forEachRow(w * factor, plane.h, [&](int y) {
        for (int x = 0; x < plane.w; ++x) {
            float sum = 0;
            for (int i = 0; i < factor; ++i) {
                const uint16_t* const pixel = image + ((ptrdiff_t(y) * factor + i) * w + x * factor) * 3;
                for (int j = 0; j < factor; ++j)
                    sum += lightOf(brightness(pixel + j * 3));
            }
            plane.row(y)[x] = float((sum / (factor * factor) - ground.light) / ground.subject);
        }
    });
    return plane;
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

// A value of the photo's map with its gradients, so that all are interpolated in one go.
struct Slope
{
    float values[4]; // along x, along y, the value, nothing
};

Scratch<Slope> slopes(const Plane& plane)
{
    const int w = plane.w, h = plane.h;
    Scratch<Slope> result(size_t(w) * h);
    forEachRow(w, h, [&](int y) {
        const float *above = plane.row(std::max(y - 1, 0)), *row = plane.row(y),
                    *below = plane.row(std::min(y + 1, h - 1));
        Slope* out = result.data() + ptrdiff_t(y) * w;
        for (int x = 0; x < w; ++x)
            out[x] = {(row[std::min(x + 1, w - 1)] - row[std::max(x - 1, 0)]) / 2, (below[x] - above[x]) / 2,
                      row[x], 0};
    });
    return result;
}

// Least squares for three unknowns: a symmetric matrix, with the right side as its last column.
struct Equations
{
    double m[3][4] = {};
};

bool solve(Equations equations, double (&unknowns)[3])
{
    auto& m = equations.m;
    const double least[3] = {m[0][0] * 1e-6, m[1][1] * 1e-6, m[2][2] * 1e-6};
    for (int i = 0; i < 3; ++i) {
        if (!(m[i][i] > least[i]))
            return false;
        for (int row = 0; row < 3; ++row)
            for (int k = 3; row != i && k >= i; --k)
                m[row][k] -= m[row][i] / m[i][i] * m[i][k];
    }
    for (int i = 0; i < 3; ++i)
        unknowns[i] = m[i][3] / m[i][i];
    return true;
}

// One row of the reference against the photo's map, whose positions start at (px, py) and grow by (stepX, stepY).
// `armX` and `armY` lead there from the point about which the photo is zoomed or turned.
struct Track
{
    float px, py, stepX, stepY, armX, armY;
};

void compareRow(const float* reference, int from, int to, const Slope* photo, int w, int h, const Track& track,
                Adjust what, float (&sum)[3][4])
{
    for (int x = from; x < to; ++x) {
        const float dx = x * track.stepX, dy = x * track.stepY, px = track.px + dx, py = track.py + dy;
        if (!(px >= 0 && px < w - 1 && py >= 0 && py < h - 1))
            continue;
        const int ix = int(px), iy = int(py);
        const float tx = px - ix, ty = py - iy;
        const Slope *p = photo + ptrdiff_t(iy) * w + ix, *q = p + w;
        const float weights[4] = {(1 - tx) * (1 - ty), tx * (1 - ty), (1 - tx) * ty, tx * ty};
        float here[4];
        for (int k = 0; k < 4; ++k)
            here[k] = weights[0] * p[0].values[k] + weights[1] * p[1].values[k] + weights[2] * q[0].values[k] +
                      weights[3] * q[1].values[k];

        // How the value changes with a step to the right, a step down, and a larger zoom or turn.
        const float armX = track.armX + dx, armY = track.armY + dy;
        const float change[3] = {here[0], here[1],
                                 what == Adjust::Zoom ? here[0] * armX + here[1] * armY
                                                      : here[1] * armX - here[0] * armY};
        const float row[4] = {change[0], change[1], change[2], reference[x] - here[2]};
        for (int j = 0; j < 3; ++j)
            for (int k = 0; k < 4; ++k)
                sum[j][k] += change[j] * row[k];
    }
}

// The photo as placed against the reference, over the inner 90 %. Each row has its own sums, so that the result
// does not depend on the number of threads. Lengths are in pixels of the reduced maps.
Equations compare(const Plane& reference, const Scratch<Slope>& photo, const Placement& placement, Adjust what,
                  int factor)
{
    const int w = reference.w, h = reference.h, marginX = w / 20, marginY = h / 20;
    struct Sum
    {
        float m[3][4];
    };
    const Scratch<Sum> rows(h);
    forEachRow(w * 16, h, [&](int y) {
        rows[y] = {};
        if (y < marginY || y >= h - marginY)
            return;
        // Blurring has moved the maps by half a pixel, so the centre of a square is a round number.
        const auto [x0, y0] = placement.source(0.5 * factor, (y + 0.5) * factor);
        const Track track{float(x0 / factor - 0.5),
                          float(y0 / factor - 0.5),
                          float(placement.zoom * std::cos(placement.turn)),
                          float(placement.zoom * std::sin(placement.turn)),
                          float((x0 - placement.w / 2. - placement.x) / factor),
                          float((y0 - placement.h / 2. - placement.y) / factor)};
        compareRow(reference.row(y), marginX, w - marginX, photo.data(), w, h, track, what, rows[y].m);
    });
    Equations total;
    for (const Sum* row = rows.data(); row != rows.data() + h; ++row)
        for (int j = 0; j < 3; ++j)
            for (int k = 0; k < 4; ++k)
                total.m[j][k] += row->m[j][k];
    if (what == Adjust::Shift) { // the third unknown stays 0
        auto& m = total.m;
        m[0][2] = m[1][2] = m[2][0] = m[2][1] = m[2][3] = 0;
        m[2][2] = 1;
    }
    return total;
}

// How far the corners lie apart, at most.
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

struct Reduction
{
    int factor;
    Plane reference, photo;
};

int finestReduction(int w, int h)
{
    return size_t(w) * h < 1000000 ? 2 : 4;
}

// Gauss-Newton steps, from coarse to fine, so that each starts within reach of its answer. There is none where the
// planes tell too little.
std::optional<Placement> adjusted(Reduction finest, int coarsest, Placement best, Adjust what)
{
    std::vector<Reduction> reductions;
    reductions.push_back(std::move(finest));
    const auto halved = [](const Plane& plane) { return reduced(plane.values.data(), plane.w, plane.h, 2); };
    while (reductions.back().factor < coarsest) {
        const auto& [factor, finerReference, finerPhoto] = reductions.back();
        reductions.push_back({factor * 2, halved(finerReference), halved(finerPhoto)});
    }

    for (auto step = reductions.rbegin(); step != reductions.rend(); ++step) {
        if (std::min(step->reference.w, step->reference.h) < 24)
            continue;
        const Plane target = smoothed(step->reference);
        const Scratch<Slope> photo = slopes(smoothed(step->photo));
        for (int round = 0; round < 10; ++round) {
            double change[3];
            if (!solve(compare(target, photo, best, what, step->factor), change))
                return {};
            const Placement before = best;
            best.x += change[0] * step->factor;
            best.y += change[1] * step->factor;
            if (what == Adjust::Zoom)
                best.zoom *= 1 + change[2];
            else if (what == Adjust::Turn)
                best.turn += change[2];
            if (distance(before, best) < 0.002)
                break;
        }
    }
    return best;
}

// The share of the master's light that the photo explains.
float agreement(const Plane& master, const Plane& photo)
{
    double light = 0, unexplained = 0;
    for (int y = master.h / 20; y < master.h - master.h / 20; ++y)
        for (int x = master.w / 20; x < master.w - master.w / 20; ++x) {
            const double there = master.row(y)[x], here = photo.row(y)[x];
            light += there * there;
            unexplained += (there - here) * (there - here);
        }
    return light > 0 ? float(1 - unexplained / light) : 0;
}

} // namespace

Placement fineAligned(const uint8_t* reference, const uint8_t* levels, const Placement& found, Adjust what)
{
    const int w = found.w, h = found.h, finest = finestReduction(w, h);
    const std::optional<Placement> best =
        adjusted({finest, reduced(reference, w, h, finest), reduced(levels, w, h, finest)}, 16, found, what);
    return best && distance(found, *best) <= 0.01 * std::max(w, h) ? *best : found;
}

AlignOutcome alignByLight(const AlignJob& job, const uint16_t* master, Adjust what)
{
    // For less a photo isn't drawn anew, which softens it a little.
    constexpr double leastMove = 1;    // pixels, at a corner
    constexpr float leastGain = 0.02f; // of what the photo doesn't explain where it lies
    const int w = job.w, h = job.h, finest = finestReduction(w, h);
    int coarsest = 16;
    while (std::min(w, h) / coarsest >= 64)
        coarsest *= 2;
    AlignOutcome outcome{ALIGN_NOTHING_BETTER, {0, 0, w, h}};
    try {
        const Ground mastersGround = groundOf(master, w, h), ground = groundOf(job.image, w, h);
        if (mastersGround.subject == 0 || ground.subject == 0)
            return outcome;
        Plane target = reducedLight(master, w, h, mastersGround, finest);
        Plane photo = reducedLight(job.image, w, h, ground, finest);
        const Plane smoothTarget = smoothed(target);
        outcome.before = outcome.after = agreement(smoothTarget, smoothed(photo));
        const Placement here{w, h};
        const std::optional<Placement> place =
            adjusted({finest, std::move(target), std::move(photo)}, coarsest, here, what);
        if (!place)
            return outcome;
        if (distance(here, *place) < leastMove) {
            outcome.result = ALIGN_FITS;
            return outcome;
        }

        const Scratch<uint16_t> moved(size_t(w) * h * 3);
        drawPlaced(*place, job.image, job.interpolation, moved.data());
        outcome.after = agreement(smoothTarget, smoothed(reducedLight(moved.data(), w, h, ground, finest)));
        if (outcome.after - outcome.before > leastGain * (1 - outcome.before) &&
            outcome.after >= alignPreset().minimumScore) {
            std::copy_n(moved.data(), size_t(w) * h * 3, job.image);
            outcome.covered = coveredPart(*place);
            outcome.result = ALIGN_MOVED;
        }
    } catch (const std::bad_alloc&) {
        outcome.result = ALIGN_NO_MEMORY;
    }
    return outcome;
}

AlignOutcome alignPlaced(const AlignJob& job, Adjust what,
                         const std::function<Placement(const uint8_t* levels)>& search)
{
    Placement placement;
    AlignOutcome outcome = alignPhoto(job, false, [&](const uint8_t* levels, uint16_t* moved) {
        placement = search(levels);
        if (placement.zoom == 1 && placement.turn == 0)
            return false;
        placement = fineAligned(job.reference, levels, placement, what);
        drawPlaced(placement, job.image, job.interpolation, moved);
        return true;
    });
    if (outcome.result == ALIGN_MOVED)
        outcome.covered = coveredPart(placement);
    return outcome;
}
