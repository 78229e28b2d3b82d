/*
 * Starts an operator's record from the current settings, which are read anew at each call; the
 * caller fills in the rest.
 */
#include "core/operator_params.h"

#include "core/luminance_weights.h"
#include "core/settings.h"

MP_Params operatorParams(float scaling)
{
    MP_Params params;
    params.loopstep = MP_UI_GetLoopstep();
    params.previewscalingfactor = scaling;
    params.kernel_exponent = MP_UI_GetKernelExponent();
    MP_UI_GetLuminanceWeights(&params.lumr, &params.lumg, &params.lumb);
    return params;
}
