/*
 * Plays the photos of the open series as a film in a dialog. m_Settings holds the state that
 * matters: the slots for the controls change it and then call refresh, which sets the picture,
 * marker, buttons and sliders from it. While the dialog is shown, a timer moves the position on by
 * the measured time, moves the marker at each tick and asks for a picture less often. Showing
 * starts paused, with the speed range fitted to the number of photos; hiding stops the timer and
 * drops both pictures.
 */
#include "views/players/sequence_player.h"

#include "core/colour.h"
#include "model/series/exposure_series.h"
#include "ui/kit/dialog_buttons.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/slider_looks.h"
#include "ui/kit/tool_tip.h"
#include "views/players/sequence_labels.h"

#include <cmath>
#include <QBoxLayout>
#include <QButtonGroup>
#include <QPushButton>
#include <QScreen>

static constexpr int gap = 34;
static constexpr int tickTime = 10, frameTime = 50; // milliseconds: the marker moves more often than the picture

static int photoCount()
{
    // No series counts as no photos. Where canPlay() is true, g_pExposureSeries is therefore not
    // null and can be used without another check.
    return g_pExposureSeries ? int(g_pExposureSeries->m_Exposures.size()) : 0;
}

bool CSequencePlayer::canPlay()
{
    // A frame is made from a pair of neighbours, so one photo is not enough.
    return photoCount() > 1;
}

// --- Building ---

CSequencePlayer::CSequencePlayer(SSequenceSettings& settings, QWidget* parent)
    : HDRInfoDialog(parent), m_Settings(settings), m_pModes(new QButtonGroup(this))
{
    setWindowTitle(tr("Sequence Player"));
    // Half the screen each way: 1920 x 1080 gives a frame of 960 x 540 and a strip of 960 x 54.
    const QSize frame(screen()->size().width() / 2, screen()->size().height() / 2);
    m_pImage = new CSequenceImageLabel(frame, this);
    m_pTimeline = new CSequenceTimelineLabel({frame.width(), frame.height() / 10}, this);

    auto* const column = new QVBoxLayout;
    column->addLayout(buildBlendRow());
    column->addWidget(m_pImage, 0, Qt::AlignHCenter);
    column->addLayout(buildPlayRow());
    column->addWidget(m_pTimeline, 0, Qt::AlignHCenter);
    column->addSpacing(gap / 2);
    column->addLayout(buildButtonRow());
    m_pMainLayout->addLayout(column);

    // Hovering over the strip shows the file name in the picture above it.
    connect(m_pTimeline, &CSequenceTimelineLabel::SigShowFileName, m_pImage, &CSequenceImageLabel::OnShowFileName);
    connect(m_pTimeline, &CSequenceTimelineLabel::SigSequencePosRel, this, &CSequencePlayer::OnSequencePosRel);
    connect(&m_Timer, &QTimer::timeout, this, &CSequencePlayer::OnTimer);
}

HDRSlider* CSequencePlayer::makeSlider(const QString& name, const QString& tip, void (CSequencePlayer::*updated)())
{
    auto* const slider = new HDRSlider(this, "-", "+");
    slider->setName(name);
    slider->setGrooveGradient(lightGreyGroove);
    slider->setFixedWidth(136);
    slider->setLiveUpdate(true);
    // The scope operator is needed, as QWidget::toolTip would hide the free function here.
    slider->setToolTip(::toolTip(name, tip));
    connect(slider, &HDRSlider::valueUpdated, this, updated);
    return slider;
}

QLayout* CSequencePlayer::buildBlendRow()
{
    m_pBlendButton =
        iconButton("SequenceEnableBlend", tr("tooltip Sequence Player Window Enable Image Blend"), true);
    connect(m_pBlendButton, &QPushButton::clicked, this, &CSequencePlayer::OnEnableImageBlend);
    m_pWeightSlider = makeSlider(tr("Gewichtung"), tr("tooltip Sequence Player Window Weight Blend"),
                                 &CSequencePlayer::OnWeightBlendUpdated);
    // The default is taken from fresh settings, the same source that resetControls uses, so the
    // slider and the default button agree.
    m_pWeightSlider->setDefaultRelative(SSequenceSettings().fWeightBlendRel);

    auto* const row = new QHBoxLayout;
    row->addStretch();
    row->addWidget(m_pBlendButton);
    row->addSpacing(gap);
    row->addWidget(m_pWeightSlider);
    row->addStretch();
    return row;
}

QLayout* CSequencePlayer::buildPlayRow()
{
    auto* const row = new QHBoxLayout;
    row->addStretch();
    const auto addMode = [&](PlayMode mode, const char* icon, const QString& tip) {
        // The mode is the id of its button: idClicked hands it back to OnModeChanged, and refresh
        // finds the button by it. The group is exclusive, so checking one button releases the
        // others.
        m_pModes->addButton(iconButton(icon, tip, true), mode);
        row->addWidget(m_pModes->button(mode));
    };
    addMode(ePM_PINGPONG, "SequenceFlipFlop", tr("tooltip Sequence Player Window Mode PingPong"));
    addMode(ePM_FORWARD, "SequenceForward", tr("tooltip Sequence Player Window Mode Forward"));
    addMode(ePM_BACKWARD, "SequenceBackward", tr("tooltip Sequence Player Window Mode Backward"));
    connect(m_pModes, &QButtonGroup::idClicked, this, &CSequencePlayer::OnModeChanged);

    QPushButton* const play = iconButton("SequencePlay", tr("tooltip Sequence Player Window Play Pause"));
    play->setFixedWidth(68);
    connect(play, &QPushButton::clicked, this, &CSequencePlayer::OnPlay);
    // The default of this slider depends on the number of photos and is set in showEvent.
    m_pSpeedSlider = makeSlider(tr("Geschwindigkeit"), tr("tooltip Sequence Player Window Speed"),
                                &CSequencePlayer::OnSpeedUpdated);
    row->addSpacing(gap);
    row->addWidget(play);
    row->addSpacing(gap);
    row->addWidget(m_pSpeedSlider);
    row->addStretch();
    return row;
}

QLayout* CSequencePlayer::buildButtonRow()
{
    m_pDefaultButton = iconButton("SetDefault", tr("tooltip Sequence Player Window Defaults"));
    m_pDefaultButton->setFixedWidth(76);
    connect(m_pDefaultButton, &QPushButton::clicked, this, &CSequencePlayer::OnDefault);
    QPushButton* const close = dialogButton(tr("Schließen"), tr("tooltip Sequence Player Window Close"));
    connect(close, &QPushButton::clicked, this, &QDialog::accept);

    auto* const row = new QHBoxLayout;
    row->addWidget(m_pDefaultButton);
    row->addStretch();
    row->addWidget(close);
    return row;
}

// --- Coming and going ---

void CSequencePlayer::resetSettings()
{
    // The widgets are not touched here; they follow at the next refresh, at the latest when the
    // dialog is shown again.
    m_Settings = {};
    m_bPlaying = false;
}

void CSequencePlayer::showEvent(QShowEvent* event)
{
    m_bPlaying = false;
    // The range comes first, since the slider default and refresh convert speeds with it. For
    // fewer than two photos updateSpeedRange would reset all the settings, so it is not called
    // then.
    if (canPlay())
        m_Settings.updateSpeedRange(photoCount());
    m_pSpeedSlider->setDefaultRelative(m_Settings.relativeSpeed(m_Settings.fSpeedDefault));
    updateStrip();
    refresh();
    // Started after the strip and the first picture are drawn, so that their time does not count
    // as playing time.
    m_SinceTick.start();
    m_Timer.start(tickTime);
    HDRInfoDialog::showEvent(event);
    setFocus();
}

// The next time the photos may be others.
void CSequencePlayer::hideEvent(QHideEvent* event)
{
    m_Timer.stop();
    m_pImage->forget();
    m_pTimeline->dropPixmap();
    HDRInfoDialog::hideEvent(event);
}

// --- Playing ---

void CSequencePlayer::OnTimer()
{
    const float elapsed = float(m_SinceTick.nsecsElapsed()) / 1e6f;
    // Restarted even when nothing can be played, so that a pause without photos does not end in
    // one long step.
    m_SinceTick.start();
    if (!canPlay())
        return;
    // During a drag the hand sets the position, and playing goes on from there after the release.
    if (m_bPlaying && !m_pTimeline->isDragged())
        m_Settings.advance(elapsed, photoCount());
    m_pTimeline->setMarker(m_Settings.fSequencePosRel);

    m_fSinceFrame += elapsed;
    if (m_fSinceFrame >= frameTime) {
        // The remainder is carried over to keep the pace: 47 + 12 = 59 leaves 9, and the next
        // picture is due 41 milliseconds later. After a stall of 230, one picture is drawn and the
        // missed ones are dropped.
        m_fSinceFrame = std::fmod(m_fSinceFrame, float(frameTime));
        // This is asked for when paused as well, so the picture follows a drag; an unchanged frame
        // costs no rendering.
        m_pImage->updateImage(*g_pExposureSeries, m_Settings);
    }
}

void CSequencePlayer::updateStrip()
{
    if (canPlay())
        m_pTimeline->updateStrip(*g_pExposureSeries, m_Settings.bImageBlend);
}

void CSequencePlayer::refresh()
{
    if (canPlay())
        m_pImage->updateImage(*g_pExposureSeries, m_Settings);
    m_pTimeline->setMarker(m_Settings.fSequencePosRel);
    m_pBlendButton->setChecked(m_Settings.bImageBlend);
    m_pWeightSlider->setRelativeValueAndMark(m_Settings.fWeightBlendRel);
    m_pSpeedSlider->setRelativeValueAndMark(m_Settings.relativeSpeed(m_Settings.fSpeed));
    // ePM_NONE has no button, and then the group stays as it is.
    if (QAbstractButton* const mode = m_pModes->button(m_Settings.ePlayMode))
        mode->setChecked(true);
    m_pDefaultButton->setEnabled(!m_Settings.isDefault());
}

// --- What the user does ---

void CSequencePlayer::OnPlay()
{
    m_bPlaying = !m_bPlaying;
    // Time that passed before the click must not move the film.
    m_SinceTick.start();
    refresh();
}

void CSequencePlayer::OnDefault()
{
    // The position in the film is kept. The strip is drawn anew because blending may have changed.
    m_Settings.resetControls();
    updateStrip();
    refresh();
}

void CSequencePlayer::OnEnableImageBlend(bool bState)
{
    m_Settings.bImageBlend = bState;
    // Blending changes the look of the strip, which refresh does not draw.
    updateStrip();
    refresh();
}

void CSequencePlayer::OnWeightBlendUpdated()
{
    m_Settings.fWeightBlendRel = m_pWeightSlider->relativeValue();
    refresh();
}

void CSequencePlayer::OnModeChanged(int iButtonIdx)
{
    // An id without a button is not turned into a mode.
    if (m_pModes->button(iButtonIdx))
        m_Settings.setPlayMode(PlayMode(iButtonIdx));
    refresh();
}

void CSequencePlayer::OnSpeedUpdated()
{
    m_Settings.fSpeed = m_Settings.speedFromRelative(m_pSpeedSlider->relativeValue());
    refresh();
}

// The picture follows with the next frame.
void CSequencePlayer::OnSequencePosRel(float fPosRel)
{
    // Just stored here; the next tick moves the marker.
    if (canPlay())
        m_Settings.fSequencePosRel = clamp01(fPosRel);
}
