/*
 * Turns the catalogue's description of a control into a slider; of the initial values, only the
 * first is used.
 */
#include "postprocessing/dock/control_slider.h"

#include "ui/kit/parameter_slider.h"
#include "ui/kit/tool_tip.h"

HDRSlider* newControlSlider(const OperatorControl& control)
{
    auto* const slider =
        new HDRSlider(nullptr, control.name, control.lowText, control.highText, control.unit, control.minimum,
                      control.maximum, HDRSlider::automaticStep, control.grating, false, control.gradient, false);
    slider->setToolTip(toolTip(control.toolTip));
    slider->setRadius(control.isRadius);
    slider->setDefaultRelativeRounded(control.initial.pfValues[0]);
    // Moves the slider to the default, which therefore has to be set first.
    slider->resetToDefault();
    return slider;
}
