/*
 * Shows the result image as a panorama that the user turns, zooms or lets swing by itself. Input
 * handlers and buttons change m_Motion and draw nothing; the timer started in showEvent calls
 * calcView, which advances the motion and then draws it, or does nothing while the motion is at
 * rest. A drag or a turn of the wheel ends the automatic swing. The two invert buttons are kept in
 * a settings file, read at each showing and written at each click.
 */
#include "views/players/panorama_viewer.h"

#include "core/drawing/panorama_view.h"
#include "core/settings.h"
#include "ui/kit/dialog_buttons.h"
#include "ui/kit/icon_button.h"
#include "ui/main_window_interface.h"
#include "ui/settings_file.h"
#include "ui/user_paths.h"
#include "views/players/gesture_label.h"

#include <algorithm>
#include <QBoxLayout>
#include <QElapsedTimer>
#include <QFile>
#include <QPushButton>
#include <QScreen>
#include <QSettings>

// --- The window ---

QSize HDRPanoramaView::viewSizeOn(QSize screen)
{
    constexpr int restOfWindow = 100; // title, margins and buttons
    QSize size;
    // Tries 80 percent of the width, then less, until the height fits. On 2560 x 1040, 80 percent
    // gives 2048 x 1024 and 75 percent 1920 x 960, both too high with the 100 for the rest; 70
    // percent gives 1792 x 896, which fits. Both sides are rounded down to multiples of 32.
    for (int percent = 80; percent > 5; percent -= 5) {
        const int width = screen.width() * percent / 100;
        size = {width / 32 * 32, width / 2 / 32 * 32};
        if (size.height() + restOfWindow <= screen.height())
            break;
    }
    return size.expandedTo({64, 32});
}

HDRPanoramaView::HDRPanoramaView(QWidget* parent)
    : HDRInfoDialog(parent),
      m_pView(new GestureLabel(viewSizeOn({screen()->size().width(), screen()->availableSize().height()}), this))
{
    setWindowTitle(tr("Panorama Viewer"));
    auto* const column = new QVBoxLayout;
    column->addWidget(m_pView, 0, Qt::AlignHCenter);
    column->addLayout(buildButtonRow());
    m_pMainLayout->addLayout(column);

    connect(m_pView, &GestureLabel::wheelZoom, this, &HDRPanoramaView::wheelZoom);
    connect(m_pView, &GestureLabel::cursorDrag, this, &HDRPanoramaView::cursorDrag);
    connect(&m_Timer, &QTimer::timeout, this, &HDRPanoramaView::calcView);
}

QLayout* HDRPanoramaView::buildButtonRow()
{
    QPushButton* const reset = dialogButton(tr("Panorama Reset"), tr("tooltip Panoramaview reset"));
    m_pInvertVertical = iconButton("MouseInvertVertikal", tr("tooltip Panoramaview MouseVertikalInvert"), true);
    m_pInvertHorizontal =
        iconButton("MouseInvertHorizontal", tr("tooltip Panoramaview MouseHorizontalInvert"), true);
    m_pAutomatic = dialogButton(tr("Panorama Automatic"), tr("tooltip Panoramaview automatic"));
    m_pAutomatic->setCheckable(true);
    QPushButton* const exit = dialogButton(tr("Panorama Exit"), tr("tooltip Panoramaview verlassen"));

    connect(reset, &QPushButton::clicked, this, &HDRPanoramaView::resetClicked);
    // clicked comes from the user and not from setChecked, so readSettings does not cause the file
    // to be written again.
    for (QPushButton* const invert : {m_pInvertVertical, m_pInvertHorizontal})
        connect(invert, &QPushButton::clicked, this, &HDRPanoramaView::writeSettings);
    connect(m_pAutomatic, &QPushButton::clicked, this, &HDRPanoramaView::autoClicked);
    connect(exit, &QPushButton::clicked, this, &QWidget::close);

    auto* const row = new QHBoxLayout;
    row->addWidget(reset);
    row->addStretch();
    for (QPushButton* const button : {m_pInvertVertical, m_pInvertHorizontal, m_pAutomatic})
        row->addWidget(button);
    row->addStretch();
    row->addWidget(exit);
    return row;
}

// A slow machine gets fewer frames, not a backlog.
void HDRPanoramaView::showEvent(QShowEvent* event)
{
    QElapsedTimer firstFrame;
    firstFrame.start();
    drawView();
    // The interval is one and a half times what the first frame took, within 10 to 200
    // milliseconds: a frame of 20 gives 31.
    m_Timer.start(std::clamp(int(firstFrame.elapsed()) * 3 / 2 + 1, 10, 200));
    readSettings();
    HDRInfoDialog::showEvent(event);
}

void HDRPanoramaView::done(int r)
{
    m_Timer.stop();
    HDRInfoDialog::done(r);
    m_pView->dropPixmap();
}

void HDRPanoramaView::calcView()
{
    // The timer runs on at rest, so a later drag or turn of the wheel needs no restart.
    if (m_Motion.isAtRest())
        return;
    // The step is the nominal interval, not measured time; ticks that come late slow the motion
    // down instead of making it jump.
    m_Motion.advance(float(m_Timer.interval()));
    drawView();
}

void HDRPanoramaView::drawView()
{
    int width, height;
    const quint16* const panorama = g_pMainWindow ? g_pMainWindow->getResultImage(&width, &height) : nullptr;
    // Without a result, or during a calculation, the label keeps the picture it has. The width and
    // height are not read before this check.
    if (!panorama || MP_UI_GetCalculating())
        return;
    const QSize view = m_pView->size();
    m_pView->renderPixmap(view, [&](uint32_t* pixels) {
        MP_UI_renderPanoramaView(m_Motion.yaw, m_Motion.pitch, m_Motion.zoom, view.width(), view.height(),
                                 view.width(), width, height, panorama, pixels);
        return true;
    });
}

// --- What the user does ---

void HDRPanoramaView::setAutomatic(bool on)
{
    m_Motion.automatic = on;
    m_pAutomatic->setChecked(on);
}

void HDRPanoramaView::resetClicked()
{
    // The fields not named take their defaults, so the zoom starts at 1.3 and glides to 1 while
    // the view turns a little. The counter is kept, and the next swing goes on from there.
    m_Motion = {.swingCounter = m_Motion.swingCounter};
    setAutomatic(false);
}

void HDRPanoramaView::autoClicked()
{
    // The checkable button has already changed its state when clicked arrives.
    setAutomatic(m_pAutomatic->isChecked());
    if (m_Motion.automatic) {
        // advance does not slow the velocities during the swing, so what was left of a pull would
        // carry the view on once the swing ends.
        m_Motion.yawVelocity = m_Motion.pitchVelocity = 0;
        m_Motion.zoomTarget = 1;
    }
}

void HDRPanoramaView::wheelZoom(qint32 iDelta)
{
    m_Motion.zoomBy(iDelta);
    setAutomatic(false);
}

// The way is measured from where the button went down.
void HDRPanoramaView::cursorDrag(qint32 iDeltaX, qint32 iDeltaY)
{
    // With the vertical button unchecked, a positive iDeltaY gives a negative pitch velocity,
    // which turns the view up.
    m_Motion.pull(m_pInvertHorizontal->isChecked() ? -iDeltaX : iDeltaX,
                  m_pInvertVertical->isChecked() ? iDeltaY : -iDeltaY);
    setAutomatic(false);
}

// --- Settings ---

static constexpr char verticalKey[] = "mousevertikalinvert", horizontalKey[] = "mousehorizontalinvert";

static QString settingsFile()
{
    return userDataPath() + "panorama.ini";
}

void HDRPanoramaView::readSettings()
{
    if (!QFile::exists(settingsFile()))
        return;
    const QSettings file(settingsFile(), QSettings::IniFormat);
    // A missing key reads as false and leaves the button unchecked.
    m_pInvertVertical->setChecked(file.value(verticalKey).toBool());
    m_pInvertHorizontal->setChecked(file.value(horizontalKey).toBool());
}

void HDRPanoramaView::writeSettings()
{
    const bool isWritten = writeSettingsFile(settingsFile(), [this](QSettings& file) {
        file.setValue(verticalKey, m_pInvertVertical->isChecked());
        file.setValue(horizontalKey, m_pInvertHorizontal->isChecked());
    });
    if (!isWritten)
        tellSettingsAreLost(this);
}
