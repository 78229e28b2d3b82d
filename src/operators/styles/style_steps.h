#pragma once

// The steps that several photo styles share. `until` is the share of the progress when one is done.

#include "operators/frame/operator_chain.h"

inline void setBrightness(OperatorChain& chain, float until, float brightness)
{
    chain.run("DynamicLuminance", until, controls::DynamicLuminance{brightness});
}

inline void addGrain(OperatorChain& chain, float until, float grain, const std::vector<float>& mask = midtoneCurve)
{
    chain.run("AddGrain", until, controls::AddGrain{.grain = grain, .mask = mask});
}

// How most styles end: the brightness of row 1, the grain of row 2, and over the photo.
inline int finishWithGrain(OperatorChain& chain, const OperatorCall& call)
{
    setBrightness(chain, 0.9f, call.slider(1));
    addGrain(chain, 0.97f, call.slider(2));
    return chain.blendOver();
}

// Strength 0 changes nothing; below 0 it smooths.
inline void localContrast(OperatorChain& chain, float until, float radius, float strength,
                          const std::vector<float>& mask)
{
    chain.run("LocalContrast", until, controls::LocalContrast{radius, 0.25f + strength, mask});
}

inline constexpr float neutralGlow = 0.348148f; // 5700 K on ImageBloom's slider
