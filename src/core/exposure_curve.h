#pragma once

// How a photo looks at another exposure. An exposure value is 0..1: at 0.5 the photo is as it was loaded, at 1 it
// is brightest. Each channel of the loaded photo is raised to the power (1.5 - value)^1.3.

#include <cstddef>
#include <cstdint>
#include <vector>

constexpr float exposureAsLoaded = 0.5f;

class ExposureCurve
{
public:
    ExposureCurve(float from, float to); // exposure values of the photo as it is and as it shall be

    bool isNeutral() const { return m_entries.empty(); }
    uint16_t operator()(uint16_t value) const { return isNeutral() ? value : m_entries[value]; }

    // In the caller's thread; src and dst may be the same. A picture has three values a pixel.
    void apply(const uint16_t* src, uint16_t* dst, size_t values) const;

private:
    std::vector<uint16_t> m_entries;
};
