/*
 * Chooses evenly spread places on the strip, scales each frame they need once, and then copies or
 * fades the thumbnails into place. Everything that can fail happens before the first write to the
 * strip, so an error code leaves the caller's pixels untouched. The holes come last, because the
 * thumbnails take up the full height.
 */
#include "core/drawing/sequence_strip.h"

#include "core/drawing/display_pixels.h"
#include "core/params.h"
#include "core/pictures/resampling.h"
#include "core/scratch.h"

#include <algorithm>
#include <map>
#include <vector>

namespace {

constexpr uint32_t filmColour = displayGrey(0x2e);

struct Slot
{
    int left;
    int frameA, frameB, shareOfB; // in 256ths
};

std::vector<Slot> slotsOf(int stripW, int thumbnailW, int frameCount, bool blend)
{
    std::vector<Slot> result;
    const int count = std::max(stripW / thumbnailW, 1), last = frameCount - 1;
    for (int i = 0; i < count; ++i) {
        // The first thumbnail touches the left end and the last one the right end: 1000 pixels
        // with thumbnails of 300 give 0, 350 and 700. A thumbnail wider than the strip gets one
        // slot at 0.
        const int left = (stripW - thumbnailW) * i / std::max(count - 1, 1);
        // The time is that of the slot's left edge. For 10 frames and left 350, blending gives
        // 3.15, so frame 3 takes 38/256 of frame 4; without blending it is 3.5, which is plainly
        // frame 3.
        const float time = float((blend ? std::max(last, 1) : frameCount) * left) / float(stripW);
        const int frame = std::min(int(time), last), share = blend ? int((time - float(frame)) * 256) : 0;
        result.push_back({left, frame, share > 0 ? std::min(frame + 1, last) : frame, share});
    }
    return result;
}

void perforate(uint32_t* strip, int width, int height)
{
    // Each band is 7 rows high. A hole is 4 x 3 pixels, repeated every 8 columns, and is simply
    // not painted, so whatever lies below stays visible.
    for (int k = 0; k < std::min(7, height); ++k)
        for (const int y : {k, height - 1 - k})
            for (int x = 0; x < width; ++x)
                if (const bool isHole = k >= 3 && k <= 5 && (x & 7) >= 2 && (x & 7) <= 5; !isHole)
                    strip[ptrdiff_t(y) * width + x] = filmColour;
}

} // namespace

int MP_UI_drawSequenceStrip(int srcW, int srcH, int stripW, int stripH, int frameCount,
                            const uint16_t* const* frames, uint32_t* dst, int blend)
{
    if (std::min({srcW, srcH, stripW, stripH, frameCount}) < 1)
        return MP_NORESOLUTION;
    if (!dst || !frames || std::count(frames, frames + frameCount, nullptr) > 0)
        return MP_ZEROPOINTER;
    const int width = int(double(stripH) * srcW / srcH); // of a thumbnail

    std::vector<Slot> places;
    std::map<int, Scratch<uint16_t>> thumbnails; // of the frames that are seen
    try {
        // A very narrow picture can round to a width of 0. Then there are no slots, which also
        // avoids a division by zero, and the strip shows bare film.
        if (width > 0)
            places = slotsOf(stripW, width, frameCount, blend);
        for (const Slot& slot : places)
            for (const int frame : {slot.frameA, slot.frameB})
                if (Scratch<uint16_t>& thumbnail = thumbnails[frame]; !thumbnail) {
                    thumbnail = Scratch<uint16_t>(size_t(width) * size_t(stripH) * 3);
                    if (const int code = resizePicture(srcW, srcH, frames[frame], width, stripH, thumbnail.data()))
                        return code;
                }
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }

    std::fill_n(dst, size_t(stripW) * size_t(stripH), filmColour);
    for (const Slot& slot : places) {
        // These lookups only find entries made above, so nothing is allocated outside the try
        // block.
        const uint16_t *const a = thumbnails[slot.frameA].data(), *const b = thumbnails[slot.frameB].data();
        for (int y = 0; y < stripH; ++y)
            for (int x = 0; x < std::min(width, stripW - slot.left); ++x) {
                const ptrdiff_t i = (ptrdiff_t(y) * width + x) * 3;
                const auto channel = [&](int c) { return fade(a[i + c], b[i + c], slot.shareOfB); };
                dst[ptrdiff_t(y) * stripW + slot.left + x] = toARGB(channel(0), channel(1), channel(2));
            }
    }
    perforate(dst, stripW, stripH);
    return MP_SUCCESS;
}
