#pragma once

// What all searches for the right place of a photo share: when a photo is worth a search, when its new place is
// accepted, and how candidates are compared on all cores.

#include "core/params.h"

#include <functional>
#include <vector>

enum AlignResult {
    ALIGN_MOVED = 0,
    ALIGN_NO_MEMORY = -1, // or no map of the master
    ALIGN_NO_PHOTO = -2,
    ALIGN_NO_CONTENT = -3, // black, white or even
    ALIGN_FITS = -4,       // lies on the master already
    ALIGN_NOTHING_BETTER = -5
};

constexpr float perfectScore = 0.99f; // share of equal levels from which on nothing better is looked for

// A photo and the blurred level map of the master on which it shall lie.
struct AlignJob
{
    void* scratch; // 8 bytes a pixel, or null
    const uint16_t* master;
    uint16_t* image;
    int w, h;
    const uint8_t* reference;
    float* startScore; // agreement with the master before and after the move
    float* endScore;
};

// `move` gets the photo's blurred level map, looks for a better place and draws the photo there into `moved`; false
// when there is none. The photo takes on its new place only when it then agrees better with the master, otherwise
// it stays untouched. With `needsContrast`, an even photo counts as one without content.
int alignPhoto(const AlignJob& job, bool needsContrast,
               const std::function<bool(const uint8_t* levels, uint16_t* moved)>& move);

// A zoom factor, or an angle, about a point.
struct Candidate
{
    float amount, centreX, centreY;
};

// Every amount about the middle of the picture and about `perSide` points to each side of it, in both directions.
std::vector<Candidate> candidatesAround(int w, int h, int perSide, const std::vector<float>& amounts);

// Replaces `best` by the first of the candidates with the highest score, if that exceeds `bestScore`. They are
// compared on all cores; `score` may give up and return less once a candidate can't reach `threshold`.
void takeBest(const std::vector<Candidate>& candidates,
              const std::function<float(const Candidate& candidate, float threshold)>& score, Candidate& best,
              float& bestScore);

// The pixels at which a candidate is compared: about 100 x 100, more about the exact middle of the picture.
struct SampleGrid
{
    static constexpr int most = 1000; // samples along a side
    int stepX, stepY;
    SampleGrid(int w, int h, float centreX, float centreY);
};

// 0, -1, 1, -2, 2, ...: small steps first.
constexpr int alternating(int index)
{
    return index % 2 ? -(index + 1) / 2 : index / 2;
}
