// The pictures of old screens and of newspapers.

#include "operators/frame/canvas.h"

namespace {

// The mean of value(pixel) over an area, as far as it lies in the picture; -1 where nothing of it does.
template <typename Value> int meanOver(const OperatorCall& call, const Area& area, const Value& value)
{
    // 64 bits, as 16-bit values could overflow an int after some 32768 pixels.
    int64_t total = 0, count = 0;
    common(area, call.area()).forPixels([&](int x, int y) {
        total += value(call.inputAt(x, y));
        ++count;
    });
    return count > 0 ? int(total / count) : -1;
}

constexpr Channels palette[16]{// in 8 bits
                               {0, 0, 0},       {255, 255, 255}, {104, 55, 43},  {112, 164, 178},
                               {111, 61, 134},  {88, 141, 67},   {53, 40, 121},  {184, 199, 111},
                               {111, 79, 37},   {67, 57, 0},     {154, 103, 89}, {68, 68, 68},
                               {108, 108, 108}, {154, 210, 132}, {108, 94, 181}, {149, 149, 149}};

// Compares squared distances, which order the colours as true distances would. Of two equally near
// entries the first wins.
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
    // Slider 0 gives blocks 1 pixel high and slider 1 gives 10. The 0.05 keeps a product just
    // below a whole number from being cut to the one before.
    const int high = std::max(int(call.slider(0) * 9 + 1.05f), 1), wide = 2 * high;
    const Tiling tiling(call.area(), wide, high);
    const int columns = tiling.columns();
    const Scratch<uint8_t> blocks(tiling.count());
    // A row here is a row of blocks, with width * high pixels to read. Each writes just its own
    // entries of the array.
    forEachRow(call.width * high, tiling.rows(), [&](int row) {
        for (int column = 0; column < columns; ++column) {
            // May reach past the right or lower side; meanOver then takes the part inside.
            const Area block = Area{0, 0, wide, high}.moved(column * wide, row * high);
            // The shift brings 16 bits down to the palette's 8: 65535 becomes 255.
            const auto mean = [&](int channel) {
                return meanOver(call, block, [=](const uint16_t* p) { return p[channel]; }) >> 8;
            };
            blocks[size_t(row) * columns + column] = nearestInPalette({mean(0), mean(1), mean(2)});
        }
    });
    // Finds the block by the same width and height that the loop above used; the two must stay in
    // step.
    return call.perPixel([&](Pixel p) {
        const Channels c = palette[blocks[size_t(p.y / high) * columns + p.x / wide]];
        // Back to 16 bits: 255 becomes 65279, and 0 becomes -1, which the clamp lifts to 0 again.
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
    const float scale = call.previewScale(), size = call.slider(0) * 48 * scale + 2;
    const float darkness = call.slider(1), exponent = (call.slider(2) + 1) * (call.slider(2) + 1);
    const int half = std::max(int(size + 0.05f), 2); // of the distance between dots

    std::vector<Dot> dots;
    // Odd rows are shifted by half the distance between dots, which makes the slant. The grid
    // starts and ends outside the picture, so that dots centred beyond its sides can still reach
    // in.
    for (int y = -2 * half, row = 0; y < call.height + 2 * half; y += 2 * half, ++row)
        for (int x = row % 2 ? -2 * half : -half; x < call.width + 2 * half; x += 2 * half)
            dots.push_back({x, y});
    const auto measure = [&](Dot& dot) {
        const int light = meanOver(call, Area{dot.x, dot.y, dot.x + 1, dot.y + 1}.grown(half),
                                   [](const uint16_t* p) { return roughLuminance(p); });
        // Under black the radius is 1.414 * size, about half the diagonal of the measured square,
        // so such a dot reaches its corners. An area wholly outside yields -1 and no dot.
        dot.radius = light < 0 ? 0 : std::pow(fromChannel(uint16_t(65535 - light)), exponent) * (size * 1.414f);
        dot.top = dot.y - int(dot.radius);
        // Radius 3.7 gives 7 rows, from y - 3 to y + 3. Dots no larger than the preview scale get
        // none.
        dot.rows = dot.radius > scale ? 2 * int(dot.radius) + 1 : 0;
    };
    forRows(
        int(dots.size()),
        [&](int first, int end) { std::for_each(dots.begin() + first, dots.begin() + end, measure); },
        4 * half * half);

    const Canvas canvas(call, Canvas::Photo);
    canvas.draw(dots, [&](const Dot& dot, int first, int end) {
        const int reach = int(dot.radius), rim = int(dot.radius * dot.radius);
        // The gain has 14 fractional bits: 16384 leaves the photo as it is. It grows with the
        // squared distance from 1 - darkness in the centre to 1 at the rim, so dots have soft
        // sides.
        const float centre = (1 - darkness) * 16384, rise = 16384 * darkness / (dot.radius * dot.radius);
        for (int y = first; y < end; ++y)
            for (int x = std::max(dot.x - reach, 0); x <= std::min(dot.x + reach, call.width - 1); ++x) {
                const int distance = (x - dot.x) * (x - dot.x) + (y - dot.y) * (y - dot.y); // squared
                const int gain = int(centre + float(distance) * rise);
                // Read from the input and not from the canvas: where dots overlap, the later one
                // replaces the earlier instead of darkening it twice.
                const uint16_t* photo = call.inputAt(x, y);
                for (int c = 0; c < 3 && distance < rim; ++c)
                    canvas.pixel(x, y)[c] = uint16_t(photo[c] * gain >> 14);
            }
    });
    return canvas.blendOver();
}
