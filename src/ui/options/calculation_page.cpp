/*
 * Builds the options page for quality, stacking and luminance weights, and draws the small
 * previews beside the sliders. Each control is tied to a field of m_Options through m_Controls;
 * the previews listen to its changed signal and are drawn from those fields, not from the
 * controls. Where the page itself writes options, for a preset or to balance the weights, it calls
 * showValues afterwards to bring the controls into line.
 */
#include "ui/options/calculation_page.h"

#include "core/drawing/widget_previews.h"
#include "ui/kit/display_pixels.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/ranged_values.h"
#include "ui/kit/slider_looks.h"
#include "ui/options/form.h"
#include "ui/pixmap_service.h"
#include "ui/theme.h"

#include <algorithm>
#include <QCheckBox>
#include <QComboBox>
#include <QPushButton>

namespace {

constexpr int labelWidth = 160, sliderWidth = 320, previewSide = 101;

// The rule fills the pixels: draw(pixels, width, height, stride).
template <typename Draw> QPixmap drawn(int side, Draw draw)
{
    // A new QImage is not initialised, so draw has to set every pixel. At four bytes a pixel the
    // lines have no padding, which is why the side also serves as stride.
    QImage image(side, side, QImage::Format_ARGB32);
    draw(pixelsOf(image), side, side, side);
    return CreatePixmapThreadSafe(image).pixmap;
}

} // namespace

HDRCalculationPage::HDRCalculationPage(ProgramOptions& options, OptionControls& controls)
    : OptionPage("properties_calc", options, controls)
{
    // The order of these calls is the order of the groups from top to bottom; the stretch comes
    // last to take the room that is left.
    addQuality();
    addStacking();
    addLuminance();
    m_pColumn->addStretch();
}

HDRSlider* HDRCalculationPage::addSlider(QBoxLayout* column, const char* name, const char* low, const char* high,
                                         SliderRange range, int initial, const char* gradient, const char* tip,
                                         int& option)
{
    // The texts arrive untranslated, marked with QT_TR_NOOP at the callers, and are translated
    // here. A null low or high leaves that end without a caption.
    auto* slider = new HDRSlider(this, {.name = tr(name),
                                        .low = low ? tr(low) : QString(),
                                        .high = high ? tr(high) : QString(),
                                        .unit = tr("%"),
                                        .minimum = range.low,
                                        .maximum = range.high,
                                        .live = true,
                                        .groove = gradient});
    // This is the value to go back to, not the present one, which belongs to the tied option.
    slider->setDefaultValue(initial);
    m_Controls.tie(addControl(column, slider, tr(tip), {sliderWidth, 0}), option);
    return slider;
}

QLabel* HDRCalculationPage::addPreview(QBoxLayout* row, const char* tip)
{
    auto* preview = addControl(row, new QLabel, tr(tip), {previewSide, previewSide});
    preview->setObjectName("preview"); // its tool tip is a label too
    preview->setAlignment(Qt::AlignCenter);
    followTheme(preview, [=] {
        preview->setStyleSheet(applyStyleCode("QLabel#preview { border-style: inset; border-width: 2px; "
                                              "border-color: #STYLE_BORDERCOLOR; background: rgb(46,46,46); }"));
    });
    return preview;
}

void HDRCalculationPage::addQuality()
{
    // Fresh options give the sliders their default values, as m_Options may already hold the
    // user's own.
    const ProgramOptions defaults;

    auto* group = addGroup(m_pColumn, tr("Qualität"));
    addLabel(group, tr("Warnung CalcOptions"));
    group->addSpacing(6);
    auto* row = addRow(group);

    auto* sliders = new QVBoxLayout;
    row->addLayout(sliders);
    addSlider(sliders, QT_TR_NOOP("Berechnungsqualität"), QT_TR_NOOP("minimal"), QT_TR_NOOP("maximal"),
              OptionRange::quality, defaults.quality, greyGroove, QT_TR_NOOP("m_pQualitySlider"),
              m_Options.quality);
    addSlider(sliders, QT_TR_NOOP("Superquadrik"), QT_TR_NOOP("klein"), QT_TR_NOOP("groß"),
              OptionRange::superquadric, defaults.superquadric, greyGroove, QT_TR_NOOP("m_pSuperquadricSlider"),
              m_Options.superquadric);
    row->addSpacing(10);
    auto* kernel = addPreview(row, QT_TR_NOOP("m_pQualityLabel"));
    // The label is the context of the connection, so Qt drops the connection when the label is
    // destroyed.
    connect(&m_Controls, &OptionControls::changed, kernel, [=, this] { showKernel(kernel); });
    row->addSpacing(10);
    addSampleRates(row);
}

void HDRCalculationPage::addSampleRates(QBoxLayout* row)
{
    auto* rates = new QVBoxLayout;
    rates->setSpacing(1);
    rates->setAlignment(Qt::AlignTop);
    row->addLayout(rates);
    addLabel(rates, tr("Abtastrate"), labelWidth)->setFixedHeight(18);
    QList<QAbstractButton*> buttons; // the two finest rates come only from the file
    for (const char* name :
         {QT_TR_NOOP("niedrig"), QT_TR_NOOP("normal"), QT_TR_NOOP("hoch"), QT_TR_NOOP("ultra")}) {
        buttons << addControl(rates, new QPushButton(tr(name)), tr("Tooltip Abtastrate low"), {labelWidth, 18});
        // A push button that is not checkable ignores setChecked and could not show which rate is
        // chosen.
        buttons.last()->setCheckable(true);
    }
    m_Controls.tieRow(buttons, m_Options.sampleRate);
}

void HDRCalculationPage::addStacking()
{
    auto* row = addRow(addGroup(m_pColumn, tr("Stacking Optionen")));
    addLabel(row, tr("Glättungsmodus"), labelWidth);
    auto* mode = addControl(row, new QComboBox, tr("m_pBlurModeComboBox"), {150, 0});
    mode->addItems({tr("Linear"), tr("Bilinear"), tr("Trilinear"), tr("Quadlinear")});
    m_Controls.tie(mode, m_Options.blurMode);
}

void HDRCalculationPage::addLuminance()
{
    auto* group = addGroup(m_pColumn, tr("Luminanzkonvertierung"));
    auto* automatic = addControl(group, new QCheckBox(tr("Luminanzgewichte automatisch bestimmen")),
                                 tr("Tooltip Luminanzgewichte automatisch bestimmen"));
    automatic->hide(); // it is chosen in the post-processing dock
    auto* row = addRow(group);
    addLabel(row, tr("Voreinstellungen"), labelWidth);
    auto* presets = addControl(row, new QComboBox, tr("m_pLuminancePresetsComboBox"), {150, 0});
    presets->addItems({tr("Benutzer"), tr("Linear"), tr("SDTV"), tr("HDTV")});

    m_Controls.tie(automatic, m_Options.luminanceAuto);
    m_Controls.tie(presets, m_Options.luminancePreset);
    // showPresetWeights gets the preset from m_Options and not from the box. The box is therefore
    // tied first, since Qt calls slots in the order in which they were connected. The activated
    // signal comes only from a choice by the user, so setting the box in code does not overwrite
    // the weights.
    connect(presets, &QComboBox::activated, this, &HDRCalculationPage::showPresetWeights);

    row = addRow(group);
    const QList<HDRSlider*> sliders = addWeights(row);
    row->addSpacing(10);
    auto* colours = addPreview(row, QT_TR_NOOP("m_pLuminanceColorLabel"));
    // Drawn once, because it depends on no option; the grey counterpart follows the weights and is
    // drawn at each change.
    colours->setPixmap(drawn(previewSide, MP_UI_drawHueSaturationPlane));
    row->addSpacing(10);
    auto* arrow = addLabel(row, {}, 34);
    arrow->setAlignment(Qt::AlignCenter);
    followTheme(arrow, [=] { arrow->setPixmap(themeIcon("PfeilRechts").pixmap(32, 16)); });
    row->addSpacing(10);
    auto* greys = addPreview(row, QT_TR_NOOP("m_pLuminanceGrayLabel"));

    connect(&m_Controls, &OptionControls::changed, greys, [=, this] {
        // The weights can be set by hand only while they are not determined automatically. The
        // grey preview is redrawn in both cases.
        const bool own = !m_Options.luminanceAuto;
        for (HDRSlider* slider : sliders)
            slider->setEnabledSilently(own);
        for (QWidget* control : std::initializer_list<QWidget*>{presets, colours, greys})
            control->setEnabled(own);
        showLuminance(greys);
    });
}

QList<HDRSlider*> HDRCalculationPage::addWeights(QBoxLayout* row)
{
    auto* column = new QVBoxLayout;
    row->addLayout(column);
    // These must be references to the fields themselves: the handlers connected below run long
    // after this function has returned and write through them.
    int &red = m_Options.red, &green = m_Options.green, &blue = m_Options.blue;
    const auto addWeight = [&](const char* name, const char* gradient, const char* tip, int& weight, int& second,
                               int& third) {
        auto* slider = addSlider(column, name, nullptr, nullptr, OptionRange::weight, 50, gradient, tip, weight);
        // Capturing a reference parameter by reference binds to the field behind it, so the
        // handler outlives this call. A local int passed as a weight would dangle. The moved
        // weight is read from its option, which addSlider has tied before.
        connect(slider, &HDRSlider::valueUpdated, this, [&, this] { balanceWeights(weight, second, third); });
        return slider;
    };
    return {
        addWeight(QT_TR_NOOP("Rot"), "stop:0 #080000, stop:1 #f80000", QT_TR_NOOP("m_pLuminanceRSlider"), red,
                  green, blue),
        addWeight(QT_TR_NOOP("Grün"), "stop:0 #000800, stop:1 #00f800", QT_TR_NOOP("m_pLuminanceGSlider"), green,
                  red, blue),
        addWeight(QT_TR_NOOP("Blau"), "stop:0 #000008, stop:1 #0000f8", QT_TR_NOOP("m_pLuminanceBSlider"), blue,
                  red, green),
    };
}

void HDRCalculationPage::showPresetWeights()
{
    takePresetWeights(m_Options);
    m_Controls.showValues();
}

// The three weights always sum to 100 percent: the other two keep their proportion in what the moved one leaves.
void HDRCalculationPage::balanceWeights(int moved, int& second, int& third)
{
    // With 40 moved and the others at 30 and 50, rest is 60 and sum 80: second becomes (1800 + 40)
    // / 80 = 23 and third 37. Adding half the sum rounds to the nearest. If the others have at
    // most 1 together, there is no useful proportion and rest is halved, which also avoids
    // dividing by zero. Expects moved between 0 and 100.
    const int rest = 100 - moved, sum = second + third;
    second = sum > 1 ? (rest * second + sum / 2) / sum : rest / 2;
    // Taken as the remainder and not rounded by itself, so the total stays exactly 100: a rest of
    // 35 halves into 17 and 18.
    third = rest - second;
    // Weights moved by hand no longer belong to a preset.
    m_Options.luminancePreset = ProgramOptions::OwnWeights;
    m_Controls.showValues();
}

// The finer the calculation, the larger the kernel.
void HDRCalculationPage::showKernel(QLabel* preview)
{
    const SliderRange range = OptionRange::quality;
    // Keeps the smallest kernel visible and the largest within the label: a relative value of 0
    // gives 40 of 101 pixels, 0.5 gives 68 and 1 gives 95.
    const float share = 0.55f * relativeValue(range.low, range.high, m_Options.quality) + 0.4f;
    preview->setPixmap(drawn(
        std::clamp(int(previewSide * share), 5, previewSide), [&](auto* pixels, int width, int height, int stride) {
            MP_UI_drawKernelShape(pixels, width, height, stride, kernelExponent(m_Options.superquadric));
        }));
}

void HDRCalculationPage::showLuminance(QLabel* preview)
{
    preview->setPixmap(drawn(previewSide, [&](auto* pixels, int width, int height, int stride) {
        // From percent to fractions, 30 to 0.3; without the conversion to float, the integer
        // division would give 0 for each weight below 100.
        MP_UI_drawLuminancePlane(pixels, width, height, stride, float(m_Options.red) / 100,
                                 float(m_Options.green) / 100, float(m_Options.blue) / 100);
    }));
}
