#include "operators/textures/families.h"

#include "operators/textures/recipes.h"

using namespace recipes;

static constexpr bool fixedSize = true;

static constexpr TextureFamily families[]{
    {"bokeh blur", 68, 32, 64, 64, 16, ColourTexture, aperture, fixedSize},
    {"depth of field", 550, 32, 64, 64, 16, ColourTexture, aperture, fixedSize},
    {"bokeh light", 660, 18, 64, 64, 16, ColourTexture, aperture, fixedSize},
};

std::span<const TextureFamily> textureFamilies()
{
    return families;
}

const TextureFamily* textureFamilyOf(int slot)
{
    for (const TextureFamily& family : families)
        if (slot >= family.firstSlot && slot < family.firstSlot + family.count)
            return &family;
    return nullptr;
}
