#include "core/opencl/speed_flags.h"

#include <algorithm>

// clang-format off
static SpeedFlag flags[] = {
    {"ReExposePicture"}, {"SyntheticExposePicture"}, {"manualbwpoint"}, {"BasicTools"}, {"ColorTint"}, {"Negative"},
    {"Greyscale"}, {"ColorSolarize"}, {"GammaColor"}, {"ColorBalance"}, {"ColorIntensity"}, {"ColorTemperature"},
    {"Whitebalance"}, {"GradationLagrange"}, {"BleachBypass"}, {"UnderWater"}, {"DeNoiseMedian"},
    {"DeNoiseAverage"}, {"Sepia"}, {"Posterize"}, {"Sharpen"}, {"LocalWhiteBalance"}, {"LightShadow"},
    {"ColorLightShadow"}, {"HSL"}, {"Vignette"}, {"LensCorrection"}, {"Airbag"}, {"WaveDistort"}, {"ColorPalette"},
    {"ColorSpaceConversion"}, {"DeNoiseHD"}, {"DeNoiseLumHD"}, {"HDSharpen"}, {"HDLumSharpen"}, {"HDRaverage"},
    // These have no kernel, and only their place in the file.
    {"FastHDRentropy"}, {"FastHDRmaxentropy"}, {"FastHDRrgrbgb"}, {"FastHDRdistance"}, {"HDRlumentropy"},
    {"HDRlumrgb"}, {"HDRlinear"}, {"HDRloglinear"}, {"HDRquadriclinear"}, {"HDRsatlig"}, {"FastHDRabsdist"},
    {"FastHDRrgbabsdist"}};
// clang-format on

std::span<SpeedFlag> speedFlags()
{
    return flags;
}

SpeedFlag* speedFlagOf(std::string_view name)
{
    constexpr std::string_view prefix = "MP_calcPixel";
    if (!name.starts_with(prefix))
        return nullptr;
    name.remove_prefix(prefix.size());
    if (name == "LocalWhitebalance")
        name = "LocalWhiteBalance";
    else if (name == "DeNoiseLumIterHD")
        name = "DeNoiseLumHD";
    const auto found = std::ranges::find_if(flags, [=](const SpeedFlag& flag) { return name == flag.name; });
    return found == std::end(flags) ? nullptr : found;
}
