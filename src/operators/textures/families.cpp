#include "operators/textures/families.h"

#include "operators/textures/recipes.h"

using namespace recipes;

static constexpr bool fixedSize = true, anySize = false, noSlider = false;

static constexpr TextureFamily families[]{
    // Tiles without a seam
    {"cloth", 4, 7, 1024, 1024, 8, GreenTexture, cloth},
    {"linen", 46, 7, 1024, 1024, 8, GreenTexture, linen},
    {"cracks", 11, 7, 1024, 1024, 8, GreenTexture, cracks},
    {"stone", 200, 28, 1024, 1024, 8, GreenTexture, stone},
    {"paper", 18, 7, 1024, 1024, 8, SlopeTexture, paper},
    {"metal", 25, 7, 1024, 1024, 8, SlopeTexture, metal},
    {"waves", 400, 4, 1024, 1024, 8, SlopeTexture, waves},
    {"puzzle", 33, 7, 1536, 1024, 8, SlopeTexture, puzzle},
    {"glass", 2, 1, 512, 512, 16, SlopeTexture, glass, anySize, noSlider},
    {"chalk", 510, 4, 512, 512, 8, GreenTexture, chalk},
    {"fog", 520, 8, 512, 512, 8, GreenTexture, fog},

    // Whole pictures
    {"toning", 140, 32, 256, 256, 16, ColourTexture, toning},
    {"scenery", 280, 12, 1920, 1280, 8, ColourTexture, scenery},
    {"vignettes", 240, 21, 1024, 1024, 8, GreenTexture, vignette},
    {"film frames", 300, 30, 1920, 1280, 8, ColourTexture, filmFrame},
    {"screens", 340, 6, 1024, 1024, 8, ColourTexture, screen},
    {"flags", 360, 32, 1536, 1024, 8, ColourTexture, flag},
    {"football", 420, 10, 1536, 1024, 8, ColourTexture, football},
    {"halloween", 480, 18, 1536, 1024, 8, ColourTexture, halloween},
    {"themes", 540, 3, 1152, 768, 16, ColourTexture, theme, fixedSize},

    // On black
    {"light leaks", 110, 30, 512, 512, 16, ColourTexture, lightLeak},
    {"glows", 600, 12, 1024, 1024, 8, ColourTexture, glow},
    {"fireworks", 720, 18, 1024, 1024, 8, ColourTexture, firework},
    {"edge lights", 630, 10, 1024, 1024, 8, ColourTexture, edgeLight},
    {"burns", 680, 10, 1024, 1024, 8, ColourTexture, burn},
    {"cones", 760, 8, 1024, 1024, 8, ColourTexture, cone, fixedSize},
    {"moon", 1, 1, 1024, 1024, 8, ColourTexture, moon, anySize, noSlider},
    {"bubbles", 40, 6, 128, 128, 16, ColourTexture, bubble, fixedSize, noSlider},
    {"brushes", 440, 32, 64, 64, 16, GreenTexture, brush, fixedSize},
    {"bokeh blur", 68, 32, 64, 64, 16, GreenTexture, aperture, fixedSize},
    {"depth of field", 550, 32, 64, 64, 16, GreenTexture, aperture, fixedSize},
    {"bokeh light", 660, 18, 64, 64, 16, GreenTexture, aperture, fixedSize},

    // Atlases
    {"cubes", 3, 1, 64, 512, 16, ColourTexture, cubes, fixedSize, noSlider},
    {"flakes", 32, 1, 576, 640, 16, GreenTexture, flakes, fixedSize, noSlider},
    {"dust", 61, 7, 512, 512, 16, GreenTexture, dust, fixedSize},
    {"sprites", 180, 15, 512, 512, 16, ColourTexture, sprites, fixedSize},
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
