#pragma once

// The usual settings at which an operator changes nothing, for the field `neutral` of its record.

#include "core/operator_registry.h"

template <int row> bool whenZero(const MP_Params& params)
{
    return isZero(params, row);
}

template <int row, int percent> bool whenAtPercent(const MP_Params& params) // of the slider's way
{
    return isNear(params, row, percent / 100.0f);
}

template <int rows> bool whenCentred(const MP_Params& params) // the sliders of the first so many rows
{
    return areMiddle(params, rows);
}
