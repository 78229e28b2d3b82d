// The pictures of old screens and of newspapers.

#include "operators/frame/canvas.h"

namespace {

// The mean of value(pixel) over the columns left..right-1 and the rows top..bottom-1, as far as they lie in the
// picture; -1 where none does.
template <typename Value>
int meanOver(const OperatorCall& call, int left, int top, int right, int bottom, const Value& value)
{
    int64_t total = 0, count = 0;
    for (int y = std::max(top, 0); y < std::min(bottom, call.height); ++y)
        for (int x = std::max(left, 0); x < std::min(right, call.width); ++x, ++count)
            total += value(call.input + (size_t(y) * call.width + x) * 3);
    return count > 0 ? int(total / count) : -1;
}

constexpr Channels palette[16]{// in 8 bits
                               {0, 0, 0},       {255, 255, 255}, {104, 55, 43},  {112, 164, 178},
                               {111, 61, 134},  {88, 141, 67},   {53, 40, 121},  {184, 199, 111},
                               {111, 79, 37},   {67, 57, 0},     {154, 103, 89}, {68, 68, 68},
                               {108, 108, 108}, {154, 210, 132}, {108, 94, 181}, {149, 149, 149}};

uint8_t nearestInPalette(Channels c)
{
    const auto distance = [=](Channels to) {
        return (c.r - to.r) * (c.r - to.r) + (c.g - to.g) * (c.g - to.g) + (c.b - to.b) * (c.b - to.b);
    };
    return uint8_t(std::ranges::min_element(palette, {}, distance) - palette);
}

} // namespace

// Blocks twice as wide as high, each in the nearest of sixteen colours.
OPERATOR(C64, .geometry = 2, .onlyCPU = true)
{
    const int high = std::max(int(call.slider(0) * 9 + 1.05f), 1), wide = 2 * high;
    const int columns = (call.width + wide - 1) / wide, rows = (call.height + high - 1) / high;
    const Scratch<uint8_t> blocks(size_t(columns) * rows);
    forRows(
        rows,
        [&](int first, int end) {
            for (int row = first; row < end; ++row)
                for (int column = 0; column < columns; ++column) {
                    const auto mean = [&, x = column * wide, y = row * high](int channel) {
                        return meanOver(call, x, y, x + wide, y + high,
                                        [=](const uint16_t* p) { return p[channel]; }) >>
                               8;
                    };
                    blocks[size_t(row) * columns + column] = nearestInPalette({mean(0), mean(1), mean(2)});
                }
        },
        call.width * high);
    return call.perPixel([&](Pixel p) {
        const Channels c = palette[blocks[size_t(p.y / high) * columns + p.x / wide]];
        return clamp01(Channels{c.r * 256 - 1, c.g * 256 - 1, c.b * 256 - 1}.colour());
    });
}

// Dark dots on a slanted grid, the larger the darker the picture is under them.
OPERATOR(Halftone, .geometry = 4, .onlyCPU = true)
{
    struct Dot
    {
        int x, y;
        int top = 0, rows = 0;
        float radius = 0;
    };
    const float scale = call.params.previewscalingfactor, size = call.slider(0) * 48 * scale + 2;
    const float darkness = call.slider(1), exponent = (call.slider(2) + 1) * (call.slider(2) + 1);
    const int half = std::max(int(size + 0.05f), 2); // of the distance between dots

    std::vector<Dot> dots;
    for (int y = -2 * half, row = 0; y < call.height + 2 * half; y += 2 * half, ++row)
        for (int x = row % 2 ? -2 * half : -half; x < call.width + 2 * half; x += 2 * half)
            dots.push_back({x, y});
    const auto measure = [&](Dot& dot) {
        const int light = meanOver(call, dot.x - half, dot.y - half, dot.x + half + 1, dot.y + half + 1,
                                   [](const uint16_t* p) { return (p[0] + 2 * p[1] + p[2]) >> 2; });
        dot.radius = light < 0 ? 0 : std::pow(fromChannel(uint16_t(65535 - light)), exponent) * (size * 1.414f);
        dot.top = dot.y - int(dot.radius);
        dot.rows = dot.radius > scale ? 2 * int(dot.radius) + 1 : 0;
    };
    forRows(
        int(dots.size()),
        [&](int first, int end) { std::for_each(dots.begin() + first, dots.begin() + end, measure); },
        4 * half * half);

    const Canvas canvas(call, Canvas::Photo);
    canvas.draw(dots, [&](const Dot& dot, int first, int end) {
        const int reach = int(dot.radius), rim = int(dot.radius * dot.radius);
        const float centre = (1 - darkness) * 16384, rise = 16384 * darkness / (dot.radius * dot.radius);
        for (int y = first; y < end; ++y)
            for (int x = std::max(dot.x - reach, 0); x <= std::min(dot.x + reach, call.width - 1); ++x) {
                const int distance = (x - dot.x) * (x - dot.x) + (y - dot.y) * (y - dot.y); // squared
                const int gain = int(centre + float(distance) * rise);
                const uint16_t* photo = call.input + (size_t(y) * call.width + x) * 3;
                for (int c = 0; c < 3 && distance < rim; ++c)
                    canvas.pixel(x, y)[c] = uint16_t(photo[c] * gain >> 14);
            }
    });
    return canvas.blendOver();
}
