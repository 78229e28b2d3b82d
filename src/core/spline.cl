// The curve of six points, as in spline.cpp.

// The record's own curve, which the dispatcher has solved.
float recordedSpline(__global const Params* params, float x)
{
    int piece = 6;
    while (piece > 1 && x < params->xp[piece])
        --piece;
    const float t = x - params->xp[piece];
    return limit01(((params->d[piece] * t + params->c[piece]) * t + params->b[piece]) * t + params->a[piece]);
}

// Any other curve: x and y of each point in turn.
float splineThrough(const float* points, float x)
{
    const float knot[6] = {-0.01f, points[2], points[4], points[6], points[8], 1.01f};
    float a[6], width[5], upper[5], z[5];
    for (int i = 0; i < 6; ++i)
        a[i] = points[2 * i + 1];
    for (int i = 0; i < 5; ++i)
        width[i] = knot[i + 1] != knot[i] ? knot[i + 1] - knot[i] : 0.001f;
    upper[0] = z[0] = 0;
    for (int i = 1; i < 5; ++i) {
        const float both = knot[i + 1] - knot[i - 1];
        const float bend =
            3 * (a[i + 1] * width[i - 1] - a[i] * both + a[i - 1] * width[i]) / (width[i] * width[i - 1]);
        float lower = 2 * both - width[i - 1] * upper[i - 1];
        if (lower == 0)
            lower = 0.001f;
        upper[i] = width[i] / lower;
        z[i] = (bend - width[i - 1] * z[i - 1]) / lower;
    }

    // Back from the last piece to the one that x lies in.
    int i = 4;
    float next = 0, c = z[4];
    while (i > 0 && x < knot[i]) {
        --i;
        next = c;
        c = z[i] - upper[i] * next;
    }
    const float b = (a[i + 1] - a[i]) / width[i] - width[i] * (next + 2 * c) / 3, d = (next - c) / (3 * width[i]);
    const float t = x - knot[i];
    return limit01(((d * t + c) * t + b) * t + a[i]);
}
