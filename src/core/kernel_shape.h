#pragma once

#include "core/params.h"

// A radius at full size and full quality in pixels of the working picture.
int radiusInPixels(float atFullSize, const MP_Params& params);

// Half-widths of a neighbourhood for each of its rows (params->lx): a superquadric of the given radius, between a
// square and a diamond as params->kernel_exponent says. Radii above 500 leave the record as it was.
void MP_calcKernelWidths(int radius, MP_Params* params);

// How many times MP_UI_GetMaxPixelPerKernelPack() pixels a graphics device may get at once of a slow operator (its
// full kernel name), by its quality slider. 0: no limit of its own.
int MP_getKernelPackFactor(const char* name, const MP_Params* params);
