// An aurora is a curtain of upright strips of light, ten to a pixel, that hangs from a line and waves.

#include "operators/frame/canvas.h"
#include "operators/frame/random.h"

#include <numbers>

namespace {

// One sample of the curtain, shared between two neighbouring columns so that it can sit between
// pixels. rows is at least 1, for the drawing divides by it, and x + 1 must still lie inside the
// picture.
struct Strip
{
    int top, rows, x;
    int light[6]; // the channels of column x and of the next, in 256ths of the profile
};

std::vector<Strip> curtain(const OperatorCall& call)
{
    const float intensity = 25 * call.slider(0), tallness = call.slider(1), unrest = 0.7f * call.slider(2);
    const float width = float(call.width), height = float(call.height);
    const Line line = call.line(4);
    const float startX = width * line.from.x, dx = width * line.to.x - startX;
    const float startY = height * line.from.y, dy = height * line.to.y - startY;
    const Colour colour = call.colour(5);

    // Draws scale the frequencies in order, so the same slider setting gives the same waves. A
    // draw of 13192 makes a frequency 1.5 times as high.
    Random random = randomOfVariant(int(std::ceil(100 * call.slider(3))), 15);
    float frequencies[9]{2.97f, 5.77f, 1.79f, 7.53f, 5.34f, 13.97f, 37.33f, 3.75f, 11.11f};
    for (float& frequency : frequencies)
        frequency *= 1 + float(random.next()) / 26384;

    std::vector<Strip> strips;
    // At least one sample, so that nothing below divides by zero. A line without length gets a
    // single sample with fromMiddle 1, hence brightness 0 and no strip.
    const float samples = std::max(10 * std::sqrt(dx * dx + dy * dy), 1.0f);
    float reached = dx > 0 ? -1e9f : 1e9f;
    for (int sample = 0; float(sample) < samples; ++sample) {
        const float along = float(sample) / samples, phase = along * std::numbers::pi_v<float> * unrest;
        const auto wave = [&](int k) { return std::sin(phase * frequencies[k]); };

        // Where the curtain folds back, it is hidden behind itself.
        const float x = startX + dx * along + dx * (0.05f * wave(0) + 0.03f * wave(1));
        const int column = int(x);
        // Column width - 2 is the last allowed, because the strip also lights the column after it.
        // With dx 0 neither fold test applies, and all samples share one column.
        if ((dx > 0 && x <= reached) || (dx < 0 && x >= reached) || column < 1 || column >= call.width - 1)
            continue;
        // Set before the test for brightness, so that a strip too dim to draw still hides what
        // folds back behind it.
        reached = x;

        const float fromMiddle = std::fabs(samples / 2 - float(sample)) / (samples / 2);
        const float brightness =
            (0.4f + 0.1f * wave(5) + 0.15f * wave(4) + 0.05f * wave(6)) * (1 - fromMiddle * fromMiddle) * intensity;
        if (brightness <= 0.05f)
            continue;

        // Nearer to the horizon it is further away.
        const int row = int(startY + dy * along);
        const float length =
            (0.7f + 0.1f * wave(2) + 0.05f * wave(3)) * height * tallness * (1 - 0.8f * float(row) / height);
        const int rows = std::max(int(length), 1);
        const int middle = row + int(0.5f * unrest * dy * (0.03f * wave(8) + 0.05f * wave(7)));
        const Colour light = colour * (256 * brightness);
        // At x = 7.25, column 7 gets 0.75 of the light and column 8 gets 0.25.
        const Colour left = light * (1 - (x - float(column))), right = light * (x - float(column));
        strips.push_back({middle - rows / 2,
                          rows,
                          column,
                          {int(left.r), int(left.g), int(left.b), int(right.r), int(right.g), int(right.b)}});
    }
    return strips;
}

} // namespace

OPERATOR(PolarLight, .geometry = 7, .onlyCPU = true)
{
    // A strip from top to bottom: brightest just above its hem
    static constexpr int profile[13]{1, 7, 18, 35, 56, 81, 102, 119, 134, 145, 152, 112, 1};
    const Canvas canvas(call, Canvas::Photo);
    canvas.draw(curtain(call), [&](const Strip& strip, int first, int end) {
        for (int y = first; y < end; ++y) {
            // Fixed point with 8 fractional bits: row 21 of 24 gives 2688, so k is 10 and rest
            // 128, halfway between 152 and 112. The last row stays below 12 * 256, which keeps k +
            // 1 inside the profile.
            const int place = int(int64_t(y - strip.top) * 12 * 256 / strip.rows), k = place >> 8,
                      rest = place & 255;
            const int glow = profile[k] * (256 - rest) + profile[k + 1] * rest;
            uint16_t* channels = canvas.pixel(strip.x, y);
            for (int c = 0; c < 6; ++c)
                brighten(channels[c], (glow * strip.light[c]) >> 16);
        }
    });
    return canvas.blendOver();
}
