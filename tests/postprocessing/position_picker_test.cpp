/*
 * Checks the control with which the user sets positions, lines, curves, colours and shapes, all
 * kinds of one class, HDRPositionPicker. Its values lie in one flat array, points as pairs of x
 * and y, and the tests read them back with getValues. Changes by the user send valueUpdated, while
 * those made by code through setPoint and setSplinePreset stay silent. The last test follows
 * picking from the main picture, which rests on a target and a mode shared by all pickers.
 */
#include "model/series/exposure_series.h"
#include "postprocessing/chain/spline_presets.h"
#include "postprocessing/pickers/picker_label.h"
#include "postprocessing/pickers/position_picker.h"
#include "ui/kit/input_capture.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QComboBox>
#include <QMouseEvent>
#include <QPushButton>
#include <QSignalSpy>
#include <QSpinBox>
#include <QTest>

namespace {

using Kind = HDRPositionPicker::Kind;

std::vector<float> valuesOf(const HDRPositionPicker& picker, size_t count)
{
    // getValues gets a bare pointer and no length, so the room must be for the largest set before
    // the list is cut to what the test needs.
    std::vector<float> values(MP_MAX_PARAMETERSETS);
    picker.getValues(values.data());
    values.resize(count);
    return values;
}

void expectValues(const HDRPositionPicker& picker, const std::vector<float>& expected)
{
    const std::vector<float> values = valuesOf(picker, expected.size());
    // Allows 0.005, as a place on the label passes through pixels on its way to a value.
    for (size_t i = 0; i < expected.size(); ++i)
        EXPECT_NEAR(values[i], expected[i], 0.005) << "value " << i;
}

// Moves to the first place, presses, and releases at the second.
void drag(QWidget* label, QPointF from, QPointF to)
{
    // Places are fractions of the label, with y running down. As Qt expects, button is the one
    // that changed and buttons are those held afterwards, so a move names no button and a release
    // holds none.
    const auto send = [&](QEvent::Type type, QPointF place, Qt::MouseButton button, Qt::MouseButtons buttons) {
        const QPointF point(place.x() * label->width(), place.y() * label->height());
        QMouseEvent event(type, point, label->mapToGlobal(point), button, buttons, {});
        QApplication::sendEvent(label, &event);
    };
    send(QEvent::MouseMove, from, Qt::NoButton, Qt::NoButton);
    send(QEvent::MouseButtonPress, from, Qt::LeftButton, Qt::LeftButton);
    // With equal places this is a plain click, without a move in between.
    if (to != from)
        send(QEvent::MouseMove, to, Qt::NoButton, Qt::LeftButton);
    send(QEvent::MouseButtonRelease, to, Qt::LeftButton, Qt::NoButton);
}

TEST(PositionPicker, TheMouseMovesPointsWithinTheirLimits)
{
    const std::vector<float> line = {0.2f, 0.2f, 0.8f, 0.8f};
    const SplineCurve& straight = splinePreset(GradationCurves, 1);
    const std::vector<float> curve(straight.begin(), straight.end());
    // Gives the straight curve with point i replaced, whose x and y lie at 2i and 2i + 1.
    const auto changed = [&](size_t i, float x, float y) {
        std::vector<float> values = curve;
        values[2 * i] = x;
        values[2 * i + 1] = y;
        return values;
    };
    // Curves count y upwards and the label downwards, so point 2 is gripped at (0.4, 0.6) and
    // dropping it at (0.45, 0.1) gives 0.45 and 0.9. The ends of a curve keep their x, and inner
    // points can't pass a neighbour. Outside the wheel a colour is drawn back to its rim: 0.5 +
    // 0.5 * 0.7071 is about 0.8535 in both directions.
    const struct
    {
        const char* what;
        Kind kind;
        std::vector<float> before;
        QPointF from, to;
        std::vector<float> after;
        int updates;
    } cases[] = {
        {"a position jumps", Kind::Position, {0.5f, 0.5f}, {0.2, 0.3}, {0.2, 0.3}, {0.2f, 0.3f}, 1},
        {"and is dragged", Kind::Position, {0.5f, 0.5f}, {0.2, 0.3}, {0.6, 0.9}, {0.6f, 0.9f}, 1},
        {"beside a line", Kind::Line, line, {0.5, 0.5}, {0.1, 0.5}, line, 0},
        {"an end", Kind::Line, line, {0.8, 0.8}, {0.5, 0.1}, {0.2f, 0.2f, 0.5f, 0.1f}, 1},
        {"onto the other", Kind::Line, line, {0.8, 0.8}, {0.22, 0.22}, line, 1},
        {"a point of a curve", Kind::Curve, curve, {0.4, 0.6}, {0.45, 0.1}, changed(2, 0.45f, 0.9f), 1},
        {"past its neighbour", Kind::Curve, curve, {0.4, 0.6}, {0.1, 0.1}, changed(2, 0.4f, 0.9f), 1},
        {"the first", Kind::Curve, curve, {0, 1}, {0.1, 0.5}, changed(0, 0, 0.5f), 1},
        {"a colour", Kind::Colour, {0.5f, 0.5f}, {0.5, 0.25}, {0.5, 0.25}, {0.5f, 0.25f, 0.5f, 0.25f, 0.25f}, 1},
        {"beyond the wheel", Kind::Colour, {0.5f, 0.5f}, {1, 1}, {1, 1}, {0.8535f, 0.8535f, 0, 0, 0}, 1},
    };
    for (const auto& test : cases) {
        SCOPED_TRACE(test.what);
        HDRPositionPicker picker(test.kind, "Zentrum", nullptr);
        // The points are set before the spy exists, so only the mouse is counted.
        for (size_t i = 0; i < test.before.size() / 2; ++i)
            picker.setPoint(test.before[2 * i], test.before[2 * i + 1], int(i));
        const QSignalSpy updates(&picker, &HDRPositionPicker::valueUpdated);
        drag(picker.findChild<HDRPositionPickerLabel*>(), test.from, test.to);
        expectValues(picker, test.after);
        // A drag sends one update however many moves it has, even if the end is put back where it
        // was; a press that grips nothing sends none.
        EXPECT_EQ(updates.size(), test.updates);
        if (test.kind == Kind::Curve) {
            // Entry 0 stands for the user's own curve, so a dragged curve may no longer carry the
            // name of a ready-made one.
            EXPECT_EQ(picker.findChild<QComboBox*>()->currentIndex(), 0);
        }
    }
}

TEST(PositionPicker, EveryReadyMadeCurveIsSetSilentlyAndRecognised)
{
    HDRPositionPicker picker(Kind::Curve, "Kurve", nullptr);
    const QSignalSpy updates(&picker, &HDRPositionPicker::valueUpdated);
    auto* const list = picker.findChild<QComboBox*>();
    for (const int category : {GradationCurves, EffectCurves})
        for (int preset = 1; preset <= splinePresetCount; ++preset) {
            picker.setSplinePreset(category, preset);
            picker.setPoint(0.3f, 0.9f, 1); // and the user's curve goes, though the list stands there already
            picker.setSplinePreset(category, preset);
            EXPECT_EQ(list->currentIndex(), preset) << category;
            const SplineCurve& curve = splinePreset(category, preset);
            EXPECT_EQ(valuesOf(picker, curve.size()), std::vector(curve.begin(), curve.end()));
        }
    EXPECT_EQ(updates.size(), 0);
    // A choice in the list counts as the user's and sends an update. Going on to entry 0 keeps the
    // curve, here the first of the effect curves, and sends nothing.
    list->setCurrentIndex(1);
    list->setCurrentIndex(0);
    EXPECT_EQ(updates.size(), 1);
    expectValues(picker, {0, 1, 0.2f, 1});
    // Goes back to the last curve given to setSplinePreset, which thus serves as the default too.
    picker.refresh();
    EXPECT_EQ(list->currentIndex(), splinePresetCount);
}

TEST(PositionPicker, KeepsShapesAndDefaultsInTheirPlaces)
{
    HDRPositionPicker shapes(Kind::Geometry, "", nullptr);
    const HDRPositionPicker::Shape shape{1, 2, 3, 4, 5, 6, 7, 8};
    // Shapes outside the range must be ignored. Shape 1 fills values 8 to 15, and the zeros on
    // both sides show that the other two calls wrote nothing there.
    for (const int i : {-1, 1, MP_MAX_GEOMETRYSETS})
        shapes.setShape(i, shape);
    expectValues(shapes, {0, 0, 0, 0, 0, 0, 0, 0, 1, 2, 3, 4, 5, 6, 7, 8, 0});
    EXPECT_EQ(shapes.getShape(1), shape);

    HDRPositionPicker line(Kind::Line, "", nullptr), colour(Kind::Colour, "", nullptr);
    // Sets the default alone; the current value takes it over at refresh.
    line.setDefaultPoint(0.25f, 0.75f, 1);
    expectValues(line, {0, 0, 0, 0});
    line.refresh();
    expectValues(line, {0, 0, 0.25f, 0.75f});
    colour.setDefaultColor(1, 0.5f, 0);
    float defaults[MP_MAX_PARAMETERSETS];
    colour.getDefaultValues(defaults);
    EXPECT_EQ(defaults[3], 0.5f);
}

TEST(PositionPicker, NumbersSurviveAPresetFile)
{
    HDRPositionPicker picker(Kind::Colour, "Farbe", nullptr);
    const auto boxes = picker.findChildren<QSpinBox*>();
    ASSERT_EQ(boxes.size(), 3);
    for (int level = 0; level < 256; ++level) {
        boxes[1]->setValue(level);
        // Cuts the green value to three decimals, as a file would hold it. The 0.01 keeps a number
        // that is a hair below a full thousandth from losing a whole one. The loss stays near
        // 0.001, about a quarter of a level, so the box must round to find its level again: 128
        // comes back as 127.76.
        const float stored = std::floor(valuesOf(picker, 5)[3] * 1000 + 0.01f) / 1000;
        picker.setColor(0, stored, 0);
        EXPECT_EQ(boxes[1]->value(), level);
    }
}

TEST(PositionPicker, PicksFromTheMainPictureUntilSomethingElseHappens)
{
    CExposureSeries series(CExposureSeries::Document);
    series.m_iWidth = 4000;
    series.m_iHeight = 3000;
    QWidget window;
    QLabel picture(&window);
    // The label is a quarter as large as its pixmap, so clicks must be scaled: (50, 10) on the
    // label is the pixel (200, 40), the one given its own colour below.
    picture.resize(100, 50);
    QPixmap pixmap(400, 200);
    pixmap.fill(QColor(10, 20, 30));
    QImage image = pixmap.toImage();
    image.setPixelColor(200, 40, QColor(200, 100, 50));
    picture.setPixmap(QPixmap::fromImage(image));
    HDRPositionPicker::setPickTarget(&picture);

    for (const Kind kind : {Kind::Colour, Kind::Position}) {
        HDRPositionPicker picker(kind, "", &window);
        picker.updateRanges();
        // The wheel is as high as 233, while the field for a position follows the 4000 to 3000 of
        // the series: 233 * 3 / 4 is 174.75, cut to 174.
        EXPECT_EQ(picker.findChild<HDRPositionPickerLabel*>()->height(), kind == Kind::Colour ? 233 : 174);
        auto* const button = picker.findChild<QPushButton*>();
        const QSignalSpy updates(&picker, &HDRPositionPicker::valueUpdated);
        button->click();
        EXPECT_EQ(g_iPositionPickerMode, kind == Kind::Colour ? PicksColour : PicksPosition);
        QTest::mouseClick(&picture, Qt::LeftButton, {}, {10, 40});
        QTest::mouseClick(&picture, Qt::LeftButton, {}, {50, 10});
        // Picking goes on after the first click, so both clicks count and the second decides the
        // values.
        EXPECT_EQ(updates.size(), 2);
        const auto numbers = picker.findChildren<QSpinBox*>();
        // A position is shown in pixels of the series: 50 of 100 is 2000 of 4000 across, and 10 of
        // 50 is 600 of 3000 down. A colour shows the red and green of the pixel.
        EXPECT_EQ(numbers[0]->value(), kind == Kind::Colour ? 200 : 2000);
        EXPECT_EQ(numbers[1]->value(), kind == Kind::Colour ? 100 : 600);

        // The press already ends the picking, and the click that follows on the same button must
        // not start it again.
        QTest::mouseClick(button, Qt::LeftButton); // ends it and doesn't begin again
        EXPECT_FALSE(button->isChecked());
        EXPECT_EQ(g_iPositionPickerMode, PicksNothing);
        QTest::mouseClick(button, Qt::LeftButton);
        EXPECT_TRUE(button->isChecked());
        QTest::keyClick(&window, Qt::Key_Escape);
        EXPECT_FALSE(button->isChecked());
        // After Escape the picture must be an ordinary label again: the click changes nothing, and
        // the cursor set for picking is gone.
        QTest::mouseClick(&picture, Qt::LeftButton, {}, {10, 40});
        EXPECT_EQ(updates.size(), 2);
        EXPECT_FALSE(QApplication::overrideCursor());
    }
}

} // namespace
