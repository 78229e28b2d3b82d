// How far a pixel lies from the line in a row of the record, in shares of width and height, as in line.h.
float distanceFromLine(Call call, Pixel p, int row)
{
    const float4 ends = vload4(0, call.params->p[row]);
    const float2 along = ends.zw - ends.xy, d = placeOf(p) / sizeOf(call) - ends.xy;
    const float squared = dot(along, along);
    return lengthOf(d - dot(d, along) * (squared > 1e-30f ? 1 / squared : 0) * along);
}
