/*
 * Brings the settings, the timer and the tables of the core to their start state, and at the end
 * gives back idle working memory, textures and kept tables.
 */
#include "core/start_up.h"

#include "core/align_presets.h"
#include "core/drawing/line_colours.h"
#include "core/geometry_mask.h"
#include "core/heap.h"
#include "core/kept_tables.h"
#include "core/luminance_weights.h"
#include "core/pictures/picture_sizes.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "core/texture_table.h"
#include "core/value_tables.h"

void MP_UI_Init(const char* texturePath, int threads)
{
    MP_UI_SetTexturePath(texturePath);
    keepLargeBlocksOutOfHeap();
    MP_startTimer();
    resetSettings(threads);
    resetImageReduction();
    MP_UI_SetLineColor(0x8f8f8f);
    MP_UI_SetLuminanceWeights(0.3333f, 0.3334f, 0.3333f);
    MP_UI_SetAlignQuality(1);
    MP_releaseGeometryTables();
    // Empties the slots but leaves their request marks, so textures asked for earlier stay asked
    // for.
    MP_UI_FreeTextureTable();
    MP_UI_CalcZoomTable(1);
}

void MP_UI_Release()
{
    // Frees idle blocks only; one that a living Scratch still holds stays valid.
    MP_freeTempBuffer();
    MP_UI_FreeTextureTable();
    releaseKeptTables();
}
