/*
 * Takes two shots of a blurred scene with different framing, light and noise, and checks the
 * placement that `placeOn` finds for the second. Each case names the move that was made; its
 * inverse is the true answer, and `distance` tells how far the found one is off. An empty answer
 * and an unmoved placement are different outcomes: the first is expected for moves out of reach,
 * the second for photos without content.
 */
#include "core/pictures/box_blur.h"
#include "fusion/alignment/light_alignment.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <cmath>
#include <gtest/gtest.h>

namespace {

constexpr int width = 600, height = 400;

// Out of focus, there are no edges that hold a photo in its place.
Picture softScene(int radius)
{
    // The scene measures 900 x 600, half as much again as a photo each way, which leaves a margin
    // for shifted views. The copy in `soft` just gives the blur a picture of the right size to
    // write into.
    const Picture sharp = makeScene(width * 3 / 2, height * 3 / 2).sharp;
    Picture soft = sharp;
    MP_boxBlurRGB16Parallel(radius, 2, soft.width, soft.height, sharp.pixels.data(), soft.pixels.data());
    return soft;
}

// Through a lens that darkens the corners, by a sensor with noise. `lamp` is how much more light comes to the
// right.
SmallLight taken(const Picture& scene, const Move& move, double exposure, double lamp = 0)
{
    Picture photo = seen(scene, width, height, move);
    const Picture noise = randomPicture(width, height, uint32_t(exposure * 1000));
    for (int i = 0; i < width * height * 3; ++i) {
        const double x = 2. * (i / 3 % width) / width - 1, y = 2. * (i / 3 / width) / height - 1;
        // x and y run from -1 to 1, so a corner gets 1 - 0.35 * 2 = 0.3 of the light. A `lamp`
        // below 1 keeps the light positive. Pixel values are encoded with the power 1 / 2.2, and
        // so is the factor: three times the light makes them about 1.65 times as large. The noise
        // adds at most 1024 either way.
        const double light = exposure * (1 - 0.35 * (x * x + y * y)) * (1 + lamp * x);
        const double value = photo.pixels[i] * std::pow(light, 1 / 2.2) + (noise.pixels[i] - 32768) / 32.;
        photo.pixels[i] = uint16_t(std::clamp(value, 0., 65535.));
    }
    // The pixels end with this function, so this relies on SmallLight being done with them once it
    // is built.
    return {photo.pixels.data(), width, height};
}

TEST(LightAlignment, findsWhereAPhotoShowsWhatTheOtherOneShows)
{
    constexpr Moves all{.shift = true, .zoom = true}, onlyZoom{.zoom = true};
    constexpr bool bracket = true, series = false;
    const struct
    {
        const char* name;
        Move move;
        double exposure;
        Moves moves;
        bool isBracket;
        double nearEnough; // pixels, at the corners; below 0: there is no answer
        double lamp = 0;
    } cases[] = {
        {"dark corners stay with the camera", {.x = 24, .y = -15}, 3, all, bracket, 0.8},
        {"a small step in flickering light", {.x = 1, .y = -1}, 1.25, all, series, 0.4},
        {"a tripod in flickering light", {}, 1.25, all, series, 0},
        {"a tripod", {}, 3, all, bracket, 0},
        {"only the size was asked for", {.zoom = 0.98, .x = 10}, 3, onlyZoom, bracket, 0.8},
        {"only the size, of a photo that has only shifted", {.x = 10}, 1, onlyZoom, series, 0.8},
        {"more than a tenth away", {.x = 70}, 3, all, bracket, -1},
        {"lit from another side", {.x = 6, .y = -4}, 0.7, all, series, 0.4, 0.7},
        {"lit from another side, as bright as before", {.x = 6, .y = -4}, 1, all, series, 0.4, 0.9},
        {"turned, which nobody asked for, in flickering light", {.degrees = 20}, 0.7, all, series, -1},
    };
    const Picture scene = softScene(20), softer = softScene(26);
    const SmallLight reference = taken(scene, {}, 1);
    for (const auto& [name, move, exposure, moves, isBracket, nearEnough, lamp] : cases) {
        const auto place = placeOn(reference, taken(softer, move, exposure, lamp), {moves, width / 2, isBracket});
        EXPECT_EQ(place.has_value(), nearEnough >= 0) << name;
        // The inverse of the move brings the photo back: a zoom of 0.98 asks for 1 / 0.98, about
        // 1.02. Where shifts are not allowed, the true answer has none, even if the photo did
        // shift.
        const Placement truth{width,
                              height,
                              1 / move.zoom,
                              0,
                              moves.shift ? -move.x / move.zoom : 0,
                              moves.shift ? -move.y / move.zoom : 0};
        if (place) {
            EXPECT_LE(distance(*place, truth), nearEnough) << name;
        }
    }
}

TEST(LightAlignment, leavesPhotosThatTellNothingWhereTheyAre)
{
    const auto evenly = [](uint16_t light) {
        return SmallLight(uniformPicture(width, height, light, light, light).pixels.data(), width, height);
    };
    const SmallLight black = evenly(0), white = evenly(65535), photo = taken(softScene(20), {}, 1);
    const SmallLight* const pairs[][2] = {{&black, &black}, {&black, &photo}, {&photo, &black},
                                          {&white, &white}, {&white, &photo}, {&black, &white}};
    // The unmoved placement has to come back exactly, at a distance of 0, whichever of the two
    // photos is empty of detail.
    for (const auto& [placed, other] : pairs) {
        const auto place = placeOn(*placed, *other, {{.shift = true, .zoom = true}, width / 2, true});
        ASSERT_TRUE(place) << placed->mean << ' ' << other->mean;
        EXPECT_EQ(distance(*place, {width, height}), 0) << placed->mean << ' ' << other->mean;
    }
}

} // namespace
