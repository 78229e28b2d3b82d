/*
 * Looks for the angle and the centre of a turn at which a photo's level map equals the reference
 * in the most sampled pixels. findTurn offers a list of angles to a CandidateSearch, which is
 * given MP_compareLevelMapsRotated as its measure, and makes a Placement of the best candidate.
 * MP_alignRotate passes findTurn to alignPlaced as the step from level map to placement.
 */
#include "fusion/alignment/rotation_alignment.h"

#include "core/align_presets.h"
#include "fusion/alignment/fine_alignment.h"

#include <cmath>
#include <numbers>
#include <vector>

namespace {

Placement findTurn(const AlignJob& job, const uint8_t* levels)
{
    const AlignPreset& preset = alignPreset();
    std::vector<float> angles;
    for (int i = 0; i <= 2 * preset.rotationSteps; ++i) {
        // Squaring loses the sign, so copysign puts it back: a share of -0.5 becomes -0.25 of the
        // limit.
        const float share = float(alternating(i)) / preset.rotationSteps; // squared: the steps are finer near 0
        angles.push_back(std::copysign(share * share, share) * preset.rotationLimit / 180 *
                         std::numbers::pi_v<float>);
    }
    CandidateSearch search(job, levels, MP_compareLevelMapsRotated, 0);
    search.tryAround(preset.rotationShiftSteps, angles);

    const auto& [angle, centreX, centreY] = search.best();
    return std::abs(angle) > 0.0001f * std::numbers::pi_v<float> / 180
               ? Placement::turned(job.w, job.h, angle, centreX, centreY)
               : Placement{job.w, job.h};
}

} // namespace

float MP_compareLevelMapsRotated(const uint8_t* reference, const uint8_t* map, int w, int h,
                                 const Candidate& candidate, float threshold)
{
    const auto& [angle, cx, cy] = candidate;
    const SampleGrid grid(w, h, cx, cy);
    const Placement placement = Placement::turned(w, h, angle, cx, cy);
    const float alongX = std::cos(angle), alongY = std::sin(angle);
    const int columns = (w + grid.stepX - 1) / grid.stepX, rows = (h + grid.stepY - 1) / grid.stepY;
    const long long samples = (long long)(w / grid.stepX) * h / grid.stepY;
    const long long needed = threshold > 0 ? (long long)(threshold * samples) : 0;

    long long equal = 0, left = (long long)(rows)*columns;
    // Stops once even a match in all samples left could not reach the threshold. The score
    // returned is then too low, but surely below the threshold. Without a threshold `needed` is 0
    // and all rows are read.
    for (int y = 0; y < h && equal + left >= needed; y += grid.stepY, left -= columns) {
        const auto [x0, y0] = placement.source(0, y);
        const float startX = float(x0 + 0.5), startY = float(y0 + 0.5); // half a pixel on: the nearest one
        const uint8_t* seen = reference + ptrdiff_t(y) * w;
        for (int x = 0; x < w; x += grid.stepX) {
            const float sourceX = startX + x * alongX, sourceY = startY + x * alongY;
            // Tested before the cast, which would turn -0.5 into column 0. Samples beyond the map
            // still count in `samples`, so they lower the score like unequal ones.
            if (sourceX >= 0 && sourceX < w && sourceY >= 0 && sourceY < h)
                equal += seen[x] == map[ptrdiff_t(sourceY) * w + ptrdiff_t(sourceX)];
        }
    }
    return float(double(equal) / samples);
}

AlignOutcome MP_alignRotate(const AlignJob& job)
{
    return alignPlaced(job, {.shift = true, .turn = true},
                       [&](const uint8_t* levels) { return findTurn(job, levels); });
}
