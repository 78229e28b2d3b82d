// Ten photos on their way to one sharp picture and its depth map: each step on one thread and on eight, the whole
// road against decoding the photos' files, and the sharpness weights against a plain loop over each window.

#include "core/settings.h"
#include "core/start_up.h"
#include "core/stopwatch.h"
#include "core/value_tables.h"
#include "fusion/alignment/level_map.h"
#include "fusion/alignment/shift_alignment.h"
#include "fusion/alignment/zoom_alignment.h"
#include "fusion/stack.h"
#include "operators/frame/window.h"
#include "support/report.h"

#include <algorithm>
#include <cmath>
#include <FreeImage.h>
#include <functional>

// A synthetic series is put into a Stack, and the steps from alignment to depth map run in order
// on that one object, each using what the earlier ones left there. Every step keeps its best time
// for one thread and for eight, and the times on eight threads are added up and set against
// decoding the same photos from JPEGs in memory. At the end the weights operator is compared with
// a direct loop that does the same sums without shortcuts.
static constexpr int width = 2048, height = 1536;
static constexpr size_t pixels = size_t(width) * height;

// One round is the default because some steps need their input restored before every run; the
// caller then repeats and keeps the minimum itself.
static double timeOf(const std::function<void()>& work, int rounds = 1)
{
    double best = 1e9;
    for (int i = 0; i < rounds; ++i) {
        const double start = MP_getTime();
        work();
        best = std::min(best, MP_getElapsedSince(start));
    }
    return best;
}

// The same settings follow every MP_UI_Init, so that runs differ in nothing but the number of
// threads.
static void useThreads(int threads)
{
    MP_UI_Init("", threads);
    MP_UI_SetTimingLog(0);
    MP_UI_SetFocusStackMode(1);
    MP_UI_CalcZoomTable(1);
}

// ---- Sharpness weights

// What the weights are: the mean contrast of every pixel's window, here without any shortcut.
static void weighPlainly(const uint16_t* photo, uint16_t* map, const Window& window)
{
    std::vector<float> light(pixels), contrast(pixels);
    for (size_t i = 0; i < pixels; ++i)
        light[i] = 0.33333f * float(photo[3 * i] + photo[3 * i + 1] + photo[3 * i + 2]) / 65535;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float sum = 0;
            for (int dy = -1; dy <= 1; ++dy)
                for (int dx = -1; dx <= 1; ++dx) {
                    // Neighbours beyond the border are replaced by the nearest pixel inside.
                    const int row = std::clamp(y + dy, 0, height - 1), column = std::clamp(x + dx, 0, width - 1);
                    const float difference = std::abs(light[row * width + column] - light[y * width + x]);
                    // Corners count once and the direct neighbours twice, 4 * 1 + 4 * 2 = 12,
                    // hence the division below. If all eight differ by 0.25, the contrast is the
                    // root of 0.25 cubed, 0.125. The centre adds nothing, as its difference is 0.
                    sum += (dx && dy ? 1 : 2) * difference * difference * difference;
                }
            contrast[y * width + x] = std::sqrt(sum / 12);
        }
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float sum = 0;
            int count = 0;
            for (int row = std::max(y - window.radius(), 0); row <= std::min(y + window.radius(), height - 1);
                 ++row) {
                const int half = window.halfWidth(row - y);
                const int left = std::max(x - half, 0), right = std::min(x + half, width - 1);
                for (int column = left; column <= right; ++column)
                    sum += contrast[row * width + column];
                // Only samples inside the picture are counted, so the mean doesn't drop towards
                // the borders.
                count += right - left + 1;
            }
            // Maps 0 to 1 onto 1 to 65535, so no weight is ever zero.
            map[y * width + x] = uint16_t(std::clamp(sum / float(count), 0.0f, 1.0f) * 65534 + 1);
        }
}

static void compareWithPlainLoop(Stack& stack)
{
    useThreads(1);
    const auto weigh = [&](float radius) {
        stack.run("MP_calcPixelHDRfocusstackmce", stack.photos[0].data(), stack.weights[0].data(), 6,
                  operatorParams({{radius}, {1}, {0.5f}}));
    };
    MP_Params params = operatorParams({});
    params.cpu_loopstep_mulitplier = std::max(MP_UI_GetSampleRate() * 17.5f, 1.0f);
    // Has to describe the window the operator uses at radius 0.5, or the loops would do different
    // amounts of work. At a quality of 1 the radius is 25 pixels.
    const Window window(int(0.5f * 50 * MP_UI_GetQuality()), params, 0);
    // A ratio near 1 means that the cost hardly depends on the radius; a direct loop would take
    // about four times as long, since the window's area grows with the square.
    const double twice = timeOf([&] { weigh(1); }, 5), fast = timeOf([&] { weigh(0.5f); }, 5);
    // The slow loop is timed once and writes to the second map, which leaves the operator's result
    // in the first alone.
    const double plain = timeOf([&] { weighPlainly(stack.photos[0].data(), stack.weights[1].data(), window); });
    report("weights at full size, one thread: %.0f ms, a plain loop %.0f ms (%.1f times); at twice the radius "
           "%.2f times as long\n",
           fast, plain, plain / fast, twice / fast);
}

// ---- Files

static double decodingTime(const std::vector<Picture>& photos)
{
    std::vector<FIMEMORY*> files;
    for (const Picture& photo : photos) {
        FIBITMAP* const bitmap = FreeImage_Allocate(width, height, 24);
        // FreeImage stores the bottom row first, so the rows are turned over; the shift keeps the
        // upper 8 of 16 bits.
        for (int y = 0; y < height; ++y)
            for (int i = 0; i < 3 * width; ++i)
                FreeImage_GetScanLine(bitmap, height - 1 - y)[i] =
                    uint8_t(photo.pixels[size_t(y) * width * 3 + i] >> 8);
        files.push_back(FreeImage_OpenMemory());
        FreeImage_SaveToMemory(FIF_JPEG, bitmap, files.back(), JPEG_QUALITYSUPERB | JPEG_SUBSAMPLING_444);
        FreeImage_Unload(bitmap);
    }
    const auto decode = [&] {
        for (FIMEMORY* file : files) {
            // Saving and each load leave the position further on, so every decode has to go back
            // to the start.
            FreeImage_SeekMemory(file, 0, SEEK_SET);
            FreeImage_Unload(FreeImage_LoadFromMemory(FIF_JPEG, file));
        }
    };
    const double time = timeOf(decode, 3);
    std::for_each(files.begin(), files.end(), FreeImage_CloseMemory);
    return time;
}

int main()
{
    useThreads(8);
    const SeriesOptions options{.width = width, .height = height};
    const Series series = makeSeries(options);
    Stack stack(width, height);
    for (const Picture& photo : series.photos)
        stack.add(photo.pixels, 0);
    const SeriesFusionData& data = stack.record();
    const int master = options.master();
    std::vector<uint8_t> reference(pixels), scratch(8 * pixels);

    const auto align = [&](int i) {
        const AlignJob job{stack.photos[i].data(), width, height, reference.data(), 1, 0.5f, 0.5f};
        MP_alignShift(job);
        MP_alignZoom(job);
    };
    // The order is part of the measurement: each step needs the results of those before it, and
    // the first two are recognised by their index below. The single photo isn't on the road, as
    // its time is already in the step for all photos.
    const struct
    {
        const char* name;
        std::function<void()> run;
        bool onRoad;
    } steps[] = {
        {"shift and zoom, one photo", [&] { align(0); }, false},
        {"shift and zoom",
         [&] {
             for (int i = 0; i < options.photos; ++i)
                 if (i != master)
                     align(i);
         },
         true},
        {"weights", [&] { stack.weigh(); }, true},
        {"normalised weights", [&] { MP_normalizeWeightMapRows(data, 0, height, 0); }, true},
        {"smooth weights", [&] { stack.smooth(); }, true},
        {"merge", [&] { MP_fuseExposureRows(data, 0, height); }, true},
        {"depth map", [&] { MP_createDepthMapRows(data, 0, height, 0); }, true},
    };

    std::vector<double> times[2];
    for (const int threads : {1, 8}) {
        useThreads(threads);
        std::vector<double>& best = times[threads > 1];
        best.assign(std::size(steps), 1e9);
        for (int round = 0; round < 4; ++round)
            for (size_t i = 0; i < best.size(); ++i) {
                // Restores the unaligned photos and the master's map outside the timing. From the
                // third step on nothing is restored, so the weights are taken from the photos the
                // second step has just aligned.
                if (i < 2) { // photos that lie on the master already are no work
                    for (int k = 0; k < options.photos; ++k)
                        std::copy(series.photos[k].pixels.begin(), series.photos[k].pixels.end(),
                                  stack.photos[k].begin());
                    MP_calcLevelMap(stack.photos[master].data(), reference.data(), width, height);
                    MP_blurLevelMap(2, width, height, reference.data(), scratch.data());
                }
                best[i] = std::min(best[i], timeOf(steps[i].run));
            }
    }
    double road = 0;
    report("\n%-28s one thread     eight\n", "");
    for (size_t i = 0; i < std::size(steps); ++i) {
        report("%-28s %7.1f ms %7.1f ms  %4.1f times as fast\n", steps[i].name, times[0][i], times[1][i],
               times[0][i] / times[1][i]);
        road += steps[i].onRoad ? times[1][i] : 0;
    }
    const double decoding = decodingTime(series.photos);
    report("the whole road on eight threads takes %.0f ms, %.2f times decoding the files on one (%.0f ms)\n", road,
           road / decoding, decoding);
    // Comes last because it switches to one thread and overwrites two of the weight maps.
    compareWithPlainLoop(stack);
}
