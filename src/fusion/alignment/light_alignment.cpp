#include "fusion/alignment/light_alignment.h"

#include "core/pictures/box_blur.h"
#include "fusion/alignment/brightness.h"

#include <algorithm>
#include <cmath>
#include <numeric>

namespace {

// A flash is never quite the same. What is left counts as another exposure. Nearly white photos have almost the
// same mean at any exposure: what they lack to white tells them apart.
bool isExposedLike(const SmallLight& a, const SmallLight& b)
{
    return std::abs(a.mean - b.mean) <= 0.1 * std::min(a.mean, 1 - a.mean) && a.mean > 0;
}

bool isNear(const Placement& place, double farthestShift)
{
    return std::max(std::abs(place.x), std::abs(place.y)) <= farthestShift &&
           distance({place.w, place.h}, place) <= 0.1 * std::max(place.w, place.h);
}

// From coarse to fine, so that photos that lie far apart come within reach, too.
PictureFit fitOf(WeightedPlane neighbour, WeightedPlane photo, const SmallLight& size)
{
    int coarsest = 16;
    while (std::min(size.w, size.h) / coarsest >= 64)
        coarsest *= 2;
    return {std::move(neighbour), std::move(photo), size.side, coarsest};
}

// Each square's light as a multiple of that around it. Tone curves, vignetting and flare hardly change it.
WeightedPlane detailsOf(const WeightedPlane& picture)
{
    const int w = picture.values.w, h = picture.values.h;
    constexpr int radius = 6;
    Plane light(w, h), known(w, h);
    if (MP_boxBlurPlaneF32(radius, 1, w, h, picture.values.values.data(), light.values.data()) != MP_SUCCESS ||
        MP_boxBlurPlaneF32(radius, 1, w, h, picture.weights.values.data(), known.values.data()) != MP_SUCCESS)
        throw std::bad_alloc();
    return {w, h, [&](int x, int y) {
                const float weight = picture.weights.row(y)[x], around = light.row(y)[x];
                return weight > 0 && around > 0
                           ? std::pair(picture.values.row(y)[x] / weight * known.row(y)[x] / around, weight)
                           : std::pair(0.f, 0.f);
            }};
}

std::optional<PairPlace> placeAtSameExposure(const SmallLight& neighbour, const SmallLight& photo, Moves moves,
                                             double farthest)
{
    const auto whole = [](const SmallLight& picture) {
        return WeightedPlane(picture.light.w, picture.light.h,
                             [&](int x, int y) { return std::pair(picture.light.row(y)[x], 1.f); });
    };
    const Placement still{photo.w, photo.h};
    const PictureFit pictures = fitOf(whole(neighbour), whole(photo), photo);
    const double exposure = photo.mean / neighbour.mean;
    const bool flickers = !isExposedLike(neighbour, photo);
    std::optional<Placement> place = pictures.adjusted(still, moves, exposure);
    if (place && flickers)
        place = pictures.adjustedWithTheirLight(*place, moves, exposure);
    bool agrees = place && isNear(*place, farthest) && pictures.compared(*place).agreement() >= 0.75;
    if (flickers || !agrees) {
        const PictureFit details(detailsOf(whole(neighbour)), detailsOf(whole(photo)), photo.side, photo.side);
        const auto likeness = [&](const Placement& at) { return details.compared(at).correlation(); };
        if (!agrees) { // Lit from another side, after a lamp was moved, only details are alike.
            place = pictures.adjustedWithTheirLight(still, moves, exposure);
            agrees = place && isNear(*place, farthest) && likeness(*place) > 0.9;
        }
        // What is left of the exposure moves a photo from a tripod by a pixel, but not its details.
        if (agrees && likeness(still) >= likeness(*place))
            return still;
    }
    if (agrees)
        return place;
    // In fog, or where both are white but for their noise, nothing speaks against the place of the neighbour.
    return pictures.compared(still).unexplained() < 0.01 ? std::optional(still) : std::nullopt;
}

// Only what both photos know is compared: `ratio` is the other one's exposure, as a multiple of this one's. Else
// the border of a sky that is white in one of them would look like a movement.
WeightedPlane knownToBoth(const SmallLight& photo, double ratio)
{
    return {photo.light.w, photo.light.h, [&](int x, int y) {
                const float light = photo.light.row(y)[x];
                const bool isKnown =
                    photo.brightest.row(y)[x] * std::max(ratio, 1.) < 0.8 && light * std::min(ratio, 1.) > 0.0001;
                return std::pair(light, float(isKnown));
            }};
}

// The photo's exposure, as a multiple of its neighbour's.
struct ExposureRatio
{
    double value, last = value;
    bool isBrighter = value > 1; // everywhere, even if places that don't belong together say otherwise
    bool isSure = true;
};

// Both photos where both know them, and the exposure that these places tell. A tone curve lets dark places differ
// by more than bright ones. By their exposure, fewer places are known to both, and by that of these, fewer again:
// then the last one holds. Without enough in common there is no answer.
std::optional<PictureFit> fitOfKnown(const SmallLight& neighbour, const SmallLight& photo, const Placement& place,
                                     ExposureRatio& exposure)
{
    for (const double ratio : {exposure.value, exposure.last}) {
        PictureFit pictures = fitOf(knownToBoth(neighbour, ratio), knownToBoth(photo, 1 / ratio), photo);
        if (const Comparison here = pictures.compared(place); here.share >= 0.01) {
            exposure.last = ratio;
            exposure.value = exposure.isBrighter ? std::max(here.exposure(), 1.) : std::min(here.exposure(), 1.);
            return pictures;
        }
        exposure.isSure = false;
    }
    return {};
}

// What both know depends on the place and on the exposure, so these are found in turns: first a shift, then all
// moves.
std::optional<PairPlace> placeAtOtherExposure(const SmallLight& neighbour, const SmallLight& photo, Moves moves,
                                              double farthest)
{
    const PairPlace still({photo.w, photo.h}, true);
    if (!(neighbour.mean > 0 && photo.mean > 0))
        return still;
    Placement place = still, shifted = still;
    ExposureRatio exposure{photo.mean / neighbour.mean};
    for (int round = 0; round < 5; ++round) {
        const std::optional<PictureFit> pictures = fitOfKnown(neighbour, photo, place, exposure);
        if (!pictures)
            return still;
        if (round == 3)
            shifted = place;
        const std::optional<Placement> better =
            round < 3 ? pictures->adjusted(place, Moves{.shift = moves.shift}, exposure.value)
                      : pictures->adjustedWithTheirLight(place, moves, exposure.value);
        if (!better)
            return still;
        place = *better;
    }
    const std::optional<PictureFit> pictures = fitOfKnown(neighbour, photo, place, exposure);
    if (!pictures)
        return still;
    // A photo from a tripod moves at the least excuse: large areas differ by more than the exposure, and a move
    // explains some of it. Details know better.
    const PictureFit details(detailsOf(knownToBoth(neighbour, exposure.value)),
                             detailsOf(knownToBoth(photo, 1 / exposure.value)), photo.side, photo.side);
    const double mostLeft = exposure.isSure ? 0.9 : 0.5; // unexplained: a few places can look alike by chance
    const auto explainsMore = [&](const Placement& a, const Placement& b) {
        const double withA = details.compared(a).correlation(), withB = details.compared(b).correlation();
        if (1 - withA * withA < mostLeft * (1 - withB * withB))
            return true;
        // At night noise hides most of them: for a small move they need only agree with the whole light.
        return withA > withB + 0.03 && distance(a, b) <= 0.02 * std::max(photo.w, photo.h) &&
               pictures->compared(a).unexplained() < mostLeft * pictures->compared(b).unexplained();
    };
    if (pictures->compared(place).share < 0.2 && !explainsMore(place, shifted))
        place = shifted;
    if (!explainsMore(place, still))
        return PairPlace(still, distance(place, still) > 0.002 * std::max(photo.w, photo.h));
    return isNear(place, farthest) ? std::optional<PairPlace>(place) : std::nullopt;
}

} // namespace

SmallLight::SmallLight(const uint16_t* photo, int width, int height)
    : w(width), h(height), side(sideOfSquares(w, h)), light(w / side, h / side), brightest(w / side, h / side)
{
    const Brightness brightness;
    const Scratch<double> rows(light.h);
    forEachRow(w * side, light.h, [&](int y) {
        rows[y] = 0;
        for (int x = 0; x < light.w; ++x) {
            float sum = 0;
            uint16_t most = 0;
            for (int i = 0; i < side; ++i) {
                const uint16_t* pixel = photo + ((ptrdiff_t(y) * side + i) * w + x * side) * 3;
                for (int j = 0; j < side; ++j, pixel += 3) {
                    sum += lightOf(brightness(pixel));
                    most = std::max({most, pixel[0], pixel[1], pixel[2]});
                }
            }
            light.row(y)[x] = sum / float(side * side);
            brightest.row(y)[x] = lightOf(most / 4);
            rows[y] += light.row(y)[x];
        }
    });
    mean = std::accumulate(rows.data(), rows.data() + light.h, 0.) / double(light.values.size());
}

std::optional<PairPlace> placeOn(const SmallLight& placed, const SmallLight& photo, const PairSearch& search)
{
    // A zoom or a turn alone would also have to explain how the photo has shifted.
    const Moves moves{.shift = true, .zoom = search.moves.zoom, .turn = search.moves.turn};
    std::optional<PairPlace> place = !search.isBracket || isExposedLike(placed, photo)
                                         ? placeAtSameExposure(placed, photo, moves, search.farthest)
                                         : placeAtOtherExposure(placed, photo, moves, search.farthest);
    if (place && !search.moves.shift)
        place->x = place->y = 0;
    return place;
}
