#pragma once

// A small series on its way to one picture.

#include "fusion/merge.h"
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
    void fuse(bool focusStack)
    {
        MP_UI_SetFocusStackMode(focusStack);
        MP_normalizeWeightMapRows(record(), 0, height, 0);
        MP_fuseExposureRows(record(), 0, height);
    }
};
