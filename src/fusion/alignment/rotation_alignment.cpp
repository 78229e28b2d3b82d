#include "fusion/alignment/rotation_alignment.h"

#include "core/align_presets.h"
#include "fusion/alignment/alignment_frame.h"
#include "fusion/alignment/fine_alignment.h"

#include <cmath>
#include <numbers>
#include <vector>

namespace {

Placement findTurn(const uint8_t* reference, const uint8_t* levels, int w, int h)
{
    const AlignPreset& preset = alignPreset();
    const auto score = [&](const Candidate& turn, float threshold) {
        return MP_compareLevelMapsRotated(reference, levels, w, h, turn.amount, turn.centreX, turn.centreY,
                                          threshold);
    };
    std::vector<float> angles;
    for (int i = 0; i <= 2 * preset.rotationSteps; ++i) {
        const float share = float(alternating(i)) / preset.rotationSteps; // squared: the steps are finer near 0
        angles.push_back(std::copysign(share * share, share) * preset.rotationLimit / 180 *
                         std::numbers::pi_v<float>);
    }
    Candidate best{0, w / 2.f, h / 2.f};
    float bestScore = score(best, 0);
    takeBest(candidatesAround(w, h, preset.rotationShiftSteps, angles), score, best, bestScore);

    if (std::abs(best.amount) <= 0.0001f * std::numbers::pi_v<float> / 180)
        return {w, h};
    return Placement::turned(w, h, best.amount, best.centreX, best.centreY);
}

} // namespace

float MP_compareLevelMapsRotated(const uint8_t* reference, const uint8_t* map, int w, int h, float angle, float cx,
                                 float cy, float threshold)
{
    const SampleGrid grid(w, h, cx, cy);
    const Placement placement = Placement::turned(w, h, angle, cx, cy);
    const float alongX = std::cos(angle), alongY = std::sin(angle);
    const int columns = (w + grid.stepX - 1) / grid.stepX, rows = (h + grid.stepY - 1) / grid.stepY;
    const long long samples = (long long)(w / grid.stepX) * h / grid.stepY;
    const long long needed = threshold > 0 ? (long long)(threshold * samples) : 0;

    long long equal = 0, left = (long long)(rows)*columns;
    for (int y = 0; y < h && equal + left >= needed; y += grid.stepY, left -= columns) {
        const auto [x0, y0] = placement.source(0, y);
        const float startX = float(x0 + 0.5), startY = float(y0 + 0.5); // half a pixel on: the nearest one
        const uint8_t* seen = reference + ptrdiff_t(y) * w;
        for (int x = 0; x < w; x += grid.stepX) {
            const float sourceX = startX + x * alongX, sourceY = startY + x * alongY;
            if (sourceX >= 0 && sourceX < w && sourceY >= 0 && sourceY < h)
                equal += seen[x] == map[ptrdiff_t(sourceY) * w + ptrdiff_t(sourceX)];
        }
    }
    return float(double(equal) / samples);
}

int MP_alignRotate(int, void* scratch, const uint16_t* master, uint16_t* image, int w, int h, int interpolation,
                   float, float, float, float* startScore, float* endScore, int* left, int* top, int* right,
                   int* bottom, const uint8_t* reference)
{
    return alignPlaced(
        {scratch, master, image, w, h, reference, startScore, endScore}, interpolation, Adjust::Turn,
        [=](const uint8_t* levels) { return findTurn(reference, levels, w, h); }, left, top, right, bottom);
}
