#pragma once

// The operators that stack a series: what the user can choose, which sliders each has, and ready-made settings.

#include "model/series/series_snapshot.h"
#include "postprocessing/chain/operator_catalogue.h"

#include <array>

struct FusionControl : OperatorControl
{
    int row = 0;   // of the parameter block: the control's place in the definition
    int order = 0; // its place among the sliders that the user sees
};

struct FusionOperator
{
    QString kernel, name;
    std::vector<FusionControl> controls; // the sliders from top to bottom
};

using FusionOperators = std::vector<FusionOperator>;

FusionOperators readFusionOperators(QIODevice& document); // none after a syntax error
const FusionOperators& fusionOperators();                 // of the program

struct FusionPreset
{
    const char* text; // translated by fusionPresetNames()
    int row;          // of the operator; none for the user's own settings, which come first
    std::array<float, 5> values;
};

constexpr int customFusionPreset = 0, defaultFusionPreset = 2;

const std::vector<FusionPreset>& fusionPresets();
QStringList fusionPresetNames();

// What a series is told by a preset: the values that the dock's sliders would take. Not for the custom one.
QString kernelOf(const FusionPreset& preset);
FusionParameters parametersOf(const FusionPreset& preset);
