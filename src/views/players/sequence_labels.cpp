/*
 * Draws the two pictures of the sequence player: the current frame, blended from two neighbouring
 * photos, and a strip of the whole film with a marker. Both render into a pixmap on request, and
 * their paintEvent puts that pixmap on the screen with a border, so hovering or moving the marker
 * needs no new rendering. The frame label remembers what it last drew and skips a request for the
 * same. The strip does not move its own marker when dragged: it emits the position and waits for
 * setMarker.
 */
#include "views/players/sequence_labels.h"

#include "core/colour.h"
#include "core/drawing/fitted_views.h"
#include "core/drawing/sequence_frame.h"
#include "core/drawing/sequence_strip.h"
#include "core/params.h"
#include "model/series/exposure_series.h"
#include "ui/kit/marker_drawing.h"

#include <algorithm>
#include <QMouseEvent>
#include <QPainter>
#include <utility>
#include <vector>

static constexpr int borderWidth = 3;

// --- The frame ---

CSequenceImageLabel::CSequenceImageLabel(QSize size, QWidget* parent) : CRenderedLabel(parent)
{
    setFixedSize(size);
    setBorderWidth(borderWidth);
}

void CSequenceImageLabel::updateImage(const CExposureSeries& series, const SSequenceSettings& settings)
{
    Frame frame = {SSequencePosition::at(settings.fSequencePosRel, int(series.m_Exposures.size())),
                   settings.fWeightBlendRel};
    auto& [a, b, blend] = frame.position;
    // blend refers into frame.position, so this changes what is compared below. Without blending,
    // the positions nearer to the same photo become equal frames, and the picture is rendered once
    // for them.
    if (!settings.bImageBlend)
        blend = blend < 0.5f ? 0 : 1;
    // An empty m_Shown equals no frame, so the first request after forget is drawn.
    if (!frame.position.isPair() || frame == m_Shown)
        return;

    const PictureView source = series.m_Exposures[size_t(a)]->current();
    // The size of photo a serves for both photos of the pair.
    const QSize room = innerRect().size().toSize();
    const FittedArea area = fitArea(room.width(), room.height(), source.width, source.height);
    const auto draw = [&](uint32_t* pixels) {
        return MP_UI_renderSequenceFrame(source.width, source.height, series.getExposureBuffer(a),
                                         series.getExposureWeightMap(a), series.getExposureManualWeightMap(a),
                                         series.getExposureBuffer(b), series.getExposureWeightMap(b),
                                         series.getExposureManualWeightMap(b), area.width(), area.height(), pixels,
                                         blend, frame.tint, WeightsAsBrightness,
                                         settings.bImageBlend) == MP_SUCCESS;
    };
    if (renderPixmap({area.width(), area.height()}, draw)) {
        // Noted after success alone; a frame that failed is tried again at the next call.
        m_Shown = frame;
        m_sFileName = series.getExposureFileName(frame.position.nearerImage());
    }
}

void CSequenceImageLabel::forget()
{
    // This has to go together with the pixmap: if the frame were still noted, updateImage would
    // skip the same position and the label would stay blank.
    m_Shown.reset();
    m_sFileName.clear();
    dropPixmap();
}

void CSequenceImageLabel::OnShowFileName(bool bState)
{
    if (std::exchange(m_bShowFileName, bState) != bState)
        update();
}

void CSequenceImageLabel::paintEvent(QPaintEvent*)
{
    if (pixmap().isNull())
        return;
    QPainter painter(this);
    paintBorder(&painter);
    // The fitted picture can be smaller than the label in one direction, so it is centred.
    QRect target = pixmap().rect();
    target.moveCenter(contentsRect().center());
    painter.drawPixmap(target, pixmap());

    const QRect place = contentsRect().adjusted(16, 16, -16, -16);
    painter.setFont(QFont("Arial", 16));
    painter.setPen(Qt::white);
    drawShadowedText(&painter, place, Qt::AlignHCenter | Qt::AlignBottom, shownFileName());
}

// --- The strip ---

CSequenceTimelineLabel::CSequenceTimelineLabel(QSize size, QWidget* parent) : CRenderedLabel(parent)
{
    setFixedSize(size);
    setBorderWidth(borderWidth);
}

void CSequenceTimelineLabel::updateStrip(const CExposureSeries& series, bool blend)
{
    // A synthetic photo exists only in the size that is being worked on.
    const bool hasPreviews = std::ranges::none_of(
        series.m_Exposures, [](const auto& photo) { return photo->m_bSynthetic && !photo->m_bSyntheticInPreview; });
    // The strip is drawn with one source size, so the photos must all come from the same kind of
    // picture. A single synthetic photo without a preview makes all of them use the current one.
    const auto pictureOf = [&](const CExposure& photo) { return hasPreviews ? photo.preview() : photo.current(); };
    std::vector<const uint16_t*> frames;
    for (const auto& photo : series.m_Exposures)
        frames.push_back(pictureOf(*photo).pixels);
    // The series must not be empty here.
    const PictureView source = pictureOf(*series.m_Exposures.front());
    const QSize size = innerRect().size().toSize();
    renderPixmap(size, [&](uint32_t* pixels) {
        return MP_UI_drawSequenceStrip(source.width, source.height, size.width(), size.height(), int(frames.size()),
                                       frames.data(), pixels, blend) == MP_SUCCESS;
    });
}

void CSequenceTimelineLabel::setMarker(float position)
{
    if (std::exchange(m_fMarker, position) != position)
        update();
}

void CSequenceTimelineLabel::mousePressEvent(QMouseEvent* event)
{
    // A drag has to begin inside the border. Passing the press on as a move lets a plain click
    // jump there too.
    m_bDragging = innerRect().contains(event->position());
    mouseMoveEvent(event);
}

void CSequenceTimelineLabel::mouseMoveEvent(QMouseEvent* event)
{
    // Beyond the ends the position stays at 0 or 1. With the left edge at 3 and a width of 600, x
    // = 153 gives 0.25.
    if (m_bDragging)
        emit SigSequencePosRel(clamp01(float((event->position().x() - innerRect().left()) / innerRect().width())));
}

void CSequenceTimelineLabel::paintEvent(QPaintEvent*)
{
    if (pixmap().isNull())
        return;
    QPainter painter(this);
    paintBorder(&painter);
    const QRect strip = innerRect().toRect();
    painter.drawPixmap(strip, pixmap());
    // Position 1 would fall one pixel past the strip: left 3 and width 600 give 603, while right()
    // is 602.
    const int x = std::min(strip.left() + int(float(strip.width()) * m_fMarker), strip.right());
    painter.setPen(Qt::white);
    painter.drawLine(x, strip.top(), x, strip.bottom());
}
