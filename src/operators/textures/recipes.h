#pragma once

// How the program draws its own textures. Each recipe takes the number of a picture within its family.

#include "operators/textures/drawing.h"

namespace recipes {

// The disc, blades of five to nine sides, straight and rounded, rings, stars, heart and drop: white on black.
void aperture(Drawing& picture, int number);

} // namespace recipes
