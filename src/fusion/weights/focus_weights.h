#pragma once

// What has less contrast than the threshold is not sharp. It follows the picture's size in megapixels, to the power
// of `exponent`, and the radius slider.
float MP_scaleFocusThreshold(float value, float exponent, float radius, int width, int height);
