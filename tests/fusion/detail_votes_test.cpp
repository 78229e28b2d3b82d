/*
 * Lets photos of a stack vote on each pixel and checks which of them lose their weight. Photos
 * that disagree with the majority are set to 0 within a radius, the inverse kind keeps just what
 * differs, and the others keep the weight they were added with. The stacks are made of even greys
 * or one scene at several exposures, so the outcome of a vote is known beforehand. Weights are
 * changed in place, so a stack is built anew for each vote that should succeed.
 */
#include "core/operator_registry.h"
#include "core/scratch.h"
#include "core/start_up.h"
#include "fusion/weights/detail_votes.h"
#include "stack.h"

#include <algorithm>
#include <gtest/gtest.h>

namespace {

constexpr int width = 300, height = 150;
using Vote = decltype(&MP_calcPixelDetailLUM);

// Photos of an even grey, in which the last one shows something of another brightness in one place.
Stack ghostAt(const std::vector<std::pair<int, int>>& pixels)
{
    Stack stack(width, height);
    for (const uint16_t grey : {10000, 12000, 11000})
        stack.add(evenPicture(width, height, grey, grey, grey), 4711);
    // Three values per pixel are set to 50000, far from the 10000 to 12000 of the other photos.
    for (const auto& [x, y] : pixels)
        std::fill_n(&stack.photos[2][(size_t(y) * width + x) * 3], 3, 50000);
    return stack;
}

} // namespace

TEST(DetailVotes, TheMinorityLosesItsWeightAroundThePixel)
{
    MP_UI_Init("", 8);
    // Two opposite corners, where the radius is cut off by the picture, two pixels that touch
    // diagonally at column 256 and row 64, and one in the open.
    const std::vector<std::pair<int, int>> ghosts = {{0, 0}, {255, 63}, {256, 64}, {299, 149}, {100, 70}};
    for (const int radius : {0, 1, 5, 40}) {
        Stack stack = ghostAt(ghosts);
        EXPECT_EQ(0, MP_calcPixelDetailLUM(stack.record(), 2, radius, 3, -1, 0, 1));
        EXPECT_EQ(Pixels(width * height, 4711), stack.weights[0]);
        EXPECT_EQ(Pixels(width * height, 4711), stack.weights[1]);
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                // The neighbourhood is a square: radius 1 clears nine pixels around 100, 70, but
                // four around the corner 0, 0. Radius 0 clears the pixel alone.
                const bool isNear = std::any_of(ghosts.begin(), ghosts.end(), [&](const auto& ghost) {
                    return std::abs(x - ghost.first) <= radius && std::abs(y - ghost.second) <= radius;
                });
                ASSERT_EQ(isNear ? 0 : 4711, stack.weights[2][y * width + x])
                    << x << ' ' << y << " radius " << radius;
            }
    }
}

TEST(DetailVotes, EachKindOfVote)
{
    MP_UI_Init("", 8);
    const struct
    {
        const char* name;
        Vote vote;
        Pixels grey; // one photo each
        // In a tie nobody is in the minority, so all photos stay, and the inverse kind drops them
        // all. Among the colours, 10000, 11000 and 9000 outvote 50000 and 60000.
        Pixels kept; // weights of 1 where the photo stays
    } cases[] = {
        {"luminance", MP_calcPixelDetailLUM, {10000, 12000, 50000}, {1, 1, 0}},
        {"what moves", MP_calcPixelDetailCreateLUM, {10000, 12000, 50000}, {0, 0, 1}},
        {"a tie", MP_calcPixelDetailLUM, {10000, 50000}, {1, 1}},
        {"a tie of what moves", MP_calcPixelDetailCreateLUM, {10000, 50000}, {0, 0}},
        {"colours", MP_calcPixelDetailRGB, {10000, 50000, 60000, 11000, 9000}, {1, 0, 0, 1, 1}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        const bool onlyGreen = c.vote == MP_calcPixelDetailRGB; // a colour that the luminance hardly shows
        Stack stack(3, 2);
        for (const uint16_t grey : c.grey)
            stack.add(evenPicture(3, 2, onlyGreen ? 10000 : grey, grey, onlyGreen ? 10000 : grey), 1);
        // The radius of 9 exceeds the 3 by 2 picture, so reading and clearing must stop at its
        // edges.
        EXPECT_EQ(0, c.vote(stack.record(), 1, 9, int(c.grey.size()), -1, 0, 1)); // too few levels become two
        for (size_t k = 0; k < c.kept.size(); ++k)
            EXPECT_EQ(Pixels(6, c.kept[k]), stack.weights[k]) << k;
    }
}

TEST(DetailVotes, LevelMapsSeeThroughTheExposure)
{
    MP_UI_Init("", 8);
    for (const int levels : {4, 6, 12}) {
        // The same scene at three exposures; the last photo shows its negative in one place.
        Stack stack(width, height);
        const Pixels scene = grain(width, height, 4, 1000, 60000);
        // Halving the exposure halves the values but keeps their order, which is what lets level
        // maps agree across the photos.
        for (const float exposure : {1.0f, 0.5f, 0.25f}) {
            Pixels photo;
            // Takes the first colour of each pixel for all three, which makes the photo grey.
            for (size_t i = 0; i < scene.size(); ++i)
                photo.push_back(uint16_t(scene[i / 3 * 3] * exposure));
            stack.add(photo, 4711);
        }
        for (int y = 50; y < 80; ++y)
            for (int i = 3 * 100; i < 3 * 150; ++i) {
                uint16_t& value = stack.photos[2][size_t(y) * width * 3 + i];
                // At a quarter of the exposure the values lie between 250 and 15000. Subtracting
                // from the sum of both ends mirrors them within that range, so 250 becomes 15000.
                value = uint16_t(15250 - value);
            }
        EXPECT_EQ(0, MP_calcPixelDetailMTB(stack.record(), levels, 0, 3, -1, 0, 1));
        int inside = 0, outside = 0;
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                const bool isInside = x >= 100 && x < 150 && y >= 50 && y < 80;
                (isInside ? inside : outside) += stack.weights[2][y * width + x] == 0;
            }
        // 1200 of the 1500 pixels have to go, not all, as a value near the middle keeps its level
        // when mirrored. Outside, fewer than 2250 of 45000 may be lost by mistake.
        EXPECT_GT(inside, 50 * 30 * 8 / 10) << levels;
        EXPECT_LT(outside, width * height / 20) << levels;

        Stack same = ghostAt({{9, 9}});
        // Either of the first two scratch requests may fail. Both times the weights must stay
        // whole, even at the pixel that would lose the vote.
        failScratchRequest(1);
        EXPECT_EQ(-1, MP_calcPixelDetailMTB(same.record(), levels, 1, 3, -1, 0, 1));
        failScratchRequest(2);
        EXPECT_EQ(-1, MP_calcPixelDetailMTB(same.record(), levels, 1, 3, -1, 0, 1));
        failScratchRequest(0);
        EXPECT_EQ(Pixels(width * height, 4711), same.weights[2]);
    }
}

// The names must be registered as kernels that remove details, and not be taken for those of
// sharpness stacking.
TEST(DetailVotes, AreKnownByName)
{
    for (const char* name :
         {"MP_calcPixelDetailLUM", "MP_calcPixelDetailRGB", "MP_calcPixelDetailCreateLUM", "MP_calcPixelDetailMTB"})
        EXPECT_TRUE(MP_isDetailRemoveKernel(name) && !MP_isSharpnessStackKernel(name)) << name;
}
