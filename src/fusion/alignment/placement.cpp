/*
 * Builds, chains and draws placements, which tell for a point of the picture where in the photo
 * its light comes from. All of it rests on `source`: `after` uses it to chain two placements,
 * `drawPlaced` to find what to sample, and `coveredPart` to see how far the corners fall outside
 * the photo.
 */
#include "fusion/alignment/placement.h"

#include "core/row_bands.h"
#include "core/samplers.h"

#include <algorithm>
#include <cmath>

Placement Placement::zoomed(int w, int h, double zoom, double centreX, double centreY)
{
    // The shift makes up for zooming about the middle, so that the centre maps to itself: with w
    // 100, zoom 0.5 and centreX 80 it is 15, and 50 + 15 + 0.5 * 30 is 80 again.
    return {w, h, zoom, 0, (1 - zoom) * (centreX - w / 2.), (1 - zoom) * (centreY - h / 2.)};
}

Placement Placement::turned(int w, int h, double radians, double centreX, double centreY)
{
    const double dx = centreX - w / 2., dy = centreY - h / 2., c = std::cos(radians), s = std::sin(radians);
    return {w, h, 1, radians, dx - c * dx + s * dy, dy - s * dx - c * dy};
}

Placement::Point Placement::source(double px, double py) const
{
    const double dx = px - w / 2., dy = py - h / 2., c = zoom * std::cos(turn), s = zoom * std::sin(turn);
    return {w / 2. + x + c * dx - s * dy, h / 2. + y + s * dx + c * dy};
}

Placement Placement::after(const Placement& first) const
{
    // The result equals `source(first.source(p))`: zooms multiply, turns add up, and the new shift
    // is where the middle ends up after both. This needs both placements to have the same size.
    const auto [centreX, centreY] = source(w / 2. + first.x, h / 2. + first.y);
    return {w, h, zoom * first.zoom, turn + first.turn, centreX - w / 2., centreY - h / 2.};
}

void drawPlaced(const Placement& placement, const uint16_t* photo, int interpolation, uint16_t* picture)
{
    const int w = placement.w, h = placement.h;
    const auto within = [=](double x, double y) { return x >= 0 && x < w && y >= 0 && y < h; };
    const bool zoomedOnly = interpolation > 0 && placement.turn == 0;
    // Truncating after adding a half picks the nearest pixel, and `within` then also keeps the
    // index in range.
    const double nearest = interpolation > 0 ? 0 : 0.5;
    forEachRow(w, h, [&](int y) {
        uint16_t* out = picture + ptrdiff_t(y) * w * 3;
        const auto [x0, y0] = placement.source(0, y);
        const auto [x1, y1] = placement.source(w, y);
        const double stepX = (x1 - x0) / w, stepY = (y1 - y0) / w;

        // Without a turn the row stays level and its places lie between those of its first and
        // last pixel, so checking these two is enough.
        if (zoomedOnly && within(x0, y0) && within(x1 - stepX, y1)) {
            MP_sampleRowZoomTable(float(x0), float(stepX), float(y0), w, h, photo, out);
            return;
        }
        // Where the placed photo doesn't reach, its own unmoved pixels remain, so `picture` must
        // be a separate buffer.
        std::copy_n(photo + ptrdiff_t(y) * w * 3, ptrdiff_t(w) * 3, out);
        if (zoomedOnly) {
            if (y0 >= 0 && y0 < h)
                MP_sampleRowZoomTableInside(float(x0), float(stepX), float(y0), w, h, photo, out);
            return;
        }
        for (int x = 0; x < w; ++x, out += 3) {
            const double sourceX = x0 + x * stepX + nearest, sourceY = y0 + x * stepY + nearest;
            if (!within(sourceX, sourceY))
                continue;
            if (interpolation > 0)
                MP_samplePixelZoomTable(float(sourceX), float(sourceY), w, h, photo, out);
            else
                std::copy_n(photo + (ptrdiff_t(sourceY) * w + ptrdiff_t(sourceX)) * 3, 3, out);
        }
    });
}

CoveredPart coveredPart(const Placement& placement)
{
    const int w = placement.w, h = placement.h;
    const auto [x00, y00] = placement.source(0, 0);
    const auto [x10, y10] = placement.source(w, 0);
    const auto [x01, y01] = placement.source(0, h);
    const auto [x11, y11] = placement.source(w, h);
    // A pixel of the picture is `scale` pixels of the photo: less when the photo is drawn larger.
    const double scale = std::min(1., placement.zoom * std::cos(placement.turn));
    constexpr double unnoticed = 0.1; // pixels
    // Turns photo pixels missing at an edge into whole picture pixels to cut off: at scale 0.5, 5
    // missing ones give ceil(10 - 0.1) = 10. A negative `missing` gives 0.
    const auto inset = [=](double missing) { return std::max(0, int(std::ceil(missing / scale - unnoticed))); };
    // Of an edge's two corners the one farther out counts, as a turn slants the edge.
    const int left = std::min(w, inset(-std::min(x00, x01))), top = std::min(h, inset(-std::min(y00, y10)));
    return {left, top, std::max(left, w - inset(std::max(x10, x11) - w)),
            std::max(top, h - inset(std::max(y01, y11) - h))};
}
