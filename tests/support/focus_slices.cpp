/*
 * Makes one grainy picture and a blurred copy, then puts a different sharp band back into each
 * photo.
 */
#include "support/focus_slices.h"

#include "core/pictures/box_blur.h"
#include "support/test_pictures.h"

#include <algorithm>

FocusSlices focusSlices(int photos, int width, int height)
{
    FocusSlices slices;
    // Grain on the colours of a photo, so that there is something to be sharp everywhere.
    slices.sharp = testPhoto(width, height, 0);
    const Picture grain = randomPicture(width, height);
    // i / 3 * 3 gives a pixel's three channels the same grain. The sum stays within 16 bits: at
    // most 32767 + 16383 + 8192 = 57342.
    for (size_t i = 0; i < grain.pixels.size(); ++i)
        slices.sharp.pixels[i] = uint16_t(slices.sharp.pixels[i] / 2 + grain.pixels[i / 3 * 3] / 4 + 8192);

    Picture blurred = slices.sharp;
    MP_boxBlurRGB16Parallel(8, 2, width, height, slices.sharp.pixels.data(), blurred.pixels.data());
    for (int i = 0; i < photos; ++i) {
        // Multiplying before dividing leaves no gap: 10 rows in 3 photos give 0-2, 3-5 and 6-9.
        const size_t row = size_t(width) * 3, first = row * (height * i / photos),
                     end = row * (height * (i + 1) / photos);
        Picture photo = blurred;
        std::copy(slices.sharp.pixels.begin() + first, slices.sharp.pixels.begin() + end,
                  photo.pixels.begin() + first);
        slices.photos.push_back(std::move(photo));
    }
    return slices;
}
