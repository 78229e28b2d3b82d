#pragma once

// The one entry through which the program runs an image operator.

#include "core/params.h"
#include "core/progress.h"

#include <functional>
#include <optional>

// A device that could run operators in place of the processor. There is none yet.
class OperatorDevice
{
public:
    virtual ~OperatorDevice() = default;
    // No answer: the processor runs the call.
    virtual std::optional<int> run(const char* name, int width, int height, const uint16_t* src, uint16_t* dst,
                                   int bppIn, int bppOut, MP_Params* params, ProgressShare progress, bool upload,
                                   bool download) = 0;
};

class OpenCLManager
{
public:
    static OpenCLManager* instance();

    // Runs the operator `name` on a picture. Completes the record: a caller fills the luminance fields, loopstep,
    // previewscalingfactor, kernel_exponent, p and the depth map. src and dst may be the same. Returns an
    // MP_RESULT; 0 also when nothing was to be done (neutral settings, abort flag, a name that nobody knows).
    int executeKernel(const char* name, int width, int height, const uint16_t* src, uint16_t* dst, int bppIn,
                      int bppOut, MP_Params* params, int progressId = -1, float progressOffset = 0,
                      float progressScale = 1, bool upload = true, bool download = true);

    void setDevice(OperatorDevice* device) { m_device = device; }

private:
    OperatorDevice* m_device = nullptr;
};

// The operator's own routine, without completing the record. -2 for a null buffer, -1 without memory.
int MP_calcPixelCPU(const char* name, int width, int height, const uint16_t* src, uint16_t* dst, int bppIn,
                    int bppOut, MP_Params* params, int progressId = -1, float progressOffset = 0,
                    float progressScale = 1);

// The progress share of the operator that runs on this thread.
ProgressShare operatorProgress();

// For tests: is told of every call of executeKernel and may answer in its place.
struct OperatorRun
{
    const char* name;
    int width, height;
    const uint16_t* src;
    uint16_t* dst;
    const MP_Params& params;
};
void observeOperators(std::function<std::optional<int>(const OperatorRun&)> observer);
