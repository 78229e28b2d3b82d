#pragma once

#include <functional>
#include <QLabel>

// The picture of a position picker. Tells where the mouse is, 0..1 of its width and height.
class HDRPositionPickerLabel : public QLabel
{
    Q_OBJECT

public:
    static constexpr int side = 233; // its width, and its height at most

    explicit HDRPositionPickerLabel(std::function<QImage()> draw);

signals:
    void mouseMove(float x, float y); // without the left button
    void mouseDrag(float x, float y); // with it
    void mousePress(float x, float y);
    void mouseRelease(float x, float y);

protected:
    void paintEvent(QPaintEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;

private:
    QPointF relative(const QMouseEvent* event) const;

    const std::function<QImage()> m_Draw;
};
