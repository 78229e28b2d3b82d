#pragma once

#include "ui/kit/halved_picture.h"
#include "ui/kit/wheel_notches.h"
#include "views/preview/brush_stroke.h"
#include "views/preview/loupe.h"

#include <optional>
#include <QLabel>
#include <QVarLengthArray>

class PreviewFrame;

// The picture of the main preview, scaled to the size of the label, with all that is drawn over it: an overview
// while the picture is dragged, notices, and the brush. Here the user paints, and reads and picks colours.
class PreviewLabel : public QLabel
{
    Q_OBJECT

public:
    explicit PreviewLabel(PreviewFrame* frame);

    void showPicture(const QPixmap& picture); // null: there is none

    // Resizes the label. The picture may end within its last pixel: on scaled displays 100 % is no whole number.
    void setPictureSize(QSizeF size);

    // The size is a share of a twentieth of the longer side. A stroke in progress is dropped.
    void setBrushOutline(bool on, float size, float opacity, int red, int green, int blue);

    bool isPainting() const { return !m_Stroke.isEmpty(); }

    void setAnimationInfoText(const QString& text) { m_AnimationInfoText = text; }

signals:
    // Places of the dabs on the label, and the brush's diameter in pixels of the photos.
    void drawEnded(QVarLengthArray<QPoint> PointList, float fBrushSize, float fBrushOpacity);
    void moveSignal(QPoint pos, QRgb rgb); // the pixel of the pixmap under the mouse
    void pointerMoved(float x, float y);   // the middle of that pixel, as shares of width and height
    void leaveSignal();
    void wheelZoom(int direction, QPointF place); // 1 in, -1 out; the pointer in the frame

protected:
    void paintEvent(QPaintEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void wheelEvent(QWheelEvent* event) override;
    void enterEvent(QEnterEvent* event) override;
    void leaveEvent(QEvent* event) override;

private:
    QRect visibleArea() const;
    std::optional<QPoint> pixelAt(QPointF place) const; // of the pixmap, if there is one
    void tellPointer(QPoint pixel);
    void drawAnimationNotice(QPainter& painter);
    void drawThumbnailNotice(QPainter& painter) const;

    float brushDiameter() const; // in pixels of the photos
    float shownDiameter() const; // on the label; there must be a document
    void drawBrush(QPainter& painter);
    void addToStroke(const QMouseEvent* event);

    PreviewFrame* m_pScrollArea;
    QSizeF m_PictureSize;
    HalvedPicture m_Picture;
    Loupe m_Loupe;
    WheelNotches m_Wheel;
    QString m_AnimationInfoText;
    int m_iFilmOffset = 0;

    bool m_bDrawMode = false;
    float m_fBrushSize = 1, m_fBrushOpacity = 1;
    QColor m_BrushColour;
    BrushStroke m_Stroke;
    bool m_bPointerHasLeft = false;
};
