// How vivid colours are, as in vividness.h.

float vividnessExponent(float place) { return 10 * (place < 0.5f ? place * 0.25f : place - 0.375f); }

Colour vivid(float exponent, Colour c)
{
    const Colour drawn = pow(log1p(cutColour(c)) * M_LOG2E_F, (Colour)(exponent));
    return drawn * (sum(drawn) > 0 ? sum(c) / sum(drawn) : 1);
}
