// How well covered dust matches what was there: many round pieces of photos are covered as if there were dust on
// them, and compared with the truth. Beside it stands what a click on the nearest free piece would give.
//
// The difference from the truth alone rewards blur: a smooth piece lies nearer to unknown grain than other grain
// does. So it also counts the patches that would show as smooth blots.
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

constexpr double texture = 2;  // levels: there is texture where the surroundings have more grain
constexpr double smooth = 0.6; // of their grain: a patch with less shows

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

Picture coveredWith(const SStencil& stencil, const Picture& truth)
{
    Picture covered = truth;
    MP_StencilApply(SStencilList{stencil}, truth.width, truth.height, covered.pixels.data(), truth.pixels.data());
    return covered;
}

// For the pixels at a distance of from..to radii from the target.
template <typename Work>
void forPixels(const Picture& picture, const SStencil& stencil, double from, double to, const Work& work)
{
    const auto [x, y] = pixelAt(stencil.dstx, stencil.dsty, picture.width, picture.height);
    const int radius = int(stencil.radius * float(std::min(picture.width, picture.height)));
    const int reach = int(to * radius);
    for (int row = std::max(y - reach, 1); row <= std::min(y + reach, picture.height - 2); ++row)
        for (int column = std::max(x - reach, 1); column <= std::min(x + reach, picture.width - 2); ++column)
            if (const double far = std::hypot(column - x, row - y) / radius; far >= from && far <= to)
                work(size_t(row * picture.width + column) * 3);
}

// In levels of an 8-bit photo, as all that follows
double differenceFromTruth(const Picture& truth, const SStencil& stencil, const Picture& covered)
{
    double sum = 0, count = 0;
    forPixels(truth, stencil, 0, 1, [&](size_t pixel) {
        for (size_t i = pixel; i < pixel + 3; ++i, ++count)
            sum += std::abs(covered.pixels[i] - truth.pixels[i]) / 257.;
    });
    return sum / count;
}

// By how much a pixel differs from the four around it.
double grain(const Picture& picture, const SStencil& stencil, double from, double to)
{
    double sum = 0, count = 0;
    forPixels(picture, stencil, from, to, [&](size_t pixel) {
        const uint16_t* const green = &picture.pixels[pixel + 1];
        const ptrdiff_t row = ptrdiff_t(picture.width) * 3;
        sum += std::abs(green[0] - (green[-3] + green[3] + green[-row] + green[row]) / 4.) / 257;
        ++count;
    });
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
    int allTextured = 0, allBlots = 0;
    for (const std::string& path : photos) {
        const Picture photo = load(path);
        const StencilSearch search(photo.width, photo.height, photo.pixels.data());
        std::mt19937 random(1);
        const auto between = [&](double low, double high) { return low + (high - low) * random() / 4294967296.; };
        double found = 0, beside = 0;
        int textured = 0, blots = 0;
        for (int i = 0; i < places; ++i) {
            SStencil stencil{.radius = float(between(0.009, 0.03))};
            stencil.dstx = between(0.05, 0.95);
            stencil.dsty = between(0.05, 0.95);
            const SStencil nextToIt = fromBeside(stencil, photo);
            beside += differenceFromTruth(photo, stencil, coveredWith(nextToIt, photo)) / places;
            float x, y;
            search.findBestMatch(SStencilList{stencil}, 0, &x, &y);
            stencil.srcx = x;
            stencil.srcy = y;
            const Picture covered = coveredWith(stencil, photo);
            found += differenceFromTruth(photo, stencil, covered) / places;
            if (const double around = grain(photo, stencil, 1, 1.5); around > texture) {
                ++textured;
                blots += grain(covered, stencil, 0, 1) < smooth * around;
            }
        }
        report(
            "%s: %.3f levels from the truth, from beside it %.3f: %.3f of that; %d of %d in texture are smooth\n",
            std::filesystem::path(path).filename().c_str(), found, beside, found / beside, blots, textured);
        allTextured += textured;
        allBlots += blots;
        allFound += found / double(photos.size());
        allBeside += beside / double(photos.size());
    }
    report("all: %.3f levels, %.3f of those from beside it; %.1f %% of %d in texture are smooth\n", allFound,
           allBeside > 0 ? allFound / allBeside : 0, 100. * allBlots / std::max(allTextured, 1), allTextured);
}
