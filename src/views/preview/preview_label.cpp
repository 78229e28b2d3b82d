#include "views/preview/preview_label.h"

#include "core/pictures/display_rendering.h"
#include "core/settings.h"
#include "fusion/weights/weight_brush.h"
#include "model/series/exposure_series.h"
#include "ui/kit/display_pixels.h"
#include "ui/kit/input_capture.h"
#include "views/preview/preview_frame.h"

#include <algorithm>
#include <cmath>
#include <QGuiApplication>
#include <QLineF>
#include <QMouseEvent>
#include <QPainter>

constexpr int loupePixels = 7, loupeCell = 15;

PreviewLabel::PreviewLabel(PreviewFrame* frame) : QLabel(frame), m_pScrollArea(frame)
{
    setMouseTracking(true);
    m_Stroke.reserve(1000);
    m_Loupe.setWindowFlags(Qt::SplashScreen | Qt::WindowStaysOnTopHint);
    m_Loupe.setFixedSize(loupePixels * loupeCell, loupePixels * loupeCell);
}

void PreviewLabel::setPictureSize(QSizeF size)
{
    m_PictureSize = size;
    resize(int(size.width()), int(size.height()));
    update();
}

QRect PreviewLabel::visibleArea() const
{
    const QWidget* const viewport = m_pScrollArea->viewport();
    return rect() & QRect(mapFrom(viewport, QPoint()), viewport->size());
}

// --- Painting ---

void PreviewLabel::paintEvent(QPaintEvent*)
{
    const QPixmap picture = pixmap();
    if (picture.isNull())
        return;
    QPainter painter(this);
    painter.setRenderHint(QPainter::SmoothPixmapTransform, MP_UI_GetDisplayQuality() == 1);
    painter.setCompositionMode(QPainter::CompositionMode_Source);
    painter.drawPixmap(QRectF({}, m_PictureSize), picture, picture.rect());
    painter.setCompositionMode(QPainter::CompositionMode_SourceOver);

    const QSize frame = m_pScrollArea->size();
    if (m_pScrollArea->isPressed() && (width() > frame.width() || height() > frame.height()))
        drawOverview(painter, picture);
    if (MP_UI_GetAnimationRunning())
        drawAnimationNotice(painter);
    else
        m_iFilmOffset = 0;
    if (MP_UI_GetTypeBrowserActive())
        drawThumbnailNotice(painter);
    if (m_bDrawMode)
        drawBrush(painter);
}

// The whole picture, small and darkened but for the part that the frame shows.
void PreviewLabel::drawOverview(QPainter& painter, const QPixmap& picture) const
{
    const QSize frame = m_pScrollArea->size();
    const QSize most(std::min(int(frame.width() * 0.35f), picture.width()),
                     std::min(int(frame.height() * 0.35f), picture.height()));
    const QSize size = picture.size().scaled(most, Qt::KeepAspectRatio).expandedTo({1, 1});
    const QPixmap overview = picture.scaled(size * 2).scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);

    QPoint corner = mapFrom(m_pScrollArea, QPoint(20, frame.height() - size.height() - 20));
    corner.setX(corner.x() < 0 ? 20 : corner.x());
    corner.setY(std::min(corner.y(), height() - size.height() - 20));
    const QRect place(corner, size);
    painter.drawPixmap(place, overview);
    painter.fillRect(place, QColor(0, 0, 0, 128));
    painter.setPen(QPen(QColor(31, 31, 31), 1, Qt::SolidLine, Qt::FlatCap, Qt::MiterJoin));
    painter.drawRect(place.adjusted(-1, -1, 0, 0));

    const auto toOverview = [&](QPoint onLabel) {
        return QPoint(std::clamp(onLabel.x(), 0, width()) * size.width() / width(),
                      std::clamp(onLabel.y(), 0, height()) * size.height() / height());
    };
    const QRect visible(toOverview(mapFrom(m_pScrollArea, QPoint())),
                        toOverview(mapFrom(m_pScrollArea, QPoint(frame.width(), frame.height()))) - QPoint(1, 1));
    painter.drawPixmap(visible.translated(corner), overview, visible);
    painter.setPen(QPen(QColor(224, 224, 255), 2, Qt::SolidLine, Qt::FlatCap, Qt::MiterJoin));
    painter.drawRect(visible.translated(corner));
}

// Film crawls along the upper and the lower edge, one pixel with each picture.
void PreviewLabel::drawAnimationNotice(QPainter& painter)
{
    const QPixmap film(":/images/Filmstreifen.png");
    const QPoint offset(m_iFilmOffset++ % film.width(), 0);
    painter.drawTiledPixmap(QRect(0, 0, width(), film.height()), film, offset);
    painter.drawTiledPixmap(QRect(0, height() - film.height(), width(), film.height()), film, offset);
    drawNotice(painter, m_AnimationInfoText, tr("Leertaste zum stoppen"));
}

void PreviewLabel::drawThumbnailNotice(QPainter& painter) const
{
    const float progress = std::clamp(MP_UI_GetTypeBrowserProgress(), 0.0f, 1.0f);
    const int dots = int(progress * 10);
    drawNotice(painter,
               tr("Vorschaubilder werden erzeugt") + QString(" ... %1%").arg(double(progress * 100), 3, 'f', 0),
               QString(". ").repeated(dots) + tr("Bitte einen Moment Geduld") + QString(" .").repeated(dots));
}

// Two lines with a shadow, at the top of what is seen of the picture.
void PreviewLabel::drawNotice(QPainter& painter, const QString& text, const QString& hint) const
{
    const QRect area = visibleArea();
    const QRect line(area.left(), area.top() + 30, area.width(), 30);
    const auto write = [&](const QRect& place, int points, QColor colour, const QString& words) {
        painter.setFont(QFont("Arial", points));
        painter.setPen(Qt::black);
        painter.drawText(place, Qt::AlignCenter | Qt::TextDontClip, words);
        painter.setPen(colour);
        painter.drawText(place.translated(-2, -2), Qt::AlignCenter | Qt::TextDontClip, words);
    };
    write(line, 18, Qt::white, text);
    write(line.translated(0, 21), 12, QColor(255, 255, 192), hint);
}

// --- The brush ---

void PreviewLabel::setBrushOutline(bool on, float size, float opacity, int red, int green, int blue)
{
    m_bDrawMode = on;
    m_fBrushSize = size;
    m_fBrushOpacity = opacity;
    m_BrushColour = QColor(red, green, blue);
    m_Stroke.clear();
    m_StrokeLayer = {};
    repaint();
}

float PreviewLabel::brushDiameter() const
{
    return g_pExposureSeries
               ? float(std::max(g_pExposureSeries->m_iWidth, g_pExposureSeries->m_iHeight)) * 0.05f * m_fBrushSize
               : 0;
}

float PreviewLabel::shownDiameter() const
{
    return brushDiameter() * float(m_PictureSize.width()) / float(g_pExposureSeries->m_iWidth);
}

void PreviewLabel::drawBrush(QPainter& painter)
{
    constexpr int size = 129;
    const uint32_t* const pixels = MP_UI_calcBrushCursor(size, size, m_BrushColour.red(), m_BrushColour.green(),
                                                         m_BrushColour.blue(), m_fBrushOpacity);
    if (!pixels || !g_pExposureSeries)
        return;
    const QImage brush(reinterpret_cast<const uchar*>(pixels), size, size, QImage::Format_ARGB32);
    if (m_Stroke.isEmpty()) {
        for (int i = 0; i < 3 && !m_bPointerHasLeft; ++i) // a single dab is hard to see
            stamp(painter, brush, mapFromGlobal(QCursor::pos()));
        return;
    }
    extendStrokeLayer(brush, devicePixelRatioF());
    painter.drawPixmap(m_StrokeLayer.area.topLeft(), m_StrokeLayer.pixmap);
}

void PreviewLabel::extendStrokeLayer(const QImage& brush, qreal ratio)
{
    StrokeLayer& layer = m_StrokeLayer;
    const QRect area = visibleArea();
    if (layer.area != area || layer.zoom != size() || layer.pixmap.devicePixelRatio() != ratio) {
        layer = {QPixmap(area.size() * ratio), area, size(), 0};
        layer.pixmap.setDevicePixelRatio(ratio);
        layer.pixmap.fill(Qt::transparent);
    }
    QPainter painter(&layer.pixmap);
    painter.setRenderHint(QPainter::SmoothPixmapTransform);
    painter.translate(-area.topLeft());
    for (; layer.points < m_Stroke.size(); ++layer.points)
        stamp(painter, brush, m_Stroke[layer.points]);
}

void PreviewLabel::stamp(QPainter& painter, const QImage& brush, QPoint centre) const
{
    const int side = int(shownDiameter());
    const QRect place(centre - QPoint(side / 2, side / 2), QSize(side, side));
    const QRect source = brush.rect().adjusted(0, 1, 0, 0);
    painter.drawImage(place, brush, source);
    if (MP_UI_GetDeGhostPanorama() == 1) // the edges meet
        for (const int way : {-width(), width()})
            painter.drawImage(place.translated(way, 0), brush, source);
}

// The dabs lie at even distances, however fast the mouse moves and however often it tells.
void PreviewLabel::addToStroke(const QMouseEvent* event)
{
    if (event->buttons() & Qt::LeftButton && g_pExposureSeries) {
        const QPointF mouse = event->position();
        if (m_Stroke.isEmpty()) {
            m_LastDab = mouse;
            m_Stroke.append(mouse.toPoint());
        }
        // At full opacity the dabs of one pass add up to a little more than the most that a place can take.
        constexpr double shareOfRadius = 0.2;
        const double spacing = std::max(shareOfRadius * shownDiameter() / 2, 0.25);
        for (QLineF way(m_LastDab, mouse); way.length() >= spacing; way.setP1(m_LastDab)) {
            m_LastDab = way.pointAt(spacing / way.length());
            m_Stroke.append(m_LastDab.toPoint());
        }
    }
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
        if (!m_Stroke.isEmpty() && g_pExposureSeries)
            emit drawEnded({m_Stroke.begin(), m_Stroke.end()}, brushDiameter(), m_fBrushOpacity);
        m_Stroke.clear();
        m_StrokeLayer = {};
        repaint();
    }
    QLabel::mouseReleaseEvent(event);
}

std::optional<QPoint> PreviewLabel::pixelAt(QPointF place) const
{
    const QSize size = pixmap().size();
    if (size.isEmpty() || m_PictureSize.isEmpty())
        return {};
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
        emit moveSignal(*pixel, pixmap().copy(QRect(*pixel, QSize(1, 1))).toImage().pixel(0, 0));
        tellPointer(*pixel);
        if (m_bDrawMode)
            addToStroke(event);
        else if (isPickingColour())
            showLoupe(*pixel, event->globalPosition().toPoint());
        else
            m_Loupe.hide();
    }
    QLabel::mouseMoveEvent(event);
}

// The wheel never scrolls. A touchpad sends many small angles; a notch of a wheel is 120.
void PreviewLabel::wheelEvent(QWheelEvent* event)
{
    event->accept();
    if (m_bDrawMode && event->buttons() & Qt::LeftButton)
        return;
    constexpr int notch = 120;
    for (m_iWheelAngle += event->angleDelta().y(); std::abs(m_iWheelAngle) >= notch;) {
        const int direction = m_iWheelAngle > 0 ? 1 : -1;
        m_iWheelAngle -= direction * notch;
        emit wheelZoom(direction);
    }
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
    m_bPointerHasLeft = true;
    if (m_bDrawMode)
        update();
    else
        m_Loupe.hide();
}

// --- Loupe ---

bool PreviewLabel::isPickingColour() const
{
    return QGuiApplication::overrideCursor() && g_iPositionPickerMode == PicksColour;
}

void PreviewLabel::showLoupe(QPoint pixel, QPoint mouse)
{
    const QPixmap picture = pixmap();
    const auto middle = [](int place, int size) { // of a block that lies within the picture
        return std::max(std::min(place, size - 1 - loupePixels / 2), loupePixels / 2);
    };
    const QPoint centre(middle(pixel.x(), picture.width()), middle(pixel.y(), picture.height()));
    const QRect block(centre - QPoint(loupePixels / 2, loupePixels / 2), QSize(loupePixels, loupePixels));
    const QImage pixels = picture.copy(block).toImage().convertToFormat(QImage::Format_ARGB32);
    QImage enlarged(m_Loupe.size(), QImage::Format_ARGB32);
    if (pixels.size() == block.size() && !enlarged.isNull()) {
        MP_UI_renderLoupe(enlarged.width(), enlarged.height(), loupePixels, loupePixels,
                          reinterpret_cast<const uint32_t*>(pixels.constBits()), pixelsOf(enlarged));
        m_Loupe.setPixmap(QPixmap::fromImage(enlarged));
    }
    m_Loupe.move(mouse + QPoint(10, 10));
    m_Loupe.show();
}
