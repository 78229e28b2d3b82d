/*
 * Checks single entries of a chain, made from the defaults in the operator catalogue. An entry has
 * an effect only while its values are not neutral, and its places on the subject follow when the
 * photo is cropped, turned or mirrored. Entries changed in this way must still pass the catalogue
 * unaltered.
 */
#include "model/photo/geometry_change.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/chain/placed_values.h"

#include <gtest/gtest.h>

TEST(ChainEntry, HasAnEffectOnlyWhenItsValuesAreNotNeutral)
{
    SPPOperator sharpen = OperatorCatalogue::instance().defaultEntry("MP_calcPixelSharpen");
    float& strength = sharpen.vParameters[0].pfValues[0];
    strength = 0.5f;
    EXPECT_TRUE(CPostProcessing::isOperatorEffective(sharpen));
    strength = 0;
    EXPECT_FALSE(CPostProcessing::isOperatorEffective(sharpen));
}

TEST(ChainEntry, KeepsItsPlacesOnTheSubject)
{
    const SPPOperator fresh = OperatorCatalogue::instance().defaultEntry("MP_calcPixelVignette");
    // Found by its type, so the test doesn't depend on where the catalogue puts the position among
    // the parameters.
    const auto position =
        size_t(std::ranges::find(fresh.vParameters, int(PositionParameter), &SPPParameter::eType) -
               fresh.vParameters.begin());
    const struct
    {
        GeometryChange change;
        // The first crop keeps the right lower quarter, 200 by 100 of 400 by 200 pixels. The half
        // width 0.25 is 100 pixels and becomes 0.5; the centre at x = 200 lands on the new left
        // edge, 0. In the second crop it lies 200 pixels left of a frame 100 wide, which gives -1.
        std::array<float, 4> shape; // its half sizes and its centre
        // Unlike the centre of a shape, a point stays within the frame: at a height of 50 pixels
        // it would come to -0.5 in the first crop and is held at 0.
        std::array<float, 2> point;
    } cases[] = {
        {{GeometryChange::Crop, 200, 100, 400, 200}, {0.5f, 0.2f, 0, 0.5f}, {0.5f, 0}},
        {{GeometryChange::Crop, 300, 0, 400, 200}, {1, 0.1f, -1, 0.75f}, {0, 0.25f}}, // its centre is cut off
        {{GeometryChange::RotateLeft}, {0.1f, 0.25f, 0.75f, 0.5f}, {0.25f, 0.25f}},
        {{GeometryChange::Mirror}, {0.25f, 0.1f, 0.5f, 0.75f}, {0.25f, 0.25f}},
    };
    for (const auto& [change, shape, point] : cases) {
        std::vector<SPPOperator> chain = {fresh, fresh};
        chain[1].vParameters[position].pfValues = {0.75f, 0.25f};
        chain[1].vParameters.back().pfValues = {1, 0.25f, 0.1f, 0.4f, 0.6f, 1, 0.5f, 0.75f};
        EXPECT_TRUE(follow(chain, change, {400, 200}));
        EXPECT_EQ(chain[0], fresh) << "a vignette stays in the middle of the frame";
        const auto& moved = chain[1].vParameters.back().pfValues;
        const std::array<float, 9> expected = {1, shape[0], shape[1], 0.4f, 0.6f, 1, shape[2], shape[3], 0};
        for (size_t i = 0; i < expected.size(); ++i)
            EXPECT_NEAR(moved[i], expected[i], 1e-5) << change.kind << ", value " << i;
        for (size_t i = 0; i < point.size(); ++i)
            EXPECT_NEAR(chain[1].vParameters[position].pfValues[i], point[i], 1e-5) << change.kind;

        SPPOperator stored = chain[1];
        ASSERT_TRUE(OperatorCatalogue::instance().fit(stored));
        EXPECT_EQ(stored, chain[1]);
    }
}
