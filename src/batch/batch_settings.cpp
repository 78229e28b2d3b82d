#include "batch/batch_settings.h"

#include "operators/textures/library.h"
#include "postprocessing/assistants/optimizer_group.h"
#include "postprocessing/assistants/structure_group.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "ui/program_state.h"

BatchSettings::BatchSettings(HDRPostProcessingDockWidget& dock)
    : m_Dock(dock), m_iStructureType(dock.group<StructureGroup>().getStructureType()),
      m_Previews(getProgramState()->m_bPreviewMode, true)
{
    dock.group<StructureGroup>().setStructureType(0);
    dock.group<OptimizerGroup>().storeOptimizerState();
    loadTextures();
}

BatchSettings::~BatchSettings()
{
    FreeAllTextures();
    m_Dock.group<OptimizerGroup>().restoreOptimizerState();
    m_Dock.group<StructureGroup>().setStructureType(m_iStructureType);
    setLuminanceWeights(m_Luminance);
}

void BatchSettings::setOptimizers(bool on)
{
    OptimizerGroup& optimizers = m_Dock.group<OptimizerGroup>();
    if (on)
        optimizers.activateAllOptimizers();
    else
        optimizers.deactivateAllOptimizers();
}
