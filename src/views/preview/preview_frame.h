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
};
