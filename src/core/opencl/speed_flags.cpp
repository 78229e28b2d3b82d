/*
 * Keeps one table of flags that tell whether an operator should run on the processor, and finds
 * the entry for an operator's full name. An operator without an entry of its own can share that of
 * a measured relative, so changing one flag through speedFlagOf changes the answer for the whole
 * group.
 */
#include "core/opencl/speed_flags.h"

#include <algorithm>
#include <vector>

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
    // A view of the table itself, not a copy: what a caller writes here is what speedFlagOf finds
    // later. The first flagsWithKernel entries must remain those with a kernel.
    return flags;
}

// The others follow an operator that reaches for its pixels in the same way and does about as much with them.
static const struct
{
    // Has to be spelled exactly as in the table above, or its relatives get no flag. Both columns
    // leave out the prefix.
    const char* measured;
    std::vector<std::string_view> alike;
} relatives[] = {
    {"ColorTint", {"Border", "ColorMix", "InvSinCity", "RedEyes", "SinCity", "TiltColor"}},
    {"GammaColor", {"BalanceChroma", "CenterLight", "Mandelbrot", "SigmoidColor"}},
    {"HSL", {"HueExpose", "HueShift", "Popart", "Psycho"}},
    {"ColorPalette", {"ColorSpectrum"}},
    {"Airbag", {"AddFrame", "Horizon", "Magnet", "Perspective", "Rotate", "Twirl"}},
    {"LensCorrection", {"ChromaticMove"}},
    {"DeNoiseAverage", {"DeNoiseMinMax", "SubDeNoiseAverage"}},
    {"DeNoiseLumHD", {"DeNoiseLumIterHD", "DeNoiseLumUHD"}},
    {"HDLumSharpen", {"UHDLumSharpen"}},
    // a window or a path of many pixels
    {"LocalWhiteBalance", {"AddReflector",   "ArtworkEnhance",  "ChannelSmooth",  "ChromaticAberration",
                           "ColorClouds",    "ColorContrast",   "ColorEnhance",   "ColorPencilPaint",
                           "ColorSmooth",    "ComicPaint",      "DeNoiseBanding", "DeNoiseColor",
                           "DeNoiseFlatten", "DeNoiseVariance", "DirBlur",        "DirSharpen",
                           "Enhance",        "Focus",           "ImageBloom",     "ImageSmooth",
                           "LightTuner",     "LocalContour",    "LocalContrast",  "LocalWhitebalance",
                           "Oilpaint",       "PencilPaint",     "Plastics",       "RadialBlur",
                           "SkySmooth",      "TiltShift",       "VeilingGlare",   "Warp",
                           "WaxPaint"}},
};

SpeedFlag* speedFlagOf(std::string_view name)
{
    constexpr std::string_view prefix = "MP_calcPixel";
    if (!name.starts_with(prefix))
        return nullptr;
    name.remove_prefix(prefix.size());
    // The search goes on after a match, so a measured name must not stand among the relatives of a
    // later row. Upper and lower case count: "MP_calcPixelLocalWhitebalance" is found in the last
    // row and becomes "LocalWhiteBalance", which has the flag.
    for (const auto& [measured, alike] : relatives)
        if (std::ranges::find(alike, name) != alike.end())
            name = measured;
    const auto found = std::ranges::find_if(flags, [=](const SpeedFlag& flag) { return name == flag.name; });
    return found == std::end(flags) ? nullptr : found;
}
