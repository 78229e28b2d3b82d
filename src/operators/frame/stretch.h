#pragma once

#include "operators/frame/operator_call.h"

// Spreads the tones between a black and a white point over the whole range, each channel with its own points.
int stretchTones(const OperatorCall& call, Colour black, Colour white);
int stretchTones(const OperatorCall& call, float black, float white);
