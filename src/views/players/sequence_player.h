#pragma once

#include "ui/windows/dialog_base.h"
#include "views/players/sequence_settings.h"

#include <QElapsedTimer>
#include <QTimer>

class CSequenceImageLabel;
class CSequenceTimelineLabel;
class HDRSlider;
class QButtonGroup;

// Plays the photos of the document one after the other, each lit where it gives something to the stack.
class CSequencePlayer : public HDRInfoDialog
{
    Q_OBJECT

public:
    CSequencePlayer(SSequenceSettings& settings, QWidget* parent); // which it changes, and which outlive it

    static bool canPlay();
    void resetSettings();

public slots:
    void OnTimer();
    void OnDefault();
    void OnPlay(); // or pause
    void OnEnableImageBlend(bool bState);
    void OnWeightBlendUpdated();
    void OnModeChanged(int iButtonIdx);
    void OnSpeedUpdated();
    void OnSequencePosRel(float fPosRel);

protected:
    void showEvent(QShowEvent* event) override;
    void hideEvent(QHideEvent* event) override;

private:
    QLayout* buildBlendRow();
    QLayout* buildPlayRow();
    QLayout* buildButtonRow();
    HDRSlider* makeSlider(const QString& name, const QString& tip, void (CSequencePlayer::*updated)());
    void updateStrip();
    void refresh();

    SSequenceSettings& m_Settings;
    bool m_bPlaying = false;
    QTimer m_Timer;
    QElapsedTimer m_SinceTick;
    float m_fSinceFrame = 0; // milliseconds

    CSequenceImageLabel* m_pImage;
    CSequenceTimelineLabel* m_pTimeline;
    QButtonGroup* const m_pModes;
    QPushButton *m_pBlendButton, *m_pDefaultButton;
    HDRSlider *m_pWeightSlider, *m_pSpeedSlider;
};
