#pragma once

// Where the tiles of the variant browser lie. The grid fills the view; the user zooms into it and pushes it about,
// and it glides after. Each tile grows in from the middle of its cell.

#include <QRect>
#include <vector>

class VariantGrid
{
public:
    VariantGrid() = default;
    VariantGrid(QSize view, std::vector<QSize> pictures); // an empty size leaves its cell empty

    struct Camera
    {
        float zoom = 1;           // 1 shows all cells
        QPointF centre{0.5, 0.5}; // where the grid's middle stands, as a share of the view at zoom 1
    };
    Camera now, target;

    int columns() const { return m_iColumns; }
    int rows() const { return m_iRows; }
    float maxZoom() const { return m_fMaxZoom; } // shows a picture in its own size

    void zoomBy(float step, QPointF from = {}); // what lies there stays there: a share of the view, from its middle
    void moveBy(QPointF share);
    void advance(float milliseconds); // by one frame

    bool hasPicture(int cell) const;
    QRect cellRect(int cell, QSize size) const; // around the cell's middle
    QRect tile(int cell) const;                 // of a cell with a picture
    int tileAt(QPoint place) const;             // -1: none

private:
    float fit(QSize picture) const; // the scale that leaves a small gap in the cell

    QSize m_View;
    std::vector<QSize> m_Pictures;
    std::vector<float> m_Growth;
    int m_iColumns = 3, m_iRows = 2;
    float m_fMaxZoom = 1;
};
