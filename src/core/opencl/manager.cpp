// The dispatcher's devices: how they are started, and the picture that one of them holds.

#include "core/dispatcher.h"
#include "core/log.h"
#include "core/opencl/card.h"
#include "core/settings.h"
#include "core/stopwatch.h"

OpenCLManager::OpenCLManager() : m_card(std::make_unique<opencl::Card>()) {}
OpenCLManager::~OpenCLManager() = default;

OpenCLManager* OpenCLManager::instance()
{
    // The language runs this once, even if several threads come first together.
    static OpenCLManager* const manager = new OpenCLManager; // never destroyed: drivers may be gone before it
    return manager;
}

// Both limits go to 0 before the devices do. The new card is empty: a picture that only the old
// one held is lost unless it was fetched before, and pointers from device() end here.
void releaseOpenCLManager()
{
    MP_UI_SetMaxMemAllocSize(MP_CALCMODE_OPENCL_CPU, 0);
    MP_UI_SetMaxMemAllocSize(MP_CALCMODE_OPENCL_GPU, 0);
    OpenCLManager::instance()->m_card = std::make_unique<opencl::Card>();
}

bool OpenCLManager::loadOpenCLLibrary()
{
    return opencl::bindLibrary();
}

// Searches anew and replaces an earlier device together with its build, so init has to follow.
int OpenCLManager::setMaxMemAllocSize(int mode)
{
    std::optional<opencl::Device>& device = m_card->deviceOf(mode);
    device = opencl::Device::find(mode == MP_CALCMODE_OPENCL_GPU ? CL_DEVICE_TYPE_GPU : CL_DEVICE_TYPE_CPU);
    MP_UI_SetMaxMemAllocSize(mode, device ? device->allocationLimit() : 0);
    return device ? 0 : -1;
}

int OpenCLManager::init(int mode)
{
    const double start = MP_getTime();
    logLine("OpenCLManager::init\nInitializing OpenCL: %s", mode == MP_CALCMODE_OPENCL_GPU ? "GPU" : "CPU");
    std::optional<opencl::Device>& device = m_card->deviceOf(mode);
    // The order matters: without a device, or with a limit of 0, nothing is built.
    const bool isBuilt = device && MP_UI_GetMaxMemAllocSize(mode) > 0 && device->build();
    logLine("%d ms - OpenCL Init", int(MP_getElapsedSince(start)));
    return isBuilt ? 0 : -1;
}

const opencl::Device* OpenCLManager::device(int mode) const
{
    const std::optional<opencl::Device>& device = m_card->deviceOf(mode);
    // The mode is checked because deviceOf gives the processor's device for every mode but the
    // graphics one.
    return mode > MP_CALCMODE_CPU && device && device->isBuilt() ? &*device : nullptr;
}

std::string OpenCLManager::deviceVersion() const
{
    // With both built, the graphics device answers.
    for (const int mode : {MP_CALCMODE_OPENCL_GPU, MP_CALCMODE_OPENCL_CPU})
        if (const opencl::Device* built = device(mode))
            return built->version();
    return {};
}

bool OpenCLManager::holdsPicture(const uint16_t* pixels) const
{
    return m_card->holds(pixels);
}

int OpenCLManager::fetchPicture(const uint16_t* pixels)
{
    // The buffer is already the true copy.
    if (!holdsPicture(pixels))
        return MP_SUCCESS;
    opencl::Card::Turn turn(*m_card, pixels, pixels);
    // After an abort the picture is dropped, so fetch finds nothing to download and succeeds; the
    // buffer stays as it was at the upload.
    if (MP_UI_GetAbort())
        turn.held.reset();
    return turn.fetch() ? MP_SUCCESS : MP_OPENCLERROR;
}
