#pragma once

// Settings for any operator that has a kernel, and the device that the test program's environment provides.

#include "core/dispatcher.h"
#include "core/operator_registry.h"
#include "core/settings.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>

// Does nothing while the device is in use.
inline bool startCard()
{
    OpenCLManager& manager = *OpenCLManager::instance();
    MP_UI_SetTimingLog(0);
    MP_UI_SetCalcForceMode(MP_CALCMODE_NONE);
    return manager.device(MP_CALCMODE_OPENCL_GPU) ||
           (manager.loadOpenCLLibrary() && manager.setMaxMemAllocSize(MP_CALCMODE_OPENCL_GPU) == 0 &&
            manager.init(MP_CALCMODE_OPENCL_GPU) == 0);
}

inline std::vector<const OperatorRecord*> operatorsWithKernel()
{
    std::vector<const OperatorRecord*> records = allOperators();
    std::erase_if(records, [](const OperatorRecord* record) { return record->onlyCPU; });
    return records;
}

inline std::string shortName(const OperatorRecord& record)
{
    return std::string(record.name).substr(strlen("MP_calcPixel"));
}

// Slider k stands at first + k * step. Each row also serves as a point, a line and a colour.
inline MP_Params kernelSettings(const OperatorRecord& record, float first, float step)
{
    const std::string name = shortName(record);
    MP_Params params = operatorParams(Rows());
    for (int row = 0; row < (record.geometry >= 0 ? record.geometry - 1 : 3); ++row) {
        const float value = first + float(row) * step;
        setRow(params, row,
               row == record.curve
                   ? std::vector<float>{0, 0.1f * first, 0.15f, 0.4f, 0.4f, 0.9f, 0.65f, 1, 0.8f, 0.7f, 1, 0.5f}
                   : std::vector<float>{value, step == 0 ? value : 0.45f, 0.55f, 0.25f, 0.8f});
    }
    if (record.geometry > 0)
        setRow(params, record.geometry - 1, fullOpacity);
    if (name == "ColorSpaceConversion") {
        setRow(params, 3, {0.41f, 0.36f, 0.18f, 0.21f, 0.72f, 0.07f, 0.02f, 0.12f, 0.95f});
        setRow(params, 4, {2 + first, -0.56f, -0.34f, -0.97f, 1.88f, 0.04f, 0.01f, -0.12f, 1.02f});
    }
    return params;
}

// One shape reaches over the left edge, one is nearly a rectangle, and one cuts a hole.
inline void addShapes(const OperatorRecord& record, MP_Params& params, int blendMode)
{
    if (record.geometry < 1)
        return;
    setRow(params, record.geometry - 1, {float(blendMode), 80});
    setRow(params, record.geometry,
           {1, 0.3f, 0.6f, 0.5f, 0.5f, 1,    0.1f, 0.4f, 0, 0,    0,    0,    0,    0,    0,    0,
            1, 0.3f, 0.4f, 0.8f, 0.9f, 0.9f, 0.6f, 0.6f, 2, 0.1f, 0.3f, 0.3f, 0.2f, 0.8f, 0.5f, 0.5f});
}

// In place, but for the one operator whose result is a map. The call must end in the mode that it is given.
inline std::vector<uint16_t> calculated(int mode, const OperatorRecord& record, Picture picture, MP_Params params)
{
    const ScopedSetting forced(MP_UI_GetCalcForceMode, MP_UI_SetCalcForceMode,
                               mode == MP_CALCMODE_CPU ? MP_CALCMODE_CPU : MP_CALCMODE_NONE);
    MP_UI_SetCalcMode(mode == MP_CALCMODE_CPU ? MP_CALCMODE_OPENCL_GPU : MP_CALCMODE_CPU);
    std::vector<uint16_t> map(shortName(record) == "HDRaverage" ? picture.pixels.size() / 3 : 0);
    std::vector<uint16_t>& result = map.empty() ? picture.pixels : map;
    const int bytes = map.empty() ? 6 : 2;
    EXPECT_EQ(0, OpenCLManager::instance()->executeKernel({record.name,
                                                           picture.width,
                                                           picture.height,
                                                           picture.pixels.data(),
                                                           result.data(),
                                                           params,
                                                           {},
                                                           6,
                                                           bytes}));
    EXPECT_EQ(mode, MP_UI_GetCalcMode()) << record.name;
    return result;
}
