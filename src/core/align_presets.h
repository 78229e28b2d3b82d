#pragma once

// How thoroughly photos are aligned.
struct AlignPreset
{
    float convergenceThreshold; // of the changes of one pass, below which no further pass follows
    int passes;
    float shiftRange; // largest shift, as a share of the mean side
    int shiftSampleDivisor;
    int shiftPatience;
    int detailIterationLimit;
    float rotationLimit;    // degrees
    int rotationSteps;      // to each side
    int rotationShiftSteps; // to each side
    int zoomSteps;
    int zoomRanges;
    float zoomFactor;
    int coarseDivisor; // level maps and scores look at every (side / divisor)-th pixel
    int fineDivisor;
    float minimumScore;
    float minimumGain;
};
void MP_UI_SetAlignQuality(int quality); // 0..3, anything else is 1
const AlignPreset& alignPreset();
