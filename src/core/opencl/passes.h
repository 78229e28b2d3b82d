#pragma once

// How a kernel goes over a picture: over all of it at once, which lets the picture stay on the device for the next
// kernel, or in stripes where it is too large for that. Whatever fails leaves the host's memory as it was.

#include "core/opencl/device.h"
#include "core/params.h"
#include "core/progress_share.h"

constexpr int MP_KERNELSTRIPE_HEIGHT = 500;

// How many pixels a device gets at once: the wider the neighbourhood, the fewer.
int MP_getPixelsPerKernelPack(const char* name, const MP_Params* params);

namespace opencl {

// An operator with its completed record, which also tells the size of the picture.
struct Pass
{
    const char* name;
    const MP_Params& params;
    int bppIn, bppOut;
    ProgressShare progress;

    size_t inputBytes(int rows) const { return size_t(params.width) * rows * bppIn; }
    size_t outputBytes(int rows) const { return size_t(params.width) * rows * bppOut; }
};

// A picture on a device, and room for what the next kernel makes of it. False: the device has failed.
class DevicePicture
{
public:
    explicit DevicePicture(const Device& device) : m_device(device) {}
    const Device& device() const { return m_device; }

    bool upload(const uint16_t* pixels, size_t bytes);
    bool calculate(const Pass& pass); // the picture stays as it is, until:
    void takeResult() { std::swap(m_picture, m_result); }
    bool download(uint16_t* pixels) const;

private:
    struct Slot
    {
        Handle<cl_mem> buffer;
        size_t bytes = 0;
    };
    bool resize(Slot& slot, size_t bytes) const;

    const Device& m_device;
    Slot m_picture, m_result;
};

// `margin` rows above and below each stripe go along with it.
bool calculateInStripes(const Device& device, const Pass& pass, int margin, const uint16_t* src, uint16_t* dst);

} // namespace opencl
