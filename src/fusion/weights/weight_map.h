#pragma once

// Weight operators tell how much one photo of a series counts in each pixel. They are operators like all others,
// but their result is a map: one 16-bit weight a pixel, from 1 for a pixel that others show better to 65535.
//
//   OPERATOR(HDRaverage)
//   {
//       const uint16_t weight = toWeight(call.slider(2));
//       return weighRows(call, [=](int, uint16_t* weights) { std::fill_n(weights, call.width, weight); });
//   }

#include "operators/frame/operator_call.h"

inline uint16_t toWeight(float share)
{
    return uint16_t(int(clamp01(share) * 65534 + 1));
}

// The weight of the whole photo: 1 in the middle of its slider, 8 at the right end.
inline float photoWeight(const OperatorCall& call)
{
    const float twice = 2 * call.slider(2);
    return twice * twice * twice;
}

// The luminance of 16-bit pixels: whole channel values, or a share of 0..1.
struct PixelLuminance
{
    ChannelWeights weights;
    Colour shares;

    explicit PixelLuminance(const OperatorCall& call, int one = 16384)
        : weights(call.channelWeights(one)), shares(call.weights())
    {
    }
    int whole(const uint16_t* p) const { return weights(p); }
    float share(const uint16_t* p) const
    {
        return (p[0] * shares.r + p[1] * shares.g + p[2] * shares.b) * (1 / 65535.0f);
    }
};

constexpr float largestWeightRadius = 50; // of the neighbourhoods, at full size

// The main pass: fill(y, weights) writes a row of the map.
template <typename Fill> int weighRows(const OperatorCall& call, const Fill& fill)
{
    forStripes(
        call.height,
        [&](int first, int end) {
            for (int y = first; y < end; ++y)
                fill(y, call.output + size_t(y) * call.width);
        },
        {}, call.width);
    return MP_SUCCESS;
}
