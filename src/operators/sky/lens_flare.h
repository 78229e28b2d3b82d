#pragma once

// What a bright light does inside a lens: a row of glows and rings on the line through the picture's centre.

#include "core/colour.h"

struct FlareElement
{
    enum Profile { BrightRim, SoftGlow, SoftRim, ThinRing, HotCore };

    float place; // 0 at the light, 1 at the centre of the picture
    float size;  // its radius, in shorter sides of the picture
    Colour colour;
    float rays; // how much they show in it, 0..1
    Profile profile;
};

inline constexpr FlareElement lensFlareElements[]{
    {-0.72f, 0.11f, {0.12f, 0.12f, 0.26f}, 0.5f, FlareElement::SoftRim},
    {-0.55f, 0.04f, {0.12f, 0.28f, 0.16f}, 0.2f, FlareElement::SoftGlow},
    {-0.3f, 0.15f, {0.16f, 0.15f, 0.1f}, 0.2f, FlareElement::BrightRim},
    {0, 2, {0.8f, 0.8f, 0.8f}, 1, FlareElement::SoftGlow},
    {0, 2, {0.8f, 0.8f, 0.8f}, 0, FlareElement::HotCore},
    {0, 0.43f, {0.08f, 0.04f, 0.04f}, 0.3f, FlareElement::ThinRing},
    {0.55f, 0.1f, {0.1f, 0.1f, 0.26f}, 0.5f, FlareElement::SoftRim},
    {0.6f, 0.2f, {0.12f, 0.12f, 0.26f}, 0.5f, FlareElement::SoftRim},
    {0.65f, 0.13f, {0.15f, 0.2f, 0.25f}, 0.5f, FlareElement::SoftRim},
    {0.9f, 0.11f, {0.18f, 0.17f, 0.12f}, 0.5f, FlareElement::SoftRim},
    {1.05f, 0.01f, {0.1f, 0.3f, 0.1f}, 0.2f, FlareElement::SoftGlow},
    {1.2f, 0.02f, {0.1f, 0.2f, 0.1f}, 0.2f, FlareElement::SoftGlow},
    {1.38f, 0.12f, {0.18f, 0.17f, 0.12f}, 0.5f, FlareElement::SoftRim},
    {1.53f, 0.17f, {0.18f, 0.17f, 0.12f}, 0.5f, FlareElement::SoftRim},
    {1.58f, 0.08f, {0.18f, 0.17f, 0.12f}, 0.5f, FlareElement::SoftRim},
    {1.82f, 0.09f, {0.08f, 0.14f, 0.06f}, 0.5f, FlareElement::SoftRim},
    {1.85f, 0.04f, {0.06f, 0.08f, 0.16f}, 0.2f, FlareElement::SoftGlow},
    {2.3f, 0.28f, {0.19f, 0.17f, 0.04f}, 0.5f, FlareElement::SoftRim},
    {2.7f, 0.5f, {0.1f, 0.1f, 0.1f}, 0.3f, FlareElement::ThinRing},
    {3.3f, 0.9f, {0.09f, 0.05f, 0.03f}, 0.3f, FlareElement::ThinRing},
};
