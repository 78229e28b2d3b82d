#pragma once

// Flakes fall down the picture, each at a distance of its own, until the scene is as far away as they are.

#include "operators/depth/depth_map.h"

struct Flake
{
    int x, y;
    int height; // towards the viewer, as in the depth map
    int sprite; // 0..15

    bool operator==(const Flake&) const = default;
};

// Where those of `count` flakes lie that were not lost, one at most on a pixel. It is the same with every call.
// goesOn(share) hears of the progress and may end it.
std::vector<Flake> snowfall(const DepthMap& scene, int width, int height, int count,
                            const std::function<bool(float)>& goesOn);
