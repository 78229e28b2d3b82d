/*
 * Turns a move between two exposure values into a table of 65536 levels, which apply() looks up
 * for each channel value; an empty table stands for no change.
 */
#include "core/exposure_curve.h"

#include "core/kept_tables.h"

#include <algorithm>
#include <cmath>
#include <cstring>

static double exponentAt(float exposure)
{
    return std::pow(1.5 - exposure, 1.3);
}

ExposureCurve::ExposureCurve(float from, float to)
{
    if (from == to)
        return;
    // The photo already carries the power of `from`, and the division takes it out: from 0.5 to 1
    // gives about 0.41, which brightens, and the way back 1 / 0.41.
    const double exponent = exponentAt(to) / exponentAt(from);
    // Rounded to nearest: a photo that is exposed there and back keeps its levels.
    m_entries = tableOfChannels<uint16_t>(
        [=](int i) { return std::lround(std::clamp(std::pow(i / 65535.0, exponent), 0.0, 1.0) * 65535); });
}

void ExposureCurve::apply(const uint16_t* src, uint16_t* dst, size_t values) const
{
    if (isNeutral()) {
        if (src != dst)
            std::memcpy(dst, src, values * sizeof(uint16_t));
        return;
    }
    const uint16_t* entries = m_entries.data();
    for (size_t i = 0; i < values; ++i)
        dst[i] = entries[src[i]];
}
