// The widget kit: what a user does to a widget gives this value and these signals.

#include "support/user_input.h"
#include "ui/kit/decimal_box.h"
#include "ui/kit/kit_slider.h"
#include "ui/kit/push_buttons.h"
#include "ui/kit/value_widgets.h"

#include <functional>
#include <gtest/gtest.h>
#include <QApplication>
#include <QTest>
#include <string>
#include <vector>

using namespace GUI;

namespace {

/// Every widget of the kit on one panel, and the signals of all: v a value, f finished, m a context menu.
struct Panel : QWidget
{
    // The panel is the parent of these widgets and deletes them with itself.
    COpacitySlider* slider = new COpacitySlider(0, 100, this);
    CSlider* plain = new CSlider(this, "Titel", "links", "rechts");
    CSlider* numbered = new CSlider(this, "Titel", "links", "rechts", "px", 0, 255);
    CSpinBox* box = new CSpinBox(0, 100, this);
    CCheckBox* check = new CCheckBox(this);
    CContextMenuPushButton* button = new CContextMenuPushButton(this);
    std::string signalled;

    Panel()
    {
        // There is no layout, so the sizes are set by hand. The clicks at x = 299 below count on
        // the width of 300.
        for (QWidget* widget : findChildren<QWidget*>(QString(), Qt::FindDirectChildrenOnly))
            widget->resize(300, 40);
        // Makes a slot that appends one letter, so that one string shows both how many signals
        // came and in which order.
        const auto note = [this](char sign) { return [this, sign] { signalled += sign; }; };
        connect(slider, &COpacitySlider::SigValueChanged, note('v'));
        connect(box, &CSpinBox::SigValueChanged, note('v'));
        connect(check, &CCheckBox::SigValueChanged, note('v'));
        connect(button, &CContextMenuPushButton::SigContextMenu, note('m'));
        for (CSlider* each : {plain, numbered}) {
            connect(each, &CSlider::SigValueChanged, note('v'));
            connect(each, &CSlider::SigControlFinished, note('f'));
        }
        button->setSignalId(3);
        show();
        activateWindow();
        (void)QTest::qWaitForWindowActive(this);
        slider->clearFocus(); // the first widget gets it with the window
    }
};

// Drags the handle to 80 by way of 70 and lets go away from it. Without tracking the value changes
// once, at the release ("vf"); with tracking each position is announced ("vvf"). The place of the
// release must not alter the value.
void drag(CSlider* control)
{
    auto* slider = control->findChild<QSlider*>();
    QTest::mousePress(slider, Qt::LeftButton, {}, handleOf(slider));
    slider->setSliderPosition(70);
    slider->setSliderPosition(80);
    QTest::mouseRelease(slider, Qt::LeftButton, {}, QPoint(290, 30)); // beside the handle
}

void rightClick(QWidget* widget)
{
    // The context menu event is sent directly, because no mouse press is simulated that could lead
    // to one.
    QContextMenuEvent event(QContextMenuEvent::Mouse, {5, 5}, widget->mapToGlobal(QPoint(5, 5)));
    QApplication::sendEvent(widget, &event);
}

} // namespace

// Runs each action on a widget and compares the value it returns and the signals it caused. Most
// actions are comma expressions: the steps run from left to right and the last one is the result.
// Where a value falls between two numbers it is rounded: half of 0 to 255 is 127.5 and gives 128.
TEST(Kit, UserActionsGiveValueAndSignals)
{
    const struct
    {
        const char* name;
        std::function<int(Panel&)> act; ///< returns the widget's value
        int value;
        std::string signalled;
    } cases[] = {
        {"slider: wheel without focus", [](Panel& p) { return turnWheel(p.slider, 120), p.slider->value(); }, 50,
         ""},
        {"slider: a notch is a step",
         [](Panel& p) {
             // A wheel notch is 120, so two turns of 60 add up to one step, from 50 to 51, and to
             // one signal. The focus has to come first, since the wheel does nothing without it.
             return p.slider->setFocus(), turnWheel(p.slider, 60), turnWheel(p.slider, 60), p.slider->value();
         },
         51, "v"},
        {"slider: click on the groove",
         [](Panel& p) {
             // The last pixel of the groove stands for the maximum: the value jumps to 100 at once
             // instead of moving by a page.
             QTest::mouseClick(p.slider, Qt::LeftButton, {}, {299, 20});
             return p.slider->value();
         },
         100, "v"},
        {"slider: right click",
         [](Panel& p) {
             QTest::mouseClick(p.slider, Qt::RightButton, {}, {299, 20});
             return p.slider->value();
         },
         50, ""},
        {"slider: double click on the handle",
         [](Panel& p) {
             // Setting the default leaves the value at 50. The first click on the handle changes
             // nothing either, so the single "v" belongs to the double click, which goes to 20.
             p.slider->setDefaultValue(20);
             const QPoint handle = handleOf(p.slider);
             QTest::mouseClick(p.slider, Qt::LeftButton, {}, handle);
             QTest::mouseDClick(p.slider, Qt::LeftButton, {}, handle);
             return p.slider->value();
         },
         20, "v"},
        {"slider: silent",
         [](Panel& p) { return p.slider->setValue(7, true), p.slider->setValue(7, false), p.slider->value(); }, 7,
         ""},
        {"slider: disabled",
         [](Panel& p) { return p.slider->setEnabled(false), p.slider->SingleStepPlus(), p.slider->value(); }, 50,
         ""},
        {"control: drag", [](Panel& p) { return drag(p.plain), p.plain->value(); }, 80, "vf"},
        {"control: drag with tracking",
         [](Panel& p) { return p.plain->setTracking(true), drag(p.plain), p.plain->value(); }, 80, "vvf"},
        {"control: number typed",
         [](Panel& p) {
             // The number goes into the spin box but is read from the bar, which shows that the
             // two parts of the control stay in step.
             return typeNumber(p.numbered->findChild<QSpinBox*>(), "70"),
                    p.numbered->findChild<QSlider*>()->value();
         },
         70, "vf"},
        {"control: half", [](Panel& p) { return p.numbered->setRelative(0.5f, false), p.numbered->value(); }, 128,
         "vf"},
        {"control: beyond the range", [](Panel& p) { return p.plain->setValue(120, true), p.plain->value(); }, 100,
         ""},
        {"box: typed", [](Panel& p) { return typeNumber(p.box, "64"), p.box->value(); }, 64, "v"},
        {"box: back to the default",
         [](Panel& p) { return p.box->setValue(3, true), p.box->resetToDefault(false), p.box->value(); }, 50, "v"},
        {"check: clicked", [](Panel& p) { return p.check->click(), p.check->isChecked(); }, 1, "v"},
        {"check: silent", [](Panel& p) { return p.check->setChecked(true, true), p.check->isChecked(); }, 1, ""},
        {"button: context menu", [](Panel& p) { return rightClick(p.button), 0; }, 0, "m"},
        {"button: only while checked",
         [](Panel& p) { return p.button->setCheckedOnly(true), rightClick(p.button), 0; }, 0, ""},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // A new panel for each case, so that values, focus and the recorded signals don't carry
        // over from the one before.
        Panel panel;
        EXPECT_EQ(c.act(panel), c.value);
        EXPECT_EQ(panel.signalled, c.signalled);
    }
}

TEST(Kit, DifferenceFromTheReferenceIsColoured)
{
    Panel panel;
    panel.slider->setGrooveGradient("stop:0 #000000, stop:1 #ffffff");
    // The sheet with the gradient alone is kept as the state without any difference.
    const QString plain = panel.slider->styleSheet();
    panel.slider->setReferenceValue(50);
    panel.slider->setReferenceEnabled(true);
    panel.slider->setValue(60, false);
    // At 60 against a reference of 50 a rule for a red handle is appended to the unchanged sheet;
    // back at 50 it has to vanish again. More rules may follow it, hence only the beginning is
    // compared.
    EXPECT_TRUE(
        panel.slider->styleSheet().startsWith(plain + "QSlider::handle:horizontal { background: #ff0000; }"));
    panel.slider->setValue(50, false);
    EXPECT_EQ(panel.slider->styleSheet(), plain);
}

TEST(Kit, EachWidgetKnowsWhetherItIsAtItsReference)
{
    Panel panel;
    const auto areAtReference = [&] {
        return std::vector{panel.numbered->isAtReference(), panel.box->isAtReference(),
                           panel.check->isAtReference()};
    };
    // A fifth of 0 to 255 is 51, the same place as 20 in the box.
    panel.numbered->setReferenceRelative(0.2f);
    panel.box->setReferenceValue(20);
    panel.check->setReferenceState(true);
    const auto set = [&](int percent) {
        // Whole numbers: 20 percent gives 51, which is the reference, and 21 percent gives 53,
        // which is not.
        panel.numbered->setValue(255 * percent / 100, true);
        panel.box->setValue(percent, true);
        // The check box has just two states, so every percentage but 20 stands for the one that
        // differs.
        panel.check->setChecked(percent == 20, true);
    };
    set(20);
    EXPECT_EQ(areAtReference(), std::vector(3, false)) << "nothing is compared yet";
    panel.numbered->setReferenceEnabled(true);
    panel.box->setReferenceEnabled(true);
    panel.check->setReferenceEnabled(true);
    EXPECT_EQ(areAtReference(), std::vector(3, true));
    set(21);
    EXPECT_EQ(areAtReference(), std::vector(3, false));
}

TEST(Kit, DotAndCommaBothBeginDecimals)
{
    DecimalBox box;
    box.setSuffix(" cm");
    for (const auto language : {QLocale::German, QLocale::French, QLocale::English})
        for (const char* const typed : {"0.2", "0,2"}) {
            box.setLocale(language);
            // Starts from another value each time; otherwise a 0.2 left by the previous turn would
            // hide that the typing had failed.
            box.setValue(1);
            // A Qt spin box leaves its suffix out of this selection, so the typed text replaces
            // the number and " cm" stays.
            box.selectAll();
            QTest::keyClicks(&box, typed);
            EXPECT_EQ(box.value(), 0.2) << typed << " in " << language;
        }
}
