#pragma once

// The depth map of the scene, as the record brings it. It covers the same scene as the picture, whatever its size,
// so every pixel belongs to one of its cells.

#include "operators/frame/operator_call.h"

// All 0..1.
struct DepthCell
{
    float right;  // how the ground slopes to the right, level at 0.5; see 3duv
    float height; // towards the viewer
    float down;
};

// Throws std::bad_alloc when the record brings none, so that the operator ends with MP_OUTOFMEMORY.
class DepthMap
{
public:
    explicit DepthMap(const OperatorCall& call) : DepthMap(call.params, call.width, call.height) {}
    DepthMap(const MP_Params& params, int pictureWidth, int pictureHeight)
        : width(params.depthmapwidth), height(params.depthmapheight), cells(params.depthmap),
          m_pictureHeight(pictureHeight)
    {
        if (!cells || width <= 0 || height <= 0)
            throw std::bad_alloc();
        m_columns.resize(pictureWidth);
        for (int x = 0; x < pictureWidth; ++x)
            m_columns[x] = int(int64_t(x) * width / pictureWidth) * 3;
    }

    const int width, height;
    const uint16_t* const cells;

    // The cells that the pixels of a row belong to.
    class Row
    {
    public:
        Row(const uint16_t* cells, const int* columns) : m_cells(cells), m_columns(columns) {}
        const uint16_t* cell(int x) const { return m_cells + m_columns[x]; }
        int height(int x) const { return cell(x)[1]; } // 0..65535
        DepthCell operator[](int x) const
        {
            const auto [right, height, down] = colourOf(cell(x));
            return {right, height, down};
        }

    private:
        const uint16_t* m_cells;
        const int* m_columns;
    };
    Row row(int y) const
    {
        return {cells + size_t(int64_t(y) * height / m_pictureHeight) * width * 3, m_columns.data()};
    }

private:
    int m_pictureHeight;
    std::vector<int> m_columns;
};

// rule(Pixel, DepthCell) gives the new colour.
template <typename Rule> int perDepthPixel(const OperatorCall& call, const Rule& rule)
{
    const DepthMap map(call);
    const auto findCells = [&](const InputRun& run, ValueRun<DepthCell>& cells) {
        const DepthMap::Row row = map.row(run.y);
        for (int i = 0; i < run.count; ++i)
            cells.set(i, row[run.x + i]);
    };
    return call.perPixelWith<DepthCell>(findCells, rule);
}
