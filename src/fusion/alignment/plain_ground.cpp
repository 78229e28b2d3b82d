#include "fusion/alignment/plain_ground.h"

#include "fusion/alignment/brightness.h"
#include "fusion/alignment/level_map.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numeric>

namespace {

constexpr int widestTone = brightnessSteps / 32;
constexpr double widestSpread = 3;  // of a plain tone, in standard deviations of its noise
constexpr double reachOfNoise = 4;  // in the same measure: hardly a pixel of the ground lies farther out
constexpr double leastShare = 0.02; // of the photo: what is smaller needs no bands

struct Tone
{
    int darkest, brightest;
    int middle() const { return (darkest + brightest) / 2; }
    int width() const { return brightest - darkest; }
};

uint32_t pixelsIn(const Histogram& histogram, int from, int end)
{
    return std::accumulate(histogram.begin() + from, histogram.begin() + end, 0u);
}

// The brightness that a share of the pixels between `from` and `end` doesn't reach.
int quantile(const Histogram& histogram, int from, int end, double share)
{
    const double wanted = share * pixelsIn(histogram, from, end);
    double darker = 0;
    for (int step = from; step < end; ++step)
        if ((darker += histogram[step]) > wanted)
            return step;
    return end;
}

// The narrowest tone that holds a third of the photo.
Tone commonestTone(const Histogram& histogram)
{
    std::array<int, 5> cuts;
    for (int i = 0; i < 5; ++i)
        cuts[i] = quantile(histogram, 0, brightnessSteps, (i + 1) / 6.);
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
            const uint16_t* pixel = image + (ptrdiff_t(y) * w + x) * 3;
            const int here = brightness(pixel), there = brightness(pixel + apart * 3);
            if (isNear(here) && isNear(there)) {
                sum += std::abs(here - there);
                ++pairs;
            }
        }
    return pairs ? sum / pairs / 1.128 : 0;
}

// The commonest tone of a photo, which is its ground if it has a plain one. What is darker than `lower`, or at
// least as bright as `upper`, stands out from it.
struct Ground
{
    Histogram histogram{};
    bool isPlain;
    int lower, upper;
    double subject; // the share of the photo that stands out

    Ground(const uint16_t* image, int w, int h)
    {
        const Brightness brightness;
        const auto pixels = double(countBrightness(image, w, h, brightness, histogram));
        const Tone tone = commonestTone(histogram);
        const double noise = noiseOf(tone, image, w, h, brightness);
        isPlain = tone.width() <= widestTone && tone.width() <= widestSpread * noise;

        const int reach = int(std::lround(reachOfNoise * noise));
        lower = std::max(tone.darkest - reach, 0);
        upper = std::min(tone.brightest + reach + 1, brightnessSteps);
        if (pixelsIn(histogram, 0, lower) < leastShare * pixels)
            lower = 0;
        if (pixelsIn(histogram, upper, brightnessSteps) < leastShare * pixels)
            upper = brightnessSteps;

        // A blurred edge keeps its place only halfway between the ground and the subject. Closer to the ground, a
        // subject would seem the larger the more it is blurred, and be zoomed to the size of the master's.
        lower = std::min(lower, (tone.middle() + quantile(histogram, 0, lower, 0.5)) / 2);
        upper = std::max(upper, (tone.middle() + quantile(histogram, upper, brightnessSteps, 0.5)) / 2);
        subject = (pixelsIn(histogram, 0, lower) + pixelsIn(histogram, upper, brightnessSteps)) / pixels;
    }
};

} // namespace

double shareBeforePlainGround(const uint16_t* image, int w, int h)
{
    const Ground ground(image, w, h);
    return ground.isPlain ? ground.subject : 0;
}

void calcGroundLevelMap(const uint16_t* image, int w, int h, uint8_t* map, uint8_t* temp)
{
    const Ground ground(image, w, h);
    // Three bands on each side, so that the ground has the same number in all photos, whatever else they show. The
    // outermost cuts count three times: behind them lies the subject's detail, while its blurred rim is next to the
    // ground.
    const auto cut = [&](int from, int end, double share) {
        return int16_t(quantile(ground.histogram, from, end, share));
    };
    const int lower = ground.lower, upper = ground.upper;
    const int16_t darkest = cut(0, lower, 1 / 3.), dark = cut(0, lower, 2 / 3.);
    const int16_t bright = cut(upper, brightnessSteps, 1 / 3.), brightest = cut(upper, brightnessSteps, 2 / 3.);
    const std::array cuts{darkest,        darkest, darkest,   dark,      int16_t(lower),
                          int16_t(upper), bright,  brightest, brightest, brightest};
    drawLevels(cuts, image, w, h, map);
    MP_blurLevelMap(levelMapBlur, w, h, map, temp);
}
