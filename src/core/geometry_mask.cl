// The shapes that limit an operator, as in geometry_mask.cpp and in the same steps.

#define SHAPE_BORDER (1 << 28)

int shapeTerm(int i, int size, float centre, float halfWidth, float exponent, bool wraps)
{
    const float middle = size * centre;
    float away = fabs(i - middle);
    if (wraps)
        away = fmin(away, fmin(fabs(i - size - middle), fabs(i + size - middle)));
    away *= 1 / ((0.001f + 0.999f * halfWidth) * size);
    return away <= 1 ? (int)(SHAPE_BORDER * pow(away, exponent)) : SHAPE_BORDER;
}

float shapeOpacity(__global const Params* params, __global const float* shape, int x, int y)
{
    const float s = 0.001f + 0.999f * limit01(shape[4]);
    const float exponent = s < 0.5f ? 2 * s + 1 : square((s - 0.5f) * 8) + 2;
    const int terms = shapeTerm(x, params->width, shape[6], shape[1], exponent, params->panoramamode == 1) +
                      shapeTerm(y, params->height, shape[7], shape[2], exponent, false);
    if (terms >= SHAPE_BORDER)
        return 0;
    const float part = (terms >> 14) * (16385.0f / SHAPE_BORDER);
    const float softness = (1 - limit01(shape[3])) * 1.999f + 0.001f;
    return pow(fmax(1 - pow(part, 1 / (exponent * 0.08f + 0.92f)), 0.0f), softness) * limit01(shape[5]);
}

// 0 the operator leaves the pixel alone .. 1 it acts fully
float geometryMask(__global const Params* params, int row, int x, int y)
{
    float opened = -1, closed = 0; // without an additive shape the whole picture is open
    for (int i = 0; i < params->geometry_needed; ++i) {
        __global const float* shape = params->p[row] + 8 * i;
        if (shape[0] != 1 && shape[0] != 2)
            continue;
        const float own = shapeOpacity(params, shape, x, y);
        if (shape[0] == 1)
            opened = fmax(opened, own);
        else
            closed = fmax(closed, own);
    }
    const float opacity = (opened < 0 ? 1 : opened) - closed;
    return opacity < 0.0025f ? 0 : opacity;
}
