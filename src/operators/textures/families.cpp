/*
 * Ties ranges of texture slots to the size, format and recipe of the pictures in them. A slot
 * number goes to textureFamilyOf, which finds the family whose range holds it; the family then
 * tells how large a picture to make and which function draws it. textureFamilies gives the whole
 * table to callers that go through all of it. The table is constant and lives as long as the
 * program, so pointers and spans into it stay valid.
 */
#include "operators/textures/families.h"

#include "operators/textures/recipes.h"

using namespace recipes;

// Names for the two flags at the end of an entry. They are given by position, so an entry that
// wants noSlider has to write anySize or fixedSize before it, as glass does.
static constexpr bool fixedSize = true, anySize = false, noSlider = false;

// Names with textures:: are slot ranges, the bare ones at the end are recipes. A family must not
// have more slots than its recipe has pictures: flag, for one, uses its number as an index without
// a check. The three families that use aperture change together with it.
static constexpr TextureFamily families[]{
    // Tiles without a seam
    {textures::cloth, "cloth", 1024, 1024, 8, GreenTexture, cloth},
    {textures::linen, "linen", 1024, 1024, 8, GreenTexture, linen},
    {textures::cracks, "cracks", 1024, 1024, 8, GreenTexture, cracks},
    {textures::stone, "stone", 1024, 1024, 8, GreenTexture, stone},
    {textures::paper, "paper", 1024, 1024, 8, SlopeTexture, paper},
    {textures::metal, "metal", 1024, 1024, 8, SlopeTexture, metal},
    {textures::waves, "waves", 1024, 1024, 8, SlopeTexture, waves},
    {textures::puzzle, "puzzle", 1536, 1024, 8, SlopeTexture, puzzle},
    {textures::glass, "glass", 512, 512, 16, SlopeTexture, glass, anySize, noSlider},
    {textures::chalk, "chalk", 512, 512, 8, GreenTexture, chalk},
    {textures::fog, "fog", 512, 512, 8, GreenTexture, fog},

    // Whole pictures
    {textures::toning, "toning", 256, 256, 16, ColourTexture, toning},
    {textures::scenery, "scenery", 1920, 1280, 8, ColourTexture, scenery},
    {textures::vignettes, "vignettes", 1024, 1024, 8, GreenTexture, vignette},
    {textures::filmFrames, "film frames", 1920, 1280, 8, ColourTexture, filmFrame},
    {textures::screens, "screens", 1024, 1024, 8, ColourTexture, screen},
    {textures::flags, "flags", 1536, 1024, 8, ColourTexture, flag},
    {textures::football, "football", 1536, 1024, 8, ColourTexture, football},
    {textures::halloween, "halloween", 1536, 1024, 8, ColourTexture, halloween},
    {textures::themes, "themes", 1152, 768, 16, ColourTexture, theme, fixedSize},

    // On black
    {textures::lightLeaks, "light leaks", 512, 512, 16, ColourTexture, lightLeak},
    {textures::glows, "glows", 1024, 1024, 8, ColourTexture, glow},
    {textures::fireworks, "fireworks", 1024, 1024, 8, ColourTexture, firework},
    {textures::edgeLights, "edge lights", 1024, 1024, 8, ColourTexture, edgeLight},
    {textures::burns, "burns", 1024, 1024, 8, ColourTexture, burn},
    {textures::cones, "cones", 1024, 1024, 8, ColourTexture, cone, fixedSize},
    {textures::moon, "moon", 1024, 1024, 8, ColourTexture, moon, anySize, noSlider},
    {textures::bubbles, "bubbles", 128, 128, 16, ColourTexture, bubble, fixedSize, noSlider},
    {textures::brushes, "brushes", 64, 64, 16, GreenTexture, brush, fixedSize},
    {textures::bokehBlur, "bokeh blur", 64, 64, 16, GreenTexture, aperture, fixedSize},
    {textures::depthOfField, "depth of field", 64, 64, 16, GreenTexture, aperture, fixedSize},
    {textures::bokehLight, "bokeh light", 64, 64, 16, GreenTexture, aperture, fixedSize},

    // Atlases
    {textures::cubes, "cubes", 64, 512, 16, ColourTexture, cubes, fixedSize, noSlider},
    {textures::flakes, "flakes", 576, 640, 16, GreenTexture, flakes, fixedSize, noSlider},
    {textures::dust, "dust", 512, 512, 16, GreenTexture, dust, fixedSize},
    {textures::sprites, "sprites", 512, 512, 16, ColourTexture, sprites, fixedSize},
};

std::span<const TextureFamily> textureFamilies()
{
    return families;
}

const TextureFamily* textureFamilyOf(int slot)
{
    // A range includes its first slot and excludes firstSlot + count. If ranges overlapped, the
    // earlier entry would win.
    for (const TextureFamily& family : families)
        if (slot >= family.firstSlot && slot < family.firstSlot + family.count)
            return &family;
    return nullptr;
}
