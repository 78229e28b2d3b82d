#pragma once

// A device that runs kernels: where it is found, what it can hold, and the program with all kernels built for it.

#include "core/opencl/binding.h"

#include <optional>
#include <string>

namespace opencl {

class Device
{
public:
    // The first device of this kind on any platform. None: there is none, it doesn't answer, or it is too old.
    static std::optional<Device> find(cl_device_type kind);

    double allocationLimit() const { return m_allocationLimit; } // in bytes; 0: the device can't be used
    int widestGroup() const { return m_widestGroup; }            // pixels of a row that are worked on together

    bool build(); // all below is there only afterwards
    bool isBuilt() const { return m_program != nullptr; }
    const std::string& version() const { return m_version; } // of its language
    cl_command_queue queue() const { return m_queue.get(); }
    Handle<cl_mem> newBuffer(cl_mem_flags access, size_t bytes) const;
    Handle<cl_kernel> newKernel(const char* name) const;

private:
    bool readLimits();
    void describe() const;

    cl_platform_id m_platform = nullptr;
    cl_device_id m_device = nullptr;
    double m_allocationLimit = 0;
    int m_widestGroup = 1;
    std::string m_version;
    Handle<cl_context> m_context;
    Handle<cl_command_queue> m_queue;
    Handle<cl_program> m_program;
};

} // namespace opencl
