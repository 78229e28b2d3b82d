#pragma once

#include <QLabel>

class QPainter;

namespace GUI {

// Base of the image views that draw on a label: a border in the colours of the style, and positions from 0 to 1.
class CBaseLabel : public QLabel
{
    Q_OBJECT
public:
    explicit CBaseLabel(QWidget* parent);

    void setBorderWidth(float w);
    void paintBorder(QPainter* painter) const;
    QColor backgroundColor() const;

    QRectF pixmapRect() const;          // size of the pixmap; empty without one
    QRectF innerRect() const;           // the contents without the border; empty when nothing is left
    QPointF toRelative(QPoint p) const; // 0 to 1 over the contents

private:
    float m_fBorderWidth = 0;
};

} // namespace GUI
