#pragma once

#include <QScrollArea>

// The frame around the picture of the main preview. A drag moves the picture behind it.
class PreviewFrame : public QScrollArea
{
    Q_OBJECT

public:
    explicit PreviewFrame(QWidget* parent);

    void setDrawMode(bool on, const QCursor& brush = {}); // a drag paints and moves nothing
    bool isPressed() const { return m_bPressed; }

    // What is seen of the picture at a place of the viewport, as shares of its width and height.
    QPointF positionAt(QPointF place) const;
    void showAt(QPointF position, QPointF place); // as far as the picture's edges allow
    QPointF middle() const { return QRectF(viewport()->rect()).center(); }

signals:
    void sizeUpdated();
    void doubleClick();
    void SigSwapImage(bool bOriginal); // true while the right button is held

protected:
    void mousePressEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseDoubleClickEvent(QMouseEvent* event) override;
    void resizeEvent(QResizeEvent* event) override;

private:
    void setPressed(bool pressed);

    bool m_bDrawMode = false;
    bool m_bPressed = false;
    QPoint m_PressPosition, m_ScrollStart;

    // By the last showAt. A small picture stays in the middle of the frame, and a large one leaves no gap at its
    // edges: what the wheel has to let go meanwhile it takes up again, as long as the picture isn't moved by
    // others.
    struct
    {
        QPointF position, place;
        QRect picture; // where it lies since
    } m_Held;
};
