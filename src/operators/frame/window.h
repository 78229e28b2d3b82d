#pragma once

// The neighbourhood of a pixel: which offsets an operator visits, in which order, and how much each counts.

#include "core/params.h"

#include <cstdlib>
#include <vector>

struct Offset
{
    int dx, dy;
    float weight; // by distance alone, 1 in the centre
};

class Window
{
public:
    // The weight of an offset at distance d is exp(-d^2 / (spread * radius^2)), or the same for all.
    static constexpr float bell = 2, narrowBell = 1, flat = 0;
    // Large windows are sampled in steps, which usually follow the radius and the program's sample rate.
    static constexpr int byRadius = 0, everyPixel = 1, everySecond = 2, everyFourth = 4;

    // The radius is in pixels of the working picture.
    Window(int radius, const MP_Params& params, float spread = bell, int step = byRadius);

    // With just this radius, whatever the step. Where the picture's border cuts it, the samples start at the
    // border.
    static Window fromBorder(int radius, const MP_Params& params, float spread, int step);

    void stopAtRadius();                    // leaves out the columns beyond it
    void stopAtEdges() { m_wraps = false; } // also in a panorama
    void makeSquare();                      // whatever shape the user chose for neighbourhoods

    int radius() const { return m_radius; } // a multiple of the step, unless it starts at the border
    int step() const { return m_step; }
    int reach() const { return m_reach; } // the widest half-width: columns beyond the radius are possible
    int halfWidth(int dy) const { return m_halfWidth[std::abs(dy)]; }
    float weight(int dx, int dy) const;
    bool wraps() const { return m_wraps; } // panorama: columns go on at the other edge
    bool startsAtBorder() const { return m_startsAtBorder; }

    // The offsets for the pixels of row y whose rows lie in the picture. Whoever does not wrap leaves out the
    // columns outside.
    void offsetsOfRow(int y, int height, std::vector<Offset>& offsets) const;

private:
    int m_radius, m_step, m_reach = 0;
    bool m_wraps, m_startsAtBorder = false;
    float m_weightScale;
    std::vector<int> m_halfWidth; // for each row distance 0..radius
};
