/*
 * Builds a body of triangles from a depth map. Heights are sampled on a grid and become the front
 * skin; a shell then gets a second skin behind it, a solid gets a flat floor, and both get a rim
 * that joins front and back. The steps share one ReliefMesh, whose grid and size must be set
 * before any of them runs. The front skin has to be added first, because borderOf returns grid
 * indices, which are point indices only while the relief starts at point 0.
 */
#include "exports/relief_mesh.h"

#include "core/params.h"
#include "core/pictures/resampling.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr float metresPerCentimetre = 0.01f;
using Heights = std::vector<float>; // one for each point of the grid

// From -1 at the first of so many points to 1 at the last.
float fromCentre(int index, int count)
{
    // Needs at least two points, or it divides by zero; pointsAlong sees to that. Of 5 points,
    // index 0 gives -4 / 4 = -1, index 2 gives 0 and index 4 gives 1.
    return float(2 * index - (count - 1)) / float(count - 1);
}

Heights reliefHeights(const ReliefMesh& mesh, const PictureView& map, const ReliefSettings& settings)
{
    Heights heights(size_t(mesh.columns) * mesh.rows);
    std::vector<uint16_t> cells(heights.size() * 3);
    if (resizePicture(map.width, map.height, map.pixels, mesh.columns, mesh.rows, cells.data()) != MP_SUCCESS)
        throw std::bad_alloc();
    for (int y = 0, i = 0; y < mesh.rows; ++y)
        for (int x = 0; x < mesh.columns; ++x, ++i) {
            // The larger of the two distances makes a rectangular frame: it is 1 on the whole
            // border, so the height there becomes 0. The high power keeps the slope near the edge:
            // at 0.5 practically nothing is lost, at 0.9 about 28 percent.
            const float outwards =
                std::max(std::abs(fromCentre(x, mesh.columns)), std::abs(fromCentre(y, mesh.rows)));
            const float kept = settings.protectsEdges ? 1 - std::pow(outwards, 12.0f) : 1;
            // The second of three channels is the height. A full 65535 with a height of 4 cm
            // becomes 0.04 m.
            heights[i] = float(cells[3 * i + 1]) / 65535 * settings.height * metresPerCentimetre * kept;
        }
    return heights;
}

// An erosion: the lowest height within a disc around each point. From the disc's top to its middle its rows only
// get longer, so one plane serves for all of them: the minimum along the row, widened step by step.
Heights lowestWithin(float radius, const ReliefMesh& mesh, const Heights& heights)
{
    const int columns = mesh.columns, count = int(heights.size());
    const float stepX = mesh.width / float(columns - 1), stepY = mesh.height / float(mesh.rows - 1);
    Heights lowest = heights, alongRow = heights, row(columns);
    const auto lower = [](float* to, const float* from, int length) {
        for (int i = 0; i < length; ++i)
            to[i] = std::min(to[i], from[i]);
    };
    int reach = 0;
    // Rows come from the farthest to the middle, so reach only grows and alongRow never has to be
    // narrowed. With a radius of 2.5 steps both ways, dy = 2 reaches 1 point to each side, dy = 1
    // and dy = 0 reach 2.
    for (int dy = std::min(int(radius / stepY), mesh.rows - 1); dy >= 0; --dy) {
        const float above = float(dy) * stepY,
                    halfChord = std::sqrt(std::max(radius * radius - above * above, 0.0f));
        for (; reach < std::min(int(halfChord / stepX), columns - 1); ++reach)
            for (int first = 0; first < count; first += columns) {
                // The copy holds the row as it was before this step. Without it the second pass,
                // which runs from left to right, would read its own results and carry a low value
                // along the whole row.
                std::copy_n(&alongRow[first], columns, row.data());
                lower(&alongRow[first], &row[1], columns - 1);
                lower(&alongRow[first + 1], &row[0], columns - 1);
            }
        const int shift = dy * columns;
        // Each point takes the minimum from the row dy below it, then from the row dy above. Rows
        // beyond the edge are left out, so the disc is simply cut off there.
        lower(&lowest[0], &alongRow[shift], count - shift);
        lower(&lowest[shift], &alongRow[0], count - shift);
    }
    return lowest;
}

void addQuad(ReliefMesh& mesh, int a, int b, int c, int d)
{
    mesh.triangles.push_back({a, b, c});
    mesh.triangles.push_back({a, c, d});
}

enum Facing { Front, Back };

void addSkin(ReliefMesh& mesh, const Heights& heights, Facing facing)
{
    const int first = int(mesh.points.size());
    for (int y = 0, i = 0; y < mesh.rows; ++y)
        for (int x = 0; x < mesh.columns; ++x, ++i) {
            mesh.points.push_back({fromCentre(x, mesh.columns) * mesh.width / 2,
                                   -fromCentre(y, mesh.rows) * mesh.height / 2, heights[i]});
            if (x == 0 || y == 0)
                continue;
            // Each quad is made from its lower right corner, when its other three corners exist
            // already; hence the first row and column make none. The two orders of corners run
            // opposite ways, which turns the back skin away from the viewer.
            const int here = first + i, left = here - 1, above = here - mesh.columns;
            if (facing == Front)
                addQuad(mesh, here, above, above - 1, left);
            else
                addQuad(mesh, here, left, above - 1, above);
        }
}

// The points of the relief's border, anticlockwise as the viewer sees them.
std::vector<int> borderOf(const ReliefMesh& mesh)
{
    const int columns = mesh.columns, rows = mesh.rows;
    std::vector<int> border;
    int point = 0;
    // Down the left side, along the bottom, up the right side and back along the top. A side
    // leaves out the corner it starts from and includes the one it ends at, so no corner comes
    // twice. A grid of 3 by 3 gives 3, 6, 7, 8, 5, 2, 1, 0.
    for (const auto& [step, count] : {std::pair(columns, rows), {1, columns}, {-columns, rows}, {-1, columns}})
        for (int i = 1; i < count; ++i)
            border.push_back(point += step);
    return border;
}

void addRim(ReliefMesh& mesh, const std::vector<int>& front, const std::vector<int>& back)
{
    for (size_t i = 0; i < front.size(); ++i) {
        const size_t next = (i + 1) % front.size();
        addQuad(mesh, front[i], back[i], back[next], front[next]);
    }
}

void closeAsShell(ReliefMesh& mesh, const Heights& heights, float wall)
{
    // Taking the lowest height within the wall's radius before going down by the wall keeps steep
    // slopes thick; lowering the relief alone would make them thin.
    Heights inside = lowestWithin(wall, mesh, heights);
    for (float& height : inside)
        height -= wall;
    addSkin(mesh, inside, Back);
    std::vector<int> back = borderOf(mesh);
    // The back skin's points follow those of the relief in the same order: with 9 points in the
    // grid, border point 3 has its counterpart at 12.
    for (int& point : back)
        point += int(heights.size());
    addRim(mesh, borderOf(mesh), back);
}

// The floor is a fan around its middle.
void closeAsBlock(ReliefMesh& mesh, float wall)
{
    const std::vector<int> front = borderOf(mesh);
    std::vector<int> back;
    const int middle = int(mesh.points.size());
    mesh.points.push_back({0, 0, -wall});
    for (const int point : front) {
        back.push_back(int(mesh.points.size()));
        mesh.points.push_back({mesh.points[point].x, mesh.points[point].y, -wall});
    }
    addRim(mesh, front, back);
    // The next point comes before the current one, against the direction of the border, so that
    // the floor faces away from the viewer.
    for (size_t i = 0; i < back.size(); ++i)
        mesh.triangles.push_back({middle, back[(i + 1) % back.size()], back[i]});
}

} // namespace

ReliefMesh reliefMesh(const PictureWithDepth& scene, const ReliefSettings& settings)
{
    const PictureView& picture = scene.picture;
    // 4000 by 4000 pixels are 16 million, so a quality of 0.25 gives 0.25 / 4 = 0.0625 points per
    // pixel: a grid of 250 by 250, or 0.25² million points.
    const double pointsPerPixel = settings.quality / std::sqrt(double(picture.size()) / 1e6);
    // The small addend keeps a product that falls just short of a whole number from losing a
    // point.
    const auto pointsAlong = [&](int pixels) { return std::max(int(pixels * pointsPerPixel + 1e-3), 2); };
    ReliefMesh mesh;
    mesh.columns = pointsAlong(picture.width);
    mesh.rows = pointsAlong(picture.height);
    mesh.width = settings.width * metresPerCentimetre;
    mesh.height = mesh.width * float(picture.height) / float(picture.width);

    const Heights heights = reliefHeights(mesh, scene.depthMap, settings);
    addSkin(mesh, heights, Front);
    if (settings.type == ReliefSettings::Shell)
        closeAsShell(mesh, heights, settings.wall * metresPerCentimetre);
    else if (settings.type == ReliefSettings::Solid)
        closeAsBlock(mesh, settings.wall * metresPerCentimetre);
    return mesh;
}
