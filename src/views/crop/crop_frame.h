#pragma once

// The rectangle that the user drags over a picture, in pixels of the view. It never leaves the picture.

#include "ui/kit/frame_handles.h"
#include "ui/kit/view_rectangles.h"

#include <vector>

class CropFrame
{
public:
    static constexpr int leastSide = 40;
    enum Handle { NoHandle = 0, MoveHandle = 16 }; // all others are named by their FrameEdges

    CropFrame() = default;
    // The largest one of this aspect, in the middle of the picture. A negative aspect is free.
    CropFrame(const CIntRect& picture, float aspect);

    const CIntRect& picture() const { return m_Picture; }
    const CIntRect& crop() const { return m_Crop; }
    bool isValid() const { return m_Picture.isValid(); }
    bool isActive() const { return isValid() && m_Crop != m_Picture; } // something is cut away
    FractionRect fractions() const;
    void setFractions(const FractionRect& crop);

    std::vector<int> sizeHandles() const; // those that are there now
    QPoint position(int handle) const;
    int handleAt(QPoint point) const;
    void drag(int handle, QPoint target);

    void move(QPoint shift);
    void enlarge(QPoint pixels); // negative: smaller. The upper left corner stays as long as there is room

private:
    void placeEdges(int edges, QPoint target);
    void keepAspect(int edge, QPoint centre);

    CIntRect m_Picture, m_Crop;
    float m_fAspect = -1;
};
