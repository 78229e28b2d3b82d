#pragma once

// The picture as a body in space, turned and seen by a camera. Every pixel stands for a column of points, from the
// surface down to the bottom of the body, and each point covers a small disc of the view.

#include "core/float_math.h"
#include "operators/depth/depth_map.h"

#include <tuple>

namespace relief_view {

constexpr int maxRadius = 31; // of a disc

enum class Body { Skin, Block, Mirrored }; // a thin relief, one on a floor, one with a back like its front

inline Vector3 operator+(Vector3 a, Vector3 b)
{
    return {a.x + b.x, a.y + b.y, a.z + b.z};
}
inline Vector3 operator*(Vector3 a, float s)
{
    return {a.x * s, a.y * s, a.z * s};
}
inline float dot(Vector3 a, Vector3 b)
{
    return a.x * b.x + a.y * b.y + a.z * b.z;
}

// Where the picture's own directions point once it is turned about the horizontal, the vertical and the line of
// sight.
struct Turn
{
    Vector3 right, down, nearer;

    Turn(float horizontal, float vertical, float around)
    {
        const auto turn = [](float slider, float& a, float& b) {
            const float angle = (2 * slider - 1) * float(M_PI), sine = std::sin(angle), cosine = std::cos(angle);
            std::tie(a, b) = std::pair(a * cosine - b * sine, b * cosine + a * sine);
        };
        const auto turned = [&](Vector3 p) {
            turn(horizontal, p.y, p.z);
            turn(vertical, p.x, p.z);
            turn(around, p.x, p.y);
            return p;
        };
        right = turned({1, 0, 0});
        down = turned({0, 1, 0});
        nearer = turned({0, 0, 1});
    }
    Vector3 operator()(Vector3 p) const { return right * p.x + down * p.y + nearer * p.z; }
};

class Relief
{
    // Heights, in the depth map's units
    static constexpr int leastHeight = 511;    // of a block or a mirrored body, so that its two faces never meet
    static constexpr int skinThickness = 3071; // about a twentieth
    static constexpr int floorHeight = -1023;  // of a block
    static constexpr int pivotHeight = 24576;  // about which all but the mirrored body turn
    static constexpr int wallStep = 255;       // between the points of a wall

public:
    Relief(const OperatorCall& call, const DepthMap& depth)
        : m_depth(depth), m_width(call.width), m_height(call.height), m_side(float(std::max(m_width, m_height))),
          m_turned(call.slider(0), call.slider(1), call.slider(2)), m_perspective(call.slider(3)),
          m_zoom(call.slider(4) + 0.15f), m_camera(1.6f - m_perspective),
          m_body(Body(int(2.05f * clamp01(call.slider(6))))), m_isLit(call.slider(7) * 1.05f >= 1)
    {
    }

    // ---- The columns

    struct Column
    {
        int top, bottom, step; // 0..65535 is what the map can hold
        int count() const { return (top - bottom) / step + 1; }
        int height(int k) const { return top - k * step; }
    };
    // At the border the columns are closed to a wall.
    Column column(int x, int y, int z) const
    {
        const int top = m_body == Body::Skin ? z : std::max(z, leastHeight);
        const int bottom = m_body == Body::Skin ? z - skinThickness : m_body == Body::Block ? floorHeight : -top;
        return {top, bottom, isBorder(x, y) ? wallStep : top - bottom};
    }
    float scaled(int height) const
    {
        return float(m_body == Body::Mirrored ? height : height - pivotHeight) * (0.35f / 65535);
    }
    bool isBorder(int x, int y) const { return x == 0 || y == 0 || x == m_width - 1 || y == m_height - 1; }

    // ---- Points have numbers: two for each pixel, then those inside the walls.

    static constexpr int wallPoints = 2 * 65535 / wallStep + 1; // at most
    uint64_t pointCount() const { return 2 * pixels() + wallPoints * border(); }
    uint32_t number(int x, int y, int k) const
    {
        if (k < 2)
            return uint32_t(2 * (uint64_t(y) * m_width + x) + k);
        const int place = y == 0              ? x
                          : y == m_height - 1 ? m_width + x
                          : x == 0            ? 2 * m_width + y
                                              : 2 * m_width + m_height + y;
        return uint32_t(2 * pixels() + k * border() + place);
    }
    struct Point
    {
        int x, y, k;
    };
    Point point(uint32_t number) const
    {
        if (number < 2 * pixels())
            return {int(number / 2 % m_width), int(number / 2 / m_width), int(number % 2)};
        const uint64_t inWall = number - 2 * pixels();
        const int k = int(inWall / border()), place = int(inWall % border());
        if (place < 2 * m_width)
            return {place % m_width, place < m_width ? 0 : m_height - 1, k};
        return {place < 2 * m_width + m_height ? 0 : m_width - 1, (place - 2 * m_width) % m_height, k};
    }

    // ---- The view

    // From the middle of the picture, whose longer side is 1.
    Vector3 place(int x, int y, int height) const
    {
        const float unit = 1 / m_side;
        return m_turned(
            {(float(x) - float(m_width) / 2) * unit, (float(y) - float(m_height) / 2) * unit, scaled(height)});
    }
    struct Seen
    {
        float x, y;
        bool isInside(int width, int height) const
        {
            return x >= 0 && x < float(width) && y >= 0 && y < float(height);
        }
    };
    Seen seen(const Vector3& p) const
    {
        const float scale = m_side * m_zoom * m_camera / (m_camera - p.z);
        return {float(m_width) / 2 + p.x * scale, float(m_height) / 2 + p.y * scale};
    }
    bool isInFront(const Vector3& p) const { return m_camera - p.z >= 0.01f; }
    int radius(const Vector3& p) const
    {
        const float nearness = p.z + 0.5f;
        return int(std::clamp(nearness * nearness * (1 + m_perspective) * m_zoom, 2.0f, float(maxRadius)));
    }
    // How far the views of the two eyes lie from the middle.
    int shift(const Vector3& p) const { return int(0.03f * float(m_width) * p.z * 0.5f * (1 + m_perspective)); }
    int largestShift() const { return shift({0, 0, 1}); }

    Channels colour(const uint16_t* source, Point at) const;

private:
    enum class Side { Front, Back, Floor, Wall };
    Side side(const Column& column, Point at) const
    {
        const int below = at.k * column.step;
        if (below == 0 || (m_body == Body::Skin && below <= wallStep))
            return Side::Front;
        if (m_body == Body::Skin && below >= skinThickness - wallStep)
            return Side::Back;
        if (m_body == Body::Mirrored && below >= 2 * column.top - leastHeight)
            return Side::Back;
        return isBorder(at.x, at.y) ? Side::Wall : Side::Floor;
    }
    Vector3 normal(Side side, Point at) const;
    int brightness(Side side, Point at, const Vector3& place) const;

    uint64_t pixels() const { return uint64_t(m_width) * m_height; }
    uint64_t border() const { return 2 * (uint64_t(m_width) + m_height); }

    const DepthMap& m_depth;
    const int m_width, m_height;
    const float m_side;
    const Turn m_turned;
    const float m_perspective, m_zoom, m_camera;
    const Body m_body;
    const bool m_isLit;
};

} // namespace relief_view
