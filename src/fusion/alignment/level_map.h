#pragma once

// Photos of one scene that differ in exposure or focus can't be compared by their values. A level map gives each
// pixel the number of the brightness band it falls in. The bands hold fixed shares of the photo's own pixels, so
// two photos have the same numbers where they show the same thing, and the share of equal numbers tells how well
// they lie on one another.

#include "core/params.h"

// Maps with 6, 4 and 12 bands, 0 for the darkest. q17, q50 and q83 receive the brightness (0..1) below which 17, 50
// and 83 % of the pixels lie; each may be null.
void MP_calcLevelMap(const uint16_t* image, uint8_t* map, int w, int h, float* q17 = nullptr, float* q50 = nullptr,
                     float* q83 = nullptr);
void MP_calcLevelMap4(const uint16_t* image, uint8_t* map, int w, int h, float* q17 = nullptr, float* q50 = nullptr,
                      float* q83 = nullptr);
void MP_calcLevelMap12(const uint16_t* image, uint8_t* map, int w, int h, float* q17 = nullptr,
                       float* q50 = nullptr, float* q83 = nullptr);

// Each value becomes the mean of the 2 * radius values from radius - 1 before it to radius behind it, in both
// directions. `temp` is a second map; its content is lost.
void MP_blurLevelMap(int radius, int w, int h, uint8_t* map, uint8_t* temp);

// The map by which photos are compared: six bands, blurred so that noise and fine detail count less.
constexpr int levelMapBlur = 2;
void calcBlurredLevelMap(const uint16_t* image, int w, int h, uint8_t* map, uint8_t* temp);

// Share of equal values: of every fourth pixel of every fourth row, or of all.
float MP_calcMapMatchRatio(const uint8_t* reference, const uint8_t* map, int w, int h);
float MP_calcMapMatchRatioFull(const uint8_t* reference, const uint8_t* map, int w, int h);

// Builds and blurs the map of an image and compares all of it.
float MP_compareLevelMaps(const uint8_t* reference, uint8_t* temp, uint8_t* map, const uint16_t* image, int w,
                          int h);
