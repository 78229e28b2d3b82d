#pragma once

// The windows that show the document in motion: the result as a panorama, and the series as a film. A project keeps
// the player's settings, also while that was never opened.

#include "model/files/project_participants.h"
#include "views/players/sequence_settings.h"

#include <QObject>

class CSequencePlayer;
class HDRMainWindow;
class HDRPanoramaView;

class Viewers : public QObject, public IProject
{
    Q_OBJECT

public:
    explicit Viewers(HDRMainWindow& window);

    bool saveToProject(QSettings* settings, const QString& dataFolder) override;
    bool loadFromProject(QSettings* settings, const QString& dataFolder) override;

private:
    void showPanorama();
    void playSequence();
    void reset();

    HDRMainWindow& m_Window;
    SSequenceSettings m_Settings;
    HDRPanoramaView* m_pPanorama = nullptr; // both are built when they are first opened
    CSequencePlayer* m_pPlayer = nullptr;
};
