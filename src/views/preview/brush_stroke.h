#pragma once

#include <QImage>
#include <QPixmap>
#include <QVarLengthArray>

class QPainter;
class QWidget;

// One touch of the brush as it is seen on the picture.
struct BrushDab
{
    QImage shape;
    int side;     // of the square that it fills
    int wrap = 0; // the width of a panorama, whose edges meet

    void draw(QPainter& painter, QPoint centre) const;
};

// A stroke while it is painted: a row of dabs on the label that shows the picture.
class BrushStroke
{
public:
    bool isEmpty() const { return m_Dabs.isEmpty(); }
    const QVarLengthArray<QPoint>& dabs() const { return m_Dabs; }

    // The dabs lie at even distances, however fast the mouse moves and however often it tells.
    void extendTo(QPointF mouse, float diameter);

    void draw(QPainter& painter, const BrushDab& dab, const QWidget& label, QRect seen);

private:
    QVarLengthArray<QPoint> m_Dabs;
    QPointF m_LastDab;

    // The stroke as it lies over the seen part of the label: each move of the mouse adds only its own dabs.
    struct Layer
    {
        QPixmap pixmap;
        QRect seen;
        QSize zoom;   // the size of the label
        int dabs = 0; // that are drawn
    } m_Layer;
};
