/*
 * One list of settings is expanded here twice: first into a relaxed atomic with a setter and a
 * getter for each entry, then into assignments that bring the start values back. An entry added to
 * the list thus gets both without further code. Settings that need a check, or that derive one
 * value from another, are written out by hand after that. The calculation mode depends on the
 * memory limits, so those have to be set before the mode is chosen.
 */
#include "core/settings.h"

#include "core/luminance_flags.h"
#include "core/setting.h"

#include <algorithm>
#include <cmath>

// ---- Settings with nothing but a value

#define SETTING(type, name, initial)                                                                               \
    static Setting<type> current##name = initial;                                                                  \
    void MP_UI_Set##name(type value)                                                                               \
    {                                                                                                              \
        current##name = value;                                                                                     \
    }                                                                                                              \
    type MP_UI_Get##name()                                                                                         \
    {                                                                                                              \
        return current##name;                                                                                      \
    }
// A value outside low..high moves to the nearer end instead of being refused, so the getter may
// return something other than what was set. Naming the type in clamp lets the limits be written as
// literals of another type.
#define SETTING_IN(type, name, initial, low, high)                                                                 \
    static Setting<type> current##name = initial;                                                                  \
    void MP_UI_Set##name(type value)                                                                               \
    {                                                                                                              \
        current##name = std::clamp<type>(value, low, high);                                                        \
    }                                                                                                              \
    type MP_UI_Get##name()                                                                                         \
    {                                                                                                              \
        return current##name;                                                                                      \
    }
#include "core/settings.def"
#undef SETTING_IN
#undef SETTING

static void resetPlainSettings()
{
#define SETTING(type, name, initial) current##name = initial;
#define SETTING_IN(type, name, initial, low, high) current##name = initial;
#include "core/settings.def"
#undef SETTING_IN
#undef SETTING
}

// ---- Settings with a rule of their own

static Setting<int> threadCount = 32, calcMode = MP_CALCMODE_NONE;
static Setting<int> luminanceFlags = 0;
// One limit in bytes for each calculation mode, with the mode as index. 0 marks a mode that
// MP_UI_SetCalcMode passes over.
static Setting<double> maxAllocation[4] = {0, 0, 0, 0};
static Setting<float> edgeProtectExponent = 1, edgeProtectMultiplier = 0;

int MP_UI_GetThreadCount()
{
    return threadCount;
}
int MP_UI_GetCalcMode()
{
    return calcMode;
}
int MP_UI_GetLoopstep()
{
    return 1;
}

// Without a power to raise the channels to there is no luminance per pixel.
void MP_UI_SetLuminanceFlags(int flags)
{
    luminanceFlags = flags & LuminanceFlag::AnyPower ? flags : 0;
}
int MP_UI_GetLuminanceFlags()
{
    return luminanceFlags;
}

// Guards the index into maxAllocation; a mode outside 0..3 is ignored when written and reads as 0.
static bool isMode(int mode)
{
    return mode >= 0 && mode < 4;
}
void MP_UI_SetMaxMemAllocSize(int mode, double bytes)
{
    if (isMode(mode))
        maxAllocation[mode] = bytes;
}
double MP_UI_GetMaxMemAllocSize(int mode)
{
    // The cast is needed: a Setting and an int convert into each other, so ?: could not choose a
    // common type.
    return isMode(mode) ? double(maxAllocation[mode]) : 0;
}
double MP_UI_GetMaxMegapixels(int mode)
{
    // Counts 12 bytes a pixel: a limit of 1'200'000'000 bytes gives 100 megapixels.
    return MP_UI_GetMaxMemAllocSize(mode) / 12 / 1'000'000;
}

void MP_UI_SetCalcMode(int mode)
{
    if (mode < MP_CALCMODE_CPU || mode > MP_CALCMODE_OPENCL_GPU)
        return;
    // Steps down until a mode has memory. The CPU is accepted whatever its limit, which ends the
    // loop. A limit changed later does not move a mode already chosen.
    while (mode > MP_CALCMODE_CPU && maxAllocation[mode] <= 0)
        --mode;
    calcMode = mode;
}

void MP_UI_SetTMEdgeProtect(float strength)
{
    edgeProtectMultiplier = strength;
    // Strength 0 gives exponent 1, strength 1 gives 0.3. The strength must not be negative, since
    // pow has no real result for a negative base here.
    edgeProtectExponent = float(1 - std::pow(double(strength), 0.4) * 0.7);
}
float MP_UI_GetTMEdgeProtectExponent()
{
    return edgeProtectExponent;
}
float MP_UI_GetTMEdgeProtectMultiplier()
{
    return edgeProtectMultiplier;
}

void resetSettings(int threads)
{
    resetPlainSettings();
    threadCount = std::max(threads, 1);
    luminanceFlags = 0;
    // Goes through the setter so that the exponent returns to 1 together with the multiplier's 0.
    MP_UI_SetTMEdgeProtect(0);
}
