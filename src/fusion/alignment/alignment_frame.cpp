#include "fusion/alignment/alignment_frame.h"

#include "core/align_presets.h"
#include "core/optional_result.h"
#include "core/row_bands.h"
#include "core/scratch.h"
#include "fusion/alignment/level_map.h"

#include <algorithm>
#include <atomic>
#include <cmath>

int alignPhoto(const AlignJob& job, bool needsContrast,
               const std::function<bool(const uint8_t* levels, uint16_t* moved)>& move)
try {
    const auto& [given, master, image, w, h, reference, startScore, endScore] = job;
    if (!master || !image)
        return ALIGN_NO_PHOTO;
    if (!reference)
        return ALIGN_NO_MEMORY;
    if (w < 1 || h < 1)
        return ALIGN_NO_CONTENT;
    const size_t pixels = size_t(w) * h;
    Scratch<uint8_t> own;
    if (!given)
        own = Scratch<uint8_t>(8 * pixels);
    uint8_t* levels = given ? static_cast<uint8_t*>(given) : own.data();
    uint8_t* temp = levels + pixels;
    uint16_t* moved = reinterpret_cast<uint16_t*>(levels + 2 * pixels);

    float dark, middle, bright;
    MP_calcLevelMap(image, levels, w, h, &dark, &middle, &bright);
    if (bright < 0.001f || dark > 0.999f)
        return ALIGN_NO_CONTENT;
    if (needsContrast && std::abs(dark - middle) < 0.0001f && std::abs(bright - middle) < 0.0001f)
        return ALIGN_NO_CONTENT;

    MP_blurLevelMap(levelMapBlur, w, h, levels, temp);
    const float before = MP_calcMapMatchRatio(reference, levels, w, h);
    tell(startScore, before);
    if (before >= perfectScore)
        return ALIGN_FITS;
    if (!move(levels, moved))
        return ALIGN_NOTHING_BETTER;

    calcBlurredLevelMap(moved, w, h, levels, temp);
    const float after = MP_calcMapMatchRatio(reference, levels, w, h);
    tell(endScore, after);
    const AlignPreset& preset = alignPreset();
    if (after <= before + preset.minimumGain || after < preset.minimumScore)
        return ALIGN_NOTHING_BETTER;
    const ptrdiff_t rowLength = ptrdiff_t(w) * 3;
    forEachRow(w, h, [&](int y) { std::copy_n(moved + y * rowLength, rowLength, job.image + y * rowLength); });
    return ALIGN_MOVED;
} catch (const std::bad_alloc&) {
    return ALIGN_NO_MEMORY;
}

std::vector<Candidate> candidatesAround(int w, int h, int perSide, const std::vector<float>& amounts)
{
    std::vector<Candidate> candidates;
    for (int iy = 0; iy <= 2 * perSide; ++iy)
        for (int ix = 0; ix <= 2 * perSide; ++ix)
            for (const float amount : amounts)
                candidates.push_back({amount, w / 2.f + 0.5f * alternating(ix) / (perSide + 1) * w,
                                      h / 2.f + 0.5f * alternating(iy) / (perSide + 1) * h});
    return candidates;
}

void takeBest(const std::vector<Candidate>& candidates,
              const std::function<float(const Candidate& candidate, float threshold)>& score, Candidate& best,
              float& bestScore)
{
    std::vector<float> scores(candidates.size());
    std::atomic<float> leader = bestScore;
    constexpr int pixelsOfCandidate = 1 << 20; // as much work, so that even a few are shared out
    forEachRow(pixelsOfCandidate, int(scores.size()), [&](int i) {
        float threshold = leader;
        scores[i] = score(candidates[i], threshold);
        while (scores[i] > threshold && !leader.compare_exchange_weak(threshold, scores[i]))
            ;
    });
    const auto winner = std::max_element(scores.begin(), scores.end());
    if (winner != scores.end() && *winner > bestScore) {
        bestScore = *winner;
        best = candidates[winner - scores.begin()];
    }
}

SampleGrid::SampleGrid(int w, int h, float centreX, float centreY)
{
    const AlignPreset& preset = alignPreset();
    const bool middle = std::abs(centreX - w / 2.f) < 0.001f && std::abs(centreY - h / 2.f) < 0.001f;
    const int divisor = middle ? preset.fineDivisor : preset.coarseDivisor;
    static_assert(most >= 2 * 399); // a side shorter than two divisors is sampled at every pixel
    stepX = std::max(1, w / divisor);
    stepY = std::max(1, h / divisor);
}
