/*
 * Runs the panorama and the sequence player as nested dialogs, each built on first use and then
 * kept as a child of the main window. The player is handed the settings held here, and these are
 * also what a project saves and loads. A reset of the document sets them back and passes that on
 * to the windows built so far.
 */
#include "mainwindow/viewing/viewers.h"

#include "mainwindow/actions.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/main_window.h"
#include "model/series/exposure_series.h"
#include "views/players/panorama_viewer.h"
#include "views/players/sequence_player.h"

#include <QAction>

Viewers::Viewers(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pActions->panorama, &QAction::triggered, this, &Viewers::showPanorama);
    connect(window.m_pActions->sequencePlayer, &QAction::triggered, this, &Viewers::playSequence);
    connect(window.m_pDocuments, &Documents::documentReset, this, &Viewers::reset);
}

void Viewers::showPanorama()
{
    countUse("m_iPanoramaViewerOpened");
    if (!m_pPanorama)
        m_pPanorama = new HDRPanoramaView(&m_Window);
    const PresetPreviewPause pause;
    m_pPanorama->exec();
}

void Viewers::playSequence()
{
    if (!CSequencePlayer::canPlay())
        return;
    if (!m_pPlayer)
        m_pPlayer = new CSequencePlayer(m_Settings, &m_Window);
    m_Settings.updateSpeedRange(int(g_pExposureSeries->m_Exposures.size())); // that is no change by the user
    // Copied once the speed range fits the number of photos, so that only what changes while the
    // player runs marks the document as modified.
    const SSequenceSettings before = m_Settings;
    const PresetPreviewPause pause;
    m_pPlayer->exec();
    if (m_Settings != before)
        m_Window.m_pDocuments->setModified(true);
}

void Viewers::reset()
{
    m_Settings = {};
    if (m_pPanorama)
        m_pPanorama->resetClicked();
    if (m_pPlayer)
        m_pPlayer->resetSettings();
}

bool Viewers::saveToProject(QSettings* settings, const QString&)
{
    m_Settings.save(*settings);
    return true;
}

bool Viewers::loadFromProject(QSettings* settings, const QString&)
{
    m_Settings = SSequenceSettings::load(*settings);
    return true;
}
