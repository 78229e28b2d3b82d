#include "decoder/file_reading.h"

#include <cstdio>
#include <memory>
#include <QFile>
#include <QtEndian>

namespace {

struct Source
{
    std::FILE* file;
    const bool isBmp; // whose decoder doesn't look whether the pixels have come
    size_t missed = 0;

    static Source& of(fi_handle handle) { return *static_cast<Source*>(handle); }

    static unsigned DLL_CALLCONV read(void* bytes, unsigned size, unsigned count, fi_handle handle)
    {
        constexpr size_t patience = 100, padding = 3; // without which some programs save the last row of a BMP
        Source& source = of(handle);
        const size_t wanted = size_t(size) * count, got = std::fread(bytes, 1, wanted, source.file);
        if (got < wanted)
            source.missed += source.isBmp ? wanted - got : 1;
        if (source.missed > (source.isBmp ? padding : patience))
            throw "Unexpected end of file"; // a plain text is what the decoders throw and catch themselves
        return size > 0 ? unsigned(got / size) : 0;
    }
    static unsigned DLL_CALLCONV write(void*, unsigned, unsigned, fi_handle) { return 0; }
    static int DLL_CALLCONV seek(fi_handle handle, long offset, int origin)
    {
        return std::fseek(of(handle).file, offset, origin);
    }
    static long DLL_CALLCONV tell(fi_handle handle) { return std::ftell(of(handle).file); }
};

struct Closer
{
    void operator()(std::FILE* file) const { std::fclose(file); }
};

// The library knows only the BMP header of 40 bytes. Today's programs write longer ones, which begin in the same
// way. Such a file is returned without the rest of its header; for any other the answer is empty.
QByteArray bmpWithShortHeader(const char* path)
{
    constexpr int pixelOffsetAt = 10, headerAt = 14, compressionAt = 30, shortHeader = 40;
    constexpr quint32 bitFields = 3, maskBytes = 12; // the channels' masks follow the short header
    QFile file(QFile::decodeName(path));
    QByteArray bytes = file.open(QIODevice::ReadOnly) ? file.peek(headerAt + shortHeader) : QByteArray();
    if (bytes.size() < headerAt + shortHeader)
        return {};
    const auto numberAt = [&](int at) { return qFromLittleEndian<quint32>(bytes.constData() + at); };
    const quint32 header = numberAt(headerAt);
    if (header != 52 && header != 56 && header != 108 && header != 124)
        return {};
    const quint32 kept = shortHeader + (numberAt(compressionAt) == bitFields ? maskBytes : 0);
    qToLittleEndian<quint32>(numberAt(pixelOffsetAt) - (header - kept), bytes.data() + pixelOffsetAt);
    qToLittleEndian<quint32>(shortHeader, bytes.data() + headerAt);
    return bytes + file.readAll().remove(headerAt + kept, header - kept).mid(bytes.size());
}

} // namespace

FIBITMAP* decodeFile(FREE_IMAGE_FORMAT format, const char* path, int flags)
{
    QByteArray adapted = format == FIF_BMP ? bmpWithShortHeader(path) : QByteArray();
    const std::unique_ptr<std::FILE, Closer> file(
        adapted.isEmpty() ? std::fopen(path, "rbe") : fmemopen(adapted.data(), size_t(adapted.size()), "rb"));
    if (!file)
        return nullptr;
    Source source{file.get(), format == FIF_BMP};
    FreeImageIO calls = {Source::read, Source::write, Source::seek, Source::tell};
    try {
        return FreeImage_LoadFromHandle(format, &calls, &source, flags);
    } catch (const std::exception& error) {
        FreeImage_OutputMessageProc(format, "%s", error.what());
    } catch (...) {
        FreeImage_OutputMessageProc(format, "Unknown exception");
    }
    return nullptr;
}
