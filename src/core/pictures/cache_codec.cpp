/*
 * Rearranges 16-bit three-channel pictures in place into forms that compress better, and back
 * again. Encoding takes the chosen steps in a fixed order: differences first, then the split into
 * bytes, then the cosine transforms. Decoding undoes them backwards, so both need the same steps,
 * and a change of order in one needs its mirror in the other. Steps that don't work in place write
 * to one working copy, which is copied back over the picture before the next step reads it.
 */
#include "core/pictures/cache_codec.h"

#include "core/params.h"
#include "core/pictures/block_cosines.h"
#include "core/scratch.h"
#include "core/vectorised.h"

#include <cstring>
#include <initializer_list>

namespace {

VECTORISED
void splitBytes(const uint16_t* __restrict picture, uint8_t* __restrict planes, size_t pixels)
{
    for (int c = 0; c < 3; ++c)
        for (size_t i = 0; i < pixels; ++i) {
            // A green value 0x1234 at pixel i leaves 0x34 at pixels + i and 0x12 at 4 * pixels +
            // i. The six planes take exactly the bytes of the picture.
            planes[pixels * c + i] = uint8_t(picture[i * 3 + c]);
            planes[pixels * (c + 3) + i] = uint8_t(picture[i * 3 + c] >> 8);
        }
}

VECTORISED
void joinBytes(const uint8_t* __restrict planes, uint16_t* __restrict picture, size_t pixels)
{
    for (int c = 0; c < 3; ++c)
        for (size_t i = 0; i < pixels; ++i)
            picture[i * 3 + c] = uint16_t(planes[pixels * c + i] | planes[pixels * (c + 3) + i] << 8);
}

// Halved, so that every difference fits; around 32768, so that small ones share their high byte or nearly so.
void takeDifferences(uint16_t* picture, int width, int height)
{
    const size_t length = size_t(width) * 3;
    // From right to left, since row[i - 3] must still hold its old value. 1000 followed by 1003 is
    // stored as 501 - 500 + 32768 = 32769; the first pixel of a row stays whole.
    for (uint16_t* row = picture; row != picture + length * height; row += length)
        for (size_t i = length - 1; i >= 3; --i)
            row[i] = uint16_t((row[i] >> 1) - (row[i - 3] >> 1) + 32768);
}

void sumDifferences(uint16_t* picture, int width, int height)
{
    const size_t length = size_t(width) * 3;
    // From left to right, because each value builds on the decoded one before it. Twice 32768 is
    // 65536 and drops out in 16 bits: 1000 + 2 * 32769 gives 1002, where 1003 went in.
    for (uint16_t* row = picture; row != picture + length * height; row += length)
        for (size_t i = 3; i < length; ++i)
            row[i] = uint16_t(row[i - 3] + 2 * row[i]);
}

// Runs `work` with a working copy of the picture's size. It is taken first: a step skipped for want of memory would
// make the stored file unreadable.
template <typename Work>
int withWorkingCopy(const uint16_t* picture, int width, int height, int steps, const Work& work)
{
    if (!picture)
        return MP_ZEROPOINTER;
    if (!isPictureSize(width, height))
        return MP_NORESOLUTION;
    try {
        // Only the differences work in place; with them alone the copy has size 0.
        const bool isNeeded = steps & (SplitBytes | BlockCosines | GroupedCosines);
        const Scratch<uint16_t> copy(isNeeded ? size_t(width) * height * 3 : 0);
        work(copy.data());
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }
    return MP_SUCCESS;
}

} // namespace

int MP_encodeBlockDCT(uint16_t* picture, int width, int height, int steps)
{
    return withWorkingCopy(picture, width, height, steps, [=](uint16_t* copy) {
        const size_t pixels = size_t(width) * height;
        const auto takeBack = [&] { std::memcpy(picture, copy, pixels * 6); };
        if (steps & HalvedDifferences)
            takeDifferences(picture, width, height);
        if (steps & SplitBytes) {
            splitBytes(picture, reinterpret_cast<uint8_t*>(copy), pixels);
            takeBack();
        }
        for (const int step : {BlockCosines, GroupedCosines})
            if (steps & step) {
                encodeCosines(picture, copy, width, height, step == GroupedCosines);
                takeBack();
            }
    });
}

int MP_decodeBlockDCT(uint16_t* picture, int width, int height, int steps)
{
    return withWorkingCopy(picture, width, height, steps, [=](uint16_t* copy) {
        const size_t pixels = size_t(width) * height;
        const auto takeBack = [&] { std::memcpy(picture, copy, pixels * 6); };
        for (const int step : {GroupedCosines, BlockCosines})
            if (steps & step) {
                decodeCosines(picture, copy, width, height, step == GroupedCosines);
                takeBack();
            }
        if (steps & SplitBytes) {
            joinBytes(reinterpret_cast<const uint8_t*>(picture), copy, pixels);
            takeBack();
        }
        if (steps & HalvedDifferences)
            sumDifferences(picture, width, height);
    });
}
