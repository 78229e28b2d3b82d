#pragma once

// The steps by which a chain turns a stacked picture into the finished one.

#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/run/chain_step.h"

struct RunPlan
{
    std::vector<ChainStep> steps;
    size_t firstEntry = 0; // the optimizers come before
    size_t stencilStep = 0;
};

struct DepthMapView
{
    const uint16_t* pixels;
    int width, height;
};

// `scaling`: the picture's size relative to the whole photo.
RunPlan planRun(const CPostProcessing& chain, const FinishingSettings& settings, const DepthMapView& depth,
                float scaling, bool preview);
