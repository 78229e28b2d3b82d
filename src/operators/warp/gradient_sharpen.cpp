/*
 * Sharpens each pixel against the mean of samples on a line through it. A table of luminance sums
 * is completed first and then just read, so that the brightness on both sides of a pixel costs a
 * few lookups whatever the radius. Those differences set how far the line reaches across and down,
 * and the samples along it give the mean.
 */
#include "operators/frame/operator_call.h"
#include "operators/warp/path_mean.h"

namespace {

// Sums of the luminance over rectangles of the picture: a summed-area table.
class LuminanceSums
{
public:
    LuminanceSums(const uint16_t* picture, int width, int height)
        : m_stride(size_t(width) + 1), m_sums(m_stride * (height + 1))
    {
        // The extra row and column of zeros let rectangles touch the top and left edges without a
        // special case.
        std::fill_n(m_sums.data(), m_stride, 0);
        forEachRow(width, height, [&](int y) {
            int64_t* row = m_sums.data() + (y + 1) * m_stride;
            row[0] = 0;
            for (int x = 0; x < width; ++x)
                row[x + 1] = row[x] + roughLuminance(sampling::pixel(picture, x, y, width));
        });
        // Must run from the top down, after the rows are summed: each row adds the finished one
        // above it.
        for (int y = 0; y < height; ++y)
            for (size_t x = 0; x < m_stride; ++x)
                m_sums[(y + 1) * m_stride + x] += m_sums[y * m_stride + x];
    }
    int64_t operator()(int left, int top, int right, int bottom) const // right and bottom lie behind the rectangle
    {
        return m_sums[bottom * m_stride + right] - m_sums[top * m_stride + right] -
               m_sums[bottom * m_stride + left] + m_sums[top * m_stride + left];
    }

private:
    size_t m_stride;
    Scratch<int64_t> m_sums;
};

} // namespace

// Pushes a pixel away from the mean of a line through it. The brightness around the pixel gives the line its
// direction: it is long where little happens and short at strong edges.
OPERATOR(GradientSharpen, .radius = 20, .geometry = 3, .wholeImage = true, .onlyCPU = true)
{
    const int radius = 1 + int(19 * clamp01(call.slider(0)) * call.previewScale());
    const int width = call.width, height = call.height;
    const float strength = call.slider(1);
    const uint16_t* const source = call.source();
    const LuminanceSums sums(source, width, height);
    return call.perPixel([=, &sums](Pixel p) {
        const int x = p.x, y = p.y, left = std::max(x - radius, 0), right = std::min(x + radius + 1, width);
        const int top = std::max(y - radius, 0), bottom = std::min(y + radius + 1, height);
        const int64_t area = int64_t(right - left) * (bottom - top);
        const int64_t own = roughLuminance(sampling::pixel(source, x, y, width));
        // Sums own minus neighbour over the right side, less the same over the left, without the
        // pixel's own column. Counting the columns of each side keeps an even area at 0 where the
        // picture's edge cuts one short.
        const int64_t toRight = own * (right - x - 1 - (x - left)) * (bottom - top) -
                                (sums(x + 1, top, right, bottom) - sums(left, top, x, bottom));
        const int64_t toBottom = own * (bottom - y - 1 - (y - top)) * (right - left) -
                                 (sums(left, y + 1, right, bottom) - sums(left, top, right, y));
        const auto reach = [=](int64_t difference) {
            const int64_t mean = difference / area;
            // A mean of 16384 leaves about 0.75 of the reach, so 7.5 at radius 20 and strength
            // 0.5. A mean of 0 takes the second branch and gives the full reach, negative, so even
            // areas get a diagonal line.
            return float(mean > 0 ? 65535 - mean : -mean - 65535) / 65535 * float(radius) * strength;
        };
        const float dx = reach(toRight), dy = reach(toBottom);
        // The line runs both ways from the pixel, so this is about one step per pixel: dx 3 and dy
        // 4 give 10 steps and 11 samples. At least 1 keeps the division below valid.
        const int steps = std::max(1, int(2 * std::sqrt(dx * dx + dy * dy)));
        PathMean mean;
        for (int i = 0; i <= steps; ++i) {
            const float along = 2 * float(i) / float(steps) - 1;
            int r, g, b;
            MP_tex2D16intBilinearInt(float(x) + dx * along, float(y) + dy * along, width, height, source, &r, &g,
                                     &b);
            mean.add(r, g, b);
        }
        return p.colour + strength * (p.colour - mean.colour());
    });
}
