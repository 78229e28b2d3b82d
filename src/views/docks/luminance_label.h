#pragma once

#include "ui/kit/rendered_label.h"

#include <array>
#include <optional>

struct LuminanceMarks
{
    int mode = 0; // a RangeMarks
    float lower = 0, upper = 1;
    bool operator==(const LuminanceMarks&) const = default;
};

// A grey scale with two handles: the limits of the brightnesses that are marked. It asks for a refresh
// after whatever the mouse did.
class CLuminanceLabel : public GUI::CRenderedLabel
{
    Q_OBJECT

public:
    explicit CLuminanceLabel(QWidget* parent);

    LuminanceMarks showScale(int mode);
    void reset();
    float lower() const { return m_Handles[0].value; }
    float upper() const { return m_Handles[1].value; }

signals:
    void SigUpdate();

protected:
    void paintEvent(QPaintEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void mouseDoubleClickEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void leaveEvent(QEvent* event) override;

private:
    QRect scaleRect() const;
    void paintHandles(QPainter& painter) const;
    void paintMark(QPainter& painter, float value, QColor colour) const;
    int positionOf(float value) const;
    float valueAt(int x) const;
    void setHandle(size_t index, float value); // pushes the other one along
    void letGo(std::optional<int> mouseX);

    struct Handle
    {
        float value;
        bool hover = false;
        std::optional<int> dragOffset = {};
    };
    std::array<Handle, 2> m_Handles;
    std::optional<LuminanceMarks> m_Shown;
};
