#include "core/pictures/piece_judgement.h"

#include "core/pictures/light_change.h"
#include "core/row_bands.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int cellSide = 4;          // pixels
constexpr int mostCellsAcross = 32;  // of a larger piece only some are judged
constexpr float surroundings = 1.5f; // radii: how far what is found belongs to the flaw's surroundings

// A colour that is found there only in a few places is a little strange all the same: those may be dust, too.
constexpr float rarity = 0.1f;

// A smooth piece differs less from unknown grain than other grain does, so its rim always fits, and amid grain it
// would show as a blot. This outweighs that.
constexpr float grainWeight = 12;

} // namespace

PieceJudgement::PieceJudgement(const ColourPlanes& planes, const uint16_t* picture)
    : m_Planes(planes), m_Cells(size_t(planes.width / cellSide) * size_t(planes.height / cellSide))
{
    const int columns = planes.width / cellSide;
    forEachRow(planes.width * cellSide, planes.height / cellSide, [&](int row) {
        for (int column = 0; column < columns; ++column) {
            const auto at = [&](int x, int y) {
                const size_t pixel =
                    size_t(row * cellSide + y) * size_t(planes.width) + size_t(column * cellSide + x);
                return colourOf(picture + pixel * 3);
            };
            Cell cell{};
            for (int y = 0; y < cellSide; ++y)
                for (int x = 0; x < cellSide; ++x)
                    cell.colour += at(x, y) * (1.f / (cellSide * cellSide));
            constexpr int inner = cellSide - 1;
            for (int y = 0; y < inner; ++y)
                for (int x = 0; x < inner; ++x) // in a line or a slope, the four cancel out
                    cell.grain += std::fabs(at(x, y).g - at(x + 1, y).g - at(x, y + 1).g + at(x + 1, y + 1).g) /
                                  (2 * inner * inner);
            m_Cells[size_t(row) * size_t(columns) + size_t(column)] = cell;
        }
    });
}

// For the cells at a distance of from..to pixels.
template <typename Work>
void PieceJudgement::forCells(StencilPixel centre, float from, float to, const Work& work) const
{
    const int columns = m_Planes.width / cellSide, rows = m_Planes.height / cellSide;
    const int stride = 1 + int(to) * 2 / (cellSide * mostCellsAcross), reach = int(to) / cellSide / stride * stride;
    const int column = std::min(centre.x / cellSide, columns - 1);
    const int row = std::min(centre.y / cellSide, rows - 1);
    for (int j = row - reach; j <= std::min(row + reach, rows - 1); j += stride)
        for (int i = column - reach; i <= std::min(column + reach, columns - 1); i += stride) {
            const float distance = std::hypot(float(i - column), float(j - row)) * cellSide;
            if (i >= 0 && j >= 0 && distance >= from && distance <= to)
                work(m_Cells[size_t(j) * size_t(columns) + size_t(i)],
                     StencilPixel{(i - column) * cellSide, (j - row) * cellSide});
        }
}

PieceJudgement::Flaw PieceJudgement::flawAt(StencilPixel centre, float radius) const
{
    Flaw flaw{centre, radius, ringAround(centre, radius, m_Planes), {}};
    forCells(centre, radius + cellSide, surroundings * radius + cellSide,
             [&](const Cell& cell, StencilPixel) { flaw.around.push_back(cell); });
    for (const Cell& cell : flaw.around)
        flaw.grain += cell.grain / float(flaw.around.size());
    return flaw;
}

float PieceJudgement::misfit(const Flaw& flaw, StencilPixel source) const
{
    const int16_t* const middle = m_Planes.red() + ptrdiff_t(source.y) * m_Planes.width + source.x;
    const auto difference = [&](const RingPixel& pixel) {
        const int16_t* const red = middle + pixel.offset;
        const auto [r, g, b] = pixel.colour;
        return Colour{float(r - red[0]), float(g - red[m_Planes.size]), float(b - red[2 * m_Planes.size])} *
               (ColourPlanes::step / 65535.f);
    };
    LightComparison comparison(flaw.radius);
    for (const RingPixel& pixel : flaw.ring.pixels)
        comparison.add(pixel.dx, pixel.dy, difference(pixel), float(pixel.weight));
    const LightChange light = comparison.result();
    float rim = 0;
    for (const RingPixel& pixel : flaw.ring.pixels)
        rim += sum(absolute(difference(pixel) - light.at(pixel.dx, pixel.dy))) * float(pixel.weight);
    rim /= float(std::max(flaw.ring.points, 1u));
    return rim + misfitInside(flaw, source, light);
}

// There should be as much grain as around the flaw, and no colour that isn't found there too.
float PieceJudgement::misfitInside(const Flaw& flaw, StencilPixel source, const LightChange& light) const
{
    if (flaw.around.empty())
        return 0;
    float cells = 0, squares = 0, grain = 0;
    forCells(source, 0, flaw.radius, [&](const Cell& cell, StencilPixel offset) {
        if (!m_Planes.contains({flaw.centre.x + offset.x, flaw.centre.y + offset.y}))
            return;
        const Colour lit = cell.colour + light.at(float(offset.x), float(offset.y));
        float nearest = INFINITY, all = 0;
        for (const Cell& other : flaw.around) {
            const float apart = sum(absolute(lit - other.colour));
            nearest = std::min(nearest, apart);
            all += apart;
        }
        const float strange = mix(nearest, all / float(flaw.around.size()), rarity);
        squares += strange * strange; // few strange pixels are enough to catch the eye
        grain += cell.grain;
        ++cells;
    });
    cells = std::max(cells, 1.f);
    return std::sqrt(squares / cells) + grainWeight * std::fabs(grain / cells - flaw.grain);
}
