// Its result is a map: one weight a pixel.
KERNEL(HDRaverage)
{
    result[get_global_id(1) * width + get_global_id(0)] = (ushort)(limit01(params->p[2][0]) * 65534 + 1);
}
