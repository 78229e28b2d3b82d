/*
 * Builds the curves of the tone mappers and the blurred colour picture for luminance per pixel.
 * Each builder looks in a cache of its own under the numbers that shape the curve, and passes
 * along the function that computes the table. The signed curve also remembers its last strength,
 * by which MP_signedCurveTable asks for it again. The picture is made in two steps: pixels become
 * channel shares in dst, which is then blurred in place.
 */
#include "core/tone_tables.h"

#include "core/kept_tables.h"
#include "core/luminance_flags.h"
#include "core/pictures/box_blur.h"
#include "core/row_bands.h"
#include "core/settings.h"
#include "core/vectorised.h"

#include <array>
#include <atomic>

ToneTable MP_buildEdgeProtectTable(float exponent, float multiplier)
{
    static KeptTables<std::array<float, 2>, std::vector<float>> kept(4);
    // Written as a negation so that a multiplier that is not a number gives null too.
    if (!(multiplier >= 0.001f))
        return nullptr;
    return kept.get({exponent, multiplier}, [=] {
        return tableOfChannels<float>([=](int i) { return 1 - multiplier * std::pow(float(i) / 65535, exponent); });
    });
}

ToneTable MP_buildToneCompressionTable(float strength)
{
    static KeptTables<float, std::vector<float>> kept(4);
    return kept.get(strength, [=] {
        // Strength 0 gives an exponent of 1.001, nearly a straight line; strength 1 gives 2.
        const float exponent = strength * 0.999f + 1 + 0.001f;
        return tableOfChannels<float>([=](int i) { return std::pow(float(i) / 65535, exponent); });
    });
}

static std::atomic<float> lastCurveStrength = 0.5f;

std::shared_ptr<const std::vector<int16_t>> MP_signedCurveTable()
{
    return MP_buildSignedCurveTable(lastCurveStrength);
}

std::shared_ptr<const std::vector<int16_t>> MP_buildSignedCurveTable(float strength)
{
    // Stored before the lookup, so a table that was already kept also counts as the last one.
    lastCurveStrength = strength;
    static KeptTables<float, std::vector<int16_t>> kept(4);
    return kept.get(strength, [=] {
        const float s = 2 * strength;
        return tableOfChannels<int16_t>([=](int i) {
            const float weight = float(i - 32768) / 32768;
            // From strength 0.5 on the curve is a line cut off at both ends: at strength 1 a
            // weight of 0.5 already reaches 32767. Below that it is a power curve scaled by s,
            // taken of the absolute value because pow cannot raise a negative number to a
            // fraction; copysign restores the sign.
            if (s >= 1)
                return 32767 * std::clamp(s * weight, -1.0f, 1.0f);
            return 32767 * std::copysign(std::pow(std::abs(weight), 0.9f * s + 0.1f) * s, weight);
        });
    });
}

// ---- Luminance per pixel

// Channels to the given power, as shares of their sum.
template <int power>
VECTORISED static void normalise(const uint16_t* __restrict src, uint16_t* __restrict dst, int count)
{
    const auto raised = [](uint16_t channel) {
        // The small addition keeps the sum above zero for black pixels. Equal channels, black
        // included, become 10922 each.
        const float c = fromChannel(channel) + 0.001f;
        return power == 0 ? 1 : power == 1 ? c : power == 2 ? c * c : power == 3 ? c * c * c : c * c * (c * c);
    };
#pragma GCC ivdep
    for (int i = 0; i < 3 * count; i += 3) {
        const float r = raised(src[i]), g = raised(src[i + 1]), b = raised(src[i + 2]), scale = 32767 / (r + g + b);
        dst[i] = uint16_t(int(r * scale + 0.5f));
        dst[i + 1] = uint16_t(int(g * scale + 0.5f));
        dst[i + 2] = uint16_t(int(b * scale + 0.5f));
    }
}

int MP_calcPreFilterImage(float factor, const uint16_t* src, uint16_t* dst, int width, int height, int bppIn,
                          int bppOut)
{
    using namespace LuminanceFlag;
    // Read once, so that a change from another thread cannot mix two sets of flags within a
    // picture.
    const int flags = MP_UI_GetLuminanceFlags();
    const int passes = flags & FourPasses ? 4 : flags & ThreePasses ? 3 : flags & TwoPasses ? 2 : 1;
    const float share = flags & TenthOfSide ? 0.1f : flags & TwentiethOfSide ? 0.05f : 0.2f;
    // Of several flags the highest power wins. Choosing the function here keeps the decision out
    // of the loop over pixels.
    const auto normaliseRun = flags & FourthPower ? normalise<4>
                              : flags & Cubed     ? normalise<3>
                              : flags & Squared   ? normalise<2>
                              : flags & Linear    ? normalise<1>
                                                  : normalise<0>;
    forEachRow(width, height,
               [&](int y) { normaliseRun(src + size_t(y) * width * 3, dst + size_t(y) * width * 3, width); });
    // A share of the shorter side, limited by the width times the passes, and at least as large as
    // the number of passes. With 6000 x 4000 pixels, factor 1 and no flags for share or passes,
    // the radius is 800.
    const float radius = std::min(float(std::min(width, height)) * share * factor, float(width) * float(passes));
    return MP_boxBlurRGB16Parallel(radius > float(passes) ? int(radius) : passes, passes, width, height, dst, dst,
                                   bppIn, bppOut);
}
