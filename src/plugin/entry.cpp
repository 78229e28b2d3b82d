// The host's calls. All the work of an export is done in the one that starts it.

#include "plugin/about_dialog.h"
#include "plugin/internal_check.h"
#include "plugin/picture_reader.h"
#include "plugin/program_start.h"
#include "plugin/sample_converter.h"

#include <algorithm>
#include <cstdlib>
#include <new>

namespace {

// The state of one export, in memory that the host keeps between the calls. File and converter end with the call
// that made them, on every way out.
struct SPluginGlobals
{
    int16_t* result;
    HostExport* record;
};

// For a host that manages no memory
constexpr HostMemory plainMemory = {[](size_t bytes) { return std::calloc(1, bytes); },
                                    [](void* handle) { return handle; }, [](void*) {}, std::free};

// Locked; null without memory.
SPluginGlobals* acquireGlobals(int16_t* result, HostExport* record, const HostMemory& memory, intptr_t* cell)
{
    check(memory.create && memory.lock && memory.unlock && memory.dispose);
    void* const handle = *cell ? reinterpret_cast<void*>(*cell) : memory.create(sizeof(SPluginGlobals));
    void* const block = handle ? memory.lock(handle) : nullptr;
    if (!block) {
        if (handle && !*cell)
            memory.dispose(handle);
        return nullptr;
    }
    *cell = reinterpret_cast<intptr_t>(handle);
    *result = PluginSuccess;
    return new (block) SPluginGlobals{result, record};
}

// The host hears of the first failure. True when this step succeeded.
bool keepFirstError(SPluginGlobals& globals, int16_t code)
{
    if (*globals.result == PluginSuccess)
        *globals.result = code;
    return code == PluginSuccess;
}

// The host then offers no more pixels.
void clearRequestRect(SPluginGlobals& globals)
{
    globals.record->request = {};
}

int16_t checkHostSupport(const HostExport& host)
{
    if (host.hostHasWideCoordinates != 1)
        return PluginParameterError;
    return classifyImageMode(host) == ImageKind::Unknown ? PluginUnsupportedMode : PluginSuccess;
}

void doPrepare(SPluginGlobals& globals)
{
    HostExport& host = *globals.record;
    if (!keepFirstError(globals, checkHostSupport(host)))
        return;
    host.mostBytes = std::min(host.mostBytes, 524288);
    host.pluginUsesWideCoordinates = 1;
}

void doStart(SPluginGlobals& globals)
{
    HostExport& host = *globals.record;
    const bool hasPicture = host.width >= 1 && host.height >= 1 && classifyImageMode(host) != ImageKind::Unknown;
    HandOverFile file;
    if (keepFirstError(globals, hasPicture ? file.open(host) : int16_t(PluginParameterError))) {
        const bool isWritten = keepFirstError(globals, writeImageData(host, file));
        if (keepFirstError(globals, file.close()) && isWritten)
            keepFirstError(globals, launchMainProgram(file.path()));
    }
    clearRequestRect(globals);
}

void doContinue(SPluginGlobals& globals)
{
    clearRequestRect(globals);
    keepFirstError(globals, PluginParameterError);
}

// No exception may pass into the host.
template <typename Work> bool guarded(int16_t* result, const Work& work)
{
    try {
        work();
        return true;
    } catch (const std::bad_alloc&) {
        *result = PluginOutOfMemory;
    } catch (...) {
        *result = PluginInternalError;
    }
    return false;
}

void dispatchSelector(int16_t selector, HostExport* record, intptr_t* cell, int16_t* result)
{
    const HostMemory& memory = record->memory ? *record->memory : plainMemory;
    SPluginGlobals* const globals = acquireGlobals(result, record, memory, cell);
    if (!globals)
        throw std::bad_alloc();
    const bool hasEnded = guarded(result, [&] {
        if (selector == SelectPrepare)
            doPrepare(*globals);
        else if (selector == SelectStart)
            doStart(*globals);
        else if (selector == SelectContinue)
            doContinue(*globals);
    });
    if (!hasEnded)
        clearRequestRect(*globals);
    memory.unlock(reinterpret_cast<void*>(*cell));
}

} // namespace

void PluginMain(int16_t selector, void* record, intptr_t* cell, int16_t* result)
{
    if (!record || !cell || !result)
        return;
    guarded(result, [&] {
        if (selector == SelectAbout)
            *result = doAbout(*static_cast<HostAbout*>(record));
        else
            dispatchSelector(selector, static_cast<HostExport*>(record), cell, result);
    });
}
