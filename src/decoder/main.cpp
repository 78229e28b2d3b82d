// Reads one picture file for Lumetra. A damaged file can crash the library that decodes it, or keep it busy for
// ever; then only this program is lost. A file made with care could even take it over: it finds itself locked in.
//
//   lumetra_decoder READING TURNS SECONDS MEGABYTES FILE
//
// Reading and turns are what readPhoto expects; seconds and megabytes are what it may take. The answer goes to
// standard output.

#include "decoder/lock.h"
#include "decoder/reading.h"

#include <algorithm>
#include <cstdarg>
#include <cstdint>
#include <cstdlib>
#include <fstream>
#include <QFile>
#include <sys/resource.h>
#include <tiffio.h>
#include <unistd.h>

// A TIFF may hold more pictures, of any size. Nobody asks for them, but the library would decode one as a
// thumbnail: it calls this function in place of the codec's own, and finds none.
extern "C" int TIFFSetSubDirectory(TIFF*, uint64_t)
{
    return 0;
}

// Only in front of a photo's caption and keywords does the library ask for this. The codec turns such a block in
// fours of bytes when the file has the other byte order, and the library would turn back four times as many as
// there are. Here it is told that nothing is left to turn.
extern "C" int TIFFIsByteSwapped(TIFF* file)
{
    constexpr char mark = 0x1c; // with which each text begins
    uint32_t count = 0;
    char* block = nullptr;
    if (TIFFGetField(file, TIFFTAG_RICHTIFFIPTC, &count, &block) != 1)
        return 0;
    // Some versions of the codec count bytes, others numbers of four.
    const int unit = TIFFDataWidth(TIFFFieldDataType(TIFFFieldWithTag(file, TIFFTAG_RICHTIFFIPTC)));
    const tmsize_t size = tmsize_t(count) * unit;
    if (size >= 4 && block[0] != mark && block[3] == mark)
        TIFFSwabArrayOfLong(reinterpret_cast<uint32_t*>(block), size / 4);
    return 0;
}

static Reading reading; // what this process is there for

// The library doesn't even describe a photo with five or seven channels, as editors write them when something is
// selected. The program reads such pixels itself, and for their description four channels are as good. And it
// copies a colour profile after the codec has freed it: see profileOfTiff().
extern "C" int TIFFGetField(TIFF* file, uint32_t tag, ...)
{
    if (tag == TIFFTAG_ICCPROFILE)
        return 0;
    va_list values, same;
    va_start(values, tag);
    va_copy(same, values);
    const int isThere = TIFFVGetField(file, tag, values);
    if (isThere == 1 && tag == TIFFTAG_SAMPLESPERPIXEL && reading == Reading::Header) {
        auto& channels = *va_arg(same, uint16_t*);
        channels = std::min<uint16_t>(channels, 4);
    }
    va_end(same);
    va_end(values);
    return isThere;
}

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
    close_range(STDERR_FILENO + 1, ~0u, 0); // what the program has open is none of the file's business
    reading = Reading(std::atoi(argv[1]));
    const bool turns = std::atoi(argv[2]) != 0;
    const rlim_t bytes = rlim_t(std::atoi(argv[4])) << 20;
    alarm(unsigned(std::atoi(argv[3]))); // also when nobody waits any more
    limit(RLIMIT_DATA, dataAtStart() + bytes);
    limit(RLIMIT_FSIZE, bytes);
    limit(RLIMIT_CORE, 0);

    // What the library prints must not get between the pixels.
    const int output = dup(STDOUT_FILENO);
    dup2(STDERR_FILENO, STDOUT_FILENO);
    lockIn();
    return writeAnswer(output, readPhoto(QFile::decodeName(argv[5]), reading, turns, double(bytes))) ? 0 : 1;
}
