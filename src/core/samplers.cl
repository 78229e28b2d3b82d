// Reads the picture between its pixels, as samplers.h does: weights have 14 bits, and the edge repeats. Only for
// operators that get the whole picture.

bool isInside(Call call, float2 at) { return all(at >= 0 && at < sizeOf(call)); }

float2 limited(Call call, float2 at) { return fmin(fmax(at, 0.0f), sizeOf(call) - 1); }

// The pixel that a place lies in.
Channels channelsAround(Call call, float2 at)
{
    const int2 pixel = convert_int2(limited(call, at));
    return channelsAt(call, pixel.x, pixel.y);
}

Channels mixChannels(Channels a, Channels b, int weight) { return ((16384 - weight) * a + weight * b) >> 14; }

Colour bilinear(Call call, float2 at)
{
    at = limited(call, at);
    const int2 a = convert_int2(at), b = min(a + 1, (int2)(call.width, call.height) - 1);
    const int2 weight = convert_int2((at - convert_float2(a)) * 16384);
    const Channels left = mixChannels(channelsAt(call, a.x, a.y), channelsAt(call, a.x, b.y), weight.y);
    const Channels right = mixChannels(channelsAt(call, b.x, a.y), channelsAt(call, b.x, b.y), weight.y);
    return fromChannels(mixChannels(left, right, weight.x));
}
