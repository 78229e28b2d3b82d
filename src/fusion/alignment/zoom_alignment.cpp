/*
 * Looks for the zoom and its centre at which a photo's level map equals the reference in the
 * largest share of the samples that both have. findZoom first probes which direction is promising,
 * then tries coarse zooms with several centres, and last finer ones about the best centre. A
 * CandidateSearch keeps the best candidate through these stages, with MP_compareLevelMapsZoomed as
 * its measure. MP_alignZoom passes findZoom to alignPlaced.
 */
#include "fusion/alignment/zoom_alignment.h"

#include "core/align_presets.h"
#include "fusion/alignment/fine_alignment.h"

#include <cmath>
#include <vector>

namespace {

Placement findZoom(const AlignJob& job, const uint8_t* levels)
{
    const AlignPreset& preset = alignPreset();
    CandidateSearch search(job, levels, MP_compareLevelMapsZoomed, 1);

    // A clear lead of one direction spares the other.
    const float closer = search.scoreAboutMiddle(0.99f) + search.scoreAboutMiddle(0.98f);
    const float wider = search.scoreAboutMiddle(1.01f) + search.scoreAboutMiddle(1.02f);
    // A direction is left out only if the other leads by 0.005 or more in the sum of its two
    // scores, so at least one is tried.
    const bool tryCloser = wider - closer < 0.005f, tryWider = closer - wider < 0.005f;
    const float step = preset.zoomFactor / preset.zoomSteps;
    std::vector<float> zooms;
    for (int i = 1; i <= 2 * preset.zoomSteps; ++i)
        if (const int k = alternating(i); k > 0 ? tryCloser : tryWider)
            zooms.push_back(1 - k * step);
    search.tryAround(preset.zoomRanges, zooms);

    // The centre stays as found from here on, and the zoom moves in steps smaller by zoomSteps:
    // with 5 steps of 0.01 the fine ones are 0.002.
    const Candidate coarse = search.best();
    std::vector<Candidate> finer;
    for (int i = 1; i <= 2 * (preset.zoomSteps - 1); ++i)
        finer.push_back({coarse.amount - alternating(i) * step / preset.zoomSteps, coarse.centreX, coarse.centreY});
    search.tryAll(finer);

    const auto& [zoom, centreX, centreY] = search.best();
    // About the middle of a picture 5000 pixels wide, a zoom off by 0.0001 moves the edge by a
    // quarter of a pixel, which is not worth drawing.
    return std::abs(zoom - 1) > 0.0001f ? Placement::zoomed(job.w, job.h, zoom, centreX, centreY)
                                        : Placement{job.w, job.h};
}

} // namespace

float MP_compareLevelMapsZoomed(const uint8_t* reference, const uint8_t* map, int w, int h,
                                const Candidate& candidate, float threshold)
{
    const auto& [zoom, cx, cy] = candidate;
    const SampleGrid grid(w, h, cx, cy);
    const float left = cx - zoom * cx, top = cy - zoom * cy; // what the picture's first pixel shows

    // Columns and rows that show something of the photo stand together.
    int columns[SampleGrid::most], firstColumn = 0, count = 0;
    for (int x = 0; x < w; x += grid.stepX) {
        // floor rounds to the nearest pixel on both sides of 0: -0.6 gives -1 and is left out,
        // where a bare cast would give 0.
        const int source = int(std::floor(left + zoom * x + 0.5f));
        // With a zoom above 0 the sources rise with x, so those left of the photo come first. Thus
        // columns[i] belongs to the picture's column firstColumn + i * stepX.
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
    // With a threshold of 0.75 and 1000 samples, 251 misses are allowed. The one on top makes up
    // for rounding down, so that no candidate that reaches the threshold is cut off.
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
    // Only samples that show the photo count, so a wider zoom does not lose score for its empty
    // border. Without such samples the score is 0.
    return samples > 0 ? float(equal) / samples : 0;
}

AlignOutcome MP_alignZoom(const AlignJob& job)
{
    return alignPlaced(job, {.shift = true, .zoom = true},
                       [&](const uint8_t* levels) { return findZoom(job, levels); });
}
