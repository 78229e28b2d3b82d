#pragma once

#include "operators/frame/operator_call.h"

// How far a value is pushed away from the mean around it, by its difference to it. Small differences count nearly
// in full, middle ones least.
inline Table contrastCurve()
{
    return tableOf([](float d) { return std::pow(d, 1 + 4 * d); });
}
