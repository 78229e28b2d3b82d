// How well covered dust matches what was there: many round pieces of photos are covered as if there were dust on
// them, and compared with the truth. Beside it stands what a click on the nearest free piece would give.
//
//     bench_core_covered_dust [photo.jpg ...]    (the sample photos, unless others are named)

#include "core/pictures/bitmap_conversion.h"
#include "core/pictures/resampling.h"
#include "core/pictures/stencil_search.h"
#include "support/report.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <FreeImage.h>
#include <random>
#include <string>

namespace {

constexpr int shownWidth = 1500; // about as large as the window for dust has it

Picture load(const std::string& path)
{
    FIBITMAP* const bitmap = FreeImage_Load(FIF_JPEG, path.c_str());
    Picture photo{int(FreeImage_GetWidth(bitmap)), int(FreeImage_GetHeight(bitmap)), {}};
    photo.pixels.resize(size_t(photo.width) * size_t(photo.height) * 3);
    convertBitmapToRGB16(photo.width, photo.height, bitmap, photo.pixels.data());
    FreeImage_Unload(bitmap);
    Picture shown{shownWidth, photo.height * shownWidth / photo.width, {}};
    shown.pixels.resize(size_t(shown.width) * size_t(shown.height) * 3);
    resizePicture(photo.width, photo.height, photo.pixels.data(), shown.width, shown.height, shown.pixels.data());
    return shown;
}

// In levels of an 8-bit photo, over the covered circle.
double differenceFromTruth(const Picture& truth, const SStencil& stencil)
{
    Picture covered = truth;
    MP_StencilApply(SStencilList{stencil}, truth.width, truth.height, covered.pixels.data(), truth.pixels.data());
    const auto [x, y] = pixelAt(stencil.dstx, stencil.dsty, truth.width, truth.height);
    const int radius = int(stencil.radius * float(std::min(truth.width, truth.height)));
    double sum = 0, count = 0;
    for (int row = y - radius; row <= y + radius; ++row)
        for (int column = x - radius; column <= x + radius; ++column)
            if (std::hypot(column - x, row - y) <= radius)
                for (size_t i = size_t(row * truth.width + column) * 3, c = 0; c < 3; ++c, ++count)
                    sum += std::abs(covered.pixels[i + c] - truth.pixels[i + c]) / 257.;
    return sum / count;
}

SStencil fromBeside(SStencil stencil, const Picture& picture)
{
    const double way = 2.2 * stencil.radius * std::min(picture.width, picture.height) / picture.width;
    stencil.srcx = stencil.dstx + (stencil.dstx < 0.5 ? way : -way);
    stencil.srcy = stencil.dsty;
    return stencil;
}

} // namespace

int main(int argc, char** argv)
{
    std::vector<std::string> photos(argv + 1, argv + argc);
    if (photos.empty())
        for (const char* const number : {"01", "05", "10"})
            photos.push_back((std::filesystem::path(argv[0]).parent_path() / "samples/fossil_").string() + number +
                             ".jpg");
    constexpr int places = 170; // in each photo
    double allFound = 0, allBeside = 0;
    for (const std::string& path : photos) {
        const Picture photo = load(path);
        const StencilSearch search(photo.width, photo.height, photo.pixels.data());
        std::mt19937 random(1);
        const auto between = [&](double low, double high) { return low + (high - low) * random() / 4294967296.; };
        double found = 0, beside = 0;
        for (int i = 0; i < places; ++i) {
            SStencil stencil{.radius = float(between(0.009, 0.03))};
            stencil.dstx = between(0.05, 0.95);
            stencil.dsty = between(0.05, 0.95);
            beside += differenceFromTruth(photo, fromBeside(stencil, photo)) / places;
            float x, y;
            search.findBestMatch(SStencilList{stencil}, 0, &x, &y);
            stencil.srcx = x;
            stencil.srcy = y;
            found += differenceFromTruth(photo, stencil) / places;
        }
        report("%s: %.3f levels from the truth, from beside it %.3f: %.3f of that\n",
               std::filesystem::path(path).filename().c_str(), found, beside, found / beside);
        allFound += found / double(photos.size());
        allBeside += beside / double(photos.size());
    }
    report("all: %.3f levels, %.3f of those from beside it\n", allFound, allBeside > 0 ? allFound / allBeside : 0);
}
