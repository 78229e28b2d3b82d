/*
 * Finds the shift by whole pixels at which a photo's level map equals the reference in the largest
 * share of the overlap, and redraws the photo with it. ShiftSearch walks outwards from no shift,
 * rows outside and columns inside, and score keeps the best shift so far, which steers where the
 * next row starts. MP_alignShift runs the search within alignPhoto, draws only if there is
 * something to move, and then derives the covered part from the same shift.
 */
#include "fusion/alignment/shift_alignment.h"

#include "core/align_presets.h"
#include "core/row_bands.h"

#include <algorithm>
#include <cstdlib>

namespace {

struct Shift
{
    // The picture's pixel (x, y) shows the photo's pixel (x + shift.x, y + shift.y).
    int x = 0, y = 0;
};

// Tries shifts from small to large and gives up in a direction that brings nothing for a while. The order decides
// where the search ends, so it stays on one thread.
class ShiftSearch
{
public:
    ShiftSearch(const uint8_t* reference, const uint8_t* map, int w, int h, float radius)
        : m_reference(reference), m_map(map), m_w(w), m_h(h)
    {
        const AlignPreset& preset = alignPreset();
        m_largest = largestShift(w, h, radius);
        m_stepX = std::max(1, w / preset.shiftSampleDivisor);
        m_stepY = std::max(1, h / preset.shiftSampleDivisor);
        m_patience = preset.shiftPatience / 2;
    }

    Shift run()
    {
        // Each row starts where the rows before it found the best.
        around(0, [&](int dy) { around(m_found.x, [&](int dx) { score(dx, dy); }); });
        return m_found;
    }

private:
    // The start itself, then the offsets below it, then those above.
    template <class Try> void around(int start, Try tryOffset)
    {
        // `start` is a copy, so a better shift found on the way does not move the walk that is
        // under way, only the later rows.
        tryOffset(start);
        for (const int step : {-1, 1}) {
            int inVain = 0;
            for (int offset = start + step;
                 std::abs(offset) <= m_largest && inVain < m_patience && m_best < perfectScore; offset += step) {
                const float before = m_best;
                tryOffset(offset);
                // In the outer walk one try is a whole row of shifts: it is in vain only if no dx
                // in it raised the best score.
                inVain = m_best == before ? inVain + 1 : 0;
            }
        }
    }

    void score(int dx, int dy)
    {
        // The part where both maps have pixels. In a width of 100, a dx of 5 leaves columns 0 to
        // 94 of the reference, a dx of -5 leaves 5 to 99.
        const int x0 = std::max(0, -dx), x1 = std::min(m_w, m_w - dx);
        const int y0 = std::max(0, -dy), y1 = std::min(m_h, m_h - dy);
        if (x0 >= x1 || y0 >= y1)
            return;
        const int columns = (x1 - x0 + m_stepX - 1) / m_stepX,
                  samples = (y1 - y0 + m_stepY - 1) / m_stepY * columns;
        const int needed = int(m_best * samples);
        int count = 0, left = samples;
        for (int y = y0; y < y1; y += m_stepY) {
            const uint8_t* reference = m_reference + ptrdiff_t(y) * m_w;
            const uint8_t* map = m_map + ptrdiff_t(y + dy) * m_w + dx;
            for (int x = x0; x < x1; x += m_stepX)
                count += reference[x] == map[x];
            left -= columns;
            // Not even a match in all samples left would reach the best score, so the rest of the
            // rows is spared.
            if (count + left < needed)
                return;
        }
        // Only a higher score replaces the best one, so among equals the shift tried first stays.
        if (count > m_best * samples) {
            m_best = float(count) / samples;
            m_found = {dx, dy};
        }
    }

    const uint8_t *m_reference, *m_map;
    int m_w, m_h, m_largest, m_stepX, m_stepY, m_patience;
    float m_best = 0;
    Shift m_found;
};

void drawShifted(const uint16_t* image, int w, int h, Shift shift, uint16_t* moved)
{
    // At most one of the two is above 0. With a shift of 5 the last 5 columns repeat the photo's
    // last pixel, with -5 the first 5 repeat its first one. The limit w keeps the copy between
    // them from getting a negative length.
    const int before = std::clamp(-shift.x, 0, w), after = std::clamp(shift.x, 0, w);
    forEachRow(w, h, [=](int y) {
        const uint16_t* in = image + ptrdiff_t(std::clamp(y + shift.y, 0, h - 1)) * w * 3;
        uint16_t* out = moved + ptrdiff_t(y) * w * 3;
        for (int x = 0; x < before; ++x)
            std::copy_n(in, 3, out + x * 3);
        std::copy(in + after * 3, in + (w - before) * 3, out + before * 3);
        for (int x = w - after; x < w; ++x)
            std::copy_n(in + (w - 1) * 3, 3, out + x * 3);
    });
}

} // namespace

int largestShift(int w, int h, float radius)
{
    const float largest = (w + h) * 0.5f * alignPreset().shiftRange * radius;
    // A radius of 0 or below leaves only the shift (0, 0) to try. The longer side as upper limit
    // also keeps the cast to int in range.
    return largest > 0 ? int(std::min(largest, float(std::max(w, h)))) : 0;
}

AlignOutcome MP_alignShift(const AlignJob& job)
{
    Shift shift;
    AlignOutcome outcome = alignPhoto(job, true, [&](const uint8_t* levels, uint16_t* moved) {
        shift = ShiftSearch(job.reference, levels, job.w, job.h, job.radius).run();
        if (shift.x == 0 && shift.y == 0)
            return false;
        drawShifted(job.image, job.w, job.h, shift, moved);
        return true;
    });
    // Pixel x shows x + shift.x, so the photo reaches from -shift.x to w - shift.x: a shift of 5
    // in a width of 100 gives -5 to 95.
    if (outcome.result == ALIGN_MOVED)
        outcome.covered = {-shift.x, -shift.y, job.w - shift.x, job.h - shift.y};
    return outcome;
}
