#pragma once

// Effects, textures and other pictures, each laid over a picture through a painted mask (selective_brush.h). The
// masks have the size of the photo; the picture may be a smaller one for the screen. No window offers
// this kind of painting.

#include <array>
#include <cstdint>

struct SSePaContext
{
    enum Effect {
        OriginalBlend, // back to the unedited picture
        Expose,
        Expose_Neg,
        ColorIntensity,
        ColorIntensity_Neg,
        ColorShift,
        Sharpen,
        Blur,
        Details,
        Details_Neg,
        EffectCount
    };

    struct Layer
    {
        const uint16_t* mask = nullptr;
        bool active = false;
        float intensity = 0; // 0..1
    };

    // A tiled relief, lit from the front, that bends with the picture's brightness.
    struct Texture : Layer
    {
        int slot = -1;         // of the texture table; 8-bit RGB
        float scale = 1;       // tiles along the longer side
        float specularity = 1; // 1..256: the higher, the smaller the highlights
        float luminance = 1;
        float imageStructure = 0; // how much of the picture's own relief joins it
        float distortH = 0, distortV = 0;
        float colourSource = 0; // 0 the picture's colours, 1 the texture's
    };

    struct Composite : Layer
    {
        const uint16_t* image = nullptr;     // stretched to the size of the masks
        int imageWidth = 1, imageHeight = 1; // before that
        float scale = 1, scrollH = 0, scrollV = 0;
        bool tiling = false;     // else a chequerboard shows beside it
        float luminance = 1;     // 0..2
        bool autoAspect = false; // undoes the stretching
        float aspect = 1;
    };

    // Only the square that a stroke there can reach is calculated. In pixels of the masks; negative: everything.
    int brushX = -1, brushY = -1;
    float windowScale = 1; // of the brush's window

    int width = 0, height = 0;
    const uint16_t* unedited = nullptr;
    const uint16_t* source = nullptr; // what the layers are laid over
    uint16_t* target = nullptr;       // may be the source

    int maskWidth = 0, maskHeight = 0;
    std::array<Layer, EffectCount> effects;
    std::array<Texture, 16> textures;
    std::array<Composite, 4> composites;
};

// Returns an MP_RESULT; unless that is success, the target is as it was.
int MP_UI_CalcSPEffects(const SSePaContext* context);
