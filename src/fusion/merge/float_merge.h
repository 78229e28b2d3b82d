#pragma once

struct SeriesFusionData;

// Fuses the photos into the record's bitmap of floats, for files with 32 bits a channel: the darkest pixel becomes
// 0 and the brightest 1, then the display gamma makes them linear. Progress is reported to the phase `progressId`.
// 0, or -1 when the bitmap can't take the picture.
int MP_fuseExposuresToFloat(const SeriesFusionData& data, int first, int end, int progressId);
