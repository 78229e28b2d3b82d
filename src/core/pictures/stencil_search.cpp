/*
 * Chooses where a stencil copies from. Centres too close to a target are masked out, the ring
 * comparison makes a shortlist of the rest, and the place with the least misfit wins, unless the
 * present source may stay and is nearly as good. One search object serves many calls for the same
 * picture; the free function builds one for a single call, on a smaller copy if the quality is
 * below 1. Places are fractions, so they hold for either size.
 */
#include "core/pictures/stencil_search.h"

#include "core/log.h"
#include "core/params.h"
#include "core/pictures/resampling.h"
#include "core/row_bands.h"
#include "core/stopwatch.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr float clearlyBetter = 1.25f; // times as good as the present source

// 1 where a source would touch a target.
Scratch<uint8_t> forbiddenCentres(std::span<const SStencil> stencils, float radius, int width, int height)
{
    Scratch<uint8_t> mask(size_t(width) * size_t(height));
    std::fill_n(mask.data(), mask.size(), 0);
    const float side = float(std::min(width, height));
    for (const SStencil& stencil : stencils) {
        // Both radii and a pixel: 0.025 and 0.05 at a shorter side of 1000 give about 76. The cap
        // keeps the conversion to int in range.
        const float clearance = std::min((radius + stencil.radius) * side + 1, float(width + height));
        if (!isInPicture(stencil.dstx, stencil.dsty) || !(clearance > 0))
            continue;
        const StencilPixel centre = pixelAt(stencil.dstx, stencil.dsty, width, height);
        const int reach = int(clearance);
        for (int y = std::max(centre.y - reach, 0); y <= std::min(centre.y + reach, height - 1); ++y) {
            const float room = clearance * clearance - float(y - centre.y) * float(y - centre.y);
            // The largest whole number below the root, so that a centre exactly at the clearance
            // stays free: clearance 5 at a row distance of 3 leaves room 16 and half 3. No room
            // gives -1, an empty run.
            const int half = int(std::ceil(std::sqrt(std::max(room, 0.f)))) - 1;
            const int first = std::max(centre.x - half, 0), end = std::min(centre.x + half + 1, width);
            if (first < end)
                std::fill_n(&mask[size_t(y) * size_t(width) + size_t(first)], end - first, 1);
        }
    }
    return mask;
}

// Whether the present source lies in the picture and touches no target. It was found in another size, perhaps, so
// that a pixel doesn't count.
bool hasRoom(std::span<const SStencil> stencils, const SStencil& stencil, int reach, int width, int height)
{
    if (!isInPicture(stencil.srcx, stencil.srcy))
        return false;
    const StencilPixel source = pixelAt(stencil.srcx, stencil.srcy, width, height);
    // The whole ring must fit, as for the candidates of the search. The stencil's own target is
    // among those tested below.
    return std::min({source.x, source.y, width - 1 - source.x, height - 1 - source.y}) >= reach &&
           std::ranges::all_of(stencils, [&](const SStencil& other) {
               const double distance =
                   std::hypot((stencil.srcx - other.dstx) * width, (stencil.srcy - other.dsty) * height);
               return distance >= (stencil.radius + other.radius) * float(std::min(width, height)) - 1;
           });
}

} // namespace

// The judgement is built from the planes, so m_Planes has to stay declared before it.
StencilSearch::StencilSearch(int width, int height, const uint16_t* picture)
    : m_Planes(width, height, picture), m_Judgement(m_Planes, picture)
{
}

int StencilSearch::findBestMatch(std::span<const SStencil> stencils, size_t index, float* x, float* y,
                                 bool keepsGood) const
{
    if (!x || !y || index >= stencils.size())
        return MP_ZEROPOINTER;
    const double start = MP_getTime();
    const auto end = [&](int result, double meanError = 1) {
        logLine("%6.2f ms - MP_StencilFindBestMatch - ME: %8.6f", MP_getElapsedSince(start), meanError);
        return result;
    };
    *x = *y = -1;
    const SStencil& stencil = stencils[index];
    const int width = this->width(), height = this->height();
    // Written so that a NaN radius is turned away, too.
    if (!isInPicture(stencil.dstx, stencil.dsty) || !(stencil.radius >= 0 && stencil.radius < 0.5f))
        return end(MP_NOMATCH);
    try {
        const PieceJudgement::Flaw flaw = m_Judgement.flawAt(pixelAt(stencil.dstx, stencil.dsty, width, height),
                                                             stencil.radius * float(std::min(width, height)));
        const std::vector<SimilarPlace> places =
            similarPlaces(flaw.ring, m_Planes, forbiddenCentres(stencils, stencil.radius, width, height));
        std::vector<float> misfits(places.size());
        // Each round writes its own element alone, so the rounds need no lock.
        forEach(int(places.size()), [&](int i) {
            const ptrdiff_t pixel = places[size_t(i)].pixel;
            misfits[size_t(i)] = m_Judgement.misfit(flaw, {int(pixel % width), int(pixel / width)});
        });
        const auto best = std::ranges::min_element(misfits);
        const float byChance = flaw.grain; // by so much do rings differ where there is grain
        // Without places, `best` is the end and mustn't be read, hence the test for empty first.
        // With a least misfit of 0.4 and a grain of 0.1, the present source stays up to 0.6.
        if (keepsGood && hasRoom(stencils, stencil, flaw.ring.reach, width, height) &&
            (places.empty() || m_Judgement.misfit(flaw, pixelAt(stencil.srcx, stencil.srcy, width, height)) <=
                                   clearlyBetter * *best + byChance)) {
            *x = float(stencil.srcx);
            *y = float(stencil.srcy);
            return end(MP_SUCCESS);
        }
        if (places.empty())
            return end(MP_NOMATCH);
        const auto [error, pixel] = places[size_t(best - misfits.begin())];
        *x = (float(pixel % width) + 0.5f) / float(width); // the centre: painting cuts fractions off
        *y = (float(pixel / width) + 0.5f) / float(height);
        // Brings the sum back to a mean per channel in 0..1: each angle has 5 points of 3
        // channels, hence 15.
        return end(MP_SUCCESS, double(error) * ColourPlanes::step / flaw.ring.angles / 65535 / 15);
    } catch (const std::bad_alloc&) {
        return end(MP_OUTOFMEMORY);
    }
}

int MP_StencilFindBestMatch(float quality, std::span<const SStencil> stencils, size_t index, int width, int height,
                            const uint16_t* picture, float* x, float* y)
{
    if (!picture || !x || !y)
        return MP_ZEROPOINTER;
    try {
        if (quality >= 1)
            return StencilSearch(width, height, picture).findBestMatch(stencils, index, x, y);
        float scale = 1;
        // The square of the scale is the share of pixels: quality 0 asks for 0.25 and ends just
        // below scale 0.5, quality 0.5 asks for 0.625.
        while (scale * scale > 0.75f * clamp01(quality) + 0.25f)
            scale *= 0.99f;
        const int w = std::max(int(float(width) * scale), 1), h = std::max(int(float(height) * scale), 1);
        const Scratch<uint16_t> small(size_t(w) * size_t(h) * 3);
        if (resizePicture(width, height, picture, w, h, small.data()) == MP_SUCCESS)
            return StencilSearch(w, h, small.data()).findBestMatch(stencils, index, x, y);
    } catch (const std::bad_alloc&) {
    }
    *x = *y = -1;
    // Also reached when the resizing doesn't succeed.
    return MP_OUTOFMEMORY;
}
