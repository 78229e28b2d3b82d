#pragma once

#include "ui/kit/rendered_label.h"
#include "views/docks/luminance_label.h"
#include "views/docks/split_line.h"

#include <optional>

// 16-bit pictures of one size; null when there are none.
struct ComparedPictures
{
    const uint16_t *before = nullptr, *after = nullptr;
    QSize size;
    bool gammaBefore = false, gammaAfter = false;
};

// Before and after, parted by a line that the user drags. It asks for a refresh after whatever the mouse did, and
// draws its pixmap again only when that would look different.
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
