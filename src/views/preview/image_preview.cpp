/*
 * Shows the picture in a scrolling frame and ties buttons, slider, keys and mouse to its zoom, its
 * place and the way it is displayed. The zoom slider holds the current percentage: fitting,
 * zooming and restoring a view set it first, then resizeLabel sizes the label from it and puts a
 * chosen position of the picture at a chosen place of the frame. The checked fit button stands for
 * the fitted state, in which a resized frame or a picture of another size is fitted again, until a
 * zoom unchecks it. Turning the photos and painting on them are passed on as signals.
 */
#include "views/preview/image_preview.h"

#include "core/settings.h"
#include "model/photo/exposure_pictures.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/restyling.h"
#include "ui/program_state.h"
#include "ui/shortcut_config.h"
#include "ui/theme.h"
#include "ui/usage_statistics.h"
#include "views/preview/paint_controls.h"
#include "views/preview/preview_frame.h"
#include "views/preview/preview_label.h"
#include "views/preview/status_row.h"
#include "views/preview/tool_bar_space.h"

#include <algorithm>
#include <QAction>
#include <QPushButton>
#include <QSignalBlocker>
#include <QToolBar>
#include <QVBoxLayout>
#include <utility>

HDRImagePreview::HDRImagePreview(QWidget* parent, QToolBar* imageToolBar, QToolBar* paintToolBar)
    : QWidget(parent), m_pScrollArea(new PreviewFrame(this)), m_pLabel(new PreviewLabel(m_pScrollArea)),
      m_pStatusRow(new PreviewStatusRow)
{
    auto* const layout = new QVBoxLayout(this);
    layout->setContentsMargins(2, 4, 2, 2);
    layout->setSpacing(4);
    layout->addWidget(m_pScrollArea, 1);
    layout->addWidget(m_pStatusRow);
    fillImageToolBar(imageToolBar);
    m_pPaintControls = std::make_unique<PaintControls>(*this, *paintToolBar);
    // The keys rest without a picture and during a stroke, whose dabs are places on the label and
    // would no longer match once it is resized.
    addZoomKeys(this, "Preview", [this](int direction) {
        if (!m_pLabel->pixmap().isNull() && !m_pLabel->isPainting())
            direction > 0 ? zoomInClicked() : zoomOutClicked();
    });
    // Works on the buttons and the action of the depth map, so the tool bar has to be filled
    // before.
    resetModeButtons();

    m_pScrollArea->setWidget(m_pLabel);
    m_pScrollArea->setAccessibleName(tr("Bild"));
    setFocusProxy(m_pScrollArea);
    connect(m_pScrollArea, &PreviewFrame::sizeUpdated, this, [this] {
        if (m_pFitButton->isChecked())
            fit();
    });
    connect(m_pScrollArea, &PreviewFrame::doubleClick, this, &HDRImagePreview::doubleClick);
    connect(m_pScrollArea, &PreviewFrame::SigSwapImage, this, &HDRImagePreview::OnSwapImage);
    connect(m_pLabel, &PreviewLabel::wheelZoom, this, &HDRImagePreview::wheelZoom);
    connect(m_pLabel, &PreviewLabel::drawEnded, this, &HDRImagePreview::drawEnded);
    connect(m_pLabel, &PreviewLabel::moveSignal, this, [this](QPoint pixel, QRgb rgb) {
        m_pStatusRow->updateStatusBar(pixel, m_pLabel->pixmap().size(), rgb);
    });
    connect(m_pLabel, &PreviewLabel::pointerMoved, this, &HDRImagePreview::pointerMoved);
    connect(m_pLabel, &PreviewLabel::leaveSignal, m_pStatusRow, &PreviewStatusRow::clearStatusBar);

    // The style sheet holds the colours of the theme as text, so it is built anew when the theme
    // changes.
    followTheme(this, [this] { updateFrameColor(m_bAmbient); });
}

// Stands here because the header only declares PaintControls, and the unique_ptr needs the whole
// type to delete it.
HDRImagePreview::~HDRImagePreview() = default;

// --- The tool bar ---

void HDRImagePreview::fillImageToolBar(QToolBar* bar)
{
    bar->addWidget(toolBarSpace());
    addSwitches(bar);
    addZoomControls(bar);
    bar->addSeparator();
    addTurnButtons(bar);
    bar->addWidget(toolBarSpace());
}

void HDRImagePreview::addSwitches(QToolBar* bar)
{
    m_pPreviewModeButton = iconButton("PreviewMode", tr("Vorschaumodus an/aus"), true);
    // This button reports toggled, which setChecked emits as well, so setPreviewModeChecked has to
    // block it. The quality and depth map buttons report clicked, which setChecked does not emit;
    // code that sets them calls what belongs to it directly.
    connect(m_pPreviewModeButton, &QPushButton::toggled, this, &HDRImagePreview::showPreviewMode);
    connect(m_pPreviewModeButton, &QPushButton::toggled, this, &HDRImagePreview::previewModeToggled);
    bar->addWidget(m_pPreviewModeButton);
    bar->addSeparator();
    m_pDisplayQualityButton = iconButton("DisplayQuality", tr("Tooltip DisplayQuality"), true);
    connect(m_pDisplayQualityButton, &QPushButton::clicked, this, &HDRImagePreview::updateDisplayQuality);
    bar->addWidget(m_pDisplayQualityButton);
    bar->addSeparator();
    m_pDepthMapButton = iconButton("DepthMap", tr("Tooltip Depthmap anzeigen"), true);
    connect(m_pDepthMapButton, &QPushButton::clicked, this, &HDRImagePreview::updateShowHeatmap);
    m_pDepthMapAction = bar->addWidget(m_pDepthMapButton);
    // The line goes and comes with the button; otherwise two lines would stand side by side while
    // the button is hidden.
    QAction* const line = bar->addSeparator();
    connect(m_pDepthMapAction, &QAction::visibleChanged, line,
            [this, line] { line->setVisible(m_pDepthMapAction->isVisible()); });
}

void HDRImagePreview::addZoomControls(QToolBar* bar)
{
    QPushButton* const actualSize = iconButton("Zoom1to1", tr("Originalgröße"));
    connect(actualSize, &QPushButton::clicked, this, &HDRImagePreview::actualSizeClicked);
    bar->addWidget(actualSize);
    m_pZoomSlider = new HDRSlider(nullptr, {.name = tr("Zoomfaktor"),
                                            .low = tr("kleiner"),
                                            .high = tr("größer"),
                                            .minimum = 5,
                                            .maximum = 1000,
                                            .live = true});
    m_pZoomSlider->setDoubleClickReset(false);
    m_pZoomSlider->setFixedWidth(220);
    m_pZoomSlider->setDefaultValue(100);
    m_pZoomSlider->resetToDefault();
    connect(m_pZoomSlider, &HDRSlider::valueUpdated, this, [this] { zoomTo(m_pZoomSlider->value()); });
    bar->addWidget(m_pZoomSlider);
    m_pFitButton = iconButton("ZoomFit2Screen", tr("passende Größe"), true);
    connect(m_pFitButton, &QPushButton::clicked, this, &HDRImagePreview::fit);
    bar->addWidget(m_pFitButton);
}

// They turn the whole series, and are shown on demand; a space keeps their place.
void HDRImagePreview::addTurnButtons(QToolBar* bar)
{
    QPushButton* const extra = iconButton("Geometrie", tr("Zusatzfunktionen ein-/ausblenden"), true);
    bar->addWidget(extra);
    // As wide as the four buttons below and visible while they are hidden, so the rest of the
    // centred bar does not jump. Another turn button needs a larger factor here.
    QAction* const place = bar->addWidget(toolBarSpace(4 * extra->width()));
    connect(extra, &QPushButton::toggled, place, [place](bool checked) { place->setVisible(!checked); });
    const auto addTurn = [&](const char* icon, const QString& toolTip, void (HDRImagePreview::*asked)()) {
        QPushButton* const button = iconButton(icon, toolTip);
        connect(button, &QPushButton::clicked, this, asked);
        QAction* const action = bar->addWidget(button);
        // Fits the unchecked extra button at the start; from then on its toggled signal swaps the
        // space and the buttons.
        action->setVisible(false);
        connect(extra, &QPushButton::toggled, action, &QAction::setVisible);
    };
    addTurn("Mirror", tr("horizontal spiegeln"), &HDRImagePreview::mirrorClicked);
    addTurn("Flip", tr("vertikal spiegeln"), &HDRImagePreview::flipClicked);
    addTurn("RotateLeft", tr("90 Grad nach links drehen"), &HDRImagePreview::rotateLeftClicked);
    addTurn("RotateRight", tr("90 Grad nach rechts drehen"), &HDRImagePreview::rotateRightClicked);
}

// --- The picture and its zoom ---

QLabel* HDRImagePreview::label() const
{
    return m_pLabel;
}

bool HDRImagePreview::isPointerOverPicture() const
{
    return m_pLabel->underMouse();
}

QSize HDRImagePreview::frameSize() const
{
    return m_pScrollArea->size();
}

void HDRImagePreview::setPixmap(const QPixmap& pixmap)
{
    // Has to be compared before showPicture replaces the old pixmap.
    const bool isSameSize = pixmap.size() == m_pLabel->pixmap().size();
    m_pLabel->showPicture(pixmap);
    m_bRefitDone = false;
    m_AmbientColor = pictureBorderColour();
    updateFrameColor(m_bAmbient);
    if (isSameSize)
        return;
    // A picture of another size is fitted if the last one was; otherwise it keeps the percentage
    // and starts at its middle, since the old place means little in it.
    if (m_pFitButton->isChecked())
        fit();
    else
        showMiddle();
}

void HDRImagePreview::clear()
{
    m_pLabel->showPicture({});
    m_pZoomSlider->resetToDefault();
    // Otherwise the next picture would be fitted because the last one was.
    m_pFitButton->setChecked(false);
    m_pPaintControls->hideWeights();
    m_pStatusRow->clearStatusBar();
}

void HDRImagePreview::fitToScreen()
{
    m_pFitButton->setChecked(true);
    fit();
}

void HDRImagePreview::refitIfChanged(bool refitted)
{
    // Stores the new value and compares the old one, so both changes fit. After setPixmap, which
    // sets false, a call with true fits, a second true does nothing, and a later false fits again.
    if (std::exchange(m_bRefitDone, refitted) != refitted)
        fitToScreen();
}

HDRImagePreview::View HDRImagePreview::view() const
{
    // The middle is kept as shares and not in pixels, so it still holds when a picture of another
    // size comes back.
    return {m_pZoomSlider->value(), m_pFitButton->isChecked(), m_pScrollArea->positionAt(m_pScrollArea->middle()),
            m_pDisplayQualityButton->isChecked()};
}

void HDRImagePreview::setView(const View& view)
{
    // Comes first because a fitted view returns early below.
    m_pDisplayQualityButton->setChecked(view.isSmooth);
    updateDisplayQuality();
    // The stored percentage is not used here: the frame may have another size by now, so the fit
    // is worked out afresh.
    if (view.isFitted)
        return fitToScreen();
    // If it stayed checked, the next resize of the frame would replace the restored zoom.
    m_pFitButton->setChecked(false);
    m_pZoomSlider->setValueSnapped(view.percent);
    resizeLabel(view.middle, m_pScrollArea->middle());
}

// 99 % of the size that would fit, so that the frame stays visible.
void HDRImagePreview::fit()
{
    // Counts in pixels of the screen, as 100 % means one picture pixel on one screen pixel. A
    // frame of 800 x 600 at a ratio of 2 offers 1600 x 1200; a picture of 4000 x 2000 then has the
    // factors 0.4 and 0.6, and the smaller one gives 39.6, cut to 39 %.
    const QSizeF frame = QSizeF(frameSize()) * devicePixelRatioF(), picture = m_pLabel->pixmap().size();
    // Without a picture the division below would be by zero.
    if (picture.isEmpty())
        return;
    const double factor = std::min(frame.width() / picture.width(), frame.height() / picture.height());
    m_pZoomSlider->setValueSnapped(int(factor * 99));
    showMiddle();
}

void HDRImagePreview::doubleClick()
{
    // Switches to and fro: actualSizeClicked unchecks the fit button, so the next double click
    // fits again.
    if (m_pFitButton->isChecked())
        actualSizeClicked();
    else
        fitToScreen();
}

void HDRImagePreview::zoomTo(int percent)
{
    zoomTo(percent, m_pScrollArea->middle());
}

// What is seen there stays there.
void HDRImagePreview::zoomTo(int percent, QPointF place)
{
    m_pZoomSlider->setValueSnapped(percent);
    m_pFitButton->setChecked(false);
    // positionAt is asked while the label still has its old size; after the resize another part of
    // the picture would lie at this place.
    resizeLabel(m_pScrollArea->positionAt(place), place);
}

void HDRImagePreview::actualSizeClicked()
{
    zoomTo(100);
}

void HDRImagePreview::zoomInClicked()
{
    // The division drops the remainder: 110 becomes 100 and then 125, and 100 becomes 125 too.
    zoomTo(m_pZoomSlider->value() / 25 * 25 + 25);
}

void HDRImagePreview::zoomOutClicked()
{
    // Taking one off first lets an exact multiple go down as well: 110 leads to 100, and 100 leads
    // to 75 through 99.
    zoomTo((m_pZoomSlider->value() - 1) / 25 * 25);
}

// By a tenth, and at least by one percent. As many steps back end where they began: the slider only shows whole
// percents, so the exact zoom is kept beside it.
void HDRImagePreview::wheelZoom(int direction, QPointF place)
{
    if (m_pLabel->pixmap().isNull())
        return;
    const int shown = m_pZoomSlider->value();
    // If the slider shows something else than the rounded wheel zoom, the zoom was changed in
    // another way since, and the wheel starts from what is shown. From 125 one step up is 137.5,
    // shown as 138; a step down from the kept 137.5 is exactly 125 again.
    const double percent = qRound(m_fWheelPercent) == shown ? m_fWheelPercent : shown;
    // Below 10 % a tenth is less than one percent and might not move the slider, so a whole
    // percent is taken.
    m_fWheelPercent = direction > 0 ? std::max(percent * 1.1, percent + 1) : std::min(percent / 1.1, percent - 1);
    zoomTo(qRound(m_fWheelPercent), place);
}

// To the zoom, with this position of the picture at this place of the frame.
void HDRImagePreview::resizeLabel(QPointF position, QPointF place)
{
    const QSizeF picture = m_pLabel->pixmap().size();
    if (picture.isEmpty())
        return;
    // Takes the percentage from the slider, so callers set that first. The label is measured in
    // logical pixels: a picture 3000 wide at 50 % and a ratio of 2 becomes 750 wide.
    m_pLabel->setPictureSize(picture * (m_pZoomSlider->value() / 100.0 / devicePixelRatioF()));
    m_pScrollArea->showAt(position, place);
}

void HDRImagePreview::showMiddle()
{
    resizeLabel({0.5, 0.5}, m_pScrollArea->middle());
}

void HDRImagePreview::updateFrameColor(bool ambient)
{
    // Kept so that a new picture or theme can apply the same choice again.
    m_bAmbient = ambient;
    const QString colour = ambient ? QColor(m_AmbientColor).name() : "#STYLE_BACKGROUND";
    const QString sheet =
        applyStyleCode("QScrollArea { border: 2px inset #STYLE_BORDERCOLOR; background-color: " + colour + "; }");
    restyle(m_pScrollArea, sheet);
}

void HDRImagePreview::setAnimationInfoText(const QString& text)
{
    m_pLabel->setAnimationInfoText(text);
}

// --- Switches ---

void HDRImagePreview::resetModeButtons()
{
    setPreviewModeChecked(getProgramState()->m_bPreviewMode);
    m_pFitButton->setChecked(false);
    m_pDisplayQualityButton->setChecked(true);
    // setChecked emits no clicked signal, so the setting is passed on by hand.
    updateDisplayQuality();
    switchHeatmapOff();
    showDepthMapButton();
}

void HDRImagePreview::setPreviewModeChecked(bool on)
{
    // Keeps previewModeToggled from being emitted for a change that the user did not make. It also
    // silences the change of the icon, which is why showPreviewMode is called below.
    const QSignalBlocker silence(m_pPreviewModeButton);
    m_pPreviewModeButton->setChecked(on);
    showPreviewMode();
}

void HDRImagePreview::showPreviewMode()
{
    m_pPreviewModeButton->setIcon(themeIcon(m_pPreviewModeButton->isChecked() ? "PreviewMode" : "PreviewMode_off"));
}

void HDRImagePreview::updateDisplayQuality()
{
    MP_UI_SetDisplayQuality(m_pDisplayQualityButton->isChecked());
    m_pLabel->update();
}

void HDRImagePreview::updateShowHeatmap()
{
    const bool on = m_pDepthMapButton->isChecked();
    MP_UI_SetShowHeatmap(on);
    if (on)
        countUse("m_iLuminanceMapViewed");
    emit showHeatmapClicked();
}

// Emits no showHeatmapClicked, so a caller that needs the picture drawn anew has to see to that
// itself.
void HDRImagePreview::switchHeatmapOff()
{
    m_pDepthMapButton->setChecked(false);
    MP_UI_SetShowHeatmap(0);
}

void HDRImagePreview::showDepthMapButton()
{
    m_pDepthMapAction->setVisible(true);
}

void HDRImagePreview::hideDepthMapButton()
{
    // The heat map goes first, since without its button the user could not switch it off.
    switchHeatmapOff();
    m_pDepthMapAction->setVisible(false);
    emit depthMapButtonHidden();
}

// --- Painting weights ---

void HDRImagePreview::setBrushCursor(bool on, const QCursor& cursor, float size, float opacity, int red, int green,
                                     int blue)
{
    m_pScrollArea->setDrawMode(on, cursor);
    // Without a brush the outline gets fixed values, so the arguments matter only when it is on.
    if (on)
        m_pLabel->setBrushOutline(true, size, opacity, red, green, blue);
    else
        m_pLabel->setBrushOutline(false, 1, 1, 0, 0, 0);
}

float HDRImagePreview::getWeightSliderValue() const
{
    return m_pPaintControls->weightBlend();
}

float HDRImagePreview::getBrushOpacity() const
{
    return m_pPaintControls->brushOpacity();
}

float HDRImagePreview::getBrushSize() const
{
    return m_pPaintControls->brushSize();
}
