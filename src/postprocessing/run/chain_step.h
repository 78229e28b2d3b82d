#pragma once

// A run over a picture is a list of steps. A step calls one image operator, or several that belong together; which
// ones may depend on the picture it finds. Or it works on the pixels itself.

#include "core/progress.h"
#include "model/photo/operator_calls.h"
#include "postprocessing/run/fingerprint.h"
#include "postprocessing/run/run_picture.h"

#include <functional>
#include <QByteArray>
#include <vector>

struct StepCall
{
    StepCall(const char* kernel, const MP_Params& params, ProgressShare progress = {})
        : kernel(kernel), params(params), progress(progress)
    {
    }
    StepCall(const char* kernel, float scaling, const Rows& rows, ProgressShare progress = {});

    QByteArray kernel;
    MP_Params params;
    ProgressShare progress;      // phase -1: silent
    bool readsOriginal = false;  // the picture as it was before the first step
    bool plainLuminance = false; // whatever the luminance option says
    bool readsExtremes = false;  // is told the darkest and the brightest luminance
};

QString dockText(const char* text); // translated as in the post-processing dock

struct ChainStep
{
    QString name = {};              // as the user reads it
    const char* logTitle = nullptr; // null: none
    ProgressShare progress = {};    // of the whole step
    size_t inputs = 0;              // a fingerprint of all settings that it follows from
    // Who takes the picture as a PictureView has it fetched from the graphics card first.
    std::function<std::vector<StepCall>(RunPicture& picture)> calls = {};
    std::function<void(RunPicture& picture)> paint = {}; // in place of the calls
};
