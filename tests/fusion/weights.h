#pragma once

// Runs weight operators as a series does.

#include "core/dispatcher.h"
#include "photos.h"

#include <gtest/gtest.h>

inline MP_Params weightControls(float radius, float reduction, float photoWeight = 0.5f)
{
    MP_Params params;
    params.loopstep = 1;
    params.lumr = params.lumb = 0.3333f;
    params.lumg = 0.3334f;
    params.previewscalingfactor = 1;
    params.kernel_exponent = MP_UI_GetKernelExponent();
    params.p[0][0] = radius;
    params.p[1][0] = reduction;
    params.p[2][0] = photoWeight;
    params.p[5][0] = 1;
    return params;
}

inline Pixels weigh(const char* name, const Pixels& photo, int width, int height, MP_Params params)
{
    Pixels map(size_t(width) * height);
    EXPECT_EQ(MP_SUCCESS, OpenCLManager::instance()->executeKernel(name, width, height, photo.data(), map.data(), 6,
                                                                   2, &params));
    return map;
}
