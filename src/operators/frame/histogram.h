#pragma once

#include <cstdint>
#include <vector>

// How often each channel value occurs in a picture: 65536 counters for red, green and blue together.
std::vector<uint64_t> channelHistogram(const uint16_t* pixels, int width, int height);
