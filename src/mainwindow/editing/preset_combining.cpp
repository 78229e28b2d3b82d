#include "mainwindow/editing/preset_combining.h"

#include "mainwindow/main_window.h"
#include "postprocessing/presets/combine_window.h"
#include "postprocessing/presets/presets_dock.h"

PresetCombining::PresetCombining(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pPresets, &HDRPresetsDockWidget::combineClicked, this, &PresetCombining::presetCombineClicked);
}

void PresetCombining::presetCombineClicked()
{
    if (!m_pCombineWindow)
        m_pCombineWindow = new HDRPresetCombineWindow(&m_Window, m_Window.m_pPresets);
    const PresetPreviewPause pause;
    if (m_pCombineWindow->hasPresets())
        m_pCombineWindow->exec();
}
