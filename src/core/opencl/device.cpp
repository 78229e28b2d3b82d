/*
 * Finds a device, reads its limits and builds the kernels for it. A search fills in the platform,
 * the device and the limits; the build then makes the context, and with it the queue and the
 * program. The program is stored only once it has compiled, because isBuilt goes by it. Failed
 * OpenCL calls are logged where they happen and come back as empty results.
 */
#include "core/opencl/device.h"

#include "core/log.h"
#include "core/stopwatch.h"

#include <algorithm>
#include <QFile>
#include <vector>

namespace opencl {

namespace {

// T must be the type that OpenCL defines for this name: the call fails if the value needs more
// bytes than T has.
template <typename T> std::optional<T> property(cl_device_id device, cl_device_info name)
{
    T value{};
    return CL_CALL(clGetDeviceInfo, device, name, sizeof value, &value, nullptr) ? std::optional(value)
                                                                                 : std::nullopt;
}

// query(size, text, needed) is asked for the length first. Empty when it fails.
template <typename Query> std::string textOf(const Query& query)
{
    size_t length = 0;
    if (!query(0, nullptr, &length))
        return {};
    // One zeroed character more than was asked for, so the text ends even if the driver writes no
    // terminator.
    std::vector<char> text(length + 1);
    return query(length, text.data(), nullptr) ? text.data() : "";
}

std::string deviceText(cl_device_id device, cl_device_info name)
{
    return textOf([=](size_t size, char* text, size_t* needed) {
        return CL_CALL(clGetDeviceInfo, device, name, size, text, needed);
    });
}

std::vector<size_t> workItemSizes(cl_device_id device)
{
    // The device writes one size for each dimension, so their number has to be known first.
    std::vector<size_t> sizes(property<cl_uint>(device, CL_DEVICE_MAX_WORK_ITEM_DIMENSIONS).value_or(0));
    if (!CL_CALL(clGetDeviceInfo, device, CL_DEVICE_MAX_WORK_ITEM_SIZES, sizes.size() * sizeof(size_t),
                 sizes.data(), nullptr))
        return {};
    return sizes;
}

std::vector<cl_platform_id> platforms()
{
    cl_uint count = 0;
    if (!CL_CALL(clGetPlatformIDs, 0, nullptr, &count) || count == 0)
        return {};
    std::vector<cl_platform_id> all(count);
    return CL_CALL(clGetPlatformIDs, count, all.data(), nullptr) ? all : std::vector<cl_platform_id>();
}

bool checkBuildErr(cl_int code, const char* name, cl_device_id device, cl_program program)
{
    if (code != CL_SUCCESS) {
        // The log belongs to the program, so it is read here, while the caller still holds the
        // handle.
        const std::string log = textOf([=](size_t size, char* text, size_t* needed) {
            return CL_CALL(clGetProgramBuildInfo, program, device, CL_PROGRAM_BUILD_LOG, size, text, needed);
        });
        logLine("ERROR checkBuildErr: %s (%d)\n%s", name, code, log.c_str());
    }
    return code == CL_SUCCESS;
}

} // namespace

std::optional<Device> Device::find(cl_device_type kind)
{
    logLine("Device Type: %lu", kind);
    if (!isBound())
        return {};
    // A platform without such a device answers with an error and is passed over. The first one
    // that has a device decides: if its limits can't be read, no later platform is tried.
    for (const cl_platform_id platform : platforms()) {
        Device device;
        device.m_platform = platform;
        if (CL_CALL(clGetDeviceIDs, platform, kind, 1, &device.m_device, nullptr))
            return device.readLimits() ? std::optional(std::move(device)) : std::nullopt;
    }
    return {};
}

bool Device::readLimits()
{
    const auto available = property<cl_bool>(m_device, CL_DEVICE_AVAILABLE);
    const auto compiles = property<cl_bool>(m_device, CL_DEVICE_COMPILER_AVAILABLE);
    if (!available || !compiles)
        return false;
    // Such a device counts as found, but its allocation limit stays 0, and by that
    // OpenCLManager::init declines to build it.
    if (!*available || !*compiles)
        return true;

    const auto allocation = property<cl_ulong>(m_device, CL_DEVICE_MAX_MEM_ALLOC_SIZE);
    const auto group = property<size_t>(m_device, CL_DEVICE_MAX_WORK_GROUP_SIZE);
    const std::vector<size_t> items = workItemSizes(m_device);
    const std::string version = deviceText(m_device, CL_DEVICE_VERSION);
    // The version text begins with "OpenCL" and the number, so the prefix is enough to tell. The
    // kernels are built as version 1.1.
    if (!allocation || !group || items.empty() || version.empty() || version.starts_with("OpenCL 1.0"))
        return false;
    // 268435456 bytes become 268304384; a limit smaller than the deduction becomes 0, not
    // negative.
    m_allocationLimit = std::max(double(*allocation) - 131072, 0.0); // leaves room for the record
    // Only the first dimension matters, as a group lies along a row. A group limit of 1024 with
    // 512 items gives 512, cut to 256.
    m_widestGroup = int(std::clamp<size_t>(std::min(*group, items[0]), 1, 256));
    return true;
}

void Device::describe() const
{
    // These names are consecutive numbers in cl.h, so counting up visits them all.
    for (cl_platform_info name = CL_PLATFORM_PROFILE; name <= CL_PLATFORM_EXTENSIONS; ++name)
        logLine("%s", textOf([&](size_t size, char* text, size_t* needed) {
                          return CL_CALL(clGetPlatformInfo, m_platform, name, size, text, needed);
                      }).c_str());

    const std::vector<size_t> items = workItemSizes(m_device);
    std::string sizes;
    for (const size_t size : items)
        sizes.append(sizes.empty() ? "" : "/").append(std::to_string(size));
    // A query that fails shows as 0 here and doesn't stop the listing.
    const auto bytes = [&](cl_device_info name) { return property<cl_ulong>(m_device, name).value_or(0); };
    logLine("Compute units: %u", property<cl_uint>(m_device, CL_DEVICE_MAX_COMPUTE_UNITS).value_or(0));
    logLine("Max. workitem dimensions: %zu", items.size());
    logLine("Max. workitem sizes: %s", sizes.c_str());
    logLine("Max. workgroup size: %zu", property<size_t>(m_device, CL_DEVICE_MAX_WORK_GROUP_SIZE).value_or(0));
    logLine("Max. memory allocsize: %lu MB", bytes(CL_DEVICE_MAX_MEM_ALLOC_SIZE) >> 20);
    logLine("Global memory: %lu MB", bytes(CL_DEVICE_GLOBAL_MEM_SIZE) >> 20);
    logLine("Constant buffer: %lu KB", bytes(CL_DEVICE_MAX_CONSTANT_BUFFER_SIZE) >> 10);
    logLine("Local memory: %lu KB", bytes(CL_DEVICE_LOCAL_MEM_SIZE) >> 10);
    logLine("Device: %s", deviceText(m_device, CL_DEVICE_NAME).c_str());
    logLine("%s", deviceText(m_device, CL_DEVICE_OPENCL_C_VERSION).c_str());
}

bool Device::build()
{
    const double start = MP_getTime();
    describe();
    // Pairs of name and value, ended by a 0. They tie the context to the platform on which the
    // device was found.
    const cl_context_properties properties[] = {CL_CONTEXT_PLATFORM, cl_context_properties(m_platform), 0};
    m_context = CL_CREATE(clCreateContext, properties, 1, &m_device, nullptr, nullptr);
    if (!m_context)
        return false;
    m_queue = CL_CREATE(clCreateCommandQueue, m_context.get(), m_device, 0); // in order: each step needs the last
    QFile file(":/kernels/MP_calc.cl");
    // A kernel file that can't be opened is logged like a failed OpenCL call, with -1 as its code.
    if (!m_queue || !checkErr(file.open(QIODevice::ReadOnly) ? CL_SUCCESS : -1, "MP_calc.cl"))
        return false;

    logLine("Creating program from source");
    const QByteArray source = file.readAll();
    // QByteArray keeps a zero behind its data, so no length has to be passed below.
    const char* text = source.constData();
    Handle<cl_program> program = CL_CREATE(clCreateProgramWithSource, m_context.get(), 1, &text, nullptr);
    logLine("%g ms - clCreateProgramWithSource", MP_getElapsedSince(start));
    if (!program)
        return false;
    const char options[] = "-cl-std=CL1.1 -cl-mad-enable";
    logLine("call clBuildProgram(%s)", options);
    // Called without CL_CALL, so that a failure can log the build's messages too. With no callback
    // given, the call returns only when the build has ended.
    if (!checkBuildErr(api.clBuildProgram(program.get(), 1, &m_device, options, nullptr, nullptr), "clBuildProgram",
                       m_device, program.get()))
        return false;
    m_program = std::move(program);
    m_version = deviceText(m_device, CL_DEVICE_OPENCL_C_VERSION);
    return true;
}

// The buffer's content is undefined until something is written to it.
Handle<cl_mem> Device::newBuffer(cl_mem_flags access, size_t bytes) const
{
    return CL_CREATE(clCreateBuffer, m_context.get(), access, bytes, nullptr);
}

// The name must be that of a kernel function in the source; else the handle is empty.
Handle<cl_kernel> Device::newKernel(const char* name) const
{
    return CL_CREATE(clCreateKernel, m_program.get(), name);
}

} // namespace opencl
