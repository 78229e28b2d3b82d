/*
 * Packs the controls of a weight operator into its parameters and runs an operator, chosen by
 * name, on one photo into a new map with a weight per pixel.
 */
#pragma once

// Runs weight operators as a series does.

#include "core/dispatcher.h"
#include "photos.h"

#include <gtest/gtest.h>

inline MP_Params weightControls(float radius, float reduction, float photoWeight = 0.5f)
{
    return operatorParams({{radius}, {reduction}, {photoWeight}, {0}, {0}, {1}});
}

inline Pixels weigh(const char* name, const Pixels& photo, int width, int height, MP_Params params)
{
    Pixels map(size_t(width) * height);
    // A failure is noted without ending the test; the map is returned all the same.
    EXPECT_EQ(MP_SUCCESS, OpenCLManager::instance()->executeKernel(
                              {name, width, height, photo.data(), map.data(), params, {}, 6, 2}));
    return map;
}
