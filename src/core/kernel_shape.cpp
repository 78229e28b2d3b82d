/*
 * Sizes an operator's neighbourhood, writes its row widths into the caller's params and picks the
 * work limit of slow operators.
 */
#include "core/kernel_shape.h"

#include <algorithm>
#include <cmath>
#include <string_view>

int radiusInPixels(float atFullSize, const MP_Params& params)
{
    const float pixels = atFullSize * params.previewscalingfactor * params.unit_kernel_multiplier;
    return pixels >= 1 ? int(std::min(pixels, 32767.0f)) : 0; // also when the slider is not a number
}

void MP_calcKernelWidths(int radius, MP_Params* params)
{
    if (radius < 0 || radius > MP_MAX_KERNEL_HEIGHT)
        return;
    const float size = float(std::max(radius, 1));
    const float exponent = params->kernel_exponent;
    int16_t* const centre = params->lx + MP_MAX_KERNEL_HEIGHT;
    for (int i = 0; i <= radius; ++i) {
        // Radius 2 with exponent 1 gives rows of 2, 1.73 and 0, stored as 3, 1 and 1: the lowest
        // bit is set, so widths are odd and never 0. Rows beyond the radius keep their former
        // values.
        const float width = size * std::pow(1 - std::pow(float(i) / size, 2 / exponent), exponent / 2);
        centre[i] = centre[-i] = int16_t(int(std::min(std::max(0.0f, width), size)) | 1);
    }
}

int MP_getKernelPackFactor(const char* name, const MP_Params* params)
{
    constexpr std::string_view prefix = "MP_calcPixel";
    std::string_view kernel = name ? name : "";
    if (!kernel.starts_with(prefix))
        return 0;
    kernel.remove_prefix(prefix.size());

    const auto isOneOf = [&](auto... names) { return ((kernel == names) || ...); };
    if (isOneOf("DeNoiseLumUHD", "UHDLumSharpen"))
        return 2;
    if (!isOneOf("DeNoiseHD", "DeNoiseLumHD", "DeNoiseLumIterHD", "HDSharpen", "HDLumSharpen"))
        return 0;
    // Slider values 0, 0.5 and 1 become quality 0, 4 and 9 and return 64, 16 and 4. The 0.1
    // catches products that rounding leaves just below a whole number.
    const int quality = int(9 * std::clamp(params->p[1][0], 0.0f, 1.0f) + 0.1f);
    return 64 >> std::min(quality / 2, 4);
}
