OPERATOR(Sharpen, 3)
{
    const Nine nine = nineLuminances(call, p);
    const float low = nine.lowest * 0.5f, high = nine.highest * 0.5f + 32768;
    const float gain = nine.centre >= 1 ? (nine.centre - low) * 65535 / ((high - low) * nine.centre) : 0;
    const float contour = fmin((nine.highest - nine.lowest) * (20 / 65535.0f), 1.0f);
    return p.colour + p.colour * ((gain - 1) * contour * slider(call, 0) * curve(call, p.luminance));
}

OPERATOR(HDSharpen, 4)
{
    return movedToLookAlikes(call, p, patchSearch(call, true), -1);
}

OPERATOR(HDLumSharpen, 4)
{
    return movedToLookAlikes(call, p, patchSearch(call, false), -1.2f);
}

OPERATOR(UHDLumSharpen, 4)
{
    return movedToLookAlikes(call, p, farPatchSearch(call), -1.2f);
}
