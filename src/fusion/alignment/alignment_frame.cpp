/*
 * Judges whether a moved photo fits its reference better, and searches for the movement that does.
 * alignPhoto scores the photo, lets the given function make a moved copy, scores that in the same
 * way and takes it over only if the gain is large enough. CandidateSearch keeps the best candidate
 * so far and compares lists of others with it. SampleGrid sets how many pixels apart the samples
 * lie.
 */
#include "fusion/alignment/alignment_frame.h"

#include "core/align_presets.h"
#include "core/row_bands.h"
#include "core/scratch.h"
#include "fusion/alignment/level_map.h"

#include <algorithm>
#include <atomic>
#include <cmath>

// Writes to job.image only in its last step, so the photo isn't half changed when the memory runs
// out or the result is refused. The outcome starts as ALIGN_NOTHING_BETTER, which is what a plain
// return of it means, and keeps the scores measured so far.
AlignOutcome alignPhoto(const AlignJob& job, bool needsContrast,
                        const std::function<bool(const uint8_t* levels, uint16_t* moved)>& move)
{
    const int w = job.w, h = job.h;
    AlignOutcome outcome{ALIGN_NOTHING_BETTER, {0, 0, w, h}};
    const auto endWith = [&](AlignResult result) { return outcome.result = result, outcome; };
    if (!job.image)
        return endWith(ALIGN_NO_PHOTO);
    if (!job.reference)
        return endWith(ALIGN_NO_MEMORY);
    if (w < 1 || h < 1)
        return endWith(ALIGN_NO_CONTENT);
    try {
        const size_t pixels = size_t(w) * h;
        const Scratch<uint8_t> levels(pixels), temp(pixels);
        const Scratch<uint16_t> moved(3 * pixels);

        float dark, middle, bright;
        MP_calcLevelMap(job.image, levels.data(), w, h, &dark, &middle, &bright);
        // Even the bright level is nearly black, or even the dark one nearly white: nothing to
        // compare.
        if (bright < 0.001f || dark > 0.999f)
            return endWith(ALIGN_NO_CONTENT);
        // All three levels practically coincide, so the photo is one even tone. Only some
        // movements need more than that.
        if (needsContrast && std::abs(dark - middle) < 0.0001f && std::abs(bright - middle) < 0.0001f)
            return endWith(ALIGN_NO_CONTENT);

        MP_blurLevelMap(levelMapBlur, w, h, levels.data(), temp.data());
        outcome.before = MP_calcMapMatchRatio(job.reference, levels.data(), w, h);
        if (outcome.before >= perfectScore)
            return endWith(ALIGN_FITS);
        if (!move(levels.data(), moved.data()))
            return outcome;

        // Overwrites the levels that move has worked with, so move must not keep the pointer. The
        // moved photo is blurred like the first one; otherwise the two scores couldn't be
        // compared.
        calcBlurredLevelMap(moved.data(), w, h, levels.data(), temp.data());
        outcome.after = MP_calcMapMatchRatio(job.reference, levels.data(), w, h);
        const AlignPreset& preset = alignPreset();
        // Both hurdles count. With a minimumGain of 0.01, a rise from 0.8 to 0.805 is refused, and
        // so is a larger one that still ends below minimumScore.
        if (outcome.after <= outcome.before + preset.minimumGain || outcome.after < preset.minimumScore)
            return outcome;
        // ptrdiff_t because the offset of a row can exceed an int: 30000 by 30000 pixels have 2.7
        // billion values.
        const ptrdiff_t rowLength = ptrdiff_t(w) * 3;
        forEachRow(w, h, [&](int y) { std::copy_n(&moved[y * rowLength], rowLength, job.image + y * rowLength); });
        return endWith(ALIGN_MOVED);
    } catch (const std::bad_alloc&) {
        return endWith(ALIGN_NO_MEMORY);
    }
}

// The starting candidate is `none` about the middle of the photo, and its score is the one to
// beat. Since score uses the other members, they have to be declared before m_bestScore in the
// class.
CandidateSearch::CandidateSearch(const AlignJob& job, const uint8_t* levels, CompareMaps* compare, float none)
    : m_job(job), m_levels(levels), m_compare(compare), m_best{none, job.w / 2.f, job.h / 2.f},
      m_bestScore(score(m_best, 0))
{
}

float CandidateSearch::scoreAboutMiddle(float amount) const
{
    return score({amount, m_job.w / 2.f, m_job.h / 2.f}, 0);
}

void CandidateSearch::tryAround(int perSide, const std::vector<float>& amounts)
{
    const auto place = [=](int index, int size) {
        // With perSide 1 and a size of 100, a 1 from alternating gives 50 + 0.5 / 2 * 100 = 75,
        // and a -1 gives 25. Dividing by perSide + 1 keeps values up to perSide away from the
        // edges.
        return size / 2.f + 0.5f * alternating(index) / (perSide + 1) * size;
    };
    std::vector<Candidate> candidates;
    // The number of candidates grows with the square: perSide 1 and 3 amounts make 3 * 3 * 3 = 27.
    for (int iy = 0; iy <= 2 * perSide; ++iy)
        for (int ix = 0; ix <= 2 * perSide; ++ix)
            for (const float amount : amounts)
                candidates.push_back({amount, place(ix, m_job.w), place(iy, m_job.h)});
    tryAll(candidates);
}

void CandidateSearch::tryAll(const std::vector<Candidate>& candidates)
{
    std::vector<float> scores(candidates.size());
    std::atomic<float> leader = m_bestScore;
    constexpr int pixelsOfCandidate = 1 << 20; // as much work, so that even a few are shared out
    forEachRow(pixelsOfCandidate, int(scores.size()), [&](int i) {
        float threshold = leader;
        scores[i] = score(candidates[i], threshold);
        // When the exchange fails, threshold receives the current leader. The loop therefore ends
        // as soon as another candidate is at least as good, and the leader only ever rises.
        while (scores[i] > threshold && !leader.compare_exchange_weak(threshold, scores[i]))
            ;
    });
    const auto winner = std::max_element(scores.begin(), scores.end());
    // Of equal scores the first in the list wins, and a tie with the best so far changes nothing.
    // An empty list has no winner and leaves all as it was.
    if (winner != scores.end() && *winner > m_bestScore) {
        m_bestScore = *winner;
        m_best = candidates[winner - scores.begin()];
    }
}

SampleGrid::SampleGrid(int w, int h, float centreX, float centreY)
{
    const AlignPreset& preset = alignPreset();
    const bool middle = std::abs(centreX - w / 2.f) < 0.001f && std::abs(centreY - h / 2.f) < 0.001f;
    const int divisor = middle ? preset.fineDivisor : preset.coarseDivisor;
    static_assert(most >= 2 * 399); // a side shorter than two divisors is sampled at every pixel
    // Whole division, and at least 1 so that sampling moves on. With a divisor of 399, a side of
    // 797 gives step 1 and 797 samples, a side of 798 gives step 2 and 399.
    stepX = std::max(1, w / divisor);
    stepY = std::max(1, h / divisor);
}
