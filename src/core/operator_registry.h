#pragma once

// Every image operator by name, with what its callers must know about it. Operators register themselves; a new file
// is enough.

#include "core/params.h"

#include <string_view>
#include <vector>

using OperatorRoutine = int (*)(int width, int height, const uint16_t* src, uint16_t* dst, int bppIn, int bppOut,
                                MP_Params* params);

// A length in rows, or another number that a control scales: fixed, a share of slider 0, or of the picture's size.
// Or row 0 holds the length itself.
struct Extent
{
    enum Scale { Fixed, Slider, Picture, Length };
    float factor;
    Scale scaledBy;

    constexpr Extent(float fixed = 0, Scale scale = Fixed) : factor(fixed), scaledBy(scale) {}
};
constexpr Extent ofSlider(float most)
{
    return {most, Extent::Slider};
}
constexpr Extent ofPicture(float atFullSize)
{
    return {atFullSize, Extent::Picture};
}

struct OperatorRecord
{
    const char* name;         // "MP_calcPixel..."
    OperatorRoutine routine;  // null: known by name only
    Extent radius = 0;        // how far its neighbourhood reaches
    int leastRadius = 1;      // however small the picture or the quality is
    int curve = -1;           // row of its curve of six points
    int geometry = -1;        // row of the shapes that limit it; blend mode and opacity stand one before
    float loopstepFactor = 1; // 0.9 samples large neighbourhoods a little more coarsely
    bool wholeImage = false;  // can't be calculated in stripes
    bool onlyCPU = false;     // has no twin for graphics devices
    bool toneMapping = false;
    bool needsOriginal = false;   // reads the picture as it was before the first operator
    bool sharpnessStack = false;  // weighs the photos of a focus series
    bool detailRemove = false;    // removes ghosts by comparing details
    bool layer = true;            // false: no blend mode and opacity before the geometry row
    bool shapesActInside = false; // it asks the shapes itself; its last pass applies only blend mode and opacity
    bool readsDisplaced = false;  // its rule reads the picture at other places than the pixel's own
    Extent pixelLuminance = -1;   // factor of the pre-filter; above or equal 0 it follows the luminance option
    bool (*neutral)(const MP_Params&) = nullptr; // with these settings and no blend mode the picture stays as it is
};

struct OperatorRegistration
{
    explicit OperatorRegistration(const OperatorRecord& record);
};

const OperatorRecord* findOperator(std::string_view name); // full name, exactly; null when there is none
std::vector<const OperatorRecord*> allOperators();         // sorted by name

// For the rules of neutral settings: row k holds nothing, the middle, or a given value (all within 0.001).
bool isZero(const MP_Params& params, int row);
bool isMiddle(const MP_Params& params, int row);
bool isNear(const MP_Params& params, int row, float value);
bool areMiddle(const MP_Params& params, int rows); // rows 0..rows - 1

// The same answers by name; the beginning of a name stands for the first operator that begins so. Who is not known
// is effective, has radius 500, and -1, 0 or 1.0 for the rest.
int MP_isKernelEffective(const char* name, const MP_Params* params);
int MP_needsWholeImage(const char* name);
unsigned MP_mustRunOnCPU(const char* name);
int MP_getKernelRadius(const char* name, const MP_Params* params);
int MP_getSplineParamIndex(const char* name);
int MP_getGeometryParamIndex(const char* name);
float MP_getLoopstepFactor(const char* name);
int MP_isToneMappingKernel(const char* name);
int MP_needsOriginal(const char* name);
int MP_isSharpnessStackKernel(const char* name);
int MP_isDetailRemoveKernel(const char* name);
