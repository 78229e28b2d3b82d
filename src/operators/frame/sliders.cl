// What the place of a slider stands for, as in sliders.h.

float fromOnePercent(float place) { return place * 0.99f + 0.01f; }

Colour gammaExponents(Colour places) { return (1 - places) * 1.99f + 0.005f; }

float brightnessExponent(float place)
{
    const float gamma = gammaExponents((Colour)(place)).x;
    return gamma >= 1 ? gamma * gamma : gamma;
}

float stepWidth(float place, float widest) { return (widest - place * widest) * 0.99f + 0.005f; }
