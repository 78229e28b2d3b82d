/*
 * Shows either the developed pixels it keeps or the photo's own preview, and turns mouse input
 * into zooming, panning, comparing and picking a colour. New pixels arrive through showDeveloped;
 * showPicture then decides which of the two pictures goes on screen and announces it. The pipette
 * borrows the shared input block, so that clicks outside the view switch it off again. A
 * comparison begins only while neither a pan nor the pipette is active.
 */
#include "raw/image_view.h"

#include "raw/input_block.h"
#include "ui/kit/cursor_set.h"
#include "ui/kit/interpolation.h"
#include "ui/kit/marker_drawing.h"
#include "ui/kit/ranged_values.h"

#include <algorithm>
#include <QApplication>
#include <QMouseEvent>
#include <QPainter>
#include <utility>

CRawModuleImage::CRawModuleImage(InputBlock& input, QWidget* parent)
    : CZoomView(parent), RawPreview(static_cast<QWidget&>(*this)), m_Input(input)
{
    connect(&input, &InputBlock::pressedElsewhere, this, [this] { setPipette(false); });
}

// --- The picture ---

void CRawModuleImage::clear()
{
    // Comes first, so that the input block and its cursor are given back before the picture is
    // taken away.
    setPipette(false);
    setPhoto(nullptr);
    m_pDeveloped.reset();
    m_bComparing = false;
    setPicture({});
    resetView();
    emit pictureShown({});
    emit zoomChanged();
}

QSize CRawModuleImage::developedSize() const
{
    // Needs a photo; the calculation asks just those labels that have one.
    return {photo()->m_iPreviewWidth, photo()->m_iPreviewHeight};
}

// Null pixels mean that the development failed; showPicture then falls back to the photo's
// preview. While the right button is held, the result is kept but appears on release.
void CRawModuleImage::showDeveloped(PixelBuffer pixels, QSize size)
{
    m_pDeveloped = std::move(pixels);
    m_DevelopedSize = size;
    showPicture(!m_bComparing);
}

void CRawModuleImage::showPicture(bool developed)
{
    const PictureView result = {m_pDeveloped.get(), m_DevelopedSize.width(), m_DevelopedSize.height()};
    const PictureView picture = developed && m_pDeveloped ? result : photo()->preview();
    setPicture(toPixmap(picture));
    emit pictureShown(picture);
}

// --- The mouse ---

void CRawModuleImage::zoomByUser(int direction, std::optional<QPointF> pointer)
{
    // Without a zoom step there is no zoomChanged either.
    if (isPanning() || m_bPipette)
        return;
    zoomStep(direction, pointer);
    emit zoomChanged();
}

void CRawModuleImage::wheelEvent(QWheelEvent* event)
{
    if (const int turn = event->angleDelta().y())
        zoomByUser(turn, event->position());
}

void CRawModuleImage::mousePressEvent(QMouseEvent* event)
{
    // Fractions of the picture, 0 to 1 on both axes, and not pixels.
    const QPointF position = mapLabelPointToImage(event->position());
    if (event->button() == Qt::LeftButton && isInUnitSquare(position)) {
        if (m_bPipette)
            pick(position);
        else
            beginPan(event->position());
    } else if (event->button() == Qt::RightButton && photo() && !m_bPipette && !isPanning()) {
        m_bComparing = true;
        showPicture(false);
    }
}

void CRawModuleImage::mouseMoveEvent(QMouseEvent* event)
{
    panTo(event->position());
    showPipetteCursor(isInUnitSquare(mapLabelPointToImage(event->position())));
}

void CRawModuleImage::mouseReleaseEvent(QMouseEvent* event)
{
    endPan();
    // The exchange ends the comparison in any case. If a development is still due, the photo stays
    // until showDeveloped replaces it, which saves showing an outdated result.
    if (event->button() == Qt::RightButton && std::exchange(m_bComparing, false) && !isPending())
        showPicture(true);
}

// From the whole picture to its pixels, and back.
void CRawModuleImage::mouseDoubleClickEvent(QMouseEvent* event)
{
    if (event->button() != Qt::LeftButton)
        return mousePressEvent(event); // whoever compares clicks fast
    const QPointF position = mapLabelPointToImage(event->position());
    if (nearlyEqual(zoom(), 1) && isInUnitSquare(position))
        zoomToPixelScale(position, 1);
    else
        setZoom(1);
    emit zoomChanged();
}

void CRawModuleImage::leaveEvent(QEvent*)
{
    showPipetteCursor(false);
}

// --- The pipette ---

void CRawModuleImage::setPipette(bool on)
{
    if (on == m_bPipette)
        return;
    // As the state differs, the pipette is on here, so the block that ends is its own and not that
    // of a running development.
    if (!on)
        m_Input.end();
    // The block is requested last, since a pan in progress must not leave it switched on. If it is
    // refused, the signal reports false.
    m_bPipette = on && !isPanning() && m_Input.begin(this);
    emit pipetteChanged(m_bPipette);
}

void CRawModuleImage::showPipetteCursor(bool overPicture)
{
    if (!m_bPipette)
        return;
    // An override cursor exists here, because begin() has set one for the pipette. Its shape tells
    // which cursor is shown, so it changes just at the picture's edge.
    const bool showsPipette = QApplication::overrideCursor()->shape() != Qt::ForbiddenCursor;
    if (overPicture != showsPipette)
        QApplication::changeOverrideCursor(overPicture ? toolCursor(ToolCursor::Pipette) : Qt::ForbiddenCursor);
}

void CRawModuleImage::pick(QPointF position)
{
    // Reads the picture on screen: x = 0.25 in a width of 800 gives column 200.
    const QImage shown = picture().toImage();
    const QColor colour = shown.pixelColor(int(position.x() * shown.width()), int(position.y() * shown.height()));
    // Ends before the signal, so that a receiver finds the input free for a new development.
    setPipette(false);
    emit colourPicked(colour);
}

// --- Painting ---

void CRawModuleImage::setGrid(bool on, float size)
{
    m_bGrid = on;
    m_fGridSize = size;
    update();
}

void CRawModuleImage::paintEvent(QPaintEvent*)
{
    QPainter painter(this);
    paintPicture(painter);
    if (m_bGrid)
        paintGrid(painter);
    constexpr int radius = 40;
    if (paintSpinner(painter, radius, 5) && isRunning())
        paintProgress(painter, radius - 10);
}

// One of its squares lies in the middle.
void CRawModuleImage::paintGrid(QPainter& painter) const
{
    const QRect area = contentsRect();
    const int side = std::min(area.width(), area.height());
    // For a side of 600, size 0 gives 12 pixels and size 1 gives 120. The lower bound of 3 keeps
    // the remainders below from dividing by zero in a tiny view.
    const int spacing = lerpInt(std::max(3, side / 50), std::max(3, side / 5), m_fGridSize);
    painter.save();
    painter.setClipRect(innerRect());
    painter.setOpacity(0.5);
    painter.setPen(Qt::white);
    // With the centre at 300 and a spacing of 12, the lines start at 306 % 12 = 6 and pass 294 and
    // 306, so the centre lies halfway between two.
    for (int x = (area.center().x() + spacing / 2) % spacing; x <= area.right(); x += spacing)
        drawShadowedLine(&painter, {x, area.top(), x, area.bottom()}, 1);
    for (int y = (area.center().y() + spacing / 2) % spacing; y <= area.bottom(); y += spacing)
        drawShadowedLine(&painter, {area.left(), y, area.right(), y}, 1);
    painter.restore();
}
