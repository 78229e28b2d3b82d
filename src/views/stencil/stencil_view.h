#pragma once

#include "model/series/stencil_set.h"
#include "ui/kit/zoom_view.h"

#include <optional>

// The picture with the stencils of a set on it. Their circles are dragged; elsewhere the picture is. When it is
// shown too small for the circles to be hit, they become crosses and can't be touched.
class CStencilLabel : public GUI::CZoomView
{
    Q_OBJECT

public:
    struct Mode
    {
        bool showsMarkers = false;
        bool showsSources = false;      // of all stencils, not only the hovered and the selected one
        std::optional<float> newRadius; // the next click places a stencil of this size
    };

    CStencilLabel(StencilSet& stencils, QWidget* parent);

    void setMode(const Mode& mode);
    bool isEditable() const;
    void setInitialZoom(); // just enough to edit
    void zoomBy(int direction, std::optional<QPointF> pointer = {});
    void forgetPointer(); // the stencils have changed under it

signals:
    void SigUpdate(); // the view, the selection or a stencil has changed
    void SigSetNewStencil(bool on);
    void SigToggleBestMatch();
    void SigCreatePixmap(); // an edit is finished

protected:
    void paintEvent(QPaintEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void mouseDoubleClickEvent(QMouseEvent* event) override;
    void wheelEvent(QWheelEvent* event) override;
    void leaveEvent(QEvent* event) override;

private:
    float displayRadius(float radius) const;
    SStencilHandle handleAt(QPointF point) const;
    void grab(SStencilHandle handle, QPointF position);
    void paintStencil(QPainter& painter, int index) const;

    StencilSet& m_Stencils;
    Mode m_Mode;
    std::optional<QPointF> m_Pointer; // in the label
    SStencilHandle m_Hovered;
    std::optional<QPointF> m_GrabOffset; // while the selected handle is held: from it to the pointer
};
