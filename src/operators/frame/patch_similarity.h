#pragma once

// Noise differs from pixel to pixel, what a photo shows repeats. So each pixel has look-alikes nearby: pixels whose
// small surroundings, their patches, are like its own. What it differs from them is noise, or the detail that
// sharpening brings out.

#include "operators/frame/operator_call.h"

struct PatchSearch
{
    enum Compared { Luminance, Channels }; // channel by channel, each has look-alikes of its own

    // From the usual sliders: strength in row 0, quality in row 1.
    PatchSearch(const OperatorCall& call, Compared compared);
    void searchFar() // quality 11 to 20
    {
        patchRadius = 2;
        searchRadius += 10;
    }

    Compared compared;
    int patchRadius;  // 1 or 2; patches and the area searched are diamonds
    int searchRadius; // 1..20
    float width;      // the mean squared difference of patches that makes a look-alike count 1 / e
    // Above 0: look-alikes must also agree, this closely, in contrast and brightness around them.
    float classWidth = 0;
};

// Moves each pixel toward the mean of its look-alikes by `amount` (below 0: away from it) and the curve in
// `curveRow`.
int moveToLookAlikes(const OperatorCall& call, const PatchSearch& search, float amount, int curveRow);
