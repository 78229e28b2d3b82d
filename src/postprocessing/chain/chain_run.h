#pragma once

// The steps by which a chain turns a stacked picture into the finished one.

#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/chain_step.h"
#include "postprocessing/chain/finishing_settings.h"

struct ChainRun
{
    std::vector<ChainStep> steps;
    size_t firstEntry = 0; // the optimizers come before
    size_t stencilStep = 0;
};

// A map without slopes stands in for a missing depth map.
struct DepthMapView
{
    const uint16_t* pixels;
    int width, height;
};

// `scaling`: the picture's size relative to the whole photo.
ChainRun planRun(const CPostProcessing& chain, const FinishingSettings& settings, const DepthMapView& depth,
                 float scaling, bool preview);
