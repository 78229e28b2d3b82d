#pragma once

// What the image core is told from outside. Every setting may be read and written from any thread.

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

void resetSettings(int threadCount); // to their start values
int MP_UI_GetThreadCount();

void MP_UI_SetCalcMode(int mode); // falls back to the next mode that has memory
int MP_UI_GetCalcMode();
void MP_UI_SetMaxMemAllocSize(int mode, double bytes);
double MP_UI_GetMaxMemAllocSize(int mode);
double MP_UI_GetMaxMegapixels(int mode);

void MP_UI_SetLuminanceFlags(int flags); // above 0: luminance per pixel; how, say the bits
int MP_UI_GetLuminanceFlags();

int MP_UI_GetLoopstep();

void MP_UI_SetTMEdgeProtect(float strength);
float MP_UI_GetTMEdgeProtectExponent();
float MP_UI_GetTMEdgeProtectMultiplier();
