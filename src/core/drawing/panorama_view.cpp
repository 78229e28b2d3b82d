/*
 * Draws what a camera inside a sphere sees, by finding for each display pixel the panorama pixel
 * that its ray meets. MP_UI_renderPanoramaView takes a ray from Camera, turns it into a Place with
 * Panorama::placeOf and reads the colour there. Tiles in a row hand their right corners on to the
 * next one, so they must be drawn from left to right, while the rows of tiles don't depend on each
 * other.
 */
#include "core/drawing/panorama_view.h"

#include "core/drawing/display_pixels.h"
#include "core/float_math.h"
#include "core/row_bands.h"
#include "core/samplers.h"

#include <algorithm>
#include <cmath>
#include <numbers>

// Where a ray meets the panorama takes two arc functions. They are paid only at the corners of small tiles, between
// which the places run evenly, but for the tiles at the seam and near the poles, where they don't.

namespace {

struct Place // in pixels of the panorama
{
    float x, y;
};

struct Panorama
{
    const uint16_t* pixels;
    int width, height;

    Place placeOf(Vector3 ray) const
    {
        constexpr float perHalfTurn = std::numbers::inv_pi_v<float>;
        // Rays come in any length, so the rise is divided by it. Rounding could take it just
        // beyond 1, where asin has no answer, hence the clamp below. A ray along +x meets the
        // middle column, one along +z the column at a quarter of the width.
        const float rise = ray.y / std::sqrt(ray.x * ray.x + ray.y * ray.y + ray.z * ray.z);
        return {float(width) * (0.5f - std::atan2(ray.z, ray.x) * perHalfTurn / 2),
                float(height) * (0.5f - std::asin(std::clamp(rise, -1.0f, 1.0f)) * perHalfTurn)};
    }

    uint32_t at(Place place) const
    {
        return toARGB(sampling::pixel(pixels, int(sampling::limited(place.x, width)),
                                      int(sampling::limited(place.y, height)), width));
    }

    bool runsEvenlyBetween(Place a, Place b, Place c, Place d) const
    {
        // Corners on both sides of the seam lie almost a whole width apart: of 4000 columns, 3990
        // and 10 differ by 3980, and steps between them would sweep back through the whole
        // picture.
        const auto [left, right] = std::minmax({a.x, b.x, c.x, d.x});
        const auto [top, bottom] = std::minmax({a.y, b.y, c.y, d.y});
        return right - left < float(width) / 2 && top > 0.05f * float(height) && bottom < 0.95f * float(height);
    }
};

class Camera
{
public:
    Camera(float yaw, float pitch, float zoom, int width, int height)
        : m_zoom(zoom), m_width(float(width)), m_height(float(height))
    {
        constexpr float distance = 0.7f; // of the image plane
        const float sinYaw = std::sin(yaw), cosYaw = std::cos(yaw);
        const float sinPitch = std::sin(pitch), cosPitch = std::cos(pitch);
        m_forward = {distance * -sinYaw * cosPitch, distance * -sinPitch, distance * cosPitch * cosYaw};
        m_down = {sinYaw * sinPitch, -cosPitch, -sinPitch * cosYaw};
        // Yaw turns about the vertical axis, so this vector stays level, and rayThrough needs no
        // share of it in y.
        m_right = {cosYaw, 0, sinYaw};
    }

    Vector3 rayThrough(int x, int y) const
    {
        const float down = (float(y) / m_height - 0.5f) / m_zoom, right = (2 * float(x) / m_width - 1) / m_zoom;
        return {m_forward.x + down * m_down.x + right * m_right.x, m_forward.y + down * m_down.y,
                m_forward.z + down * m_down.z + right * m_right.z};
    }

private:
    float m_zoom, m_width, m_height;
    Vector3 m_forward, m_down, m_right;
};

} // namespace

void MP_UI_renderPanoramaView(float yaw, float pitch, float zoom, int dstW, int dstH, int dstStride, int srcW,
                              int srcH, const uint16_t* src, uint32_t* dst, PanoramaTiles tiles)
{
    if (!src || !dst || std::min({dstW, dstH, srcW, srcH}) < 1)
        return;
    const Panorama panorama = {src, srcW, srcH};
    const Camera camera(yaw, pitch, zoom, dstW, dstH);
    const int tile = dstW < 1600 ? 16 : 32;
    const auto placeAt = [&](int x, int y) { return panorama.placeOf(camera.rayThrough(x, y)); };
    const auto stepBetween = [&](Place from, Place to) {
        return Place{(to.x - from.x) / float(tile), (to.y - from.y) / float(tile)};
    };

    const auto drawRowOfTiles = [&](int top) {
        Place topLeft = placeAt(0, top), bottomLeft = placeAt(0, top + tile);
        for (int left = 0; left < dstW; left += tile) {
            // These corners may lie beyond the view, since stepBetween divides by a full tile;
            // fillTile cuts off the pixels instead.
            const Place topRight = placeAt(left + tile, top), bottomRight = placeAt(left + tile, top + tile);
            const auto fillTile = [&](const auto& placeInTile) {
                const int columns = std::min(tile, dstW - left), rows = std::min(tile, dstH - top);
                for (int y = 0; y < rows; ++y)
                    for (int x = 0; x < columns; ++x)
                        dst[ptrdiff_t(top + y) * dstStride + left + x] = panorama.at(placeInTile(x, y));
            };
            if (tiles == PanoramaTiles::Interpolated &&
                panorama.runsEvenlyBetween(topLeft, topRight, bottomLeft, bottomRight)) {
                // Three corners fix the steps; the fourth takes part only in the test above.
                const Place across = stepBetween(topLeft, topRight), down = stepBetween(topLeft, bottomLeft);
                fillTile([&](int x, int y) {
                    return Place{topLeft.x + float(y) * down.x + float(x) * across.x,
                                 topLeft.y + float(y) * down.y + float(x) * across.y};
                });
            } else
                fillTile([&](int x, int y) { return placeAt(left + x, top + y); });
            topLeft = topRight;
            bottomLeft = bottomRight;
        }
    };
    // Rounded up: 100 rows in tiles of 16 make 7 rows of tiles, the last with 4 rows of pixels.
    forEach((dstH + tile - 1) / tile, [&](int row) { drawRowOfTiles(row * tile); });
}
