#pragma once

// Which pictures the texture slots hold.

#include "core/texture_table.h"
#include "operators/textures/drawing.h"
#include "operators/textures/slots.h"

#include <span>

struct TextureFamily : TextureSlots
{
    const char* name;
    int width, height, bits;
    TextureKind kind;
    void (*recipe)(Drawing& picture, int number); // the number within the family
    bool hasFixedSize = false;                    // operators rely on it, so a file must have it too
    bool hasSlider = true;                        // else no definition asks for it, and it is always wanted
};

std::span<const TextureFamily> textureFamilies();
const TextureFamily* textureFamilyOf(int slot); // or null
