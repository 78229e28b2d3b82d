#pragma once

#include <QImage>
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
    ~PreviewLabel() override;

    // The exact size of the scaled picture; the label itself has whole pixels.
    void setPictureSize(QSizeF size);

    // The size is a share of the longest brush, see brushDiameter. A stroke in progress is dropped.
    void setBrushOutline(bool on, float size, float opacity, int red, int green, int blue);

    void setNotice(const QString& text); // shown while a slider is animated

signals:
    // The positions of the mouse in the label, and the brush's diameter in pixels of the photos.
    void drawEnded(QVarLengthArray<QPoint> PointList, float fBrushSize, float fBrushOpacity);
    void moveSignal(QPoint pos, QRgb rgb); // both in the picture as it was given to the label
    void leaveSignal();
    void wheelZoom(int iDelta);

protected:
    void paintEvent(QPaintEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void wheelEvent(QWheelEvent* event) override;
    void enterEvent(QEnterEvent* event) override;
    void leaveEvent(QEvent* event) override;
};
