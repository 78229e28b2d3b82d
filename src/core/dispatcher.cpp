/*
 * Runs an image operator on an OpenCL device or on the processor, which also steps in when the
 * device fails. executeKernel takes a turn on the card, completes the parameter record, lets
 * chooseWay decide on the device and on whole picture or stripes, and then calculates. A picture
 * may stay on the card between calls; a later call goes on with it or first fetches it into its
 * buffer. The observer is shared by all threads, the progress share belongs to one.
 */
#include "core/dispatcher.h"

#include "core/kernel_shape.h"
#include "core/log.h"
#include "core/opencl/card.h"
#include "core/operator_registry.h"
#include "core/settings.h"
#include "core/spline.h"
#include "core/stopwatch.h"

#include <algorithm>
#include <cmath>
#include <mutex>
#include <new>

static std::mutex observerMutex;
static std::function<std::optional<int>(const OperatorRun&)> operatorObserver;

void observeOperators(std::function<std::optional<int>(const OperatorRun&)> observer)
{
    const std::lock_guard lock(observerMutex);
    operatorObserver = std::move(observer);
}

static std::optional<int> askObserver(const OperatorRun& run)
{
    // The function is copied under the lock and called without it, so an observer may call
    // observeOperators itself without locking the mutex twice.
    std::unique_lock lock(observerMutex);
    const auto observer = operatorObserver;
    lock.unlock();
    return observer ? observer(run) : std::nullopt;
}

// ---- The record

// How many rows away the operator reads, exactly as it finds that itself. A fixed radius ignores the quality.
static int reachOf(const char* name, const MP_Params& params)
{
    const OperatorRecord* record = findOperator(name);
    const Extent radius = record ? record->radius : Extent();
    const int rows = radius.scaledBy == Extent::Slider    ? radiusInPixels(params.p[0][0] * radius.factor, params)
                     : radius.scaledBy == Extent::Picture ? radiusInPixels(radius.factor, params)
                                                          : MP_getKernelRadius(name, &params);
    return std::max(rows, record ? record->leastRadius : 1);
}

void completeRecord(const char* name, int width, int height, MP_Params* params)
{
    // This comes first because the shapes, the spline and the radius below are all worked out from
    // p.
    for (auto& control : params->p) // no operator has to ask whether a control is a number
        for (float& value : control)
            if (!std::isfinite(value))
                value = 0;

    // The count runs up to the last shape in use, gaps included: with shapes 0 and 2 set it is 3.
    params->geometry_needed = 0;
    if (const int row = MP_getGeometryParamIndex(name); row >= 0)
        for (int g = 0; g < MP_MAX_GEOMETRYSETS; ++g)
            if (params->p[row][8 * g] != 0) // the first of a shape's eight values is its kind
                params->geometry_needed = g + 1;
    if (const int row = MP_getSplineParamIndex(name); row >= 0) {
        const float* q = params->p[row];
        MP_prepareSplineCoefficients(q[0], q[2], q[4], q[6], q[8], q[10], q[1], q[3], q[5], q[7], q[9], q[11],
                                     params);
    }
    params->panoramamode = MP_UI_GetPanoramaMode();
    params->tmedgeprotectexp = MP_UI_GetTMEdgeProtectExponent();
    params->tmedgeprotectmul = MP_UI_GetTMEdgeProtectMultiplier();
    params->width = width;
    params->height = height;
    params->y_offset = 0;

    params->unit_kernel_multiplier = MP_UI_GetQuality();
    params->anim_count = MP_UI_GetAnimCount();
    const float samples = MP_UI_GetSampleRate() * MP_getLoopstepFactor(name);
    // Never below 1: samples of 0.04 give 0.7, which is raised to 1, while 0.4 gives 7.
    params->cpu_loopstep_mulitplier = params->gpu_loopstep_mulitplier = std::max(samples * 17.5f, 1.0f);

    MP_calcKernelWidths(std::min(reachOf(name, *params), MP_MAX_KERNEL_HEIGHT), params);
}

// ---- Card or processor

namespace {

struct Way
{
    int mode = MP_CALCMODE_CPU;
    bool inStripes = false;
};

// The best mode that has room for so many bytes, unless one is forced.
int modeFor(size_t bytes)
{
    const int forced = MP_UI_GetCalcForceMode();
    int mode = forced ? std::clamp<int>(forced, MP_CALCMODE_CPU, MP_CALCMODE_OPENCL_GPU) : MP_CALCMODE_OPENCL_GPU;
    // Modes are tried downwards, with the processor as the floor. A forced mode stays if its limit
    // is above 0, however large the picture; otherwise the limit must exceed the bytes.
    while (mode > MP_CALCMODE_CPU && MP_UI_GetMaxMemAllocSize(mode) <= (forced ? 0 : double(bytes)))
        --mode;
    return mode;
}

Way chooseWay(const opencl::Pass& pass, int margin)
{
    if (MP_mustRunOnCPU(pass.name))
        return {};
    const auto bytes = [&](int rows) { return pass.inputBytes(rows) + pass.outputBytes(rows); };
    const int height = pass.params.height, mode = modeFor(bytes(MP_KERNELSTRIPE_HEIGHT + 2 * margin));
    // Stripes are for a picture that does not fit at once on a device with room for one stripe and
    // a margin on both sides. A whole picture is sized anew, so it may land on a lower mode.
    if (height < margin + MP_KERNELSTRIPE_HEIGHT || MP_needsWholeImage(pass.name) || mode == MP_CALCMODE_CPU ||
        MP_UI_GetMaxMemAllocSize(mode) > double(bytes(height)))
        return {modeFor(bytes(height))};
    return {mode, true};
}

// Takes the picture that the turn holds, or else uploads it. False: dst is as it was, and nothing is held.
bool executeWholeImage(opencl::Card::Turn& turn, const opencl::Device& device, const opencl::Pass& pass,
                       const uint16_t* src, uint16_t* dst, bool download)
{
    const int width = pass.params.width, height = pass.params.height;
    // Taken out of the turn, so that an early return destroys the picture instead of leaving a
    // failed one held.
    std::unique_ptr<opencl::Card::Held> held = std::move(turn.held);
    if (!held) {
        held.reset(new opencl::Card::Held{dst, width, height, opencl::DevicePicture(device)});
        if (!held->picture.upload(src, pass.inputBytes(height)))
            return false;
    }
    if (!held->picture.calculate(pass))
        return false;
    held->picture.takeResult();
    turn.held = std::move(held);
    // The result may stay on the card only if it replaces its input in the same buffer at the same
    // pixel size.
    return (!download && src == dst && pass.bppIn == pass.bppOut) || turn.fetch();
}

} // namespace

int OpenCLManager::executeKernel(const OperatorRun& run, bool upload, bool download)
{
    const auto& [name, width, height, src, dst, params, progress, bppIn, bppOut] = run;
    std::optional<opencl::Card::Turn> turn(std::in_place, *m_card, src, dst);
    // With upload the caller's buffer is what counts, so a held copy of it is dropped, not
    // fetched.
    if (const auto& held = turn->held; held && (MP_UI_GetAbort() == 1 || (upload && held->pixels == src) ||
                                                held->width != width || held->height != height))
        turn->held.reset();
    if (MP_UI_GetAbort() == 1)
        return MP_SUCCESS;
    if (const auto answer = askObserver(run))
        return *answer;
    const double start = MP_getTime();
    // There is nothing to calculate, but a result still held from an earlier call must reach the
    // buffer if the caller wants it.
    if (!MP_isKernelEffective(name, &params))
        return !download || turn->fetch() ? MP_SUCCESS : MP_OPENCLERROR;
    completeRecord(name, width, height, &params);

    const opencl::Pass pass{name, params, bppIn, bppOut, progress};
    const int margin = reachOf(name, params);
    Way way = *turn && src && dst && width > 0 && height > 0 ? chooseWay(pass, margin) : Way();
    const opencl::Device* const chosen = device(way.mode);
    // The held picture serves as input only on the same device, whole and in place. Otherwise it
    // is written back first, so that src is current.
    const bool goesOn = turn->held && &turn->held->picture.device() == chosen && !way.inStripes && src == dst;
    if (!goesOn && !turn->fetch())
        return MP_OPENCLERROR;

    const bool isDone = chosen && (way.inStripes ? calculateInStripes(*chosen, pass, margin, src, dst)
                                                 : executeWholeImage(*turn, *chosen, pass, src, dst, download));
    turn.reset();
    int result = MP_SUCCESS;
    // After going on from the card's copy the buffer is out of date, so the processor has no valid
    // input and the call fails. An aborted run skips this and answers MP_SUCCESS.
    if (!isDone && !MP_UI_GetAbort()) {
        way = {};
        result = goesOn ? MP_OPENCLERROR : MP_calcPixelCPU(run);
    }
    MP_UI_SetCalcMode(way.mode);
    constexpr const char* modeWords[] = {"none", "CPU", "OCL_CPU", "OCL_GPU"};
    if (MP_UI_GetTimingLog())
        logLine("%11.4f ms %s/%s/%s(%d,%d),Err:%d", MP_getElapsedSince(start), name, modeWords[way.mode],
                way.inStripes ? "zerlegt" : "komplett", margin, MP_KERNELSTRIPE_HEIGHT, result);
    return result;
}

// ---- On the processor

// Every call keeps its own share, so an operator that starts others, also from a progress report, goes on with its
// own.
static thread_local ProgressShare currentShare;

ProgressShare operatorProgress()
{
    return currentShare;
}

int MP_calcPixelCPU(const OperatorRun& run)
{
    const OperatorRecord* record = findOperator(run.name);
    if (!record || !record->routine) {
        logLine("There is no operator %s", run.name);
        return MP_NOOPERATOR;
    }
    if (!run.src || !run.dst)
        return MP_ZEROPOINTER;
    if (run.width < 1 || run.height < 1)
        return MP_SUCCESS;

    // The destructor puts the outer share back on every way out, also when the routine throws
    // something other than bad_alloc.
    struct Share
    {
        ProgressShare outer = currentShare;
        ~Share() { currentShare = outer; }
    } restore;
    currentShare = run.progress;
    try {
        return record->routine(run.width, run.height, run.src, run.dst, run.bppIn, run.bppOut, &run.params);
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }
}
