// An offset from a centre, turned by so many radians as in polar_map.h.
float2 turned(float2 d, float angle)
{
    const float sine = sin(angle), cosine = cos(angle);
    return (float2)(d.x * cosine - d.y * sine, d.x * sine + d.y * cosine);
}

float lengthOf(float2 d) { return sqrt(d.x * d.x + d.y * d.y); }
