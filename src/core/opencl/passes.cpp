/*
 * Runs a kernel over a picture in packs of rows, either on a picture that stays on the device or
 * stripe by stripe with copies in and out. For the first way, upload comes before calculate, which
 * fills a second buffer; takeResult swaps the two, and download fetches what the picture buffer
 * then holds. Both ways go through Kernel, which sends the record, binds the arguments and
 * enqueues the packs. Failures and aborts travel upwards as false.
 */
#include "core/opencl/passes.h"

#include "core/kernel_shape.h"
#include "core/operator_registry.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"

#include <algorithm>
#include <cstring>

// The first step that reaches the radius gives the factor, so the steps must stay sorted; beyond
// 450 it is 32. A radius of 15 gives 96, which a kernel_exponent of 1 keeps and 0 halves to 48.
// With a unit of 8192 that makes 786432 or 393216 pixels.
int MP_getPixelsPerKernelPack(const char* name, const MP_Params* params)
{
    static constexpr struct
    {
        int upToRadius, factor;
    } steps[] = {{2, 128},  {10, 112}, {20, 96},  {30, 88},  {50, 80}, {70, 72},
                 {110, 64}, {150, 56}, {250, 48}, {350, 40}, {450, 36}};
    const int radius = int(float(MP_getKernelRadius(name, params)) * params->unit_kernel_multiplier);
    const auto step = std::ranges::find_if(steps, [=](auto each) { return radius <= each.upToRadius; });
    int factor = step != std::end(steps) ? step->factor : 32;
    if (radius > 2) // a diamond has fewer pixels than a square
        factor = int((params->kernel_exponent + 1) * 0.5f * float(factor));
    if (const int own = MP_getKernelPackFactor(name, params); own > 0)
        factor = own;
    return MP_UI_GetMaxPixelPerKernelPack() * std::clamp(factor, 2, 256);
}

namespace opencl {

namespace {

// Only the fields before depthmapwidth travel to the device, so one that a kernel reads has to
// stand before it.
constexpr size_t recordBytes = offsetof(MP_Params, depthmapwidth);

// Transfers have ended when these return.
bool write(const Device& device, cl_mem buffer, const void* from, size_t bytes)
{
    return CL_CALL(clEnqueueWriteBuffer, device.queue(), buffer, CL_TRUE, 0, bytes, from, 0, nullptr, nullptr);
}
bool read(const Device& device, cl_mem buffer, size_t offset, size_t bytes, void* to)
{
    return CL_CALL(clEnqueueReadBuffer, device.queue(), buffer, CL_TRUE, offset, bytes, to, 0, nullptr, nullptr);
}

// fill(bytes) collects a result, which reaches the destination only when it is whole.
template <typename Fill> bool deliver(uint16_t* dst, size_t bytes, const Fill& fill)
{
    try {
        const Scratch<char> result(bytes);
        if (!fill(result.data()))
            return false;
        std::memcpy(dst, result.data(), bytes);
        return true;
    } catch (const std::bad_alloc&) {
        return false;
    }
}

// The kernel of a pass between two buffers.
class Kernel
{
public:
    // Device, pass and both buffers are only borrowed and must outlive this object. A kernel or
    // record buffer that couldn't be made is noticed in run().
    Kernel(const Device& device, const Pass& pass, cl_mem input, cl_mem output)
        : m_device(device), m_pass(pass), m_input(input), m_output(output), m_kernel(device.newKernel(pass.name)),
          m_record(device.newBuffer(CL_MEM_READ_ONLY, recordBytes))
    {
    }

    // The buffers hold the picture's rows from `top` up to `bottom`; of these it calculates `rows` from `first` on.
    bool run(int top, int bottom, int first, int rows)
    {
        MP_Params record = m_pass.params;
        record.y_offset = top;
        // Kernel rows count from the start of the buffer, hence first - top: a stripe from row 500
        // with a margin of 20 has top 480 and starts at buffer row 20.
        return m_kernel && m_record && write(m_device, m_record.get(), &record, recordBytes) &&
               setArguments(cl_int(record.width), cl_int(bottom - top), m_input, m_output, m_record.get()) &&
               runKernelPacks(first - top, rows);
    }

private:
    template <typename... Values> bool setArguments(Values... values) const
    {
        cl_uint index = 0;
        return (CL_CALL(clSetKernelArg, m_kernel.get(), index++, sizeof values, &values) && ...);
    }

    // A card that also shows the screen must not be kept busy for long. So it gets packs of rows, one at a time:
    // first the columns that fill whole groups, then the rest.
    bool runKernelPacks(int firstRow, int rows)
    {
        const int width = m_pass.params.width, group = std::min(m_device.widestGroup(), width);
        // A width of 1730 with groups of 256 gives 1536 covered columns and a rest of 194, which
        // becomes a single group of that width.
        const int covered = width / group * group, rest = width - covered;
        return runColumns(0, covered, group, firstRow, rows) &&
               (rest == 0 || runColumns(covered, rest, rest, firstRow, rows));
    }

    bool runColumns(int left, int columns, int group, int firstRow, int rows)
    {
        // At least one row, or the loop would not advance when one row exceeds the pack. 786432
        // pixels over 1536 columns make 512 rows.
        const int packRows = std::max(MP_getPixelsPerKernelPack(m_pass.name, &m_pass.params) / columns, 1);
        for (int done = 0; done < rows; done += packRows) {
            const size_t offset[] = {size_t(left), size_t(firstRow + done)};
            const size_t size[] = {size_t(columns), size_t(std::min(packRows, rows - done))};
            const size_t groupSize[] = {size_t(group), 1};
            if (MP_UI_GetAbort() ||
                !CL_CALL(clEnqueueNDRangeKernel, m_device.queue(), m_kernel.get(), 2, offset, size, groupSize, 0,
                         nullptr, nullptr) ||
                !CL_CALL(clFlush, m_device.queue()))
                return false;
            // The pack is already submitted by clFlush, so the host reports while the device
            // calculates; clFinish then keeps the queue from filling up.
            report(size[0] * size[1]);
            if (!CL_CALL(clFinish, m_device.queue()))
                return false;
        }
        return true;
    }

    void report(size_t pixels)
    {
        m_pixelsDone += pixels;
        // A copy, so that the pass keeps its phase while reports less than 100 milliseconds after
        // the last full one carry -1.
        ProgressShare share = m_pass.progress;
        if (MP_getElapsedSince(m_lastReport) >= 100)
            m_lastReport = MP_getTime();
        else
            share.phase = -1;
        share.report(float(double(m_pixelsDone) / m_pass.params.width / m_pass.params.height));
    }

    const Device& m_device;
    const Pass& m_pass;
    const cl_mem m_input, m_output;
    const Handle<cl_kernel> m_kernel;
    const Handle<cl_mem> m_record;
    size_t m_pixelsDone = 0;
    double m_lastReport = MP_getTime();
};

} // namespace

// Only an exact match in size is reused; otherwise the old content is lost. A failed allocation
// leaves null, and the next call tries again.
bool DevicePicture::resize(Slot& slot, size_t bytes) const
{
    if (!slot.buffer || slot.bytes != bytes) {
        slot.buffer.reset(); // there may be no room for both
        slot = {m_device.newBuffer(CL_MEM_READ_WRITE, bytes), bytes};
    }
    return slot.buffer != nullptr;
}

bool DevicePicture::upload(const uint16_t* pixels, size_t bytes)
{
    return resize(m_picture, bytes) && write(m_device, m_picture.buffer.get(), pixels, bytes);
}

bool DevicePicture::calculate(const Pass& pass)
{
    const int height = pass.params.height;
    return m_picture.buffer && m_picture.bytes >= pass.inputBytes(height) &&
           resize(m_result, pass.outputBytes(height)) &&
           Kernel(m_device, pass, m_picture.buffer.get(), m_result.buffer.get()).run(0, height, 0, height);
}

bool DevicePicture::download(uint16_t* pixels) const
{
    return deliver(pixels, m_picture.bytes, [&](char* result) {
        return read(m_device, m_picture.buffer.get(), 0, m_picture.bytes, result);
    });
}

bool calculateInStripes(const Device& device, const Pass& pass, int margin, const uint16_t* src, uint16_t* dst)
{
    const int height = pass.params.height, mostRows = MP_KERNELSTRIPE_HEIGHT + 2 * margin;
    const Handle<cl_mem> input = device.newBuffer(CL_MEM_READ_ONLY, pass.inputBytes(mostRows));
    const Handle<cl_mem> output = device.newBuffer(CL_MEM_WRITE_ONLY, pass.outputBytes(mostRows));
    if (!input || !output)
        return false;
    Kernel kernel(device, pass, input.get(), output.get());
    return deliver(dst, pass.outputBytes(height), [&](char* result) {
        for (int y = 0; y < height; y += MP_KERNELSTRIPE_HEIGHT) {
            const int rows = std::min(MP_KERNELSTRIPE_HEIGHT, height - y);
            // Margins end at the picture's edges. With a height of 1200 and a margin of 20, the
            // stripes hold rows 0 to 520, 480 to 1020 and 980 to 1200, and calculate 500, 500 and
            // 200 of them.
            const int top = std::max(y - margin, 0), bottom = std::min(y + rows + margin, height);
            // src counts 16-bit values, hence half the bytes. Reading skips y - top rows of the
            // output, which are the upper margin.
            if (!write(device, input.get(), src + pass.inputBytes(top) / 2, pass.inputBytes(bottom - top)) ||
                !kernel.run(top, bottom, y, rows) ||
                !read(device, output.get(), pass.outputBytes(y - top), pass.outputBytes(rows),
                      result + pass.outputBytes(y)))
                return false;
            pass.progress.report(float(y + rows) / float(height));
        }
        return true;
    });
}

} // namespace opencl
