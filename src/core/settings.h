#pragma once

// What the image core is told from outside, and what it knows about the machine. Every setting may be read and
// written from any thread.

#include "core/params.h"

#define SETTING(type, name, initial)                                                                               \
    void MP_UI_Set##name(type value);                                                                              \
    type MP_UI_Get##name();
#define SETTING_IN(type, name, initial, low, high) SETTING(type, name, initial)
#include "core/settings.def"
#undef SETTING_IN
#undef SETTING

// Sets a setting for a while:  const ScopedSetting quiet(MP_UI_GetTimingLog, MP_UI_SetTimingLog, 0);
template <typename T> class ScopedSetting
{
public:
    ScopedSetting(T (*get)(), void (*set)(T), std::type_identity_t<T> value) : m_set(set), m_former(get())
    {
        set(value);
    }
    ~ScopedSetting() { m_set(m_former); }
    ScopedSetting(const ScopedSetting&) = delete;
    ScopedSetting& operator=(const ScopedSetting&) = delete;

private:
    void (*const m_set)(T);
    const T m_former;
};

void MP_UI_Init(const char* texturePath,
                int threadCount); // every setting to its start value; once, before all else
void MP_UI_Release();

int MP_UI_GetThreadCount();

void MP_UI_SetCalcMode(int mode); // falls back to the next mode that has memory
int MP_UI_GetCalcMode();
void MP_UI_SetMaxMemAllocSize(int mode, double bytes);
double MP_UI_GetMaxMemAllocSize(int mode);
double MP_UI_GetMaxMegapixels(int mode);

void MP_UI_SetLuminanceFlags(int flags); // above 0: luminance per pixel; how, say the bits
int MP_UI_GetLuminanceFlags();
void MP_UI_SetDeGhostLocalMethod(int method);
int MP_UI_GetDeGhostLocalMethod();

int MP_UI_GetLoopstep();
int MP_UI_GetImageReduction(); // by how much MP_UI_LimitImageSize reduced the picture

void MP_UI_SetTMEdgeProtect(float strength);
float MP_UI_GetTMEdgeProtectExponent();
float MP_UI_GetTMEdgeProtectMultiplier();

void MP_UI_SetLineColor(unsigned colour);
unsigned MP_UI_GetLineColor(int variant = 1); // 0 half as bright, 1 as it is, 2 brighter, 3 brightest
unsigned MP_UI_GetHighlightBlendColor();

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

// The machine: memory in megabytes, disk space in gigabytes (-1 when unknown).
void MP_UI_GetMemoryBudget(float* total, float* available);
void setMemoryBudget(float total, float available); // answers with these numbers from now on; 0, 0: the machine's
void MP_UI_GetDiskSpace(const char* path, double* total, double* free);

// Sizes of pictures
void MP_UI_LimitImageSize(int width, int height, int* limitedWidth, int* limitedHeight);
void MP_UI_CalcPreviewSize(float width, float height, float megapixels, float* previewWidth, float* previewHeight,
                           float* scale);
float MP_calcScalingFactor(int width, int height, int targetWidth, int targetHeight);

// The furthest progress reported since the last reset, 0..1.
void MP_UI_SetProgress(float progress);
float MP_UI_GetProgress();
void MP_UI_ResetProgress();

// Tables over all 16-bit values
extern const float* const MP_expTable;       // exp(-i / 65535)
extern const float* const MP_log2Table;      // log2(1 + i / 65535), at least 0.001
int MP_clampShort(int value);                // saturated to -32767..32767
extern const int32_t* const MP_zoomTable;    // weight 0..16384 of the second pixel, by the fraction between two
void MP_UI_CalcZoomTable(int interpolation); // 0 none, 1 linear .. 6 cubic S-curve

// A small generator of random numbers: the same seed gives the same picture.
struct Random
{
    uint32_t state;
    int next() { return int((state = state * 214013u + 2531011u) >> 16) & 0x7fff; } // 0..32767
};
void MP_setRandomSeed(int seed);
int MP_getRandomSeed();
int MP_nextRandom();
void MP_advanceRandomSeed();
