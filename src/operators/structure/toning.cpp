// The photo takes the colours of a texture and keeps its own brightness.

#include "operators/frame/hsv.h"
#include "operators/frame/texture.h"

// The middle of a turned texture, as much as has no black corners.
static TextureMap withoutCorners(const OperatorCall& call, const Texture& texture, float angle)
{
    const float aslant = 0.5f - std::fabs(0.5f - 4 * std::fmod(std::fabs(angle - 0.5f), 0.25f));
    return TextureMap::panned(call, texture.turned(angle), {0.5f, 0.5f}, 0.95f - 0.85f * aslant);
}

OPERATOR(StructureTone, .curve = 7, .geometry = 9, .onlyCPU = true)
{
    const TextureMap colours = withoutCorners(call, call.texture(0, textures::toning), 1 - call.slider(2));
    const float strength = call.slider(1), turns = call.slider(3) - 0.5f, saturation = call.signedSlider(4);
    const float shadows = call.slider(5), highlights = call.slider(6);
    const Colour weights = call.weights();
    const Table mask = call.curve(7);
    // Towards the middle grey, for tones on one side of it
    const auto bleached = [=](Colour c, float share, float side) {
        const float luminance = dot(c, weights) + 0.001f;
        const bool isOnThatSide = (luminance - 0.5f) * side > 0;
        const float gain = mix(luminance, 0.5f, share) * 0.999f / luminance;
        return (c + (isOnThatSide ? 0.001f : 0)) * (isOnThatSide ? gain : 1);
    };
    return perTexel(call, colours, [=](Pixel p, Colour texel) {
        const Colour tone = recoloured(texel, turns, saturation);
        const float own = dot(tone, weights);
        const Colour toned = mix(p.colour, tone * (p.luminance / (own > 0 ? own : 1)), strength);
        return clamp01(mix(p.colour, bleached(bleached(toned, shadows, -1), highlights, 1), mask(p.luminance)));
    });
}
