OPERATOR(ReExposePicture, -1)
{
    const float exponent = pow((1.5f - slider(call, 1)) / (1.5f - slider(call, 0)), 1.3f);
    return pow(p.colour, (Colour)(exponent)) + 0.48f / 65535; // to the nearest channel value
}

OPERATOR(SyntheticExposePicture, -1)
{
    const float exposure = signedSlider(call, 0);
    const bool brighter = exposure > 0;
    const float exponent = brighter ? 1 / (2 * exposure + 1) : 1 - 2 * exposure;
    return p.colour * power(p.luminance + 0.001f, exponent - 1) + exposure * (brighter ? 0.5f : 0.125f);
}
