// A mosaic of flat triangles or quadrilaterals: a grid whose corners have snapped to the edges of the picture.

#include "operators/frame/operator_chain.h"
#include "operators/frame/random.h"
#include "operators/frame/slope.h"
#include "operators/paint/regions.h"

namespace {

// One direction of the grid, whose lines are numbered 0..cells.
struct GridAxis
{
    // Cells come out about square, as both axes share one scale: with 53 on the longer side of
    // 6000 x 4000 pixels, the other gets 4000 * 53 / 6000 = 35. A very narrow picture still gets
    // one.
    GridAxis(int pixels, int longerSide, int mostCells)
        : pixels(pixels), cells(std::max(int(int64_t(pixels) * mostCells / longerSide), 1))
    {
    }

    int at(float line) const { return int(line / float(cells) * float(pixels - 1)); }
    bool isInner(int line) const { return line > 0 && line < cells; }

    // Where a corner on this line looks for an edge: first..end-1. The outer lines stay on the border.
    int first(int line) const { return at(float(line) - (isInner(line) ? 0.49f : 0)); }
    int end(int line) const { return isInner(line) ? at(float(line) + 0.49f) : first(line) + 1; }

    int jittered(int line, Random& random) const
    {
        if (!isInner(line))
            return at(float(line));
        const int side = random.next() % 2 ? 1 : -1;
        // Less than 0.4 of a cell, so that neighbours keep their order: cells of 10 pixels give
        // 0..3. The 1 avoids a remainder by zero where cells are tiny.
        const int way = random.next() % std::max(int(float(pixels - 1) / float(cells) * 0.4f), 1);
        return std::clamp(at(float(line)) + side * way, 0, pixels - 1);
    }

    // So that the polygons cover the last pixel too
    int stretched(int pixel) const
    {
        return pixels > 1 ? int(float(pixels) * (float(pixel) / float(pixels - 1))) : pixel;
    }

    int pixels, cells;
};

// Once stretched, corners are bounds between pixels: x may equal the width and y the height, so
// neither is an index.
struct Corner
{
    int x, y;
};

// Row by row. Each goes to the strongest edge near it, if that beats its place on the grid, else a little aside.
std::vector<Corner> cornersOf(const OperatorCall& call, const GridAxis& across, const GridAxis& down)
{
    const Plane light = call.luminancePlane();
    const Slopes slopes(slopeWindow(call, call.radius(0, 50)), SlopeWeight::Hyperbolic, light);
    const Planes<Slope> ground = slopePlanes(call, slopes, SlopeCentre::Luminance);
    const auto edgeAt = [&, root = powerTable(0.5f)](int x, int y) {
        return toChannel(root(ground.at(x, y).steepness()));
    };

    Random random = randomOfVariant(0);
    std::vector<Corner> corners;
    for (int row = 0; row <= down.cells; ++row)
        for (int column = 0; column <= across.cells; ++column) {
            Corner corner{across.jittered(column, random), down.jittered(row, random)};
            // Measured at the regular place, not the jittered one. Only a strictly stronger edge
            // moves the corner, so even areas keep the jitter, and of equal edges the first in
            // reading order wins.
            int strongest = edgeAt(across.at(float(column)), down.at(float(row)));
            for (int y = down.first(row), bottom = down.end(row); y < bottom; ++y)
                for (int x = across.first(column), right = across.end(column); x < right; ++x)
                    if (const int edge = edgeAt(x, y); edge > strongest) {
                        strongest = edge;
                        corner = {x, y};
                    }
            // The outermost bounds are set outright: in a picture one pixel wide or high,
            // stretched() would leave both lines at 0 and no area between them.
            corners.push_back({column == across.cells ? call.width : across.stretched(corner.x),
                               row == down.cells ? call.height : down.stretched(corner.y)});
        }
    return corners;
}

void labelTriangle(const Regions& regions, int width, const std::array<Corner, 3>& corners, int label)
{
    const auto [top, bottom] = std::minmax({corners[0].y, corners[1].y, corners[2].y});
    for (int y = top; y < bottom; ++y) {
        // An empty span, which the sides that cross this row widen. Its right end is left out,
        // like the bottom row, so corners at the full width or height stay within the labels.
        int left = width, right = 0;
        for (int i = 0; i < 3; ++i) {
            // The neighbouring triangle walks a shared side the other way. Dividend and divisor
            // then both change sign and x stays the same: between (0, 0) and (10, 4), row 1 gives
            // 10 / 4 = 2 or -10 / -4 = 2.
            const Corner from = corners[i], to = corners[(i + 1) % 3];
            if (from.y == to.y || y < std::min(from.y, to.y) || y > std::max(from.y, to.y))
                continue;
            // Exact, so that the two triangles at a side leave no gap between them.
            const int x = int((int64_t(from.x) * (to.y - y) + int64_t(to.x) * (y - from.y)) / (to.y - from.y));
            left = std::min(left, x);
            right = std::max(right, x);
        }
        for (int x = left; x < right; ++x)
            regions.label(x, y) = label;
    }
}

// Gives the number of polygons.
int labelPolygons(const OperatorCall& call, const Regions& regions)
{
    const int side = std::max(call.width, call.height);
    const int cells = int(clamp01(call.slider(1) * call.slider(1)) * 195 + 5);
    const GridAxis across(call.width, side, cells), down(call.height, side, cells);
    const std::vector<Corner> corners = cornersOf(call, across, down);

    // From 0.99 on, both triangles of a cell share a label and form a quadrilateral: triangles 6
    // and 7 both become 3.
    const int trianglesEach = call.slider(3) + 3.01f < 4 ? 1 : 2;
    int triangles = 0;
    for (int row = 0; row < down.cells; ++row)
        for (int column = 0; column < across.cells; ++column) {
            const Corner *upper = &corners[row * (across.cells + 1) + column], *lower = upper + across.cells + 1;
            labelTriangle(regions, call.width, {upper[0], upper[1], lower[0]}, triangles++ / trianglesEach);
            labelTriangle(regions, call.width, {upper[1], lower[1], lower[0]}, triangles++ / trianglesEach);
        }
    return triangles / trianglesEach;
}

Scratch<uint16_t> mosaicOf(const OperatorCall& call)
{
    // Starting with 0 keeps every label a valid index for meanColours(), even where no triangle
    // reaches.
    const Regions regions(call, 0);
    const int count = labelPolygons(call, regions);
    call.progress(0.35f);
    // parentsByColour() divides by the threshold, so 0 must not get there.
    if (const int threshold = int(call.slider(6) * 4096); threshold >= 1)
        regions.merge(parentsByColour(regions.meanColours(count), threshold));
    // Merging has moved pixels between regions, so the means are taken anew. The count stays:
    // regions merged away are empty and their colours go unused.
    Scratch<uint16_t> mosaic = regions.filled(regions.meanColours(count));
    call.startMainPassAt(0.45f);

    if (call.slider(5) > 0)
        shadeLikePhoto(call, mosaic.data(), call.slider(5), 0.1f);
    if (const float strength = call.slider(4) * call.previewScale(); strength > 0)
        regions.drawBorders(mosaic.data(), call.colour(7), strength);
    return mosaic;
}

} // namespace

OPERATOR(Polygonize, .radius = ofSlider(50), .geometry = 9, .onlyCPU = true)
{
    OperatorChain chain(call, mosaicOf(call));
    // The rows are WaxPaint's radius, gloss and lamp position, the last slightly off the middle.
    if (call.slider(2) > 0)
        chain.run("WaxPaint", 0.7f, {{0.25f}, {call.slider(2)}, {0.42f, 0.42f}});
    return chain.blendOver();
}
