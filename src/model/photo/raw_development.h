#pragma once

// The controls with which photos are developed like the film of a camera: from white balance to lens distortion.

#include <array>
#include <optional>

struct LuminanceSettings;
struct PictureView;
struct ProgressShare;

// Where each control stands in a record.
namespace RawControl {
enum {
    Temperature,
    Red,
    Green,
    Blue,
    Noise,
    Smooth,
    HotPixels,
    Sharpen,
    NoiseQuality, // of noise and sharpening
    MagentaGreen,
    CyanRed,
    YellowBlue,
    Brilliance,
    Gamma,
    Contrast,
    Shadows,
    Lights,
    BlackPoint,
    WhitePoint,
    Clarity,                   // followed by its share in shadows, midtones and lights
    MicroDetail = Clarity + 4, // likewise
    Aberration = MicroDetail + 4,
    ColourIntensity,
    ColourShadows,
    ColourLights,
    Palette, // eight hues, from red to magenta
    Vignette = Palette + 8,
    Lens,
    Rotation,
    Vertical,
    Horizontal,
    Zoom,
    Aspect,
    ScrollX,
    ScrollY,
    Count
};
}

struct RawDevelopment
{
    std::array<float, RawControl::Count> values{}; // 0..1
    bool autoFit = false;                          // zoom until no empty corner shows
    bool panorama = false;                         // the picture's left and right edges meet

    static RawDevelopment untouched(); // the controls' defaults, which change no picture

    // A value from a file: clamped, and the default unless it is a finite number.
    void takeStored(int control, std::optional<float> value);
};

// Develops a picture in place; `scaling` is its size relative to the photo. False when a step had to be left out.
// Panorama mode and progress are the whole program's: only one development runs at a time.
bool developPicture(const RawDevelopment& development, const PictureView& picture, float scaling,
                    const LuminanceSettings& luminance, ProgressShare progress);
