/*
 * Builds the group box for one operator, with rows and pickers for its shown controls, and carries
 * values both ways between these widgets and an entry of the chain. The add methods leave a
 * function in m_Editors, at the control's own index, which puts stored values into the widget;
 * showEntry() calls these functions. In the other direction, a change by the user leaves the page
 * as edited(), with the parameter's number and its complete new value. The page doesn't write to
 * the entry itself, so whoever listens to edited() has to store the value.
 */
#include "postprocessing/dock/parameter_page.h"

#include "postprocessing/dock/blend_mode_box.h"
#include "postprocessing/dock/control_slider.h"
#include "postprocessing/pickers/position_picker.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/tool_tip.h"
#include "ui/program_state.h"
#include "ui/theme.h"

#include <algorithm>
#include <cmath>
#include <QLabel>
#include <QPushButton>
#include <QSignalBlocker>
#include <QVBoxLayout>
#include <utility>

ParameterPage::ParameterPage(const OperatorDefinition& definition,
                             std::function<const SPPOperator*()> entryOfLastRun)
    : QGroupBox(definition.name), m_EntryOfLastRun(std::move(entryOfLastRun)),
      m_Editors(definition.controls.size()), m_pRows(new QVBoxLayout(this))
{
    m_pRows->setAlignment(Qt::AlignTop | Qt::AlignHCenter);
    m_pRows->setContentsMargins(9, 5, 10, 11);

    // The rows are sorted by kind, so the controls are gone through once for each kind. The index
    // i stays the control's place in the definition, not in the layout, as it has to match the
    // entry's parameters. Controls of the same kind keep the definition's order.
    constexpr ParameterKind fromTopToBottom[] = {BlendParameter, GeometryParameter, SliderParameter,
                                                 LineParameter,  PositionParameter, CurveParameter,
                                                 ColourParameter};
    for (const ParameterKind kind : fromTopToBottom)
        for (size_t i = 0; i < definition.controls.size(); ++i) {
            const OperatorControl& control = definition.controls[i];
            // A hidden control keeps its place in m_Editors with an empty function, so the numbers
            // of the parameters after it don't shift.
            if (control.kind != kind || !control.shown)
                continue;
            if (kind == BlendParameter)
                addBlendRow(control, int(i));
            else if (kind == GeometryParameter)
                addGeometryRow(control, int(i));
            else if (kind == SliderParameter)
                addSlider(control, int(i));
            else
                addPicker(control, int(i));
        }
    if (definition.controls.empty()) {
        auto* const label = new QLabel(tr("keine Parameter verfügbar"));
        label->setStyleSheet("font: italic");
        m_pRows->addWidget(label);
    }
}

void ParameterPage::showEntry(const SPPOperator& entry)
{
    // The shorter list sets the limit, so an entry with fewer parameters leaves the remaining
    // widgets as they were. Hidden controls must be passed over, as calling an empty std::function
    // throws.
    for (size_t i = 0; i < m_Editors.size() && i < entry.vParameters.size(); ++i)
        if (m_Editors[i].show)
            m_Editors[i].show(entry.vParameters[i]);
}

HDRSlider* ParameterPage::slider(int parameter) const
{
    // A number outside the definition makes at() throw; a negative one becomes huge through the
    // cast and throws as well.
    return m_Editors.at(size_t(parameter)).slider;
}

// How the operator's result is mixed with the picture.
void ParameterPage::addBlendRow(const OperatorControl& control, int parameter)
{
    auto* const mode = new BlendModeBox;
    mode->setFixedWidth(130);
    mode->setToolTip(::toolTip(control.toolTip));
    auto* const caption = new QLabel(tr("Deckkraft"));
    caption->setAlignment(Qt::AlignRight | Qt::AlignVCenter);
    caption->setStyleSheet("font: 9px;");
    auto* const opacity = new ParameterValueBox(nullptr);
    opacity->setToolTip(::toolTip(tr("Tooltip LayerEffekt SpinBox")));
    opacity->setFixedSize(55, 22);
    opacity->setButtonSymbols(QSpinBox::UpDownArrows);
    opacity->setRange(0, 100);
    opacity->setSingleStep(10);
    opacity->setAccelerated(true);
    opacity->setSuffix(shownPercents());

    auto* const row = new QHBoxLayout;
    row->setSpacing(4);
    m_pRows->addLayout(row);
    for (QWidget* const widget : std::initializer_list<QWidget*>{mode, caption, opacity})
        row->addWidget(widget);

    // Whichever box changed, both values go out, since they form one parameter: a mode with data 3
    // at 50 percent becomes {3, 50}. The mode is the item's data, not its row in the box.
    const auto tell = [=, this] {
        emit edited(parameter, {BlendParameter, {float(mode->currentData().toInt()), float(opacity->value())}});
    };
    connect(mode, &QComboBox::currentIndexChanged, this, tell);
    connect(opacity, &QSpinBox::valueChanged, this, tell);
    m_Editors[size_t(parameter)].show = [=](const SPPParameter& values) {
        // Both boxes are silenced before either is set. Otherwise the new mode would go out
        // together with the old opacity, as if the user had edited the entry.
        const QSignalBlocker silentMode(mode), silentOpacity(opacity);
        // For a mode the box doesn't have, findData() gives -1, which leaves no item selected.
        mode->setCurrentIndex(mode->findData(int(values.pfValues[0])));
        opacity->setValue(int(std::lround(values.pfValues[1])));
    };
}

// Where in the picture the operator acts.
void ParameterPage::addGeometryRow(const OperatorControl& control, int parameter)
{
    auto* const row = new GeometryRow(control.name);
    m_pRows->addWidget(row);
    connect(row, &GeometryRow::clicked, this, &ParameterPage::geometryButtonPressed);
    tellEdits(row->picker(), GeometryParameter, parameter);
    m_Editors[size_t(parameter)].show = [=](const SPPParameter& shapes) {
        row->picker()->setValues(shapes.pfValues.data());
    };
}

void ParameterPage::setPasteEnabled(bool on)
{
    // Adding a row to m_pRows makes the page its parent, so the rows are found among the direct
    // children and need no list of their own.
    for (GeometryRow* const row : findChildren<GeometryRow*>(Qt::FindDirectChildrenOnly))
        row->setPasteEnabled(on);
}

void ParameterPage::tellEdits(HDRPositionPicker* picker, ParameterKind kind, int parameter)
{
    // The values are read when the signal comes, and all of them go out, not just the point that
    // moved.
    connect(picker, &HDRPositionPicker::valueUpdated, this, [=, this] {
        SPPParameter value{kind, {}};
        picker->getValues(value.pfValues.data());
        emit edited(parameter, value);
    });
}

void ParameterPage::addSlider(const OperatorControl& control, int parameter)
{
    HDRSlider* const slider = newControlSlider(control);
    slider->setFixedWidth(212);
    connect(slider, &HDRSlider::valueUpdated, this, [=, this] {
        emit edited(parameter, {SliderParameter, {slider->relativeValue()}});
    });

    auto* const button = new QPushButton;
    auto* const row = new QHBoxLayout;
    m_pRows->addLayout(row);
    row->addWidget(button);
    row->addWidget(slider);
    button->setAccessibleName(control.name);
    if (control.hasTexture) { // chosen by sight, not by number
        // Though unseen, the slider still holds the value: chooseTexture() hands it to the
        // listener, and a change to it goes out as edited() like that of a visible one.
        slider->hide();
        button->setIcon(themeIcon("TextureSelect"));
        button->setIconSize({32, 32});
        button->setToolTip(::toolTip(tr("Tooltip SliderButton Texture Select")));
        button->setFixedHeight(51);
        connect(button, &QPushButton::clicked, this, [=, this] { emit chooseTexture(slider); });
    } else {
        button->setIcon(themeIcon("Play"));
        button->setToolTip(::toolTip(tr("Tooltip SliderButton Realtime Preview")));
        button->setFixedSize(14, 18);
        connect(button, &QPushButton::clicked, this, [=, this] { emit play(parameter); });
    }
    m_Editors[size_t(parameter)] = {
        [=](const SPPParameter& values) { slider->setRelativeValueAndMark(values.pfValues[0]); }, slider};
}

void ParameterPage::addPicker(const OperatorControl& control, int parameter)
{
    // The constructor sends only lines, positions, curves and colours here, so what remains at the
    // end is a colour.
    const int kind = control.kind == PositionParameter ? HDRPositionPicker::Position
                     : control.kind == LineParameter   ? HDRPositionPicker::Line
                     : control.kind == CurveParameter  ? HDRPositionPicker::Curve
                                                       : HDRPositionPicker::Colour;
    auto* const picker = new HDRPositionPicker(kind, control.name, this);
    picker->setToolTip(::toolTip(control.toolTip));
    picker->setSplinePreset(control.curveCategory, control.curvePreset);
    picker->setSplineColor(control.curveColour);
    picker->setPositionType(control.marker);
    if (control.isWhite)
        picker->setShownWhite([this, parameter] {
            // Looked up at each call, so the result follows the last run. The colour lies behind
            // the two coordinates on the wheel: {0.5, 0.5, 0.9, 0.95, 1} gives 0.9, 0.95 and 1.
            // Without an entry it stays at 1, 1, 1.
            std::array<float, 3> white = {1, 1, 1};
            if (const SPPOperator* const entry = m_EntryOfLastRun())
                std::copy_n(&entry->vParameters[size_t(parameter)].pfValues[2], white.size(), white.begin());
            return white;
        });
    m_pRows->addWidget(picker);

    tellEdits(picker, control.kind, parameter);
    // The kind is copied into the function because control belongs to the definition, and the page
    // keeps no hold on that.
    m_Editors[size_t(parameter)].show = [picker, kind = control.kind](const SPPParameter& stored) {
        const auto& values = stored.pfValues;
        if (kind == ColourParameter)
            picker->setColor(values[2], values[3], values[4]); // after its place on the wheel
        else
            for (int i = 0; i < valueCount(kind) / 2; ++i)
                picker->setPoint(values[size_t(2 * i)], values[size_t(2 * i + 1)], i);
        // Has to come after the points, since the curve is named by the values the picker now
        // holds.
        picker->matchSplinePreset();
        picker->updateRanges();
        picker->updatePreview();
    };
}
