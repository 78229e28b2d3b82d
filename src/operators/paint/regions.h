#pragma once

// A picture cut into regions, each of which is painted in one colour.

#include "operators/frame/operator_call.h"

using RegionColour = std::array<uint16_t, 3>;

class Regions
{
public:
    Regions(const OperatorCall& call, int label); // all pixels start with it; throws std::bad_alloc

    int& label(int x, int y) const { return m_labels[m_call.indexOf(x, y)]; }

    // For these, all labels are 0..count-1.
    std::vector<RegionColour> meanColours(int count) const; // of the input; black for an empty region
    void merge(const std::vector<int>& parents) const;      // each region into its parent
    Scratch<uint16_t> filled(const std::vector<RegionColour>& colours) const;

    // Mixes a colour into the pixels that have a neighbour in another region.
    void drawBorders(uint16_t* picture, Colour colour, float strength) const;

private:
    const OperatorCall& m_call;
    Scratch<int> m_labels;
};

// Brings the brightness of flat colours towards that of the call's input.
void shadeLikePhoto(const OperatorCall& call, uint16_t* picture, float strength, float until);

// Which region each one merges into: the first of those that stay whose channels all differ by less than the
// threshold (at least 1), wherever it lies.
std::vector<int> parentsByColour(const std::vector<RegionColour>& colours, int threshold);
