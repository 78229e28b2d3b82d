#pragma once

// The one entry through which the program runs an image operator.

#include "core/params.h"
#include "core/progress_share.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>

namespace opencl {
struct Card;
class Device;
} // namespace opencl

// The card has failed while it held the only copy of a picture. The buffer is as it was when it was uploaded.
constexpr int MP_OPENCLERROR = -6;

// An operator with the picture that it reads and the one that it makes. Both may lie in the same buffer.
struct OperatorRun
{
    const char* name; // "MP_calcPixel..."
    int width, height;
    const uint16_t* src;
    uint16_t* dst;
    MP_Params& params;
    ProgressShare progress = {};
    int bppIn = 6, bppOut = 6; // bytes a pixel: 6 of a picture, 2 of a map
};

class OpenCLManager
{
public:
    static OpenCLManager* instance();

    // Runs an operator on the graphics card or the processor: the picture is the same. Completes the record: a
    // caller fills the luminance fields, loopstep, previewscalingfactor, kernel_exponent, p and the depth map.
    // Returns an MP_RESULT; 0 also when nothing was to be done (neutral settings, abort flag).
    //
    // For chains: without `download` the result of a call in place may stay on the card, and without `upload` the
    // next call takes it from there. Neither has to know where the other runs. Only such callers get
    // MP_OPENCLERROR.
    int executeKernel(const OperatorRun& run, bool upload = true, bool download = true);

    bool holdsPicture(const uint16_t* pixels) const; // the card does, and the buffer is out of date
    int fetchPicture(const uint16_t* pixels);        // brings it up to date; 0 or MP_OPENCLERROR

    // Starting OpenCL, in this order and before any calculation; the last two answer 0 or -1. A program that leaves
    // it out calculates on the processor.
    bool loadOpenCLLibrary();
    int setMaxMemAllocSize(int mode); // finds the mode's device and tells the core how much it can hold
    int init(int mode);               // builds the kernels for it

    const opencl::Device* device(int mode) const; // null before init() has succeeded
    std::string deviceVersion() const;            // like "OpenCL C 1.2"; empty without a device

private:
    OpenCLManager();
    ~OpenCLManager();
    friend void releaseOpenCLManager();

    std::unique_ptr<opencl::Card> m_card;
};

void releaseOpenCLManager(); // gives up the devices, after the last calculation

// The fields of the record that follow from the operator, the picture and the core's settings.
void completeRecord(const char* name, int width, int height, MP_Params* params);

// The operator's own routine, without completing the record. Returns an MP_RESULT.
int MP_calcPixelCPU(const OperatorRun& run);

// The progress share of the operator that runs on this thread.
ProgressShare operatorProgress();

// For tests: is told of every call of executeKernel and may answer in its place.
void observeOperators(std::function<std::optional<int>(const OperatorRun&)> observer);
