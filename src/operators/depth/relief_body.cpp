/*
 * Gives a point of the relief its colour. The column under the pixel is built again from the depth
 * map, because it tells which side of the body the point is on and how high it lies. Normal and
 * brightness follow from that; walls and floor show the brightness as plain grey, while front and
 * back multiply it into the picture's colour.
 */
#include "operators/depth/relief_body.h"

namespace relief_view {

// ---- Light and colour, in units of 1/16384

Vector3 Relief::normal(Side side, Point at) const
{
    if (side == Side::Floor)
        return {0, 0, -1};
    if (side == Side::Wall && (at.y == 0 || at.y == m_height - 1))
        return {0, at.y == m_height - 1 ? 1.0f : -1.0f, 0};
    if (side == Side::Wall)
        return {at.x == m_width - 1 ? 1.0f : -1.0f, 0, 0};
    // Red and blue hold slopes around 32768: level ground gives 0, and 1638 above the middle gives
    // about 1, a tilt of 45 degrees.
    const uint16_t* cell = m_depth.row(at.y).cell(at.x);
    return {40 * float(cell[0] - 32768) / 65535, 40 * float(cell[2] - 32768) / 65535,
            side == Side::Front ? 1.0f : -1.0f};
}

int Relief::brightness(Side side, Point at, const Vector3& place) const
{
    const float nearness = place.z + (m_body == Body::Mirrored ? 0.5f : 0.7f);
    if (!m_isLit)
        return int(std::clamp(nearness * 1.5f * 16384, 0.0f, 32767.0f));
    const Vector3 n = m_turned(normal(side, at));
    const Vector3 light{place.x, place.y, 1 - place.z};
    const float angle = std::max(dot(n, light) / std::sqrt(dot(n, n) * dot(light, light)), 0.0f);
    const float square = angle * angle;
    // The sixth power of the cosine keeps the highlight narrow: a cosine of 0.5 adds only 255.
    return int(std::clamp(nearness * 16384, 0.0f, 16383.0f)) + int(16383 * square * square * square);
}

Channels Relief::colour(const uint16_t* source, Point at) const
{
    const Column body = column(at.x, at.y, m_depth.row(at.y).height(at.x));
    const Side where = side(body, at);
    const int light = brightness(where, at, place(at.x, at.y, body.height(at.k)));
    if (where == Side::Wall || where == Side::Floor)
        return {light, light, light};
    const uint16_t* c = source + (size_t(at.y) * m_width + at.x) * 3;
    Channels paint = channelsOf(c);
    if (where == Side::Back) { // paler
        if (m_body == Body::Mirrored)
            paint.r = paint.g = paint.b = roughLuminance(c);
        paint = {(3 * paint.r >> 2) + 4095, (3 * paint.g >> 2) + 4095, (3 * paint.b >> 2) + 4095};
    }
    const auto lit = [=](int value) { return int(std::min<int64_t>(int64_t(value) * light >> 14, 65535)); };
    return {lit(paint.r), lit(paint.g), lit(paint.b)};
}

} // namespace relief_view
