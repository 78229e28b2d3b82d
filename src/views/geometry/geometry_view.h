#pragma once

#include "ui/kit/rendered_label.h"
#include "views/geometry/geometry_set.h"

#include <bitset>
#include <optional>
#include <QPixmap>
#include <QRect>
#include <vector>

// The main window's result with the shapes of a set on it. A click near a shape's centre selects it; then it is
// dragged by its inside and resized by its handles, around the centre.
class CGeometryLabel : public GUI::CRenderedLabel
{
    Q_OBJECT

public:
    enum Display { ShowNone, ShowSingle, ShowAll }; // whose opacity lights the picture; single: hovered, selected

    CGeometryLabel(GeometrySet& shapes, QWidget* parent);

    void setPictureSize(QSize size); // of the result; one of another size isn't shown
    void pictureChanged() { m_Rendered.reset(); }
    // Brings the view up to date. It renders the picture only when that would look different.
    void showState(bool showsMarkers, Display display, float strength);

    void forgetPointer(); // the shapes have changed under it
    void endDrag();       // as if the button were released
    void moveSelected(QPoint pixels);
    void animate(double milliseconds); // the centres of idle shapes pulse, to be found on any ground

    QPoint centreOf(const CGeometry& shape) const; // at the edge, to be taken, when a crop has cut it off
    QRect frameOf(const CGeometry& shape) const;   // cut at the picture's edges

signals:
    void SigUpdate();         // the pointer has changed something
    void SigUpdateGeometry(); // a drag has ended

protected:
    void paintEvent(QPaintEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void leaveEvent(QEvent* event) override;

private:
    struct Handle
    {
        int edges; // of FrameEdge
        QPoint position;
    };
    struct Lighting
    {
        std::optional<GeometryValues> shapes; // none: the plain picture
        float strength = 0;
        bool operator==(const Lighting&) const = default;
    };
    enum Drag { NoDrag, Moving, Resizing };

    void render(const Lighting& lighting);
    bool isActive(int slot) const { return m_Hovered[size_t(slot)] || slot == m_Shapes.selectedIndex(); }
    void paintFrame(QPainter& painter, const CGeometry& shape, bool isSelected) const;
    void paintCentre(QPainter& painter, const CGeometry& shape, bool pulses) const;

    std::vector<Handle> handlesOf(const CGeometry& shape) const;   // those that have room
    Handle handleNear(const CGeometry& shape, QPoint point) const; // without edges: none
    bool hover(QPoint point);                                      // true: something else is hovered now

    QPoint placeOf(const CGeometry& shape) const; // its true centre, perhaps beside the picture
    QPoint gripOf(const CGeometry& shape) const; // what is moved: the marker when nothing else is seen of the shape
    QPoint nearestPixel(QPoint place) const;
    void setCentre(CGeometry& shape, QPoint centre) const;
    void resize(CGeometry& shape, QPoint handle) const;

    GeometrySet& m_Shapes;
    QSize m_PictureSize;
    QRect m_Area;                       // where the picture lies; its right and bottom are the fraction 1
    std::optional<Lighting> m_Rendered; // what the pixmap shows
    bool m_bShowsMarkers = false;
    float m_fPhase = 0; // of the pulse, 0..1

    std::bitset<GeometrySet::slotCount> m_Hovered;
    Handle m_Handle{}; // of the selected shape: hovered or dragged
    Drag m_Drag = NoDrag;
    QPoint m_GrabOffset; // from the centre or the handle to the pointer
};
