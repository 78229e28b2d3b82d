#pragma once

#include <cstdint>
#include <functional>
#include <vector>

// 65536 counters, filled by count(first, end, counters) for all rows of a picture, bands side by side.
std::vector<uint64_t> histogramOfRows(int width, int height,
                                      const std::function<void(int first, int end, uint32_t* counters)>& count);

// How often each channel value occurs in a picture, for red, green and blue together.
std::vector<uint64_t> channelHistogram(const uint16_t* pixels, int width, int height);

// Where to cut the tones off: the highest value up to which at most `dark` of those counted lie, and the lowest one
// up to which more than `bright` lie. As shares of 65535.
struct TonePoints
{
    float black, white;
};
TonePoints tonePoints(const std::vector<uint64_t>& counts, double dark, double bright);
