#pragma once

// The host's samples become those of the hand-over file: always three a pixel; whole numbers with 16 bits and the
// high byte first, floats as they are.

#include "plugin/host_interface.h"

#include <memory>
#include <span>

enum class ImageKind { Unknown, Rgb, Grey };
ImageKind classifyImageMode(const HostExport& host);

inline bool hasFloats(const HostExport& host)
{
    return host.depth == 32;
}

// Converts a piece of a row at a time, into memory of a fixed size.
class IConvertBuffer
{
public:
    virtual ~IConvertBuffer() = default;

    virtual int chunkPixels() const = 0; // the longest piece; 0 when a pixel has too many planes
    // The bytes for the file, until the next call. Empty: the source is too short for so many pixels.
    virtual std::span<const std::byte> convert(const void* source, int sourceBytes, int pixels) = 0;
};

std::unique_ptr<IConvertBuffer> createConverter(const HostExport& host); // null for an unknown kind
