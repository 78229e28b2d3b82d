/*
 * Drives a StencilSet through edits, repairs of damaged values and geometry changes of an exposure
 * series. The fixture gives the set a search over a random 300 x 200 picture; positions are
 * fractions of width and height, so the tests scale by 300 and 200 to compare pixels. The
 * StencilsFollow tests use sets without a picture and pass changes to follow(), once through the
 * listener of a series and once directly.
 */
#include "model/series/exposure_series.h"
#include "model/series/stencil_set.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>

namespace {

class Stencils : public testing::Test
{
protected:
    const Picture picture = randomPicture(300, 200);
    // The search is built from the pixels of picture, and members are initialised in the order of
    // their declaration, so picture has to stay above it.
    const StencilSearch search{300, 200, picture.pixels.data()};
    StencilSet set;

    Stencils() { set.setPicture(&search); }

    std::vector<float> radii() const
    {
        std::vector<float> all;
        for (const SStencil& stencil : set.list())
            all.push_back(stencil.radius);
        return all;
    }
    QPointF source(int i) const { return set.position({i, SStencilHandle::Source}); }
};

} // namespace

TEST_F(Stencils, TheLargeOnesComeFirstAndTheSelectionGoesRound)
{
    // The steps share one set, so each starts from what the one before left; -1 stands for no
    // selection. With false, resizeSelected keeps the order 0.05, 0.01, 0.02; with true it sorts,
    // and the selection goes with its stencil from 1 to 2.
    const struct
    {
        const char* what;
        std::function<void()> action;
        std::vector<float> radii;
        int selected;
    } steps[] = {
        {"select in none", [&] { set.selectOther(true); }, {}, -1},
        {"add",
         [&] {
             set.addStencil({0.2, 0.2}, 0.02f);
         },
         {0.02f},
         -1},
        {"add a larger one",
         [&] {
             set.addStencil({0.4, 0.2}, 0.05f);
         },
         {0.05f, 0.02f},
         -1},
        {"add between",
         [&] {
             set.select({set.addStencil({0.6, 0.2}, 0.03f)});
         },
         {0.05f, 0.03f, 0.02f},
         1},
        {"resize", [&] { set.resizeSelected(0.01f, false); }, {0.05f, 0.01f, 0.02f}, 1},
        {"let go", [&] { set.resizeSelected(0.01f, true); }, {0.05f, 0.02f, 0.01f}, 2},
        {"next", [&] { set.selectOther(true); }, {0.05f, 0.02f, 0.01f}, 0},
        {"delete the first", [&] { set.deleteSelected(); }, {0.02f, 0.01f}, 1},
        {"previous", [&] { set.selectOther(false); }, {0.02f, 0.01f}, 0},
        {"delete nothing", [&] { set.deselectAll(), set.deleteSelected(); }, {0.02f, 0.01f}, -1},
        {"previous of none", [&] { set.selectOther(false); }, {0.02f, 0.01f}, 1},
        {"delete all", [&] { set.deleteSelected(), set.deleteSelected(); }, {}, -1},
    };
    for (const auto& step : steps) {
        step.action();
        EXPECT_EQ(radii(), step.radii) << step.what;
        EXPECT_EQ(set.selectedIndex(), step.selected) << step.what;
    }
}

TEST_F(Stencils, ACoveredSourceMovesUnlessTheUserPlacedIt)
{
    set.addStencil({0.2, 0.2}, 0.05f);
    // 0.06 of the height is 12 pixels. The radii are 10 and 4 pixels, so the new stencil overlaps
    // the source, which has to move more than 14 pixels away.
    const QPointF atItsRim = source(0) + QPointF(0, 0.06);
    set.addStencil(atItsRim, 0.02f);
    EXPECT_GT(std::hypot((source(0) - atItsRim).x() * 300, (source(0) - atItsRim).y() * 200), 0.07 * 200);

    set.setPosition({0, SStencilHandle::Source}, {0.8, 0.8});
    set.addStencil({0.8, 0.8}, 0.02f);
    EXPECT_EQ(source(0), QPointF(0.8, 0.8));
    set.select({0});
    // 0.04 is still the largest radius, so index 0 names the same stencil after the sorting.
    set.resizeSelected(0.04f, true);
    EXPECT_TRUE(set.getStencil(0).findbestmatch);
    EXPECT_NE(source(0), QPointF(0.8, 0.8));
}

TEST_F(Stencils, TheyStayInThePictureWhileThereIsOne)
{
    const SStencil outside{false, 0.05f, 1, 1, -0.5, 0, 1};
    set.setStencil(0, outside);
    set.setPicture(nullptr);
    set.clampStencils();
    EXPECT_EQ(set.getStencil(0), outside);

    set.setPicture(&search);
    set.clampStencils();
    // The radius of 0.05 is 10 pixels and the source's circle has to lie wholly inside, so x goes
    // from 0 to 10 and y from 200 to 190.
    EXPECT_NEAR(source(0).x() * 300, 10, 0.001);
    EXPECT_NEAR(source(0).y() * 200, 190, 0.001);
    set.select({0});
    set.setBestMatch(true);
    set.moveTarget({-5, -5});
    // A target may have its centre on the edge. The move counts in pixels: from the last column,
    // 299, it leads to 294, and y is held at 0.
    EXPECT_NEAR(set.getStencil(0).dstx * 300, 294, 0.001);
    EXPECT_EQ(set.getStencil(0).dsty, 0);
    EXPECT_TRUE(set.getStencil(0).findbestmatch) << "the edge is no failed search";
}

TEST_F(Stencils, DamagedValuesAreMendedAndAFullSetTakesNoMore)
{
    // Positions that aren't finite become the middle, 0.5, and the huge radius becomes 0.05, while
    // the usable 0.1 and 0.2 stay.
    set.setStencil(0, {false, 1e30f, NAN, INFINITY, 0.1, NAN, 0.2});
    EXPECT_EQ(set.getStencil(0), (SStencil{false, 0.05f, 1, 0.5, 0.1, 0.5, 0.2}));
    // Setting the index just past the end makes the set grow. The last round, at index 200, is
    // ignored because the set is full.
    for (unsigned i = 1; i <= 200; ++i)
        set.setStencil(i, {.radius = i == 1 ? NAN : -1});
    EXPECT_EQ(set.getStencil(1).radius, 0.025f);
    EXPECT_EQ(set.getStencil(2).radius, 0.009f);
    EXPECT_EQ(set.addStencil({0.5, 0.5}, 0.02f), -1);
    EXPECT_EQ(set.getStencilCount(), 200);
    EXPECT_EQ(set.getStencil(200), SStencil());
}

// Painting and then changing the photo gives what changing and then painting gives.
TEST(StencilsFollow, EveryTurnMirrorAndCrop)
{
    const std::function<int(CExposureSeries&)> changes[] = {
        &CExposureSeries::Mirror, &CExposureSeries::Flip, &CExposureSeries::RotateLeft,
        &CExposureSeries::RotateRight,
        [](CExposureSeries& series) { return series.Resize(30, 20, 290, 180, true); }};
    const SStencil stencil{true, 0.0321f, 1, 0.25, 0.25, 0.7, 0.6};
    const Picture plain = randomPicture(300, 200);
    Picture painted = plain;
    MP_StencilApply({&stencil, 1}, 300, 200, painted.pixels.data(), painted.pixels.data());

    for (const auto& change : changes) {
        StencilSet set;
        set.setStencil(0, stencil);
        CExposureSeries first, later;
        addPictures(first, {painted});
        addPictures(later, {plain});
        // The set is declared before the series, so it outlives the listener that refers to it.
        later.m_GeometryListener = [&](const GeometryChange& what, QSize before) { set.follow(what, before); };
        ASSERT_EQ(change(first), MP_SUCCESS);
        ASSERT_EQ(change(later), MP_SUCCESS);
        const PictureView photo = later.m_pMaster->full();
        MP_StencilApply(set.list(), photo.width, photo.height, photo.pixels, photo.pixels);
        EXPECT_LE(largestDifference(toPicture(photo), toPicture(first.m_pMaster->full())), 16) << &change - changes;
    }
}

TEST(StencilsFollow, ACropDropsThoseThatItCutsOff)
{
    StencilSet set;
    set.setStencil(0, {true, 0.05f, 1, 0.09, 0.3, 0.5, 0.3});  // its target
    set.setStencil(1, {true, 0.05f, 1, 0.5, 0.3, 0.12, 0.3});  // a part of its source
    set.setStencil(2, {true, 0.05f, 1, 0.11, 0.3, 0.5, 0.05}); // half of its target, and its source touches the top
    // The crop keeps x from 100 to 1000. The first target's centre is at 90 and the second source
    // reaches down to 70, so both go. The third target's centre, at 110, stays and is then 10
    // pixels from the left of 900.
    EXPECT_EQ(set.follow({GeometryChange::Crop, 100, 0, 1000, 500}, {1000, 1000}), 2);
    ASSERT_EQ(set.getStencilCount(), 1);
    EXPECT_NEAR(set.getStencil(0).dstx * 900, 10, 1);
    EXPECT_EQ(set.getStencil(0).radius, 0.05f);
}
