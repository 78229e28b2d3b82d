#pragma once

// What lies between a lamp and the ground. The lamp is an area of thirteen points, and from each of them the way is
// followed through the relief.

#include "operators/depth/depth_map.h"

class Shadows
{
public:
    Shadows(const OperatorCall& call, const DepthMap& map, Point lamp, int stepLength)
        : m_width(map.width), m_height(map.height), m_stepLength(stepLength), m_side(call.longerSide()),
          m_columns(float(map.width) / float(call.width)), m_rows(float(map.height) / float(call.height)),
          m_heights(size_t(map.width) * map.height)
    {
        for (size_t i = 0; i < m_heights.size(); ++i) {
            m_heights[i] = map.cells[3 * i + 1];
            m_highest = std::max(m_highest, m_heights[i]);
        }
        constexpr int offsets[points][2]{{0, -2}, {-1, -1}, {0, -1}, {1, -1}, {-2, 0}, {-1, 0}, {0, 0},
                                         {1, 0},  {2, 0},   {-1, 1}, {0, 1},  {1, 1},  {0, 2}};
        for (int i = 0; i < points; ++i) {
            m_x[i] = (lamp.x + 0.045f * float(offsets[i][0])) * float(map.width);
            m_y[i] = (lamp.y + 0.045f * float(offsets[i][1])) * float(map.height);
        }
    }

    int heightAt(float x, float y) const { return m_heights[cell(x, y)]; }

    // The share of the samples that lie below the relief, on the way from a pixel at one depth to the lamp at
    // another.
    float at(int x, int y, float length, float depth, float lampDepth) const
    {
        const int pixels = int(length * m_side), steps = (pixels + m_stepLength - 1) / m_stepLength;
        int below = 0;
        for (int i = steps - 1; i >= 0; --i) {
            const float t = 1 - float(i * m_stepLength) / (length * m_side);
            const int way = 65600 - int((mix(depth, lampDepth, t) - 0.01f) * 65535); // a little above the ground
            if (way < m_highest)
                below += pointsBelow(float(x) * m_columns, float(y) * m_rows, t, way);
            else if (lampDepth <= depth)
                break; // from here on the way only rises
        }
        return steps > 0 ? float(below) / float(points * steps) : 0;
    }

private:
    static constexpr int points = 13;

    int cell(float x, float y) const
    {
        return std::min(std::max(int(y), 0), m_height - 1) * m_width + std::min(std::max(int(x), 0), m_width - 1);
    }
    int pointsBelow(float x, float y, float t, int way) const
    {
        int below = 0;
        for (int i = 0; i < points; ++i)
            below += m_heights[cell(mix(x, m_x[i], t), mix(y, m_y[i], t))] > way ? 1 : 0;
        return below;
    }

    int m_width, m_height, m_stepLength, m_highest = 0;
    float m_side, m_columns, m_rows;
    float m_x[points], m_y[points];
    Scratch<int> m_heights;
};
