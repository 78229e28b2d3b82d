// Denoising by the look-alikes of each pixel.

#include "operators/frame/patch_similarity.h"

OPERATOR(DeNoiseHD, .radius = 80, .curve = 2, .geometry = 4)
{
    return moveToLookAlikes(call, PatchSearch(call, PatchSearch::Channels), 1, 2);
}

OPERATOR(DeNoiseLumHD, .radius = 80, .curve = 2, .geometry = 4)
{
    return moveToLookAlikes(call, PatchSearch(call, PatchSearch::Luminance), 1, 2);
}

// Compares a pixel only with those in surroundings of like brightness and contrast. With the small patches of the
// lowest qualities, and under a blend mode, an opacity or shapes, it compares with all like DeNoiseLumHD.
OPERATOR(DeNoiseLumClassHD, .radius = 80, .curve = 2, .geometry = 4, .onlyCPU = true)
{
    PatchSearch search(call, PatchSearch::Luminance);
    if (search.patchRadius == 2 && call.isPlain())
        search.classWidth = search.width + 0.02f;
    return moveToLookAlikes(call, search, 1, 2);
}

// Made to be repeated by its caller; the number of repetitions in row 2 is not its own business.
OPERATOR(DeNoiseLumIterHD, .radius = 80, .curve = 3, .geometry = 5)
{
    PatchSearch search(call, PatchSearch::Luminance);
    search.patchRadius = 1;
    return moveToLookAlikes(call, search, 1, 3);
}

OPERATOR(DeNoiseLumUHD, .radius = 80, .curve = 2, .geometry = 4)
{
    PatchSearch search(call, PatchSearch::Luminance);
    search.searchFar();
    return moveToLookAlikes(call, search, 1, 2);
}
