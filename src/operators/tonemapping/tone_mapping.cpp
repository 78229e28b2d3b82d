// Tone mappers bring a scene of great contrast into the range of a screen. They compare each pixel with the
// luminance around it, in which similar luminances count most, so that edges get no halos.

#include "core/tone_tables.h"
#include "operators/frame/operator_call.h"
#include "operators/frame/power.h"

#include <numbers>

namespace {

// Sums over the neighbours
struct Light
{
    float weight, difference, distance; // distance: the difference without its sign
};
// Derives from Light so that addLight can fill the shared sums, while the caller adds its own with
// the same weight.
struct DetailedLight : Light
{
    float detail;
};
struct ColouredLight : Light
{
    Colour colour;
};

// Means of them
struct Around
{
    float light;      // the mean luminance
    float difference; // above 0: the pixel is brighter than what is around it
    float distance;
};

float addLight(Light& s, float centre, float neighbour, Offset at)
{
    const float difference = centre - neighbour, distance = std::fabs(difference);
    const float weight = at.weight / (distance + 0.001f);
    s.weight += weight;
    s.difference += weight * difference;
    s.distance += weight * distance;
    return weight;
}

Colour withoutBrightness(Colour c)
{
    // The addend inside the root keeps black at 0. A grey of 0.5 comes out near 0.577 per channel,
    // as do brighter greys; very dark ones stay lower, 0.01 giving about 0.28.
    return c / std::sqrt(dot(c, c) + 0.001f);
}

// The sliders stand in the same rows for all; those for macro and micro detail change nothing. tone(Pixel, Around,
// sums) gives the new colour of a pixel whose lights have been compressed already. See Window for `spread`.
template <typename Value, typename Add, typename Tone>
int mapTones(const OperatorCall& call, float spread, float strength, const Planes<Value>& picture, const Add& add,
             const Tone& tone)
{
    const float compression = call.slider(2);
    const Table compressed(MP_buildToneCompressionTable(compression)), mask = call.curve(5);
    const ToneTable protection =
        MP_buildEdgeProtectTable(call.params.tmedgeprotectexp, call.params.tmedgeprotectmul);
    // Without a protection table the share is 1 at any distance, so the toned colour replaces the
    // compressed one fully.
    const Table edges = protection ? Table(protection) : call.table([](float) { return 1; });
    const Colour weights = call.weights();
    return call.perPixel(call.window(call.radius(0, 500), spread), picture, add, [=](Pixel p, const auto& sums) {
        const float difference = sums.difference / sums.weight;
        // The pixel's luminance less the mean difference is the weighted mean of the neighbours:
        // 0.6 less 0.2 gives 0.4. The limit keeps it from falling below 0. These values come from
        // the luminance before compression, though the tone works on the compressed colour.
        const Around around{std::max(p.luminance - difference, 0.0f), difference, sums.distance / sums.weight};
        const Colour source = MP_calcTMtonecompression(compressed.data(), p.colour, p.luminance, compression);
        const Colour result =
            MP_calcTMdarkcompressionDampbrightness(source, tone(Pixel{source, p.luminance, p.x, p.y}, around, sums),
                                                   weights.r, weights.g, weights.b, 0.7f, p.luminance);
        // The inner mix chooses between compressed and toned colour, the outer one between that
        // and the untouched pixel. So where the mask is 0, the compression is left out too.
        return mix(p.colour, mix(source, result, edges(around.distance * strength)), mask(p.luminance));
    });
}

template <typename Tone> int mapTones(const OperatorCall& call, float spread, float strength, const Tone& tone)
{
    return mapTones(
        call, spread, strength, call.luminancePlane(),
        [](Light& s, float centre, float neighbour, Offset at) { addLight(s, centre, neighbour, at); },
        [=](Pixel p, const Around& around, const Light&) { return tone(p, around); });
}

// With the mean root of the differences as detail
template <typename Tone> int mapDetail(const OperatorCall& call, float spread, float strength, const Tone& tone)
{
    return mapTones(
        call, spread, strength, call.luminancePlane(),
        [](DetailedLight& s, float centre, float neighbour, Offset at) {
            // addLight has to run first, as its weight scales the signed root too; that makes
            // s.detail / s.weight below a mean.
            const float weight = addLight(s, centre, neighbour, at);
            s.detail += weight * std::copysign(std::sqrt(std::fabs(centre - neighbour)), centre - neighbour);
        },
        [=](Pixel p, const Around& around, const DetailedLight& s) {
            return tone(p, around, s.detail / s.weight);
        });
}

float strengthOf(const OperatorCall& call)
{
    // Stays above 0 at the slider's lower end, because TMfattal divides by it.
    return call.slider(1) + 0.001f;
}

} // namespace

#define TONE_MAPPER(Name, loopstep)                                                                                \
    OPERATOR(Name, .radius = ofSlider(500), .curve = 5, .geometry = 7, .loopstepFactor = loopstep,                 \
             .onlyCPU = true, .toneMapping = true, .pixelLuminance = ofSlider(1))

// ---- By how much the surroundings vary

TONE_MAPPER(TMfattal, 0.9f)
{
    const float s = strengthOf(call);
    return mapTones(call, Window::narrowBell, s, [=](Pixel p, const Around& around) {
        // Surroundings as bright as `s` leave the pixel as it is. Darker ones brighten it while
        // the exponent is negative: with s 0.5, light 0.25 and distance 0.05, 0.5 to the power
        // -0.9 is 1.87, and the factor 1.43.
        return p.colour * (1 - s + s * power(around.light / s, around.distance - 0.95f));
    });
}

TONE_MAPPER(TMgradlum, 0.9f)
{
    const float s = strengthOf(call), even = 0.99f * s;
    return mapTones(call, Window::narrowBell, s, [=](Pixel p, const Around& around) {
        // Near 0 in even surroundings, where the levelled colour wins: its luminance is drawn
        // towards 0.75. The more the surroundings vary, the more the colour of unit length takes
        // over.
        const float gradient = around.light * around.distance / (p.luminance + 0.01f);
        const Colour levelled = p.colour * mix(1, 0.75f / (p.luminance + 0.01f), even);
        return mix(levelled, withoutBrightness(p.colour), gradient);
    });
}

TONE_MAPPER(TMconstgradlum, 0.9f)
{
    const float s = strengthOf(call);
    return mapTones(call, Window::narrowBell, s, [=](Pixel p, const Around& around) {
        // The fourth root makes slight variation count: a distance of 0.0625 already gives 0.5.
        // With light 0.24 the factor is then halfway between 3 and 1, so 2, before `s` blends it
        // in.
        const float gradient = std::sqrt(std::sqrt(around.distance));
        return p.colour * mix(1, mix(0.75f / (around.light + 0.01f), 1, gradient), s);
    });
}

TONE_MAPPER(TMlummeangrad, 0.9f)
{
    const float s = strengthOf(call);
    const Table curve = powerTable(1 - 0.5f * s);
    return mapTones(call, Window::narrowBell, s, [=](Pixel p, const Around& around) {
        // The exponent falls towards 0.5 as `s` grows, which lifts small differences. A pixel
        // brighter than its surroundings gets a larger factor, a darker one a smaller.
        const float difference = withSign(curve, around.difference);
        return p.colour * mix(1, 1 / (around.light + 0.01f) + difference, s);
    });
}

// ---- By the mean of the surroundings

TONE_MAPPER(TMmeanlog, 0.9f)
{
    const float s = strengthOf(call);
    // Tabulated over the mean luminance x, with 0.999 s passed as v. The gain is 1 where x equals
    // v and above 1 where it is darker: v 0.5 and x 0.25 give about 1.35. The 0.001 stands in for
    // a logarithm of 0, which would divide by zero.
    const Table gain = call.table(
        [](double x, float v) {
            const auto logarithm = [](double x) { return x > 0 ? std::log2(1 + x) : 0.001; };
            return std::pow(logarithm(std::min(v, 1.0f)) / logarithm(x), double(v));
        },
        0.999f * s);
    return mapTones(call, Window::bell, s,
                    [=](Pixel p, const Around& around) { return p.colour * gain(around.light); });
}

TONE_MAPPER(TMmeanexp, 0.9f)
{
    const float s = strengthOf(call), v = 0.999f * s;
    return mapTones(call, Window::bell, s, [=](Pixel p, const Around& around) {
        // The gain is 1 where the surroundings equal the average of the pixel and v: luminance
        // 0.3, v 0.5 and light 0.4. For light 0 the quotient is unusable, and the next line takes
        // 1 instead.
        const float gain = power((p.luminance + v) * 0.5f / around.light, 1.5f * v);
        return p.colour * (around.light > 0 ? gain : 1);
    });
}

TONE_MAPPER(TMmeanlin, 0.9f)
{
    const float s = strengthOf(call);
    return mapDetail(call, Window::bell, s, [=](Pixel p, const Around& around, float detail) {
        // The clamp holds the divisor between 1 and 2. Positive detail lowers it and so brightens:
        // luminance 0.6, light 0.4 and detail 0.2 give 1.6 / 1.2, about 1.33.
        const float gain = (p.luminance + 1) / (clamp01(around.light - detail) + 1);
        return mix(p.colour, withoutBrightness(p.colour) * gain, s);
    });
}

// Takes its colours from the surroundings, which looks surreal.
TONE_MAPPER(TMmeandiff, 0.9f)
{
    const float s = 0.99f * call.slider(1) + 0.01f;
    return mapTones(
        call, Window::narrowBell, s, call.tonePlane(),
        [](ColouredLight& sums, const Tone& centre, const Tone& neighbour, Offset at) {
            sums.colour += neighbour.colour * addLight(sums, centre.luminance, neighbour.luminance, at);
        },
        [=](Pixel p, const Around& around, const ColouredLight& sums) {
            // Gives the borrowed colour the pixel's brightness relative to its surroundings; the
            // addends keep black surroundings from dividing by zero.
            const float gain = (p.luminance + 0.001f) / (around.light + 0.001f);
            return mix(p.colour, withoutBrightness(sums.colour / sums.weight) * gain, s);
        });
}

// ---- By curves over the luminance

TONE_MAPPER(TMintense, 1)
{
    const float s = strengthOf(call), target = (0.4f * s + 0.1f) * 1.5f;
    return mapDetail(call, Window::narrowBell, s, [=](Pixel p, const Around&, float detail) {
        // Scales the pixel to one target luminance, from about 0.15 to 0.75 with the strength, so
        // that contrast comes back through the exponent. At s 1 a channel of 0.75 becomes 0.81
        // without detail and 0.87 with detail 0.25. Black is kept from the division.
        const Colour c = p.colour * (p.luminance > 0 ? target / p.luminance : 0);
        const float exponent = std::max(1 - 0.25f * s - detail, 0.001f);
        return Colour{power(c.r, exponent), power(c.g, exponent), power(c.b, exponent)};
    });
}

TONE_MAPPER(TMsigmoid, 1)
{
    const float s = strengthOf(call);
    const Table logarithm = call.table([](double x) { return x > 0 ? std::log2(1 + x) : 0.001; });
    return mapTones(call, Window::narrowBell, s, [=](Pixel p, const Around& around) {
        // Lifts dark pixels most: at difference 0, luminance 0.5 gives about 1.51 and luminance 1
        // about 1.02. A pixel brighter than its surroundings raises the exponent and is lifted
        // further.
        const float logistic =
            1 + power(std::numbers::e_v<float>, 16 * around.difference - 8 * logarithm(p.luminance) + 4);
        return mix(p.colour, (p.colour + withoutBrightness(p.colour)) * 0.5f * (p.luminance * logistic), s);
    });
}
