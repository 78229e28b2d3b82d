/*
 * Start, repetition and end all go through calculateIn, which takes one of three ways to a fresh
 * picture. The constructor notes switches and view before it changes them; a reset of the document
 * makes these notes void.
 */
#include "mainwindow/calculation/quick_preview.h"

#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/series/exposure_series.h"
#include "ui/program_state.h"

#include <utility>

QuickPreview::QuickPreview(HDRMainWindow& window)
    : m_Window(window), m_bWasPreviewSize(getProgramState()->m_bPreviewMode),
      m_bWasRealTime(std::exchange(getProgramState()->m_bRealTimeMode, true)), m_View(window.m_pPreview->view())
{
    connect(window.m_pDocuments, &Documents::documentReset, this, [this] { m_bDocumentReset = true; });
    calculate();
}

QuickPreview::~QuickPreview()
{
    if (m_bDocumentReset)
        return;
    // Real time is still on here; the user's choice returns after the calculation.
    calculateIn(m_bWasPreviewSize);
    m_Window.m_pPreview->setView(m_View);
    getProgramState()->m_bRealTimeMode = m_bWasRealTime;
}

void QuickPreview::calculate()
{
    calculateIn(true);
}

void QuickPreview::calculateIn(bool previewSize)
{
    if (!g_pExposureSeries)
        return;
    Calculation& calculation = *m_Window.m_pCalculation;
    const UnchangedDocument unchanged;
    // A new size needs setPreviewMode, waiting changes need refresh, and otherwise the chain alone
    // runs again.
    if (previewSize != getProgramState()->m_bPreviewMode)
        calculation.setPreviewMode(previewSize);
    else if (calculation.isOutdated())
        calculation.refresh();
    else {
        calculation.runChain();
        m_Window.m_pDisplay->showPicture();
    }
}
