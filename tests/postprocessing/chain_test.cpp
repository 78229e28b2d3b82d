#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/operator_catalogue.h"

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
