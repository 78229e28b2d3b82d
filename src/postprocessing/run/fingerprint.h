#pragma once

// A fingerprint stands for all that a picture follows from. While it stays the same, the picture need not be
// calculated again. Each is the seed of the next.

#include <cstdint>
#include <QHashFunctions>
#include <span>

template <typename T> size_t fingerprint(size_t seed, std::span<const T> values)
{
    static_assert(std::has_unique_object_representations_v<T> || std::is_floating_point_v<T>);
    return qHashBits(values.data(), values.size_bytes(), seed);
}
template <typename T> size_t fingerprint(size_t seed, std::initializer_list<T> values)
{
    return fingerprint(seed, std::span<const T>(values.begin(), values.size()));
}

size_t pictureFingerprint(const uint16_t* pixels, int width, int height);
