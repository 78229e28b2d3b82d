/*
 * Implements what the kinds of picker do with their points: how a drag is limited, which controls
 * stand above the picture and how these agree with the values. A control or a picked place writes
 * into values and emits edited(), while changes from outside reach the controls through
 * updateControls(), which shows them without signals so that nothing loops back. Position, the
 * curve and the colour reach for widgets that addControls() creates, so that must run before their
 * values are set or shown.
 */
#include "postprocessing/pickers/picker_kinds.h"

#include "core/drawing/colour_wheel.h"
#include "postprocessing/chain/spline_presets.h"
#include "postprocessing/pickers/pick_button.h"
#include "ui/kit/tool_tip.h"
#include "ui/program_state.h"

#include <algorithm>
#include <cmath>
#include <QComboBox>
#include <QCoreApplication>
#include <QHBoxLayout>
#include <QLabel>
#include <QSpinBox>

void PickerKind::setPoint(float x, float y, int i)
{
    // Each point takes two slots, so only half as many points as slots fit; point 2 lies in slots
    // 4 and 5. Other indices are ignored.
    if (i < 0 || i >= MP_MAX_PARAMETERSETS / 2)
        return;
    values[size_t(2 * i)] = x;
    values[size_t(2 * i + 1)] = y;
}

namespace {

constexpr float leastDistance = 0.05f; // between the ends of a line, and sideways between points of a curve

QString text(const char* key)
{
    return QCoreApplication::translate("HDRPositionPicker", key);
}

PickButton* addPickButton(QHBoxLayout* row, PickButton::Tool tool, const QString& tip)
{
    auto* const button = new PickButton(tool);
    button->setToolTip(toolTip(tip));
    row->addWidget(button);
    return button;
}

QSpinBox* addNumber(QHBoxLayout* row)
{
    auto* const box = new QSpinBox;
    box->setButtonSymbols(QSpinBox::NoButtons);
    box->setRange(0, 255);
    box->setFixedWidth(40);
    box->setContextMenuPolicy(Qt::NoContextMenu);
    // Without this, typing 200 would report 2, 20 and 200 in turn, and each would count as an
    // edit.
    box->setKeyboardTracking(false);
    row->addWidget(box);
    return box;
}

// A box with the maximum 255 that shows 51 gives 0.2.
float shareOf(const QSpinBox* box)
{
    return float(box->value()) / float(box->maximum());
}

void showSilently(QSpinBox* box, int number)
{
    // Otherwise valueChanged would write the rounded number back over the finer value that is
    // being shown.
    const QSignalBlocker silence(box);
    box->setValue(number);
}

// One point, also in pixels of the photos.
class Position : public PickerKind
{
public:
    Position() : PickerKind(PositionShape, 1) {}

    void setPoint(float x, float y, int i) override
    {
        PickerKind::setPoint(x, y, i);
        updateControls();
    }
    // A press anywhere moves the only point there, so there is no need to hit it first.
    bool comesToAPress() const override { return true; }

    void addControls(QHBoxLayout* row) override
    {
        connect(addPickButton(row, PickButton::Crosshair, text("tooltip Position Picker Position Pick Button")),
                &PickButton::picked, this, [this](QPointF place) {
                    setPoint(float(place.x()), float(place.y()), 0);
                    emit edited();
                });
        for (size_t i = 0; i < m_Pixels.size(); ++i) {
            auto* const caption = new QLabel((i == 0 ? " X" : " Y") + shownColon().chopped(1));
            caption->setStyleSheet("font-size: 11px;");
            row->addWidget(caption);
            m_Pixels[i] = addNumber(row);
            caption->setBuddy(m_Pixels[i]);
            connect(m_Pixels[i], &QSpinBox::valueChanged, this, [this, i] {
                values[i] = shareOf(m_Pixels[i]); // the other one keeps what lies between two pixels
                updateControls();
                emit edited();
            });
        }
    }
    void updateControls() override
    {
        for (size_t i = 0; i < m_Pixels.size(); ++i)
            showSilently(m_Pixels[i], int(values[i] * float(m_Pixels[i]->maximum() + 1)));
    }
    bool fitTo(QSize photos) override
    {
        for (size_t i = 0; i < m_Pixels.size(); ++i) {
            // A smaller maximum can change the number in the box, and its signal would overwrite
            // the stored value. The number is worked out afresh from that value below.
            const QSignalBlocker silence(m_Pixels[i]);
            m_Pixels[i]->setMaximum(i == 0 ? photos.width() : photos.height());
        }
        updateControls();
        return true;
    }

private:
    std::array<QSpinBox*, 2> m_Pixels{};
};

// Two ends that keep apart.
class Line : public PickerKind
{
public:
    Line() : PickerKind(LineShape, 2) {}

    void dragTo(float x, float y, int i) override
    {
        // The other end: 1 - i turns 0 into 1 and 1 into 0. A move that comes too close to it is
        // dropped as a whole, so the dragged end stays at its last allowed place.
        const float* const other = &values[size_t(2 * (1 - i))];
        if (std::hypot(x - other[0], y - other[1]) >= leastDistance)
            setPoint(x, y, i);
    }
};

// Six points from left to right, whose y grows upwards, and a list of ready-made curves.
class Curve : public PickerKind
{
public:
    Curve() : PickerKind(CurveShape, 6) {}

    bool chooseCurves(int category, int preset) override;
    void describe(PickerOverlay& overlay) const override { overlay.showDiagonal = m_iCategory == GradationCurves; }

    QPointF placeOf(int i) const override { return {values[size_t(2 * i)], 1 - values[size_t(2 * i + 1)]}; }
    void dragTo(float x, float y, int i) override
    {
        const float* const point = &values[size_t(2 * i)];
        // The outer points slide only up and down along the left and right edge. An inner point
        // too near a neighbour keeps its x but still follows in y: with a neighbour at 0.40, a
        // mouse at 0.43 doesn't move it sideways. Testing the ends first also keeps point[-2] and
        // point[2] within the curve.
        if (i == 0 || i == points - 1)
            x = i == 0 ? 0 : 1;
        else if (x - point[-2] < leastDistance || point[2] - x < leastDistance)
            x = point[0];
        // A curve that really changes is no longer the named one, so the list goes to its first
        // entry. The mouse's y grows downwards and the stored one upwards, hence 1 - y.
        if (x != point[0] || 1 - y != point[1])
            showInList(0);
        setPoint(x, 1 - y, i);
    }

    void addControls(QHBoxLayout* row) override
    {
        m_pList = new QComboBox;
        m_pList->setFixedWidth(120);
        row->addWidget(m_pList);
        connect(m_pList, &QComboBox::currentIndexChanged, this, [this](int preset) {
            // The first entry has no curve to load and leaves the points alone, as does -1, which
            // means no selection.
            if (preset < 1)
                return;
            values = readyMade(preset);
            emit edited();
        });
    }
    void updateControls() override { showInList(findSplinePreset(m_iCategory, values.data())); }

private:
    Values readyMade(int preset) const
    {
        // Starts from zeros, so slots that the ready-made curve doesn't fill are defined.
        Values curve{};
        std::ranges::copy(splinePreset(m_iCategory, preset), curve.begin());
        return curve;
    }
    void showInList(int preset)
    {
        const QSignalBlocker silence(m_pList);
        m_pList->setCurrentIndex(preset);
    }

    int m_iCategory = GradationCurves;
    QComboBox* m_pList = nullptr; // its first entry stands for a curve of the user's own
};

bool Curve::chooseCurves(int category, int preset)
{
    // The position in these lists is the preset number that goes to splinePreset() and comes from
    // findSplinePreset(), so the order must match theirs, with the user's own curve first.
    const QStringList gradations = {text("eSplGradation custom"),           text("eSplGradation linear"),
                                    text("eSplGradation over exposed"),     text("eSplGradation under exposed"),
                                    text("eSplGradation compress"),         text("eSplGradation expand"),
                                    text("eSplGradation compress intense"), text("eSplGradation overexpand"),
                                    text("eSplGradation bright light"),     text("eSplGradation deep shadow"),
                                    text("eSplGradation Artwork"),          text("eSplGradation inverted")};
    const QStringList effects = {text("eSplEffect custom"),
                                 text("eSplEffect flat"),
                                 text("eSplEffect lights"),
                                 text("eSplEffect midtones"),
                                 text("eSplEffect shadows"),
                                 text("eSplEffect extremes"),
                                 text("eSplEffect constant low"),
                                 text("eSplEffect cut extremes"),
                                 text("eSplEffect protect light"),
                                 text("eSplEffect protect shadow"),
                                 text("eSplEffect protect light&shadow"),
                                 text("eSplEffect centered")};
    m_iCategory = category == GradationCurves ? GradationCurves : EffectCurves;
    // Clearing and filling the list moves its current index, which would otherwise load a curve
    // and report an edit.
    const QSignalBlocker silence(m_pList);
    m_pList->clear();
    m_pList->addItems(m_iCategory == GradationCurves ? gradations : effects);
    // Only the defaults change here; the caller makes them current when it gets true.
    defaults = readyMade(preset);
    return true;
}

// One point on the colour wheel.
class WheelColour : public PickerKind
{
public:
    WheelColour() : PickerKind(ColourShape, 1) {}

    void setPoint(float x, float y, int) override
    {
        float colour[3];
        MP_UI_wheelToRGB(x, y, &colour[0], &colour[1], &colour[2]);
        PickerKind::setPoint(x, y, 0);
        // Cuts each channel to a whole step of 255, so that the boxes show exactly what is stored:
        // 0.5 becomes 127 / 255, and the box shows 127.
        std::ranges::transform(colour, &values[red], [](float c) { return std::trunc(c * 255) / 255; });
        updateControls();
    }
    // The target is either the values or the defaults; the place on the wheel goes to the first
    // two slots and the colour, unrounded, behind it. The boxes show the current values in both
    // cases, so setting a default leaves them as they were.
    void setColour(Values& into, float r, float g, float b) override
    {
        MP_UI_rgbToWheel(r, g, b, &into[0], &into[1]);
        std::ranges::copy(std::array{r, g, b}, &into[red]);
        updateControls();
    }
    void dragTo(float x, float y, int i) override
    {
        // Pulls the point back along its line to the centre: (1, 1) is 0.707 away, so both
        // coordinates become 0.5 + 0.5 * 0.5 / 0.707, about 0.854.
        if (const float distance = std::hypot(x - 0.5f, y - 0.5f); distance > 0.5f) { // not beyond the wheel
            x = 0.5f + (x - 0.5f) * 0.5f / distance;
            y = 0.5f + (y - 0.5f) * 0.5f / distance;
        }
        setPoint(x, y, i);
    }
    bool comesToAPress() const override { return true; }

    void addControls(QHBoxLayout* row) override
    {
        connect(addPickButton(row, PickButton::Pipette, text("Pipette")), &PickButton::picked, this,
                [this](QPointF place) {
                    // Without a picture the colour is invalid, and the pick changes nothing.
                    if (const QColor colour = PickButton::colourAt(place); colour.isValid())
                        pick(colour);
                });
        for (size_t i = 0; const auto& [border, name] :
                           {std::pair("red", text("Rot")), {"green", text("Grün")}, {"blue", text("Blau")}}) {
            QSpinBox* const box = m_Channels[i++] = addNumber(row);
            box->setStyleSheet(QStringLiteral("QSpinBox { border: 2px solid %1; }").arg(border));
            box->setAccessibleName(name);
            // One changed box sets the whole colour from all three, since the place on the wheel
            // depends on them together.
            connect(box, &QSpinBox::valueChanged, this,
                    [this] { edit(shareOf(m_Channels[0]), shareOf(m_Channels[1]), shareOf(m_Channels[2])); });
        }
    }
    void updateControls() override
    {
        for (size_t i = 0; i < m_Channels.size(); ++i)
            showSilently(m_Channels[i], int(std::lround(values[red + i] * 255)));
    }
    bool fitTo(QSize) override { return false; } // the wheel stays round

private:
    static constexpr size_t red = 2; // among the values

    void pick(const QColor& colour)
    {
        std::array rgb = {colour.redF(), colour.greenF(), colour.blueF()};
        const std::array white = shownWhite ? shownWhite() : std::array{1.f, 1.f, 1.f};
        // Dividing by the strongest channel makes the largest factor 1, so only the ratio of the
        // white counts: (0.5, 0.4, 0.25) turns a picked (0.8, 0.8, 0.8) into (0.8, 0.64, 0.4). A
        // white without a positive channel would divide by zero or flip signs, and is left out.
        if (const float strongest = std::ranges::max(white); strongest > 0)
            for (size_t i = 0; i < rgb.size(); ++i)
                rgb[i] *= white[i] / strongest;
        edit(rgb[0], rgb[1], rgb[2]);
    }
    void edit(float r, float g, float b)
    {
        setColour(values, r, g, b);
        emit edited();
    }

    std::array<QSpinBox*, 3> m_Channels{};
};

} // namespace

std::unique_ptr<PickerKind> positionKind()
{
    return std::make_unique<Position>();
}

std::unique_ptr<PickerKind> lineKind()
{
    return std::make_unique<Line>();
}

std::unique_ptr<PickerKind> curveKind()
{
    return std::make_unique<Curve>();
}

std::unique_ptr<PickerKind> colourKind()
{
    return std::make_unique<WheelColour>();
}
