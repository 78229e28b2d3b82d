// Reads one picture file for Lumetra. A damaged file can crash the library that decodes it, or keep it busy for
// ever; then only this program is lost. A file made with care could even take it over: it finds itself locked in.
//
//   lumetra_decoder READING TURNS SECONDS MEGABYTES FILE
//
// Reading and turns are what readPhoto expects; seconds and megabytes are what it may take. The answer goes to
// standard output.

#include "decoder/lock.h"
#include "decoder/reading.h"

#include <cstdint>
#include <cstdlib>
#include <fstream>
#include <QFile>
#include <sys/resource.h>
#include <unistd.h>

// A TIFF may hold more pictures, of any size. Nobody asks for them, but the library would decode one as a
// thumbnail: it calls this function in place of the codec's own, and finds none.
extern "C" int TIFFSetSubDirectory(void*, uint64_t)
{
    return 0;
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
    const auto reading = Reading(std::atoi(argv[1]));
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
