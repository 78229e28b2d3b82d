/*
 * Checks how opaque a mask made of geometric shapes is at single pixels and along whole rows. Row
 * collects the shapes in the flat list of floats that GeometryMask takes, eight for each shape,
 * and makes a mask of a given size from it. The first test compares pixels with opacities worked
 * out by hand, the second compares rows with pixels, the third covers a mask without shapes.
 */
#include "core/geometry_mask.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <vector>

namespace {

enum Kind { additive = 1, subtractive = 2 };

struct Row
{
    // Sets that were not added stay zero, which is no kind of shape. There is room for
    // MP_MAX_GEOMETRYSETS calls of add, which doesn't check the count.
    std::vector<float> values = std::vector<float>(8 * MP_MAX_GEOMETRYSETS);
    int count = 0;

    // A hard-edged ellipse, a quarter of the picture to each side.
    Row& add(int kind, float x, float y, float strength = 1, float hardness = 1, float shape = 0.4995f)
    {
        // The order of the eight values is the layout that the mask reads.
        const float set[] = {float(kind), 0.25f, 0.25f, hardness, shape, strength, x, y};
        std::copy(set, set + 8, values.begin() + 8 * count++);
        return *this;
    }
    GeometryMask mask(int width, int height, bool panorama = false) const
    {
        return GeometryMask(width, height, values.data(), panorama);
    }
};

} // namespace

TEST(GeometryMask, Opacities)
{
    // add returns a reference, so each of these rows is a copy that outlives the temporary it was
    // built from.
    const Row one = Row().add(additive, 0.5f, 0.5f), edge = Row().add(additive, 0, 0.5f);
    const Row hole = Row().add(subtractive, 0.5f, 0.5f), faint = Row().add(additive, 0.5f, 0.5f, 0.002f);
    const Row both = Row().add(additive, 0.5f, 0.5f, 0.8f).add(subtractive, 0.5f, 0.5f, 0.3f);
    const Row two = Row().add(additive, 0.5f, 0.5f, 0.4f).add(additive, 0.5f, 0.5f, 0.7f);
    // Half way out with the softest edge: (1 - (0.4985^2)^(1 / 1.08))^2
    const Row soft = Row().add(additive, 0.5f, 0.5f, 1, 0);
    // On 200 x 100 pixels the ellipse in the centre reaches 50 pixels to the left and right and 25
    // up and down. So x = 140 is inside and 152 outside, while (140, 70) fails with 0.8^2 + 0.8^2
    // = 1.28. A subtractive shape takes its strength away, 0.8 - 0.3 = 0.5; of two additive ones
    // the stronger counts. In a panorama x = 195 is just 5 pixels from a centre at 0.
    const struct
    {
        const char* name;
        const Row& row;
        bool panorama;
        int x, y;
        float opacity;
    } cases[] = {
        {"centre", one, false, 100, 50, 1},
        {"inside", one, false, 140, 50, 0.999f},
        {"outside", one, false, 152, 50, 0},
        {"above", one, false, 100, 20, 0},
        {"ellipse's corner", one, false, 140, 70, 0},
        {"hole", hole, false, 100, 50, 0},
        {"beside the hole", hole, false, 10, 50, 1},
        {"difference", both, false, 100, 50, 0.5f},
        {"the stronger shape", two, false, 100, 50, 0.7f},
        {"too faint", faint, false, 100, 50, 0},
        {"edge", edge, false, 195, 50, 0},
        {"panorama's edge", edge, true, 195, 50, 1},
        {"soft", soft, false, 125, 50, 0.5249f},
    };
    for (const auto& each : cases) {
        const GeometryMask mask = each.row.mask(200, 100, each.panorama);
        EXPECT_TRUE(mask.isActive());
        EXPECT_NEAR(mask(each.x, each.y), each.opacity, 0.002f) << each.name;
    }
}

TEST(GeometryMask, RowsAreTheirPixels)
{
    const int width = 700, height = 90; // more than one run
    const GeometryMask mask = Row()
                                  .add(additive, 0.1f, 0.3f, 1, 0.2f, 0)
                                  .add(additive, 0.9f, 0.6f, 0.9f, 0.7f, 1)
                                  .add(subtractive, 0.2f, 0.4f, 0.6f, 0.1f, 0.6f)
                                  .mask(width, height, true);
    int open = 0;
    for (int y = 0; y < height; ++y) {
        // 5 can't be an opacity, so a pixel that the call leaves out shows.
        std::vector<float> row(width, 5);
        const bool any = mask.row(3, y, width - 3, row.data() + 3);
        EXPECT_EQ(any, *std::max_element(row.begin() + 3, row.end()) > 0) << y;
        for (int x = 3; x < width; ++x) {
            // Compared without tolerance: both ways have to give the very same float.
            ASSERT_EQ(row[x], mask(x, y)) << x << ' ' << y;
            open += row[x] > 0;
        }
    }
    // Keeps the comparison from passing on an empty or a full mask: of 63000 pixels, between 6300
    // and 31500 have to be open.
    EXPECT_GT(open, width * height / 10);
    EXPECT_LT(open, width * height / 2);
}

TEST(GeometryMask, NoShapes)
{
    EXPECT_FALSE(Row().mask(20, 10).isActive());
    // A mask made from nothing lets the whole effect through.
    EXPECT_EQ(GeometryMask()(3, 4), 1);
}
