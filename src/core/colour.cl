// Colours as in colour.h. Red, green and blue are x, y and z.

typedef float3 Colour;
typedef int3 Channels; // 0..65535

float sum(Colour c) { return c.x + c.y + c.z; }
float largest(Colour c) { return fmax(c.x, fmax(c.y, c.z)); }
float square(float x) { return x * x; }

// From a to b by the share t. The language's own leaves open what becomes of shares outside 0..1.
#undef mix
#define mix(a, b, t) ((a) + ((b) - (a)) * (t))

// What is not a number becomes 0.
float limit01(float x) { return fmin(fmax(x, 0.0f), 1.0f); }
Colour clamp01(Colour c) { return fmin(fmax(c, 0.0f), 1.0f); }

float fromChannel(int value) { return value * (1 / 65535.0f); }
Colour fromChannels(Channels c) { return convert_float3(c) * (1 / 65535.0f); }
int toChannel(float x) { return (int)(limit01(x) * 65535.0f + 1 / 64.0f); }
Channels toChannels(Colour c) { return convert_int3(clamp01(c) * 65535.0f + 1 / 64.0f); }

// The processor reads functions from tables over the channel values. These cut an argument as it does there.
float cut(float x) { return fromChannel(toChannel(x)); }
Colour cutColour(Colour c) { return fromChannels(toChannels(c)); }

float power(float x, float exponent) { return pow(cut(x), exponent); }
Colour powers(Colour c, Colour exponents) { return pow(cutColour(c), exponents); }
float powerWithSign(float x, float exponent) { return copysign(power(fabs(x), exponent), x); }
Colour powersWithSign(Colour c, float exponent) { return copysign(powers(fabs(c), (Colour)(exponent)), c); }
