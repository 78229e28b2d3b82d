#pragma once

#include "postprocessing/chain/operator_catalogue.h"

class HDRSlider;

// The slider of an operator's control, at its default.
HDRSlider* newControlSlider(const OperatorControl& control);
