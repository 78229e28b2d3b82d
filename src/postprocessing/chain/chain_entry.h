#pragma once

// One operator of a finishing chain, with the values of its controls.

#include "core/params.h"

#include <algorithm>
#include <array>
#include <QString>
#include <vector>

enum ParameterKind {
    SliderParameter,   // its position, 0..1
    PositionParameter, // x, y, as all points 0..1 of the picture
    CurveParameter,    // six points
    ColourParameter,   // its place on the colour wheel, then red, green, blue 0..1
    LineParameter,     // two points
    BlendParameter,    // blend mode, opacity in percent
    GeometryParameter, // 32 shapes of 8 values that limit the operator; a shape that starts with 0 is unused
    ParameterKinds
};

constexpr int valueCount(ParameterKind kind)
{
    constexpr int counts[ParameterKinds] = {1, 2, 12, 5, 4, 2, MP_MAX_PARAMETERSETS};
    return counts[kind];
}

struct SPPParameter
{
    int eType = SliderParameter;
    std::array<float, MP_MAX_PARAMETERSETS> pfValues{};

    bool operator==(const SPPParameter&) const = default;
};

// The catalogue (operator_catalogue.h) makes them and brings stored ones into the shape of their definition, so
// that parameter k is always the operator's k-th control.
struct SPPOperator
{
    QString sKernel; // "MP_calcPixel..."
    QString sName;   // as the user reads it
    int eType = 0;   // of OperatorType
    bool bActive = true;
    int iprecalcSmooth = 0;    // above 0: local contrast is raised first
    bool bReadBWPoint = false; // the operator is told the picture's darkest and brightest luminance
    bool bCalcBW = false;      // black and white point are set again afterwards
    bool bCalcGradation = false;
    std::vector<SPPParameter> vParameters;

    bool operator==(const SPPOperator&) const = default;
};

// What the entry's controls say, for the operator.
inline void setRows(MP_Params& params, const SPPOperator& entry)
{
    for (size_t row = 0; row < entry.vParameters.size() && row < MP_MAX_PARAMETER; ++row)
        std::ranges::copy(entry.vParameters[row].pfValues, params.p[row]);
}
