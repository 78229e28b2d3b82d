#pragma once

// How the program draws its own textures. Each recipe takes the number of a picture within its family.

#include "operators/textures/drawing.h"

namespace recipes {

using Recipe = void(Drawing& picture, int number);

Recipe aperture;                                                                         // aperture_shapes.cpp
Recipe cloth, linen, cracks, paper, metal, waves, puzzle, glass, chalk, fog;             // surfaces.cpp
Recipe stone, screen;                                                                    // stones.cpp
Recipe toning, vignette, lightLeak, glow, firework, edgeLight, burn, cone, moon, bubble; // lights.cpp
Recipe scenery, theme;                                                                   // scenery.cpp
Recipe filmFrame;                                                                        // film_frames.cpp
Recipe flag, football, halloween;                                                        // figures.cpp
Recipe brush, cubes, flakes, dust, sprites;                                              // atlases.cpp

} // namespace recipes
