/*
 * Fills the paint tool bar with the choice of brush, the sliders for its opacity and size, and the
 * slider that blends the weights over the picture. The chosen brush goes straight into a
 * program-wide setting, while the sliders keep their own values and announce changes through
 * signals of the preview, whose receivers then ask for the value. Buttons and actions that move a
 * slider emit the same signal themselves, so receivers need not know where a change came from.
 */
#include "views/preview/paint_controls.h"

#include "core/settings.h"
#include "fusion/weights/brush_cursor.h"
#include "fusion/weights/weight_brush.h"
#include "ui/kit/display_pixels.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/tool_tip.h"
#include "ui/shortcut_config.h"
#include "ui/theme.h"
#include "views/preview/image_preview.h"
#include "views/preview/tool_bar_space.h"

#include <QAction>
#include <QComboBox>
#include <QToolBar>

// The order of these calls is the order in the bar. Between the space added here at the end and
// the controls nothing else may rely on a fixed place, as the widths differ with the texts.
PaintControls::PaintControls(HDRImagePreview& preview, QToolBar& bar) : m_Preview(preview), m_Bar(bar)
{
    addBrushShapes();
    bar.addSeparator();
    addBrushOpacity();
    bar.addSeparator();
    addBrushSize();
    bar.addSeparator();
    addWeightBlend();
    bar.addWidget(toolBarSpace());
}

HDRSlider* PaintControls::addSlider(const HDRSlider::Look& look, int start, int width, const QString& tip,
                                    Signal updated)
{
    auto* const slider = new HDRSlider(nullptr, look);
    slider->setFixedWidth(width);
    slider->setToolTip(toolTip(tip));
    slider->setDefaultValue(start);
    slider->resetToDefault();
    // Connected after the start value is set, so that setting it is not announced as a change. The
    // signal of the slider is tied directly to the given signal of the preview.
    QObject::connect(slider, &HDRSlider::valueUpdated, &m_Preview, updated);
    m_Bar.addWidget(slider);
    return slider;
}

// --- The brush ---

void PaintControls::addBrushShapes()
{
    m_pBrushTypeComboBox = new QComboBox;
    m_pBrushTypeComboBox->setToolTip(::toolTip(tr("Tooltip Brushtype")));
    const auto addBrush = [this](BrushType type, const QString& name) {
        // The type travels with the entry as its data. The index cannot stand for it, because the
        // separator takes an index too.
        m_pBrushTypeComboBox->addItem(" " + name, type);
    };
    addBrush(BrushTypeCircle, tr("Kreis"));
    addBrush(BrushTypeSquareSoft, tr("Quadrat"));
    addBrush(BrushTypeRaute, tr("Raute"));
    addBrush(BrushTypeBlock1, tr("Rechteck"));
    addBrush(BrushTypeBlock2, tr("Rechteck"));
    addBrush(BrushTypeStab1, tr("Stab"));
    addBrush(BrushTypeStab2, tr("Stab"));
    m_pBrushTypeComboBox->insertSeparator(m_pBrushTypeComboBox->count()); // the next ones have hard edges
    addBrush(BrushTypeSquareHard, tr("Quadrat"));
    addBrush(BrushTypeDreieck1, tr("Dreieck"));
    addBrush(BrushTypeDreieck2, tr("Dreieck"));
    followTheme(m_pBrushTypeComboBox, [this] { updateBrushIcons(); });
    m_pBrushTypeComboBox->setFixedHeight(30);
    m_pBrushTypeComboBox->setMaxVisibleItems(20);
    m_pBrushTypeComboBox->setSizeAdjustPolicy(QComboBox::AdjustToContents);
    // Connected after the list is filled: the first entry added becomes the current one, and would
    // otherwise change the brush setting here.
    QObject::connect(m_pBrushTypeComboBox, &QComboBox::currentIndexChanged, &m_Preview,
                     [this] { MP_UI_SetBrushType(m_pBrushTypeComboBox->currentData().toInt()); });
    m_Bar.addWidget(m_pBrushTypeComboBox);
}

// Each brush as it paints, in the colour of the texts.
void PaintControls::updateBrushIcons()
{
    constexpr int size = 32;
    constexpr float opaque = 8; // in the middle of soft brushes
    const QColor colour = styleColour("STYLE_TEXTCOLOR");
    for (int i = 0; i < m_pBrushTypeComboBox->count(); ++i) {
        const QVariant type = m_pBrushTypeComboBox->itemData(i);
        if (!type.isValid()) // the separator
            continue;
        // The drawing function takes no type but goes by the brush setting, so each type is set
        // just for its own turn and the user's choice has to come back afterwards.
        const ScopedSetting brush(MP_UI_GetBrushType, MP_UI_SetBrushType, type.toInt());
        const uint32_t* const pixels =
            MP_UI_calcBrushCursor(size, size, colour.red(), colour.green(), colour.blue(), opaque);
        const QImage image = imageOver(pixels, {size, size}, QImage::Format_ARGB32);
        m_pBrushTypeComboBox->setItemIcon(i, QPixmap::fromImage(image));
    }
}

HDRSlider* PaintControls::addBrushSlider(const QString& name, const QString& tip, Signal updated)
{
    // Opacity and size share range, start and width; they differ in name, tip and signal.
    constexpr int start = 50, width = 170;
    return addSlider(
        {.name = name, .low = "-", .high = "+", .minimum = 1, .groove = "stop:0 #1f1f1f, stop:1 #dfdfdf"}, start,
        width, tip, updated);
}

void PaintControls::addBrushOpacity()
{
    m_pBrushOpacitySlider = addBrushSlider(tr("Deckkraft"), tr("tooltip m_pBrushOpacitySlider"),
                                           &HDRImagePreview::brushOpacitySliderUpdated);
}

void PaintControls::addBrushSize()
{
    // The two actions stand on either side of the slider that they move. They read it only when
    // triggered, so this one can be added before the slider exists.
    addBrushAction("brushSmaller", tr("Pinsel kleiner"), -1);
    m_pBrushSlider =
        addBrushSlider(tr("Brushsize"), tr("tooltip m_pBrushSlider"), &HDRImagePreview::brushSliderUpdated);
    addBrushAction("brushLarger", tr("Pinsel größer"), 1);
}

// Moves the slider of the brush's size by one of 33 steps.
void PaintControls::addBrushAction(const QString& name, const QString& text, int direction)
{
    QAction* const action = programAction("PaintToolBar", name, text, &m_Preview);
    QObject::connect(action, &QAction::triggered, &m_Preview, [this, direction] {
        // A whole number: a range of 99, as from 1 to 100, gives steps of 3. A range below 33
        // would give 0, and the action would move nothing.
        const int step = (m_pBrushSlider->maximum() - m_pBrushSlider->minimum()) / 33;
        m_pBrushSlider->setValueSnapped(m_pBrushSlider->value() + direction * step);
        // Tells the receivers of the new size just as a move of the slider does.
        emit m_Preview.brushSliderUpdated();
    });
    m_Bar.addAction(action);
}

// --- The weights over the picture ---

void PaintControls::addWeightBlend()
{
    // At 0 the picture is seen without the weights until the user asks for them.
    constexpr int start = 0, width = 230;
    const HDRSlider::Look look = {.name = tr("Weight blending"),
                                  .low = tr("zero"),
                                  .high = tr("full"),
                                  .groove = "stop:0 #7f7f7f, stop:0.5 #7f7fff, stop:0.75 #7fff7f, stop:1 #ff0000"};
    addWeightButton("MergeSliderZero", tr("m_pWeightZeroButton"), 0);
    m_pWeightSlider = addSlider(look, start, width, tr("m_pWeightSlider"), &HDRImagePreview::weightSliderUpdated);
    addWeightButton("MergeSliderRGB", tr("m_pWeightFullButton"), 1);
}

void PaintControls::addWeightButton(const char* icon, const QString& tip, float blend)
{
    QPushButton* const button = iconButton(icon, tip);
    // The button for zero is made before the slider, so the slider is looked up through this at
    // the click and must not be captured by value. The blend is a share of the slider's range, 0
    // for its lower end and 1 for its upper end.
    QObject::connect(button, &QPushButton::clicked, &m_Preview, [this, blend] {
        m_pWeightSlider->setRelativeValue(blend);
        emit m_Preview.weightSliderUpdated();
    });
    m_Bar.addWidget(button);
}
