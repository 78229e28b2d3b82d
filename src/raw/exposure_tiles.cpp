/*
 * Shows the photos of a series as a column of small developed pictures and reports which one is
 * selected. The series widget builds one tile for each photo that isn't synthetic; a tile reports
 * a left click, and select moves the frame and emits photoSelected. The thumbnails are also
 * RawPreview objects, handed out by labels() so that others can have them developed. Those
 * pointers are valid only until the next build or clear.
 */
#include "raw/exposure_tiles.h"

#include "model/series/exposure_series.h"
#include "ui/kit/eliding.h"
#include "ui/kit/marker_drawing.h"
#include "ui/kit/tool_tip.h"
#include "ui/theme.h"

#include <QMouseEvent>
#include <QPainter>
#include <QScrollBar>
#include <QVBoxLayout>

// --- The thumbnail ---

CRawModuleExposureLabel::CRawModuleExposureLabel(const CExposure& photo, QWidget* parent)
    : CBaseLabel(parent), RawPreview(static_cast<QWidget&>(*this))
{
    setPhoto(&photo);
    setFixedSize(160, 120);
}

void CRawModuleExposureLabel::setSelected(bool on)
{
    m_bSelected = on;
    update();
}

QSize CRawModuleExposureLabel::developedSize() const
{
    QSize size;
    fitThumbnailSize(photo()->m_iPreviewWidth, photo()->m_iPreviewHeight, &size.rwidth(), &size.rheight());
    return size;
}

void CRawModuleExposureLabel::showDeveloped(PixelBuffer pixels, QSize size)
{
    // Without developed pixels the photo's own preview stands in.
    const QPixmap picture =
        toPixmap(pixels ? PictureView{pixels.get(), size.width(), size.height()} : photo()->preview());
    // In an area of 160 x 120, a picture of 300 x 150 becomes 160 x 80, and paintEvent centres it
    // with 20 pixels above and below.
    setPixmap(picture.scaled(contentsRect().size(), Qt::KeepAspectRatio, Qt::SmoothTransformation));
}

void CRawModuleExposureLabel::paintEvent(QPaintEvent*)
{
    QPainter painter(this);
    const QRect area = contentsRect();
    painter.fillRect(area, backgroundColor());
    const QSize margins = (area.size() - pixmap().size()) / 2;
    painter.drawPixmap(margins.width(), margins.height(), pixmap());
    // Four nested rectangles make the frame: the outermost and innermost in the shadow colour, the
    // two between in the selection colour. The extra -1 is needed because drawRect puts its right
    // and bottom lines one pixel beyond the rectangle's size.
    for (int inset = 0; m_bSelected && inset < 4; ++inset) {
        painter.setPen(inset == 1 || inset == 2 ? styleColour("STYLE_SELECTCOLOR") : shadowColor);
        painter.drawRect(area.adjusted(inset, inset, -inset - 1, -inset - 1));
    }
    // Painted last, so that it lies over the picture and the frame.
    paintSpinner(painter, 24, 3);
}

// --- The tile ---

CRawModuleExposure::CRawModuleExposure(const CExposure& photo, QWidget* parent)
    : QGroupBox(parent), m_pLabel(new CRawModuleExposureLabel(photo, this))
{
    setToolTip(::toolTip(photo.m_sFileName.toHtmlEscaped()));
    setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Fixed); // the title follows the width, not the other way round
    auto* const column = new QVBoxLayout(this);
    column->setContentsMargins(8, 4, 8, 8);
    column->addWidget(m_pLabel, 0, Qt::AlignHCenter);
    if (photo.m_bMaster)
        column->addWidget(new QLabel(tr("Masterbild"), this));
}

void CRawModuleExposure::mousePressEvent(QMouseEvent* event)
{
    if (event->button() == Qt::LeftButton)
        emit pressed();
}

void CRawModuleExposure::resizeEvent(QResizeEvent* event)
{
    QGroupBox::resizeEvent(event);
    constexpr int padding = 12;
    // A group box takes a single "&" as the mark of a shortcut. It is doubled only after the name
    // is shortened, so that the width is measured on the text as it appears.
    setTitle(elideTextToWidth(m_pLabel->photo()->m_sFileName, "...", font(), width() - padding).replace('&', "&&"));
}

// --- The list ---

CRawModuleExposureSeries::CRawModuleExposureSeries(QWidget* parent) : QScrollArea(parent)
{
    setFixedWidth(210);
    setWidgetResizable(true);
    setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    verticalScrollBar()->setContextMenuPolicy(Qt::NoContextMenu);
    connect(verticalScrollBar(), &QScrollBar::valueChanged, this, &CRawModuleExposureSeries::scrolled);
}

void CRawModuleExposureSeries::build(const CExposureSeries& series)
{
    clear();
    auto* const content = new QWidget;
    auto* const column = new QVBoxLayout(content);
    column->setContentsMargins(6, 6, 6, 6);
    for (const auto& photo : series.m_Exposures) {
        if (photo->m_bSynthetic)
            continue;
        auto* const tile = m_Tiles.emplace_back(new CRawModuleExposure(*photo, content));
        connect(tile, &CRawModuleExposure::pressed, this, [this, tile] { select(tile); });
        column->addWidget(tile);
        // This emits photoSelected in the middle of the build: the later tiles don't exist yet,
        // and labels() is still incomplete for whoever reacts to the signal.
        if (photo->m_bMaster)
            select(tile);
    }
    column->addStretch();
    setWidget(content);
    setVisible(m_Tiles.size() > 1);
}

void CRawModuleExposureSeries::clear()
{
    // The pointers go first, because deleting the content deletes the tiles with it. takeWidget
    // hands ownership back, hence the delete; before the first build it returns null, which delete
    // accepts.
    m_Tiles.clear();
    m_pSelected = nullptr;
    delete takeWidget();
}

std::vector<RawPreview*> CRawModuleExposureSeries::labels() const
{
    std::vector<RawPreview*> labels;
    for (const CRawModuleExposure* const tile : m_Tiles)
        labels.push_back(tile->m_pLabel);
    return labels;
}

void CRawModuleExposureSeries::select(CRawModuleExposure* tile)
{
    // A click on the selected tile emits nothing, so the large picture isn't chosen again.
    if (tile == m_pSelected)
        return;
    if (m_pSelected)
        m_pSelected->m_pLabel->setSelected(false);
    m_pSelected = tile;
    tile->m_pLabel->setSelected(true);
    emit photoSelected(tile->m_pLabel->photo());
}

// Coming from the end, the selected tile stops near the top.
void CRawModuleExposureSeries::showEvent(QShowEvent* event)
{
    QScrollArea::showEvent(event);
    // A spontaneous event comes from the window system, as when a minimised window is restored;
    // the user's scroll position is kept then.
    if (event->spontaneous() || !m_pSelected)
        return;
    verticalScrollBar()->setValue(verticalScrollBar()->maximum());
    ensureWidgetVisible(m_pSelected, 0, 50);
}
