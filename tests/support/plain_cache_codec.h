// The block cosine transform of the project cache, step by step and value by value. The fast one must store the
// same bytes.
#pragma once

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <vector>

namespace plain {

// The basis of an 8-point cosine transform: frequency 0 gives 1 at every position.
inline float cosine(int position, int frequency)
{
    return std::cos(float(2 * position + 1) * float(frequency) * 3.1415927f / 16);
}

// Fixed point with 11 fractional bits, cut towards zero: position 0 at frequency 1 gives 2008.6,
// so 2008.
inline int wholeCosine(int position, int frequency)
{
    return int(2048 * cosine(position, frequency));
}

// One over the square root of two, the factor of frequency 0 in each direction.
inline constexpr float half = 0.70710677f;

// Transforms rows in integers, then columns in floats. Pixels beyond the last whole block are not
// written, so the caller must have filled them.
inline void forwardBlocks(const uint16_t* plane, uint16_t* coefficients, int width, int height)
{
    int whole[8][8];
    float forward[8][8];
    for (int x = 0; x < 8; ++x)
        for (int u = 0; u < 8; ++u) {
            whole[x][u] = wholeCosine(x, u);
            // 0.25 belongs to the transform, 1/2048 undoes the scale of the whole cosines, and
            // 1/64 makes the results fit 16 bits. A block of 8000 throughout gives 1000 at
            // frequency 0.
            forward[x][u] = cosine(x, u) * 0.25f * 0.015625f * 0.00048828125f;
        }
    for (int top = 0; top + 8 <= height; top += 8)
        for (int left = 0; left + 8 <= width; left += 8) {
            const size_t corner = size_t(top) * width + left;
            float rows[8][8];
            for (int y = 0; y < 8; ++y)
                for (int u = 0; u < 8; ++u) {
                    // Cannot overflow: at most 8 * 2048 * 65535, about half the range of an int.
                    int sum = 0;
                    for (int x = 0; x < 8; ++x)
                        sum += whole[x][u] * plane[corner + size_t(y) * width + x];
                    rows[y][u] = float(sum);
                }
            for (int v = 0; v < 8; ++v)
                for (int u = 0; u < 8; ++u) {
                    float f = 0;
                    for (int y = 0; y < 8; ++y)
                        f += rows[y][u] * forward[y][v];
                    f = f * (v ? 1 : half) * (u ? 1 : half);
                    // Moves signed values into the unsigned range and rounds them: 1000 is stored
                    // as 33767, and the limits become 0 and 65534.
                    coefficients[corner + size_t(v) * width + u] =
                        uint16_t(int(std::min(std::max(f, -32767.0f), 32767.0f) + 32767.5f));
                }
        }
}

// Goes the other way, columns first in the block's layout: each row of coefficients becomes pixel
// positions, then the rows are combined. The stored 33767 becomes 1000 again, and then 8000 in
// every pixel.
inline void inverseBlocks(const uint16_t* coefficients, uint16_t* plane, int width, int height)
{
    int whole[8][8];
    float inverse[8][8];
    for (int x = 0; x < 8; ++x)
        for (int u = 0; u < 8; ++u) {
            whole[x][u] = wholeCosine(x, u);
            // The factor 64 takes back the 1/64 of the forward direction.
            inverse[x][u] = cosine(x, u) * 0.00048828125f * 0.25f * 64 * (u ? 1 : half);
        }
    for (int top = 0; top + 8 <= height; top += 8)
        for (int left = 0; left + 8 <= width; left += 8) {
            const size_t corner = size_t(top) * width + left;
            float columns[8][8];
            for (int v = 0; v < 8; ++v)
                for (int x = 0; x < 8; ++x) {
                    const uint16_t* row = coefficients + corner + size_t(v) * width;
                    int sum = 0;
                    // Starts at 1, because frequency 0 needs the factor half and is added as a
                    // float below.
                    for (int u = 1; u < 8; ++u)
                        sum += whole[x][u] * (row[u] - 32767);
                    columns[v][x] = half * 2048 * float(row[0] - 32767) + float(sum);
                }
            for (int y = 0; y < 8; ++y)
                for (int x = 0; x < 8; ++x) {
                    // Float sums depend on the order of addition, so a single running sum could
                    // end in a different stored value.
                    float sums[2] = {}; // the even frequencies, then the odd ones
                    for (int v = 0; v < 8; ++v)
                        sums[v % 2] += columns[v][x] * inverse[y][v];
                    // Lifts a result just below a whole number before the fraction is cut: 7999.99
                    // becomes 8000, not 7999.
                    const float pixel = sums[0] + sums[1] + 1.0f / 64;
                    plane[corner + size_t(y) * width + x] =
                        uint16_t(int(std::min(std::max(pixel, 0.0f), 65535.0f)));
                }
        }
}

// All values of the first channel come first, then the second, then the third, so that each can be
// transformed as a plane.
inline std::vector<uint16_t> toPlanes(const std::vector<uint16_t>& picture)
{
    const size_t pixels = picture.size() / 3;
    std::vector<uint16_t> planes(picture.size());
    for (size_t i = 0; i < pixels; ++i)
        for (int c = 0; c < 3; ++c)
            planes[pixels * c + i] = picture[i * 3 + c];
    return planes;
}

inline std::vector<uint16_t> toPicture(const std::vector<uint16_t>& planes)
{
    const size_t pixels = planes.size() / 3;
    std::vector<uint16_t> picture(planes.size());
    for (size_t i = 0; i < pixels; ++i)
        for (int c = 0; c < 3; ++c)
            picture[i * 3 + c] = planes[pixels * c + i];
    return picture;
}

// Both as the step `BlockCosines` does.
inline void encode(std::vector<uint16_t>& picture, int width, int height)
{
    const std::vector<uint16_t> planes = toPlanes(picture);
    // Fills the edges that no whole block covers; they stay untransformed.
    picture = planes;
    for (int c = 0; c < 3; ++c)
        forwardBlocks(&planes[planes.size() / 3 * c], &picture[planes.size() / 3 * c], width, height);
}

inline void decode(std::vector<uint16_t>& picture, int width, int height)
{
    // Starts as a copy for the same reason: edge values pass through unchanged.
    std::vector<uint16_t> planes = picture;
    for (int c = 0; c < 3; ++c)
        inverseBlocks(&picture[planes.size() / 3 * c], &planes[planes.size() / 3 * c], width, height);
    picture = toPicture(planes);
}

} // namespace plain
