/*
 * Holds a table of alignment presets and the choice among them, which other code reads through
 * alignPreset.
 */
#include "core/align_presets.h"

#include "core/log.h"
#include "core/setting.h"

// clang-format off
static const AlignPreset alignPresets[4] = {
    // passes    shift           detail  rotation   zoom             divisors   acceptance
    {0.001f,  3, 0.04f,  50, 20, 20,     4,  8, 1,   30, 2, 0.12f,    80, 249,  0.2f, 0.001f}, // fast
    {0.0008f, 4, 0.06f,  70, 30, 30,     5, 10, 2,   50, 3, 0.15f,   100, 299,  0.2f, 0.001f}, // normal
    {0.0006f, 5, 0.09f,  85, 40, 60,     6, 12, 3,   70, 4, 0.16f,   100, 349,  0.2f, 0.001f}, // high
    {0.0004f, 6, 0.12f, 100, 50, 90,     7, 14, 4,  100, 5, 0.17f,   100, 399,  0.2f, 0.001f}, // ultra
};
// clang-format on
static Setting<int> alignQuality = 1;

void MP_UI_SetAlignQuality(int quality)
{
    // The number serves as an index into the table without a further check, so 4 or -1 becomes 1,
    // the normal row.
    alignQuality = quality >= 0 && quality < 4 ? quality : 1;
    logLine("Align Quality: %d", int(alignQuality));
}
// The reference leads into the constant table: one that was fetched earlier keeps its row when the
// quality changes.
const AlignPreset& alignPreset()
{
    return alignPresets[alignQuality];
}
