#pragma once

// Velvet behind an insect, paper under a ring: much of such a photo is plain ground. Most bands of its level map
// run through the ground's noise, in which no two photos agree. So these photos are laid on one another by their
// light: blur spreads it to all sides and leaves its middle where it is, and another exposure changes all of it
// alike.

#include <cstdint>

struct Ground
{
    bool plain = false;
    double light = 0;   // of the ground (0..1)
    double subject = 0; // by how much the light before it differs, on average over the photo
};

// The commonest tone of a photo.
Ground groundOf(const uint16_t* image, int w, int h);

// Whether a photo differs from a master before a plain ground by no more than its exposure, which changes all light
// alike. Not so when some is lost in white: the clouds of one photo are a blank sky in the other, or the land
// before it has faded.
bool showsTheSameLight(const Ground& master, const Ground& photo);
