// Weights of an exposure series that look at the surroundings of each pixel: where much is to be seen, the photo
// counts.

#include "core/vectorised.h"
#include "fusion/weights/exposure_weights.h"
#include "fusion/weights/window_sums.h"

namespace {

// valueOf(pixel) for the whole photo.
template <typename ValueOf> auto valuesOf(const OperatorCall& call, const ValueOf& valueOf)
{
    // Computed once per pixel beforehand, because the windows of many pixels read the same value.
    // The element type is whatever valueOf returns, a float or a small struct.
    Scratch<decltype(valueOf(call.input))> values(size_t(call.width) * call.height);
    forEachPixel(call.width, call.height, [&](size_t i) { values[i] = valueOf(call.input + 3 * i); });
    return values;
}

// ---- Differences between a pixel and its window

struct Difference
{
    // The term is what gets averaged; the weight says how much it counts before the distance is
    // taken into account.
    float weight, term;
};
struct Sums
{
    float weighted = 0, weight = 0;

    // Needs a total weight above 0. The loops of weighSurroundings start inside the photo, so at
    // least one neighbour has been added by then.
    float mean() const { return weighted / weight; }
};

// valueOf(pixel) is what is compared; compare(centre, neighbour) gives a Difference, which counts less the farther
// away the neighbour is; conclude(centre, sums) gives the weight. Large windows are sampled in steps that begin at
// the picture's edge where they are cut there.
template <typename ValueOf, typename Compare, typename Conclude>
int weighSurroundings(const OperatorCall& call, const ValueOf& valueOf, const Compare& compare,
                      const Conclude& conclude, float spread = 1)
{
    const int width = call.width, height = call.height;
    const auto values = valuesOf(call, valueOf);

    const Window window = call.window(call.radius(0, largestWeightRadius), spread);
    return weighRows(call, [&](int y, uint16_t* map) {
        for (int x = 0; x < width; ++x) {
            const auto* const centre = &values[size_t(y) * width + x];
            Sums sums;
            const int radius = window.radius(), step = window.step();
            // With a radius of 10 and a step of 3, dy runs -10, -7, -4, -1, 2, 5, 8; in row 4 it
            // starts at -4 and runs -4, -1, 2, 5, 8. The centre itself is therefore not sure to be
            // among the samples once the step exceeds 1.
            for (int dy = std::max(-radius, -y); dy <= std::min(radius, height - 1 - y); dy += step) {
                const int half = window.halfWidth(dy);
                for (int dx = std::max(-half, -x); dx <= std::min(half, width - 1 - x); dx += step) {
                    // The offset has to be signed, as dy is negative above the centre.
                    const Difference d = compare(*centre, centre[ptrdiff_t(dy) * width + dx]);
                    const float weight = d.weight * window.weight(dx, dy);
                    sums.weighted += weight * d.term;
                    sums.weight += weight;
                }
            }
            map[x] = toWeight(conclude(*centre, sums));
        }
    });
}

// Neighbours of similar brightness count up to a thousand times as much as others.
float similarity(float a, float b)
{
    // Equal values give 1000, a difference of 0.1 about 10, and one of 1 about 1. The 0.001 also
    // prevents a division by zero.
    return 1 / (std::abs(a - b) + 0.001f);
}

constexpr float allAlike = 0; // spread of a window in which the distance does not count

} // namespace

// Declares the same largest radius that weighSurroundings and weighDetails pass to call.radius;
// the two have to agree.
#define SURROUNDINGS_OPERATOR(Name) OPERATOR(Name, .radius = ofSlider(largestWeightRadius), .onlyCPU = true)

// Differences of brightness.
SURROUNDINGS_OPERATOR(HDRlinear)
{
    const ExposureControls c(call);
    const PixelLuminance light(call, 16383);
    const Table tone = call.table(toneOf, c.exponent), contrast = call.table(toneOf, c.contrast);
    return weighSurroundings(
        call, [&](const uint16_t* pixel) { return tone[light.whole(pixel)]; },
        [&](float centre, float neighbour) {
            // A constant weight, together with the spread allAlike, makes the result a plain mean
            // over the window.
            return Difference{1, contrast(std::abs(neighbour - centre))};
        },
        [&](float centre, Sums sums) { return c.photo * sums.mean() * preference(c.preferred, centre); }, allAlike);
}

// Colours around the pixel, by how far their channels lie from their luminance.
SURROUNDINGS_OPERATOR(HDRlumrgb)
{
    struct Value
    {
        float light, wholeLight, colour;
    };
    const ExposureControls c(call);
    const PixelLuminance light(call);
    // The factor 4 undoes the shift by 2 that is applied to the colour below. Three differences
    // can add up to 196605, and a quarter of that, 49151, stays within the range of a channel.
    const Table contrast = call.table([](float x, float power) { return std::pow(4 * x, power); }, c.contrast);
    return weighSurroundings(
        call,
        [&](const uint16_t* p) {
            const int y = light.whole(p);
            const int colour = (std::abs(p[0] - y) + std::abs(p[1] - y) + std::abs(p[2] - y)) >> 2;
            return Value{light.share(p), float(y) / 65535, float(colour) / 65535};
        },
        [&](const Value& centre, const Value& neighbour) {
            return Difference{similarity(centre.light, neighbour.wholeLight),
                              contrast(neighbour.colour / (centre.light + 0.001f))};
        },
        [&](const Value& centre, Sums sums) {
            return c.photo * sums.mean() * preference(c.preferred, centre.light);
        });
}

// Differences in steps of the eye: ratios of brightness.
SURROUNDINGS_OPERATOR(HDRloglinear)
{
    struct Value
    {
        float tone, steps;
    };
    const ExposureControls c(call);
    const PixelLuminance light(call);
    const Table tone = powerTable(c.exponent);
    return weighSurroundings(
        call,
        [&](const uint16_t* pixel) {
            const float value = tone(light.share(pixel));
            // The 0.001 keeps the logarithm finite: black becomes about -10 instead of minus
            // infinity.
            return Value{value, std::log2(value + 0.001f)};
        },
        [&](const Value& centre, const Value& neighbour) {
            // One step is a doubling of brightness: 0.4 against 0.2 gives about 1, whatever the
            // exposure. The difference is squared because std::pow with a fractional exponent
            // needs a base that is not negative.
            const float steps = neighbour.steps - centre.steps;
            return Difference{similarity(centre.tone, neighbour.tone), std::pow(steps * steps, c.contrast)};
        },
        [&](const Value& centre, Sums sums) {
            // The fourth root lifts small weights: a product of 0.0001 becomes 0.015 after the
            // factor 150, and 0.35 after the roots. Clamping comes first, so that the roots get
            // and return 0..1.
            return std::sqrt(
                std::sqrt(clamp01(150 * c.photo * preference(c.preferred, centre.tone) * sums.mean())));
        });
}

// Differences of brightness; strong ones count far more than weak ones.
SURROUNDINGS_OPERATOR(HDRquadriclinear)
{
    const ExposureControls c(call);
    const PixelLuminance light(call);
    // With slider 1 in the middle the power is about 4: a difference of 0.5 counts 0.063, one of
    // 0.1 just 0.0001.
    const Table tone = call.table(toneOf, c.exponent), contrast = powerTable(4 * c.contrast);
    return weighSurroundings(
        call, [&](const uint16_t* pixel) { return tone[light.whole(pixel)]; },
        [&](float centre, float neighbour) {
            return Difference{similarity(centre, neighbour), contrast(std::abs(centre - neighbour))};
        },
        [&](float centre, Sums sums) {
            const float weight = clamp01(150 * c.photo * sums.mean() * preference(c.preferred, centre));
            // An eighth root, since the high power above leaves very small means: 0.015 becomes
            // 0.59.
            return std::sqrt(std::sqrt(std::sqrt(weight)));
        });
}

// Differences of lightness and saturation, both by red and green.
SURROUNDINGS_OPERATOR(HDRsatlig)
{
    struct Value
    {
        float light, wholeLight, lightness, greyness;
    };
    const ExposureControls c(call);
    const PixelLuminance light(call, 16383);
    const Table contrast = powerTable(c.contrast);
    return weighSurroundings(
        call,
        [&](const uint16_t* p) {
            const float most = std::max(p[0], p[1]), least = std::min(p[0], p[1]);
            // Greyness is 1 where red equals green and falls towards 0 as they part: 30000 and
            // 10000 give 0.33. A black pixel gets 0, which avoids dividing 0 by 0.
            return Value{light.share(p), float(light.whole(p)) / 65535, most / 65535, most > 0 ? least / most : 0};
        },
        [&](const Value& centre, const Value& neighbour) {
            return Difference{similarity(centre.light, neighbour.wholeLight),
                              contrast(0.5f * std::abs(neighbour.lightness - centre.lightness)) +
                                  contrast(0.5f * std::abs(neighbour.greyness - centre.greyness))};
        },
        [&](const Value& centre, Sums sums) {
            return std::sqrt(clamp01(10 * c.photo * sums.mean() * preference(c.preferred, centre.light)));
        });
}

// Mid-tones around the pixel, and differences from them.
SURROUNDINGS_OPERATOR(HDRlumentropy)
{
    struct Value
    {
        float tone, entropy;
    };
    const ExposureControls c(call);
    const PixelLuminance light(call);
    // The power 0.1 makes slight differences count almost like large ones: 0.001 becomes 0.5.
    const Table tone = call.table(toneOf, c.exponent), difference = powerTable(0.1f);
    // Gives 0 at both black and white, and 0.5 at a tone of 0.5. The 0.001 keeps the logarithm
    // finite at 0, and 0.999 brings its argument to 1 at white.
    const Table entropy = call.table([](float x) { return -x * std::log2(0.999f * x + 0.001f); });
    const Table contrast = call.table([](float x, float power) { return std::pow(2 * x, power); }, c.contrast);
    return weighSurroundings(
        call,
        [&](const uint16_t* pixel) {
            const float value = tone[light.whole(pixel)];
            return Value{value, entropy(value)};
        },
        [&](const Value& centre, const Value& neighbour) {
            const float distance = std::abs(centre.tone - neighbour.tone);
            // Entropy and difference together can exceed 1, so half of their sum is looked up; the
            // table's factor 2 makes up for it.
            return Difference{similarity(centre.tone, neighbour.tone),
                              contrast(0.5f * (neighbour.entropy + difference(distance)))};
        },
        [&](const Value& centre, Sums sums) {
            return c.photo * sums.mean() * preference(c.preferred, centre.tone);
        });
}

// ---- Details: differences between direct neighbours, summed up in the window

// valueOf(pixel) is what is compared, difference(a, b) how far two values lie apart.
template <typename ValueOf, typename Difference>
static int weighDetails(const OperatorCall& call, const ValueOf& valueOf, const Difference& difference)
{
    const int width = call.width, height = call.height;
    const auto values = valuesOf(call, valueOf);

    // Doubles, because squared differences reach 65535 * 65535, about 4.3 billion, four of them
    // per pixel, and a float keeps just 24 bits.
    WindowSums<double> sums(call.window(call.radius(0, largestWeightRadius)), width, height);
    const auto compareRows = [&](int first, int end) {
        std::vector<float> details(width);
        for (int y = first; y < end; ++y) {
            const auto* const row = &values[size_t(y) * width];
            // At the edges a pixel stands in for its missing neighbour, which adds a difference of
            // 0. The clamped columns below do the same at the sides.
            const auto* const above = y > 0 ? row - width : row;
            const auto* const below = y < height - 1 ? row + width : row;
            for (int x = 0; x < width; ++x)
                details[x] = difference(row[x], above[x]) + difference(row[x], below[x]) +
                             difference(row[x], row[std::max(x - 1, 0)]) +
                             difference(row[x], row[std::min(x + 1, width - 1)]);
            sums.setRow(y, details.data());
        }
    };
    forRows(height, compareRows, width);
    // The window sums are read further down, so finish has to come first, once the rows of all
    // bands are set.
    sums.finish();

    const ExposureControls c(call);
    return weighRows(call, [&](int y, uint16_t* map) {
        float sum[runLength], size[runLength];
        for (int x = 0; x < width; x += runLength) {
            const int count = std::min(runLength, width - x);
            sums.read(x, y, count, sum, size);
            for (int i = 0; i < count; ++i) {
                const uint16_t* const p = call.input + (size_t(y) * width + x + i) * 3;
                // A sum below 0 would turn the root into NaN. For HDRdetail, 25 pixels with four
                // differences of a tenth of the range each give a root of 1 as a share, and 1 / 25
                // = 0.04 as the detail.
                const float detail = std::sqrt(std::max(sum[i], 0.0f)) / 65535 / size[i];
                map[x + i] = toWeight(c.photo * detail *
                                      preference(c.preferred, 0.3333f * float(p[0] + p[1] + p[2]) / 65535));
            }
        }
    });
}

SURROUNDINGS_OPERATOR(HDRdetail)
{
    // Scaled to channel values, because weighDetails divides by 65535 after the root. The root of
    // the exponent softens the curve: 4 acts as 2.
    const Table tone = call.table([](float x, float exponent) { return std::pow(x, std::sqrt(exponent)) * 65535; },
                                  ExposureControls(call).exponent);
    const Colour weights = call.weights();
    return weighDetails(
        call,
        [&](const uint16_t* p) {
            // The colour weights must not add up to more than 1, or the cast to 16 bits would wrap
            // bright pixels round to dark entries.
            return tone[uint16_t(int(weights.r * p[0] + weights.g * p[1] + weights.b * p[2]))];
        },
        [](float a, float b) { return (a - b) * (a - b); });
}

SURROUNDINGS_OPERATOR(HDRrgbdetail)
{
    // Here the exponent is strengthened instead: 4 acts as 8.
    const Table tone = call.table(
        [](float x, float exponent) { return std::floor(std::pow(x, std::pow(exponent, 1.5f)) * 65535); },
        ExposureControls(call).exponent);
    return weighDetails(
        call,
        [&](const uint16_t* p) {
            return Colour{tone[p[0]], tone[p[1]], tone[p[2]]};
        },
        [](Colour a, Colour b) {
            // The channel that differs most decides, so an edge between two colours of equal
            // brightness counts as well.
            return std::max({std::abs(a.r - b.r), std::abs(a.g - b.g), std::abs(a.b - b.b)});
        });
}
