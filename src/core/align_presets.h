#pragma once

// How thoroughly photos are aligned.
struct AlignPreset
{
    float convergenceThreshold; // of the changes of one pass, below which no further pass follows
    int passes;
    float shiftRange;         // largest shift, as a share of the mean side
    int shiftSampleDivisor;   // a shift is scored at every (side / divisor)-th pixel
    int shiftPatience;        // twice the steps that are tried in vain before a direction is given up
    int detailIterationLimit; // the same patience for a control point, in rows
    float rotationLimit;      // degrees
    int rotationSteps;        // to each side
    int rotationShiftSteps;   // to each side
    int zoomSteps;            // to each side
    int zoomRanges;           // centres of the zoom, to each side
    float zoomFactor;         // largest change of size
    int coarseDivisor;        // zooms and turns are scored at every (side / divisor)-th pixel
    int fineDivisor;          // the same about the middle of the picture
    float minimumScore;       // that a moved photo must reach,
    float minimumGain;        // and by how much it must beat the unmoved one
};
void MP_UI_SetAlignQuality(int quality); // 0..3, anything else is 1
const AlignPreset& alignPreset();
