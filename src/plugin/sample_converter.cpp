/*
 * Chooses a converter by the host's sample depth and turns each piece of pixels into three
 * channels for the file. 8 and 16 bits both become 16-bit samples with the high byte first, while
 * floats pass unchanged. Each converter owns its two buffers, and the bytes that convert returns
 * lie in one of them, so they must be written before the next call.
 */
#include "plugin/sample_converter.h"

#include "plugin/internal_check.h"

#include <algorithm>
#include <array>
#include <cstring>

ImageKind classifyImageMode(const HostExport& host)
{
    if (host.depth != 8 && host.depth != 16 && host.depth != 32)
        return ImageKind::Unknown;
    if ((host.mode == HostRgb8 || host.mode == HostRgb16 || host.mode == HostRgb32) && host.planes >= 3)
        return ImageKind::Rgb;
    if ((host.mode == HostGrey8 || host.mode == HostGrey16 || host.mode == HostGrey32) && host.planes >= 1)
        return ImageKind::Grey;
    return ImageKind::Unknown;
}

namespace {

using HighByteFirst = std::array<uint8_t, 2>;

// The byte repeated is the value times 257, so 255 becomes exactly 65535.
HighByteFirst convertSample(uint8_t value)
{
    return {value, value};
}

// The host's white is 32768. In whole numbers, both builds give the same bytes.
HighByteFirst convertSample(uint16_t value)
{
    // 16384 gives 32767, the bytes 127 and 255. Values above 32768 count as white, which also
    // keeps the product within 32 bits.
    const uint16_t full = uint16_t(std::min<uint32_t>(value, 32768) * 65535 / 32768);
    return {uint8_t(full >> 8), uint8_t(full)};
}

float convertSample(float value)
{
    return value;
}

template <typename Input> class CConvertBuffer : public IConvertBuffer
{
public:
    // A step of 0 makes all three channels read the same grey sample.
    CConvertBuffer(ImageKind kind, int planes) : m_iPlanes(planes), m_iChannelStep(kind == ImageKind::Rgb ? 1 : 0)
    {
    }

    // Output takes 3 samples a pixel even for grey, input as many as there are planes. The larger
    // number sets the limit: 10000 pixels for 1 plane, 7500 for 4.
    int chunkPixels() const override { return samples / std::max(m_iPlanes, 3); }

    std::span<const std::byte> convert(const void* source, int sourceBytes, int pixels) override
    {
        check(source && pixels >= 1 && pixels <= chunkPixels());
        const int bytes = pixels * m_iPlanes * int(sizeof(Input));
        // An empty result tells the caller that the host's row is shorter than the pixels asked
        // for.
        if (bytes > sourceBytes)
            return {};
        std::memcpy(m_Input.data(), source, size_t(bytes)); // the host's memory need not be aligned
        for (int pixel = 0; pixel < pixels; ++pixel)
            for (int channel = 0; channel < 3; ++channel)
                m_Output[size_t(3 * pixel + channel)] =
                    convertSample(m_Input[size_t(pixel * m_iPlanes + channel * m_iChannelStep)]);
        return std::as_bytes(std::span(m_Output).first(size_t(3 * pixels)));
    }

private:
    static constexpr int samples = 30000;

    const int m_iPlanes, m_iChannelStep;
    std::array<Input, samples> m_Input;
    std::array<decltype(convertSample(Input{})), samples> m_Output;
};

} // namespace

std::unique_ptr<IConvertBuffer> createConverter(const HostExport& host)
{
    const ImageKind kind = classifyImageMode(host);
    if (kind == ImageKind::Unknown)
        return {};
    // Depth alone picks the input type; the mode has only settled grey or colour.
    if (host.depth == 8)
        return std::make_unique<CConvertBuffer<uint8_t>>(kind, host.planes);
    if (host.depth == 16)
        return std::make_unique<CConvertBuffer<uint16_t>>(kind, host.planes);
    return std::make_unique<CConvertBuffer<float>>(kind, host.planes);
}
