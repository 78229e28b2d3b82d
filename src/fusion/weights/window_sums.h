#pragma once

// Sums over the window of every pixel, cut at the picture's edges. The time hardly depends on the window's size:
// rows of equal width form rectangles, and a table of all sums from the top left corner gives each with four reads.

#include "core/scratch.h"
#include "operators/frame/window.h"

#include <vector>

// How many pixels the window of each pixel holds.
class WindowSizes
{
public:
    WindowSizes(const Window& window, int width, int height);

    void read(int x, int y, int count, float* sizes) const; // for the pixels x..x+count-1 of a row
    float largest() const;                                  // of a window that no edge cuts

protected:
    struct Rectangle
    {
        int top, bottom, halfWidth; // rows relative to the pixel, bottom not included
    };
    std::vector<Rectangle> m_window;
    int m_width, m_height, m_radius;

private:
    // With so many rows of the picture above the pixel, and from it on.
    void count(int x, int count, int above, int below, float* sizes) const;

    std::vector<float> m_sizes; // of windows that reach neither the upper nor the lower edge
};

// Sum is uint32_t or double. Whole numbers take half the time, and the table may overflow: a window's own sum fits,
// and is right modulo 2^32. They don't suit values of which very small ones matter beside very large ones.
template <typename Sum> class WindowSums : public WindowSizes
{
public:
    // No value is below 0 or above `largest`, which doubles need not know. Throws std::bad_alloc.
    WindowSums(const Window& window, int width, int height, float largest = 1);

    void setRow(int y, const float* values); // in any order, from any thread
    void finish();                           // after the last row

    void read(int x, int y, int count, float* sums, float* sizes) const; // at most runLength pixels

private:
    // Sum of the rows above y and the columns before x; the edge columns go on to both sides.
    Sum* corner(int x, int y) const { return m_table.data() + size_t(y) * m_stride + m_reach + x; }

    int m_reach;
    size_t m_stride;
    float m_scale; // from values to what the table adds
    Scratch<Sum> m_table;
};
