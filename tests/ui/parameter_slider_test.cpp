/*
 * Works the parameter slider from both sides, through mouse, keys and number box as a user and
 * through setters as its owner. The fixture records the signals as letters: v for valueUpdated, c
 * for controlUpdated and f for controlFinished. Actions of the user must give the expected order
 * of letters, while setters must stay silent. Further tests cover snapping, relative positions,
 * the disabled state and a range that depends on the quality.
 */
#include "ui/kit/parameter_slider.h"

#include "core/settings.h"
#include "support/user_input.h"
#include <functional>
#include <gtest/gtest.h>
#include <QApplication>
#include <QMouseEvent>
#include <QTest>
#include <string>

namespace {

/// A shown slider with what a user takes hold of, and a record of its signals in their order.
struct Fixture
{
    Fixture(int minimum, int maximum, int grating, bool live)
        : slider(nullptr, "Radius", "fein", "grob", "px", minimum, maximum, 5, grating, live, " ", false),
          bar(slider.findChild<QSlider*>()), box(slider.findChild<QSpinBox*>())
    {
        slider.resize(300, 40);
        slider.show();
        QObject::connect(&slider, &HDRSlider::valueUpdated, [this] { signalled += 'v'; });
        QObject::connect(&slider, &HDRSlider::controlUpdated, [this] { signalled += 'c'; });
        QObject::connect(&slider, &HDRSlider::controlFinished, [this] { signalled += 'f'; });
    }

    void press() { QTest::mousePress(bar, Qt::LeftButton, {}, handleOf(bar)); }
    void dragTo(int value)
    {
        bar->setSliderPosition(value); // what a mouse move does while the handle is held
    }
    void release() { QTest::mouseRelease(bar, Qt::LeftButton, {}, handleOf(bar)); }

    // Must stay ahead of the two pointers: members are initialised in the order of declaration,
    // and the pointers are found among the children of this slider.
    HDRSlider slider;
    QSlider* bar;
    QSpinBox* box;
    std::string signalled;
};

} // namespace

TEST(ParameterSlider, UserActionsGiveValueAndSignals)
{
    // On a grating of 5 the position 47 becomes 45 and 62 becomes 60. A live slider tells of both
    // on the way ("vcvc"), any other only of the last, at the release.
    const auto drag = [](Fixture& f) { f.press(), f.dragTo(47), f.dragTo(62), f.release(); };
    // Ends where it began, at 20, so the release finishes the action without announcing a value.
    const auto dragAndBack = [](Fixture& f) { f.press(), f.dragTo(47), f.dragTo(20), f.release(); };
    const auto type = [](Fixture& f) { typeNumber(f.box, "47"); };
    const auto key = [](Fixture& f) { QTest::keyClick(f.bar, Qt::Key_Right); };
    // The second key press follows at once, as in auto-repeat, and is dropped: 20 goes to 25 and
    // not to 30.
    const auto repeat = [](Fixture& f) {
        QTest::keyClick(f.bar, Qt::Key_Right), QTest::keyClick(f.bar, Qt::Key_Right);
    };
    const auto clickLeft = [](Fixture& f) { QTest::mouseClick(f.bar, Qt::LeftButton, {}, {0, 7}); };
    const auto clickRight = [](Fixture& f) {
        QTest::mouseClick(f.bar, Qt::LeftButton, {}, {f.bar->width() - 1, 7});
    };
    const auto otherButton = [](Fixture& f) {
        QTest::mouseClick(f.bar, Qt::RightButton, {}, {f.bar->width() - 1, 7});
    };
    // The second press comes quickly enough to reset the value to the default of 50, which
    // explains "fvf": the first release, the reset, the second release.
    const auto twoPresses = [](Fixture& f) {
        // Worked out before the reset, so the pointer stays where the handle was at 20. The small
        // move must not pull the handle back there from 50.
        const QPointF hand = handleOf(f.bar) + QPoint(2, 0); // no hand is quite still
        f.press(), f.release(), f.press();
        QMouseEvent move(QEvent::MouseMove, hand, f.bar->mapToGlobal(hand), Qt::NoButton, Qt::LeftButton, {});
        QApplication::sendEvent(f.bar, &move);
        f.release();
    };

    const struct
    {
        const char* name;
        int minimum, maximum, grating;
        bool live;
        std::function<void(Fixture&)> action;
        int value;
        std::string signalled;
    } cases[] = {
        {"drag", 0, 100, 5, false, drag, 60, "vf"},
        {"live drag", 0, 100, 5, true, drag, 60, "vcvcf"},
        {"drag there and back", 0, 100, 1, false, dragAndBack, 20, "f"},
        {"typing is snapped", 0, 100, 5, false, type, 45, "vf"},
        {"grating 0 is 1", 0, 100, 0, false, type, 47, "vf"},
        {"key steps by the automatic step", 0, 360, 1, false, key, 45, "vf"},
        {"auto-repeat is dropped", 0, 100, 1, false, repeat, 25, "vf"},
        {"left end", -100, 100, 1, false, clickLeft, -100, "vf"},
        {"right end", -100, 100, 1, false, clickRight, 100, "vf"},
        {"right button", 0, 100, 1, false, otherButton, 20, ""},
        {"double press resets", 0, 100, 1, false, twoPresses, 50, "fvf"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Fixture f(c.minimum, c.maximum, c.grating, c.live);
        // Every case starts at 20, whatever its range: for -100 to 100 the relative value is 120 /
        // 200 = 0.6. The cast keeps the division from being one of whole numbers.
        f.slider.setRelativeValueAndMark(float(20 - c.minimum) / (c.maximum - c.minimum));
        ASSERT_EQ(f.signalled, "") << "setters are silent";
        c.action(f);
        // The slider and both of its parts have to agree on the value.
        EXPECT_EQ(f.slider.value(), c.value);
        EXPECT_EQ(f.bar->value(), c.value);
        EXPECT_EQ(f.box->value(), c.value);
        EXPECT_EQ(f.signalled, c.signalled);
    }
}

TEST(ParameterSlider, AnnouncesAValueAgainAfterItsOwnerHasSetAnother)
{
    Fixture f(0, 100, 1, false);
    typeNumber(f.box, "10");
    // The owner changes the value without a signal. The 10 typed next equals the one announced
    // last, yet it has to be announced again, because it is new compared with 95.
    f.slider.setValueSnapped(95);
    typeNumber(f.box, "10");
    EXPECT_EQ(f.signalled, "vfvf");
    f.slider.setValueSnapped(10); // as owners do who show what they were told
    f.press(), f.release();
    EXPECT_EQ(f.signalled, "vfvff");
}

TEST(ParameterSlider, SlowOrUnwantedDoublePressKeepsTheValue)
{
    Fixture f(0, 100, 1, false);
    f.slider.setValueSnapped(20);
    f.press(), f.release();
    // Longer than the slider waits for a second press, so what follows is two single presses.
    QTest::qWait(230);
    f.press(), f.release();
    EXPECT_EQ(f.slider.value(), 20);
    f.slider.setDoubleClickReset(false);
    // Quick enough for a reset, which has been switched off.
    f.press(), f.release(), f.press(), f.release();
    EXPECT_EQ(f.slider.value(), 20);
}

TEST(ParameterSlider, EveryValueSurvivesItsRelativePosition)
{
    for (const auto& [minimum, maximum] : {std::pair(-100, 100), std::pair(1, 500), std::pair(0, 20000)}) {
        HDRSlider slider(nullptr, "", "", "", "", minimum, maximum, 5, 1, false, " ", true);
        for (int value = minimum; value <= maximum; ++value) {
            slider.setValueSnapped(value);
            // There and back through a float must hit the same whole number, even with 20000
            // steps.
            slider.setRelativeValue(slider.relativeValue());
            ASSERT_EQ(slider.value(), value);
            // Four tenths of a step too low is still nearest to the same value. For 0 to 20000 a
            // step is 0.00005, so the shift is 0.00002.
            slider.setRelativeValueRounded(slider.relativeValueClamped() - 0.4f / float(maximum - minimum));
            ASSERT_EQ(slider.value(), value) << "the nearest value";
        }
    }
}

TEST(ParameterSlider, SnapsToTheNearestMultipleOfTheGrating)
{
    const struct
    {
        // Exact halves go up: 45 on a grating of 90 gives 90, and -15 on 10 gives -10. The nearest
        // multiple of 5 to 1 would be 0, which lies below the minimum, so 1 stays.
        int minimum, maximum, grating, value, snapped;
    } cases[] = {
        {0, 360, 90, 44, 0}, {0, 360, 90, 45, 90},      {0, 360, 90, 134, 90},     {0, 360, 90, 135, 180},
        {1, 100, 5, 1, 1},   {-100, 100, 10, -14, -10}, {-100, 100, 10, -16, -20}, {-100, 100, 10, -15, -10},
    };
    for (const auto& c : cases) {
        HDRSlider slider(nullptr, "", "", "", "", c.minimum, c.maximum, 5, c.grating, false, " ", true);
        slider.setValueSnapped(c.value);
        EXPECT_EQ(slider.value(), c.snapped) << c.value << " on " << c.grating;
    }
}

TEST(ParameterSlider, DisabledShowsNoNumberAndWheelScrollsThePanel)
{
    Fixture f(0, 100, 1, false);
    f.slider.setValueSnapped(88);
    f.slider.setEnabledSilently(false);
    // Taken while the hidden value is 88. The picture must be the same with 11, or the number
    // would still be visible.
    QImage without = f.box->grab().toImage();
    f.slider.setValueSnapped(11);
    EXPECT_EQ(f.box->grab().toImage(), without);
    f.slider.setEnabledSilently(true);
    EXPECT_NE(f.box->grab().toImage(), without);

    for (QWidget* widget :
         {static_cast<QWidget*>(f.bar), static_cast<QWidget*>(f.box), static_cast<QWidget*>(&f.slider)})
        for (int angle : {15, 120}) {
            // The widget must refuse the wheel event, be it a small turn or a whole notch, so that
            // the panel around it can scroll.
            EXPECT_FALSE(turnWheel(widget, angle));
            EXPECT_EQ(f.slider.value(), 11);
        }
}

TEST(ParameterSlider, RadiusFollowsTheQualityAndKeepsItsPlace)
{
    Fixture f(0, 100, 1, false);
    f.slider.setValueSnapped(50);
    f.slider.setRadius(true);
    // The quality belongs to the whole program and is put back before the checks.
    const float before = MP_UI_GetQuality();
    MP_UI_SetQuality(1.0f);
    // Painting is what makes the slider take up the new quality. The range grows to 200 and 50
    // becomes 100, the same place. The second painting finds the quality unchanged and must not
    // enlarge the range again.
    f.slider.grab();
    f.slider.grab();
    MP_UI_SetQuality(before);
    EXPECT_EQ(f.slider.maximum(), 200);
    EXPECT_EQ(f.bar->maximum(), 200);
    EXPECT_EQ(f.box->value(), 100);
    EXPECT_FLOAT_EQ(f.slider.defaultRelative(), 0.5f);
    EXPECT_EQ(f.signalled, "");
}
