/*
 * Compares the patch around one pixel with the patches around its candidates, and averages the
 * candidates by how alike they are. The patch is first cut to the picture, and the candidates are
 * then limited to places where the same cut patch fits, so no read needs a check of its own.
 */
#pragma once

// Denoising by look-alikes as one would explain it: for every pixel, every candidate, every pixel of the patch.
// What the fast engine is measured against, in its results and its time.

#include "support/test_pictures.h"

#include <algorithm>
#include <cmath>

struct PlainPatches
{
    // The patch radius may be 2 at most, because patchWeight has no entries for the distances of
    // larger patches.
    int patchRadius, searchRadius;
    bool byChannel;
    double width;
    MP_Params params = operatorParams({});

    // The mean difference between the pixel and its look-alikes, in channel values.
    void difference(const Picture& p, int x, int y, double result[3]) const
    {
        const int K = patchRadius, L = searchRadius, w = p.width, h = p.height;
        const float weights[3]{params.lumr, params.lumg, params.lumb};
        const auto value = [&](int column, int row, int channel) {
            const uint16_t* c = &p.pixels[(size_t(row) * w + column) * 3];
            // Channel 3 stands for the luminance.
            return channel < 3 ? c[channel] / 65535.0f
                               : (c[0] * weights[0] + c[1] * weights[1] + c[2] * weights[2]) / 65535.0f;
        };
        // Offsets from the pixel: at x = 1 with a radius of 2, left is -1.
        const int left = std::max(0, x - K) - x, right = std::min(w - 1, x + K) - x;
        const int top = std::max(0, y - K) - y, bottom = std::min(h - 1, y + K) - y;
        double sum[3]{}, total[3]{};
        // The pixel itself is among the candidates and counts 1, so the totals are never 0.
        for (int cy = std::max(y - L, -top); cy <= std::min(y + L, h - 1 - bottom); ++cy)
            for (int cx = std::max(x - L, -left); cx <= std::min(x + L, w - 1 - right); ++cx) {
                if (std::abs(cx - x) + std::abs(cy - y) > L)
                    continue;
                double counts[3];
                // Either three distances, one for each channel, or a single one from the luminance
                // that counts for all three.
                for (int channel = byChannel ? 0 : 3; channel < (byChannel ? 3 : 4); ++channel) {
                    float distance = 0, patch = 0;
                    for (int dy = top; dy <= bottom; ++dy)
                        for (int dx = left; dx <= right; ++dx)
                            if (std::abs(dx) + std::abs(dy) <= K) {
                                const float weight = patchWeight(dx * dx + dy * dy);
                                const float d = value(cx + dx, cy + dy, channel) - value(x + dx, y + dy, channel);
                                distance += weight * d * d;
                                patch += weight;
                            }
                    // Rounded down to a step of 1/65535. A difference of 0.1 throughout the patch
                    // has a mean square of 0.01 and gives 655 / 65535; with a width of 0.01 the
                    // candidate then counts about 0.37.
                    const double index = int(distance * 65535 / patch) / 65535.0;
                    const double count = std::exp(-index * index / (width * width));
                    if (channel < 3)
                        counts[channel] = count;
                    else
                        std::fill_n(counts, 3, count);
                }
                for (int channel = 0; channel < 3; ++channel) {
                    sum[channel] += counts[channel] * value(cx, cy, channel);
                    total[channel] += counts[channel];
                }
            }
        for (int channel = 0; channel < 3; ++channel)
            result[channel] = (sum[channel] / total[channel] - value(x, y, channel)) * 65535;
    }

    static float patchWeight(int squaredDistance)
    {
        // By squared distance, exp(-d). Within a radius of 2 only 0, 1, 2 and 4 occur; 3 is no sum
        // of two squares.
        static const float table[9]{1, std::exp(-1.0f), std::exp(-2.0f), 0, std::exp(-4.0f)};
        return table[squaredDistance];
    }
};
