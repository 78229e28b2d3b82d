#pragma once

// The controls of operators that others call, by name and in the order of their rows, ending at full opacity:
//
//   chain.run("LightShadow", 0.7f, controls::LightShadow{.shadows = 0.75f});
//
// Values are those of the sliders, 0..1. What a call leaves out is neutral.

#include "core/control_rows.h"

namespace controls {

using Row = std::vector<float>;

struct BasicTools
{
    float brightness = 0.5f, contrast = 0.5f, gamma = 0.5f;
    Row mask = evenCurve;
    operator Rows() const { return {{brightness}, {contrast}, {gamma}, mask, fullOpacity}; }
};

struct LightShadow
{
    float lights = 0.5f, shadows = 0.5f;
    operator Rows() const { return {{1}, {0}, {lights}, {shadows}, fullOpacity}; } // the first two cut off
};

struct ColorLightShadow
{
    float lights = 0.5f, shadows = 0.5f;
    operator Rows() const { return {{lights}, {shadows}, fullOpacity}; }
};

struct DynamicLuminance
{
    float brightness;
    operator Rows() const { return {{brightness}, {0}, fullOpacity}; } // without compression
};

// Also for ColorContrast
struct LocalContrast
{
    float radius, strength; // 0.25 changes nothing, and less smooths
    Row mask = evenCurve;
    operator Rows() const { return {{radius}, {strength}, mask, fullOpacity}; }
};

// The soft contrasts of a picture with one of its blurred copies: SoftContrast, SoftRGBContrast, SoftDetail
struct SoftContrast
{
    float smoothing, strength;
    Row mask = midtoneCurve;
    operator Rows() const { return {{smoothing}, {strength}, mask, fullOpacity}; }
};

struct ImageBloom
{
    float radius, strength, temperature;
    Row mask = glowCurve;
    operator Rows() const { return {{radius}, {strength}, {temperature}, mask, fullOpacity}; }
};

// The operators that look for similar surroundings: DeNoiseLumHD, HDLumSharpen
struct SimilarityFilter
{
    float strength, quality;
    operator Rows() const { return {{strength}, {quality}, evenCurve, fullOpacity}; }
};

struct AddGrain
{
    float grain, smoothing = 0.1f;
    Row mask = midtoneCurve;
    operator Rows() const { return {{grain}, {smoothing}, mask, fullOpacity}; }
};

struct ColorFilter
{
    float hue, intensity, discolouring;
    operator Rows() const { return {{hue}, {intensity}, {discolouring}, fullOpacity}; }
};

struct Sepia
{
    Row mask, colour; // 0, 0, red, green, blue
    float opacity = 100;
    operator Rows() const { return {mask, colour, {0, opacity}}; }
};

struct CenterLight
{
    float centre, edges;
    Row position;
    operator Rows() const { return {{centre}, {edges}, {1}, position, fullOpacity}; } // as the picture is shaped
};

struct Focus
{
    float blur, radius;
    Row centre, blend;
    operator Rows() const { return {{blur}, {radius}, centre, blend}; }
};

} // namespace controls
