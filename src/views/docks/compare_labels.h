#pragma once

// The two pictures of the compare dock. Both ask for a refresh after whatever the mouse did, and draw their pixmap
// again only when it would look different.

#include "ui/kit/rendered_label.h"
#include "views/docks/split_line.h"

#include <array>
#include <optional>

// 16-bit pictures of one size; null when there are none.
struct ComparedPictures
{
    const uint16_t *before = nullptr, *after = nullptr;
    QSize size;
    bool gammaBefore = false, gammaAfter = false;
};

struct LuminanceMarks
{
    int mode = 0; // a RangeMarks
    float lower = 0, upper = 1;
    bool operator==(const LuminanceMarks&) const = default;
};

// Before and after, parted by a line that the user drags.
class CCompareLabel : public GUI::CRenderedLabel
{
    Q_OBJECT

public:
    explicit CCompareLabel(QWidget* parent);

    void showPictures(const ComparedPictures& pictures, bool flip, bool grey, const LuminanceMarks& marks);
    void markPicturesChanged() { m_Shown.reset(); }
    void setDirection(SplitLine::Direction direction); // through the centre
    void reset();
    const SplitLine& splitLine() const { return m_Split; }

signals:
    void SigUpdate();

protected:
    void paintEvent(QPaintEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void leaveEvent(QEvent* event) override;

private:
    bool isNearLine(QPoint point) const;

    struct Look
    {
        QSize size;
        SplitLine split;
        bool flip, grey;
        LuminanceMarks marks;
        bool operator==(const Look&) const = default;
    };
    std::optional<Look> m_Shown;
    SplitLine m_Split;
    bool m_bHover = false;
    std::optional<QPoint> m_DragOffset; // of the mouse from the line's midpoint, while it drags
};

// A grey scale with two handles: the limits of the brightnesses that are marked.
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
