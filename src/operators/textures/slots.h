/*
 * Gives every texture family a range in one common numbering, so that a slot is found from a
 * family and a number within it. All of it is constant, which lets some ranges be built from
 * others. The ranges do not overlap, except that the last group names parts of the sprites. A new
 * or longer family has to fit into a gap.
 */
#pragma once

// Where each family of textures lies in the table. Definitions, projects and texture files know these numbers too.

struct TextureSlots
{
    int firstSlot, count;

    // Does not check the number, which must be below `count`: cloth[6] is 10, but 7 would give 11,
    // the first of the cracks.
    constexpr int operator[](int number) const { return firstSlot + number; }
};

namespace textures {

// Tiles without a seam
constexpr TextureSlots cloth{4, 7};
constexpr TextureSlots linen{46, 7};
constexpr TextureSlots cracks{11, 7};
// Seven kinds of four variants, as recipes::stone divides the number.
constexpr TextureSlots stone{200, 28};
constexpr TextureSlots paper{18, 7};
constexpr TextureSlots metal{25, 7};
constexpr TextureSlots waves{400, 4};
constexpr TextureSlots puzzle{33, 7};
constexpr TextureSlots glass{2, 1};
constexpr TextureSlots chalk{510, 4};
constexpr TextureSlots fog{520, 8};

// Whole pictures
constexpr TextureSlots toning{140, 32};
constexpr TextureSlots scenery{280, 12};
constexpr TextureSlots vignettes{240, 21};
constexpr TextureSlots filmFrames{300, 30};
constexpr TextureSlots screens{340, 6};
constexpr TextureSlots flags{360, 32};
constexpr TextureSlots football{420, 10};
constexpr TextureSlots halloween{480, 18};
constexpr TextureSlots themes{540, 3};

// On black
constexpr TextureSlots lightLeaks{110, 30};
constexpr TextureSlots glows{600, 12};
constexpr TextureSlots fireworks{720, 18};
constexpr TextureSlots edgeLights{630, 10};
constexpr TextureSlots burns{680, 10};
constexpr TextureSlots cones{760, 8};
constexpr TextureSlots moon{1, 1};
constexpr TextureSlots bubbles{40, 6};
constexpr TextureSlots brushes{440, 32};
constexpr TextureSlots bokehBlur{68, 32};
constexpr TextureSlots depthOfField{550, 32};
constexpr TextureSlots bokehLight{660, 18};

// Atlases
constexpr TextureSlots cubes{3, 1};
constexpr TextureSlots flakes{32, 1};
constexpr TextureSlots dust{61, 7};
constexpr TextureSlots sprites{180, 15};

// Among the sprites
constexpr TextureSlots strewnSprites{sprites[0], 13}, snowSprites{sprites[13], 2};
constexpr int warmSparks = sprites[2], drops = sprites[6], coldSparks = sprites[10];

} // namespace textures
