/*
 * Turns a chosen tone and three sliders into the tone part of the finishing settings. A click on a
 * tone or on reset runs through chooseTone(), which loads the tone's defaults into the sliders; a
 * moved slider goes to changed() directly. Both ways end in apply(), which brings buttons, sliders
 * and settings into line with m_iTone, and then in the signal that renews the tiles. The tone
 * table, sliders() and the stored keys share one order: opacity, saturation, hue.
 */
#include "postprocessing/assistants/toning_group.h"

#include "core/colour.h"
#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/dock/project_values.h"
#include "postprocessing/run/colour_toning.h"
#include "ui/kit/parameter_slider.h"
#include "ui/theme.h"

namespace {

// Opacity and saturation in percent, hue in degrees. The first is no tone.
constexpr std::array<int, 3> tones[] = {{0, 0, 0},     {50, 50, 20},  {75, 75, 234}, {50, 40, 108}, {50, 60, 180},
                                        {40, 60, 144}, {60, 40, 270}, {50, 40, 57},  {50, 35, 0}};

QString toneKey(size_t button)
{
    return "ColorTonesTyp" + QString::number(button + 1);
}

// The number is the place in sliders() plus one, so another order there would give the values of
// stored projects to the wrong sliders.
QString sliderKey(size_t slider)
{
    return "ColorTonesSlider" + QString::number(slider + 1);
}

QString hexColour(float hue, float saturation)
{
    Colour colour;
    auto& [red, green, blue] = colour;
    getColorTonePair(hue, &red, &green, &blue, nullptr, nullptr, nullptr);
    powerNormalizeColor(red, green, blue, saturation, &red, &green, &blue);
    // The conversion cuts off decimals: 0.5 gives 127, and 1 gives 255.
    return '#' + toHexColor(int(red * 255), int(green * 255), int(blue * 255));
}

} // namespace

ToningGroup::ToningGroup() : DockGroup(Finish)
{
    QVBoxLayout* const box = addGroupBox(*this, dockText("Farbtonungen"), tr("tooltip Farbtonungen Groupbox"));
    QHBoxLayout* const row = addFullRow(box);
    m_pReset = addIconButton(row, "FarbfilterToDefault", tr("Tooltip ColorTones Reset"));
    connect(m_pReset, &QPushButton::clicked, this, [this] { chooseTone(0); });
    const QString tips[] = {tr("Tooltip Colortones 1"), tr("Tooltip Colortones 2"), tr("Tooltip Colortones 3"),
                            tr("Tooltip Colortones 4"), tr("Tooltip Colortones 5"), tr("Tooltip Colortones 6"),
                            tr("Tooltip Colortones 7"), tr("Tooltip Colortones 8")};
    for (size_t i = 0; i < m_Buttons.size(); ++i) {
        m_Buttons[i] = checkable(addIconButton(row, "Farbtonung" + QString::number(i + 1), tips[i]));
        // setChecked() emits no clicked, so apply() can set the buttons without coming back here.
        // Button i stands for tone i + 1, since tone 0 has no button but the reset.
        connect(m_Buttons[i], &QPushButton::clicked, this, [this, i] { chooseTone(int(i) + 1); });
    }

    m_pHue = addHueSlider(box, tr("tooltip ColorTones Angle Slider"));
    m_pSaturation =
        addSlider(box, {tr("Sättigung"), tr("gering"), tr("hoch"), tr("tooltip ColorTones Saturation Slider"), {}});
    m_pOpacity = addSlider(box, {tr("Deckkraft"), tr("gering"), tr("hoch"),
                                 tr("tooltip ColorTones Deckkraft Slider"), "stop:0.0 #3f3f3f, stop:1.0 #bfbfbf"});
    for (HDRSlider* const slider : sliders())
        connect(slider, &HDRSlider::valueUpdated, this, &ToningGroup::changed);
    apply();
}

void ToningGroup::chooseTone(int tone)
{
    // A click on the tone already chosen releases its button, but m_iTone stays the same, so
    // apply() presses it again and the click only resets the sliders.
    m_iTone = tone;
    // The defaults must be those of the new tone before the sliders return to them.
    takeDefaults();
    for (HDRSlider* const slider : sliders())
        slider->resetToDefault();
    changed();
}

void ToningGroup::takeDefaults()
{
    // The tone is used as an index without a check, so it must lie in 0..8. Tone 3 gives 50 %
    // opacity, 40 % saturation and a hue of 108 degrees.
    for (size_t i = 0; i < sliders().size(); ++i)
        sliders()[i]->setDefaultValue(tones[m_iTone][i]);
}

void ToningGroup::apply()
{
    for (size_t i = 0; i < m_Buttons.size(); ++i)
        m_Buttons[i]->setChecked(int(i) + 1 == m_iTone);
    m_pReset->setEnabled(m_iTone != 0);
    for (HDRSlider* const slider : sliders())
        slider->setVisible(m_iTone != 0);
    // The groove of the saturation slider runs from the unsaturated to the full colour of the
    // present hue, so it has to be drawn again whenever the hue changes.
    const float hue = m_pHue->relativeValue();
    m_pSaturation->setGrooveGradient("stop:0.0 " + hexColour(hue, 0) + ", stop:1.0 " + hexColour(hue, 1));

    editFinishingSettings([&](FinishingSettings& settings) {
        settings.toneType = m_iTone;
        settings.toneHue = hue;
        settings.toneSaturation = m_pSaturation->relativeValue();
        settings.toneOpacity = m_pOpacity->relativeValue();
    });
}

void ToningGroup::changed()
{
    apply();
    emit settingsChanged(RenewsTiles);
}

void ToningGroup::save(QSettings& project) const
{
    for (size_t i = 0; i < m_Buttons.size(); ++i)
        store(project, toneKey(i), m_Buttons[i]->isChecked());
    for (size_t i = 0; i < sliders().size(); ++i)
        store(project, sliderKey(i), sliders()[i]->relativeValue());
}

void ToningGroup::load(const QSettings& project)
{
    // The buttons still show the former tone here, as only apply() changes them. So a project
    // without these keys keeps that tone: with button 2 down, the loop ends with tone 3. If
    // several are stored as true, the last one wins.
    m_iTone = 0;
    for (size_t i = 0; i < m_Buttons.size(); ++i)
        if (storedSwitch(project, toneKey(i)).value_or(m_Buttons[i]->isChecked()))
            m_iTone = int(i) + 1;
    takeDefaults();
    for (size_t i = 0; i < sliders().size(); ++i)
        if (const auto position = storedNumber(project, sliderKey(i), 0, 1))
            sliders()[i]->setRelativeValueAndMark(float(*position));
    apply();
}
