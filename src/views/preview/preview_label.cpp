/*
 * Draws the main picture at its zoomed size with notices and the brush over it, and turns mouse
 * events into signals about pixels, strokes and zoom. The label has whole pixels while
 * m_PictureSize keeps the exact size; painting and pixelAt go by the exact one. In draw mode,
 * press and move extend m_Stroke, and the release emits and empties it. Press, move and release
 * also go on to QLabel, and from there up to the frame, which drags the picture.
 */
#include "views/preview/preview_label.h"

#include "core/settings.h"
#include "fusion/weights/brush_cursor.h"
#include "fusion/weights/weight_brush.h"
#include "model/series/exposure_series.h"
#include "ui/kit/display_pixels.h"
#include "ui/kit/input_capture.h"
#include "ui/program_state.h"
#include "views/preview/preview_frame.h"
#include "views/preview/preview_overlays.h"

#include <algorithm>
#include <cmath>
#include <QGuiApplication>
#include <QMouseEvent>
#include <QPainter>

static bool isPickingColour()
{
    return QGuiApplication::overrideCursor() && g_iPositionPickerMode == PicksColour;
}

PreviewLabel::PreviewLabel(PreviewFrame* frame) : QLabel(frame), m_pScrollArea(frame)
{
    // Without tracking, Qt sends moves only while a button is held, but the pixel signals, the
    // loupe and the brush outline follow a hovering mouse too.
    setMouseTracking(true);
    connect(&CGlobalState::instance(), &CGlobalState::ended, &m_Loupe, &QWidget::hide);
}

void PreviewLabel::setPictureSize(QSizeF size)
{
    m_PictureSize = size;
    // Cuts off the fraction: 1500.6 gives a label of 1500. As resize does nothing when the whole
    // size stays the same, update() makes sure that a changed fraction is painted.
    resize(int(size.width()), int(size.height()));
    update();
}

QRect PreviewLabel::visibleArea() const
{
    const QWidget* const viewport = m_pScrollArea->viewport();
    // The viewport's corner in label coordinates is negative where a small picture leaves a gap;
    // the intersection then leaves just the label.
    return rect() & QRect(mapFrom(viewport, QPoint()), viewport->size());
}

// --- Painting ---

void PreviewLabel::showPicture(const QPixmap& picture)
{
    m_Picture = picture;
    // Must come before pixelAt, which reads pixmap(). The loupe is refreshed here because a new
    // picture under a resting mouse brings no move event.
    setPixmap(picture);
    if (!m_Loupe.isVisible())
        return;
    const QPoint mouse = QCursor::pos();
    if (const std::optional<QPoint> pixel = pixelAt(mapFromGlobal(mouse)))
        m_Loupe.showAround(picture, *pixel, mouse);
}

void PreviewLabel::paintEvent(QPaintEvent*)
{
    const QPixmap picture = pixmap();
    if (picture.isNull())
        return;
    QPainter painter(this);
    painter.setRenderHint(QPainter::SmoothPixmapTransform, MP_UI_GetDisplayQuality() == 1);
    painter.setCompositionMode(QPainter::CompositionMode_Source);
    // Asks for the width in device pixels: 1500 at a ratio of 1.5 is 2250.
    const QPixmap& scaled = m_Picture.forWidth(m_PictureSize.width() * devicePixelRatioF());
    painter.drawPixmap(QRectF({}, m_PictureSize), scaled, scaled.rect());
    // The overlays need blending again: in Source mode the half-transparent shade of the overview
    // would replace the picture instead of darkening it.
    painter.setCompositionMode(QPainter::CompositionMode_SourceOver);

    const QSize frame = m_pScrollArea->size();
    if (m_pScrollArea->isPressed() && (width() > frame.width() || height() > frame.height()))
        drawOverview(painter, picture, size(), {mapFrom(m_pScrollArea, QPoint()), frame});
    if (MP_UI_GetAnimationRunning())
        drawAnimationNotice(painter);
    else
        m_iFilmOffset = 0;
    if (MP_UI_GetTypeBrowserActive())
        drawThumbnailNotice(painter);
    if (m_bDrawMode)
        drawBrush(painter);
}

// The film crawls by one pixel with each picture.
void PreviewLabel::drawAnimationNotice(QPainter& painter)
{
    drawFilmEdges(painter, size(), m_iFilmOffset++);
    drawNotice(painter, visibleArea(), m_AnimationInfoText, tr("Leertaste zum stoppen"));
}

void PreviewLabel::drawThumbnailNotice(QPainter& painter) const
{
    const float progress = std::clamp(MP_UI_GetTypeBrowserProgress(), 0.0f, 1.0f);
    // The clamped progress keeps this within 0..10, so repeated() gets no negative count. 0.47
    // gives 4 dots on either side and 47 percent.
    const int dots = int(progress * 10);
    drawNotice(painter, visibleArea(),
               tr("Vorschaubilder werden erzeugt") + QString(" ... %1").arg(double(progress * 100), 3, 'f', 0) +
                   shownPercents(),
               QString(". ").repeated(dots) + tr("Bitte einen Moment Geduld") + QString(" .").repeated(dots));
}

// --- The brush ---

void PreviewLabel::setBrushOutline(bool on, float size, float opacity, int red, int green, int blue)
{
    m_bDrawMode = on;
    m_fBrushSize = size;
    m_fBrushOpacity = opacity;
    m_BrushColour = QColor(red, green, blue);
    m_Stroke = {};
    repaint();
}

float PreviewLabel::brushDiameter() const
{
    // With photos of 6000x4000 and a size of 0.5 this is 6000 * 0.05 * 0.5 = 150 pixels, whatever
    // the zoom.
    return g_pExposureSeries
               ? float(std::max(g_pExposureSeries->m_iWidth, g_pExposureSeries->m_iHeight)) * 0.05f * m_fBrushSize
               : 0;
}

float PreviewLabel::shownDiameter() const
{
    // 150 pixels on photos 6000 wide, shown 1500 wide, become 37.5. Callers check
    // g_pExposureSeries first, as it is dereferenced here.
    return brushDiameter() * float(m_PictureSize.width()) / float(g_pExposureSeries->m_iWidth);
}

void PreviewLabel::drawBrush(QPainter& painter)
{
    constexpr int size = 129;
    const uint32_t* const pixels = MP_UI_calcBrushCursor(size, size, m_BrushColour.red(), m_BrushColour.green(),
                                                         m_BrushColour.blue(), m_fBrushOpacity);
    if (!pixels || !g_pExposureSeries)
        return;
    const BrushDab dab = {imageOver(pixels, {size, size}, QImage::Format_ARGB32), int(shownDiameter()),
                          MP_UI_GetDeGhostPanorama() == 1 ? width() : 0};
    if (!m_Stroke.isEmpty())
        m_Stroke.draw(painter, dab, *this, visibleArea());
    else if (!m_bPointerHasLeft)
        for (int i = 0; i < 3; ++i) // a single dab is hard to see
            dab.draw(painter, mapFromGlobal(QCursor::pos()));
}

void PreviewLabel::addToStroke(const QMouseEvent* event)
{
    // buttons() tells what is held, so this works for moves as well, where button() names none.
    if (event->buttons() & Qt::LeftButton && g_pExposureSeries)
        m_Stroke.extendTo(event->position(), shownDiameter());
    m_bPointerHasLeft = false;
    repaint();
}

// --- Mouse ---

void PreviewLabel::mousePressEvent(QMouseEvent* event)
{
    if (m_bDrawMode)
        addToStroke(event);
    QLabel::mousePressEvent(event);
}

void PreviewLabel::mouseReleaseEvent(QMouseEvent* event)
{
    if (m_bDrawMode) {
        // The dabs are label positions but the diameter is in photo pixels, so the receiver has to
        // convert the dabs by itself.
        if (!m_Stroke.isEmpty() && g_pExposureSeries)
            emit drawEnded(m_Stroke.dabs(), brushDiameter(), m_fBrushOpacity);
        m_Stroke = {};
        repaint();
    }
    QLabel::mouseReleaseEvent(event);
}

std::optional<QPoint> PreviewLabel::pixelAt(QPointF place) const
{
    const QSize size = pixmap().size();
    if (size.isEmpty() || m_PictureSize.isEmpty())
        return {};
    // One scale serves both axes, so the shown size has to keep the pixmap's proportions. A pixmap
    // 3000 wide shown at 1500 gives 2: x = 700.4 becomes pixel 1400, and x = 1500 is clamped to
    // 2999.
    const double scale = size.width() / m_PictureSize.width();
    return QPoint(std::clamp(int(place.x() * scale), 0, size.width() - 1),
                  std::clamp(int(place.y() * scale), 0, size.height() - 1));
}

void PreviewLabel::tellPointer(QPoint pixel)
{
    const QSize size = pixmap().size();
    emit pointerMoved((float(pixel.x()) + 0.5f) / float(size.width()),
                      (float(pixel.y()) + 0.5f) / float(size.height()));
}

void PreviewLabel::mouseMoveEvent(QMouseEvent* event)
{
    if (const std::optional<QPoint> pixel = pixelAt(event->position())) {
        // Cutting out one pixel first spares converting the whole pixmap to an image with each
        // move.
        emit moveSignal(*pixel, pixmap().copy(QRect(*pixel, QSize(1, 1))).toImage().pixel(0, 0));
        tellPointer(*pixel);
        if (m_bDrawMode)
            addToStroke(event);
        else if (isPickingColour())
            m_Loupe.showAround(pixmap(), *pixel, event->globalPosition().toPoint());
        else
            m_Loupe.hide();
    }
    QLabel::mouseMoveEvent(event);
}

// The wheel never scrolls.
void PreviewLabel::wheelEvent(QWheelEvent* event)
{
    event->accept();
    // The dabs are kept in label coordinates; a zoom during the stroke would shift them against
    // the picture.
    if (isPainting())
        return;
    const int notches = m_Wheel.after(event->angleDelta().y());
    // Taken before the loop, since zooming may move the label; each notch then refers to the same
    // place in the frame.
    const QPointF place = mapToParent(event->position());
    for (int i = 0; i < std::abs(notches); ++i)
        emit wheelZoom(notches > 0 ? 1 : -1, place);
    // event->position() belongs to the label as it lay before the zoom, so the global position is
    // mapped anew.
    if (const std::optional<QPoint> pixel =
            pixelAt(mapFromGlobal(event->globalPosition()))) // the picture has moved
        tellPointer(*pixel);
}

void PreviewLabel::enterEvent(QEnterEvent* event)
{
    QLabel::enterEvent(event);
    if (!m_bDrawMode)
        m_Loupe.setVisible(isPickingColour());
}

void PreviewLabel::leaveEvent(QEvent* event)
{
    QLabel::leaveEvent(event);
    emit leaveSignal();
    // Stops drawBrush from showing a dab at the pointer; addToStroke resets it on the next move or
    // press in draw mode.
    m_bPointerHasLeft = true;
    if (m_bDrawMode)
        update();
    else
        m_Loupe.hide();
}
