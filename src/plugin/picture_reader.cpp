/*
 * Moves the picture from the host to the file one piece of a row at a time, so memory stays
 * bounded whatever the width. For each piece, writeRow requests a rectangle, converts the pixels
 * that advance has set, and writes them before the next request. The first error ends both loops
 * and is returned.
 */
#include "plugin/picture_reader.h"

#include "plugin/internal_check.h"
#include "plugin/sample_converter.h"

#include <algorithm>

static int16_t readTile(HostExport& host, const HostRect& tile)
{
    if (!host.advance) {
        if (host.windows && host.windows->warn)
            host.windows->warn("This plug-in requires a host of version 3.0 or later.");
        return PluginParameterError;
    }
    host.request = tile;
    host.firstPlane = 0;
    // The last plane is included, so 3 planes are requested as 0 to 2.
    host.lastPlane = int16_t(host.planes - 1);
    return host.advance();
}

static int16_t writeRow(HostExport& host, int row, IConvertBuffer& converter, HandOverFile& file)
{
    for (int left = 0; left < host.width;) {
        // With 3 planes a piece has up to 10000 pixels; a row of 25000 takes pieces of 10000,
        // 10000 and 5000.
        const int pixels = std::min(converter.chunkPixels(), host.width - left);
        if (const int16_t error = readTile(host, {row, left, row + 1, left + pixels}))
            return error;
        const std::span<const std::byte> bytes = converter.convert(host.pixels, host.rowBytes, pixels);
        if (bytes.empty())
            return PluginParameterError;
        if (const int16_t error = file.writeBytes(bytes))
            return error;
        if (host.isCancelled())
            return PluginCancelled;
        left += pixels;
    }
    return PluginSuccess;
}

int16_t writeImageData(HostExport& host, HandOverFile& file)
{
    check(host.progress && host.isCancelled);
    const std::unique_ptr<IConvertBuffer> converter = createConverter(host);
    // With more than 30000 planes not one pixel fits into a piece, and writeRow would never
    // advance.
    if (!converter || converter->chunkPixels() == 0)
        return PluginParameterError;
    int16_t result = file.writeHeader(host);
    for (int row = 0; row < host.height && result == PluginSuccess; ++row) {
        result = writeRow(host, row, *converter, file);
        host.progress(row, host.height);
    }
    return result;
}
