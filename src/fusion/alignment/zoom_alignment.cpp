#include "fusion/alignment/zoom_alignment.h"

#include "core/align_presets.h"
#include "fusion/alignment/alignment_frame.h"
#include "fusion/alignment/fine_alignment.h"

#include <cmath>
#include <vector>

namespace {

Placement findZoom(const uint8_t* reference, const uint8_t* levels, int w, int h)
{
    const AlignPreset& preset = alignPreset();
    const auto score = [&](const Candidate& zoom, float threshold) {
        return MP_compareLevelMapsZoomed(reference, levels, w, h, zoom.amount, zoom.centreX, zoom.centreY,
                                         threshold);
    };
    const auto aboutMiddle = [&](float zoom) { return score({zoom, w / 2.f, h / 2.f}, 0); };
    Candidate best{1, w / 2.f, h / 2.f};
    float bestScore = aboutMiddle(1);

    // A clear lead of one direction spares the other.
    const float closer = aboutMiddle(0.99f) + aboutMiddle(0.98f), wider = aboutMiddle(1.01f) + aboutMiddle(1.02f);
    const bool tryCloser = wider - closer < 0.005f, tryWider = closer - wider < 0.005f;
    const float step = preset.zoomFactor / preset.zoomSteps;
    std::vector<float> zooms;
    for (int i = 1; i <= 2 * preset.zoomSteps; ++i)
        if (const int k = alternating(i); k > 0 ? tryCloser : tryWider)
            zooms.push_back(1 - k * step);
    takeBest(candidatesAround(w, h, preset.zoomRanges, zooms), score, best, bestScore);

    std::vector<Candidate> finer;
    for (int i = 1; i <= 2 * (preset.zoomSteps - 1); ++i)
        finer.push_back({best.amount - alternating(i) * step / preset.zoomSteps, best.centreX, best.centreY});
    takeBest(finer, score, best, bestScore);

    if (std::abs(best.amount - 1) <= 0.0001f)
        return {w, h};
    return Placement::zoomed(w, h, best.amount, best.centreX, best.centreY);
}

} // namespace

float MP_compareLevelMapsZoomed(const uint8_t* reference, const uint8_t* map, int w, int h, float zoom, float cx,
                                float cy, float threshold)
{
    const SampleGrid grid(w, h, cx, cy);
    const float left = cx - zoom * cx, top = cy - zoom * cy; // what the picture's first pixel shows

    // Columns and rows that show something of the photo stand together.
    int columns[SampleGrid::most], firstColumn = 0, count = 0;
    for (int x = 0; x < w; x += grid.stepX) {
        const int source = int(std::floor(left + zoom * x + 0.5f));
        if (source < 0)
            firstColumn = x + grid.stepX;
        else if (source < w)
            columns[count++] = source;
    }
    const auto sourceRow = [=](int y) { return int(std::floor(top + zoom * y + 0.5f)); };
    int rows = 0;
    for (int y = 0; y < h; y += grid.stepY)
        rows += sourceRow(y) >= 0 && sourceRow(y) < h;

    const int samples = rows * count;
    const int allowedMisses = threshold > 0 ? int((1 - threshold) * samples) + 1 : samples;
    int equal = 0, misses = 0;
    for (int y = 0; y < h && misses <= allowedMisses; y += grid.stepY) {
        const int source = sourceRow(y);
        if (source < 0 || source >= h)
            continue;
        const uint8_t* seen = reference + ptrdiff_t(y) * w + firstColumn;
        const uint8_t* shown = map + ptrdiff_t(source) * w;
        int inRow = 0;
        for (int i = 0; i < count; ++i)
            inRow += seen[i * grid.stepX] == shown[columns[i]];
        equal += inRow;
        misses += count - inRow;
    }
    return samples > 0 ? float(equal) / samples : 0;
}

int MP_alignZoom(int, void* scratch, const uint16_t* master, uint16_t* image, int w, int h, int interpolation,
                 float, float, float, float* startScore, float* endScore, int* left, int* top, int* right,
                 int* bottom, const uint8_t* reference)
{
    return alignPlaced(
        {scratch, master, image, w, h, reference, startScore, endScore}, interpolation, Adjust::Zoom,
        [=](const uint8_t* levels) { return findZoom(reference, levels, w, h); }, left, top, right, bottom);
}
