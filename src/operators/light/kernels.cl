// From the point in a row: in shares of the shorter side, or the more the aspect rises, of each side.
float squaredDistance(Call call, Pixel p, int centreRow, float aspect)
{
    const float2 stretch = mix(sizeOf(call) / (float)min(call.width, call.height), 1, aspect);
    const float2 d = (placeOf(p) / sizeOf(call) - position(call, centreRow)) * stretch;
    return d.x * d.x + d.y * d.y;
}

// How far inside the frame a column or row lies: 0 at its edge, below under it.
float depthInFrame(Call call, int i, int size, int otherSize)
{
    const float roundness = slider(call, 0) * 0.25f + 0.1f, frameWidth = slider(call, 1) * 0.32f + 0.001f;
    const float covered = frameWidth * otherSize / min(size, otherSize);
    const float depth = 0.5f - fabs((float)(size - 1 - i) / size - 0.5f) - covered;
    return depth < 0 ? -2 : roundness <= 0.1f ? 1 : pow(depth, roundness);
}

OPERATOR(Border, 4)
{
    const float depth =
        depthInFrame(call, p.x, call.width, call.height) + depthInFrame(call, p.y, call.height, call.width);
    return mix(colour(call, 2), p.colour, pown(limit01(depth), 8));
}

OPERATOR(Vignette, 6)
{
    const float strength = (slider(call, 0) - 0.5f) * 3.9f, sharpness = slider(call, 1) * 5 + 1;
    const float height = 2 - fabs(strength);
    const float slant = sqrt(squaredDistance(call, p, 3, slider(call, 2)) + height * height);
    const float light = power(height / slant, 3 * sharpness * sharpness);
    const Colour c = mix(colour(call, 4) * p.luminance, p.colour, limit01((light - 0.25f) * 2));
    return strength > 0 ? c / light : strength < 0 ? c * light : c;
}

OPERATOR(CenterLight, 5)
{
    const float centre = signedSlider(call, 0), edges = 1 - slider(call, 1) * 2;
    const float r = sqrt(squaredDistance(call, p, 3, slider(call, 2)));
    const float gamma = r < 0.5f ? 1 - limit01(1 - 2 * r) * centre : pown(1 + limit01(2 * r - 1) * edges, 3);
    return p.colour > 0 ? pow(p.colour, (Colour)(gamma)) : p.colour;
}

float2 scaledFromMiddle(Call call, Pixel p, float scale)
{
    const float2 middle = sizeOf(call) / 2;
    return middle + (placeOf(p) - middle) * scale;
}

OPERATOR(LensCorrection, 3)
{
    const float bend = signedSlider(call, 0), amount = fabs(bend);
    const float height = 10 - 9.5f * pow(amount, 0.125f), zoom = 1 + 0.4f * pown(amount, 4);
    const float slant = sqrt(squaredDistance(call, p, 1, 0) + height * height);
    const float scale = bend > 0 ? height / slant * zoom : bend < 0 ? slant / height / zoom : 1;
    const float2 at = scaledFromMiddle(call, p, scale);
    return all(at >= 0 && at <= sizeOf(call) - 1) ? bilinear(call, at) : (Colour)(0);
}

OPERATOR(ChromaticMove, 6)
{
    const float diffraction = pow(slider(call, 0) + 0.001f, 0.125f) * 8;
    const Colour heights = 10 - diffraction + sliders(call, 1, 2, 3) * 2 / diffraction;
    const Colour scale = heights / sqrt(squaredDistance(call, p, 4, 0) + heights * heights);
    return (Colour)(bilinear(call, scaledFromMiddle(call, p, scale.x)).x,
                    bilinear(call, scaledFromMiddle(call, p, scale.y)).y,
                    bilinear(call, scaledFromMiddle(call, p, scale.z)).z);
}
