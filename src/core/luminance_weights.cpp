#include "core/luminance_weights.h"

#include <mutex>

static std::mutex mutex;
static LuminanceWeights current;

LuminanceWeights luminanceWeights()
{
    const std::lock_guard lock(mutex);
    return current;
}

void setLuminanceWeights(const LuminanceWeights& weights)
{
    const std::lock_guard lock(mutex);
    current = weights;
}

void MP_UI_SetLuminanceWeights(float red, float green, float blue)
{
    const float sum = red + green + blue;
    setLuminanceWeights(sum > 0 ? LuminanceWeights {red / sum, green / sum, blue / sum}
                                : LuminanceWeights {red, green, blue});
}

static void write(const LuminanceWeights& weights, float* red, float* green, float* blue)
{
    if (red)
        *red = weights.red;
    if (green)
        *green = weights.green;
    if (blue)
        *blue = weights.blue;
}

void MP_UI_GetLuminanceWeights(float* red, float* green, float* blue) { write(luminanceWeights(), red, green, blue); }

void MP_UI_GetLuminancePreset(int preset, float* red, float* green, float* blue)
{
    switch (preset) {
    case 1: return write({0.3333f, 0.3333f, 0.3333f}, red, green, blue);
    case 2: return write({0.2125f, 0.7154f, 0.0721f}, red, green, blue);
    case 3: return write({0.299f, 0.587f, 0.114f}, red, green, blue);
    }
}
