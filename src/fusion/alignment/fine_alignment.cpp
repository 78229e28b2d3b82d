/*
 * Wraps a coarse search for a zoom or turn in alignPhoto() and refines what it finds before
 * drawing. The search's placement goes through fineAligned(), which fits shrunken copies of both
 * level maps; the result is drawn and also yields the covered part.
 */
#include "fusion/alignment/fine_alignment.h"

#include "core/row_bands.h"

#include <algorithm>

namespace {

// Where the maps don't tell more, the search's result is returned.
Placement fineAligned(const uint8_t* reference, const uint8_t* levels, const Placement& found, Moves moves)
{
    const int w = found.w, h = found.h, side = sideOfSquares(w, h);
    const auto small = [&](const uint8_t* map) {
        return WeightedPlane(w / side, h / side, [&](int x, int y) {
            float sum = 0;
            for (int i = 0; i < side; ++i)
                for (int j = 0; j < side; ++j)
                    sum += map[ptrdiff_t(y * side + i) * w + x * side + j];
            return std::pair(sum / float(side * side), 1.f);
        });
    };
    const std::optional<Placement> best =
        PictureFit(small(reference), small(levels), side, 16).adjusted(found, moves);
    // A fit that ends more than 1 % of the longer side away, 40 pixels of 4000, is not believed,
    // and the coarse place stays.
    return best && distance(found, *best) <= 0.01 * std::max(w, h) ? *best : found;
}

} // namespace

AlignOutcome alignPlaced(const AlignJob& job, Moves moves,
                         const std::function<Placement(const uint8_t* levels)>& search)
{
    // Outlives the callback, since the covered part is worked out from it once the photo has
    // moved.
    Placement placement;
    AlignOutcome outcome = alignPhoto(job, false, [&](const uint8_t* levels, uint16_t* moved) {
        placement = search(levels);
        if (placement.zoom == 1 && placement.turn == 0)
            return false;
        placement = fineAligned(job.reference, levels, placement, moves);
        drawPlaced(placement, job.image, job.interpolation, moved);
        return true;
    });
    if (outcome.result == ALIGN_MOVED)
        outcome.covered = coveredPart(placement);
    return outcome;
}
