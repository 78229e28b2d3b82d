/*
 * Loads the OpenCL library and looks up each listed entry point in a local table, which replaces
 * the shared one only when all were found. A failure halfway leaves the shared table as it was, so
 * a single pointer can tell whether it is bound.
 */
#include "core/opencl/binding.h"

#include "core/log.h"

#include <QLibrary>

namespace opencl {

static bool checkFuncPtr(QFunctionPointer pointer, const char* name)
{
    logLine("%s checkFuncPtr: %s %p", pointer ? "SUCCESS" : "ERROR", name, reinterpret_cast<void*>(pointer));
    return pointer != nullptr;
}

bool bindLibrary()
{
    QLibrary library("OpenCL", 1); // stays loaded; the name without a version comes only with developer packages
    if (!library.load()) {
        logLine("OpenCL library could not be loaded");
        return false;
    }
    logLine("OpenCL library loaded");
    const auto resolve = [&]<typename Function>(Function& function, const char* name) {
        const QFunctionPointer pointer = library.resolve(name);
        // The type comes from the member that is filled, so one lambda serves all signatures.
        function = reinterpret_cast<Function>(pointer);
        return checkFuncPtr(pointer, name);
    };
    EntryPoints found;
// The first missing name ends the function; those after it are neither looked up nor logged.
#define ENTRY(name)                                                                                                \
    if (!resolve(found.name, #name))                                                                               \
        return false;
    OPENCL_ENTRY_POINTS(ENTRY)
#undef ENTRY
    api = found;
    return true;
}

bool isBound()
{
    return api.clFinish != nullptr;
}

bool checkErr(cl_int code, const char* name)
{
    if (code != CL_SUCCESS)
        logLine("ERROR checkErr: %s (%d)", name, code);
    return code == CL_SUCCESS;
}

} // namespace opencl
