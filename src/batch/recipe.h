#pragma once

// How every series of a batch becomes a picture. Copies only: a worker may read it while the user has the docks.

#include "model/series/exposure_series.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"

#include <optional>

struct Recipe
{
    QString kernel;
    FusionParameters parameters{};
    ImportSettings import;
    StackingSettings stacking;

    std::optional<CPostProcessing> chain; // none: the stack is the picture
    FinishingSettings finishing;

    void tell(CExposureSeries& series) const; // before it loads or stacks
};
