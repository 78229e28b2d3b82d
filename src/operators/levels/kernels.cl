OPERATOR(manualbwpoint, 3)
{
    const float black = slider(call, 0) * 0.499f, white = slider(call, 1) * 0.499f + 0.501f;
    return clamp01((p.colour - black) * (white > black ? 1 / (white - black) : 1));
}

OPERATOR(BasicTools, 5)
{
    const float brightness = signedSlider(call, 0), contrast = slider(call, 1) * 2;
    const float gamma = brightnessExponent(slider(call, 2)), m = curve(call, p.luminance);
    const Colour c = mix(p.colour, (p.colour + m * brightness - 0.5f) * contrast + 0.5f, m);
    return mix(p.colour, powers(c, (Colour)(gamma)), m);
}

OPERATOR(LightShadow, 5)
{
    const float brightest = slider(call, 0) * 0.5f + 0.5f, darkest = slider(call, 1) * 0.5f, l = p.luminance;
    const float highlights = square((1 - slider(call, 2)) * 1.9f + 0.05f);
    const float shadows = (1 - slider(call, 3)) * 1.9f + 0.05f;
    Colour c = p.colour * (l < darkest ? 0 : fmin(brightest / l, 1.0f));
    c = mix(c, powers(c, (Colour)(highlights)), l * l);
    return clamp01(mix(c, pow(cutColour(c) + 0.001f, (Colour)(shadows)), (1 - l) * 0.5f));
}

OPERATOR(ColorLightShadow, 3)
{
    const float exponent = vividnessExponent(fromOnePercent(slider(call, p.luminance < 0.5f ? 1 : 0)));
    return clamp01(mix(p.colour, vivid(exponent, p.colour), fabs(2 * p.luminance - 1)));
}

OPERATOR(GradationLagrange, 2)
{
    const float target = curve(call, p.luminance), gain = gainTo(target, p.luminance), mostGain = 4;
    const bool liftsBlack = position(call, 0).y > 0;
    return clamp01(liftsBlack ? p.colour * fmin(gain, mostGain) + fmax(target - mostGain * p.luminance, 0.0f)
                              : p.colour * gain);
}

OPERATOR(Posterize, 2)
{
    return clamp01(p.colour * stepGain(stepWidth(slider(call, 0), 0.3f), p.luminance));
}
