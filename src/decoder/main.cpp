// Decodes one picture file for Lumetra. A damaged file can crash the decoders of the rarer formats, or keep them
// busy for ever; then only this program is lost.
//
//   lumetra_decoder FORMAT FLAGS SECONDS MEGABYTES FILE
//
// Format and flags are the image-file library's numbers; seconds and megabytes are what it may take. To standard
// output go the library's messages and then, if there is one, the bitmap.

#include "decoder/bitmap_stream.h"
#include "decoder/file_reading.h"

#include <cstdlib>
#include <fstream>
#include <QDataStream>
#include <QFile>
#include <QStringList>
#include <sys/resource.h>
#include <unistd.h>

static QStringList messages;

static void limit(int resource, rlim_t most)
{
    const rlimit limits{most, most};
    setrlimit(resource, &limits);
}

// What the program holds before it reads anything: little, but terabytes when it is built with a sanitizer.
static rlim_t dataAtStart()
{
    rlim_t pages = 0;
    std::ifstream sizes("/proc/self/statm");
    for (int field = 0; field < 6; ++field)
        sizes >> pages;
    return pages * rlim_t(sysconf(_SC_PAGESIZE));
}

int main(int argc, char** argv)
{
    if (argc != 6)
        return 2;
    const auto format = FREE_IMAGE_FORMAT(std::atoi(argv[1]));
    const int flags = std::atoi(argv[2]);
    alarm(unsigned(std::atoi(argv[3]))); // also when nobody waits any more
    limit(RLIMIT_DATA, dataAtStart() + (rlim_t(std::atoi(argv[4])) << 20));
    limit(RLIMIT_CORE, 0);

    // What a decoder prints must not get between the pixels.
    QFile output;
    if (!output.open(dup(STDOUT_FILENO), QIODevice::WriteOnly))
        return 1;
    dup2(STDERR_FILENO, STDOUT_FILENO);

    FreeImage_SetOutputMessage([](FREE_IMAGE_FORMAT, const char* text) {
        if (messages.size() < 20)
            messages << QString::fromLocal8Bit(text).trimmed();
    });
    FIBITMAP* const bitmap = decodeFile(format, argv[5], flags);
    QDataStream stream(&output);
    stream << messages;
    if (bitmap)
        writeBitmap(stream, bitmap, !(flags & FIF_LOAD_NOPIXELS) && FreeImage_HasPixels(bitmap));
    FreeImage_Unload(bitmap);
    return output.flush() ? 0 : 1;
}
