#pragma once

// The steps from the photos of a series and their weight maps to one picture. All work on the same record; the rows
// first..end-1 of a step stand for themselves.

#include <cstdint>

constexpr int maxFusedPhotos = 500;

// What belongs to one photo stands in the same slot of each list. A photo takes part when picture, weight map and
// manual map are there.
struct SeriesFusionData
{
    int32_t width = 0, height = 0;
    const uint16_t* images[maxFusedPhotos] = {};
    uint16_t* weightMaps[maxFusedPhotos] = {};
    const int16_t* manualMaps[maxFusedPhotos] = {}; // painted and de-ghosting weights
    int32_t synthetic[maxFusedPhotos] = {};
    float globalWeight[maxFusedPhotos] = {};
    float avgLuminance[maxFusedPhotos] = {};
    const uint16_t* masterImage = nullptr;
    uint16_t* result = nullptr;
    uint16_t* depthMap = nullptr;
    float params[10][256] = {};
    float previewScale = 1;
    float curveValue = 0;                   // shape of the weighting curve, 0..1
    struct FIBITMAP* floatBitmap = nullptr; // for the fusion to 32-bit formats
};

// Makes the weights of a pixel comparable: their sum becomes a full weight. In focus-stack mode
// (MP_UI_SetFocusStackMode) only the sharpest photo keeps a weight, and where nothing is sharp the last one, or
// with `invert` the first.
void MP_normalizeWeightMapRows(const SeriesFusionData& data, int first, int end, int invert);

// Mixes the photos by their weights into the result.
void MP_fuseExposureRows(const SeriesFusionData& data, int first, int end);

// Which photo counts most: 65535 for the first, 0 for the last, or the other way round with `invert`.
void MP_createDepthMapRows(const SeriesFusionData& data, int first, int end, int invert);
