/*
 * Measures on a shrunken copy how far each border is without detail. Every inner pixel adds its
 * brightness steps towards its four neighbours to the sum of its row and of its column. Four scans
 * then read these sums from the borders inwards, the right and bottom ones through reversed views,
 * and each widens its band until detail shows or its limit is reached.
 */
#include "model/photo/border_detail.h"

#include "core/log.h"
#include "core/pictures/image_statistics.h"
#include "core/pictures/resampling.h"
#include "core/scratch.h"

#include <algorithm>
#include <cmath>
#include <ranges>
#include <vector>

// The band along a border grows percent by percent until it holds detail: more than the threshold, or clearly more
// than the band before. `lines` are the sums of detail of the rows or columns, from the border inwards.
template <typename Lines> static int emptyShare(const Lines& lines, int lineLength, float sensitivity, int limit)
{
    // With sensitivity 1, a mean of 0.0045 ends the band, and so does a rise of more than 1.5
    // percent. Means of 0.0010, 0.0010 and 0.0011 give 4, since 0.0011 exceeds 0.001015.
    const float threshold = sensitivity * 0.0045f, growth = sensitivity * 1.015f;
    const int count = int(std::ranges::size(lines));
    double sum = 0;
    int band = 0, percent = 1;
    // At 2 percent there is no earlier band to compare with, `before` is still 0, and the
    // slightest detail would pass for growth.
    for (float mean = 0, before = 0; percent < limit && (percent <= 2 || mean <= before * growth); ++percent) {
        // At least one line, also where a percent is less than that: 50 lines give 50 / 100 = 0.
        // The sum goes on from the last band, so the mean covers everything from the border.
        for (const int end = std::max(percent * count / 100, 1); band < end; ++band)
            sum += lines[band];
        before = mean;
        mean = float(sum / std::max(1., double(lineLength) * band * 4));
        if (mean >= threshold)
            return percent + 1;
    }
    return percent;
}

Borders measureBorderDetail(const PictureView& picture, float sensitivity, const Borders& limits)
try {
    float w = float(picture.width), h = float(picture.height);
    // Shrinks both sides by the same factor, which keeps the proportions, until at most a million
    // pixels remain.
    while (w * h > 1'000'000) {
        w *= 0.99f;
        h *= 0.99f;
    }
    const int width = int(w), height = int(h);
    // Below three pixels a side there is no pixel with all four neighbours.
    if (width < 3 || height < 3)
        return {0, 0, 0, 0};
    const Scratch<uint16_t> small(size_t(width) * height * 3);
    resizePicture(picture.width, picture.height, picture.pixels, width, height, small.data());

    // Very dark and very bright photos show less detail than they have.
    const float luminance = MP_getAverageLuminanceFull(float(width), float(height), small.data());
    // Stays 1 between 0.25 and 0.75; a luminance of 0.15 gives 1 + 4 * 0.10 = 1.4.
    const float contrast = 1 + 4 * std::max({0.25f - luminance, luminance - 0.75f, 0.f});
    logStep("AvgLum: %g - Mul: %g", luminance, contrast);
    const auto brightness = [&](int x, int y) {
        const uint16_t* p = &small[(size_t(y) * width + x) * 3];
        return p[0] + p[1] + p[2];
    };
    std::vector<float> rows(height), columns(width);
    for (int y = 1; y < height - 1; ++y)
        for (int x = 1; x < width - 1; ++x) {
            const int here = brightness(x, y);
            const int steps = std::abs(here - brightness(x - 1, y)) + std::abs(here - brightness(x + 1, y)) +
                              std::abs(here - brightness(x, y - 1)) + std::abs(here - brightness(x, y + 1));
            // Scales the sum of three 16-bit channels to 0..1 for each neighbour; emptyShare
            // divides by the four neighbours.
            const float detail = float(steps) * contrast * 0.33333f / 65535;
            rows[y] += detail;
            columns[x] += detail;
        }

    using std::views::reverse;
    // The outermost pixels were skipped, hence lines shorter by 2.
    return {emptyShare(columns, height - 2, sensitivity, limits.left),
            emptyShare(columns | reverse, height - 2, sensitivity, limits.right),
            emptyShare(rows, width - 2, sensitivity, limits.top),
            emptyShare(rows | reverse, width - 2, sensitivity, limits.bottom)};
} catch (const std::bad_alloc&) {
    return {0, 0, 0, 0};
}
