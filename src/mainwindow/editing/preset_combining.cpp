/*
 * Leads from the program's action, by way of the presets dock, to the window in which two presets
 * are combined.
 */
#include "mainwindow/editing/preset_combining.h"

#include "mainwindow/actions.h"
#include "mainwindow/main_window.h"
#include "postprocessing/presets/combine_window.h"
#include "postprocessing/presets/presets_dock.h"

#include <QAction>

PresetCombining::PresetCombining(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    HDRPresetsDockWidget* const dock = window.m_pPresets;
    connect(window.m_pActions->combinePresets, &QAction::triggered, this, [&window, dock] {
        // It is triggered and not just checked, since setChecked would not emit the signal that a
        // click does.
        if (QAction* const finishing = window.m_pActions->showFinish; !finishing->isChecked())
            finishing->trigger(); // where the new preset is seen
        dock->combineButtonClicked();
    });
    connect(dock, &HDRPresetsDockWidget::combineClicked, this, &PresetCombining::presetCombineClicked);
}

void PresetCombining::presetCombineClicked()
{
    if (!m_pCombineWindow)
        m_pCombineWindow = new HDRPresetCombineWindow(&m_Window, m_Window.m_pPresets);
    // The pause lasts until the method returns, so it covers the whole time in which the window is
    // open.
    const PresetPreviewPause pause;
    if (m_pCombineWindow->hasPresets())
        m_pCombineWindow->exec();
}
