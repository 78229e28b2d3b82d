// Means along a path through every pixel: towards a point, along a line, around the middle.

#include "operators/warp/path_mean.h"
#include "operators/warp/warp.h"

namespace {

// Of the blurred colour, or of one in which the bright parts shine through.
Colour glowing(Colour c, Colour mean, float glow)
{
    return mix(mean, clamp01((c * c + mean * mean) * 0.707f), glow);
}

// The mean along a line of the user's direction, a quarter as long and with the pixel in its middle.
class LineBlur
{
public:
    LineBlur(const OperatorCall& call, const Line& line)
        : m_source(call.source()), m_width(call.width), m_height(call.height), m_wraps(call.isPanorama())
    {
        m_x = (line.to.x - line.from.x) * float(m_width) / 4;
        m_y = (line.to.y - line.from.y) * float(m_height) / 4;
        const float length = std::sqrt(m_x * m_x + m_y * m_y);
        m_step = std::max(1, int(std::pow(std::max(length - 1000, 0.0f), 0.125f))); // very long ones are sampled
        m_length = std::max(1, int(std::min(length, std::floor(call.previewScale() * 500))));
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
            mean.add(sampling::pixel(m_source, std::clamp(column, 0, m_width - 1),
                                     std::clamp(int(toY), 0, m_height - 1), m_width));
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
            mean.add(sampling::pixel(source, int(x), int(y), call.width));
        return mix(p.colour, glowing(p.colour, mean.colour(), glow), mask(p.luminance));
    });
}

// As if the camera had been moved.
OPERATOR(DirBlur, .radius = ofPicture(500), .curve = 2, .geometry = 4, .wholeImage = true)
{
    const LineBlur blur(call, call.line(1));
    const float glow = call.slider(0);
    const Table mask = call.curve(2);
    return call.perPixel(
        [=](Pixel p) { return mix(p.colour, glowing(p.colour, blur.at(p.x, p.y), glow), mask(p.luminance)); });
}

// Takes such a blur back: pushes every channel away from the mean along the line.
OPERATOR(DirSharpen, .radius = ofPicture(500), .curve = 2, .geometry = 4, .wholeImage = true)
{
    const LineBlur blur(call, call.line(1));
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

static bool changesNothing(const MP_Params& params)
{
    return isZero(params, 0) && isMiddle(params, 1);
}

// As if the camera had been turned about the middle of the picture.
OPERATOR(RadialBlur, .radius = ofSlider(200), .geometry = 3, .wholeImage = true, .neutral = changesNothing)
{
    const float scaling = call.previewScale();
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
                mean.add(sampling::pixel(source, int(at.x), int(at.y), call.width));
        }
        return mean.count > 0 ? mean.colour() : p.colour;
    });
}
