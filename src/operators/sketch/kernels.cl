// Every second pixel of every second row, as Window::fromBorder visits them.
OPERATOR(ComicPaint, 6)
{
    const Window w = windowWith(call, p, radius(call, 0, 50), FLAT, EVERY_PIXEL);
    const float exponent = 1 - (slider(call, 1) * 0.08f + 0.82f) + 0.001f, centre = lightAt(call, p.x, p.y);
    Colour colours = 0;
    float contrast = 0, count = 0;
    for (int dy = max(-w.radius, -p.y); dy <= w.lastRow; dy += 2) {
        const int reach = w.halfWidths[dy];
        const int last = w.wraps ? p.x + reach : min(p.x + reach, call.width - 1);
        for (int x = w.wraps ? p.x - reach : max(p.x - reach, 0); x <= last; x += 2) {
            colours += colourAt(call, wrapped(x, call.width), p.y + dy);
            contrast += power(fabs(centre - lightAt(call, wrapped(x, call.width), p.y + dy)), exponent);
            count += 1;
        }
    }
    const Colour mean = colours / count;
    const float folded = 1 - fabs(fmod(p.luminance * (slider(call, 2) * 2 + 1), 2.0f) - 1);
    const Colour paint = log2((folded > 0 && largest(mean) > 0 ? mean * (folded / largest(mean)) : mean) + 1);

    const float paper = 1 - pow(fmax((contrast / count - 0.5f) * 2, 0.0f), 0.25f);
    const float level = p.luminance - fmod(p.luminance, stepWidth(slider(call, 3), 0.3f));
    return clamp01(mix(colour(call, 4), paint, paper * paper) * (p.luminance > 0 ? level / p.luminance : 0));
}

Colour drawnWith(Colour lead, Call call, Pixel p)
{
    const float exponent = 1 - (slider(call, 0) * 0.16f + 0.74f) + 0.001f, centre = lightAt(call, p.x, p.y);
    float contrast = 0, count = 0;
    FOR_NEIGHBOURS(n, windowWith(call, p, max(scaledRadius(call, 25), 2), FLAT, EVERY_PIXEL)) {
        contrast += power(fabs(centre - lightAt(call, n.x, n.y)), exponent);
        count += 1;
    }
    const float line = power((contrast / count - 0.4f) * 1.66666f, (1 - slider(call, 1)) * 0.5f + 0.4f);
    return clamp01(mix(p.colour, mix((Colour)(1), lead, line), curve(call, p.luminance)));
}

OPERATOR(PencilPaint, 4)
{
    return drawnWith((Colour)(0), call, p);
}

OPERATOR(ColorPencilPaint, 4)
{
    return drawnWith(p.colour, call, p);
}
