#include "raw/input_block.h"

#include <gtest/gtest.h>
#include <QPushButton>
#include <QTest>

// Else a scroll bar whose press starts a development would run on by itself.
TEST(InputBlock, LetsGoOfWhatWasPressedBeforeIt)
{
    QPushButton button;
    button.show();
    InputBlock block;
    QTest::mousePress(&button, Qt::LeftButton);
    ASSERT_TRUE(button.isDown() && block.begin());
    QTest::mouseRelease(&button, Qt::LeftButton);
    EXPECT_FALSE(button.isDown());
    QTest::mousePress(&button, Qt::LeftButton);
    EXPECT_FALSE(button.isDown());
}
