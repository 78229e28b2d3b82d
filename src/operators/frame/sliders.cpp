/*
 * Turns a slider's place into colour gains.
 */
#include "operators/frame/sliders.h"

#include "core/pictures/light_colour.h"

Colour lightColour(float place)
{
    Colour light;
    // At whiteLight this comes to about 6485 kelvin.
    MP_calcColorTemperatureGains(place * 15500 + 1000, &light.r, &light.g, &light.b);
    return light;
}
