#include "decoder/file_reading.h"

#include <cstdio>
#include <memory>

namespace {

struct Source
{
    std::FILE* file;
    int shortReads = 0;

    static Source& of(fi_handle handle) { return *static_cast<Source*>(handle); }

    static unsigned DLL_CALLCONV read(void* bytes, unsigned size, unsigned count, fi_handle handle)
    {
        constexpr int patience = 100;
        const size_t got = std::fread(bytes, size, count, of(handle).file);
        if (got < count && size > 0 && ++of(handle).shortReads > patience)
            throw "Unexpected end of file"; // a plain text is what the decoders throw and catch themselves
        return unsigned(got);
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

} // namespace

FIBITMAP* decodeFile(FREE_IMAGE_FORMAT format, const char* path, int flags)
{
    const std::unique_ptr<std::FILE, Closer> file(std::fopen(path, "rbe"));
    if (!file)
        return nullptr;
    Source source{file.get()};
    FreeImageIO calls = {Source::read, Source::write, Source::seek, Source::tell};
    try {
        return FreeImage_LoadFromHandle(format, &calls, &source, flags);
    } catch (...) {
        return nullptr;
    }
}
