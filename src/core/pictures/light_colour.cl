// By what a black body's light multiplies the channels, as MP_calcColorTemperatureGains. The slider goes from 1000
// to 16500 kelvin.
Colour lightColour(float place)
{
    const float kelvin = place * 15500 + 1000, a = pow(kelvin, -1.5f), l = log(kelvin);
    const float green = kelvin > 6500 ? 35200000 * a + 184 : 100.04f * l - 623.6f;
    const Colour share = clamp01((Colour)(56100000 * a + 148, green, 194.18f * l - 1448.6f) / 255);
    return share * share;
}
