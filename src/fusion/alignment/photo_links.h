#pragma once

// Which photo each one is laid on: the one that is most like it. Neighbours in the list are hardly blurrier than
// one another, but cameras write a bracket as 0 - +, and much is lost in black or white from the darkest photo to
// the brightest.

#include <cstdint>
#include <optional>
#include <vector>

struct PhotoLink
{
    int photo, base; // their places in the list
};

// How much light a photo has, in stops. What a nearly white one lacks to white counts like what a dark one has.
double stopsOf(const uint16_t* photo, int w, int h);

// Links that lead all photos to the master, from the master outwards. `stops` has none for a photo that takes no
// part.
std::vector<PhotoLink> linksToMaster(const std::vector<std::optional<double>>& stops, int master);
