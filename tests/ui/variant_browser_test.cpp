/*
 * Tests the choice among picture variants on two levels. VariantGrid is pure geometry and is asked
 * directly which tile lies where, while HDRAlgorithmBrowser is driven as a real window with mouse,
 * wheel and keys. The window tests read pixels grabbed from the child "variantView", and most of
 * them identify a variant by its shade of red. As tiles grow and move over time, these tests wait
 * for a colour to arrive instead of looking once.
 */
#include "support/user_input.h"
#include "ui/windows/variant_browser.h"

#include <gtest/gtest.h>
#include <QPushButton>
#include <QTest>

namespace {

// Zoom and centre are handed on as differences from 1 and (0.5, 0.5), so the defaults change
// nothing. The 60 steps of 100 let the movement come to rest before the grid is asked.
VariantGrid settledGrid(int count, QSize picture, float zoom = 1, QPointF centre = {0.5, 0.5})
{
    VariantGrid grid({1200, 600}, std::vector<QSize>(size_t(count), picture));
    grid.zoomBy(zoom - 1);
    grid.moveBy(centre - QPointF(0.5, 0.5));
    for (int frame = 0; frame < 60; ++frame)
        grid.advance(100);
    return grid;
}

TEST(VariantGrid, FindsTheTileUnderTheMouse)
{
    const QSize large(1200, 800), small(60, 40);
    // The view has 1200 x 600 points, so 3 x 2 cells measure 400 x 300, and (1000, 450) is column
    // 2 of row 1: 1 * 3 + 2 = 5. At zoom 2 the point (200, 300) shows what was at 600 + (200 -
    // 600) / 2 = 400, thus column 1 of row 1 in 4 x 3: tile 5. A picture of 60 x 40 stays in the
    // middle of its cell, from 170 to 230, so 228 hits it and 232 doesn't.
    const struct
    {
        const char* name;
        int count;
        QSize picture;
        float zoom;
        QPointF centre;
        QPoint mouse;
        QSize grid;
        int hovered;
    } cases[] = {
        {"six", 6, large, 1, {.5, .5}, {1000, 450}, {3, 2}, 5},
        {"the gap between two", 6, large, 1, {.5, .5}, {400, 150}, {3, 2}, -1},
        {"seven", 7, large, 1, {.5, .5}, {750, 450}, {4, 2}, 6},
        {"an empty cell", 7, large, 1, {.5, .5}, {1050, 450}, {4, 2}, -1},
        {"the last of the largest grid", 400, large, 1, {.5, .5}, {1176, 575}, {25, 12}, 299},
        {"one too many for 20 x 9", 181, large, 1, {.5, .5}, {72, 75}, {25, 12}, 26},
        {"zoomed: the inner ones move out", 12, large, 2, {.5, .5}, {200, 300}, {4, 3}, 5},
        {"pushed beyond its limit: the first is in the middle", 12, large, 2, {2, 2}, {600, 300}, {4, 3}, 0},
        {"small pictures neither grow nor zoom", 6, small, 3, {.5, .5}, {228, 168}, {3, 2}, 0},
        {"beside a small picture", 6, small, 3, {.5, .5}, {232, 150}, {3, 2}, -1},
        {"pictures without pixels", 6, {0, 40}, 1, {.5, .5}, {200, 150}, {3, 2}, -1},
    };
    for (const auto& c : cases) {
        const VariantGrid grid = settledGrid(c.count, c.picture, c.zoom, c.centre);
        EXPECT_EQ(QSize(grid.columns(), grid.rows()), c.grid) << c.name;
        EXPECT_EQ(grid.tileAt(c.mouse), c.hovered) << c.name;
    }
    EXPECT_NEAR(settledGrid(6, large).tile(0).width(), 380, 1); // of a cell of 400
    // However far the zoom goes, a tile ends at the picture's own 1200 pixels.
    EXPECT_NEAR(settledGrid(6, large, 100).tile(0).width(), large.width(), 1);
}

// Each variant has a red of its own. The pictures are freed at once, and there is a name too few.
void fill(HDRAlgorithmBrowser& browser, int count)
{
    QStringList names;
    for (int i = 0; i < count; ++i) {
        // A row has 3 * 301 = 903 bytes, no multiple of four as QImage rows have by default.
        // Reading it with padded rows would shift the channels and spoil the pure red.
        std::vector<uchar> rgb(3 * 301 * 200);
        for (size_t k = 0; k < rgb.size(); k += 3)
            rgb[k] = uchar(100 + 10 * i);
        browser.setVariant(rgb.data(), unsigned(i), 301, 200);
        names << QString("Variante %1").arg(i);
    }
    browser.setVariantCount(count);
    browser.setVariantNames(names.mid(0, count - 1));
}

TEST(VariantBrowser, TellsWhatWasChosen)
{
    HDRAlgorithmBrowser browser(nullptr);
    QWidget* const view = browser.findChild<QWidget*>("variantView");
    // The grid is taken to have two rows, hence the 4 in the height. Cell 6 of 4 columns is column
    // 2, row 1: 5/8 of the width and 3/4 of the height.
    const auto middleOf = [&](int cell, int columns) {
        return QPoint(view->width() * (2 * (cell % columns) + 1) / (2 * columns),
                      view->height() * (2 * (cell / columns) + 1) / 4);
    };
    const auto colourAt = [&](QPoint place) { return view->grab().toImage().pixelColor(place); };
    // Waits until the tile has grown up to the mouse.
    const auto openAndHover = [&](int count, int cell) {
        fill(browser, count);
        browser.show();
        ASSERT_TRUE(QTest::qWaitForWindowActive(&browser));
        // The place is 20 points below the middle, so the tile must have grown before its colour
        // shows there.
        const QPoint place = middleOf(cell, count > 6 ? 4 : 3) + QPoint(0, 20);
        QTest::mousePress(view, Qt::LeftButton, {}, place);
        QTest::mouseRelease(view, Qt::LeftButton, {}, place);
        // A cell beyond the last variant gets no picture, so there is no colour to wait for.
        if (cell < count) {
            ASSERT_TRUE(QTest::qWaitFor([&] { return colourAt(place) == QColor(100 + 10 * cell, 0, 0); }, 60'000));
        }
    };

    openAndHover(8, 6);
    QTest::mouseDClick(view, Qt::LeftButton, {}, middleOf(6, 4));
    EXPECT_FALSE(browser.isVisible());
    EXPECT_EQ(browser.selection(), 6);

    openAndHover(2, 4); // where the former run had a picture
    // That something doesn't appear can't be waited for, so the view gets a moment to show a
    // leftover. Red 140 would be variant 4 of the former eight.
    QTest::qWait(150);
    EXPECT_NE(colourAt(middleOf(4, 3)), QColor(140, 0, 0));
    QTest::mouseDClick(view, Qt::LeftButton, {}, middleOf(4, 3));
    EXPECT_TRUE(browser.isVisible());
    // Leaving by the button and being closed by the program give different results, so a caller
    // can tell them apart.
    browser.findChild<QPushButton*>()->click();
    EXPECT_FALSE(browser.isVisible());
    EXPECT_EQ(browser.selection(), HDRAlgorithmBrowser::NothingChosen);

    openAndHover(3, 1);
    // Return takes the variant under the mouse.
    QTest::keyClick(&browser, Qt::Key_Return);
    EXPECT_EQ(browser.selection(), 1);

    openAndHover(3, 1);
    browser.closeWithoutSelection();
    EXPECT_FALSE(browser.isVisible());
    EXPECT_EQ(browser.selection(), HDRAlgorithmBrowser::ClosedByProgram);
}

TEST(VariantBrowser, FollowsWheelDragAndKeys)
{
    HDRAlgorithmBrowser browser(nullptr);
    QWidget* const view = browser.findChild<QWidget*>("variantView");
    fill(browser, 12); // 4 x 3
    browser.show();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&browser));
    const QPoint middle = view->rect().center();
    const auto comesTo = [&](int variant, QPoint place) {
        return QTest::qWaitFor(
            [&] { return view->grab().toImage().pixelColor(place) == QColor(100 + 10 * variant, 0, 0); }, 20'000);
    };
    // With 4 columns, an eighth of the width left of the middle is 3/8, the middle of column 1; in
    // row 1 of three this is variant 5. The left edge at 1/6 lies in column 0, which ends at 1/4.
    const QPoint leftOfMiddle = middle - QPoint(view->width() / 8, 0), leftEdge(view->width() / 6, middle.y());
    ASSERT_TRUE(comesTo(5, leftOfMiddle));
    // The keys bring the neighbour to the same place: the one above 5 is 5 - 4 = 1, and the one
    // right of that is 2.
    QTest::keyClick(&browser, Qt::Key_Up);
    EXPECT_TRUE(comesTo(1, leftOfMiddle));
    QTest::keyClick(&browser, Qt::Key_Right);
    EXPECT_TRUE(comesTo(2, leftOfMiddle));
    QTest::keyClick(&browser, Qt::Key_Home);
    EXPECT_TRUE(comesTo(5, leftOfMiddle));

    QTest::mousePress(view, Qt::LeftButton, {}, middle);
    QTest::mouseMove(view, middle + QPoint(view->width() / 4, 0));
    // Without a position QTest releases at the centre of the widget, where the drag began. The
    // pictures must keep the shift of one column all the same.
    QTest::mouseRelease(view, Qt::LeftButton);
    EXPECT_TRUE(comesTo(4, leftOfMiddle));
    QTest::keyClick(&browser, Qt::Key_C);
    ASSERT_TRUE(comesTo(4, leftEdge));
    for (int notch = 0; notch < 10; ++notch)
        turnWheel(view, 120, leftEdge);
    // 29 % of the width belonged to column 1 before, as column 0 ends at 25 %. Variant 4 gets
    // there by growing, and it still covers the pointer.
    EXPECT_TRUE(comesTo(4, {view->width() * 29 / 100, middle.y()})); // it has grown around the pointer
    EXPECT_TRUE(comesTo(4, leftEdge));
}

TEST(VariantBrowser, NamesAreReadOnABrightPicture)
{
    HDRAlgorithmBrowser browser(nullptr);
    QWidget* const view = browser.findChild<QWidget*>("variantView");
    const std::vector<uchar> white(3 * 300 * 200, 255);
    browser.setVariant(white.data(), 0, 300, 200);
    browser.setVariantCount(1);
    browser.setVariantNames({"HHHH"});
    browser.show();

    // A second grid of the same size tells where the tile will be once it has grown, so the test
    // needs no access to the browser's own.
    VariantGrid grid(view->size(), {{300, 200}});
    grid.advance(10'000); // grown
    const QRect tile = grid.tile(0);
    QImage seen;
    ASSERT_TRUE(QTest::qWaitFor(
        [&] {
            seen = view->grab(tile).toImage();
            return seen.pixelColor(2, 2) == Qt::white;
        },
        20'000));
    // Picture and letters are both white, so whatever is darker comes from the ground behind the
    // name. Grey 118 is the brightest that reaches 4.5 : 1; 119 gives about 4.48.
    int darkest = 255;
    for (int y = 2; y < seen.height() / 5; ++y)
        darkest = std::min(darkest, qGray(seen.pixel(seen.width() / 2, y)));
    EXPECT_LE(darkest, 118); // 4.5 : 1 against the white letters
}

// Of lines as thin as a pixel, a smaller tile shows the mean.
TEST(VariantBrowser, ShowsNothingRougherThanItIs)
{
    std::vector<uchar> rgb(3 * 1600 * 900);
    // i / 3 is the pixel, so white and black columns alternate; 1600 is even, which keeps them
    // upright from row to row.
    for (size_t i = 0; i < rgb.size(); ++i)
        rgb[i] = i / 3 % 2 ? 255 : 0;
    HDRAlgorithmBrowser browser(nullptr);
    for (unsigned i = 0; i < 12; ++i)
        browser.setVariant(rgb.data(), i, 1600, 900);
    browser.setVariantCount(12);
    browser.show();
    QWidget* const view = browser.findChild<QWidget*>("variantView");
    const QRect inTile(view->width() / 8 - 10, view->height() / 6, 20, 1); // the first of 4 x 3
    // The mean of 0 and 255 is about 127. Picking single pixels instead of averaging would leave
    // values near 0 or 255 in the strip.
    const auto isEven = [&] {
        const QImage row = view->grab(inTile).toImage();
        for (int x = 0; x < row.width(); ++x)
            if (std::abs(qGray(row.pixel(x, 0)) - 127) > 20)
                return false;
        return true;
    };
    EXPECT_TRUE(QTest::qWaitFor(isEven, 5'000));
}

} // namespace
