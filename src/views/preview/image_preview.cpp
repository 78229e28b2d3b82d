#include "views/preview/image_preview.h"

#include "core/settings.h"
#include "fusion/weights/weight_brush.h"
#include "model/photo/exposure_pictures.h"
#include "model/series/exposure_series.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/restyling.h"
#include "ui/kit/tool_tip.h"
#include "ui/program_state.h"
#include "ui/shortcut_config.h"
#include "ui/theme.h"
#include "ui/usage_statistics.h"
#include "views/preview/preview_frame.h"
#include "views/preview/preview_label.h"

#include <QAction>
#include <QComboBox>
#include <QHBoxLayout>
#include <QPushButton>
#include <QScrollBar>
#include <QSignalBlocker>
#include <QToolBar>
#include <utility>

HDRImagePreview::HDRImagePreview(QWidget* parent, QToolBar* imageToolBar, QToolBar* paintToolBar)
    : QWidget(parent), m_pScrollArea(new PreviewFrame(this)), m_pLabel(new PreviewLabel(m_pScrollArea))
{
    auto* const layout = new QVBoxLayout(this);
    layout->setContentsMargins(2, 4, 2, 2);
    layout->setSpacing(4);
    layout->addWidget(m_pScrollArea, 1);
    layout->addWidget(buildStatusRow());
    fillImageToolBar(imageToolBar);
    fillPaintToolBar(paintToolBar);
    resetModeButtons();

    m_pScrollArea->setWidget(m_pLabel);
    connect(m_pScrollArea, &PreviewFrame::sizeUpdated, this, [this] {
        if (m_pFitButton->isChecked())
            fit();
    });
    connect(m_pScrollArea, &PreviewFrame::doubleClick, this, &HDRImagePreview::doubleClick);
    connect(m_pScrollArea, &PreviewFrame::SigSwapImage, this, &HDRImagePreview::OnSwapImage);
    connect(m_pLabel, &PreviewLabel::wheelZoom, this, &HDRImagePreview::wheelZoom);
    connect(m_pLabel, &PreviewLabel::drawEnded, this, &HDRImagePreview::drawEnded);
    connect(m_pLabel, &PreviewLabel::moveSignal, this, &HDRImagePreview::updateStatusBar);
    connect(m_pLabel, &PreviewLabel::pointerMoved, this, &HDRImagePreview::pointerMoved);
    connect(m_pLabel, &PreviewLabel::leaveSignal, this, &HDRImagePreview::clearStatusBar);

    updateFrameColor(false);
    connect(&Theme::instance(), &Theme::changed, this, [this] {
        updateFrameColor(m_bAmbient);
        updateBrushIcons();
    });
}

// --- Tool bars ---

static QWidget* transparentSpace(int width = 0) // 0: as wide as the tool bar has room
{
    auto* const space = new QWidget;
    space->setStyleSheet("QWidget { background: transparent; }");
    if (width > 0)
        space->setFixedWidth(width);
    else
        space->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    return space;
}

void HDRImagePreview::fillImageToolBar(QToolBar* bar)
{
    bar->addWidget(transparentSpace());
    m_pPreviewModeButton = iconButton("PreviewMode", tr("Vorschaumodus an/aus"), true);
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
    QAction* const line = bar->addSeparator();
    connect(m_pDepthMapAction, &QAction::visibleChanged, line,
            [this, line] { line->setVisible(m_pDepthMapAction->isVisible()); });

    QPushButton* const actualSize = iconButton("Zoom1to1", tr("Originalgröße"));
    connect(actualSize, &QPushButton::clicked, this, &HDRImagePreview::actualSizeClicked);
    bar->addWidget(actualSize);
    m_pZoomSlider = new HDRSlider(nullptr, tr("Zoomfaktor"), tr("kleiner"), tr("größer"), "%", 5, 1000,
                                  HDRSlider::automaticStep, 1, true, " ", false);
    m_pZoomSlider->setDoubleClickReset(false);
    m_pZoomSlider->setFixedWidth(220);
    m_pZoomSlider->setDefaultValue(100);
    m_pZoomSlider->resetToDefault();
    connect(m_pZoomSlider, &HDRSlider::valueUpdated, this, [this] { zoomTo(m_pZoomSlider->value()); });
    bar->addWidget(m_pZoomSlider);
    m_pFitButton = iconButton("ZoomFit2Screen", tr("passende Größe"), true);
    connect(m_pFitButton, &QPushButton::clicked, this, &HDRImagePreview::fit);
    bar->addWidget(m_pFitButton);
    bar->addSeparator();

    // The buttons that turn the series are shown on demand; a space keeps their place.
    QPushButton* const extra = iconButton("Geometrie", tr("Zusatzfunktionen ein-/ausblenden"), true);
    bar->addWidget(extra);
    QAction* const place = bar->addWidget(transparentSpace(136));
    connect(extra, &QPushButton::toggled, place, [place](bool checked) { place->setVisible(!checked); });
    const auto addTurn = [&](const char* icon, const QString& toolTip, void (HDRImagePreview::*asked)()) {
        QPushButton* const button = iconButton(icon, toolTip);
        connect(button, &QPushButton::clicked, this, asked);
        QAction* const action = bar->addWidget(button);
        action->setVisible(false);
        connect(extra, &QPushButton::toggled, action, &QAction::setVisible);
    };
    addTurn("Mirror", tr("horizontal spiegeln"), &HDRImagePreview::mirrorClicked);
    addTurn("Flip", tr("vertikal spiegeln"), &HDRImagePreview::flipClicked);
    addTurn("RotateLeft", tr("90 Grad nach links drehen"), &HDRImagePreview::rotateLeftClicked);
    addTurn("RotateRight", tr("90 Grad nach rechts drehen"), &HDRImagePreview::rotateRightClicked);
    bar->addWidget(transparentSpace());
}

void HDRImagePreview::fillPaintToolBar(QToolBar* bar)
{
    m_pBrushTypeComboBox = new QComboBox;
    m_pBrushTypeComboBox->setToolTip(::toolTip(tr("Tooltip Brushtype")));
    const auto addBrush = [this](BrushType type, const QString& name) {
        m_pBrushTypeComboBox->addItem(" " + name, type);
    };
    addBrush(BrushTypeCircle, tr("Kreis"));
    addBrush(BrushTypeSquareSoft, tr("Quadrat"));
    addBrush(BrushTypeRaute, tr("Raute"));
    addBrush(BrushTypeBlock1, tr("Rechteck"));
    addBrush(BrushTypeBlock2, tr("Rechteck"));
    addBrush(BrushTypeStab1, tr("Stab"));
    addBrush(BrushTypeStab2, tr("Stab"));
    m_pBrushTypeComboBox->insertSeparator(m_pBrushTypeComboBox->count()); // the next ones have hard edges
    addBrush(BrushTypeSquareHard, tr("Quadrat"));
    addBrush(BrushTypeDreieck1, tr("Dreieck"));
    addBrush(BrushTypeDreieck2, tr("Dreieck"));
    updateBrushIcons();
    m_pBrushTypeComboBox->setFixedHeight(30);
    m_pBrushTypeComboBox->setMaxVisibleItems(20);
    m_pBrushTypeComboBox->setSizeAdjustPolicy(QComboBox::AdjustToContents);
    connect(m_pBrushTypeComboBox, &QComboBox::currentIndexChanged, this,
            [this] { MP_UI_SetBrushType(m_pBrushTypeComboBox->currentData().toInt()); });
    bar->addWidget(m_pBrushTypeComboBox);
    bar->addSeparator();

    const auto addSlider = [&](const QString& name, const QString& toolTip, void (HDRImagePreview::*updated)(),
                               const QString& low, const QString& high, int minimum, int start, const char* colours,
                               int width) {
        auto* const slider = new HDRSlider(nullptr, name, low, high, "%", minimum, 100, HDRSlider::automaticStep, 1,
                                           false, colours, false);
        slider->setFixedWidth(width);
        slider->setToolTip(::toolTip(toolTip));
        slider->setDefaultValue(start);
        slider->resetToDefault();
        connect(slider, &HDRSlider::valueUpdated, this, updated);
        bar->addWidget(slider);
        return slider;
    };
    constexpr char darkToLight[] = "stop:0 #1f1f1f, stop:1 #dfdfdf";
    m_pBrushOpacitySlider =
        addSlider(tr("Deckkraft"), tr("tooltip m_pBrushOpacitySlider"), &HDRImagePreview::brushOpacitySliderUpdated,
                  "-", "+", 1, 50, darkToLight, 170);
    bar->addSeparator();
    bar->addAction(addBrushAction("brushSmaller", tr("Pinsel kleiner"), -1));
    m_pBrushSlider = addSlider(tr("Brushsize"), tr("tooltip m_pBrushSlider"), &HDRImagePreview::brushSliderUpdated,
                               "-", "+", 1, 50, darkToLight, 170);
    bar->addAction(addBrushAction("brushLarger", tr("Pinsel größer"), 1));
    bar->addSeparator();

    // How much of the weights is seen over the picture
    const auto setWeight = [this](float value) {
        m_pWeightSlider->setRelativeValue(value);
        emit weightSliderUpdated();
    };
    QPushButton* const zero = iconButton("MergeSliderZero", tr("m_pWeightZeroButton"));
    connect(zero, &QPushButton::clicked, this, [setWeight] { setWeight(0); });
    bar->addWidget(zero);
    m_pWeightSlider =
        addSlider(tr("Weight blending"), tr("m_pWeightSlider"), &HDRImagePreview::weightSliderUpdated, tr("zero"),
                  tr("full"), 0, 0, "stop:0 #7f7f7f, stop:0.5 #7f7fff, stop:0.75 #7fff7f, stop:1 #ff0000", 230);
    QPushButton* const full = iconButton("MergeSliderRGB", tr("m_pWeightFullButton"));
    connect(full, &QPushButton::clicked, this, [setWeight] { setWeight(1); });
    bar->addWidget(full);
    bar->addWidget(transparentSpace());
}

// Moves the slider of the brush's size by one of 33 steps.
QAction* HDRImagePreview::addBrushAction(const QString& name, const QString& text, int direction)
{
    auto* const action = programAction("PaintToolBar", name, text, this);
    connect(action, &QAction::triggered, this, [this, direction] {
        const int step = (m_pBrushSlider->maximum() - m_pBrushSlider->minimum()) / 33;
        m_pBrushSlider->setValueSnapped(m_pBrushSlider->value() + direction * step);
        emit brushSliderUpdated();
    });
    return action;
}

// Each brush as it paints, in the colour of the texts.
void HDRImagePreview::updateBrushIcons()
{
    constexpr int size = 32;
    constexpr float opaque = 8; // in the middle of soft brushes
    const QColor colour = styleColour("STYLE_TEXTCOLOR");
    for (int i = 0; i < m_pBrushTypeComboBox->count(); ++i) {
        const QVariant type = m_pBrushTypeComboBox->itemData(i);
        if (!type.isValid()) // the separator
            continue;
        const ScopedSetting brush(MP_UI_GetBrushType, MP_UI_SetBrushType, type.toInt());
        const uint32_t* const pixels =
            MP_UI_calcBrushCursor(size, size, colour.red(), colour.green(), colour.blue(), opaque);
        const QImage image(reinterpret_cast<const uchar*>(pixels), size, size, QImage::Format_ARGB32);
        m_pBrushTypeComboBox->setItemIcon(i, QPixmap::fromImage(image));
    }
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
    const bool isSameSize = pixmap.size() == m_pLabel->pixmap().size();
    m_pLabel->setPixmap(pixmap);
    m_bRefitDone = false;
    m_AmbientColor = pictureBorderColour();
    updateFrameColor(m_bAmbient);
    if (isSameSize)
        return;
    if (m_pFitButton->isChecked())
        fit();
    else
        resizeLabel(false);
}

void HDRImagePreview::clear()
{
    m_pLabel->clear();
    m_pZoomSlider->resetToDefault();
    m_pFitButton->setChecked(false);
    m_pWeightSlider->setRelativeValue(0);
    clearStatusBar();
}

void HDRImagePreview::fitToScreen()
{
    m_pFitButton->setChecked(true);
    fit();
}

void HDRImagePreview::refitIfChanged(bool refitted)
{
    if (std::exchange(m_bRefitDone, refitted) != refitted)
        fitToScreen();
}

// Slightly smaller, so that the frame stays visible.
void HDRImagePreview::fit()
{
    const QSizeF frame = QSizeF(frameSize()) * devicePixelRatioF(), picture = m_pLabel->pixmap().size();
    if (picture.isEmpty())
        return;
    const double factor = std::min(frame.width() / picture.width(), frame.height() / picture.height());
    m_pZoomSlider->setValueSnapped(int(factor * 99));
    resizeLabel(false);
}

void HDRImagePreview::doubleClick()
{
    if (m_pFitButton->isChecked())
        actualSizeClicked();
    else
        fitToScreen();
}

void HDRImagePreview::zoomTo(int percent)
{
    m_pZoomSlider->setValueSnapped(percent);
    m_pFitButton->setChecked(false);
    resizeLabel(true);
}

void HDRImagePreview::actualSizeClicked()
{
    zoomTo(100);
}

void HDRImagePreview::zoomInClicked()
{
    zoomTo(m_pZoomSlider->value() / 25 * 25 + 25);
}

void HDRImagePreview::zoomOutClicked()
{
    zoomTo((m_pZoomSlider->value() - 1) / 25 * 25);
}

void HDRImagePreview::wheelZoom(int direction)
{
    if (m_pLabel->pixmap().isNull())
        return;
    const int value = m_pZoomSlider->value();
    zoomTo(direction > 0 ? std::max(int(float(value) * 1.101f), value + 1)
                         : std::min(int(float(value) * 0.9090909f), value - 1));
}

void HDRImagePreview::resizeLabel(bool keepPlace)
{
    const QPixmap picture = m_pLabel->pixmap();
    if (picture.isNull())
        return;
    QScrollBar* const bars[] = {m_pScrollArea->horizontalScrollBar(), m_pScrollArea->verticalScrollBar()};
    double places[] = {0.5, 0.5};
    for (int i = 0; i < 2; ++i)
        if (keepPlace && bars[i]->maximum() > 0)
            places[i] = double(bars[i]->value()) / bars[i]->maximum();
    m_pLabel->setPictureSize(QSizeF(picture.size()) * (m_pZoomSlider->value() / 100.0 / devicePixelRatioF()));
    for (int i = 0; i < 2; ++i)
        bars[i]->setValue(int(bars[i]->maximum() * places[i]));
}

void HDRImagePreview::updateFrameColor(bool ambient)
{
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
    updateDisplayQuality();
    switchHeatmapOff();
    showDepthMapButton();
}

void HDRImagePreview::setPreviewModeChecked(bool on)
{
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
    switchHeatmapOff();
    m_pDepthMapAction->setVisible(false);
    emit depthMapButtonHidden();
}

// --- Painting weights ---

void HDRImagePreview::setBrushCursor(bool on, const QCursor& cursor, float size, float opacity, int red, int green,
                                     int blue)
{
    m_pScrollArea->setDrawMode(on, cursor);
    if (on)
        m_pLabel->setBrushOutline(true, size, opacity, red, green, blue);
    else
        m_pLabel->setBrushOutline(false, 1, 1, 0, 0, 0);
}

float HDRImagePreview::getWeightSliderValue() const
{
    return m_pWeightSlider->relativeValue();
}

float HDRImagePreview::getBrushOpacity() const
{
    return m_pBrushOpacitySlider->relativeValue();
}

float HDRImagePreview::getBrushSize() const
{
    return m_pBrushSlider->relativeValue();
}

// --- Status row ---

QWidget* HDRImagePreview::buildStatusRow()
{
    auto* const row = new QWidget;
    auto* const layout = new QHBoxLayout(row);
    layout->setContentsMargins(4, 0, 0, 0);
    const auto add = [&](int minimumWidth, Qt::Alignment side) {
        auto* const label = new QLabel;
        label->setTextFormat(Qt::PlainText); // file names may look like HTML
        label->setMinimumWidth(minimumWidth);
        label->setAlignment(side | Qt::AlignVCenter);
        layout->addWidget(label);
        return label;
    };
    const auto addValue = [&](const char* colour) {
        QLabel* const label = add(20, Qt::AlignRight);
        label->setFixedSize(20, 20);
        if (colour)
            label->setStyleSheet(QStringLiteral("QLabel { color: %1; }").arg(colour));
        return label;
    };
    m_pStatusFileLabel = add(20, Qt::AlignLeft);
    m_pStatusCameraLabel = add(20, Qt::AlignLeft);
    layout->addStretch(1);
    m_pStatusPositionCaption = add(20, Qt::AlignRight);
    m_pStatusPositionLabel = add(70, Qt::AlignRight);
    m_pStatusRedLabel = addValue("#ff3f3f");
    m_pStatusGreenLabel = addValue("#3fff3f");
    m_pStatusBlueLabel = addValue("#4f4fff");
    m_pStatusColorSwatch = addValue(nullptr);
    return row;
}

void HDRImagePreview::updateStatusBar(QPoint pos, QRgb rgb)
{
    CExposureSeries* const series = g_pExposureSeries;
    if (!series)
        return;
    const int width = series->m_iWidth, height = series->m_iHeight;
    QString size = QStringLiteral("%1x%2 ").arg(width).arg(height) + tr("Pixel") +
                   QStringLiteral(" (%1 ").arg(double(width) * height / 1e6, 0, 'f', 2) +
                   tr("Abkürzung Megapixel") + ")";
    QString path, camera;
    CExposure* const master = series->m_pMaster;
    if (master)
        master->getExifTags(); // reads what the camera has written
    if (master && (master->m_iISO >= 0 || !master->getModel().isEmpty())) {
        const size_t others = series->m_Exposures.size() - 1;
        path = master->getFilePath();
        size = (others > 0 ? QStringLiteral(" (+%1)").arg(others) : QString()) + " - " + size;
        if (master->m_iISO >= 0)
            camera = " - " + tr("ISO") + QStringLiteral(" %1").arg(master->m_iISO);
        if (!master->getModel().isEmpty())
            camera += " - " + master->getModel();
    }
    m_pStatusCameraLabel->setText(camera);

    const QSize picture = m_pLabel->pixmap().size();
    const auto place = [](int pixel, int pixels, int whole) { return int((pixel + 0.5) / pixels * whole); };
    m_pStatusPositionCaption->setText(tr("Position"));
    m_pStatusPositionLabel->setText(QStringLiteral("(%1,%2) -")
                                        .arg(place(pos.x(), picture.width(), width))
                                        .arg(place(pos.y(), picture.height(), height)));
    m_pStatusRedLabel->setText(QString::number(qRed(rgb)));
    m_pStatusGreenLabel->setText(QString::number(qGreen(rgb)));
    m_pStatusBlueLabel->setText(QString::number(qBlue(rgb)));
    m_pStatusColorSwatch->setStyleSheet(
        QStringLiteral("QLabel { background: %1; border: 1px solid #6f6f7f; }").arg(QColor(rgb).name()));

    // A long path shows its end in the room that the others leave.
    m_pStatusFileLabel->setText(size);
    const QWidget* const row = m_pStatusFileLabel->parentWidget();
    const int room = row->width() - row->sizeHint().width();
    m_pStatusFileLabel->setText(m_pStatusFileLabel->fontMetrics().elidedText(path, Qt::ElideLeft, room) + size);
}

void HDRImagePreview::clearStatusBar()
{
    for (QLabel* const label : {m_pStatusFileLabel, m_pStatusCameraLabel, m_pStatusPositionCaption,
                                m_pStatusPositionLabel, m_pStatusRedLabel, m_pStatusGreenLabel, m_pStatusBlueLabel})
        label->clear();
    m_pStatusColorSwatch->setStyleSheet({});
}
