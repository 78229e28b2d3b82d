/*
 * Names the OpenCL functions in one list, from which both the table of pointers and the code that
 * fills it are made. The two call macros go through this table, log a failure under the function's
 * name, and turn the answer into a bool or an owning handle. bindLibrary must have succeeded
 * before either is used, because the pointers are null until then.
 */
#pragma once

// The OpenCL library, bound while the program runs: it starts and works without one.

#define CL_TARGET_OPENCL_VERSION 110
#include <CL/cl.h>
#include <memory>

// A name added here gets its pointer and its lookup without further code, but it also becomes
// required: bindLibrary fails with a library that lacks it. Each user defines ENTRY for its own
// purpose and undefines it afterwards.
#define OPENCL_ENTRY_POINTS(ENTRY)                                                                                 \
    ENTRY(clGetPlatformIDs)                                                                                        \
    ENTRY(clGetPlatformInfo)                                                                                       \
    ENTRY(clGetDeviceIDs)                                                                                          \
    ENTRY(clGetDeviceInfo)                                                                                         \
    ENTRY(clCreateContext)                                                                                         \
    ENTRY(clReleaseContext)                                                                                        \
    ENTRY(clCreateProgramWithSource)                                                                               \
    ENTRY(clBuildProgram)                                                                                          \
    ENTRY(clGetProgramBuildInfo)                                                                                   \
    ENTRY(clReleaseProgram)                                                                                        \
    ENTRY(clCreateCommandQueue)                                                                                    \
    ENTRY(clReleaseCommandQueue)                                                                                   \
    ENTRY(clEnqueueWriteBuffer)                                                                                    \
    ENTRY(clEnqueueReadBuffer)                                                                                     \
    ENTRY(clCreateBuffer)                                                                                          \
    ENTRY(clReleaseMemObject)                                                                                      \
    ENTRY(clCreateKernel)                                                                                          \
    ENTRY(clSetKernelArg)                                                                                          \
    ENTRY(clEnqueueNDRangeKernel)                                                                                  \
    ENTRY(clReleaseKernel)                                                                                         \
    ENTRY(clFlush)                                                                                                 \
    ENTRY(clFinish)

namespace opencl {

struct EntryPoints
{
// Takes the exact signature from cl.h. decltype doesn't use the function itself, so nothing has to
// be linked. The `::` is needed because the member has the same name.
#define ENTRY(name) decltype(&::name) name = nullptr;
    OPENCL_ENTRY_POINTS(ENTRY)
#undef ENTRY
};
// One table for the whole program, without a lock: bind it before other threads call through it.
inline EntryPoints api;

bool bindLibrary(); // false: there is none, or it lacks an entry point
bool isBound();

bool checkErr(cl_int code, const char* name); // true for success; a failure leaves a line in the log

// Calls an entry point that answers with an error code: true for success.
#define CL_CALL(name, ...) opencl::checkErr(opencl::api.name(__VA_ARGS__), #name)
// Calls one that makes an object: its handle, empty after a failure.
#define CL_CREATE(name, ...) opencl::create(opencl::api.name, #name, __VA_ARGS__)

// The deleter of all handles: the overload for the handle's type picks the matching release
// function. A failed release is only logged. An empty handle never gets here.
struct Release
{
    void operator()(cl_context context) const { CL_CALL(clReleaseContext, context); }
    void operator()(cl_command_queue queue) const { CL_CALL(clReleaseCommandQueue, queue); }
    void operator()(cl_program program) const { CL_CALL(clReleaseProgram, program); }
    void operator()(cl_kernel kernel) const { CL_CALL(clReleaseKernel, kernel); }
    void operator()(cl_mem buffer) const { CL_CALL(clReleaseMemObject, buffer); }
};
// OpenCL's handle types are pointers already, while unique_ptr wants the type pointed to:
// Handle<cl_mem> holds a cl_mem, not a pointer to one.
template <typename Object> using Handle = std::unique_ptr<std::remove_pointer_t<Object>, Release>;

template <typename Function, typename... Arguments>
auto create(Function function, const char* name, Arguments... arguments)
{
    cl_int code = CL_SUCCESS;
    // The functions that make objects take the address of an error code as their last argument. It
    // is added here, so callers of CL_CREATE leave it out.
    const auto object = function(arguments..., &code);
    return Handle<std::remove_const_t<decltype(object)>>(checkErr(code, name) ? object : nullptr);
}

} // namespace opencl
