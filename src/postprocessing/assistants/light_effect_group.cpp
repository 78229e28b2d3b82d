/*
 * Three buttons, of which one is checked, choose the light, and a slider sets the protection of
 * details. Both values live in the core settings; the group writes them there and then emits
 * settingsChanged, with RenewsTiles for the light and RunsChain for the protection. reset() sets
 * both without emitting settingsChanged itself.
 */
#include "postprocessing/assistants/light_effect_group.h"

#include "core/settings.h"
#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/dock/project_values.h"
#include "ui/kit/parameter_slider.h"

LightEffectGroup::LightEffectGroup() : DockGroup(Never)
{
    QVBoxLayout* const box = addGroupBox(*this, tr("Lichtwirkung"), tr("tooltip Lichtwirkung im Tonemapping"));
    QHBoxLayout* const row = addFullRow(box);
    m_Lights = {addTextButton(row, tr("Tageslicht"), tr("tooltip Lichtwirkung Tageslicht"), 20),
                addTextButton(row, tr("Dämmerung"), tr("tooltip Lichtwirkung Dämmerung"), 20),
                addTextButton(row, tr("Nacht"), tr("tooltip Lichtwirkung Nacht"), 20)};
    // Each handler keeps the number its button had in the loop, 0 to 2, which is also its index in
    // m_Lights.
    for (int light = 0; QPushButton* const button : m_Lights)
        connect(checkable(button), &QPushButton::clicked, this, [this, light = light++] {
            // Asked before setLight() overwrites the mode. A click on the current light changes
            // nothing, but setLight() must still run, because the click has unchecked the button.
            const bool isNew = light != MP_UI_GetTonemappingMultipleMode();
            setLight(light);
            if (isNew)
                emit settingsChanged(RenewsTiles);
        });

    m_pProtection = addSlider(box, {tr("Detailschutz"), "-", "+", tr("tooltip TM Detailschutz Slider"),
                                    "stop:0 #7f7f7f, stop:1 #2f2f2f"});
    m_pProtection->setDefaultRelative(0);
    m_pProtection->hide();
    connect(m_pProtection, &HDRSlider::valueUpdated, this, [this] {
        MP_UI_SetTMEdgeProtect(m_pProtection->relativeValue());
        emit settingsChanged(RunsChain);
    });
    // Puts the core settings at light 0 and the default protection, whatever they held before.
    reset();
}

void LightEffectGroup::setLight(int light)
{
    MP_UI_SetTonemappingMultipleMode(light);
    for (size_t i = 0; i < m_Lights.size(); ++i)
        m_Lights[i]->setChecked(int(i) == light);
}

void LightEffectGroup::reset()
{
    setLight(0);
    m_pProtection->resetToDefault();
    MP_UI_SetTMEdgeProtect(m_pProtection->relativeValue());
}

void LightEffectGroup::save(QSettings& project) const
{
    store(project, "TonemappingMultipleMode", MP_UI_GetTonemappingMultipleMode());
    store(project, "TonemappingEdgeProtectExponent", m_pProtection->relativeValue());
}
