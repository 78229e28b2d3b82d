#pragma once

#include "core/params.h"

// A record with the program's quality and luminance weights, and empty rows. `scaling`: the picture's size relative
// to the original.
MP_Params operatorParams(float scaling = 1);
