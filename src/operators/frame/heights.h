#pragma once

// The relief that light falls on, or whose slopes are measured.

#include "operators/frame/operator_call.h"

// A plane as large as the picture, with heightAt(x, y) for each pixel.
template <typename HeightAt> Plane heightsOf(const OperatorCall& call, const HeightAt& heightAt)
{
    Plane heights(call.width, call.height);
    forEachRow(call.width, call.height, [&](int y) {
        for (int x = 0; x < call.width; ++x)
            heights.row(y)[x] = heightAt(x, y);
    });
    return heights;
}
