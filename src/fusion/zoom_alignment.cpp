/*
 * Finds by how much, and about which point, a photo has to be zoomed to match a reference, then
 * redraws it. Candidates are scored by the share of sampled pixels whose levels agree. A coarse
 * search over factors and centres comes first, then a finer one over the factor alone, and
 * fineAligned improves on the winner before the photo is drawn. The placement found on the way
 * also tells which rectangle of the result is covered.
 */
#include "fusion/zoom_alignment.h"

#include "core/settings.h"
#include "fusion/alignment_frame.h"
#include "fusion/fine_alignment.h"

#include <algorithm>
#include <cmath>
#include <vector>

namespace {

// The centre stays where it is, and a factor below 1 reads a smaller part of the map, which
// enlarges it.
struct Zoom
{
    float factor, centreX, centreY;
};

Zoom findZoom(const uint8_t* reference, const uint8_t* levels, int w, int h)
{
    const AlignPreset& preset = alignPreset();
    const auto compare = [&](const Zoom& zoom, float threshold) {
        return MP_compareLevelMapsZoomed(reference, levels, w, h, zoom.factor, zoom.centreX, zoom.centreY,
                                         threshold);
    };
    const auto bestOf = [&](const std::vector<Zoom>& candidates, float& score, Zoom& best) {
        const int winner = bestCandidate(int(candidates.size()), score,
                                         [&](int i, float threshold) { return compare(candidates[i], threshold); });
        // Without a winner the earlier best stands, so a search can't make the result worse.
        if (winner >= 0)
            best = candidates[winner];
    };
    Zoom best{1, w / 2.f, h / 2.f};
    float score = compare(best, 0);

    // A clear lead of one direction spares the other.
    const auto aboutMiddle = [&](float factor) { return compare({factor, w / 2.f, h / 2.f}, 0); };
    const float closer = aboutMiddle(0.99f) + aboutMiddle(0.98f), wider = aboutMiddle(1.01f) + aboutMiddle(1.02f);
    // At least one direction is always tried. Sums of 1.60 closer and 1.50 wider leave only
    // closer; 1.600 and 1.598 lie within 0.005 and leave both.
    const bool tryCloser = wider - closer < 0.005f, tryWider = closer - wider < 0.005f;

    const float step = preset.zoomFactor / preset.zoomSteps;
    std::vector<Zoom> candidates;
    // With zoomRanges 1 this makes 3 * 3 = 9 centres, and one unit of alternating moves a centre
    // by a quarter of the width or height.
    for (int iy = 0; iy <= 2 * preset.zoomRanges; ++iy)
        for (int ix = 0; ix <= 2 * preset.zoomRanges; ++ix)
            for (int i = 1; i <= 2 * preset.zoomSteps; ++i) {
                const int k = alternating(i);
                if (k > 0 ? tryCloser : tryWider)
                    candidates.push_back({1 - k * step,
                                          w / 2.f + 0.5f * alternating(ix) / (preset.zoomRanges + 1) * w,
                                          h / 2.f + 0.5f * alternating(iy) / (preset.zoomRanges + 1) * h});
            }
    bestOf(candidates, score, best);

    // The centre is settled now. With zoomSteps 4 there are 6 more factors to try, in units of a
    // quarter of the coarse step.
    candidates.clear();
    for (int i = 1; i <= 2 * (preset.zoomSteps - 1); ++i)
        candidates.push_back({best.factor - alternating(i) * step / preset.zoomSteps, best.centreX, best.centreY});
    bestOf(candidates, score, best);
    return best;
}

} // namespace

float MP_compareLevelMapsZoomed(const uint8_t* reference, const uint8_t* map, int w, int h, float zoom, float cx,
                                float cy, float threshold)
{
    const SampleGrid grid(w, h, cx, cy);
    // From source = cx + zoom * (x - cx). With cx = 50 and zoom 0.9, left is 5: pixel 0 shows
    // column 5 and pixel 50 shows itself.
    const float left = cx - zoom * cx, top = cy - zoom * cy; // what the picture's first pixel shows

    // Columns and rows that show something of the photo stand together.
    int columns[SampleGrid::most], firstColumn = 0, count = 0;
    for (int x = 0; x < w; x += grid.stepX) {
        // A plain cast would round -0.3 to 0 and take a pixel outside the photo for its first
        // column; floor gives -1.
        const int source = int(std::floor(left + zoom * x + 0.5f));
        if (source < 0)
            firstColumn = x + grid.stepX;
        else if (source < w)
            columns[count++] = source;
    }
    const auto sourceRow = [=](int y) { return int(std::floor(top + zoom * y + 0.5f)); };
    // Counted beforehand, because the limit on misses depends on the number of samples. What shows
    // nothing of the photo is neither equal nor a miss.
    int rows = 0;
    for (int y = 0; y < h; y += grid.stepY)
        rows += sourceRow(y) >= 0 && sourceRow(y) < h;

    const int samples = rows * count;
    // With threshold 0.9 and 1000 samples, 101 misses are allowed. Beyond that the score can't
    // reach the threshold, and the loop ends with a partial count that lies below it. Without a
    // threshold all rows are compared.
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
    // Filled by the step below and only meaningful if that returned true, so the rectangle is
    // written for ALIGN_MOVED alone; otherwise left, top, right and bottom keep their values.
    Placement placement;
    const AlignJob job{scratch, master, image, w, h, reference, startScore, endScore};
    const int result = alignPhoto(job, false, [&](const uint8_t* levels, uint16_t* moved) {
        const Zoom zoom = findZoom(reference, levels, w, h);
        // A factor this close to 1 is no zoom, and the photo is not redrawn.
        if (std::abs(zoom.factor - 1) <= 0.0001f)
            return false;
        placement = fineAligned(reference, levels, Placement::zoomed(w, h, zoom.factor, zoom.centreX, zoom.centreY),
                                Adjust::Zoom);
        drawPlaced(placement, image, interpolation, moved);
        return true;
    });
    if (result == ALIGN_MOVED)
        coveredRectangle(placement, left, top, right, bottom);
    return result;
}
