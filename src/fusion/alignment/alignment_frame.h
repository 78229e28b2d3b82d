#pragma once

// What all searches for the right place of a photo share: when a photo is worth a search, when its new place is
// accepted, and how candidates are compared on all cores.

#include "fusion/alignment/placement.h"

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

// A photo, the master's blurred level map on which it shall lie, and how far a search for its place goes.
struct AlignJob
{
    uint16_t* image;
    int w, h;
    const uint8_t* reference;
    int interpolation = 1; // above 0 the moved photo is drawn as the zoom table says, else from the nearest pixels
    float quality = 0.5f;  // 0..1: the size of the surroundings by which details are compared
    float radius = 1;      // scales the largest move of the photo or its details
};

struct AlignOutcome
{
    AlignResult result = ALIGN_NOTHING_BETTER;
    CoveredPart covered = {};    // all of the picture unless the photo was moved as a whole
    float before = 0, after = 0; // agreement with the master before and after the move
};

// `move` gets the photo's blurred level map, looks for a better place and draws the photo there into `moved`; false
// when there is none. The photo takes on its new place only when it then agrees better with the master, otherwise
// it stays untouched. With `needsContrast`, an even photo counts as one without content.
AlignOutcome alignPhoto(const AlignJob& job, bool needsContrast,
                        const std::function<bool(const uint8_t* levels, uint16_t* moved)>& move);

// A zoom factor, or an angle, about a point.
struct Candidate
{
    float amount, centreX, centreY;
};

// Share of samples in which the photo's map, zoomed or turned like the candidate, equals the reference. Below
// `threshold` the comparison may end early with less.
using CompareMaps = float(const uint8_t* reference, const uint8_t* map, int w, int h, const Candidate& candidate,
                          float threshold);

// Looks for the best zoom or turn. It begins with the photo as it lies, whose amount is `none`.
class CandidateSearch
{
public:
    CandidateSearch(const AlignJob& job, const uint8_t* levels, CompareMaps* compare, float none);

    float scoreAboutMiddle(float amount) const;
    // Every amount about the middle of the picture and about `perSide` points to each side of it, in both
    // directions.
    void tryAround(int perSide, const std::vector<float>& amounts);
    // Compares them on all cores, and takes the first with the highest score if that is better than the best so
    // far.
    void tryAll(const std::vector<Candidate>& candidates);
    const Candidate& best() const { return m_best; }

private:
    float score(const Candidate& candidate, float threshold) const
    {
        return m_compare(m_job.reference, m_levels, m_job.w, m_job.h, candidate, threshold);
    }

    const AlignJob& m_job;
    const uint8_t* m_levels;
    CompareMaps* m_compare;
    Candidate m_best;
    float m_bestScore;
};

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
