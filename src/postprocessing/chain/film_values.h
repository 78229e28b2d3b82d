#pragma once

// What makes the look of one film.

#include <array>

namespace FilmValue {
constexpr int paletteColours = 8;
enum {
    Gradation,
    Brightness,
    Contrast,
    Detail, // below 0 softer, above 0 sharper
    Saturation,
    Temperature,
    DefaultGrain,
    GrainCharacter,
    Palette,
    HueExposure = Palette + paletteColours,
    Count
};
} // namespace FilmValue

using FilmValues = std::array<float, FilmValue::Count>;
