/*
 * Loads the textures for the batch, later frees them and restores the luminance weights.
 */
#include "batch/batch_settings.h"

#include "operators/textures/library.h"
#include "ui/program_state.h"

BatchSettings::BatchSettings() : m_Previews(getProgramState()->m_bPreviewMode, true)
{
    loadTextures();
}

BatchSettings::~BatchSettings()
{
    FreeAllTextures();
    setLuminanceWeights(m_Luminance);
}
