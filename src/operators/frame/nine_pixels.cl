// A pixel and its eight neighbours, as in nine_pixels.h: the picture's edge repeats, and the columns of a panorama
// go on at the other side.

// i = 0..8, row by row
Channels oneOfNine(Call call, Pixel p, int i)
{
    const int x = p.x + i % 3 - 1, y = p.y + i / 3 - 1;
    return channelsAt(call, isPanorama(call) ? wrapped(x, call.width) : clamp(x, 0, call.width - 1),
                      clamp(y, 0, call.height - 1));
}

typedef struct
{
    float centre, lowest, highest, mean; // luminances, 0..65535
} Nine;

Nine nineLuminances(Call call, Pixel p)
{
    int lowest = INT_MAX, highest = 0, total = 0;
    for (int i = 0; i < 9; ++i) {
        const int light = wholeLuminance(call, oneOfNine(call, p, i), 16384);
        lowest = min(lowest, light);
        highest = max(highest, light);
        total += light;
    }
    const Nine nine = {wholeLuminance(call, oneOfNine(call, p, 4), 16384), lowest, highest, total / 9.0f};
    return nine;
}

Channels medianOfNine(Call call, Pixel p)
{
    Channels values[9];
    for (int i = 0; i < 9; ++i)
        values[i] = oneOfNine(call, p, i);
    for (int sorted = 0; sorted < 5; ++sorted)
        for (int i = sorted + 1; i < 9; ++i) {
            const Channels lower = min(values[sorted], values[i]);
            values[i] = max(values[sorted], values[i]);
            values[sorted] = lower;
        }
    return values[4];
}
