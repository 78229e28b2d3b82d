/*
 * Samples a band around the edge of the stencil's target and looks for the place in the frame
 * whose band differs least. Candidates that come too close to the target of any stencil are passed
 * over, the stencil's own included.
 */
#pragma once

// The search for a stencil's source as one would first write it: every pixel, one after the other.

#include "core/pictures/stencil_retouch.h"
#include "sample_series/scene.h"

#include <algorithm>
#include <cmath>
#include <QRect>

struct PlainMatch
{
    QPoint place{-1, -1}; // there is no room
    // Above any real sum, so the first candidate is taken.
    uint64_t error = UINT64_MAX;
};

// Of the candidates in the frame. Only a fifth of the difference in light counts, if asked for: a piece takes it
// on.
template <bool evensLight = false>
PlainMatch plainBestMatch(const Picture& picture, const SStencilList& stencils, size_t index, QRect frame)
{
    const int width = picture.width, height = picture.height;
    // Radii are fractions of the shorter side, places fractions of width and height.
    const float side = float(std::min(width, height)), radius = stencils[index].radius * side;
    const auto targetOf = [&](const SStencil& s) {
        return QPoint(int(float(width) * float(s.dstx)), int(float(height) * float(s.dsty)));
    };
    const auto at = [&](QPoint p) { return &picture.pixels[(size_t(p.y()) * size_t(width) + size_t(p.x())) * 3]; };
    const QPoint target = targetOf(stencils[index]);

    std::vector<QPoint> ring;
    const float steps = std::max(1.f, radius * 1.5707964f);
    for (int k = 0; k < int(steps); ++k)
        for (int j = 0; j < 5; ++j) {
            // Five circles from the outside in: for a radius of 100 they lie at 105, 102.5, 100,
            // 97.5 and 95.
            const float r = 0.25f * (0.95f * radius * float(j) + 1.05f * radius * float(4 - j));
            const float angle = float(k) / steps * 6.2831855f;
            const QPoint offset(int(r * std::sin(angle)), int(r * std::cos(angle))), p = target + offset;
            // Ends this angle altogether, even if the circles further in would still be inside the
            // picture.
            if (p.x() < 0 || p.x() >= width || p.y() < 0 || p.y() >= height)
                break;
            ring.push_back(offset);
        }
    const auto touchesTarget = [&](QPoint candidate) {
        return std::ranges::any_of(stencils, [&](const SStencil& other) {
            const QPointF way = candidate - targetOf(other);
            // One pixel more than both radii: with a side of 1000 and two radii of 0.05 it is 101
            // pixels.
            const float clearance = (stencils[index].radius + other.radius + 1 / side) * side;
            return way.x() * way.x() < clearance * clearance - float(way.y() * way.y());
        });
    };

    PlainMatch best;
    const int reach = int(1.05f * radius);
    // Keeps the band of a candidate inside the picture, so at() needs no check. Without any room
    // the loops do not run and the place stays at -1, -1.
    frame &= QRect(reach, reach, width - 2 * reach, height - 2 * reach);
    for (int y = frame.top(); y <= frame.bottom(); ++y)
        for (int x = frame.left(); x <= frame.right(); ++x) {
            if (touchesTarget({x, y}))
                continue;
            const auto difference = [&](QPoint offset, int c) {
                return at(target + offset)[c] - at(QPoint(x, y) + offset)[c];
            };
            int light[3] = {};
            uint64_t error = 0;
            for (int c = 0; c < 3 && evensLight; ++c) {
                int64_t sum = 0;
                for (const QPoint offset : ring)
                    sum += difference(offset, c);
                // The mean difference of the channel is taken off each sample below; only a fifth
                // of its sum enters the error.
                light[c] = int(sum / int64_t(ring.size()));
                error += uint64_t(std::abs(sum)) / 5;
            }
            // The error can only grow, so stopping at the best one so far changes nothing in the
            // result. Of equal candidates the first in reading order wins.
            for (size_t i = 0; i < ring.size() && error < best.error; ++i)
                for (int c = 0; c < 3; ++c)
                    error += uint64_t(std::abs(difference(ring[i], c) - (evensLight ? light[c] : 0)));
            if (error < best.error)
                best = {{x, y}, error};
        }
    return best;
}
