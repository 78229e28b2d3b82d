/*
 * Collects the operators' records in a sorted map and answers questions about them by name.
 * findOperator wants the exact name, while the MP_ functions go through recordOf, which also
 * accepts the beginning of a name and falls back to a record for unknown operators. Some answers
 * also depend on the control rows, the speed flags or the luminance option.
 */
#include "core/operator_registry.h"

#include "core/opencl/speed_flags.h"
#include "core/settings.h"

#include <cmath>
#include <map>

// Filled before main() begins, only read afterwards.
static std::map<std::string_view, OperatorRecord>& registry()
{
    // Created at first use, because registrations in other files may run before this file's own
    // globals exist.
    static std::map<std::string_view, OperatorRecord> records;
    return records;
}

OperatorRegistration::OperatorRegistration(const OperatorRecord& record)
{
    // The first record of a name stays and later ones are ignored. The key only points to the
    // name's characters, which must live as long as the program.
    registry().emplace(record.name, record);
}

const OperatorRecord* findOperator(std::string_view name)
{
    const auto found = registry().find(name);
    return found == registry().end() ? nullptr : &found->second;
}

std::vector<const OperatorRecord*> allOperators()
{
    std::vector<const OperatorRecord*> all;
    for (const auto& [name, record] : registry())
        all.push_back(&record);
    return all;
}

bool isZero(const MP_Params& params, int row)
{
    return params.p[row][0] <= 0.001f;
}
bool isMiddle(const MP_Params& params, int row)
{
    return params.p[row][0] >= 0.499f && params.p[row][0] <= 0.501f;
}
bool areMiddle(const MP_Params& params, int rows)
{
    while (rows > 0 && isMiddle(params, rows - 1))
        --rows;
    return rows == 0;
}
bool isNear(const MP_Params& params, int row, float value)
{
    return std::fabs(params.p[row][0] - value) <= 0.001f;
}

static const OperatorRecord& recordOf(const char* name)
{
    static const OperatorRecord unknown{.name = "", .routine = nullptr, .radius = 500};
    const auto found = registry().lower_bound(name); // the name itself, or the first that begins with it
    return found != registry().end() && found->first.starts_with(name) ? found->second : unknown;
}

int MP_isKernelEffective(const char* name, const MP_Params* params)
{
    const OperatorRecord& record = recordOf(name);
    const auto hasBlendMode = [&] { return record.geometry > 0 && !isZero(*params, record.geometry - 1); };
    // Without a neutral rule an operator always counts as effective, and a blend mode other than
    // zero makes even neutral settings effective.
    return !record.neutral || !record.neutral(*params) || hasBlendMode();
}

int MP_getKernelRadius(const char* name, const MP_Params* params)
{
    const Extent radius = recordOf(name).radius;
    // A factor of 40 that follows the slider gives 10 rows at slider 0.5 and preview scaling 0.5.
    // A Length ignores the scaling.
    double rows = radius.factor;
    if (radius.scaledBy == Extent::Slider || radius.scaledBy == Extent::Length)
        rows *= params->p[0][0];
    if (radius.scaledBy == Extent::Slider || radius.scaledBy == Extent::Picture)
        rows *= params->previewscalingfactor;
    return rows > -1e6 && rows < 1e6 ? int(rows) : 0; // also when the slider is not a number
}

unsigned MP_mustRunOnCPU(const char* name)
{
    const OperatorRecord& record = recordOf(name);
    const SpeedFlag* const flag = speedFlagOf(name);
    // A speed flag is just one reason: having no kernel, or a luminance pre-filter while that
    // option is on, also forces the processor.
    return record.onlyCPU || (flag && flag->forceCPU) ||
           (record.pixelLuminance.factor >= 0 && MP_UI_GetLuminanceFlags() > 0);
}

int MP_needsWholeImage(const char* name)
{
    return recordOf(name).wholeImage;
}
int MP_getSplineParamIndex(const char* name)
{
    return recordOf(name).curve;
}
int MP_getGeometryParamIndex(const char* name)
{
    return recordOf(name).geometry;
}
float MP_getLoopstepFactor(const char* name)
{
    return recordOf(name).loopstepFactor;
}
int MP_isToneMappingKernel(const char* name)
{
    return recordOf(name).toneMapping;
}
int MP_needsOriginal(const char* name)
{
    return recordOf(name).needsOriginal;
}
int MP_isSharpnessStackKernel(const char* name)
{
    return recordOf(name).sharpnessStack;
}
int MP_isDetailRemoveKernel(const char* name)
{
    return recordOf(name).detailRemove;
}
