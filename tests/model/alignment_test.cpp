/*
 * Checks how a series of photos is laid onto its master, on scenes made by code, so that the true
 * movement is known beforehand. A typical test takes views of one wide scene with a chosen zoom,
 * shift or turn, changes their light, blur or noise, adds them to a fresh series and calls
 * alignSeries, which changes the photos of the series in place and cuts them to a common size. The
 * result is compared with the master after the master got the same change of light or blur; a
 * higher closeness means more alike. The order of the photos matters, for it decides which are
 * neighbours and which is the master.
 */
#include "core/pictures/box_blur.h"
#include "core/scratch.h"
#include "core/start_up.h"
#include "model/photo/border_detail.h"
#include "model/series/exposure_series.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"

#include <cmath>
#include <functional>
#include <gtest/gtest.h>

namespace {

constexpr int width = 480, height = 360;

// Copies row by row, three values to a pixel. The rectangle has to lie within the picture, since
// nothing is checked here.
Picture cropped(const Picture& picture, int left, int top, int w, int h)
{
    Picture result{w, h, {}};
    for (int y = top; y < top + h; ++y) {
        const uint16_t* row = &picture.pixels[(size_t(y) * picture.width + left) * 3];
        result.pixels.insert(result.pixels.end(), row, row + w * 3);
    }
    return result;
}

TEST(Alignment, bringsMovedPhotosOntoTheMasterAndCutsTheRest)
{
    // At 720 by 540 the scene is half again as wide and high as a photo, which leaves room for
    // views that are moved.
    const Picture wide = makeScene(width * 3 / 2, height * 3 / 2).sharp;
    const std::vector<Picture> photos = {seen(wide, width, height, {.x = 9, .y = -5}),
                                         seen(wide, width, height, {}), seen(wide, width, height, {.zoom = 0.985}),
                                         seen(wide, width, height, {.zoom = 1.01, .x = -7, .y = 4})};
    CExposureSeries series;
    addPictures(series, photos);
    series.swapExposures(1, 2); // the unmoved one is the master
    series.chooseMaster();
    // Reads both pictures from the series at each call, so the same lambda can judge before and
    // after a further alignment.
    const auto fit = [&](size_t photo) {
        return closeness(toPicture(series.m_Exposures[photo]->full()), toPicture(series.m_pMaster->full()));
    };
    // With a photo given, only that one is laid on the master; the null pointer below asks for all
    // of them.
    series.alignSeries(series.m_Exposures[0].get(), false);
    EXPECT_GT(fit(0), 32);
    EXPECT_LT(fit(3), 28) << "only the first was asked for";
    series.alignSeries(nullptr, false);

    // Each cut counts from what the cut before it left, so the offsets have to be summed to get
    // back to places in the photo as it was taken.
    int left = 0, top = 0;
    for (const GeometryChange& change : series.m_Geometry.changes) {
        left += change.left;
        top += change.top;
    }
    const Picture master = toPicture(series.m_pMaster->full());
    // The master may be cut but never resampled, so its pixels have to equal those of the original
    // exactly and not just closely.
    EXPECT_EQ(master.pixels, cropped(photos[1], left, top, series.m_iWidth, series.m_iHeight).pixels);
    // The first photo is 9 columns and 5 rows off, so at least that much has to go: at most 471 by
    // 355 remain. The lower bound of 440 keeps the cut from growing without need.
    EXPECT_LE(series.m_iWidth, width - 9);
    EXPECT_LE(series.m_iHeight, height - 5);
    EXPECT_GE(series.m_iWidth, width - 40);

    std::vector<SheetEntry> sheet;
    for (const auto& exposure : series.m_Exposures) {
        const Picture aligned = toPicture(exposure->full());
        // Stops the test here if the sizes differ, before closeness gets two pictures that can't
        // be compared pixel by pixel.
        ASSERT_EQ(aligned.pixels.size(), master.pixels.size());
        EXPECT_GT(closeness(aligned, master), 32) << exposure->m_sFileName.toStdString();
        sheet.push_back({exposure->m_sFileName.toStdString(), aligned});
    }
    savePictureSheet("aligned", sheet);
    EXPECT_LT(closeness(photos[0], photos[1]), 28); // as they came
}

// It's light that spreads, and light that is more with a longer exposure, not the values that a file has for it.
Picture withLight(Picture photo, const std::function<void(Picture&)>& change)
{
    // Raising to 2.2 turns file values into light, and 1 / 2.2 turns them back. Half the light of
    // 32768 thus comes back as about 23900, not as 16384. In between the light is rounded to 16
    // bits, so values below about 300 end as 0 even if the change does nothing.
    const auto raise = [&](double power) {
        for (uint16_t& value : photo.pixels)
            value = uint16_t(std::lround(65535 * std::pow(value / 65535., power)));
    };
    raise(2.2);
    change(photo);
    raise(1 / 2.2);
    return photo;
}

Picture outOfFocus(const Picture& photo, int radius = 12)
{
    return withLight(photo, [=](Picture& light) {
        // The blur reads from this copy while it writes to the light, so that no pixel is made
        // from neighbours that are blurred already.
        const Picture sharp = light;
        MP_boxBlurRGB16Parallel(radius, 2, light.width, light.height, sharp.pixels.data(), light.pixels.data());
    });
}

Picture exposed(const Picture& photo, double exposure)
{
    // Light beyond white is cut off before the conversion, as a double that doesn't fit has no
    // defined value as uint16_t. With 16 times the light a value grows about 3.5 times, so all
    // above some 18600 become white.
    return withLight(photo, [=](Picture& light) {
        for (uint16_t& value : light.pixels)
            value = uint16_t(std::min(value * exposure, 65535.));
    });
}

// Brings random values from 0 to 65535 down to an offset from -512 to 511. Each photo of a series
// needs its own seed: the same noise in two of them would be detail that they share, and it would
// stand still where the scene has moved.
void addNoise(Picture& photo, size_t seed)
{
    const Picture noise = randomPicture(photo.width, photo.height, uint32_t(seed));
    for (size_t i = 0; i < noise.pixels.size(); ++i)
        photo.pixels[i] = uint16_t(std::clamp(photo.pixels[i] + (noise.pixels[i] - 32768) / 64, 0, 65535));
}

// The ends of the series have little in common, and once the flash wasn't ready.
TEST(Alignment, leadsFromNeighbourToNeighbour)
{
    const Picture wide = makeScene(width * 3 / 2, height * 3 / 2).sharp;
    constexpr int count = 9, master = count / 2, withoutFlash = 6;
    std::vector<Picture> photos;
    for (int i = 0; i < count; ++i) {
        // With the master at 4, the blur radius grows by 5 a step up to 20 at the ends, the zoom
        // goes from about 1.107 down to 0.904 and the shift from -32 to 32. Both ends are 24 off
        // in height besides, which none of the photos between them hints at.
        const Picture photo = seen(
            i == master ? wide : outOfFocus(wide, 5 * std::abs(i - master)), width, height,
            {.zoom = std::pow(0.975, i - master), .x = 8. * (i - master), .y = i == 0 || i == count - 1 ? 24. : 0});
        // So little exposure leaves a light of at most 65535 * 0.00002, which is cut to 1, and
        // only where the photo was almost white. Back in file values the photo holds just 0 and
        // 424, so photos 7 and 8 have to find their way past it.
        photos.push_back(i == withoutFlash ? exposed(photo, 0.00002) : photo);
    }
    std::vector<Picture> results;
    // The whole alignment runs once with one thread and once with eight, each time on a new series
    // with the same photos.
    for (const int threads : {1, 8}) {
        MP_UI_Init("", threads);
        CExposureSeries series;
        addPictures(series, photos);
        series.alignSeries(nullptr, false);
        const Picture sharp = toPicture(series.m_pMaster->full());
        for (const int i : {0, count - 1}) {
            results.push_back(toPicture(series.m_Exposures[i]->full()));
            // An end of the series stays blurred when it lies right, so it is compared with a
            // master blurred by the same radius, 20.
            EXPECT_GT(closeness(results.back(), outOfFocus(sharp, 5 * std::abs(i - master))), 44.5) << i;
        }
    }
    // The first half of the results comes from one thread and the second from eight. They have to
    // be the same to the last bit, so the order in which threads finish must not matter.
    for (size_t i = 0; i < results.size() / 2; ++i)
        EXPECT_EQ(results[i].pixels, results[i + results.size() / 2].pixels) << "with other threads";
}

// As cameras write a bracket: the brightest photo is next to the darkest, with which it shares hardly any tones.
TEST(Alignment, laysABracketInTheOrderOfItsExposures)
{
    const Picture wide = makeScene(width * 3 / 2, height * 3 / 2).sharp;
    std::vector<Picture> photos;
    // The exposures are 1/4, 1/64 and 4, so the second and third photo are 256 times apart in
    // light. Their shifts of -12 and 12 pixels lie on both sides of the first.
    for (const int stops : {0, -4, 4}) {
        // The reference is good only until the next emplace_back, which may move the photos in
        // memory; the noise is therefore added in the same round. The number of photos so far is
        // the seed.
        Picture& photo = photos.emplace_back(
            exposed(seen(wide, width, height, {.x = 3. * stops, .y = -1. * stops}), std::exp2(stops - 2)));
        addNoise(photo, photos.size());
    }
    CExposureSeries series;
    addPictures(series, photos);
    series.alignSeries(nullptr, false);
    const auto aligned = [&](int i) { return toPicture(series.m_Exposures[i]->full()); };
    // Both are measured against the first photo, brought 4 stops down or up, so it doesn't matter
    // which of the three is the master.
    EXPECT_GT(closeness(aligned(1), exposed(aligned(0), 1 / 16.)), 34);
    EXPECT_GT(closeness(aligned(2), exposed(aligned(0), 16)), 34);
}

// The first is almost white. It was taken right before the second.
TEST(Alignment, laysAPhotoThatTellsNothingAsItsNeighbour)
{
    const Picture wide = makeScene(width * 3 / 2, height * 3 / 2).sharp, master = seen(wide, width, height, {}),
                  moved = seen(wide, width, height, {.x = 9, .y = -5});
    CExposureSeries series;
    // The first two share one movement, so what is found for the second also fits the first. At 20
    // times the light all values above about 16800 are white, which leaves little to find in the
    // first photo itself. The unmoved view is in the third place, as the master is in the series
    // of four at the top.
    addPictures(series, {exposed(moved, 20), exposed(moved, 1 / 8.), master, master});
    series.alignSeries(nullptr, false);
    EXPECT_GT(closeness(toPicture(series.m_Exposures[0]->full()), exposed(toPicture(series.m_pMaster->full()), 20)),
              34);
}

TEST(Alignment, laysNothingOnAPhotoOfSomethingElse)
{
    const Picture wide = makeScene(width * 3 / 2, height * 3 / 2).sharp, master = seen(wide, width, height, {});
    Picture upsideDown = master;
    // Reversing all values turns the picture by 180 degrees and also swaps the first and third
    // colour of each pixel. It keeps the tones and the amount of detail, but nothing in it fits
    // the master.
    std::ranges::reverse(upsideDown.pixels);
    CExposureSeries series;
    addPictures(series,
                {seen(wide, width, height, {.zoom = 0.973, .x = 8.3, .y = -5.6}), upsideDown, master, master});
    series.alignSeries(nullptr, false);
    // The photo from elsewhere stands between the first and the master, so the first fits only if
    // it isn't led astray by its neighbour.
    EXPECT_GT(closeness(toPicture(series.m_Exposures[0]->full()), toPicture(series.m_pMaster->full())), 35);
}

// From lamps in the dark to walls in their light.
TEST(Alignment, leavesANightFromATripodAsItIs)
{
    Picture scene = exposed(makeScene(width, height).sharp, 0.2);
    // The remainders keep each lamp of 9 by 9 pixels inside the picture: it starts at column 459
    // and row 339 at most and so ends before 468 and 348.
    for (int lamp = 0; lamp < 12; ++lamp)
        for (int y = 0; y < 9; ++y)
            std::fill_n(&scene.pixels[(size_t(lamp * 67 % 340 + y) * width + lamp * 211 % 460) * 3], 9 * 3, 50000);
    std::vector<Picture> photos;
    // Doubling is exact in a double, so the loop reaches 64 and gives 13 photos.
    for (double exposure = 1 / 64.; exposure <= 64; exposure *= 2) {
        Picture& photo = photos.emplace_back(exposed(scene, exposure));
        addNoise(photo, photos.size());
    }
    CExposureSeries series;
    addPictures(series, photos);
    series.alignSeries(nullptr, false);
    // No difference at all is allowed: even a shift by a fraction of a pixel would mix
    // neighbouring pixels and so change the noise.
    for (size_t i = 0; i < photos.size(); ++i)
        EXPECT_EQ(largestDifference(toPicture(series.m_Exposures[i]->full()), photos[i]), 0) << i;
}

// A shell with a few thin stalks before black velvet and white paper.
TEST(Alignment, isNotMisledByTheNoiseOfAPlainGroundNorByBlur)
{
    const Picture scene = makeScene(width * 3 / 2, height * 3 / 2).sharp;
    for (const double ground : {2000, 62000}) {
        Picture wide = scene;
        for (int y = 0; y < wide.height; ++y)
            for (int x = 0; x < wide.width; ++x) {
                const double dx = x - wide.width / 2., dy = y - wide.height / 2.;
                // An ellipse that reaches 50 pixels to the side and 40 up and down. The factor of
                // 20 goes beyond 1 soon after the edge, and the clamp below makes that a soft rim
                // about 2 pixels wide.
                const double shell = 20 * (1 - std::hypot(dx / 50, dy / 40));
                const double stalks = std::abs(dx) < 120 && std::abs(dy) < 80
                                          ? 1.5 - std::abs(std::remainder(dy - dx / 3, 30)) / 2
                                          : 0;
                const double cover = std::clamp(std::max(shell, stalks), 0., 1.);
                uint16_t* const pixel = &wide.pixels[(size_t(y) * wide.width + x) * 3];
                for (int c = 0; c < 3; ++c)
                    pixel[c] = uint16_t(std::lerp(ground, pixel[c], cover));
            }
        std::vector<Picture> photos;
        const Picture blurred = outOfFocus(wide);
        // The views refer to their pictures and don't copy them, so both have to live until the
        // loop below is done. The unmoved one is in the middle as the master.
        const struct
        {
            const Picture& scene;
            Move move;
        } views[] = {{wide, {.zoom = 0.997, .x = 0.8}}, {wide, {}}, {blurred, {.zoom = 0.98, .x = 4, .y = -3}}};
        for (const auto& [view, move] : views) {
            Picture& photo = photos.emplace_back(seen(view, width, height, move));
            addNoise(photo, photos.size());
        }
        CExposureSeries series;
        addPictures(series, photos);
        series.alignSeries(nullptr, false);
        const Picture master = toPicture(series.m_pMaster->full());
        EXPECT_GT(closeness(toPicture(series.m_Exposures[0]->full()), master), 37) << ground;
        // The third photo was taken out of focus, so the master has to be blurred alike before the
        // two can be close.
        EXPECT_GT(closeness(toPicture(series.m_Exposures[2]->full()), outOfFocus(master)), 38) << ground;
        // The zoom of 0.98 alone takes 9.6 of 480 columns, so the width shows as well whether the
        // scale was found.
        EXPECT_NEAR(series.m_iWidth, width - 11, 2) << ground;
    }
}

// A town at night: at a shorter exposure its walls sink into the sky, and only windows are left.
TEST(Alignment, findsItsWayWhenMuchOfTheSceneSinksIntoAPlainGround)
{
    Picture wide = uniformPicture(width * 3 / 2, height * 3 / 2, 0, 0, 0);
    for (int y = 0; y < wide.height; ++y)
        for (int x = 0; x < wide.width; ++x) {
            // x / 35 divides whole numbers, so the skyline goes in steps 35 pixels wide, like
            // roofs, between rows 224 and 424.
            const bool sky = y < wide.height * 3 / 5 + 100 * std::sin(x / 35);
            // One window of 8 by 13 pixels to a cell of 23 by 31, lit in 3 of 11 cases. In the top
            // row of cells number 0 gives 0 and is lit, 1 gives 7 and is dark, and 5 gives 35 % 11
            // = 2 and is lit again. The uneven pattern keeps a shift by one cell from fitting.
            const bool window = x % 23 < 8 && y % 31 < 13 && (x / 23 * 7 + y / 31 * 5) % 11 < 3;
            std::fill_n(&wide.pixels[(size_t(y) * wide.width + x) * 3], 3, sky ? 3000 : window ? 60000 : 6000);
        }
    const Picture master = seen(wide, width, height, {});
    std::vector<Picture> photos = {seen(wide, width, height, {.zoom = 0.99, .x = 4}), master, master};
    // Sky and walls come down from 3000 and 6000 to 600 and 1200. With noise of up to 512 either
    // way their values overlap, while windows at 12000 still stand out.
    for (uint16_t& value : photos[0].pixels)
        value /= 5;
    // The place in the vector is the seed, so the two copies of the master differ in their noise.
    for (Picture& photo : photos)
        addNoise(photo, &photo - photos.data() + 1);
    CExposureSeries series;
    addPictures(series, photos);
    series.alignSeries(nullptr, false);
    Picture exposedAlike = toPicture(series.m_pMaster->full());
    for (uint16_t& value : exposedAlike.pixels)
        value /= 5;
    EXPECT_GT(closeness(toPicture(series.m_Exposures[0]->full()), exposedAlike), 40);
}

// Clouds over a strip of land, which only a short exposure shows. In the master they are a blank sky.
TEST(Alignment, doesNotTakeCloudsForWhatTheMasterShowsBeforeABlankSky)
{
    const Picture land = makeScene(width * 3 / 2, height * 3 / 2).sharp;
    // Within this test the name stands for a lambda that takes only an exposure and makes the
    // whole scene, clouds included.
    const auto exposed = [&](double exposure) {
        Picture photo = land;
        for (int i = 0; i < land.width * land.height * 3; ++i) {
            const int x = i / 3 % land.width, y = i / 3 / land.width;
            const bool sky = y < land.height * 2 / 3 + 15 * std::sin(x / 20.);
            // Cloud light goes from 1.2 to 5.2, so at exposure 1 all of the sky is cut off to
            // plain white. At 0.2 it goes from 0.24 to 1.04 and the clouds show. The land has a
            // light of at most 0.5 and is never cut off.
            const double cloud = 1.2 + 4 * std::pow(std::sin(x / 200. + y / 300.), 2);
            const double light = sky ? cloud : std::pow(land.pixels[i] / 65535., 2.2) / 2;
            photo.pixels[i] = uint16_t(65535 * std::pow(std::min(1., exposure * light), 1 / 2.2));
        }
        return photo;
    };
    const Picture wide = exposed(1), darker = exposed(0.2), master = seen(wide, width, height, {});
    CExposureSeries series;
    addPictures(series, {seen(darker, width, height, {.x = 6, .y = -4}), master, master});
    series.alignSeries(nullptr, false);
    int left = 0, top = 0;
    for (const GeometryChange& change : series.m_Geometry.changes) {
        left += change.left;
        top += change.top;
    }
    // The master has no clouds to compare with. The reference is therefore the darker scene seen
    // without movement, cut at the same place as the series.
    const Picture inPlace = cropped(seen(darker, width, height, {}), left, top, series.m_iWidth, series.m_iHeight);
    EXPECT_GT(closeness(toPicture(series.m_Exposures[0]->full()), inPlace), 30);
}

TEST(Alignment, looksAsFarAndAsCloselyAsChosen)
{
    const Picture wide = makeScene(width * 3 / 2, height * 3 / 2).sharp, master = seen(wide, width, height, {});
    // The settings are chosen before the photos are added. What comes back is the first photo
    // after the cut, so its width tells whether a shift was found.
    const auto aligned = [&](const Picture& photo, const auto& choose) {
        CExposureSeries series;
        choose(series.m_Import);
        addPictures(series, {photo, master, master});
        series.alignSeries(nullptr, false);
        return toPicture(series.m_Exposures[0]->full());
    };
    const auto widthWithin = [&](float radius) {
        // With zoom and further passes off, only the shift of 9 pixels can change the width.
        // Radius 1 finds it and leaves 471 columns; with 0 the search doesn't reach that far and
        // more is left.
        return aligned(seen(wide, width, height, {.x = 9}),
                       [=](ImportSettings& import) {
                           import.zoom = import.multiPass = false;
                           import.searchRadius = radius;
                       })
            .width;
    };
    EXPECT_EQ(widthWithin(1), width - 9);
    EXPECT_GT(widthWithin(0), width - 9);

    const Picture bent = seen(wide, width, height, {.degrees = 0.7});
    // Zoom and shift are off, so the turn is left to the search for detail. The check asks only
    // that the accuracy makes a difference, not which picture is better.
    const auto bentBack = [&](float accuracy) {
        return aligned(bent,
                       [=](ImportSettings& import) {
                           import.zoom = import.shift = false;
                           import.detail = true;
                           import.accuracy = accuracy;
                       })
            .pixels;
    };
    EXPECT_NE(bentBack(0), bentBack(1));
}

// The first photo shows a smaller part of the scene, and that farther to the left. Scaled, it leaves 5 pixels empty
// on each side; moved, 32 more on the right.
TEST(Alignment, cutsWhatZoomAndShiftLeaveEmptyTogether)
{
    const Picture wide = makeScene(width * 3 / 2, height * 3 / 2).sharp;
    const Picture master = seen(wide, width, height, {});
    CExposureSeries series;
    series.m_Import.multiPass = false; // a second pass would find the rest
    addPictures(series, {seen(wide, width, height, {.zoom = 0.98, .x = -20}), master, master});
    series.alignSeries(nullptr, false);
    // Zoom and shift have to be cut in one change; two would mean that one was cut after the
    // other. ASSERT, because the lines below read the first entry.
    ASSERT_EQ(series.m_Geometry.changes.size(), 1u);
    EXPECT_NEAR(series.m_Geometry.changes[0].left, 5, 2);
    // The right edge is a column counted from the left of the old picture, not a number of columns
    // cut: 480 - 5 - 32 = 443.
    EXPECT_NEAR(series.m_Geometry.changes[0].right, width - 5 - 32, 3);
}

TEST(Alignment, isNotLeftOutWithoutAWord)
{
    const Picture wide = makeScene(300, 300).sharp, master = seen(wide, 220, 220, {});
    int unmoved = 0;
    // Each round lets another request for scratch memory fail. The alignment may manage without
    // it, but if it doesn't, it has to say so.
    for (int request = 1; request < 10; ++request) {
        CExposureSeries series;
        series.m_Import.zoom = series.m_Import.multiPass = false;
        addPictures(series, {seen(wide, 220, 220, {.x = 4}), master, master});
        const ShownMessages messages;
        // Set only after the photos are in, so that the requests of alignSeries are the ones
        // counted, and set back to 0 right after it so that nothing else fails.
        failScratchRequest(request);
        series.alignSeries(nullptr, false);
        failScratchRequest(0);
        // 220 less the shift of 4: the photo was aligned in spite of the failure, and no message
        // is needed.
        if (series.m_iWidth == 216)
            continue;
        ++unmoved;
        EXPECT_GT(messages.texts.size(), 0) << request;
    }
    // Without this the test would pass even if no failure ever reached the alignment.
    EXPECT_GE(unmoved, 3);
}

TEST(Alignment, findsBordersThatShowNothing)
{
    const Picture grain = randomPicture(width, height);
    Picture photo = uniformPicture(width, height, 20000, 20000, 20000);
    // The grain fills columns 96 to 431 and rows 0 to 251; the even grey around it is the border
    // to be found.
    for (int y = 0; y < height * 7 / 10; ++y) // detail from 20 % on the left to 90 % on the right, and down to 70 %
        std::copy_n(&grain.pixels[size_t(y) * width * 3], width * 7 / 10 * 3,
                    &photo.pixels[(size_t(y) * width + width / 5) * 3]);
    // Borders come in percent of the width or height. Those expected are one more than the empty
    // 20, 10 and 30.
    const Borders found = measureBorderDetail({photo.pixels.data(), width, height}, 1, {});
    EXPECT_NEAR(found.left, 21, 2);
    EXPECT_NEAR(found.right, 11, 2);
    EXPECT_LE(found.top, 2);
    EXPECT_NEAR(found.bottom, 31, 2);
    // The last argument limits what may be found: 21 on the left becomes 10.
    EXPECT_EQ(measureBorderDetail({photo.pixels.data(), width, height}, 1, {10, 50, 50, 50}).left, 10);

    CExposureSeries series;
    addPictures(series, {photo, photo, photo});
    // The three photos are the same, so nothing moves, and whatever is cut comes from the borders
    // that the second argument asks for.
    series.alignSeries(nullptr, true);
    // On the left two fifths of 21 are 8.4, less 5 makes 3.4; on the right 4.4 is below 5 and
    // nothing goes. So about 97 % of the width stays. At the bottom 12.4 less 5 leaves about 93 %
    // of the height.
    EXPECT_NEAR(series.m_iWidth, width * 0.97, 4); // two fifths of an empty border, but for 5 %
    EXPECT_NEAR(series.m_iHeight, height * 0.93, 4);
}

} // namespace
