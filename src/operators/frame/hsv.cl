// Colours by hue, saturation and value, as in core/hsv.h, and what hsv.h does with them.

typedef struct
{
    float hue; // 0..6 around the circle
    float saturation, value;
} Hsv;

Hsv hsvOf(Colour c)
{
    const float value = largest(c), spread = value - fmin(c.x, fmin(c.y, c.z)), scale = spread > 0 ? 1 / spread : 0;
    const float hue = value == c.x   ? (c.y - c.z) * scale
                      : value == c.y ? 2 + (c.z - c.x) * scale
                                     : 4 + (c.x - c.y) * scale;
    const Hsv hsv = {hue < 0 ? hue + 6 : hue, spread / (value > 0 ? value : 1), value};
    return hsv;
}

Colour fromHsv(float hue, float saturation, float value)
{
    const Colour pure = clamp01((Colour)(fabs(hue - 3) - 1, 2 - fabs(hue - 2), 2 - fabs(hue - 4)));
    return (1 - (1 - pure) * saturation) * value;
}

float wrapHue(float hue) { return hue - 6 * floor(hue * (1 / 6.0f)); }

// Greys stay grey, and all others keep a trace of their hue.
float changedSaturation(float before, float after) { return before > 0 ? clamp(after, 0.001f, 1.0f) : 0; }

// A colour without its brightness, and the same where black counts as a grey.
Colour direction(Colour c) { return c / sqrt(sum(c * c)); }
Colour hueOf(Colour c) { return direction(c + 0.001f); }

// How far a hue lies from one of the six, red being 0.
float hueDistance(float hue, int other) { return other == 0 ? fmin(hue, 6 - hue) : fabs(hue - other); }

// Which of the six is nearest; -1 exactly between two.
int nearestHue(float hue)
{
    const int nearest = (int)(hue + 0.5f) % 6;
    return hueDistance(hue, nearest) < 0.5f ? nearest : -1;
}
