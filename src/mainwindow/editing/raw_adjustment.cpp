/*
 * Runs the RAW window for the open series and develops the photos with the record that it yields.
 * The action leads through chooseDevelopment to runRawDevelopment, both under one pause of the
 * preset previews. The document is marked as changed and calculated anew only after a development
 * that went through.
 */
#include "mainwindow/editing/raw_adjustment.h"

#include "core/progress.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/main_window.h"
#include "model/series/exposure_series.h"
#include "raw/adjust_window.h"
#include "ui/options/program_options.h"

#include <QAction>

RawAdjustment::RawAdjustment(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pActions->rawAdjust, &QAction::triggered, this, [this] {
        if (!g_pExposureSeries || !g_pExposureSeries->m_pMaster || m_Window.isBusy())
            return;
        const PresetPreviewPause pause; // no operator may run beside the window's thread
        if (chooseDevelopment())
            runRawDevelopment(m_pRawWindow->currentRecord());
    });
}

bool RawAdjustment::chooseDevelopment()
{
    countUse("m_iRawWindowOpened");
    m_Window.m_pCalculation->fillSettings(); // the development weighs the luminance as the series says
    if (!m_pRawWindow)
        m_pRawWindow = new CRawModule(&m_Window);
    m_pRawWindow->prepare(*g_pExposureSeries);
    return m_pRawWindow->exec() == QDialog::Accepted;
}

void RawAdjustment::runRawDevelopment(const RawDevelopment& development)
{
    // The undo point has to come before the development, which replaces what the photos hold.
    if (ProgramOptions::autoUndoRaw)
        m_Window.setUndo();
    constexpr int developPhases = 1;
    const bool isFinishing = m_Window.stage() == Stage::Finishing;
    // photosChanged calculates within this scope too, so the phases of the stack are counted in,
    // and those of the chain if the finished picture is shown.
    const CalculationScope scope(developPhases + CalculationScope::stackPhases +
                                 (isFinishing ? CalculationScope::chainPhases : 0));
    {
        // The offer to stop ends with this block, before the calculation starts.
        const StopOffer stop;
        if (!g_pExposureSeries->developAllRaw(development))
            return;
    }
    m_Window.noteDocumentModified();
    m_Window.m_pCalculation->photosChanged();
}
