// How the luminance falls around a pixel, to the right and downwards, as in slope.cpp.

// The Gaussian weights give a round relief, the others a crisp one. They have the sign of the offset.
float slopeWeight(int offset, int size, bool isGaussian)
{
    const float i = offset;
    return sign(i) * (isGaussian ? exp(-i * i / (size * size)) : 1 / (fabs(i) + 1));
}

float2 slopeAt(Call call, Pixel p, int size, bool isGaussian)
{
    float2 differences = 0, weights = 0;
    FOR_NEIGHBOURS(n, windowWith(call, p, size, FLAT, EVERY_PIXEL)) {
        const float2 weight = (float2)(slopeWeight(n.dx, n.window.radius, isGaussian),
                                       slopeWeight(n.dy, n.window.radius, isGaussian));
        differences += weight * (p.luminance - lightAt(call, n.x, n.y));
        weights += fabs(weight);
    }
    return weights > 0 ? differences / weights : (float2)(0);
}
