#pragma once

// While it exists, the program is set up for scenes other than the document's. Afterwards all is as it was, and the
// document needs no new calculation. Nothing of it goes into a project, which may be saved meanwhile.

#include "core/luminance_weights.h"
#include "core/random_numbers.h"
#include "core/settings.h"
#include "ui/main_window_interface.h"

#include <QScopedValueRollback>

class BatchSettings
{
public:
    BatchSettings();
    ~BatchSettings();

private:
    template <typename T> static ScopedSetting<T> kept(T (*get)(), void (*set)(T)) { return {get, set, get()}; }

    const PresetPreviewPause m_Pause;
    const QScopedValueRollback<bool> m_Previews;
    const ScopedSetting<int> m_Batch{MP_UI_GetBatchMode, MP_UI_SetBatchMode, 1};
    const ScopedSetting<int> m_TimingLog{MP_UI_GetTimingLog, MP_UI_SetTimingLog, 0};
    const ScopedSetting<int> m_Tonemapping{MP_UI_GetTonemappingMultipleMode, MP_UI_SetTonemappingMultipleMode, 0};
    const ScopedSetting<int> m_Panorama{MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, 0};
    const ScopedSetting<int> m_DepthView{MP_UI_GetShowHeatmap, MP_UI_SetShowHeatmap, 0};

    // What loading and stacking leave behind
    const LuminanceWeights m_Luminance = luminanceWeights();
    const ScopedSetting<int> m_Seed = kept(MP_getRandomSeed, MP_setRandomSeed);
    const ScopedSetting<int> m_FocusStack = kept(MP_UI_GetFocusStackMode, MP_UI_SetFocusStackMode);
    const ScopedSetting<float> m_AnimCount = kept(MP_UI_GetAnimCount, MP_UI_SetAnimCount);
    const ScopedSetting<float> m_Scaling = kept(MP_UI_GetPreviewScalingFactor, MP_UI_SetPreviewScalingFactor);
};
