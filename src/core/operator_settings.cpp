/*
 * Takes a snapshot of the settings as one vector of floats in a fixed order, so that two snapshots
 * can be compared value by value.
 */
#include "core/operator_settings.h"

#include "core/settings.h"

std::vector<float> operatorSettings()
{
    return {MP_UI_GetQuality(),
            MP_UI_GetSampleRate(),
            MP_UI_GetKernelExponent(),
            float(MP_UI_GetLoopstep()),
            float(MP_UI_GetPanoramaMode()),
            float(MP_UI_GetHDRBlurMode()),
            float(MP_UI_GetTM3d()),
            float(MP_UI_GetTonemappingMultipleMode()),
            MP_UI_GetTMEdgeProtectExponent(),
            MP_UI_GetTMEdgeProtectMultiplier(),
            MP_UI_GetAnimCount()};
}
