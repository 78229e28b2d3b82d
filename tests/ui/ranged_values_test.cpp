/*
 * Pins down the small helpers for numbers, rectangles, texts and labels, mostly at their edges:
 * halves, values beyond the end, empty ranges and sizes too small for their contents. Most tests
 * are tables of input and expected result, and a failing row is named by its text or its input.
 * The helpers are plain functions, while CFloatRect and CBaseLabel keep state, so for these the
 * order of the calls matters.
 */
#include "ui/kit/eliding.h"
#include "ui/kit/float_ranges.h"
#include "ui/kit/image_label.h"
#include "ui/kit/interpolation.h"
#include "ui/kit/ranged_values.h"
#include "ui/kit/widget_states.h"

#include <gtest/gtest.h>
#include <QFontMetrics>

TEST(RangedValues, RoundAndInterpolate)
{
    // Halves go away from zero, so lerpInt(10, 0, 0.25) = 7.5 becomes 8. Wrapping counts both
    // ends: 0 to 359 are 360 values, and 725 - 720 = 5. Where the upper limit is below the lower
    // one, the lower one is the result.
    const struct
    {
        const char* what;
        int result, expected;
    } cases[] = {
        {"half up", roundHalfAway(0.5f), 1},
        {"half down", roundHalfAway(-2.5f), -3},
        {"below half", roundHalfAway(1.49f), 1},
        {"falling", lerpInt(10, 0, 0.25f), 8},
        {"beyond the end", lerpInt(0, 10, 1.5f), 10},
        {"there", triangleLerp(0, 100, 0.5f), 100},
        {"half-way back", triangleLerp(0, 100, 0.75f), 50},
        {"after", triangleLerp(0, 100, 1.2f), 0},
        {"angle below", wrapIntoRange(-1, 0, 359), 359},
        {"angle above", wrapIntoRange(725, 0, 359), 5},
        {"no range", wrapIntoRange(5, 10, 3), 10},
    };
    for (const auto& c : cases)
        EXPECT_EQ(c.result, c.expected) << c.what;
    EXPECT_FLOAT_EQ(wrapFraction(3, 2, 0), 1);
    EXPECT_FLOAT_EQ(wrapFraction(3, 2, 0.25f), 0.75f);
    // Without rounding the decimals are cut off towards zero: -2.7 gives -2, not -3.
    EXPECT_EQ(pointFToPoint({2.7, -2.7}, false), QPoint(2, -2));
}

TEST(RangedValues, RectanglesAndSizesStayInside)
{
    // Corners are inclusive, so the last column of a width of 100 is 99. A rectangle wholly
    // outside shrinks to the nearest column and doesn't become empty.
    const struct
    {
        QRect rect, expected;
    } cases[] = {
        {{QPoint(-5, 3), QPoint(120, 40)}, {QPoint(0, 3), QPoint(99, 40)}},
        {{QPoint(150, 3), QPoint(200, 40)}, {QPoint(99, 3), QPoint(99, 40)}},
    };
    for (const auto& c : cases) {
        QRect rect = c.rect;
        clampRectInto(rect, {0, 0, 100, 50});
        EXPECT_EQ(rect, c.expected);
    }
    // The largest size of the wanted shape that fits: 4:1 keeps the width of 400 and cuts the
    // height to 100. An aspect with a zero leaves the size alone.
    EXPECT_EQ(cropSizeToAspect({400, 200}, {1, 1}), QSizeF(200, 200));
    EXPECT_EQ(cropSizeToAspect({400, 200}, {4, 1}), QSizeF(400, 100));
    EXPECT_EQ(cropSizeToAspect({400, 200}, {0, 1}), QSizeF(400, 200));

    CFloatRect view;
    view.setValues(0.9f, 2, 1, 0.5f);
    // Narrowing a range also pulls in values set before: x goes from 0.9 to 0.5 and the width from
    // 1 to 0.5.
    view.setHorizontalRange(0.25f, 0.5f);
    EXPECT_EQ(view.values(), QRectF(0.5, 1, 0.5, 0.5));
}

TEST(RangedValues, LongTextsLoseTheirMiddle)
{
    // Five letters are kept besides the dots, and the odd one goes to the end, where a file name
    // has its extension.
    EXPECT_EQ(middleElide("abcdefgh", "...", 5), "ab...fgh");
    EXPECT_EQ(middleElide("abcdefgh", "...", 1), "");
    const QFont font;
    const QString text = "/home/anna/Bilder/2024/Makro/Libelle am Morgen/stapel_0001.tif";
    const QString elided = elideTextToWidth(text, "...", font, 150);
    EXPECT_TRUE(elided.startsWith("/ho") && elided.endsWith("tif"));
    EXPECT_LE(QFontMetrics(font).horizontalAdvance(elided), 150);
    EXPECT_EQ(elideTextToWidth(text, "...", font, 5), "");
}

TEST(ImageLabel, InnerRectangleAndRelativePositions)
{
    GUI::CBaseLabel label(nullptr);
    label.resize(100, 50);
    EXPECT_EQ(label.pixmapRect(), QRectF());
    // A border of 24 takes 48 from both sides: 100 x 50 leaves 52 x 2. With 30 nothing is left of
    // the height, so the result is empty, and a negative border counts as none.
    const struct
    {
        float border;
        QRectF inner;
    } cases[] = {{24, {24, 24, 52, 2}}, {30, {}}, {-2, {0, 0, 100, 50}}};
    for (const auto& c : cases) {
        label.setBorderWidth(c.border);
        EXPECT_EQ(label.innerRect(), c.inner) << c.border;
    }
    // Relies on the last row above, which left the label without a border: 25 of 50 is 0.5, and
    // positions outside are held to 0 and 1.
    EXPECT_EQ(label.toRelative({150, 25}), QPointF(1, 0.5));
    EXPECT_EQ(label.toRelative({-3, 0}), QPointF(0, 0));
}

TEST(RangedValues, KnowTheirLimits)
{
    const QPixmap empty, filled(1, 1);
    const struct
    {
        const char* what;
        bool inside, outside;
    } cases[] = {
        {"from zero", inRangeFromZero(5, 5), inRangeFromZero(-1, 5)},
        {"odd", isOdd(-3), isOdd(4)},
        {"offset", rectContainsOffset({50, 50, 10, 20}, {-1, 19}), rectContainsOffset({50, 50, 10, 20}, {10, 0})},
        {"pixmap", isValidPixmap(&filled), isValidPixmap(&empty) || isValidPixmap(nullptr)},
        {"button", isRightButton(Qt::RightButton), isRightButton(Qt::LeftButton)},
    };
    for (const auto& c : cases)
        EXPECT_TRUE(c.inside && !c.outside) << c.what;
    EXPECT_EQ(cropSizeToAspectInt({300, 200}, {1, 2}), QSize(100, 200));

    CFloatRect rect;
    rect.setHorizontalRange(0, 10);
    rect.setVerticalRange(2, 4);
    rect.setValues(-1, 3, 12, 5);
    EXPECT_EQ(rect.values(), QRectF(0, 3, 10, 4));
}
