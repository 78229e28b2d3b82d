#pragma once

#include "ui/kit/image_label.h"

#include <QPixmap>

// The whole picture in small, with a frame around the part that the large view shows. The user drags it elsewhere.
class CStencilPainterRadarLabel : public GUI::CBaseLabel
{
    Q_OBJECT

public:
    explicit CStencilPainterRadarLabel(QWidget* parent);

    void setPicture(const QPixmap& picture); // keeps a small copy
    void setVisiblePart(const QRectF& fractions);

signals:
    void SigSetZoomCenter(QPointF position);
    void SigWheel(int angle);

protected:
    void paintEvent(QPaintEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void wheelEvent(QWheelEvent* event) override;

private:
    QPixmap m_Picture;
    QRectF m_Place; // where it is drawn
    QRectF m_VisiblePart;
};
