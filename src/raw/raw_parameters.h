#pragma once

// The controls of the RAW development as the user knows them: their groups, scales and texts. A control's value is
// its position from 0 to 1; its default is in RawDevelopment::untouched.

#include "model/photo/raw_development.h"

#include <array>

namespace RawGroup {
enum {
    All = -1,
    WhiteBalance,
    Denoise,
    ColourBalance,
    Exposure,
    Detail,
    Colour,
    Palette,
    Distortion,
    General,
    Count
};
}

// Texts are translated in the context of CRawModuleControls, and listed in translations/keys.h.
struct RawGroupDescriptor
{
    const char *title, *icon;
};
extern const std::array<RawGroupDescriptor, RawGroup::Count> rawGroups;

struct RawControlDescriptor
{
    int control;      // its place in a RawDevelopment
    const char* name; // its key in a profile
    int group;
    int min, max; // of the numbers that the user sees

    // Of a slider. The three channels of the white balance are plain number boxes.
    const char *unit = nullptr, *title = nullptr, *lowText = nullptr, *highText = nullptr;
    int spacing = 0;               // above it
    const char* toolTip = nullptr; // the end of its key
    const char* gradient = nullptr;

    bool isSlider() const { return title; }
};
extern const std::array<RawControlDescriptor, RawControl::Count>
    rawControls; // in the order in which they are shown

bool equalValues(const RawDevelopment& a, const RawDevelopment& b);
