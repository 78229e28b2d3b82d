#pragma once

#include <algorithm>

// A rectangle of pixels.
struct Area
{
    int left, top, right, bottom; // the last two lie outside

    int width() const { return right - left; }
    int height() const { return bottom - top; }
    bool isEmpty() const { return left >= right || top >= bottom; }
    bool has(int x, int y) const { return y >= top && y < bottom && x >= left && x < right; }

    Area grown(int by) const { return {left - by, top - by, right + by, bottom + by}; }
    Area moved(int dx, int dy) const { return {left + dx, top + dy, right + dx, bottom + dy}; }

    template <typename Visit> void forPixels(const Visit& visit) const // visit(x, y), row by row
    {
        for (int y = top; y < bottom; ++y)
            for (int x = left; x < right; ++x)
                visit(x, y);
    }
};

inline Area common(const Area& a, const Area& b)
{
    return {std::max(a.left, b.left), std::max(a.top, b.top), std::min(a.right, b.right),
            std::min(a.bottom, b.bottom)};
}

// The smallest area that holds both
inline Area hull(const Area& a, const Area& b)
{
    if (a.isEmpty() || b.isEmpty())
        return a.isEmpty() ? b : a;
    return {std::min(a.left, b.left), std::min(a.top, b.top), std::max(a.right, b.right),
            std::max(a.bottom, b.bottom)};
}

// A picture cut into tiles, which are numbered row by row. The last ones end with the picture.
class Tiling
{
public:
    Tiling(const Area& picture, int tileWidth, int tileHeight)
        : m_picture(picture), m_tileWidth(tileWidth), m_tileHeight(tileHeight)
    {
    }

    int columns() const { return (m_picture.width() + m_tileWidth - 1) / m_tileWidth; }
    int rows() const { return (m_picture.height() + m_tileHeight - 1) / m_tileHeight; }
    int count() const { return columns() * rows(); }

    Area operator[](int number) const
    {
        const int left = m_picture.left + number % columns() * m_tileWidth;
        const int top = m_picture.top + number / columns() * m_tileHeight;
        return common(m_picture, {left, top, left + m_tileWidth, top + m_tileHeight});
    }

private:
    Area m_picture;
    int m_tileWidth, m_tileHeight;
};
