#include "pixel_rule.h"

#include <gtest/gtest.h>

static const std::vector<float> sCurve {0, 0, 0.2f, 0.1f, 0.4f, 0.35f, 0.6f, 0.65f, 0.8f, 0.9f, 1, 1};
static const std::vector<float> diagonal {0, 0, 0.2f, 0.2f, 0.4f, 0.4f, 0.6f, 0.6f, 0.8f, 0.8f, 1, 1};
static const std::vector<float> mid {0.5f};

static constexpr std::array<uint16_t, 3> black {0, 0, 0}, white {65535, 65535, 65535}, grey {30000, 30000, 30000},
    red {65535, 0, 0}, brown {40000, 20000, 10000}, blue {10000, 20000, 50000}, yellow {60000, 60000, 6000};

TEST(Levels, FollowTheirRules)
{
    checkPixelRules({
        {"manualbwpoint", {{0}, {1}}, brown, brown, 0},
        {"manualbwpoint", {{0.2f}, {0.6f}}, brown, {47758, 19211, 4938}},
        {"GradationLagrange", {diagonal}, brown, brown, 0},
        {"GradationLagrange", {sCurve}, brown, {32133, 16066, 8033}},
        {"GradationLagrange", {sCurve}, grey, {28590, 28590, 28590}},
        {"GradationLagrange", {fullCurve}, brown, {65535, 56173, 28086}},   // each channel is limited by itself
        {"GradationLagrange", {fullCurve}, black, black},
        {"BasicTools", {mid, mid, mid, fullCurve}, brown, brown, 0},
        {"BasicTools", {{0.6f}, {0.7f}, {0.3f}, fullCurve}, brown, {57408, 17392, 5974}},
        {"BasicTools", {{0.6f}, {0.7f}, {0.3f}, emptyCurve}, brown, brown},
        {"BasicTools", {mid, mid, {1}, fullCurve}, black, black},
        {"LightShadow", {{1}, {0}, mid, mid}, brown, brown, 0},
        {"LightShadow", {{1}, {0}, {0.7f}, {0.8f}}, brown, {45744, 28810, 19120}},
        {"LightShadow", {{0}, {0}, mid, mid}, white, {32767, 32767, 32767}},
        {"LightShadow", {{1}, {0.9f}, mid, mid}, blue, {19, 19, 19}},
        {"ColorLightShadow", {{0.9f}, {0.8f}}, brown, {46988, 15785, 7226}},
        {"ColorLightShadow", {{0.9f}, {0.8f}}, yellow, {60845, 60845, 4309}},
        {"ColorLightShadow", {{0.9f}, {0.8f}}, grey, grey},
    });
}

TEST(Colours, FollowTheirRules)
{
    const std::vector<float> gold {0, 0, 0.9f, 0.7f, 0.3f}, warmWhite {0, 0, 1, 0.9f, 0.8f};
    checkPixelRules({
        {"Greyscale", {{0.8f}, mid, mid, mid, mid, mid}, red, {34948, 34948, 34948}},
        {"Greyscale", {{0.8f}, {0.3f}, mid, mid, mid, mid}, brown, {27997, 27997, 27997}},
        {"Greyscale", {{0.8f}, {0.3f}, mid, mid, mid, {0.2f}}, {60000, 10000, 20000}, {38996, 38996, 38996}},
        {"Greyscale", {{1}, {1}, {1}, {1}, {1}, {1}}, grey, {29997, 29997, 29997}},
        {"ColorFilter", {{0.1f}, {0.2f}, {0.3f}}, brown, {44362, 26617, 17744}},
        {"ColorFilter", {{1}, {0.2f}, {1}}, blue, {17142, 17142, 17142}},   // the circle ends where it began
        {"ColorFilter", {{0.1f}, {0.2f}, {0.3f}}, black, black},
        {"ColorIntensity", {mid, fullCurve}, brown, brown, 0},
        {"ColorIntensity", {{0.5625f}, fullCurve}, brown, {48657, 16396, 5072}},
        {"ColorIntensity", {{0.2f}, fullCurve}, brown, {30550, 22858, 16717}},
        {"ColorIntensity", {{0.2f}, emptyCurve}, brown, {40025, 20045, 10055}},
        {"ColorMix", {{0}, gold}, brown, brown, 0},
        {"ColorMix", {mid, gold}, brown, {37366, 22151, 10382}},
        {"ColorMix", {{1}, gold}, blue, {33512, 27926, 18278}},
        {"ColorTemperature", {{0.35385185f}, fullCurve}, brown, brown, 0},
        {"ColorTemperature", {{0.1f}, fullCurve}, brown, {19791, 21913, 14093}, 4},
        {"ColorTemperature", {{0.9f}, fullCurve}, brown, {48706, 21467, 7086}, 4},
        {"ColorTemperature", {{0.1f}, emptyCurve}, brown, brown},
        {"Whitebalance", {warmWhite}, brown, {32399, 19999, 12099}},
        {"ColorBalance", {{0.7f}, mid, {0.4f}}, brown, {46351, 22506, 10000}},
        {"ColorBalance", {{1}, mid, mid}, {100, 100, 100}, {63444, 2518, 2518}},
        {"ColorBalance", {{1}, mid, mid}, black, black},
        {"ColorSpaceConversion", {{}, {}, {}, {0, 0, 1, 0, 1, 0, 1, 0, 0}, {1, 0, 0, 0, 1, 0, 0, 0, 1}}, brown,
         {10000, 20000, 40000}, 0},
        {"ColorSpaceConversion", {{}, {}, {}, {1, 0, 0, 0, 1, 0, 0, 0, 1}, {2, 0, 0, -1, 0, 0, 0, 0, 1}}, brown,
         {65535, 0, 10000}, 0},
    });
}

TEST(Hues, FollowTheirRules)
{
    const std::vector<float> gold {0, 0, 0.9f, 0.7f, 0.4f};
    checkPixelRules({
        {"Negative", {}, brown, {25535, 45535, 55535}, 0},
        {"Sepia", {fullCurve, gold}, brown, {28777, 24110, 17110}},
        {"Sepia", {fullCurve, {0, 0, 0.9f, 0.8f, 0.6f}}, white, {65535, 65535, 54612}},
        {"Sepia", {emptyCurve, gold}, brown, brown, 0},
        {"HueExpose", {mid, mid, mid, mid, mid, mid}, black, black, 0},
        {"HueExpose", {{0.8f}, {0.2f}, mid, mid, mid, mid}, brown, {57267, 28633, 14316}},
        {"HueExpose", {mid, {0.8f}, mid, mid, mid, mid}, yellow, {65535, 65535, 9549}},
        {"HueExpose", {mid, mid, mid, mid, {0.1f}, mid}, blue, {3340, 6681, 16703}},
        {"HueExpose", {{1}, {1}, {1}, {1}, {1}, {1}}, grey, {29934, 29934, 29934}},
        {"ColorPalette", {{0.9f}, mid, mid, mid, mid, mid, mid, mid}, brown, {40000, 14293, 1440}},
        {"ColorPalette", {mid, mid, mid, mid, mid, {0.2f}, mid, mid}, blue, {26937, 32703, 50000}},
        {"ColorPalette", {{1}, {1}, {1}, {1}, {1}, {1}, {1}, {1}}, white, white, 0},
    });
}
