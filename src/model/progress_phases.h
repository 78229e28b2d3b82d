#pragma once

#include "core/progress.h"

// The parts of a long calculation, as the progress window counts them.
enum ProgressPhase {
    PhaseNone = 0, // messages that belong to no part
    PhaseLoad = 1,
    PhasePrepare = 2,
    PhaseStack = 3,
    PhaseFinish = 5,
    PhaseAlign = 6,
    PhaseOptimize = 7,
    PhaseDeGhost = 8,
    PhaseSaveProject = 9,
    PhaseLoadProject = 10,
    PhaseBatch = 11,
    PhaseAutoDenoise = 12,
    PhaseAutoOptimizer = 13,
    PhaseDropUndo = 17,
    PhaseExport = 18,
    PhaseRetouch = 19,
    PhaseDevelop = 22
};
