/*
 * Blurs a reduced copy of the picture with a lens shape whose size grows with the distance of the
 * map's height from the focus, then mixes the result back at full size. The constructor prepares
 * what depends only on the input and sliders: the copy, the turned shape with the used columns of
 * its rows, and a brightness weight per pixel. run() changes none of it and can be called
 * repeatedly.
 */
#pragma once

// Depth of field as a plain loop over every pixel of every shape: what tests and benchmarks compare with.

#include "core/pictures/polar_resampling.h"
#include "core/pictures/resampling.h"
#include "core/samplers.h"
#include "operators/textures/library.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <cmath>

class PlainDepthOfField
{
public:
    // The sliders as the operator has them, without mask and blending.
    PlainDepthOfField(const Picture& picture, const Picture& map, const Rows& sliders)
        : m_picture(picture), m_map(map), m_focus(1 - sliders[1][0]), m_range(sliders[2][0] + 0.5f),
          m_saturation(2 * (1 - sliders[6][0]) - 1)
    {
        const TexturePicture shape = texture(chosenSlot(550, 32, sliders[0][0]));
        // Between 0.3 and 0.5 for a slider from 0 to 1.
        const float reduction = 0.2f * sliders[7][0] + 0.3f;
        m_side = shape.width; // the program's own shapes are squares
        // Measured in pixels of the reduced copy, hence the factor reduction.
        m_size = 8 * sliders[3][0] * reduction * float(m_side);
        const int width = std::max(int(reduction * float(picture.width)), 1);
        const int height = std::max(int(reduction * float(picture.height)), 1);
        m_copy = uniformPicture(width, height, 0, 0, 0);
        resizePicture(picture.width, picture.height, picture.pixels.data(), width, height, m_copy.pixels.data());

        std::vector<uint16_t> turned(size_t(m_side) * m_side * 3);
        MP_rotateTwirlParallel(m_side, m_side, shape.words(), turned.data(), 1 - sliders[4][0] - 0.0166f, 0, 0,
                               0.5f, 0.5f, 0);
        // Walking from the last pixel to the first turns the shape by another 180 degrees. The
        // high byte of the second channel is kept.
        for (int i = m_side * m_side - 1; i >= 0; --i)
            m_mask.push_back(turned[3 * i + 1] >> 8);
        // Notes the first and last column above 8 in each row. A row without one keeps first ==
        // m_side, by which blur() skips it.
        for (int y = 0; y < m_side; ++y) {
            int first = m_side, last = 0;
            for (int x = 0; x < m_side; ++x)
                if (m_mask[y * m_side + x] > 8)
                    first = std::min(first, x), last = x;
            m_first.push_back(first);
            m_last.push_back(last);
        }
        const MP_Params params = operatorParams({});
        for (int i = 0; i < width * height; ++i) {
            const uint16_t* c = &m_copy.pixels[3 * i];
            const int red = int(params.lumr * 16384), green = int(params.lumg * 16384),
                      blue = int(params.lumb * 16384);
            const int luminance = (red * c[0] + green * c[1] + blue * c[2]) >> 14;
            // Slider 0 weighs all pixels alike; at 1 the luminance is squared, so half brightness
            // counts a quarter and highlights dominate.
            m_weights.push_back(std::pow(float(luminance) / 65535, 2 * sliders[5][0]));
        }
    }

    Picture run() const
    {
        // A separate target, so that blur() reads unblurred neighbours. Pixels it leaves alone
        // keep their value.
        Picture blurred = m_copy;
        for (int y = 0; y < m_copy.height; ++y)
            for (int x = 0; x < m_copy.width; ++x)
                blur(x, y, &blurred.pixels[(size_t(y) * m_copy.width + x) * 3]);

        Picture result = m_picture;
        for (int y = 0; y < m_picture.height; ++y)
            for (int x = 0; x < m_picture.width; ++x) {
                uint16_t* pixel = &result.pixels[(size_t(y) * m_picture.width + x) * 3];
                float c[3];
                MP_tex2D16intBilinear(float(x) * m_copy.width / m_picture.width,
                                      float(y) * m_copy.height / m_picture.height, m_copy.width, m_copy.height,
                                      blurred.pixels.data(), &c[0], &c[1], &c[2]);
                // Fades the blur in: a diameter of 1 mixes half and half, and from 2 on only the
                // blurred picture counts.
                const float strength = std::min(diameter(x, y, m_picture) / 2, 1.0f);
                for (int i = 0; i < 3; ++i)
                    c[i] = std::lerp(pixel[i] / 65535.0f, c[i], strength);
                // m_saturation is 0 at the middle of the slider and changes nothing, 1 gives grey,
                // and -1 moves the colours away from grey, which is why the result is clamped.
                const float grey = (c[0] + c[1] + c[2]) / 3;
                for (int i = 0; i < 3; ++i)
                    pixel[i] =
                        uint16_t(std::clamp(std::lerp(c[i], grey, m_saturation), 0.0f, 1.0f) * 65535 + 0.01f);
            }
        return result;
    }

private:
    // The picture only tells the scale of x and y; the result is in pixels of the reduced copy in
    // either case.
    float diameter(int x, int y, const Picture& picture) const
    {
        // 64 bits, since the product of two large sides can exceed an int.
        const int column = int64_t(x) * m_map.width / picture.width,
                  row = int64_t(y) * m_map.height / picture.height;
        const float height = m_map.pixels[(size_t(row) * m_map.width + column) * 3 + 1] / 65535.0f;
        return m_size * std::pow(std::fabs(height - m_focus), m_range);
    }

    void blur(int x, int y, uint16_t* result) const
    {
        // Rounds down to an even size: 7.9 becomes 6, and anything below 2 means no blur.
        const int size = int(diameter(x, y, m_copy)) & ~1, width = m_copy.width, height = m_copy.height;
        if (size == 0)
            return;
        const int left = x - size / 2, top = y - size / 2;
        // Clips the shape to the picture: x = 2 with size 10 gives left = -3, so columns start at
        // 3.
        const int firstColumn = std::max(0, -left), endColumn = std::min(size, width - left);
        const float ratio = float(m_side) / size;
        // The step through the shape has 16 fractional bits, its inverse 15. A side of 32 at size
        // 8 gives a ratio of 4, a step of 262144 and an inverse of 8192, a quarter.
        const int step = int(65536 * ratio), inverse = int((int64_t(1) << 31) / step);
        const int firstInShape = int(ratio * firstColumn), endInShape = int(ratio * endColumn);
        float weights = 0, sums[3]{};
        for (int i = std::max(0, -top); i < std::min(size, height - top); ++i) {
            const int row = i * m_side / size;
            const int first = m_first[row], last = m_last[row];
            if (first == m_side)
                continue;
            // Skips columns before the shape begins: with that inverse and first = 10, from is 10
            // * 8192 >> 15 = 2. The end is shortened likewise.
            const int from = firstInShape < first ? firstColumn + int(int64_t(first - firstInShape) * inverse >> 15)
                                                  : firstColumn;
            const int to =
                last < endInShape ? endColumn - int(int64_t(endInShape - last) * inverse >> 15) : endColumn;
            // The cast comes before the factor, so each row starts on a whole pixel of the shape.
            const int start = int(ratio * from) * 65536;
            const uint16_t* pixel = &m_copy.pixels[(size_t(top + i) * width + left + from) * 3];
            const float* weight = &m_weights[size_t(top + i) * width + left + from];
            for (int j = from; j < to; ++j, pixel += 3) {
                const float w = m_mask[row * m_side + ((start + (j - from) * step) >> 16)] * *weight++;
                weights += w;
                for (int c = 0; c < 3; ++c)
                    sums[c] += w * pixel[c];
            }
        }
        // The sum can be zero, as among black pixels with a positive exponent; the pixel then
        // stays as it was.
        if (weights > 0)
            for (int c = 0; c < 3; ++c)
                result[c] = uint16_t(sums[c] / weights + 0.5f);
    }

    // Held by reference, so both pictures must outlive this object.
    const Picture &m_picture, &m_map;
    Picture m_copy;
    int m_side;
    float m_size, m_focus, m_range, m_saturation;
    std::vector<uint8_t> m_mask;
    std::vector<int> m_first, m_last;
    std::vector<float> m_weights;
};
