/*
 * Bends a photo by a grid of control points, each matched by itself against the master's level
 * map. MP_alignDetail() does its work inside alignPhoto(), which hands it the photo's blurred
 * levels: PointSearch finds a point's move by counting equal levels in a diamond around it,
 * ControlGrid evens the moves out, and drawBent() spreads them over the pixels between the points.
 * A move leads from a place in the master to the place in the photo from which its pixel is
 * fetched.
 */
#include "fusion/alignment/detail_alignment.h"

#include "core/align_presets.h"
#include "core/row_bands.h"
#include "core/samplers.h"

#include <algorithm>
#include <cmath>
#include <vector>

namespace {

struct Offset
{
    float x = 0, y = 0;
    bool operator==(const Offset&) const = default;
};

Offset operator+(Offset a, Offset b)
{
    return {a.x + b.x, a.y + b.y};
}
Offset operator-(Offset a, Offset b)
{
    return {a.x - b.x, a.y - b.y};
}
Offset operator*(float f, Offset a)
{
    return {f * a.x, f * a.y};
}

struct LevelMap
{
    const uint8_t* values;
    int w, h;

    // Beyond the border the edge goes on.
    uint8_t at(int x, int y) const
    {
        return values[ptrdiff_t(std::clamp(y, 0, h - 1)) * w + std::clamp(x, 0, w - 1)];
    }
};

// Control points spread evenly over the picture, the last column on its right border, and how far each one moves.
class ControlGrid
{
public:
    // There are as many rows as columns, whatever the picture's shape: 4000 x 3000 pixels at a
    // spacing of 64 give 54 of each. At least two are needed, since x() and y() divide by the size
    // minus one.
    ControlGrid(int w, int h, int spacing)
        : m_w(w), m_h(h),
          m_size(int(std::clamp(std::sqrt(double(w) * h / (double(spacing) * spacing) + 1), 2., 101.))),
          m_moves(size_t(m_size) * m_size)
    {
    }
    int size() const { return m_size; }
    float x(int column) const { return float(column) * m_w / (m_size - 1); }
    float y(int row) const { return std::min(float(row) * m_h / (m_size - 1), m_h - 1.f); }
    Offset& move(int row, int column) { return m_moves[row * m_size + column]; }
    const Offset& move(int row, int column) const { return m_moves[row * m_size + column]; }

    // A point follows its neighbours, so that single mistakes don't tear the picture.
    void smooth()
    {
        // The sums read a copy, else points already smoothed would flow into their neighbours.
        // Border points keep their moves.
        const ControlGrid before = *this;
        const float weights[3][3] = {{1, 2, 1}, {2, 8, 2}, {1, 2, 1}};
        for (int row = 1; row < m_size - 1; ++row)
            for (int column = 1; column < m_size - 1; ++column) {
                Offset sum;
                for (int j = -1; j <= 1; ++j)
                    for (int i = -1; i <= 1; ++i)
                        sum = sum + weights[j + 1][i + 1] * before.move(row + j, column + i);
                // The weights add up to 20. A lone point that moved by 10 among still neighbours
                // keeps 4.
                move(row, column) = 0.05f * sum;
            }
    }

private:
    int m_w, m_h, m_size;
    std::vector<Offset> m_moves;
};

using Samples = std::vector<std::vector<std::pair<int, int>>>; // offsets from a pixel, row by row

// Every fourth pixel of a diamond.
Samples diamond(int radius)
{
    Samples rows;
    for (int v = -radius; v <= radius; v += 4) {
        rows.emplace_back();
        const int half = radius - std::abs(v);
        for (int u = -half; u <= half; u += 4)
            rows.back().emplace_back(u, v);
    }
    return rows;
}

struct PointSearch
{
    LevelMap reference, photo;
    Samples surroundings;
    int samples = 0;                                   // how many these are
    int leastEqual = 0;                                // a place must have more equal samples than this
    int patience = alignPreset().detailIterationLimit; // rows of places that may be tried in vain

    // Where the photo shows what the reference shows at (cx, cy), within the given range.
    Offset find(int cx, int cy, int rangeX, int rangeY) const
    {
        // Stays zero when no place has more than `leastEqual` equal samples, so an unmatched point
        // doesn't move.
        Offset found;
        int best = leastEqual, inVain = 0;
        // Places are tried from the middle outwards and only a higher count replaces the best, so
        // of equally good places the first one tried stays. Full agreement ends the search.
        for (int iy = 0; iy <= 2 * rangeY && best < samples && inVain <= patience; ++iy) {
            const int before = best, y = cy + alternating(iy);
            for (int ix = 0; ix <= 2 * rangeX && best < samples; ++ix) {
                const int x = cx + alternating(ix);
                if (x < 0 || x >= photo.w || y < 0 || y >= photo.h || !isWorthwhile(cx, cy, x, y))
                    continue;
                // The last argument is the number of misses at which a place can no longer win: of
                // 18 samples with 16 equal so far, two misses are enough.
                const int equal = countEqual(cx, cy, x, y, samples - best);
                if (equal > best) {
                    best = equal;
                    found = {float(x - cx), float(y - cy)};
                }
            }
            inVain = best == before ? inVain + 1 : 0;
        }
        return found;
    }

private:
    // Five pixels rule most places out.
    bool isWorthwhile(int cx, int cy, int x, int y) const
    {
        for (const auto& [u, v] : {std::pair(0, -2), {-2, 0}, {0, 0}, {2, 0}, {0, 2}})
            if (reference.at(cx + u, cy + v) != photo.at(x + u, y + v))
                return false;
        return true;
    }

    int countEqual(int cx, int cy, int x, int y, int allowedMisses) const
    {
        int equal = 0, misses = 0;
        for (const auto& row : surroundings) {
            for (const auto& [u, v] : row)
                (reference.at(cx + u, cy + v) == photo.at(x + u, y + v) ? equal : misses)++;
            // A count cut short here is at most the best so far, so find() rejects it.
            if (misses >= allowedMisses)
                break;
        }
        return equal;
    }
};

void matchPoints(ControlGrid& grid, const PointSearch& search, int range)
{
    const int n = grid.size(), w = search.photo.w, h = search.photo.h;
    // A point may go at most a quarter of the mean spacing, so neighbours can't pass each other
    // and fold the picture. For 4000 x 3000 pixels and 54 points a side that is 18 across and 13
    // down.
    const int rangeX = std::min(range, w / n / 4), rangeY = std::min(range, h / n / 4);
    forEach(n, [&](int row) {
        for (int column = 0; column < n; ++column)
            grid.move(row, column) =
                search.find(int(grid.x(column)), int(grid.y(row)), column > 0 && column < n - 1 ? rangeX : 0,
                            row > 0 && row < n - 1 ? rangeY : 0);
    });
}

// A cell of the grid is two triangles, divided from its upper left to its lower right corner; within a triangle the
// pixels move evenly between those of its corners.
struct Cell
{
    Offset upperLeft, upperRight, lowerLeft, lowerRight;
    bool operator==(const Cell&) const = default;

    // Both formulas agree on the diagonal, where across equals down, so the triangles join without
    // a step. At across 1 and down 0 the first yields upperRight; at 1 and 1 the second yields
    // lowerRight.
    Offset moveAt(float across, float down) const // both 0..1
    {
        return across > down ? upperLeft + across * (upperRight - upperLeft) + down * (lowerRight - upperRight)
                             : upperLeft + down * (lowerLeft - upperLeft) + across * (lowerRight - lowerLeft);
    }
};

void drawBent(const ControlGrid& grid, const uint16_t* photo, int w, int h, int interpolation, uint16_t* bent)
{
    const auto sample = [=](float x, float y, uint16_t* pixel) {
        x = std::clamp(x, 0.f, w - 1.f);
        y = std::clamp(y, 0.f, h - 1.f);
        if (interpolation > 0)
            MP_samplePixelZoomTable(x, y, w, h, photo, pixel);
        else
            std::copy_n(photo + (ptrdiff_t(y + 0.5f) * w + ptrdiff_t(x + 0.5f)) * 3, 3, pixel);
    };
    forEachRow(w, h, [&](int y) {
        uint16_t* const out = bent + ptrdiff_t(y) * w * 3;
        // Cells whose four corners all stay are skipped below, so their pixels must be in place
        // already.
        std::copy_n(photo + ptrdiff_t(y) * w * 3, ptrdiff_t(w) * 3, out);
        int row = 0;
        while (row < grid.size() - 2 && grid.y(row + 1) <= y)
            ++row;
        // In a picture one pixel high both rows of points lie at 0; the minimum of 1 avoids
        // dividing by zero.
        const float down = (y - grid.y(row)) / std::max(grid.y(row + 1) - grid.y(row), 1.f);
        for (int column = 0; column < grid.size() - 1; ++column) {
            const Cell cell{grid.move(row, column), grid.move(row, column + 1), grid.move(row + 1, column),
                            grid.move(row + 1, column + 1)};
            if (cell == Cell{})
                continue;
            const float left = grid.x(column), right = grid.x(column + 1);
            // The left edge belongs to the cell, the right one to the next, so neighbouring cells
            // neither share a pixel nor leave one out between them.
            for (int x = int(std::ceil(left)); x < std::min(right, float(w)); ++x) {
                const Offset move = cell.moveAt((x - left) / (right - left), down);
                sample(x + move.x, y + move.y, out + x * 3);
            }
        }
    });
}

} // namespace

AlignOutcome MP_alignDetail(const AlignJob& job, int spacing, float acceptance)
{
    const int w = job.w, h = job.h;
    return alignPhoto(job, false, [&](const uint8_t* levels, uint16_t* moved) {
        PointSearch search{{job.reference, w, h}, {levels, w, h}, diamond(10 + int(54 * clamp01(job.quality)))};
        for (const auto& row : search.surroundings)
            search.samples += int(row.size());
        // Held just below 1: if the bound equalled the number of samples, find() would stop before
        // its first place.
        search.leastEqual = int(search.samples * std::clamp(acceptance, 0.8f, 0.99999988f));

        ControlGrid grid(w, h, std::max(spacing, 1));
        // 4000 x 3000 pixels with a radius of 1 allow 39 pixels here, before matchPoints() limits
        // them by the spacing.
        matchPoints(grid, search, 4 + int((double(w) + h) * 0.005 * std::clamp(job.radius, 0.f, 100.f)));
        grid.smooth();
        drawBent(grid, job.image, w, h, job.interpolation, moved);
        return true;
    });
}

AlignOutcome MP_alignMicroDetail(const AlignJob& job)
{
    AlignJob fine = job;
    // This leaves a diamond of radius 10 with rows of 1, 3, 5, 5, 3 and 1 samples, and moves of at
    // most 4 pixels. At the default acceptance, more than 16 of the 18 must be equal.
    fine.quality = fine.radius = 0;
    return MP_alignDetail(fine, 10);
}
