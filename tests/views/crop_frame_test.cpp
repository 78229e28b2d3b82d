/*
 * Tests the crop frame, which is dragged by handles, moved, or sized in steps inside a picture's
 * area. A fixed table gives exact results, random drags check the rules that hold for whatever is
 * done, and the last two tests cover sizing in single pixels and finding the handle under the
 * mouse. A negative aspect stands for a free shape; a positive one is width / height and makes the
 * other side follow.
 */
#include "views/crop/crop_frame.h"

#include <gtest/gtest.h>
#include <random>

namespace {

// The picture starts at (10, 20) and not at the origin, so that mixing up positions in the view
// with positions in the picture shows. By default it reaches to (410, 320).
CropFrame frameOf(float aspect, QSize picture = {400, 300})
{
    CIntRect sides = CIntRect::covering({1000, 1000});
    sides.setSides(10, 20, 10 + picture.width(), 20 + picture.height());
    return {sides, aspect};
}

} // namespace

TEST(CropFrame, FollowsItsHandles)
{
    // A new frame is the largest of its shape, centred: 16:9 gives 400 x 225 with its top at 20 +
    // 75 / 2, cut to 57. When a side is dragged with a fixed shape, the other dimension changes
    // around its middle: with aspect 2 the height goes from 200 to 100 around y = 170, so the top
    // is 120. Sides stop 40 short of the opposite one, as in 10 to 50 for the second case.
    const struct
    {
        const char* name;
        float aspect;
        int handle;
        QPoint target;
        QRect crop;
    } cases[] = {
        {"a corner", -1, FrameLeft | FrameTop, {110, 70}, {110, 70, 300, 250}},
        {"over the other side", -1, FrameRight, {-50, 0}, {10, 20, 40, 300}},
        {"out of the picture", -1, FrameRight | FrameBottom, {900, 200}, {10, 20, 400, 180}},
        {"moved to the end", 1, CropFrame::MoveHandle, {900, 900}, {110, 20, 300, 300}},
        {"16:9 starts centred", 16.f / 9, CropFrame::MoveHandle, {210, 169}, {10, 57, 400, 225}},
        {"the height follows", 2, FrameRight, {210, 0}, {10, 120, 202, 100}},
        {"no room to follow", 1, FrameLeft, {10, 0}, {59, 20, 301, 300}},
        {"the width follows", 0.5f, FrameTop, {0, 900}, {190, 238, 40, 82}},
    };
    for (const auto& c : cases) {
        CropFrame frame = frameOf(c.aspect);
        frame.drag(c.handle, c.target);
        EXPECT_EQ(frame.crop().toRect(), c.crop) << c.name;
    }
}

TEST(CropFrame, StaysInsideLargeEnoughAndInShapeWhateverIsDragged)
{
    // The fixed seed repeats the same drags in every run, so a failure can be reproduced.
    std::mt19937 random(1);
    for (const QSize picture : {QSize(400, 300), QSize(201, 455)})
        for (const float aspect : {-1.f, 1.f, 2.f, 1.5f, 4.f / 3, 16.f / 9, 0.5f, 2.f / 3}) {
            CropFrame frame = frameOf(aspect, picture);
            for (int i = 0; i < 500; ++i) {
                std::vector<int> handles = frame.sizeHandles();
                ASSERT_EQ(handles.size(), aspect < 0 ? 8u : 4u) << aspect;
                handles.push_back(CropFrame::MoveHandle);
                const int handle = handles[random() % handles.size()];
                // Targets run from -50 to 549 and often lie outside the picture. The braces fix
                // the order in which the two random numbers are drawn; with parentheses it would
                // be left to the compiler.
                const QPoint target{int(random() % 600) - 50, int(random() % 600) - 50};
                frame.drag(handle, target);
                const QRect crop = frame.crop().toRect();
                ASSERT_TRUE(QRect({10, 20}, picture).contains(crop));
                ASSERT_GE(std::min(crop.width(), crop.height()), 40) << aspect;
                if (aspect > 0) {
                    // Sides are whole pixels, so the shape can be met only roughly.
                    ASSERT_NEAR(crop.width(), crop.height() * aspect, 3) << aspect;
                }
            }
        }
}

TEST(CropFrame, IsSizedPixelByPixelAndGrowsAwayFromThePicturesEdge)
{
    for (const float aspect : {-1.f, 1.f, 2.f, 0.5f})
        for (const QPoint way : {QPoint(1, 0), QPoint(0, 1)}) {
            CropFrame frame = frameOf(aspect);
            const QRect largest = frame.crop().toRect();
            const auto size = [&] { return frame.crop().toRect().size(); };
            for (int i = 1; i <= 50; ++i) {
                frame.enlarge(-way);
                // Each step must take exactly one pixel from the side asked for. The other side is
                // checked after each step too, so rounding errors can't add up over the 50.
                ASSERT_EQ(way.x() ? size().width() : size().height(),
                          (way.x() ? largest.width() : largest.height()) - i);
                if (aspect > 0) {
                    ASSERT_NEAR(size().width(), float(size().height()) * aspect, 1) << aspect;
                }
            }
            EXPECT_EQ(frame.crop().toRect().topLeft(), largest.topLeft());
            // 900 is more than any side here, so the frame runs into its smallest size, and below
            // into its largest.
            frame.enlarge(-900 * way);
            EXPECT_EQ(std::min(size().width(), size().height()), CropFrame::leastSide) << aspect;
            // From the far corner there is no room to the right or below, so the frame must grow
            // to the left and upwards to become as large as before.
            frame.move({900, 900});
            frame.enlarge(900 * way);
            EXPECT_EQ(size(), largest.size()) << aspect;
        }
}

TEST(CropFrame, AHandleAtItsEdgeComesBeforeMoving)
{
    CropFrame frame = frameOf(-1);
    EXPECT_EQ(frame.handleAt({200, 200}), CropFrame::NoHandle); // the whole picture can't be moved
    frame.drag(FrameLeft, {110, 0});
    // The left side is now at 110. A handle is caught 9 points inside it but not at 10, where
    // moving begins; 10 points outside there is nothing.
    EXPECT_EQ(frame.handleAt({119, 170}), FrameLeft);
    EXPECT_EQ(frame.handleAt({120, 170}), CropFrame::MoveHandle);
    EXPECT_EQ(frame.handleAt({100, 170}), CropFrame::NoHandle);
    // Fractions count from the picture's own corner: (110 - 10) / 400 = 0.25.
    EXPECT_EQ(frame.fractions(), (FractionRect{0.25f, 0, 1, 1}));
}
