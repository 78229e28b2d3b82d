#include "core/pictures/similar_places.h"

#include "core/colour.h"
#include "core/row_bands.h"
#include "core/vectorised.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <map>
#include <mutex>
#include <numbers>

namespace {

// The ring: from its outer to its inner edge, in radii of the flaw
constexpr float outerEdge = 1.05f, innerEdge = 0.95f;
constexpr int pointsAcross = 5;
constexpr float mostAngles = 4096; // an error of more wouldn't fit into 32 bits

// The search
constexpr int lanes = 128;        // candidates side by side
constexpr size_t roundPixels = 8; // between two looks at the best
constexpr int surveyRows = 16;    // one of so many is tried first, for a best that is hard to beat
constexpr uint32_t ruledOut = uint32_t(1) << 31;
constexpr uint32_t lightShare = 5; // another light counts a fifth of another pattern: the piece takes it on

// The light of a ring is its mean colour, for which a part of it is enough. A small ring may count several times.
// Of each pixel a quarter is added, since the sum has to fit into 16 bits, too.
constexpr int lightPixels = 32;
template <typename Work> void forLight(const Ring& ring, const Work& work)
{
    for (size_t k = 0; k < lightPixels && !ring.pixels.empty(); ++k)
        work(ring.pixels[k % ring.pixels.size()]);
}

} // namespace

ColourPlanes::ColourPlanes(int w, int h, const uint16_t* picture)
    : width(w), height(h), size(ptrdiff_t(w) * h), m_Values(size_t(size) * 3 + lanes)
{
    int16_t* const values = m_Values.data();
    forEachPixel(width, height, [&](size_t i) {
        for (size_t c = 0; c < 3; ++c)
            values[c * size_t(size) + i] = int16_t(picture[3 * i + c] / step);
    });
    std::fill_n(values + 3 * size, lanes, 0); // for the idle lanes of the last row
}

Ring ringAround(StencilPixel centre, float radius, const ColourPlanes& picture)
{
    constexpr float pi = std::numbers::pi_v<float>;
    const float steps = std::clamp(radius * (pi / 2), 1.f, mostAngles);
    Ring ring{{}, int(steps), int(outerEdge * radius)};
    std::map<ptrdiff_t, uint32_t> weights; // by pixel
    for (int k = 0; k < ring.angles; ++k) {
        const float angle = float(k) / steps * (2 * pi);
        for (int inwards = 0; inwards < pointsAcross; ++inwards) {
            const float r = radius * mix(outerEdge, innerEdge, float(inwards) / (pointsAcross - 1));
            const StencilPixel p{centre.x + int(r * std::sin(angle)), centre.y + int(r * std::cos(angle))};
            if (!picture.contains(p))
                break;
            ++weights[ptrdiff_t(p.y) * picture.width + p.x];
            ++ring.points;
        }
    }
    const ptrdiff_t middle = ptrdiff_t(centre.y) * picture.width + centre.x;
    const int16_t *const red = picture.red(), *const green = red + picture.size, *const blue = green + picture.size;
    for (const auto& [at, weight] : weights)
        ring.pixels.push_back({at - middle,
                               float(at % picture.width - centre.x),
                               float(at / picture.width - centre.y),
                               {red[at], green[at], blue[at]},
                               weight});

    // Weighty pixels from all around the ring first: they tell soonest that a candidate is no good.
    std::ranges::sort(ring.pixels, {}, [](const RingPixel& pixel) {
        return std::pair(-int(pixel.weight), uint32_t(pixel.offset) * 2654435761u);
    });
    for (size_t c = 0; c < 3; ++c) {
        int sum = 0;
        forLight(ring, [&](const RingPixel& pixel) { sum += pixel.colour[c] / 4; });
        ring.light[c] = int16_t(sum / (lightPixels / 4));
    }
    return ring;
}

// --- The search ---
//
// Neighbouring candidates are compared side by side, and left as soon as all of them differ much more than the best
// so far.

namespace {

// A colour for each candidate: red, green and blue
template <typename Channel> struct Colours
{
    alignas(32) Channel channels[3][lanes] = {};
};

uint16_t magnitude(int difference)
{
    return uint16_t(std::abs(int16_t(difference)));
}

// The next functions are for the candidates whose red values begin at `red`. (Inside the loop over the pixels the
// compiler would merge rounds of it, and give up the vectors.)
VECTORISED void addToLight(Colours<uint16_t>& __restrict sums, const int16_t* red, ptrdiff_t plane,
                           const RingPixel& pixel)
{
    for (int c = 0; c < 3; ++c)
        for (int i = 0; i < lanes; ++i)
            sums.channels[c][i] += uint16_t(red[c * plane + pixel.offset + i]) / 4;
}

VECTORISED void compareLight(uint32_t* __restrict errors, Colours<int16_t>& __restrict change,
                             const Colours<uint16_t>& sums, const Ring& ring)
{
    for (int c = 0; c < 3; ++c)
        for (int i = 0; i < lanes; ++i) {
            change.channels[c][i] = int16_t(sums.channels[c][i] / (lightPixels / 4) - ring.light[c]);
            errors[i] += ring.points / lightShare * magnitude(change.channels[c][i]);
        }
}

VECTORISED void addDifferences(uint32_t* __restrict errors, const int16_t* red, ptrdiff_t plane,
                               const RingPixel& pixel, const Colours<int16_t>& change)
{
    const int16_t *const r = red + pixel.offset, *const g = r + plane, *const b = g + plane;
    const auto& [changeR, changeG, changeB] = change.channels;
    const auto [targetR, targetG, targetB] = pixel.colour;
    for (int i = 0; i < lanes; ++i)
        errors[i] += pixel.weight *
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

// The best place of each part of the picture. They are the same whichever thread comes first.
class Shortlist
{
public:
    explicit Shortlist(const ColourPlanes& picture)
        : m_iWidth(picture.width), m_iColumns(picture.width / lanes + 1),
          m_Places(size_t(picture.height / rows + 1) * size_t(m_iColumns), {ruledOut, -1})
    {
    }

    uint32_t bound() const { return m_Bound.load(std::memory_order_relaxed); }

    void offer(SimilarPlace place)
    {
        const std::lock_guard lock(m_Mutex);
        SimilarPlace& best =
            m_Places[size_t(place.pixel / m_iWidth / rows * m_iColumns + place.pixel % m_iWidth / lanes)];
        best = std::min(best, place);
        m_Bound = std::min(bound(), place.error + place.error / 2);
    }

    std::vector<SimilarPlace> places() const // the best one first
    {
        std::vector<SimilarPlace> list;
        std::ranges::copy_if(m_Places, std::back_inserter(list),
                             [&](const SimilarPlace& place) { return place.error <= bound(); });
        std::ranges::sort(list);
        return list;
    }

private:
    static constexpr int rows = 16; // of a part

    int m_iWidth, m_iColumns;
    std::vector<SimilarPlace> m_Places;
    std::atomic<uint32_t> m_Bound = ruledOut - 1;
    std::mutex m_Mutex;
};

// Tries `count` pixels from `first` on, at most as many as there are lanes.
void tryCandidates(const Ring& ring, const ColourPlanes& picture, const Scratch<uint8_t>& forbidden,
                   ptrdiff_t first, int count, Shortlist& best)
{
    alignas(32) uint32_t errors[lanes];
    for (int i = 0; i < lanes; ++i)
        errors[i] = i < count && !forbidden[size_t(first + i)] ? 0 : ruledOut;
    const int16_t* const red = picture.red() + first;
    Colours<uint16_t> light;
    forLight(ring, [&](const RingPixel& pixel) { addToLight(light, red, picture.size, pixel); });
    Colours<int16_t> change;
    compareLight(errors, change, light, ring);
    for (size_t done = 0; done < ring.pixels.size();) {
        for (const size_t end = std::min(done + roundPixels, ring.pixels.size()); done < end; ++done)
            addDifferences(errors, red, picture.size, ring.pixels[done], change);
        if (!isAnyWithin(errors, best.bound()))
            return;
    }
    const uint32_t* const least = std::min_element(errors, errors + count);
    if (*least < ruledOut)
        best.offer({*least, first + (least - errors)});
}

} // namespace

std::vector<SimilarPlace> similarPlaces(const Ring& ring, const ColourPlanes& picture,
                                        const Scratch<uint8_t>& forbidden)
{
    Shortlist best(picture);
    const int first = ring.reach, right = picture.width - ring.reach, bottom = picture.height - ring.reach;
    for (const bool isSurvey : {true, false})
        forRows(std::max(bottom - first, 0), [&](int begin, int end) {
            for (int row = begin; row < end; ++row)
                if ((row % surveyRows == 0) == isSurvey)
                    for (int left = first; left < right; left += lanes)
                        tryCandidates(ring, picture, forbidden, ptrdiff_t(row + first) * picture.width + left,
                                      std::min(lanes, right - left), best);
        });
    return best.places();
}
