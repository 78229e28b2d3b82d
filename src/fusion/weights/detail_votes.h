#pragma once

// Removes ghosts by vote: for each pixel the photos fall into groups of similar brightness, the largest group wins,
// and the others lose their weight in a square around the pixel. Ties let all winners stay.
//
// levels: number of groups, 2 to 16. radius: of the square. count: how many photos of the record vote. Progress
// goes from progressOffset to progressOffset + progressScale. 0, or -1 without memory; then the weights are as
// before.

struct SeriesFusionData;

int MP_calcPixelDetailLUM(const SeriesFusionData& data, int levels, int radius, int count, int progressId,
                          float progressOffset, float progressScale);
// Three votes, by red, green and blue.
int MP_calcPixelDetailRGB(const SeriesFusionData& data, int levels, int radius, int count, int progressId,
                          float progressOffset, float progressScale);
// The other way round: the winners lose, and only what moves is left.
int MP_calcPixelDetailCreateLUM(const SeriesFusionData& data, int levels, int radius, int count, int progressId,
                                float progressOffset, float progressScale);
// By level maps, which see through different exposures. They have 4, 6 or 12 levels.
int MP_calcPixelDetailMTB(const SeriesFusionData& data, int levels, int radius, int count, int progressId,
                          float progressOffset, float progressScale);
