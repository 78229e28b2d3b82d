OPERATOR(Focus, 4)
{
    const float depth = 2 - fabs(pow(1 - slider(call, 1), 0.33f) * 1.99f);
    const float2 d = (placeOf(p) - position(call, 2) * sizeOf(call)) / (float)min(call.width, call.height);
    const float sharp = square(depth * depth / (d.x * d.x + d.y * d.y + depth * depth));
    const SimilarMean mean = similarMean(call, p, window(call, p, radius(call, 0, 500)), 0.25f);
    return p.colour + mean.difference * (1 - sharp);
}
