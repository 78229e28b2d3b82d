/*
 * Computes where each tile lies from the view's size, the pictures' sizes and a camera. zoomBy and
 * moveBy change only the target; advance, called once a frame, draws the present camera towards it
 * and lets the tiles grow. cellRect, tile and tileAt use the present camera, so what is drawn and
 * what is hit agree.
 */
#include "ui/windows/variant_grid.h"

#include <algorithm>
#include <cmath>
#include <utility>

// The smallest of these that holds all variants; of more than 300, the first are shown.
static QSize gridFor(int count)
{
    constexpr QSize grids[] = {{3, 2}, {4, 2},  {4, 3},  {5, 3},  {6, 4},  {6, 5},  {8, 5}, {9, 5},
                               {9, 6}, {10, 6}, {11, 6}, {12, 6}, {12, 7}, {14, 7}, {20, 9}};
    // They are sorted by capacity, so the first fit is the smallest: 11 variants pass over 6 and 8
    // and get 4 x 3.
    for (const QSize grid : grids)
        if (count <= grid.width() * grid.height())
            return grid;
    return {25, 12};
}

// m_Growth takes its length from the member m_Pictures, which must therefore stay declared before
// it.
VariantGrid::VariantGrid(QSize view, std::vector<QSize> pictures)
    : m_View(view), m_Pictures(std::move(pictures)), m_Growth(m_Pictures.size(), 0.05f)
{
    const QSize grid = gridFor(int(m_Pictures.size()));
    m_iColumns = grid.width();
    m_iRows = grid.height();
    for (int cell = 0; cell < m_iColumns * m_iRows; ++cell)
        if (hasPicture(cell))
            m_fMaxZoom = std::max(1.0f, 1 / fit(m_Pictures[size_t(cell)]));
}

float VariantGrid::fit(QSize picture) const
{
    // A cell of 400 x 266 and a picture of 2000 x 1000 give 0.95 * 0.2 = 0.19. An empty picture
    // would divide by zero, so callers ask hasPicture first.
    return 0.95f * std::min(float(m_View.width() / m_iColumns) / float(picture.width()),
                            float(m_View.height() / m_iRows) / float(picture.height()));
}

void VariantGrid::zoomBy(float step, QPointF from)
{
    const float before = std::exchange(target.zoom, std::clamp(target.zoom + step, 1.0f, m_fMaxZoom));
    // From zoom 1 to 2 at 0.25 right of the middle, the centre moves by 0.125 - 0.25 = -0.125, and
    // the spot under the mouse stays.
    if (target.zoom > 1)
        moveBy(from / target.zoom - from / before);
    else
        target.centre = {0.5, 0.5}; // all cells fit
}

// No further than until one of the outer cells stands in the middle.
void VariantGrid::moveBy(QPointF share)
{
    const double marginX = 0.5 / m_iColumns, marginY = 0.5 / m_iRows;
    const QPointF wanted = target.centre + share;
    target.centre = {std::clamp(wanted.x(), marginX, 1 - marginX), std::clamp(wanted.y(), marginY, 1 - marginY)};
}

void VariantGrid::advance(float milliseconds)
{
    constexpr float zoomGlide = 0.005f, growth = 0.002f; // shares in a millisecond
    constexpr double centreGlide = 0.008;
    // Each frame closes a share of the gap, 8.3 percent at 16.66 ms. A step above 125 ms would
    // carry the centre past its target.
    now.zoom += (target.zoom - now.zoom) * milliseconds * zoomGlide;
    now.centre += (target.centre - now.centre) * milliseconds * centreGlide;
    const size_t count = m_Growth.size();
    for (size_t i = 0; i < count; ++i) {
        const float pace = std::pow(float(count - i) / float(count), 0.2f); // the first ones are quicker
        m_Growth[i] = std::min(m_Growth[i] + milliseconds * growth * pace, 1.0f);
    }
}

bool VariantGrid::hasPicture(int cell) const
{
    // A negative cell becomes a huge size_t and so has no picture.
    return size_t(cell) < m_Pictures.size() && !m_Pictures[size_t(cell)].isEmpty();
}

QRect VariantGrid::cellRect(int cell, QSize size) const
{
    const auto start = [this](int extent, int index, int count, double centre, int length) {
        // 1 - centre is the place in the grid that stands in the view's middle; the cell's
        // distance from it grows with the zoom.
        return int(extent * (0.5 + ((index + 0.5) / count - (1 - centre)) * now.zoom) - length / 2.0);
    };
    return {QPoint(start(m_View.width(), cell % m_iColumns, m_iColumns, now.centre.x(), size.width()),
                   start(m_View.height(), cell / m_iColumns, m_iRows, now.centre.y(), size.height())),
            size};
}

QRect VariantGrid::tile(int cell) const
{
    const QSize picture = m_Pictures[size_t(cell)];
    // The limit of 1 keeps a picture from being drawn larger than it is.
    const float scale = std::min(fit(picture) * now.zoom, 1.0f) * m_Growth[size_t(cell)];
    return cellRect(cell, {int(float(picture.width()) * scale), int(float(picture.height()) * scale)});
}

int VariantGrid::tileAt(QPoint place) const
{
    for (int cell = m_iColumns * m_iRows - 1; cell >= 0; --cell)
        if (hasPicture(cell) && tile(cell).contains(place))
            return cell;
    return -1;
}
