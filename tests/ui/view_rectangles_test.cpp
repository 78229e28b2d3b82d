/*
 * Tests three small helpers: a buffer that is reused between sizes, rectangles whose sides are
 * held within ranges, and a label that has its picture drawn by a callback.
 */
#include "ui/kit/growing_buffer.h"
#include "ui/kit/rendered_label.h"
#include "ui/kit/view_rectangles.h"

#include <gtest/gtest.h>
#include <new>

TEST(ViewRectangles, BufferGrowsButNeverShrinks)
{
    Helper::CGrowingBuffer<unsigned> buffer;
    EXPECT_TRUE(buffer.allocate(0));
    EXPECT_FALSE(buffer.data());
    EXPECT_TRUE(buffer.allocate(10));
    buffer.data()[3] = 7;
    // False says that the old memory was large enough and keeps its contents. Growing to 11 starts
    // from zeros, so the 7 is not carried over.
    EXPECT_FALSE(buffer.allocate(4));
    EXPECT_EQ(buffer.data()[3], 7u);
    EXPECT_TRUE(buffer.allocate(11));
    EXPECT_EQ(buffer.data()[3], 0u);
}

TEST(ViewRectangles, SidesStayInTheirRanges)
{
    // The square grows to the height of 100 and is centred: (200 - 100) / 2 = 50. Its right and
    // bottom sides count as inside.
    CIntRect area = pictureAreaIn({200, 100}, {30, 30});
    EXPECT_EQ(area.toRect(), QRect(50, 0, 100, 100));
    EXPECT_TRUE(area.contains(150, 100));
    EXPECT_FALSE(area.contains(151, 100));

    area.setSides(-5, 10, 500, 90);
    EXPECT_EQ(area.toRect(), QRect(0, 10, 200, 80));
    // From here the present sides are the limits, so the top stays at 10.
    area.confineToItself();
    area.setTop(0);
    // The right side is 0.5025 * 200 = 100.5, rounded to 101, and the top of -1 is held at 10.
    EXPECT_EQ(area.subRect({0.25f, -1, 0.5025f, 0.5f}).toRect(), QRect(50, 10, 51, 40));
    CIntPoint corner = area.bottomRight;
    corner.resetToOrigin(); // as near as its ranges allow
    EXPECT_EQ(QPoint(corner.x.value, corner.y.value), QPoint(0, 10));

    area.setHorizontalRange(300, 400);
    EXPECT_FALSE(area.isValid());
    EXPECT_FALSE(area.contains(300, 50));
}

TEST(ViewRectangles, LabelKeepsItsPictureWithoutMemory)
{
    GUI::CRenderedLabel label(nullptr);
    ASSERT_TRUE(label.renderPixmap({1, 1}, [](uint32_t* pixels) { return pixels[0] = 0xff102030; }));
    // The exception must end inside renderPixmap and come out as false.
    EXPECT_FALSE(label.renderPixmap({2, 2}, [](uint32_t*) -> bool { throw std::bad_alloc(); }));
    EXPECT_EQ(label.pixmap().toImage().pixel(0, 0), 0xff102030);
}
