/*
 * Keeps the stencils for retouching and hands them to the finishing chain. Each change, whether an
 * edit, a reset or a new geometry of the series, goes through m_Stencils first and then through
 * tellChain, which replaces the whole list in the settings.
 */
#include "mainwindow/retouching.h"

#include "core/progress.h"
#include "mainwindow/documents.h"
#include "mainwindow/main_window.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "postprocessing/chain/finishing_settings.h"

Retouching::Retouching(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pDocuments, &Documents::documentReset, this, &Retouching::resetToDefaults);
}

void Retouching::setStencil(unsigned i, const SStencil& stencil)
{
    m_Stencils.setStencil(i, stencil);
    tellChain();
}

void Retouching::resetToDefaults()
{
    m_Stencils.clearStencils();
    tellChain();
}

void Retouching::follow(CExposureSeries& series)
{
    // Replaces the series' listener. It captures this object, which therefore has to outlive the
    // listener. The size before the change is needed to move the stencils along.
    series.m_GeometryListener = [this](const GeometryChange& change, QSize before) {
        if (g_bProjectLoading)
            return; // its stencils were stored after all of its changes
        const int lost = m_Stencils.follow(change, before);
        tellChain();
        if (lost > 0)
            progressText(PhaseNone, tr("Der Zuschnitt hat %n Korrektur(en) entfernt.", nullptr, lost),
                         ProgressWarning);
    };
}

void Retouching::tellChain() const
{
    editFinishingSettings([this](FinishingSettings& settings) { settings.stencils = m_Stencils.list(); });
}
