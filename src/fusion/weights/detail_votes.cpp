/*
 * Lets the photos of a series vote in each pixel and takes the weight from those that lose. A
 * ballot sorts each photo into a group, by luminance, by one colour channel or by a level map, and
 * the size of the groups decides who is marked. Marks spread by a radius in both directions, and
 * then the weights under them become 0. The entry points differ in their ballots and in whether
 * the largest group wins or loses; takeVotes does the rest for all of them, stripe by stripe.
 */
#include "fusion/weights/detail_votes.h"

#include "core/operator_registry.h"
#include "core/progress_share.h"
#include "core/scratch.h"
#include "core/vectorised.h"
#include "fusion/alignment/level_map.h"
#include "fusion/merge/merge.h"
#include "fusion/merge/photo_stack.h"

#include <cstring>
#include <functional>
#include <vector>

// The series finds these by name among the weight operators, but calls them with the whole series at once.
#define VOTE(Name)                                                                                                 \
    static const OperatorRegistration record##Name(                                                                \
        {.name = "MP_calcPixel" #Name, .routine = nullptr, .radius = 500, .onlyCPU = true, .detailRemove = true});
VOTE(DetailLUM)
VOTE(DetailRGB)
VOTE(DetailCreateLUM)
VOTE(DetailMTB)

namespace {

// Bounds the vote counters in vote(), so each level count passed there must not exceed it.
constexpr int mostLevels = 16;

// The photos that have both a picture and a weight map, packed without gaps; a manual map is not
// asked for. An index here need not be the slot in the series.
struct Voters
{
    std::vector<const uint16_t*> pictures;
    std::vector<uint16_t*> weights;
    int width, height;

    Voters(const SeriesFusionData& data, int count) : width(data.width), height(data.height)
    {
        // `count` limits the slots that are looked at, not the photos that are found.
        for (int k = 0; k < std::min(count, maxFusedPhotos); ++k)
            if (data.images[k] && data.weightMaps[k]) {
                pictures.push_back(data.images[k]);
                weights.push_back(data.weightMaps[k]);
            }
    }
    int count() const { return int(pictures.size()); }
};

// Tells the group of each of `count` pixels of a photo, from `at` on.
using Ballot = std::function<void(int photo, size_t at, int count, uint8_t* levels)>;

VECTORISED void countVotes(const uint8_t* __restrict levels, int level, int count, uint16_t* __restrict votes)
{
    for (int i = 0; i < count; ++i)
        votes[i] += levels[i] == level;
}

VECTORISED void findLargest(const uint16_t* __restrict votes, int count, uint16_t* __restrict most)
{
    for (int i = 0; i < count; ++i)
        most[i] = std::max(most[i], votes[i]);
}

// Marks the photo where its group is not the largest, or where it is.
VECTORISED void markLosers(const uint8_t* __restrict levels, int level, const uint16_t* __restrict votes,
                           const uint16_t* __restrict most, bool winnersLose, int count, uint8_t* __restrict marks)
{
    // Groups that tie for the largest all count as largest. Five photos in the groups 3, 3, 7, 7
    // and 1 have a largest count of 2: the fifth is marked, or the first four with `winnersLose`.
    // Marks are only added, so with several ballots one lost vote is enough.
    for (int i = 0; i < count; ++i)
        marks[i] |= (levels[i] == level) & ((votes[i] == most[i]) == winnersLose);
}

void vote(const Ballot& ballot, int photos, int levelCount, bool winnersLose, size_t at, int count, uint8_t* marks,
          size_t marksPerPhoto)
{
    // The groups of all photos are kept, since the largest group is known only after the last
    // photo has voted.
    alignas(64) uint8_t levels[maxFusedPhotos][runLength];
    alignas(64) uint16_t votes[mostLevels][runLength] = {}, most[runLength] = {};
    for (int photo = 0; photo < photos; ++photo) {
        ballot(photo, at, count, levels[photo]);
        for (int level = 0; level < levelCount; ++level)
            countVotes(levels[photo], level, count, votes[level]);
    }
    for (int level = 0; level < levelCount; ++level)
        findLargest(votes[level], count, most);
    for (int photo = 0; photo < photos; ++photo)
        for (int level = 0; level < levelCount; ++level)
            markLosers(levels[photo], level, votes[level], most, winnersLose, count, marks + photo * marksPerPhoto);
}

// Marks also count `radius` pixels to the left and right.
void widenMarks(uint8_t* marks, int width, int radius)
{
    // Widened marks get a value of their own, so that they don't count as a source and spread
    // further. With a radius of 2, a mark at 5 reaches 3 to 7.
    constexpr uint8_t marked = 1, near = 2;
    // Just out of reach of the first pixel, as if the nearest mark lay outside the row; the pass
    // from the right starts the same way.
    int last = -radius - 1;
    for (int x = 0; x < width; ++x)
        if (marks[x] == marked)
            last = x;
        else if (x - last <= radius)
            marks[x] = near;
    last = width + radius;
    for (int x = width - 1; x >= 0; --x)
        if (marks[x] == marked)
            last = x;
        else if (last - x <= radius)
            marks[x] = near;
}

VECTORISED void clearMarked(const uint8_t* __restrict marks, int count, uint16_t* __restrict weights)
{
    // Both kinds of marks clear the weight.
    for (int i = 0; i < count; ++i)
        weights[i] = marks[i] ? 0 : weights[i];
}

// Stripe by stripe, so that the marks of many large photos need little memory.
int takeVotes(const Voters& voters, std::initializer_list<Ballot> ballots, int levelCount, int radius,
              bool winnersLose, const ProgressShare& progress)
{
    const int width = voters.width, height = voters.height, photos = voters.count();
    radius = std::clamp(radius, 0, std::max(width, height));
    // Up to 2 * radius rows around a stripe are voted on again for its neighbours. At four times
    // the radius that is at most half as much work on top: a radius of 100 gives stripes of 400
    // rows with marks for up to 600.
    const int stripe = std::max(64, 4 * radius);
    const size_t marksPerPhoto = size_t(std::min(stripe + 2 * radius, height)) * width;
    const Scratch<uint8_t> marks(marksPerPhoto * photos);

    for (int top = 0; top < height; top += stripe) {
        const int bottom = std::min(top + stripe, height);
        // A pixel is also cleared by marks up to `radius` rows away, so the votes reach beyond the
        // stripe on both sides. Repeating them for the next stripe gives the same marks, because
        // the ballots read pictures or maps and not the weights that are being cleared.
        const int firstMarked = std::max(top - radius, 0), endMarked = std::min(bottom + radius, height);
        forEachRow(width, endMarked - firstMarked, [&](int row) {
            uint8_t* const rowMarks = marks.data() + size_t(row) * width;
            // The buffer serves one stripe after the other, and voting only adds marks, so old
            // ones have to go first.
            for (int photo = 0; photo < photos; ++photo)
                std::memset(rowMarks + photo * marksPerPhoto, 0, width);
            for (const Ballot& ballot : ballots)
                for (int x = 0; x < width; x += runLength)
                    vote(ballot, photos, levelCount, winnersLose, size_t(firstMarked + row) * width + x,
                         std::min(runLength, width - x), rowMarks + x, marksPerPhoto);
            // After the last ballot, since marks from each of them have to spread.
            for (int photo = 0; photo < photos; ++photo)
                widenMarks(rowMarks + photo * marksPerPhoto, width, radius);
        });
        // Needs the finished marks of the rows above and below, hence a second pass. Together with
        // the widening along the row, each mark clears a square with sides of 2 * radius + 1
        // pixels. Each row writes to its own weights alone.
        forEachRow(width, bottom - top, [&](int row) {
            const int y = top + row;
            for (int photo = 0; photo < photos; ++photo)
                for (int near = std::max(y - radius, 0); near <= std::min(y + radius, height - 1); ++near)
                    clearMarked(marks.data() + photo * marksPerPhoto + size_t(near - firstMarked) * width, width,
                                voters.weights[photo] + size_t(y) * width);
        });
        progress.report(float(bottom) / float(height));
    }
    return MP_SUCCESS;
}

// A photo's group by one value of its pixels, 0..65535.
template <typename ValueOfPixel>
Ballot groupBy(const Voters& voters, int levelCount, const ValueOfPixel& valueOfPixel)
{
    // Holds `voters` by reference, so the ballot must not outlive it.
    return [&voters, levelCount, valueOfPixel](int photo, size_t at, int count, uint8_t* levels) {
        const uint16_t* const pixels = voters.pictures[photo] + 3 * at;
        // With 4 levels the value 40000 falls into group 2, as 160000 >> 16 is 2. Even 65535 stays
        // below the level count.
        for (int i = 0; i < count; ++i)
            levels[i] = uint8_t(valueOfPixel(pixels + 3 * i) * levelCount >> 16);
    };
}

int voteByLuminance(const SeriesFusionData& data, int levels, int radius, int count, bool winnersLose,
                    const ProgressShare& progress)
try {
    const Voters voters(data, count);
    // Fewer than two groups could not tell photos apart, and more than mostLevels would overrun
    // the counters.
    levels = std::clamp(levels, 2, mostLevels);
    const Ballot luminance = groupBy(voters, levels, [](const uint16_t* p) { return (p[0] + p[1] + p[2]) / 3; });
    return takeVotes(voters, {luminance}, levels, radius, winnersLose, progress);
} catch (const std::bad_alloc&) {
    return MP_OUTOFMEMORY;
}

} // namespace

int MP_calcPixelDetailLUM(const SeriesFusionData& data, int levels, int radius, int count, int progressId,
                          float progressOffset, float progressScale)
{
    return voteByLuminance(data, levels, radius, count, false, {progressId, progressOffset, progressScale});
}

int MP_calcPixelDetailCreateLUM(const SeriesFusionData& data, int levels, int radius, int count, int progressId,
                                float progressOffset, float progressScale)
{
    // The opposite of the plain luminance vote: photos in the largest group lose their weight, and
    // those that differ from the majority keep it.
    return voteByLuminance(data, levels, radius, count, true, {progressId, progressOffset, progressScale});
}

int MP_calcPixelDetailRGB(const SeriesFusionData& data, int levels, int radius, int count, int progressId,
                          float progressOffset, float progressScale)
try {
    const Voters voters(data, count);
    levels = std::clamp(levels, 2, mostLevels);
    const auto channel = [&](int c) {
        return groupBy(voters, levels, [c](const uint16_t* p) { return int(p[c]); });
    };
    // One ballot per channel, all adding to the same marks: a photo loses a pixel when it is
    // outside the largest group in at least one channel.
    return takeVotes(voters, {channel(0), channel(1), channel(2)}, levels, radius, false,
                     {progressId, progressOffset, progressScale});
} catch (const std::bad_alloc&) {
    return MP_OUTOFMEMORY;
}

int MP_calcPixelDetailMTB(const SeriesFusionData& data, int levels, int radius, int count, int progressId,
                          float progressOffset, float progressScale)
try {
    MP_freeTempBuffer();
    const Voters voters(data, count);
    const size_t pixels = size_t(voters.width) * voters.height;
    // One byte per pixel for every photo at full size. Unlike the marks, the maps are made from
    // whole pictures and must last through all stripes.
    const Scratch<uint8_t> maps(pixels * voters.count());
    // Only three kinds of map exist, so the wish is rounded: up to 4 gives 4 groups, 5 to 8 gives
    // 6, and more gives 12.
    const int levelCount = levels <= 4 ? 4 : levels <= 8 ? 6 : 12;
    const auto buildMap = levelCount == 4   ? MP_calcLevelMap4
                          : levelCount == 6 ? MP_calcLevelMap
                                            : MP_calcLevelMap12;
    for (int photo = 0; photo < voters.count(); ++photo)
        buildMap(voters.pictures[photo], maps.data() + photo * pixels, voters.width, voters.height, nullptr,
                 nullptr, nullptr);
    // The map already holds the groups, so voting merely copies them out.
    const Ballot byMap = [&](int photo, size_t at, int length, uint8_t* group) {
        std::copy_n(maps.data() + photo * pixels + at, length, group);
    };
    return takeVotes(voters, {byMap}, levelCount, radius, false, {progressId, progressOffset, progressScale});
} catch (const std::bad_alloc&) {
    return MP_OUTOFMEMORY;
}
