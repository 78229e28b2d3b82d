#include "core/pictures/stencil_retouch.h"

#include "core/colour.h"
#include "core/log.h"
#include "core/params.h"
#include "core/pictures/box_blur.h"
#include "core/pictures/resampling.h"
#include "core/row_bands.h"
#include "core/stopwatch.h"
#include "core/vectorised.h"

#include <algorithm>
#include <array>
#include <atomic>
#include <cmath>
#include <map>
#include <mutex>
#include <numbers>

namespace {

struct Pixel
{
    int x, y;
};

bool isInPicture(double x, double y)
{
    return x >= 0 && x <= 1 && y >= 0 && y <= 1;
}

Pixel pixelAt(double x, double y, int width, int height)
{
    return {int(float(width) * float(x)), int(float(height) * float(y))};
}

// --- Painting ---
//
// A source is chosen in one look, and other looks light the two places differently. So the copied piece takes on
// the light of its new surroundings.

// By how much the light on the target differs from that on the source: in the middle, and with each pixel to the
// right and downwards.
struct LightChange
{
    Colour middle{}, right{}, down{};
    Colour at(ptrdiff_t dx, ptrdiff_t dy) const { return middle + right * float(dx) + down * float(dy); }
};

struct CopiedPiece
{
    int width, height; // of the pictures
    float radius;
    Pixel to, from;
    uint16_t* target;
    const uint16_t* source;

    // work(dx, dy, target pixel, source pixel) for each offset at which both lie in the picture. False: some don't.
    template <typename Work> bool forOffsets(float farthest, const Work& work) const
    {
        const int reach = int(std::min(farthest, float(std::max(width, height))));
        const int left = -std::min({reach, to.x, from.x}),
                  right = std::min(reach, width - 1 - std::max(to.x, from.x));
        const int top = -std::min({reach, to.y, from.y}),
                  bottom = std::min(reach, height - 1 - std::max(to.y, from.y));
        for (ptrdiff_t dy = top; dy <= bottom; ++dy)
            for (ptrdiff_t dx = left; dx <= right; ++dx)
                work(dx, dy, target + ((to.y + dy) * width + to.x + dx) * 3,
                     source + ((from.y + dy) * width + from.x + dx) * 3);
        return right - left == 2 * reach && bottom - top == 2 * reach;
    }

    // Compares the pixels along the two circles, as the search does.
    LightChange lightChange() const
    {
        LightChange light;
        float count = 0, squares = 0;
        const float inside = 0.95f * radius, outside = 1.05f * radius + 1;
        const bool isWhole =
            forOffsets(outside, [&](auto dx, auto dy, const uint16_t* there, const uint16_t* here) {
                const float distance = float(dx * dx + dy * dy);
                if (distance < inside * inside || distance >= outside * outside)
                    return;
                const Colour change = colourOf(there) - colourOf(here);
                light.middle += change;
                light.right += change * float(dx);
                light.down += change * float(dy);
                squares += distance / 2;
                ++count;
            });
        light.middle *= 1 / std::max(count, 1.f);
        for (Colour* const slope : {&light.right, &light.down})
            *slope *= isWhole ? 1 / squares : 0; // a part of the ring doesn't tell a slope from a step
        return light;
    }

    void paint() const
    {
        const LightChange light = lightChange();
        forOffsets(radius, [&](auto dx, auto dy, uint16_t* covered, const uint16_t* cover) {
            const float outwards = float(dx * dx + dy * dy) / (radius * radius);
            if (outwards >= 1)
                return;
            const int weight = int((1 - outwards * outwards * outwards) * 4096);
            const Colour lit = colourOf(cover) + light.at(dx, dy);
            const int piece[] = {toChannel(lit.r), toChannel(lit.g), toChannel(lit.b)};
            for (int c = 0; c < 3; ++c)
                covered[c] = uint16_t((piece[c] * weight + covered[c] * (4096 - weight)) >> 12);
        });
    }
};

// --- The search ---
//
// What lies inside the target is the flaw, so only a thin ring around it is compared with the same ring around
// every other pixel. Neighbouring candidates are compared side by side, and left as soon as all of them differ more
// than the best so far.

constexpr int lanes = 128;         // candidates side by side
constexpr size_t roundSamples = 8; // between two looks at the best
constexpr uint64_t ruledOut = uint64_t(1) << 62;

struct Sample
{
    ptrdiff_t offset;               // from the centre, within a plane
    std::array<uint16_t, 3> colour; // what the target has there
    uint32_t weight;                // how many of the ring's points fall on this pixel
};

struct Ring
{
    std::vector<Sample> samples; // those that lie in the picture at the target
    int angles, reach;
};

Ring ringAround(Pixel centre, float radius, int width, int height, const uint16_t* planes)
{
    constexpr float pi = std::numbers::pi_v<float>;
    const float steps = std::max(1.f, radius * (pi / 2));
    Ring ring{{}, int(steps), int(1.05f * radius)};
    const auto isInside = [&](Pixel p) { return p.x >= 0 && p.x < width && p.y >= 0 && p.y < height; };
    std::map<ptrdiff_t, uint32_t> weights; // by pixel
    for (int k = 0; k < ring.angles; ++k) {
        const float angle = float(k) / steps * (2 * pi);
        for (int inwards = 0; inwards < 5; ++inwards) {
            const float r = 0.25f * (0.95f * radius * float(inwards) + 1.05f * radius * float(4 - inwards));
            const Pixel p{centre.x + int(r * std::sin(angle)), centre.y + int(r * std::cos(angle))};
            if (!isInside(p))
                break;
            ++weights[ptrdiff_t(p.y) * width + p.x];
        }
    }
    const ptrdiff_t plane = ptrdiff_t(width) * height, middle = ptrdiff_t(centre.y) * width + centre.x;
    for (const auto& [at, weight] : weights)
        ring.samples.push_back({at - middle, {planes[at], planes[plane + at], planes[2 * plane + at]}, weight});

    // Weighty samples from all around the ring first: they tell soonest that a candidate is no good.
    std::ranges::sort(ring.samples, {}, [](const Sample& sample) {
        return std::pair(-int(sample.weight), uint32_t(sample.offset) * 2654435761u);
    });
    return ring;
}

// 1 where a source would touch a target.
Scratch<uint8_t> forbiddenCentres(std::span<const SStencil> stencils, float radius, int width, int height)
{
    Scratch<uint8_t> mask(size_t(width) * size_t(height));
    std::fill_n(mask.data(), mask.size(), 0);
    const float side = float(std::min(width, height));
    for (const SStencil& stencil : stencils) {
        const float clearance = std::min((radius + stencil.radius + 1 / side) * side, float(width + height));
        if (!isInPicture(stencil.dstx, stencil.dsty) || !(clearance > 0))
            continue;
        const Pixel centre = pixelAt(stencil.dstx, stencil.dsty, width, height);
        const int reach = int(clearance);
        for (int y = std::max(centre.y - reach, 0); y <= std::min(centre.y + reach, height - 1); ++y) {
            const float room = clearance * clearance - float(y - centre.y) * float(y - centre.y);
            int half = int(std::sqrt(std::max(room, 0.f)));
            if (float(half) * float(half) >= room)
                --half;
            const int first = std::max(centre.x - half, 0), end = std::min(centre.x + half + 1, width);
            if (first < end)
                std::fill_n(&mask[size_t(y) * size_t(width) + size_t(first)], end - first, 1);
        }
    }
    return mask;
}

// A smooth place differs less from grain than other grain does, and yet would show in it. So 1 where there is less
// than half the grain that the ring around the target has.
Scratch<uint8_t> smoothCentres(const Ring& ring, Pixel target, int width, int height, const uint16_t* grain)
{
    const size_t pixels = size_t(width) * size_t(height);
    std::vector<uint16_t> around{0};
    for (const Sample& sample : ring.samples)
        around.push_back(grain[ptrdiff_t(target.y) * width + target.x + sample.offset]);
    const auto median = around.begin() + ptrdiff_t(around.size() / 2); // a single hair is no grain
    std::ranges::nth_element(around, median);
    const int usual = *median;

    const Scratch<uint16_t> limited(pixels), means(pixels);
    forEachPixel(width, height, [&](size_t i) { limited[i] = uint16_t(std::min<int>(grain[i], 2 * usual)); });
    if (MP_boxBlurPlaneU16Parallel(std::max(ring.reach, 1), 1, width, height, limited.data(), means.data()) !=
        MP_SUCCESS)
        throw std::bad_alloc();
    Scratch<uint8_t> mask(pixels);
    forEachPixel(width, height, [&](size_t i) { mask[i] = means[i] < usual / 2; });
    return mask;
}

// For the candidates whose red values begin at `red`. (A function of its own: inside the loop over the samples the
// compiler would merge rounds of it, and give up the vectors.)
VECTORISED void addDifferences(uint32_t* __restrict sums, const uint16_t* red, ptrdiff_t plane,
                               const Sample& sample)
{
    const auto apart = [](uint16_t a, uint16_t b) {
        const uint16_t high = a > b ? a : b, low = a < b ? a : b;
        return uint32_t(uint16_t(high - low));
    };
    const uint16_t *const r = red + sample.offset, *const g = r + plane, *const b = g + plane;
    const auto [targetR, targetG, targetB] = sample.colour;
    for (int i = 0; i < lanes; ++i)
        sums[i] += sample.weight * (apart(r[i], targetR) + apart(g[i], targetG) + apart(b[i], targetB));
}

// True: one of the errors is still within the bound.
VECTORISED bool addRound(uint64_t* __restrict errors, const uint32_t* sums, uint64_t bound)
{
    uint64_t within = 0;
    for (int i = 0; i < lanes; ++i) {
        errors[i] += sums[i];
        within |= errors[i] - bound - 1; // the top bit tells
    }
    return within >> 63;
}

// The smallest error, and among equals the first pixel: the same whichever thread comes first.
class BestMatch
{
public:
    uint64_t error() const { return m_Error.load(std::memory_order_relaxed); }
    ptrdiff_t pixel() const { return m_Pixel; } // -1: none

    void offer(uint64_t error, ptrdiff_t pixel)
    {
        const std::lock_guard lock(m_Mutex);
        if (std::pair(error, pixel) < std::pair(this->error(), m_Pixel)) {
            m_Error = error;
            m_Pixel = pixel;
        }
    }

private:
    std::atomic<uint64_t> m_Error = ruledOut - 1;
    ptrdiff_t m_Pixel = -1;
    std::mutex m_Mutex;
};

// Tries `count` pixels from `first` on, at most as many as there are lanes.
void tryCandidates(const Ring& ring, const uint16_t* planes, const Scratch<uint8_t>& forbidden, ptrdiff_t first,
                   int count, BestMatch& best)
{
    uint64_t errors[lanes];
    const uint8_t* const isForbidden = forbidden.data() + first;
    for (int i = 0; i < count; ++i)
        errors[i] = isForbidden[i] * ruledOut;
    std::fill(errors + count, errors + lanes, ruledOut);
    for (size_t done = 0; done < ring.samples.size();) {
        alignas(32) uint32_t sums[lanes] = {};
        for (const size_t end = std::min(done + roundSamples, ring.samples.size()); done < end; ++done)
            addDifferences(sums, planes + first, ptrdiff_t(forbidden.size()), ring.samples[done]);
        if (!addRound(errors, sums, best.error()))
            return;
    }
    const uint64_t* const least = std::min_element(errors, errors + count);
    best.offer(*least, first + (least - errors));
}

// Of the candidate whose red value is at `red`, when it has taken on the light of the target, as it will be
// painted.
uint64_t errorInOtherLight(const Ring& ring, const uint16_t* red, ptrdiff_t plane)
{
    uint64_t error = 0;
    for (size_t c = 0; c < 3; ++c) {
        const auto difference = [&](const Sample& sample) {
            return int64_t(sample.colour[c]) - red[ptrdiff_t(c) * plane + sample.offset];
        };
        int64_t light = 0, count = 0;
        for (const Sample& sample : ring.samples) {
            light += sample.weight * difference(sample);
            count += sample.weight;
        }
        light /= std::max<int64_t>(count, 1);
        for (const Sample& sample : ring.samples)
            error += sample.weight * uint64_t(std::abs(difference(sample) - light));
    }
    return error;
}

} // namespace

void MP_StencilApply(std::span<const SStencil> stencils, int width, int height, uint16_t* target,
                     const uint16_t* source)
{
    if (!target || !source)
        return;
    for (const SStencil& stencil : stencils) {
        const float radius = stencil.radius * float(std::min(width, height));
        if (radius > -1 && isInPicture(stencil.dstx, stencil.dsty) && isInPicture(stencil.srcx, stencil.srcy))
            CopiedPiece{width,
                        height,
                        std::max(radius, 0.001f),
                        pixelAt(stencil.dstx, stencil.dsty, width, height),
                        pixelAt(stencil.srcx, stencil.srcy, width, height),
                        target,
                        source}
                .paint();
    }
}

StencilSearch::StencilSearch(int width, int height, const uint16_t* picture)
    : m_iWidth(width), m_iHeight(height), m_Planes(size_t(width) * size_t(height) * 3 + lanes),
      m_Grain(size_t(width) * size_t(height))
{
    const size_t plane = size_t(width) * size_t(height);
    uint16_t* const planes = m_Planes.data();
    forEachPixel(width, height, [&](size_t i) {
        for (size_t c = 0; c < 3; ++c)
            planes[c * plane + i] = picture[3 * i + c];
    });
    std::fill_n(planes + 3 * plane, lanes, 0); // for the idle lanes of the last row

    constexpr int grainReach = 4; // pixels
    const uint16_t* const green = planes + plane;
    const Scratch<uint16_t> means(plane);
    if (MP_boxBlurPlaneU16Parallel(grainReach, 1, width, height, green, means.data()) != MP_SUCCESS)
        throw std::bad_alloc();
    forEachPixel(width, height, [&](size_t i) { m_Grain[i] = uint16_t(std::abs(green[i] - means[i])); });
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
    const int width = m_iWidth, height = m_iHeight;
    if (!isInPicture(stencil.dstx, stencil.dsty) || !(stencil.radius >= 0 && stencil.radius < 0.5f))
        return end(MP_NOMATCH);
    try {
        const Pixel target = pixelAt(stencil.dstx, stencil.dsty, width, height);
        const Ring ring =
            ringAround(target, stencil.radius * float(std::min(width, height)), width, height, m_Planes.data());
        const Scratch<uint8_t> smooth = smoothCentres(ring, target, width, height, m_Grain.data());
        const int right = width - ring.reach;
        BestMatch best;

        const Pixel present = pixelAt(stencil.srcx, stencil.srcy, width, height);
        const ptrdiff_t presentPixel = ptrdiff_t(present.y) * width + present.x;
        if (keepsGood && std::min(present.x, present.y) >= ring.reach && present.x < right &&
            present.y < height - ring.reach) {
            const float rounding = 2 / float(std::min(width, height)); // it was found in another size, perhaps
            if (!forbiddenCentres(stencils, stencil.radius - rounding, width, height)[size_t(presentPixel)])
                best.offer(errorInOtherLight(ring, m_Planes.data() + presentPixel, ptrdiff_t(smooth.size())) / 2,
                           presentPixel); // which only a much better place beats
        }

        const auto search = [&](const Scratch<uint8_t>& forbidden) {
            for (const bool isSurvey : {true, false}) // every 16th row first, for a best that is hard to beat
                forRows(std::max(height - 2 * ring.reach, 0), [&](int first, int last) {
                    for (int row = first; row < last; ++row)
                        if ((row % 16 == 0) == isSurvey)
                            for (int left = ring.reach; left < right; left += lanes)
                                tryCandidates(ring, m_Planes.data(), forbidden,
                                              ptrdiff_t(row + ring.reach) * width + left,
                                              std::min(lanes, right - left), best);
                });
        };
        const Scratch<uint8_t> forbidden = forbiddenCentres(stencils, stencil.radius, width, height);
        forEachPixel(width, height, [&](size_t i) { smooth[i] |= forbidden[i]; });
        search(smooth);
        if (best.pixel() < 0)
            search(forbidden); // there is no other grain
        if (best.pixel() < 0)
            return end(MP_NOMATCH);
        if (keepsGood && best.pixel() == presentPixel) {
            *x = float(stencil.srcx);
            *y = float(stencil.srcy);
            return end(MP_SUCCESS);
        }
        *x = (float(best.pixel() % width) + 0.5f) / float(width); // the centre: painting cuts fractions off
        *y = (float(best.pixel() / width) + 0.5f) / float(height);
        return end(MP_SUCCESS, double(best.error()) / ring.angles / 65535 / 15);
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
        while (scale * scale > 0.75f * clamp01(quality) + 0.25f)
            scale *= 0.99f;
        const int w = std::max(int(float(width) * scale), 1), h = std::max(int(float(height) * scale), 1);
        const Scratch<uint16_t> small(size_t(w) * size_t(h) * 3);
        if (resizePicture(width, height, picture, w, h, small.data()) == MP_SUCCESS)
            return StencilSearch(w, h, small.data()).findBestMatch(stencils, index, x, y);
    } catch (const std::bad_alloc&) {
    }
    *x = *y = -1;
    return MP_OUTOFMEMORY;
}
