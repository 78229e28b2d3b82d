#pragma once

#include "operators/frame/operator_call.h"

// A pass in which flat areas take their mean over many scales, while what differs from its surroundings stays.
// Notes how flat each pixel is, 0..65535. Slider 0 says how much the large scales count, slider 1 how many there
// are.
void smoothFlatAreas(const OperatorCall& call, uint16_t* flatness);
