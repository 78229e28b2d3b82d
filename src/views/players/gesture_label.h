#pragma once

#include "ui/kit/rendered_label.h"

#include <optional>

// The moving picture of a viewer. It only reports what the mouse does on it.
class GestureLabel : public GUI::CRenderedLabel
{
    Q_OBJECT

public:
    GestureLabel(QSize size, QWidget* parent);

    std::optional<QPoint> mouse() const { return m_Mouse; } // while it is over the picture

signals:
    void mousePressed(int x, int y);
    void cursorDrag(int deltaX, int deltaY); // back to where the button went down
    void cursorStep(int deltaX, int deltaY); // back to the former place of the same drag
    void wheelZoom(int angle);               // 120 is a notch
    void doubleClick();

protected:
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void mouseDoubleClickEvent(QMouseEvent* event) override;
    void wheelEvent(QWheelEvent* event) override;
    void leaveEvent(QEvent* event) override;

private:
    std::optional<QPoint> m_Mouse, m_Press;
};
