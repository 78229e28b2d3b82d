/*
 * Draws a picture with a crop frame on top and turns mouse and arrow keys into changes of that
 * frame. There is no frame until showPicture() gets pixels; a crop wanted earlier waits in
 * m_NextCrop. Input handlers change m_Frame and emit SigUpdate, and the picture follows when the
 * receiver calls showPicture() again. Frame, lines and subtitle are painted over the pixmap from
 * m_Settings, which belongs to the owner, so a change there needs only update().
 */
#include "views/crop/crop_label.h"

#include "core/drawing/fitted_views.h"
#include "model/files/subtitle.h"
#include "ui/kit/line_colour.h"
#include "ui/kit/marker_drawing.h"

#include <QKeyEvent>
#include <QMouseEvent>
#include <QPainter>
#include <utility>

CCropLabel::CCropLabel(const SCropData& settings, QSize pictureArea) : CRenderedLabel(nullptr), m_Settings(settings)
{
    setFixedSize(pictureArea + 2 * QSize(margin, margin));
    setMouseTracking(true);
    setFocusPolicy(Qt::StrongFocus);
}

// Before there is a frame this answers with the waiting crop, so a crop given to resetFrame() can
// be read back before a picture is shown.
std::optional<FractionRect> CCropLabel::crop() const
{
    if (!m_Frame.isValid())
        return m_NextCrop;
    return m_Frame.isActive() ? std::optional(m_Frame.fractions()) : std::nullopt;
}

// Neither repaints nor emits. Without a frame isEditable() is false, so input is ignored until
// showPicture() builds the next one.
void CCropLabel::resetFrame(std::optional<FractionRect> next)
{
    m_Frame = {};
    m_NextCrop = next;
    m_iHovered = m_iDragged = CropFrame::NoHandle;
}

void CCropLabel::showPicture(const uint16_t* pixels, QSize picture)
{
    if (!pixels)
        return;
    const QSize view = size() - 2 * QSize(margin, margin);
    if (!m_Frame.isValid()) {
        const FittedArea area = fitArea(view.width(), view.height(), picture.width(), picture.height());
        CIntRect sides = CIntRect::covering(size());
        // The fitted area ends one past its last pixel, while the sides of the frame's picture are
        // pixels themselves. An area from 0 to 600 becomes 6 to 605 with the margin of 6.
        sides.setSides(margin + area.left, margin + area.top, margin + area.right - 1, margin + area.bottom - 1);
        m_Frame = {sides, m_Settings.aspect};
        if (const auto crop = std::exchange(m_NextCrop, {}))
            m_Frame.setFractions(*crop);
    }
    const FractionRect crop = m_Frame.fractions();
    const auto render = [&](uint32_t* shown) {
        return MP_UI_renderCropView(view.width(), view.height(), shown, picture.width(), picture.height(), pixels,
                                    crop.left, crop.top, crop.right, crop.bottom) != 0;
    };
    // The same crop is not rendered twice, so new pixels under an unchanged crop show only after
    // the pixmap was dropped. m_Rendered changes only on success, so a failed rendering is tried
    // again at the next call.
    if ((pixmap().isNull() || crop != m_Rendered) && renderPixmap(view, render))
        m_Rendered = crop;
    update();
}

// --- Painting ---

void CCropLabel::paintEvent(QPaintEvent*)
{
    QPainter painter(this);
    painter.drawPixmap(margin, margin, pixmap());
    if (!isEditable())
        return;
    const QRect kept = m_Frame.crop().toRect().adjusted(0, 0, 1, 1); // all four sides belong to it
    painter.fillRect(subtitleBox(m_Settings, kept), subtitleBoxColour);
    paintSubtitle(painter, m_Settings, kept);
    paintLines(painter);
    if (m_iDragged == CropFrame::NoHandle)
        for (const int handle : m_Frame.sizeHandles())
            drawHandle(&painter, handle, m_Frame.position(handle), handle == m_iHovered);
}

void CCropLabel::paintLines(QPainter& painter) const
{
    const CIntRect& crop = m_Frame.crop();
    painter.setPen(QPen(lineColour(), 1, Qt::DashDotLine));
    painter.drawRect(crop.toRect());
    if (m_Settings.helpLines <= 0)
        return;
    // The lines lie at this share and at its mirror image: 0.381966 gives about 0.38 and 0.62 of
    // the crop.
    const float near = std::clamp(m_Settings.helpLines, 0.1f, 0.9f);
    const CIntRect inner = crop.subRect({near, near, 1 - near, 1 - near});
    painter.setPen(QPen(Qt::lightGray, 1, Qt::DashLine));
    for (const int x : {inner.left(), inner.right()})
        drawShadowedLine(&painter, {x, crop.top(), x, crop.bottom()}, 0);
    for (const int y : {inner.top(), inner.bottom()})
        drawShadowedLine(&painter, {crop.left(), y, crop.right(), y}, 0);
}

// --- The mouse ---

void CCropLabel::hover(int handle)
{
    // Mouse tracking reports each small movement, so it repaints only when another handle is under
    // the pointer.
    if (std::exchange(m_iHovered, handle) != handle)
        update();
}

void CCropLabel::mousePressEvent(QMouseEvent* event)
{
    if (!isEditable() || event->button() != Qt::LeftButton)
        return;
    m_iDragged = m_Frame.handleAt(event->pos());
    // Keeps the frame from jumping to the pointer. Pressed at x = 103 on a handle at 100, the
    // offset is 3, and a move to 113 drags the handle to 110.
    m_DragOffset = event->pos() - m_Frame.position(m_iDragged);
    update();
}

void CCropLabel::mouseMoveEvent(QMouseEvent* event)
{
    if (!isEditable())
        return;
    if (m_iDragged != CropFrame::NoHandle) {
        m_Frame.drag(m_iDragged, event->pos() - m_DragOffset);
        emit SigUpdate();
    } else if (event->buttons() == Qt::NoButton)
        hover(m_Frame.handleAt(event->pos()));
}

void CCropLabel::mouseReleaseEvent(QMouseEvent* event)
{
    if (!isEditable() || event->button() != Qt::LeftButton)
        return;
    m_iDragged = CropFrame::NoHandle;
    // The hovered handle is not updated during a drag, so it is looked up anew here, where the
    // handles reappear.
    m_iHovered = m_Frame.handleAt(event->pos());
    update();
}

void CCropLabel::mouseDoubleClickEvent(QMouseEvent* event)
{
    if (!isEditable() || m_Frame.handleAt(event->pos()) != CropFrame::MoveHandle)
        return mousePressEvent(event); // the second of two quick drags
    // The new frame is made by showPicture() in answer to the signal: the largest one of the
    // chosen aspect.
    resetFrame();
    emit SigUpdate();
}

void CCropLabel::leaveEvent(QEvent*)
{
    m_iHovered = m_iDragged = CropFrame::NoHandle;
    update();
}

// --- The keyboard ---

// The arrows move the frame, and with Shift they size it: by a pixel, and faster while they are held.
void CCropLabel::keyPressEvent(QKeyEvent* event)
{
    const int pixels = event->isAutoRepeat() ? 10 : 1;
    const QPoint way = event->key() == Qt::Key_Left    ? QPoint(-pixels, 0)
                       : event->key() == Qt::Key_Right ? QPoint(pixels, 0)
                       : event->key() == Qt::Key_Up    ? QPoint(0, -pixels)
                       : event->key() == Qt::Key_Down  ? QPoint(0, pixels)
                                                       : QPoint();
    if (way.isNull() || !isEditable())
        return CRenderedLabel::keyPressEvent(event);
    // With Shift, right and down make the frame larger, left and up make it smaller.
    if (event->modifiers() & Qt::ShiftModifier)
        m_Frame.enlarge(way);
    else
        m_Frame.move(way);
    emit SigUpdate();
}
