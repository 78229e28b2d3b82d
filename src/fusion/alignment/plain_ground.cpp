#include "fusion/alignment/plain_ground.h"

#include "fusion/alignment/brightness.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstddef>

namespace {

constexpr int widestTone = brightnessSteps / 32;
constexpr double widestSpread = 6; // of a plain tone, in standard deviations of its noise
constexpr double reachOfNoise = 4; // in the same measure: hardly a pixel of the ground lies farther out

struct Tone
{
    int darkest, brightest;
    int middle() const { return (darkest + brightest) / 2; }
    int width() const { return brightest - darkest; }
};

// The narrowest tone that holds a third of the photo.
Tone commonestTone(const Histogram& histogram, double pixels)
{
    std::array<int, 5> cuts = {}; // into six equal shares
    double darker = 0;
    for (int step = 0, i = 0; step < brightnessSteps; ++step)
        for (darker += histogram[step]; i < 5 && darker > (i + 1) / 6. * pixels; ++i)
            cuts[i] = step;
    const Tone tones[] = {{cuts[0], cuts[2]}, {cuts[1], cuts[3]}, {cuts[2], cuts[4]}};
    return std::ranges::min(tones, {}, &Tone::width);
}

// Standard deviation of the noise in a tone: two of its pixels differ by 1.128 times as much on average. They are
// taken three apart, since cameras make neighbours alike.
double noiseOf(const Tone& tone, const uint16_t* image, int w, int h, Brightness brightness)
{
    constexpr int apart = 3;
    const int stepX = std::max(1, w / 400), stepY = std::max(1, h / 400);
    const auto isNear = [&](int value) { return std::abs(value - tone.middle()) <= widestTone; };
    double sum = 0;
    int pairs = 0;
    for (int y = 0; y < h; y += stepY)
        for (int x = 0; x < w - apart; x += stepX) {
            const uint16_t* pixel = image + (std::ptrdiff_t(y) * w + x) * 3;
            const int here = brightness(pixel), there = brightness(pixel + apart * 3);
            if (isNear(here) && isNear(there)) {
                sum += std::abs(here - there);
                ++pairs;
            }
        }
    return pairs ? sum / pairs / 1.128 : 0;
}

} // namespace

Ground groundOf(const uint16_t* image, int w, int h)
{
    const Brightness brightness;
    Histogram histogram{};
    const auto pixels = double(countBrightness(image, w, h, brightness, histogram));
    const Tone tone = commonestTone(histogram, pixels);
    const double noise = noiseOf(tone, image, w, h, brightness);
    Ground ground{tone.width() <= widestTone && tone.width() <= widestSpread * noise, lightOf(tone.middle())};
    for (int step = 0; step < brightnessSteps; ++step)
        if (std::abs(step - tone.middle()) > reachOfNoise * noise)
            ground.subject += histogram[step] / pixels * std::abs(lightOf(step) - ground.light);
    return ground;
}

bool showsTheSameLight(const Ground& master, const Ground& photo)
{
    if (!photo.plain || master.subject == 0 || photo.subject == 0)
        return false;
    const double exposure = photo.subject / master.subject;
    return std::abs(photo.light - exposure * master.light) < 0.4;
}
