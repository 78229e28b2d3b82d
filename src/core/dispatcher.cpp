#include "core/dispatcher.h"

#include "core/kernel_shape.h"
#include "core/operator_registry.h"
#include "core/settings.h"
#include "core/spline.h"
#include "core/stopwatch.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstring>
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
    std::unique_lock lock(observerMutex);
    const auto observer = operatorObserver;
    lock.unlock();
    return observer ? observer(run) : std::nullopt;
}

OpenCLManager* OpenCLManager::instance()
{
    static OpenCLManager manager;
    return &manager;
}

// The fields of the record that follow from the operator, the picture and the core's settings.
static void completeRecord(const char* name, int width, int height, MP_Params* params)
{
    for (auto& control : params->p) // no operator has to ask whether a control is a number
        for (float& value : control)
            if (!std::isfinite(value))
                value = 0;

    params->geometry_needed = 0;
    if (const int row = MP_getGeometryParamIndex(name); row >= 0)
        for (int g = 0; g < MP_MAX_GEOMETRYSETS; ++g)
            if (params->p[row][8 * g] != 0)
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
    params->cpu_loopstep_mulitplier = params->gpu_loopstep_mulitplier = std::max(samples * 17.5f, 1.0f);

    const int radius = std::max(MP_getKernelRadius(name, params), 1);
    MP_calcKernelWidths(std::max(int(radius * params->unit_kernel_multiplier), 1), params);
}

int OpenCLManager::executeKernel(const char* name, int width, int height, const uint16_t* src, uint16_t* dst,
                                 int bppIn, int bppOut, MP_Params* params, int progressId, float progressOffset,
                                 float progressScale, bool upload, bool download)
{
    if (MP_UI_GetAbort() == 1)
        return MP_SUCCESS;
    if (const auto answer = askObserver({name, width, height, src, dst, *params}))
        return *answer;
    const double start = MP_getTime();
    if (!MP_isKernelEffective(name, params))
        return MP_SUCCESS;
    completeRecord(name, width, height, params);

    std::optional<int> result;
    if (m_device && !MP_mustRunOnCPU(name))
        result = m_device->run(name, width, height, src, dst, bppIn, bppOut, params,
                               {progressId, progressOffset, progressScale}, upload, download);
    const bool onDevice = result.has_value();
    if (!onDevice)
        result = MP_calcPixelCPU(name, width, height, src, dst, bppIn, bppOut, params, progressId, progressOffset,
                                 progressScale);
    if (MP_UI_GetTimingLog())
        std::printf(
            "%11.4f ms %s/%s/komplett(%d,%d),Err:%d\n", MP_getElapsedSince(start), name,
            onDevice ? "OCL_GPU" : "CPU",
            std::max(int(std::max(MP_getKernelRadius(name, params), 1) * params->unit_kernel_multiplier), 1),
            MP_MAX_KERNEL_HEIGHT, *result);
    return *result;
}

// Every call keeps its own share, so an operator that starts others, also from a progress report, goes on with its
// own.
static thread_local ProgressShare currentShare;

ProgressShare operatorProgress()
{
    return currentShare;
}

int MP_calcPixelCPU(const char* name, int width, int height, const uint16_t* src, uint16_t* dst, int bppIn,
                    int bppOut, MP_Params* params, int progressId, float progressOffset, float progressScale)
{
    if (!src || !dst)
        return MP_ZEROPOINTER;
    if (width < 1 || height < 1)
        return MP_SUCCESS;
    const OperatorRecord* record = findOperator(name);
    if (!record || !record->routine) {
        std::printf("There is no operator %s\n", name);
        return MP_SUCCESS;
    }

    struct Share
    {
        ProgressShare outer = currentShare;
        ~Share() { currentShare = outer; }
    } restore;
    currentShare = {progressId, progressOffset, progressScale};
    try {
        return record->routine(width, height, src, dst, bppIn, bppOut, params);
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }
}
