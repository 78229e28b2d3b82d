#pragma once

// For operators that draw: they first make a list of their marks (stars, flakes, strokes), with all their random
// draws on one thread. Then each band of rows draws what touches it, in the order of the list. So the picture does
// not depend on the threads.
//
//   struct Dot { int top, rows, x; };
//   Canvas canvas(call, Canvas::Photo);
//   canvas.draw(dots, [&](const Dot& dot, int first, int end) { ... rows first..end-1 of canvas.pixel(x, y) ... });
//   return canvas.blendOver();

#include "operators/frame/operator_call.h"

// A mark has the members `top` and `rows`, which may reach beyond the picture. paint(mark, first, end) gets rows
// that lie within both. Drawing takes the share `until` of the progress that is left, and stops with the abort
// flag.
template <typename Mark, typename Paint>
void drawInBands(const OperatorCall& call, const std::vector<Mark>& marks, const Paint& paint, float until = 0.8f)
{
    // Each shelf of rows lists the marks that touch it, so that a band need not look at all.
    constexpr int shelfRows = 16;
    std::vector<std::vector<uint32_t>> shelves((call.height + shelfRows - 1) / shelfRows);
    for (size_t i = 0; i < marks.size(); ++i) {
        const int first = std::max(marks[i].top, 0), end = std::min(marks[i].top + marks[i].rows, call.height);
        for (int shelf = first / shelfRows; first < end && shelf * shelfRows < end; ++shelf)
            shelves[shelf].push_back(uint32_t(i));
    }
    const auto drawBand = [&](int bandFirst, int bandEnd) {
        for (int shelf = bandFirst / shelfRows; shelf * shelfRows < bandEnd; ++shelf)
            for (const uint32_t i : shelves[shelf]) {
                const Mark& mark = marks[i];
                const int first = std::max({mark.top, bandFirst, shelf * shelfRows});
                const int end = std::min({mark.top + mark.rows, bandEnd, (shelf + 1) * shelfRows});
                if (first < end)
                    paint(mark, first, end);
            }
    };
    forStripes(
        call.height, drawBand, [&](float done) { call.progress(done * until); }, call.width);
    call.startMainPassAt(until);
}

// For marks that go on at the top where they leave the bottom: lists one for each time it passes the picture.
template <typename Mark> void addWrapped(std::vector<Mark>& marks, Mark mark, int height)
{
    for (mark.top = sampling::wrapped(mark.top, height); mark.top + mark.rows > 0; mark.top -= height)
        marks.push_back(mark);
}

class Canvas
{
public:
    enum Ground { Black, Photo };
    Canvas(const OperatorCall& call, Ground ground); // throws std::bad_alloc

    uint16_t* picture() const { return m_picture.data(); }
    uint16_t* pixel(int x, int y) const { return picture() + m_call.indexOf(x, y) * 3; }

    template <typename Mark, typename Paint>
    void draw(const std::vector<Mark>& marks, const Paint& paint, float until = 0.8f) const
    {
        drawInBands(m_call, marks, paint, until);
    }

    int blendOver() const { return m_call.blendOver(picture()); } // under blend mode, opacity and shapes
    Scratch<uint16_t> release() { return std::move(m_picture); }  // to go on in an OperatorChain

private:
    const OperatorCall& m_call;
    Scratch<uint16_t> m_picture;
};

// Adds light to a channel, up to white.
inline void brighten(uint16_t& channel, int light)
{
    channel = uint16_t(std::min(channel + light, 65535));
}
