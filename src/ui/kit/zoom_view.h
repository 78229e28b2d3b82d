#pragma once

#include "ui/kit/image_label.h"

#include <optional>
#include <QPixmap>

namespace GUI {

// Base of the views that show one picture to be zoomed and panned. At zoom 1 the whole picture fits; enlarged, it
// never leaves a gap at an edge. "Positions" are fractions of the picture, "points" are pixels of the label.
// The geometry is always up to date, and each change of it repaints. What the mouse does is left to the heir.
class CZoomView : public CBaseLabel
{
    Q_OBJECT
public:
    explicit CZoomView(QWidget* parent);

    const QPixmap& picture() const { return m_Picture; }
    void setPicture(const QPixmap& picture); // zoom and centre stay
    void setSmooth(bool on);                 // interpolate between its pixels
    void resetView();                        // the whole picture, not panning

    // All empty without a picture or without room for one.
    QSizeF fittedSize() const;  // at zoom 1
    QRectF drawnRect() const;   // of the whole picture, in points
    QRectF visibleRect() const; // in positions

    QPointF mapLabelPointToImage(QPointF point) const; // outside 0..1 beside the picture; (-1, -1) without one
    QPointF toLabel(QPointF position) const;           // (0, 0) without a picture

    float zoom() const { return m_fZoom; }
    float maxZoom() const; // ten points for a pixel of the picture
    void setZoom(float zoom);
    // A tenth: out when negative, else in. What lies under the pointer stays there, else the middle.
    void zoomStep(int direction, std::optional<QPointF> pointer = {});
    void zoomToPixelScale(QPointF position, float pointsPerPixel);
    float zoomRelative() const; // 0 to 1, for a slider: equal ways are equal factors
    void setZoomRelative(float t);

    QPointF centre() const; // the position in the middle of the view
    void setCentre(QPointF position);

    bool isPanning() const { return m_bPanning; }
    void beginPan(QPointF point);
    void panTo(QPointF point); // the picture follows the pointer; nothing unless panning
    void endPan() { m_bPanning = false; }

protected:
    // Background, border and picture. The scaled picture is kept until picture or geometry change.
    void paintPicture(QPainter& painter);

private:
    float pixelZoom() const; // at which a pixel of the picture is one point

    QPixmap m_Picture;
    bool m_bSmooth = false;
    float m_fZoom = 1;
    QPointF m_Centre{0.5, 0.5};
    bool m_bPanning = false;
    QPointF m_PanAnchor;

    // By the last zoomStep. The edges may keep it away from its point; the next steps bring it back.
    struct
    {
        QPointF position, point;
        QRectF drawn; // since then
    } m_Held;
    QPixmap m_Scaled;     // covers the inner rectangle; null when it is out of date
    QRectF m_ScaledPlace; // the drawn rectangle for which it was made
};

} // namespace GUI

// Whether a position lies on the picture.
inline bool isInUnitSquare(QPointF p)
{
    return p.x() >= 0 && p.x() < 1 && p.y() >= 0 && p.y() < 1;
}
