#include "core/pictures/stencil_search.h"

#include "core/log.h"
#include "core/params.h"
#include "core/pictures/light_change.h"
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

bool isInside(StencilPixel p, int width, int height)
{
    return p.x >= 0 && p.x < width && p.y >= 0 && p.y < height;
}

// --- The ring ---
//
// What lies inside the target is the flaw, so only a thin ring around it is compared with the same ring around
// every other pixel, and without the light, which a piece takes on where it is painted.

// Colours are counted in steps of 8 here: so the differences in red, green and blue fit into 16 bits together.
constexpr int step = 8;

struct Sample
{
    ptrdiff_t offset;              // from the centre, within a plane
    float dx, dy;                  // the same in the picture
    std::array<int16_t, 3> colour; // what the target has there
    uint32_t weight;               // how many of the ring's points fall on this pixel
};

struct Ring
{
    std::vector<Sample> samples; // those that lie in the picture at the target
    int angles, reach;
    uint32_t points = 0; // that lie in the picture
    std::array<int16_t, 3> light{};
};

// The light of a ring is its mean colour, for which a part of it is enough. A small ring may count several times.
// Of each sample a quarter is added, since the sum has to fit into 16 bits, too.
constexpr int lightSamples = 32;
template <typename Work> void forLight(const Ring& ring, const Work& work)
{
    for (size_t k = 0; k < lightSamples && !ring.samples.empty(); ++k)
        work(ring.samples[k % ring.samples.size()]);
}

Ring ringAround(StencilPixel centre, float radius, int width, int height, const int16_t* planes)
{
    constexpr float pi = std::numbers::pi_v<float>;
    const float steps = std::clamp(radius * (pi / 2), 1.f, 4096.f); // an error of more wouldn't fit into 32 bits
    Ring ring{{}, int(steps), int(1.05f * radius)};
    std::map<ptrdiff_t, uint32_t> weights; // by pixel
    for (int k = 0; k < ring.angles; ++k) {
        const float angle = float(k) / steps * (2 * pi);
        for (int inwards = 0; inwards < 5; ++inwards) {
            const float r = 0.25f * (0.95f * radius * float(inwards) + 1.05f * radius * float(4 - inwards));
            const StencilPixel p{centre.x + int(r * std::sin(angle)), centre.y + int(r * std::cos(angle))};
            if (!isInside(p, width, height))
                break;
            ++weights[ptrdiff_t(p.y) * width + p.x];
            ++ring.points;
        }
    }
    const ptrdiff_t plane = ptrdiff_t(width) * height, middle = ptrdiff_t(centre.y) * width + centre.x;
    for (const auto& [at, weight] : weights)
        ring.samples.push_back({at - middle,
                                float(at % width - centre.x),
                                float(at / width - centre.y),
                                {planes[at], planes[plane + at], planes[2 * plane + at]},
                                weight});

    // Weighty samples from all around the ring first: they tell soonest that a candidate is no good.
    std::ranges::sort(ring.samples, {}, [](const Sample& sample) {
        return std::pair(-int(sample.weight), uint32_t(sample.offset) * 2654435761u);
    });
    for (size_t c = 0; c < 3; ++c) {
        int sum = 0;
        forLight(ring, [&](const Sample& sample) { sum += sample.colour[c] / 4; });
        ring.light[c] = int16_t(sum / (lightSamples / 4));
    }
    return ring;
}

// --- Where a source may lie ---

// 1 where a source would touch a target.
Scratch<uint8_t> forbiddenCentres(std::span<const SStencil> stencils, float radius, int width, int height)
{
    Scratch<uint8_t> mask(size_t(width) * size_t(height));
    std::fill_n(mask.data(), mask.size(), 0);
    const float side = float(std::min(width, height));
    for (const SStencil& stencil : stencils) {
        const float clearance = std::min((radius + stencil.radius) * side + 1, float(width + height));
        if (!isInPicture(stencil.dstx, stencil.dsty) || !(clearance > 0))
            continue;
        const StencilPixel centre = pixelAt(stencil.dstx, stencil.dsty, width, height);
        const int reach = int(clearance);
        for (int y = std::max(centre.y - reach, 0); y <= std::min(centre.y + reach, height - 1); ++y) {
            const float room = clearance * clearance - float(y - centre.y) * float(y - centre.y);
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
    return std::min({source.x, source.y, width - 1 - source.x, height - 1 - source.y}) >= reach &&
           std::ranges::all_of(stencils, [&](const SStencil& other) {
               const double distance =
                   std::hypot((stencil.srcx - other.dstx) * width, (stencil.srcy - other.dsty) * height);
               return distance >= (stencil.radius + other.radius) * float(std::min(width, height)) - 1;
           });
}

// --- Similar places ---
//
// Neighbouring candidates are compared side by side, and left as soon as all of them differ much more than the best
// so far.

constexpr int lanes = 128;         // candidates side by side
constexpr size_t roundSamples = 8; // between two looks at the best
constexpr uint32_t ruledOut = uint32_t(1) << 31;

// A colour for each candidate: red, green and blue
template <typename Channel> struct Colours
{
    alignas(32) Channel channels[3][lanes] = {};
};

uint16_t magnitude(int difference)
{
    return uint16_t(std::abs(int16_t(difference)));
}

// The next functions are for the candidates whose red values begin at `red`. (Inside the loop over the samples the
// compiler would merge rounds of it, and give up the vectors.)
VECTORISED void addToLight(Colours<uint16_t>& __restrict sums, const int16_t* red, ptrdiff_t plane,
                           const Sample& sample)
{
    for (int c = 0; c < 3; ++c)
        for (int i = 0; i < lanes; ++i)
            sums.channels[c][i] += uint16_t(red[c * plane + sample.offset + i]) / 4;
}

// A similar light is a little better: then the piece needn't change much.
VECTORISED void compareLight(uint32_t* __restrict errors, Colours<int16_t>& __restrict change,
                             const Colours<uint16_t>& sums, const Ring& ring)
{
    for (int c = 0; c < 3; ++c)
        for (int i = 0; i < lanes; ++i) {
            change.channels[c][i] = int16_t(sums.channels[c][i] / (lightSamples / 4) - ring.light[c]);
            errors[i] += ring.points / 5 * magnitude(change.channels[c][i]);
        }
}

VECTORISED void addDifferences(uint32_t* __restrict errors, const int16_t* red, ptrdiff_t plane,
                               const Sample& sample, const Colours<int16_t>& change)
{
    const int16_t *const r = red + sample.offset, *const g = r + plane, *const b = g + plane;
    const auto& [changeR, changeG, changeB] = change.channels;
    const auto [targetR, targetG, targetB] = sample.colour;
    for (int i = 0; i < lanes; ++i)
        errors[i] += sample.weight *
                     uint16_t(magnitude(r[i] - targetR - changeR[i]) + magnitude(g[i] - targetG - changeG[i]) +
                              magnitude(b[i] - targetB - changeB[i]));
}

VECTORISED bool isAnyWithin(const uint32_t* errors, uint32_t bound)
{
    uint32_t within = 0;
    for (int i = 0; i < lanes; ++i)
        within |= errors[i] <= bound;
    return within;
}

// The places that differ little more than the best one, from all over the picture: the best of each part of it.
// They are the same whichever thread comes first.
class Shortlist
{
public:
    struct Place
    {
        uint32_t error = ruledOut;
        ptrdiff_t pixel = -1;
        auto operator<=>(const Place&) const = default;
    };

    Shortlist(int width, int height)
        : m_iWidth(width), m_iColumns(width / lanes + 1), m_Places(size_t(height / rows + 1) * size_t(m_iColumns))
    {
    }

    uint32_t bound() const { return m_Bound.load(std::memory_order_relaxed); }

    void offer(Place place)
    {
        const std::lock_guard lock(m_Mutex);
        Place& best = m_Places[size_t(place.pixel / m_iWidth / rows * m_iColumns + place.pixel % m_iWidth / lanes)];
        best = std::min(best, place);
        m_Bound = std::min(bound(), place.error + place.error / 2);
    }

    std::vector<Place> places() const // the best one first
    {
        std::vector<Place> list;
        std::ranges::copy_if(m_Places, std::back_inserter(list),
                             [&](const Place& place) { return place.error <= bound(); });
        std::ranges::sort(list);
        return list;
    }

private:
    static constexpr int rows = 16; // of a part

    int m_iWidth, m_iColumns;
    std::vector<Place> m_Places;
    std::atomic<uint32_t> m_Bound = ruledOut - 1;
    std::mutex m_Mutex;
};

// Tries `count` pixels from `first` on, at most as many as there are lanes.
void tryCandidates(const Ring& ring, const int16_t* planes, const Scratch<uint8_t>& forbidden, ptrdiff_t first,
                   int count, Shortlist& best)
{
    alignas(32) uint32_t errors[lanes];
    for (int i = 0; i < lanes; ++i)
        errors[i] = i < count && !forbidden[size_t(first + i)] ? 0 : ruledOut;
    const int16_t* const red = planes + first;
    const ptrdiff_t plane = ptrdiff_t(forbidden.size());
    Colours<uint16_t> light;
    forLight(ring, [&](const Sample& sample) { addToLight(light, red, plane, sample); });
    Colours<int16_t> change;
    compareLight(errors, change, light, ring);
    for (size_t done = 0; done < ring.samples.size();) {
        for (const size_t end = std::min(done + roundSamples, ring.samples.size()); done < end; ++done)
            addDifferences(errors, red, plane, ring.samples[done], change);
        if (!isAnyWithin(errors, best.bound()))
            return;
    }
    const uint32_t* const least = std::min_element(errors, errors + count);
    if (*least < ruledOut)
        best.offer({*least, first + (least - errors)});
}

// The candidates are those up to `farthest` pixels to each side of the centre.
std::vector<Shortlist::Place> similarPlaces(const Ring& ring, const int16_t* planes,
                                            const Scratch<uint8_t>& forbidden, int width, int height,
                                            StencilPixel centre, int farthest)
{
    Shortlist best(width, height);
    const int first = std::max(centre.x - farthest, ring.reach), top = std::max(centre.y - farthest, ring.reach);
    const int right = std::min(centre.x + farthest, width - ring.reach);
    const int bottom = std::min(centre.y + farthest, height - ring.reach);
    for (const bool isSurvey : {true, false}) // every 16th row first, for a best that is hard to beat
        forRows(std::max(bottom - top, 0), [&](int begin, int end) {
            for (int row = begin; row < end; ++row)
                if ((row % 16 == 0) == isSurvey)
                    for (int left = first; left < right; left += lanes)
                        tryCandidates(ring, planes, forbidden, ptrdiff_t(row + top) * width + left,
                                      std::min(lanes, right - left), best);
        });
    return best.places();
}

} // namespace

// --- The choice ---
//
// A ring says nothing of what it encloses: a hole, a blot, a smooth spot amid grain. So the places with a similar
// ring are also judged by what lies in them. There should be as much grain as around the target, and no colour that
// isn't found there too. What lies near a flaw is often the same thing: its best places are always judged, and a
// little preferred.

constexpr int cellSide = 4; // pixels
constexpr float nearby = 8; // radii

struct StencilSearch::Target
{
    StencilPixel centre;
    float radius; // pixels
    Ring ring;
    std::vector<Cell> around;
    float contrast = 0, grain = 0; // the means of those
};

StencilSearch::StencilSearch(int width, int height, const uint16_t* picture)
    : m_iWidth(width), m_iHeight(height), m_Planes(size_t(width) * size_t(height) * 3 + lanes),
      m_Cells(size_t(width / cellSide) * size_t(height / cellSide))
{
    const size_t plane = size_t(width) * size_t(height);
    int16_t* const planes = m_Planes.data();
    forEachPixel(width, height, [&](size_t i) {
        for (size_t c = 0; c < 3; ++c)
            planes[c * plane + i] = int16_t(picture[3 * i + c] / step);
    });
    std::fill_n(planes + 3 * plane, lanes, 0); // for the idle lanes of the last row

    const int columns = width / cellSide;
    forEachRow(width * cellSide, height / cellSide, [&](int row) {
        for (int column = 0; column < columns; ++column) {
            const auto at = [&](int x, int y) {
                const size_t pixel = size_t(row * cellSide + y) * size_t(width) + size_t(column * cellSide + x);
                return colourOf(picture + pixel * 3);
            };
            Cell cell{};
            for (int y = 0; y < cellSide; ++y)
                for (int x = 0; x < cellSide; ++x)
                    cell.colour += at(x, y) * (1.f / (cellSide * cellSide));
            for (int y = 0; y < cellSide; ++y)
                for (int x = 0; x < cellSide; ++x)
                    cell.contrast += std::fabs(at(x, y).g - cell.colour.g) * (1.f / (cellSide * cellSide));
            constexpr int inner = cellSide - 1;
            for (int y = 0; y < inner; ++y)
                for (int x = 0; x < inner; ++x) // in a line or a slope, the four cancel out
                    cell.grain += std::fabs(at(x, y).g - at(x + 1, y).g - at(x, y + 1).g + at(x + 1, y + 1).g) /
                                  (2 * inner * inner);
            m_Cells[size_t(row) * size_t(columns) + size_t(column)] = cell;
        }
    });
}

// For the cells at a distance of from..to pixels, or for some of them if they are many.
template <typename Work>
void StencilSearch::forCells(StencilPixel centre, float from, float to, const Work& work) const
{
    const int columns = m_iWidth / cellSide, rows = m_iHeight / cellSide;
    const int stride = 1 + int(to) / 64, reach = int(to) / cellSide / stride * stride;
    const int column = std::min(centre.x / cellSide, columns - 1);
    const int row = std::min(centre.y / cellSide, rows - 1);
    for (int j = row - reach; j <= std::min(row + reach, rows - 1); j += stride)
        for (int i = column - reach; i <= std::min(column + reach, columns - 1); i += stride) {
            const float distance = std::hypot(float(i - column), float(j - row)) * cellSide;
            if (i >= 0 && j >= 0 && distance >= from && distance <= to)
                work(m_Cells[size_t(j) * size_t(columns) + size_t(i)],
                     StencilPixel{(i - column) * cellSide, (j - row) * cellSide});
        }
}

StencilSearch::Target StencilSearch::targetOf(const SStencil& stencil) const
{
    const float radius = stencil.radius * float(std::min(m_iWidth, m_iHeight));
    const StencilPixel centre = pixelAt(stencil.dstx, stencil.dsty, m_iWidth, m_iHeight);
    Target target{centre, radius, ringAround(centre, radius, m_iWidth, m_iHeight, m_Planes.data()), {}};
    forCells(centre, radius + cellSide, 1.5f * radius + cellSide,
             [&](const Cell& cell, StencilPixel) { target.around.push_back(cell); });
    for (const Cell& cell : target.around) {
        target.contrast += cell.contrast / float(target.around.size());
        target.grain += cell.grain / float(target.around.size());
    }
    return target;
}

// How much the piece around that pixel would show on the target, once it has taken on the light there.
float StencilSearch::misfit(const Target& target, StencilPixel source) const
{
    const ptrdiff_t plane = ptrdiff_t(m_iWidth) * m_iHeight;
    const int16_t* const middle = m_Planes.data() + ptrdiff_t(source.y) * m_iWidth + source.x;
    const auto difference = [&](const Sample& sample) {
        const int16_t* const red = middle + sample.offset;
        const auto [r, g, b] = sample.colour;
        return Colour{float(r - red[0]), float(g - red[plane]), float(b - red[2 * plane])} * (step / 65535.f);
    };
    LightComparison comparison(target.radius);
    for (const Sample& sample : target.ring.samples)
        comparison.add(sample.dx, sample.dy, difference(sample), float(sample.weight));
    const LightChange light = comparison.result();
    float rim = 0;
    for (const Sample& sample : target.ring.samples)
        rim += sum(absolute(difference(sample) - light.at(sample.dx, sample.dy))) * float(sample.weight);
    rim /= float(std::max(target.ring.points, 1u));
    if (target.around.empty())
        return rim;

    float cells = 0, squares = 0, contrast = 0, grain = 0;
    forCells(source, 0, target.radius, [&](const Cell& cell, StencilPixel offset) {
        const StencilPixel covered{target.centre.x + offset.x, target.centre.y + offset.y};
        if (!isInside(covered, m_iWidth, m_iHeight))
            return;
        const Colour lit = cell.colour + light.at(float(offset.x), float(offset.y));
        float nearest = INFINITY, all = 0;
        for (const Cell& other : target.around) {
            const float apart = sum(absolute(lit - other.colour)) + std::fabs(cell.contrast - other.contrast);
            nearest = std::min(nearest, apart);
            all += apart;
        }
        const float strange = mix(nearest, all / float(target.around.size()), 0.1f); // the rare may be dust, too
        squares += strange * strange; // few strange pixels are enough to catch the eye
        contrast += cell.contrast;
        grain += cell.grain;
        ++cells;
    });
    cells = std::max(cells, 1.f);
    const float inside = std::sqrt(squares / cells) + std::fabs(contrast / cells - target.contrast) +
                         3 * std::fabs(grain / cells - target.grain);
    const float distance = std::hypot(float(source.x - target.centre.x), float(source.y - target.centre.y));
    return (rim + 4 * inside) * (distance < nearby * target.radius ? 0.9f : 1);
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
        const Target target = targetOf(stencil);
        const Scratch<uint8_t> forbidden = forbiddenCentres(stencils, stencil.radius, width, height);
        const auto placesWithin = [&](int farthest) {
            return similarPlaces(target.ring, m_Planes.data(), forbidden, width, height, target.centre, farthest);
        };
        std::vector<Shortlist::Place> places = placesWithin(width + height);
        const uint64_t least = places.empty() ? 0 : places.front().error;
        std::ranges::copy_if(placesWithin(int(nearby * target.radius)), std::back_inserter(places),
                             [&](const Shortlist::Place& place) { return place.error <= 2 * least; });
        std::vector<float> misfits(places.size());
        forEach(int(places.size()), [&](int i) {
            const ptrdiff_t pixel = places[size_t(i)].pixel;
            misfits[size_t(i)] = misfit(target, {int(pixel % width), int(pixel / width)});
        });
        const auto best = std::ranges::min_element(misfits);
        const float byChance = target.contrast; // by so much do rings differ where there is grain
        if (keepsGood && hasRoom(stencils, stencil, target.ring.reach, width, height) &&
            (places.empty() ||
             misfit(target, pixelAt(stencil.srcx, stencil.srcy, width, height)) <= 1.25f * *best + byChance)) {
            *x = float(stencil.srcx);
            *y = float(stencil.srcy);
            return end(MP_SUCCESS);
        }
        if (places.empty())
            return end(MP_NOMATCH);
        const auto [error, pixel] = places[size_t(best - misfits.begin())];
        *x = (float(pixel % width) + 0.5f) / float(width); // the centre: painting cuts fractions off
        *y = (float(pixel / width) + 0.5f) / float(height);
        return end(MP_SUCCESS, double(error) * step / target.ring.angles / 65535 / 15);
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
