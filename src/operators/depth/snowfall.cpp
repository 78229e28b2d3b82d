/*
 * Lets flakes fall through a scene and lists where they come to rest. Ground first copies the
 * heights and notes their range in blocks of 64 by 64. Then each flake gets a random start in the
 * top row, a drift and a sink, and landing() follows it until the ground catches it or it leaves
 * the picture. The flakes are handled one after another, since they share one generator and the
 * record of taken pixels.
 */
#include "operators/depth/snowfall.h"

#include "operators/frame/random.h"

#include <optional>

namespace {

constexpr int fractionBits = 14; // of a flake's column

struct Flight
{
    int64_t x;
    int y, height;
    int drift, sink; // in each row

    int column() const { return int(x >> fractionBits); }
    // 64 rows at once end exactly where 64 single rows would, so landing() can skip a shelf
    // without changing the result.
    Flight after(int rows) const
    {
        return {x + int64_t(drift) * rows, y + rows, height - sink * rows, drift, sink};
    }
};

// Ground at 10000 catches flakes from 7440 to 10256. For a whole block the test is generous: it
// may pass where no single cell catches, but it never fails where one does.
struct Heights
{
    int lowest, highest;

    // A flake sticks a little in front of the ground, and up to ten times as far behind it.
    bool catches(Heights flake) const { return flake.highest >= lowest - 2560 && flake.lowest <= highest + 256; }
};

// The heights of the scene in shelves of 64 rows, each stored column by column as the flakes pass it. For every
// block of 64 columns their range is known, so most flakes cross a shelf in one step.
class Ground
{
public:
    static constexpr int side = 64;

    Ground(const DepthMap& scene, int width, int height)
        : m_width(width), m_height(height), m_blocksAcross((width + side - 1) / side),
          m_heights(size_t((height + side - 1) / side) * side * width),
          m_blocks(size_t((height + side - 1) / side) * m_blocksAcross, {65535, 0})
    {
        forEach((height + side - 1) / side, [&](int shelf) {
            for (int block = 0; block < m_blocksAcross; ++block) {
                Heights range{65535, 0};
                for (int y = shelf * side; y < std::min((shelf + 1) * side, height); ++y) {
                    const DepthMap::Row row = scene.row(y);
                    for (int x = block * side; x < std::min((block + 1) * side, width); ++x) {
                        const int ground = m_heights[index(x, y)] = uint16_t(row.height(x));
                        range = {std::min(range.lowest, ground), std::max(range.highest, ground)};
                    }
                }
                m_blocks[size_t(shelf) * m_blocksAcross + block] = range;
            }
        });
    }

    bool catches(const Flight& flake) const
    {
        const int ground = m_heights[index(flake.column(), flake.y)];
        return Heights{ground, ground}.catches({flake.height, flake.height});
    }

    // Nothing for a flake that leaves the picture
    std::optional<Flight> landing(Flight flake) const
    {
        // contains() comes first because catches() does not check its index. A shelf can be
        // skipped only from its top row; otherwise the flake goes down row by row until the next
        // shelf begins.
        while (contains(flake)) {
            if (flake.y % side == 0 && !mayCatch(flake))
                flake = flake.after(side);
            else if (catches(flake))
                return flake;
            else
                flake = flake.after(1);
        }
        return {};
    }

private:
    // With a width of 100, x 5 and y 70 give (1 * 100 + 5) * 64 + 6 = 6726, and the cell below
    // follows at 6727.
    size_t index(int x, int y) const { return (size_t(y / side) * m_width + x) * side + y % side; }
    bool contains(const Flight& flake) const
    {
        return flake.x >= 0 && flake.column() < m_width && flake.y < m_height;
    }

    bool mayCatch(const Flight& entering) const // within this shelf
    {
        // The sink is never negative, so the flake is lowest in the last row of the shelf. The
        // drift may go either way, hence the min and max below.
        const Flight leaving = entering.after(side - 1);
        const int from = entering.column() / side, to = std::clamp(leaving.column(), 0, m_width - 1) / side;
        const Heights* const blocks = &m_blocks[size_t(entering.y / side) * m_blocksAcross];
        return std::any_of(blocks + std::min(from, to), blocks + std::max(from, to) + 1, [&](Heights block) {
            return block.catches({leaving.height, entering.height});
        });
    }

    const int m_width, m_height, m_blocksAcross;
    Scratch<uint16_t> m_heights;
    std::vector<Heights> m_blocks;
};

} // namespace

std::vector<Flake> snowfall(const DepthMap& scene, int width, int height, int count,
                            const std::function<bool(float)>& goesOn)
{
    const Ground ground(scene, width, height);
    std::vector<bool> isTaken(size_t(width) * height);
    std::vector<Flake> flakes;
    Random random = randomOfVariant(0);
    for (int i = 0; i < count && (i % 4096 != 0 || goesOn(float(i) / float(count))); ++i) {
        const int column = random.next() % width, distance = 2 * random.next();
        // In a picture of 1000 by 1000 the drift is at most 511 * 17 = 8687, about half a column
        // in each row, and the sink at most 65535 / 1001 / 8 = 8.
        const int drift = (random.next() & 0x1ff) * (0x3fff / width + 1);
        const int sink = 0xffff / ((random.next() & 0x1f) + height + 1) / 8, sprite = random.next() & 15;
        const Flight start{int64_t(column) << fractionBits, 0, distance + distance / 8, i % 2 ? -drift : drift,
                           sink};
        if (ground.catches(start)) // it would have landed above the picture
            continue;
        const std::optional<Flight> landed = ground.landing(start);
        // Ground at 0 catches flakes only up to 256, so none stay on the farthest background.
        if (!landed || landed->height <= 256)
            continue;
        const int x = std::clamp(landed->column() + (random.next() & 7) - 3, 0, width - 1);
        const int y = std::min(landed->y + (random.next() & 3), height - 1);
        if (!isTaken[size_t(y) * width + x] && landed->height <= 65535)
            flakes.push_back({x, y, landed->height, sprite});
        isTaken[size_t(y) * width + x] = true;
    }
    return flakes;
}
