#pragma once

// The landscape that streaks run over: the slopes of a picture's luminance, smoothed.

#include "operators/frame/operator_call.h"
#include "operators/frame/step_timer.h"

// In units of 1/65535 around `level`
struct Gradient
{
    static constexpr int level = 32767;

    uint16_t across;   // above the level where it gets darker to the right
    uint16_t contrast; // of the pixel against its surroundings
    uint16_t down;

    // -0.5..0.5
    float slopeAcross() const { return float(across) / 65535 - 0.5f; }
    float slopeDown() const { return float(down) / 65535 - 0.5f; }
    float standsOut() const { return 2 * std::fabs(float(contrast) / 65535 - 0.5f); } // 0..1
};

// One value for each pixel of a call.
template <typename Value> class Field
{
public:
    Field() = default;
    explicit Field(const OperatorCall& call) : m_width(call.width), m_values(call.pixelCount()) {}
    // valueAt(x, y) gives them.
    template <typename ValueAt> Field(const OperatorCall& call, const ValueAt& valueAt) : Field(call)
    {
        forEachRow(call.width, call.height, [&](int y) {
            for (int x = 0; x < call.width; ++x)
                (*this)(x, y) = valueAt(x, y);
        });
    }

    Value& operator()(int x, int y) const { return m_values[size_t(y) * m_width + x]; }

private:
    int m_width = 0;
    Scratch<Value> m_values;
};

// Both take a little of the progress, and throw std::bad_alloc. Their results are worthless once the abort flag is
// set.

// The input with less local contrast, so that grain and fine detail start no streaks.
Scratch<uint16_t> calmedPicture(const OperatorCall& call, StepTimer& timer);
// Smoothed by the operator's first slider.
Field<Gradient> gradientField(const OperatorCall& call, const uint16_t* picture, StepTimer& timer);

// Lengths in a preview shrink by this, not by the whole of its scale.
inline float streakScale(const OperatorCall& call)
{
    return std::sqrt(std::max(call.previewScale(), 1e-6f));
}
inline int smoothingRadius(const OperatorCall& call)
{
    return int(streakScale(call) * call.slider(0) * 25);
}
