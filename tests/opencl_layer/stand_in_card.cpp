/*
 * Puts itself between the program and the OpenCL driver. The loader calls clInitLayer once with
 * the driver's table and gets back a table in which some entries are replaced; these count
 * requests in standInCard, refuse them when a test has planned it, or act out a fault named by the
 * environment, and otherwise call the driver. Tests in the same process plan failures through
 * reset(), while a separate process can be reached only through the environment.
 */
#include "stand_in_card.h"

#include "core/params.h"

#include <algorithm>

// Has to come before the OpenCL headers, which choose their declarations by it.
#define CL_TARGET_OPENCL_VERSION 300
#include <CL/cl_layer.h>
#include <csignal>
#include <cstdlib>
#include <cstring>
#include <unistd.h>
#include <utility>

StandInCard standInCard;

// Leaves `objects` alone: buffers and kernels that are still alive will be released later, and
// clearing the number would make it negative then.
void StandInCard::reset(Request request, int n, bool forGood)
{
    for (auto& count : asked)
        count = 0;
    m_failing = request, m_failsAt = n, m_forGood = forGood, m_hasFailed = false;
}

// Counts first, then compares. After reset(Pass, 2) the first pass is granted, the second refused
// and the third granted; with forGood the third is refused too, and so are uploads, allocations
// and read-backs from then on.
bool StandInCard::grants(Request request)
{
    const bool failsNow = ++asked[request] == m_failsAt && request == m_failing;
    m_hasFailed |= failsNow;
    return !failsNow && !(m_hasFailed && m_forGood);
}

namespace {

const cl_icd_dispatch* driver;
cl_icd_dispatch layer; // what it leaves empty goes straight to the driver

// Reads the environment at each call, so a variable set while the program runs takes effect at the
// next request.
bool hasFault(const char* name)
{
    const char* fault = std::getenv("STAND_IN_FAULT");
    return fault && std::strcmp(fault, name) == 0;
}

// The driver's platform twice
cl_int getTwoPlatforms(cl_uint room, cl_platform_id* platforms, cl_uint* count)
{
    cl_platform_id platform;
    const cl_int code = driver->clGetPlatformIDs(1, &platform, nullptr);
    // A caller that only wants the count passes room 0; then nothing is written and `platforms`
    // may be null.
    std::fill_n(platforms, std::min(room, 2u), platform);
    if (count)
        *count = 2;
    return code;
}

// Ignores the wanted type and asks for processors, which is how a request for a graphics card
// finds a device.
cl_int getDevices(cl_platform_id platform, cl_device_type, cl_uint room, cl_device_id* devices, cl_uint* count)
{
    // Both platforms are the same handle, so only the order of the calls tells them apart: the
    // first query finds nothing, the second finds the device.
    static bool isFirst = true;
    if (hasFault("crash"))
        std::raise(SIGKILL);
    // pause() returns after a handled signal, hence the loop.
    while (hasFault("hang"))
        pause();
    if (hasFault("second-platform") && std::exchange(isFirst, false))
        return CL_DEVICE_NOT_FOUND;
    return driver->clGetDeviceIDs(platform, CL_DEVICE_TYPE_CPU, room, devices, count);
}

} // namespace

cl_int clGetLayerInfo(cl_layer_info name, size_t, void* value, size_t* size)
{
    if (name != CL_LAYER_API_VERSION)
        return CL_INVALID_VALUE;
    if (value)
        *static_cast<cl_layer_api_version*>(value) = CL_LAYER_API_VERSION_100;
    if (size)
        *size = sizeof(cl_layer_api_version);
    return CL_SUCCESS;
}

cl_int clInitLayer(cl_uint, const cl_icd_dispatch* target, cl_uint* entries, const cl_icd_dispatch** own)
{
    driver = target;
    if (hasFault("second-platform"))
        layer.clGetPlatformIDs = getTwoPlatforms;
    layer.clGetDeviceIDs = getDevices;
    // Lambdas without captures convert to the function pointers of the table, and `auto...` takes
    // its argument types from the entry.
    layer.clBuildProgram = [](auto... arguments) {
        return hasFault("no-build") ? CL_BUILD_PROGRAM_FAILURE : driver->clBuildProgram(arguments...);
    };
    // The error is set in advance and stays if the request is refused; otherwise the driver
    // overwrites it. `code` must therefore not be null.
    layer.clCreateBuffer = [](cl_context context, cl_mem_flags access, size_t bytes, void* host, cl_int* code) {
        *code = CL_MEM_OBJECT_ALLOCATION_FAILURE;
        const cl_mem buffer = standInCard.grants(StandInCard::Allocation)
                                  ? driver->clCreateBuffer(context, access, bytes, host, code)
                                  : nullptr;
        standInCard.objects += buffer != nullptr;
        return buffer;
    };
    layer.clCreateKernel = [](auto... arguments) {
        const cl_kernel kernel = driver->clCreateKernel(arguments...);
        standInCard.objects += kernel != nullptr;
        return kernel;
    };
    // Counts every release as the end of an object. Retaining is not counted, so a retained object
    // would upset the number.
    layer.clReleaseMemObject = [](cl_mem buffer) {
        return --standInCard.objects, driver->clReleaseMemObject(buffer);
    };
    layer.clReleaseKernel = [](cl_kernel kernel) { return --standInCard.objects, driver->clReleaseKernel(kernel); };
    layer.clEnqueueWriteBuffer = [](cl_command_queue queue, cl_mem buffer, cl_bool blocks, size_t offset,
                                    size_t bytes, auto... rest) {
        // The record of parameters is sent up to depthmapwidth and is recognised by that size
        // alone. If another part of MP_Params is sent, this must change with it, or records count
        // as uploads of pixels.
        const bool isRecord = bytes == offsetof(MP_Params, depthmapwidth);
        return isRecord || standInCard.grants(StandInCard::Upload)
                   ? driver->clEnqueueWriteBuffer(queue, buffer, blocks, offset, bytes, rest...)
                   : CL_OUT_OF_RESOURCES;
    };
    layer.clEnqueueNDRangeKernel = [](auto... arguments) {
        return standInCard.grants(StandInCard::Pass) ? driver->clEnqueueNDRangeKernel(arguments...)
                                                     : CL_OUT_OF_RESOURCES;
    };
    layer.clEnqueueReadBuffer = [](cl_command_queue queue, cl_mem buffer, cl_bool blocks, size_t offset,
                                   size_t bytes, void* to, auto... rest) {
        // Reads first and then spoils the first half, so a refused read-back leaves a half-wrong
        // target, which the caller must not use. "miscalculate" spoils it as well but reports the
        // driver's code, so only a look at the pixels reveals it. The read has to be blocking, or
        // the driver could write after the memset.
        const cl_int code = driver->clEnqueueReadBuffer(queue, buffer, blocks, offset, bytes, to, rest...);
        const bool isGranted = standInCard.grants(StandInCard::ReadBack);
        if (!isGranted || hasFault("miscalculate"))
            std::memset(to, 0x55, bytes / 2);
        return isGranted ? code : CL_OUT_OF_RESOURCES;
    };
    *entries = sizeof layer / sizeof layer.clGetDeviceIDs;
    *own = &layer;
    return CL_SUCCESS;
}
