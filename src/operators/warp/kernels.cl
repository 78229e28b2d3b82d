// ---- Every pixel from another place. What lies outside of the picture is black.

Colour shownAt(Call call, float2 at) { return isInside(call, at) ? bilinear(call, at) : (Colour)(0); }

float2 centreIn(Call call, int row) { return position(call, row) * sizeOf(call); }

// Radians for every pixel of distance.
float twistOf(Call call, int row) { return (0.5f - slider(call, row)) * 0.01f / call.params->previewscalingfactor; }

// The picture stays a trace larger than it was, which keeps its last row and column inside.
Colour turnedAbout(Call call, Pixel p, int centreRow, float angle, float twist, float zoom)
{
    const float2 centre = centreIn(call, centreRow), d = placeOf(p) - centre;
    const float scale = 0.9995f / zoom;
    return shownAt(call, centre + turned(d, angle + lengthOf(d) * scale * twist) * scale);
}

OPERATOR(Rotate, 5)
{
    return turnedAbout(call, p, 3, (0.5f - slider(call, 0)) * 2 * M_PI_F, twistOf(call, 1), 1 + slider(call, 2));
}

OPERATOR(Horizon, 4)
{
    return turnedAbout(call, p, 2, (0.5f - slider(call, 0)) * M_PI_F / 9, 0, 1 + slider(call, 1));
}

OPERATOR(AddFrame, 3)
{
    return turnedAbout(call, p, 1, 0, 0, 0.5f + 0.5f * slider(call, 0));
}

OPERATOR(Twirl, 5)
{
    const float reach = (slider(call, 0) + 0.001f) * min(call.width, call.height) * 0.5f;
    const float away = lengthOf(placeOf(p) - centreIn(call, 3)), inside = fmax(1 - away / reach, 0.0f);
    return turnedAbout(call, p, 3, away * twistOf(call, 1) * inside * inside, 0, 1 + slider(call, 2));
}

OPERATOR(Airbag, 4)
{
    const float2 centre = centreIn(call, 2), d = (placeOf(p) - centre) / sizeOf(call);
    const float away = lengthOf(d);
    const float scale = pow(away, 1 + 0.5f * slider(call, 0)) / (1 + slider(call, 1)) / (away + 0.0001f);
    return shownAt(call, centre + d * scale * sizeOf(call));
}

OPERATOR(Perspective, 5)
{
    const float2 centre = centreIn(call, 3);
    float2 d = (placeOf(p) - centre) * (1 / (slider(call, 2) + 1));
    d *= 1 - log(1 + d.y / call.height * (0.5f - slider(call, 0)));
    d *= 1 - log(1 + d.x / call.width * (0.5f - slider(call, 1)));
    return shownAt(call, centre + d);
}

OPERATOR(Magnet, 5)
{
    const float strength = signedSlider(call, 0) * 0.05f;
    const float reach = slider(call, 1) * min(call.width, call.height);
    const float2 centre = centreIn(call, 3), d = placeOf(p) - centre;
    const float away = lengthOf(d);
    const float nearer =
        away <= reach && away > 0 ? (1 - pown((away / reach - 0.5f) * 2, 8)) * strength * reach / away : 0;
    return shownAt(call, centre + d * (1 - nearer) / (1 + slider(call, 2)));
}

// ---- Waves

float2 wavesPerPixel(Call call) { return (float2)(slider(call, 0), slider(call, 1)) * 6 * M_PI_F / sizeOf(call); }

float2 bentByWaves(Call call, float2 at, float2 time, float dense)
{
    const float2 phase = (float2)(at.x + at.y + time.x, at.y - at.x - time.y) * dense * wavesPerPixel(call);
    const float2 sway = (float2)(slider(call, 2), slider(call, 3)) * 0.1f * sizeOf(call);
    const float2 to = at + (float2)(sin(phase.x), cos(phase.y)) * sway * (dense > 1 ? 1.5f : 1);
    return ((to / sizeOf(call) - 0.5f) * (1 / (slider(call, 4) + 1)) + 0.5f) * sizeOf(call);
}

OPERATOR(WaveDistort, 7)
{
    const float time = call.params->anim_count;
    const Colour c = shownAt(call, bentByWaves(call, placeOf(p), (float2)(5, 6.7f) * time, 1));
    const float luminance = luminanceOf(call, c);
    const float2 lifted = placeOf(p) + luminance * sizeOf(call) * (float2)(0.1f, -0.1f);
    const float2 lit = bentByWaves(call, lifted, (float2)(2.1f, 2.5f) * time, 3), waves = wavesPerPixel(call);
    const float wave =
        sin((lit.x + lit.y - 1.3f * time) * 1.7f * waves.x) + cos((lit.y - lit.x + 1.9f * time) * 2.1f * waves.y);
    return c * (1 + (pown(1 - fabs(wave) * 0.5f, 4) * 0.5f + 0.001f) * curve(call, luminance));
}

// ---- Means along a path

Colour meanOf(Channels total, int count) { return convert_float3(total) / (float)count * (1 / 65535.0f); }

Colour glowing(Colour c, Colour mean, float glow)
{
    return mix(mean, clamp01((c * c + mean * mean) * 0.707f), glow);
}

OPERATOR(Warp, 5)
{
    const int longest = max(1, (int)(slider(call, 0) * 500 + 1));
    const float2 centre = fmin(centreIn(call, 2), sizeOf(call) - 1);
    float2 at = placeOf(p);
    const int samples = max(1, (int)(longest * pow(lengthOf(centre - at) / lengthOf(sizeOf(call)), 0.6f)));
    const float stride = 0.003f * longest / samples;
    Channels total = 0;
    for (int i = 0; i < samples; ++i, at += (centre - at) * stride)
        total += channelsAround(call, at);
    return mix(p.colour, glowing(p.colour, meanOf(total, samples), slider(call, 1)), curve(call, p.luminance));
}

// Along the line in row 1, a quarter as long and with the pixel in its middle.
Colour lineMean(Call call, Pixel p)
{
    const float4 ends = vload4(0, call.params->p[1]);
    const float2 line = (ends.zw - ends.xy) * sizeOf(call) / 4;
    const int skip = max(1, (int)pow(fmax(lengthOf(line) - 1000, 0.0f), 0.125f));
    const int places = max(1, (int)fmin(lengthOf(line), floor(call.params->previewscalingfactor * 500)));
    const float stride = (float)skip / places;
    float2 at = placeOf(p) - line / 2;
    Channels total = 0;
    int count = 0;
    for (int i = 0; i < places; i += skip, at += line * stride, ++count) {
        const int column = isPanorama(call) ? wrapped((int)at.x, call.width) : (int)at.x;
        total += channelsAround(call, (float2)(column, at.y));
    }
    return meanOf(total, count);
}

OPERATOR(DirBlur, 4)
{
    return mix(p.colour, glowing(p.colour, lineMean(call, p), slider(call, 0)), curve(call, p.luminance));
}

OPERATOR(DirSharpen, 4)
{
    const Colour push = powersWithSign(p.colour - lineMean(call, p), 0.65f);
    return p.colour + slider(call, 0) * push * curve(call, p.luminance);
}

OPERATOR(RadialBlur, 3)
{
    const float scaling = call.params->previewscalingfactor;
    const int samples = (int)(slider(call, 0) * 200 * scaling);
    const float angle = 0.002f * (0.5f - slider(call, 1)) * 2 * M_PI_F / scaling;
    const float2 middle = sizeOf(call) / 2;
    Channels total = 0;
    int count = 0;
    for (int i = 0; i < samples; ++i) {
        const float2 at = middle + turned(placeOf(p) - middle, i * angle) + 0.01f;
        if (isInside(call, at)) {
            total += channelsAround(call, at);
            ++count;
        }
    }
    return count > 0 ? meanOf(total, count) : p.colour;
}
