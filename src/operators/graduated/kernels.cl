OPERATOR(TiltColor, 5)
{
    const float share = limit01(distanceFromLine(call, p, 2) * (4 * slider(call, 0)));
    const Colour tinted = mix(p.colour, colour(call, 3) * p.luminance, share);
    return clamp01(tinted * mix(1, p.luminance / (luminanceOf(call, tinted) + 0.001f), slider(call, 1)));
}

OPERATOR(TiltShift, 5)
{
    float count = 0;
    Colour differences = 0;
    FOR_NEIGHBOURS(n, stoppedAtEdges(windowWith(call, p, radius(call, 0, 500), FLAT, BY_RADIUS))) {
        count += 1;
        differences += colourAt(call, n.x, n.y) - p.colour;
    }
    if (count == 0)
        return p.colour;
    const float kept = 1 - power(2 * distanceFromLine(call, p, 3), slider(call, 1) * 3.99f + 0.001f);
    const Colour blurred = p.colour + differences * ((1 - kept * kept * kept) / count);
    return clamp01(vivid(vividnessExponent(slider(call, 2)), blurred));
}
