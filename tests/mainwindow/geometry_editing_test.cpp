/*
 * Drives the editor for the shapes that limit where an operator acts, and checks the numbers that
 * end up in the chain. The fixture loads a small series and appends two negatives, which cancel
 * each other wherever both act; this makes the effect of a shape visible in single pixels. Tests
 * open the painter through edit(), send mouse, key and button input to it, and read the outcome
 * with stored() straight from the selected preset. The last test needs no window: it feeds damaged
 * values to the set of shapes and to the mask.
 */
#include "core/geometry_mask.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "mainwindow/painter_session.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/dock/active_stack.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "support/test_pictures.h"
#include "support/user_input.h"
#include "ui/kit/parameter_slider.h"
#include "views/geometry/geometry_painter.h"
#include "views/geometry/geometry_view.h"
#include "views/preview/image_preview.h"

#include <QListWidget>

namespace {

// The chain ends with two entries that turn the picture into its negative; the second is selected.
class ShapeEditing : public testing::Test
{
protected:
    const TemporaryHome home;
    OpenWindow program;
    HDRPostProcessingDockWidget& dock = *program.window.m_pPostProcessing;
    ActiveStack* const stack = dock.findChild<ActiveStack*>();
    QListWidget* const list = stack->findChild<QListWidget*>();
    Answers answers{"Ja"};

    void SetUp() override
    {
        program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
        for (int i = 0; i < 2; ++i)
            stack->addOperator("MP_calcPixelNegative");
        program.waitUntilIdle();
    }

    // Counts from the end of the chain: 0 is the last entry, 1 the one before. The shapes are the
    // values of the entry's last parameter, and the reference shows later commits too.
    const GeometryValues& stored(int fromEnd = 0) const
    {
        const auto& entries = program.window.m_pPresets->getSelectedPreset()->m_pPostProcessing->m_vOperators;
        return (entries.rbegin() + fromEnd)->vParameters.back().pfValues;
    }
    void click(const char* button) const { shownButton(program.window, button)->click(); }

    // The work runs while the painter is open. Waiting afterwards lets the window finish its
    // calculation, so that a test can look at the result at once.
    template <typename Work> void edit(const Work& work)
    {
        workIn<CGeometryPainter>([this] { click("GeometryEdit"); }, work);
        program.waitUntilIdle();
    }
};

} // namespace

TEST_F(ShapeEditing, MouseKeysAndButtonsChangeTheEntry)
{
    edit([&](CGeometryPainter& painter) {
        auto* const view = painter.findChild<CGeometryLabel*>();
        const QRect area = view->frameOf({CGeometry::Additive, 1, 1});
        // The distance between the first and the last pixel, so that 1 / w is a step of one pixel
        // in the coordinates of a shape, which run from 0 to 1 across the picture.
        const float w = float(area.width() - 1), h = float(area.height() - 1);
        const auto at = [&](float x, float y) { return view->centreOf({.x = x, .y = y}); };
        const auto key = [&](Qt::Key key, Qt::KeyboardModifier modifier = {}) {
            QTest::keyClick(&painter, key, modifier);
        };
        using Shape = std::array<float, 8>;
        // Eight values for each shape. The first is 1 for an additive shape and 2 for a hole, the
        // next two are half the width and half the height, and the last two are the centre. With a
        // centre of 0.3 and half a width of 0.25, the right handle is at 0.55; dragged to 0.7, it
        // makes the half width 0.4.
        const Shape fresh = {1, 0.25f, 0.25f, 0.5f, 0.5f, 1, 0.5f, 0.5f};
        const Shape moved = {1, 0.25f, 0.25f, 0.5f, 0.5f, 1, 0.3f, 0.4f};
        const Shape wide = {1, 0.4f, 0.25f, 0.5f, 0.5f, 1, 0.3f, 0.4f};
        // A corner that is dragged past the centre doesn't turn the shape over: half of each side
        // stops at 11 pixels.
        const Shape tiny = {1, 11 / w, 11 / h, 0.5f, 0.5f, 1, 0.3f, 0.4f};
        // An arrow key moves by 1 pixel, with Shift by 5 and with Ctrl by 10. Ten to the right and
        // one back make 9.
        const Shape nudged = {1, 11 / w, 11 / h, 0.5f, 0.5f, 1, 0.3f + 9 / w, 0.4f - 5 / h};
        const Shape hole = {2, 0.25f, 0.25f, 0.5f, 0.5f, 1, 0.5f, 0.5f};
        const Shape hard = {2, 0.25f, 0.25f, 0.9f, 0.5f, 1, 0.5f, 0.5f};
        const Shape softer = {1, 0.25f, 0.25f, 0.85f, 0.5f, 1, 0.5f, 0.5f - 10 / h};
        const Shape aside = {2, 0.25f, 0.25f, 0.9f, 0.5f, 1, 1, 0.8f};
        // Swaps 1 and 2, as 3 - 1 = 2 and 3 - 2 = 1.
        const auto inverted = [](Shape shape) { return shape[0] = 3 - shape[0], shape; };
        const struct
        {
            const char* what;
            std::function<void()> action;
            std::vector<Shape> shapes;
            int selected;
        } steps[] = {
            {"Enter", [&] { key(Qt::Key_Return); }, {}, -1},
            {"add", [&] { click("GeometryAddPositive"); }, {fresh}, 0},
            {"drag by its inside", [&] { dragMouse(view, at(0.6f, 0.6f), at(0.4f, 0.5f)); }, {moved}, 0},
            {"right handle", [&] { dragMouse(view, at(0.55f, 0.4f), at(0.7f, 0.6f)); }, {wide}, 0},
            {"corner beyond the centre", [&] { dragMouse(view, at(0.7f, 0.65f), at(0.1f, 0.1f)); }, {tiny}, 0},
            {"keys",
             [&] {
                 key(Qt::Key_Right, Qt::ControlModifier), key(Qt::Key_Left), key(Qt::Key_Up, Qt::ShiftModifier);
             },
             {nudged},
             0},
            {"add a hole", [&] { click("GeometryAddNegative"); }, {nudged, hole}, 1},
            {"slider",
             [&] {
                 // Taking the focus away from the spin box ends the typing, which Qt reports as
                 // finished editing.
                 typeNumber(painter.findChildren<HDRSlider*>()[1]->findChild<QSpinBox*>(), "90"),
                     painter.setFocus();
             },
             {nudged, hard},
             1},
            {"right button",
             [&] { QTest::mouseClick(view, Qt::RightButton, {}, at(0.9f, 0.1f)); },
             {nudged, hard},
             1},
            {"click beside",
             [&] { QTest::mouseClick(view, Qt::LeftButton, {}, at(0.9f, 0.1f)); },
             {nudged, hard},
             -1},
            {"press whose release is lost, then a click beside",
             [&] {
                 // The shape under this press must not stick to the mouse: the next drag starts
                 // beside it and has to clear the selection without moving anything.
                 QTest::mousePress(view, Qt::LeftButton, {}, at(0.5f, 0.5f));
                 dragMouse(view, at(0.9f, 0.1f), at(0.8f, 0.2f));
             },
             {nudged, hard},
             -1},
            {"drag by the centre, out of the picture",
             [&] { dragMouse(view, at(0.5f, 0.5f), at(1, 0.8f) + QPoint(40, 0)); },
             {nudged, aside},
             1},
            {"duplicate", [&] { click("GeometryDuplicate"); }, {nudged, aside, hard}, 2},
            {"next", [&] { key(Qt::Key_PageDown); }, {nudged, aside, hard}, 0},
            {"invert", [&] { click("GeometryInvert"); }, {inverted(nudged), aside, hard}, 0},
            {"delete", [&] { key(Qt::Key_Delete); }, {aside, hard}, 1},
            {"invert all", [&] { click("GeometryInvertAll"); }, {inverted(aside), inverted(hard)}, 1},
            {"arrow keys of a slider, and after a click on the picture",
             [&] {
                 auto* const bar = painter.findChildren<HDRSlider*>()[1]->findChild<QSlider*>();
                 bar->setFocus();
                 QTest::keyClick(bar, Qt::Key_Left);
                 QTest::mouseClick(view, Qt::LeftButton, {}, at(0.5f, 0.5f));
                 // The key goes to whatever has the focus after the click, not to a fixed widget.
                 // If the slider had kept it, the shape would not move up by 10 pixels.
                 QTest::keyClick(painter.focusWidget(), Qt::Key_Up, Qt::ControlModifier);
             },
             {inverted(aside), softer},
             1},
            {"reset", [&] { click("GeometryReset"); }, {}, -1},
        };
        // The steps build on each other, so their order matters: each one starts with the shapes
        // and the selection that the previous one left.
        for (const auto& step : steps) {
            step.action();
            // Value 13, for example, is number 5 of shape 1. Values behind the last expected shape
            // have to be 0, so a leftover of a deleted shape is found as well.
            for (size_t i = 0; i < stored().size(); ++i)
                ASSERT_NEAR(stored()[i], i / 8 < step.shapes.size() ? step.shapes[i / 8][i % 8] : 0, 0.005)
                    << step.what << ", value " << i;
            ASSERT_EQ(painter.shapes().selectedIndex(), step.selected) << step.what;
        }
    });
}

// A crop has cut off its centre, and the user takes what is left of it.
TEST_F(ShapeEditing, AShapeBesideThePictureDoesNotJump)
{
    auto& entry = program.window.m_pPresets->getSelectedPreset()->m_pPostProcessing->m_vOperators.back();
    entry.vParameters.back().pfValues = {1, 0.7f, 0.2f, 0.5f, 0.5f, 1, -0.3f, 0.5f};
    // The values above went straight into the chain, past the widgets. Selecting another row and
    // then this one again makes the selection change, so the dock has an occasion to take them
    // over.
    list->setCurrentRow(0);
    list->setCurrentRow(1);
    edit([&](CGeometryPainter& painter) {
        auto* const view = painter.findChild<CGeometryLabel*>();
        const auto at = [&](float x, float y) { return view->centreOf({.x = x, .y = y}); };
        // The centre is at -0.3 and half the width is 0.7, so the right edge is at 0.4.
        EXPECT_NEAR(view->frameOf(painter.shapes()[0]).right(), at(0.4f, 0.5f).x(), 1);
        // Moves the centre by the 0.1 that the mouse moved, from -0.3 to -0.2. Pulling it to the
        // edge of the picture first would give 0 or more.
        dragMouse(view, at(0, 0.5f), at(0.1f, 0.5f));
        EXPECT_NEAR(stored()[6], -0.2f, 0.005);
        // The handle is at -0.2 + 0.7 = 0.5 now. At 0.9 it is 1.1 away from the centre, which
        // stays where it is.
        dragMouse(view, at(0.5f, 0.5f), at(0.9f, 0.5f)); // the right handle
        EXPECT_NEAR(stored()[1], 1.1f, 0.005);
        EXPECT_NEAR(stored()[6], -0.2f, 0.005);
    });
}

TEST_F(ShapeEditing, TheWindowShowsEachCommitInPreviewSize)
{
    program.window.setPreviewMode(false);
    HDRImagePreview& preview = *program.window.m_pPreview;
    const HDRImagePreview::View view = {400, false, {0.6, 0.4}};
    preview.setView(view);
    const Picture before = program.shown();
    edit([&](CGeometryPainter& painter) {
        EXPECT_LT(program.shown().width, before.width);
        auto* const view = painter.findChild<CGeometryLabel*>();
        // This point lies outside a new shape, which covers 0.25 to 0.75. Before, both negatives
        // act here and give the original; with the shape, only the first one does, and the corner
        // turns negative.
        const auto corner = [&] { return view->grab().toImage().pixel(view->centreOf({.x = 0.05f, .y = 0.1f})); };
        const QRgb plain = corner();
        click("GeometryAddPositive");
        // The new preview is calculated in the background, so the pixel changes some time after
        // the click.
        EXPECT_TRUE(QTest::qWaitFor([&] { return corner() != plain; }, 30'000));
        const QRgb negative = corner();
        QTest::keyClick(&painter, Qt::Key_3);
        EXPECT_NEAR(qGreen(corner()), qGreen(negative) / 4, 2) << "dimmed where the operator doesn't act";
    });
    const Picture after = program.shown();
    // Has to hold before samples are compared, because the index below is used for both pictures.
    ASSERT_EQ(after.width, before.width);
    EXPECT_EQ(preview.view().percent, view.percent);
    EXPECT_LT((preview.view().middle - view.middle).manhattanLength(), 0.01);
    // First of the three samples of the middle pixel. In a picture of 480 by 360 that is (180 *
    // 480 + 240) * 3 = 259920. Both negatives act there, so it comes back to its old value, while
    // sample 0 in the corner is inverted once.
    const size_t middle = size_t(after.height / 2 * after.width + after.width / 2) * 3;
    EXPECT_NEAR(after.pixels[middle], before.pixels[middle], 70);
    EXPECT_NEAR(after.pixels[0], 65535 - before.pixels[0], 2);
}

TEST_F(ShapeEditing, ACommitReachesOnlyTheSelectedEntryAlsoWhenItIsOff)
{
    list->currentItem()->setCheckState(Qt::Unchecked);
    program.waitUntilIdle();
    // Cleared after the entry was switched off, so that the later check sees only the change by
    // the painter.
    program.window.m_pDocuments->setModified(false);
    const qint64 icon = list->currentItem()->icon().cacheKey();
    edit([&](CGeometryPainter& painter) {
        auto* const view = painter.findChild<CGeometryLabel*>();
        const QImage empty = view->grab().toImage();
        click("GeometryAddPositive");
        EXPECT_NE(view->grab().toImage(), empty);
    });
    const GeometryValues shapes = stored();
    EXPECT_EQ(shapes[0], 1);
    EXPECT_EQ(stored(1), GeometryValues{});
    EXPECT_TRUE(program.isModified());
    EXPECT_NE(list->currentItem()->icon().cacheKey(), icon);

    // Nothing has been copied yet. The copy then has to survive the deletion of its source, and
    // pasting has to reach only the newly selected entry.
    EXPECT_FALSE(shownButton(dock, "GeometryPaste")->isEnabled());
    click("GeometryCopy");
    click("GeometryDelete");
    EXPECT_EQ(stored(), GeometryValues{});
    list->setCurrentRow(list->count() - 2);
    click("GeometryPaste");
    EXPECT_EQ(stored(1), shapes);
    EXPECT_EQ(stored(), GeometryValues{});
}

TEST_F(ShapeEditing, TheDeleteKeyRemovesTheSelectedEntry)
{
    const int count = list->count();
    list->setCurrentRow(count - 2);
    // Key events depend on the focus, and a list can only have it in an active window.
    program.window.activateWindow();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&program.window));
    list->setFocus();
    QTest::keyClick(list, Qt::Key_Delete);
    EXPECT_EQ(list->count(), count - 1);
    EXPECT_EQ(answers.questions.size(), 1);
}

TEST(Shapes, GapsAFullSetAndDamagedValues)
{
    // Numbers are rounded or limited to 0 and 1, and those that aren't finite become 0: 1.4 turns
    // into 1, -3 into 0 and 7 into 1.
    GeometryValues values{1.4f, -3, INFINITY, NAN, 7, 1, 0.5f, 0.5f};
    values[8] = 3; // no direction: a gap
    values[16] = 2;
    GeometrySet set(values);
    EXPECT_EQ(set.values(), (GeometryValues{1, 0, 0, 0, 1, 1, 0.5f, 0.5f, 0, 0, 0, 0, 0, 0, 0, 0, 2}));
    // Shapes are in places 0 and 2. Stepping skips the gap between them and wraps round, so going
    // back from 0 leads to 2.
    set.selectOther(true);
    set.selectOther(true);
    EXPECT_EQ(set.selectedIndex(), 0);
    set.selectOther(false);
    EXPECT_EQ(set.selectedIndex(), 2);
    // More than there is room for. The highest place is 31, and adding to a full set must not move
    // the selection beyond it.
    for (int i = 0; i < 40; ++i)
        set.add(CGeometry::Additive);
    EXPECT_TRUE(set.isFull());
    EXPECT_EQ(set.selectedIndex(), 31);

    values[0] = 1;
    // The mask gets the damaged values directly, not those that the set has cleaned. It has to
    // cope with them by itself: a shape without extent acts at its centre and no longer 10 pixels
    // away.
    const GeometryMask mask(100, 100, values.data());
    EXPECT_GT(mask(50, 50), 0.99f);
    EXPECT_EQ(mask(60, 50), 0);
    EXPECT_EQ(mask(50, 60), 0);
}
