// The film is exposed once more: to stray light, or to another scene. Half of the texture shows.

#include "core/pictures/image_statistics.h"
#include "core/pictures/resampling.h"
#include "operators/frame/hsv.h"
#include "operators/frame/stretch.h"
#include "operators/frame/texture.h"
#include "operators/textures/library.h"

// Afterwards the tones are spread over the whole range again, which is a layer like the light itself.
OPERATOR(StructureLight, .curve = 5, .geometry = 7, .onlyCPU = true)
{
    const TextureMap leak = TextureMap::panned(call, call.texture(0, textures::lightLeaks), call.position(4));
    const float strength = call.slider(1), turns = call.slider(2) - 0.5f, saturation = call.signedSlider(3);
    const Table mask = call.curve(5);
    const Scratch<uint16_t> lit = call.newPicture();
    perTexel(call.pass(call.input, lit.data(), call.layer(), 0.7f), leak, [=](Pixel p, Colour texel) {
        return clamp01(p.colour + shiftedColour(texel, turns, saturation) * (strength * mask(p.luminance)));
    });
    float black = 0, white = 1;
    MP_getMinMaxLuminance(float(call.width), float(call.height), lit.data(), &black, &white);
    return stretchTones(call.pass(lit.data(), call.output, call.layer()), black, white);
}

// With the size and the eight bits of the other scenes
static Texture photoLike(const OperatorCall& call, const Texture& scene)
{
    Scratch<uint16_t> copy(size_t(scene.width()) * scene.height() * 3);
    if (resizePicture(call.width, call.height, call.input, scene.width(), scene.height(), copy.data()))
        throw std::bad_alloc();
    std::for_each_n(copy.data(), copy.size(), [](uint16_t& value) { value &= 0xff00; });
    return {scene.width(), scene.height(), std::move(copy)};
}

// The first scene is the photo itself.
OPERATOR(StructureDouble, .curve = 5, .geometry = 7, .onlyCPU = true)
{
    const int slot = chosenSlot(textures::scenery.firstSlot, textures::scenery.count, call.slider(0));
    const Texture scene = slot == textures::scenery[0] ? photoLike(call, Texture(slot)) : Texture(slot);
    const float share = 0.75f * call.slider(1), contrast = 2 * call.slider(2), saturation = call.signedSlider(3);
    const Table mask = call.curve(5);
    return perTexel(call, TextureMap::panned(call, scene, call.position(4)), [=](Pixel p, Colour texel) {
        Hsv second = hsvOf(texel);
        second.saturation = changedSaturation(second.saturation, second.saturation + saturation);
        const Colour both = clamp01(mix(p.colour, (colourOf(second) - 0.5f) * contrast + 0.5f, share));
        return mix(p.colour, both, mask(p.luminance));
    });
}
