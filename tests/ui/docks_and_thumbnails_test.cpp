#include "support/main_window_stand_in.h"
#include "support/user_input.h"
#include "ui/kit/cursor_set.h"
#include "ui/kit/thumbnail_label.h"
#include "ui/theme.h"
#include "ui/windows/dock_base.h"

#include <gtest/gtest.h>
#include <QComboBox>
#include <QPixmap>
#include <QSignalSpy>
#include <QSpinBox>
#include <QTest>
#include <QVBoxLayout>

namespace {

class StackingDock : public HDRDockWidget
{
public:
    StackingDock() : HDRDockWidget("Stapel") {}
    void getHelpText(QString& html) override { html = "<p>Hilfe</p>"; }
    void add(QWidget* control) { m_pLayout->addWidget(control); }
    using HDRDockWidget::setTitle;
};

TEST(DockBase, TheActiveDockIsMarkedOnceAndShowsItsHelp)
{
    MainWindowStandIn window;
    StackingDock dock;
    dock.setActive(true);
    // A repeated call must not put a second pair of marks around the title.
    dock.setActive(true);
    EXPECT_EQ(dock.windowTitle(), ">> Stapel <<");
    EXPECT_EQ(window.calls().value(0), "setHelpText <p>Hilfe</p>");
    // A title set while the dock is active gets the marks too, and loses them when the dock is no
    // longer active.
    dock.setTitle("Serie");
    EXPECT_EQ(dock.windowTitle(), ">> Serie <<");
    dock.setActive(false);
    EXPECT_EQ(dock.windowTitle(), "Serie");
    EXPECT_EQ(window.calls().size(), 2);
}

TEST(DockBase, TheWheelTurnsOnlyTheBoxThatHasTheKeyboard)
{
    StackingDock dock;
    auto* const list = new QComboBox;
    auto* const number = new QSpinBox;
    list->addItems({"S-Kurve", "Linear"});
    number->setValue(50);
    dock.add(list);
    dock.add(number);
    dock.show();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&dock));
    // One turn of -120 is a single notch down. With the keyboard on the number it goes from 50 to
    // 49 and the list stays at 0; with the keyboard on the list that goes to 1 and the number
    // stays at 49.
    for (QWidget* const focused : std::initializer_list<QWidget*>{number, list}) {
        EXPECT_EQ(focused->focusPolicy(), Qt::StrongFocus); // the wheel doesn't bring it
        focused->setFocus();
        turnWheel(list, -120);
        turnWheel(number, -120);
        EXPECT_EQ(number->value(), 49);
        EXPECT_EQ(list->currentIndex(), focused == list ? 1 : 0);
    }
}

TEST(ThumbnailLabel, AClickTellsFirstAndThenChangesTheChoice)
{
    const struct
    {
        bool selected, stay, locked, frames;
        // How often the signal has to come; after is the selection that remains. A locked label
        // tells nothing, and one without frames tells but keeps its selection.
        int told;
        bool after;
    } cases[] = {
        {false, false, false, true, 1, true}, {true, false, false, true, 1, false},
        {true, true, false, true, 1, true},   {false, false, true, true, 0, false},
        {true, false, false, false, 1, true},
    };
    for (const auto& test : cases) {
        SCOPED_TRACE(&test - cases);
        HDRExposureLabel label;
        label.setFrameWidth(test.selected);
        label.m_bStayOnReclick = test.stay;
        label.m_bClickLocked = test.locked;
        label.m_bFrameEnabled = test.frames;
        int told = 0;
        QObject::connect(&label, &HDRExposureLabel::clicked, [&] {
            ++told;
            // During the signal the label still has its old state, so an owner can see what was
            // clicked.
            EXPECT_EQ(label.m_bSelected, test.selected);
            // The new choice has to follow from the state before the signal: a selected label that
            // stays on a second click ends up selected although it was cleared here.
            label.setFrameWidth(false); // as owners do with all their thumbnails
        });
        QTest::mouseClick(&label, Qt::LeftButton);
        EXPECT_EQ(told, test.told);
        EXPECT_EQ(label.m_bSelected, test.after);
        EXPECT_EQ(label.styleSheet().contains(styleColour("STYLE_SELECTCOLOR").name()), test.after);
    }
}

TEST(ToolCursor, EveryPointerHasItsPictureAndAHotSpotWithin)
{
    // Runs up to the last pointer by its number, so a value added behind DragDirection needs a new
    // limit here.
    for (int i = 0; i <= int(ToolCursor::DragDirection); ++i) {
        const QCursor cursor = toolCursor(ToolCursor(i));
        // An empty picture contains no point, so a missing one fails here as well.
        EXPECT_TRUE(cursor.pixmap().rect().contains(cursor.hotSpot())) << i;
    }
}

} // namespace
