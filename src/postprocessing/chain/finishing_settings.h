#pragma once

// What the assistants of the post-processing dock add to the look of every chain.

#include "core/pictures/stencil_retouch.h"
#include "model/series/series_settings.h"
#include "postprocessing/chain/film_values.h"

#include <functional>

struct PictureView;

enum OptimizerKind { DenoiseOptimizer, GammaOptimizer, ContrastOptimizer, ColourOptimizer, SharpenOptimizer };

struct FinishingSettings
{
    // Measures the picture and improves it by itself; the user's trend adds to what it finds.
    struct Optimizer
    {
        bool on = false;
        float trend = 0;
    };
    Optimizer denoise, gamma, contrast, color, sharpen;
    bool optimizes() const { return denoise.on || gamma.on || contrast.on || color.on || sharpen.on; }
    int optimizeType = 0; // 0..7

    int filmType = 0; // 0 = none
    float filmIntensity = 1, filmGrain = 0;
    FilmValues film{};

    int toneType = 0; // 0 = none, 1..8
    float toneHue = 0, toneOpacity = 0, toneSaturation = 0;

    bool showStructure = false; // leaves out the optimizers
    LuminanceSettings luminance;
    bool showColourSpace = false; // in place of the picture: how much each colour counts in its luminance
    SStencilList stencils;        // the document's; painted last
    // Is shown the picture that they will cover, and gives them their sources there. Without it they keep theirs.
    std::function<SStencilList(const PictureView&)> chooseSources;

    // Is told how strongly an optimizer would act by itself, 0..1. In the GUI thread, never in batch mode.
    using Proposal = std::function<void(int optimizer, float amount)>;
    Proposal proposal;
};

// Those of the program. A run works with the copy it takes at its start; any thread may ask.
FinishingSettings finishingSettings();
void setFinishingSettings(const FinishingSettings& settings);

// In the GUI thread:  editFinishingSettings([&](FinishingSettings& settings) { settings.toneType = 2; });
template <typename Edit> void editFinishingSettings(const Edit& edit)
{
    FinishingSettings settings = finishingSettings();
    edit(settings);
    setFinishingSettings(settings);
}
