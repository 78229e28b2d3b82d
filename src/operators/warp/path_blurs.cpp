// Means along a path through every pixel: towards a point, along a line, around the middle, across an edge.

#include "operators/warp/warp.h"

namespace {

struct PathMean
{
    int red = 0, green = 0, blue = 0, count = 0; // for up to 32767 pixels

    void add(int r, int g, int b) { red += r, green += g, blue += b, ++count; }
    void add(const uint16_t* c) { add(c[0], c[1], c[2]); }
    Colour colour() const
    {
        const auto mean = [this](int sum) { return float(double(sum) / count) * (1 / 65535.0f); };
        return {mean(red), mean(green), mean(blue)};
    }
};

const uint16_t* pixelAt(const uint16_t* picture, int width, int x, int y)
{
    return picture + (size_t(y) * width + x) * 3;
}

// Of the blurred colour, or of one in which the bright parts shine through.
Colour glowing(Colour c, Colour mean, float glow)
{
    return mix(mean, clamp01((c * c + mean * mean) * 0.707f), glow);
}

// The mean along a line of the user's direction, a quarter as long and with the pixel in its middle.
class LineBlur
{
public:
    LineBlur(const OperatorCall& call, int lineRow)
        : m_source(call.source()), m_width(call.width), m_height(call.height),
          m_wraps(call.params.panoramamode == 1)
    {
        const float* line = call.params.p[lineRow];
        m_x = (line[2] - line[0]) * float(m_width) / 4;
        m_y = (line[3] - line[1]) * float(m_height) / 4;
        const float length = std::sqrt(m_x * m_x + m_y * m_y);
        m_step = std::max(1, int(std::pow(std::max(length - 1000, 0.0f), 0.125f))); // very long ones are sampled
        m_length = std::max(1, int(std::min(length, std::floor(call.params.previewscalingfactor * 500))));
    }
    Colour at(int x, int y) const
    {
        PathMean mean;
        const float stride = float(m_step) / float(m_length);
        float toX = float(x) - m_x / 2, toY = float(y) - m_y / 2;
        for (int i = 0; i < m_length; i += m_step, toX += m_x * stride, toY += m_y * stride) {
            int column = int(toX);
            if (m_wraps)
                column = column < 0 ? column + m_width : column >= m_width ? column - m_width : column;
            mean.add(pixelAt(m_source, m_width, std::clamp(column, 0, m_width - 1),
                             std::clamp(int(toY), 0, m_height - 1)));
        }
        return mean.colour();
    }

private:
    const uint16_t* m_source;
    int m_width, m_height, m_step, m_length;
    bool m_wraps;
    float m_x, m_y;
};

} // namespace

// As if the lens had been zoomed while the shutter was open.
OPERATOR(Warp, .radius = ofSlider(500), .curve = 3, .geometry = 5, .wholeImage = true)
{
    const int length = std::max(1, int(call.slider(0) * 500 + 1));
    const float glow = call.slider(1), width = float(call.width), height = float(call.height);
    const Point centre = call.position(2);
    const float centreX = std::min(centre.x * width, width - 1), centreY = std::min(centre.y * height, height - 1);
    const float diagonal = std::sqrt(width * width + height * height);
    const Table mask = call.curve(3);
    const uint16_t* const source = call.source();
    return call.perPixel([=, &call](Pixel p) {
        float x = float(p.x), y = float(p.y);
        const float distance = std::sqrt((centreX - x) * (centreX - x) + (centreY - y) * (centreY - y));
        const int samples = std::max(1, int(float(length) * std::pow(distance / diagonal, 0.6f)));
        const float step = 0.003f * float(length) / float(samples);
        PathMean mean;
        for (int i = 0; i < samples; ++i, x += (centreX - x) * step, y += (centreY - y) * step)
            mean.add(pixelAt(source, call.width, int(x), int(y)));
        return mix(p.colour, glowing(p.colour, mean.colour(), glow), mask(p.luminance));
    });
}

// As if the camera had been moved.
OPERATOR(DirBlur, .radius = ofPicture(500), .curve = 2, .geometry = 4, .wholeImage = true)
{
    const LineBlur blur(call, 1);
    const float glow = call.slider(0);
    const Table mask = call.curve(2);
    return call.perPixel(
        [=](Pixel p) { return mix(p.colour, glowing(p.colour, blur.at(p.x, p.y), glow), mask(p.luminance)); });
}

// Takes such a blur back: pushes every channel away from the mean along the line.
OPERATOR(DirSharpen, .radius = ofPicture(500), .curve = 2, .geometry = 4, .wholeImage = true)
{
    const LineBlur blur(call, 1);
    const float strength = call.slider(0);
    const Table mask = call.curve(2), push = powerTable(0.65f);
    return call.perPixel([=](Pixel p) {
        const Colour mean = blur.at(p.x, p.y);
        const auto pushed = [&](float c, float mean) {
            return strength * (c <= mean ? -push(mean - c) : push(c - mean));
        };
        const Colour change{pushed(p.colour.r, mean.r), pushed(p.colour.g, mean.g), pushed(p.colour.b, mean.b)};
        return p.colour + change * mask(p.luminance);
    });
}

// As if the camera had been turned about the middle of the picture.
OPERATOR(
    RadialBlur, .radius = ofSlider(200), .geometry = 3, .wholeImage = true,
    .neutral = [](const MP_Params& p) { return isZero(p, 0) && isMiddle(p, 1) && isZero(p, 2); })
{
    const float scaling = call.params.previewscalingfactor;
    const int samples = int(call.slider(0) * 200 * scaling);
    const float angle = 0.002f * (0.5f - call.slider(1)) * 2 * float(M_PI) / scaling;
    std::vector<std::pair<float, float>> turns; // cosine and sine
    for (int i = 0; i < samples; ++i)
        turns.emplace_back(std::cos(float(i) * angle), std::sin(float(i) * angle));
    const float middleX = float(call.width) / 2, middleY = float(call.height) / 2;
    const uint16_t* const source = call.source();
    return call.perPixel([=, &call, &turns](Pixel p) {
        const float dx = float(p.x) - middleX, dy = float(p.y) - middleY;
        PathMean mean;
        for (const auto& [cosine, sine] : turns) {
            // The arc starts at the pixel itself.
            const Position at{middleX + dx * cosine - dy * sine + 0.01f, middleY + dx * sine + dy * cosine + 0.01f};
            if (at.isInside(call.width, call.height))
                mean.add(pixelAt(source, call.width, int(at.x), int(at.y)));
        }
        return mean.count > 0 ? mean.colour() : p.colour;
    });
}

namespace {

// Sums of the luminance over rectangles of the picture.
class LuminanceSums
{
public:
    LuminanceSums(const uint16_t* picture, int width, int height)
        : m_stride(size_t(width) + 1), m_sums(m_stride * (height + 1))
    {
        std::fill_n(m_sums.data(), m_stride, 0);
        forRows(
            height,
            [&](int first, int end) {
                for (int y = first; y < end; ++y) {
                    int64_t* row = m_sums.data() + (y + 1) * m_stride;
                    row[0] = 0;
                    for (int x = 0; x < width; ++x)
                        row[x + 1] = row[x] + of(pixelAt(picture, width, x, y));
                }
            },
            width);
        for (int y = 0; y < height; ++y)
            for (size_t x = 0; x < m_stride; ++x)
                m_sums[(y + 1) * m_stride + x] += m_sums[y * m_stride + x];
    }
    static int of(const uint16_t* c) { return (c[0] + 2 * c[1] + c[2]) >> 2; }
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
    const int radius = 1 + int(19 * clamp01(call.slider(0)) * call.params.previewscalingfactor);
    const int width = call.width, height = call.height;
    const float strength = call.slider(1);
    const uint16_t* const source = call.source();
    const LuminanceSums sums(source, width, height);
    return call.perPixel([=, &sums](Pixel p) {
        const int x = p.x, y = p.y, left = std::max(x - radius, 0), right = std::min(x + radius + 1, width);
        const int top = std::max(y - radius, 0), bottom = std::min(y + radius + 1, height);
        const int64_t area = int64_t(right - left) * (bottom - top);
        const int64_t own = LuminanceSums::of(pixelAt(source, width, x, y));
        const int64_t toRight = own * (right - x - 1 - (x - left)) * (bottom - top) -
                                (sums(x + 1, top, right, bottom) - sums(left, top, x, bottom));
        const int64_t toBottom = own * (bottom - y - 1 - (y - top)) * (right - left) -
                                 (sums(left, y + 1, right, bottom) - sums(left, top, right, y));
        const auto reach = [=](int64_t difference) {
            const int64_t mean = difference / area;
            return float(mean > 0 ? 65535 - mean : -mean - 65535) / 65535 * float(radius) * strength;
        };
        const float dx = reach(toRight), dy = reach(toBottom);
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
