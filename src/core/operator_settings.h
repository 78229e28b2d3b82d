#pragma once

// The core's settings that operators read, or those who call them: all that a result follows from beside the
// picture, the operators' own controls and the luminance options. While they stay the same, so does the result.

#include <vector>

std::vector<float> operatorSettings();
