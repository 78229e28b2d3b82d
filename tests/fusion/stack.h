/*
 * Holds the photos of a small series with their weight maps, painted maps and results, and drives
 * the fusion over them. Photos come in through add(); record() then hands pointers to these
 * buffers to the fusion's own record. From there either fuse() merges with the weights as given,
 * or stackFocusSeries() calculates them from the photos first. The Stack owns all the memory, so
 * it must outlive any use of the record.
 */
#pragma once

// A small series on its way to one picture.

#include "core/dispatcher.h"
#include "fusion/merge/merge.h"
#include "photos.h"

#include <memory>

struct Stack
{
    int width, height;
    std::vector<Pixels> photos;
    std::vector<Pixels> weights;
    std::vector<std::vector<int16_t>> manual;
    Pixels result, depth;
    std::unique_ptr<SeriesFusionData> data = std::make_unique<SeriesFusionData>();

    Stack(int width, int height)
        : width(width), height(height), result(size_t(width) * height * 3), depth(size_t(width) * height)
    {
    }
    // With the same weights everywhere.
    void add(const Pixels& photo, uint16_t weight, int16_t painted = 0)
    {
        photos.push_back(photo);
        weights.emplace_back(size_t(width) * height, weight);
        manual.emplace_back(size_t(width) * height, painted);
    }
    // Fills the record anew at each call. A photo added later is missing from it until the next
    // call.
    SeriesFusionData& record()
    {
        data->width = width;
        data->height = height;
        for (size_t i = 0; i < photos.size(); ++i) {
            data->images[i] = photos[i].data();
            data->weightMaps[i] = weights[i].data();
            data->manualMaps[i] = manual[i].data();
        }
        data->result = result.data();
        data->depthMap = depth.data();
        return *data;
    }
    // From photos in focus to the sharp picture and its depth map, with the settings that the program begins with.
    void weigh()
    {
        // Reads six bytes per pixel, three channels of 16 bits, and writes one 16 bit weight.
        const MP_Params params = operatorParams({{0.75f}, {0}, {1}, {0}, {0.25f}, {1}});
        for (size_t i = 0; i < photos.size(); ++i)
            run("MP_calcPixelHDRfocusstackmce", photos[i].data(), weights[i].data(), 6, params);
    }
    void smooth()
    {
        // The radius grows with the longer side: 1000 pixels give (1000 * 0.5 * 0.48 - 1) * 0.2 =
        // 47.8. The maps are blurred in place.
        const float radius = (float(std::max(width, height)) * 0.5f * 0.48f - 1) * 0.2f;
        for (Pixels& map : weights)
            run("MP_calcPixelHDRlinBlurHorVer", map.data(), map.data(), 2, operatorParams({{radius}, {2}}));
    }
    // The order matters: the weights are normalized before they are blurred, and the blurred ones
    // serve both the picture and the depth map. The last two calls can use *data directly, because
    // record() has filled it and the blur keeps the buffers where they are.
    void stackFocusSeries()
    {
        MP_UI_SetFocusStackMode(1);
        weigh();
        MP_normalizeWeightMapRows(record(), 0, height, 0);
        smooth();
        MP_fuseExposureRows(*data, 0, height);
        MP_createDepthMapRows(*data, 0, height, 0);
    }
    void run(const char* name, const uint16_t* from, uint16_t* to, int bytesPerPixel, MP_Params params) const
    {
        OpenCLManager::instance()->executeKernel({name, width, height, from, to, params, {}, bytesPerPixel, 2});
    }

    // Leaves out weigh() and smooth(), so the weights given to add() decide the result.
    void fuse(bool focusStack)
    {
        MP_UI_SetFocusStackMode(focusStack);
        MP_normalizeWeightMapRows(record(), 0, height, 0);
        MP_fuseExposureRows(record(), 0, height);
    }
};
