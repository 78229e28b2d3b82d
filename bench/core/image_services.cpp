// What the program does with whole pictures all the time, each as a multiple of copying the same picture in the
// same row bands: these routines are bound by memory, and none should take more than twice the copy.

#include "core/pictures/bitmap_conversion.h"
#include "core/pictures/box_blur.h"
#include "core/pictures/display_rendering.h"
#include "core/pictures/image_statistics.h"
#include "core/pictures/resampling.h"
#include "core/row_bands.h"
#include "core/start_up.h"
#include "core/stopwatch.h"
#include "support/report.h"

#include <algorithm>
#include <cstdlib>
#include <cstring>
#include <FreeImage.h>
#include <functional>
#include <thread>
#include <vector>

int main(int argc, char** argv) // the number of threads; all without it
{
    constexpr int width = 6000, height = 4000;
    MP_UI_Init("", argc > 1 ? std::atoi(argv[1]) : int(std::thread::hardware_concurrency()));
    std::vector<uint16_t> source(size_t(width) * height * 3), copy(source.size());
    for (size_t i = 0; i < source.size(); ++i)
        source[i] = uint16_t(i * 7);

    std::vector<uint32_t> screen(size_t(width) * height);
    FIBITMAP* const bitmap24 = FreeImage_Allocate(width, height, 24);
    FIBITMAP* const bitmap48 = FreeImage_AllocateT(FIT_RGB16, width, height);

    const struct
    {
        const char* name;
        std::function<void()> run;
    } routines[] = {
        {"copy",
         [&] {
             forRows(
                 height,
                 [&](int first, int end) {
                     const size_t row = size_t(width) * 3;
                     std::memcpy(&copy[first * row], &source[first * row], (end - first) * row * 2);
                 },
                 width);
         }},
        {"from 24 bits", [&] { MP_convertBitmap24ToRGB16(width, height, bitmap24, copy.data()); }},
        {"from 48 bits", [&] { MP_convertBitmap48ToRGB16(width, height, bitmap48, copy.data()); }},
        {"minimum and maximum",
         [&] {
             float min, max;
             MP_getMinMaxLuminance(width, height, source.data(), &min, &max);
         }},
        {"mean of all pixels", [&] { MP_getAverageLuminanceFull(width, height, source.data()); }},
        {"half size", [&] { resizePicture(width, height, source.data(), width / 2, height / 2, copy.data()); }},
        {"a tenth of the size",
         [&] { resizePicture(width, height, source.data(), width / 10, height / 10, copy.data()); }},
        {"box blur", [&] { MP_boxBlurRGB16Parallel(40, 1, width, height, copy.data(), copy.data()); }},
        {"to the screen", [&] { MP_UI_convertRGB48ToARGB32(width, height, source.data(), screen.data()); }},
        {"display at 1:1",
         [&] { MP_UI_zoomToARGB(ZoomArea::whole(width, height, width, height), source.data(), screen.data(), 0); }},
    };
    // In turn, so that whatever else the machine does meets all of them.
    std::vector<double> best(std::size(routines), 1e9);
    for (int round = 0; round < 30; ++round)
        for (size_t i = 0; i < best.size(); ++i) {
            const double start = MP_getTime();
            routines[i].run();
            best[i] = std::min(best[i], MP_getElapsedSince(start));
        }
    for (size_t i = 0; i < best.size(); ++i)
        report("%-28s %8.2f ms  %5.2f x copy\n", routines[i].name, best[i], best[i] / best[0]);
}
