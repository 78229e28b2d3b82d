/*
 * Two sliders hold a colour filter as hue and intensity, and a row of buttons sets both at once.
 * Buttons and removeFilter() go through setFilter() and then changed(), which updates the reset
 * button and asks for new tiles; a moved slider calls changed() directly. load() uses setFilter()
 * alone.
 */
#include "postprocessing/assistants/greyscale_group.h"

#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/dock/project_values.h"
#include "ui/kit/parameter_slider.h"

// Stands for no filter only together with intensity 0: the cyan filter has the same hue, 1/2.
static constexpr float neutralHue = 0.5f;

GreyscaleGroup::GreyscaleGroup() : DockGroup(Never)
{
    QVBoxLayout* const box = addGroupBox(*this, tr("Grauwandlung"));
    QHBoxLayout* const row = addFullRow(box);
    m_pReset = addIconButton(row, "FarbfilterToDefault", tr("Tooltip Farbfilter Reset"));
    connect(m_pReset, &QPushButton::clicked, this, &GreyscaleGroup::removeFilter);

    // Hues are parts of the colour circle: orange, 1/12, is 30 of 360 degrees. The usual intensity
    // of 0.333 is about 100 on the slider that ends at 300; only white has 0.
    const struct Filter
    {
        QString icon, tip;
        float hue, intensity = 0.333f;
    } filters[] = {
        {"Farbfilter_weiss", tr("Tooltip Farbfilter weiss"), neutralHue, 0},
        {"Farbfilter_rot", tr("Tooltip Farbfilter rot"), 0},
        {"Farbfilter_orange", tr("Tooltip Farbfilter orange"), 1 / 12.f},
        {"Farbfilter_gelb", tr("Tooltip Farbfilter gelb"), 1 / 6.f},
        {"Farbfilter_grun", tr("Tooltip Farbfilter grun"), 1 / 3.f},
        {"Farbfilter_cyan", tr("Tooltip Farbfilter cyan"), 1 / 2.f},
        {"Farbfilter_blau", tr("Tooltip Farbfilter blau"), 2 / 3.f},
        {"Farbfilter_violett", tr("Tooltip Farbfilter violett"), 5 / 6.f},
    };
    // The handler copies the filter, since the array is gone when the constructor ends.
    for (const Filter& filter : filters)
        connect(addIconButton(row, filter.icon, filter.tip), &QPushButton::clicked, this, [this, filter] {
            setFilter(filter.hue, filter.intensity);
            changed();
        });

    m_pHue = addHueSlider(box, tr("tooltip Greyscale Farbton Slider"));
    m_pIntensity =
        addSlider(box, {tr("Intensität"), tr("schwach"), tr("stark"), tr("tooltip Greyscale Intensity Slider"),
                        "stop:0 #7f7f7f, stop:1 #ffffff", "%", 300});
    m_pIntensity->setDefaultRelative(0);
    for (HDRSlider* const slider : {m_pHue, m_pIntensity})
        connect(slider, &HDRSlider::valueUpdated, this, &GreyscaleGroup::changed);
    setFilter(neutralHue, 0);
}

void GreyscaleGroup::removeFilter()
{
    setFilter(neutralHue, 0);
    changed();
}

// Leaves changed() to the caller, so that setting two sliders asks for new tiles once.
void GreyscaleGroup::setFilter(float hue, float intensity)
{
    m_pHue->setRelativeValueAndMark(hue);
    m_pIntensity->setRelativeValueAndMark(intensity);
    updateResetButton();
}

// Either slider off its neutral value is enough: cyan enables the button by its intensity alone,
// and a hue moved at intensity 0 does so too.
void GreyscaleGroup::updateResetButton()
{
    m_pReset->setEnabled(m_pHue->relativeValue() != neutralHue || m_pIntensity->value() != 0);
}

void GreyscaleGroup::changed()
{
    updateResetButton();
    emit settingsChanged(RenewsTiles);
}

void GreyscaleGroup::save(QSettings& project) const
{
    store(project, "GreyScaleColor", m_pHue->relativeValue());
    store(project, "GreyScaleSaturation", m_pIntensity->relativeValue());
}

void GreyscaleGroup::load(const QSettings& project)
{
    const auto hue = storedNumber(project, "GreyScaleColor", 0, 1);
    const auto intensity = storedNumber(project, "GreyScaleSaturation", 0, 1);
    // Hue and intensity belong together: unless both are stored, neither is used and the filter
    // becomes neutral.
    if (hue && intensity)
        setFilter(float(*hue), float(*intensity));
    else
        setFilter(neutralHue, 0);
}
