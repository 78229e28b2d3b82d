/*
 * Keeps a crop rectangle within a picture and changes it as the user drags its handles or resizes
 * it in steps. handleAt finds what lies under the mouse, and drag then either moves the whole crop
 * or places the edges named by the handle's bits. With an aspect above 0, keepAspect afterwards
 * corrects the other sides; with 0 or less, width and height are free. Outside, the crop is also
 * known as fractions of the picture, so it doesn't depend on the picture's size in pixels.
 */
#include "views/crop/crop_frame.h"

#include <cmath>

static int rounded(float value)
{
    return int(std::lround(value));
}

CropFrame::CropFrame(const CIntRect& picture, float aspect) : m_Picture(picture), m_fAspect(aspect)
{
    m_Picture.confineToItself();
    m_Crop = m_Picture;
    if (aspect <= 0 || !isValid())
        return;
    // The largest crop of this aspect, in the middle. In a picture of 1000 x 500, aspect 1 gives
    // 500 x 500 from left 250, and aspect 4 gives 1000 x 250 from top 125.
    const int width = std::min(picture.width(), rounded(aspect * float(picture.height())));
    const int height =
        width < picture.width() ? picture.height() : std::min(picture.height(), rounded(float(width) / aspect));
    const int left = picture.left() + (picture.width() - width) / 2;
    const int top = picture.top() + (picture.height() - height) / 2;
    m_Crop.setSides(left, top, left + width, top + height);
}

FractionRect CropFrame::fractions() const
{
    if (!isActive())
        return {};
    const auto across = [this](int x) { return float(x - m_Picture.left()) / float(m_Picture.width()); };
    const auto down = [this](int y) { return float(y - m_Picture.top()) / float(m_Picture.height()); };
    return {across(m_Crop.left()), down(m_Crop.top()), across(m_Crop.right()), down(m_Crop.bottom())};
}

void CropFrame::setFractions(const FractionRect& crop)
{
    m_Crop = m_Picture.subRect(crop);
}

// --- Handles ---

std::vector<int> CropFrame::sizeHandles() const
{
    std::vector<int> handles;
    for (const int edges : frameHandles) {
        const bool setsWidth = edges & (FrameLeft | FrameRight), setsHeight = edges & (FrameTop | FrameBottom);
        // A side already shorter than leastSide offers no handle. With a fixed aspect the corners
        // are left out, because keepAspect lets a single dragged edge lead.
        if ((!setsWidth || m_Crop.width() >= leastSide) && (!setsHeight || m_Crop.height() >= leastSide) &&
            !(setsWidth && setsHeight && m_fAspect > 0))
            handles.push_back(edges);
    }
    return handles;
}

QPoint CropFrame::position(int handle) const
{
    const auto along = [handle](int firstEdge, int first, int lastEdge, int last) {
        // Without an edge in a direction the middle is taken: in a crop from 100 to 300 and 50 to
        // 150, FrameLeft lies at 100, 100.
        return handle & firstEdge ? first : handle & lastEdge ? last : (first + last) / 2;
    };
    return {along(FrameLeft, m_Crop.left(), FrameRight, m_Crop.right()),
            along(FrameTop, m_Crop.top(), FrameBottom, m_Crop.bottom())};
}

int CropFrame::handleAt(QPoint point) const
{
    constexpr int reach = 9;
    // Size handles come before moving, so they can also be caught inside the crop. The reach is a
    // circle: 5, 7 away is a hit (74 of 81), 7, 7 is not (98).
    for (const int handle : sizeHandles())
        if (const QPoint way = point - position(handle); QPoint::dotProduct(way, way) <= reach * reach)
            return handle;
    return isActive() && m_Crop.contains(point.x(), point.y()) ? MoveHandle : NoHandle;
}

// --- Dragging ---

void CropFrame::drag(int handle, QPoint target)
{
    const QPoint centre = position(MoveHandle);
    if (handle == MoveHandle)
        return move(target - centre);
    placeEdges(handle, target);
    if (m_fAspect > 0)
        keepAspect(handle, centre);
}

void CropFrame::move(QPoint shift)
{
    // The shift is limited, not the edges, so the crop keeps its size at the border: with 100
    // pixels left on the right, a shift of 150 becomes 100.
    const int x = std::clamp(shift.x(), m_Picture.left() - m_Crop.left(), m_Picture.right() - m_Crop.right());
    const int y = std::clamp(shift.y(), m_Picture.top() - m_Crop.top(), m_Picture.bottom() - m_Crop.bottom());
    m_Crop.setSides(m_Crop.left() + x, m_Crop.top() + y, m_Crop.right() + x, m_Crop.bottom() + y);
}

void CropFrame::enlarge(QPoint pixels)
{
    // The upper limit wins where the two contradict each other, as in a picture smaller than
    // leastSide; std::clamp doesn't allow such limits.
    const auto limited = [](float side, float least, float most) { return std::min(std::max(side, least), most); };
    const auto wholeWidth = float(m_Picture.width()), wholeHeight = float(m_Picture.height());
    float width = float(m_Crop.width() + pixels.x()), height = float(m_Crop.height() + pixels.y());
    if (m_fAspect > 0) {
        // The width leads if it was changed, otherwise the height: at aspect 2, a crop of 200 x
        // 100 with 10 more in height becomes 220 x 110. The least width is chosen so that the
        // height doesn't fall below leastSide either.
        width = limited(pixels.x() ? width : height * m_fAspect, leastSide * std::max(m_fAspect, 1.f),
                        std::min(wholeWidth, wholeHeight * m_fAspect));
        height = width / m_fAspect;
    }
    const int across = rounded(limited(width, leastSide, wholeWidth));
    const int down = rounded(limited(height, leastSide, wholeHeight));
    // The top left corner stays unless the crop would stick out: 400 wide from 700 in a picture
    // ending at 1000, it starts at 600.
    const int left = std::min(m_Crop.left(), m_Picture.right() - across);
    const int top = std::min(m_Crop.top(), m_Picture.bottom() - down);
    m_Crop.setSides(left, top, left + across, top + down);
}

void CropFrame::placeEdges(int edges, QPoint target)
{
    // An edge stops leastSide before the opposite one, so the frame can't be turned over. A corner
    // carries two bits and moves both its edges.
    if (edges & FrameLeft)
        m_Crop.setLeft(std::min(target.x(), m_Crop.right() - leastSide));
    if (edges & FrameTop)
        m_Crop.setTop(std::min(target.y(), m_Crop.bottom() - leastSide));
    if (edges & FrameRight)
        m_Crop.setRight(std::max(target.x(), m_Crop.left() + leastSide));
    if (edges & FrameBottom)
        m_Crop.setBottom(std::max(target.y(), m_Crop.top() + leastSide));
}

// The two edges beside the dragged one follow it, around their middle. Where they can't, it comes back.
void CropFrame::keepAspect(int edge, QPoint centre)
{
    // `ratio`: how many times as long as the dragged extent the following one is
    const auto follow = [](CIntRange& first, CIntRange& last, bool dragsFirst, CIntRange& from, CIntRange& to,
                           int middle, float ratio) {
        // Both following edges move equally, so the nearer border limits them. At aspect 2, a
        // right edge dragged to 400 from the left wants a half height of 100; with room for 80 and
        // a smaller leastSide, the width comes back to 161 / 0.5 = 322.
        const int room = std::min(middle - from.min, to.max - middle);
        const int wanted = rounded(float(last.value - first.value + 1) * ratio / 2);
        const int half = std::max(std::min(wanted, room), leastSide / 2);
        from.setValue(middle - half);
        to.setValue(middle + half);
        const int length = std::max(rounded(float(2 * half + 1) / ratio), leastSide);
        if (dragsFirst)
            first.setValue(last.value - length);
        else
            last.setValue(first.value + length);
    };
    // These are references, so follow changes the crop itself.
    CIntPoint &start = m_Crop.topLeft, &end = m_Crop.bottomRight;
    if (edge & (FrameLeft | FrameRight))
        follow(start.x, end.x, edge & FrameLeft, start.y, end.y, centre.y(), 1 / m_fAspect);
    else
        follow(start.y, end.y, edge & FrameTop, start.x, end.x, centre.x(), m_fAspect);
}
