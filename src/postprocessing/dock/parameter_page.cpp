#include "postprocessing/dock/parameter_page.h"

#include "postprocessing/dock/control_slider.h"
#include "postprocessing/dock/position_picker.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/tool_tip.h"
#include "ui/theme.h"

#include <cmath>
#include <QAbstractItemView>
#include <QComboBox>
#include <QLabel>
#include <QPushButton>
#include <QScrollBar>
#include <QSignalBlocker>
#include <QVBoxLayout>

namespace {

struct BlendMode
{
    int number; // the one that operators know; none for a line between two groups
    const char* name;
};

constexpr BlendMode separator{-1, nullptr};
constexpr BlendMode blendModes[] = {
    {0, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Normal")},
    {1, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Aufhellen")},
    {2, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Abdunkeln")},
    {4, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Durchschnitt")},
    separator,
    {3, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Multiplizieren")},
    {5, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Länge")},
    {6, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Doppelte Stärke")},
    {26, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Kubisch")},
    {27, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Euklidisch")},
    {30, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Überblenden")},
    separator,
    {7, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Differenz")},
    {8, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Negation")},
    {10, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Ausschluss")},
    {31, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Invers Addieren")},
    separator,
    {9, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Negativ Multiplizieren")},
    {12, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Weiches Licht")},
    {13, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Hartes Licht")},
    {18, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Lineares Licht")},
    {19, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Strahlendes Licht")},
    {20, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Lichtpunkt")},
    separator,
    {14, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Farbig abwedeln")},
    {15, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Farbig nachbelichten")},
    {16, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Linear abwedeln")},
    {17, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Linear nachbelichten")},
    separator,
    {22, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Reflektieren")},
    {23, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Leuchten")},
    {28, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Farbe expandieren")},
    {29, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Farbe komprimieren")},
    {21, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Harte Mischung")},
    separator,
    {11, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Quadratische Division")},
    {24, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Phoenix")},
    {25, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Division")},
    separator,
    {32, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Schatten dominieren")},
    {33, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Mitteltöne dominieren")},
    {34, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Lichter dominieren")},
    {35, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Graustufen dominieren")},
    {36, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Farben dominieren")},
    separator,
    {37, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Rotkanal")},
    {38, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Grünkanal")},
    {39, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Blaukanal")},
    separator,
    {40, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode kein Rotkanal")},
    {41, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode kein Grünkanal")},
    {42, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode kein Blaukanal")},
};

// The list is wider than the box.
class BlendModeBox : public QComboBox
{
public:
    BlendModeBox()
    {
        for (const auto& [number, name] : blendModes)
            if (name)
                addItem(ParameterPage::tr(name), number);
            else
                insertSeparator(count());
        setMaxVisibleItems(count());
    }

    void showPopup() override
    {
        view()->setMinimumWidth(view()->sizeHintForColumn(0) + view()->verticalScrollBar()->sizeHint().width());
        QComboBox::showPopup();
    }
};

} // namespace

ParameterPage::ParameterPage(const OperatorDefinition& definition)
    : QGroupBox(definition.name), m_Editors(definition.controls.size()), m_pRows(new QVBoxLayout(this))
{
    m_pRows->setAlignment(Qt::AlignTop | Qt::AlignHCenter);
    m_pRows->setContentsMargins(9, 5, 10, 11);

    constexpr ParameterKind fromTopToBottom[] = {BlendParameter, GeometryParameter, SliderParameter,
                                                 LineParameter,  PositionParameter, CurveParameter,
                                                 ColourParameter};
    for (const ParameterKind kind : fromTopToBottom)
        for (size_t i = 0; i < definition.controls.size(); ++i) {
            const OperatorControl& control = definition.controls[i];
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
    for (size_t i = 0; i < m_Editors.size() && i < entry.vParameters.size(); ++i)
        if (m_Editors[i].show)
            m_Editors[i].show(entry.vParameters[i]);
}

HDRSlider* ParameterPage::slider(int parameter) const
{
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
    opacity->setSuffix("%");

    auto* const row = new QHBoxLayout;
    row->setSpacing(4);
    m_pRows->addLayout(row);
    for (QWidget* const widget : std::initializer_list<QWidget*>{mode, caption, opacity})
        row->addWidget(widget);

    const auto tell = [=, this] {
        emit edited(parameter, {BlendParameter, {float(mode->currentData().toInt()), float(opacity->value())}});
    };
    connect(mode, &QComboBox::currentIndexChanged, this, tell);
    connect(opacity, &QSpinBox::valueChanged, this, tell);
    m_Editors[size_t(parameter)].show = [=](const SPPParameter& values) {
        const QSignalBlocker silentMode(mode), silentOpacity(opacity);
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
    for (GeometryRow* const row : findChildren<GeometryRow*>(Qt::FindDirectChildrenOnly))
        row->setPasteEnabled(on);
}

void ParameterPage::tellEdits(HDRPositionPicker* picker, ParameterKind kind, int parameter)
{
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
    if (control.hasTexture) { // chosen by sight, not by number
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
    const int kind = control.kind == PositionParameter ? HDRPositionPicker::Position
                     : control.kind == LineParameter   ? HDRPositionPicker::Line
                     : control.kind == CurveParameter  ? HDRPositionPicker::Curve
                                                       : HDRPositionPicker::Colour;
    auto* const picker = new HDRPositionPicker(kind, control.name, this);
    picker->setToolTip(::toolTip(control.toolTip));
    picker->setSplinePreset(control.curveCategory, control.curvePreset);
    picker->setSplineColor(control.curveColour);
    picker->setPositionType(control.marker);
    m_pRows->addWidget(picker);

    tellEdits(picker, control.kind, parameter);
    m_Editors[size_t(parameter)].show = [=](const SPPParameter& parameter) {
        const auto& values = parameter.pfValues;
        constexpr int points[ParameterKinds] = {0, 1, 6, 0, 2, 0, 0};
        for (int i = 0; i < points[parameter.eType]; ++i)
            picker->setPoint(values[size_t(2 * i)], values[size_t(2 * i + 1)], i);
        picker->setColor(values[2], values[3], values[4]); // which only a colour takes
        picker->matchSplinePreset();
        picker->updateRanges();
        picker->updatePreview();
    };
}
