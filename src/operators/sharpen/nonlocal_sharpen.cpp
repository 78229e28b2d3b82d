// Sharpening by the look-alikes of each pixel: what it differs from them is doubled.

#include "operators/frame/patch_similarity.h"

OPERATOR(HDSharpen, .radius = 80, .curve = 2, .geometry = 4)
{
    return moveToLookAlikes(call, PatchSearch(call, PatchSearch::Channels), -1, 2);
}

OPERATOR(HDLumSharpen, .radius = 80, .curve = 2, .geometry = 4)
{
    return moveToLookAlikes(call, PatchSearch(call, PatchSearch::Luminance), -1.2f, 2);
}

OPERATOR(UHDLumSharpen, .radius = 80, .curve = 2, .geometry = 4)
{
    PatchSearch search(call, PatchSearch::Luminance);
    search.searchFar();
    return moveToLookAlikes(call, search, -1.2f, 2);
}
